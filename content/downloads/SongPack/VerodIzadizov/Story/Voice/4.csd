; The machine hums: “I knew no words. I had a tune of two notes, and a question that somebody had written on an arm.”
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
i "Master"     0  13.95  2.20  1.2
i "Bright"     0  13.95  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.02
i "Voice"      0.76   0.34  0.30   9.02
i "Voice"      1.14   0.34  0.30   9.04
i "Voice"      2.27   0.34  0.30   8.09
i "Voice"      2.65   0.34  0.30   9.00
i "Voice"      3.03   0.34  0.30   8.09
i "Voice"      3.41   0.34  0.30   9.02
i "Voice"      3.79   0.34  0.30   9.04
i "Voice"      4.17   0.34  0.30   9.02
i "Voice"      4.55   0.26  0.30   9.05
i "Voice"      4.85   0.34  0.30   9.04
i "Voice"      5.63   0.34  0.30   9.00
i "Voice"      6.01   0.34  0.30   9.04
i "Voice"      6.39   0.26  0.30   9.00
i "Voice"      6.69   0.34  0.30   8.07
i "Voice"      7.07   0.34  0.30   8.05
i "Voice"      7.45   0.26  0.30   8.07
i "Voice"      7.75   0.26  0.30   8.05
i "Voice"      8.05   0.26  0.30   8.05
i "Voice"      8.35   0.34  0.30   8.05
i "Voice"      8.73   0.34  0.30   8.05
i "Voice"      9.11   0.26  0.30   8.07
i "Voice"      9.41   0.34  0.30   8.05
i "Voice"      9.79   0.34  0.30   8.09
i "Voice"     10.17   0.34  0.30   9.00
i "Voice"     10.55    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
