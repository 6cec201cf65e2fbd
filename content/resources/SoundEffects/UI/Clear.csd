; The song is cleared.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    2.6   0.76   0.42
i "Tone"        0    0.5     .4    277    139  .0005     .5
i "Glass"       0    0.6    .22   1109     .4     .4
i "Glass"    0.12    0.6    .22   1397     .4     .6
i "Glass"    0.24    1.4    .26   1661    .45     .5
i "Glass"    0.24    1.2    .16    831     .3    .45
e
</CsScore>
</CsoundSynthesizer>
