; A clap behind a wall.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.2    1.7      0
i "Air"         0   0.03     .4    800    760     .8  .0003    .46
i "Air"     0.012   0.16    .46    780    600     .7  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
