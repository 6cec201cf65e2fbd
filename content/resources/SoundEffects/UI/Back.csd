; No; close; one step back.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.6   0.81   0.24
i "Glass"       0   0.25    .26   1109     .3    .56
i "Glass"    0.07   0.36    .24    740    .25    .44
i "Tone"     0.07    0.1     .2    185    185   .001     .5
e
</CsScore>
</CsoundSynthesizer>
