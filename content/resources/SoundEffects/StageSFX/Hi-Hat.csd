; A closed hat.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.14    0.8      0
i "Air"         0   0.12    .42   9200   8200     .6  .0003     .5
i "Air"         0   0.05    .26   6100   6400     .4  .0003    .42
i "Air"         0  0.008     .3   3600   3600     .9  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
