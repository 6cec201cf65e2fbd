; The next page slides in.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.42   0.64   0.12
i "Sweep"       0   0.34    .75    700   4200   1800    .25    .75
i "Glass"       0   0.12    .17   1661     .4     .4
i "Glass"     0.1   0.16     .1   2217     .3     .6
e
</CsScore>
</CsoundSynthesizer>
