; A pen signs.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.37   0.29   0.06
i "Air"     0.000  0.121    .42   4100   5125     .5   .012    .46
i "Air"     0.103  0.115    .36   2750   1924     .5   .012    .54
i "Air"     0.197  0.100    .36   3900   5460     .5   .012    .54
e
</CsScore>
</CsoundSynthesizer>
