; The preview of Mellifluous: its refrain, which climbs by half a tone.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  26  "../SongInfo/audio.ogg"  38.1  0.3  3
e
</CsScore>
</CsoundSynthesizer>
