; What the pack menu plays: the road, and what is heard at its end.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  41.7  "../Story/Nearer.ogg"  20.870  0.3  4  3.8
e
</CsScore>
</CsoundSynthesizer>
