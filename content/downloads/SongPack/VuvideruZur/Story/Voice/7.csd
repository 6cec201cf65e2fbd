; The machine hums: “When they left, they said: keep the line open.”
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
i "Master"     0   7.89  2.20  1.2
i "Bright"     0   7.89  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   8.09
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   8.05
i "Voice"      0.76   0.34  0.30   8.07
i "Voice"      1.54   0.34  0.30   8.05
i "Voice"      1.92   0.34  0.30   8.07
i "Voice"      3.05   0.34  0.30   9.00
i "Voice"      3.43   0.34  0.30   9.00
i "Voice"      3.81   0.34  0.30   9.04
i "Voice"      4.19   0.26  0.30   9.00
i "Voice"      4.49    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
