; The machine hums: “I thought: if ever somebody plays them, the rest will come to the window and look in.”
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
i "Master"     0  12.13  2.20  1.2
i "Bright"     0  12.13  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.00
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.09
i "Voice"      1.51   0.34  0.30   9.02
i "Voice"      1.89   0.26  0.30   8.09
i "Voice"      2.19   0.34  0.30   8.07
i "Voice"      2.57   0.26  0.30   8.05
i "Voice"      2.87   0.26  0.30   8.05
i "Voice"      3.17   0.26  0.30   8.05
i "Voice"      3.47   0.34  0.30   8.07
i "Voice"      3.85   0.34  0.30   8.05
i "Voice"      4.23   0.34  0.30   8.05
i "Voice"      5.01   0.34  0.30   8.05
i "Voice"      5.39   0.34  0.30   8.05
i "Voice"      5.77   0.34  0.30   8.05
i "Voice"      6.15   0.34  0.30   8.05
i "Voice"      6.53   0.34  0.30   8.09
i "Voice"      6.91   0.34  0.30   9.00
i "Voice"      7.29   0.26  0.30   8.07
i "Voice"      7.59   0.34  0.30   9.00
i "Voice"      7.97   0.34  0.30   8.09
i "Voice"      8.35   0.34  0.30   9.00
i "Voice"      8.73    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
