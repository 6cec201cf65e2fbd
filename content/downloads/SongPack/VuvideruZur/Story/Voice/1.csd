; The machine hums: “Good morning.”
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
i "Master"     0   4.08  2.20  1.2
i "Bright"     0   4.08  0.30  0.30

; ---- One syllable each ----

i "Voice"         0   0.34  0.30   9.02
i "Bell"          0    0.4  0.16   10.00
i "Voice"      0.38   0.26  0.30   9.00
i "Voice"      0.68    0.9  0.30   8.09

e
</CsScore>
</CsoundSynthesizer>
