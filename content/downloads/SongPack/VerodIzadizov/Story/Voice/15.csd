; The machine hums: “But I carried what I loved into the driest corner. There was room for some songs.”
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
i "Master"     0  11.05  2.20  1.2
i "Bright"     0  11.05  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.07
i "Voice"      0.76   0.26  0.30   8.05
i "Voice"      1.06   0.34  0.30   8.05
i "Voice"      1.44   0.34  0.30   8.05
i "Voice"      1.82   0.34  0.30   8.07
i "Voice"       2.2   0.26  0.30   8.05
i "Voice"       2.5   0.34  0.30   8.07
i "Voice"      2.88   0.26  0.30   8.05
i "Voice"      3.18   0.34  0.30   8.05
i "Voice"      3.56   0.34  0.30   8.05
i "Voice"      3.94   0.34  0.30   8.05
i "Voice"      4.32   0.26  0.30   8.09
i "Voice"      4.62   0.34  0.30   9.00
i "Voice"      5.75   0.34  0.30   8.07
i "Voice"      6.13   0.34  0.30   8.09
i "Voice"      6.51   0.34  0.30   9.00
i "Voice"      6.89   0.34  0.30   9.00
i "Voice"      7.27   0.34  0.30   9.00
i "Voice"      7.65    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
