; Into the song.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    1.9   0.52    0.4
i "Tone"        0    0.9     .6    220     55  .0005     .5
i "Air"         0   0.04     .4   2400   1400     .8  .0005     .5
i "Sweep"       0    1.1     .8    500   6500   1200     .2     .8
i "Glass"    0.02    0.8     .2    831     .5    .35
i "Glass"    0.02    0.9     .2   1245     .5    .65
i "Glass"    0.02      1     .2   1661     .5     .5
e
</CsScore>
</CsoundSynthesizer>
