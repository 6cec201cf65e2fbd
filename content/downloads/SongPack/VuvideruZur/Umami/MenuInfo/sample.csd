; The preview of Umami: its refrain, until a train takes the rest of it along.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  27  "../SongInfo/audio.ogg"  26.3  0.3  3
e
</CsScore>
</CsoundSynthesizer>
