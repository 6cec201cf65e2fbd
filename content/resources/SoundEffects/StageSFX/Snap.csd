; A snap of the fingers.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.16   0.97      0
i "Air"         0  0.006    .34   2600   2600     .9  .0003     .5
i "Air"     0.004   0.12     .5   2250   1950    .35  .0003     .5
i "Tone"        0   0.03     .3   1900   1500  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
