; The machine hums: “So it went two thousand nine hundred and twenty-two times. I was there. I was always there.”
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.4
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Band.orc"
</CsInstruments>
<CsScore>
t 0 92

i "Beat"       0      1
i "Master"     0  12.86  2.20  1.2
i "Bright"     0  12.86  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.04
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.04
i "Voice"      0.76   0.34  0.30   9.02
i "Voice"      1.14   0.34  0.30   8.09
i "Voice"      1.52   0.26  0.30   8.09
i "Voice"      1.82   0.34  0.30   9.00
i "Voice"       2.2   0.34  0.30   9.04
i "Voice"      2.58   0.26  0.30   9.04
i "Voice"      2.88   0.34  0.30   9.04
i "Voice"      3.26   0.34  0.30   9.04
i "Voice"      3.64   0.26  0.30   9.00
i "Voice"      3.94   0.34  0.30   9.00
i "Voice"      4.32   0.34  0.30   9.02
i "Voice"       4.7   0.26  0.30   9.00
i "Voice"         5   0.34  0.30   9.04
i "Voice"      6.13   0.34  0.30   9.04
i "Voice"      6.51   0.34  0.30   9.05
i "Voice"      6.89   0.34  0.30   9.04
i "Voice"      8.02   0.34  0.30   9.00
i "Voice"       8.4   0.34  0.30   9.02
i "Voice"      8.78   0.26  0.30   9.00
i "Voice"      9.08   0.34  0.30   9.00
i "Voice"      9.46    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
