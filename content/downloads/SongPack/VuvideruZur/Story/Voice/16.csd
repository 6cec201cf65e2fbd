; The machine hums: “So I knocked. I thought: now it is my turn to be the one who asks.”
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
i "Master"     0   10.9  2.20  1.2
i "Bright"     0   10.9  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.09
i "Voice"      0.76   0.26  0.30   9.02
i "Voice"      1.06   0.34  0.30   9.04
i "Voice"      2.19   0.34  0.30   9.02
i "Voice"      2.57   0.34  0.30   9.00
i "Voice"       3.7   0.34  0.30   9.02
i "Voice"      4.08   0.34  0.30   9.04
i "Voice"      4.46   0.34  0.30   9.05
i "Voice"      4.84   0.34  0.30   9.04
i "Voice"      5.22   0.34  0.30   9.04
i "Voice"       5.6   0.34  0.30   9.05
i "Voice"      5.98   0.34  0.30   9.02
i "Voice"      6.36   0.34  0.30   8.09
i "Voice"      6.74   0.34  0.30   8.07
i "Voice"      7.12   0.34  0.30   9.00
i "Voice"       7.5    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
