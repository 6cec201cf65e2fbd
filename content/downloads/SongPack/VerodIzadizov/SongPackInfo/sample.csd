; What the pack menu plays: the tune of the stories, whole again.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  50.5  "../Story/Whole.ogg"  25.263  0.3  4  4
e
</CsScore>
</CsoundSynthesizer>
