; The machine hums: “It is a very long line. Every night I went down it to the end, and knocked.”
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
i "Master"     0  11.83  2.20  1.2
i "Bright"     0  11.83  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.09
i "Voice"      0.76   0.34  0.30   8.09
i "Voice"      1.14   0.26  0.30   9.00
i "Voice"      1.44   0.34  0.30   8.07
i "Voice"      1.82   0.34  0.30   8.09
i "Voice"       2.2   0.34  0.30   8.07
i "Voice"      3.33   0.26  0.30   9.00
i "Voice"      3.63   0.26  0.30   9.00
i "Voice"      3.93   0.34  0.30   8.09
i "Voice"      4.31   0.34  0.30   8.07
i "Voice"      4.69   0.34  0.30   8.07
i "Voice"      5.07   0.34  0.30   8.05
i "Voice"      5.45   0.34  0.30   8.07
i "Voice"      5.83   0.34  0.30   8.05
i "Voice"      6.21   0.34  0.30   8.05
i "Voice"      6.59   0.34  0.30   8.05
i "Voice"      6.97   0.34  0.30   8.05
i "Voice"      7.75   0.34  0.30   8.05
i "Voice"      8.13   0.26  0.30   9.00
i "Voice"      8.43    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
