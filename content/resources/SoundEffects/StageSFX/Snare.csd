; A small snare drum.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.24   0.72      0
i "Tone"        0    0.1    .48    380    205  .0003     .5
i "Air"         0    0.2     .4   3600   2900    1.2  .0003    .44
i "Air"         0   0.14    .26   6800   6000     .7  .0003    .58
e
</CsScore>
</CsoundSynthesizer>
