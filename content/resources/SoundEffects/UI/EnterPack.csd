; The way into a collection: the ground opens, and the signal comes near.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    2.6    0.6    0.4
i "Tone"        0      1    .55    165     55  .0005     .5
i "Sweep"       0    1.2    .65    300   2600   7800     .2     .8
i "Glass"    0.04    0.9    .18    622     .5     .3
i "Glass"    0.16    0.9    .18    932     .5     .7
i "Glass"    0.28    1.2     .2   1245     .5    .45
i "Glass"     0.4    1.5    .18   1865     .5    .55
e
</CsScore>
</CsoundSynthesizer>
