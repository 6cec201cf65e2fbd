; A short tick of glass: the hit heard most often, so it is brief and has hardly a pitch.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.16   0.89      0
i "Glass"       0   0.13     .3   2093    1.1     .5
i "Tone"        0   0.05    .34   1500    980  .0003     .5
i "Air"         0  0.018    .34   6500   5200     .8  .0003     .5
e
</CsScore>
</CsoundSynthesizer>
