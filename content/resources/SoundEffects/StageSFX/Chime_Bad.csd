; The same glass, damped: the soft hit, a little off.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.3   0.94      0
i "Glass"       0    0.2    .26   1175     .2     .5
i "Air"         0   0.02     .2   1800   1500     .7  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
