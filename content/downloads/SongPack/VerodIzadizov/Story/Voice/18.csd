; The machine hums: “Are you... No. Wait. I want to ask it properly.”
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
i "Master"     0  11.17  2.20  1.2
i "Bright"     0  11.17  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.05
i "Voice"      3.01   0.34  0.30   9.04
i "Voice"      4.14   0.34  0.30   9.00
i "Voice"      5.27   0.34  0.30   9.02
i "Voice"      5.65   0.34  0.30   9.00
i "Voice"      6.03   0.34  0.30   9.04
i "Voice"      6.41   0.34  0.30   9.05
i "Voice"      6.79   0.34  0.30   9.04
i "Voice"      7.17   0.26  0.30   9.05
i "Voice"      7.47   0.26  0.30   9.00
i "Voice"      7.77    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
