; A lock gives way and light comes through.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    2.4   0.72   0.42
i "Tone"        0    0.3    .42    210    104  .0005     .5
i "Air"         0   0.03     .4   2400   1800     .7  .0005     .5
i "Glass"    0.06    0.5     .2    831     .4     .3
i "Glass"    0.13    0.5     .2   1109     .4     .7
i "Glass"     0.2    0.6     .2   1245     .4    .35
i "Glass"    0.27    0.6     .2   1661     .4    .65
i "Glass"    0.34    0.8     .2   2217    .45     .4
i "Glass"    0.41    1.1    .22   2489    .45     .6
i "Glass"    0.48    1.3    .18   3322     .3     .5
i "Sweep"    0.05    1.1    .34    900   7000   9000     .3     .7
e
</CsScore>
</CsoundSynthesizer>
