; Reeds: a boat in the fog, and two notes, a long pause, one note. C sharp minor, then E major, as wide as the lake.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Band.orc"
#include "../../../../../instruments/Travellers.orc"

; Stalks that touch each other: the higher the pitch, the thinner the stalk.
instr Whisper
  iFreq = cpspch(p5) * 4
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kBend expseg 1.25, 0.05, 1, 1, 0.8
  aLeft butterbp aNoise1, iFreq * kBend, iFreq * 0.35
  aRight butterbp aNoise2, iFreq * kBend * 1.12, iFreq * 0.35
  aShape transeg 0, 0.004, 0, 1, p3, -3, 0
  iSide = 0.5 + 0.42 * sin(p5 * 61)
  Send aLeft * aShape * p4 * 2 * sqrt(1 - iSide), aRight * aShape * p4 * 2 * sqrt(iSide), 0.15, 0.1, 0.35
endin

; A pipe of reed in a window, and the wind that plays on it.
instr Reed
  iFreq = cpspch(p5)
  aShape Shape 0.012, 0.5, 0.85, 0.22
  kDepth linseg 0, 0.25, 0, 0.5, 0.006, 1, 0.006
  kVibrato lfo kDepth, 4.7
  kFreq = iFreq * (1 + kVibrato)
  aTone oscili 0.8, kFreq
  aThird oscili 0.16, kFreq * 3
  aFifth oscili 0.05, kFreq * 5
  aBreath1 noise 1, 0
  aBreath2 noise 1, 0
  aBreath1 butterbp aBreath1, iFreq * 2, iFreq * 0.5
  aBreath2 butterbp aBreath2, iFreq * 2, iFreq * 0.5
  kChiff expseg 1, 0.05, 0.3, 1, 0.22
  aTone = aTone + aThird + aFifth
  Send (aTone + aBreath1 * kChiff * 0.6) * aShape * p4 * 0.3, (aTone + aBreath2 * kChiff * 0.6) * aShape * p4 * 0.3, 0.15, 0.3, 0.45
endin

; The last match: a scratch, then a small flame.
instr Match
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kFreq expseg 2600, 0.12, 6800, p3, 2400
  aLeft butterbp aNoise1, kFreq, kFreq * 0.6
  aRight butterbp aNoise2, kFreq * 0.94, kFreq * 0.6
  aShape transeg 0, 0.003, 0, 0.8, 0.09, 2, 1, 0.2, -3, 0.3, p3 - 0.3, -2, 0
  Send aLeft * aShape * p4, aRight * aShape * p4, 0, 0.05, 0.4
endin
</CsInstruments>
<CsScore>
t 0 132

i "Beat"          0      1
i "Kit"           0      1    11
i "Swell"         0      1   2.5
i "Master"        0    295  0.85    1.6

; ---- The post, bars 1 to 4: two knocks, a long pause, one knock ----

i "Bright"        0     16  0.20   0.35

i "Rim"           0   0.25  0.80
i "Rim"         0.5   0.25  0.80
i "Rim"           3   0.25  0.80
i "Rim"           8   0.25  0.85
i "Rim"         8.5   0.25  0.85
i "Rim"          11   0.25  0.85

i "Skin"          0   0.25  0.58   7.04
i "Skin"        0.5   0.25  0.58   7.04
i "Skin"          3   0.25  0.58   7.04
i "Skin"          8   0.25  0.61   7.04
i "Skin"        8.5   0.25  0.61   7.04
i "Skin"         11   0.25  0.61   7.04

i "Whisper"       0   0.34  0.15   9.11
i "Whisper"     0.5    0.2  0.07  10.01
i "Whisper"       1    0.2  0.12   9.09
i "Whisper"     1.5    0.2  0.10  10.04
i "Whisper"       2   0.34  0.17  10.08
i "Whisper"     2.5    0.2  0.09  10.05
i "Whisper"       3    0.2  0.14  10.06
i "Whisper"     3.5    0.2  0.11  10.03
i "Whisper"       4   0.34  0.19   9.11
i "Whisper"     4.5    0.2  0.10  10.01
i "Whisper"       5    0.2  0.21   9.09
i "Whisper"     5.5    0.2  0.12  10.04
i "Whisper"       6   0.34  0.20  10.08
i "Whisper"     6.5    0.2  0.10  10.05
i "Whisper"       7    0.2  0.17  10.06
i "Whisper"     7.5    0.2  0.13  10.03
i "Whisper"       8   0.34  0.23   9.11
i "Whisper"     8.5    0.2  0.12  10.01
i "Whisper"       9    0.2  0.18   9.09
i "Whisper"     9.5    0.2  0.14  10.04
i "Whisper"      10   0.34  0.24  10.08
i "Whisper"    10.5    0.2  0.12  10.05
i "Whisper"      11    0.2  0.20  10.06
i "Whisper"    11.5    0.2  0.15  10.03
i "Whisper"      12   0.34  0.26   9.11
i "Whisper"    12.5    0.2  0.14  10.01
i "Whisper"      13    0.2  0.28   9.09
i "Whisper"    13.5    0.2  0.17  10.04
i "Whisper"      14   0.34  0.28  10.08
i "Whisper"    14.5    0.2  0.14  10.05
i "Whisper"      15    0.2  0.23  10.06
i "Whisper"    15.5    0.2  0.17  10.03

i "Gut"           8    7.6  0.50   5.09

i "Pad"           0      4  0.30   8.04   8.08   8.11   9.03
i "Pad"           4      4  0.33   8.04   8.08   8.11   9.03
i "Pad"           8      4  0.36   8.01   8.04   8.08   8.11
i "Pad"          12      4  0.39   8.01   8.04   8.08   8.11

i "Reed"          4   0.48  0.42   9.08
i "Reed"        4.5    2.4  0.60  10.01
i "Reed"          7    0.8  0.46   9.11
i "Reed"         12   0.48  0.42   9.08
i "Reed"       12.5    2.4  0.60  10.04
i "Reed"         15    0.8  0.46  10.03

; ---- Fog, bars 5 to 12: one asks, and the lake answers ----

i "Bright"       16     32  0.30   0.45

i "Boom"         16      2  0.38

i "Kick"         16   0.25  0.59
i "Kick"       18.5   0.25  0.45
i "Kick"         20   0.25  0.59
i "Kick"       22.5   0.25  0.45
i "Kick"         24   0.25  0.59
i "Kick"       26.5   0.25  0.45
i "Kick"         28   0.25  0.59
i "Kick"       30.5   0.25  0.45
i "Kick"         32   0.25  0.59
i "Kick"       34.5   0.25  0.45
i "Kick"         36   0.25  0.59
i "Kick"       38.5   0.25  0.45
i "Kick"         40   0.25  0.59
i "Kick"       42.5   0.25  0.45
i "Kick"         44   0.25  0.59
i "Kick"       46.5   0.25  0.45

i "Rim"          34   0.25  0.45
i "Rim"          38   0.25  0.45
i "Rim"          42   0.25  0.45
i "Rim"          46   0.25  0.45

i "Whisper"      16   0.34  0.19   9.11
i "Whisper"    16.5    0.2  0.10  10.01
i "Whisper"      17    0.2  0.15   9.09
i "Whisper"    17.5    0.2  0.12  10.04
i "Whisper"      18   0.34  0.20  10.08
i "Whisper"    18.5    0.2  0.10  10.05
i "Whisper"      19    0.2  0.15  10.06
i "Whisper"    19.5    0.2  0.12  10.03
i "Whisper"      20   0.34  0.20   9.11
i "Whisper"    20.5    0.2  0.10  10.01
i "Whisper"      21    0.2  0.16   9.09
i "Whisper"    21.5    0.2  0.12  10.04
i "Whisper"      22   0.34  0.20  10.08
i "Whisper"    22.5    0.2  0.10  10.05
i "Whisper"      23    0.2  0.16  10.06
i "Whisper"    23.5    0.2  0.12  10.03
i "Whisper"      24   0.34  0.20   9.11
i "Whisper"    24.5    0.2  0.10  10.01
i "Whisper"      25    0.2  0.16   9.09
i "Whisper"    25.5    0.2  0.12  10.04
i "Whisper"      26   0.34  0.21  10.08
i "Whisper"    26.5    0.2  0.11  10.05
i "Whisper"      27    0.2  0.17  10.06
i "Whisper"    27.5    0.2  0.13  10.03
i "Whisper"      28   0.34  0.21   9.11
i "Whisper"    28.5    0.2  0.11  10.01
i "Whisper"      29    0.2  0.17   9.09
i "Whisper"    29.5    0.2  0.13  10.04
i "Whisper"      30   0.34  0.22  10.08
i "Whisper"    30.5    0.2  0.12  10.05
i "Whisper"      31    0.2  0.17  10.06
i "Whisper"    31.5    0.2  0.14  10.03
i "Whisper"      32   0.34  0.23   9.11
i "Whisper"    32.5    0.2  0.12  10.01
i "Whisper"      33    0.2  0.17   9.09
i "Whisper"    33.5    0.2  0.14  10.04
i "Whisper"      34   0.34  0.23  10.08
i "Whisper"    34.5    0.2  0.12  10.05
i "Whisper"      35    0.2  0.18  10.06
i "Whisper"    35.5    0.2  0.14  10.03
i "Whisper"      36   0.34  0.23   9.11
i "Whisper"    36.5    0.2  0.12  10.01
i "Whisper"      37    0.2  0.18   9.09
i "Whisper"    37.5    0.2  0.14  10.04
i "Whisper"      38   0.34  0.24  10.08
i "Whisper"    38.5    0.2  0.12  10.05
i "Whisper"      39    0.2  0.19  10.06
i "Whisper"    39.5    0.2  0.14  10.03
i "Whisper"      40   0.34  0.24   9.11
i "Whisper"    40.5    0.2  0.12  10.01
i "Whisper"      41    0.2  0.20   9.09
i "Whisper"    41.5    0.2  0.15  10.04
i "Whisper"      42   0.34  0.25  10.08
i "Whisper"    42.5    0.2  0.12  10.05
i "Whisper"      43    0.2  0.20  10.06
i "Whisper"    43.5    0.2  0.15  10.03
i "Whisper"      44   0.34  0.25   9.11
i "Whisper"    44.5    0.2  0.12  10.01
i "Whisper"      45    0.2  0.20   9.09
i "Whisper"    45.5    0.2  0.15  10.04
i "Whisper"      46   0.34  0.26  10.08
i "Whisper"    46.5    0.2  0.13  10.05
i "Whisper"      47    0.2  0.20  10.06
i "Whisper"    47.5    0.2  0.16  10.03

i "Gut"          16    3.6  0.54   6.01
i "Gut"          20    3.6  0.54   5.09
i "Gut"          24    3.6  0.54   6.04
i "Gut"          28    3.6  0.54   6.03
i "Gut"          32    3.6  0.54   6.01
i "Gut"          36    3.6  0.54   5.09
i "Gut"          40    3.6  0.54   6.06
i "Gut"          44    3.6  0.54   5.11

i "Pad"          16      4  0.32   8.04   8.08   8.11   9.03
i "Pad"          20      4  0.32   8.01   8.04   8.08   8.11
i "Pad"          24      4  0.32   8.03   8.06   8.08   8.11
i "Pad"          28      4  0.32   8.03   8.06   8.11      0
i "Pad"          32      4  0.32   8.04   8.08   8.11   9.03
i "Pad"          36      4  0.32   8.01   8.04   8.08   8.11
i "Pad"          40      4  0.32   8.01   8.04   8.09   9.08
i "Pad"          44      4  0.32   8.01   8.04   8.06   8.09

i "Keys"         16   0.48  0.48   8.01
i "Keys"       16.5   0.48  0.45   8.04
i "Keys"         17   0.96  0.48   8.08
i "Keys"         19   0.96  0.48   8.04
i "Keys"         24   0.48  0.48   7.11
i "Keys"       24.5   0.48  0.45   8.04
i "Keys"         25   0.96  0.48   8.08
i "Keys"         27   0.96  0.48   8.06
i "Keys"         32   0.48  0.48   8.01
i "Keys"       32.5   0.48  0.45   8.04
i "Keys"         33   0.72  0.48   8.08
i "Keys"      33.75   0.72  0.45   8.11
i "Keys"       34.5   0.48  0.45   8.08
i "Keys"         35   0.96  0.48   8.04
i "Keys"         40   0.48  0.48   7.09
i "Keys"       40.5   0.48  0.45   8.01
i "Keys"         41   0.72  0.48   8.04
i "Keys"      41.75   0.72  0.45   8.08
i "Keys"       42.5   0.48  0.45   8.04
i "Keys"         43   0.96  0.48   8.01

i "Pluck"        16   0.48  0.88   9.01
i "Pluck"      16.5   0.48  0.83   9.04
i "Pluck"        17   0.96  0.88   9.08
i "Pluck"        19   0.96  0.88   9.04
i "Pluck"        20   0.48  0.70  10.01
i "Pluck"      20.5   0.48  0.67   9.11
i "Pluck"        21   0.96  0.70   9.08
i "Pluck"        23   0.96  0.70   9.11
i "Pluck"        24   0.48  0.88   8.11
i "Pluck"      24.5   0.48  0.83   9.04
i "Pluck"        25   0.96  0.88   9.08
i "Pluck"        27   0.96  0.88   9.06
i "Pluck"        28   0.48  0.70   9.11
i "Pluck"      28.5   0.48  0.67   9.06
i "Pluck"        29   0.96  0.70   9.03
i "Pluck"        31   0.96  0.70   9.06
i "Pluck"        32   0.48  0.88   9.01
i "Pluck"      32.5   0.48  0.83   9.04
i "Pluck"        33   0.72  0.88   9.08
i "Pluck"     33.75   0.72  0.83   9.11
i "Pluck"      34.5   0.48  0.83   9.08
i "Pluck"        35   0.96  0.88   9.04
i "Pluck"        36   0.48  0.70  10.01
i "Pluck"      36.5   0.48  0.67   9.11
i "Pluck"        37   0.72  0.70   9.08
i "Pluck"     37.75   0.72  0.67   9.04
i "Pluck"      38.5   0.48  0.67   9.08
i "Pluck"        39   0.96  0.70   9.11
i "Pluck"        40   0.48  0.88   8.09
i "Pluck"      40.5   0.48  0.83   9.01
i "Pluck"        41   0.72  0.88   9.04
i "Pluck"     41.75   0.72  0.83   9.08
i "Pluck"      42.5   0.48  0.83   9.04
i "Pluck"        43   0.96  0.88   9.01
i "Pluck"        44   0.48  0.70   9.06
i "Pluck"      44.5   0.48  0.67   9.09
i "Pluck"        45   0.72  0.70  10.01
i "Pluck"     45.75   0.72  0.67  10.04
i "Pluck"      46.5   0.48  0.67  10.01
i "Pluck"        47   0.96  0.70   9.11

i "Bell"         20   0.48  0.34  10.01
i "Bell"       20.5   0.48  0.32   9.11
i "Bell"         21   0.96  0.34   9.08
i "Bell"         23   0.96  0.34   9.11
i "Bell"         28   0.48  0.34   9.11
i "Bell"       28.5   0.48  0.32   9.06
i "Bell"         29   0.96  0.34   9.03
i "Bell"         31   0.96  0.34   9.06
i "Bell"         36   0.48  0.34  10.01
i "Bell"       36.5   0.48  0.32   9.11
i "Bell"         37   0.72  0.34   9.08
i "Bell"      37.75   0.72  0.32   9.04
i "Bell"       38.5   0.48  0.32   9.08
i "Bell"         39   0.96  0.34   9.11
i "Bell"         44   0.48  0.34   9.06
i "Bell"       44.5   0.48  0.32   9.09
i "Bell"         45   0.72  0.34  10.01
i "Bell"      45.75   0.72  0.32  10.04
i "Bell"       46.5   0.48  0.32  10.01
i "Bell"         47   0.96  0.34   9.11

; ---- From stalk to stalk, bars 13 to 20: pulling the boat along by hand ----

i "Bright"       48     32  0.40   0.65

i "Kick"         48   0.25  0.76
i "Kick"      48.75   0.25  0.54
i "Kick"       50.5   0.25  0.67
i "Kick"         52   0.25  0.76
i "Kick"      52.75   0.25  0.54
i "Kick"       54.5   0.25  0.67
i "Kick"         56   0.25  0.76
i "Kick"      56.75   0.25  0.54
i "Kick"       58.5   0.25  0.67
i "Kick"         60   0.25  0.76
i "Kick"      60.75   0.25  0.54
i "Kick"       62.5   0.25  0.67
i "Kick"         64   0.25  0.76
i "Kick"      64.75   0.25  0.54
i "Kick"       66.5   0.25  0.67
i "Kick"         68   0.25  0.76
i "Kick"      68.75   0.25  0.54
i "Kick"       70.5   0.25  0.67
i "Kick"         72   0.25  0.76
i "Kick"      72.75   0.25  0.54
i "Kick"       74.5   0.25  0.67
i "Kick"         76   0.25  0.76
i "Kick"      76.75   0.25  0.54
i "Kick"       78.5   0.25  0.67

i "Skin"         49   0.25  0.59   7.07
i "Skin"         51   0.25  0.59   7.07
i "Skin"      51.75   0.25  0.42   7.07
i "Skin"         53   0.25  0.59   7.07
i "Skin"       54.5   0.25  0.42   7.07
i "Skin"         55   0.25  0.59   7.07
i "Skin"         57   0.25  0.59   7.07
i "Skin"         59   0.25  0.59   7.07
i "Skin"      59.75   0.25  0.42   7.07
i "Skin"         61   0.25  0.59   7.07
i "Skin"       62.5   0.25  0.42   7.07
i "Skin"         63   0.25  0.59   7.07
i "Skin"         65   0.25  0.59   7.07
i "Skin"         67   0.25  0.59   7.07
i "Skin"      67.75   0.25  0.42   7.07
i "Skin"         69   0.25  0.59   7.07
i "Skin"       70.5   0.25  0.42   7.07
i "Skin"         71   0.25  0.59   7.07
i "Skin"         73   0.25  0.59   7.07
i "Skin"         75   0.25  0.59   7.07
i "Skin"      75.75   0.25  0.42   7.07
i "Skin"         77   0.25  0.59   7.07
i "Skin"       78.5   0.25  0.42   7.07
i "Skin"       78.5   0.25  0.46   7.11
i "Skin"      78.75   0.25  0.46   7.11
i "Skin"         79   0.25  0.50   7.04
i "Skin"         79   0.25  0.59   7.07
i "Skin"      79.25   0.25  0.50   7.04
i "Skin"       79.5   0.25  0.61   7.04
i "Skin"      79.75   0.25  0.61   7.04

i "Whisper"      48   0.34  0.23   9.11
i "Whisper"   48.25    0.2  0.12  10.01
i "Whisper"    48.5    0.2  0.17   9.09
i "Whisper"   48.75    0.2  0.14  10.04
i "Whisper"      49   0.34  0.23  10.08
i "Whisper"   49.25    0.2  0.12  10.05
i "Whisper"    49.5    0.2  0.17  10.06
i "Whisper"   49.75    0.2  0.14  10.03
i "Whisper"      50   0.34  0.23   9.11
i "Whisper"   50.25    0.2  0.12  10.01
i "Whisper"    50.5    0.2  0.18   9.09
i "Whisper"   50.75    0.2  0.14  10.04
i "Whisper"      51   0.34  0.23  10.08
i "Whisper"   51.25    0.2  0.12  10.05
i "Whisper"    51.5    0.2  0.18  10.06
i "Whisper"   51.75    0.2  0.14  10.03
i "Whisper"      52   0.34  0.23   9.11
i "Whisper"   52.25    0.2  0.12  10.01
i "Whisper"    52.5    0.2  0.18   9.09
i "Whisper"   52.75    0.2  0.14  10.04
i "Whisper"      53   0.34  0.23  10.08
i "Whisper"   53.25    0.2  0.12  10.05
i "Whisper"    53.5    0.2  0.18  10.06
i "Whisper"   53.75    0.2  0.14  10.03
i "Whisper"      54   0.34  0.23   9.11
i "Whisper"   54.25    0.2  0.12  10.01
i "Whisper"    54.5    0.2  0.18   9.09
i "Whisper"   54.75    0.2  0.14  10.04
i "Whisper"      55   0.34  0.23  10.08
i "Whisper"   55.25    0.2  0.12  10.05
i "Whisper"    55.5    0.2  0.18  10.06
i "Whisper"   55.75    0.2  0.14  10.03
i "Whisper"      56   0.34  0.24   9.11
i "Whisper"   56.25    0.2  0.12  10.01
i "Whisper"    56.5    0.2  0.18   9.09
i "Whisper"   56.75    0.2  0.14  10.04
i "Whisper"      57   0.34  0.24  10.08
i "Whisper"   57.25    0.2  0.12  10.05
i "Whisper"    57.5    0.2  0.18  10.06
i "Whisper"   57.75    0.2  0.14  10.03
i "Whisper"      58   0.34  0.24   9.11
i "Whisper"   58.25    0.2  0.12  10.01
i "Whisper"    58.5    0.2  0.19   9.09
i "Whisper"   58.75    0.2  0.14  10.04
i "Whisper"      59   0.34  0.24  10.08
i "Whisper"   59.25    0.2  0.12  10.05
i "Whisper"    59.5    0.2  0.19  10.06
i "Whisper"   59.75    0.2  0.14  10.03
i "Whisper"      60   0.34  0.24   9.11
i "Whisper"   60.25    0.2  0.12  10.01
i "Whisper"    60.5    0.2  0.19   9.09
i "Whisper"   60.75    0.2  0.14  10.04
i "Whisper"      61   0.34  0.24  10.08
i "Whisper"   61.25    0.2  0.12  10.05
i "Whisper"    61.5    0.2  0.19  10.06
i "Whisper"   61.75    0.2  0.15  10.03
i "Whisper"      62   0.34  0.24   9.11
i "Whisper"   62.25    0.2  0.12  10.01
i "Whisper"    62.5    0.2  0.20   9.09
i "Whisper"   62.75    0.2  0.15  10.04
i "Whisper"      63   0.34  0.25  10.08
i "Whisper"   63.25    0.2  0.12  10.05
i "Whisper"    63.5    0.2  0.20  10.06
i "Whisper"   63.75    0.2  0.15  10.03
i "Whisper"      64   0.34  0.25   9.11
i "Whisper"   64.25    0.2  0.12  10.01
i "Whisper"    64.5    0.2  0.20   9.09
i "Whisper"   64.75    0.2  0.15  10.04
i "Whisper"      65   0.34  0.25  10.08
i "Whisper"   65.25    0.2  0.12  10.05
i "Whisper"    65.5    0.2  0.20  10.06
i "Whisper"   65.75    0.2  0.15  10.03
i "Whisper"      66   0.34  0.25   9.11
i "Whisper"   66.25    0.2  0.12  10.01
i "Whisper"    66.5    0.2  0.20   9.09
i "Whisper"   66.75    0.2  0.15  10.04
i "Whisper"      67   0.34  0.25  10.08
i "Whisper"   67.25    0.2  0.12  10.05
i "Whisper"    67.5    0.2  0.20  10.06
i "Whisper"   67.75    0.2  0.15  10.03
i "Whisper"      68   0.34  0.25   9.11
i "Whisper"   68.25    0.2  0.12  10.01
i "Whisper"    68.5    0.2  0.20   9.09
i "Whisper"   68.75    0.2  0.15  10.04
i "Whisper"      69   0.34  0.26  10.08
i "Whisper"   69.25    0.2  0.12  10.05
i "Whisper"    69.5    0.2  0.20  10.06
i "Whisper"   69.75    0.2  0.15  10.03
i "Whisper"      70   0.34  0.26   9.11
i "Whisper"   70.25    0.2  0.12  10.01
i "Whisper"    70.5    0.2  0.20   9.09
i "Whisper"   70.75    0.2  0.15  10.04
i "Whisper"      71   0.34  0.26  10.08
i "Whisper"   71.25    0.2  0.13  10.05
i "Whisper"    71.5    0.2  0.20  10.06
i "Whisper"   71.75    0.2  0.15  10.03
i "Whisper"      72   0.34  0.26   9.11
i "Whisper"   72.25    0.2  0.13  10.01
i "Whisper"    72.5    0.2  0.20   9.09
i "Whisper"   72.75    0.2  0.16  10.04
i "Whisper"      73   0.34  0.26  10.08
i "Whisper"   73.25    0.2  0.13  10.05
i "Whisper"    73.5    0.2  0.20  10.06
i "Whisper"   73.75    0.2  0.16  10.03
i "Whisper"      74   0.34  0.26   9.11
i "Whisper"   74.25    0.2  0.13  10.01
i "Whisper"    74.5    0.2  0.20   9.09
i "Whisper"   74.75    0.2  0.16  10.04
i "Whisper"      75   0.34  0.26  10.08
i "Whisper"   75.25    0.2  0.13  10.05
i "Whisper"    75.5    0.2  0.20  10.06
i "Whisper"   75.75    0.2  0.16  10.03
i "Whisper"      76   0.34  0.27   9.11
i "Whisper"   76.25    0.2  0.13  10.01
i "Whisper"    76.5    0.2  0.20   9.09
i "Whisper"   76.75    0.2  0.16  10.04
i "Whisper"      77   0.34  0.27  10.08
i "Whisper"   77.25    0.2  0.14  10.05
i "Whisper"    77.5    0.2  0.20  10.06
i "Whisper"   77.75    0.2  0.16  10.03
i "Whisper"      78   0.34  0.27   9.11
i "Whisper"   78.25    0.2  0.14  10.01
i "Whisper"    78.5    0.2  0.20   9.09
i "Whisper"   78.75    0.2  0.16  10.04
i "Whisper"      79   0.34  0.27  10.08
i "Whisper"   79.25    0.2  0.14  10.05
i "Whisper"    79.5    0.2  0.21  10.06
i "Whisper"   79.75    0.2  0.16  10.03

i "Gut"          48   0.65  0.68   6.01
i "Gut"       48.75    0.6  0.61   6.01
i "Gut"        49.5    0.9  0.61   6.08
i "Gut"        50.5    0.4  0.61   6.01
i "Gut"          51    0.4  0.61   7.01
i "Gut"        51.5    0.4  0.61   6.08
i "Gut"          52   0.65  0.68   5.09
i "Gut"       52.75    0.6  0.61   5.09
i "Gut"        53.5    0.9  0.61   6.04
i "Gut"        54.5    0.4  0.61   5.09
i "Gut"          55    0.4  0.61   6.09
i "Gut"        55.5    0.4  0.61   6.04
i "Gut"          56   0.65  0.68   6.04
i "Gut"       56.75    0.6  0.61   6.04
i "Gut"        57.5    0.9  0.61   6.11
i "Gut"        58.5    0.4  0.61   6.04
i "Gut"          59    0.4  0.61   7.04
i "Gut"        59.5    0.4  0.61   6.11
i "Gut"          60   0.65  0.68   6.03
i "Gut"       60.75    0.6  0.61   6.03
i "Gut"        61.5    0.9  0.61   7.03
i "Gut"        62.5    0.4  0.61   6.03
i "Gut"          63    0.4  0.61   7.03
i "Gut"        63.5    0.4  0.61   6.02
i "Gut"          64   0.65  0.68   6.01
i "Gut"       64.75    0.6  0.61   6.01
i "Gut"        65.5    0.9  0.61   6.08
i "Gut"        66.5    0.4  0.61   6.01
i "Gut"          67    0.4  0.61   7.01
i "Gut"        67.5    0.4  0.61   6.08
i "Gut"          68   0.65  0.68   5.09
i "Gut"       68.75    0.6  0.61   5.09
i "Gut"        69.5    0.9  0.61   6.04
i "Gut"        70.5    0.4  0.61   5.09
i "Gut"          71    0.4  0.61   6.09
i "Gut"        71.5    0.4  0.61   6.04
i "Gut"          72   0.65  0.68   6.06
i "Gut"       72.75    0.6  0.61   6.06
i "Gut"        73.5    0.9  0.61   7.01
i "Gut"        74.5    0.4  0.61   6.06
i "Gut"          75    0.4  0.61   7.06
i "Gut"        75.5    0.4  0.61   7.01
i "Gut"          76   0.65  0.68   5.11
i "Gut"       76.75    0.6  0.61   5.11
i "Gut"        77.5    0.9  0.61   6.06
i "Gut"        78.5    0.4  0.61   5.11
i "Gut"          79    0.4  0.61   6.11
i "Gut"        79.5    0.4  0.61   6.00

i "Pad"          48      4  0.34   8.04   8.08   8.11   9.03
i "Pad"          52      4  0.34   8.01   8.04   8.08   8.11
i "Pad"          56      4  0.34   8.03   8.06   8.08   8.11
i "Pad"          60      4  0.34   8.03   8.06   8.11      0
i "Pad"          64      4  0.34   8.04   8.08   8.11   9.03
i "Pad"          68      4  0.34   8.01   8.04   8.08   8.11
i "Pad"          72      4  0.34   8.01   8.04   8.09   9.08
i "Pad"          76      4  0.34   8.01   8.04   8.06   8.09

i "Keys"         48   0.48  0.62   7.08
i "Keys"       48.5   0.96  0.62   7.11
i "Keys"       49.5   0.48  0.62   7.11
i "Keys"         50   0.96  0.62   8.03
i "Keys"         51   0.48  0.62   8.03
i "Keys"       51.5   0.48  0.62   8.04
i "Keys"         52   0.48  0.62   8.04
i "Keys"       52.5   0.96  0.62   8.01
i "Keys"       53.5   0.48  0.62   8.01
i "Keys"         54   0.96  0.62   7.11
i "Keys"         55   0.96  0.62   7.11
i "Keys"         56   0.48  0.62   7.08
i "Keys"       56.5   0.96  0.62   7.11
i "Keys"       57.5   0.48  0.62   7.11
i "Keys"         58   0.96  0.62   8.03
i "Keys"         59   0.48  0.62   8.03
i "Keys"       59.5   0.48  0.62   8.06
i "Keys"         60   0.48  0.62   8.11
i "Keys"       60.5   0.96  0.62   8.06
i "Keys"       61.5   0.48  0.62   8.06
i "Keys"         62   0.96  0.62   8.03
i "Keys"         63   0.96  0.62   8.03
i "Keys"         64   0.48  0.62   7.11
i "Keys"       64.5   0.96  0.62   8.03
i "Keys"       65.5   0.48  0.62   8.03
i "Keys"         66   0.96  0.62   8.04
i "Keys"         67   0.48  0.62   8.04
i "Keys"       67.5   0.48  0.62   8.08
i "Keys"         68   0.48  0.62   8.08
i "Keys"       68.5   0.96  0.62   8.04
i "Keys"       69.5   0.48  0.62   8.04
i "Keys"         70   0.96  0.62   8.01
i "Keys"         71   0.96  0.62   8.01
i "Keys"         72   0.48  0.62   8.01
i "Keys"       72.5   0.96  0.62   8.04
i "Keys"       73.5   0.48  0.62   8.04
i "Keys"         74   0.96  0.62   8.08
i "Keys"         75   0.48  0.62   8.08
i "Keys"       75.5   0.48  0.62   8.09
i "Keys"         76   0.48  0.62   8.09
i "Keys"       76.5   0.48  0.62   8.06
i "Keys"         77   0.48  0.62   8.09
i "Keys"       77.5   0.96  0.62   9.01
i "Keys"       78.5   0.48  0.62   9.01
i "Keys"         79   0.96  0.62   9.04

i "Pluck"        64    0.3  0.46   8.11
i "Pluck"      64.5    0.3  0.46   9.03
i "Pluck"      65.5    0.3  0.46   9.03
i "Pluck"        66    0.3  0.46   9.04
i "Pluck"        67    0.3  0.46   9.04
i "Pluck"      67.5    0.3  0.46   9.08
i "Pluck"        68    0.3  0.46   9.08
i "Pluck"      68.5    0.3  0.46   9.04
i "Pluck"      69.5    0.3  0.46   9.04
i "Pluck"        70    0.3  0.46   9.01
i "Pluck"        71    0.3  0.46   9.01
i "Pluck"        72    0.3  0.46   9.01
i "Pluck"      72.5    0.3  0.46   9.04
i "Pluck"      73.5    0.3  0.46   9.04
i "Pluck"        74    0.3  0.46   9.08
i "Pluck"        75    0.3  0.46   9.08
i "Pluck"      75.5    0.3  0.46   9.09
i "Pluck"        76    0.3  0.46   9.09
i "Pluck"      76.5    0.3  0.46   9.06
i "Pluck"        77    0.3  0.46   9.09
i "Pluck"      77.5    0.3  0.46  10.01
i "Pluck"      78.5    0.3  0.46  10.01
i "Pluck"        79    0.3  0.46  10.04

i "Reed"         48   0.47  0.62   8.08
i "Reed"       48.5   0.94  0.62   8.11
i "Reed"       49.5   0.47  0.62   8.11
i "Reed"         50   0.94  0.62   9.03
i "Reed"         51   0.47  0.62   9.03
i "Reed"       51.5   0.47  0.62   9.04
i "Reed"         52   0.47  0.64   9.04
i "Reed"       52.5   0.94  0.64   9.01
i "Reed"       53.5   0.47  0.64   9.01
i "Reed"         54   0.94  0.64   8.11
i "Reed"         55   0.94  0.64   8.11
i "Reed"         56   0.47  0.66   8.08
i "Reed"       56.5   0.94  0.66   8.11
i "Reed"       57.5   0.47  0.66   8.11
i "Reed"         58   0.94  0.66   9.03
i "Reed"         59   0.47  0.66   9.03
i "Reed"       59.5   0.47  0.66   9.06
i "Reed"         60   0.47  0.68   9.11
i "Reed"       60.5   0.94  0.68   9.06
i "Reed"       61.5   0.47  0.68   9.06
i "Reed"         62   0.94  0.68   9.03
i "Reed"         63   0.94  0.68   9.03
i "Reed"         64   0.47  0.70   8.11
i "Reed"       64.5   0.94  0.70   9.03
i "Reed"       65.5   0.47  0.70   9.03
i "Reed"         66   0.94  0.70   9.04
i "Reed"         67   0.47  0.70   9.04
i "Reed"       67.5   0.47  0.70   9.08
i "Reed"         68   0.47  0.72   9.08
i "Reed"       68.5   0.94  0.72   9.04
i "Reed"       69.5   0.47  0.72   9.04
i "Reed"         70   0.94  0.72   9.01
i "Reed"         71   0.94  0.72   9.01
i "Reed"         72   0.47  0.74   9.01
i "Reed"       72.5   0.94  0.74   9.04
i "Reed"       73.5   0.47  0.74   9.04
i "Reed"         74   0.94  0.74   9.08
i "Reed"         75   0.47  0.74   9.08
i "Reed"       75.5   0.47  0.74   9.09
i "Reed"         76   0.47  0.76   9.09
i "Reed"       76.5   0.47  0.76   9.06
i "Reed"         77   0.47  0.76   9.09
i "Reed"       77.5   0.94  0.76  10.01
i "Reed"       78.5   0.47  0.76  10.01
i "Reed"         79   0.94  0.76  10.04

; ---- The last match, bars 21 to 24: hold your hand round it ----

i "Bright"       80     16  0.50   0.75

i "Riser"        84      8  0.55

i "Match"        94    2.2  0.87

i "Kick"         80   0.25  0.64
i "Kick"         81   0.25  0.65
i "Kick"         82   0.25  0.67
i "Kick"         83   0.25  0.68
i "Kick"         84   0.25  0.70
i "Kick"         85   0.25  0.71
i "Kick"         86   0.25  0.73
i "Kick"         87   0.25  0.74
i "Kick"         88   0.25  0.75
i "Kick"         89   0.25  0.76
i "Kick"         90   0.25  0.78
i "Kick"         91   0.25  0.79
i "Kick"         92   0.25  0.83

i "Snare"        82   0.25  0.61
i "Snare"        86   0.25  0.61
i "Snare"        90   0.25  0.61
i "Snare"        91   0.25  0.33
i "Snare"     91.25   0.25  0.47
i "Snare"      91.5   0.25  0.47
i "Snare"     91.75   0.25  0.58

i "Whisper"      80   0.34  0.23   9.11
i "Whisper"   80.25    0.2  0.12  10.01
i "Whisper"    80.5    0.2  0.18   9.09
i "Whisper"   80.75    0.2  0.14  10.04
i "Whisper"      81   0.34  0.24  10.08
i "Whisper"   81.25    0.2  0.12  10.05
i "Whisper"    81.5    0.2  0.20  10.06
i "Whisper"   81.75    0.2  0.15  10.03
i "Whisper"      82   0.34  0.26   9.11
i "Whisper"   82.25    0.2  0.13  10.01
i "Whisper"    82.5    0.2  0.20   9.09
i "Whisper"   82.75    0.2  0.15  10.04
i "Whisper"      83   0.34  0.26  10.08
i "Whisper"   83.25    0.2  0.14  10.05
i "Whisper"    83.5    0.2  0.21  10.06
i "Whisper"   83.75    0.2  0.17  10.03
i "Whisper"      84   0.34  0.28   9.11
i "Whisper"   84.25    0.2  0.14  10.01
i "Whisper"    84.5    0.2  0.22   9.09
i "Whisper"   84.75    0.2  0.17  10.04
i "Whisper"      85   0.34  0.28  10.08
i "Whisper"   85.25    0.2  0.14  10.05
i "Whisper"    85.5    0.2  0.23  10.06
i "Whisper"   85.75    0.2  0.18  10.03
i "Whisper"      86   0.34  0.30   9.11
i "Whisper"   86.25    0.2  0.15  10.01
i "Whisper"    86.5    0.2  0.24   9.09
i "Whisper"   86.75    0.2  0.18  10.04
i "Whisper"      87   0.34  0.32  10.08
i "Whisper"   87.25    0.2  0.15  10.05
i "Whisper"    87.5    0.2  0.25  10.06
i "Whisper"   87.75    0.2  0.20  10.03
i "Whisper"      88   0.34  0.32   9.11
i "Whisper"   88.25    0.2  0.16  10.01
i "Whisper"    88.5    0.2  0.26   9.09
i "Whisper"   88.75    0.2  0.20  10.04
i "Whisper"      89   0.34  0.33  10.08
i "Whisper"   89.25    0.2  0.17  10.05
i "Whisper"    89.5    0.2  0.27  10.06
i "Whisper"   89.75    0.2  0.20  10.03
i "Whisper"      90   0.34  0.34   9.11
i "Whisper"   90.25    0.2  0.17  10.01
i "Whisper"    90.5    0.2  0.27   9.09
i "Whisper"   90.75    0.2  0.21  10.04
i "Whisper"      91   0.34  0.35  10.08
i "Whisper"   91.25    0.2  0.18  10.05
i "Whisper"    91.5    0.2  0.28  10.06
i "Whisper"   91.75    0.2  0.22  10.03

i "Gut"          80   0.65  0.74   6.06
i "Gut"       80.75    0.6  0.66   6.06
i "Gut"        81.5    0.9  0.66   7.01
i "Gut"        82.5    0.4  0.66   6.06
i "Gut"          83    0.4  0.66   7.06
i "Gut"        83.5    0.4  0.66   7.01
i "Gut"          84   0.65  0.74   6.08
i "Gut"       84.75    0.6  0.66   6.08
i "Gut"        85.5    0.9  0.66   7.03
i "Gut"        86.5    0.4  0.66   6.08
i "Gut"          87    0.4  0.66   7.08
i "Gut"        87.5    0.4  0.66   6.03
i "Gut"          88   0.65  0.74   5.09
i "Gut"       88.75    0.6  0.66   5.09
i "Gut"        89.5    0.9  0.66   6.04
i "Gut"        90.5    0.4  0.66   5.09
i "Gut"          91    0.4  0.66   6.09
i "Gut"        91.5    0.4  0.66   6.05
i "Gut"          92    1.4  0.72   5.11

i "Pad"          80      4  0.37   8.01   8.04   8.09   9.08
i "Pad"          84      4  0.40   8.03   8.06   8.08   8.11
i "Pad"          88      4  0.44   8.01   8.04   8.08   8.11
i "Pad"          92      2  0.46   8.01   8.04   8.06   8.09

i "Keys"         80   0.48  0.49   8.09
i "Keys"       80.5   0.96  0.46   9.01
i "Keys"       81.5   0.48  0.46   8.09
i "Keys"         82   0.96  0.49   8.04
i "Keys"         83   0.96  0.49   8.08
i "Keys"         84   0.48  0.49   8.11
i "Keys"       84.5   0.96  0.46   9.03
i "Keys"       85.5   0.48  0.46   8.11
i "Keys"         86   0.96  0.49   8.06
i "Keys"         87   0.96  0.49   8.08
i "Keys"         88   0.48  0.49   9.01
i "Keys"       88.5   0.96  0.46   9.04
i "Keys"       89.5   0.48  0.46   9.01
i "Keys"         90   0.48  0.49   8.08
i "Keys"       90.5   0.48  0.46   8.11
i "Keys"         91   0.48  0.49   9.01
i "Keys"       91.5   0.48  0.46   9.04
i "Keys"         92   1.44  0.49   9.06

i "Pluck"        80    0.2  0.29   8.04
i "Pluck"        80   0.48  0.87   9.09
i "Pluck"     80.25    0.2  0.19   8.09
i "Pluck"      80.5    0.2  0.19   9.04
i "Pluck"      80.5   0.96  0.83  10.01
i "Pluck"     80.75    0.2  0.29   8.08
i "Pluck"        81    0.2  0.19   9.01
i "Pluck"     81.25    0.2  0.19   9.08
i "Pluck"      81.5    0.2  0.29   8.09
i "Pluck"      81.5   0.48  0.83   9.09
i "Pluck"     81.75    0.2  0.19   9.04
i "Pluck"        82    0.2  0.19   8.04
i "Pluck"        82   0.96  0.87   9.04
i "Pluck"     82.25    0.2  0.29   8.09
i "Pluck"      82.5    0.2  0.19   9.04
i "Pluck"     82.75    0.2  0.19   8.08
i "Pluck"        83    0.2  0.29   9.01
i "Pluck"        83   0.96  0.87   9.08
i "Pluck"     83.25    0.2  0.19   9.08
i "Pluck"      83.5    0.2  0.19   8.09
i "Pluck"     83.75    0.2  0.29   9.04
i "Pluck"        84    0.2  0.29   8.03
i "Pluck"        84   0.48  0.87   9.11
i "Pluck"     84.25    0.2  0.19   8.08
i "Pluck"      84.5    0.2  0.19   9.03
i "Pluck"      84.5   0.96  0.83  10.03
i "Pluck"     84.75    0.2  0.29   8.06
i "Pluck"        85    0.2  0.19   8.11
i "Pluck"     85.25    0.2  0.19   9.06
i "Pluck"      85.5    0.2  0.29   8.08
i "Pluck"      85.5   0.48  0.83   9.11
i "Pluck"     85.75    0.2  0.19   9.03
i "Pluck"        86    0.2  0.19   8.03
i "Pluck"        86   0.96  0.87   9.06
i "Pluck"     86.25    0.2  0.29   8.08
i "Pluck"      86.5    0.2  0.19   9.03
i "Pluck"     86.75    0.2  0.19   8.06
i "Pluck"        87    0.2  0.29   8.11
i "Pluck"        87   0.96  0.87   9.08
i "Pluck"     87.25    0.2  0.19   9.06
i "Pluck"      87.5    0.2  0.19   8.08
i "Pluck"     87.75    0.2  0.29   9.03
i "Pluck"        88    0.2  0.29   8.04
i "Pluck"        88   0.48  0.87  10.01
i "Pluck"     88.25    0.2  0.19   8.11
i "Pluck"      88.5    0.2  0.19   9.04
i "Pluck"      88.5   0.96  0.83  10.04
i "Pluck"     88.75    0.2  0.29   8.08
i "Pluck"        89    0.2  0.19   9.01
i "Pluck"     89.25    0.2  0.19   9.08
i "Pluck"      89.5    0.2  0.29   8.11
i "Pluck"      89.5   0.48  0.83  10.01
i "Pluck"     89.75    0.2  0.19   9.04
i "Pluck"        90    0.2  0.19   8.04
i "Pluck"        90   0.48  0.87   9.08
i "Pluck"     90.25    0.2  0.29   8.11
i "Pluck"      90.5    0.2  0.19   9.04
i "Pluck"      90.5   0.48  0.83   9.11
i "Pluck"     90.75    0.2  0.19   8.08
i "Pluck"        91    0.2  0.29   9.01
i "Pluck"        91   0.48  0.87  10.01
i "Pluck"     91.25    0.2  0.19   9.08
i "Pluck"      91.5    0.2  0.19   8.11
i "Pluck"      91.5   0.48  0.83  10.04
i "Pluck"     91.75    0.2  0.29   9.04
i "Pluck"        92   1.44  0.87  10.06

; ---- Stars, bars 25 to 32: the fog opens, and the lake is full of them ----

i "Bright"       96     32  0.70   0.80
i "Level"        96     64  2.50  "Bow"
i "Level"        96     64  2.50  "Pluck"
i "Level"        96     64  0.80  "Reed"

i "Boom"         96      2  0.45

i "Crash"        96      1  0.38
i "Crash"       112      1  0.25

i "Kick"         96   0.25  0.85
i "Kick"       96.5   0.25  0.72
i "Kick"         99   0.25  0.72
i "Kick"        100   0.25  0.85
i "Kick"      100.5   0.25  0.72
i "Kick"      102.5   0.25  0.51
i "Kick"        103   0.25  0.72
i "Kick"        104   0.25  0.85
i "Kick"      104.5   0.25  0.72
i "Kick"        107   0.25  0.72
i "Kick"        108   0.25  0.85
i "Kick"      108.5   0.25  0.72
i "Kick"      110.5   0.25  0.51
i "Kick"        111   0.25  0.72
i "Kick"        112   0.25  0.85
i "Kick"      112.5   0.25  0.72
i "Kick"        115   0.25  0.72
i "Kick"        116   0.25  0.85
i "Kick"      116.5   0.25  0.72
i "Kick"      118.5   0.25  0.51
i "Kick"        119   0.25  0.72
i "Kick"        120   0.25  0.85
i "Kick"      120.5   0.25  0.72
i "Kick"        123   0.25  0.72
i "Kick"        124   0.25  0.85
i "Kick"      124.5   0.25  0.72
i "Kick"      126.5   0.25  0.51
i "Kick"        127   0.25  0.72

i "Snare"     127.5   0.25  0.38
i "Snare"    127.75   0.25  0.38

i "Skin"       97.5   0.25  0.43   7.07
i "Skin"         98   0.25  1.03   8.00
i "Skin"      98.25   0.25  0.43   7.07
i "Skin"      101.5   0.25  0.43   7.07
i "Skin"        102   0.25  1.03   8.00
i "Skin"     102.25   0.25  0.43   7.07
i "Skin"      105.5   0.25  0.43   7.07
i "Skin"        106   0.25  1.03   8.00
i "Skin"     106.25   0.25  0.43   7.07
i "Skin"      109.5   0.25  0.43   7.07
i "Skin"        110   0.25  1.03   8.00
i "Skin"     110.25   0.25  0.43   7.07
i "Skin"      113.5   0.25  0.43   7.07
i "Skin"        114   0.25  1.03   8.00
i "Skin"     114.25   0.25  0.43   7.07
i "Skin"      117.5   0.25  0.43   7.07
i "Skin"        118   0.25  1.03   8.00
i "Skin"     118.25   0.25  0.43   7.07
i "Skin"      121.5   0.25  0.43   7.07
i "Skin"        122   0.25  1.03   8.00
i "Skin"     122.25   0.25  0.43   7.07
i "Skin"      125.5   0.25  0.43   7.07
i "Skin"        126   0.25  1.03   8.00
i "Skin"     126.25   0.25  0.43   7.07
i "Skin"      126.5   0.25  0.54   8.02
i "Skin"     126.75   0.25  0.59   8.02
i "Skin"        127   0.25  0.68   7.11
i "Skin"     127.25   0.25  0.72   7.08
i "Skin"      127.5   0.25  0.81   7.06
i "Skin"     127.75   0.25  0.90   7.04

i "Whisper"      96   0.34  0.74   9.11
i "Whisper"   96.25    0.2  0.37  10.01
i "Whisper"    96.5    0.2  0.58   9.09
i "Whisper"   96.75    0.2  0.44  10.04
i "Whisper"      97   0.34  1.00  10.08
i "Whisper"   97.25    0.2  0.37  10.05
i "Whisper"    97.5    0.2  0.58  10.06
i "Whisper"   97.75    0.2  0.44  10.03
i "Whisper"      98   0.34  0.74   9.11
i "Whisper"   98.25    0.2  0.37  10.01
i "Whisper"    98.5    0.2  0.58   9.09
i "Whisper"   98.75    0.2  0.44  10.04
i "Whisper"      99   0.34  0.74  10.08
i "Whisper"   99.25    0.2  0.37  10.05
i "Whisper"    99.5    0.2  0.58  10.06
i "Whisper"   99.75    0.2  0.44  10.03
i "Whisper"     100   0.34  0.74   9.11
i "Whisper"  100.25    0.2  0.37  10.01
i "Whisper"   100.5    0.2  0.58   9.09
i "Whisper"  100.75    0.2  0.44  10.04
i "Whisper"     101   0.34  0.74  10.08
i "Whisper"  101.25    0.2  0.37  10.05
i "Whisper"   101.5    0.2  0.58  10.06
i "Whisper"  101.75    0.2  0.44  10.03
i "Whisper"     102   0.34  0.74   9.11
i "Whisper"  102.25    0.2  0.37  10.01
i "Whisper"   102.5    0.2  0.58   9.09
i "Whisper"  102.75    0.2  0.44  10.04
i "Whisper"     103   0.34  0.74  10.08
i "Whisper"  103.25    0.2  0.37  10.05
i "Whisper"   103.5    0.2  0.58  10.06
i "Whisper"  103.75    0.2  0.44  10.03
i "Whisper"     104   0.34  0.74   9.11
i "Whisper"  104.25    0.2  0.37  10.01
i "Whisper"   104.5    0.2  0.58   9.09
i "Whisper"  104.75    0.2  0.44  10.04
i "Whisper"     105   0.34  0.74  10.08
i "Whisper"  105.25    0.2  0.37  10.05
i "Whisper"   105.5    0.2  0.58  10.06
i "Whisper"  105.75    0.2  0.44  10.03
i "Whisper"     106   0.34  0.74   9.11
i "Whisper"  106.25    0.2  0.37  10.01
i "Whisper"   106.5    0.2  0.58   9.09
i "Whisper"  106.75    0.2  0.44  10.04
i "Whisper"     107   0.34  0.74  10.08
i "Whisper"  107.25    0.2  0.37  10.05
i "Whisper"   107.5    0.2  0.58  10.06
i "Whisper"  107.75    0.2  0.44  10.03
i "Whisper"     108   0.34  0.74   9.11
i "Whisper"  108.25    0.2  0.37  10.01
i "Whisper"   108.5    0.2  0.58   9.09
i "Whisper"  108.75    0.2  0.44  10.04
i "Whisper"     109   0.34  0.74  10.08
i "Whisper"  109.25    0.2  0.37  10.05
i "Whisper"   109.5    0.2  0.58  10.06
i "Whisper"  109.75    0.2  0.44  10.03
i "Whisper"     110   0.34  0.74   9.11
i "Whisper"  110.25    0.2  0.37  10.01
i "Whisper"   110.5    0.2  0.58   9.09
i "Whisper"  110.75    0.2  0.44  10.04
i "Whisper"     111   0.34  0.74  10.08
i "Whisper"  111.25    0.2  0.37  10.05
i "Whisper"   111.5    0.2  0.58  10.06
i "Whisper"  111.75    0.2  0.44  10.03
i "Whisper"     112   0.34  0.74   9.11
i "Whisper"  112.25    0.2  0.37  10.01
i "Whisper"   112.5    0.2  0.58   9.09
i "Whisper"  112.75    0.2  0.44  10.04
i "Whisper"     113   0.34  0.74  10.08
i "Whisper"  113.25    0.2  0.37  10.05
i "Whisper"   113.5    0.2  0.58  10.06
i "Whisper"  113.75    0.2  0.44  10.03
i "Whisper"     114   0.34  0.74   9.11
i "Whisper"  114.25    0.2  0.37  10.01
i "Whisper"   114.5    0.2  0.58   9.09
i "Whisper"  114.75    0.2  0.44  10.04
i "Whisper"     115   0.34  0.74  10.08
i "Whisper"  115.25    0.2  0.37  10.05
i "Whisper"   115.5    0.2  0.58  10.06
i "Whisper"  115.75    0.2  0.44  10.03
i "Whisper"     116   0.34  0.74   9.11
i "Whisper"  116.25    0.2  0.37  10.01
i "Whisper"   116.5    0.2  0.58   9.09
i "Whisper"  116.75    0.2  0.44  10.04
i "Whisper"     117   0.34  0.74  10.08
i "Whisper"  117.25    0.2  0.37  10.05
i "Whisper"   117.5    0.2  0.58  10.06
i "Whisper"  117.75    0.2  0.44  10.03
i "Whisper"     118   0.34  0.74   9.11
i "Whisper"  118.25    0.2  0.37  10.01
i "Whisper"   118.5    0.2  0.58   9.09
i "Whisper"  118.75    0.2  0.44  10.04
i "Whisper"     119   0.34  0.74  10.08
i "Whisper"  119.25    0.2  0.37  10.05
i "Whisper"   119.5    0.2  0.58  10.06
i "Whisper"  119.75    0.2  0.44  10.03
i "Whisper"     120   0.34  0.74   9.11
i "Whisper"  120.25    0.2  0.37  10.01
i "Whisper"   120.5    0.2  0.58   9.09
i "Whisper"  120.75    0.2  0.44  10.04
i "Whisper"     121   0.34  0.74  10.08
i "Whisper"  121.25    0.2  0.37  10.05
i "Whisper"   121.5    0.2  0.58  10.06
i "Whisper"  121.75    0.2  0.44  10.03
i "Whisper"     122   0.34  0.74   9.11
i "Whisper"  122.25    0.2  0.37  10.01
i "Whisper"   122.5    0.2  0.58   9.09
i "Whisper"  122.75    0.2  0.44  10.04
i "Whisper"     123   0.34  0.74  10.08
i "Whisper"  123.25    0.2  0.37  10.05
i "Whisper"   123.5    0.2  0.58  10.06
i "Whisper"  123.75    0.2  0.44  10.03
i "Whisper"     124   0.34  0.74   9.11
i "Whisper"  124.25    0.2  0.37  10.01
i "Whisper"   124.5    0.2  0.58   9.09
i "Whisper"  124.75    0.2  0.44  10.04
i "Whisper"     125   0.34  0.74  10.08
i "Whisper"  125.25    0.2  0.37  10.05
i "Whisper"   125.5    0.2  0.58  10.06
i "Whisper"  125.75    0.2  0.44  10.03
i "Whisper"     126   0.34  0.74   9.11
i "Whisper"  126.25    0.2  0.37  10.01
i "Whisper"   126.5    0.2  0.58   9.09
i "Whisper"  126.75    0.2  0.44  10.04
i "Whisper"     127   0.34  0.74  10.08
i "Whisper"  127.25    0.2  0.37  10.05
i "Whisper"   127.5    0.2  0.58  10.06
i "Whisper"  127.75    0.2  0.44  10.03

i "Gut"          96    1.4  0.87   6.04
i "Gut"        97.5    0.4  0.78   6.04
i "Gut"          98    0.4  0.78   7.04
i "Gut"        98.5      1  0.78   6.04
i "Gut"        99.5    0.4  0.78   6.11
i "Gut"         100    1.4  0.87   6.04
i "Gut"       101.5    0.4  0.78   6.04
i "Gut"         102    0.4  0.78   7.04
i "Gut"       102.5      1  0.78   6.04
i "Gut"       103.5    0.4  0.78   6.10
i "Gut"         104    1.4  0.87   6.01
i "Gut"       105.5    0.4  0.78   6.01
i "Gut"         106    0.4  0.78   7.01
i "Gut"       106.5      1  0.78   6.01
i "Gut"       107.5    0.4  0.78   6.08
i "Gut"         108    1.4  0.87   5.09
i "Gut"       109.5    0.4  0.78   5.09
i "Gut"         110    0.4  0.78   6.09
i "Gut"       110.5      1  0.78   5.09
i "Gut"       111.5    0.4  0.78   6.07
i "Gut"         112    1.4  0.87   6.08
i "Gut"       113.5    0.4  0.78   6.08
i "Gut"         114    0.4  0.78   7.08
i "Gut"       114.5      1  0.78   6.08
i "Gut"       115.5    0.4  0.78   6.03
i "Gut"         116    1.4  0.87   6.01
i "Gut"       117.5    0.4  0.78   6.01
i "Gut"         118    0.4  0.78   7.01
i "Gut"       118.5      1  0.78   6.01
i "Gut"       119.5    0.4  0.78   6.08
i "Gut"         120    1.4  0.87   6.06
i "Gut"       121.5    0.4  0.78   6.06
i "Gut"         122    0.4  0.78   7.06
i "Gut"       122.5      1  0.78   6.06
i "Gut"       123.5    0.4  0.78   7.01
i "Gut"         124    1.4  0.87   5.09
i "Gut"       125.5    0.4  0.78   5.09
i "Gut"         126    0.4  0.87   6.11
i "Gut"       126.5      1  0.78   5.11
i "Gut"       127.5    0.4  0.78   6.03

i "Bow"          96   3.84  0.22   8.03   8.06   8.08   8.11
i "Bow"         100   3.84  0.22   8.06   8.10   9.01      0
i "Bow"         104   3.84  0.22   8.04   8.08   8.11   9.03
i "Bow"         108   3.84  0.22   8.04   8.08   8.11   9.01
i "Bow"         112   3.84  0.22   8.06   8.08   8.11   9.03
i "Bow"         116   3.84  0.22   8.04   8.08   8.11   9.03
i "Bow"         120   3.84  0.22   8.04   8.09   9.01   9.08
i "Bow"         124   1.92  0.22   8.04   8.08   8.11   9.01
i "Bow"         126   1.92  0.22   8.04   8.06   8.09   9.01

i "Pluck"        96    0.2  0.19   8.06
i "Pluck"     96.25    0.2  0.07   8.11
i "Pluck"      96.5    0.2  0.12   9.06
i "Pluck"     96.75    0.2  0.11   8.08
i "Pluck"        97    0.2  0.12   9.03
i "Pluck"     97.25    0.2  0.07   9.08
i "Pluck"     97.25    0.3  0.13   9.08
i "Pluck"      97.5    0.2  0.19   8.11
i "Pluck"     97.75    0.2  0.07   9.06
i "Pluck"        98    0.2  0.12   8.06
i "Pluck"        98    0.3  0.22  10.03
i "Pluck"     98.25    0.2  0.11   8.11
i "Pluck"      98.5    0.2  0.12   9.06
i "Pluck"     98.75    0.2  0.07   8.08
i "Pluck"     98.75    0.3  0.13   9.11
i "Pluck"        99    0.2  0.19   9.03
i "Pluck"     99.25    0.2  0.07   9.08
i "Pluck"      99.5    0.2  0.12   8.11
i "Pluck"     99.75    0.2  0.11   9.06
i "Pluck"       100    0.2  0.19   8.06
i "Pluck"    100.25    0.2  0.07   9.01
i "Pluck"     100.5    0.2  0.12   9.10
i "Pluck"    100.75    0.2  0.11   8.10
i "Pluck"       101    0.2  0.12   9.06
i "Pluck"    101.25    0.3  0.13   9.06
i "Pluck"    101.25    0.2  0.07  10.01
i "Pluck"     101.5    0.2  0.19   9.01
i "Pluck"    101.75    0.2  0.07   9.10
i "Pluck"       102    0.2  0.12   8.06
i "Pluck"       102    0.3  0.22  10.01
i "Pluck"    102.25    0.2  0.11   9.01
i "Pluck"     102.5    0.2  0.12   9.10
i "Pluck"    102.75    0.2  0.07   8.10
i "Pluck"    102.75    0.3  0.13   9.06
i "Pluck"       103    0.2  0.19   9.06
i "Pluck"    103.25    0.2  0.07  10.01
i "Pluck"     103.5    0.2  0.12   9.01
i "Pluck"    103.75    0.2  0.11   9.10
i "Pluck"       104    0.2  0.19   8.04
i "Pluck"    104.25    0.2  0.07   8.11
i "Pluck"     104.5    0.2  0.12   9.04
i "Pluck"    104.75    0.2  0.11   8.08
i "Pluck"       105    0.2  0.12   9.03
i "Pluck"    105.25    0.2  0.07   9.08
i "Pluck"    105.25    0.3  0.13   9.08
i "Pluck"     105.5    0.2  0.19   8.11
i "Pluck"    105.75    0.2  0.07   9.04
i "Pluck"       106    0.2  0.12   8.04
i "Pluck"       106    0.3  0.22  10.03
i "Pluck"    106.25    0.2  0.11   8.11
i "Pluck"     106.5    0.2  0.12   9.04
i "Pluck"    106.75    0.2  0.07   8.08
i "Pluck"    106.75    0.3  0.13   9.11
i "Pluck"       107    0.2  0.19   9.03
i "Pluck"    107.25    0.2  0.07   9.08
i "Pluck"     107.5    0.2  0.12   8.11
i "Pluck"    107.75    0.2  0.11   9.04
i "Pluck"       108    0.2  0.19   8.04
i "Pluck"    108.25    0.2  0.07   8.11
i "Pluck"     108.5    0.2  0.12   9.04
i "Pluck"    108.75    0.2  0.11   8.08
i "Pluck"       109    0.2  0.12   9.01
i "Pluck"    109.25    0.2  0.07   9.08
i "Pluck"    109.25    0.3  0.13  10.04
i "Pluck"     109.5    0.2  0.19   8.11
i "Pluck"    109.75    0.2  0.07   9.04
i "Pluck"       110    0.2  0.12   8.04
i "Pluck"       110    0.3  0.22  10.01
i "Pluck"    110.25    0.2  0.11   8.11
i "Pluck"     110.5    0.2  0.12   9.04
i "Pluck"    110.75    0.2  0.07   8.08
i "Pluck"    110.75    0.3  0.13   9.08
i "Pluck"       111    0.2  0.19   9.01
i "Pluck"    111.25    0.2  0.07   9.08
i "Pluck"     111.5    0.2  0.12   8.11
i "Pluck"    111.75    0.2  0.11   9.04
i "Pluck"       112    0.2  0.19   8.06
i "Pluck"    112.25    0.2  0.07   8.11
i "Pluck"     112.5    0.2  0.12   9.06
i "Pluck"    112.75    0.2  0.11   8.08
i "Pluck"       113    0.2  0.12   9.03
i "Pluck"    113.25    0.2  0.07   9.08
i "Pluck"    113.25    0.3  0.13   9.08
i "Pluck"     113.5    0.2  0.19   8.11
i "Pluck"    113.75    0.2  0.07   9.06
i "Pluck"       114    0.2  0.12   8.06
i "Pluck"       114    0.3  0.22  10.03
i "Pluck"    114.25    0.2  0.11   8.11
i "Pluck"     114.5    0.2  0.12   9.06
i "Pluck"    114.75    0.2  0.07   8.08
i "Pluck"    114.75    0.3  0.13   9.11
i "Pluck"       115    0.2  0.19   9.03
i "Pluck"    115.25    0.2  0.07   9.08
i "Pluck"     115.5    0.2  0.12   8.11
i "Pluck"    115.75    0.2  0.11   9.06
i "Pluck"       116    0.2  0.19   8.04
i "Pluck"    116.25    0.2  0.07   8.11
i "Pluck"     116.5    0.2  0.12   9.04
i "Pluck"    116.75    0.2  0.11   8.08
i "Pluck"       117    0.2  0.12   9.03
i "Pluck"    117.25    0.2  0.07   9.08
i "Pluck"    117.25    0.3  0.13  10.03
i "Pluck"     117.5    0.2  0.19   8.11
i "Pluck"    117.75    0.2  0.07   9.04
i "Pluck"       118    0.2  0.12   8.04
i "Pluck"       118    0.3  0.22   9.11
i "Pluck"    118.25    0.2  0.11   8.11
i "Pluck"     118.5    0.2  0.12   9.04
i "Pluck"    118.75    0.2  0.07   8.08
i "Pluck"    118.75    0.3  0.13   9.04
i "Pluck"       119    0.2  0.19   9.03
i "Pluck"    119.25    0.2  0.07   9.08
i "Pluck"     119.5    0.2  0.12   8.11
i "Pluck"    119.75    0.2  0.11   9.04
i "Pluck"       120    0.2  0.19   8.04
i "Pluck"    120.25    0.2  0.07   8.09
i "Pluck"     120.5    0.2  0.12   9.04
i "Pluck"    120.75    0.2  0.11   8.08
i "Pluck"       121    0.2  0.12   9.01
i "Pluck"    121.25    0.2  0.07   9.08
i "Pluck"    121.25    0.3  0.13   9.09
i "Pluck"     121.5    0.2  0.19   8.09
i "Pluck"    121.75    0.2  0.07   9.04
i "Pluck"       122    0.2  0.12   8.04
i "Pluck"       122    0.3  0.22  10.04
i "Pluck"    122.25    0.2  0.11   8.09
i "Pluck"     122.5    0.2  0.12   9.04
i "Pluck"    122.75    0.2  0.07   8.08
i "Pluck"    122.75    0.3  0.13  10.01
i "Pluck"       123    0.2  0.19   9.01
i "Pluck"    123.25    0.2  0.07   9.08
i "Pluck"     123.5    0.2  0.12   8.09
i "Pluck"    123.75    0.2  0.11   9.04
i "Pluck"       124    0.2  0.19   8.04
i "Pluck"    124.25    0.2  0.07   8.11
i "Pluck"     124.5    0.2  0.12   9.04
i "Pluck"    124.75    0.2  0.11   8.08
i "Pluck"       125    0.2  0.12   9.01
i "Pluck"    125.25    0.2  0.07   9.08
i "Pluck"    125.25    0.3  0.13  10.04
i "Pluck"     125.5    0.2  0.19   8.11
i "Pluck"    125.75    0.2  0.07   9.04
i "Pluck"       126    0.2  0.19   8.04
i "Pluck"       126    0.3  0.22  10.01
i "Pluck"    126.25    0.2  0.07   8.09
i "Pluck"     126.5    0.2  0.12   9.04
i "Pluck"    126.75    0.2  0.11   8.06
i "Pluck"    126.75    0.3  0.13   9.06
i "Pluck"       127    0.2  0.12   9.01
i "Pluck"    127.25    0.2  0.07   9.06
i "Pluck"     127.5    0.2  0.19   8.09
i "Pluck"    127.75    0.2  0.07   9.04

i "Reed"         96   0.47  0.68   8.04
i "Reed"         96   0.47  0.76   9.04
i "Reed"       96.5   2.35  0.75   8.11
i "Reed"       96.5   2.35  0.83   9.11
i "Reed"         99   0.94  0.71   8.08
i "Reed"         99   0.94  0.79   9.08
i "Reed"        100   0.47  0.69   8.06
i "Reed"        100   0.47  0.77   9.06
i "Reed"      100.5   2.35  0.70   8.10
i "Reed"      100.5   2.35  0.77   9.10
i "Reed"        103   0.78  0.66   8.06
i "Reed"        103   0.78  0.73   9.06
i "Reed"        104   0.47  0.65   8.04
i "Reed"        104   0.47  0.73   9.04
i "Reed"      104.5   2.35  0.69   8.11
i "Reed"      104.5   2.35  0.77   9.11
i "Reed"        107   0.94  0.69   8.08
i "Reed"        107   0.94  0.77   9.08
i "Reed"        108   0.47  0.68   8.04
i "Reed"        108   0.47  0.76   9.04
i "Reed"      108.5   1.41  0.75   9.01
i "Reed"      108.5   1.41  0.83  10.01
i "Reed"        110   0.94  0.73   8.11
i "Reed"        110   0.94  0.81   9.11
i "Reed"        111   0.78  0.68   8.08
i "Reed"        111   0.78  0.75   9.08
i "Reed"        112   0.47  0.68   8.11
i "Reed"        112   0.47  0.75   9.11
i "Reed"      112.5   2.35  0.70   9.03
i "Reed"      112.5   2.35  0.77  10.03
i "Reed"        115   0.94  0.69   8.11
i "Reed"        115   0.94  0.76   9.11
i "Reed"        116   0.47  0.68   8.08
i "Reed"        116   0.47  0.76   9.08
i "Reed"      116.5   1.41  0.75   9.04
i "Reed"      116.5   1.41  0.83  10.04
i "Reed"        118   0.94  0.73   9.03
i "Reed"        118   0.94  0.81  10.03
i "Reed"        119   0.78  0.68   8.11
i "Reed"        119   0.78  0.75   9.11
i "Reed"        120   0.47  0.75   9.01
i "Reed"        120   0.47  0.83  10.01
i "Reed"      120.5   1.41  0.70   8.09
i "Reed"      120.5   1.41  0.77   9.09
i "Reed"        122   0.94  0.70   8.08
i "Reed"        122   0.94  0.77   9.08
i "Reed"        123   0.94  0.69   8.09
i "Reed"        123   0.94  0.77   9.09
i "Reed"        124   1.41  0.71   8.11
i "Reed"        124   1.41  0.79   9.11
i "Reed"      125.5   0.47  0.70   9.01
i "Reed"      125.5   0.47  0.78  10.01
i "Reed"        126   0.94  0.70   8.11
i "Reed"        126   0.94  0.77   9.11
i "Reed"        127   0.78  0.65   8.06
i "Reed"        127   0.78  0.72   9.06

; ---- Stars, bars 33 to 40: above and below ----

i "Bright"      128     32  0.80   0.85

i "Boom"        128      2  0.45

i "Crash"       128      1  0.38
i "Crash"       144      1  0.25

i "Kick"        128   0.25  0.87
i "Kick"      128.5   0.25  0.74
i "Kick"      129.5   0.25  0.74
i "Kick"        131   0.25  0.74
i "Kick"      131.5   0.25  0.52
i "Kick"        132   0.25  0.87
i "Kick"      132.5   0.25  0.74
i "Kick"      133.5   0.25  0.74
i "Kick"        135   0.25  0.74
i "Kick"      135.5   0.25  0.52
i "Kick"        136   0.25  0.87
i "Kick"      136.5   0.25  0.74
i "Kick"      137.5   0.25  0.74
i "Kick"        139   0.25  0.74
i "Kick"      139.5   0.25  0.52
i "Kick"        140   0.25  0.87
i "Kick"      140.5   0.25  0.74
i "Kick"      141.5   0.25  0.74
i "Kick"        143   0.25  0.74
i "Kick"      143.5   0.25  0.52
i "Kick"        144   0.25  0.87
i "Kick"      144.5   0.25  0.74
i "Kick"      145.5   0.25  0.74
i "Kick"        147   0.25  0.74
i "Kick"      147.5   0.25  0.52
i "Kick"        148   0.25  0.87
i "Kick"      148.5   0.25  0.74
i "Kick"      149.5   0.25  0.74
i "Kick"        151   0.25  0.74
i "Kick"      151.5   0.25  0.52
i "Kick"        152   0.25  0.87
i "Kick"      152.5   0.25  0.74
i "Kick"      153.5   0.25  0.74
i "Kick"        155   0.25  0.74
i "Kick"      155.5   0.25  0.52
i "Kick"        156   0.25  0.87
i "Kick"      156.5   0.25  0.74
i "Kick"      157.5   0.25  0.74
i "Kick"        159   0.25  0.74
i "Kick"      159.5   0.25  0.52

i "Snare"       159   0.25  0.40
i "Snare"    159.25   0.25  0.40
i "Snare"     159.5   0.25  0.40
i "Snare"    159.75   0.25  0.47

i "Skin"        129   0.25  0.67   7.07
i "Skin"     129.75   0.25  0.47   7.07
i "Skin"        130   0.25  1.07   8.00
i "Skin"      130.5   0.25  0.67   7.07
i "Skin"        133   0.25  0.67   7.07
i "Skin"      133.5   0.25  0.47   7.07
i "Skin"     133.75   0.25  0.47   7.07
i "Skin"        134   0.25  1.07   8.00
i "Skin"      134.5   0.25  0.47   7.07
i "Skin"     135.75   0.25  0.64   8.00
i "Skin"        137   0.25  0.67   7.07
i "Skin"     137.75   0.25  0.47   7.07
i "Skin"        138   0.25  1.07   8.00
i "Skin"      138.5   0.25  0.67   7.07
i "Skin"        141   0.25  0.67   7.07
i "Skin"      141.5   0.25  0.47   7.07
i "Skin"     141.75   0.25  0.47   7.07
i "Skin"        142   0.25  1.07   8.00
i "Skin"      142.5   0.25  0.47   7.07
i "Skin"     143.75   0.25  0.64   8.00
i "Skin"        145   0.25  0.67   7.07
i "Skin"     145.75   0.25  0.47   7.07
i "Skin"        146   0.25  1.07   8.00
i "Skin"      146.5   0.25  0.67   7.07
i "Skin"        149   0.25  0.67   7.07
i "Skin"      149.5   0.25  0.47   7.07
i "Skin"     149.75   0.25  0.47   7.07
i "Skin"        150   0.25  1.07   8.00
i "Skin"      150.5   0.25  0.47   7.07
i "Skin"     151.75   0.25  0.64   8.00
i "Skin"        153   0.25  0.67   7.07
i "Skin"     153.75   0.25  0.47   7.07
i "Skin"        154   0.25  1.07   8.00
i "Skin"      154.5   0.25  0.67   7.07
i "Skin"        157   0.25  0.67   7.07
i "Skin"      157.5   0.25  0.47   7.07
i "Skin"     157.75   0.25  0.47   7.07
i "Skin"        158   0.25  1.07   8.00
i "Skin"      158.5   0.25  0.47   7.07
i "Skin"      158.5   0.25  0.56   8.02
i "Skin"     158.75   0.25  0.61   8.02
i "Skin"        159   0.25  0.70   7.11
i "Skin"     159.25   0.25  0.74   7.08
i "Skin"      159.5   0.25  0.84   7.06
i "Skin"     159.75   0.25  0.93   7.04
i "Skin"     159.75   0.25  0.64   8.00

i "Whisper"     128   0.34  0.77   9.11
i "Whisper"  128.25    0.2  0.39  10.01
i "Whisper"   128.5    0.2  0.61   9.09
i "Whisper"  128.75    0.2  0.46  10.04
i "Whisper"     129   0.34  0.77  10.08
i "Whisper"  129.25    0.2  0.39  10.05
i "Whisper"   129.5    0.2  0.61  10.06
i "Whisper"  129.75    0.2  0.46  10.03
i "Whisper"     130   0.34  0.77   9.11
i "Whisper"  130.25    0.2  0.39  10.01
i "Whisper"   130.5    0.2  0.61   9.09
i "Whisper"  130.75    0.2  0.46  10.04
i "Whisper"     131   0.34  0.77  10.08
i "Whisper"  131.25    0.2  0.39  10.05
i "Whisper"   131.5    0.2  0.61  10.06
i "Whisper"  131.75    0.2  0.46  10.03
i "Whisper"     132   0.34  0.77   9.11
i "Whisper"  132.25    0.2  0.39  10.01
i "Whisper"   132.5    0.2  0.61   9.09
i "Whisper"  132.75    0.2  0.46  10.04
i "Whisper"     133   0.34  0.77  10.08
i "Whisper"  133.25    0.2  0.39  10.05
i "Whisper"   133.5    0.2  0.61  10.06
i "Whisper"  133.75    0.2  0.46  10.03
i "Whisper"     134   0.34  0.77   9.11
i "Whisper"  134.25    0.2  0.39  10.01
i "Whisper"   134.5    0.2  0.61   9.09
i "Whisper"  134.75    0.2  0.46  10.04
i "Whisper"     135   0.34  0.77  10.08
i "Whisper"  135.25    0.2  0.39  10.05
i "Whisper"   135.5    0.2  0.61  10.06
i "Whisper"  135.75    0.2  0.46  10.03
i "Whisper"     136   0.34  0.77   9.11
i "Whisper"  136.25    0.2  0.39  10.01
i "Whisper"   136.5    0.2  0.61   9.09
i "Whisper"  136.75    0.2  0.46  10.04
i "Whisper"     137   0.34  0.77  10.08
i "Whisper"  137.25    0.2  0.39  10.05
i "Whisper"   137.5    0.2  0.61  10.06
i "Whisper"  137.75    0.2  0.46  10.03
i "Whisper"     138   0.34  0.77   9.11
i "Whisper"  138.25    0.2  0.39  10.01
i "Whisper"   138.5    0.2  0.61   9.09
i "Whisper"  138.75    0.2  0.46  10.04
i "Whisper"     139   0.34  0.77  10.08
i "Whisper"  139.25    0.2  0.39  10.05
i "Whisper"   139.5    0.2  0.61  10.06
i "Whisper"  139.75    0.2  0.46  10.03
i "Whisper"     140   0.34  0.77   9.11
i "Whisper"  140.25    0.2  0.39  10.01
i "Whisper"   140.5    0.2  0.61   9.09
i "Whisper"  140.75    0.2  0.46  10.04
i "Whisper"     141   0.34  0.77  10.08
i "Whisper"  141.25    0.2  0.39  10.05
i "Whisper"   141.5    0.2  0.61  10.06
i "Whisper"  141.75    0.2  0.46  10.03
i "Whisper"     142   0.34  0.77   9.11
i "Whisper"  142.25    0.2  0.39  10.01
i "Whisper"   142.5    0.2  0.61   9.09
i "Whisper"  142.75    0.2  0.46  10.04
i "Whisper"     143   0.34  0.77  10.08
i "Whisper"  143.25    0.2  0.39  10.05
i "Whisper"   143.5    0.2  0.61  10.06
i "Whisper"  143.75    0.2  0.46  10.03
i "Whisper"     144   0.34  0.77   9.11
i "Whisper"  144.25    0.2  0.39  10.01
i "Whisper"   144.5    0.2  0.61   9.09
i "Whisper"  144.75    0.2  0.46  10.04
i "Whisper"     145   0.34  0.77  10.08
i "Whisper"  145.25    0.2  0.39  10.05
i "Whisper"   145.5    0.2  0.61  10.06
i "Whisper"  145.75    0.2  0.46  10.03
i "Whisper"     146   0.34  0.77   9.11
i "Whisper"  146.25    0.2  0.39  10.01
i "Whisper"   146.5    0.2  0.61   9.09
i "Whisper"  146.75    0.2  0.46  10.04
i "Whisper"     147   0.34  0.77  10.08
i "Whisper"  147.25    0.2  0.39  10.05
i "Whisper"   147.5    0.2  0.61  10.06
i "Whisper"  147.75    0.2  0.46  10.03
i "Whisper"     148   0.34  0.77   9.11
i "Whisper"  148.25    0.2  0.39  10.01
i "Whisper"   148.5    0.2  0.61   9.09
i "Whisper"  148.75    0.2  0.46  10.04
i "Whisper"     149   0.34  0.77  10.08
i "Whisper"  149.25    0.2  0.39  10.05
i "Whisper"   149.5    0.2  0.61  10.06
i "Whisper"  149.75    0.2  0.46  10.03
i "Whisper"     150   0.34  0.77   9.11
i "Whisper"  150.25    0.2  0.39  10.01
i "Whisper"   150.5    0.2  0.61   9.09
i "Whisper"  150.75    0.2  0.46  10.04
i "Whisper"     151   0.34  0.77  10.08
i "Whisper"  151.25    0.2  0.39  10.05
i "Whisper"   151.5    0.2  0.61  10.06
i "Whisper"  151.75    0.2  0.46  10.03
i "Whisper"     152   0.34  0.77   9.11
i "Whisper"  152.25    0.2  0.39  10.01
i "Whisper"   152.5    0.2  0.61   9.09
i "Whisper"  152.75    0.2  0.46  10.04
i "Whisper"     153   0.34  0.77  10.08
i "Whisper"  153.25    0.2  0.39  10.05
i "Whisper"   153.5    0.2  0.61  10.06
i "Whisper"  153.75    0.2  0.46  10.03
i "Whisper"     154   0.34  0.77   9.11
i "Whisper"  154.25    0.2  0.39  10.01
i "Whisper"   154.5    0.2  0.61   9.09
i "Whisper"  154.75    0.2  0.46  10.04
i "Whisper"     155   0.34  0.77  10.08
i "Whisper"  155.25    0.2  0.39  10.05
i "Whisper"   155.5    0.2  0.61  10.06
i "Whisper"  155.75    0.2  0.46  10.03
i "Whisper"     156   0.34  0.77   9.11
i "Whisper"  156.25    0.2  0.39  10.01
i "Whisper"   156.5    0.2  0.61   9.09
i "Whisper"  156.75    0.2  0.46  10.04
i "Whisper"     157   0.34  0.77  10.08
i "Whisper"  157.25    0.2  0.39  10.05
i "Whisper"   157.5    0.2  0.61  10.06
i "Whisper"  157.75    0.2  0.46  10.03
i "Whisper"     158   0.34  0.77   9.11
i "Whisper"  158.25    0.2  0.39  10.01
i "Whisper"   158.5    0.2  0.61   9.09
i "Whisper"  158.75    0.2  0.46  10.04
i "Whisper"     159   0.34  0.77  10.08
i "Whisper"  159.25    0.2  0.39  10.05
i "Whisper"   159.5    0.2  0.61  10.06
i "Whisper"  159.75    0.2  0.46  10.03

i "Gut"         128    0.4  0.90   6.04
i "Gut"       128.5    0.4  0.80   6.04
i "Gut"         129    0.2  0.80   7.04
i "Gut"       129.5    0.4  0.80   6.04
i "Gut"         130    0.4  0.80   6.04
i "Gut"       130.5    0.4  0.80   7.04
i "Gut"         131    0.4  0.80   6.04
i "Gut"       131.5    0.4  0.80   6.11
i "Gut"         132    0.4  0.90   6.04
i "Gut"       132.5    0.4  0.80   6.04
i "Gut"         133    0.2  0.80   7.04
i "Gut"       133.5    0.4  0.80   6.04
i "Gut"         134    0.4  0.80   6.04
i "Gut"       134.5    0.4  0.80   7.04
i "Gut"         135    0.4  0.80   6.04
i "Gut"       135.5    0.4  0.80   6.10
i "Gut"         136    0.4  0.90   6.01
i "Gut"       136.5    0.4  0.80   6.01
i "Gut"         137    0.2  0.80   7.01
i "Gut"       137.5    0.4  0.80   6.01
i "Gut"         138    0.4  0.80   6.01
i "Gut"       138.5    0.4  0.80   7.01
i "Gut"         139    0.4  0.80   6.01
i "Gut"       139.5    0.4  0.80   6.08
i "Gut"         140    0.4  0.90   5.09
i "Gut"       140.5    0.4  0.80   5.09
i "Gut"         141    0.2  0.80   6.09
i "Gut"       141.5    0.4  0.80   5.09
i "Gut"         142    0.4  0.80   5.09
i "Gut"       142.5    0.4  0.80   6.09
i "Gut"         143    0.4  0.80   5.09
i "Gut"       143.5    0.4  0.80   6.07
i "Gut"         144    0.4  0.90   6.08
i "Gut"       144.5    0.4  0.80   6.08
i "Gut"         145    0.2  0.80   7.08
i "Gut"       145.5    0.4  0.80   6.08
i "Gut"         146    0.4  0.80   6.08
i "Gut"       146.5    0.4  0.80   7.08
i "Gut"         147    0.4  0.80   6.08
i "Gut"       147.5    0.4  0.80   6.03
i "Gut"         148    0.4  0.90   6.01
i "Gut"       148.5    0.4  0.80   6.01
i "Gut"         149    0.2  0.80   7.01
i "Gut"       149.5    0.4  0.80   6.01
i "Gut"         150    0.4  0.80   6.01
i "Gut"       150.5    0.4  0.80   7.01
i "Gut"         151    0.4  0.80   6.01
i "Gut"       151.5    0.4  0.80   6.08
i "Gut"         152    0.4  0.90   6.06
i "Gut"       152.5    0.4  0.80   6.06
i "Gut"         153    0.2  0.80   7.06
i "Gut"       153.5    0.4  0.80   6.06
i "Gut"         154    0.4  0.80   6.06
i "Gut"       154.5    0.4  0.80   7.06
i "Gut"         155    0.4  0.80   6.06
i "Gut"       155.5    0.4  0.80   7.01
i "Gut"         156    0.4  0.90   5.09
i "Gut"       156.5    0.4  0.80   5.09
i "Gut"         157    0.2  0.80   6.09
i "Gut"       157.5    0.4  0.80   5.09
i "Gut"         158    0.4  0.90   5.11
i "Gut"       158.5    0.4  0.80   6.11
i "Gut"         159    0.4  0.80   5.11
i "Gut"       159.5    0.4  0.80   6.03

i "Bow"         128   3.84  0.28   8.03   8.06   8.08   8.11
i "Bow"         132   3.84  0.28   8.06   8.10   9.01      0
i "Bow"         136   3.84  0.28   8.04   8.08   8.11   9.03
i "Bow"         140   3.84  0.28   8.04   8.08   8.11   9.01
i "Bow"         144   3.84  0.28   8.06   8.08   8.11   9.03
i "Bow"         148   3.84  0.28   8.04   8.08   8.11   9.03
i "Bow"         152   3.84  0.28   8.04   8.09   9.01   9.08
i "Bow"         156   1.92  0.28   8.04   8.08   8.11   9.01
i "Bow"         158   1.92  0.28   8.04   8.06   8.09   9.01

i "Pluck"       128    0.2  0.20   8.06
i "Pluck"    128.25    0.2  0.13   8.11
i "Pluck"     128.5    0.2  0.13   9.06
i "Pluck"    128.75    0.2  0.20   8.08
i "Pluck"       129    0.2  0.13   9.03
i "Pluck"    129.25    0.2  0.13   9.08
i "Pluck"    129.25    0.3  0.22   9.08
i "Pluck"     129.5    0.2  0.20   8.11
i "Pluck"    129.75    0.2  0.13   9.06
i "Pluck"       130    0.2  0.13   8.06
i "Pluck"       130    0.3  0.22  10.03
i "Pluck"    130.25    0.2  0.20   8.11
i "Pluck"     130.5    0.2  0.13   9.06
i "Pluck"    130.75    0.2  0.13   8.08
i "Pluck"    130.75    0.3  0.22   9.11
i "Pluck"       131    0.2  0.20   9.03
i "Pluck"    131.25    0.2  0.13   9.08
i "Pluck"     131.5    0.2  0.13   8.11
i "Pluck"    131.75    0.2  0.20   9.06
i "Pluck"       132    0.2  0.20   8.06
i "Pluck"    132.25    0.2  0.13   9.01
i "Pluck"     132.5    0.2  0.13   9.10
i "Pluck"    132.75    0.2  0.20   8.10
i "Pluck"       133    0.2  0.13   9.06
i "Pluck"    133.25    0.3  0.22   9.06
i "Pluck"    133.25    0.2  0.13  10.01
i "Pluck"     133.5    0.2  0.20   9.01
i "Pluck"    133.75    0.2  0.13   9.10
i "Pluck"       134    0.2  0.13   8.06
i "Pluck"       134    0.3  0.22  10.01
i "Pluck"    134.25    0.2  0.20   9.01
i "Pluck"     134.5    0.2  0.13   9.10
i "Pluck"    134.75    0.2  0.13   8.10
i "Pluck"    134.75    0.3  0.22   9.06
i "Pluck"       135    0.2  0.20   9.06
i "Pluck"    135.25    0.2  0.13  10.01
i "Pluck"     135.5    0.2  0.13   9.01
i "Pluck"    135.75    0.2  0.20   9.10
i "Pluck"       136    0.2  0.20   8.04
i "Pluck"    136.25    0.2  0.13   8.11
i "Pluck"     136.5    0.2  0.13   9.04
i "Pluck"    136.75    0.2  0.20   8.08
i "Pluck"       137    0.2  0.13   9.03
i "Pluck"    137.25    0.2  0.13   9.08
i "Pluck"    137.25    0.3  0.22   9.08
i "Pluck"     137.5    0.2  0.20   8.11
i "Pluck"    137.75    0.2  0.13   9.04
i "Pluck"       138    0.2  0.13   8.04
i "Pluck"       138    0.3  0.22  10.03
i "Pluck"    138.25    0.2  0.20   8.11
i "Pluck"     138.5    0.2  0.13   9.04
i "Pluck"    138.75    0.2  0.13   8.08
i "Pluck"    138.75    0.3  0.22   9.11
i "Pluck"       139    0.2  0.20   9.03
i "Pluck"    139.25    0.2  0.13   9.08
i "Pluck"     139.5    0.2  0.13   8.11
i "Pluck"    139.75    0.2  0.20   9.04
i "Pluck"       140    0.2  0.20   8.04
i "Pluck"    140.25    0.2  0.13   8.11
i "Pluck"     140.5    0.2  0.13   9.04
i "Pluck"    140.75    0.2  0.20   8.08
i "Pluck"       141    0.2  0.13   9.01
i "Pluck"    141.25    0.2  0.13   9.08
i "Pluck"    141.25    0.3  0.22  10.04
i "Pluck"     141.5    0.2  0.20   8.11
i "Pluck"    141.75    0.2  0.13   9.04
i "Pluck"       142    0.2  0.13   8.04
i "Pluck"       142    0.3  0.22  10.01
i "Pluck"    142.25    0.2  0.20   8.11
i "Pluck"     142.5    0.2  0.13   9.04
i "Pluck"    142.75    0.2  0.13   8.08
i "Pluck"    142.75    0.3  0.22   9.08
i "Pluck"       143    0.2  0.20   9.01
i "Pluck"    143.25    0.2  0.13   9.08
i "Pluck"     143.5    0.2  0.13   8.11
i "Pluck"    143.75    0.2  0.20   9.04
i "Pluck"       144    0.2  0.20   8.06
i "Pluck"    144.25    0.2  0.13   8.11
i "Pluck"     144.5    0.2  0.13   9.06
i "Pluck"    144.75    0.2  0.20   8.08
i "Pluck"       145    0.2  0.13   9.03
i "Pluck"    145.25    0.2  0.13   9.08
i "Pluck"    145.25    0.3  0.22   9.08
i "Pluck"     145.5    0.2  0.20   8.11
i "Pluck"    145.75    0.2  0.13   9.06
i "Pluck"       146    0.2  0.13   8.06
i "Pluck"       146    0.3  0.22  10.03
i "Pluck"    146.25    0.2  0.20   8.11
i "Pluck"     146.5    0.2  0.13   9.06
i "Pluck"    146.75    0.2  0.13   8.08
i "Pluck"    146.75    0.3  0.22   9.11
i "Pluck"       147    0.2  0.20   9.03
i "Pluck"    147.25    0.2  0.13   9.08
i "Pluck"     147.5    0.2  0.13   8.11
i "Pluck"    147.75    0.2  0.20   9.06
i "Pluck"       148    0.2  0.20   8.04
i "Pluck"    148.25    0.2  0.13   8.11
i "Pluck"     148.5    0.2  0.13   9.04
i "Pluck"    148.75    0.2  0.20   8.08
i "Pluck"       149    0.2  0.13   9.03
i "Pluck"    149.25    0.2  0.13   9.08
i "Pluck"    149.25    0.3  0.22  10.03
i "Pluck"     149.5    0.2  0.20   8.11
i "Pluck"    149.75    0.2  0.13   9.04
i "Pluck"       150    0.2  0.13   8.04
i "Pluck"       150    0.3  0.22   9.11
i "Pluck"    150.25    0.2  0.20   8.11
i "Pluck"     150.5    0.2  0.13   9.04
i "Pluck"    150.75    0.2  0.13   8.08
i "Pluck"    150.75    0.3  0.22   9.04
i "Pluck"       151    0.2  0.20   9.03
i "Pluck"    151.25    0.2  0.13   9.08
i "Pluck"     151.5    0.2  0.13   8.11
i "Pluck"    151.75    0.2  0.20   9.04
i "Pluck"       152    0.2  0.20   8.04
i "Pluck"    152.25    0.2  0.13   8.09
i "Pluck"     152.5    0.2  0.13   9.04
i "Pluck"    152.75    0.2  0.20   8.08
i "Pluck"       153    0.2  0.13   9.01
i "Pluck"    153.25    0.2  0.13   9.08
i "Pluck"    153.25    0.3  0.22   9.09
i "Pluck"     153.5    0.2  0.20   8.09
i "Pluck"    153.75    0.2  0.13   9.04
i "Pluck"       154    0.2  0.13   8.04
i "Pluck"       154    0.3  0.22  10.04
i "Pluck"    154.25    0.2  0.20   8.09
i "Pluck"     154.5    0.2  0.13   9.04
i "Pluck"    154.75    0.2  0.13   8.08
i "Pluck"    154.75    0.3  0.22  10.01
i "Pluck"       155    0.2  0.20   9.01
i "Pluck"    155.25    0.2  0.13   9.08
i "Pluck"     155.5    0.2  0.13   8.09
i "Pluck"    155.75    0.2  0.20   9.04
i "Pluck"       156    0.2  0.20   8.04
i "Pluck"    156.25    0.2  0.13   8.11
i "Pluck"     156.5    0.2  0.13   9.04
i "Pluck"    156.75    0.2  0.20   8.08
i "Pluck"       157    0.2  0.13   9.01
i "Pluck"    157.25    0.2  0.13   9.08
i "Pluck"    157.25    0.3  0.22  10.04
i "Pluck"     157.5    0.2  0.20   8.11
i "Pluck"    157.75    0.2  0.13   9.04
i "Pluck"       158    0.2  0.20   8.04
i "Pluck"       158    0.3  0.22  10.01
i "Pluck"    158.25    0.2  0.13   8.09
i "Pluck"     158.5    0.2  0.13   9.04
i "Pluck"    158.75    0.2  0.20   8.06
i "Pluck"    158.75    0.3  0.22   9.06
i "Pluck"       159    0.2  0.13   9.01
i "Pluck"    159.25    0.2  0.13   9.06
i "Pluck"     159.5    0.2  0.20   8.09
i "Pluck"    159.75    0.2  0.13   9.04

i "Reed"        128   0.47  0.68   8.04
i "Reed"        128   0.47  0.46   8.11
i "Reed"        128   0.47  0.76   9.04
i "Reed"      128.5   2.35  0.72   8.11
i "Reed"      128.5   2.35  0.48   9.08
i "Reed"      128.5   2.35  0.80   9.11
i "Reed"        131   0.94  0.72   8.08
i "Reed"        131   0.94  0.48   9.03
i "Reed"        131   0.94  0.80   9.08
i "Reed"        132   0.47  0.72   8.06
i "Reed"        132   0.47  0.48   9.01
i "Reed"        132   0.47  0.80   9.06
i "Reed"      132.5   1.41  0.74   8.10
i "Reed"      132.5   1.41  0.49   9.06
i "Reed"      132.5   1.41  0.82   9.10
i "Reed"        134   0.94  0.78   9.01
i "Reed"        134   0.94  0.52   9.10
i "Reed"        134   0.94  0.87  10.01
i "Reed"        135   0.78  0.71   8.10
i "Reed"        135   0.78  0.47   9.06
i "Reed"        135   0.78  0.79   9.10
i "Reed"        136   0.47  0.71   8.04
i "Reed"        136   0.47  0.47   8.11
i "Reed"        136   0.47  0.78   9.04
i "Reed"      136.5   2.35  0.73   8.11
i "Reed"      136.5   2.35  0.49   9.08
i "Reed"      136.5   2.35  0.81   9.11
i "Reed"        139   0.94  0.78   9.04
i "Reed"        139   0.94  0.52   9.11
i "Reed"        139   0.94  0.87  10.04
i "Reed"        140   0.47  0.76   9.01
i "Reed"        140   0.47  0.51   9.08
i "Reed"        140   0.47  0.84  10.01
i "Reed"      140.5   1.41  0.71   8.08
i "Reed"      140.5   1.41  0.47   9.04
i "Reed"      140.5   1.41  0.79   9.08
i "Reed"        142   0.94  0.72   8.11
i "Reed"        142   0.94  0.48   9.08
i "Reed"        142   0.94  0.80   9.11
i "Reed"        143   0.78  0.71   9.01
i "Reed"        143   0.78  0.47   9.08
i "Reed"        143   0.78  0.79  10.01
i "Reed"        144   0.47  0.68   8.11
i "Reed"        144   0.47  0.46   9.08
i "Reed"        144   0.47  0.76   9.11
i "Reed"      144.5   2.35  0.71   9.03
i "Reed"      144.5   2.35  0.47   9.11
i "Reed"      144.5   2.35  0.78  10.03
i "Reed"        147   0.94  0.74   9.06
i "Reed"        147   0.94  0.49  10.03
i "Reed"        147   0.94  0.82  10.06
i "Reed"        148   0.47  0.75   9.04
i "Reed"        148   0.47  0.50   9.11
i "Reed"        148   0.47  0.83  10.04
i "Reed"      148.5   1.41  0.78   9.08
i "Reed"      148.5   1.41  0.52  10.04
i "Reed"      148.5   1.41  0.87  10.08
i "Reed"        150   0.94  0.75   9.04
i "Reed"        150   0.94  0.50   9.11
i "Reed"        150   0.94  0.83  10.04
i "Reed"        151   0.78  0.71   9.03
i "Reed"        151   0.78  0.47   9.11
i "Reed"        151   0.78  0.79  10.03
i "Reed"        152   0.47  0.76   9.01
i "Reed"        152   0.47  0.51   9.09
i "Reed"        152   0.47  0.84  10.01
i "Reed"      152.5   1.41  0.78   9.04
i "Reed"      152.5   1.41  0.52  10.01
i "Reed"      152.5   1.41  0.87  10.04
i "Reed"        154   0.94  0.76   9.01
i "Reed"        154   0.94  0.51   9.09
i "Reed"        154   0.94  0.84  10.01
i "Reed"        155   0.94  0.72   8.09
i "Reed"        155   0.94  0.48   9.04
i "Reed"        155   0.94  0.80   9.09
i "Reed"        156   1.41  0.73   8.11
i "Reed"        156   1.41  0.49   9.08
i "Reed"        156   1.41  0.81   9.11
i "Reed"      157.5   0.47  0.70   8.09
i "Reed"      157.5   0.47  0.47   9.04
i "Reed"      157.5   0.47  0.78   9.09
i "Reed"        158   0.94  0.70   8.08
i "Reed"        158   0.94  0.47   9.04
i "Reed"        158   0.94  0.78   9.08
i "Reed"        159   0.78  0.68   8.06
i "Reed"        159   0.78  0.45   9.01
i "Reed"        159   0.78  0.75   9.06

; ---- The house, bars 41 to 48: a pipe of reed in every window ----

i "Bright"      160     32  0.30   0.40

i "Boom"        160      2  0.38

i "Crash"       160      1  0.29

i "Kick"        176   0.25  0.53
i "Kick"      178.5   0.25  0.39
i "Kick"        180   0.25  0.53
i "Kick"      182.5   0.25  0.39
i "Kick"        184   0.25  0.53
i "Kick"      186.5   0.25  0.39
i "Kick"        188   0.25  0.53
i "Kick"      190.5   0.25  0.39

i "Rim"         178   0.25  0.38
i "Rim"         182   0.25  0.38
i "Rim"         186   0.25  0.38
i "Rim"         190   0.25  0.38

i "Whisper"     160   0.34  0.14   9.11
i "Whisper"   160.5    0.2  0.07  10.01
i "Whisper"     161    0.2  0.17   9.09
i "Whisper"   161.5    0.2  0.09  10.04
i "Whisper"     162   0.34  0.15  10.08
i "Whisper"   162.5    0.2  0.07  10.05
i "Whisper"     163    0.2  0.12  10.06
i "Whisper"   163.5    0.2  0.09  10.03
i "Whisper"     164   0.34  0.15   9.11
i "Whisper"   164.5    0.2  0.07  10.01
i "Whisper"     165    0.2  0.17   9.09
i "Whisper"   165.5    0.2  0.09  10.04
i "Whisper"     166   0.34  0.15  10.08
i "Whisper"   166.5    0.2  0.07  10.05
i "Whisper"     167    0.2  0.12  10.06
i "Whisper"   167.5    0.2  0.10  10.03
i "Whisper"     168   0.34  0.15   9.11
i "Whisper"   168.5    0.2  0.07  10.01
i "Whisper"     169    0.2  0.12   9.09
i "Whisper"   169.5    0.2  0.10  10.04
i "Whisper"     170   0.34  0.15  10.08
i "Whisper"   170.5    0.2  0.08  10.05
i "Whisper"     171    0.2  0.12  10.06
i "Whisper"   171.5    0.2  0.10  10.03
i "Whisper"     172   0.34  0.16   9.11
i "Whisper"   172.5    0.2  0.08  10.01
i "Whisper"     173    0.2  0.13   9.09
i "Whisper"   173.5    0.2  0.10  10.04
i "Whisper"     174   0.34  0.16  10.08
i "Whisper"   174.5    0.2  0.08  10.05
i "Whisper"     175    0.2  0.13  10.06
i "Whisper"   175.5    0.2  0.10  10.03
i "Whisper"     176   0.34  0.17   9.11
i "Whisper"   176.5    0.2  0.09  10.01
i "Whisper"     177    0.2  0.18   9.09
i "Whisper"   177.5    0.2  0.10  10.04
i "Whisper"     178   0.34  0.17  10.08
i "Whisper"   178.5    0.2  0.09  10.05
i "Whisper"     179    0.2  0.13  10.06
i "Whisper"   179.5    0.2  0.10  10.03
i "Whisper"     180   0.34  0.17   9.11
i "Whisper"   180.5    0.2  0.09  10.01
i "Whisper"     181    0.2  0.14   9.09
i "Whisper"   181.5    0.2  0.10  10.04
i "Whisper"     182   0.34  0.17  10.08
i "Whisper"   182.5    0.2  0.09  10.05
i "Whisper"     183    0.2  0.14  10.06
i "Whisper"   183.5    0.2  0.10  10.03
i "Whisper"     184   0.34  0.18   9.11
i "Whisper"   184.5    0.2  0.09  10.01
i "Whisper"     185    0.2  0.14   9.09
i "Whisper"   185.5    0.2  0.15  10.04
i "Whisper"     186   0.34  0.18  10.08
i "Whisper"   186.5    0.2  0.09  10.05
i "Whisper"     187    0.2  0.14  10.06
i "Whisper"   187.5    0.2  0.11  10.03
i "Whisper"     188   0.34  0.18   9.11
i "Whisper"   188.5    0.2  0.09  10.01
i "Whisper"     189    0.2  0.14   9.09
i "Whisper"   189.5    0.2  0.11  10.04
i "Whisper"     190   0.34  0.18  10.08
i "Whisper"   190.5    0.2  0.10  10.05
i "Whisper"     191    0.2  0.14  10.06
i "Whisper"   191.5    0.2  0.11  10.03

i "Gut"         160    3.6  0.48   5.09
i "Gut"         164    3.6  0.48   6.08
i "Gut"         168    3.6  0.48   6.01
i "Gut"         172    3.6  0.48   6.03
i "Gut"         176    3.6  0.48   5.09
i "Gut"         180    3.6  0.48   6.08
i "Gut"         184    3.6  0.48   6.06
i "Gut"         188    3.6  0.48   5.11

i "Pad"         160      4  0.28   8.01   8.04   8.08   8.11
i "Pad"         164      4  0.28   8.03   8.06   8.08   8.11
i "Pad"         168      4  0.28   8.04   8.08   8.11   9.03
i "Pad"         172      4  0.28   8.03   8.06   8.11      0
i "Pad"         176      4  0.28   8.01   8.04   8.08   8.11
i "Pad"         180      4  0.28   8.04   8.08   8.11      0
i "Pad"         184      4  0.28   8.01   8.04   8.09   9.08
i "Pad"         188      4  0.28   8.01   8.04   8.06   8.09

i "Keys"        160   0.48  0.42   9.01
i "Keys"      160.5    2.4  0.53   8.11
i "Keys"        161    0.8  0.58   8.04
i "Keys"      161.5    0.8  0.42   8.08
i "Keys"        162    0.8  0.42   8.11
i "Keys"      162.5    0.8  0.42   9.01
i "Keys"        163   0.96  0.42   8.08
i "Keys"      163.5    0.8  0.42   8.08
i "Keys"        164   0.48  0.42   8.11
i "Keys"      164.5    2.4  0.53   8.06
i "Keys"        165    0.8  0.58   8.06
i "Keys"      165.5    0.8  0.42   8.08
i "Keys"        166    0.8  0.42   8.11
i "Keys"      166.5    0.8  0.42   9.03
i "Keys"        167   0.96  0.42   8.03
i "Keys"      167.5    0.8  0.42   8.08
i "Keys"        168   0.48  0.42   8.04
i "Keys"      168.5    2.4  0.39   8.08
i "Keys"        169    0.8  0.42   8.04
i "Keys"      169.5    0.8  0.42   8.08
i "Keys"        170    0.8  0.42   8.11
i "Keys"      170.5    0.8  0.42   9.03
i "Keys"        171   0.96  0.42   8.11
i "Keys"      171.5    0.8  0.42   8.08
i "Keys"        172   0.48  0.42   9.03
i "Keys"      172.5    2.4  0.53   8.11
i "Keys"        173    0.8  0.42   8.06
i "Keys"      173.5    0.8  0.42   8.11
i "Keys"        174    0.8  0.42   9.03
i "Keys"      174.5    0.8  0.42   8.06
i "Keys"        175   0.96  0.42   8.06
i "Keys"      175.5    0.8  0.42   8.11
i "Keys"        176   0.48  0.42   9.01
i "Keys"      176.5    2.4  0.39   9.04
i "Keys"        177    0.8  0.58   8.01
i "Keys"      177.5    0.8  0.42   8.08
i "Keys"        178    0.8  0.42   8.11
i "Keys"      178.5    0.8  0.42   9.04
i "Keys"        179   0.96  0.42   8.11
i "Keys"      179.5    0.8  0.42   8.08
i "Keys"        180   0.48  0.42   8.08
i "Keys"      180.5    2.4  0.39   8.11
i "Keys"        181    0.8  0.42   8.08
i "Keys"      181.5    0.8  0.42   8.11
i "Keys"        182    0.8  0.42   9.04
i "Keys"      182.5    0.8  0.42   8.08
i "Keys"        183   0.96  0.42   8.04
i "Keys"      183.5    0.8  0.42   8.11
i "Keys"        184   0.48  0.42   8.09
i "Keys"      184.5   1.44  0.53   9.01
i "Keys"        185    0.8  0.42   8.08
i "Keys"      185.5    0.8  0.58   8.09
i "Keys"        186   0.96  0.42   8.08
i "Keys"        186    0.8  0.42   9.01
i "Keys"      186.5    0.8  0.42   9.04
i "Keys"        187   0.96  0.42   8.09
i "Keys"      187.5    0.8  0.42   8.09
i "Keys"        188   0.48  0.42   8.06
i "Keys"      188.5    2.4  0.39   8.11
i "Keys"        189    0.8  0.42   8.06
i "Keys"      189.5    0.8  0.42   8.09
i "Keys"        190    0.8  0.42   9.01
i "Keys"      190.5    0.8  0.42   9.04
i "Keys"      191.5    0.8  0.42   8.09

i "Reed"        160   0.48  0.64  10.01
i "Reed"      160.5    2.4  0.77   9.11
i "Reed"        163   0.96  0.54   9.08
i "Reed"        164   0.48  0.57   9.11
i "Reed"      164.5    2.4  0.63   9.06
i "Reed"        167    0.8  0.42   9.03
i "Reed"        168   0.48  0.44   9.04
i "Reed"      168.5    2.4  0.48   9.08
i "Reed"        171   0.96  0.55   9.11
i "Reed"        172   0.48  0.64  10.03
i "Reed"      172.5    2.4  0.73   9.11
i "Reed"        175    0.8  0.48   9.06
i "Reed"        176   0.48  0.59  10.01
i "Reed"      176.5    2.4  0.64  10.04
i "Reed"        179   0.96  0.55   9.11
i "Reed"        180   0.48  0.52   9.08
i "Reed"      180.5    2.4  0.50   9.11
i "Reed"        183    0.8  0.42   9.04
i "Reed"        184   0.48  0.55   9.09
i "Reed"      184.5   1.44  0.86  10.01
i "Reed"        186   0.96  0.54   9.08
i "Reed"        187   0.96  0.52   9.09
i "Reed"        188   0.48  0.47   9.06
i "Reed"      188.5   2.24  0.49   9.11

i "Bell"      167.5      1  0.26  10.03
i "Bell"      175.5      1  0.26  10.03
i "Bell"      183.5      1  0.26  10.04
i "Bell"      191.5      1  0.26  10.04

; ---- The other shore, bars 49 to 52: somebody has built it to answer them ----

i "Bright"      192     16  0.45   0.80

i "Riser"       194   13.8  0.77

i "Kick"        192   0.25  0.63
i "Kick"        193   0.25  0.64
i "Kick"        194   0.25  0.66
i "Kick"        195   0.25  0.67
i "Kick"        196   0.25  0.68
i "Kick"        197   0.25  0.69
i "Kick"        198   0.25  0.71
i "Kick"        199   0.25  0.72
i "Kick"        200   0.25  0.74
i "Kick"        201   0.25  0.75
i "Kick"        202   0.25  0.77
i "Kick"        203   0.25  0.77
i "Kick"        204   0.25  0.79
i "Kick"        205   0.25  0.81

i "Snare"       204   0.25  0.36
i "Snare"     204.5   0.25  0.36
i "Snare"       205   0.25  0.36
i "Snare"    205.25   0.25  0.36
i "Snare"     205.5   0.25  0.36
i "Snare"    205.75   0.25  0.36
i "Snare"       206   0.25  0.50
i "Snare"    206.25   0.25  0.50
i "Snare"     206.5   0.25  0.50
i "Snare"    206.75   0.25  0.50
i "Snare"       207   0.25  0.61
i "Snare"    207.25   0.25  0.61

i "Whisper"     192   0.34  0.23   9.11
i "Whisper"  192.25    0.2  0.12  10.01
i "Whisper"   192.5    0.2  0.18   9.09
i "Whisper"  192.75    0.2  0.14  10.04
i "Whisper"     193   0.34  0.24  10.08
i "Whisper"  193.25    0.2  0.12  10.05
i "Whisper"   193.5    0.2  0.19  10.06
i "Whisper"  193.75    0.2  0.15  10.03
i "Whisper"     194   0.34  0.25   9.11
i "Whisper"  194.25    0.2  0.12  10.01
i "Whisper"   194.5    0.2  0.20   9.09
i "Whisper"  194.75    0.2  0.15  10.04
i "Whisper"     195   0.34  0.26  10.08
i "Whisper"  195.25    0.2  0.13  10.05
i "Whisper"   195.5    0.2  0.20  10.06
i "Whisper"  195.75    0.2  0.16  10.03
i "Whisper"     196   0.34  0.27   9.11
i "Whisper"  196.25    0.2  0.14  10.01
i "Whisper"   196.5    0.2  0.21   9.09
i "Whisper"  196.75    0.2  0.17  10.04
i "Whisper"     197   0.34  0.28  10.08
i "Whisper"  197.25    0.2  0.14  10.05
i "Whisper"   197.5    0.2  0.23  10.06
i "Whisper"  197.75    0.2  0.17  10.03
i "Whisper"     198   0.34  0.29   9.11
i "Whisper"  198.25    0.2  0.15  10.01
i "Whisper"   198.5    0.2  0.23   9.09
i "Whisper"  198.75    0.2  0.18  10.04
i "Whisper"     199   0.34  0.30  10.08
i "Whisper"  199.25    0.2  0.15  10.05
i "Whisper"   199.5    0.2  0.24  10.06
i "Whisper"  199.75    0.2  0.19  10.03
i "Whisper"     200   0.34  0.32   9.11
i "Whisper"  200.25    0.2  0.16  10.01
i "Whisper"   200.5    0.2  0.25   9.09
i "Whisper"  200.75    0.2  0.20  10.04
i "Whisper"     201   0.34  0.33  10.08
i "Whisper"  201.25    0.2  0.17  10.05
i "Whisper"   201.5    0.2  0.26  10.06
i "Whisper"  201.75    0.2  0.20  10.03
i "Whisper"     202   0.34  0.34   9.11
i "Whisper"  202.25    0.2  0.17  10.01
i "Whisper"   202.5    0.2  0.27   9.09
i "Whisper"  202.75    0.2  0.20  10.04
i "Whisper"     203   0.34  0.34  10.08
i "Whisper"  203.25    0.2  0.17  10.05
i "Whisper"   203.5    0.2  0.28  10.06
i "Whisper"  203.75    0.2  0.21  10.03

i "Gut"         192    0.4  0.72   6.06
i "Gut"       192.5    0.4  0.65   6.06
i "Gut"         193    0.2  0.65   7.06
i "Gut"       193.5    0.4  0.65   6.06
i "Gut"         194    0.4  0.65   6.06
i "Gut"       194.5    0.4  0.65   7.06
i "Gut"         195    0.4  0.65   6.06
i "Gut"       195.5    0.4  0.65   7.01
i "Gut"         196    0.4  0.72   6.08
i "Gut"       196.5    0.4  0.65   6.08
i "Gut"         197    0.2  0.65   7.08
i "Gut"       197.5    0.4  0.65   6.08
i "Gut"         198    0.4  0.65   6.08
i "Gut"       198.5    0.4  0.65   7.08
i "Gut"         199    0.4  0.65   6.08
i "Gut"       199.5    0.4  0.65   6.03
i "Gut"         200    0.4  0.72   5.09
i "Gut"       200.5    0.4  0.65   5.09
i "Gut"         201    0.2  0.65   6.09
i "Gut"       201.5    0.4  0.65   5.09
i "Gut"         202    0.4  0.65   5.09
i "Gut"       202.5    0.4  0.65   6.09
i "Gut"         203    0.4  0.65   5.09
i "Gut"       203.5    0.4  0.65   6.05
i "Gut"         204      3  0.72   5.11

i "Pad"         192      4  0.36   8.01   8.04   8.09   9.08
i "Pad"         196      4  0.41   8.03   8.06   8.08   8.11
i "Pad"         200      4  0.45   8.01   8.04   8.08   8.11
i "Pad"         204      4  0.50   8.01   8.04   8.06   8.09

i "Keys"        192   0.48  0.48   8.09
i "Keys"      192.5   0.96  0.45   9.01
i "Keys"      193.5   0.48  0.45   8.09
i "Keys"        194   0.96  0.48   8.04
i "Keys"        195   0.96  0.48   8.08
i "Keys"        196   0.48  0.48   8.11
i "Keys"      196.5   0.96  0.45   9.03
i "Keys"      197.5   0.48  0.45   8.11
i "Keys"        198   0.96  0.48   8.06
i "Keys"        199   0.96  0.48   8.08
i "Keys"        200   0.48  0.48   9.01
i "Keys"      200.5   0.96  0.45   9.04
i "Keys"      201.5   0.48  0.45   9.01
i "Keys"        202   0.48  0.48   8.08
i "Keys"      202.5   0.48  0.45   8.11
i "Keys"        203   0.48  0.48   9.01
i "Keys"      203.5   0.48  0.45   9.04

i "Pluck"       192    0.2  0.31   8.04
i "Pluck"       192   0.48  0.85   9.09
i "Pluck"    192.25    0.2  0.20   8.09
i "Pluck"     192.5    0.2  0.20   9.04
i "Pluck"     192.5   0.96  0.81  10.01
i "Pluck"    192.75    0.2  0.31   8.08
i "Pluck"       193    0.2  0.20   9.01
i "Pluck"    193.25    0.2  0.20   9.08
i "Pluck"     193.5    0.2  0.31   8.09
i "Pluck"     193.5   0.48  0.81   9.09
i "Pluck"    193.75    0.2  0.20   9.04
i "Pluck"       194    0.2  0.20   8.04
i "Pluck"       194   0.96  0.85   9.04
i "Pluck"    194.25    0.2  0.31   8.09
i "Pluck"     194.5    0.2  0.20   9.04
i "Pluck"    194.75    0.2  0.20   8.08
i "Pluck"       195    0.2  0.31   9.01
i "Pluck"       195   0.96  0.85   9.08
i "Pluck"    195.25    0.2  0.20   9.08
i "Pluck"     195.5    0.2  0.20   8.09
i "Pluck"    195.75    0.2  0.31   9.04
i "Pluck"       196    0.2  0.31   8.06
i "Pluck"       196   0.48  0.85   9.11
i "Pluck"    196.25    0.2  0.20   8.11
i "Pluck"     196.5    0.2  0.20   9.06
i "Pluck"     196.5   0.96  0.81  10.03
i "Pluck"    196.75    0.2  0.31   8.08
i "Pluck"       197    0.2  0.20   9.03
i "Pluck"    197.25    0.2  0.20   9.08
i "Pluck"     197.5    0.2  0.31   8.11
i "Pluck"     197.5   0.48  0.81   9.11
i "Pluck"    197.75    0.2  0.20   9.06
i "Pluck"       198    0.2  0.20   8.06
i "Pluck"       198   0.96  0.85   9.06
i "Pluck"    198.25    0.2  0.31   8.11
i "Pluck"     198.5    0.2  0.20   9.06
i "Pluck"    198.75    0.2  0.20   8.08
i "Pluck"       199    0.2  0.31   9.03
i "Pluck"       199   0.96  0.85   9.08
i "Pluck"    199.25    0.2  0.20   9.08
i "Pluck"     199.5    0.2  0.20   8.11
i "Pluck"    199.75    0.2  0.31   9.06
i "Pluck"       200    0.2  0.31   8.04
i "Pluck"       200   0.48  0.85  10.01
i "Pluck"    200.25    0.2  0.20   8.11
i "Pluck"     200.5    0.2  0.20   9.04
i "Pluck"     200.5   0.96  0.81  10.04
i "Pluck"    200.75    0.2  0.31   8.08
i "Pluck"       201    0.2  0.20   9.01
i "Pluck"    201.25    0.2  0.20   9.08
i "Pluck"     201.5    0.2  0.31   8.11
i "Pluck"     201.5   0.48  0.81  10.01
i "Pluck"    201.75    0.2  0.20   9.04
i "Pluck"       202    0.2  0.20   8.04
i "Pluck"       202   0.48  0.85   9.08
i "Pluck"    202.25    0.2  0.31   8.11
i "Pluck"     202.5    0.2  0.20   9.04
i "Pluck"     202.5   0.48  0.81   9.11
i "Pluck"    202.75    0.2  0.20   8.08
i "Pluck"       203    0.2  0.31   9.01
i "Pluck"       203   0.48  0.85  10.01
i "Pluck"    203.25    0.2  0.20   9.08
i "Pluck"     203.5    0.2  0.20   8.11
i "Pluck"     203.5   0.48  0.81  10.04
i "Pluck"    203.75    0.2  0.31   9.04
i "Pluck"       204    0.2  0.31   8.04
i "Pluck"       204   0.96  0.85  10.06
i "Pluck"    204.25    0.2  0.20   8.09
i "Pluck"     204.5    0.2  0.20   9.04
i "Pluck"    204.75    0.2  0.31   8.06
i "Pluck"       205    0.2  0.20   9.01
i "Pluck"    205.25    0.2  0.20   9.06
i "Pluck"     205.5    0.2  0.31   8.09
i "Pluck"    205.75    0.2  0.20   9.04
i "Pluck"       206    0.2  0.20   8.04
i "Pluck"    206.25    0.2  0.31   8.09
i "Pluck"     206.5    0.2  0.20   9.04
i "Pluck"    206.75    0.2  0.20   8.06
i "Pluck"       207    0.2  0.31   9.01
i "Pluck"    207.25    0.2  0.20   9.06
i "Pluck"     207.5    0.2  0.20   8.09
i "Pluck"    207.75    0.2  0.31   9.04

i "Reed"        192   0.48  0.43   9.09
i "Reed"      192.5   0.96  0.45  10.01
i "Reed"      193.5   0.48  0.43   9.09
i "Reed"        194   0.96  0.42   9.04
i "Reed"        195   0.96  0.46   9.08
i "Reed"        196   0.48  0.51   9.11
i "Reed"      196.5   0.96  0.56  10.03
i "Reed"      197.5   0.48  0.49   9.11
i "Reed"        198   0.96  0.45   9.06
i "Reed"        199    0.8  0.43   9.08
i "Reed"        200   0.48  0.50  10.01
i "Reed"      200.5   0.96  0.56  10.04
i "Reed"      201.5   0.48  0.49  10.01
i "Reed"        202   0.48  0.43   9.08
i "Reed"      202.5   0.48  0.43   9.11
i "Reed"        203   0.48  0.45  10.01
i "Reed"      203.5  0.384  0.43  10.04

; ---- Stars, bars 53 to 60: nobody can find the line where the sky begins ----

i "Bright"      208     32  0.85   0.90
i "Level"       208     64  2.50  "Bow"
i "Level"       208     64  2.50  "Pluck"
i "Level"       208     64  0.80  "Reed"

i "Boom"        208      2  0.45

i "Crash"       208      1  0.38
i "Crash"       224      1  0.25

i "Kick"        208   0.25  0.90
i "Kick"      208.5   0.25  0.77
i "Kick"        210   0.25  0.90
i "Kick"        211   0.25  0.77
i "Kick"        212   0.25  0.90
i "Kick"      212.5   0.25  0.77
i "Kick"        213   0.25  0.77
i "Kick"        214   0.25  0.90
i "Kick"      214.5   0.25  0.77
i "Kick"        215   0.25  0.77
i "Kick"        216   0.25  0.90
i "Kick"      216.5   0.25  0.77
i "Kick"        218   0.25  0.90
i "Kick"        219   0.25  0.77
i "Kick"        220   0.25  0.90
i "Kick"      220.5   0.25  0.77
i "Kick"        221   0.25  0.77
i "Kick"        222   0.25  0.90
i "Kick"      222.5   0.25  0.77
i "Kick"        223   0.25  0.77
i "Kick"        224   0.25  0.90
i "Kick"      224.5   0.25  0.77
i "Kick"        226   0.25  0.90
i "Kick"        227   0.25  0.77
i "Kick"        228   0.25  0.90
i "Kick"      228.5   0.25  0.77
i "Kick"        229   0.25  0.77
i "Kick"        230   0.25  0.90
i "Kick"      230.5   0.25  0.77
i "Kick"        231   0.25  0.77
i "Kick"        232   0.25  0.90
i "Kick"      232.5   0.25  0.77
i "Kick"        234   0.25  0.90
i "Kick"        235   0.25  0.77
i "Kick"        236   0.25  0.90
i "Kick"      236.5   0.25  0.77
i "Kick"        237   0.25  0.77
i "Kick"        238   0.25  0.90
i "Kick"      238.5   0.25  0.77
i "Kick"        239   0.25  0.77

i "Snare"       209   0.25  0.29
i "Snare"       211   0.25  0.29
i "Snare"       213   0.25  0.29
i "Snare"       215   0.25  0.29
i "Snare"       217   0.25  0.29
i "Snare"       219   0.25  0.29
i "Snare"       221   0.25  0.29
i "Snare"       223   0.25  0.29
i "Snare"       225   0.25  0.29
i "Snare"       227   0.25  0.29
i "Snare"       229   0.25  0.29
i "Snare"       231   0.25  0.29
i "Snare"       233   0.25  0.29
i "Snare"       235   0.25  0.29
i "Snare"       237   0.25  0.29
i "Snare"       239   0.25  0.29
i "Snare"       239   0.25  0.41
i "Snare"    239.25   0.25  0.41
i "Snare"     239.5   0.25  0.41
i "Snare"    239.75   0.25  0.48

i "Skin"      208.5   0.25  0.52   7.09
i "Skin"        209   0.25  1.10   8.00
i "Skin"     209.25   0.25  0.52   7.09
i "Skin"      209.5   0.25  0.52   7.09
i "Skin"      210.5   0.25  0.52   7.09
i "Skin"        211   0.25  1.10   8.00
i "Skin"     211.25   0.25  0.52   7.09
i "Skin"      212.5   0.25  0.52   7.09
i "Skin"        213   0.25  1.10   8.00
i "Skin"     213.25   0.25  0.52   7.09
i "Skin"      213.5   0.25  0.52   7.09
i "Skin"      214.5   0.25  0.52   7.09
i "Skin"        215   0.25  1.10   8.00
i "Skin"     215.25   0.25  0.52   7.09
i "Skin"      215.5   0.25  0.52   7.09
i "Skin"     215.75   0.25  0.73   7.09
i "Skin"      216.5   0.25  0.52   7.09
i "Skin"        217   0.25  1.10   8.00
i "Skin"     217.25   0.25  0.52   7.09
i "Skin"      217.5   0.25  0.52   7.09
i "Skin"      218.5   0.25  0.52   7.09
i "Skin"        219   0.25  1.10   8.00
i "Skin"     219.25   0.25  0.52   7.09
i "Skin"      220.5   0.25  0.52   7.09
i "Skin"        221   0.25  1.10   8.00
i "Skin"     221.25   0.25  0.52   7.09
i "Skin"      221.5   0.25  0.52   7.09
i "Skin"      222.5   0.25  0.52   7.09
i "Skin"        223   0.25  1.10   8.00
i "Skin"     223.25   0.25  0.52   7.09
i "Skin"      223.5   0.25  0.52   7.09
i "Skin"     223.75   0.25  0.73   7.09
i "Skin"      224.5   0.25  0.52   7.09
i "Skin"        225   0.25  1.10   8.00
i "Skin"     225.25   0.25  0.52   7.09
i "Skin"      225.5   0.25  0.52   7.09
i "Skin"      226.5   0.25  0.52   7.09
i "Skin"        227   0.25  1.10   8.00
i "Skin"     227.25   0.25  0.52   7.09
i "Skin"      228.5   0.25  0.52   7.09
i "Skin"        229   0.25  1.10   8.00
i "Skin"     229.25   0.25  0.52   7.09
i "Skin"      229.5   0.25  0.52   7.09
i "Skin"      230.5   0.25  0.52   7.09
i "Skin"        231   0.25  1.10   8.00
i "Skin"     231.25   0.25  0.52   7.09
i "Skin"      231.5   0.25  0.52   7.09
i "Skin"     231.75   0.25  0.73   7.09
i "Skin"      232.5   0.25  0.52   7.09
i "Skin"        233   0.25  1.10   8.00
i "Skin"     233.25   0.25  0.52   7.09
i "Skin"      233.5   0.25  0.52   7.09
i "Skin"      234.5   0.25  0.52   7.09
i "Skin"        235   0.25  1.10   8.00
i "Skin"     235.25   0.25  0.52   7.09
i "Skin"      236.5   0.25  0.52   7.09
i "Skin"        237   0.25  1.10   8.00
i "Skin"     237.25   0.25  0.52   7.09
i "Skin"      237.5   0.25  0.52   7.09
i "Skin"      238.5   0.25  0.52   7.09
i "Skin"      238.5   0.25  0.58   8.02
i "Skin"     238.75   0.25  0.63   8.02
i "Skin"        239   0.25  0.72   7.11
i "Skin"        239   0.25  1.10   8.00
i "Skin"     239.25   0.25  0.77   7.08
i "Skin"     239.25   0.25  0.52   7.09
i "Skin"      239.5   0.25  0.86   7.06
i "Skin"      239.5   0.25  0.52   7.09
i "Skin"     239.75   0.25  0.96   7.04
i "Skin"     239.75   0.25  0.73   7.09

i "Whisper"     208   0.34  0.79   9.11
i "Whisper"  208.25    0.2  0.40  10.01
i "Whisper"   208.5    0.2  0.62   9.09
i "Whisper"  208.75    0.2  0.47  10.04
i "Whisper"     209   0.34  0.79  10.08
i "Whisper"  209.25    0.2  0.40  10.05
i "Whisper"   209.5    0.2  0.62  10.06
i "Whisper"  209.75    0.2  0.47  10.03
i "Whisper"     210   0.34  0.79   9.11
i "Whisper"  210.25    0.2  0.40  10.01
i "Whisper"   210.5    0.2  0.62   9.09
i "Whisper"  210.75    0.2  0.47  10.04
i "Whisper"     211   0.34  0.79  10.08
i "Whisper"  211.25    0.2  0.40  10.05
i "Whisper"   211.5    0.2  0.62  10.06
i "Whisper"  211.75    0.2  0.47  10.03
i "Whisper"     212   0.34  0.79   9.11
i "Whisper"  212.25    0.2  0.40  10.01
i "Whisper"   212.5    0.2  0.62   9.09
i "Whisper"  212.75    0.2  0.47  10.04
i "Whisper"     213   0.34  0.79  10.08
i "Whisper"  213.25    0.2  0.40  10.05
i "Whisper"   213.5    0.2  0.62  10.06
i "Whisper"  213.75    0.2  0.47  10.03
i "Whisper"     214   0.34  0.79   9.11
i "Whisper"  214.25    0.2  0.40  10.01
i "Whisper"   214.5    0.2  0.62   9.09
i "Whisper"  214.75    0.2  0.47  10.04
i "Whisper"     215   0.34  0.79  10.08
i "Whisper"  215.25    0.2  0.40  10.05
i "Whisper"   215.5    0.2  0.62  10.06
i "Whisper"  215.75    0.2  0.47  10.03
i "Whisper"     216   0.34  0.79   9.11
i "Whisper"  216.25    0.2  0.40  10.01
i "Whisper"   216.5    0.2  0.62   9.09
i "Whisper"  216.75    0.2  0.47  10.04
i "Whisper"     217   0.34  0.79  10.08
i "Whisper"  217.25    0.2  0.40  10.05
i "Whisper"   217.5    0.2  0.62  10.06
i "Whisper"  217.75    0.2  0.47  10.03
i "Whisper"     218   0.34  0.79   9.11
i "Whisper"  218.25    0.2  0.40  10.01
i "Whisper"   218.5    0.2  0.62   9.09
i "Whisper"  218.75    0.2  0.47  10.04
i "Whisper"     219   0.34  0.79  10.08
i "Whisper"  219.25    0.2  0.40  10.05
i "Whisper"   219.5    0.2  0.62  10.06
i "Whisper"  219.75    0.2  0.47  10.03
i "Whisper"     220   0.34  0.79   9.11
i "Whisper"  220.25    0.2  0.40  10.01
i "Whisper"   220.5    0.2  0.62   9.09
i "Whisper"  220.75    0.2  0.47  10.04
i "Whisper"     221   0.34  0.79  10.08
i "Whisper"  221.25    0.2  0.40  10.05
i "Whisper"   221.5    0.2  0.62  10.06
i "Whisper"  221.75    0.2  0.47  10.03
i "Whisper"     222   0.34  0.79   9.11
i "Whisper"  222.25    0.2  0.40  10.01
i "Whisper"   222.5    0.2  0.62   9.09
i "Whisper"  222.75    0.2  0.47  10.04
i "Whisper"     223   0.34  0.79  10.08
i "Whisper"  223.25    0.2  0.40  10.05
i "Whisper"   223.5    0.2  0.62  10.06
i "Whisper"  223.75    0.2  0.47  10.03
i "Whisper"     224   0.34  0.79   9.11
i "Whisper"  224.25    0.2  0.40  10.01
i "Whisper"   224.5    0.2  0.62   9.09
i "Whisper"  224.75    0.2  0.47  10.04
i "Whisper"     225   0.34  0.79  10.08
i "Whisper"  225.25    0.2  0.40  10.05
i "Whisper"   225.5    0.2  0.62  10.06
i "Whisper"  225.75    0.2  0.47  10.03
i "Whisper"     226   0.34  0.79   9.11
i "Whisper"  226.25    0.2  0.40  10.01
i "Whisper"   226.5    0.2  0.62   9.09
i "Whisper"  226.75    0.2  0.47  10.04
i "Whisper"     227   0.34  0.79  10.08
i "Whisper"  227.25    0.2  0.40  10.05
i "Whisper"   227.5    0.2  0.62  10.06
i "Whisper"  227.75    0.2  0.47  10.03
i "Whisper"     228   0.34  0.79   9.11
i "Whisper"  228.25    0.2  0.40  10.01
i "Whisper"   228.5    0.2  0.62   9.09
i "Whisper"  228.75    0.2  0.47  10.04
i "Whisper"     229   0.34  0.79  10.08
i "Whisper"  229.25    0.2  0.40  10.05
i "Whisper"   229.5    0.2  0.62  10.06
i "Whisper"  229.75    0.2  0.47  10.03
i "Whisper"     230   0.34  0.79   9.11
i "Whisper"  230.25    0.2  0.40  10.01
i "Whisper"   230.5    0.2  0.62   9.09
i "Whisper"  230.75    0.2  0.47  10.04
i "Whisper"     231   0.34  0.79  10.08
i "Whisper"  231.25    0.2  0.40  10.05
i "Whisper"   231.5    0.2  0.62  10.06
i "Whisper"  231.75    0.2  0.47  10.03
i "Whisper"     232   0.34  0.79   9.11
i "Whisper"  232.25    0.2  0.40  10.01
i "Whisper"   232.5    0.2  0.62   9.09
i "Whisper"  232.75    0.2  0.47  10.04
i "Whisper"     233   0.34  0.79  10.08
i "Whisper"  233.25    0.2  0.40  10.05
i "Whisper"   233.5    0.2  0.62  10.06
i "Whisper"  233.75    0.2  0.47  10.03
i "Whisper"     234   0.34  0.79   9.11
i "Whisper"  234.25    0.2  0.40  10.01
i "Whisper"   234.5    0.2  0.62   9.09
i "Whisper"  234.75    0.2  0.47  10.04
i "Whisper"     235   0.34  0.79  10.08
i "Whisper"  235.25    0.2  0.40  10.05
i "Whisper"   235.5    0.2  0.62  10.06
i "Whisper"  235.75    0.2  0.47  10.03
i "Whisper"     236   0.34  0.79   9.11
i "Whisper"  236.25    0.2  0.40  10.01
i "Whisper"   236.5    0.2  0.62   9.09
i "Whisper"  236.75    0.2  0.47  10.04
i "Whisper"     237   0.34  0.79  10.08
i "Whisper"  237.25    0.2  0.40  10.05
i "Whisper"   237.5    0.2  0.62  10.06
i "Whisper"  237.75    0.2  0.47  10.03
i "Whisper"     238   0.34  0.79   9.11
i "Whisper"  238.25    0.2  0.40  10.01
i "Whisper"   238.5    0.2  0.62   9.09
i "Whisper"  238.75    0.2  0.47  10.04
i "Whisper"     239   0.34  0.79  10.08
i "Whisper"  239.25    0.2  0.40  10.05
i "Whisper"   239.5    0.2  0.62  10.06
i "Whisper"  239.75    0.2  0.47  10.03

i "Gut"         208    0.4  0.92   6.04
i "Gut"       208.5    0.4  0.83   6.04
i "Gut"         209    0.2  0.83   7.04
i "Gut"       209.5    0.4  0.83   6.04
i "Gut"         210    0.4  0.83   6.04
i "Gut"       210.5    0.4  0.83   7.04
i "Gut"         211    0.4  0.83   6.04
i "Gut"       211.5    0.4  0.83   6.11
i "Gut"         212    0.4  0.92   6.04
i "Gut"       212.5    0.4  0.83   6.04
i "Gut"         213    0.2  0.83   7.04
i "Gut"       213.5    0.4  0.83   6.04
i "Gut"         214    0.4  0.83   6.04
i "Gut"       214.5    0.4  0.83   7.04
i "Gut"         215    0.4  0.83   6.04
i "Gut"       215.5    0.4  0.83   6.10
i "Gut"         216    0.4  0.92   6.01
i "Gut"       216.5    0.4  0.83   6.01
i "Gut"         217    0.2  0.83   7.01
i "Gut"       217.5    0.4  0.83   6.01
i "Gut"         218    0.4  0.83   6.01
i "Gut"       218.5    0.4  0.83   7.01
i "Gut"         219    0.4  0.83   6.01
i "Gut"       219.5    0.4  0.83   6.08
i "Gut"         220    0.4  0.92   5.09
i "Gut"       220.5    0.4  0.83   5.09
i "Gut"         221    0.2  0.83   6.09
i "Gut"       221.5    0.4  0.83   5.09
i "Gut"         222    0.4  0.83   5.09
i "Gut"       222.5    0.4  0.83   6.09
i "Gut"         223    0.4  0.83   5.09
i "Gut"       223.5    0.4  0.83   6.07
i "Gut"         224    0.4  0.92   6.08
i "Gut"       224.5    0.4  0.83   6.08
i "Gut"         225    0.2  0.83   7.08
i "Gut"       225.5    0.4  0.83   6.08
i "Gut"         226    0.4  0.83   6.08
i "Gut"       226.5    0.4  0.83   7.08
i "Gut"         227    0.4  0.83   6.08
i "Gut"       227.5    0.4  0.83   6.03
i "Gut"         228    0.4  0.92   6.01
i "Gut"       228.5    0.4  0.83   6.01
i "Gut"         229    0.2  0.83   7.01
i "Gut"       229.5    0.4  0.83   6.01
i "Gut"         230    0.4  0.83   6.01
i "Gut"       230.5    0.4  0.83   7.01
i "Gut"         231    0.4  0.83   6.01
i "Gut"       231.5    0.4  0.83   6.08
i "Gut"         232    0.4  0.92   6.06
i "Gut"       232.5    0.4  0.83   6.06
i "Gut"         233    0.2  0.83   7.06
i "Gut"       233.5    0.4  0.83   6.06
i "Gut"         234    0.4  0.83   6.06
i "Gut"       234.5    0.4  0.83   7.06
i "Gut"         235    0.4  0.83   6.06
i "Gut"       235.5    0.4  0.83   7.01
i "Gut"         236    0.4  0.92   5.09
i "Gut"       236.5    0.4  0.83   5.09
i "Gut"         237    0.2  0.83   6.09
i "Gut"       237.5    0.4  0.83   5.09
i "Gut"         238    0.4  0.92   5.11
i "Gut"       238.5    0.4  0.83   6.11
i "Gut"         239    0.4  0.83   5.11
i "Gut"       239.5    0.4  0.83   6.03

i "Bow"         208   3.84  0.33   7.11   8.03   8.06   8.08
i "Bow"         212   3.84  0.33   8.01   8.06   8.10      0
i "Bow"         216   3.84  0.33   8.04   8.08   8.11   9.03
i "Bow"         220   3.84  0.33   8.01   8.04   8.08   8.11
i "Bow"         224   3.84  0.33   8.03   8.06   8.08   8.11
i "Bow"         228   3.84  0.33   8.04   8.08   8.11   9.03
i "Bow"         232   3.84  0.33   8.01   8.04   8.09   9.08
i "Bow"         236   1.92  0.33   8.01   8.04   8.08   8.11
i "Bow"         238   1.92  0.33   8.01   8.04   8.06   8.09

i "Pluck"       208    0.2  0.20   8.06
i "Pluck"    208.25    0.2  0.13   8.11
i "Pluck"     208.5    0.2  0.13   9.06
i "Pluck"    208.75    0.2  0.20   8.08
i "Pluck"       209    0.2  0.13   9.03
i "Pluck"    209.25    0.2  0.13   9.08
i "Pluck"    209.25    0.3  0.23   9.08
i "Pluck"     209.5    0.2  0.20   8.11
i "Pluck"    209.75    0.2  0.13   9.06
i "Pluck"       210    0.2  0.13   8.06
i "Pluck"       210    0.3  0.23  10.03
i "Pluck"    210.25    0.2  0.20   8.11
i "Pluck"     210.5    0.2  0.13   9.06
i "Pluck"    210.75    0.2  0.13   8.08
i "Pluck"    210.75    0.3  0.23   9.11
i "Pluck"       211    0.2  0.20   9.03
i "Pluck"    211.25    0.2  0.13   9.08
i "Pluck"     211.5    0.2  0.13   8.11
i "Pluck"    211.75    0.2  0.20   9.06
i "Pluck"       212    0.2  0.20   8.06
i "Pluck"    212.25    0.2  0.13   9.01
i "Pluck"     212.5    0.2  0.13   9.10
i "Pluck"    212.75    0.2  0.20   8.10
i "Pluck"       213    0.2  0.13   9.06
i "Pluck"    213.25    0.3  0.23   9.06
i "Pluck"    213.25    0.2  0.13  10.01
i "Pluck"     213.5    0.2  0.20   9.01
i "Pluck"    213.75    0.2  0.13   9.10
i "Pluck"       214    0.2  0.13   8.06
i "Pluck"       214    0.3  0.23  10.01
i "Pluck"    214.25    0.2  0.20   9.01
i "Pluck"     214.5    0.2  0.13   9.10
i "Pluck"    214.75    0.2  0.13   8.10
i "Pluck"    214.75    0.3  0.23   9.06
i "Pluck"       215    0.2  0.20   9.06
i "Pluck"    215.25    0.2  0.13  10.01
i "Pluck"     215.5    0.2  0.13   9.01
i "Pluck"    215.75    0.2  0.20   9.10
i "Pluck"       216    0.2  0.20   8.04
i "Pluck"    216.25    0.2  0.13   8.11
i "Pluck"     216.5    0.2  0.13   9.04
i "Pluck"    216.75    0.2  0.20   8.08
i "Pluck"       217    0.2  0.13   9.03
i "Pluck"    217.25    0.2  0.13   9.08
i "Pluck"    217.25    0.3  0.23   9.08
i "Pluck"     217.5    0.2  0.20   8.11
i "Pluck"    217.75    0.2  0.13   9.04
i "Pluck"       218    0.2  0.13   8.04
i "Pluck"       218    0.3  0.23  10.03
i "Pluck"    218.25    0.2  0.20   8.11
i "Pluck"     218.5    0.2  0.13   9.04
i "Pluck"    218.75    0.2  0.13   8.08
i "Pluck"    218.75    0.3  0.23   9.11
i "Pluck"       219    0.2  0.20   9.03
i "Pluck"    219.25    0.2  0.13   9.08
i "Pluck"     219.5    0.2  0.13   8.11
i "Pluck"    219.75    0.2  0.20   9.04
i "Pluck"       220    0.2  0.20   8.04
i "Pluck"    220.25    0.2  0.13   8.11
i "Pluck"     220.5    0.2  0.13   9.04
i "Pluck"    220.75    0.2  0.20   8.08
i "Pluck"       221    0.2  0.13   9.01
i "Pluck"    221.25    0.2  0.13   9.08
i "Pluck"    221.25    0.3  0.23  10.04
i "Pluck"     221.5    0.2  0.20   8.11
i "Pluck"    221.75    0.2  0.13   9.04
i "Pluck"       222    0.2  0.13   8.04
i "Pluck"       222    0.3  0.23  10.01
i "Pluck"    222.25    0.2  0.20   8.11
i "Pluck"     222.5    0.2  0.13   9.04
i "Pluck"    222.75    0.2  0.13   8.08
i "Pluck"    222.75    0.3  0.23   9.08
i "Pluck"       223    0.2  0.20   9.01
i "Pluck"    223.25    0.2  0.13   9.08
i "Pluck"     223.5    0.2  0.13   8.11
i "Pluck"    223.75    0.2  0.20   9.04
i "Pluck"       224    0.2  0.20   8.06
i "Pluck"    224.25    0.2  0.13   8.11
i "Pluck"     224.5    0.2  0.13   9.06
i "Pluck"    224.75    0.2  0.20   8.08
i "Pluck"       225    0.2  0.13   9.03
i "Pluck"    225.25    0.2  0.13   9.08
i "Pluck"    225.25    0.3  0.23   9.08
i "Pluck"     225.5    0.2  0.20   8.11
i "Pluck"    225.75    0.2  0.13   9.06
i "Pluck"       226    0.2  0.13   8.06
i "Pluck"       226    0.3  0.23  10.03
i "Pluck"    226.25    0.2  0.20   8.11
i "Pluck"     226.5    0.2  0.13   9.06
i "Pluck"    226.75    0.2  0.13   8.08
i "Pluck"    226.75    0.3  0.23   9.11
i "Pluck"       227    0.2  0.20   9.03
i "Pluck"    227.25    0.2  0.13   9.08
i "Pluck"     227.5    0.2  0.13   8.11
i "Pluck"    227.75    0.2  0.20   9.06
i "Pluck"       228    0.2  0.20   8.04
i "Pluck"    228.25    0.2  0.13   8.11
i "Pluck"     228.5    0.2  0.13   9.04
i "Pluck"    228.75    0.2  0.20   8.08
i "Pluck"       229    0.2  0.13   9.03
i "Pluck"    229.25    0.2  0.13   9.08
i "Pluck"    229.25    0.3  0.23  10.03
i "Pluck"     229.5    0.2  0.20   8.11
i "Pluck"    229.75    0.2  0.13   9.04
i "Pluck"       230    0.2  0.13   8.04
i "Pluck"       230    0.3  0.23   9.11
i "Pluck"    230.25    0.2  0.20   8.11
i "Pluck"     230.5    0.2  0.13   9.04
i "Pluck"    230.75    0.2  0.13   8.08
i "Pluck"    230.75    0.3  0.23   9.04
i "Pluck"       231    0.2  0.20   9.03
i "Pluck"    231.25    0.2  0.13   9.08
i "Pluck"     231.5    0.2  0.13   8.11
i "Pluck"    231.75    0.2  0.20   9.04
i "Pluck"       232    0.2  0.20   8.04
i "Pluck"    232.25    0.2  0.13   8.09
i "Pluck"     232.5    0.2  0.13   9.04
i "Pluck"    232.75    0.2  0.20   8.08
i "Pluck"       233    0.2  0.13   9.01
i "Pluck"    233.25    0.2  0.13   9.08
i "Pluck"    233.25    0.3  0.23   9.09
i "Pluck"     233.5    0.2  0.20   8.09
i "Pluck"    233.75    0.2  0.13   9.04
i "Pluck"       234    0.2  0.13   8.04
i "Pluck"       234    0.3  0.23  10.04
i "Pluck"    234.25    0.2  0.20   8.09
i "Pluck"     234.5    0.2  0.13   9.04
i "Pluck"    234.75    0.2  0.13   8.08
i "Pluck"    234.75    0.3  0.23  10.01
i "Pluck"       235    0.2  0.20   9.01
i "Pluck"    235.25    0.2  0.13   9.08
i "Pluck"     235.5    0.2  0.13   8.09
i "Pluck"    235.75    0.2  0.20   9.04
i "Pluck"       236    0.2  0.20   8.04
i "Pluck"    236.25    0.2  0.13   8.11
i "Pluck"     236.5    0.2  0.13   9.04
i "Pluck"    236.75    0.2  0.20   8.08
i "Pluck"       237    0.2  0.13   9.01
i "Pluck"    237.25    0.2  0.13   9.08
i "Pluck"    237.25    0.3  0.23  10.04
i "Pluck"     237.5    0.2  0.20   8.11
i "Pluck"    237.75    0.2  0.13   9.04
i "Pluck"       238    0.2  0.20   8.04
i "Pluck"       238    0.3  0.23  10.01
i "Pluck"    238.25    0.2  0.13   8.09
i "Pluck"     238.5    0.2  0.13   9.04
i "Pluck"    238.75    0.2  0.20   8.06
i "Pluck"    238.75    0.3  0.23   9.06
i "Pluck"       239    0.2  0.13   9.01
i "Pluck"    239.25    0.2  0.13   9.06
i "Pluck"     239.5    0.2  0.20   8.09
i "Pluck"    239.75    0.2  0.13   9.04

i "Reed"        208   0.47  0.71   8.04
i "Reed"        208   0.47  0.47   8.11
i "Reed"        208   0.47  0.79   9.04
i "Reed"      208.5   2.35  0.75   8.11
i "Reed"      208.5   2.35  0.50   9.08
i "Reed"      208.5   2.35  0.83   9.11
i "Reed"        211   0.94  0.75   8.08
i "Reed"        211   0.94  0.50   9.03
i "Reed"        211   0.94  0.83   9.08
i "Reed"        212   0.47  0.75   8.06
i "Reed"        212   0.47  0.50   9.01
i "Reed"        212   0.47  0.83   9.06
i "Reed"      212.5   1.41  0.77   8.10
i "Reed"      212.5   1.41  0.51   9.06
i "Reed"      212.5   1.41  0.86   9.10
i "Reed"        214   0.94  0.81   9.01
i "Reed"        214   0.94  0.54   9.10
i "Reed"        214   0.94  0.90  10.01
i "Reed"        215   0.78  0.74   8.10
i "Reed"        215   0.78  0.49   9.06
i "Reed"        215   0.78  0.82   9.10
i "Reed"        216   0.47  0.73   8.04
i "Reed"        216   0.47  0.49   8.11
i "Reed"        216   0.47  0.81   9.04
i "Reed"      216.5   2.35  0.77   8.11
i "Reed"      216.5   2.35  0.51   9.08
i "Reed"      216.5   2.35  0.85   9.11
i "Reed"        219   0.94  0.81   9.04
i "Reed"        219   0.94  0.54   9.11
i "Reed"        219   0.94  0.90  10.04
i "Reed"        220   0.47  0.79   9.01
i "Reed"        220   0.47  0.53   9.08
i "Reed"        220   0.47  0.88  10.01
i "Reed"      220.5   1.41  0.74   8.08
i "Reed"      220.5   1.41  0.49   9.04
i "Reed"      220.5   1.41  0.82   9.08
i "Reed"        222   0.94  0.76   8.11
i "Reed"        222   0.94  0.50   9.08
i "Reed"        222   0.94  0.84   9.11
i "Reed"        223   0.78  0.74   9.01
i "Reed"        223   0.78  0.49   9.08
i "Reed"        223   0.78  0.82  10.01
i "Reed"        224   0.47  0.71   8.11
i "Reed"        224   0.47  0.47   9.08
i "Reed"        224   0.47  0.79   9.11
i "Reed"      224.5   2.35  0.74   9.03
i "Reed"      224.5   2.35  0.49   9.11
i "Reed"      224.5   2.35  0.82  10.03
i "Reed"        227   0.94  0.77   9.06
i "Reed"        227   0.94  0.51  10.03
i "Reed"        227   0.94  0.86  10.06
i "Reed"        228   0.47  0.78   9.04
i "Reed"        228   0.47  0.52   9.11
i "Reed"        228   0.47  0.86  10.04
i "Reed"      228.5   1.41  0.81   9.08
i "Reed"      228.5   1.41  0.54  10.04
i "Reed"      228.5   1.41  0.90  10.08
i "Reed"        230   0.94  0.78   9.04
i "Reed"        230   0.94  0.52   9.11
i "Reed"        230   0.94  0.86  10.04
i "Reed"        231   0.78  0.74   9.03
i "Reed"        231   0.78  0.49   9.11
i "Reed"        231   0.78  0.82  10.03
i "Reed"        232   0.47  0.79   9.01
i "Reed"        232   0.47  0.53   9.09
i "Reed"        232   0.47  0.88  10.01
i "Reed"      232.5   1.41  0.81   9.04
i "Reed"      232.5   1.41  0.54  10.01
i "Reed"      232.5   1.41  0.90  10.04
i "Reed"        234   0.94  0.79   9.01
i "Reed"        234   0.94  0.53   9.09
i "Reed"        234   0.94  0.88  10.01
i "Reed"        235   0.94  0.75   8.09
i "Reed"        235   0.94  0.50   9.04
i "Reed"        235   0.94  0.83   9.09
i "Reed"        236   1.41  0.76   8.11
i "Reed"        236   1.41  0.51   9.08
i "Reed"        236   1.41  0.85   9.11
i "Reed"      237.5   0.47  0.73   8.09
i "Reed"      237.5   0.47  0.49   9.04
i "Reed"      237.5   0.47  0.81   9.09
i "Reed"        238   0.94  0.73   8.08
i "Reed"        238   0.94  0.49   9.04
i "Reed"        238   0.94  0.81   9.08
i "Reed"        239   0.78  0.70   8.06
i "Reed"        239   0.78  0.47   9.01
i "Reed"        239   0.78  0.78   9.06

; ---- Last refrain, bars 61 to 68: two notes, one note, and no pause any more ----

i "Bright"      240     32  0.95   1.00

i "Boom"        240      2  0.45

i "Crash"       240      1  0.38
i "Crash"       256      1  0.25

i "Kick"        240   0.25  0.96
i "Kick"      240.5   0.25  0.81
i "Kick"        242   0.25  0.96
i "Kick"        243   0.25  0.81
i "Kick"        244   0.25  0.96
i "Kick"      244.5   0.25  0.81
i "Kick"        245   0.25  0.81
i "Kick"        246   0.25  0.96
i "Kick"      246.5   0.25  0.81
i "Kick"        247   0.25  0.81
i "Kick"        248   0.25  0.96
i "Kick"      248.5   0.25  0.81
i "Kick"        250   0.25  0.96
i "Kick"        251   0.25  0.81
i "Kick"        252   0.25  0.96
i "Kick"      252.5   0.25  0.81
i "Kick"        253   0.25  0.81
i "Kick"        254   0.25  0.96
i "Kick"      254.5   0.25  0.81
i "Kick"        255   0.25  0.81
i "Kick"        256   0.25  0.96
i "Kick"      256.5   0.25  0.81
i "Kick"        258   0.25  0.96
i "Kick"        259   0.25  0.81
i "Kick"        260   0.25  0.96
i "Kick"      260.5   0.25  0.81
i "Kick"        261   0.25  0.81
i "Kick"        262   0.25  0.96
i "Kick"      262.5   0.25  0.81
i "Kick"        263   0.25  0.81
i "Kick"        264   0.25  0.96
i "Kick"      264.5   0.25  0.81
i "Kick"        266   0.25  0.96
i "Kick"        267   0.25  0.81
i "Kick"        268   0.25  0.96
i "Kick"      268.5   0.25  0.81
i "Kick"        269   0.25  0.81
i "Kick"        270   0.25  0.96
i "Kick"      270.5   0.25  0.81
i "Kick"        271   0.25  0.81

i "Snare"       241   0.25  0.31
i "Snare"       243   0.25  0.31
i "Snare"       245   0.25  0.31
i "Snare"       247   0.25  0.31
i "Snare"       249   0.25  0.31
i "Snare"       251   0.25  0.31
i "Snare"       253   0.25  0.31
i "Snare"       255   0.25  0.31
i "Snare"       257   0.25  0.31
i "Snare"       259   0.25  0.31
i "Snare"       261   0.25  0.31
i "Snare"       263   0.25  0.31
i "Snare"       265   0.25  0.31
i "Snare"       267   0.25  0.31
i "Snare"       269   0.25  0.31
i "Snare"       271   0.25  0.31
i "Snare"       271   0.25  0.43
i "Snare"    271.25   0.25  0.43
i "Snare"     271.5   0.25  0.43
i "Snare"    271.75   0.25  0.51

i "Skin"      240.5   0.25  0.55   7.09
i "Skin"        241   0.25  1.17   8.00
i "Skin"     241.25   0.25  0.55   7.09
i "Skin"      241.5   0.25  0.55   7.09
i "Skin"      242.5   0.25  0.55   7.09
i "Skin"        243   0.25  1.17   8.00
i "Skin"     243.25   0.25  0.55   7.09
i "Skin"      244.5   0.25  0.55   7.09
i "Skin"        245   0.25  1.17   8.00
i "Skin"     245.25   0.25  0.55   7.09
i "Skin"      245.5   0.25  0.55   7.09
i "Skin"      246.5   0.25  0.55   7.09
i "Skin"        247   0.25  1.17   8.00
i "Skin"     247.25   0.25  0.55   7.09
i "Skin"      247.5   0.25  0.55   7.09
i "Skin"     247.75   0.25  0.78   7.09
i "Skin"      248.5   0.25  0.55   7.09
i "Skin"        249   0.25  1.17   8.00
i "Skin"     249.25   0.25  0.55   7.09
i "Skin"      249.5   0.25  0.55   7.09
i "Skin"      250.5   0.25  0.55   7.09
i "Skin"        251   0.25  1.17   8.00
i "Skin"     251.25   0.25  0.55   7.09
i "Skin"      252.5   0.25  0.55   7.09
i "Skin"        253   0.25  1.17   8.00
i "Skin"     253.25   0.25  0.55   7.09
i "Skin"      253.5   0.25  0.55   7.09
i "Skin"      254.5   0.25  0.55   7.09
i "Skin"        255   0.25  1.17   8.00
i "Skin"     255.25   0.25  0.55   7.09
i "Skin"      255.5   0.25  0.55   7.09
i "Skin"     255.75   0.25  0.78   7.09
i "Skin"      256.5   0.25  0.55   7.09
i "Skin"        257   0.25  1.17   8.00
i "Skin"     257.25   0.25  0.55   7.09
i "Skin"      257.5   0.25  0.55   7.09
i "Skin"      258.5   0.25  0.55   7.09
i "Skin"        259   0.25  1.17   8.00
i "Skin"     259.25   0.25  0.55   7.09
i "Skin"      260.5   0.25  0.55   7.09
i "Skin"        261   0.25  1.17   8.00
i "Skin"     261.25   0.25  0.55   7.09
i "Skin"      261.5   0.25  0.55   7.09
i "Skin"      262.5   0.25  0.55   7.09
i "Skin"        263   0.25  1.17   8.00
i "Skin"     263.25   0.25  0.55   7.09
i "Skin"      263.5   0.25  0.55   7.09
i "Skin"     263.75   0.25  0.78   7.09
i "Skin"      264.5   0.25  0.55   7.09
i "Skin"        265   0.25  1.17   8.00
i "Skin"     265.25   0.25  0.55   7.09
i "Skin"      265.5   0.25  0.55   7.09
i "Skin"      266.5   0.25  0.55   7.09
i "Skin"        267   0.25  1.17   8.00
i "Skin"     267.25   0.25  0.55   7.09
i "Skin"      268.5   0.25  0.55   7.09
i "Skin"        269   0.25  1.17   8.00
i "Skin"     269.25   0.25  0.55   7.09
i "Skin"      269.5   0.25  0.55   7.09
i "Skin"      270.5   0.25  0.55   7.09
i "Skin"      270.5   0.25  0.61   8.02
i "Skin"     270.75   0.25  0.67   8.02
i "Skin"        271   0.25  0.77   7.11
i "Skin"        271   0.25  1.17   8.00
i "Skin"     271.25   0.25  0.82   7.08
i "Skin"     271.25   0.25  0.55   7.09
i "Skin"      271.5   0.25  0.92   7.06
i "Skin"      271.5   0.25  0.55   7.09
i "Skin"     271.75   0.25  1.02   7.04
i "Skin"     271.75   0.25  0.78   7.09

i "Whisper"     240   0.34  0.84   9.11
i "Whisper"  240.25    0.2  0.42  10.01
i "Whisper"   240.5    0.2  0.66   9.09
i "Whisper"  240.75    0.2  0.51  10.04
i "Whisper"     241   0.34  0.84  10.08
i "Whisper"  241.25    0.2  0.42  10.05
i "Whisper"   241.5    0.2  0.66  10.06
i "Whisper"  241.75    0.2  0.51  10.03
i "Whisper"     242   0.34  0.84   9.11
i "Whisper"  242.25    0.2  0.42  10.01
i "Whisper"   242.5    0.2  0.66   9.09
i "Whisper"  242.75    0.2  0.51  10.04
i "Whisper"     243   0.34  0.84  10.08
i "Whisper"  243.25    0.2  0.42  10.05
i "Whisper"   243.5    0.2  0.66  10.06
i "Whisper"  243.75    0.2  0.51  10.03
i "Whisper"     244   0.34  0.84   9.11
i "Whisper"  244.25    0.2  0.42  10.01
i "Whisper"   244.5    0.2  0.66   9.09
i "Whisper"  244.75    0.2  0.51  10.04
i "Whisper"     245   0.34  0.84  10.08
i "Whisper"  245.25    0.2  0.42  10.05
i "Whisper"   245.5    0.2  0.66  10.06
i "Whisper"  245.75    0.2  0.51  10.03
i "Whisper"     246   0.34  0.84   9.11
i "Whisper"  246.25    0.2  0.42  10.01
i "Whisper"   246.5    0.2  0.66   9.09
i "Whisper"  246.75    0.2  0.51  10.04
i "Whisper"     247   0.34  0.84  10.08
i "Whisper"  247.25    0.2  0.42  10.05
i "Whisper"   247.5    0.2  0.66  10.06
i "Whisper"  247.75    0.2  0.51  10.03
i "Whisper"     248   0.34  0.84   9.11
i "Whisper"  248.25    0.2  0.42  10.01
i "Whisper"   248.5    0.2  0.66   9.09
i "Whisper"  248.75    0.2  0.51  10.04
i "Whisper"     249   0.34  0.84  10.08
i "Whisper"  249.25    0.2  0.42  10.05
i "Whisper"   249.5    0.2  0.66  10.06
i "Whisper"  249.75    0.2  0.51  10.03
i "Whisper"     250   0.34  0.84   9.11
i "Whisper"  250.25    0.2  0.42  10.01
i "Whisper"   250.5    0.2  0.66   9.09
i "Whisper"  250.75    0.2  0.51  10.04
i "Whisper"     251   0.34  0.84  10.08
i "Whisper"  251.25    0.2  0.42  10.05
i "Whisper"   251.5    0.2  0.66  10.06
i "Whisper"  251.75    0.2  0.51  10.03
i "Whisper"     252   0.34  0.84   9.11
i "Whisper"  252.25    0.2  0.42  10.01
i "Whisper"   252.5    0.2  0.66   9.09
i "Whisper"  252.75    0.2  0.51  10.04
i "Whisper"     253   0.34  0.84  10.08
i "Whisper"  253.25    0.2  0.42  10.05
i "Whisper"   253.5    0.2  0.66  10.06
i "Whisper"  253.75    0.2  0.51  10.03
i "Whisper"     254   0.34  0.84   9.11
i "Whisper"  254.25    0.2  0.42  10.01
i "Whisper"   254.5    0.2  0.66   9.09
i "Whisper"  254.75    0.2  0.51  10.04
i "Whisper"     255   0.34  0.84  10.08
i "Whisper"  255.25    0.2  0.42  10.05
i "Whisper"   255.5    0.2  0.66  10.06
i "Whisper"  255.75    0.2  0.51  10.03
i "Whisper"     256   0.34  0.84   9.11
i "Whisper"  256.25    0.2  0.42  10.01
i "Whisper"   256.5    0.2  0.66   9.09
i "Whisper"  256.75    0.2  0.51  10.04
i "Whisper"     257   0.34  0.84  10.08
i "Whisper"  257.25    0.2  0.42  10.05
i "Whisper"   257.5    0.2  0.66  10.06
i "Whisper"  257.75    0.2  0.51  10.03
i "Whisper"     258   0.34  0.84   9.11
i "Whisper"  258.25    0.2  0.42  10.01
i "Whisper"   258.5    0.2  0.66   9.09
i "Whisper"  258.75    0.2  0.51  10.04
i "Whisper"     259   0.34  0.84  10.08
i "Whisper"  259.25    0.2  0.42  10.05
i "Whisper"   259.5    0.2  0.66  10.06
i "Whisper"  259.75    0.2  0.51  10.03
i "Whisper"     260   0.34  0.84   9.11
i "Whisper"  260.25    0.2  0.42  10.01
i "Whisper"   260.5    0.2  0.66   9.09
i "Whisper"  260.75    0.2  0.51  10.04
i "Whisper"     261   0.34  0.84  10.08
i "Whisper"  261.25    0.2  0.42  10.05
i "Whisper"   261.5    0.2  0.66  10.06
i "Whisper"  261.75    0.2  0.51  10.03
i "Whisper"     262   0.34  0.84   9.11
i "Whisper"  262.25    0.2  0.42  10.01
i "Whisper"   262.5    0.2  0.66   9.09
i "Whisper"  262.75    0.2  0.51  10.04
i "Whisper"     263   0.34  0.84  10.08
i "Whisper"  263.25    0.2  0.42  10.05
i "Whisper"   263.5    0.2  0.66  10.06
i "Whisper"  263.75    0.2  0.51  10.03
i "Whisper"     264   0.34  0.84   9.11
i "Whisper"  264.25    0.2  0.42  10.01
i "Whisper"   264.5    0.2  0.66   9.09
i "Whisper"  264.75    0.2  0.51  10.04
i "Whisper"     265   0.34  0.84  10.08
i "Whisper"  265.25    0.2  0.42  10.05
i "Whisper"   265.5    0.2  0.66  10.06
i "Whisper"  265.75    0.2  0.51  10.03
i "Whisper"     266   0.34  0.84   9.11
i "Whisper"  266.25    0.2  0.42  10.01
i "Whisper"   266.5    0.2  0.66   9.09
i "Whisper"  266.75    0.2  0.51  10.04
i "Whisper"     267   0.34  0.84  10.08
i "Whisper"  267.25    0.2  0.42  10.05
i "Whisper"   267.5    0.2  0.66  10.06
i "Whisper"  267.75    0.2  0.51  10.03
i "Whisper"     268   0.34  0.84   9.11
i "Whisper"  268.25    0.2  0.42  10.01
i "Whisper"   268.5    0.2  0.66   9.09
i "Whisper"  268.75    0.2  0.51  10.04
i "Whisper"     269   0.34  0.84  10.08
i "Whisper"  269.25    0.2  0.42  10.05
i "Whisper"   269.5    0.2  0.66  10.06
i "Whisper"  269.75    0.2  0.51  10.03
i "Whisper"     270   0.34  0.84   9.11
i "Whisper"  270.25    0.2  0.42  10.01
i "Whisper"   270.5    0.2  0.66   9.09
i "Whisper"  270.75    0.2  0.51  10.04
i "Whisper"     271   0.34  0.84  10.08
i "Whisper"  271.25    0.2  0.42  10.05
i "Whisper"   271.5    0.2  0.66  10.06
i "Whisper"  271.75    0.2  0.51  10.03

i "Gut"         240    0.4  0.98   6.04
i "Gut"       240.5    0.4  0.88   6.04
i "Gut"         241    0.2  0.88   7.04
i "Gut"       241.5    0.4  0.88   6.04
i "Gut"         242    0.4  0.88   6.04
i "Gut"       242.5    0.4  0.88   7.04
i "Gut"         243    0.4  0.88   6.04
i "Gut"       243.5    0.4  0.88   6.11
i "Gut"         244    0.4  0.98   6.04
i "Gut"       244.5    0.4  0.88   6.04
i "Gut"         245    0.2  0.88   7.04
i "Gut"       245.5    0.4  0.88   6.04
i "Gut"         246    0.4  0.88   6.04
i "Gut"       246.5    0.4  0.88   7.04
i "Gut"         247    0.4  0.88   6.04
i "Gut"       247.5    0.4  0.88   6.10
i "Gut"         248    0.4  0.98   6.01
i "Gut"       248.5    0.4  0.88   6.01
i "Gut"         249    0.2  0.88   7.01
i "Gut"       249.5    0.4  0.88   6.01
i "Gut"         250    0.4  0.88   6.01
i "Gut"       250.5    0.4  0.88   7.01
i "Gut"         251    0.4  0.88   6.01
i "Gut"       251.5    0.4  0.88   6.08
i "Gut"         252    0.4  0.98   5.09
i "Gut"       252.5    0.4  0.88   5.09
i "Gut"         253    0.2  0.88   6.09
i "Gut"       253.5    0.4  0.88   5.09
i "Gut"         254    0.4  0.88   5.09
i "Gut"       254.5    0.4  0.88   6.09
i "Gut"         255    0.4  0.88   5.09
i "Gut"       255.5    0.4  0.88   6.07
i "Gut"         256    0.4  0.98   6.08
i "Gut"       256.5    0.4  0.88   6.08
i "Gut"         257    0.2  0.88   7.08
i "Gut"       257.5    0.4  0.88   6.08
i "Gut"         258    0.4  0.88   6.08
i "Gut"       258.5    0.4  0.88   7.08
i "Gut"         259    0.4  0.88   6.08
i "Gut"       259.5    0.4  0.88   6.03
i "Gut"         260    0.4  0.98   6.01
i "Gut"       260.5    0.4  0.88   6.01
i "Gut"         261    0.2  0.88   7.01
i "Gut"       261.5    0.4  0.88   6.01
i "Gut"         262    0.4  0.88   6.01
i "Gut"       262.5    0.4  0.88   7.01
i "Gut"         263    0.4  0.88   6.01
i "Gut"       263.5    0.4  0.88   6.08
i "Gut"         264    0.4  0.98   6.06
i "Gut"       264.5    0.4  0.88   6.06
i "Gut"         265    0.2  0.88   7.06
i "Gut"       265.5    0.4  0.88   6.06
i "Gut"         266    0.4  0.88   6.06
i "Gut"       266.5    0.4  0.88   7.06
i "Gut"         267    0.4  0.88   6.06
i "Gut"       267.5    0.4  0.88   7.01
i "Gut"         268    0.4  0.98   5.09
i "Gut"       268.5    0.4  0.88   5.09
i "Gut"         269    0.2  0.88   6.09
i "Gut"       269.5    0.4  0.88   5.09
i "Gut"         270    0.4  0.98   5.11
i "Gut"       270.5    0.4  0.88   6.11
i "Gut"         271    0.4  0.88   5.11
i "Gut"       271.5    0.4  0.88   6.03

i "Bow"         240   3.84  0.43   7.11   8.03   8.06   8.08
i "Bow"         244   3.84  0.43   8.01   8.06   8.10      0
i "Bow"         248   3.84  0.43   8.04   8.08   8.11   9.03
i "Bow"         252   3.84  0.43   8.01   8.04   8.08   8.11
i "Bow"         256   3.84  0.43   8.03   8.06   8.08   8.11
i "Bow"         260   3.84  0.43   8.04   8.08   8.11   9.03
i "Bow"         264   3.84  0.43   8.01   8.04   8.09   9.08
i "Bow"         268   1.92  0.43   8.01   8.04   8.08   8.11
i "Bow"         270   1.92  0.43   8.01   8.04   8.06   8.09

i "Pluck"       240    0.2  0.22   8.06
i "Pluck"    240.25    0.2  0.14   8.11
i "Pluck"     240.5    0.2  0.14   9.06
i "Pluck"    240.75    0.2  0.22   8.08
i "Pluck"       241    0.2  0.14   9.03
i "Pluck"    241.25    0.2  0.14   9.08
i "Pluck"    241.25    0.3  0.25   9.08
i "Pluck"     241.5    0.2  0.22   8.11
i "Pluck"    241.75    0.2  0.14   9.06
i "Pluck"       242    0.2  0.14   8.06
i "Pluck"       242    0.3  0.25  10.03
i "Pluck"    242.25    0.2  0.22   8.11
i "Pluck"     242.5    0.2  0.14   9.06
i "Pluck"    242.75    0.2  0.14   8.08
i "Pluck"    242.75    0.3  0.25   9.11
i "Pluck"       243    0.2  0.22   9.03
i "Pluck"    243.25    0.2  0.14   9.08
i "Pluck"     243.5    0.2  0.14   8.11
i "Pluck"    243.75    0.2  0.22   9.06
i "Pluck"       244    0.2  0.22   8.06
i "Pluck"    244.25    0.2  0.14   9.01
i "Pluck"     244.5    0.2  0.14   9.10
i "Pluck"    244.75    0.2  0.22   8.10
i "Pluck"       245    0.2  0.14   9.06
i "Pluck"    245.25    0.3  0.25   9.06
i "Pluck"    245.25    0.2  0.14  10.01
i "Pluck"     245.5    0.2  0.22   9.01
i "Pluck"    245.75    0.2  0.14   9.10
i "Pluck"       246    0.2  0.14   8.06
i "Pluck"       246    0.3  0.25  10.01
i "Pluck"    246.25    0.2  0.22   9.01
i "Pluck"     246.5    0.2  0.14   9.10
i "Pluck"    246.75    0.2  0.14   8.10
i "Pluck"    246.75    0.3  0.25   9.06
i "Pluck"       247    0.2  0.22   9.06
i "Pluck"    247.25    0.2  0.14  10.01
i "Pluck"     247.5    0.2  0.14   9.01
i "Pluck"    247.75    0.2  0.22   9.10
i "Pluck"       248    0.2  0.22   8.04
i "Pluck"    248.25    0.2  0.14   8.11
i "Pluck"     248.5    0.2  0.14   9.04
i "Pluck"    248.75    0.2  0.22   8.08
i "Pluck"       249    0.2  0.14   9.03
i "Pluck"    249.25    0.2  0.14   9.08
i "Pluck"    249.25    0.3  0.25   9.08
i "Pluck"     249.5    0.2  0.22   8.11
i "Pluck"    249.75    0.2  0.14   9.04
i "Pluck"       250    0.2  0.14   8.04
i "Pluck"       250    0.3  0.25  10.03
i "Pluck"    250.25    0.2  0.22   8.11
i "Pluck"     250.5    0.2  0.14   9.04
i "Pluck"    250.75    0.2  0.14   8.08
i "Pluck"    250.75    0.3  0.25   9.11
i "Pluck"       251    0.2  0.22   9.03
i "Pluck"    251.25    0.2  0.14   9.08
i "Pluck"     251.5    0.2  0.14   8.11
i "Pluck"    251.75    0.2  0.22   9.04
i "Pluck"       252    0.2  0.22   8.04
i "Pluck"    252.25    0.2  0.14   8.11
i "Pluck"     252.5    0.2  0.14   9.04
i "Pluck"    252.75    0.2  0.22   8.08
i "Pluck"       253    0.2  0.14   9.01
i "Pluck"    253.25    0.2  0.14   9.08
i "Pluck"    253.25    0.3  0.25  10.04
i "Pluck"     253.5    0.2  0.22   8.11
i "Pluck"    253.75    0.2  0.14   9.04
i "Pluck"       254    0.2  0.14   8.04
i "Pluck"       254    0.3  0.25  10.01
i "Pluck"    254.25    0.2  0.22   8.11
i "Pluck"     254.5    0.2  0.14   9.04
i "Pluck"    254.75    0.2  0.14   8.08
i "Pluck"    254.75    0.3  0.25   9.08
i "Pluck"       255    0.2  0.22   9.01
i "Pluck"    255.25    0.2  0.14   9.08
i "Pluck"     255.5    0.2  0.14   8.11
i "Pluck"    255.75    0.2  0.22   9.04
i "Pluck"       256    0.2  0.22   8.06
i "Pluck"    256.25    0.2  0.14   8.11
i "Pluck"     256.5    0.2  0.14   9.06
i "Pluck"    256.75    0.2  0.22   8.08
i "Pluck"       257    0.2  0.14   9.03
i "Pluck"    257.25    0.2  0.14   9.08
i "Pluck"    257.25    0.3  0.25   9.08
i "Pluck"     257.5    0.2  0.22   8.11
i "Pluck"    257.75    0.2  0.14   9.06
i "Pluck"       258    0.2  0.14   8.06
i "Pluck"       258    0.3  0.25  10.03
i "Pluck"    258.25    0.2  0.22   8.11
i "Pluck"     258.5    0.2  0.14   9.06
i "Pluck"    258.75    0.2  0.14   8.08
i "Pluck"    258.75    0.3  0.25   9.11
i "Pluck"       259    0.2  0.22   9.03
i "Pluck"    259.25    0.2  0.14   9.08
i "Pluck"     259.5    0.2  0.14   8.11
i "Pluck"    259.75    0.2  0.22   9.06
i "Pluck"       260    0.2  0.22   8.04
i "Pluck"    260.25    0.2  0.14   8.11
i "Pluck"     260.5    0.2  0.14   9.04
i "Pluck"    260.75    0.2  0.22   8.08
i "Pluck"       261    0.2  0.14   9.03
i "Pluck"    261.25    0.2  0.14   9.08
i "Pluck"    261.25    0.3  0.25  10.03
i "Pluck"     261.5    0.2  0.22   8.11
i "Pluck"    261.75    0.2  0.14   9.04
i "Pluck"       262    0.2  0.14   8.04
i "Pluck"       262    0.3  0.25   9.11
i "Pluck"    262.25    0.2  0.22   8.11
i "Pluck"     262.5    0.2  0.14   9.04
i "Pluck"    262.75    0.2  0.14   8.08
i "Pluck"    262.75    0.3  0.25   9.04
i "Pluck"       263    0.2  0.22   9.03
i "Pluck"    263.25    0.2  0.14   9.08
i "Pluck"     263.5    0.2  0.14   8.11
i "Pluck"    263.75    0.2  0.22   9.04
i "Pluck"       264    0.2  0.22   8.04
i "Pluck"    264.25    0.2  0.14   8.09
i "Pluck"     264.5    0.2  0.14   9.04
i "Pluck"    264.75    0.2  0.22   8.08
i "Pluck"       265    0.2  0.14   9.01
i "Pluck"    265.25    0.2  0.14   9.08
i "Pluck"    265.25    0.3  0.25   9.09
i "Pluck"     265.5    0.2  0.22   8.09
i "Pluck"    265.75    0.2  0.14   9.04
i "Pluck"       266    0.2  0.14   8.04
i "Pluck"       266    0.3  0.25  10.04
i "Pluck"    266.25    0.2  0.22   8.09
i "Pluck"     266.5    0.2  0.14   9.04
i "Pluck"    266.75    0.2  0.14   8.08
i "Pluck"    266.75    0.3  0.25  10.01
i "Pluck"       267    0.2  0.22   9.01
i "Pluck"    267.25    0.2  0.14   9.08
i "Pluck"     267.5    0.2  0.14   8.09
i "Pluck"    267.75    0.2  0.22   9.04
i "Pluck"       268    0.2  0.22   8.04
i "Pluck"    268.25    0.2  0.14   8.11
i "Pluck"     268.5    0.2  0.14   9.04
i "Pluck"    268.75    0.2  0.22   8.08
i "Pluck"       269    0.2  0.14   9.01
i "Pluck"    269.25    0.2  0.14   9.08
i "Pluck"    269.25    0.3  0.25  10.04
i "Pluck"     269.5    0.2  0.22   8.11
i "Pluck"    269.75    0.2  0.14   9.04
i "Pluck"       270    0.2  0.22   8.04
i "Pluck"       270    0.3  0.25  10.01
i "Pluck"    270.25    0.2  0.14   8.09
i "Pluck"     270.5    0.2  0.14   9.04
i "Pluck"    270.75    0.2  0.22   8.06
i "Pluck"    270.75    0.3  0.25   9.06
i "Pluck"       271    0.2  0.14   9.01
i "Pluck"    271.25    0.2  0.14   9.06
i "Pluck"     271.5    0.2  0.22   8.09
i "Pluck"    271.75    0.2  0.14   9.04

i "Reed"        240   0.47  0.43   7.11
i "Reed"        240   0.47  0.78   8.04
i "Reed"        240   0.47  0.52   8.11
i "Reed"        240   0.47  0.86   9.04
i "Reed"      240.5   2.35  0.46   8.08
i "Reed"      240.5   2.35  0.83   8.11
i "Reed"      240.5   2.35  0.55   9.08
i "Reed"      240.5   2.35  0.92   9.11
i "Reed"      241.5    0.4  0.82   9.08
i "Reed"        242    0.4  0.82   9.06
i "Reed"      242.5    0.4  0.82   9.08
i "Reed"        243   0.94  0.45   8.03
i "Reed"        243   0.94  0.82   8.08
i "Reed"        243   0.94  0.55   9.03
i "Reed"        243   0.94  0.91   9.08
i "Reed"        244   0.47  0.46   8.01
i "Reed"        244   0.47  0.82   8.06
i "Reed"        244   0.47  0.55   9.01
i "Reed"        244   0.47  0.91   9.06
i "Reed"      244.5   1.41  0.47   8.06
i "Reed"      244.5   1.41  0.85   8.10
i "Reed"      244.5   1.41  0.57   9.06
i "Reed"      244.5   1.41  0.94   9.10
i "Reed"        246   0.94  0.50   8.10
i "Reed"        246   0.94  0.90   9.01
i "Reed"        246   0.94  0.60   9.10
i "Reed"        246   0.94  1.00  10.01
i "Reed"        247   0.78  0.45   8.06
i "Reed"        247   0.78  0.81   8.10
i "Reed"        247   0.78  0.54   9.06
i "Reed"        247   0.78  0.90   9.10
i "Reed"        248   0.47  0.45   7.11
i "Reed"        248   0.47  0.80   8.04
i "Reed"        248   0.47  0.53   8.11
i "Reed"        248   0.47  0.89   9.04
i "Reed"      248.5   2.35  0.47   8.08
i "Reed"      248.5   2.35  0.84   8.11
i "Reed"      248.5   2.35  0.56   9.08
i "Reed"      248.5   2.35  0.93   9.11
i "Reed"      249.5    0.4  0.82   9.08
i "Reed"        250    0.4  0.82   9.04
i "Reed"      250.5    0.4  0.82   9.08
i "Reed"        251   0.94  0.50   8.11
i "Reed"        251   0.94  0.90   9.04
i "Reed"        251   0.94  0.60   9.11
i "Reed"        251   0.94  1.00  10.04
i "Reed"        252   0.47  0.48   8.08
i "Reed"        252   0.47  0.87   9.01
i "Reed"        252   0.47  0.58   9.08
i "Reed"        252   0.47  0.96  10.01
i "Reed"      252.5   1.41  0.45   8.04
i "Reed"      252.5   1.41  0.81   8.08
i "Reed"      252.5   1.41  0.54   9.04
i "Reed"      252.5   1.41  0.90   9.08
i "Reed"        254   0.94  0.46   8.08
i "Reed"        254   0.94  0.83   8.11
i "Reed"        254   0.94  0.55   9.08
i "Reed"        254   0.94  0.92   9.11
i "Reed"        255   0.78  0.45   8.08
i "Reed"        255   0.78  0.81   9.01
i "Reed"        255   0.78  0.54   9.08
i "Reed"        255   0.78  0.90  10.01
i "Reed"        256   0.47  0.43   8.08
i "Reed"        256   0.47  0.78   8.11
i "Reed"        256   0.47  0.52   9.08
i "Reed"        256   0.47  0.86   9.11
i "Reed"      256.5   2.35  0.45   8.11
i "Reed"      256.5   2.35  0.81   9.03
i "Reed"      256.5   2.35  0.54   9.11
i "Reed"      256.5   2.35  0.90  10.03
i "Reed"      257.5    0.4  0.82   9.11
i "Reed"        258    0.4  0.82   9.08
i "Reed"      258.5    0.4  0.82   9.11
i "Reed"        259   0.94  0.47   9.03
i "Reed"        259   0.94  0.85   9.06
i "Reed"        259   0.94  0.57  10.03
i "Reed"        259   0.94  0.94  10.06
i "Reed"        260   0.47  0.48   8.11
i "Reed"        260   0.47  0.86   9.04
i "Reed"        260   0.47  0.57   9.11
i "Reed"        260   0.47  0.95  10.04
i "Reed"      260.5   1.41  0.50   9.04
i "Reed"      260.5   1.41  0.90   9.08
i "Reed"      260.5   1.41  0.60  10.04
i "Reed"      260.5   1.41  1.00  10.08
i "Reed"        262   0.94  0.48   8.11
i "Reed"        262   0.94  0.86   9.04
i "Reed"        262   0.94  0.57   9.11
i "Reed"        262   0.94  0.95  10.04
i "Reed"        263   0.78  0.45   8.11
i "Reed"        263   0.78  0.81   9.03
i "Reed"        263   0.78  0.54   9.11
i "Reed"        263   0.78  0.90  10.03
i "Reed"        264   0.47  0.45   8.09
i "Reed"        264   0.47  0.81   9.01
i "Reed"        264   0.47  0.54   9.09
i "Reed"        264   0.47  0.90  10.01
i "Reed"      264.5   1.41  0.46   9.01
i "Reed"      264.5   1.41  0.82   9.04
i "Reed"      264.5   1.41  0.55  10.01
i "Reed"      264.5   1.41  0.91  10.04
i "Reed"        266   0.94  0.46   8.09
i "Reed"        266   0.94  0.82   9.01
i "Reed"        266   0.94  0.55   9.09
i "Reed"        266   0.94  0.91  10.01
i "Reed"        267   0.94  0.44   8.04
i "Reed"        267   0.94  0.79   8.09
i "Reed"        267   0.94  0.53   9.04
i "Reed"        267   0.94  0.88   9.09
i "Reed"        268   1.41  0.46   8.08
i "Reed"        268   1.41  0.82   8.11
i "Reed"        268   1.41  0.55   9.08
i "Reed"        268   1.41  0.91   9.11
i "Reed"      269.5   0.47  0.46   8.08
i "Reed"      269.5   0.47  0.83   9.01
i "Reed"      269.5   0.47  0.55   9.08
i "Reed"      269.5   0.47  0.92  10.01
i "Reed"        270   0.94  0.48   8.09
i "Reed"        270   0.94  0.87   9.03
i "Reed"        270   0.94  0.58   9.09
i "Reed"        270   0.94  0.96  10.03
i "Reed"        271   0.78  0.50   9.01
i "Reed"        271   0.78  0.90   9.06
i "Reed"        271   0.78  0.60  10.01
i "Reed"        271   0.78  1.00  10.06

i "Solo"      241.5    0.4  0.56   8.08
i "Solo"        242    0.4  0.56   8.06
i "Solo"      242.5    0.4  0.56   8.08
i "Solo"      249.5    0.4  0.56   8.08
i "Solo"        250    0.4  0.56   8.04
i "Solo"      250.5    0.4  0.56   8.08
i "Solo"      257.5    0.4  0.56   8.11
i "Solo"        258    0.4  0.56   8.08
i "Solo"      258.5    0.4  0.56   8.11

i "Voice"       240   3.84  0.58   8.11
i "Voice"       244   3.84  0.58   8.10
i "Voice"       248   3.84  0.58   8.08
i "Voice"       252   3.84  0.58   8.08
i "Voice"       256   3.84  0.58   8.11
i "Voice"       260   1.92  0.58   8.11
i "Voice"       262   1.92  0.58   9.03
i "Voice"       264   3.84  0.58   9.01
i "Voice"       268   1.92  0.58   9.01
i "Voice"       270   1.92  0.58   8.11

; ---- The far shore, bars 69 to 73: it knocks once more, and is answered ----

i "Bright"      272     20  0.40   0.20

i "Boom"        272      2  0.42

i "Crash"       272      1  0.51

i "Kick"        272   0.25  0.77

i "Rim"         285   0.25  0.63
i "Rim"       285.5   0.25  0.63
i "Rim"         288   0.25  0.63

i "Skin"        285   0.25  0.45   7.04
i "Skin"      285.5   0.25  0.45   7.04
i "Skin"        288   0.25  0.45   7.04

i "Whisper"     272   0.34  0.21   9.11
i "Whisper"   272.5    0.2  0.10  10.01
i "Whisper"     273    0.2  0.21   9.09
i "Whisper"   273.5    0.2  0.12  10.04
i "Whisper"     274   0.34  0.20  10.08
i "Whisper"   274.5    0.2  0.15  10.05
i "Whisper"     275    0.2  0.15  10.06
i "Whisper"   275.5    0.2  0.11  10.03
i "Whisper"     276   0.34  0.18   9.11
i "Whisper"   276.5    0.2  0.09  10.01
i "Whisper"     277    0.2  0.14   9.09
i "Whisper"   277.5    0.2  0.10  10.04
i "Whisper"     278   0.34  0.17  10.08
i "Whisper"   278.5    0.2  0.08  10.05
i "Whisper"     279    0.2  0.12  10.06
i "Whisper"   279.5    0.2  0.10  10.03
i "Whisper"     280   0.34  0.15   9.11
i "Whisper"   280.5    0.2  0.07  10.01
i "Whisper"     281    0.2  0.16   9.09
i "Whisper"   281.5    0.2  0.08  10.04
i "Whisper"     282   0.34  0.13  10.08
i "Whisper"   282.5    0.2  0.07  10.05
i "Whisper"     283    0.2  0.10  10.06
i "Whisper"   283.5    0.2  0.07  10.03
i "Whisper"     284   0.34  0.12   9.11
i "Whisper"   284.5    0.2  0.06  10.01
i "Whisper"     285    0.2  0.09   9.09
i "Whisper"   285.5    0.2  0.07  10.04
i "Whisper"     286   0.34  0.10  10.08
i "Whisper"   286.5    0.2  0.04  10.05
i "Whisper"     287    0.2  0.07  10.06
i "Whisper"   287.5    0.2  0.06  10.03

i "Gut"         272    3.7  0.49   6.04
i "Gut"         276    3.7  0.49   6.04
i "Gut"         280    3.7  0.49   5.09
i "Gut"         284      6  0.49   6.04

i "Pad"         272      4  0.36   7.11   8.03   8.06   8.08
i "Pad"         276      4  0.36   8.01   8.06   8.10      0
i "Pad"         280      4  0.36   7.11   8.01   8.04   8.08
i "Pad"         284      8  0.36   7.11   8.03   8.06   8.08

i "Keys"        272   0.48  0.40   9.04
i "Keys"      272.5    2.4  0.50   9.11
i "Keys"        275   0.96  0.40   9.08
i "Keys"        276   0.48  0.40   9.06
i "Keys"      276.5    2.4  0.37   9.10
i "Keys"        279   0.96  0.40   9.06
i "Keys"        280   0.48  0.40   9.04
i "Keys"      280.5    2.4  0.37  10.01
i "Keys"        283   0.96  0.40   9.11
i "Keys"        284    4.8  0.40   9.11

i "Reed"        272   0.48  0.48   9.04
i "Reed"      272.5    2.4  0.82   9.11
i "Reed"        275   0.96  0.54   9.08
i "Reed"        276   0.48  0.49   9.06
i "Reed"      276.5    2.4  0.51   9.10
i "Reed"        279    0.8  0.44   9.06
i "Reed"        280   0.48  0.47   9.04
i "Reed"      280.5    2.4  0.61  10.01
i "Reed"        283  0.883  0.54   9.11
i "Reed"        284   4.64  0.48   9.11

i "Bell"     273.25    0.6  0.27   9.06
i "Bell"        274    0.6  0.27   9.11
i "Bell"     274.75    0.6  0.27   9.08
i "Bell"     277.25    0.6  0.27   9.06
i "Bell"        278    0.6  0.27   9.01
i "Bell"     278.75    0.6  0.27   9.10
i "Bell"     281.25    0.6  0.27   9.08
i "Bell"        282    0.6  0.27  10.01
i "Bell"     282.75    0.6  0.27   9.11
i "Bell"        288      2  0.34  10.04

e
</CsScore>
</CsoundSynthesizer>
