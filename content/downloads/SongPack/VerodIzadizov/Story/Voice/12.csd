; The machine hums: “Then they went down, and I had the whole night to myself.”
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
i "Master"     0   8.28  2.20  1.2
i "Bright"     0   8.28  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.07
i "Voice"      0.76   0.34  0.30   9.00
i "Voice"      1.14   0.34  0.30   9.04
i "Voice"      1.92   0.34  0.30   9.04
i "Voice"       2.3   0.34  0.30   9.02
i "Voice"      2.68   0.34  0.30   8.09
i "Voice"      3.06   0.34  0.30   8.07
i "Voice"      3.44   0.34  0.30   8.05
i "Voice"      3.82   0.34  0.30   8.05
i "Voice"       4.2   0.34  0.30   8.05
i "Voice"      4.58   0.26  0.30   9.00
i "Voice"      4.88    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
