; One step of a counter.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.08   0.88      0
i "Glass"       0   0.06    .26   1865     .3     .5
i "Air"         0  0.006    .16   5200   5200     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
