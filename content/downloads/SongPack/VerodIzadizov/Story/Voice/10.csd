; The machine hums: ““Ask every night,” they told me then. “At the same time. Somebody out there can't find the way home without a sound.””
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
i "Master"     0  15.08  2.20  1.2
i "Bright"     0  15.08  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.04
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.26  0.30   9.04
i "Voice"      0.68   0.26  0.30   9.02
i "Voice"      0.98   0.34  0.30   9.00
i "Voice"      1.36   0.34  0.30   8.09
i "Voice"      2.14   0.34  0.30   9.00
i "Voice"      2.52   0.34  0.30   8.09
i "Voice"       2.9   0.34  0.30   9.00
i "Voice"      3.28   0.34  0.30   8.07
i "Voice"      4.41   0.34  0.30   9.04
i "Voice"      4.79   0.34  0.30   9.05
i "Voice"      5.17   0.34  0.30   9.05
i "Voice"      5.55   0.34  0.30   9.05
i "Voice"      6.68   0.26  0.30   9.02
i "Voice"      6.98   0.26  0.30   9.04
i "Voice"      7.28   0.26  0.30   9.05
i "Voice"      7.58   0.34  0.30   9.05
i "Voice"      7.96   0.34  0.30   9.02
i "Voice"      8.34   0.34  0.30   8.09
i "Voice"      8.72   0.34  0.30   9.02
i "Voice"       9.1   0.34  0.30   9.05
i "Voice"      9.48   0.34  0.30   9.05
i "Voice"      9.86   0.34  0.30   9.04
i "Voice"     10.24   0.34  0.30   9.04
i "Voice"     10.62   0.26  0.30   9.05
i "Voice"     10.92   0.34  0.30   9.02
i "Voice"      11.3   0.34  0.30   9.00
i "Voice"     11.68    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
