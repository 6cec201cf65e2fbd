; Something went wrong; two steps down, without reproach.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    0.7   0.77    0.2
i "Tone"        0   0.16    .36    466    440   .002    .45
i "Tone"        0   0.16    .16    932    880   .002     .5
i "Tone"     0.15   0.36    .38    330    311   .002    .55
i "Tone"     0.15    0.3    .16    660    622   .002     .5
e
</CsScore>
</CsoundSynthesizer>
