; A Day in the Summer Night: the river meadow, from dusk until the fireflies. Everything swings: the weak sixteenths come late. F major,
; the last refrain a tone higher.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Band.orc"
#include "../../../../../instruments/StringBand.orc"

; The accordion by the river: three reeds to a key, one a little high, one a little low, and a breath of bellows.
instr Accordion
  iFreq = cpspch(p5)
  aShape Shape 0.004, 0.2, 0.85, 0.07
  kBellows lfo 0.06, 4.3
  aMiddle vco2 0.5, iFreq, 2, 0.38
  aHigh vco2 0.34, iFreq * 1.0065, 2, 0.3
  aLow vco2 0.34, iFreq * 0.9945, 2, 0.3
  aUnder vco2 0.2, iFreq * 0.5, 2, 0.42
  aLeft butterlp aMiddle + aHigh + aUnder, 2600 + 6400 * gkBright
  aRight butterlp aMiddle + aLow + aUnder, 2600 + 6400 * gkBright
  aLeft pareq aLeft, 2500, 2.3, 0.9
  aRight pareq aRight, 2500, 2.3, 0.9
  aLeft butterhp aLeft, 420
  aRight butterhp aRight, 420
  aLeft = aLeft * aShape * (1 + kBellows) * p4 * 0.25
  aRight = aRight * aShape * (1 - kBellows) * p4 * 0.25
  Send aLeft, aRight, 0.2, 0.14, 0.26
endin

; Its left hand: one button, and three reeds an octave apart.
instr Buttons
  iFreq = cpspch(p5)
  aShape Shape 0.005, 0.12, 0.7, 0.06
  aLow vco2 0.22, iFreq, 2, 0.4
  aMiddle vco2 0.45, iFreq * 2.004, 2, 0.36
  aHigh vco2 0.3, iFreq * 3.992, 2, 0.3
  aReeds butterlp aLow + aMiddle + aHigh, 620
  aOut = tanh(aReeds * 1.5) * aShape * p4 * 0.3
  Send aOut, aOut * 0.8, 0.4, 0, 0.06
endin

; One of a thousand crickets: three short strokes of a wing.
instr Cricket
  p3 = 0.1
  iFreq random 4350, 4650
  aShape linseg 0, 0.002, 1, 0.016, 0.1, 0.004, 0.8, 0.016, 0.1, 0.004, 0.6, 0.03, 0, 0.1, 0
  aTone oscili 1, iFreq
  aRasp oscili 0.2, iFreq * 1.47
  aOut = (aTone + aRasp) * aShape * p4 * 0.4
  iSide random 0.2, 0.8
  Send aOut * sqrt(1 - iSide), aOut * sqrt(iSide), 0, 0.05, 0.2
endin
</CsInstruments>
<CsScore>
t 0 118

i "Beat"       0      1
i "Kit"        0      1  3
i "Master"     0    268  1.17  0.6
i "Swell"      0      1  7

; ---- Dusk, bars 1 to 4: the grass is still warm ----

i "Bright"        0     16  0.20  0.42

i "Kick"          8   0.25  0.60
i "Kick"          9   0.25  0.60
i "Kick"         10   0.25  0.60
i "Kick"         11   0.25  0.60
i "Kick"         12   0.25  0.60
i "Kick"         13   0.25  0.60
i "Kick"         14   0.25  0.60
i "Kick"         15   0.25  0.60

i "Tom"          15   0.25  0.60  6.11
i "Tom"        15.3   0.25  0.65  6.08
i "Tom"        15.5   0.25  0.70  6.05
i "Tom"        15.8   0.25  0.75  6.02

i "Cricket"     1.5    0.1  0.75
i "Cricket"  1.6667    0.1  0.59
i "Cricket"  1.8333    0.1  0.44
i "Cricket"       3    0.1  0.75
i "Cricket"  3.1667    0.1  0.59
i "Cricket"  3.3333    0.1  0.44
i "Cricket"     5.5    0.1  0.75
i "Cricket"  5.6667    0.1  0.59
i "Cricket"  5.8333    0.1  0.44
i "Cricket"       7    0.1  0.75
i "Cricket"  7.1667    0.1  0.59
i "Cricket"  7.3333    0.1  0.44
i "Cricket"       8   0.25  0.70
i "Cricket"     8.5   0.25  0.40
i "Cricket"     8.8   0.25  0.40
i "Cricket"       9   0.25  0.70
i "Cricket"     9.5   0.25  0.40
i "Cricket"     9.5    0.1  0.75
i "Cricket"  9.6667    0.1  0.59
i "Cricket"     9.8   0.25  0.40
i "Cricket"  9.8333    0.1  0.44
i "Cricket"      10   0.25  0.70
i "Cricket"    10.5   0.25  0.40
i "Cricket"    10.8   0.25  0.40
i "Cricket"      11    0.1  0.75
i "Cricket"      11   0.25  0.70
i "Cricket" 11.1667    0.1  0.59
i "Cricket" 11.3333    0.1  0.44
i "Cricket"    11.5   0.25  0.40
i "Cricket"    11.8   0.25  0.40
i "Cricket"      12   0.25  0.70
i "Cricket"    12.5   0.25  0.40
i "Cricket"    12.8   0.25  0.40
i "Cricket"      13   0.25  0.70
i "Cricket"    13.5    0.1  0.75
i "Cricket"    13.5   0.25  0.40
i "Cricket" 13.6667    0.1  0.59
i "Cricket"    13.8   0.25  0.40
i "Cricket" 13.8333    0.1  0.44
i "Cricket"      14   0.25  0.70
i "Cricket"    14.5   0.25  0.40
i "Cricket"    14.8   0.25  0.40
i "Cricket"      15    0.1  0.75
i "Cricket"      15   0.25  0.70
i "Cricket" 15.1667    0.1  0.59
i "Cricket" 15.3333    0.1  0.44
i "Cricket"    15.5   0.25  0.40
i "Cricket"    15.8   0.25  0.40

i "Bass"          0    3.6  0.50  6.05
i "Bass"          4    3.6  0.50  6.02
i "Bass"          8    3.6  0.50  5.07
i "Bass"         12    3.6  0.50  6.00

i "Pad"           0      4  0.42  7.09  8.04  8.07  9.00
i "Pad"           4      4  0.42   7.09  8.05  9.00  9.04
i "Pad"           8      4  0.42  7.10  8.02  8.05  8.10
i "Pad"          12      4  0.42  7.10  8.02  8.05  8.10

i "Keys"          0    3.7  0.50  7.09
i "Keys"          0    3.7  0.50  8.04
i "Keys"          0    3.7  0.50  8.07
i "Keys"          0    3.7  0.50  9.00
i "Keys"          0   0.48  0.60  9.00
i "Keys"        0.5   0.48  0.60  9.05
i "Keys"          1   1.44  0.60  9.09
i "Keys"        2.5   0.48  0.60  9.07
i "Keys"          3   0.96  0.60  9.05
i "Keys"          4    3.7  0.50  7.09
i "Keys"          4    3.7  0.50  8.04
i "Keys"          4    3.7  0.50  8.05
i "Keys"          4    3.7  0.50  9.00
i "Keys"          4   0.48  0.60  9.00
i "Keys"        4.5   0.48  0.60  9.05
i "Keys"          5   1.44  0.60  9.09
i "Keys"        6.5   0.48  0.60 10.00
i "Keys"          7   0.96  0.60  9.09
i "Keys"          8    1.3  0.50  7.10
i "Keys"          8    1.3  0.50  8.02
i "Keys"          8    1.3  0.50  8.05
i "Keys"          8    1.3  0.50  8.10
i "Keys"          8   0.72  0.60  9.10
i "Keys"        8.8   0.24  0.60  9.09
i "Keys"          9   0.48  0.60  9.07
i "Keys"        9.5    0.4  0.40  7.10
i "Keys"        9.5    0.4  0.40  8.02
i "Keys"        9.5    0.4  0.40  8.05
i "Keys"        9.5    0.4  0.40  8.10
i "Keys"        9.5   0.48  0.60  9.05
i "Keys"         10   1.92  0.60  9.02
i "Keys"       10.8    0.9  0.42  7.10
i "Keys"       10.8    0.9  0.42  8.02
i "Keys"       10.8    0.9  0.42  8.05
i "Keys"       10.8    0.9  0.42  8.10
i "Keys"         12    1.3  0.50  7.10
i "Keys"         12    1.3  0.50  8.02
i "Keys"         12    1.3  0.50  8.05
i "Keys"         12    1.3  0.50  8.10
i "Keys"         12   0.48  0.60  9.05
i "Keys"       12.5   0.48  0.60  9.07
i "Keys"         13   0.48  0.60  9.09
i "Keys"       13.5    0.4  0.40  7.10
i "Keys"       13.5    0.4  0.40  8.02
i "Keys"       13.5    0.4  0.40  8.05
i "Keys"       13.5    0.4  0.40  8.10
i "Keys"       13.5   0.48  0.60  9.07
i "Keys"         14   0.96  0.60 10.00
i "Keys"       14.8    0.9  0.42  7.10
i "Keys"       14.8    0.9  0.42  8.02
i "Keys"       14.8    0.9  0.42  8.05
i "Keys"       14.8    0.9  0.42  8.10

i "Bell"          0   0.48  0.55  9.00
i "Bell"        0.5   0.48  0.55  9.05
i "Bell"          1   1.44  0.55  9.09
i "Bell"        2.5   0.48  0.55  9.07
i "Bell"          3   0.96  0.55  9.05
i "Bell"          4   0.48  0.55  9.00
i "Bell"        4.5   0.48  0.55  9.05
i "Bell"          5   1.44  0.55  9.09
i "Bell"        6.5   0.48  0.55 10.00
i "Bell"          7   0.96  0.55  9.09
i "Bell"          8   0.72  0.55  9.10
i "Bell"        8.8   0.24  0.55  9.09
i "Bell"          9   0.48  0.55  9.07
i "Bell"        9.5   0.48  0.55  9.05
i "Bell"         10   1.92  0.55  9.02
i "Bell"         12   0.48  0.55  9.05
i "Bell"       12.5   0.48  0.55  9.07
i "Bell"         13   0.48  0.55  9.09
i "Bell"       13.5   0.48  0.55  9.07
i "Bell"         14   0.96  0.55 10.00

; ---- Verse, bars 5 to 12: barefoot over the river meadow ----

i "Bright"       16     32  0.28   0.40

i "Crash"        16      3  0.50

i "Kick"         16   0.25  0.72
i "Kick"       17.5   0.25  0.58
i "Kick"         18   0.25  0.72
i "Kick"         20   0.25  0.72
i "Kick"       21.5   0.25  0.58
i "Kick"         22   0.25  0.72
i "Kick"       23.5   0.25  0.32
i "Kick"         24   0.25  0.72
i "Kick"       25.5   0.25  0.58
i "Kick"         26   0.25  0.72
i "Kick"         28   0.25  0.72
i "Kick"       29.5   0.25  0.58
i "Kick"         30   0.25  0.72
i "Kick"       31.5   0.25  0.32
i "Kick"         32   0.25  0.72
i "Kick"       33.5   0.25  0.58
i "Kick"         34   0.25  0.72
i "Kick"         36   0.25  0.72
i "Kick"       37.5   0.25  0.58
i "Kick"         38   0.25  0.72
i "Kick"       39.5   0.25  0.32
i "Kick"         40   0.25  0.72
i "Kick"       41.5   0.25  0.58
i "Kick"         42   0.25  0.72
i "Kick"         44   0.25  0.72
i "Kick"       45.5   0.25  0.58
i "Kick"         46   0.25  0.72
i "Kick"       47.5   0.25  0.32

i "Rim"          17   0.25  0.70
i "Rim"          19   0.25  0.70
i "Rim"        19.8   0.25  0.32
i "Rim"          21   0.25  0.70
i "Rim"        21.8   0.25  0.32
i "Rim"          23   0.25  0.70
i "Rim"          25   0.25  0.70
i "Rim"          27   0.25  0.70
i "Rim"        27.8   0.25  0.32
i "Rim"          29   0.25  0.70
i "Rim"        29.8   0.25  0.32
i "Rim"          31   0.25  0.70
i "Rim"          33   0.25  0.70
i "Rim"          35   0.25  0.70
i "Rim"        35.8   0.25  0.32
i "Rim"          37   0.25  0.70
i "Rim"        37.8   0.25  0.32
i "Rim"          39   0.25  0.70
i "Rim"          41   0.25  0.70
i "Rim"          43   0.25  0.70
i "Rim"        43.8   0.25  0.32
i "Rim"          45   0.25  0.70
i "Rim"        45.8   0.25  0.32
i "Rim"          47   0.25  0.70

i "Tom"        46.5   0.25  1.05   6.11
i "Tom"          47   0.25  0.78  6.07
i "Tom"        47.3   0.25  0.78  6.07
i "Tom"        47.5   0.25  0.78  6.02

i "Cricket"      16   0.25  0.75
i "Cricket"    16.5   0.25  0.42
i "Cricket"    16.8   0.25  0.42
i "Cricket"      17   0.25  0.75
i "Cricket"    17.5   0.25  0.42
i "Cricket"    17.5    0.1  0.44
i "Cricket" 17.6667    0.1  0.35
i "Cricket"    17.8   0.25  0.42
i "Cricket" 17.8333    0.1  0.26
i "Cricket"      18   0.25  0.75
i "Cricket"    18.5   0.25  0.42
i "Cricket"    18.8   0.25  0.42
i "Cricket"      19    0.1  0.44
i "Cricket"      19   0.25  0.75
i "Cricket" 19.1667    0.1  0.35
i "Cricket" 19.3333    0.1  0.26
i "Cricket"    19.5   0.25  0.42
i "Cricket"    19.8   0.25  0.42
i "Cricket"      20   0.25  0.75
i "Cricket"    20.5   0.25  0.68
i "Cricket"    20.8   0.25  0.42
i "Cricket"      21   0.25  0.75
i "Cricket"    21.5   0.25  0.42
i "Cricket"    21.5    0.1  0.44
i "Cricket" 21.6667    0.1  0.35
i "Cricket"    21.8   0.25  0.42
i "Cricket" 21.8333    0.1  0.26
i "Cricket"      22   0.25  0.75
i "Cricket"    22.5   0.25  0.42
i "Cricket"    22.8   0.25  0.42
i "Cricket"      23    0.1  0.44
i "Cricket"      23   0.25  0.75
i "Cricket" 23.1667    0.1  0.35
i "Cricket" 23.3333    0.1  0.26
i "Cricket"    23.5   0.25  0.42
i "Cricket"    23.8   0.25  0.42
i "Cricket"      24   0.25  0.75
i "Cricket"    24.5   0.25  0.68
i "Cricket"    24.8   0.25  0.42
i "Cricket"      25   0.25  0.75
i "Cricket"    25.5    0.1  0.44
i "Cricket"    25.5   0.25  0.42
i "Cricket" 25.6667    0.1  0.35
i "Cricket"    25.8   0.25  0.42
i "Cricket" 25.8333    0.1  0.26
i "Cricket"      26   0.25  0.75
i "Cricket"    26.5   0.25  0.42
i "Cricket"    26.8   0.25  0.42
i "Cricket"      27    0.1  0.44
i "Cricket"      27   0.25  0.75
i "Cricket" 27.1667    0.1  0.35
i "Cricket" 27.3333    0.1  0.26
i "Cricket"    27.5   0.25  0.42
i "Cricket"    27.8   0.25  0.42
i "Cricket"      28   0.25  0.75
i "Cricket"    28.5   0.25  0.42
i "Cricket"    28.8   0.25  0.42
i "Cricket"      29   0.25  0.75
i "Cricket"    29.5    0.1  0.44
i "Cricket"    29.5   0.25  0.42
i "Cricket" 29.6667    0.1  0.35
i "Cricket"    29.8   0.25  0.42
i "Cricket" 29.8333    0.1  0.26
i "Cricket"      30   0.25  0.75
i "Cricket"    30.5   0.25  0.42
i "Cricket"    30.8   0.25  0.42
i "Cricket"      31   0.25  0.75
i "Cricket"      31    0.1  0.44
i "Cricket" 31.1667    0.1  0.35
i "Cricket" 31.3333    0.1  0.26
i "Cricket"    31.5   0.25  0.42
i "Cricket"    31.8   0.25  0.42
i "Cricket"      32   0.25  0.75
i "Cricket"    32.5   0.25  0.68
i "Cricket"    32.8   0.25  0.42
i "Cricket"      33   0.25  0.75
i "Cricket"    33.5   0.25  0.42
i "Cricket"    33.5    0.1  0.44
i "Cricket" 33.6667    0.1  0.35
i "Cricket"    33.8   0.25  0.42
i "Cricket" 33.8333    0.1  0.26
i "Cricket"      34   0.25  0.75
i "Cricket"    34.5   0.25  0.42
i "Cricket"    34.8   0.25  0.42
i "Cricket"      35    0.1  0.44
i "Cricket"      35   0.25  0.75
i "Cricket" 35.1667    0.1  0.35
i "Cricket" 35.3333    0.1  0.26
i "Cricket"    35.5   0.25  0.42
i "Cricket"    35.8   0.25  0.42
i "Cricket"      36   0.25  0.75
i "Cricket"    36.5   0.25  0.68
i "Cricket"    36.8   0.25  0.42
i "Cricket"      37   0.25  0.75
i "Cricket"    37.5    0.1  0.44
i "Cricket"    37.5   0.25  0.42
i "Cricket" 37.6667    0.1  0.35
i "Cricket"    37.8   0.25  0.42
i "Cricket" 37.8333    0.1  0.26
i "Cricket"      38   0.25  0.75
i "Cricket"    38.5   0.25  0.42
i "Cricket"    38.8   0.25  0.42
i "Cricket"      39    0.1  0.44
i "Cricket"      39   0.25  0.75
i "Cricket" 39.1667    0.1  0.35
i "Cricket" 39.3333    0.1  0.26
i "Cricket"    39.5   0.25  0.42
i "Cricket"    39.8   0.25  0.42
i "Cricket"      40   0.25  0.75
i "Cricket"    40.5   0.25  0.68
i "Cricket"    40.8   0.25  0.42
i "Cricket"      41   0.25  0.75
i "Cricket"    41.5    0.1  0.44
i "Cricket"    41.5   0.25  0.42
i "Cricket" 41.6667    0.1  0.35
i "Cricket"    41.8   0.25  0.42
i "Cricket" 41.8333    0.1  0.26
i "Cricket"      42   0.25  0.75
i "Cricket"    42.5   0.25  0.42
i "Cricket"    42.8   0.25  0.42
i "Cricket"      43   0.25  0.75
i "Cricket"      43    0.1  0.44
i "Cricket" 43.1667    0.1  0.35
i "Cricket" 43.3333    0.1  0.26
i "Cricket"    43.5   0.25  0.42
i "Cricket"    43.8   0.25  0.42
i "Cricket"      44   0.25  0.75
i "Cricket"    44.5   0.25  0.42
i "Cricket"    44.8   0.25  0.42
i "Cricket"      45   0.25  0.75
i "Cricket"    45.5    0.1  0.44
i "Cricket"    45.5   0.25  0.42
i "Cricket" 45.6667    0.1  0.35
i "Cricket"    45.8   0.25  0.42
i "Cricket" 45.8333    0.1  0.26
i "Cricket"      46   0.25  0.75
i "Cricket"    46.5   0.25  0.68
i "Cricket"    46.8   0.25  0.42
i "Cricket"      47    0.1  0.44
i "Cricket"      47   0.25  0.75
i "Cricket" 47.1667    0.1  0.35
i "Cricket" 47.3333    0.1  0.26
i "Cricket"    47.5   0.25  0.42
i "Cricket"    47.8   0.25  0.42

i "Bass"         16    1.1  0.70  6.05
i "Bass"       17.5    0.4  0.60  6.05
i "Bass"         18    1.1  0.70  6.05
i "Bass"       19.3    0.2  0.60  7.00
i "Bass"       19.5    0.4  0.60  7.05
i "Bass"         20    1.1  0.70  6.04
i "Bass"       21.5    0.4  0.60  6.04
i "Bass"         22    1.1  0.70  5.09
i "Bass"       23.3    0.2  0.60  6.04
i "Bass"       23.5    0.4  0.60  6.09
i "Bass"         24    1.1  0.70  6.02
i "Bass"       25.5    0.4  0.60  6.02
i "Bass"         26    1.1  0.70  6.02
i "Bass"       27.3    0.2  0.60  6.09
i "Bass"       27.5    0.4  0.60  7.02
i "Bass"         28    1.1  0.70  6.00
i "Bass"       29.5    0.4  0.60  6.00
i "Bass"         30    1.1  0.70  6.05
i "Bass"       31.3    0.2  0.60  7.00
i "Bass"       31.5    0.4  0.60  7.05
i "Bass"         32    1.1  0.70  5.10
i "Bass"       33.5    0.4  0.60  5.10
i "Bass"         34    1.1  0.70  5.10
i "Bass"       35.3    0.2  0.60  6.05
i "Bass"       35.5    0.4  0.60  6.10
i "Bass"         36    1.1  0.70  5.09
i "Bass"       37.5    0.4  0.60  5.09
i "Bass"         38    1.1  0.70  6.02
i "Bass"       39.3    0.2  0.60  6.09
i "Bass"       39.5    0.4  0.60  7.02
i "Bass"         40    1.1  0.70  5.07
i "Bass"       41.5    0.4  0.60  5.07
i "Bass"         42    1.1  0.70  5.07
i "Bass"       43.3    0.2  0.60  6.02
i "Bass"       43.5    0.4  0.60  6.07
i "Bass"         44    1.1  0.70  6.00
i "Bass"       45.5    0.4  0.60  6.00
i "Bass"         46    1.1  0.70  6.00
i "Bass"       47.3    0.2  0.60  6.07
i "Bass"       47.5    0.4  0.60  7.00

i "Pad"          16      4  0.36  7.09  8.04  8.07  9.00
i "Pad"          20      2  0.36  7.10  8.02  8.07  8.10
i "Pad"          22      2  0.36  8.01  8.04  8.07  8.10
i "Pad"          24      4  0.36  8.00  8.05  8.09  9.00
i "Pad"          28      2  0.36  7.10  8.03  8.07  8.10
i "Pad"          30      2  0.36  7.09  8.03  8.07  8.09
i "Pad"          32      4  0.36  8.00  8.02  8.05  8.09
i "Pad"          36      2  0.36  8.00  8.04  8.07  9.00
i "Pad"          38      2  0.36  8.00  8.06  8.09  9.00
i "Pad"          40      4  0.36  7.10  8.02  8.05  8.10
i "Pad"          44      4  0.36  7.10  8.02  8.05  8.10

i "Keys"         16    1.3  0.50  7.09
i "Keys"         16    1.3  0.50  8.04
i "Keys"         16    1.3  0.50  8.07
i "Keys"         16    1.3  0.50  9.00
i "Keys"       17.5    0.4  0.40  7.09
i "Keys"       17.5    0.4  0.40  8.04
i "Keys"       17.5    0.4  0.40  8.07
i "Keys"       17.5    0.4  0.40  9.00
i "Keys"       18.8    0.9  0.42  7.09
i "Keys"       18.8    0.9  0.42  8.04
i "Keys"       18.8    0.9  0.42  8.07
i "Keys"       18.8    0.9  0.42  9.00
i "Keys"         20    1.3  0.50  7.10
i "Keys"         20    1.3  0.50  8.02
i "Keys"         20    1.3  0.50  8.07
i "Keys"         20    1.3  0.50  8.10
i "Keys"       21.5    0.4  0.40  7.10
i "Keys"       21.5    0.4  0.40  8.02
i "Keys"       21.5    0.4  0.40  8.07
i "Keys"       21.5    0.4  0.40  8.10
i "Keys"         22    1.3  0.50  8.01
i "Keys"         22    1.3  0.50  8.04
i "Keys"         22    1.3  0.50  8.07
i "Keys"         22    1.3  0.50  8.10
i "Keys"       22.8    0.9  0.42  8.01
i "Keys"       22.8    0.9  0.42  8.04
i "Keys"       22.8    0.9  0.42  8.07
i "Keys"       22.8    0.9  0.42  8.10
i "Keys"         24    1.3  0.50  8.00
i "Keys"         24    1.3  0.50  8.05
i "Keys"         24    1.3  0.50  8.09
i "Keys"         24    1.3  0.50  9.00
i "Keys"       25.5    0.4  0.40  8.00
i "Keys"       25.5    0.4  0.40  8.05
i "Keys"       25.5    0.4  0.40  8.09
i "Keys"       25.5    0.4  0.40  9.00
i "Keys"       26.8    0.9  0.42  8.00
i "Keys"       26.8    0.9  0.42  8.05
i "Keys"       26.8    0.9  0.42  8.09
i "Keys"       26.8    0.9  0.42  9.00
i "Keys"         28    1.3  0.50  7.10
i "Keys"         28    1.3  0.50  8.03
i "Keys"         28    1.3  0.50  8.07
i "Keys"         28    1.3  0.50  8.10
i "Keys"       29.5    0.4  0.40  7.10
i "Keys"       29.5    0.4  0.40  8.03
i "Keys"       29.5    0.4  0.40  8.07
i "Keys"       29.5    0.4  0.40  8.10
i "Keys"         30    1.3  0.50  7.09
i "Keys"         30    1.3  0.50  8.03
i "Keys"         30    1.3  0.50  8.07
i "Keys"         30    1.3  0.50  8.09
i "Keys"       30.8    0.9  0.42  7.09
i "Keys"       30.8    0.9  0.42  8.03
i "Keys"       30.8    0.9  0.42  8.07
i "Keys"       30.8    0.9  0.42  8.09
i "Keys"         32    1.3  0.50  8.00
i "Keys"         32    1.3  0.50  8.02
i "Keys"         32    1.3  0.50  8.05
i "Keys"         32    1.3  0.50  8.09
i "Keys"       33.5    0.4  0.40  8.00
i "Keys"       33.5    0.4  0.40  8.02
i "Keys"       33.5    0.4  0.40  8.05
i "Keys"       33.5    0.4  0.40  8.09
i "Keys"       34.8    0.9  0.42  8.00
i "Keys"       34.8    0.9  0.42  8.02
i "Keys"       34.8    0.9  0.42  8.05
i "Keys"       34.8    0.9  0.42  8.09
i "Keys"         36    1.3  0.50  8.00
i "Keys"         36    1.3  0.50  8.04
i "Keys"         36    1.3  0.50  8.07
i "Keys"         36    1.3  0.50  9.00
i "Keys"       37.5    0.4  0.40  8.00
i "Keys"       37.5    0.4  0.40  8.04
i "Keys"       37.5    0.4  0.40  8.07
i "Keys"       37.5    0.4  0.40  9.00
i "Keys"         38    1.3  0.50  8.00
i "Keys"         38    1.3  0.50  8.06
i "Keys"         38    1.3  0.50  8.09
i "Keys"         38    1.3  0.50  9.00
i "Keys"       38.8    0.9  0.42  8.00
i "Keys"       38.8    0.9  0.42  8.06
i "Keys"       38.8    0.9  0.42  8.09
i "Keys"       38.8    0.9  0.42  9.00
i "Keys"         40    1.3  0.50  7.10
i "Keys"         40    1.3  0.50  8.02
i "Keys"         40    1.3  0.50  8.05
i "Keys"         40    1.3  0.50  8.10
i "Keys"       41.5    0.4  0.40  7.10
i "Keys"       41.5    0.4  0.40  8.02
i "Keys"       41.5    0.4  0.40  8.05
i "Keys"       41.5    0.4  0.40  8.10
i "Keys"       42.8    0.9  0.42  7.10
i "Keys"       42.8    0.9  0.42  8.02
i "Keys"       42.8    0.9  0.42  8.05
i "Keys"       42.8    0.9  0.42  8.10
i "Keys"         44    1.3  0.50  7.10
i "Keys"         44    1.3  0.50  8.02
i "Keys"         44    1.3  0.50  8.05
i "Keys"         44    1.3  0.50  8.10
i "Keys"       45.5    0.4  0.40  7.10
i "Keys"       45.5    0.4  0.40  8.02
i "Keys"       45.5    0.4  0.40  8.05
i "Keys"       45.5    0.4  0.40  8.10
i "Keys"       46.8    0.9  0.42  7.10
i "Keys"       46.8    0.9  0.42  8.02
i "Keys"       46.8    0.9  0.42  8.05
i "Keys"       46.8    0.9  0.42  8.10

i "Bell"       16.5   0.48  0.46   10.00
i "Bell"         17   0.48  0.22 10.05
i "Bell"       17.5   0.48  0.22 10.07
i "Bell"         18   1.44  0.24 10.09
i "Bell"       19.5   0.48  0.22 10.07
i "Bell"         20   0.72  0.22 10.07
i "Bell"       20.8   0.24  0.22 10.05
i "Bell"         21   0.96  0.22 10.04
i "Bell"         22   0.48  0.22 10.01
i "Bell"       22.5   0.48  0.22 10.04
i "Bell"         23   0.96  0.22 10.07
i "Bell"         24   1.44  0.24 10.05
i "Bell"       25.5   0.48  0.22 10.04
i "Bell"         26   0.48  0.22 10.02
i "Bell"       26.5   0.48  0.22  9.09
i "Bell"         27   0.96  0.22 10.02
i "Bell"       28.5   0.48  0.22 10.03
i "Bell"         29   0.48  0.22 10.02
i "Bell"       29.5   0.48  0.22 10.00
i "Bell"         30   0.48  0.22 10.03
i "Bell"       30.5   0.48  0.22 10.05
i "Bell"         31   0.96  0.22 10.09
i "Bell"         32   0.72  0.22 10.09
i "Bell"       32.8   0.72  0.22 10.05
i "Bell"       33.5   0.96  0.22 10.02
i "Bell"         35   0.48  0.22 10.05
i "Bell"       35.5   0.48  0.22 10.09
i "Bell"         36   1.44  0.24 11.00
i "Bell"       37.5   0.48  0.22 10.09
i "Bell"         38   0.48  0.22 10.06
i "Bell"       38.5   0.48  0.22 10.09
i "Bell"         39   0.96  0.22 11.00
i "Bell"         40   0.72  0.22 10.10
i "Bell"       40.8   0.24  0.22 10.09
i "Bell"         41   0.48  0.22 10.07
i "Bell"       41.5   0.48  0.22 10.05
i "Bell"         42   1.44  0.24 10.02
i "Bell"         44   0.48  0.22 10.05
i "Bell"       44.5   0.48  0.22 10.07
i "Bell"         45   0.48  0.22 10.09
i "Bell"       45.5   0.48  0.22 10.07
i "Bell"         46   0.96  0.24 11.00

i "Accordion"  16.5   0.48  0.83   9.00
i "Accordion"    17   0.48  0.54   9.05
i "Accordion"  17.5   0.48  0.57   9.07
i "Accordion"    18   1.44  0.64   9.09
i "Accordion"  19.5  0.442  0.57   9.07
i "Accordion"    20   0.72  0.58   9.07
i "Accordion"  20.8   0.24  0.52   9.05
i "Accordion"    21   0.96  0.50   9.04
i "Accordion"    22   0.48  0.47   9.01
i "Accordion"  22.5   0.48  0.46   9.04
i "Accordion"    23    0.8  0.48   9.07
i "Accordion"    24   1.44  0.64   9.05
i "Accordion"  25.5   0.48  0.58   9.04
i "Accordion"    26   0.48  0.55   9.02
i "Accordion"  26.5   0.48  0.42   8.09
i "Accordion"    27    0.8  0.48   9.02
i "Accordion"  28.5   0.48  0.44   9.03
i "Accordion"    29   0.48  0.46   9.02
i "Accordion"  29.5   0.48  0.44   9.00
i "Accordion"    30   0.48  0.52   9.03
i "Accordion"  30.5   0.48  0.54   9.05
i "Accordion"    31  0.883  0.64   9.09
i "Accordion"    32   0.72  0.62   9.09
i "Accordion"  32.8   0.72  0.52   9.05
i "Accordion"  33.5    0.8  0.46   9.02
i "Accordion"    35   0.48  0.52   9.05
i "Accordion"  35.5   0.48  0.57   9.09
i "Accordion"    36   1.44  0.64  10.00
i "Accordion"  37.5   0.48  0.57   9.09
i "Accordion"    38   0.48  0.54   9.06
i "Accordion"  38.5   0.48  0.54   9.09
i "Accordion"    39   0.96  0.58  10.00
i "Accordion"    40   0.72  0.57   9.10
i "Accordion"  40.8   0.24  0.51   9.09
i "Accordion"    41   0.48  0.50   9.07
i "Accordion"  41.5   0.48  0.45   9.05
i "Accordion"    42   1.28  0.43   9.02
i "Accordion"    44   0.48  0.43   9.05
i "Accordion"  44.5   0.48  0.46   9.07
i "Accordion"    45   0.48  0.53   9.09
i "Accordion"  45.5   0.48  0.50   9.07
i "Accordion"    46    0.8  0.64  10.00

i "Hat"        20.8   0.06  0.40
i "Hat"        28.8   0.06  0.40
i "Hat"     29.6667   0.06  0.40
i "Hat"     29.8333   0.06  0.40
i "Hat"        30.8   0.06  0.40
i "Hat"     31.1667   0.06  0.40
i "Hat"     31.3333   0.06  0.40
i "Hat"        31.5   0.06  0.46
i "Hat"        31.8   0.06  0.40
i "Hat"        32.8   0.06  0.40
i "Hat"        40.8   0.06  0.40

; ---- Refrain, bars 13 to 20: a radio, a dance ----

i "Bright"       48     32  0.52   0.62
i "Level"        48     64  2.00  "Strum"
i "Level"        48     64  0.90  "Accordion"

i "Crash"        48      3  0.40

i "Kick"         48   0.25  0.77
i "Kick"         49   0.25  0.77
i "Kick"         50   0.25  0.77
i "Kick"         51   0.25  0.77
i "Kick"         52   0.25  0.77
i "Kick"         53   0.25  0.77
i "Kick"         54   0.25  0.77
i "Kick"         55   0.25  0.77
i "Kick"         56   0.25  0.77
i "Kick"         57   0.25  0.77
i "Kick"         58   0.25  0.77
i "Kick"         59   0.25  0.77
i "Kick"         60   0.25  0.77
i "Kick"         61   0.25  0.77
i "Kick"         62   0.25  0.77
i "Kick"         63   0.25  0.77
i "Kick"         64   0.25  0.77
i "Kick"         65   0.25  0.77
i "Kick"         66   0.25  0.77
i "Kick"         67   0.25  0.77
i "Kick"         68   0.25  0.77
i "Kick"         69   0.25  0.77
i "Kick"         70   0.25  0.77
i "Kick"         71   0.25  0.77
i "Kick"         72   0.25  0.77
i "Kick"         73   0.25  0.77
i "Kick"         74   0.25  0.77
i "Kick"         75   0.25  0.77
i "Kick"         76   0.25  0.77
i "Kick"         77   0.25  0.77
i "Kick"         78   0.25  0.77

i "Snare"      50.8   0.25  0.30
i "Snare"      53.8   0.25  0.30
i "Snare"      55.3   0.25  0.30
i "Snare"      58.8   0.25  0.30
i "Snare"      61.8   0.25  0.30
i "Snare"      63.3   0.25  0.30
i "Snare"      66.8   0.25  0.30
i "Snare"      69.8   0.25  0.30
i "Snare"      71.3   0.25  0.30
i "Snare"      74.8   0.25  0.30
i "Snare"        78   0.25  1.20
i "Snare"      78.5   0.25  1.20
i "Snare"      78.8   0.25  1.20
i "Snare"      79.3   0.25  1.20
i "Snare"      79.5   0.25  1.20
i "Snare"      79.8   0.25  1.20

i "Clap"         49   0.25  0.82
i "Clap"         51   0.25  0.82
i "Clap"         53   0.25  0.82
i "Clap"         55   0.25  0.82
i "Clap"         57   0.25  0.82
i "Clap"         59   0.25  0.82
i "Clap"         61   0.25  0.82
i "Clap"         63   0.25  0.82
i "Clap"         65   0.25  0.82
i "Clap"         67   0.25  0.82
i "Clap"         69   0.25  0.82
i "Clap"         71   0.25  0.82
i "Clap"         73   0.25  0.82
i "Clap"         75   0.25  0.82
i "Clap"         77   0.25  0.82

i "Cricket"    48.5   0.35  0.66
i "Cricket"    48.8   0.06  0.48
i "Cricket"    49.5   0.35  0.66
i "Cricket"    50.5   0.35  0.66
i "Cricket"    51.5   0.35  0.66
i "Cricket"    52.5   0.35  0.66
i "Cricket"    52.8   0.06  0.48
i "Cricket"    53.5   0.35  0.66
i "Cricket"    54.5   0.35  0.66
i "Cricket"    55.5   0.35  0.66
i "Cricket"    56.5   0.35  0.66
i "Cricket"    56.8   0.06  0.48
i "Cricket"    57.5   0.35  0.66
i "Cricket"    58.5   0.35  0.66
i "Cricket"    58.8   0.06  0.48
i "Cricket"    59.5   0.35  0.66
i "Cricket"    60.5   0.35  0.66
i "Cricket"    60.8   0.06  0.48
i "Cricket"    61.5   0.35  0.66
i "Cricket"    62.3   0.06  0.48
i "Cricket"    62.5   0.35  0.66
i "Cricket"    62.8   0.06  0.48
i "Cricket"    63.3   0.06  0.48
i "Cricket"    63.5   0.35  0.66
i "Cricket"    63.8   0.06  0.48
i "Cricket"    64.5   0.35  0.66
i "Cricket"    64.8   0.06  0.48
i "Cricket"    65.5   0.35  0.66
i "Cricket"    66.5   0.35  0.66
i "Cricket"    67.5   0.35  0.66
i "Cricket"    68.5   0.35  0.66
i "Cricket"    68.8   0.06  0.48
i "Cricket"    69.5   0.35  0.66
i "Cricket"    70.5   0.35  0.66
i "Cricket"    71.5   0.35  0.66
i "Cricket"    72.5   0.35  0.66
i "Cricket"    73.5   0.35  0.66
i "Cricket"    74.5   0.35  0.66
i "Cricket"    75.5   0.35  0.66
i "Cricket"    76.5   0.35  0.66
i "Cricket"    76.8   0.06  0.48
i "Cricket"    77.5   0.35  0.66
i "Cricket"    78.3   0.06  0.48
i "Cricket"    78.5   0.35  0.66
i "Cricket"      79   0.06  0.55
i "Cricket"    79.5   0.35  0.66

i "Buttons"      48    0.6  0.91   6.05
i "Buttons"    48.8    0.2  0.78   6.05
i "Buttons"    49.5    0.4  0.78   6.05
i "Buttons"      50    0.6  0.91   6.05
i "Buttons"    50.8    0.2  0.78   6.05
i "Buttons"      51    0.4  0.78   6.00
i "Buttons"    51.5    0.4  0.78   6.05
i "Buttons"      52    0.6  0.91   6.04
i "Buttons"    52.8    0.2  0.78   7.04
i "Buttons"    53.5    0.4  0.78   6.04
i "Buttons"      54    0.6  0.91   6.04
i "Buttons"    54.8    0.2  0.78   7.04
i "Buttons"      55    0.4  0.78   6.07
i "Buttons"    55.5    0.4  0.78   7.04
i "Buttons"      56    0.6  0.91   5.09
i "Buttons"    56.8    0.2  0.78   6.09
i "Buttons"    57.5    0.4  0.78   5.09
i "Buttons"      58    0.6  0.91   5.09
i "Buttons"    58.8    0.2  0.78   6.09
i "Buttons"      59    0.4  0.78   6.04
i "Buttons"    59.5    0.4  0.78   6.09
i "Buttons"      60    0.6  0.91   6.02
i "Buttons"    60.8    0.2  0.78   7.02
i "Buttons"    61.5    0.4  0.78   6.02
i "Buttons"      62    0.6  0.91   6.02
i "Buttons"    62.8    0.2  0.78   7.02
i "Buttons"      63    0.4  0.78   6.09
i "Buttons"    63.5    0.4  0.78   7.02
i "Buttons"      64    0.6  0.91   5.10
i "Buttons"    64.8    0.2  0.78   6.10
i "Buttons"    65.5    0.4  0.78   5.10
i "Buttons"      66    0.6  0.91   5.10
i "Buttons"    66.8    0.2  0.78   6.10
i "Buttons"      67    0.4  0.78   6.05
i "Buttons"    67.5    0.4  0.78   6.10
i "Buttons"      68    0.6  0.91   6.00
i "Buttons"    68.8    0.2  0.78   7.00
i "Buttons"    69.5    0.4  0.78   6.00
i "Buttons"      70    0.6  0.91   6.00
i "Buttons"    70.8    0.2  0.78   7.00
i "Buttons"      71    0.4  0.78   6.07
i "Buttons"    71.5    0.4  0.78   7.00
i "Buttons"      72    0.6  0.91   6.09
i "Buttons"    72.8    0.2  0.78   6.09
i "Buttons"    73.5    0.4  0.78   6.09
i "Buttons"      74    0.6  0.91   6.09
i "Buttons"    74.8    0.2  0.78   6.09
i "Buttons"      75    0.4  0.78   7.00
i "Buttons"    75.5    0.4  0.78   6.09
i "Buttons"      76    0.6  0.91   6.05
i "Buttons"    76.8    0.2  0.78   7.05
i "Buttons"    77.5    0.4  0.78   6.05
i "Buttons"      78    0.6  0.91   6.03
i "Buttons"    78.8    0.2  0.78   7.03
i "Buttons"      79    0.4  0.78   7.05
i "Buttons"    79.5    0.4  0.78   7.03

i "Bell"       55.3    0.3  0.33  10.00
i "Bell"       55.5    0.3  0.33   9.04
i "Bell"       55.8    0.3  0.33  10.00
i "Bell"       63.3    0.3  0.33  10.00
i "Bell"       63.5    0.3  0.33   9.05
i "Bell"       63.8    0.3  0.33   9.09
i "Bell"         79    0.3  0.33   8.09
i "Bell"       79.3    0.3  0.33   9.03
i "Bell"       79.5    0.3  0.33   9.05
i "Bell"       79.8    0.3  0.33   9.09

i "Accordion"    48   0.72  0.52   9.02
i "Accordion"  48.8   0.72  0.53   9.05
i "Accordion"  49.5   0.96  0.58   9.09
i "Accordion"  50.5   0.48  0.57   9.07
i "Accordion"    51   0.96  0.57   9.05
i "Accordion"    52   0.72  0.62   9.07
i "Accordion"  52.8   0.24  0.57   9.05
i "Accordion"    53   0.48  0.63   9.07
i "Accordion"  53.5   0.48  0.65   9.09
i "Accordion"    54   1.28  0.72  10.00
i "Accordion"    56   0.72  0.72  10.00
i "Accordion"  56.8   0.72  0.65   9.09
i "Accordion"  57.5   0.96  0.62   9.07
i "Accordion"  58.5   0.48  0.57   9.04
i "Accordion"    59   0.96  0.61   9.07
i "Accordion"    60   0.72  0.63   9.09
i "Accordion"  60.8   0.24  0.57   9.07
i "Accordion"    61   0.48  0.56   9.05
i "Accordion"  61.5   0.48  0.50   9.02
i "Accordion"    62   1.28  0.54   9.05
i "Accordion"    64   0.72  0.52   9.02
i "Accordion"  64.8   0.72  0.54   9.05
i "Accordion"  65.5   0.96  0.61   9.09
i "Accordion"  66.5   0.48  0.58   9.07
i "Accordion"    67   0.96  0.58   9.05
i "Accordion"    68   0.72  0.58   9.04
i "Accordion"  68.8   0.24  0.54   9.02
i "Accordion"    69   0.48  0.61   9.04
i "Accordion"  69.5   0.48  0.63   9.07
i "Accordion"    70   0.96  0.72   9.10
i "Accordion"    71   0.48  0.67   9.09
i "Accordion"  71.5  0.384  0.57   9.07
i "Accordion"    72   1.44  0.72   9.09
i "Accordion"  73.5   0.48  0.63   9.05
i "Accordion"    74   0.48  0.58   9.00
i "Accordion"  74.5   0.48  0.57   9.02
i "Accordion"    75   0.96  0.62   9.05
i "Accordion"    76   0.72  0.65   9.07
i "Accordion"  76.8   0.24  0.57   9.05
i "Accordion"    77   0.48  0.56   9.03
i "Accordion"  77.5   0.48  0.56   9.05
i "Accordion"    78    0.8  0.57   9.09

i "Strum"        48    0.4  0.39   7.09   8.02   8.05   9.00
i "Strum"      48.8    0.6  0.32   7.09   8.02   8.05   9.00
i "Strum"      49.5    0.4  0.35   7.09   8.02   8.05   9.00
i "Strum"      50.5    0.3  0.32   7.09   8.02   8.05   9.00
i "Strum"      51.3    0.6  0.32   7.09   8.02   8.05   9.00
i "Strum"        52    0.4  0.39   8.00   8.04   9.00   9.05
i "Strum"      52.8    0.6  0.32   8.00   8.04   9.00   9.04
i "Strum"      53.5    0.4  0.35   8.00   8.04   9.00   9.04
i "Strum"      54.5    0.3  0.32   8.00   8.04   9.00   9.04
i "Strum"      55.3    0.6  0.32   8.00   8.04   9.00   9.04
i "Strum"        56    0.4  0.39   8.00   8.04   8.07   9.00
i "Strum"      56.8    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"      57.5    0.4  0.35   8.00   8.04   8.07   9.00
i "Strum"      58.5    0.3  0.32   8.00   8.04   8.07   9.00
i "Strum"      59.3    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"        60    0.4  0.39   8.00   8.05   8.09   9.00
i "Strum"      60.8    0.6  0.32   8.00   8.05   8.09   9.00
i "Strum"      61.5    0.4  0.35   8.00   8.05   8.09   9.00
i "Strum"      62.5    0.3  0.32   8.00   8.05   8.09   9.00
i "Strum"      63.3    0.6  0.32   8.00   8.05   8.09   9.00
i "Strum"        64    0.4  0.39   7.10   8.02   8.05   8.10
i "Strum"      64.8    0.6  0.32   7.10   8.02   8.05   8.10
i "Strum"      65.5    0.4  0.35   7.10   8.02   8.05   8.10
i "Strum"      66.5    0.3  0.32   7.10   8.02   8.05   8.10
i "Strum"      67.3    0.6  0.32   7.10   8.02   8.05   8.10
i "Strum"        68    0.4  0.39   7.10   8.00   8.04   8.10
i "Strum"      68.8    0.6  0.32   7.10   8.00   8.04   8.10
i "Strum"      69.5    0.4  0.35   7.10   8.00   8.04   8.10
i "Strum"      70.5    0.3  0.32   7.10   8.00   8.04   8.10
i "Strum"      71.3    0.6  0.32   7.10   8.00   8.04   8.10
i "Strum"        72    0.4  0.39   7.09   8.02   8.05   8.09
i "Strum"      72.8    0.6  0.32   7.09   8.02   8.05   8.09
i "Strum"      73.5    0.4  0.35   7.09   8.02   8.05   8.09
i "Strum"      74.5    0.3  0.32   7.09   8.02   8.05   8.09
i "Strum"      75.3    0.6  0.32   7.09   8.02   8.05   8.09
i "Strum"        76    0.4  0.39   7.09   8.03   8.05   8.09
i "Strum"      76.8    0.6  0.32   7.09   8.03   8.05   8.09
i "Strum"      77.5    0.4  0.35   7.09   8.03   8.05   8.09
i "Strum"        78    0.4  0.39   7.09   8.03   8.05   8.09
i "Strum"      78.5    0.3  0.32   7.09   8.03   8.05   8.09
i "Strum"      79.3    0.6  0.32   7.09   8.03   8.05   8.09

; ---- Refrain, bars 21 to 28: and the lanterns on the bank ----

i "Bright"       80     32  0.60   0.70

i "Crash"        80      3  0.40
i "Crash"        96      3  0.25

i "Kick"         80   0.25  0.77
i "Kick"         81   0.25  0.77
i "Kick"         82   0.25  0.77
i "Kick"         83   0.25  0.77
i "Kick"         84   0.25  0.77
i "Kick"         85   0.25  0.77
i "Kick"         86   0.25  0.77
i "Kick"         87   0.25  0.77
i "Kick"         88   0.25  0.77
i "Kick"         89   0.25  0.77
i "Kick"         90   0.25  0.77
i "Kick"         91   0.25  0.77
i "Kick"         92   0.25  0.77
i "Kick"         93   0.25  0.77
i "Kick"         94   0.25  0.77
i "Kick"         95   0.25  0.77
i "Kick"         96   0.25  0.77
i "Kick"         97   0.25  0.77
i "Kick"         98   0.25  0.77
i "Kick"         99   0.25  0.77
i "Kick"        100   0.25  0.77
i "Kick"        101   0.25  0.77
i "Kick"        102   0.25  0.77
i "Kick"        103   0.25  0.77
i "Kick"        104   0.25  0.77
i "Kick"        105   0.25  0.77
i "Kick"        106   0.25  0.77
i "Kick"        107   0.25  0.77
i "Kick"        108   0.25  0.77
i "Kick"        109   0.25  0.77
i "Kick"        110   0.25  0.77

i "Snare"      82.8   0.25  0.30
i "Snare"      85.8   0.25  0.30
i "Snare"      87.3   0.25  0.30
i "Snare"      90.8   0.25  0.30
i "Snare"      93.8   0.25  0.30
i "Snare"      95.3   0.25  0.30
i "Snare"      98.8   0.25  0.30
i "Snare"     101.8   0.25  0.30
i "Snare"     103.3   0.25  0.30
i "Snare"     106.8   0.25  0.30
i "Snare"       110   0.25  1.20
i "Snare"     110.5   0.25  1.20
i "Snare"     110.8   0.25  1.20
i "Snare"     111.3   0.25  1.20
i "Snare"     111.5   0.25  1.20
i "Snare"     111.8   0.25  1.20

i "Clap"         81   0.25  0.82
i "Clap"         83   0.25  0.82
i "Clap"         85   0.25  0.82
i "Clap"         87   0.25  0.82
i "Clap"         89   0.25  0.82
i "Clap"         91   0.25  0.82
i "Clap"         93   0.25  0.82
i "Clap"         95   0.25  0.82
i "Clap"         97   0.25  0.82
i "Clap"         99   0.25  0.82
i "Clap"        101   0.25  0.82
i "Clap"        103   0.25  0.82
i "Clap"        105   0.25  0.82
i "Clap"        107   0.25  0.82
i "Clap"        109   0.25  0.82

i "Rim"        80.5   0.25  0.62
i "Rim"        81.3   0.25  0.62
i "Rim"        82.5   0.25  0.62
i "Rim"        83.3   0.25  0.62
i "Rim"        84.5   0.25  0.62
i "Rim"        85.3   0.25  0.62
i "Rim"        86.3   0.25  0.62
i "Rim"          87   0.25  0.62
i "Rim"        87.5   0.25  0.62
i "Rim"        88.5   0.25  0.62
i "Rim"        89.3   0.25  0.62
i "Rim"        90.5   0.25  0.62
i "Rim"        91.3   0.25  0.62
i "Rim"        92.5   0.25  0.62
i "Rim"        93.3   0.25  0.62
i "Rim"        94.3   0.25  0.62
i "Rim"          95   0.25  0.62
i "Rim"        95.5   0.25  0.62
i "Rim"        96.5   0.25  0.62
i "Rim"        97.3   0.25  0.62
i "Rim"        98.5   0.25  0.62
i "Rim"        99.3   0.25  0.62
i "Rim"       100.5   0.25  0.62
i "Rim"       101.3   0.25  0.62
i "Rim"       102.3   0.25  0.62
i "Rim"         103   0.25  0.62
i "Rim"       103.5   0.25  0.62
i "Rim"       104.5   0.25  0.62
i "Rim"       105.3   0.25  0.62
i "Rim"       106.5   0.25  0.62
i "Rim"       107.3   0.25  0.62
i "Rim"       108.5   0.25  0.62
i "Rim"       109.3   0.25  0.62
i "Rim"       110.3   0.25  0.62
i "Rim"         111   0.25  0.62
i "Rim"       111.5   0.25  0.62

i "Cricket"    80.5   0.35  0.66
i "Cricket"    80.8   0.06  0.48
i "Cricket"    81.5   0.35  0.66
i "Cricket"    82.5   0.35  0.66
i "Cricket"    83.5   0.35  0.66
i "Cricket"    84.5   0.35  0.66
i "Cricket"    84.8   0.06  0.48
i "Cricket"    85.5   0.35  0.66
i "Cricket"    86.5   0.35  0.66
i "Cricket"    87.5   0.35  0.66
i "Cricket"    88.5   0.35  0.66
i "Cricket"    88.8   0.06  0.48
i "Cricket"    89.5   0.35  0.66
i "Cricket"    90.5   0.35  0.66
i "Cricket"    90.8   0.06  0.48
i "Cricket"    91.5   0.35  0.66
i "Cricket"    92.3   0.06  0.48
i "Cricket"    92.5   0.35  0.66
i "Cricket"    92.8   0.06  0.48
i "Cricket"    93.5   0.35  0.66
i "Cricket"    93.8   0.06  0.48
i "Cricket"    94.5   0.35  0.66
i "Cricket"    94.8   0.06  0.48
i "Cricket"    95.3   0.06  0.48
i "Cricket"    95.5   0.35  0.66
i "Cricket"    95.8   0.06  0.48
i "Cricket"    96.5   0.35  0.66
i "Cricket"    96.8   0.06  0.48
i "Cricket"    97.5   0.35  0.66
i "Cricket"    98.5   0.35  0.66
i "Cricket"    99.5   0.35  0.66
i "Tambourine"100.5   0.35  0.94
i "Tambourine"100.8   0.06  0.68
i "Tambourine"101.5   0.35  0.94
i "Tambourine"102.5   0.35  0.94
i "Tambourine"103.5   0.35  0.94
i "Tambourine"104.5   0.35  0.94
i "Tambourine"105.5   0.35  0.94
i "Tambourine"106.5   0.35  0.94
i "Tambourine"107.5   0.35  0.94
i "Tambourine"108.3   0.06  0.68
i "Tambourine"108.5   0.35  0.94
i "Tambourine"108.8   0.06  0.68
i "Tambourine"109.5   0.35  0.94
i "Tambourine"109.8   0.06  0.68
i "Tambourine"110.5   0.35  0.94
i "Tambourine"111.5   0.35  0.94

i "Buttons"      80    0.6  0.91   5.10
i "Buttons"    80.8    0.2  0.78   6.10
i "Buttons"    81.5    0.4  0.78   5.10
i "Buttons"      82    0.6  0.91   5.10
i "Buttons"    82.8    0.2  0.78   6.10
i "Buttons"      83    0.4  0.78   6.05
i "Buttons"    83.5    0.4  0.78   6.10
i "Buttons"      84    0.6  0.91   6.00
i "Buttons"    84.8    0.2  0.78   7.00
i "Buttons"    85.5    0.4  0.78   6.00
i "Buttons"      86    0.6  0.91   6.00
i "Buttons"    86.8    0.2  0.78   7.00
i "Buttons"      87    0.4  0.78   6.07
i "Buttons"    87.5    0.4  0.78   7.00
i "Buttons"      88    0.6  0.91   5.09
i "Buttons"    88.8    0.2  0.78   6.09
i "Buttons"    89.5    0.4  0.78   5.09
i "Buttons"      90    0.6  0.91   5.09
i "Buttons"    90.8    0.2  0.78   6.09
i "Buttons"      91    0.4  0.78   6.04
i "Buttons"    91.5    0.4  0.78   6.09
i "Buttons"      92    0.6  0.91   6.02
i "Buttons"    92.8    0.2  0.78   7.02
i "Buttons"    93.5    0.4  0.78   6.02
i "Buttons"      94    0.6  0.91   6.02
i "Buttons"    94.8    0.2  0.78   7.02
i "Buttons"      95    0.4  0.78   6.09
i "Buttons"    95.5    0.4  0.78   7.02
i "Buttons"      96    0.6  0.91   5.07
i "Buttons"    96.8    0.2  0.78   6.07
i "Buttons"    97.5    0.4  0.78   5.07
i "Buttons"      98    0.6  0.91   5.07
i "Buttons"    98.8    0.2  0.78   6.07
i "Buttons"      99    0.4  0.78   6.02
i "Buttons"    99.5    0.4  0.78   6.07
i "Buttons"     100    0.6  0.91   6.00
i "Buttons"   100.8    0.2  0.78   7.00
i "Buttons"   101.5    0.4  0.78   6.00
i "Buttons"     102    0.6  0.91   6.00
i "Buttons"   102.8    0.2  0.78   7.00
i "Buttons"     103    0.4  0.78   6.07
i "Buttons"   103.5    0.4  0.78   7.00
i "Buttons"     104    0.6  0.91   6.05
i "Buttons"   104.8    0.2  0.78   7.05
i "Buttons"   105.5    0.4  0.78   6.05
i "Buttons"     106    0.6  0.91   6.05
i "Buttons"   106.8    0.2  0.78   7.05
i "Buttons"     107    0.4  0.78   7.00
i "Buttons"   107.5    0.4  0.78   7.05
i "Buttons"     108    0.6  0.91   6.05
i "Buttons"   108.8    0.2  0.78   7.05
i "Buttons"   109.5    0.4  0.78   6.05
i "Buttons"     110    0.6  0.91   6.05
i "Buttons"   110.8    0.2  0.78   7.05
i "Buttons"     111    0.4  0.78   7.00
i "Buttons"   111.5    0.4  0.78   7.05

i "Bell"       87.3    0.3  0.33  10.02
i "Bell"       87.5    0.3  0.33   9.05
i "Bell"       87.8    0.3  0.33   9.10

i "Accordion"    80   0.72  0.53   9.02
i "Accordion"    80   0.72  0.32   8.09
i "Accordion"  80.8   0.72  0.54   9.05
i "Accordion"  80.8   0.72  0.32   9.02
i "Accordion"  81.5   0.96  0.61   9.09
i "Accordion"  81.5   0.96  0.36   9.05
i "Accordion"  82.5   0.48  0.66  10.00
i "Accordion"  82.5   0.48  0.40   9.09
i "Accordion"    83  0.883  0.72  10.02
i "Accordion"    84   0.72  0.70  10.02
i "Accordion"    84   0.72  0.42   9.09
i "Accordion"  84.8   0.24  0.63  10.00
i "Accordion"  84.8   0.24  0.37   9.05
i "Accordion"    85   0.48  0.61   9.09
i "Accordion"    85   0.48  0.36   9.05
i "Accordion"  85.5   0.48  0.56   9.07
i "Accordion"  85.5   0.48  0.34   9.02
i "Accordion"    86   1.28  0.57  10.00
i "Accordion"    86   1.28  0.34   9.05
i "Accordion"    88   0.72  0.62  10.01
i "Accordion"    88   0.72  0.37   9.10
i "Accordion"  88.8   0.72  0.56   9.09
i "Accordion"  88.8   0.72  0.34   9.04
i "Accordion"  89.5   0.96  0.56   9.07
i "Accordion"  89.5   0.96  0.34   9.04
i "Accordion"  90.5   0.48  0.54   9.04
i "Accordion"  90.5   0.48  0.32   9.01
i "Accordion"    91   0.96  0.67  10.01
i "Accordion"    92   1.44  0.72  10.02
i "Accordion"    92   1.44  0.43   9.07
i "Accordion"  93.5   0.48  0.65  10.00
i "Accordion"  93.5   0.48  0.39   9.09
i "Accordion"    94   0.48  0.63   9.09
i "Accordion"    94   0.48  0.37   9.05
i "Accordion"  94.5   0.48  0.53   9.05
i "Accordion"  94.5   0.48  0.32   9.00
i "Accordion"    95    0.8  0.57   9.09
i "Accordion"    96   0.72  0.72   9.10
i "Accordion"    96   0.72  0.43   9.05
i "Accordion"  96.8   0.24  0.67   9.09
i "Accordion"  96.8   0.24  0.41   9.05
i "Accordion"    97   0.48  0.65   9.07
i "Accordion"    97   0.48  0.39   9.02
i "Accordion"  97.5   0.48  0.61   9.05
i "Accordion"  97.5   0.48  0.36   9.02
i "Accordion"    98   0.48  0.57   9.02
i "Accordion"    98   0.48  0.34   8.10
i "Accordion"  98.5   0.48  0.58   9.05
i "Accordion"  98.5   0.48  0.35   9.02
i "Accordion"    99   0.96  0.62   9.07
i "Accordion"   100   0.72  0.66   9.09
i "Accordion"   100   0.72  0.40   9.05
i "Accordion" 100.8   0.24  0.58   9.07
i "Accordion" 100.8   0.24  0.35   9.04
i "Accordion"   101   0.48  0.57   9.05
i "Accordion"   101   0.48  0.34   9.02
i "Accordion" 101.5   0.48  0.53   9.04
i "Accordion" 101.5   0.48  0.32   8.10
i "Accordion"   102   0.48  0.53   9.02
i "Accordion"   102   0.48  0.32   8.10
i "Accordion" 102.5   0.48  0.52   9.04
i "Accordion" 102.5   0.48  0.31   8.10
i "Accordion"   103    0.8  0.57   9.07
i "Accordion"   104   1.28  0.72   9.05
i "Accordion"   104   1.28  0.43   9.02
i "Accordion"   106   0.48  0.52   9.00
i "Accordion"   106   0.48  0.31   8.09
i "Accordion" 106.5   0.48  0.53   9.02
i "Accordion" 106.5   0.48  0.32   8.09
i "Accordion"   107   0.48  0.61   9.05
i "Accordion" 107.5   0.48  0.65   9.07
i "Accordion" 107.5   0.48  0.39   9.02
i "Accordion"   108   0.72  0.72   9.09
i "Accordion"   108   0.72  0.43   9.02
i "Accordion" 108.8   0.24  0.65   9.07
i "Accordion" 108.8   0.24  0.39   9.02
i "Accordion"   109   0.48  0.61   9.05
i "Accordion"   109   0.48  0.36   9.02
i "Accordion" 109.5   0.48  0.52   9.00
i "Accordion" 109.5   0.48  0.31   8.09
i "Accordion"   110    0.8  0.57   9.05
i "Accordion"   110    0.8  0.34   9.02

i "Strum"        80    0.4  0.39   8.00   8.02   8.05   8.09
i "Strum"      80.8    0.6  0.32   8.00   8.02   8.05   8.09
i "Strum"      81.5    0.4  0.35   8.00   8.02   8.05   8.09
i "Strum"      82.5    0.3  0.32   8.00   8.02   8.05   8.09
i "Strum"      83.3    0.6  0.32   8.00   8.02   8.05   8.09
i "Strum"        84    0.4  0.39   7.10   8.02   8.05   8.10
i "Strum"      84.8    0.6  0.32   7.10   8.02   8.05   8.10
i "Strum"      85.5    0.4  0.35   7.10   8.02   8.05   8.10
i "Strum"      86.5    0.3  0.32   7.10   8.02   8.05   8.10
i "Strum"      87.3    0.6  0.32   7.10   8.02   8.05   8.10
i "Strum"        88    0.4  0.39   8.01   8.04   8.07   9.01
i "Strum"      88.8    0.6  0.32   8.01   8.04   8.07   9.01
i "Strum"      89.5    0.4  0.35   8.01   8.04   8.07   9.01
i "Strum"      90.5    0.3  0.32   8.01   8.04   8.07   9.01
i "Strum"      91.3    0.6  0.32   8.01   8.04   8.07   9.01
i "Strum"        92    0.4  0.39   8.04   8.05   8.09   9.00
i "Strum"      92.8    0.6  0.32   8.04   8.05   8.09   9.00
i "Strum"      93.5    0.4  0.35   8.04   8.05   8.09   9.00
i "Strum"      94.5    0.3  0.32   8.04   8.05   8.09   9.00
i "Strum"      95.3    0.6  0.32   8.04   8.05   8.09   9.00
i "Strum"        96    0.4  0.39   8.02   8.05   8.10   9.02
i "Strum"      96.8    0.6  0.32   8.02   8.05   8.10   9.02
i "Strum"      97.5    0.4  0.35   8.02   8.05   8.10   9.02
i "Strum"      98.5    0.3  0.32   8.02   8.05   8.10   9.02
i "Strum"      99.3    0.6  0.32   8.02   8.05   8.10   9.02
i "Strum"       100    0.4  0.39   8.02   8.04   8.10   9.02
i "Strum"     100.8    0.6  0.32   8.02   8.04   8.10   9.02
i "Strum"     101.5    0.4  0.35   8.02   8.04   8.10   9.02
i "Strum"     102.5    0.3  0.32   8.02   8.04   8.10   9.02
i "Strum"     103.3    0.6  0.32   8.02   8.04   8.10   9.02
i "Strum"       104    0.4  0.39   8.02   8.07   8.09   9.02
i "Strum"     104.8    0.6  0.32   8.02   8.07   8.09   9.02
i "Strum"     105.5    0.4  0.35   8.02   8.07   8.09   9.02
i "Strum"     106.5    0.3  0.32   8.02   8.07   8.09   9.02
i "Strum"     107.3    0.6  0.32   8.02   8.07   8.09   9.02
i "Strum"       108    0.4  0.39   8.02   8.07   8.09   9.02
i "Strum"     108.8    0.6  0.32   8.02   8.07   8.09   9.02
i "Strum"     109.5    0.4  0.35   8.02   8.07   8.09   9.02
i "Strum"     110.5    0.3  0.32   8.02   8.07   8.09   9.02
i "Strum"     111.3    0.6  0.32   8.02   8.07   8.09   9.02

; ---- Dance, bars 29 to 36: call across the water, and answer ----

i "Bright"      112     32  0.50  0.68

i "Crash"       112      3  0.70

i "Kick"        112   0.25  0.90
i "Kick"        113   0.25  0.90
i "Kick"        114   0.25  0.90
i "Kick"        115   0.25  0.90
i "Kick"        116   0.25  0.90
i "Kick"        117   0.25  0.90
i "Kick"        118   0.25  0.90
i "Kick"        119   0.25  0.90
i "Kick"        120   0.25  0.90
i "Kick"        121   0.25  0.90
i "Kick"        122   0.25  0.90
i "Kick"        123   0.25  0.90
i "Kick"        124   0.25  0.90
i "Kick"        125   0.25  0.90
i "Kick"        126   0.25  0.90
i "Kick"        127   0.25  0.90
i "Kick"        128   0.25  0.90
i "Kick"        129   0.25  0.90
i "Kick"        130   0.25  0.90
i "Kick"        131   0.25  0.90
i "Kick"        132   0.25  0.90
i "Kick"        133   0.25  0.90
i "Kick"        134   0.25  0.90
i "Kick"        135   0.25  0.90
i "Kick"        136   0.25  0.90
i "Kick"        137   0.25  0.90
i "Kick"        138   0.25  0.90
i "Kick"        139   0.25  0.90
i "Kick"        140   0.25  0.90
i "Kick"        141   0.25  0.90
i "Kick"        142   0.25  0.90

i "Snare"     114.8   0.25  0.20
i "Snare"     117.8   0.25  0.20
i "Snare"     119.3   0.25  0.20
i "Snare"     122.8   0.25  0.20
i "Snare"     125.8   0.25  0.20
i "Snare"     127.3   0.25  0.20
i "Snare"     130.8   0.25  0.20
i "Snare"     133.8   0.25  0.20
i "Snare"     135.3   0.25  0.20
i "Snare"     138.8   0.25  0.20
i "Snare"       142   0.25  0.80
i "Snare"     142.5   0.25  0.80
i "Snare"     142.8   0.25  0.80
i "Snare"     143.3   0.25  0.80
i "Snare"     143.5   0.25  0.80
i "Snare"     143.8   0.25  0.80

i "Clap"        113   0.25  0.82
i "Clap"        115   0.25  0.82
i "Clap"        117   0.25  0.82
i "Clap"        119   0.25  0.82
i "Clap"      119.5   0.25  0.60
i "Clap"        121   0.25  0.82
i "Clap"        123   0.25  0.82
i "Clap"        125   0.25  0.82
i "Clap"        127   0.25  0.82
i "Clap"      127.5   0.25  0.60
i "Clap"        129   0.25  0.82
i "Clap"        131   0.25  0.82
i "Clap"        133   0.25  0.82
i "Clap"        135   0.25  0.82
i "Clap"      135.5   0.25  0.60
i "Clap"        137   0.25  0.82
i "Clap"        139   0.25  0.82
i "Clap"        141   0.25  0.82

i "Rim"       112.5   0.25  0.62
i "Rim"       113.3   0.25  0.62
i "Rim"       114.5   0.25  0.62
i "Rim"       115.3   0.25  0.62
i "Rim"       116.5   0.25  0.62
i "Rim"       117.3   0.25  0.62
i "Rim"       118.3   0.25  0.62
i "Rim"         119   0.25  0.62
i "Rim"       119.5   0.25  0.62
i "Rim"       120.5   0.25  0.62
i "Rim"       121.3   0.25  0.62
i "Rim"       122.5   0.25  0.62
i "Rim"       123.3   0.25  0.62
i "Rim"       124.5   0.25  0.62
i "Rim"       125.3   0.25  0.62
i "Rim"       126.3   0.25  0.62
i "Rim"         127   0.25  0.62
i "Rim"       127.5   0.25  0.62
i "Rim"       128.5   0.25  0.62
i "Rim"       129.3   0.25  0.62
i "Rim"       130.5   0.25  0.62
i "Rim"       131.3   0.25  0.62
i "Rim"       132.5   0.25  0.62
i "Rim"       133.3   0.25  0.62
i "Rim"       134.3   0.25  0.62
i "Rim"         135   0.25  0.62
i "Rim"       135.5   0.25  0.62
i "Rim"       136.5   0.25  0.62
i "Rim"       137.3   0.25  0.62
i "Rim"       138.5   0.25  0.62
i "Rim"       139.3   0.25  0.62
i "Rim"       140.5   0.25  0.62
i "Rim"       141.3   0.25  0.62
i "Rim"       142.3   0.25  0.62
i "Rim"         143   0.25  0.62
i "Rim"       143.5   0.25  0.62

i "Hat"       112.5   0.35  0.55
i "Hat"       113.5   0.35  0.55
i "Hat"       114.5   0.35  0.55
i "Hat"       115.5   0.35  0.55
i "Hat"       116.5   0.35  0.55
i "Hat"       117.5   0.35  0.55
i "Hat"       118.5   0.35  0.55
i "Hat"       118.8   0.06  0.40
i "Hat"       119.5   0.35  0.55
i "Hat"       120.5   0.35  0.55
i "Hat"       121.5   0.35  0.55
i "Hat"       122.5   0.35  0.55
i "Hat"       123.5   0.35  0.55
i "Hat"       124.3   0.06  0.40
i "Hat"       124.5   0.35  0.55
i "Hat"       124.8   0.06  0.40
i "Hat"       125.5   0.35  0.55
i "Hat"       125.8   0.06  0.40
i "Hat"       126.5   0.35  0.55
i "Hat"       126.8   0.06  0.40
i "Hat"       127.3   0.06  0.40
i "Hat"       127.5   0.35  0.55
i "Hat"       127.8   0.06  0.40
i "Hat"       128.5   0.35  0.55
i "Hat"       129.5   0.35  0.55
i "Hat"       130.5   0.35  0.55
i "Hat"       131.5   0.35  0.55
i "Hat"       132.5   0.35  0.55
i "Hat"       133.5   0.35  0.55
i "Hat"       134.5   0.35  0.55
i "Hat"       134.8   0.06  0.40
i "Hat"       135.5   0.35  0.55
i "Hat"       136.5   0.35  0.55
i "Hat"       137.5   0.35  0.55
i "Hat"       138.5   0.35  0.55
i "Hat"       139.5   0.35  0.55
i "Hat"       140.5   0.35  0.55
i "Hat"       141.5   0.35  0.55
i "Hat"       142.5   0.35  0.55
i "Hat"       143.5   0.35  0.55

i "Cricket"     112   0.25  0.88
i "Cricket"   112.3   0.25  0.51
i "Cricket"   112.5   0.25  1.10
i "Cricket"   112.8   0.25  0.51
i "Cricket"     113   0.25  0.88
i "Cricket"   113.3   0.25  0.51
i "Cricket"   113.5   0.25  1.10
i "Cricket"   113.8   0.25  0.51
i "Cricket"     114   0.25  0.88
i "Cricket"   114.3   0.25  0.51
i "Cricket"   114.5   0.25  1.10
i "Cricket"   114.8   0.25  0.51
i "Cricket"     115   0.25  0.88
i "Cricket"   115.3   0.25  0.51
i "Cricket"   115.5   0.25  1.10
i "Cricket"   115.8   0.25  0.51
i "Cricket"     116   0.25  0.88
i "Cricket"   116.3   0.25  0.51
i "Cricket"   116.5   0.25  1.10
i "Cricket"   116.8   0.25  0.51
i "Cricket"     117   0.25  0.88
i "Cricket"   117.3   0.25  0.51
i "Cricket"   117.5   0.25  1.10
i "Cricket"   117.8   0.25  0.51
i "Cricket"     118   0.25  0.88
i "Cricket"   118.3   0.25  0.51
i "Cricket"   118.5   0.25  1.10
i "Cricket"   118.8   0.25  0.51
i "Cricket"     119   0.25  0.88
i "Cricket"   119.3   0.25  0.51
i "Cricket"   119.5   0.25  1.10
i "Cricket"   119.8   0.25  0.51
i "Cricket"     120   0.25  0.88
i "Cricket"   120.3   0.25  0.51
i "Cricket"   120.5   0.25  1.10
i "Cricket"   120.8   0.25  0.51
i "Cricket"     121   0.25  0.88
i "Cricket"   121.3   0.25  0.51
i "Cricket"   121.5   0.25  1.10
i "Cricket"   121.8   0.25  0.51
i "Cricket"     122   0.25  0.88
i "Cricket"   122.3   0.25  0.51
i "Cricket"   122.5   0.25  1.10
i "Cricket"   122.8   0.25  0.51
i "Cricket"     123   0.25  0.88
i "Cricket"   123.3   0.25  0.51
i "Cricket"   123.5   0.25  1.10
i "Cricket"   123.8   0.25  0.51
i "Cricket"     124   0.25  0.88
i "Cricket"   124.3   0.25  0.51
i "Cricket"   124.5   0.25  1.10
i "Cricket"   124.8   0.25  0.51
i "Cricket"     125   0.25  0.88
i "Cricket"   125.3   0.25  0.51
i "Cricket"   125.5   0.25  1.10
i "Cricket"   125.8   0.25  0.51
i "Cricket"     126   0.25  0.88
i "Cricket"   126.3   0.25  0.51
i "Cricket"   126.5   0.25  1.10
i "Cricket"   126.8   0.25  0.51
i "Cricket"     127   0.25  0.88
i "Cricket"   127.3   0.25  0.51
i "Cricket"   127.5   0.25  1.10
i "Cricket"   127.8   0.25  0.51
i "Cricket"     128   0.25  0.88
i "Cricket"   128.3   0.25  0.51
i "Cricket"   128.5   0.25  1.10
i "Cricket"   128.8   0.25  0.51
i "Cricket"     129   0.25  0.88
i "Cricket"   129.3   0.25  0.51
i "Cricket"   129.5   0.25  1.10
i "Cricket"   129.8   0.25  0.51
i "Cricket"     130   0.25  0.88
i "Cricket"   130.3   0.25  0.51
i "Cricket"   130.5   0.25  1.10
i "Cricket"   130.8   0.25  0.51
i "Cricket"     131   0.25  0.88
i "Cricket"   131.3   0.25  0.51
i "Cricket"   131.5   0.25  1.10
i "Cricket"   131.8   0.25  0.51
i "Cricket"     132   0.25  0.88
i "Cricket"   132.3   0.25  0.51
i "Cricket"   132.5   0.25  1.10
i "Cricket"   132.8   0.25  0.51
i "Cricket"     133   0.25  0.88
i "Cricket"   133.3   0.25  0.51
i "Cricket"   133.5   0.25  1.10
i "Cricket"   133.8   0.25  0.51
i "Cricket"     134   0.25  0.88
i "Cricket"   134.3   0.25  0.51
i "Cricket"   134.5   0.25  1.10
i "Cricket"   134.8   0.25  0.51
i "Cricket"     135   0.25  0.88
i "Cricket"   135.3   0.25  0.51
i "Cricket"   135.5   0.25  1.10
i "Cricket"   135.8   0.25  0.51
i "Cricket"     136   0.25  0.88
i "Cricket"   136.3   0.25  0.51
i "Cricket"   136.5   0.25  1.10
i "Cricket"   136.8   0.25  0.51
i "Cricket"     137   0.25  0.88
i "Cricket"   137.3   0.25  0.51
i "Cricket"   137.5   0.25  1.10
i "Cricket"   137.8   0.25  0.51
i "Cricket"     138   0.25  0.88
i "Cricket"   138.3   0.25  0.51
i "Cricket"   138.5   0.25  1.10
i "Cricket"   138.8   0.25  0.51
i "Cricket"     139   0.25  0.88
i "Cricket"   139.3   0.25  0.51
i "Cricket"   139.5   0.25  1.10
i "Cricket"   139.8   0.25  0.51
i "Cricket"     140   0.25  0.88
i "Cricket"   140.3   0.25  0.51
i "Cricket"   140.5   0.25  1.10
i "Cricket"   140.8   0.25  0.51
i "Cricket"     141   0.25  0.88
i "Cricket"   141.3   0.25  0.51
i "Cricket"   141.5   0.25  1.10
i "Cricket"   141.8   0.25  0.51
i "Cricket"     142   0.25  0.88
i "Cricket"   142.3   0.25  0.51
i "Cricket"   142.5   0.25  1.10
i "Cricket"   142.8   0.25  0.51
i "Cricket"     143   0.25  0.88
i "Cricket"   143.3   0.25  0.51
i "Cricket"   143.5   0.25  1.10
i "Cricket"   143.8   0.25  0.51

i "Bass"        112    0.6  0.78  5.07
i "Bass"      112.8    0.2  0.67  6.07
i "Bass"      113.5    0.4  0.67  5.07
i "Bass"        114    0.6  0.78  5.07
i "Bass"      114.8    0.2  0.67  6.07
i "Bass"        115    0.4  0.67  6.02
i "Bass"      115.5    0.4  0.67  6.07
i "Bass"        116    0.6  0.78  6.00
i "Bass"      116.8    0.2  0.67  7.00
i "Bass"      117.5    0.4  0.67  6.00
i "Bass"        118    0.6  0.78  6.00
i "Bass"      118.8    0.2  0.67  7.00
i "Bass"        119    0.4  0.67  6.07
i "Bass"      119.5    0.4  0.67  7.00
i "Bass"        120    0.6  0.78  6.05
i "Bass"      120.8    0.2  0.67  7.05
i "Bass"      121.5    0.4  0.67  6.05
i "Bass"        122    0.6  0.78  6.05
i "Bass"      122.8    0.2  0.67  7.05
i "Bass"        123    0.4  0.67  7.00
i "Bass"      123.5    0.4  0.67  7.05
i "Bass"        124    0.6  0.78  6.02
i "Bass"      124.8    0.2  0.67  7.02
i "Bass"      125.5    0.4  0.67  6.02
i "Bass"        126    0.6  0.78  6.02
i "Bass"      126.8    0.2  0.67  7.02
i "Bass"        127    0.4  0.67  6.09
i "Bass"      127.5    0.4  0.67  7.02
i "Bass"        128    0.6  0.78  5.07
i "Bass"      128.8    0.2  0.67  6.07
i "Bass"      129.5    0.4  0.67  5.07
i "Bass"        130    0.6  0.78  5.07
i "Bass"      130.8    0.2  0.67  6.07
i "Bass"        131    0.4  0.67  6.02
i "Bass"      131.5    0.4  0.67  6.07
i "Bass"        132    0.6  0.78  6.00
i "Bass"      132.8    0.2  0.67  7.00
i "Bass"      133.5    0.4  0.67  6.00
i "Bass"        134    0.6  0.78  6.00
i "Bass"      134.8    0.2  0.67  7.00
i "Bass"        135    0.4  0.67  6.07
i "Bass"      135.5    0.4  0.67  7.00
i "Bass"        136    0.6  0.78  5.09
i "Bass"      136.8    0.2  0.67  6.09
i "Bass"      137.5    0.4  0.67  5.09
i "Bass"        138    0.6  0.78  5.09
i "Bass"      138.8    0.2  0.67  6.09
i "Bass"        139    0.4  0.67  6.04
i "Bass"      139.5    0.4  0.67  6.09
i "Bass"        140    0.6  0.78  6.02
i "Bass"      140.8    0.2  0.67  7.02
i "Bass"      141.5    0.4  0.67  6.02
i "Bass"        142    0.6  0.78  6.02
i "Bass"      142.8    0.2  0.67  7.02
i "Bass"        143    0.4  0.67  6.09
i "Bass"      143.5    0.4  0.67  7.02

i "Pad"         112      4  0.40  8.02  8.05  8.10  9.02
i "Pad"         116      4  0.40  8.02  8.04  8.10  9.02
i "Pad"         120      4  0.40  8.04  8.07  8.09  9.00
i "Pad"         124      4  0.40   8.05  8.09  9.00  9.04
i "Pad"         128      4  0.40  8.02  8.05  8.10  9.02
i "Pad"         132      4  0.40  8.02  8.04  8.10  9.02
i "Pad"         136      4  0.40  8.00  8.04  8.07  9.00
i "Pad"         140      4  0.40  8.00  8.06  8.09  9.00

i "Keys"        112    0.4  0.54  8.02
i "Keys"        112    0.4  0.54  8.05
i "Keys"        112    0.4  0.54  8.10
i "Keys"        112    0.4  0.54  9.02
i "Keys"      112.8    0.6  0.43  8.02
i "Keys"      112.8    0.6  0.43  8.05
i "Keys"      112.8    0.6  0.43  8.10
i "Keys"      112.8    0.6  0.43  9.02
i "Keys"      113.5    0.4  0.49  8.02
i "Keys"      113.5    0.4  0.49  8.05
i "Keys"      113.5    0.4  0.49  8.10
i "Keys"      113.5    0.4  0.49  9.02
i "Keys"      114.5    0.3  0.43  8.02
i "Keys"      114.5    0.3  0.43  8.05
i "Keys"      114.5    0.3  0.43  8.10
i "Keys"      114.5    0.3  0.43  9.02
i "Keys"      115.3    0.6  0.43  8.02
i "Keys"      115.3    0.6  0.43  8.05
i "Keys"      115.3    0.6  0.43  8.10
i "Keys"      115.3    0.6  0.43  9.02
i "Keys"        116    0.4  0.54  8.02
i "Keys"        116    0.4  0.54  8.04
i "Keys"        116    0.4  0.54  8.10
i "Keys"        116    0.4  0.54  9.02
i "Keys"      116.8    0.6  0.43  8.02
i "Keys"      116.8    0.6  0.43  8.04
i "Keys"      116.8    0.6  0.43  8.10
i "Keys"      116.8    0.6  0.43  9.02
i "Keys"      117.5    0.4  0.49  8.02
i "Keys"      117.5    0.4  0.49  8.04
i "Keys"      117.5    0.4  0.49  8.10
i "Keys"      117.5    0.4  0.49  9.02
i "Keys"      118.5    0.3  0.43  8.02
i "Keys"      118.5    0.3  0.43  8.04
i "Keys"      118.5    0.3  0.43  8.10
i "Keys"      118.5    0.3  0.43  9.02
i "Keys"      119.3    0.6  0.43  8.02
i "Keys"      119.3    0.6  0.43  8.04
i "Keys"      119.3    0.6  0.43  8.10
i "Keys"      119.3    0.6  0.43  9.02
i "Keys"        120    0.4  0.54  8.04
i "Keys"        120    0.4  0.54  8.07
i "Keys"        120    0.4  0.54  8.09
i "Keys"        120    0.4  0.54  9.00
i "Keys"      120.8    0.6  0.43  8.04
i "Keys"      120.8    0.6  0.43  8.07
i "Keys"      120.8    0.6  0.43  8.09
i "Keys"      120.8    0.6  0.43  9.00
i "Keys"      121.5    0.4  0.49  8.04
i "Keys"      121.5    0.4  0.49  8.07
i "Keys"      121.5    0.4  0.49  8.09
i "Keys"      121.5    0.4  0.49  9.00
i "Keys"      122.5    0.3  0.43  8.04
i "Keys"      122.5    0.3  0.43  8.07
i "Keys"      122.5    0.3  0.43  8.09
i "Keys"      122.5    0.3  0.43  9.00
i "Keys"      123.3    0.6  0.43  8.04
i "Keys"      123.3    0.6  0.43  8.07
i "Keys"      123.3    0.6  0.43  8.09
i "Keys"      123.3    0.6  0.43  9.00
i "Keys"        124    0.4  0.54  8.04
i "Keys"        124    0.4  0.54  8.05
i "Keys"        124    0.4  0.54  8.09
i "Keys"        124    0.4  0.54  9.00
i "Keys"      124.8    0.6  0.43  8.04
i "Keys"      124.8    0.6  0.43  8.05
i "Keys"      124.8    0.6  0.43  8.09
i "Keys"      124.8    0.6  0.43  9.00
i "Keys"      125.5    0.4  0.49  8.04
i "Keys"      125.5    0.4  0.49  8.05
i "Keys"      125.5    0.4  0.49  8.09
i "Keys"      125.5    0.4  0.49  9.00
i "Keys"      126.5    0.3  0.43  8.04
i "Keys"      126.5    0.3  0.43  8.05
i "Keys"      126.5    0.3  0.43  8.09
i "Keys"      126.5    0.3  0.43  9.00
i "Keys"      127.3    0.6  0.43  8.04
i "Keys"      127.3    0.6  0.43  8.05
i "Keys"      127.3    0.6  0.43  8.09
i "Keys"      127.3    0.6  0.43  9.00
i "Keys"        128    0.4  0.54  8.02
i "Keys"        128    0.4  0.54  8.05
i "Keys"        128    0.4  0.54  8.10
i "Keys"        128    0.4  0.54  9.02
i "Keys"      128.8    0.6  0.43  8.02
i "Keys"      128.8    0.6  0.43  8.05
i "Keys"      128.8    0.6  0.43  8.10
i "Keys"      128.8    0.6  0.43  9.02
i "Keys"      129.5    0.4  0.49  8.02
i "Keys"      129.5    0.4  0.49  8.05
i "Keys"      129.5    0.4  0.49  8.10
i "Keys"      129.5    0.4  0.49  9.02
i "Keys"      130.5    0.3  0.43  8.02
i "Keys"      130.5    0.3  0.43  8.05
i "Keys"      130.5    0.3  0.43  8.10
i "Keys"      130.5    0.3  0.43  9.02
i "Keys"      131.3    0.6  0.43  8.02
i "Keys"      131.3    0.6  0.43  8.05
i "Keys"      131.3    0.6  0.43  8.10
i "Keys"      131.3    0.6  0.43  9.02
i "Keys"        132    0.4  0.54  8.02
i "Keys"        132    0.4  0.54  8.04
i "Keys"        132    0.4  0.54  8.10
i "Keys"        132    0.4  0.54  9.02
i "Keys"      132.8    0.6  0.43  8.02
i "Keys"      132.8    0.6  0.43  8.04
i "Keys"      132.8    0.6  0.43  8.10
i "Keys"      132.8    0.6  0.43  9.02
i "Keys"      133.5    0.4  0.49  8.02
i "Keys"      133.5    0.4  0.49  8.04
i "Keys"      133.5    0.4  0.49  8.10
i "Keys"      133.5    0.4  0.49  9.02
i "Keys"      134.5    0.3  0.43  8.02
i "Keys"      134.5    0.3  0.43  8.04
i "Keys"      134.5    0.3  0.43  8.10
i "Keys"      134.5    0.3  0.43  9.02
i "Keys"      135.3    0.6  0.43  8.02
i "Keys"      135.3    0.6  0.43  8.04
i "Keys"      135.3    0.6  0.43  8.10
i "Keys"      135.3    0.6  0.43  9.02
i "Keys"        136    0.4  0.54  8.00
i "Keys"        136    0.4  0.54  8.04
i "Keys"        136    0.4  0.54  8.07
i "Keys"        136    0.4  0.54  9.00
i "Keys"      136.8    0.6  0.43  8.00
i "Keys"      136.8    0.6  0.43  8.04
i "Keys"      136.8    0.6  0.43  8.07
i "Keys"      136.8    0.6  0.43  9.00
i "Keys"      137.5    0.4  0.49  8.00
i "Keys"      137.5    0.4  0.49  8.04
i "Keys"      137.5    0.4  0.49  8.07
i "Keys"      137.5    0.4  0.49  9.00
i "Keys"      138.5    0.3  0.43  8.00
i "Keys"      138.5    0.3  0.43  8.04
i "Keys"      138.5    0.3  0.43  8.07
i "Keys"      138.5    0.3  0.43  9.00
i "Keys"      139.3    0.6  0.43  8.00
i "Keys"      139.3    0.6  0.43  8.04
i "Keys"      139.3    0.6  0.43  8.07
i "Keys"      139.3    0.6  0.43  9.00
i "Keys"        140    0.4  0.54  8.00
i "Keys"        140    0.4  0.54  8.06
i "Keys"        140    0.4  0.54  8.09
i "Keys"        140    0.4  0.54  9.00
i "Keys"      140.8    0.6  0.43  8.00
i "Keys"      140.8    0.6  0.43  8.06
i "Keys"      140.8    0.6  0.43  8.09
i "Keys"      140.8    0.6  0.43  9.00
i "Keys"      141.5    0.4  0.49  8.00
i "Keys"      141.5    0.4  0.49  8.06
i "Keys"      141.5    0.4  0.49  8.09
i "Keys"      141.5    0.4  0.49  9.00
i "Keys"      142.5    0.3  0.43  8.00
i "Keys"      142.5    0.3  0.43  8.06
i "Keys"      142.5    0.3  0.43  8.09
i "Keys"      142.5    0.3  0.43  9.00
i "Keys"      143.3    0.6  0.43  8.00
i "Keys"      143.3    0.6  0.43  8.06
i "Keys"      143.3    0.6  0.43  8.09
i "Keys"      143.3    0.6  0.43  9.00

i "Pluck"       112   0.24  1.00  9.02
i "Pluck"     112.3   0.24  1.00  9.05
i "Pluck"     112.5   0.24  1.00  9.07
i "Pluck"     112.8   0.24  1.00  9.09
i "Pluck"       113   0.48  1.00  9.10
i "Pluck"     113.5   0.48  1.00  9.09
i "Pluck"     114.5   0.48  1.00  9.07
i "Pluck"       115   0.48  1.00  9.05
i "Pluck"       116   0.48  1.00  9.04
i "Pluck"     116.5   0.48  1.00  9.07
i "Pluck"       117   0.72  1.00  9.10
i "Pluck"     117.8   0.24  1.00  9.09
i "Pluck"       118   0.48  1.00  9.07
i "Pluck"       120   0.24  1.00  9.00
i "Pluck"     120.3   0.24  1.00  9.04
i "Pluck"     120.5   0.24  1.00  9.05
i "Pluck"     120.8   0.24  1.00  9.07
i "Pluck"       121   0.48  1.00  9.09
i "Pluck"     121.5   0.48  1.00  9.07
i "Pluck"     122.5   0.48  1.00  9.05
i "Pluck"       123   0.48  1.00  9.00
i "Pluck"       124   0.48  1.00  9.05
i "Pluck"     124.5   0.48  1.00  9.09
i "Pluck"       125   0.72  1.00 10.00
i "Pluck"     125.8   0.24  1.00  9.09
i "Pluck"       126   0.48  1.00  9.05
i "Pluck"       128   0.24  1.00  9.10
i "Pluck"     128.3   0.24  1.00  9.09
i "Pluck"     128.5   0.24  1.00  9.07
i "Pluck"     128.8   0.24  1.00  9.05
i "Pluck"       129   0.48  1.00  9.02
i "Pluck"     129.5   0.48  1.00  9.05
i "Pluck"     130.5   0.48  1.00  9.07
i "Pluck"       131   0.48  1.00  9.10
i "Pluck"       132   0.48  1.00 10.02
i "Pluck"     132.5   0.48  1.00  9.10
i "Pluck"       133   0.72  1.00  9.07
i "Pluck"     133.8   0.24  1.00  9.04
i "Pluck"       134   0.48  1.00  9.07
i "Pluck"       136   0.24  1.00  9.04
i "Pluck"     136.3   0.24  1.00  9.07
i "Pluck"     136.5   0.24  1.00  9.09
i "Pluck"     136.8   0.24  1.00 10.00
i "Pluck"       137   0.48  1.00 10.04
i "Pluck"     137.5   0.48  1.00 10.00
i "Pluck"     138.5   0.48  1.00  9.09
i "Pluck"       139   0.48  1.00  9.07
i "Pluck"       140   0.48  1.00  9.06
i "Pluck"     140.5   0.48  1.00  9.09
i "Pluck"       141   0.48  1.00 10.00
i "Pluck"     141.5   0.48  1.00  9.09
i "Pluck"       142   0.48  1.00  9.06

i "Bell"        112   0.24  0.34 10.02
i "Bell"      112.3   0.24  0.34 10.05
i "Bell"      112.5   0.24  0.34 10.07
i "Bell"      112.8   0.24  0.34 10.09
i "Bell"        113   0.48  0.37 10.10
i "Bell"      113.5   0.48  0.34 10.09
i "Bell"      114.5   0.48  0.34 10.07
i "Bell"        115   0.48  0.34 10.05
i "Bell"        116   0.48  0.34 10.04
i "Bell"      116.5   0.48  0.34 10.07
i "Bell"        117   0.72  0.34 10.10
i "Bell"      117.8   0.24  0.34 10.09
i "Bell"        118   0.48  0.37 10.07
i "Bell"        120   0.24  0.34 10.00
i "Bell"      120.3   0.24  0.34 10.04
i "Bell"      120.5   0.24  0.34 10.05
i "Bell"      120.8   0.24  0.34 10.07
i "Bell"        121   0.48  0.37 10.09
i "Bell"      121.5   0.48  0.34 10.07
i "Bell"      122.5   0.48  0.34 10.05
i "Bell"        123   0.48  0.34 10.00
i "Bell"        124   0.48  0.34 10.05
i "Bell"      124.5   0.48  0.34 10.09
i "Bell"        125   0.72  0.34 11.00
i "Bell"      125.8   0.24  0.34 10.09
i "Bell"        126   0.48  0.37 10.05
i "Bell"        128   0.24  0.34 10.10
i "Bell"      128.3   0.24  0.34 10.09
i "Bell"      128.5   0.24  0.34 10.07
i "Bell"      128.8   0.24  0.34 10.05
i "Bell"        129   0.48  0.37 10.02
i "Bell"      129.5   0.48  0.34 10.05
i "Bell"      130.5   0.48  0.34 10.07
i "Bell"        131   0.48  0.34 10.10
i "Bell"        132   0.48  0.34 11.02
i "Bell"      132.5   0.48  0.34 10.10
i "Bell"        133   0.72  0.34 10.07
i "Bell"      133.8   0.24  0.34 10.04
i "Bell"        134   0.48  0.37 10.07
i "Bell"        136   0.24  0.34 10.04
i "Bell"      136.3   0.24  0.34 10.07
i "Bell"      136.5   0.24  0.34 10.09
i "Bell"      136.8   0.24  0.34 11.00
i "Bell"        137   0.48  0.37 11.04
i "Bell"      137.5   0.48  0.34 11.00
i "Bell"      138.5   0.48  0.34 10.09
i "Bell"        139   0.48  0.34 10.07
i "Bell"        140   0.48  0.34 10.06
i "Bell"      140.5   0.48  0.34 10.09
i "Bell"        141   0.48  0.34 11.00
i "Bell"      141.5   0.48  0.34 10.09
i "Bell"        142   0.48  0.37 10.06

i "Voice"     118.8    0.2  0.80   9.10
i "Voice"       119    0.4  0.64   9.04
i "Voice"     119.5    0.4  0.55   9.02
i "Voice"     126.8    0.2  0.80   9.09
i "Voice"       127    0.4  0.64   9.05
i "Voice"     127.5    0.4  0.55   9.04
i "Voice"     134.8    0.2  0.80   9.10
i "Voice"       135    0.4  0.64   9.04
i "Voice"     135.5    0.4  0.55   9.02

; ---- River, bars 37 to 42: lying on your back, counting fireflies, in three ----

i "Bright"      144     24  0.15   0.30

i "Crash"       144      3  0.40

i "Bass"        144    2.6  0.46   5.10
i "Bass"        147    2.6  0.46   5.09
i "Bass"        150    2.6  0.46   5.07
i "Bass"        153    2.6  0.46   6.05
i "Bass"        156    2.6  0.46   5.10
i "Bass"        159    2.6  0.46   5.09
i "Bass"        162    2.6  0.46   5.07
i "Bass"        165    2.6  0.46   6.00

i "Pad"         144      3  0.36   7.10  8.00  8.02  8.05
i "Pad"         147      3  0.36   8.00  8.04  8.07  8.09
i "Pad"         150      3  0.36   7.10  8.02  8.05  8.07
i "Pad"         153      3  0.36   8.00  8.02  8.05  8.09
i "Pad"         156      3  0.36   7.10  8.00  8.02  8.05
i "Pad"         159      3  0.36   8.00  8.04  8.07  8.09
i "Pad"         162      3  0.36   7.10  8.02  8.05  8.07
i "Pad"         165      3  0.36   7.10  8.00  8.05  8.07

i "Keys"        145   0.55  0.40   8.00
i "Keys"        145   0.55  0.40   8.02
i "Keys"        145   0.55  0.40   8.05
i "Keys"        146    0.5  0.33   8.00
i "Keys"        146    0.5  0.33   8.02
i "Keys"        146    0.5  0.33   8.05
i "Keys"        148   0.55  0.40   8.04
i "Keys"        148   0.55  0.40   8.07
i "Keys"        148   0.55  0.40   8.09
i "Keys"        149    0.5  0.33   8.04
i "Keys"        149    0.5  0.33   8.07
i "Keys"        149    0.5  0.33   8.09
i "Keys"        151   0.55  0.40   8.02
i "Keys"        151   0.55  0.40   8.05
i "Keys"        151   0.55  0.40   8.07
i "Keys"        152    0.5  0.33   8.02
i "Keys"        152    0.5  0.33   8.05
i "Keys"        152    0.5  0.33   8.07
i "Keys"        154   0.55  0.40   8.02
i "Keys"        154   0.55  0.40   8.05
i "Keys"        154   0.55  0.40   8.09
i "Keys"        155    0.5  0.33   8.02
i "Keys"        155    0.5  0.33   8.05
i "Keys"        155    0.5  0.33   8.09
i "Keys"        157   0.55  0.40   8.00
i "Keys"        157   0.55  0.40   8.02
i "Keys"        157   0.55  0.40   8.05
i "Keys"        158    0.5  0.33   8.00
i "Keys"        158    0.5  0.33   8.02
i "Keys"        158    0.5  0.33   8.05
i "Keys"        160   0.55  0.40   8.04
i "Keys"        160   0.55  0.40   8.07
i "Keys"        160   0.55  0.40   8.09
i "Keys"        161    0.5  0.33   8.04
i "Keys"        161    0.5  0.33   8.07
i "Keys"        161    0.5  0.33   8.09
i "Keys"        163   0.55  0.40   8.02
i "Keys"        163   0.55  0.40   8.05
i "Keys"        163   0.55  0.40   8.07
i "Keys"        164    0.5  0.33   8.02
i "Keys"        164    0.5  0.33   8.05
i "Keys"        164    0.5  0.33   8.07
i "Keys"        166   0.55  0.40   8.00
i "Keys"        166   0.55  0.40   8.05
i "Keys"        166   0.55  0.40   8.07
i "Keys"        167    0.5  0.33   8.00
i "Keys"        167    0.5  0.33   8.05
i "Keys"        167    0.5  0.33   8.07

i "Cricket"     145    0.1  0.66
i "Cricket"     146    0.1  0.48
i "Cricket"     148    0.1  0.66
i "Cricket"     149    0.1  0.48
i "Cricket"     151    0.1  0.66
i "Cricket"     152    0.1  0.48
i "Cricket"     154    0.1  0.66
i "Cricket"     155    0.1  0.48
i "Cricket"     157    0.1  0.66
i "Cricket"     158    0.1  0.48
i "Cricket"     160    0.1  0.66
i "Cricket"     161    0.1  0.48
i "Cricket"     163    0.1  0.66
i "Cricket"     164    0.1  0.48
i "Cricket"     166    0.1  0.66
i "Cricket"     167    0.1  0.48

i "Bell"      144.5    0.5  0.73   9.10
i "Bell"      149.5    0.5  0.40   10.09
i "Bell"      151.5    0.5  0.40   9.10
i "Bell"      152.5    0.5  0.40   10.02
i "Bell"      153.5    0.5  0.40   10.00
i "Bell"      155.5    0.5  0.54   10.05
i "Bell"      156.5    0.5  0.40   10.05
i "Bell"      161.5    0.5  0.40   10.04
i "Bell"      163.5    0.5  0.40   10.07
i "Bell"      164.5    0.5  0.40   10.10
i "Bell"      165.5    0.5  0.40   10.10
i "Bell"      167.5    0.5  0.40   10.00

i "Kick"        156   0.25  0.50
i "Kick"        159   0.25  0.50
i "Kick"        162   0.25  0.50
i "Kick"        165   0.25  0.50

i "Rim"         158   0.25  0.30
i "Rim"         161   0.25  0.30
i "Rim"         164   0.25  0.30
i "Rim"         167   0.25  0.30

i "Accordion"   144    1.9  0.56  10.02
i "Accordion"   146   0.95  0.49   9.09
i "Accordion"   147  1.425  0.49  10.00
i "Accordion" 148.5  0.475  0.40   9.07
i "Accordion"   149   0.95  0.37   9.04
i "Accordion"   150   1.74  0.42   9.10
i "Accordion"   152   0.95  0.37   9.05
i "Accordion"   153   0.95  0.41   9.09
i "Accordion"   154  0.475  0.46  10.00
i "Accordion" 154.5  0.475  0.42   9.09
i "Accordion"   155   0.95  0.42   9.05
i "Accordion"   156   0.95  0.52  10.02
i "Accordion"   157  1.425  0.56  10.05
i "Accordion" 158.5  0.475  0.50  10.02
i "Accordion"   159    1.9  0.47  10.00
i "Accordion"   161   0.95  0.39   9.04
i "Accordion"   162   0.95  0.42   9.07
i "Accordion"   163   0.79  0.41   9.09
i "Accordion"   164   0.95  0.36   9.10
i "Accordion"   165   1.74  0.56  10.00

; ---- Lift, bars 43 to 46: somebody pulls you up again ----

i "Bright"      168     14  0.28   0.80
i "Bright"      182      2  0.92  0.60

i "Riser"       168     16  0.75

i "Kick"        168   0.25  0.70
i "Kick"        169   0.25  0.70
i "Kick"        170   0.25  0.70
i "Kick"        171   0.25  0.70
i "Kick"        172   0.25  0.75
i "Kick"        173   0.25  0.75
i "Kick"        174   0.25  0.75
i "Kick"        175   0.25  0.75
i "Kick"        176   0.25  0.80
i "Kick"        177   0.25  0.80
i "Kick"        178   0.25  0.80
i "Kick"        179   0.25  0.80
i "Kick"        180   0.25  0.85
i "Kick"        181   0.25  0.85

i "Snare"       180   0.25  0.50
i "Snare"     180.5   0.25  0.56
i "Snare"       181   0.25  0.62
i "Snare"     181.5   0.25  0.68
i "Snare"       182   0.25  0.55
i "Snare"     182.3   0.25  0.59
i "Snare"     182.5   0.25  0.63
i "Snare"     182.8   0.25  0.67
i "Snare"       183   0.25  0.71
i "Snare"     183.3   0.25  0.75
i "Snare"     183.5   0.25  0.79
i "Snare"     183.8   0.25  0.83

i "Clap"        169   0.25  0.70
i "Clap"        171   0.25  0.70
i "Clap"        173   0.25  0.70
i "Clap"        175   0.25  0.70
i "Clap"        177   0.25  0.70
i "Clap"        179   0.25  0.70

i "Cricket"     168   0.25  0.84
i "Cricket"   168.3   0.25  0.48
i "Cricket"   168.5   0.25  1.06
i "Cricket"   168.8   0.25  0.48
i "Cricket"     169   0.25  0.84
i "Cricket"   169.3   0.25  0.48
i "Cricket"   169.5   0.25  1.06
i "Cricket"   169.8   0.25  0.48
i "Cricket"     170   0.25  0.84
i "Cricket"   170.3   0.25  0.48
i "Cricket"   170.5   0.25  1.06
i "Cricket"   170.8   0.25  0.48
i "Cricket"     171   0.25  0.84
i "Cricket"   171.3   0.25  0.48
i "Cricket"   171.5   0.25  1.06
i "Cricket"   171.8   0.25  0.48
i "Cricket"     172   0.25  0.84
i "Cricket"   172.3   0.25  0.48
i "Cricket"   172.5   0.25  1.06
i "Cricket"   172.8   0.25  0.48
i "Cricket"     173   0.25  0.84
i "Cricket"   173.3   0.25  0.48
i "Cricket"   173.5   0.25  1.06
i "Cricket"   173.8   0.25  0.48
i "Cricket"     174   0.25  0.84
i "Cricket"   174.3   0.25  0.48
i "Cricket"   174.5   0.25  1.06
i "Cricket"   174.8   0.25  0.48
i "Cricket"     175   0.25  0.84
i "Cricket"   175.3   0.25  0.48
i "Cricket"   175.5   0.25  1.06
i "Cricket"   175.8   0.25  0.48
i "Cricket"     176   0.25  0.84
i "Cricket"   176.3   0.25  0.48
i "Cricket"   176.5   0.25  1.06
i "Cricket"   176.8   0.25  0.48
i "Cricket"     177   0.25  0.84
i "Cricket"   177.3   0.25  0.48
i "Cricket"   177.5   0.25  1.06
i "Cricket"   177.8   0.25  0.48
i "Cricket"     178   0.25  0.84
i "Cricket"   178.3   0.25  0.48
i "Cricket"   178.5   0.25  1.06
i "Cricket"   178.8   0.25  0.48
i "Cricket"     179   0.25  0.84
i "Cricket"   179.3   0.25  0.48
i "Cricket"   179.5   0.25  1.06
i "Cricket"   179.8   0.25  0.48
i "Cricket"     180   0.25  0.84
i "Cricket"   180.3   0.25  0.48
i "Cricket"   180.5   0.25  1.06
i "Cricket"   180.8   0.25  0.48
i "Cricket"     181   0.25  0.84
i "Cricket"   181.3   0.25  0.48
i "Cricket"   181.5   0.25  1.06
i "Cricket"   181.8   0.25  0.48
i "Cricket"     182   0.25  0.84
i "Cricket"   182.3   0.25  0.48
i "Cricket"   182.5   0.25  1.06
i "Cricket"   182.8   0.25  0.48
i "Cricket"     183   0.25  0.84
i "Cricket"   183.3   0.25  0.48
i "Cricket"   183.5   0.25  1.06
i "Cricket"   183.8   0.25  0.48

i "Bass"        168    0.4  0.60  5.07
i "Bass"      168.5    0.4  0.60  5.07
i "Bass"        169    0.4  0.60  5.07
i "Bass"      169.5    0.4  0.60  5.07
i "Bass"        170    0.4  0.60  5.07
i "Bass"      170.5    0.4  0.60  5.07
i "Bass"        171    0.4  0.60  5.07
i "Bass"      171.5    0.4  0.60  5.07
i "Bass"        172    0.4  0.64  5.09
i "Bass"      172.5    0.4  0.64  5.09
i "Bass"        173    0.4  0.64  5.09
i "Bass"      173.5    0.4  0.64  5.09
i "Bass"        174    0.4  0.64  5.09
i "Bass"      174.5    0.4  0.64  5.09
i "Bass"        175    0.4  0.64  5.09
i "Bass"      175.5    0.4  0.64  5.09
i "Bass"        176    0.4  0.68  5.10
i "Bass"      176.5    0.4  0.68  5.10
i "Bass"        177    0.4  0.68  5.10
i "Bass"      177.5    0.4  0.68  5.10
i "Bass"        178    0.4  0.68  6.00
i "Bass"      178.5    0.4  0.68  6.00
i "Bass"        179    0.4  0.68  6.00
i "Bass"      179.5    0.4  0.68  6.00
i "Bass"        180    0.4  0.72  6.02
i "Bass"      180.5    0.4  0.72  6.02
i "Bass"        181    0.4  0.72  6.02
i "Bass"      181.5    0.4  0.72  6.02
i "Bass"        182    0.4  0.72  6.02
i "Bass"      182.5    0.4  0.72  6.02
i "Bass"        183    0.4  0.72  6.02
i "Bass"      183.5    0.4  0.72  6.02

i "Pad"         168      4  0.46  7.10  8.02  8.05  8.10
i "Pad"         172      4  0.46  8.00  8.04  8.07  9.00
i "Pad"         176      2  0.46  8.02  8.05  8.09  9.00
i "Pad"         178      2  0.46  8.02  8.04  8.10  9.02
i "Pad"         180      4  0.46  8.00  8.04  8.07  9.00

i "Choir"       176      2  0.50  7.09  8.02  8.05  9.00
i "Choir"       178      2  0.50  7.10  8.02  8.04  8.10
i "Choir"       180      4  0.50  8.00  8.04  8.07  9.00

i "Keys"        168    0.4  0.50  7.10
i "Keys"        168    0.4  0.50  8.02
i "Keys"        168    0.4  0.50  8.05
i "Keys"        168    0.4  0.50  8.10
i "Keys"      168.8    0.6  0.40  7.10
i "Keys"      168.8    0.6  0.40  8.02
i "Keys"      168.8    0.6  0.40  8.05
i "Keys"      168.8    0.6  0.40  8.10
i "Keys"      169.5    0.4  0.45  7.10
i "Keys"      169.5    0.4  0.45  8.02
i "Keys"      169.5    0.4  0.45  8.05
i "Keys"      169.5    0.4  0.45  8.10
i "Keys"      170.5    0.3  0.40  7.10
i "Keys"      170.5    0.3  0.40  8.02
i "Keys"      170.5    0.3  0.40  8.05
i "Keys"      170.5    0.3  0.40  8.10
i "Keys"      171.3    0.6  0.40  7.10
i "Keys"      171.3    0.6  0.40  8.02
i "Keys"      171.3    0.6  0.40  8.05
i "Keys"      171.3    0.6  0.40  8.10
i "Keys"        172    0.4  0.50  8.00
i "Keys"        172    0.4  0.50  8.04
i "Keys"        172    0.4  0.50  8.07
i "Keys"        172    0.4  0.50  9.00
i "Keys"      172.8    0.6  0.40  8.00
i "Keys"      172.8    0.6  0.40  8.04
i "Keys"      172.8    0.6  0.40  8.07
i "Keys"      172.8    0.6  0.40  9.00
i "Keys"      173.5    0.4  0.45  8.00
i "Keys"      173.5    0.4  0.45  8.04
i "Keys"      173.5    0.4  0.45  8.07
i "Keys"      173.5    0.4  0.45  9.00
i "Keys"      174.5    0.3  0.40  8.00
i "Keys"      174.5    0.3  0.40  8.04
i "Keys"      174.5    0.3  0.40  8.07
i "Keys"      174.5    0.3  0.40  9.00
i "Keys"      175.3    0.6  0.40  8.00
i "Keys"      175.3    0.6  0.40  8.04
i "Keys"      175.3    0.6  0.40  8.07
i "Keys"      175.3    0.6  0.40  9.00
i "Keys"        176    0.4  0.50  8.02
i "Keys"        176    0.4  0.50  8.05
i "Keys"        176    0.4  0.50  8.09
i "Keys"        176    0.4  0.50  9.00
i "Keys"      176.8    0.6  0.40  8.02
i "Keys"      176.8    0.6  0.40  8.05
i "Keys"      176.8    0.6  0.40  8.09
i "Keys"      176.8    0.6  0.40  9.00
i "Keys"      177.5    0.4  0.45  8.02
i "Keys"      177.5    0.4  0.45  8.05
i "Keys"      177.5    0.4  0.45  8.09
i "Keys"      177.5    0.4  0.45  9.00
i "Keys"        178    0.4  0.50  8.02
i "Keys"        178    0.4  0.50  8.04
i "Keys"        178    0.4  0.50  8.10
i "Keys"        178    0.4  0.50  9.02
i "Keys"      178.5    0.3  0.40  8.02
i "Keys"      178.5    0.3  0.40  8.04
i "Keys"      178.5    0.3  0.40  8.10
i "Keys"      178.5    0.3  0.40  9.02
i "Keys"      179.3    0.6  0.40  8.02
i "Keys"      179.3    0.6  0.40  8.04
i "Keys"      179.3    0.6  0.40  8.10
i "Keys"      179.3    0.6  0.40  9.02
i "Keys"        180    0.4  0.50  8.00
i "Keys"        180    0.4  0.50  8.04
i "Keys"        180    0.4  0.50  8.07
i "Keys"        180    0.4  0.50  9.00
i "Keys"      180.8    0.6  0.40  8.00
i "Keys"      180.8    0.6  0.40  8.04
i "Keys"      180.8    0.6  0.40  8.07
i "Keys"      180.8    0.6  0.40  9.00
i "Keys"      181.5    0.4  0.45  8.00
i "Keys"      181.5    0.4  0.45  8.04
i "Keys"      181.5    0.4  0.45  8.07
i "Keys"      181.5    0.4  0.45  9.00
i "Keys"      182.5    0.3  0.40  8.00
i "Keys"      182.5    0.3  0.40  8.04
i "Keys"      182.5    0.3  0.40  8.07
i "Keys"      182.5    0.3  0.40  9.00
i "Keys"      183.3    0.6  0.40  8.00
i "Keys"      183.3    0.6  0.40  8.04
i "Keys"      183.3    0.6  0.40  8.07
i "Keys"      183.3    0.6  0.40  9.00

i "Accordion"   168   0.72  0.43   9.02
i "Accordion" 168.8   0.72  0.47   9.07
i "Accordion" 169.5   1.44  0.52   9.10
i "Accordion"   171   0.48  0.54   9.09
i "Accordion" 171.5   0.48  0.51   9.07
i "Accordion"   172   0.72  0.52   9.04
i "Accordion" 172.8   0.72  0.56   9.09
i "Accordion" 173.5   1.44  0.64  10.00
i "Accordion"   175   0.48  0.60   9.11
i "Accordion" 175.5  0.384  0.48   9.09
i "Accordion"   176   0.72  0.64  10.02
i "Accordion" 176.8   0.24  0.58  10.00
i "Accordion"   177   0.48  0.54   9.09
i "Accordion" 177.5   0.48  0.46   9.05
i "Accordion"   178   0.48  0.46   9.04
i "Accordion" 178.5   0.48  0.45   9.07
i "Accordion"   179    0.8  0.48  10.00
i "Accordion"   182   0.48  0.43   9.02
i "Accordion" 182.5   0.48  0.46   9.04
i "Accordion"   183   0.48  0.56   9.07
i "Accordion" 183.5  0.384  0.64   9.09

i "Lead"        168   0.72  0.30  9.02
i "Lead"      168.8   0.72  0.30  9.07
i "Lead"      169.5   1.44  0.33  9.10
i "Lead"        171   0.48  0.30  9.09
i "Lead"      171.5   0.48  0.30  9.07
i "Lead"        172   0.72  0.30  9.04
i "Lead"      172.8   0.72  0.30  9.09
i "Lead"      173.5   1.44  0.33 10.00
i "Lead"        175   0.48  0.30  9.11
i "Lead"      175.5   0.48  0.30  9.09
i "Lead"        176   0.72  0.30 10.02
i "Lead"      176.8   0.24  0.30 10.00
i "Lead"        177   0.48  0.30  9.09
i "Lead"      177.5   0.48  0.30  9.05
i "Lead"        178   0.48  0.30  9.04
i "Lead"      178.5   0.48  0.30  9.07
i "Lead"        179   0.96  0.30 10.00
i "Lead"        182   0.48  0.30  9.02
i "Lead"      182.5   0.48  0.30  9.04
i "Lead"        183   0.48  0.30  9.07
i "Lead"      183.5   0.48  0.30  9.09

i "Hat"       168.8   0.06  0.40
i "Hat"       172.8   0.06  0.40
i "Hat"       176.8   0.06  0.40
i "Hat"       177.3   0.06  0.40
i "Hat"       177.5   0.06  0.46

; ---- Last refrain, bars 47 to 54: all the fireflies at once ----

i "Bright"      184     32  0.78   0.88
i "Level"       184     64  2.00  "Strum"
i "Level"       184     64  0.90  "Accordion"

i "Crash"       184      3  0.40

i "Kick"        184   0.25  0.77
i "Kick"        185   0.25  0.77
i "Kick"        186   0.25  0.77
i "Kick"        187   0.25  0.77
i "Kick"        188   0.25  0.77
i "Kick"        189   0.25  0.77
i "Kick"        190   0.25  0.77
i "Kick"        191   0.25  0.77
i "Kick"        192   0.25  0.77
i "Kick"        193   0.25  0.77
i "Kick"        194   0.25  0.77
i "Kick"        195   0.25  0.77
i "Kick"        196   0.25  0.77
i "Kick"        197   0.25  0.77
i "Kick"        198   0.25  0.77
i "Kick"        199   0.25  0.77
i "Kick"        200   0.25  0.77
i "Kick"        201   0.25  0.77
i "Kick"        202   0.25  0.77
i "Kick"        203   0.25  0.77
i "Kick"        204   0.25  0.77
i "Kick"        205   0.25  0.77
i "Kick"        206   0.25  0.77
i "Kick"        207   0.25  0.77
i "Kick"        208   0.25  0.77
i "Kick"        209   0.25  0.77
i "Kick"        210   0.25  0.77
i "Kick"        211   0.25  0.77
i "Kick"        212   0.25  0.77
i "Kick"        213   0.25  0.77
i "Kick"        214   0.25  0.77

i "Snare"     186.8   0.25  0.30
i "Snare"     189.8   0.25  0.30
i "Snare"     191.3   0.25  0.30
i "Snare"     194.8   0.25  0.30
i "Snare"     197.8   0.25  0.30
i "Snare"     199.3   0.25  0.30
i "Snare"     202.8   0.25  0.30
i "Snare"     205.8   0.25  0.30
i "Snare"     207.3   0.25  0.30
i "Snare"     210.8   0.25  0.30
i "Snare"       214   0.25  1.20
i "Snare"     214.5   0.25  1.20
i "Snare"     214.8   0.25  1.20
i "Snare"     215.3   0.25  1.20
i "Snare"     215.5   0.25  1.20
i "Snare"     215.8   0.25  1.20

i "Clap"        185   0.25  0.82
i "Clap"        187   0.25  0.82
i "Clap"        189   0.25  0.82
i "Clap"        191   0.25  0.82
i "Clap"        193   0.25  0.82
i "Clap"        195   0.25  0.82
i "Clap"        197   0.25  0.82
i "Clap"        199   0.25  0.82
i "Clap"        201   0.25  0.82
i "Clap"        203   0.25  0.82
i "Clap"        205   0.25  0.82
i "Clap"        207   0.25  0.82
i "Clap"        209   0.25  0.82
i "Clap"        211   0.25  0.82
i "Clap"        213   0.25  0.82

i "Rim"       184.5   0.25  0.62
i "Rim"       185.3   0.25  0.62
i "Rim"       186.5   0.25  0.62
i "Rim"       187.3   0.25  0.62
i "Rim"       188.5   0.25  0.62
i "Rim"       189.3   0.25  0.62
i "Rim"       190.3   0.25  0.62
i "Rim"         191   0.25  0.62
i "Rim"       191.5   0.25  0.62
i "Rim"       192.5   0.25  0.62
i "Rim"       193.3   0.25  0.62
i "Rim"       194.5   0.25  0.62
i "Rim"       195.3   0.25  0.62
i "Rim"       196.5   0.25  0.62
i "Rim"       197.3   0.25  0.62
i "Rim"       198.3   0.25  0.62
i "Rim"         199   0.25  0.62
i "Rim"       199.5   0.25  0.62
i "Rim"       200.5   0.25  0.62
i "Rim"       201.3   0.25  0.62
i "Rim"       202.5   0.25  0.62
i "Rim"       203.3   0.25  0.62
i "Rim"       204.5   0.25  0.62
i "Rim"       205.3   0.25  0.62
i "Rim"       206.3   0.25  0.62
i "Rim"         207   0.25  0.62
i "Rim"       207.5   0.25  0.62
i "Rim"       208.5   0.25  0.62
i "Rim"       209.3   0.25  0.62
i "Rim"       210.5   0.25  0.62
i "Rim"       211.3   0.25  0.62
i "Rim"       212.5   0.25  0.62
i "Rim"       213.3   0.25  0.62
i "Rim"       214.3   0.25  0.62
i "Rim"         215   0.25  0.62
i "Rim"       215.5   0.25  0.62

i "Tambourine"184.5   0.35  0.94
i "Tambourine"184.8   0.06  0.68
i "Tambourine"185.5   0.35  0.94
i "Tambourine"186.5   0.35  0.94
i "Tambourine"187.5   0.35  0.94
i "Tambourine"188.5   0.35  0.94
i "Tambourine"188.8   0.06  0.68
i "Tambourine"189.5   0.35  0.94
i "Tambourine"190.5   0.35  0.94
i "Tambourine"191.5   0.35  0.94
i "Tambourine"192.5   0.35  0.94
i "Tambourine"192.8   0.06  0.68
i "Tambourine"193.5   0.35  0.94
i "Tambourine"194.5   0.35  0.94
i "Tambourine"194.8   0.06  0.68
i "Tambourine"195.5   0.35  0.94
i "Tambourine"196.3   0.06  0.68
i "Tambourine"196.5   0.35  0.94
i "Tambourine"196.8   0.06  0.68
i "Tambourine"197.5   0.35  0.94
i "Tambourine"197.8   0.06  0.68
i "Tambourine"198.5   0.35  0.94
i "Tambourine"198.8   0.06  0.68
i "Tambourine"199.3   0.06  0.68
i "Tambourine"199.5   0.35  0.94
i "Tambourine"199.8   0.06  0.68
i "Tambourine"200.5   0.35  0.94
i "Tambourine"200.8   0.06  0.68
i "Tambourine"201.5   0.35  0.94
i "Tambourine"202.5   0.35  0.94
i "Tambourine"203.5   0.35  0.94
i "Tambourine"204.5   0.35  0.94
i "Tambourine"204.8   0.06  0.68
i "Tambourine"205.5   0.35  0.94
i "Tambourine"206.5   0.35  0.94
i "Tambourine"207.5   0.35  0.94
i "Tambourine"208.5   0.35  0.94
i "Tambourine"209.5   0.35  0.94
i "Tambourine"210.5   0.35  0.94
i "Tambourine"211.5   0.35  0.94
i "Tambourine"212.3   0.06  0.68
i "Tambourine"212.5   0.35  0.94
i "Tambourine"212.8   0.06  0.68
i "Tambourine"213.5   0.35  0.94
i "Tambourine"213.8   0.06  0.68
i "Tambourine"214.5   0.35  0.94
i "Tambourine"215.5   0.35  0.94

i "Buttons"     184    0.6  0.91   6.07
i "Buttons"   184.8    0.2  0.78   7.07
i "Buttons"   185.5    0.4  0.78   6.07
i "Buttons"     186    0.6  0.91   6.07
i "Buttons"   186.8    0.2  0.78   7.07
i "Buttons"     187    0.4  0.78   7.02
i "Buttons"   187.5    0.4  0.78   7.07
i "Buttons"     188    0.6  0.91   6.06
i "Buttons"   188.8    0.2  0.78   7.06
i "Buttons"   189.5    0.4  0.78   6.06
i "Buttons"     190    0.6  0.91   6.06
i "Buttons"   190.8    0.2  0.78   7.06
i "Buttons"     191    0.4  0.78   6.09
i "Buttons"   191.5    0.4  0.78   7.06
i "Buttons"     192    0.6  0.91   5.11
i "Buttons"   192.8    0.2  0.78   6.11
i "Buttons"   193.5    0.4  0.78   5.11
i "Buttons"     194    0.6  0.91   5.11
i "Buttons"   194.8    0.2  0.78   6.11
i "Buttons"     195    0.4  0.78   6.06
i "Buttons"   195.5    0.4  0.78   6.11
i "Buttons"     196    0.6  0.91   6.04
i "Buttons"   196.8    0.2  0.78   7.04
i "Buttons"   197.5    0.4  0.78   6.04
i "Buttons"     198    0.6  0.91   6.04
i "Buttons"   198.8    0.2  0.78   7.04
i "Buttons"     199    0.4  0.78   6.11
i "Buttons"   199.5    0.4  0.78   7.04
i "Buttons"     200    0.6  0.91   6.00
i "Buttons"   200.8    0.2  0.78   7.00
i "Buttons"   201.5    0.4  0.78   6.00
i "Buttons"     202    0.6  0.91   6.00
i "Buttons"   202.8    0.2  0.78   7.00
i "Buttons"     203    0.4  0.78   6.07
i "Buttons"   203.5    0.4  0.78   7.00
i "Buttons"     204    0.6  0.91   6.02
i "Buttons"   204.8    0.2  0.78   7.02
i "Buttons"   205.5    0.4  0.78   6.02
i "Buttons"     206    0.6  0.91   6.02
i "Buttons"   206.8    0.2  0.78   7.02
i "Buttons"     207    0.4  0.78   6.09
i "Buttons"   207.5    0.4  0.78   7.02
i "Buttons"     208    0.6  0.91   5.11
i "Buttons"   208.8    0.2  0.78   6.11
i "Buttons"   209.5    0.4  0.78   5.11
i "Buttons"     210    0.6  0.91   5.11
i "Buttons"   210.8    0.2  0.78   6.11
i "Buttons"     211    0.4  0.78   6.02
i "Buttons"   211.5    0.4  0.78   6.11
i "Buttons"     212    0.6  0.91   6.07
i "Buttons"   212.8    0.2  0.78   7.07
i "Buttons"   213.5    0.4  0.78   6.07
i "Buttons"     214    0.6  0.91   5.11
i "Buttons"   214.8    0.2  0.78   6.11
i "Buttons"     215    0.4  0.78   6.07
i "Buttons"   215.5    0.4  0.78   6.11

i "Pluck"       184    0.2  0.27   8.07
i "Pluck"     184.3    0.2  0.18   9.04
i "Pluck"     184.5    0.2  0.18   9.02
i "Pluck"     184.8    0.2  0.27   9.07
i "Pluck"       185    0.2  0.27   9.04
i "Pluck"     185.3    0.2  0.18   9.07
i "Pluck"     185.5    0.2  0.18   9.07
i "Pluck"     185.8    0.2  0.27   9.02
i "Pluck"       186    0.2  0.27   8.07
i "Pluck"     186.3    0.2  0.18   9.04
i "Pluck"     186.5    0.2  0.18   9.02
i "Pluck"     186.8    0.2  0.27   9.07
i "Pluck"       187    0.2  0.27   9.04
i "Pluck"     187.3    0.2  0.18   9.07
i "Pluck"     187.5    0.2  0.18   9.07
i "Pluck"     187.8    0.2  0.27   9.02
i "Pluck"       188    0.2  0.27   8.09
i "Pluck"     188.3    0.2  0.18   9.06
i "Pluck"     188.5    0.2  0.18   9.02
i "Pluck"     188.8    0.2  0.27   9.09
i "Pluck"       189    0.2  0.27   9.06
i "Pluck"     189.3    0.2  0.18  10.02
i "Pluck"     189.5    0.2  0.18   9.09
i "Pluck"     189.8    0.2  0.27   9.02
i "Pluck"       190    0.2  0.27   8.09
i "Pluck"     190.3    0.2  0.18   9.06
i "Pluck"     190.5    0.2  0.18   9.02
i "Pluck"     190.8    0.2  0.27   9.09
i "Pluck"       191    0.2  0.27   9.06
i "Pluck"     191.3    0.2  0.18  10.02
i "Pluck"     191.5    0.2  0.18   9.09
i "Pluck"     191.8    0.2  0.27   9.02
i "Pluck"       192    0.2  0.27   8.11
i "Pluck"     192.3    0.2  0.18   9.09
i "Pluck"     192.5    0.2  0.18   9.02
i "Pluck"     192.8    0.2  0.27   9.11
i "Pluck"       193    0.2  0.27   9.09
i "Pluck"     193.3    0.2  0.18  10.02
i "Pluck"     193.5    0.2  0.18   9.11
i "Pluck"     193.8    0.2  0.27   9.02
i "Pluck"       194    0.2  0.27   8.11
i "Pluck"     194.3    0.2  0.18   9.09
i "Pluck"     194.5    0.2  0.18   9.02
i "Pluck"     194.8    0.2  0.27   9.11
i "Pluck"       195    0.2  0.27   9.09
i "Pluck"     195.3    0.2  0.18  10.02
i "Pluck"     195.5    0.2  0.18   9.11
i "Pluck"     195.8    0.2  0.27   9.02
i "Pluck"       196    0.2  0.27   8.07
i "Pluck"     196.3    0.2  0.18   9.04
i "Pluck"     196.5    0.2  0.18   9.02
i "Pluck"     196.8    0.2  0.27   9.07
i "Pluck"       197    0.2  0.27   9.04
i "Pluck"     197.3    0.2  0.18  10.02
i "Pluck"     197.5    0.2  0.18   9.07
i "Pluck"     197.8    0.2  0.27   9.02
i "Pluck"       198    0.2  0.27   8.07
i "Pluck"     198.3    0.2  0.18   9.04
i "Pluck"     198.5    0.2  0.18   9.02
i "Pluck"     198.8    0.2  0.27   9.07
i "Pluck"       199    0.2  0.27   9.04
i "Pluck"     199.3    0.2  0.18  10.02
i "Pluck"     199.5    0.2  0.18   9.07
i "Pluck"     199.8    0.2  0.27   9.02
i "Pluck"       200    0.2  0.27   8.07
i "Pluck"     200.3    0.2  0.18   9.07
i "Pluck"     200.5    0.2  0.18   9.02
i "Pluck"     200.8    0.2  0.27   9.07
i "Pluck"       201    0.2  0.27   9.07
i "Pluck"     201.3    0.2  0.18  10.02
i "Pluck"     201.5    0.2  0.18   9.07
i "Pluck"     201.8    0.2  0.27   9.02
i "Pluck"       202    0.2  0.27   8.07
i "Pluck"     202.3    0.2  0.18   9.07
i "Pluck"     202.5    0.2  0.18   9.02
i "Pluck"     202.8    0.2  0.27   9.07
i "Pluck"       203    0.2  0.27   9.07
i "Pluck"     203.3    0.2  0.18  10.02
i "Pluck"     203.5    0.2  0.18   9.07
i "Pluck"     203.8    0.2  0.27   9.02
i "Pluck"       204    0.2  0.27   9.02
i "Pluck"     204.3    0.2  0.18   9.09
i "Pluck"     204.5    0.2  0.18   9.06
i "Pluck"     204.8    0.2  0.27  10.02
i "Pluck"       205    0.2  0.27   9.09
i "Pluck"     205.3    0.2  0.18  10.06
i "Pluck"     205.5    0.2  0.18  10.02
i "Pluck"     205.8    0.2  0.27   9.06
i "Pluck"       206    0.2  0.27   9.02
i "Pluck"     206.3    0.2  0.18   9.09
i "Pluck"     206.5    0.2  0.18   9.06
i "Pluck"     206.8    0.2  0.27  10.02
i "Pluck"       207    0.2  0.27   9.09
i "Pluck"     207.3    0.2  0.18  10.06
i "Pluck"     207.5    0.2  0.18  10.02
i "Pluck"     207.8    0.2  0.27   9.06
i "Pluck"       208    0.2  0.27   8.11
i "Pluck"     208.3    0.2  0.18   9.07
i "Pluck"     208.5    0.2  0.18   9.02
i "Pluck"     208.8    0.2  0.27   9.11
i "Pluck"       209    0.2  0.27   9.07
i "Pluck"     209.3    0.2  0.18  10.02
i "Pluck"     209.5    0.2  0.18   9.11
i "Pluck"     209.8    0.2  0.27   9.02
i "Pluck"       210    0.2  0.27   8.11
i "Pluck"     210.3    0.2  0.18   9.07
i "Pluck"     210.5    0.2  0.18   9.02
i "Pluck"     210.8    0.2  0.27   9.11
i "Pluck"       211    0.2  0.27   9.07
i "Pluck"     211.3    0.2  0.18  10.02
i "Pluck"     211.5    0.2  0.18   9.11
i "Pluck"     211.8    0.2  0.27   9.02
i "Pluck"       212    0.2  0.27   8.11
i "Pluck"     212.3    0.2  0.18   9.07
i "Pluck"     212.5    0.2  0.18   9.02
i "Pluck"     212.8    0.2  0.27   9.11
i "Pluck"       213    0.2  0.27   9.07
i "Pluck"     213.3    0.2  0.18  10.02
i "Pluck"     213.5    0.2  0.18   9.11
i "Pluck"     213.8    0.2  0.27   9.02
i "Pluck"       214    0.2  0.27   8.11
i "Pluck"     214.3    0.2  0.18   9.07
i "Pluck"     214.5    0.2  0.18   9.02
i "Pluck"     214.8    0.2  0.27   9.11
i "Pluck"       215    0.2  0.27   9.07
i "Pluck"     215.3    0.2  0.18  10.02
i "Pluck"     215.5    0.2  0.18   9.11
i "Pluck"     215.8    0.2  0.27   9.02

i "Bell"        184   0.72  0.18  10.07
i "Bell"      184.8   0.72  0.18  10.07
i "Bell"      185.5   0.96  0.20  11.02
i "Bell"      186.5   0.48  0.18  10.11
i "Bell"        187   0.96  0.18  10.07
i "Bell"        188   0.72  0.18  10.09
i "Bell"      188.8   0.24  0.18  10.09
i "Bell"        189   0.48  0.18  10.09
i "Bell"      189.5   0.48  0.18  11.02
i "Bell"        190   1.44  0.20  11.02
i "Bell"      191.3    0.3  0.33  10.06
i "Bell"      191.5    0.3  0.33   9.09
i "Bell"      191.8    0.3  0.33  10.02
i "Bell"        192   0.72  0.18  11.02
i "Bell"      192.8   0.72  0.18  11.02
i "Bell"      193.5   0.96  0.18  10.11
i "Bell"      194.5   0.48  0.18  10.09
i "Bell"        195   0.96  0.18  10.11
i "Bell"        196   0.72  0.18  11.02
i "Bell"      196.8   0.24  0.18  10.11
i "Bell"        197   0.48  0.18  10.07
i "Bell"      197.5   0.48  0.18  10.07
i "Bell"        198   1.44  0.20  10.07
i "Bell"      199.3    0.3  0.33  10.04
i "Bell"      199.5    0.3  0.33   9.07
i "Bell"      199.8    0.3  0.33  10.02
i "Bell"        200   0.72  0.18  10.07
i "Bell"      200.8   0.72  0.18  10.07
i "Bell"      201.5   0.96  0.20  11.00
i "Bell"      202.5   0.48  0.18  11.00
i "Bell"        203   0.96  0.18  10.07
i "Bell"        204   0.72  0.18  10.09
i "Bell"      204.8   0.24  0.18  10.06
i "Bell"        205   0.48  0.18  10.09
i "Bell"      205.5   0.48  0.18  11.00
i "Bell"        206   0.96  0.20  11.02
i "Bell"        207   0.48  0.18  11.00
i "Bell"      207.5   0.48  0.18  11.00
i "Bell"        208   1.44  0.20  11.02
i "Bell"      209.5   0.48  0.18  10.07
i "Bell"        210   0.48  0.18  10.04
i "Bell"      210.5   0.48  0.18  10.07
i "Bell"        211   0.96  0.18  10.07
i "Bell"        212   0.72  0.18  10.11
i "Bell"      212.8   0.24  0.18  10.07
i "Bell"        213   0.48  0.18  10.07
i "Bell"      213.5   0.48  0.18  10.07
i "Bell"        214   0.96  0.20  11.02
i "Bell"        215    0.3  0.33   9.02
i "Bell"      215.3    0.3  0.33   9.07
i "Bell"      215.5    0.3  0.33   9.11
i "Bell"      215.8    0.3  0.33  10.02

i "Accordion"   184   0.72  0.40   9.04
i "Accordion"  184.8   0.72  0.41   9.07
i "Accordion"  185.5   0.96  0.45   9.11
i "Accordion"  186.5   0.48  0.44   9.09
i "Accordion"   187   0.96  0.44   9.07
i "Accordion"   188   0.72  0.47   9.09
i "Accordion"  188.8   0.24  0.44   9.07
i "Accordion"   189   0.48  0.48   9.09
i "Accordion"  189.5   0.48  0.50   9.11
i "Accordion"   190   1.28  0.55   10.02
i "Accordion"   192   0.72  0.55   10.02
i "Accordion"  192.8   0.72  0.50   9.11
i "Accordion"  193.5   0.96  0.47   9.09
i "Accordion"  194.5   0.48  0.44   9.06
i "Accordion"   195   0.96  0.46   9.09
i "Accordion"   196   0.72  0.48   9.11
i "Accordion"  196.8   0.24  0.44   9.09
i "Accordion"   197   0.48  0.43   9.07
i "Accordion"  197.5   0.48  0.39   9.04
i "Accordion"   198   1.28  0.42   9.07
i "Accordion"   200   0.72  0.40   9.04
i "Accordion"  200.8   0.72  0.42   9.07
i "Accordion"  201.5   0.96  0.46   9.11
i "Accordion"  202.5   0.48  0.45   9.09
i "Accordion"   203   0.96  0.45   9.07
i "Accordion"   204   0.72  0.45   9.06
i "Accordion"  204.8   0.24  0.42   9.04
i "Accordion"   205   0.48  0.46   9.06
i "Accordion"  205.5   0.48  0.48   9.09
i "Accordion"   206   0.96  0.55   10.00
i "Accordion"   207   0.48  0.52   9.11
i "Accordion"  207.5  0.384  0.44   9.09
i "Accordion"   208   1.44  0.55   9.11
i "Accordion"  209.5   0.48  0.48   9.07
i "Accordion"   210   0.48  0.45   9.02
i "Accordion"  210.5   0.48  0.44   9.04
i "Accordion"   211   0.96  0.47   9.07
i "Accordion"   212   0.72  0.50   9.09
i "Accordion"  212.8   0.24  0.44   9.07
i "Accordion"   213   0.48  0.43   9.05
i "Accordion"  213.5   0.48  0.43   9.07
i "Accordion"   214    0.8  0.44   9.11

i "Accordion"   184   0.72  0.19   8.04
i "Accordion" 184.8   0.72  0.20   8.07
i "Accordion" 185.5   0.96  0.22   8.11
i "Accordion" 186.5   0.48  0.21   8.09
i "Accordion"   187   0.96  0.21   8.07
i "Accordion"   188   0.72  0.23   8.09
i "Accordion" 188.8   0.24  0.21   8.07
i "Accordion"   189   0.48  0.23   8.09
i "Accordion" 189.5   0.48  0.24   8.11
i "Accordion"   190   1.28  0.26   9.02
i "Accordion"   192   0.72  0.26   9.02
i "Accordion" 192.8   0.72  0.24   8.11
i "Accordion" 193.5   0.96  0.23   8.09
i "Accordion" 194.5   0.48  0.21   8.06
i "Accordion"   195   0.96  0.22   8.09
i "Accordion"   196   0.72  0.23   8.11
i "Accordion" 196.8   0.24  0.21   8.09
i "Accordion"   197   0.48  0.20   8.07
i "Accordion" 197.5   0.48  0.18   8.04
i "Accordion"   198   1.28  0.20   8.07
i "Accordion"   200   0.72  0.19   8.04
i "Accordion" 200.8   0.72  0.20   8.07
i "Accordion" 201.5   0.96  0.23   8.11
i "Accordion" 202.5   0.48  0.22   8.09
i "Accordion"   203   0.96  0.21   8.07
i "Accordion"   204   0.72  0.22   8.06
i "Accordion" 204.8   0.24  0.20   8.04
i "Accordion"   205   0.48  0.22   8.06
i "Accordion" 205.5   0.48  0.23   8.09
i "Accordion"   206   0.96  0.26   9.00
i "Accordion"   207   0.48  0.25   8.11
i "Accordion" 207.5  0.384  0.21   8.09
i "Accordion"   208   1.44  0.26   8.11
i "Accordion" 209.5   0.48  0.23   8.07
i "Accordion"   210   0.48  0.22   8.02
i "Accordion" 210.5   0.48  0.21   8.04
i "Accordion"   211   0.96  0.23   8.07
i "Accordion"   212   0.72  0.24   8.09
i "Accordion" 212.8   0.24  0.21   8.07
i "Accordion"   213   0.48  0.20   8.05
i "Accordion" 213.5   0.48  0.20   8.07
i "Accordion"   214    0.8  0.21   8.11

i "Strum"       184    0.4  0.39   8.02   8.07   9.04   9.07
i "Strum"     184.8    0.6  0.32   8.02   8.07   9.04   9.07
i "Strum"     185.5    0.4  0.35   8.02   8.07   9.04   9.07
i "Strum"     186.5    0.3  0.32   8.02   8.07   9.04   9.07
i "Strum"     187.3    0.6  0.32   8.02   8.07   9.04   9.07
i "Strum"       188    0.4  0.39   8.02   8.06   8.09   9.02
i "Strum"     188.8    0.6  0.32   8.02   8.06   8.09   9.02
i "Strum"     189.5    0.4  0.35   8.02   8.06   8.09   9.02
i "Strum"     190.5    0.3  0.32   8.02   8.06   8.09   9.02
i "Strum"     191.3    0.6  0.32   8.02   8.06   8.09   9.02
i "Strum"       192    0.4  0.39   8.02   8.09   8.11   9.02
i "Strum"     192.8    0.6  0.32   8.02   8.09   8.11   9.02
i "Strum"     193.5    0.4  0.35   8.02   8.09   8.11   9.02
i "Strum"     194.5    0.3  0.32   8.02   8.09   8.11   9.02
i "Strum"     195.3    0.6  0.32   8.02   8.09   8.11   9.02
i "Strum"       196    0.4  0.39   8.04   8.07   9.02   9.04
i "Strum"     196.8    0.6  0.32   8.04   8.07   9.02   9.04
i "Strum"     197.5    0.4  0.35   8.04   8.07   9.02   9.04
i "Strum"     198.5    0.3  0.32   8.04   8.07   9.02   9.04
i "Strum"     199.3    0.6  0.32   8.04   8.07   9.02   9.04
i "Strum"       200    0.4  0.39   8.02   8.07   9.02   9.07
i "Strum"     200.8    0.6  0.32   8.02   8.07   9.02   9.07
i "Strum"     201.5    0.4  0.35   8.02   8.07   9.02   9.07
i "Strum"     202.5    0.3  0.32   8.02   8.07   9.02   9.07
i "Strum"     203.3    0.6  0.32   8.02   8.07   9.02   9.07
i "Strum"       204    0.4  0.39   8.02   8.06   8.09   9.02
i "Strum"     204.8    0.6  0.32   8.02   8.06   8.09   9.02
i "Strum"     205.5    0.4  0.35   8.02   8.06   8.09   9.02
i "Strum"     206.5    0.3  0.32   8.02   8.06   8.09   9.02
i "Strum"     207.3    0.6  0.32   8.02   8.06   8.09   9.02
i "Strum"       208    0.4  0.39   7.11   8.02   8.07   9.02
i "Strum"     208.8    0.6  0.32   7.11   8.02   8.07   9.02
i "Strum"     209.5    0.4  0.35   7.11   8.02   8.07   9.02
i "Strum"     210.5    0.3  0.32   7.11   8.02   8.07   9.02
i "Strum"     211.3    0.6  0.32   7.11   8.02   8.07   9.02
i "Strum"       212    0.4  0.39   7.11   8.02   8.07   9.02
i "Strum"     212.8    0.6  0.32   7.11   8.02   8.07   9.02
i "Strum"     213.5    0.4  0.35   7.11   8.02   8.07   9.02
i "Strum"       214    0.4  0.39   7.11   8.02   8.07   9.02
i "Strum"     214.5    0.3  0.32   7.11   8.02   8.07   9.02
i "Strum"     215.3    0.6  0.32   7.11   8.02   8.07   9.02

; ---- Last refrain, bars 55 to 62: nobody wants to go home ----

i "Bright"      216     32  0.88   1.00

i "Crash"       216      3  0.40
i "Crash"       232      3  0.25

i "Kick"        216   0.25  0.77
i "Kick"        217   0.25  0.77
i "Kick"        218   0.25  0.77
i "Kick"        219   0.25  0.77
i "Kick"        220   0.25  0.77
i "Kick"        221   0.25  0.77
i "Kick"        222   0.25  0.77
i "Kick"        223   0.25  0.77
i "Kick"        224   0.25  0.77
i "Kick"        225   0.25  0.77
i "Kick"        226   0.25  0.77
i "Kick"        227   0.25  0.77
i "Kick"        228   0.25  0.77
i "Kick"        229   0.25  0.77
i "Kick"        230   0.25  0.77
i "Kick"        231   0.25  0.77
i "Kick"        232   0.25  0.77
i "Kick"        233   0.25  0.77
i "Kick"        234   0.25  0.77
i "Kick"        235   0.25  0.77
i "Kick"        236   0.25  0.77
i "Kick"        237   0.25  0.77
i "Kick"        238   0.25  0.77
i "Kick"        239   0.25  0.77
i "Kick"        240   0.25  0.77
i "Kick"        241   0.25  0.77
i "Kick"        242   0.25  0.77
i "Kick"        243   0.25  0.77
i "Kick"        244   0.25  0.77
i "Kick"        245   0.25  0.77
i "Kick"        246   0.25  0.77

i "Snare"     218.8   0.25  0.30
i "Snare"     221.8   0.25  0.30
i "Snare"     223.3   0.25  0.30
i "Snare"     226.8   0.25  0.30
i "Snare"     229.8   0.25  0.30
i "Snare"     231.3   0.25  0.30
i "Snare"     234.8   0.25  0.30
i "Snare"     237.8   0.25  0.30
i "Snare"     239.3   0.25  0.30
i "Snare"     242.8   0.25  0.30
i "Snare"       246   0.25  1.20
i "Snare"     246.5   0.25  1.20
i "Snare"     246.8   0.25  1.20
i "Snare"     247.3   0.25  1.20
i "Snare"     247.5   0.25  1.20
i "Snare"     247.8   0.25  1.20

i "Clap"        217   0.25  0.82
i "Clap"        219   0.25  0.82
i "Clap"        221   0.25  0.82
i "Clap"        223   0.25  0.82
i "Clap"        225   0.25  0.82
i "Clap"        227   0.25  0.82
i "Clap"        229   0.25  0.82
i "Clap"        231   0.25  0.82
i "Clap"        233   0.25  0.82
i "Clap"        235   0.25  0.82
i "Clap"        237   0.25  0.82
i "Clap"        239   0.25  0.82
i "Clap"        241   0.25  0.82
i "Clap"        243   0.25  0.82
i "Clap"        245   0.25  0.82

i "Rim"       216.5   0.25  0.62
i "Rim"       217.3   0.25  0.62
i "Rim"       218.5   0.25  0.62
i "Rim"       219.3   0.25  0.62
i "Rim"       220.5   0.25  0.62
i "Rim"       221.3   0.25  0.62
i "Rim"       222.3   0.25  0.62
i "Rim"         223   0.25  0.62
i "Rim"       223.5   0.25  0.62
i "Rim"       224.5   0.25  0.62
i "Rim"       225.3   0.25  0.62
i "Rim"       226.5   0.25  0.62
i "Rim"       227.3   0.25  0.62
i "Rim"       228.5   0.25  0.62
i "Rim"       229.3   0.25  0.62
i "Rim"       230.3   0.25  0.62
i "Rim"         231   0.25  0.62
i "Rim"       231.5   0.25  0.62
i "Rim"       232.5   0.25  0.62
i "Rim"       233.3   0.25  0.62
i "Rim"       234.5   0.25  0.62
i "Rim"       235.3   0.25  0.62
i "Rim"       236.5   0.25  0.62
i "Rim"       237.3   0.25  0.62
i "Rim"       238.3   0.25  0.62
i "Rim"         239   0.25  0.62
i "Rim"       239.5   0.25  0.62
i "Rim"       240.5   0.25  0.62
i "Rim"       241.3   0.25  0.62
i "Rim"       242.5   0.25  0.62
i "Rim"       243.3   0.25  0.62
i "Rim"       244.5   0.25  0.62
i "Rim"       245.3   0.25  0.62
i "Rim"       246.3   0.25  0.62
i "Rim"         247   0.25  0.62
i "Rim"       247.5   0.25  0.62

i "Tambourine"216.5   0.35  0.94
i "Tambourine"216.8   0.06  0.68
i "Tambourine"217.5   0.35  0.94
i "Tambourine"218.5   0.35  0.94
i "Tambourine"219.5   0.35  0.94
i "Tambourine"220.5   0.35  0.94
i "Tambourine"220.8   0.06  0.68
i "Tambourine"221.5   0.35  0.94
i "Tambourine"222.5   0.35  0.94
i "Tambourine"223.5   0.35  0.94
i "Tambourine"224.5   0.35  0.94
i "Tambourine"224.8   0.06  0.68
i "Tambourine"225.5   0.35  0.94
i "Tambourine"226.5   0.35  0.94
i "Tambourine"226.8   0.06  0.68
i "Tambourine"227.5   0.35  0.94
i "Tambourine"228.3   0.06  0.68
i "Tambourine"228.5   0.35  0.94
i "Tambourine"228.8   0.06  0.68
i "Tambourine"229.5   0.35  0.94
i "Tambourine"229.8   0.06  0.68
i "Tambourine"230.5   0.35  0.94
i "Tambourine"230.8   0.06  0.68
i "Tambourine"231.3   0.06  0.68
i "Tambourine"231.5   0.35  0.94
i "Tambourine"231.8   0.06  0.68
i "Tambourine"232.5   0.35  0.94
i "Tambourine"232.8   0.06  0.68
i "Tambourine"233.5   0.35  0.94
i "Tambourine"234.5   0.35  0.94
i "Tambourine"235.5   0.35  0.94
i "Tambourine"236.5   0.35  0.94
i "Tambourine"236.8   0.06  0.68
i "Tambourine"237.5   0.35  0.94
i "Tambourine"238.5   0.35  0.94
i "Tambourine"239.5   0.35  0.94
i "Tambourine"240.3   0.06  0.68
i "Tambourine"240.5   0.35  0.94
i "Tambourine"240.8   0.06  0.68
i "Tambourine"241.5   0.35  0.94
i "Tambourine"241.8   0.06  0.68
i "Tambourine"242.3   0.06  0.68
i "Tambourine"242.5   0.35  0.94
i "Tambourine"242.8   0.06  0.68
i "Tambourine"243.5   0.35  0.94
i "Tambourine"243.8   0.06  0.68
i "Tambourine"244.3   0.06  0.68
i "Tambourine"244.5   0.35  0.94
i "Tambourine"244.8   0.06  0.68
i "Tambourine"245.5   0.35  0.94
i "Tambourine"245.8   0.06  0.68
i "Tambourine"246.5   0.35  0.94
i "Tambourine"247.5   0.35  0.94

i "Cricket"     216   0.25  0.88
i "Cricket"   216.3   0.25  0.51
i "Cricket"   216.5   0.25  1.10
i "Cricket"   216.8   0.25  0.51
i "Cricket"     217   0.25  0.88
i "Cricket"   217.3   0.25  0.51
i "Cricket"   217.5   0.25  1.10
i "Cricket"   217.8   0.25  0.51
i "Cricket"     218   0.25  0.88
i "Cricket"   218.3   0.25  0.51
i "Cricket"   218.5   0.25  1.10
i "Cricket"   218.8   0.25  0.51
i "Cricket"     219   0.25  0.88
i "Cricket"   219.3   0.25  0.51
i "Cricket"   219.5   0.25  1.10
i "Cricket"   219.8   0.25  0.51
i "Cricket"     220   0.25  0.88
i "Cricket"   220.3   0.25  0.51
i "Cricket"   220.5   0.25  1.10
i "Cricket"   220.8   0.25  0.51
i "Cricket"     221   0.25  0.88
i "Cricket"   221.3   0.25  0.51
i "Cricket"   221.5   0.25  1.10
i "Cricket"   221.8   0.25  0.51
i "Cricket"     222   0.25  0.88
i "Cricket"   222.3   0.25  0.51
i "Cricket"   222.5   0.25  1.10
i "Cricket"   222.8   0.25  0.51
i "Cricket"     223   0.25  0.88
i "Cricket"   223.3   0.25  0.51
i "Cricket"   223.5   0.25  1.10
i "Cricket"   223.8   0.25  0.51
i "Cricket"     224   0.25  0.88
i "Cricket"   224.3   0.25  0.51
i "Cricket"   224.5   0.25  1.10
i "Cricket"   224.8   0.25  0.51
i "Cricket"     225   0.25  0.88
i "Cricket"   225.3   0.25  0.51
i "Cricket"   225.5   0.25  1.10
i "Cricket"   225.8   0.25  0.51
i "Cricket"     226   0.25  0.88
i "Cricket"   226.3   0.25  0.51
i "Cricket"   226.5   0.25  1.10
i "Cricket"   226.8   0.25  0.51
i "Cricket"     227   0.25  0.88
i "Cricket"   227.3   0.25  0.51
i "Cricket"   227.5   0.25  1.10
i "Cricket"   227.8   0.25  0.51
i "Cricket"     228   0.25  0.88
i "Cricket"   228.3   0.25  0.51
i "Cricket"   228.5   0.25  1.10
i "Cricket"   228.8   0.25  0.51
i "Cricket"     229   0.25  0.88
i "Cricket"   229.3   0.25  0.51
i "Cricket"   229.5   0.25  1.10
i "Cricket"   229.8   0.25  0.51
i "Cricket"     230   0.25  0.88
i "Cricket"   230.3   0.25  0.51
i "Cricket"   230.5   0.25  1.10
i "Cricket"   230.8   0.25  0.51
i "Cricket"     231   0.25  0.88
i "Cricket"   231.3   0.25  0.51
i "Cricket"   231.5   0.25  1.10
i "Cricket"   231.8   0.25  0.51
i "Cricket"     232   0.25  0.88
i "Cricket"   232.3   0.25  0.51
i "Cricket"   232.5   0.25  1.10
i "Cricket"   232.8   0.25  0.51
i "Cricket"     233   0.25  0.88
i "Cricket"   233.3   0.25  0.51
i "Cricket"   233.5   0.25  1.10
i "Cricket"   233.8   0.25  0.51
i "Cricket"     234   0.25  0.88
i "Cricket"   234.3   0.25  0.51
i "Cricket"   234.5   0.25  1.10
i "Cricket"   234.8   0.25  0.51
i "Cricket"     235   0.25  0.88
i "Cricket"   235.3   0.25  0.51
i "Cricket"   235.5   0.25  1.10
i "Cricket"   235.8   0.25  0.51
i "Cricket"     236   0.25  0.88
i "Cricket"   236.3   0.25  0.51
i "Cricket"   236.5   0.25  1.10
i "Cricket"   236.8   0.25  0.51
i "Cricket"     237   0.25  0.88
i "Cricket"   237.3   0.25  0.51
i "Cricket"   237.5   0.25  1.10
i "Cricket"   237.8   0.25  0.51
i "Cricket"     238   0.25  0.88
i "Cricket"   238.3   0.25  0.51
i "Cricket"   238.5   0.25  1.10
i "Cricket"   238.8   0.25  0.51
i "Cricket"     239   0.25  0.88
i "Cricket"   239.3   0.25  0.51
i "Cricket"   239.5   0.25  1.10
i "Cricket"   239.8   0.25  0.51
i "Cricket"     240   0.25  0.88
i "Cricket"   240.3   0.25  0.51
i "Cricket"   240.5   0.25  1.10
i "Cricket"   240.8   0.25  0.51
i "Cricket"     241   0.25  0.88
i "Cricket"   241.3   0.25  0.51
i "Cricket"   241.5   0.25  1.10
i "Cricket"   241.8   0.25  0.51
i "Cricket"     242   0.25  0.88
i "Cricket"   242.3   0.25  0.51
i "Cricket"   242.5   0.25  1.10
i "Cricket"   242.8   0.25  0.51
i "Cricket"     243   0.25  0.88
i "Cricket"   243.3   0.25  0.51
i "Cricket"   243.5   0.25  1.10
i "Cricket"   243.8   0.25  0.51
i "Cricket"     244   0.25  0.88
i "Cricket"   244.3   0.25  0.51
i "Cricket"   244.5   0.25  1.10
i "Cricket"   244.8   0.25  0.51
i "Cricket"     245   0.25  0.88
i "Cricket"   245.3   0.25  0.51
i "Cricket"   245.5   0.25  1.10
i "Cricket"   245.8   0.25  0.51
i "Cricket"     246   0.25  0.88
i "Cricket"   246.3   0.25  0.51
i "Cricket"   246.5   0.25  1.10
i "Cricket"   246.8   0.25  0.51
i "Cricket"     247   0.25  0.88
i "Cricket"   247.3   0.25  0.51
i "Cricket"   247.5   0.25  1.10
i "Cricket"   247.8   0.25  0.51

i "Buttons"     216    0.6  0.91   6.00
i "Buttons"   216.8    0.2  0.78   7.00
i "Buttons"   217.5    0.4  0.78   6.00
i "Buttons"     218    0.6  0.91   6.00
i "Buttons"   218.8    0.2  0.78   7.00
i "Buttons"     219    0.4  0.78   6.07
i "Buttons"   219.5    0.4  0.78   7.00
i "Buttons"     220    0.6  0.91   6.02
i "Buttons"   220.8    0.2  0.78   7.02
i "Buttons"   221.5    0.4  0.78   6.02
i "Buttons"     222    0.6  0.91   6.02
i "Buttons"   222.8    0.2  0.78   7.02
i "Buttons"     223    0.4  0.78   6.09
i "Buttons"   223.5    0.4  0.78   7.02
i "Buttons"     224    0.6  0.91   5.11
i "Buttons"   224.8    0.2  0.78   6.11
i "Buttons"   225.5    0.4  0.78   5.11
i "Buttons"     226    0.6  0.91   5.11
i "Buttons"   226.8    0.2  0.78   6.11
i "Buttons"     227    0.4  0.78   6.06
i "Buttons"   227.5    0.4  0.78   6.11
i "Buttons"     228    0.6  0.91   6.04
i "Buttons"   228.8    0.2  0.78   7.04
i "Buttons"   229.5    0.4  0.78   6.04
i "Buttons"     230    0.6  0.91   6.04
i "Buttons"   230.8    0.2  0.78   7.04
i "Buttons"     231    0.4  0.78   6.11
i "Buttons"   231.5    0.4  0.78   7.04
i "Buttons"     232    0.6  0.91   5.09
i "Buttons"   232.8    0.2  0.78   6.09
i "Buttons"   233.5    0.4  0.78   5.09
i "Buttons"     234    0.6  0.91   5.09
i "Buttons"   234.8    0.2  0.78   6.09
i "Buttons"     235    0.4  0.78   6.04
i "Buttons"   235.5    0.4  0.78   6.09
i "Buttons"     236    0.6  0.91   6.02
i "Buttons"   236.8    0.2  0.78   7.02
i "Buttons"   237.5    0.4  0.78   6.02
i "Buttons"     238    0.6  0.91   6.02
i "Buttons"   238.8    0.2  0.78   7.02
i "Buttons"     239    0.4  0.78   6.09
i "Buttons"   239.5    0.4  0.78   7.02
i "Buttons"     240    0.6  0.91   5.07
i "Buttons"   240.8    0.2  0.78   6.07
i "Buttons"   241.5    0.4  0.78   5.07
i "Buttons"     242    0.6  0.91   5.07
i "Buttons"   242.8    0.2  0.78   6.07
i "Buttons"     243    0.4  0.78   6.02
i "Buttons"   243.5    0.4  0.78   6.07
i "Buttons"     244    0.6  0.91   5.07
i "Buttons"   244.8    0.2  0.78   6.07
i "Buttons"   245.5    0.4  0.78   5.07
i "Buttons"     246    0.6  0.91   5.07
i "Buttons"   246.8    0.2  0.78   6.07
i "Buttons"     247    0.4  0.78   6.02
i "Buttons"   247.5    0.4  0.78   6.07

i "Pluck"       216    0.2  0.27  8.07
i "Pluck"     216.3    0.2  0.18  9.02
i "Pluck"     216.5    0.2  0.18  8.11
i "Pluck"     216.8    0.2  0.27  9.04
i "Pluck"       217    0.2  0.27  9.02
i "Pluck"     217.3    0.2  0.18  9.07
i "Pluck"     217.5    0.2  0.18  9.04
i "Pluck"     217.8    0.2  0.27  8.11
i "Pluck"       218    0.2  0.27  8.07
i "Pluck"     218.3    0.2  0.18  9.02
i "Pluck"     218.5    0.2  0.18  8.11
i "Pluck"     218.8    0.2  0.27  9.04
i "Pluck"       219    0.2  0.27  9.02
i "Pluck"     219.3    0.2  0.18  9.07
i "Pluck"     219.5    0.2  0.18  9.04
i "Pluck"     219.8    0.2  0.27  8.11
i "Pluck"       220    0.2  0.27  8.07
i "Pluck"     220.3    0.2  0.18  9.04
i "Pluck"     220.5    0.2  0.18  9.00
i "Pluck"     220.8    0.2  0.27  9.07
i "Pluck"       221    0.2  0.27  9.04
i "Pluck"     221.3    0.2  0.18 10.00
i "Pluck"     221.5    0.2  0.18  9.07
i "Pluck"     221.8    0.2  0.27  9.00
i "Pluck"       222    0.2  0.27  8.07
i "Pluck"     222.3    0.2  0.18  9.04
i "Pluck"     222.5    0.2  0.18  9.00
i "Pluck"     222.8    0.2  0.27  9.07
i "Pluck"       223    0.2  0.27  9.04
i "Pluck"     223.3    0.2  0.18 10.00
i "Pluck"     223.5    0.2  0.18  9.07
i "Pluck"     223.8    0.2  0.27  9.00
i "Pluck"       224    0.2  0.27  8.09
i "Pluck"     224.3    0.2  0.18  9.06
i "Pluck"     224.5    0.2  0.18  9.03
i "Pluck"     224.8    0.2  0.27  9.09
i "Pluck"       225    0.2  0.27  9.06
i "Pluck"     225.3    0.2  0.18 10.03
i "Pluck"     225.5    0.2  0.18  9.09
i "Pluck"     225.8    0.2  0.27  9.03
i "Pluck"       226    0.2  0.27  8.09
i "Pluck"     226.3    0.2  0.18  9.06
i "Pluck"     226.5    0.2  0.18  9.03
i "Pluck"     226.8    0.2  0.27  9.09
i "Pluck"       227    0.2  0.27  9.06
i "Pluck"     227.3    0.2  0.18 10.03
i "Pluck"     227.5    0.2  0.18  9.09
i "Pluck"     227.8    0.2  0.27  9.03
i "Pluck"       228    0.2  0.27  8.07
i "Pluck"     228.3    0.2  0.18  9.02
i "Pluck"     228.5    0.2  0.18  8.11
i "Pluck"     228.8    0.2  0.27  9.06
i "Pluck"       229    0.2  0.27  9.02
i "Pluck"     229.3    0.2  0.18  9.07
i "Pluck"     229.5    0.2  0.18  9.06
i "Pluck"     229.8    0.2  0.27  8.11
i "Pluck"       230    0.2  0.27  8.07
i "Pluck"     230.3    0.2  0.18  9.02
i "Pluck"     230.5    0.2  0.18  8.11
i "Pluck"     230.8    0.2  0.27  9.06
i "Pluck"       231    0.2  0.27  9.02
i "Pluck"     231.3    0.2  0.18  9.07
i "Pluck"     231.5    0.2  0.18  9.06
i "Pluck"     231.8    0.2  0.27  8.11
i "Pluck"       232    0.2  0.27  8.07
i "Pluck"     232.3    0.2  0.18  9.04
i "Pluck"     232.5    0.2  0.18  9.00
i "Pluck"     232.8    0.2  0.27  9.07
i "Pluck"       233    0.2  0.27  9.04
i "Pluck"     233.3    0.2  0.18 10.00
i "Pluck"     233.5    0.2  0.18  9.07
i "Pluck"     233.8    0.2  0.27  9.00
i "Pluck"       234    0.2  0.27  8.07
i "Pluck"     234.3    0.2  0.18  9.04
i "Pluck"     234.5    0.2  0.18  9.00
i "Pluck"     234.8    0.2  0.27  9.07
i "Pluck"       235    0.2  0.27  9.04
i "Pluck"     235.3    0.2  0.18 10.00
i "Pluck"     235.5    0.2  0.18  9.07
i "Pluck"     235.8    0.2  0.27  9.00
i "Pluck"       236    0.2  0.27  9.00
i "Pluck"     236.3    0.2  0.18  9.06
i "Pluck"     236.5    0.2  0.18  9.04
i "Pluck"     236.8    0.2  0.27 10.00
i "Pluck"       237    0.2  0.27  9.06
i "Pluck"     237.3    0.2  0.18 10.04
i "Pluck"     237.5    0.2  0.18 10.00
i "Pluck"     237.8    0.2  0.27  9.04
i "Pluck"       238    0.2  0.27  9.00
i "Pluck"     238.3    0.2  0.18  9.06
i "Pluck"     238.5    0.2  0.18  9.04
i "Pluck"     238.8    0.2  0.27 10.00
i "Pluck"       239    0.2  0.27  9.06
i "Pluck"     239.3    0.2  0.18 10.04
i "Pluck"     239.5    0.2  0.18 10.00
i "Pluck"     239.8    0.2  0.27  9.04
i "Pluck"       240    0.2  0.27  8.09
i "Pluck"     240.3    0.2  0.18  9.04
i "Pluck"     240.5    0.2  0.18  8.11
i "Pluck"     240.8    0.2  0.27  9.09
i "Pluck"       241    0.2  0.27  9.04
i "Pluck"     241.3    0.2  0.18  9.11
i "Pluck"     241.5    0.2  0.18  9.09
i "Pluck"     241.8    0.2  0.27  8.11
i "Pluck"       242    0.2  0.27  8.09
i "Pluck"     242.3    0.2  0.18  9.04
i "Pluck"     242.5    0.2  0.18  8.11
i "Pluck"     242.8    0.2  0.27  9.09
i "Pluck"       243    0.2  0.27  9.04
i "Pluck"     243.3    0.2  0.18  9.11
i "Pluck"     243.5    0.2  0.18  9.09
i "Pluck"     243.8    0.2  0.27  8.11
i "Pluck"       244    0.2  0.27  8.09
i "Pluck"     244.3    0.2  0.18  9.04
i "Pluck"     244.5    0.2  0.18  8.11
i "Pluck"     244.8    0.2  0.27  9.09
i "Pluck"       245    0.2  0.27  9.04
i "Pluck"     245.3    0.2  0.18  9.11
i "Pluck"     245.5    0.2  0.18  9.09
i "Pluck"     245.8    0.2  0.27  8.11
i "Pluck"       246    0.2  0.27  8.09
i "Pluck"     246.3    0.2  0.18  9.04
i "Pluck"     246.5    0.2  0.18  8.11
i "Pluck"     246.8    0.2  0.27  9.09
i "Pluck"       247    0.2  0.27  9.04
i "Pluck"     247.3    0.2  0.18  9.11
i "Pluck"     247.5    0.2  0.18  9.09
i "Pluck"     247.8    0.2  0.27  8.11

i "Bell"        216   0.72  0.18  10.04
i "Bell"      216.8   0.72  0.18  10.07
i "Bell"      217.5   0.96  0.20  10.11
i "Bell"      218.5   0.48  0.18  11.02
i "Bell"        219   0.96  0.18  11.04
i "Bell"        220   0.72  0.18  11.04
i "Bell"      220.8   0.24  0.18  11.02
i "Bell"        221   0.48  0.18  10.11
i "Bell"      221.5   0.48  0.18  10.09
i "Bell"        222   1.44  0.20  11.02
i "Bell"      223.3    0.3  0.33  10.04
i "Bell"      223.5    0.3  0.33   9.07
i "Bell"      223.8    0.3  0.33  10.00
i "Bell"        224   0.72  0.18  11.03
i "Bell"      224.8   0.72  0.18  10.11
i "Bell"      225.5   0.96  0.18  10.09
i "Bell"      226.5   0.48  0.18  10.06
i "Bell"        227   0.96  0.18  11.03
i "Bell"        228   1.44  0.20  11.04
i "Bell"      229.5   0.48  0.18  11.02
i "Bell"        230   0.48  0.18  10.11
i "Bell"      230.5   0.48  0.18  10.07
i "Bell"        231   0.96  0.18  10.11
i "Bell"        232   0.72  0.18  11.00
i "Bell"      232.8   0.24  0.18  10.11
i "Bell"        233   0.48  0.18  10.09
i "Bell"      233.5   0.48  0.18  10.07
i "Bell"        234   0.48  0.18  10.04
i "Bell"      234.5   0.48  0.18  10.07
i "Bell"        235   0.96  0.18  10.09
i "Bell"        236   0.72  0.18  10.11
i "Bell"      236.8   0.24  0.18  10.09
i "Bell"        237   0.48  0.18  10.07
i "Bell"      237.5   0.48  0.18  10.06
i "Bell"        238   0.48  0.18  10.04
i "Bell"      238.5   0.48  0.18  10.06
i "Bell"        239   0.96  0.18  10.09
i "Bell"        240   1.44  0.20  10.07
i "Bell"        242   0.48  0.18  10.02
i "Bell"      242.5   0.48  0.18  10.04
i "Bell"        243   0.48  0.18  10.07
i "Bell"      243.5   0.48  0.18  10.09
i "Bell"        244   0.72  0.18  10.11
i "Bell"      244.8   0.24  0.18  10.09
i "Bell"        245   0.48  0.18  10.07
i "Bell"      245.5   0.48  0.18  10.02
i "Bell"        246   0.96  0.20  10.07

i "Accordion"   216   0.72  0.41   9.04
i "Accordion"   216   0.72  0.24   8.11
i "Accordion"  216.8   0.72  0.42   9.07
i "Accordion" 216.8   0.72  0.25   9.04
i "Accordion"  217.5   0.96  0.46   9.11
i "Accordion" 217.5   0.96  0.28   9.07
i "Accordion"  218.5   0.48  0.51   10.02
i "Accordion" 218.5   0.48  0.31   9.11
i "Accordion"   219  0.883  0.55   10.04
i "Accordion"   220   0.72  0.54   10.04
i "Accordion"   220   0.72  0.32   9.11
i "Accordion"  220.8   0.24  0.48   10.02
i "Accordion" 220.8   0.24  0.29   9.07
i "Accordion"   221   0.48  0.46   9.11
i "Accordion"   221   0.48  0.28   9.07
i "Accordion"  221.5   0.48  0.43   9.09
i "Accordion" 221.5   0.48  0.25   9.04
i "Accordion"   222   1.28  0.44   10.02
i "Accordion"   222   1.28  0.26   9.07
i "Accordion"   224   0.72  0.47   10.03
i "Accordion"   224   0.72  0.29  10.00
i "Accordion"  224.8   0.72  0.43   9.11
i "Accordion" 224.8   0.72  0.25   9.06
i "Accordion"  225.5   0.96  0.43   9.09
i "Accordion" 225.5   0.96  0.25   9.06
i "Accordion"  226.5   0.48  0.42   9.06
i "Accordion" 226.5   0.48  0.25   9.03
i "Accordion"   227   0.96  0.52   10.03
i "Accordion"   228   1.44  0.55   10.04
i "Accordion"   228   1.44  0.33   9.09
i "Accordion"  229.5   0.48  0.50   10.02
i "Accordion" 229.5   0.48  0.30   9.11
i "Accordion"   230   0.48  0.48   9.11
i "Accordion"   230   0.48  0.29   9.07
i "Accordion"  230.5   0.48  0.41   9.07
i "Accordion" 230.5   0.48  0.24   9.02
i "Accordion"   231    0.8  0.44   9.11
i "Accordion"   232   0.72  0.55   10.00
i "Accordion"   232   0.72  0.33   9.07
i "Accordion"  232.8   0.24  0.52   9.11
i "Accordion" 232.8   0.24  0.31   9.07
i "Accordion"   233   0.48  0.50   9.09
i "Accordion"   233   0.48  0.30   9.04
i "Accordion"  233.5   0.48  0.46   9.07
i "Accordion" 233.5   0.48  0.28   9.04
i "Accordion"   234   0.48  0.44   9.04
i "Accordion"   234   0.48  0.26   9.00
i "Accordion"  234.5   0.48  0.45   9.07
i "Accordion" 234.5   0.48  0.28   9.04
i "Accordion"   235   0.96  0.47   9.09
i "Accordion"   236   0.72  0.51   9.11
i "Accordion"   236   0.72  0.31   9.07
i "Accordion"  236.8   0.24  0.45   9.09
i "Accordion" 236.8   0.24  0.28   9.06
i "Accordion"   237   0.48  0.44   9.07
i "Accordion"   237   0.48  0.26   9.04
i "Accordion"  237.5   0.48  0.41   9.06
i "Accordion" 237.5   0.48  0.24   9.00
i "Accordion"   238   0.48  0.41   9.04
i "Accordion"   238   0.48  0.24   9.00
i "Accordion"  238.5   0.48  0.40   9.06
i "Accordion" 238.5   0.48  0.24   9.00
i "Accordion"   239    0.8  0.44   9.09
i "Accordion"   240   1.28  0.55   9.07
i "Accordion"   240   1.28  0.33   9.04
i "Accordion"   242   0.48  0.40   9.02
i "Accordion"   242   0.48  0.24   8.11
i "Accordion"  242.5   0.48  0.41   9.04
i "Accordion" 242.5   0.48  0.24   8.11
i "Accordion"   243   0.48  0.46   9.07
i "Accordion"  243.5   0.48  0.50   9.09
i "Accordion" 243.5   0.48  0.30   9.04
i "Accordion"   244   0.72  0.55   9.11
i "Accordion"   244   0.72  0.33   9.04
i "Accordion"  244.8   0.24  0.50   9.09
i "Accordion" 244.8   0.24  0.30   9.04
i "Accordion"   245   0.48  0.46   9.07
i "Accordion"   245   0.48  0.28   9.04
i "Accordion"  245.5   0.48  0.40   9.02
i "Accordion" 245.5   0.48  0.24   8.11
i "Accordion"   246    0.8  0.44   9.07
i "Accordion"   246    0.8  0.26   9.04

i "Accordion"   216   0.72  0.20   8.04
i "Accordion" 216.8   0.72  0.20   8.07
i "Accordion" 217.5   0.96  0.23   8.11
i "Accordion" 218.5   0.48  0.24   9.02
i "Accordion"   219  0.883  0.26   9.04
i "Accordion"   220   0.72  0.26   9.04
i "Accordion" 220.8   0.24  0.23   9.02
i "Accordion"   221   0.48  0.22   8.11
i "Accordion" 221.5   0.48  0.20   8.09
i "Accordion"   222   1.28  0.21   9.02
i "Accordion"   224   0.72  0.23   9.03
i "Accordion" 224.8   0.72  0.20   8.11
i "Accordion" 225.5   0.96  0.20   8.09
i "Accordion" 226.5   0.48  0.20   8.06
i "Accordion"   227   0.96  0.25   9.03
i "Accordion"   228   1.44  0.26   9.04
i "Accordion" 229.5   0.48  0.24   9.02
i "Accordion"   230   0.48  0.23   8.11
i "Accordion" 230.5   0.48  0.20   8.07
i "Accordion"   231    0.8  0.21   8.11
i "Accordion"   232   0.72  0.26   9.00
i "Accordion" 232.8   0.24  0.25   8.11
i "Accordion"   233   0.48  0.24   8.09
i "Accordion" 233.5   0.48  0.22   8.07
i "Accordion"   234   0.48  0.21   8.04
i "Accordion" 234.5   0.48  0.22   8.07
i "Accordion"   235   0.96  0.23   8.09
i "Accordion"   236   0.72  0.25   8.11
i "Accordion" 236.8   0.24  0.22   8.09
i "Accordion"   237   0.48  0.21   8.07
i "Accordion" 237.5   0.48  0.20   8.06
i "Accordion"   238   0.48  0.20   8.04
i "Accordion" 238.5   0.48  0.19   8.06
i "Accordion"   239    0.8  0.21   8.09
i "Accordion"   240   1.28  0.26   8.07
i "Accordion"   242   0.48  0.19   8.02
i "Accordion" 242.5   0.48  0.20   8.04
i "Accordion"   243   0.48  0.22   8.07
i "Accordion" 243.5   0.48  0.24   8.09
i "Accordion"   244   0.72  0.26   8.11
i "Accordion" 244.8   0.24  0.24   8.09
i "Accordion"   245   0.48  0.22   8.07
i "Accordion" 245.5   0.48  0.19   8.02
i "Accordion"   246    0.8  0.21   8.07

i "Strum"       216    0.4  0.39   7.11   8.04   8.07   9.02
i "Strum"     216.8    0.6  0.32   7.11   8.04   8.07   9.02
i "Strum"     217.5    0.4  0.35   7.11   8.04   8.07   9.02
i "Strum"     218.5    0.3  0.32   7.11   8.04   8.07   9.02
i "Strum"     219.3    0.6  0.32   7.11   8.04   8.07   9.02
i "Strum"       220    0.4  0.39   8.00   8.04   8.07   9.00
i "Strum"     220.8    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"     221.5    0.4  0.35   8.00   8.04   8.07   9.00
i "Strum"     222.5    0.3  0.32   8.00   8.04   8.07   9.00
i "Strum"     223.3    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"       224    0.4  0.39   7.09   8.03   8.06   8.09
i "Strum"     224.8    0.6  0.32   7.09   8.03   8.06   8.09
i "Strum"     225.5    0.4  0.35   7.09   8.03   8.06   8.09
i "Strum"     226.5    0.3  0.32   7.09   8.03   8.06   8.09
i "Strum"     227.3    0.6  0.32   7.09   8.03   8.06   8.09
i "Strum"       228    0.4  0.39   7.11   8.02   8.06   8.07
i "Strum"     228.8    0.6  0.32   7.11   8.02   8.06   8.07
i "Strum"     229.5    0.4  0.35   7.11   8.02   8.06   8.07
i "Strum"     230.5    0.3  0.32   7.11   8.02   8.06   8.07
i "Strum"     231.3    0.6  0.32   7.11   8.02   8.06   8.07
i "Strum"       232    0.4  0.39   8.00   8.04   8.07   9.00
i "Strum"     232.8    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"     233.5    0.4  0.35   8.00   8.04   8.07   9.00
i "Strum"     234.5    0.3  0.32   8.00   8.04   8.07   9.00
i "Strum"     235.3    0.6  0.32   8.00   8.04   8.07   9.00
i "Strum"       236    0.4  0.39   8.00   8.04   8.06   9.00
i "Strum"     236.8    0.6  0.32   8.00   8.04   8.06   9.00
i "Strum"     237.5    0.4  0.35   8.00   8.04   8.06   9.00
i "Strum"     238.5    0.3  0.32   8.00   8.04   8.06   9.00
i "Strum"     239.3    0.6  0.32   8.00   8.04   8.06   9.00
i "Strum"       240    0.4  0.39   7.09   7.11   8.04   8.11
i "Strum"     240.8    0.6  0.32   7.09   7.11   8.04   8.11
i "Strum"     241.5    0.4  0.35   7.09   7.11   8.04   8.11
i "Strum"     242.5    0.3  0.32   7.09   7.11   8.04   8.11
i "Strum"     243.3    0.6  0.32   7.09   7.11   8.04   8.11
i "Strum"       244    0.4  0.39   7.09   7.11   8.04   8.11
i "Strum"     244.8    0.6  0.32   7.09   7.11   8.04   8.11
i "Strum"     245.5    0.4  0.35   7.09   7.11   8.04   8.11
i "Strum"     246.5    0.3  0.32   7.09   7.11   8.04   8.11
i "Strum"     247.3    0.6  0.32   7.09   7.11   8.04   8.11

; ---- Night, bars 63 to 66: one light after the other ----

i "Bright"      248     16  0.50  0.12

i "Crash"       248      3  0.60

i "Kick"        248   0.25  0.55
i "Kick"        249   0.25  0.55
i "Kick"        250   0.25  0.55
i "Kick"        251   0.25  0.55
i "Kick"        252   0.25  0.55
i "Kick"        253   0.25  0.55
i "Kick"        254   0.25  0.55
i "Kick"        255   0.25  0.55

i "Cricket"     248   0.25  0.70
i "Cricket"   248.5   0.25  0.66
i "Cricket"   248.8   0.25  0.40
i "Cricket"     249   0.25  0.70
i "Cricket"   249.5   0.25  0.40
i "Cricket"   249.5    0.1  0.79
i "Cricket" 249.6667    0.1  0.64
i "Cricket"   249.8   0.25  0.40
i "Cricket" 249.8333    0.1  0.48
i "Cricket"     250   0.25  0.70
i "Cricket"   250.5   0.25  0.40
i "Cricket"   250.8   0.25  0.40
i "Cricket"     251    0.1  0.79
i "Cricket"     251   0.25  0.70
i "Cricket" 251.1667    0.1  0.64
i "Cricket" 251.3333    0.1  0.48
i "Cricket"   251.5   0.25  0.40
i "Cricket"   251.8   0.25  0.40
i "Cricket"     252   0.25  0.70
i "Cricket"   252.5   0.25  0.40
i "Cricket"   252.8   0.25  0.40
i "Cricket"     253   0.25  0.70
i "Cricket"   253.5   0.25  0.40
i "Cricket"   253.5    0.1  0.79
i "Cricket" 253.6667    0.1  0.64
i "Cricket"   253.8   0.25  0.40
i "Cricket" 253.8333    0.1  0.48
i "Cricket"     254   0.25  0.70
i "Cricket"   254.5   0.25  0.40
i "Cricket"   254.8   0.25  0.40
i "Cricket"     255    0.1  0.79
i "Cricket"     255   0.25  0.70
i "Cricket" 255.1667    0.1  0.64
i "Cricket" 255.3333    0.1  0.48
i "Cricket"   255.5   0.25  0.40
i "Cricket"   255.8   0.25  0.40
i "Cricket"   257.5    0.1  0.79
i "Cricket" 257.6667    0.1  0.64
i "Cricket" 257.8333    0.1  0.48
i "Cricket"     259    0.1  0.79
i "Cricket" 259.1667    0.1  0.64
i "Cricket" 259.3333    0.1  0.48
i "Cricket"   261.5    0.1  0.79
i "Cricket" 261.6667    0.1  0.64
i "Cricket" 261.8333    0.1  0.48
i "Cricket"     263    0.1  0.79
i "Cricket" 263.1667    0.1  0.64
i "Cricket" 263.3333    0.1  0.48

i "Bass"        248    3.6  0.50  6.00
i "Bass"        252    3.6  0.50  6.02
i "Bass"        256      7  0.50  5.07

i "Pad"         248      4  0.46  7.11  8.04  8.07  9.02
i "Pad"         252      4  0.46  8.00  8.04  8.07  9.00
i "Pad"         256      7  0.46  7.11  8.06  8.09  9.02

i "Keys"        248    3.7  0.50  7.11
i "Keys"        248    3.7  0.50  8.04
i "Keys"        248    3.7  0.50  8.07
i "Keys"        248    3.7  0.50  9.02
i "Keys"        248   0.72  0.60  9.04
i "Keys"      248.8   0.72  0.60  9.07
i "Keys"      249.5   0.96  0.60  9.11
i "Keys"      250.5   0.48  0.60  9.09
i "Keys"        251   0.96  0.60  9.07
i "Keys"        252    3.7  0.50  8.00
i "Keys"        252    3.7  0.50  8.04
i "Keys"        252    3.7  0.50  8.07
i "Keys"        252    3.7  0.50  9.00
i "Keys"        252   0.72  0.60  9.09
i "Keys"      252.8   0.24  0.60  9.07
i "Keys"        253   0.48  0.60  9.09
i "Keys"      253.5   0.48  0.60  9.11
i "Keys"        254   1.92  0.60 10.02
i "Keys"        256    3.7  0.50  7.11
i "Keys"        256    3.7  0.50  8.06
i "Keys"        256    3.7  0.50  8.09
i "Keys"        256    3.7  0.50  9.02
i "Keys"        256   0.48  0.60  9.02
i "Keys"      256.5   0.48  0.60  9.07
i "Keys"        257   2.88  0.60  9.11

i "Bell"        248   0.72  0.60  9.04
i "Bell"      248.8   0.72  0.60  9.07
i "Bell"      249.5   0.96  0.60  9.11
i "Bell"      250.5   0.48  0.60  9.09
i "Bell"        251   0.96  0.60  9.07
i "Bell"        252   0.72  0.60  9.09
i "Bell"      252.8   0.24  0.60  9.07
i "Bell"        253   0.48  0.60  9.09
i "Bell"      253.5   0.48  0.60  9.11
i "Bell"        254   1.92  0.60 10.02
i "Bell"        256   0.48  0.60  9.02
i "Bell"      256.5   0.48  0.60  9.07
i "Bell"        257   2.88  0.60  9.11
i "Bell"        260    1.2  0.50 10.02
i "Bell"      260.8    1.2  0.50 10.06
i "Bell"      261.5    1.2  0.50 10.11

e
</CsScore>
</CsoundSynthesizer>
