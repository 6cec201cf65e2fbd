; The machine hums: “The lightning had left a crack in me. A little of me ran out through it every year.”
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

i "Voice"         0   0.34  0.30   8.07
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.26  0.30   8.09
i "Voice"      0.68   0.34  0.30   9.00
i "Voice"      1.06   0.34  0.30   8.09
i "Voice"      1.44   0.34  0.30   8.07
i "Voice"      1.82   0.34  0.30   8.05
i "Voice"       2.2   0.34  0.30   8.05
i "Voice"      2.58   0.34  0.30   8.05
i "Voice"      2.96   0.34  0.30   8.05
i "Voice"      4.09   0.34  0.30   9.00
i "Voice"      4.47   0.34  0.30   9.04
i "Voice"      4.85   0.34  0.30   9.02
i "Voice"      5.23   0.34  0.30   9.02
i "Voice"      5.61   0.34  0.30   8.09
i "Voice"      5.99   0.34  0.30   8.05
i "Voice"      6.37   0.34  0.30   8.05
i "Voice"      6.75   0.34  0.30   8.05
i "Voice"      7.13   0.26  0.30   8.07
i "Voice"      7.43   0.26  0.30   8.09
i "Voice"      7.73   0.34  0.30   9.00
i "Voice"      8.11    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
