; The machine hums: “They built me to listen. I heard ships, and storms, and a man who sang in his sleep on the other side of the sea.”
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
i "Master"     0  14.67  2.20  1.2
i "Bright"     0  14.67  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.09
i "Voice"      0.76   0.34  0.30   8.05
i "Voice"      1.14   0.34  0.30   8.07
i "Voice"      1.52   0.26  0.30   8.07
i "Voice"      1.82   0.34  0.30   8.05
i "Voice"      2.95   0.34  0.30   8.07
i "Voice"      3.33   0.34  0.30   8.05
i "Voice"      3.71   0.34  0.30   8.05
i "Voice"      4.49   0.34  0.30   8.05
i "Voice"      4.87   0.34  0.30   8.09
i "Voice"      5.65   0.34  0.30   9.00
i "Voice"      6.03   0.34  0.30   8.09
i "Voice"      6.41   0.34  0.30   8.05
i "Voice"      6.79   0.34  0.30   8.05
i "Voice"      7.17   0.34  0.30   8.05
i "Voice"      7.55   0.34  0.30   8.05
i "Voice"      7.93   0.34  0.30   8.05
i "Voice"      8.31   0.34  0.30   8.07
i "Voice"      8.69   0.34  0.30   8.05
i "Voice"      9.07   0.34  0.30   8.05
i "Voice"      9.45   0.26  0.30   8.05
i "Voice"      9.75   0.34  0.30   8.07
i "Voice"     10.13   0.34  0.30   9.00
i "Voice"     10.51   0.34  0.30   8.09
i "Voice"     10.89   0.34  0.30   9.00
i "Voice"     11.27    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
