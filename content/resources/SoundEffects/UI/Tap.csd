; Any button.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.14   0.76      0
i "Glass"       0    0.1    .24   1480     .4     .5
i "Tone"        0   0.04     .3    900    620  .0005     .5
i "Air"         0   0.01     .2   4200   3600     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
