; A pen writes a short word.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.41   0.33   0.06
i "Air"     0.000  0.111    .42   3700   2590     .5   .012     .5
i "Air"     0.100  0.092     .3   2750   1924     .5   .012     .5
i "Air"     0.174  0.092    .42   2900   2320     .5   .012    .46
i "Air"     0.254  0.100    .36   3150   2520     .5   .012    .46
e
</CsScore>
</CsoundSynthesizer>
