; The machine hums: “In the autumn there was a suitcase. Two of you talked all day long. The third one said nothing, as always.”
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
i "Master"     0   14.4  2.20  1.2
i "Bright"     0   14.4  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.00
i "Voice"      0.76   0.26  0.30   8.07
i "Voice"      1.06   0.34  0.30   8.05
i "Voice"      1.44   0.34  0.30   8.05
i "Voice"      1.82   0.34  0.30   8.05
i "Voice"       2.2   0.34  0.30   8.05
i "Voice"      2.58   0.26  0.30   8.09
i "Voice"      2.88   0.34  0.30   8.05
i "Voice"      4.01   0.34  0.30   9.02
i "Voice"      4.39   0.34  0.30   8.09
i "Voice"      4.77   0.34  0.30   8.05
i "Voice"      5.15   0.26  0.30   8.05
i "Voice"      5.45   0.34  0.30   8.05
i "Voice"      5.83   0.34  0.30   8.07
i "Voice"      6.21   0.34  0.30   8.05
i "Voice"      6.59   0.34  0.30   8.05
i "Voice"      7.72   0.34  0.30   9.02
i "Voice"       8.1   0.34  0.30   9.02
i "Voice"      8.48   0.34  0.30   9.04
i "Voice"      8.86   0.34  0.30   9.05
i "Voice"      9.24   0.26  0.30   9.05
i "Voice"      9.54   0.34  0.30   9.05
i "Voice"     10.32   0.34  0.30   9.05
i "Voice"      10.7   0.26  0.30   9.00
i "Voice"        11    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
