; The square turns on to the next chart.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.34   0.62   0.16
i "Sweep"       0   0.16    .34   1800   5200   2600    .35    .65
i "Glass"       0   0.16    .12   1479     .4     .55
i "Glass"    0.07    0.2    .12   1976     .4     .65
e
</CsScore>
</CsoundSynthesizer>
