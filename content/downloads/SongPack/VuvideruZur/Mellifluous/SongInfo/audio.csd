; Mellifluous: a slope of white hives in the morning, and a man who looks for a note. D major, and half a tone higher each time.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.6
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Band.orc"
#include "../../../../../instruments/Travellers.orc"

; A tune behind closed lips.
instr Hum
  iFreq = cpspch(p5)
  aShape Shape 0.006, 0.4, 0.85, 0.14
  kDepth linseg 0, 0.2, 0, 0.3, 0.007, 1, 0.007
  kVibrato lfo kDepth, 5.1
  kSlide expseg 0.96, 0.05, 1, 1, 1
  aLeft, aRight Saws iFreq * kSlide * (1 + kVibrato), 7, 3
  aNose1 butterbp aLeft, 980, 160
  aNose2 butterbp aRight, 1040, 160
  aChest1 butterlp aLeft, iFreq * 1.6
  aChest2 butterlp aRight, iFreq * 1.6
  Send (aChest1 * 0.75 + aNose1 * 0.8) * aShape * p4 * 0.5, (aChest2 * 0.75 + aNose2 * 0.8) * aShape * p4 * 0.5, 0.25, 0.15, 0.3
endin

; One bee that flies past, from left to right: its wings sound higher until it has gone by.
instr Bee
  iFreq = cpspch(p5)
  kWander randi 0.02, 11
  kFreq expseg iFreq * 1.06, p3 * 0.45, iFreq * 1.06, p3 * 0.2, iFreq * 0.94, p3 * 0.35, iFreq * 0.94
  aWings vco2 1, kFreq * (1 + kWander)
  aWings butterbp aWings, 1500, 1700
  aShape transeg 0.12, p3 * 0.5, 2, 1, p3 * 0.5, -3, 0
  aSide line 0.08, p3, 0.92
  aWings = aWings * aShape * p4 * 0.5
  Send aWings * sqrt(1 - aSide), aWings * sqrt(aSide), 0, 0.1, 0.25
endin

; A tune that ten thousand wings carry: fiddle strings, and each note trembles.
instr Swarm
  iFreq = cpspch(p5)
  aShape Shape 0.006, 0.3, 0.9, 0.12
  kWings lfo 0.38, 8 / gkBeat
  kWander randi 0.003, 9
  aLeft, aRight Saws iFreq * (1 + kWander), 15, 5
  aLow1 butterbp aLeft, 900, 700
  aLow2 butterbp aRight, 1000, 700
  aHigh1 butterbp aLeft, 3100, 2200
  aHigh2 butterbp aRight, 3400, 2200
  aWings interp 0.62 + kWings
  Send (aLow1 * 0.7 + aHigh1) * aWings * aShape * p4 * 0.5, (aLow2 * 0.7 + aHigh2) * aWings * aShape * p4 * 0.5, 0.25, 0.12, 0.25
endin
</CsInstruments>
<CsScore>
t 0 150

i "Beat"          0      1
i "Kit"           0      1     2
i "Swell"         0      1     5
i "Master"        0    311  1.14    1.4

; ---- Half a tone too low, bars 1 to 4: a man hums among white hives ----

i "Bright"        0     16  0.25   0.40

i "Rim"          14   0.25  0.60
i "Rim"        14.5   0.25  0.60
i "Rim"        15.5   0.25  0.60

i "Hat"       11.75   0.06  0.40
i "Hat"          12   0.06  0.46

i "Shaker"        8   0.25  0.20
i "Shaker"     8.25   0.25  0.08
i "Shaker"      8.5   0.25  0.13
i "Shaker"     8.75   0.25  0.09
i "Shaker"        9   0.25  0.18
i "Shaker"     9.25   0.25  0.08
i "Shaker"      9.5   0.25  0.14
i "Shaker"     9.75   0.25  0.09
i "Shaker"       10   0.25  0.18
i "Shaker"    10.25   0.25  0.08
i "Shaker"     10.5   0.25  0.13
i "Shaker"    10.75   0.25  0.09
i "Shaker"       11   0.25  0.20
i "Shaker"    11.25   0.25  0.08
i "Shaker"     11.5   0.25  0.13
i "Shaker"    11.75   0.25  0.09

i "Bass"          0    7.6  0.50   6.01
i "Bass"          8    3.8  0.50   6.01

i "Pad"           0      4  0.34   8.01   8.03   8.05   8.08
i "Pad"           4      4  0.34   8.03   8.07   8.10      0
i "Pad"           8      4  0.34   8.01   8.06   8.10      0
i "Pad"          12      4  0.34   8.01   8.03   8.06   8.08

i "Pluck"         0   0.35  0.30   8.05
i "Pluck"       0.5   0.35  0.22   8.08
i "Pluck"         1   0.35  0.22   9.01
i "Pluck"       1.5   0.35  0.22   9.03
i "Pluck"         2   0.35  0.30   9.05
i "Pluck"       2.5   0.35  0.22   9.03
i "Pluck"         3   0.35  0.34   9.01
i "Pluck"       3.5   0.35  0.22   8.08
i "Pluck"         4   0.35  0.30   8.07
i "Pluck"       4.5   0.35  0.22   8.10
i "Pluck"         5   0.35  0.22   9.03
i "Pluck"       5.5   0.35  0.34   9.07
i "Pluck"         6   0.35  0.30   9.10
i "Pluck"       6.5   0.35  0.22   9.07
i "Pluck"         7   0.35  0.22   9.03
i "Pluck"       7.5   0.35  0.22   8.10
i "Pluck"         8   0.35  0.30   8.06
i "Pluck"       8.5   0.35  0.22   8.10
i "Pluck"         9   0.35  0.22   9.01
i "Pluck"       9.5   0.35  0.22   9.06
i "Pluck"        10   0.35  0.30   9.10
i "Pluck"      10.5   0.35  0.22   9.06
i "Pluck"        11   0.35  0.22   9.01
i "Pluck"      11.5   0.35  0.22   8.10

i "Hum"           0   1.44  0.83   8.05
i "Hum"         1.5   0.48  0.72   8.01
i "Hum"           2   0.96  0.87   8.05
i "Hum"           3   0.96  1.10   8.08
i "Hum"           4   1.44  0.95   8.07
i "Hum"         5.5   0.48  1.10   8.03
i "Hum"           6   0.96  1.00   8.07
i "Hum"           7    0.8  1.08   8.10
i "Hum"           8   1.44  0.85   8.10
i "Hum"         9.5   0.48  0.75   8.06
i "Hum"          10   0.96  0.95   8.10
i "Hum"          11   0.96  1.08   9.01
i "Hum"          12   0.96  1.00   9.00
i "Hum"          13    0.8  0.82   8.08

i "Bee"           4    3.5  0.50   7.07
i "Bee"          12    3.8  0.60   7.09

; ---- The note, bars 5 to 8: half a tone higher, and everything listens ----

i "Bright"       16     16  0.40   0.55

i "Boom"         16      2  0.37

i "Crash"        16      1  0.37

i "Kick"         16   0.25  0.64
i "Kick"       18.5   0.25  0.55
i "Kick"         20   0.25  0.64
i "Kick"       22.5   0.25  0.55
i "Kick"         24   0.25  0.64
i "Kick"       26.5   0.25  0.55
i "Kick"         28   0.25  0.69

i "Rim"          28   0.25  0.74
i "Rim"        28.5   0.25  0.74
i "Rim"        29.5   0.25  0.74

i "Skin"       30.5   0.25  0.51   7.09
i "Skin"      30.75   0.25  0.51   7.09
i "Skin"         31   0.25  0.53   7.02
i "Skin"      31.25   0.25  0.53   7.02
i "Skin"       31.5   0.25  0.65   7.02
i "Skin"      31.75   0.25  0.65   7.02

i "Shaker"       16   0.25  0.20
i "Shaker"    16.25   0.25  0.08
i "Shaker"     16.5   0.25  0.13
i "Shaker"    16.75   0.25  0.09
i "Shaker"       17   0.25  0.19
i "Shaker"    17.25   0.25  0.09
i "Shaker"     17.5   0.25  0.16
i "Shaker"    17.75   0.25  0.10
i "Shaker"       18   0.25  0.20
i "Shaker"    18.25   0.25  0.09
i "Shaker"     18.5   0.25  0.15
i "Shaker"    18.75   0.25  0.11
i "Shaker"       19   0.25  0.24
i "Shaker"    19.25   0.25  0.10
i "Shaker"     19.5   0.25  0.16
i "Shaker"    19.75   0.25  0.11
i "Shaker"       20   0.25  0.25
i "Shaker"    20.25   0.25  0.10
i "Shaker"     20.5   0.25  0.17
i "Shaker"    20.75   0.25  0.12
i "Shaker"       21   0.25  0.24
i "Shaker"    21.25   0.25  0.11
i "Shaker"     21.5   0.25  0.18
i "Shaker"    21.75   0.25  0.12
i "Shaker"       22   0.25  0.25
i "Shaker"    22.25   0.25  0.11
i "Shaker"     22.5   0.25  0.17
i "Shaker"    22.75   0.25  0.13
i "Shaker"       23   0.25  0.29
i "Shaker"    23.25   0.25  0.12
i "Shaker"     23.5   0.25  0.18
i "Shaker"    23.75   0.25  0.14
i "Shaker"       24   0.25  0.29
i "Shaker"    24.25   0.25  0.12
i "Shaker"     24.5   0.25  0.19
i "Shaker"    24.75   0.25  0.14
i "Shaker"       25   0.25  0.29
i "Shaker"    25.25   0.25  0.13
i "Shaker"     25.5   0.25  0.22
i "Shaker"    25.75   0.25  0.15
i "Shaker"       26   0.25  0.29
i "Shaker"    26.25   0.25  0.13
i "Shaker"     26.5   0.25  0.21
i "Shaker"    26.75   0.25  0.15
i "Shaker"       27   0.25  0.33
i "Shaker"    27.25   0.25  0.14
i "Shaker"     27.5   0.25  0.21
i "Shaker"    27.75   0.25  0.16

i "Bass"         16    2.3  0.55   6.02
i "Bass"       18.5    1.3  0.51   6.02
i "Bass"         20    2.3  0.55   6.02
i "Bass"       22.5    1.3  0.51   6.02
i "Bass"         24    2.3  0.55   6.02
i "Bass"       26.5    1.3  0.51   6.02
i "Bass"         28      1  0.55   5.09

i "Pad"          16      4  0.39   8.02   8.04   8.06   8.09
i "Pad"          20      4  0.41   8.04   8.08   8.11      0
i "Pad"          24      4  0.44   8.02   8.07   8.11      0
i "Pad"          28      4  0.47   8.02   8.04   8.07   8.09

i "Keys"         16   1.44  0.49   9.06
i "Keys"       17.5   0.48  0.63   9.02
i "Keys"         18   0.96  0.49   9.06
i "Keys"         19   0.96  0.49   9.09
i "Keys"         20   1.44  0.49   9.08
i "Keys"       21.5   0.48  0.46   9.04
i "Keys"         22   0.96  0.49   9.08
i "Keys"         23   0.96  0.49   9.11
i "Keys"         24   1.44  0.49   9.11
i "Keys"       25.5   0.48  0.46   9.07
i "Keys"         26   0.96  0.49   9.11
i "Keys"         27   0.96  0.49  10.02
i "Keys"         28   0.96  0.49  10.01
i "Keys"         29   0.96  0.49   9.09

i "Pluck"        16    0.2  0.39   8.04
i "Pluck"     16.25    0.2  0.28   8.09
i "Pluck"      16.5    0.2  0.28   8.06
i "Pluck"     16.75    0.2  0.28   9.02
i "Pluck"        17    0.2  0.39   8.09
i "Pluck"     17.25    0.2  0.28   9.04
i "Pluck"      17.5    0.2  0.28   9.02
i "Pluck"     17.75    0.2  0.28   8.06
i "Pluck"        18    0.2  0.39   8.04
i "Pluck"     18.25    0.2  0.28   8.09
i "Pluck"      18.5    0.2  0.28   8.06
i "Pluck"     18.75    0.2  0.28   9.02
i "Pluck"        19    0.2  0.39   8.09
i "Pluck"     19.25    0.2  0.28   9.04
i "Pluck"      19.5    0.2  0.28   9.02
i "Pluck"     19.75    0.2  0.28   8.06
i "Pluck"        20    0.2  0.39   8.04
i "Pluck"     20.25    0.2  0.28   8.11
i "Pluck"      20.5    0.2  0.28   8.08
i "Pluck"     20.75    0.2  0.28   9.04
i "Pluck"        21    0.2  0.39   8.11
i "Pluck"     21.25    0.2  0.28   9.08
i "Pluck"      21.5    0.2  0.28   9.04
i "Pluck"     21.75    0.2  0.28   8.08
i "Pluck"        22    0.2  0.39   8.04
i "Pluck"     22.25    0.2  0.28   8.11
i "Pluck"      22.5    0.2  0.28   8.08
i "Pluck"     22.75    0.2  0.28   9.04
i "Pluck"        23    0.2  0.39   8.11
i "Pluck"     23.25    0.2  0.28   9.08
i "Pluck"      23.5    0.2  0.28   9.04
i "Pluck"     23.75    0.2  0.28   8.08
i "Pluck"        24    0.2  0.39   8.02
i "Pluck"     24.25    0.2  0.28   8.11
i "Pluck"      24.5    0.2  0.28   8.07
i "Pluck"     24.75    0.2  0.28   9.02
i "Pluck"        25    0.2  0.39   8.11
i "Pluck"     25.25    0.2  0.28   9.07
i "Pluck"      25.5    0.2  0.28   9.02
i "Pluck"     25.75    0.2  0.28   8.07
i "Pluck"        26    0.2  0.39   8.02
i "Pluck"     26.25    0.2  0.28   8.11
i "Pluck"      26.5    0.2  0.28   8.07
i "Pluck"     26.75    0.2  0.28   9.02
i "Pluck"        27    0.2  0.39   8.11
i "Pluck"     27.25    0.2  0.28   9.07
i "Pluck"      27.5    0.2  0.28   9.02
i "Pluck"     27.75    0.2  0.28   8.07

i "Hum"          16   1.44  0.80   8.06
i "Hum"        17.5   0.48  0.93   8.02
i "Hum"          18   0.96  0.84   8.06
i "Hum"          19   0.96  0.89   8.09
i "Hum"          20   1.44  0.92   8.08
i "Hum"        21.5   0.48  0.81   8.04
i "Hum"          22   0.96  0.96   8.08
i "Hum"          23    0.8  1.04   8.11
i "Hum"          24   1.44  0.80   8.11
i "Hum"        25.5   0.48  0.70   8.07
i "Hum"          26   0.96  0.86   8.11
i "Hum"          27   0.96  0.92   9.02
i "Hum"          28   0.96  0.95   9.01
i "Hum"          29    0.8  1.04   9.04

; ---- Verse, bars 9 to 16: a town whose houses get on well ----

i "Bright"       32     32  0.45   0.60

i "Crash"        32      1  0.43

i "Kick"         32   0.25  0.72
i "Kick"       33.5   0.25  0.66
i "Kick"       34.5   0.25  0.66
i "Kick"         36   0.25  0.72
i "Kick"       37.5   0.25  0.66
i "Kick"       38.5   0.25  0.66
i "Kick"       39.5   0.25  0.66
i "Kick"         40   0.25  0.72
i "Kick"       41.5   0.25  0.66
i "Kick"       42.5   0.25  0.66
i "Kick"         44   0.25  0.72
i "Kick"       45.5   0.25  0.66
i "Kick"       46.5   0.25  0.66
i "Kick"       47.5   0.25  0.66
i "Kick"         48   0.25  0.72
i "Kick"       49.5   0.25  0.66
i "Kick"       50.5   0.25  0.66
i "Kick"         52   0.25  0.72
i "Kick"       53.5   0.25  0.66
i "Kick"       54.5   0.25  0.66
i "Kick"       55.5   0.25  0.66
i "Kick"         56   0.25  0.72
i "Kick"       57.5   0.25  0.66
i "Kick"       58.5   0.25  0.66
i "Kick"         60   0.25  0.72
i "Kick"       61.5   0.25  0.66
i "Kick"       62.5   0.25  0.66
i "Kick"       63.5   0.25  0.66

i "Snare"        49   0.25  0.43
i "Snare"        51   0.25  0.47
i "Snare"        53   0.25  0.43
i "Snare"        55   0.25  0.47
i "Snare"        57   0.25  0.43
i "Snare"        59   0.25  0.47
i "Snare"        61   0.25  0.43
i "Snare"      62.5   0.25  0.34
i "Snare"     62.75   0.25  0.47
i "Snare"        63   0.25  0.47
i "Snare"     63.25   0.25  0.47
i "Snare"      63.5   0.25  0.57
i "Snare"     63.75   0.25  0.57

i "Rim"          33   0.25  0.39
i "Rim"          35   0.25  0.39
i "Rim"          37   0.25  0.39
i "Rim"        38.5   0.25  0.53
i "Rim"          39   0.25  0.39
i "Rim"          39   0.25  0.53
i "Rim"          41   0.25  0.39
i "Rim"          43   0.25  0.39
i "Rim"          45   0.25  0.39
i "Rim"        46.5   0.25  0.53
i "Rim"          47   0.25  0.39
i "Rim"          47   0.25  0.53

i "Harness"    32.5   0.25  0.36
i "Harness"    33.5   0.25  0.36
i "Harness"    34.5   0.25  0.36
i "Harness"    35.5   0.25  0.36
i "Harness"    36.5   0.25  0.36
i "Harness"    37.5   0.25  0.36
i "Harness"    38.5   0.25  0.36
i "Harness"    39.5   0.25  0.36
i "Harness"    40.5   0.25  0.36
i "Harness"    41.5   0.25  0.36
i "Harness"    42.5   0.25  0.36
i "Harness"    43.5   0.25  0.36
i "Harness"    44.5   0.25  0.36
i "Harness"    45.5   0.25  0.36
i "Harness"    46.5   0.25  0.36
i "Harness"    47.5   0.25  0.36
i "Harness"    48.5   0.25  0.36
i "Harness"    49.5   0.25  0.36
i "Harness"    50.5   0.25  0.36
i "Harness"      51   0.25  0.25
i "Harness"    51.5   0.25  0.36
i "Harness"    52.5   0.25  0.36
i "Harness"    53.5   0.25  0.36
i "Harness"    54.5   0.25  0.36
i "Harness"      55   0.25  0.25
i "Harness"    55.5   0.25  0.36
i "Harness"    56.5   0.25  0.36
i "Harness"    57.5   0.25  0.36
i "Harness"    58.5   0.25  0.36
i "Harness"      59   0.25  0.25
i "Harness"    59.5   0.25  0.36
i "Harness"    60.5   0.25  0.36
i "Harness"    61.5   0.25  0.36
i "Harness"    62.5   0.25  0.36
i "Harness"      63   0.25  0.25
i "Harness"    63.5   0.25  0.36

i "Shaker"       48   0.25  0.19
i "Shaker"    48.25   0.25  0.08
i "Shaker"     48.5   0.25  0.12
i "Shaker"    48.75   0.25  0.09
i "Shaker"       49   0.25  0.17
i "Shaker"    49.25   0.25  0.08
i "Shaker"     49.5   0.25  0.13
i "Shaker"    49.75   0.25  0.09
i "Shaker"       50   0.25  0.17
i "Shaker"    50.25   0.25  0.08
i "Shaker"     50.5   0.25  0.12
i "Shaker"    50.75   0.25  0.09
i "Shaker"       51   0.25  0.19
i "Shaker"    51.25   0.25  0.08
i "Shaker"     51.5   0.25  0.12
i "Shaker"    51.75   0.25  0.09
i "Shaker"       52   0.25  0.19
i "Shaker"    52.25   0.25  0.08
i "Shaker"     52.5   0.25  0.12
i "Shaker"    52.75   0.25  0.09
i "Shaker"       53   0.25  0.17
i "Shaker"    53.25   0.25  0.08
i "Shaker"     53.5   0.25  0.13
i "Shaker"    53.75   0.25  0.09
i "Shaker"       54   0.25  0.17
i "Shaker"    54.25   0.25  0.08
i "Shaker"     54.5   0.25  0.12
i "Shaker"    54.75   0.25  0.09
i "Shaker"       55   0.25  0.19
i "Shaker"    55.25   0.25  0.08
i "Shaker"     55.5   0.25  0.12
i "Shaker"    55.75   0.25  0.09
i "Shaker"       56   0.25  0.19
i "Shaker"    56.25   0.25  0.08
i "Shaker"     56.5   0.25  0.12
i "Shaker"    56.75   0.25  0.09
i "Shaker"       57   0.25  0.17
i "Shaker"    57.25   0.25  0.08
i "Shaker"     57.5   0.25  0.13
i "Shaker"    57.75   0.25  0.09
i "Shaker"       58   0.25  0.17
i "Shaker"    58.25   0.25  0.08
i "Shaker"     58.5   0.25  0.12
i "Shaker"    58.75   0.25  0.09
i "Shaker"       59   0.25  0.19
i "Shaker"    59.25   0.25  0.08
i "Shaker"     59.5   0.25  0.12
i "Shaker"    59.75   0.25  0.09
i "Shaker"       60   0.25  0.19
i "Shaker"    60.25   0.25  0.08
i "Shaker"     60.5   0.25  0.12
i "Shaker"    60.75   0.25  0.09
i "Shaker"       61   0.25  0.17
i "Shaker"    61.25   0.25  0.08
i "Shaker"     61.5   0.25  0.13
i "Shaker"    61.75   0.25  0.09
i "Shaker"       62   0.25  0.17
i "Shaker"    62.25   0.25  0.08
i "Shaker"     62.5   0.25  0.12
i "Shaker"    62.75   0.25  0.09
i "Shaker"       63   0.25  0.19
i "Shaker"    63.25   0.25  0.08
i "Shaker"     63.5   0.25  0.12
i "Shaker"    63.75   0.25  0.09

i "Gut"          32    1.3  0.64   6.02
i "Gut"        33.5    0.9  0.58   6.02
i "Gut"        34.5    1.3  0.58   7.02
i "Gut"          36    1.3  0.64   6.02
i "Gut"        37.5    0.9  0.58   6.02
i "Gut"        38.5    1.3  0.58   7.02
i "Gut"          40    1.3  0.64   6.02
i "Gut"        41.5    0.9  0.58   6.02
i "Gut"        42.5    1.3  0.58   7.02
i "Gut"          44    1.3  0.64   6.09
i "Gut"        45.5    0.9  0.58   6.09
i "Gut"        46.5    1.3  0.58   7.09
i "Gut"          48    1.3  0.64   6.02
i "Gut"        49.5    0.9  0.58   6.02
i "Gut"        50.5    1.3  0.58   7.02
i "Gut"          52    1.3  0.64   6.02
i "Gut"        53.5    0.9  0.58   6.02
i "Gut"        54.5    1.3  0.58   7.02
i "Gut"          56    1.3  0.64   6.02
i "Gut"        57.5    0.9  0.58   6.02
i "Gut"        58.5    1.3  0.58   7.02
i "Gut"          60    1.3  0.64   6.02
i "Gut"        61.5    0.9  0.58   6.02
i "Gut"        62.5    1.3  0.58   7.09

i "Keys"       32.5   0.48  0.36   7.09
i "Keys"         33   0.48  0.39   8.02
i "Keys"       33.5   0.48  0.36   8.04
i "Keys"         34   0.96  0.39   8.06
i "Keys"         35   0.48  0.39   8.04
i "Keys"       35.5   0.48  0.36   8.02
i "Keys"         36   0.72  0.39   8.04
i "Keys"      36.75   0.72  0.36   8.08
i "Keys"       37.5   0.48  0.36   8.11
i "Keys"         38   0.96  0.39   8.08
i "Keys"       40.5   0.48  0.36   7.11
i "Keys"         41   0.48  0.39   8.02
i "Keys"       41.5   0.48  0.36   8.07
i "Keys"         42   0.96  0.39   8.11
i "Keys"         43   0.48  0.39   8.09
i "Keys"       43.5   0.48  0.36   8.07
i "Keys"         44   0.72  0.39   8.09
i "Keys"      44.75   0.72  0.36   8.07
i "Keys"       45.5   0.48  0.36   8.02
i "Keys"         46   0.96  0.39   8.04
i "Keys"       48.5   0.48  0.36   7.09
i "Keys"         49   0.48  0.39   8.02
i "Keys"       49.5   0.48  0.36   8.04
i "Keys"         50   0.96  0.39   8.06
i "Keys"         51   0.48  0.39   8.09
i "Keys"       51.5   0.48  0.36   8.06
i "Keys"         52   0.72  0.39   8.08
i "Keys"      52.75   0.72  0.36   8.11
i "Keys"       53.5   0.48  0.36   9.02
i "Keys"         54   0.96  0.39   8.11
i "Keys"         55   0.96  0.39   8.08
i "Keys"         56   0.48  0.39   8.09
i "Keys"       56.5   0.48  0.36   8.11
i "Keys"         57   0.48  0.39   9.02
i "Keys"       57.5   0.48  0.36   8.11
i "Keys"         58   0.96  0.39   8.10
i "Keys"         59   0.96  0.39   8.07
i "Keys"         60   0.72  0.39   8.06
i "Keys"      60.75   0.72  0.36   8.04
i "Keys"       61.5   0.48  0.36   8.02
i "Keys"         62   0.48  0.39   8.04
i "Keys"       62.5   0.48  0.36   8.01

i "Pluck"        32    0.2  0.28   8.02
i "Pluck"     32.25    0.2  0.20   8.06
i "Pluck"      32.5    0.2  0.20   8.04
i "Pluck"      32.5   0.48  0.71   8.09
i "Pluck"     32.75    0.2  0.20   8.09
i "Pluck"        33    0.2  0.28   8.06
i "Pluck"        33   0.48  0.75   9.02
i "Pluck"     33.25    0.2  0.20   9.02
i "Pluck"      33.5    0.2  0.20   8.09
i "Pluck"      33.5   0.48  0.71   9.04
i "Pluck"     33.75    0.2  0.20   8.04
i "Pluck"        34    0.2  0.28   8.02
i "Pluck"        34   0.96  0.75   9.06
i "Pluck"     34.25    0.2  0.20   8.06
i "Pluck"      34.5    0.2  0.20   8.04
i "Pluck"     34.75    0.2  0.20   8.09
i "Pluck"        35    0.2  0.28   8.06
i "Pluck"        35   0.48  0.75   9.04
i "Pluck"     35.25    0.2  0.20   9.02
i "Pluck"      35.5    0.2  0.20   8.09
i "Pluck"      35.5   0.48  0.71   9.02
i "Pluck"     35.75    0.2  0.20   8.04
i "Pluck"        36    0.2  0.28   8.04
i "Pluck"        36   0.72  0.75   9.04
i "Pluck"     36.25    0.2  0.20   8.11
i "Pluck"      36.5    0.2  0.20   8.08
i "Pluck"     36.75    0.2  0.20   9.04
i "Pluck"     36.75   0.72  0.71   9.08
i "Pluck"        37    0.2  0.28   8.11
i "Pluck"     37.25    0.2  0.20   9.08
i "Pluck"      37.5    0.2  0.20   9.04
i "Pluck"      37.5   0.48  0.71   9.11
i "Pluck"     37.75    0.2  0.20   8.08
i "Pluck"        38    0.2  0.28   8.04
i "Pluck"        38   0.96  0.75   9.08
i "Pluck"     38.25    0.2  0.20   8.11
i "Pluck"      38.5    0.2  0.20   8.08
i "Pluck"     38.75    0.2  0.20   9.04
i "Pluck"        39    0.2  0.28   8.11
i "Pluck"     39.25    0.2  0.20   9.08
i "Pluck"      39.5    0.2  0.20   9.04
i "Pluck"     39.75    0.2  0.20   8.08
i "Pluck"        40    0.2  0.28   8.02
i "Pluck"     40.25    0.2  0.20   8.11
i "Pluck"      40.5    0.2  0.20   8.07
i "Pluck"      40.5   0.48  0.71   8.11
i "Pluck"     40.75    0.2  0.20   9.02
i "Pluck"        41    0.2  0.28   8.11
i "Pluck"        41   0.48  0.75   9.02
i "Pluck"     41.25    0.2  0.20   9.07
i "Pluck"      41.5    0.2  0.20   9.02
i "Pluck"      41.5   0.48  0.71   9.07
i "Pluck"     41.75    0.2  0.20   8.07
i "Pluck"        42    0.2  0.28   8.02
i "Pluck"        42   0.96  0.75   9.11
i "Pluck"     42.25    0.2  0.20   8.11
i "Pluck"      42.5    0.2  0.20   8.07
i "Pluck"     42.75    0.2  0.20   9.02
i "Pluck"        43    0.2  0.28   8.11
i "Pluck"        43   0.48  0.75   9.09
i "Pluck"     43.25    0.2  0.20   9.07
i "Pluck"      43.5    0.2  0.20   9.02
i "Pluck"      43.5   0.48  0.71   9.07
i "Pluck"     43.75    0.2  0.20   8.07
i "Pluck"        44    0.2  0.28   8.02
i "Pluck"        44   0.72  0.75   9.09
i "Pluck"     44.25    0.2  0.20   8.07
i "Pluck"      44.5    0.2  0.20   8.04
i "Pluck"     44.75    0.2  0.20   8.09
i "Pluck"     44.75   0.72  0.71   9.07
i "Pluck"        45    0.2  0.28   8.07
i "Pluck"     45.25    0.2  0.20   9.02
i "Pluck"      45.5    0.2  0.20   8.09
i "Pluck"      45.5   0.48  0.71   9.02
i "Pluck"     45.75    0.2  0.20   8.04
i "Pluck"        46    0.2  0.28   8.02
i "Pluck"        46   0.96  0.75   9.04
i "Pluck"     46.25    0.2  0.20   8.07
i "Pluck"      46.5    0.2  0.20   8.04
i "Pluck"     46.75    0.2  0.20   8.09
i "Pluck"        47    0.2  0.28   8.07
i "Pluck"     47.25    0.2  0.20   9.02
i "Pluck"      47.5    0.2  0.20   8.09
i "Pluck"     47.75    0.2  0.20   8.04
i "Pluck"        48    0.2  0.28   8.02
i "Pluck"     48.25    0.2  0.20   8.06
i "Pluck"      48.5    0.2  0.20   8.04
i "Pluck"      48.5   0.48  0.71   8.09
i "Pluck"     48.75    0.2  0.20   8.09
i "Pluck"        49    0.2  0.28   8.06
i "Pluck"        49   0.48  0.75   9.02
i "Pluck"     49.25    0.2  0.20   9.02
i "Pluck"      49.5    0.2  0.20   8.09
i "Pluck"      49.5   0.48  0.71   9.04
i "Pluck"     49.75    0.2  0.20   8.04
i "Pluck"        50    0.2  0.28   8.02
i "Pluck"        50   0.96  0.75   9.06
i "Pluck"     50.25    0.2  0.20   8.06
i "Pluck"      50.5    0.2  0.20   8.04
i "Pluck"     50.75    0.2  0.20   8.09
i "Pluck"        51    0.2  0.28   8.06
i "Pluck"        51   0.48  0.75   9.09
i "Pluck"     51.25    0.2  0.20   9.02
i "Pluck"      51.5    0.2  0.20   8.09
i "Pluck"      51.5   0.48  0.71   9.06
i "Pluck"     51.75    0.2  0.20   8.04
i "Pluck"        52    0.2  0.28   8.04
i "Pluck"        52   0.72  0.75   9.08
i "Pluck"     52.25    0.2  0.20   8.11
i "Pluck"      52.5    0.2  0.20   8.08
i "Pluck"     52.75    0.2  0.20   9.04
i "Pluck"     52.75   0.72  0.71   9.11
i "Pluck"        53    0.2  0.28   8.11
i "Pluck"     53.25    0.2  0.20   9.08
i "Pluck"      53.5    0.2  0.20   9.04
i "Pluck"      53.5   0.48  0.71  10.02
i "Pluck"     53.75    0.2  0.20   8.08
i "Pluck"        54    0.2  0.28   8.04
i "Pluck"        54   0.96  0.75   9.11
i "Pluck"     54.25    0.2  0.20   8.11
i "Pluck"      54.5    0.2  0.20   8.08
i "Pluck"     54.75    0.2  0.20   9.04
i "Pluck"        55    0.2  0.28   8.11
i "Pluck"        55   0.96  0.75   9.08
i "Pluck"     55.25    0.2  0.20   9.08
i "Pluck"      55.5    0.2  0.20   9.04
i "Pluck"     55.75    0.2  0.20   8.08
i "Pluck"        56    0.2  0.28   8.02
i "Pluck"        56   0.48  0.75   9.09
i "Pluck"     56.25    0.2  0.20   8.11
i "Pluck"      56.5    0.2  0.20   8.07
i "Pluck"      56.5   0.48  0.71   9.11
i "Pluck"     56.75    0.2  0.20   9.02
i "Pluck"        57    0.2  0.28   8.11
i "Pluck"        57   0.48  0.75  10.02
i "Pluck"     57.25    0.2  0.20   9.07
i "Pluck"      57.5    0.2  0.20   9.02
i "Pluck"      57.5   0.48  0.71   9.11
i "Pluck"     57.75    0.2  0.20   8.07
i "Pluck"        58    0.2  0.28   8.02
i "Pluck"        58   0.96  0.75   9.10
i "Pluck"     58.25    0.2  0.20   8.07
i "Pluck"      58.5    0.2  0.20   8.04
i "Pluck"     58.75    0.2  0.20   8.10
i "Pluck"        59    0.2  0.28   8.07
i "Pluck"        59   0.96  0.75   9.07
i "Pluck"     59.25    0.2  0.20   9.02
i "Pluck"      59.5    0.2  0.20   8.10
i "Pluck"     59.75    0.2  0.20   8.04
i "Pluck"        60    0.2  0.28   8.02
i "Pluck"        60   0.72  0.75   9.06
i "Pluck"     60.25    0.2  0.20   8.09
i "Pluck"      60.5    0.2  0.20   8.06
i "Pluck"     60.75    0.2  0.20   9.02
i "Pluck"     60.75   0.72  0.71   9.04
i "Pluck"        61    0.2  0.28   8.09
i "Pluck"     61.25    0.2  0.20   9.06
i "Pluck"      61.5   0.48  0.71   9.02
i "Pluck"      61.5    0.2  0.20   9.02
i "Pluck"     61.75    0.2  0.20   8.06
i "Pluck"        62    0.2  0.28   8.01
i "Pluck"        62   0.48  0.75   9.04
i "Pluck"     62.25    0.2  0.20   8.07
i "Pluck"      62.5    0.2  0.20   8.04
i "Pluck"      62.5   0.48  0.71   9.01
i "Pluck"     62.75    0.2  0.20   8.09
i "Pluck"        63    0.2  0.28   8.07
i "Pluck"     63.25    0.2  0.20   9.01
i "Pluck"      63.5    0.2  0.20   8.09
i "Pluck"     63.75    0.2  0.20   8.04

; ---- Up the slope, bars 17 to 24: the cable leads uphill ----

i "Bright"       64     32  0.50   0.80

i "Riser"        80   15.5  0.62

i "Kick"         64   0.25  0.76
i "Kick"       65.5   0.25  0.70
i "Kick"       66.5   0.25  0.70
i "Kick"         68   0.25  0.76
i "Kick"       69.5   0.25  0.70
i "Kick"       70.5   0.25  0.70
i "Kick"       71.5   0.25  0.70
i "Kick"         72   0.25  0.76
i "Kick"       73.5   0.25  0.70
i "Kick"       74.5   0.25  0.70
i "Kick"         76   0.25  0.76
i "Kick"       77.5   0.25  0.70
i "Kick"       78.5   0.25  0.70
i "Kick"       79.5   0.25  0.70
i "Kick"         80   0.25  0.76
i "Kick"       81.5   0.25  0.70
i "Kick"       82.5   0.25  0.70
i "Kick"         84   0.25  0.76
i "Kick"       85.5   0.25  0.70
i "Kick"       86.5   0.25  0.70
i "Kick"       87.5   0.25  0.70
i "Kick"         88   0.25  0.76
i "Kick"       89.5   0.25  0.70
i "Kick"       90.5   0.25  0.70
i "Kick"         92   0.25  0.79

i "Snare"        65   0.25  0.55
i "Snare"        67   0.25  0.55
i "Snare"        69   0.25  0.55
i "Snare"        71   0.25  0.55
i "Snare"        73   0.25  0.55
i "Snare"        75   0.25  0.55
i "Snare"        77   0.25  0.55
i "Snare"        79   0.25  0.55
i "Snare"        81   0.25  0.55
i "Snare"        83   0.25  0.55
i "Snare"        85   0.25  0.55
i "Snare"        87   0.25  0.55
i "Snare"        89   0.25  0.55
i "Snare"        89   0.25  0.29
i "Snare"        90   0.25  0.29
i "Snare"      90.5   0.25  0.29
i "Snare"        91   0.25  0.55
i "Snare"        91   0.25  0.29
i "Snare"     91.25   0.25  0.29
i "Snare"      91.5   0.25  0.29
i "Snare"     91.75   0.25  0.29

i "Rim"          93   0.25  0.84
i "Rim"        93.5   0.25  0.84
i "Rim"        94.5   0.25  0.84

i "Skin"         95   0.25  0.51   7.04
i "Skin"      95.25   0.25  0.51   7.04
i "Skin"       95.5   0.25  0.62   7.04
i "Skin"      95.75   0.25  0.62   7.04

i "Gut"          64   0.45  0.69   5.11
i "Gut"       64.75    0.2  0.62   5.11
i "Gut"        65.5   0.45  0.62   6.11
i "Gut"        66.5   0.45  0.62   5.11
i "Gut"        67.5    0.4  0.62   6.06
i "Gut"          68   0.45  0.69   6.06
i "Gut"       68.75    0.2  0.62   6.06
i "Gut"        69.5   0.45  0.62   7.06
i "Gut"        70.5   0.45  0.62   6.06
i "Gut"        71.5    0.4  0.62   7.01
i "Gut"          72   0.45  0.69   6.07
i "Gut"       72.75    0.2  0.62   6.07
i "Gut"        73.5   0.45  0.62   7.07
i "Gut"        74.5   0.45  0.62   6.07
i "Gut"        75.5    0.4  0.62   7.02
i "Gut"          76   0.45  0.69   6.06
i "Gut"       76.75    0.2  0.62   6.06
i "Gut"        77.5   0.45  0.62   7.06
i "Gut"        78.5   0.45  0.62   6.06
i "Gut"        79.5    0.4  0.62   6.05
i "Gut"          80   0.45  0.69   6.04
i "Gut"       80.75    0.2  0.62   6.04
i "Gut"        81.5   0.45  0.62   7.04
i "Gut"        82.5   0.45  0.62   6.04
i "Gut"        83.5    0.4  0.62   6.11
i "Gut"          84   0.45  0.69   6.06
i "Gut"       84.75    0.2  0.62   6.06
i "Gut"        85.5   0.45  0.62   7.06
i "Gut"        86.5   0.45  0.62   6.06
i "Gut"        87.5    0.4  0.62   7.01
i "Gut"          88   0.45  0.69   6.07
i "Gut"       88.75    0.2  0.62   6.07
i "Gut"        89.5   0.45  0.62   7.07
i "Gut"        90.5   0.45  0.62   6.07
i "Gut"        91.5    0.4  0.62   6.00
i "Gut"          92    0.9  0.66   5.09

i "Pad"          64      4  0.30   7.11   8.02   8.06   8.09
i "Pad"          68      4  0.33   8.01   8.04   8.06   8.09
i "Pad"          72      4  0.34   7.11   8.02   8.07   9.06
i "Pad"          76      4  0.37   8.02   8.06   8.09      0
i "Pad"          80      4  0.39   7.11   8.02   8.04   8.07
i "Pad"          84      4  0.41   7.09   8.01   8.04   8.06
i "Pad"          88      4  0.43   7.11   8.02   8.07   9.06
i "Pad"          92      4  0.46   7.09   8.02   8.04   8.07

i "Keys"         64   0.48  0.37   8.06
i "Keys"       64.5   0.48  0.35   8.02
i "Keys"         65   0.48  0.37   7.11
i "Keys"       65.5   0.48  0.35   8.02
i "Keys"         66   0.72  0.37   8.06
i "Keys"      66.75   0.72  0.35   8.09
i "Keys"       67.5   0.48  0.35   8.06
i "Keys"         68   0.48  0.37   8.04
i "Keys"       68.5   0.48  0.35   8.01
i "Keys"         69   0.48  0.37   7.09
i "Keys"       69.5   0.48  0.35   8.01
i "Keys"         70   0.72  0.37   8.04
i "Keys"      70.75   0.72  0.35   8.06
i "Keys"       71.5   0.48  0.35   8.09
i "Keys"         72   0.48  0.37   8.11
i "Keys"       72.5   0.48  0.35   8.07
i "Keys"         73   0.48  0.37   8.02
i "Keys"       73.5   0.48  0.35   8.07
i "Keys"         74   0.72  0.37   8.11
i "Keys"      74.75   0.72  0.35   8.09
i "Keys"       75.5   0.48  0.35   8.07
i "Keys"         76   0.96  0.37   8.09
i "Keys"         77   0.96  0.37   8.06
i "Keys"         78   0.96  0.37   8.02
i "Keys"         80   0.48  0.37   8.07
i "Keys"       80.5   0.48  0.35   8.04
i "Keys"         81   0.48  0.37   7.11
i "Keys"       81.5   0.48  0.35   8.04
i "Keys"         82   0.72  0.37   8.07
i "Keys"      82.75   0.72  0.35   8.11
i "Keys"       83.5   0.48  0.35   8.07
i "Keys"         84   0.48  0.37   8.09
i "Keys"       84.5   0.48  0.35   8.06
i "Keys"         85   0.48  0.37   8.01
i "Keys"       85.5   0.48  0.35   8.06
i "Keys"         86   0.72  0.37   8.09
i "Keys"      86.75   0.72  0.35   9.01
i "Keys"       87.5   0.48  0.35   8.09
i "Keys"         88   0.48  0.37   8.11
i "Keys"       88.5   0.48  0.35   8.07
i "Keys"         89   0.48  0.37   8.11
i "Keys"       89.5   0.48  0.35   9.02
i "Keys"         90   0.48  0.37   8.11
i "Keys"       90.5   0.48  0.35   9.02
i "Keys"         91   0.48  0.37   9.04
i "Keys"       91.5   0.48  0.35   9.02
i "Keys"         92   0.96  0.37   9.04

i "Pluck"        64   0.48  0.78   9.06
i "Pluck"      64.5   0.48  0.74   9.02
i "Pluck"        65   0.48  0.78   8.11
i "Pluck"      65.5   0.48  0.74   9.02
i "Pluck"        66   0.72  0.78   9.06
i "Pluck"     66.75   0.72  0.74   9.09
i "Pluck"      67.5   0.48  0.74   9.06
i "Pluck"        68   0.48  0.78   9.04
i "Pluck"      68.5   0.48  0.74   9.01
i "Pluck"        69   0.48  0.78   8.09
i "Pluck"      69.5   0.48  0.74   9.01
i "Pluck"        70   0.72  0.78   9.04
i "Pluck"     70.75   0.72  0.74   9.06
i "Pluck"      71.5   0.48  0.74   9.09
i "Pluck"        72   0.48  0.78   9.11
i "Pluck"      72.5   0.48  0.74   9.07
i "Pluck"        73   0.48  0.78   9.02
i "Pluck"      73.5   0.48  0.74   9.07
i "Pluck"        74   0.72  0.78   9.11
i "Pluck"     74.75   0.72  0.74   9.09
i "Pluck"      75.5   0.48  0.74   9.07
i "Pluck"        76   0.96  0.78   9.09
i "Pluck"        77   0.96  0.78   9.06
i "Pluck"        78   0.96  0.78   9.02
i "Pluck"        80   0.48  0.78   9.07
i "Pluck"      80.5   0.48  0.74   9.04
i "Pluck"        81   0.48  0.78   8.11
i "Pluck"      81.5   0.48  0.74   9.04
i "Pluck"        82   0.72  0.78   9.07
i "Pluck"     82.75   0.72  0.74   9.11
i "Pluck"      83.5   0.48  0.74   9.07
i "Pluck"        84   0.48  0.78   9.09
i "Pluck"      84.5   0.48  0.74   9.06
i "Pluck"        85   0.48  0.78   9.01
i "Pluck"      85.5   0.48  0.74   9.06
i "Pluck"        86   0.72  0.78   9.09
i "Pluck"     86.75   0.72  0.74  10.01
i "Pluck"      87.5   0.48  0.74   9.09
i "Pluck"        88   0.48  0.78   9.11
i "Pluck"      88.5   0.48  0.74   9.07
i "Pluck"        89   0.48  0.78   9.11
i "Pluck"      89.5   0.48  0.74  10.02
i "Pluck"        90   0.48  0.78   9.11
i "Pluck"      90.5   0.48  0.74  10.02
i "Pluck"        91   0.48  0.78  10.04
i "Pluck"      91.5   0.48  0.74  10.02
i "Pluck"        92   0.96  0.78  10.04

i "Hum"          78   0.48  0.69   8.06
i "Hum"        78.5   0.48  0.77   8.09
i "Hum"          79    0.8  0.99   9.02

i "Swarm"        64   0.48  0.30   9.06
i "Swarm"      64.5   0.48  0.30   9.02
i "Swarm"        65   0.48  0.30   8.11
i "Swarm"      65.5   0.48  0.30   9.02
i "Swarm"        66   0.72  0.30   9.06
i "Swarm"     66.75   0.72  0.30   9.09
i "Swarm"      67.5   0.48  0.30   9.06
i "Swarm"        68   0.48  0.34   9.04
i "Swarm"      68.5   0.48  0.34   9.01
i "Swarm"        69   0.48  0.34   8.09
i "Swarm"      69.5   0.48  0.34   9.01
i "Swarm"        70   0.72  0.34   9.04
i "Swarm"     70.75   0.72  0.34   9.06
i "Swarm"      71.5   0.48  0.34   9.09
i "Swarm"        72   0.48  0.39   9.11
i "Swarm"      72.5   0.48  0.39   9.07
i "Swarm"        73   0.48  0.39   9.02
i "Swarm"      73.5   0.48  0.39   9.07
i "Swarm"        74   0.72  0.39   9.11
i "Swarm"     74.75   0.72  0.39   9.09
i "Swarm"      75.5   0.48  0.39   9.07
i "Swarm"        76   0.96  0.43   9.09
i "Swarm"        77   0.96  0.43   9.06
i "Swarm"        78   0.96  0.43   9.02
i "Swarm"        80   0.48  0.48   9.07
i "Swarm"      80.5   0.48  0.48   9.04
i "Swarm"        81   0.48  0.48   8.11
i "Swarm"      81.5   0.48  0.48   9.04
i "Swarm"        82   0.72  0.48   9.07
i "Swarm"     82.75   0.72  0.48   9.11
i "Swarm"      83.5   0.48  0.48   9.07
i "Swarm"        84   0.48  0.52   9.09
i "Swarm"      84.5   0.48  0.52   9.06
i "Swarm"        85   0.48  0.52   9.01
i "Swarm"      85.5   0.48  0.52   9.06
i "Swarm"        86   0.72  0.52   9.09
i "Swarm"     86.75   0.72  0.52  10.01
i "Swarm"      87.5   0.48  0.52   9.09
i "Swarm"        88   0.48  0.57   9.11
i "Swarm"      88.5   0.48  0.57   9.07
i "Swarm"        89   0.48  0.57   9.11
i "Swarm"      89.5   0.48  0.57  10.02
i "Swarm"        90   0.48  0.57   9.11
i "Swarm"      90.5   0.48  0.57  10.02
i "Swarm"        91   0.48  0.57  10.04
i "Swarm"      91.5   0.48  0.57  10.02
i "Swarm"        92   0.96  0.61  10.04

i "Bee"          92      4  0.75   7.09

; ---- Refrain, bars 25 to 32: the whole slope hums along ----

i "Bright"       96     32  0.70   0.75

i "Boom"         96      2  0.41

i "Crash"        96      1  0.63
i "Crash"       112      1  0.38

i "Clap"         97   0.25  0.56
i "Clap"         99   0.25  0.56
i "Clap"        101   0.25  0.56
i "Clap"        103   0.25  0.56
i "Clap"        105   0.25  0.56
i "Clap"        107   0.25  0.56
i "Clap"        109   0.25  0.56
i "Clap"        111   0.25  0.56
i "Clap"        113   0.25  0.56
i "Clap"        115   0.25  0.56
i "Clap"        117   0.25  0.56
i "Clap"        119   0.25  0.56
i "Clap"        121   0.25  0.56
i "Clap"        123   0.25  0.56
i "Clap"        125   0.25  0.56
i "Clap"        127   0.25  0.56

i "Skin"         96   0.25  0.87   7.04
i "Skin"         97   0.25  0.87   7.04
i "Skin"         98   0.25  0.87   7.04
i "Skin"         99   0.25  0.87   7.04
i "Skin"        100   0.25  0.87   7.04
i "Skin"        101   0.25  0.87   7.04
i "Skin"        102   0.25  0.87   7.04
i "Skin"        103   0.25  0.87   7.04
i "Skin"        104   0.25  0.87   7.04
i "Skin"        105   0.25  0.87   7.04
i "Skin"        106   0.25  0.87   7.04
i "Skin"        107   0.25  0.87   7.04
i "Skin"        108   0.25  0.87   7.04
i "Skin"        109   0.25  0.87   7.04
i "Skin"        110   0.25  0.87   7.04
i "Skin"        111   0.25  0.87   7.04
i "Skin"        111   0.25  0.69   7.09
i "Skin"     111.25   0.25  0.64   7.09
i "Skin"      111.5   0.25  0.78   7.06
i "Skin"     111.75   0.25  0.92   7.06
i "Skin"        112   0.25  0.87   7.04
i "Skin"        113   0.25  0.87   7.04
i "Skin"        114   0.25  0.87   7.04
i "Skin"        115   0.25  0.87   7.04
i "Skin"        116   0.25  0.87   7.04
i "Skin"        117   0.25  0.87   7.04
i "Skin"        118   0.25  0.87   7.04
i "Skin"        119   0.25  0.87   7.04
i "Skin"        120   0.25  0.87   7.04
i "Skin"        121   0.25  0.87   7.04
i "Skin"        122   0.25  0.87   7.04
i "Skin"        123   0.25  0.87   7.04
i "Skin"        124   0.25  0.87   7.04
i "Skin"        125   0.25  0.87   7.04
i "Skin"        126   0.25  0.87   7.04
i "Skin"        127   0.25  0.87   7.04
i "Skin"        127   0.25  0.69   7.11
i "Skin"     127.25   0.25  0.64   7.08
i "Skin"      127.5   0.25  0.78   7.06
i "Skin"     127.75   0.25  0.92   7.04

i "Harness"    96.5   0.25  0.66
i "Harness"    97.5   0.25  0.66
i "Harness"    98.5   0.25  0.66
i "Harness"    99.5   0.25  0.66
i "Harness"   100.5   0.25  0.66
i "Harness"   101.5   0.25  0.66
i "Harness"   102.5   0.25  0.66
i "Harness"   103.5   0.25  0.66
i "Harness"   104.5   0.25  0.66
i "Harness"   105.5   0.25  0.66
i "Harness"   106.5   0.25  0.66
i "Harness"   107.5   0.25  0.66
i "Harness"   108.5   0.25  0.66
i "Harness"   109.5   0.25  0.66
i "Harness"   110.5   0.25  0.66
i "Harness"   111.5   0.25  0.66
i "Harness"   112.5   0.25  0.66
i "Harness"   113.5   0.25  0.66
i "Harness"   114.5   0.25  0.66
i "Harness"   115.5   0.25  0.66
i "Harness"   116.5   0.25  0.66
i "Harness"   117.5   0.25  0.66
i "Harness"   118.5   0.25  0.66
i "Harness"   119.5   0.25  0.66
i "Harness"   120.5   0.25  0.66
i "Harness"   121.5   0.25  0.66
i "Harness"   122.5   0.25  0.66
i "Harness"   123.5   0.25  0.66
i "Harness"   124.5   0.25  0.66
i "Harness"   125.5   0.25  0.66
i "Harness"   126.5   0.25  0.66
i "Harness"   127.5   0.25  0.66

i "Shaker"       96   0.25  0.34
i "Shaker"    96.25   0.25  0.14
i "Shaker"     96.5   0.25  0.21
i "Shaker"    96.75   0.25  0.15
i "Shaker"       97   0.25  0.31
i "Shaker"    97.25   0.25  0.14
i "Shaker"     97.5   0.25  0.24
i "Shaker"    97.75   0.25  0.15
i "Shaker"       98   0.25  0.31
i "Shaker"    98.25   0.25  0.14
i "Shaker"     98.5   0.25  0.21
i "Shaker"    98.75   0.25  0.15
i "Shaker"       99   0.25  0.34
i "Shaker"    99.25   0.25  0.14
i "Shaker"     99.5   0.25  0.21
i "Shaker"    99.75   0.25  0.15
i "Shaker"      100   0.25  0.34
i "Shaker"   100.25   0.25  0.14
i "Shaker"    100.5   0.25  0.21
i "Shaker"   100.75   0.25  0.15
i "Shaker"      101   0.25  0.31
i "Shaker"   101.25   0.25  0.14
i "Shaker"    101.5   0.25  0.24
i "Shaker"   101.75   0.25  0.15
i "Shaker"      102   0.25  0.31
i "Shaker"   102.25   0.25  0.14
i "Shaker"    102.5   0.25  0.21
i "Shaker"   102.75   0.25  0.15
i "Shaker"      103   0.25  0.34
i "Shaker"   103.25   0.25  0.14
i "Shaker"    103.5   0.25  0.21
i "Shaker"   103.75   0.25  0.15
i "Shaker"      104   0.25  0.34
i "Shaker"   104.25   0.25  0.14
i "Shaker"    104.5   0.25  0.21
i "Shaker"   104.75   0.25  0.15
i "Shaker"      105   0.25  0.31
i "Shaker"   105.25   0.25  0.14
i "Shaker"    105.5   0.25  0.24
i "Shaker"   105.75   0.25  0.15
i "Shaker"      106   0.25  0.31
i "Shaker"   106.25   0.25  0.14
i "Shaker"    106.5   0.25  0.21
i "Shaker"   106.75   0.25  0.15
i "Shaker"      107   0.25  0.34
i "Shaker"   107.25   0.25  0.14
i "Shaker"    107.5   0.25  0.21
i "Shaker"   107.75   0.25  0.15
i "Shaker"      108   0.25  0.34
i "Shaker"   108.25   0.25  0.14
i "Shaker"    108.5   0.25  0.21
i "Shaker"   108.75   0.25  0.15
i "Shaker"      109   0.25  0.31
i "Shaker"   109.25   0.25  0.14
i "Shaker"    109.5   0.25  0.24
i "Shaker"   109.75   0.25  0.15
i "Shaker"      110   0.25  0.31
i "Shaker"   110.25   0.25  0.14
i "Shaker"    110.5   0.25  0.21
i "Shaker"   110.75   0.25  0.15
i "Shaker"      111   0.25  0.34
i "Shaker"   111.25   0.25  0.14
i "Shaker"    111.5   0.25  0.21
i "Shaker"   111.75   0.25  0.15
i "Shaker"      112   0.25  0.34
i "Shaker"   112.25   0.25  0.14
i "Shaker"    112.5   0.25  0.21
i "Shaker"   112.75   0.25  0.15
i "Shaker"      113   0.25  0.31
i "Shaker"   113.25   0.25  0.14
i "Shaker"    113.5   0.25  0.24
i "Shaker"   113.75   0.25  0.15
i "Shaker"      114   0.25  0.31
i "Shaker"   114.25   0.25  0.14
i "Shaker"    114.5   0.25  0.21
i "Shaker"   114.75   0.25  0.15
i "Shaker"      115   0.25  0.34
i "Shaker"   115.25   0.25  0.14
i "Shaker"    115.5   0.25  0.21
i "Shaker"   115.75   0.25  0.15
i "Shaker"      116   0.25  0.34
i "Shaker"   116.25   0.25  0.14
i "Shaker"    116.5   0.25  0.21
i "Shaker"   116.75   0.25  0.15
i "Shaker"      117   0.25  0.31
i "Shaker"   117.25   0.25  0.14
i "Shaker"    117.5   0.25  0.24
i "Shaker"   117.75   0.25  0.15
i "Shaker"      118   0.25  0.31
i "Shaker"   118.25   0.25  0.14
i "Shaker"    118.5   0.25  0.21
i "Shaker"   118.75   0.25  0.15
i "Shaker"      119   0.25  0.34
i "Shaker"   119.25   0.25  0.14
i "Shaker"    119.5   0.25  0.21
i "Shaker"   119.75   0.25  0.15
i "Shaker"      120   0.25  0.34
i "Shaker"   120.25   0.25  0.14
i "Shaker"    120.5   0.25  0.21
i "Shaker"   120.75   0.25  0.15
i "Shaker"      121   0.25  0.31
i "Shaker"   121.25   0.25  0.14
i "Shaker"    121.5   0.25  0.24
i "Shaker"   121.75   0.25  0.15
i "Shaker"      122   0.25  0.31
i "Shaker"   122.25   0.25  0.14
i "Shaker"    122.5   0.25  0.21
i "Shaker"   122.75   0.25  0.15
i "Shaker"      123   0.25  0.34
i "Shaker"   123.25   0.25  0.14
i "Shaker"    123.5   0.25  0.21
i "Shaker"   123.75   0.25  0.15
i "Shaker"      124   0.25  0.34
i "Shaker"   124.25   0.25  0.14
i "Shaker"    124.5   0.25  0.21
i "Shaker"   124.75   0.25  0.15
i "Shaker"      125   0.25  0.31
i "Shaker"   125.25   0.25  0.14
i "Shaker"    125.5   0.25  0.24
i "Shaker"   125.75   0.25  0.15
i "Shaker"      126   0.25  0.31
i "Shaker"   126.25   0.25  0.14
i "Shaker"    126.5   0.25  0.21
i "Shaker"   126.75   0.25  0.15
i "Shaker"      127   0.25  0.34
i "Shaker"   127.25   0.25  0.14
i "Shaker"    127.5   0.25  0.21
i "Shaker"   127.75   0.25  0.15

i "Gut"          96    0.4  0.68   7.02
i "Gut"        96.5    0.2  0.61   7.02
i "Gut"       96.75    0.2  0.61   8.02
i "Gut"        97.5    0.4  0.61   7.02
i "Gut"          98    0.4  0.61   7.02
i "Gut"        98.5    0.2  0.61   8.02
i "Gut"       98.75    0.2  0.61   7.02
i "Gut"        99.5    0.4  0.61   6.09
i "Gut"         100    0.4  0.68   7.06
i "Gut"       100.5    0.2  0.61   7.06
i "Gut"      100.75    0.2  0.61   8.06
i "Gut"       101.5    0.4  0.61   7.06
i "Gut"         102    0.4  0.61   7.06
i "Gut"       102.5    0.2  0.61   8.06
i "Gut"      102.75    0.2  0.61   7.06
i "Gut"       103.5    0.4  0.61   7.01
i "Gut"         104    0.4  0.68   6.11
i "Gut"       104.5    0.2  0.61   6.11
i "Gut"      104.75    0.2  0.61   7.11
i "Gut"       105.5    0.4  0.61   6.11
i "Gut"         106    0.4  0.61   6.11
i "Gut"       106.5    0.2  0.61   7.11
i "Gut"      106.75    0.2  0.61   6.11
i "Gut"       107.5    0.4  0.61   6.06
i "Gut"         108    0.4  0.68   7.09
i "Gut"       108.5    0.2  0.61   7.09
i "Gut"      108.75    0.2  0.61   8.09
i "Gut"       109.5    0.4  0.61   7.09
i "Gut"         110    0.4  0.68   7.02
i "Gut"       110.5    0.2  0.61   8.02
i "Gut"      110.75    0.2  0.61   7.02
i "Gut"       111.5    0.4  0.61   7.06
i "Gut"         112    0.4  0.68   7.07
i "Gut"       112.5    0.2  0.61   7.07
i "Gut"      112.75    0.2  0.61   8.07
i "Gut"       113.5    0.4  0.61   7.07
i "Gut"         114    0.4  0.61   7.07
i "Gut"       114.5    0.2  0.61   8.07
i "Gut"      114.75    0.2  0.61   7.07
i "Gut"       115.5    0.4  0.61   7.02
i "Gut"         116    0.4  0.68   7.07
i "Gut"       116.5    0.2  0.61   7.07
i "Gut"      116.75    0.2  0.61   8.07
i "Gut"       117.5    0.4  0.61   7.07
i "Gut"         118    0.4  0.61   7.07
i "Gut"       118.5    0.2  0.61   8.07
i "Gut"      118.75    0.2  0.61   7.07
i "Gut"       119.5    0.4  0.61   7.02
i "Gut"         120    0.4  0.68   7.06
i "Gut"       120.5    0.2  0.61   7.06
i "Gut"      120.75    0.2  0.61   8.06
i "Gut"       121.5    0.4  0.61   7.06
i "Gut"         122    0.4  0.68   6.11
i "Gut"       122.5    0.2  0.61   7.11
i "Gut"      122.75    0.2  0.61   6.11
i "Gut"       123.5    0.4  0.61   6.06
i "Gut"         124    0.4  0.68   7.04
i "Gut"       124.5    0.2  0.61   7.04
i "Gut"      124.75    0.2  0.61   8.04
i "Gut"       125.5    0.4  0.61   7.04
i "Gut"         126    0.4  0.68   7.10
i "Gut"       126.5    0.2  0.61   8.10
i "Gut"      126.75    0.2  0.61   7.10
i "Gut"       127.5    0.4  0.61   7.03

i "Bow"        96.5    0.2  0.37   8.01   8.04   8.06   8.09
i "Bow"        97.5    0.2  0.37   8.01   8.04   8.06   8.09
i "Bow"        98.5    0.2  0.37   8.01   8.04   8.06   8.09
i "Bow"        99.5    0.2  0.37   8.01   8.04   8.06   8.09
i "Bow"       100.5    0.2  0.37   8.01   8.04   8.06   8.10
i "Bow"       101.5    0.2  0.37   8.01   8.04   8.06   8.10
i "Bow"       102.5    0.2  0.37   8.01   8.04   8.06   8.10
i "Bow"       103.5    0.2  0.37   8.01   8.04   8.06   8.10
i "Bow"       104.5    0.2  0.37   8.02   8.06   8.09   9.01
i "Bow"       105.5    0.2  0.37   8.02   8.06   8.09   9.01
i "Bow"       106.5    0.2  0.37   8.02   8.06   8.09   9.01
i "Bow"       107.5    0.2  0.37   8.02   8.06   8.09   9.01
i "Bow"       108.5    0.2  0.37   8.00   8.04   8.07   8.11
i "Bow"       109.5    0.2  0.37   8.00   8.04   8.07   8.11
i "Bow"       110.5    0.2  0.37   8.00   8.04   8.06   8.09
i "Bow"       111.5    0.2  0.37   8.00   8.04   8.06   8.09
i "Bow"       112.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       113.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       114.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       115.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       116.5    0.2  0.37   8.02   8.04   8.07   8.10
i "Bow"       117.5    0.2  0.37   8.02   8.04   8.07   8.10
i "Bow"       118.5    0.2  0.37   8.02   8.04   8.07   8.10
i "Bow"       119.5    0.2  0.37   8.02   8.04   8.07   8.10
i "Bow"       120.5    0.2  0.37   8.02   8.06   8.09      0
i "Bow"       121.5    0.2  0.37   8.02   8.06   8.09      0
i "Bow"       122.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       123.5    0.2  0.37   7.11   8.02   8.06   8.09
i "Bow"       124.5    0.2  0.37   7.11   8.02   8.07   9.06
i "Bow"       125.5    0.2  0.37   7.11   8.02   8.07   9.06
i "Bow"       126.5    0.2  0.37   8.00   8.02   8.05   8.08
i "Bow"       127.5    0.2  0.37   8.00   8.02   8.05   8.08

i "Hum"          96  0.675  0.60   8.06
i "Hum"       96.75  0.675  0.57   8.02
i "Hum"        97.5   0.45  0.60   8.06
i "Hum"          98   1.35  0.64   8.09
i "Hum"        99.5   0.45  0.61   8.06
i "Hum"         100  0.675  0.62   8.04
i "Hum"      100.75  0.675  0.59   8.01
i "Hum"       101.5   0.45  0.61   8.04
i "Hum"         102   1.19  0.67   8.10
i "Hum"         104  0.675  0.67   8.11
i "Hum"      104.75  0.675  0.64   8.09
i "Hum"       105.5   0.45  0.62   8.06
i "Hum"         106    0.9  0.60   8.02
i "Hum"         107   0.45  0.60   8.04
i "Hum"       107.5   0.45  0.60   8.06
i "Hum"         108  0.675  0.62   8.07
i "Hum"      108.75  0.675  0.59   8.04
i "Hum"       109.5   0.45  0.60   8.07
i "Hum"         110   1.19  0.60   8.06
i "Hum"         112  0.675  0.60   8.11
i "Hum"      112.75  0.675  0.57   8.07
i "Hum"       113.5   0.45  0.60   8.11
i "Hum"         114   1.35  0.63   9.02
i "Hum"       115.5   0.45  0.61   8.11
i "Hum"         116  0.675  0.62   8.10
i "Hum"      116.75  0.675  0.59   8.07
i "Hum"       117.5   0.45  0.61   8.10
i "Hum"         118   1.35  0.67   9.04
i "Hum"       119.5   0.45  0.60   9.02
i "Hum"         120  0.675  0.67   9.02
i "Hum"      120.75  0.675  0.63   8.09
i "Hum"       121.5   0.45  0.60   8.06
i "Hum"         122    0.9  0.63   8.09
i "Hum"         123    0.9  0.63   8.11
i "Hum"         124  0.675  0.61   8.07
i "Hum"      124.75  0.675  0.59   8.06
i "Hum"       125.5   0.45  0.57   8.04
i "Hum"         126    0.9  0.59   8.05
i "Hum"         127   0.74  0.59   8.08

i "Swarm"        96  0.675  0.75   9.06
i "Swarm"     96.75  0.675  0.72   9.02
i "Swarm"      97.5   0.45  0.75   9.06
i "Swarm"        98   1.35  0.80   9.09
i "Swarm"      99.5   0.45  0.76   9.06
i "Swarm"       100  0.675  0.77   9.04
i "Swarm"    100.75  0.675  0.74   9.01
i "Swarm"     101.5   0.45  0.77   9.04
i "Swarm"       102   1.19  0.84   9.10
i "Swarm"       104  0.675  0.84   9.11
i "Swarm"    104.75  0.675  0.80   9.09
i "Swarm"     105.5   0.45  0.77   9.06
i "Swarm"       106    0.9  0.75   9.02
i "Swarm"       107   0.45  0.75   9.04
i "Swarm"     107.5   0.45  0.75   9.06
i "Swarm"       108  0.675  0.77   9.07
i "Swarm"    108.75  0.675  0.73   9.04
i "Swarm"     109.5   0.45  0.75   9.07
i "Swarm"       110   1.19  0.75   9.06
i "Swarm"       112  0.675  0.75   9.11
i "Swarm"    112.75  0.675  0.71   9.07
i "Swarm"     113.5   0.45  0.75   9.11
i "Swarm"       114   1.35  0.79  10.02
i "Swarm"     115.5   0.45  0.76   9.11
i "Swarm"       116  0.675  0.77   9.10
i "Swarm"    116.75  0.675  0.74   9.07
i "Swarm"     117.5   0.45  0.77   9.10
i "Swarm"       118   1.35  0.84  10.04
i "Swarm"     119.5   0.45  0.75  10.02
i "Swarm"       120  0.675  0.84  10.02
i "Swarm"    120.75  0.675  0.78   9.09
i "Swarm"     121.5   0.45  0.75   9.06
i "Swarm"       122    0.9  0.79   9.09
i "Swarm"       123    0.9  0.78   9.11
i "Swarm"       124  0.675  0.76   9.07
i "Swarm"    124.75  0.675  0.73   9.06
i "Swarm"     125.5   0.45  0.71   9.04
i "Swarm"       126    0.9  0.73   9.05
i "Swarm"       127   0.74  0.74   9.08

; ---- Refrain, bars 33 to 40: half a tone higher than before ----

i "Bright"      128     32  0.75   0.85

i "Boom"        128      2  0.41

i "Crash"       128      1  0.63
i "Crash"       144      1  0.38

i "Snare"       129   0.25  0.44
i "Snare"       131   0.25  0.44
i "Snare"       133   0.25  0.44
i "Snare"       135   0.25  0.44
i "Snare"    135.75   0.25  0.31
i "Snare"       137   0.25  0.44
i "Snare"       139   0.25  0.44
i "Snare"       141   0.25  0.44
i "Snare"       143   0.25  0.44
i "Snare"    143.75   0.25  0.31
i "Snare"       145   0.25  0.44
i "Snare"       147   0.25  0.44
i "Snare"       149   0.25  0.44
i "Snare"       151   0.25  0.44
i "Snare"    151.75   0.25  0.31
i "Snare"       153   0.25  0.44
i "Snare"       155   0.25  0.44
i "Snare"       157   0.25  0.44
i "Snare"       159   0.25  0.44
i "Snare"    159.75   0.25  0.31

i "Clap"        129   0.25  0.58
i "Clap"        131   0.25  0.58
i "Clap"        133   0.25  0.58
i "Clap"        135   0.25  0.58
i "Clap"        137   0.25  0.58
i "Clap"        139   0.25  0.58
i "Clap"        141   0.25  0.58
i "Clap"        143   0.25  0.58
i "Clap"        145   0.25  0.58
i "Clap"        147   0.25  0.58
i "Clap"        149   0.25  0.58
i "Clap"        151   0.25  0.58
i "Clap"        153   0.25  0.58
i "Clap"        155   0.25  0.58
i "Clap"        157   0.25  0.58
i "Clap"        159   0.25  0.58

i "Skin"        128   0.25  0.90   7.04
i "Skin"        129   0.25  0.90   7.04
i "Skin"        130   0.25  0.90   7.04
i "Skin"        131   0.25  0.90   7.04
i "Skin"        132   0.25  0.90   7.04
i "Skin"        133   0.25  0.90   7.04
i "Skin"        134   0.25  0.90   7.04
i "Skin"        135   0.25  0.90   7.04
i "Skin"        136   0.25  0.90   7.04
i "Skin"        137   0.25  0.90   7.04
i "Skin"        138   0.25  0.90   7.04
i "Skin"        139   0.25  0.90   7.04
i "Skin"        140   0.25  0.90   7.04
i "Skin"        141   0.25  0.90   7.04
i "Skin"        142   0.25  0.90   7.04
i "Skin"        143   0.25  0.90   7.04
i "Skin"        143   0.25  0.71   7.09
i "Skin"     143.25   0.25  0.66   7.09
i "Skin"      143.5   0.25  0.81   7.06
i "Skin"     143.75   0.25  0.95   7.06
i "Skin"        144   0.25  0.90   7.04
i "Skin"        145   0.25  0.90   7.04
i "Skin"        146   0.25  0.90   7.04
i "Skin"        147   0.25  0.90   7.04
i "Skin"        148   0.25  0.90   7.04
i "Skin"        149   0.25  0.90   7.04
i "Skin"        150   0.25  0.90   7.04
i "Skin"        151   0.25  0.90   7.04
i "Skin"        152   0.25  0.90   7.04
i "Skin"        153   0.25  0.90   7.04
i "Skin"        154   0.25  0.90   7.04
i "Skin"        155   0.25  0.90   7.04
i "Skin"        156   0.25  0.90   7.04
i "Skin"        157   0.25  0.90   7.04
i "Skin"        158   0.25  0.90   7.04
i "Skin"        159   0.25  0.90   7.04
i "Skin"        159   0.25  0.71   7.11
i "Skin"     159.25   0.25  0.66   7.08
i "Skin"      159.5   0.25  0.81   7.06
i "Skin"     159.75   0.25  0.95   7.04

i "Harness"   128.5   0.25  0.69
i "Harness"   129.5   0.25  0.69
i "Harness"   130.5   0.25  0.69
i "Harness"   131.5   0.25  0.69
i "Harness"   132.5   0.25  0.69
i "Harness"   133.5   0.25  0.69
i "Harness"   134.5   0.25  0.69
i "Harness"   135.5   0.25  0.69
i "Harness"   136.5   0.25  0.69
i "Harness"   137.5   0.25  0.69
i "Harness"   138.5   0.25  0.69
i "Harness"   139.5   0.25  0.69
i "Harness"   140.5   0.25  0.69
i "Harness"   141.5   0.25  0.69
i "Harness"   142.5   0.25  0.69
i "Harness"   143.5   0.25  0.69
i "Harness"   144.5   0.25  0.69
i "Harness"   145.5   0.25  0.69
i "Harness"   146.5   0.25  0.69
i "Harness"   147.5   0.25  0.69
i "Harness"   148.5   0.25  0.69
i "Harness"   149.5   0.25  0.69
i "Harness"   150.5   0.25  0.69
i "Harness"   151.5   0.25  0.69
i "Harness"   152.5   0.25  0.69
i "Harness"   153.5   0.25  0.69
i "Harness"   154.5   0.25  0.69
i "Harness"   155.5   0.25  0.69
i "Harness"   156.5   0.25  0.69
i "Harness"   157.5   0.25  0.69
i "Harness"   158.5   0.25  0.69
i "Harness"   159.5   0.25  0.69

i "Shaker"      128   0.25  0.35
i "Shaker"   128.25   0.25  0.14
i "Shaker"    128.5   0.25  0.22
i "Shaker"   128.75   0.25  0.16
i "Shaker"      129   0.25  0.32
i "Shaker"   129.25   0.25  0.14
i "Shaker"    129.5   0.25  0.24
i "Shaker"   129.75   0.25  0.16
i "Shaker"      130   0.25  0.32
i "Shaker"   130.25   0.25  0.14
i "Shaker"    130.5   0.25  0.22
i "Shaker"   130.75   0.25  0.16
i "Shaker"      131   0.25  0.35
i "Shaker"   131.25   0.25  0.14
i "Shaker"    131.5   0.25  0.22
i "Shaker"   131.75   0.25  0.16
i "Shaker"      132   0.25  0.35
i "Shaker"   132.25   0.25  0.14
i "Shaker"    132.5   0.25  0.22
i "Shaker"   132.75   0.25  0.16
i "Shaker"      133   0.25  0.32
i "Shaker"   133.25   0.25  0.14
i "Shaker"    133.5   0.25  0.24
i "Shaker"   133.75   0.25  0.16
i "Shaker"      134   0.25  0.32
i "Shaker"   134.25   0.25  0.14
i "Shaker"    134.5   0.25  0.22
i "Shaker"   134.75   0.25  0.16
i "Shaker"      135   0.25  0.35
i "Shaker"   135.25   0.25  0.14
i "Shaker"    135.5   0.25  0.22
i "Shaker"   135.75   0.25  0.16
i "Shaker"      136   0.25  0.35
i "Shaker"   136.25   0.25  0.14
i "Shaker"    136.5   0.25  0.22
i "Shaker"   136.75   0.25  0.16
i "Shaker"      137   0.25  0.32
i "Shaker"   137.25   0.25  0.14
i "Shaker"    137.5   0.25  0.24
i "Shaker"   137.75   0.25  0.16
i "Shaker"      138   0.25  0.32
i "Shaker"   138.25   0.25  0.14
i "Shaker"    138.5   0.25  0.22
i "Shaker"   138.75   0.25  0.16
i "Shaker"      139   0.25  0.35
i "Shaker"   139.25   0.25  0.14
i "Shaker"    139.5   0.25  0.22
i "Shaker"   139.75   0.25  0.16
i "Shaker"      140   0.25  0.35
i "Shaker"   140.25   0.25  0.14
i "Shaker"    140.5   0.25  0.22
i "Shaker"   140.75   0.25  0.16
i "Shaker"      141   0.25  0.32
i "Shaker"   141.25   0.25  0.14
i "Shaker"    141.5   0.25  0.24
i "Shaker"   141.75   0.25  0.16
i "Shaker"      142   0.25  0.32
i "Shaker"   142.25   0.25  0.14
i "Shaker"    142.5   0.25  0.22
i "Shaker"   142.75   0.25  0.16
i "Shaker"      143   0.25  0.35
i "Shaker"   143.25   0.25  0.14
i "Shaker"    143.5   0.25  0.22
i "Shaker"   143.75   0.25  0.16
i "Shaker"      144   0.25  0.35
i "Shaker"   144.25   0.25  0.14
i "Shaker"    144.5   0.25  0.22
i "Shaker"   144.75   0.25  0.16
i "Shaker"      145   0.25  0.32
i "Shaker"   145.25   0.25  0.14
i "Shaker"    145.5   0.25  0.24
i "Shaker"   145.75   0.25  0.16
i "Shaker"      146   0.25  0.32
i "Shaker"   146.25   0.25  0.14
i "Shaker"    146.5   0.25  0.22
i "Shaker"   146.75   0.25  0.16
i "Shaker"      147   0.25  0.35
i "Shaker"   147.25   0.25  0.14
i "Shaker"    147.5   0.25  0.22
i "Shaker"   147.75   0.25  0.16
i "Shaker"      148   0.25  0.35
i "Shaker"   148.25   0.25  0.14
i "Shaker"    148.5   0.25  0.22
i "Shaker"   148.75   0.25  0.16
i "Shaker"      149   0.25  0.32
i "Shaker"   149.25   0.25  0.14
i "Shaker"    149.5   0.25  0.24
i "Shaker"   149.75   0.25  0.16
i "Shaker"      150   0.25  0.32
i "Shaker"   150.25   0.25  0.14
i "Shaker"    150.5   0.25  0.22
i "Shaker"   150.75   0.25  0.16
i "Shaker"      151   0.25  0.35
i "Shaker"   151.25   0.25  0.14
i "Shaker"    151.5   0.25  0.22
i "Shaker"   151.75   0.25  0.16
i "Shaker"      152   0.25  0.35
i "Shaker"   152.25   0.25  0.14
i "Shaker"    152.5   0.25  0.22
i "Shaker"   152.75   0.25  0.16
i "Shaker"      153   0.25  0.32
i "Shaker"   153.25   0.25  0.14
i "Shaker"    153.5   0.25  0.24
i "Shaker"   153.75   0.25  0.16
i "Shaker"      154   0.25  0.32
i "Shaker"   154.25   0.25  0.14
i "Shaker"    154.5   0.25  0.22
i "Shaker"   154.75   0.25  0.16
i "Shaker"      155   0.25  0.35
i "Shaker"   155.25   0.25  0.14
i "Shaker"    155.5   0.25  0.22
i "Shaker"   155.75   0.25  0.16
i "Shaker"      156   0.25  0.35
i "Shaker"   156.25   0.25  0.14
i "Shaker"    156.5   0.25  0.22
i "Shaker"   156.75   0.25  0.16
i "Shaker"      157   0.25  0.32
i "Shaker"   157.25   0.25  0.14
i "Shaker"    157.5   0.25  0.24
i "Shaker"   157.75   0.25  0.16
i "Shaker"      158   0.25  0.32
i "Shaker"   158.25   0.25  0.14
i "Shaker"    158.5   0.25  0.22
i "Shaker"   158.75   0.25  0.16
i "Shaker"      159   0.25  0.35
i "Shaker"   159.25   0.25  0.14
i "Shaker"    159.5   0.25  0.22
i "Shaker"   159.75   0.25  0.16

i "Gut"         128    0.4  0.70   7.03
i "Gut"       128.5    0.2  0.63   7.03
i "Gut"      128.75    0.2  0.63   8.03
i "Gut"       129.5    0.4  0.63   7.03
i "Gut"         130    0.4  0.63   7.03
i "Gut"       130.5    0.2  0.63   8.03
i "Gut"      130.75    0.2  0.63   7.03
i "Gut"       131.5    0.4  0.63   6.10
i "Gut"         132    0.4  0.70   7.07
i "Gut"       132.5    0.2  0.63   7.07
i "Gut"      132.75    0.2  0.63   8.07
i "Gut"       133.5    0.4  0.63   7.07
i "Gut"         134    0.4  0.63   7.07
i "Gut"       134.5    0.2  0.63   8.07
i "Gut"      134.75    0.2  0.63   7.07
i "Gut"       135.5    0.4  0.63   7.02
i "Gut"         136    0.4  0.70   7.00
i "Gut"       136.5    0.2  0.63   7.00
i "Gut"      136.75    0.2  0.63   8.00
i "Gut"       137.5    0.4  0.63   7.00
i "Gut"         138    0.4  0.63   7.00
i "Gut"       138.5    0.2  0.63   8.00
i "Gut"      138.75    0.2  0.63   7.00
i "Gut"       139.5    0.4  0.63   6.07
i "Gut"         140    0.4  0.70   7.10
i "Gut"       140.5    0.2  0.63   7.10
i "Gut"      140.75    0.2  0.63   8.10
i "Gut"       141.5    0.4  0.63   7.10
i "Gut"         142    0.4  0.70   7.03
i "Gut"       142.5    0.2  0.63   8.03
i "Gut"      142.75    0.2  0.63   7.03
i "Gut"       143.5    0.4  0.63   7.07
i "Gut"         144    0.4  0.70   7.08
i "Gut"       144.5    0.2  0.63   7.08
i "Gut"      144.75    0.2  0.63   8.08
i "Gut"       145.5    0.4  0.63   7.08
i "Gut"         146    0.4  0.63   7.08
i "Gut"       146.5    0.2  0.63   8.08
i "Gut"      146.75    0.2  0.63   7.08
i "Gut"       147.5    0.4  0.63   7.03
i "Gut"         148    0.4  0.70   7.08
i "Gut"       148.5    0.2  0.63   7.08
i "Gut"      148.75    0.2  0.63   8.08
i "Gut"       149.5    0.4  0.63   7.08
i "Gut"         150    0.4  0.63   7.08
i "Gut"       150.5    0.2  0.63   8.08
i "Gut"      150.75    0.2  0.63   7.08
i "Gut"       151.5    0.4  0.63   7.03
i "Gut"         152    0.4  0.70   7.07
i "Gut"       152.5    0.2  0.63   7.07
i "Gut"      152.75    0.2  0.63   8.07
i "Gut"       153.5    0.4  0.63   7.07
i "Gut"         154    0.4  0.70   7.00
i "Gut"       154.5    0.2  0.63   8.00
i "Gut"      154.75    0.2  0.63   7.00
i "Gut"       155.5    0.4  0.63   6.07
i "Gut"         156    0.4  0.70   7.05
i "Gut"       156.5    0.2  0.63   7.05
i "Gut"      156.75    0.2  0.63   8.05
i "Gut"       157.5    0.4  0.63   7.05
i "Gut"         158    0.4  0.70   7.10
i "Gut"       158.5    0.2  0.63   8.10
i "Gut"      158.75    0.2  0.63   7.10
i "Gut"       159.5    0.4  0.63   7.04

i "Bow"       128.5    0.2  0.44   8.02   8.05   8.07   8.10
i "Bow"       129.5    0.2  0.44   8.02   8.05   8.07   8.10
i "Bow"       130.5    0.2  0.44   8.02   8.05   8.07   8.10
i "Bow"       131.5    0.2  0.44   8.02   8.05   8.07   8.10
i "Bow"       132.5    0.2  0.44   8.02   8.05   8.07   8.11
i "Bow"       133.5    0.2  0.44   8.02   8.05   8.07   8.11
i "Bow"       134.5    0.2  0.44   8.02   8.05   8.07   8.11
i "Bow"       135.5    0.2  0.44   8.02   8.05   8.07   8.11
i "Bow"       136.5    0.2  0.44   8.03   8.07   8.10   9.02
i "Bow"       137.5    0.2  0.44   8.03   8.07   8.10   9.02
i "Bow"       138.5    0.2  0.44   8.03   8.07   8.10   9.02
i "Bow"       139.5    0.2  0.44   8.03   8.07   8.10   9.02
i "Bow"       140.5    0.2  0.44   8.01   8.05   8.08   9.00
i "Bow"       141.5    0.2  0.44   8.01   8.05   8.08   9.00
i "Bow"       142.5    0.2  0.44   8.01   8.05   8.07   8.10
i "Bow"       143.5    0.2  0.44   8.01   8.05   8.07   8.10
i "Bow"       144.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       145.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       146.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       147.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       148.5    0.2  0.44   7.11   8.03   8.05   8.08
i "Bow"       149.5    0.2  0.44   7.11   8.03   8.05   8.08
i "Bow"       150.5    0.2  0.44   7.11   8.03   8.05   8.08
i "Bow"       151.5    0.2  0.44   7.11   8.03   8.05   8.08
i "Bow"       152.5    0.2  0.44   8.03   8.07   8.10      0
i "Bow"       153.5    0.2  0.44   8.03   8.07   8.10      0
i "Bow"       154.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       155.5    0.2  0.44   8.00   8.03   8.07   8.10
i "Bow"       156.5    0.2  0.44   8.00   8.03   8.08   9.07
i "Bow"       157.5    0.2  0.44   8.00   8.03   8.08   9.07
i "Bow"       158.5    0.2  0.44   8.02   8.05   8.08   8.10
i "Bow"       159.5    0.2  0.44   8.02   8.05   8.08   8.10

i "Hum"         128  0.675  0.63   8.07
i "Hum"      128.75  0.675  0.60   8.03
i "Hum"       129.5   0.45  0.63   8.07
i "Hum"         130   1.35  0.66   8.10
i "Hum"       131.5   0.45  0.64   8.07
i "Hum"         132  0.675  0.65   8.05
i "Hum"      132.75  0.675  0.62   8.02
i "Hum"       133.5   0.45  0.64   8.05
i "Hum"         134    0.9  0.69   8.11
i "Hum"         135   0.74  0.71   9.02
i "Hum"         136  0.675  0.71   9.00
i "Hum"      136.75  0.675  0.68   8.10
i "Hum"       137.5   0.45  0.65   8.07
i "Hum"         138    0.9  0.64   8.03
i "Hum"         139   0.45  0.64   8.05
i "Hum"       139.5   0.45  0.64   8.07
i "Hum"         140  0.675  0.66   8.08
i "Hum"      140.75  0.675  0.62   8.05
i "Hum"       141.5   0.45  0.63   8.08
i "Hum"         142    0.9  0.64   8.07
i "Hum"         143   0.74  0.63   8.10
i "Hum"         144  0.675  0.63   9.00
i "Hum"      144.75  0.675  0.60   8.08
i "Hum"       145.5   0.45  0.63   9.00
i "Hum"         146   1.35  0.67   9.03
i "Hum"       147.5   0.45  0.64   9.00
i "Hum"         148  0.675  0.65   8.11
i "Hum"      148.75  0.675  0.63   8.08
i "Hum"       149.5   0.45  0.65   8.11
i "Hum"         150   1.35  0.71   9.05
i "Hum"       151.5   0.45  0.63   9.03
i "Hum"         152  0.675  0.68   9.03
i "Hum"      152.75  0.675  0.64   8.10
i "Hum"       153.5   0.45  0.63   8.07
i "Hum"         154    0.9  0.67   8.10
i "Hum"         155    0.9  0.71   9.03
i "Hum"         156  0.675  0.68   9.00
i "Hum"      156.75  0.675  0.65   8.10
i "Hum"       157.5   0.45  0.63   8.08
i "Hum"         158   0.45  0.62   8.05
i "Hum"       158.5   0.45  0.61   8.07
i "Hum"         159   0.74  0.60   8.05

i "Swarm"       128  0.675  0.49   9.02
i "Swarm"       128  0.675  0.79   9.07
i "Swarm"    128.75  0.675  0.47   8.10
i "Swarm"    128.75  0.675  0.76   9.03
i "Swarm"     129.5   0.45  0.49   9.02
i "Swarm"     129.5   0.45  0.78   9.07
i "Swarm"       130   1.35  0.51   9.07
i "Swarm"       130   1.35  0.83   9.10
i "Swarm"     131.5   0.45  0.49   9.02
i "Swarm"     131.5   0.45  0.80   9.07
i "Swarm"       132  0.675  0.50   9.02
i "Swarm"       132  0.675  0.81   9.05
i "Swarm"    132.75  0.675  0.48   8.11
i "Swarm"    132.75  0.675  0.78   9.02
i "Swarm"     133.5   0.45  0.50   9.02
i "Swarm"     133.5   0.45  0.80   9.05
i "Swarm"       134    0.9  0.53   9.07
i "Swarm"       134    0.9  0.86   9.11
i "Swarm"       135   0.74  0.55   9.11
i "Swarm"       135   0.74  0.88  10.02
i "Swarm"       136  0.675  0.55   9.07
i "Swarm"       136  0.675  0.88  10.00
i "Swarm"    136.75  0.675  0.52   9.07
i "Swarm"    136.75  0.675  0.85   9.10
i "Swarm"     137.5   0.45  0.51   9.03
i "Swarm"     137.5   0.45  0.82   9.07
i "Swarm"       138    0.9  0.49   8.10
i "Swarm"       138    0.9  0.80   9.03
i "Swarm"       139   0.45  0.49   9.02
i "Swarm"       139   0.45  0.80   9.05
i "Swarm"     139.5   0.45  0.50   9.03
i "Swarm"     139.5   0.45  0.80   9.07
i "Swarm"       140  0.675  0.51   9.05
i "Swarm"       140  0.675  0.82   9.08
i "Swarm"    140.75  0.675  0.48   9.01
i "Swarm"    140.75  0.675  0.77   9.05
i "Swarm"     141.5   0.45  0.49   9.05
i "Swarm"     141.5   0.45  0.79   9.08
i "Swarm"       142    0.9  0.49   9.01
i "Swarm"       142    0.9  0.80   9.07
i "Swarm"       143   0.74  0.49   9.07
i "Swarm"       143   0.74  0.79   9.10
i "Swarm"       144  0.675  0.49   9.07
i "Swarm"       144  0.675  0.79  10.00
i "Swarm"    144.75  0.675  0.47   9.03
i "Swarm"    144.75  0.675  0.75   9.08
i "Swarm"     145.5   0.45  0.49   9.07
i "Swarm"     145.5   0.45  0.79  10.00
i "Swarm"       146   1.35  0.52  10.00
i "Swarm"       146   1.35  0.84  10.03
i "Swarm"     147.5   0.45  0.50   9.07
i "Swarm"     147.5   0.45  0.80  10.00
i "Swarm"       148  0.675  0.51   9.08
i "Swarm"       148  0.675  0.82   9.11
i "Swarm"    148.75  0.675  0.49   9.05
i "Swarm"    148.75  0.675  0.78   9.08
i "Swarm"     149.5   0.45  0.50   9.08
i "Swarm"     149.5   0.45  0.81   9.11
i "Swarm"       150   1.35  0.55   9.11
i "Swarm"       150   1.35  0.88  10.05
i "Swarm"     151.5   0.45  0.49   9.11
i "Swarm"     151.5   0.45  0.79  10.03
i "Swarm"       152  0.675  0.53   9.10
i "Swarm"       152  0.675  0.85  10.03
i "Swarm"    152.75  0.675  0.50   9.07
i "Swarm"    152.75  0.675  0.80   9.10
i "Swarm"     153.5   0.45  0.49   9.03
i "Swarm"     153.5   0.45  0.79   9.07
i "Swarm"       154    0.9  0.52   9.07
i "Swarm"       154    0.9  0.84   9.10
i "Swarm"       155    0.9  0.55  10.00
i "Swarm"       155    0.9  0.88  10.03
i "Swarm"       156  0.675  0.53   9.08
i "Swarm"       156  0.675  0.85  10.00
i "Swarm"    156.75  0.675  0.50   9.07
i "Swarm"    156.75  0.675  0.81   9.10
i "Swarm"     157.5   0.45  0.49   9.03
i "Swarm"     157.5   0.45  0.79   9.08
i "Swarm"       158   0.45  0.48   9.02
i "Swarm"       158   0.45  0.78   9.05
i "Swarm"     158.5   0.45  0.47   9.02
i "Swarm"     158.5   0.45  0.76   9.07
i "Swarm"       159   0.74  0.47   9.02
i "Swarm"       159   0.74  0.75   9.05

; ---- The oldest hive, bars 41 to 48: an ear on warm wood ----

i "Bright"      160     32  0.30   0.35

i "Boom"        160      2  0.42

i "Crash"       160      1  0.27

i "Kick"        160   0.25  0.53
i "Kick"      160.5   0.25  0.36
i "Kick"        164   0.25  0.53
i "Kick"      164.5   0.25  0.36
i "Kick"        168   0.25  0.53
i "Kick"      168.5   0.25  0.36
i "Kick"        172   0.25  0.53
i "Kick"      172.5   0.25  0.36
i "Kick"        176   0.25  0.53
i "Kick"      176.5   0.25  0.36
i "Kick"        180   0.25  0.53
i "Kick"      180.5   0.25  0.36
i "Kick"        184   0.25  0.53
i "Kick"      184.5   0.25  0.36
i "Kick"        188   0.25  0.53
i "Kick"      188.5   0.25  0.36

i "Rim"         162   0.25  0.47
i "Rim"       162.5   0.25  0.47
i "Rim"         166   0.25  0.49
i "Rim"       166.5   0.25  0.49
i "Rim"       167.5   0.25  0.49
i "Rim"         170   0.25  0.52
i "Rim"       170.5   0.25  0.52
i "Rim"         174   0.25  0.54
i "Rim"       174.5   0.25  0.54
i "Rim"       175.5   0.25  0.54
i "Rim"         178   0.25  0.57
i "Rim"       178.5   0.25  0.57
i "Rim"         182   0.25  0.59
i "Rim"       182.5   0.25  0.59
i "Rim"       183.5   0.25  0.59
i "Rim"         186   0.25  0.62
i "Rim"       186.5   0.25  0.62
i "Rim"         190   0.25  0.65
i "Rim"       190.5   0.25  0.65
i "Rim"       191.5   0.25  0.65

i "Shaker"      176   0.25  0.11
i "Shaker"   176.25   0.25  0.05
i "Shaker"    176.5   0.25  0.08
i "Shaker"   176.75   0.25  0.05
i "Shaker"      177   0.25  0.11
i "Shaker"   177.25   0.25  0.05
i "Shaker"    177.5   0.25  0.09
i "Shaker"   177.75   0.25  0.06
i "Shaker"      178   0.25  0.12
i "Shaker"   178.25   0.25  0.05
i "Shaker"    178.5   0.25  0.09
i "Shaker"   178.75   0.25  0.06
i "Shaker"      179   0.25  0.14
i "Shaker"   179.25   0.25  0.06
i "Shaker"    179.5   0.25  0.09
i "Shaker"   179.75   0.25  0.07
i "Shaker"      180   0.25  0.15
i "Shaker"   180.25   0.25  0.06
i "Shaker"    180.5   0.25  0.10
i "Shaker"   180.75   0.25  0.07
i "Shaker"      181   0.25  0.14
i "Shaker"   181.25   0.25  0.07
i "Shaker"    181.5   0.25  0.11
i "Shaker"   181.75   0.25  0.08
i "Shaker"      182   0.25  0.15
i "Shaker"   182.25   0.25  0.07
i "Shaker"    182.5   0.25  0.11
i "Shaker"   182.75   0.25  0.08
i "Shaker"      183   0.25  0.18
i "Shaker"   183.25   0.25  0.08
i "Shaker"    183.5   0.25  0.12
i "Shaker"   183.75   0.25  0.09
i "Shaker"      184   0.25  0.19
i "Shaker"   184.25   0.25  0.08
i "Shaker"    184.5   0.25  0.12
i "Shaker"   184.75   0.25  0.09
i "Shaker"      185   0.25  0.18
i "Shaker"   185.25   0.25  0.09
i "Shaker"    185.5   0.25  0.14
i "Shaker"   185.75   0.25  0.09
i "Shaker"      186   0.25  0.19
i "Shaker"   186.25   0.25  0.09
i "Shaker"    186.5   0.25  0.14
i "Shaker"   186.75   0.25  0.09
i "Shaker"      187   0.25  0.21
i "Shaker"   187.25   0.25  0.09
i "Shaker"    187.5   0.25  0.14
i "Shaker"   187.75   0.25  0.10
i "Shaker"      188   0.25  0.22
i "Shaker"   188.25   0.25  0.09
i "Shaker"    188.5   0.25  0.14
i "Shaker"   188.75   0.25  0.10
i "Shaker"      189   0.25  0.21
i "Shaker"   189.25   0.25  0.09
i "Shaker"    189.5   0.25  0.17
i "Shaker"   189.75   0.25  0.11
i "Shaker"      190   0.25  0.22
i "Shaker"   190.25   0.25  0.10
i "Shaker"    190.5   0.25  0.16
i "Shaker"   190.75   0.25  0.11
i "Shaker"      191   0.25  0.26
i "Shaker"   191.25   0.25  0.10
i "Shaker"    191.5   0.25  0.16
i "Shaker"   191.75   0.25  0.12

i "Gut"         160    3.6  0.49   6.03
i "Gut"         164    3.6  0.49   6.00
i "Gut"         168    3.6  0.49   6.08
i "Gut"         172    3.6  0.49   6.07
i "Gut"         176    3.6  0.49   6.05
i "Gut"         180    3.6  0.49   6.00
i "Gut"         184    3.6  0.49   6.08
i "Gut"         188    3.6  0.49   6.08

i "Pad"         160      4  0.34   8.03   8.05   8.07   8.10
i "Pad"         164      4  0.34   8.03   8.07   8.10   9.02
i "Pad"         168      4  0.34   8.00   8.03   8.07   8.10
i "Pad"         172      4  0.34   8.03   8.07   8.10      0
i "Pad"         176      4  0.34   8.00   8.03   8.08   9.07
i "Pad"         180      4  0.34   8.03   8.07   8.10   9.02
i "Pad"         184      4  0.34   8.00   8.03   8.07   8.10
i "Pad"         188      4  0.34   7.11   8.03   8.05   8.08

i "Keys"        160   1.44  0.36   9.07
i "Keys"      161.5   0.48  0.46   9.03
i "Keys"        162   0.96  0.36   9.07
i "Keys"        163   0.96  0.48   9.10
i "Keys"        164   2.88  0.36   9.07
i "Keys"        168    0.6  0.46   8.03
i "Keys"        168   1.44  0.36  10.00
i "Keys"      168.5    0.6  0.37   8.07
i "Keys"        169    0.6  0.37   8.10
i "Keys"      169.5    0.6  0.37   9.00
i "Keys"      169.5   0.48  0.34   9.08
i "Keys"        170    0.6  0.46   8.10
i "Keys"        170   0.96  0.36  10.00
i "Keys"      170.5    0.6  0.37   8.07
i "Keys"        171    0.6  0.37   8.10
i "Keys"        171   0.96  0.36  10.03
i "Keys"      171.5    0.6  0.37   8.07
i "Keys"        172    0.6  0.46   8.07
i "Keys"        172   1.92  0.36  10.02
i "Keys"      172.5    0.6  0.37   8.10
i "Keys"        173    0.6  0.37   9.03
i "Keys"      173.5    0.6  0.37   8.07
i "Keys"        174    0.6  0.46   9.03
i "Keys"        174   0.96  0.36   9.10
i "Keys"      174.5    0.6  0.37   8.10
i "Keys"        175    0.6  0.37   9.03
i "Keys"      175.5    0.6  0.37   8.10
i "Keys"        176    0.6  0.46   8.07
i "Keys"        176   1.44  0.36   9.08
i "Keys"      176.5    0.6  0.37   8.08
i "Keys"        177    0.6  0.37   9.00
i "Keys"      177.5    0.6  0.37   9.03
i "Keys"      177.5   0.48  0.34   9.05
i "Keys"        178    0.6  0.46   9.00
i "Keys"        178   0.96  0.36   9.08
i "Keys"      178.5    0.6  0.37   8.08
i "Keys"        179    0.6  0.37   9.00
i "Keys"        179   0.96  0.36  10.00
i "Keys"      179.5    0.6  0.37   8.08
i "Keys"        180    0.6  0.46   8.07
i "Keys"        180   1.92  0.36  10.03
i "Keys"      180.5    0.6  0.37   8.10
i "Keys"        181    0.6  0.37   9.02
i "Keys"      181.5    0.6  0.37   9.03
i "Keys"        182    0.6  0.46   9.02
i "Keys"        182   0.96  0.36  10.02
i "Keys"      182.5    0.6  0.37   8.10
i "Keys"        183    0.6  0.37   9.02
i "Keys"        183   0.96  0.36  10.00
i "Keys"      183.5    0.6  0.37   8.10
i "Keys"        184    0.6  0.46   8.07
i "Keys"        184   1.44  0.36  10.00
i "Keys"      184.5    0.6  0.37   8.10
i "Keys"        185    0.6  0.37   9.00
i "Keys"      185.5    0.6  0.37   9.03
i "Keys"      185.5   0.48  0.34   9.10
i "Keys"        186    0.6  0.46   9.00
i "Keys"        186   0.96  0.36  10.00
i "Keys"      186.5    0.6  0.37   8.10
i "Keys"        187    0.6  0.37   9.00
i "Keys"        187   0.96  0.36  10.03
i "Keys"      187.5    0.6  0.37   8.10
i "Keys"        188    0.6  0.46   8.05
i "Keys"        188   2.88  0.36  10.05
i "Keys"      188.5    0.6  0.37   8.08
i "Keys"        189    0.6  0.37   8.11
i "Keys"      189.5    0.6  0.37   9.03
i "Keys"        190    0.6  0.46   8.11
i "Keys"      190.5    0.6  0.37   8.08
i "Keys"        191    0.6  0.37   8.11
i "Keys"      191.5    0.6  0.37   8.08

i "Hum"         160   1.44  0.81   8.07
i "Hum"       161.5   0.48  0.94   8.03
i "Hum"         162   0.96  0.90   8.07
i "Hum"         163   0.96  0.94   8.10
i "Hum"         164   2.72  0.79   8.07
i "Hum"         168   1.44  0.81   9.00
i "Hum"       169.5   0.48  0.71   8.08
i "Hum"         170   0.96  0.90   9.00
i "Hum"         171   0.96  1.02   9.03
i "Hum"         172   1.92  0.95   9.02
i "Hum"         174    0.8  0.79   8.10
i "Hum"         176   1.44  0.76   8.08
i "Hum"       177.5   0.48  0.70   8.05
i "Hum"         178   0.96  0.82   8.08
i "Hum"         179   0.96  0.91   9.00
i "Hum"         180   1.92  1.02   9.03
i "Hum"         182   0.96  0.97   9.02
i "Hum"         183    0.8  0.79   9.00
i "Hum"         184   1.44  0.76   9.00
i "Hum"       185.5   0.48  0.70   8.10
i "Hum"         186   0.96  0.82   9.00
i "Hum"         187   0.96  0.91   9.03
i "Hum"         188   2.72  1.02   9.05

i "Bee"         161      5  0.51   7.03

; ---- They take it up again, bars 49 to 56: one hive, then all of them ----

i "Bright"      192     32  0.40   0.85

i "Riser"       200   23.5  0.69

i "Kick"        192   0.25  0.52
i "Kick"        193   0.25  0.52
i "Kick"        194   0.25  0.53
i "Kick"        195   0.25  0.54
i "Kick"        196   0.25  0.55
i "Kick"        197   0.25  0.57
i "Kick"        198   0.25  0.58
i "Kick"        199   0.25  0.58
i "Kick"        200   0.25  0.59
i "Kick"        201   0.25  0.60
i "Kick"        202   0.25  0.61
i "Kick"        203   0.25  0.62
i "Kick"        204   0.25  0.63
i "Kick"        205   0.25  0.64
i "Kick"        206   0.25  0.65
i "Kick"        207   0.25  0.65
i "Kick"        208   0.25  0.67
i "Kick"        209   0.25  0.68
i "Kick"        210   0.25  0.69
i "Kick"        211   0.25  0.70
i "Kick"        212   0.25  0.71
i "Kick"        213   0.25  0.71
i "Kick"        214   0.25  0.72
i "Kick"        215   0.25  0.73
i "Kick"        216   0.25  0.74
i "Kick"        217   0.25  0.76
i "Kick"        218   0.25  0.77
i "Kick"        219   0.25  0.77
i "Kick"        220   0.25  0.77

i "Snare"       216   0.25  0.34
i "Snare"       217   0.25  0.34
i "Snare"       218   0.25  0.34
i "Snare"     218.5   0.25  0.34
i "Snare"       219   0.25  0.34
i "Snare"    219.25   0.25  0.47
i "Snare"     219.5   0.25  0.47
i "Snare"    219.75   0.25  0.47

i "Rim"         221   0.25  0.82
i "Rim"       221.5   0.25  0.82
i "Rim"       222.5   0.25  0.82

i "Skin"        223   0.25  0.52   7.05
i "Skin"     223.25   0.25  0.52   7.05
i "Skin"      223.5   0.25  0.64   7.05
i "Skin"     223.75   0.25  0.64   7.05

i "Shaker"      192   0.25  0.19
i "Shaker"   192.25   0.25  0.08
i "Shaker"    192.5   0.25  0.12
i "Shaker"   192.75   0.25  0.09
i "Shaker"      193   0.25  0.18
i "Shaker"   193.25   0.25  0.09
i "Shaker"    193.5   0.25  0.15
i "Shaker"   193.75   0.25  0.09
i "Shaker"      194   0.25  0.19
i "Shaker"   194.25   0.25  0.09
i "Shaker"    194.5   0.25  0.14
i "Shaker"   194.75   0.25  0.09
i "Shaker"      195   0.25  0.22
i "Shaker"   195.25   0.25  0.09
i "Shaker"    195.5   0.25  0.15
i "Shaker"   195.75   0.25  0.10
i "Shaker"      196   0.25  0.23
i "Shaker"   196.25   0.25  0.09
i "Shaker"    196.5   0.25  0.15
i "Shaker"   196.75   0.25  0.11
i "Shaker"      197   0.25  0.21
i "Shaker"   197.25   0.25  0.10
i "Shaker"    197.5   0.25  0.17
i "Shaker"   197.75   0.25  0.11
i "Shaker"      198   0.25  0.22
i "Shaker"   198.25   0.25  0.10
i "Shaker"    198.5   0.25  0.16
i "Shaker"   198.75   0.25  0.12
i "Shaker"      199   0.25  0.26
i "Shaker"   199.25   0.25  0.10
i "Shaker"    199.5   0.25  0.17
i "Shaker"   199.75   0.25  0.12
i "Shaker"      200   0.25  0.27
i "Shaker"   200.25   0.25  0.11
i "Shaker"    200.5   0.25  0.17
i "Shaker"   200.75   0.25  0.13
i "Shaker"      201   0.25  0.26
i "Shaker"   201.25   0.25  0.11
i "Shaker"    201.5   0.25  0.20
i "Shaker"   201.75   0.25  0.13
i "Shaker"      202   0.25  0.27
i "Shaker"   202.25   0.25  0.12
i "Shaker"    202.5   0.25  0.19
i "Shaker"   202.75   0.25  0.14
i "Shaker"      203   0.25  0.30
i "Shaker"   203.25   0.25  0.12
i "Shaker"    203.5   0.25  0.20
i "Shaker"   203.75   0.25  0.14
i "Shaker"      204   0.25  0.31
i "Shaker"   204.25   0.25  0.13
i "Shaker"    204.5   0.25  0.20
i "Shaker"   204.75   0.25  0.15
i "Shaker"      205   0.25  0.29
i "Shaker"   205.25   0.25  0.13
i "Shaker"    205.5   0.25  0.23
i "Shaker"   205.75   0.25  0.15
i "Shaker"      206   0.25  0.30
i "Shaker"   206.25   0.25  0.14
i "Shaker"    206.5   0.25  0.21
i "Shaker"   206.75   0.25  0.15
i "Shaker"      207   0.25  0.34
i "Shaker"   207.25   0.25  0.14
i "Shaker"    207.5   0.25  0.22
i "Shaker"   207.75   0.25  0.15
i "Shaker"      208   0.25  0.35
i "Shaker"   208.25   0.25  0.15
i "Shaker"    208.5   0.25  0.22
i "Shaker"   208.75   0.25  0.16
i "Shaker"      209   0.25  0.33
i "Shaker"   209.25   0.25  0.15
i "Shaker"    209.5   0.25  0.26
i "Shaker"   209.75   0.25  0.17
i "Shaker"      210   0.25  0.34
i "Shaker"   210.25   0.25  0.15
i "Shaker"    210.5   0.25  0.24
i "Shaker"   210.75   0.25  0.17
i "Shaker"      211   0.25  0.38
i "Shaker"   211.25   0.25  0.15
i "Shaker"    211.5   0.25  0.25
i "Shaker"   211.75   0.25  0.18
i "Shaker"      212   0.25  0.40
i "Shaker"   212.25   0.25  0.16
i "Shaker"    212.5   0.25  0.25
i "Shaker"   212.75   0.25  0.18
i "Shaker"      213   0.25  0.37
i "Shaker"   213.25   0.25  0.16
i "Shaker"    213.5   0.25  0.28
i "Shaker"   213.75   0.25  0.19
i "Shaker"      214   0.25  0.38
i "Shaker"   214.25   0.25  0.17
i "Shaker"    214.5   0.25  0.27
i "Shaker"   214.75   0.25  0.19
i "Shaker"      215   0.25  0.42
i "Shaker"   215.25   0.25  0.17
i "Shaker"    215.5   0.25  0.28
i "Shaker"   215.75   0.25  0.20
i "Shaker"      216   0.25  0.43
i "Shaker"   216.25   0.25  0.18
i "Shaker"    216.5   0.25  0.28
i "Shaker"   216.75   0.25  0.20
i "Shaker"      217   0.25  0.40
i "Shaker"   217.25   0.25  0.18
i "Shaker"    217.5   0.25  0.31
i "Shaker"   217.75   0.25  0.21
i "Shaker"      218   0.25  0.41
i "Shaker"   218.25   0.25  0.19
i "Shaker"    218.5   0.25  0.29
i "Shaker"   218.75   0.25  0.21
i "Shaker"      219   0.25  0.46
i "Shaker"   219.25   0.25  0.19
i "Shaker"    219.5   0.25  0.30
i "Shaker"   219.75   0.25  0.21

i "Bass"        192    1.4  0.62   6.00
i "Bass"      193.5    2.2  0.56   7.00
i "Bass"        196    1.4  0.62   6.07
i "Bass"      197.5    2.2  0.56   7.07
i "Bass"        200    1.4  0.62   6.08
i "Bass"      201.5    2.2  0.56   7.08
i "Bass"        204    1.4  0.62   6.07
i "Bass"      205.5    2.2  0.56   7.07
i "Bass"        208   0.45  0.67   6.05
i "Bass"     208.75    0.2  0.60   6.05
i "Bass"      209.5   0.45  0.60   7.05
i "Bass"      210.5   0.45  0.60   6.05
i "Bass"      211.5    0.4  0.60   7.00
i "Bass"        212   0.45  0.67   6.07
i "Bass"     212.75    0.2  0.60   6.07
i "Bass"      213.5   0.45  0.60   7.07
i "Bass"      214.5   0.45  0.60   6.07
i "Bass"      215.5    0.4  0.60   7.02
i "Bass"        216   0.45  0.67   6.08
i "Bass"     216.75    0.2  0.60   6.08
i "Bass"      217.5   0.45  0.60   7.08
i "Bass"      218.5   0.45  0.60   6.08
i "Bass"      219.5    0.4  0.60   6.06
i "Bass"        220    0.9  0.65   5.10

i "Pad"         192      4  0.31   8.00   8.03   8.07   8.10
i "Pad"         196      4  0.34   8.02   8.05   8.07   8.10
i "Pad"         200      4  0.35   8.00   8.03   8.08   9.07
i "Pad"         204      4  0.37   8.03   8.07   8.10      0
i "Pad"         208      4  0.40   8.00   8.03   8.05   8.08
i "Pad"         212      4  0.41   7.10   8.02   8.05   8.07
i "Pad"         216      4  0.44   8.00   8.03   8.08   9.07
i "Pad"         220      4  0.46   7.10   8.03   8.05   8.08

i "Keys"        192   0.48  0.39   8.07
i "Keys"      192.5   0.48  0.36   8.03
i "Keys"        193   0.48  0.39   8.00
i "Keys"      193.5   0.48  0.36   8.03
i "Keys"        194   0.72  0.39   8.07
i "Keys"     194.75   0.72  0.36   8.10
i "Keys"      195.5   0.48  0.36   8.07
i "Keys"        196   0.48  0.39   8.05
i "Keys"      196.5   0.48  0.36   8.02
i "Keys"        197   0.48  0.39   7.10
i "Keys"      197.5   0.48  0.36   8.02
i "Keys"        198   0.72  0.39   8.05
i "Keys"     198.75   0.72  0.36   8.07
i "Keys"      199.5   0.48  0.36   8.10
i "Keys"        200   0.48  0.39   9.00
i "Keys"      200.5   0.48  0.36   8.08
i "Keys"        201   0.48  0.39   8.03
i "Keys"      201.5   0.48  0.36   8.08
i "Keys"        202   0.72  0.39   9.00
i "Keys"     202.75   0.72  0.36   8.10
i "Keys"      203.5   0.48  0.36   8.08
i "Keys"        204   0.96  0.39   8.10
i "Keys"        205   0.96  0.39   8.07
i "Keys"        206   0.96  0.39   8.03
i "Keys"        208   0.48  0.39   8.08
i "Keys"      208.5   0.48  0.36   8.05
i "Keys"        209   0.48  0.39   8.00
i "Keys"      209.5   0.48  0.36   8.05
i "Keys"        210   0.72  0.39   8.08
i "Keys"     210.75   0.72  0.36   9.00
i "Keys"      211.5   0.48  0.36   8.08
i "Keys"        212   0.48  0.39   8.10
i "Keys"      212.5   0.48  0.36   8.07
i "Keys"        213   0.48  0.39   8.02
i "Keys"      213.5   0.48  0.36   8.07
i "Keys"        214   0.72  0.39   8.10
i "Keys"     214.75   0.72  0.36   9.02
i "Keys"      215.5   0.48  0.36   8.10
i "Keys"        216   0.48  0.39   9.00
i "Keys"      216.5   0.48  0.36   8.08
i "Keys"        217   0.48  0.39   9.00
i "Keys"      217.5   0.48  0.36   9.03
i "Keys"        218   0.48  0.39   9.00
i "Keys"      218.5   0.48  0.36   9.03
i "Keys"        219   0.48  0.39   9.05
i "Keys"      219.5   0.48  0.36   9.03

i "Pluck"       192   0.48  0.77   9.07
i "Pluck"     192.5   0.48  0.72   9.03
i "Pluck"       193   0.48  0.77   9.00
i "Pluck"     193.5   0.48  0.72   9.03
i "Pluck"       194   0.72  0.77   9.07
i "Pluck"    194.75   0.72  0.72   9.10
i "Pluck"     195.5   0.48  0.72   9.07
i "Pluck"       196   0.48  0.77   9.05
i "Pluck"     196.5   0.48  0.72   9.02
i "Pluck"       197   0.48  0.77   8.10
i "Pluck"     197.5   0.48  0.72   9.02
i "Pluck"       198   0.72  0.77   9.05
i "Pluck"    198.75   0.72  0.72   9.07
i "Pluck"     199.5   0.48  0.72   9.10
i "Pluck"       200   0.48  0.77  10.00
i "Pluck"     200.5   0.48  0.72   9.08
i "Pluck"       201   0.48  0.77   9.03
i "Pluck"     201.5   0.48  0.72   9.08
i "Pluck"       202   0.72  0.77  10.00
i "Pluck"    202.75   0.72  0.72   9.10
i "Pluck"     203.5   0.48  0.72   9.08
i "Pluck"       204   0.96  0.77   9.10
i "Pluck"       205   0.96  0.77   9.07
i "Pluck"       206   0.96  0.77   9.03
i "Pluck"       208    0.2  0.26   9.00
i "Pluck"       208   0.48  0.77   9.08
i "Pluck"    208.25    0.2  0.19   9.05
i "Pluck"     208.5    0.2  0.19   9.03
i "Pluck"     208.5   0.48  0.72   9.05
i "Pluck"    208.75    0.2  0.19   9.08
i "Pluck"       209   0.48  0.77   9.00
i "Pluck"       209    0.2  0.26   9.05
i "Pluck"    209.25    0.2  0.19  10.00
i "Pluck"     209.5   0.48  0.72   9.05
i "Pluck"     209.5    0.2  0.19   9.08
i "Pluck"    209.75    0.2  0.19   9.03
i "Pluck"       210    0.2  0.26   9.00
i "Pluck"       210   0.72  0.77   9.08
i "Pluck"    210.25    0.2  0.19   9.05
i "Pluck"     210.5    0.2  0.19   9.03
i "Pluck"    210.75    0.2  0.19   9.08
i "Pluck"    210.75   0.72  0.72  10.00
i "Pluck"       211    0.2  0.26   9.05
i "Pluck"    211.25    0.2  0.19  10.00
i "Pluck"     211.5   0.48  0.72   9.08
i "Pluck"     211.5    0.2  0.19   9.08
i "Pluck"    211.75    0.2  0.19   9.03
i "Pluck"       212    0.2  0.26   8.10
i "Pluck"       212   0.48  0.77   9.10
i "Pluck"    212.25    0.2  0.19   9.05
i "Pluck"     212.5    0.2  0.19   9.02
i "Pluck"     212.5   0.48  0.72   9.07
i "Pluck"    212.75    0.2  0.19   9.07
i "Pluck"       213   0.48  0.77   9.02
i "Pluck"       213    0.2  0.26   9.05
i "Pluck"    213.25    0.2  0.19   9.10
i "Pluck"     213.5   0.48  0.72   9.07
i "Pluck"     213.5    0.2  0.19   9.07
i "Pluck"    213.75    0.2  0.19   9.02
i "Pluck"       214    0.2  0.26   8.10
i "Pluck"       214   0.72  0.77   9.10
i "Pluck"    214.25    0.2  0.19   9.05
i "Pluck"     214.5    0.2  0.19   9.02
i "Pluck"    214.75    0.2  0.19   9.07
i "Pluck"    214.75   0.72  0.72  10.02
i "Pluck"       215    0.2  0.26   9.05
i "Pluck"    215.25    0.2  0.19   9.10
i "Pluck"     215.5    0.2  0.19   9.07
i "Pluck"     215.5   0.48  0.72   9.10
i "Pluck"    215.75    0.2  0.19   9.02
i "Pluck"       216    0.2  0.26   8.08
i "Pluck"       216   0.48  0.77  10.00
i "Pluck"    216.25    0.2  0.19   9.03
i "Pluck"     216.5    0.2  0.19   9.00
i "Pluck"     216.5   0.48  0.72   9.08
i "Pluck"    216.75    0.2  0.19   9.07
i "Pluck"       217    0.2  0.26   9.03
i "Pluck"       217   0.48  0.77  10.00
i "Pluck"    217.25    0.2  0.19   9.08
i "Pluck"     217.5    0.2  0.19   9.07
i "Pluck"     217.5   0.48  0.72  10.03
i "Pluck"    217.75    0.2  0.19   9.00
i "Pluck"       218    0.2  0.26   8.08
i "Pluck"       218   0.48  0.77  10.00
i "Pluck"    218.25    0.2  0.19   9.03
i "Pluck"     218.5    0.2  0.19   9.00
i "Pluck"     218.5   0.48  0.72  10.03
i "Pluck"    218.75    0.2  0.19   9.07
i "Pluck"       219    0.2  0.26   9.03
i "Pluck"       219   0.48  0.77  10.05
i "Pluck"    219.25    0.2  0.19   9.08
i "Pluck"     219.5    0.2  0.19   9.07
i "Pluck"     219.5   0.48  0.72  10.03
i "Pluck"    219.75    0.2  0.19   9.00
i "Pluck"       220   0.96  0.77  10.05

i "Swarm"       192   0.48  0.22   9.07
i "Swarm"     192.5   0.48  0.22   9.03
i "Swarm"       193   0.48  0.22   9.00
i "Swarm"     193.5   0.48  0.22   9.03
i "Swarm"       194   0.72  0.22   9.07
i "Swarm"    194.75   0.72  0.22   9.10
i "Swarm"     195.5   0.48  0.22   9.07
i "Swarm"       196   0.48  0.29   9.05
i "Swarm"     196.5   0.48  0.29   9.02
i "Swarm"       197   0.48  0.29   8.10
i "Swarm"     197.5   0.48  0.29   9.02
i "Swarm"       198   0.72  0.29   9.05
i "Swarm"    198.75   0.72  0.29   9.07
i "Swarm"     199.5   0.48  0.29   9.10
i "Swarm"       200   0.48  0.36  10.00
i "Swarm"     200.5   0.48  0.36   9.08
i "Swarm"       201   0.48  0.36   9.03
i "Swarm"     201.5   0.48  0.36   9.08
i "Swarm"       202   0.72  0.36  10.00
i "Swarm"    202.75   0.72  0.36   9.10
i "Swarm"     203.5   0.48  0.36   9.08
i "Swarm"       204   0.96  0.43   9.10
i "Swarm"       205   0.96  0.43   9.07
i "Swarm"       206   0.96  0.43   9.03
i "Swarm"       208   0.48  0.38   8.08
i "Swarm"       208   0.48  0.50   9.08
i "Swarm"     208.5   0.48  0.38   8.05
i "Swarm"     208.5   0.48  0.50   9.05
i "Swarm"       209   0.48  0.38   8.00
i "Swarm"       209   0.48  0.50   9.00
i "Swarm"     209.5   0.48  0.38   8.05
i "Swarm"     209.5   0.48  0.50   9.05
i "Swarm"       210   0.72  0.38   8.08
i "Swarm"       210   0.72  0.50   9.08
i "Swarm"    210.75   0.72  0.38   9.00
i "Swarm"    210.75   0.72  0.50  10.00
i "Swarm"     211.5   0.48  0.38   8.08
i "Swarm"     211.5   0.48  0.50   9.08
i "Swarm"       212   0.48  0.45   8.10
i "Swarm"       212   0.48  0.57   9.10
i "Swarm"     212.5   0.48  0.45   8.07
i "Swarm"     212.5   0.48  0.57   9.07
i "Swarm"       213   0.48  0.45   8.02
i "Swarm"       213   0.48  0.57   9.02
i "Swarm"     213.5   0.48  0.45   8.07
i "Swarm"     213.5   0.48  0.57   9.07
i "Swarm"       214   0.72  0.45   8.10
i "Swarm"       214   0.72  0.57   9.10
i "Swarm"    214.75   0.72  0.45   9.02
i "Swarm"    214.75   0.72  0.57  10.02
i "Swarm"     215.5   0.48  0.45   8.10
i "Swarm"     215.5   0.48  0.57   9.10
i "Swarm"       216   0.48  0.52   9.00
i "Swarm"       216   0.48  0.64  10.00
i "Swarm"     216.5   0.48  0.52   8.08
i "Swarm"     216.5   0.48  0.64   9.08
i "Swarm"       217   0.48  0.52   9.00
i "Swarm"       217   0.48  0.64  10.00
i "Swarm"     217.5   0.48  0.52   9.03
i "Swarm"     217.5   0.48  0.64  10.03
i "Swarm"       218   0.48  0.52   9.00
i "Swarm"       218   0.48  0.64  10.00
i "Swarm"     218.5   0.48  0.52   9.03
i "Swarm"     218.5   0.48  0.64  10.03
i "Swarm"       219   0.48  0.52   9.05
i "Swarm"       219   0.48  0.64  10.05
i "Swarm"     219.5   0.48  0.52   9.03
i "Swarm"     219.5   0.48  0.64  10.03

i "Bee"         220      4  0.77   7.10

; ---- Refrain, bars 57 to 64: now with everybody ----

i "Bright"      224     32  0.85   0.90

i "Boom"        224      2  0.41

i "Crash"       224      1  0.63
i "Crash"       240      1  0.38

i "Snare"       225   0.25  0.47
i "Snare"       227   0.25  0.47
i "Snare"       229   0.25  0.47
i "Snare"       231   0.25  0.47
i "Snare"    231.75   0.25  0.33
i "Snare"       233   0.25  0.47
i "Snare"       235   0.25  0.47
i "Snare"       237   0.25  0.47
i "Snare"       239   0.25  0.47
i "Snare"    239.75   0.25  0.33
i "Snare"       241   0.25  0.47
i "Snare"       243   0.25  0.47
i "Snare"       245   0.25  0.47
i "Snare"       247   0.25  0.47
i "Snare"    247.75   0.25  0.33
i "Snare"       249   0.25  0.47
i "Snare"       251   0.25  0.47
i "Snare"       253   0.25  0.47
i "Snare"       255   0.25  0.47
i "Snare"    255.75   0.25  0.33

i "Clap"        225   0.25  0.61
i "Clap"        227   0.25  0.61
i "Clap"        229   0.25  0.61
i "Clap"        231   0.25  0.61
i "Clap"        233   0.25  0.61
i "Clap"        235   0.25  0.61
i "Clap"        237   0.25  0.61
i "Clap"        239   0.25  0.61
i "Clap"        241   0.25  0.61
i "Clap"        243   0.25  0.61
i "Clap"        245   0.25  0.61
i "Clap"        247   0.25  0.61
i "Clap"        249   0.25  0.61
i "Clap"        251   0.25  0.61
i "Clap"        253   0.25  0.61
i "Clap"        255   0.25  0.61

i "Skin"        224   0.25  0.95   7.04
i "Skin"        225   0.25  0.95   7.04
i "Skin"        226   0.25  0.95   7.04
i "Skin"        227   0.25  0.95   7.04
i "Skin"        228   0.25  0.95   7.04
i "Skin"        229   0.25  0.95   7.04
i "Skin"        230   0.25  0.95   7.04
i "Skin"        231   0.25  0.95   7.04
i "Skin"        232   0.25  0.95   7.04
i "Skin"        233   0.25  0.95   7.04
i "Skin"        234   0.25  0.95   7.04
i "Skin"        235   0.25  0.95   7.04
i "Skin"        236   0.25  0.95   7.04
i "Skin"        237   0.25  0.95   7.04
i "Skin"        238   0.25  0.95   7.04
i "Skin"        239   0.25  0.95   7.04
i "Skin"        239   0.25  0.75   7.09
i "Skin"     239.25   0.25  0.70   7.09
i "Skin"      239.5   0.25  0.85   7.06
i "Skin"     239.75   0.25  1.00   7.06
i "Skin"        240   0.25  0.95   7.04
i "Skin"        241   0.25  0.95   7.04
i "Skin"        242   0.25  0.95   7.04
i "Skin"        243   0.25  0.95   7.04
i "Skin"        244   0.25  0.95   7.04
i "Skin"        245   0.25  0.95   7.04
i "Skin"        246   0.25  0.95   7.04
i "Skin"        247   0.25  0.95   7.04
i "Skin"        248   0.25  0.95   7.04
i "Skin"        249   0.25  0.95   7.04
i "Skin"        250   0.25  0.95   7.04
i "Skin"        251   0.25  0.95   7.04
i "Skin"        252   0.25  0.95   7.04
i "Skin"        253   0.25  0.95   7.04
i "Skin"        254   0.25  0.95   7.04
i "Skin"        255   0.25  0.95   7.04
i "Skin"        255   0.25  0.75   7.11
i "Skin"     255.25   0.25  0.70   7.08
i "Skin"      255.5   0.25  0.85   7.06
i "Skin"     255.75   0.25  1.00   7.04

i "Harness"   224.5   0.25  0.72
i "Harness"   225.5   0.25  0.72
i "Harness"   226.5   0.25  0.72
i "Harness"   227.5   0.25  0.72
i "Harness"   228.5   0.25  0.72
i "Harness"   229.5   0.25  0.72
i "Harness"   230.5   0.25  0.72
i "Harness"   231.5   0.25  0.72
i "Harness"   232.5   0.25  0.72
i "Harness"   233.5   0.25  0.72
i "Harness"   234.5   0.25  0.72
i "Harness"   235.5   0.25  0.72
i "Harness"   236.5   0.25  0.72
i "Harness"   237.5   0.25  0.72
i "Harness"   238.5   0.25  0.72
i "Harness"   239.5   0.25  0.72
i "Harness"   240.5   0.25  0.72
i "Harness"   241.5   0.25  0.72
i "Harness"   242.5   0.25  0.72
i "Harness"   243.5   0.25  0.72
i "Harness"   244.5   0.25  0.72
i "Harness"   245.5   0.25  0.72
i "Harness"   246.5   0.25  0.72
i "Harness"   247.5   0.25  0.72
i "Harness"   248.5   0.25  0.72
i "Harness"   249.5   0.25  0.72
i "Harness"   250.5   0.25  0.72
i "Harness"   251.5   0.25  0.72
i "Harness"   252.5   0.25  0.72
i "Harness"   253.5   0.25  0.72
i "Harness"   254.5   0.25  0.72
i "Harness"   255.5   0.25  0.72

i "Shaker"      224   0.25  0.37
i "Shaker"   224.25   0.25  0.15
i "Shaker"    224.5   0.25  0.23
i "Shaker"   224.75   0.25  0.17
i "Shaker"      225   0.25  0.34
i "Shaker"   225.25   0.25  0.15
i "Shaker"    225.5   0.25  0.26
i "Shaker"   225.75   0.25  0.17
i "Shaker"      226   0.25  0.34
i "Shaker"   226.25   0.25  0.15
i "Shaker"    226.5   0.25  0.23
i "Shaker"   226.75   0.25  0.17
i "Shaker"      227   0.25  0.37
i "Shaker"   227.25   0.25  0.15
i "Shaker"    227.5   0.25  0.23
i "Shaker"   227.75   0.25  0.17
i "Shaker"      228   0.25  0.37
i "Shaker"   228.25   0.25  0.15
i "Shaker"    228.5   0.25  0.23
i "Shaker"   228.75   0.25  0.17
i "Shaker"      229   0.25  0.34
i "Shaker"   229.25   0.25  0.15
i "Shaker"    229.5   0.25  0.26
i "Shaker"   229.75   0.25  0.17
i "Shaker"      230   0.25  0.34
i "Shaker"   230.25   0.25  0.15
i "Shaker"    230.5   0.25  0.23
i "Shaker"   230.75   0.25  0.17
i "Shaker"      231   0.25  0.37
i "Shaker"   231.25   0.25  0.15
i "Shaker"    231.5   0.25  0.23
i "Shaker"   231.75   0.25  0.17
i "Shaker"      232   0.25  0.37
i "Shaker"   232.25   0.25  0.15
i "Shaker"    232.5   0.25  0.23
i "Shaker"   232.75   0.25  0.17
i "Shaker"      233   0.25  0.34
i "Shaker"   233.25   0.25  0.15
i "Shaker"    233.5   0.25  0.26
i "Shaker"   233.75   0.25  0.17
i "Shaker"      234   0.25  0.34
i "Shaker"   234.25   0.25  0.15
i "Shaker"    234.5   0.25  0.23
i "Shaker"   234.75   0.25  0.17
i "Shaker"      235   0.25  0.37
i "Shaker"   235.25   0.25  0.15
i "Shaker"    235.5   0.25  0.23
i "Shaker"   235.75   0.25  0.17
i "Shaker"      236   0.25  0.37
i "Shaker"   236.25   0.25  0.15
i "Shaker"    236.5   0.25  0.23
i "Shaker"   236.75   0.25  0.17
i "Shaker"      237   0.25  0.34
i "Shaker"   237.25   0.25  0.15
i "Shaker"    237.5   0.25  0.26
i "Shaker"   237.75   0.25  0.17
i "Shaker"      238   0.25  0.34
i "Shaker"   238.25   0.25  0.15
i "Shaker"    238.5   0.25  0.23
i "Shaker"   238.75   0.25  0.17
i "Shaker"      239   0.25  0.37
i "Shaker"   239.25   0.25  0.15
i "Shaker"    239.5   0.25  0.23
i "Shaker"   239.75   0.25  0.17
i "Shaker"      240   0.25  0.37
i "Shaker"   240.25   0.25  0.15
i "Shaker"    240.5   0.25  0.23
i "Shaker"   240.75   0.25  0.17
i "Shaker"      241   0.25  0.34
i "Shaker"   241.25   0.25  0.15
i "Shaker"    241.5   0.25  0.26
i "Shaker"   241.75   0.25  0.17
i "Shaker"      242   0.25  0.34
i "Shaker"   242.25   0.25  0.15
i "Shaker"    242.5   0.25  0.23
i "Shaker"   242.75   0.25  0.17
i "Shaker"      243   0.25  0.37
i "Shaker"   243.25   0.25  0.15
i "Shaker"    243.5   0.25  0.23
i "Shaker"   243.75   0.25  0.17
i "Shaker"      244   0.25  0.37
i "Shaker"   244.25   0.25  0.15
i "Shaker"    244.5   0.25  0.23
i "Shaker"   244.75   0.25  0.17
i "Shaker"      245   0.25  0.34
i "Shaker"   245.25   0.25  0.15
i "Shaker"    245.5   0.25  0.26
i "Shaker"   245.75   0.25  0.17
i "Shaker"      246   0.25  0.34
i "Shaker"   246.25   0.25  0.15
i "Shaker"    246.5   0.25  0.23
i "Shaker"   246.75   0.25  0.17
i "Shaker"      247   0.25  0.37
i "Shaker"   247.25   0.25  0.15
i "Shaker"    247.5   0.25  0.23
i "Shaker"   247.75   0.25  0.17
i "Shaker"      248   0.25  0.37
i "Shaker"   248.25   0.25  0.15
i "Shaker"    248.5   0.25  0.23
i "Shaker"   248.75   0.25  0.17
i "Shaker"      249   0.25  0.34
i "Shaker"   249.25   0.25  0.15
i "Shaker"    249.5   0.25  0.26
i "Shaker"   249.75   0.25  0.17
i "Shaker"      250   0.25  0.34
i "Shaker"   250.25   0.25  0.15
i "Shaker"    250.5   0.25  0.23
i "Shaker"   250.75   0.25  0.17
i "Shaker"      251   0.25  0.37
i "Shaker"   251.25   0.25  0.15
i "Shaker"    251.5   0.25  0.23
i "Shaker"   251.75   0.25  0.17
i "Shaker"      252   0.25  0.37
i "Shaker"   252.25   0.25  0.15
i "Shaker"    252.5   0.25  0.23
i "Shaker"   252.75   0.25  0.17
i "Shaker"      253   0.25  0.34
i "Shaker"   253.25   0.25  0.15
i "Shaker"    253.5   0.25  0.26
i "Shaker"   253.75   0.25  0.17
i "Shaker"      254   0.25  0.34
i "Shaker"   254.25   0.25  0.15
i "Shaker"    254.5   0.25  0.23
i "Shaker"   254.75   0.25  0.17
i "Shaker"      255   0.25  0.37
i "Shaker"   255.25   0.25  0.15
i "Shaker"    255.5   0.25  0.23
i "Shaker"   255.75   0.25  0.17

i "Gut"         224    0.4  0.74   7.03
i "Gut"       224.5    0.2  0.67   7.03
i "Gut"      224.75    0.2  0.67   8.03
i "Gut"       225.5    0.4  0.67   7.03
i "Gut"         226    0.4  0.67   7.03
i "Gut"       226.5    0.2  0.67   8.03
i "Gut"      226.75    0.2  0.67   7.03
i "Gut"       227.5    0.4  0.67   6.10
i "Gut"         228    0.4  0.74   7.07
i "Gut"       228.5    0.2  0.67   7.07
i "Gut"      228.75    0.2  0.67   8.07
i "Gut"       229.5    0.4  0.67   7.07
i "Gut"         230    0.4  0.67   7.07
i "Gut"       230.5    0.2  0.67   8.07
i "Gut"      230.75    0.2  0.67   7.07
i "Gut"       231.5    0.4  0.67   7.02
i "Gut"         232    0.4  0.74   7.00
i "Gut"       232.5    0.2  0.67   7.00
i "Gut"      232.75    0.2  0.67   8.00
i "Gut"       233.5    0.4  0.67   7.00
i "Gut"         234    0.4  0.67   7.00
i "Gut"       234.5    0.2  0.67   8.00
i "Gut"      234.75    0.2  0.67   7.00
i "Gut"       235.5    0.4  0.67   6.07
i "Gut"         236    0.4  0.74   7.10
i "Gut"       236.5    0.2  0.67   7.10
i "Gut"      236.75    0.2  0.67   8.10
i "Gut"       237.5    0.4  0.67   7.10
i "Gut"         238    0.4  0.74   7.03
i "Gut"       238.5    0.2  0.67   8.03
i "Gut"      238.75    0.2  0.67   7.03
i "Gut"       239.5    0.4  0.67   7.07
i "Gut"         240    0.4  0.74   7.08
i "Gut"       240.5    0.2  0.67   7.08
i "Gut"      240.75    0.2  0.67   8.08
i "Gut"       241.5    0.4  0.67   7.08
i "Gut"         242    0.4  0.67   7.08
i "Gut"       242.5    0.2  0.67   8.08
i "Gut"      242.75    0.2  0.67   7.08
i "Gut"       243.5    0.4  0.67   7.03
i "Gut"         244    0.4  0.74   7.08
i "Gut"       244.5    0.2  0.67   7.08
i "Gut"      244.75    0.2  0.67   8.08
i "Gut"       245.5    0.4  0.67   7.08
i "Gut"         246    0.4  0.67   7.08
i "Gut"       246.5    0.2  0.67   8.08
i "Gut"      246.75    0.2  0.67   7.08
i "Gut"       247.5    0.4  0.67   7.03
i "Gut"         248    0.4  0.74   7.07
i "Gut"       248.5    0.2  0.67   7.07
i "Gut"      248.75    0.2  0.67   8.07
i "Gut"       249.5    0.4  0.67   7.07
i "Gut"         250    0.4  0.74   7.00
i "Gut"       250.5    0.2  0.67   8.00
i "Gut"      250.75    0.2  0.67   7.00
i "Gut"       251.5    0.4  0.67   6.07
i "Gut"         252    0.4  0.74   7.05
i "Gut"       252.5    0.2  0.67   7.05
i "Gut"      252.75    0.2  0.67   8.05
i "Gut"       253.5    0.4  0.67   7.05
i "Gut"         254    0.4  0.74   6.11
i "Gut"       254.5    0.2  0.67   7.11
i "Gut"      254.75    0.2  0.67   6.11
i "Gut"       255.5    0.4  0.67   7.02

i "Bow"       224.5    0.2  0.52   8.02   8.05   8.07   8.10
i "Bow"      225.25    0.2  0.52   8.02   8.05   8.07   8.10
i "Bow"         226    0.2  0.52   8.02   8.05   8.07   8.10
i "Bow"      226.75    0.2  0.52   8.02   8.05   8.07   8.10
i "Bow"       227.5    0.2  0.52   8.02   8.05   8.07   8.10
i "Bow"       228.5    0.2  0.52   8.02   8.05   8.07   8.11
i "Bow"      229.25    0.2  0.52   8.02   8.05   8.07   8.11
i "Bow"         230    0.2  0.52   8.02   8.05   8.07   8.11
i "Bow"      230.75    0.2  0.52   8.02   8.05   8.07   8.11
i "Bow"       231.5    0.2  0.52   8.02   8.05   8.07   8.11
i "Bow"       232.5    0.2  0.52   8.03   8.07   8.10   9.02
i "Bow"      233.25    0.2  0.52   8.03   8.07   8.10   9.02
i "Bow"         234    0.2  0.52   8.03   8.07   8.10   9.02
i "Bow"      234.75    0.2  0.52   8.03   8.07   8.10   9.02
i "Bow"       235.5    0.2  0.52   8.03   8.07   8.10   9.02
i "Bow"       236.5    0.2  0.52   8.01   8.05   8.08   9.00
i "Bow"      237.25    0.2  0.52   8.01   8.05   8.08   9.00
i "Bow"         238    0.2  0.52   8.01   8.05   8.07   8.10
i "Bow"      238.75    0.2  0.52   8.01   8.05   8.07   8.10
i "Bow"       239.5    0.2  0.52   8.01   8.05   8.07   8.10
i "Bow"       240.5    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"      241.25    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"         242    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"      242.75    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"       243.5    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"       244.5    0.2  0.52   7.11   8.03   8.05   8.08
i "Bow"      245.25    0.2  0.52   7.11   8.03   8.05   8.08
i "Bow"         246    0.2  0.52   7.11   8.03   8.05   8.08
i "Bow"      246.75    0.2  0.52   7.11   8.03   8.05   8.08
i "Bow"       247.5    0.2  0.52   7.11   8.03   8.05   8.08
i "Bow"       248.5    0.2  0.52   8.03   8.07   8.10      0
i "Bow"      249.25    0.2  0.52   8.03   8.07   8.10      0
i "Bow"         250    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"      250.75    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"       251.5    0.2  0.52   8.00   8.03   8.07   8.10
i "Bow"       252.5    0.2  0.52   8.00   8.03   8.08   9.07
i "Bow"      253.25    0.2  0.52   8.00   8.03   8.08   9.07
i "Bow"         254    0.2  0.52   8.01   8.03   8.06   8.09
i "Bow"      254.75    0.2  0.52   8.01   8.03   8.06   8.09
i "Bow"       255.5    0.2  0.52   8.01   8.03   8.06   8.09

i "Hum"         224  0.675  0.50   8.02
i "Hum"         224  0.675  0.67   8.07
i "Hum"      224.75  0.675  0.48   7.10
i "Hum"      224.75  0.675  0.64   8.03
i "Hum"       225.5   0.45  0.50   8.02
i "Hum"       225.5   0.45  0.67   8.07
i "Hum"         226   1.35  0.53   8.07
i "Hum"         226   1.35  0.71   8.10
i "Hum"       227.5   0.45  0.51   8.02
i "Hum"       227.5   0.45  0.68   8.07
i "Hum"         228  0.675  0.52   8.02
i "Hum"         228  0.675  0.69   8.05
i "Hum"      228.75  0.675  0.49   7.11
i "Hum"      228.75  0.675  0.66   8.02
i "Hum"       229.5   0.45  0.51   8.02
i "Hum"       229.5   0.45  0.68   8.05
i "Hum"         230   1.19  0.56   8.07
i "Hum"         230   1.19  0.74   8.11
i "Hum"         232  0.675  0.56   8.07
i "Hum"         232  0.675  0.74   9.00
i "Hum"      232.75  0.675  0.53   8.07
i "Hum"      232.75  0.675  0.71   8.10
i "Hum"       233.5   0.45  0.52   8.03
i "Hum"       233.5   0.45  0.69   8.07
i "Hum"         234    0.9  0.50   7.10
i "Hum"         234    0.9  0.67   8.03
i "Hum"         235   0.45  0.50   8.02
i "Hum"         235   0.45  0.67   8.05
i "Hum"       235.5   0.45  0.50   8.03
i "Hum"       235.5   0.45  0.67   8.07
i "Hum"         236  0.675  0.52   8.05
i "Hum"         236  0.675  0.69   8.08
i "Hum"      236.75  0.675  0.49   8.01
i "Hum"      236.75  0.675  0.65   8.05
i "Hum"       237.5   0.45  0.50   8.05
i "Hum"       237.5   0.45  0.66   8.08
i "Hum"         238   1.19  0.50   8.01
i "Hum"         238   1.19  0.66   8.07
i "Hum"         240  0.675  0.50   8.07
i "Hum"         240  0.675  0.66   9.00
i "Hum"      240.75  0.675  0.47   8.03
i "Hum"      240.75  0.675  0.63   8.08
i "Hum"       241.5   0.45  0.50   8.07
i "Hum"       241.5   0.45  0.66   9.00
i "Hum"         242   1.35  0.53   9.00
i "Hum"         242   1.35  0.70   9.03
i "Hum"       243.5   0.45  0.51   8.07
i "Hum"       243.5   0.45  0.68   9.00
i "Hum"         244  0.675  0.52   8.08
i "Hum"         244  0.675  0.69   8.11
i "Hum"      244.75  0.675  0.49   8.05
i "Hum"      244.75  0.675  0.66   8.08
i "Hum"       245.5   0.45  0.51   8.08
i "Hum"       245.5   0.45  0.68   8.11
i "Hum"         246   1.35  0.56   8.11
i "Hum"         246   1.35  0.74   9.05
i "Hum"       247.5   0.45  0.50   8.11
i "Hum"       247.5   0.45  0.67   9.03
i "Hum"         248  0.675  0.56   8.10
i "Hum"         248  0.675  0.74   9.03
i "Hum"      248.75  0.675  0.52   8.07
i "Hum"      248.75  0.675  0.70   8.10
i "Hum"       249.5   0.45  0.50   8.03
i "Hum"       249.5   0.45  0.67   8.07
i "Hum"         250    0.9  0.53   8.07
i "Hum"         250    0.9  0.70   8.10
i "Hum"         251    0.9  0.53   8.07
i "Hum"         251    0.9  0.70   9.00
i "Hum"         252  0.675  0.51   8.03
i "Hum"         252  0.675  0.68   8.08
i "Hum"      252.75  0.675  0.49   8.03
i "Hum"      252.75  0.675  0.65   8.07
i "Hum"       253.5   0.45  0.48   8.00
i "Hum"       253.5   0.45  0.64   8.05
i "Hum"         254    0.9  0.49   8.03
i "Hum"         254    0.9  0.65   8.06
i "Hum"         255   0.74  0.49   8.06
i "Hum"         255   0.74  0.66   8.09

i "Swarm"       224  0.675  0.52   9.02
i "Swarm"       224  0.675  0.84   9.07
i "Swarm"    224.75  0.675  0.49   8.10
i "Swarm"    224.75  0.675  0.79   9.03
i "Swarm"     225.5   0.45  0.52   9.02
i "Swarm"     225.5   0.45  0.83   9.07
i "Swarm"       226   1.35  0.55   9.07
i "Swarm"       226   1.35  0.89   9.10
i "Swarm"     227.5   0.45  0.53   9.02
i "Swarm"     227.5   0.45  0.85   9.07
i "Swarm"       228  0.675  0.53   9.02
i "Swarm"       228  0.675  0.86   9.05
i "Swarm"    228.75  0.675  0.51   8.11
i "Swarm"    228.75  0.675  0.82   9.02
i "Swarm"     229.5   0.45  0.53   9.02
i "Swarm"     229.5   0.45  0.85   9.05
i "Swarm"       230   1.19  0.58   9.07
i "Swarm"       230   1.19  0.93   9.11
i "Swarm"       232  0.675  0.58   9.07
i "Swarm"       232  0.675  0.93  10.00
i "Swarm"    232.75  0.675  0.55   9.07
i "Swarm"    232.75  0.675  0.89   9.10
i "Swarm"     233.5   0.45  0.53   9.03
i "Swarm"     233.5   0.45  0.86   9.07
i "Swarm"       234    0.9  0.52   8.10
i "Swarm"       234    0.9  0.83   9.03
i "Swarm"       235   0.45  0.52   9.02
i "Swarm"       235   0.45  0.83   9.05
i "Swarm"     235.5   0.45  0.52   9.03
i "Swarm"     235.5   0.45  0.84   9.07
i "Swarm"       236  0.675  0.53   9.05
i "Swarm"       236  0.675  0.86   9.08
i "Swarm"    236.75  0.675  0.50   9.01
i "Swarm"    236.75  0.675  0.81   9.05
i "Swarm"     237.5   0.45  0.51   9.05
i "Swarm"     237.5   0.45  0.83   9.08
i "Swarm"       238   1.19  0.51   9.01
i "Swarm"       238   1.19  0.83   9.07
i "Swarm"       240  0.675  0.51   9.07
i "Swarm"       240  0.675  0.83  10.00
i "Swarm"    240.75  0.675  0.49   9.03
i "Swarm"    240.75  0.675  0.79   9.08
i "Swarm"     241.5   0.45  0.51   9.07
i "Swarm"     241.5   0.45  0.83  10.00
i "Swarm"       242   1.35  0.55  10.00
i "Swarm"       242   1.35  0.88  10.03
i "Swarm"     243.5   0.45  0.52   9.07
i "Swarm"     243.5   0.45  0.84  10.00
i "Swarm"       244  0.675  0.53   9.08
i "Swarm"       244  0.675  0.86   9.11
i "Swarm"    244.75  0.675  0.51   9.05
i "Swarm"    244.75  0.675  0.82   9.08
i "Swarm"     245.5   0.45  0.53   9.08
i "Swarm"     245.5   0.45  0.85   9.11
i "Swarm"       246   1.35  0.58   9.11
i "Swarm"       246   1.35  0.93  10.05
i "Swarm"     247.5   0.45  0.52   9.11
i "Swarm"     247.5   0.45  0.83  10.03
i "Swarm"       248  0.675  0.58   9.10
i "Swarm"       248  0.675  0.93  10.03
i "Swarm"    248.75  0.675  0.54   9.07
i "Swarm"    248.75  0.675  0.87   9.10
i "Swarm"     249.5   0.45  0.52   9.03
i "Swarm"     249.5   0.45  0.84   9.07
i "Swarm"       250    0.9  0.54   9.07
i "Swarm"       250    0.9  0.88   9.10
i "Swarm"       251    0.9  0.54   9.07
i "Swarm"       251    0.9  0.88  10.00
i "Swarm"       252  0.675  0.52   9.03
i "Swarm"       252  0.675  0.84   9.08
i "Swarm"    252.75  0.675  0.51   9.03
i "Swarm"    252.75  0.675  0.81   9.07
i "Swarm"     253.5   0.45  0.49   9.00
i "Swarm"     253.5   0.45  0.79   9.05
i "Swarm"       254    0.9  0.51   9.03
i "Swarm"       254    0.9  0.81   9.06
i "Swarm"       255   0.74  0.51   9.06
i "Swarm"       255   0.74  0.82   9.09

; ---- Last refrain, bars 65 to 72: and half a tone higher again ----

i "Bright"      256     32  0.95   1.00

i "Boom"        256      2  0.41

i "Crash"       256      1  0.63
i "Crash"       272      1  0.38

i "Kick"        256   0.25  0.85
i "Kick"        257   0.25  0.85
i "Kick"        258   0.25  0.85
i "Kick"        259   0.25  0.85
i "Kick"        260   0.25  0.85
i "Kick"        261   0.25  0.85
i "Kick"        262   0.25  0.85
i "Kick"        263   0.25  0.85
i "Kick"        264   0.25  0.85
i "Kick"        265   0.25  0.85
i "Kick"        266   0.25  0.85
i "Kick"        267   0.25  0.85
i "Kick"        268   0.25  0.85
i "Kick"        269   0.25  0.85
i "Kick"        270   0.25  0.85
i "Kick"        271   0.25  0.85
i "Kick"        272   0.25  0.85
i "Kick"        273   0.25  0.85
i "Kick"        274   0.25  0.85
i "Kick"        275   0.25  0.85
i "Kick"        276   0.25  0.85
i "Kick"        277   0.25  0.85
i "Kick"        278   0.25  0.85
i "Kick"        279   0.25  0.85
i "Kick"        280   0.25  0.85
i "Kick"        281   0.25  0.85
i "Kick"        282   0.25  0.85
i "Kick"        283   0.25  0.85
i "Kick"        284   0.25  0.85
i "Kick"        285   0.25  0.85
i "Kick"        286   0.25  0.85
i "Kick"        287   0.25  0.85

i "Snare"       257   0.25  0.50
i "Snare"       259   0.25  0.50
i "Snare"       261   0.25  0.50
i "Snare"       263   0.25  0.50
i "Snare"    263.75   0.25  0.35
i "Snare"       265   0.25  0.50
i "Snare"       267   0.25  0.50
i "Snare"       269   0.25  0.50
i "Snare"       271   0.25  0.50
i "Snare"    271.75   0.25  0.35
i "Snare"       273   0.25  0.50
i "Snare"       275   0.25  0.50
i "Snare"       277   0.25  0.50
i "Snare"       279   0.25  0.50
i "Snare"    279.75   0.25  0.35
i "Snare"       281   0.25  0.50
i "Snare"       283   0.25  0.50
i "Snare"       285   0.25  0.50
i "Snare"       287   0.25  0.50
i "Snare"    287.75   0.25  0.35

i "Clap"        257   0.25  0.65
i "Clap"        259   0.25  0.65
i "Clap"        261   0.25  0.65
i "Clap"        263   0.25  0.65
i "Clap"        265   0.25  0.65
i "Clap"        267   0.25  0.65
i "Clap"        269   0.25  0.65
i "Clap"        271   0.25  0.65
i "Clap"        273   0.25  0.65
i "Clap"        275   0.25  0.65
i "Clap"        277   0.25  0.65
i "Clap"        279   0.25  0.65
i "Clap"        281   0.25  0.65
i "Clap"        283   0.25  0.65
i "Clap"        285   0.25  0.65
i "Clap"        287   0.25  0.65

i "Skin"        271   0.25  0.80   7.09
i "Skin"     271.25   0.25  0.74   7.09
i "Skin"      271.5   0.25  0.90   7.06
i "Skin"     271.75   0.25  1.06   7.06
i "Skin"        287   0.25  0.80   7.11
i "Skin"     287.25   0.25  0.74   7.08
i "Skin"      287.5   0.25  0.90   7.06
i "Skin"     287.75   0.25  1.06   7.04

i "Harness"   256.5   0.25  0.77
i "Harness"   257.5   0.25  0.77
i "Harness"   258.5   0.25  0.77
i "Harness"   259.5   0.25  0.77
i "Harness"   260.5   0.25  0.77
i "Harness"   261.5   0.25  0.77
i "Harness"   262.5   0.25  0.77
i "Harness"   263.5   0.25  0.77
i "Harness"   264.5   0.25  0.77
i "Harness"   265.5   0.25  0.77
i "Harness"   266.5   0.25  0.77
i "Harness"   267.5   0.25  0.77
i "Harness"   268.5   0.25  0.77
i "Harness"   269.5   0.25  0.77
i "Harness"   270.5   0.25  0.77
i "Harness"   271.5   0.25  0.77
i "Harness"   272.5   0.25  0.77
i "Harness"   273.5   0.25  0.77
i "Harness"   274.5   0.25  0.77
i "Harness"   275.5   0.25  0.77
i "Harness"   276.5   0.25  0.77
i "Harness"   277.5   0.25  0.77
i "Harness"   278.5   0.25  0.77
i "Harness"   279.5   0.25  0.77
i "Harness"   280.5   0.25  0.77
i "Harness"   281.5   0.25  0.77
i "Harness"   282.5   0.25  0.77
i "Harness"   283.5   0.25  0.77
i "Harness"   284.5   0.25  0.77
i "Harness"   285.5   0.25  0.77
i "Harness"   286.5   0.25  0.77
i "Harness"   287.5   0.25  0.77

i "Shaker"      256   0.25  0.39
i "Shaker"   256.25   0.25  0.16
i "Shaker"    256.5   0.25  0.25
i "Shaker"   256.75   0.25  0.18
i "Shaker"      257   0.25  0.36
i "Shaker"   257.25   0.25  0.16
i "Shaker"    257.5   0.25  0.27
i "Shaker"   257.75   0.25  0.18
i "Shaker"      258   0.25  0.36
i "Shaker"   258.25   0.25  0.16
i "Shaker"    258.5   0.25  0.25
i "Shaker"   258.75   0.25  0.18
i "Shaker"      259   0.25  0.39
i "Shaker"   259.25   0.25  0.16
i "Shaker"    259.5   0.25  0.25
i "Shaker"   259.75   0.25  0.18
i "Shaker"      260   0.25  0.39
i "Shaker"   260.25   0.25  0.16
i "Shaker"    260.5   0.25  0.25
i "Shaker"   260.75   0.25  0.18
i "Shaker"      261   0.25  0.36
i "Shaker"   261.25   0.25  0.16
i "Shaker"    261.5   0.25  0.27
i "Shaker"   261.75   0.25  0.18
i "Shaker"      262   0.25  0.36
i "Shaker"   262.25   0.25  0.16
i "Shaker"    262.5   0.25  0.25
i "Shaker"   262.75   0.25  0.18
i "Shaker"      263   0.25  0.39
i "Shaker"   263.25   0.25  0.16
i "Shaker"    263.5   0.25  0.25
i "Shaker"   263.75   0.25  0.18
i "Shaker"      264   0.25  0.39
i "Shaker"   264.25   0.25  0.16
i "Shaker"    264.5   0.25  0.25
i "Shaker"   264.75   0.25  0.18
i "Shaker"      265   0.25  0.36
i "Shaker"   265.25   0.25  0.16
i "Shaker"    265.5   0.25  0.27
i "Shaker"   265.75   0.25  0.18
i "Shaker"      266   0.25  0.36
i "Shaker"   266.25   0.25  0.16
i "Shaker"    266.5   0.25  0.25
i "Shaker"   266.75   0.25  0.18
i "Shaker"      267   0.25  0.39
i "Shaker"   267.25   0.25  0.16
i "Shaker"    267.5   0.25  0.25
i "Shaker"   267.75   0.25  0.18
i "Shaker"      268   0.25  0.39
i "Shaker"   268.25   0.25  0.16
i "Shaker"    268.5   0.25  0.25
i "Shaker"   268.75   0.25  0.18
i "Shaker"      269   0.25  0.36
i "Shaker"   269.25   0.25  0.16
i "Shaker"    269.5   0.25  0.27
i "Shaker"   269.75   0.25  0.18
i "Shaker"      270   0.25  0.36
i "Shaker"   270.25   0.25  0.16
i "Shaker"    270.5   0.25  0.25
i "Shaker"   270.75   0.25  0.18
i "Shaker"      271   0.25  0.39
i "Shaker"   271.25   0.25  0.16
i "Shaker"    271.5   0.25  0.25
i "Shaker"   271.75   0.25  0.18
i "Shaker"      272   0.25  0.39
i "Shaker"   272.25   0.25  0.16
i "Shaker"    272.5   0.25  0.25
i "Shaker"   272.75   0.25  0.18
i "Shaker"      273   0.25  0.36
i "Shaker"   273.25   0.25  0.16
i "Shaker"    273.5   0.25  0.27
i "Shaker"   273.75   0.25  0.18
i "Shaker"      274   0.25  0.36
i "Shaker"   274.25   0.25  0.16
i "Shaker"    274.5   0.25  0.25
i "Shaker"   274.75   0.25  0.18
i "Shaker"      275   0.25  0.39
i "Shaker"   275.25   0.25  0.16
i "Shaker"    275.5   0.25  0.25
i "Shaker"   275.75   0.25  0.18
i "Shaker"      276   0.25  0.39
i "Shaker"   276.25   0.25  0.16
i "Shaker"    276.5   0.25  0.25
i "Shaker"   276.75   0.25  0.18
i "Shaker"      277   0.25  0.36
i "Shaker"   277.25   0.25  0.16
i "Shaker"    277.5   0.25  0.27
i "Shaker"   277.75   0.25  0.18
i "Shaker"      278   0.25  0.36
i "Shaker"   278.25   0.25  0.16
i "Shaker"    278.5   0.25  0.25
i "Shaker"   278.75   0.25  0.18
i "Shaker"      279   0.25  0.39
i "Shaker"   279.25   0.25  0.16
i "Shaker"    279.5   0.25  0.25
i "Shaker"   279.75   0.25  0.18
i "Shaker"      280   0.25  0.39
i "Shaker"   280.25   0.25  0.16
i "Shaker"    280.5   0.25  0.25
i "Shaker"   280.75   0.25  0.18
i "Shaker"      281   0.25  0.36
i "Shaker"   281.25   0.25  0.16
i "Shaker"    281.5   0.25  0.27
i "Shaker"   281.75   0.25  0.18
i "Shaker"      282   0.25  0.36
i "Shaker"   282.25   0.25  0.16
i "Shaker"    282.5   0.25  0.25
i "Shaker"   282.75   0.25  0.18
i "Shaker"      283   0.25  0.39
i "Shaker"   283.25   0.25  0.16
i "Shaker"    283.5   0.25  0.25
i "Shaker"   283.75   0.25  0.18
i "Shaker"      284   0.25  0.39
i "Shaker"   284.25   0.25  0.16
i "Shaker"    284.5   0.25  0.25
i "Shaker"   284.75   0.25  0.18
i "Shaker"      285   0.25  0.36
i "Shaker"   285.25   0.25  0.16
i "Shaker"    285.5   0.25  0.27
i "Shaker"   285.75   0.25  0.18
i "Shaker"      286   0.25  0.36
i "Shaker"   286.25   0.25  0.16
i "Shaker"    286.5   0.25  0.25
i "Shaker"   286.75   0.25  0.18
i "Shaker"      287   0.25  0.39
i "Shaker"   287.25   0.25  0.16
i "Shaker"    287.5   0.25  0.25
i "Shaker"   287.75   0.25  0.18

i "Bass"        256    0.4  0.74   6.04
i "Bass"      256.5    0.2  0.67   6.04
i "Bass"     256.75    0.2  0.67   7.04
i "Bass"      257.5    0.4  0.67   6.04
i "Bass"        258    0.4  0.67   6.04
i "Bass"      258.5    0.2  0.67   7.04
i "Bass"     258.75    0.2  0.67   6.04
i "Bass"      259.5    0.4  0.67   6.11
i "Bass"        260    0.4  0.74   6.08
i "Bass"      260.5    0.2  0.67   6.08
i "Bass"     260.75    0.2  0.67   7.08
i "Bass"      261.5    0.4  0.67   6.08
i "Bass"        262    0.4  0.67   6.08
i "Bass"      262.5    0.2  0.67   7.08
i "Bass"     262.75    0.2  0.67   6.08
i "Bass"      263.5    0.4  0.67   6.03
i "Bass"        264    0.4  0.74   6.01
i "Bass"      264.5    0.2  0.67   6.01
i "Bass"     264.75    0.2  0.67   7.01
i "Bass"      265.5    0.4  0.67   6.01
i "Bass"        266    0.4  0.67   6.01
i "Bass"      266.5    0.2  0.67   7.01
i "Bass"     266.75    0.2  0.67   6.01
i "Bass"      267.5    0.4  0.67   6.08
i "Bass"        268    0.4  0.74   5.11
i "Bass"      268.5    0.2  0.67   5.11
i "Bass"     268.75    0.2  0.67   6.11
i "Bass"      269.5    0.4  0.67   5.11
i "Bass"        270    0.4  0.74   6.04
i "Bass"      270.5    0.2  0.67   7.04
i "Bass"     270.75    0.2  0.67   6.04
i "Bass"      271.5    0.4  0.67   6.08
i "Bass"        272    0.4  0.74   6.09
i "Bass"      272.5    0.2  0.67   6.09
i "Bass"     272.75    0.2  0.67   7.09
i "Bass"      273.5    0.4  0.67   6.09
i "Bass"        274    0.4  0.67   6.09
i "Bass"      274.5    0.2  0.67   7.09
i "Bass"     274.75    0.2  0.67   6.09
i "Bass"      275.5    0.4  0.67   6.04
i "Bass"        276    0.4  0.74   6.09
i "Bass"      276.5    0.2  0.67   6.09
i "Bass"     276.75    0.2  0.67   7.09
i "Bass"      277.5    0.4  0.67   6.09
i "Bass"        278    0.4  0.67   6.09
i "Bass"      278.5    0.2  0.67   7.09
i "Bass"     278.75    0.2  0.67   6.09
i "Bass"      279.5    0.4  0.67   6.04
i "Bass"        280    0.4  0.74   6.08
i "Bass"      280.5    0.2  0.67   6.08
i "Bass"     280.75    0.2  0.67   7.08
i "Bass"      281.5    0.4  0.67   6.08
i "Bass"        282    0.4  0.74   6.01
i "Bass"      282.5    0.2  0.67   7.01
i "Bass"     282.75    0.2  0.67   6.01
i "Bass"      283.5    0.4  0.67   6.08
i "Bass"        284    0.4  0.74   6.06
i "Bass"      284.5    0.2  0.67   6.06
i "Bass"     284.75    0.2  0.67   7.06
i "Bass"      285.5    0.4  0.67   6.06
i "Bass"        286    0.4  0.74   5.11
i "Bass"      286.5    0.2  0.67   6.11
i "Bass"     286.75    0.2  0.67   5.11
i "Bass"      287.5    0.4  0.67   6.03

i "Bow"       256.5    0.2  0.61   7.11   8.03   8.06   8.08
i "Bow"      257.25    0.2  0.61   7.11   8.03   8.06   8.08
i "Bow"         258    0.2  0.61   7.11   8.03   8.06   8.08
i "Bow"      258.75    0.2  0.61   7.11   8.03   8.06   8.08
i "Bow"       259.5    0.2  0.61   7.11   8.03   8.06   8.08
i "Bow"       260.5    0.2  0.61   8.00   8.03   8.06   8.08
i "Bow"      261.25    0.2  0.61   8.00   8.03   8.06   8.08
i "Bow"         262    0.2  0.61   8.00   8.03   8.06   8.08
i "Bow"      262.75    0.2  0.61   8.00   8.03   8.06   8.08
i "Bow"       263.5    0.2  0.61   8.00   8.03   8.06   8.08
i "Bow"       264.5    0.2  0.61   7.11   8.04   8.08   9.03
i "Bow"      265.25    0.2  0.61   7.11   8.04   8.08   9.03
i "Bow"         266    0.2  0.61   7.11   8.04   8.08   9.03
i "Bow"      266.75    0.2  0.61   7.11   8.04   8.08   9.03
i "Bow"       267.5    0.2  0.61   7.11   8.04   8.08   9.03
i "Bow"       268.5    0.2  0.61   8.02   8.06   8.09   9.01
i "Bow"      269.25    0.2  0.61   8.02   8.06   8.09   9.01
i "Bow"         270    0.2  0.61   7.11   8.02   8.06   8.08
i "Bow"      270.75    0.2  0.61   7.11   8.02   8.06   8.08
i "Bow"       271.5    0.2  0.61   7.11   8.02   8.06   8.08
i "Bow"       272.5    0.2  0.61   7.11   8.01   8.04   8.08
i "Bow"      273.25    0.2  0.61   7.11   8.01   8.04   8.08
i "Bow"         274    0.2  0.61   7.11   8.01   8.04   8.08
i "Bow"      274.75    0.2  0.61   7.11   8.01   8.04   8.08
i "Bow"       275.5    0.2  0.61   7.11   8.01   8.04   8.08
i "Bow"       276.5    0.2  0.61   8.00   8.04   8.06   8.09
i "Bow"      277.25    0.2  0.61   8.00   8.04   8.06   8.09
i "Bow"         278    0.2  0.61   8.00   8.04   8.06   8.09
i "Bow"      278.75    0.2  0.61   8.00   8.04   8.06   8.09
i "Bow"       279.5    0.2  0.61   8.00   8.04   8.06   8.09
i "Bow"       280.5    0.2  0.61   8.04   8.08   8.11      0
i "Bow"      281.25    0.2  0.61   8.04   8.08   8.11      0
i "Bow"         282    0.2  0.61   8.01   8.04   8.08   8.11
i "Bow"      282.75    0.2  0.61   8.01   8.04   8.08   8.11
i "Bow"       283.5    0.2  0.61   8.01   8.04   8.08   8.11
i "Bow"       284.5    0.2  0.61   8.01   8.04   8.09   9.08
i "Bow"      285.25    0.2  0.61   8.01   8.04   8.09   9.08
i "Bow"         286    0.2  0.61   7.11   8.03   8.06   8.09
i "Bow"      286.75    0.2  0.61   7.11   8.03   8.06   8.09
i "Bow"       287.5    0.2  0.61   7.11   8.03   8.06   8.09

i "Hum"         256  0.675  0.54   8.03
i "Hum"         256  0.675  0.72   8.08
i "Hum"      256.75  0.675  0.52   7.11
i "Hum"      256.75  0.675  0.69   8.04
i "Hum"       257.5   0.45  0.54   8.03
i "Hum"       257.5   0.45  0.72   8.08
i "Hum"         258   1.35  0.57   8.08
i "Hum"         258   1.35  0.75   8.11
i "Hum"       259.5   0.45  0.54   8.03
i "Hum"       259.5   0.45  0.73   8.08
i "Hum"         260  0.675  0.55   8.03
i "Hum"         260  0.675  0.74   8.06
i "Hum"      260.75  0.675  0.53   8.00
i "Hum"      260.75  0.675  0.71   8.03
i "Hum"       261.5   0.45  0.55   8.03
i "Hum"       261.5   0.45  0.73   8.06
i "Hum"         262    0.9  0.59   8.08
i "Hum"         262    0.9  0.79   9.00
i "Hum"         263   0.74  0.61   9.00
i "Hum"         263   0.74  0.81   9.03
i "Hum"         264  0.675  0.61   8.08
i "Hum"         264  0.675  0.81   9.01
i "Hum"      264.75  0.675  0.58   8.08
i "Hum"      264.75  0.675  0.78   8.11
i "Hum"       265.5   0.45  0.56   8.04
i "Hum"       265.5   0.45  0.75   8.08
i "Hum"         266    0.9  0.55   7.11
i "Hum"         266    0.9  0.73   8.04
i "Hum"         267   0.45  0.55   8.03
i "Hum"         267   0.45  0.73   8.06
i "Hum"       267.5   0.45  0.55   8.04
i "Hum"       267.5   0.45  0.73   8.08
i "Hum"         268  0.675  0.56   8.06
i "Hum"         268  0.675  0.75   8.09
i "Hum"      268.75  0.675  0.53   8.02
i "Hum"      268.75  0.675  0.70   8.06
i "Hum"       269.5   0.45  0.54   8.06
i "Hum"       269.5   0.45  0.73   8.09
i "Hum"         270    0.9  0.54   8.02
i "Hum"         270    0.9  0.73   8.08
i "Hum"         271   0.74  0.54   8.08
i "Hum"         271   0.74  0.72   8.11
i "Hum"         272  0.675  0.54   8.08
i "Hum"         272  0.675  0.72   9.01
i "Hum"      272.75  0.675  0.51   8.04
i "Hum"      272.75  0.675  0.68   8.09
i "Hum"       273.5   0.45  0.54   8.08
i "Hum"       273.5   0.45  0.72   9.01
i "Hum"         274   1.35  0.57   9.01
i "Hum"         274   1.35  0.76   9.04
i "Hum"       275.5   0.45  0.55   8.08
i "Hum"       275.5   0.45  0.73   9.01
i "Hum"         276  0.675  0.56   8.09
i "Hum"         276  0.675  0.75   9.00
i "Hum"      276.75  0.675  0.53   8.06
i "Hum"      276.75  0.675  0.71   8.09
i "Hum"       277.5   0.45  0.56   8.09
i "Hum"       277.5   0.45  0.74   9.00
i "Hum"         278   1.35  0.61   9.00
i "Hum"         278   1.35  0.81   9.06
i "Hum"       279.5   0.45  0.54   9.00
i "Hum"       279.5   0.45  0.72   9.04
i "Hum"         280  0.675  0.58   8.11
i "Hum"         280  0.675  0.78   9.04
i "Hum"      280.75  0.675  0.55   8.08
i "Hum"      280.75  0.675  0.73   8.11
i "Hum"       281.5   0.45  0.54   8.04
i "Hum"       281.5   0.45  0.73   8.08
i "Hum"         282    0.9  0.58   8.08
i "Hum"         282    0.9  0.77   8.11
i "Hum"         283    0.9  0.61   9.01
i "Hum"         283    0.9  0.81   9.04
i "Hum"         284  0.675  0.59   8.09
i "Hum"         284  0.675  0.78   9.01
i "Hum"      284.75  0.675  0.56   8.08
i "Hum"      284.75  0.675  0.74   8.11
i "Hum"       285.5   0.45  0.54   8.04
i "Hum"       285.5   0.45  0.72   8.09
i "Hum"         286   0.45  0.53   8.03
i "Hum"         286   0.45  0.71   8.06
i "Hum"       286.5   0.45  0.52   8.03
i "Hum"       286.5   0.45  0.70   8.08
i "Hum"         287   0.74  0.51   8.03
i "Hum"         287   0.74  0.68   8.06

i "Swarm"       256  0.675  0.54   8.08
i "Swarm"       256  0.675  0.56   9.03
i "Swarm"       256  0.675  0.90   9.08
i "Swarm"    256.75  0.675  0.52   8.04
i "Swarm"    256.75  0.675  0.53   8.11
i "Swarm"    256.75  0.675  0.86   9.04
i "Swarm"     257.5   0.45  0.54   8.08
i "Swarm"     257.5   0.45  0.56   9.03
i "Swarm"     257.5   0.45  0.90   9.08
i "Swarm"       258   1.35  0.57   8.11
i "Swarm"       258   1.35  0.58   9.08
i "Swarm"       258   1.35  0.94   9.11
i "Swarm"     259.5   0.45  0.54   8.08
i "Swarm"     259.5   0.45  0.56   9.03
i "Swarm"     259.5   0.45  0.91   9.08
i "Swarm"       260  0.675  0.55   8.06
i "Swarm"       260  0.675  0.57   9.03
i "Swarm"       260  0.675  0.92   9.06
i "Swarm"    260.75  0.675  0.53   8.03
i "Swarm"    260.75  0.675  0.55   9.00
i "Swarm"    260.75  0.675  0.89   9.03
i "Swarm"     261.5   0.45  0.55   8.06
i "Swarm"     261.5   0.45  0.57   9.03
i "Swarm"     261.5   0.45  0.92   9.06
i "Swarm"       262    0.9  0.59   9.00
i "Swarm"       262    0.9  0.61   9.08
i "Swarm"       262    0.9  0.99  10.00
i "Swarm"       263   0.74  0.61   9.03
i "Swarm"       263   0.74  0.63  10.00
i "Swarm"       263   0.74  1.01  10.03
i "Swarm"       264  0.675  0.61   9.01
i "Swarm"       264  0.675  0.63   9.08
i "Swarm"       264  0.675  1.01  10.01
i "Swarm"    264.75  0.675  0.58   8.11
i "Swarm"    264.75  0.675  0.60   9.08
i "Swarm"    264.75  0.675  0.97   9.11
i "Swarm"     265.5   0.45  0.56   8.08
i "Swarm"     265.5   0.45  0.58   9.04
i "Swarm"     265.5   0.45  0.93   9.08
i "Swarm"       266    0.9  0.55   8.04
i "Swarm"       266    0.9  0.57   8.11
i "Swarm"       266    0.9  0.91   9.04
i "Swarm"       267   0.45  0.55   8.06
i "Swarm"       267   0.45  0.57   9.03
i "Swarm"       267   0.45  0.91   9.06
i "Swarm"     267.5   0.45  0.55   8.08
i "Swarm"     267.5   0.45  0.57   9.04
i "Swarm"     267.5   0.45  0.91   9.08
i "Swarm"       268  0.675  0.56   8.09
i "Swarm"       268  0.675  0.58   9.06
i "Swarm"       268  0.675  0.94   9.09
i "Swarm"    268.75  0.675  0.53   8.06
i "Swarm"    268.75  0.675  0.55   9.02
i "Swarm"    268.75  0.675  0.88   9.06
i "Swarm"     269.5   0.45  0.54   8.09
i "Swarm"     269.5   0.45  0.56   9.06
i "Swarm"     269.5   0.45  0.91   9.09
i "Swarm"       270    0.9  0.54   8.08
i "Swarm"       270    0.9  0.56   9.02
i "Swarm"       270    0.9  0.91   9.08
i "Swarm"       271   0.74  0.54   8.11
i "Swarm"       271   0.74  0.56   9.08
i "Swarm"       271   0.74  0.90   9.11
i "Swarm"       272  0.675  0.54   9.01
i "Swarm"       272  0.675  0.56   9.08
i "Swarm"       272  0.675  0.90  10.01
i "Swarm"    272.75  0.675  0.51   8.09
i "Swarm"    272.75  0.675  0.53   9.04
i "Swarm"    272.75  0.675  0.85   9.09
i "Swarm"     273.5   0.45  0.54   9.01
i "Swarm"     273.5   0.45  0.56   9.08
i "Swarm"     273.5   0.45  0.90  10.01
i "Swarm"       274   1.35  0.57   9.04
i "Swarm"       274   1.35  0.59  10.01
i "Swarm"       274   1.35  0.95  10.04
i "Swarm"     275.5   0.45  0.55   9.01
i "Swarm"     275.5   0.45  0.57   9.08
i "Swarm"     275.5   0.45  0.91  10.01
i "Swarm"       276  0.675  0.56   9.00
i "Swarm"       276  0.675  0.58   9.09
i "Swarm"       276  0.675  0.93  10.00
i "Swarm"    276.75  0.675  0.53   8.09
i "Swarm"    276.75  0.675  0.55   9.06
i "Swarm"    276.75  0.675  0.89   9.09
i "Swarm"     277.5   0.45  0.56   9.00
i "Swarm"     277.5   0.45  0.58   9.09
i "Swarm"     277.5   0.45  0.93  10.00
i "Swarm"       278   1.35  0.61   9.06
i "Swarm"       278   1.35  0.63  10.00
i "Swarm"       278   1.35  1.01  10.06
i "Swarm"     279.5   0.45  0.54   9.04
i "Swarm"     279.5   0.45  0.56  10.00
i "Swarm"     279.5   0.45  0.90  10.04
i "Swarm"       280  0.675  0.58   9.04
i "Swarm"       280  0.675  0.60   9.11
i "Swarm"       280  0.675  0.97  10.04
i "Swarm"    280.75  0.675  0.55   8.11
i "Swarm"    280.75  0.675  0.57   9.08
i "Swarm"    280.75  0.675  0.92   9.11
i "Swarm"     281.5   0.45  0.54   8.08
i "Swarm"     281.5   0.45  0.56   9.04
i "Swarm"     281.5   0.45  0.91   9.08
i "Swarm"       282    0.9  0.58   8.11
i "Swarm"       282    0.9  0.59   9.08
i "Swarm"       282    0.9  0.96   9.11
i "Swarm"       283    0.9  0.61   9.04
i "Swarm"       283    0.9  0.63  10.01
i "Swarm"       283    0.9  1.01  10.04
i "Swarm"       284  0.675  0.59   9.01
i "Swarm"       284  0.675  0.60   9.09
i "Swarm"       284  0.675  0.98  10.01
i "Swarm"    284.75  0.675  0.56   8.11
i "Swarm"    284.75  0.675  0.58   9.08
i "Swarm"    284.75  0.675  0.93   9.11
i "Swarm"     285.5   0.45  0.54   8.09
i "Swarm"     285.5   0.45  0.56   9.04
i "Swarm"     285.5   0.45  0.90   9.09
i "Swarm"       286   0.45  0.53   8.06
i "Swarm"       286   0.45  0.55   9.03
i "Swarm"       286   0.45  0.89   9.06
i "Swarm"     286.5   0.45  0.52   8.08
i "Swarm"     286.5   0.45  0.54   9.03
i "Swarm"     286.5   0.45  0.87   9.08
i "Swarm"       287   0.74  0.51   8.06
i "Swarm"       287   0.74  0.53   9.03
i "Swarm"       287   0.74  0.85   9.06

i "Voice"       256   3.84  0.65   8.11
i "Voice"       260   3.84  0.65   9.00
i "Voice"       264   3.84  0.65   8.11
i "Voice"       268   1.92  0.65   9.02
i "Voice"       270   1.92  0.65   9.02
i "Voice"       272   3.84  0.65   9.01
i "Voice"       276   3.84  0.65   9.00
i "Voice"       280   1.92  0.65   8.11
i "Voice"       282   1.92  0.65   8.11
i "Voice"       284   1.92  0.65   9.01
i "Voice"       286   1.92  0.65   8.11

; ---- The jar, bars 73 to 77: to be opened when you have arrived ----

i "Bright"      288     20  0.40   0.25

i "Boom"        288      2  0.42

i "Crash"       288      1  0.51

i "Kick"        288   0.25  0.77

i "Rim"         301   0.25  0.64
i "Rim"       301.5   0.25  0.64
i "Rim"       302.5   0.25  0.64

i "Bass"        288    3.7  0.51   6.04
i "Bass"        292    3.7  0.51   6.04
i "Bass"        296      6  0.51   6.04

i "Pad"         288      4  0.36   7.11   8.03   8.06   8.08
i "Pad"         292      4  0.36   8.00   8.04   8.06   8.09
i "Pad"         296      9  0.36   7.11   8.04   8.06   8.08

i "Keys"        288   1.44  0.38   9.08
i "Keys"      289.5   0.48  0.48   9.04
i "Keys"        290   0.96  0.52   9.08
i "Keys"        291   0.96  0.38   9.11
i "Keys"        292   1.44  0.38  10.00
i "Keys"      293.5   0.48  0.36   9.09
i "Keys"        294   0.96  0.38  10.00
i "Keys"        295   0.96  0.38  10.04
i "Keys"        296    4.8  0.38   9.11

i "Pluck"       288    0.4  0.29   8.08
i "Pluck"     288.5    0.4  0.20   8.11
i "Pluck"       289    0.4  0.31   9.03
i "Pluck"     289.5    0.4  0.20   9.06
i "Pluck"       290    0.4  0.29   9.08
i "Pluck"     290.5    0.4  0.20   9.06
i "Pluck"       291    0.4  0.20   9.03
i "Pluck"     291.5    0.4  0.20   8.11
i "Pluck"       292    0.4  0.29   8.09
i "Pluck"     292.5    0.4  0.20   9.00
i "Pluck"       293    0.4  0.31   9.04
i "Pluck"     293.5    0.4  0.20   9.06
i "Pluck"       294    0.4  0.29   9.09
i "Pluck"     294.5    0.4  0.31   9.06
i "Pluck"       295    0.4  0.20   9.04
i "Pluck"     295.5    0.4  0.20   9.00
i "Pluck"       296    0.4  0.29   8.08
i "Pluck"     296.5    0.4  0.31   8.11
i "Pluck"       297    0.4  0.20   9.04
i "Pluck"     297.5    0.4  0.20   9.06
i "Pluck"       298    0.4  0.39   9.08
i "Pluck"     298.5    0.4  0.20   9.06
i "Pluck"       299    0.4  0.31   9.04
i "Pluck"     299.5    0.4  0.20   8.11

i "Hum"         288   1.44  0.76   8.08
i "Hum"       289.5   0.48  0.92   8.04
i "Hum"         290   0.96  0.94   8.08
i "Hum"         291   0.96  0.83   8.11
i "Hum"         292   1.44  0.89   9.00
i "Hum"       293.5   0.48  0.82   8.09
i "Hum"         294   0.96  0.94   9.00
i "Hum"         295    0.8  1.01   9.04
i "Hum"         296   0.48  0.70   9.03
i "Hum"       296.5   4.16  0.94   9.04

i "Bee"         299      6  0.58   7.04

i "Bell"        303      2  0.38  10.04

e
</CsScore>
</CsoundSynthesizer>
