; A bass drum with a click that small speakers carry.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.26   0.51      0
i "Tone"        0   0.24    .62    340     58  .0003     .5
i "Tone"        0   0.06    .36    900    210  .0003     .5
i "Air"         0  0.012     .4   3400   2600     .9  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
