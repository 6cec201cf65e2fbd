; A pen writes in haste.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.44   0.37   0.06
i "Air"     0.000  0.084    .42   3150   2520     .5   .012    .46
i "Air"     0.073  0.102    .36   4050   5062     .5   .012    .54
i "Air"     0.151  0.085    .36   3750   2625     .5   .012     .5
i "Air"     0.230  0.071    .42   3650   4562     .5   .012    .46
i "Air"     0.279  0.102    .36   2850   3562     .5   .012     .5
e
</CsScore>
</CsoundSynthesizer>
