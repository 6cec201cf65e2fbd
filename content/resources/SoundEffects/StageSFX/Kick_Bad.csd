; The same drum with a hand on its skin.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.18   0.56      0
i "Tone"        0   0.15    .56    260     82  .0003     .5
i "Air"         0  0.016    .26   1100    800     .9  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
