; A stick on the rim of a table.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.12   0.85      0
i "Tone"        0   0.06    .46   1080    960  .0003    .48
i "Tone"        0   0.04    .24   1620   1540  .0003    .54
i "Air"         0  0.012     .2   1900   1700     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
