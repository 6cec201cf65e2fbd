; The preview of Melt in Night: the refrain, it calls.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  24.6  "../SongInfo/audio.ogg"  36.923  0.3  3
e
</CsScore>
</CsoundSynthesizer>
