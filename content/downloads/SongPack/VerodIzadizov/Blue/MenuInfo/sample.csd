; The preview of Blue: the sea comes back over the wall.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  27  "../SongInfo/audio.ogg"  73  0.3  3
e
</CsScore>
</CsoundSynthesizer>
