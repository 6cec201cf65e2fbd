; The machine hums: “You stayed until the morning, and told me the names of things. Rain. Cup. Hill. Tomorrow.”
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
i "Master"     0     14  2.20  1.2
i "Bright"     0     14  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.34  0.30   9.05
i "Voice"      0.76   0.26  0.30   9.05
i "Voice"      1.06   0.34  0.30   9.05
i "Voice"      1.44   0.34  0.30   9.05
i "Voice"      1.82   0.26  0.30   9.04
i "Voice"      2.12   0.34  0.30   9.02
i "Voice"       2.9   0.34  0.30   9.04
i "Voice"      3.28   0.34  0.30   9.02
i "Voice"      3.66   0.34  0.30   9.02
i "Voice"      4.04   0.34  0.30   9.02
i "Voice"      4.42   0.26  0.30   8.09
i "Voice"      4.72   0.34  0.30   8.05
i "Voice"       5.1   0.34  0.30   8.09
i "Voice"      5.48   0.34  0.30   8.07
i "Voice"      6.61   0.34  0.30   9.02
i "Voice"      7.74   0.34  0.30   9.02
i "Voice"      8.87   0.34  0.30   8.09
i "Voice"        10   0.26  0.30   9.00
i "Voice"      10.3   0.26  0.30   9.00
i "Voice"      10.6    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
