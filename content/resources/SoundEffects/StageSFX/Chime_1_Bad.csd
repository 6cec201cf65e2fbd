; The tick without its shine.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.14   0.98      0
i "Tone"        0   0.08     .4   1050    640  .0003     .5
i "Air"         0   0.02    .26   2100   1700     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
