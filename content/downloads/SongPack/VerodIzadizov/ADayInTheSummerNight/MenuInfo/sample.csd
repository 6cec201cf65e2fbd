; The preview of A Day in the Summer Night: the refrain, a radio and a dance.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  24.4  "../SongInfo/audio.ogg"  24.407  0.3  3
e
</CsScore>
</CsoundSynthesizer>
