; A snap that slips.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.12    1.6      0
i "Air"         0   0.08    .44   1150    950     .4  .0003     .5
i "Tone"        0   0.03     .2    880    700  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
