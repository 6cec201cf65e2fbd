; The machine hums: “And you came yourselves. On foot. Through the snow. To somebody who had never said a word.”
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
i "Master"     0  13.53  2.20  1.2
i "Bright"     0  13.53  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.05
i "Voice"      0.76   0.34  0.30   8.05
i "Voice"      1.14   0.26  0.30   8.05
i "Voice"      1.44   0.26  0.30   8.07
i "Voice"      1.74   0.34  0.30   8.05
i "Voice"      2.87   0.34  0.30   8.07
i "Voice"      3.25   0.34  0.30   8.05
i "Voice"      4.38   0.34  0.30   8.09
i "Voice"      4.76   0.34  0.30   8.07
i "Voice"      5.14   0.34  0.30   8.07
i "Voice"      6.27   0.34  0.30   9.02
i "Voice"      6.65   0.26  0.30   9.04
i "Voice"      6.95   0.26  0.30   9.05
i "Voice"      7.25   0.26  0.30   9.05
i "Voice"      7.55   0.34  0.30   9.04
i "Voice"      7.93   0.34  0.30   9.02
i "Voice"      8.31   0.34  0.30   9.04
i "Voice"      8.69   0.26  0.30   9.00
i "Voice"      8.99   0.34  0.30   9.04
i "Voice"      9.37   0.34  0.30   9.05
i "Voice"      9.75   0.34  0.30   9.00
i "Voice"     10.13    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
