; A panel unfolds.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.7   0.83   0.24
i "Sweep"       0    0.3     .5    420   2600   5200     .5     .5
i "Glass"       0    0.3    .16    831     .3     .4
i "Glass"    0.06    0.4    .16   1245     .3     .6
e
</CsScore>
</CsoundSynthesizer>
