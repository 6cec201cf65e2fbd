; The preview of Perches in the Soul: somebody answers, in a great hurry.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  28  "../SongInfo/audio.ogg"  71.1  0.3  3
e
</CsScore>
</CsoundSynthesizer>
