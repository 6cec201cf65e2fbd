; The machine hums: “Warm wire. Birds. Once, for a whole summer, a child who knocked back with a ladle.”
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
i "Master"     0     12  2.20  1.2
i "Bright"     0     12  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.00
i "Voice"      1.51   0.34  0.30   9.04
i "Voice"      2.64   0.34  0.30   8.09
i "Voice"      3.42   0.34  0.30   9.02
i "Voice"       3.8   0.34  0.30   9.05
i "Voice"      4.18   0.34  0.30   9.04
i "Voice"      4.56   0.26  0.30   9.04
i "Voice"      4.86   0.34  0.30   9.00
i "Voice"      5.64   0.34  0.30   9.02
i "Voice"      6.02   0.34  0.30   9.05
i "Voice"       6.4   0.34  0.30   9.05
i "Voice"      6.78   0.26  0.30   9.04
i "Voice"      7.08   0.34  0.30   9.00
i "Voice"      7.46   0.34  0.30   9.04
i "Voice"      7.84   0.34  0.30   9.00
i "Voice"      8.22   0.34  0.30   9.00
i "Voice"       8.6    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
