; Glass that rings on: the soft hit.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.45   0.56      0
i "Glass"       0   0.44    .34   1568     .5    .42
i "Glass"       0   0.36     .2   2349     .4     .6
i "Air"         0  0.012     .2   5200   5200     .6  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
