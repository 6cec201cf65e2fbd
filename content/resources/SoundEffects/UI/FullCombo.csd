; Cleared without a miss.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0      3   0.77   0.44
i "Tone"        0    0.6    .46    277    139  .0005     .5
i "Glass"       0    0.5     .2   1109     .4     .3
i "Glass"    0.09    0.5     .2   1397     .4     .7
i "Glass"    0.18    0.5     .2   1661     .4    .35
i "Glass"    0.27    0.7     .2   2093    .45    .65
i "Glass"    0.36    1.6    .24   2217     .5     .5
i "Glass"    0.36    1.4    .16   1661     .4     .4
i "Sweep"     0.1    1.1     .4    900   6500   8500     .3     .7
e
</CsScore>
</CsoundSynthesizer>
