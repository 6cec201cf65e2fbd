; The machine hums: “I thought about that ladle for fifty years. I know that it's more than thirty-one. I have counted it twice.”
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
i "Master"     0   13.7  2.20  1.2
i "Bright"     0   13.7  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.07
i "Voice"      0.76   0.26  0.30   8.05
i "Voice"      1.06   0.34  0.30   8.05
i "Voice"      1.44   0.34  0.30   8.07
i "Voice"      1.82   0.34  0.30   8.09
i "Voice"       2.2   0.34  0.30   8.05
i "Voice"      2.58   0.26  0.30   8.09
i "Voice"      2.88   0.34  0.30   8.07
i "Voice"      3.26   0.34  0.30   8.05
i "Voice"      4.39   0.34  0.30   9.02
i "Voice"      4.77   0.34  0.30   9.05
i "Voice"      5.15   0.34  0.30   9.04
i "Voice"      5.53   0.34  0.30   9.05
i "Voice"      5.91   0.34  0.30   9.04
i "Voice"      6.29   0.34  0.30   9.05
i "Voice"      6.67   0.26  0.30   9.04
i "Voice"      6.97   0.34  0.30   9.02
i "Voice"      7.35   0.34  0.30   9.00
i "Voice"      8.48   0.34  0.30   9.00
i "Voice"      8.86   0.34  0.30   9.04
i "Voice"      9.24   0.26  0.30   9.05
i "Voice"      9.54   0.34  0.30   9.05
i "Voice"      9.92   0.34  0.30   9.00
i "Voice"      10.3    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
