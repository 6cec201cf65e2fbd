; One letter appears.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.05   0.74      0
i "Tone"        0  0.035     .3   1320   1180  .0008     .5
i "Air"         0  0.006     .1   3600   3600     .8  .0005     .5
e
</CsScore>
</CsoundSynthesizer>
