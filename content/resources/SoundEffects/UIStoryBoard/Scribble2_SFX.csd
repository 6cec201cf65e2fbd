; A pen writes a word.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.51    0.4   0.06
i "Air"     0.000  0.111     .3   3000   2100     .5   .012    .46
i "Air"     0.086  0.091     .3   3100   3875     .5   .012     .5
i "Air"     0.171  0.107     .3   3250   2600     .5   .012     .5
i "Air"     0.256  0.098     .3   3100   3875     .5   .012    .46
i "Air"     0.332  0.121    .42   2600   3250     .5   .012    .46
e
</CsScore>
</CsoundSynthesizer>
