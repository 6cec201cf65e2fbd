; A picture that is only half there: the tune of two notes, with holes in it. Plays in a loop.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../instruments/Band.orc"
</CsInstruments>
<CsScore>
t 0 66

i "Beat"       0      1
i "Master"     0     64  1.60  0.04
i "Bright"     0     64  0.18  0.30

; ---- What is left of the chords ----

i "Pad"           0      4  0.42   7.09  8.00  8.04  8.07
i "Keys"          0    3.5  0.34   7.05
i "Rain"          0     63  0.50
i "Pad"           4      4  0.42   7.09  8.00  8.05  8.09
i "Pad"           8      4  0.42   7.10  8.02  8.05  8.09
i "Keys"          8    3.5  0.34   7.10
i "Pad"          12      4  0.42   7.07  8.00  8.02  8.07
i "Pad"          16      4  0.42   7.07  8.00  8.04  8.09
i "Keys"         16    3.5  0.34   7.09
i "Pad"          24      4  0.42   7.10  8.02  8.05  8.10
i "Keys"         24    3.5  0.34   7.07
i "Pad"          32      4  0.42   7.09  8.00  8.04  8.07
i "Keys"         32    3.5  0.34   7.05
i "Pad"          36      4  0.42   7.09  8.00  8.05  8.09
i "Pad"          40      4  0.42   7.10  8.02  8.05  8.09
i "Keys"         40    3.5  0.34   7.10
i "Pad"          44      4  0.42   7.07  8.00  8.02  8.07
i "Pad"          48      4  0.42   7.07  8.00  8.04  8.09
i "Keys"         48    3.5  0.34   7.09
i "Pad"          52      4  0.42   7.09  8.02  8.05  8.09
i "Pad"          56      4  0.42   7.10  8.02  8.05  8.10
i "Keys"         56    3.5  0.34   7.07
i "Pad"          60      4  0.42   7.07  8.00  8.05  8.07

; ---- The tune of two notes ----

i "Bell"          1   0.75  0.40   10.00
i "Bell"          2    1.5  0.34   9.09
i "Bell"          5   0.75  0.40   10.00
i "Bell"          6    1.5  0.34   9.09
i "Bell"          9   0.75  0.40   10.00
i "Bell"         10    1.5  0.34   9.09
i "Bell"         17   0.75  0.40   10.00
i "Bell"         18    1.5  0.34   9.09
i "Bell"         21   0.75  0.40   10.00
i "Bell"         25   0.75  0.40   10.01
i "Bell"         26    1.5  0.34   9.09
i "Bell"         33   0.75  0.40   10.00
i "Bell"         34    1.5  0.34   9.09
i "Bell"         37   0.75  0.40   10.00
i "Bell"         38    1.5  0.34   9.09
i "Bell"         45   0.75  0.40   9.10
i "Bell"         46    1.5  0.34   9.07
i "Bell"         49   0.75  0.40   10.00
i "Bell"         53   0.75  0.40   10.00
i "Bell"         54    1.5  0.34   9.09
i "Bell"         57   0.75  0.40   10.01
i "Bell"         58    1.5  0.34   9.09
i "Bell"         61   0.75  0.40   9.10
i "Bell"         62    1.5  0.34   9.07

; ---- Far away, somebody looks for the rest of it ----

i "Solo"         19    0.9  0.24   8.09
i "Solo"         20    0.9  0.24   9.00
i "Solo"         21    2.5  0.24   9.04
i "Solo"         35    0.9  0.24   9.02
i "Solo"         36    0.9  0.24   9.00
i "Solo"         37    2.4  0.24   8.09
i "Solo"         51    0.9  0.24   8.09
i "Solo"         52    0.9  0.24   9.00
i "Solo"         53    0.9  0.24   9.04
i "Solo"         54      3  0.24   9.05

e
</CsScore>
</CsoundSynthesizer>
