; Hums for as long as a long note is held. Plays in a loop: every frequency fits the two seconds a whole number of times.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
sr = 48000
ksmps = 16
nchnls = 2
0dbfs = 1

; loudness, frequency, how often a second it breathes, side
instr Hum
  aTone oscili p4, p5
  aBreath oscili 0.3, p6
  aTone = aTone * (0.7 + aBreath)
  outs aTone * sqrt(1 - p7), aTone * sqrt(p7)
endin
</CsInstruments>
<CsScore>
i "Hum"  0  2  0.034   370    2  0.5
i "Hum"  0  2  0.020   740.5  4  0.3
i "Hum"  0  2  0.020   739.5  4  0.7
i "Hum"  0  2  0.007  1480    11  0.85
i "Hum"  0  2  0.009  1563    11  0.65
i "Hum"  0  2  0.007  1694    11  0.15
i "Hum"  0  2  0.009  1807    11  0.35
i "Hum"  0  2  0.011  1890    8  0.85
i "Hum"  0  2  0.009  2021    8  0.35
i "Hum"  0  2  0.011  2104    5  0.85
i "Hum"  0  2  0.011  2217    3  0.15
i "Hum"  0  2  0.011  2300    3  0.5
i "Hum"  0  2  0.009  2361    8  0.85
i "Hum"  0  2  0.011  2474    8  0.65
i "Hum"  0  2  0.009  2605    5  0.5
i "Hum"  0  2  0.007  2666    5  0.65
i "Hum"  0  2  0.009  2749    8  0.5
i "Hum"  0  2  0.011  2862    8  0.85
i "Hum"  0  2  0.011  2959    11  0.65
i "Hum"  0  2  0.007  3090    7  0.15
i "Hum"  0  2  0.011  3187    5  0.5
e
</CsScore>
</CsoundSynthesizer>
