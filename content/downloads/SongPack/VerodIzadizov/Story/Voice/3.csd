; The machine hums: “No. Two faces, and something round and black that looked at me.”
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
i "Master"     0   9.93  2.20  1.2
i "Bright"     0   9.93  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.07
i "Bell"          0    0.4  0.16   10.00
i "Voice"      1.13   0.34  0.30   9.00
i "Voice"      1.51   0.26  0.30   9.02
i "Voice"      1.81   0.34  0.30   8.09
i "Voice"      2.59   0.34  0.30   9.00
i "Voice"      2.97   0.26  0.30   9.04
i "Voice"      3.27   0.26  0.30   9.05
i "Voice"      3.57   0.34  0.30   9.05
i "Voice"      3.95   0.34  0.30   9.02
i "Voice"      4.33   0.34  0.30   9.00
i "Voice"      4.71   0.34  0.30   8.09
i "Voice"      5.09   0.34  0.30   9.02
i "Voice"      5.47   0.26  0.30   9.04
i "Voice"      5.77   0.34  0.30   9.05
i "Voice"      6.15   0.34  0.30   9.00
i "Voice"      6.53    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
