; The machine hums: “All of you shouted at once. I never got such an answer again.”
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
i "Master"     0   9.91  2.20  1.2
i "Bright"     0   9.91  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.04
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.05
i "Voice"      0.76   0.34  0.30   9.05
i "Voice"      1.14   0.26  0.30   9.04
i "Voice"      1.44   0.34  0.30   9.00
i "Voice"      1.82   0.34  0.30   9.00
i "Voice"       2.2   0.34  0.30   8.09
i "Voice"      3.33   0.34  0.30   8.09
i "Voice"      3.71   0.26  0.30   8.09
i "Voice"      4.01   0.34  0.30   9.00
i "Voice"      4.39   0.34  0.30   9.02
i "Voice"      4.77   0.34  0.30   9.04
i "Voice"      5.15   0.34  0.30   9.02
i "Voice"      5.53   0.26  0.30   8.09
i "Voice"      5.83   0.34  0.30   9.02
i "Voice"      6.21   0.26  0.30   9.00
i "Voice"      6.51    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
