; The terminal thinks: repeats while a line is being typed.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0   0.96   0.71      0
i "Tone"     0.00   0.05     .2   1760   1760   .001    0.4
i "Tone"     0.08   0.05    .12   1319   1319   .001    0.6
i "Tone"     0.16   0.05    .14   1760   1760   .001    0.5
i "Tone"     0.24   0.05     .1   2637   2637   .001    0.6
i "Tone"     0.32   0.05     .2   1319   1319   .001    0.4
i "Tone"     0.40   0.05    .12   1760   1760   .001    0.6
i "Tone"     0.48   0.05    .14   2093   2093   .001    0.5
i "Tone"     0.56   0.05     .1   1319   1319   .001    0.4
i "Tone"     0.64   0.05     .2   1760   1760   .001    0.4
i "Tone"     0.72   0.05    .12   2637   2637   .001    0.6
i "Tone"     0.80   0.05    .14   1319   1319   .001    0.5
i "Tone"     0.88   0.05     .1   2093   2093   .001    0.4
e
</CsScore>
</CsoundSynthesizer>
