; A page is turned.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.6   0.66   0.08
i "Sweep"       0   0.34     .7    900   5200   2600     .7     .3
i "Air"      0.02   0.16     .2   2600   4200     .8    .03     .6
i "Air"      0.24   0.14    .34   1500    900     .9   .002    .35
e
</CsScore>
</CsoundSynthesizer>
