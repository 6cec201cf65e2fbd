; The drum without its wires.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.18   0.77      0
i "Tone"        0   0.13     .5    310    178  .0003     .5
i "Air"         0   0.03    .26   1300   1000     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
