; A whole door: deeper, slower, brighter.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    3.6   0.69   0.46
i "Tone"        0    0.9    .55    150     52  .0005     .5
i "Air"         0   0.06     .4   1500    900     .8  .0005     .5
i "Sweep"       0    1.3     .5    260   3200   9000     .3     .7
i "Glass"     0.1      1     .2    554     .3     .4
i "Glass"    0.22      1     .2    831     .3     .6
i "Glass"    0.34      1     .2   1109    .35    .35
i "Glass"    0.46      1     .2   1397    .35    .65
i "Glass"    0.58    1.2     .2   1661     .4     .4
i "Glass"     0.7    1.3     .2   2217     .4     .6
i "Glass"    0.82    1.6    .22   2794     .4    .45
i "Glass"    0.82    1.8    .16   3322     .3    .55
e
</CsScore>
</CsoundSynthesizer>
