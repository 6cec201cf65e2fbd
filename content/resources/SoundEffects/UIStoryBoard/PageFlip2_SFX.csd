; The book is closed.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.7   0.76    0.1
i "Sweep"       0   0.26     .6   2400   4200    900     .3     .6
i "Air"       0.2   0.24     .5    760    420     .9   .002     .5
i "Tone"      0.2   0.16     .3    130     82   .002     .5
e
</CsScore>
</CsoundSynthesizer>
