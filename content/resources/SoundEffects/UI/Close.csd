; A panel folds.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.6   0.91    0.2
i "Sweep"       0   0.26     .5   4200   1800    420     .5     .5
i "Glass"       0   0.28    .16   1245     .3     .6
i "Glass"    0.06   0.34    .14    831    .25     .4
e
</CsScore>
</CsoundSynthesizer>
