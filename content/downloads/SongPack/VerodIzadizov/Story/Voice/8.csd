; The machine hums: “I liked “tomorrow” best. It is the only one that always comes back.”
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
i "Master"     0  10.51  2.20  1.2
i "Bright"     0  10.51  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.07
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.26  0.30   8.09
i "Voice"      0.68   0.34  0.30   9.00
i "Voice"      1.06   0.26  0.30   9.02
i "Voice"      1.36   0.26  0.30   9.02
i "Voice"      1.66   0.34  0.30   9.02
i "Voice"      2.04   0.34  0.30   9.00
i "Voice"      3.17   0.34  0.30   8.07
i "Voice"      3.55   0.34  0.30   8.05
i "Voice"      3.93   0.34  0.30   8.05
i "Voice"      4.31   0.26  0.30   8.07
i "Voice"      4.61   0.34  0.30   9.00
i "Voice"      4.99   0.34  0.30   8.09
i "Voice"      5.37   0.34  0.30   8.05
i "Voice"      5.75   0.26  0.30   8.07
i "Voice"      6.05   0.34  0.30   8.07
i "Voice"      6.43   0.26  0.30   8.09
i "Voice"      6.73   0.34  0.30   9.00
i "Voice"      7.11    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
