; The machine hums: “I have kept those words ready for thirty-one years. I hope that they're still the right ones.”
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
i "Master"     0  11.51  2.20  1.2
i "Bright"     0  11.51  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.00
i "Voice"      0.76   0.34  0.30   8.09
i "Voice"      1.14   0.34  0.30   8.05
i "Voice"      1.52   0.34  0.30   8.07
i "Voice"       1.9   0.26  0.30   8.05
i "Voice"       2.2   0.34  0.30   8.09
i "Voice"      2.58   0.34  0.30   8.05
i "Voice"      2.96   0.26  0.30   8.05
i "Voice"      3.26   0.34  0.30   8.09
i "Voice"      3.64   0.34  0.30   8.07
i "Voice"      4.02   0.34  0.30   9.00
i "Voice"      5.15   0.34  0.30   8.09
i "Voice"      5.53   0.34  0.30   9.00
i "Voice"      5.91   0.34  0.30   8.07
i "Voice"      6.29   0.34  0.30   8.05
i "Voice"      6.67   0.34  0.30   8.05
i "Voice"      7.05   0.34  0.30   8.05
i "Voice"      7.43   0.34  0.30   8.07
i "Voice"      7.81   0.26  0.30   9.00
i "Voice"      8.11    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
