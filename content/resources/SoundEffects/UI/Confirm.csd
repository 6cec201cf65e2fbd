; Yes; start; save.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.9   0.67   0.28
i "Glass"       0   0.35    .26   1109     .4    .44
i "Glass"    0.07    0.6     .3   1661    .45    .56
i "Tone"        0    0.1    .26    277    277   .001     .5
e
</CsScore>
</CsoundSynthesizer>
