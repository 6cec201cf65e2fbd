; One clap of two hands.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.26    1.2      0
i "Air"         0   0.03    .42   1500   1400     .9  .0003    .44
i "Air"     0.009   0.03     .4   1700   1500     .9  .0003    .58
i "Air"     0.018   0.22    .52   1450   1150     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
