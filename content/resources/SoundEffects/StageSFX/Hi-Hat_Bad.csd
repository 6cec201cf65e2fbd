; A hat held too tight.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.1   0.84      0
i "Air"         0   0.06    .72   4300   3700     .5  .0003     .5
i "Air"         0  0.008     .2   2400   2400     .9  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
