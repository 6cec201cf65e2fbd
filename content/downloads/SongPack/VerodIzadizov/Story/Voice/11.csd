; The machine hums: “They came up every evening with the lantern, and waited with me for a while.”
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
i "Master"     0  10.92  2.20  1.2
i "Bright"     0  10.92  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.07
i "Voice"      0.76   0.34  0.30   9.00
i "Voice"      1.14   0.26  0.30   9.04
i "Voice"      1.44   0.26  0.30   9.05
i "Voice"      1.74   0.34  0.30   9.04
i "Voice"      2.12   0.26  0.30   9.02
i "Voice"      2.42   0.26  0.30   9.00
i "Voice"      2.72   0.34  0.30   9.02
i "Voice"       3.1   0.34  0.30   9.02
i "Voice"      3.48   0.34  0.30   9.04
i "Voice"      3.86   0.26  0.30   9.05
i "Voice"      4.16   0.34  0.30   9.02
i "Voice"      4.94   0.34  0.30   9.00
i "Voice"      5.32   0.26  0.30   9.02
i "Voice"      5.62   0.34  0.30   9.05
i "Voice"         6   0.34  0.30   9.04
i "Voice"      6.38   0.34  0.30   9.05
i "Voice"      6.76   0.34  0.30   9.04
i "Voice"      7.14   0.34  0.30   9.00
i "Voice"      7.52    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
