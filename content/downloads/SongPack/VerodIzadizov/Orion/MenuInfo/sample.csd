; The preview of Orion: the refrain, the belt of Orion.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  22.1  "../SongInfo/audio.ogg"  44.138  0.3  3
e
</CsScore>
</CsoundSynthesizer>
