; The next song comes in from the right.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.6   0.62   0.16
i "Sweep"       0   0.36    .62    620   3900   1500    .85    .35
i "Glass"       0   0.22    .13   1109     .3     .65
i "Glass"    0.09   0.34    .12   1661     .3     .45
e
</CsScore>
</CsoundSynthesizer>
