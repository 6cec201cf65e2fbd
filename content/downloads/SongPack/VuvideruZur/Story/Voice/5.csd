; The machine hums: “I wrote down everything. I never found out which part they meant.”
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
i "Master"     0   9.53  2.20  1.2
i "Bright"     0   9.53  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.04
i "Voice"      0.76   0.34  0.30   9.04
i "Voice"      1.14   0.26  0.30   9.05
i "Voice"      1.44   0.26  0.30   9.02
i "Voice"      1.74   0.26  0.30   9.05
i "Voice"      2.04   0.34  0.30   9.05
i "Voice"      3.17   0.34  0.30   9.02
i "Voice"      3.55   0.26  0.30   9.04
i "Voice"      3.85   0.34  0.30   9.00
i "Voice"      4.23   0.34  0.30   9.02
i "Voice"      4.61   0.34  0.30   9.00
i "Voice"      4.99   0.34  0.30   8.09
i "Voice"      5.37   0.34  0.30   9.00
i "Voice"      5.75   0.34  0.30   9.00
i "Voice"      6.13    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
