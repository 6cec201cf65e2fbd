; The machine hums: “Warm. Then loud. Then three faces, much too close.”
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
i "Master"     0   8.64  2.20  1.2
i "Bright"     0   8.64  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.07
i "Bell"          0    0.4  0.16   10.00
i "Voice"      1.13   0.34  0.30   9.02
i "Voice"      1.51   0.34  0.30   9.02
i "Voice"      2.64   0.34  0.30   8.09
i "Voice"      3.02   0.34  0.30   8.07
i "Voice"       3.4   0.26  0.30   8.05
i "Voice"       3.7   0.34  0.30   8.05
i "Voice"      4.48   0.34  0.30   8.05
i "Voice"      4.86   0.34  0.30   9.00
i "Voice"      5.24    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
