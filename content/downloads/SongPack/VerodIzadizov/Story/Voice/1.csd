; The machine hums: “This is the first thing that I remember.”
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
i "Master"     0   6.66  2.20  1.2
i "Bright"     0   6.66  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.04
i "Voice"      0.76   0.34  0.30   9.04
i "Voice"      1.14   0.34  0.30   9.05
i "Voice"      1.52   0.34  0.30   9.02
i "Voice"       1.9   0.34  0.30   9.02
i "Voice"      2.28   0.34  0.30   9.02
i "Voice"      2.66   0.26  0.30   9.02
i "Voice"      2.96   0.26  0.30   9.00
i "Voice"      3.26    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
