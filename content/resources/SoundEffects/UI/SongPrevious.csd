; The song before comes back from the left.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.6   0.62   0.16
i "Sweep"       0   0.36    .62   1500   3600    560    .15    .65
i "Glass"       0   0.22    .13   1661     .3     .35
i "Glass"    0.09   0.34    .12   1109     .3     .55
e
</CsScore>
</CsoundSynthesizer>
