; Every note perfect.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    3.8    0.6   0.46
i "Tone"        0    1.1    .55    220     69  .0005     .5
i "Sweep"       0    1.3    .55    600   7500   9500     .2     .8
i "Glass"       0    0.5     .2   1109    .45     .3
i "Glass"    0.08    0.5     .2   1397    .45     .7
i "Glass"    0.16    0.5     .2   1661    .45     .3
i "Glass"    0.24    0.5     .2   2093    .45     .7
i "Glass"    0.32    0.5     .2   2489     .5     .3
i "Glass"     0.4    0.6     .2   2794     .5     .7
i "Glass"    0.52      2    .24   3322    .45     .5
i "Glass"    0.52    1.9    .18   2217     .5     .4
i "Glass"    0.52    1.9    .18   1661     .5     .6
e
</CsScore>
</CsoundSynthesizer>
