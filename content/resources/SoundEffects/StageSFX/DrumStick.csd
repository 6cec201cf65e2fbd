; Two drum sticks.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.12   0.82      0
i "Tone"        0   0.07    .42   2350   2240  .0003    .46
i "Tone"        0   0.05     .3   3620   3560  .0003    .56
i "Tone"        0   0.04    .25   1180   1120  .0003     .5
i "Air"         0   0.01     .3   4800   4200     .9  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
