; The machine hums: “Then somebody far away began to ask if I was there. Every night, at the same time.”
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
i "Master"     0  12.73  2.20  1.2
i "Bright"     0  12.73  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.00
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.26  0.30   9.02
i "Voice"      0.68   0.26  0.30   9.00
i "Voice"      0.98   0.26  0.30   9.04
i "Voice"      1.28   0.34  0.30   9.05
i "Voice"      1.66   0.34  0.30   9.05
i "Voice"      2.04   0.26  0.30   9.02
i "Voice"      2.34   0.34  0.30   9.02
i "Voice"      2.72   0.26  0.30   9.05
i "Voice"      3.02   0.34  0.30   9.05
i "Voice"       3.4   0.34  0.30   9.04
i "Voice"      3.78   0.34  0.30   9.02
i "Voice"      4.16   0.34  0.30   9.04
i "Voice"      4.54   0.34  0.30   9.05
i "Voice"      4.92   0.34  0.30   9.05
i "Voice"       5.3   0.34  0.30   9.05
i "Voice"      6.43   0.26  0.30   8.09
i "Voice"      6.73   0.26  0.30   8.05
i "Voice"      7.03   0.34  0.30   8.05
i "Voice"      7.41   0.34  0.30   8.07
i "Voice"      8.19   0.34  0.30   8.05
i "Voice"      8.57   0.34  0.30   8.07
i "Voice"      8.95   0.34  0.30   9.00
i "Voice"      9.33    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
