; Not yet: the door holds.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.45   0.74   0.12
i "Tone"        0   0.12     .5    196    150  .0005     .5
i "Air"         0   0.03    .34    900    700     .7  .0005     .5
i "Tone"     0.11    0.2     .5    165    116  .0005     .5
i "Air"      0.11   0.03     .3    800    600     .7  .0005     .5
e
</CsScore>
</CsoundSynthesizer>
