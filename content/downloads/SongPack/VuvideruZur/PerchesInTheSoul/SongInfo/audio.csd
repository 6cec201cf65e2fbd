; Perches in the Soul: a small bird sings against a snowstorm, until somebody answers. F minor, and A flat major.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.6
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Band.orc"

; A small bird: each note begins above itself and comes down to it.
instr Bird
  iFreq = cpspch(p5)
  aShape Shape 0.004, 0.2, 0.6, 0.09
  kFall expseg 1.5, 0.018, 1.02, 0.03, 1, 1, 1
  kFlutter linseg 0, 0.12, 0, 0.15, 0.012, 1, 0.012
  kTrill lfo kFlutter, 17
  kFreq = iFreq * kFall * (1 + kTrill)
  aTone oscili 1, kFreq
  aTwin oscili 0.16, kFreq * 2
  aBird = (aTone + aTwin) * aShape * p4 * 0.3
  iSide = 0.5 + 0.22 * sin(p5 * 47)
  Send aBird * sqrt(1 - iSide) * 1.3, aBird * sqrt(iSide) * 1.3, 0.1, 0.3, 0.5
endin

; Somebody knocks on a wire that is miles long: the high tones arrive before the low ones.
instr Wire
  iFreq = cpspch(p5)
  kRun expseg iFreq * 14, 0.03, iFreq * 4, 0.09, iFreq * 1.5, 0.3, iFreq, 2, iFreq
  aRun oscili 0.8, kRun
  aRing1 oscili 0.4, iFreq * 2.76
  aRing2 oscili 0.3, iFreq * 5.4
  aKnock noise 1, 0
  aKnock butterbp aKnock, 2400, 1800
  aSnap expseg 1, 0.012, 0.01, 1, 0.0001
  aShape transeg 1, p3, -4.5, 0
  aSoft expseg 1, 0.25, 0.05, 2, 0.001
  aWire = (aRun * aShape + (aRing1 + aRing2) * aSoft + aKnock * aSnap * 1.5) * p4 * 0.34
  Send aWire * 0.9, aWire * 0.75, 0, 0.3, 0.45
endin

; The storm, in gusts.
instr Gust
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kWind randi 0.35, 1.7
  kCentre = 520 * 2 ^ (1.1 + kWind * 2.4)
  aLeft butterbp aNoise1, kCentre, kCentre * 0.45
  aRight butterbp aNoise2, kCentre * 1.15, kCentre * 0.45
  aShape transeg 0.05, p3 * 0.45, 1.5, 1, p3 * 0.55, -1.5, 0
  Send aLeft * aShape * p4 * 0.5, aRight * aShape * p4 * 0.5, 0.35, 0, 0.3
endin
</CsInstruments>
<CsScore>
t 0 84

i "Beat"       0      1
i "Kit"        0      1  2
i "Master"     0    192  0.89  1.6

; ---- The wire, bars 1 to 4: one of the birds begins to sing, without a reason ----

i "Bright"        0     16  0.25  0.36

i "Gust"          0    2.6  0.55
i "Gust"          2    2.6  0.39
i "Gust"          4    2.6  0.55
i "Gust"          6    2.6  0.55
i "Gust"          8    2.6  0.39
i "Gust"         10    2.6  0.55
i "Gust"         12    2.6  0.55
i "Gust"         14    2.6  0.39

i "Pad"           0      4  0.26   8.00  8.03  8.08  9.07
i "Pad"           4      4  0.29   8.00  8.03  8.08  9.07
i "Pad"           8      4  0.32   8.00   8.03   8.05   8.08
i "Pad"          12      4  0.35   7.10   8.01   8.05   8.08

i "Piano"         2    1.6  0.46   8.00
i "Piano"         3    1.6  0.46   8.03
i "Piano"         6    1.6  0.46   8.05
i "Piano"         7    1.6  0.46   8.08
i "Piano"        10    1.6  0.46   7.08
i "Piano"        11    1.6  0.46   8.00
i "Piano"        14    1.6  0.46   8.03
i "Piano"        15    1.6  0.46   8.07
i "Piano"      15.5    1.6  0.46   8.10

i "Wire"          0    2.6  0.50   6.05
i "Wire"          8    2.6  0.50   6.01

i "Bird"          0   0.48  0.45  10.03
i "Bird"        0.5   0.48  0.42  10.05
i "Bird"          1   0.96  0.45  10.08
i "Bird"          2   0.48  0.45  10.07
i "Bird"        2.5   0.48  0.42  10.03
i "Bird"          3   0.96  0.45  10.00
i "Bird"          4   0.48  0.45  10.03
i "Bird"        4.5   0.48  0.42  10.05
i "Bird"          5   1.44  0.45  10.08
i "Bird"        6.5   0.48  0.42  10.05
i "Bird"          7   0.96  0.45  10.03
i "Bird"          8   0.48  0.45  10.03
i "Bird"        8.5   0.48  0.42  10.05
i "Bird"          9   0.96  0.45  10.08
i "Bird"         10   0.48  0.45  11.00
i "Bird"       10.5   0.48  0.42  10.10
i "Bird"         11   0.96  0.45  10.08
i "Bird"         12   0.72  0.45  10.07
i "Bird"      12.75   0.24  0.42  10.08
i "Bird"         13   0.96  0.45  10.10
i "Bird"         14   0.96  0.45  10.07

; ---- Tracks, bars 5 to 12: each walks in the tracks of the one in front ----

i "Bright"       16     32  0.38  0.60

i "Boom"         16      2  0.34

i "Gust"         16    2.6  0.34
i "Gust"         18    2.6  0.24
i "Gust"         20    2.6  0.34
i "Gust"         22    2.6  0.34
i "Gust"         24    2.6  0.24
i "Gust"         26    2.6  0.34
i "Gust"         28    2.6  0.34
i "Gust"         30    2.6  0.24
i "Gust"         32    2.6  0.34
i "Gust"         34    2.6  0.34
i "Gust"         36    2.6  0.24
i "Gust"         38    2.6  0.34
i "Gust"         40    2.6  0.34
i "Gust"         42    2.6  0.24
i "Gust"         44    2.6  0.34
i "Gust"         46    2.6  0.34

i "Kick"         16   0.25  0.62
i "Kick"       18.5   0.25  0.50
i "Kick"         20   0.25  0.64
i "Kick"       22.5   0.25  0.52
i "Kick"         24   0.25  0.66
i "Kick"       26.5   0.25  0.54
i "Kick"         28   0.25  0.68
i "Kick"       30.5   0.25  0.56
i "Kick"         32   0.25  0.70
i "Kick"       34.5   0.25  0.58
i "Kick"         36   0.25  0.72
i "Kick"       38.5   0.25  0.60
i "Kick"         40   0.25  0.74
i "Kick"       42.5   0.25  0.62
i "Kick"         44   0.25  0.76
i "Kick"       46.5   0.25  0.64

i "Rim"          25   0.25  0.36
i "Rim"          27   0.25  0.42
i "Rim"          29   0.25  0.36
i "Rim"          31   0.25  0.42
i "Rim"          33   0.25  0.36
i "Rim"          35   0.25  0.42
i "Rim"          37   0.25  0.36
i "Rim"          39   0.25  0.42
i "Rim"          41   0.25  0.36
i "Rim"          43   0.25  0.42
i "Rim"          45   0.25  0.36
i "Rim"          47   0.25  0.42

i "Tom"          47   0.25  0.51   7.01
i "Tom"       47.25   0.25  0.51   7.01
i "Tom"        47.5   0.25  0.63   7.01
i "Tom"       47.75   0.25  0.63   7.01

i "Shaker"       24   0.25  0.12
i "Shaker"    24.25   0.25  0.05
i "Shaker"     24.5   0.25  0.09
i "Shaker"    24.75   0.25  0.07
i "Shaker"       25   0.25  0.13
i "Shaker"    25.25   0.25  0.06
i "Shaker"     25.5   0.25  0.11
i "Shaker"    25.75   0.25  0.07
i "Shaker"       26   0.25  0.14
i "Shaker"    26.25   0.25  0.06
i "Shaker"     26.5   0.25  0.10
i "Shaker"    26.75   0.25  0.08
i "Shaker"       27   0.25  0.14
i "Shaker"    27.25   0.25  0.06
i "Shaker"     27.5   0.25  0.13
i "Shaker"    27.75   0.25  0.08
i "Shaker"       28   0.25  0.15
i "Shaker"    28.25   0.25  0.07
i "Shaker"     28.5   0.25  0.12
i "Shaker"    28.75   0.25  0.09
i "Shaker"       29   0.25  0.16
i "Shaker"    29.25   0.25  0.07
i "Shaker"     29.5   0.25  0.14
i "Shaker"    29.75   0.25  0.09
i "Shaker"       30   0.25  0.16
i "Shaker"    30.25   0.25  0.08
i "Shaker"     30.5   0.25  0.13
i "Shaker"    30.75   0.25  0.09
i "Shaker"       31   0.25  0.17
i "Shaker"    31.25   0.25  0.08
i "Shaker"     31.5   0.25  0.15
i "Shaker"    31.75   0.25  0.10
i "Shaker"       32   0.25  0.20
i "Shaker"    32.25   0.25  0.09
i "Shaker"     32.5   0.25  0.15
i "Shaker"    32.75   0.25  0.11
i "Shaker"       33   0.25  0.21
i "Shaker"    33.25   0.25  0.09
i "Shaker"     33.5   0.25  0.18
i "Shaker"    33.75   0.25  0.12
i "Shaker"       34   0.25  0.22
i "Shaker"    34.25   0.25  0.10
i "Shaker"     34.5   0.25  0.17
i "Shaker"    34.75   0.25  0.12
i "Shaker"       35   0.25  0.23
i "Shaker"    35.25   0.25  0.10
i "Shaker"     35.5   0.25  0.20
i "Shaker"    35.75   0.25  0.13
i "Shaker"       36   0.25  0.24
i "Shaker"    36.25   0.25  0.11
i "Shaker"     36.5   0.25  0.18
i "Shaker"    36.75   0.25  0.13
i "Shaker"       37   0.25  0.24
i "Shaker"    37.25   0.25  0.11
i "Shaker"     37.5   0.25  0.21
i "Shaker"    37.75   0.25  0.14
i "Shaker"       38   0.25  0.25
i "Shaker"    38.25   0.25  0.11
i "Shaker"     38.5   0.25  0.19
i "Shaker"    38.75   0.25  0.14
i "Shaker"       39   0.25  0.26
i "Shaker"    39.25   0.25  0.12
i "Shaker"     39.5   0.25  0.23
i "Shaker"    39.75   0.25  0.15
i "Shaker"       40   0.25  0.27
i "Shaker"    40.25   0.25  0.12
i "Shaker"     40.5   0.25  0.21
i "Shaker"    40.75   0.25  0.15
i "Shaker"       41   0.25  0.28
i "Shaker"    41.25   0.25  0.13
i "Shaker"     41.5   0.25  0.24
i "Shaker"    41.75   0.25  0.16
i "Shaker"       42   0.25  0.29
i "Shaker"    42.25   0.25  0.13
i "Shaker"     42.5   0.25  0.22
i "Shaker"    42.75   0.25  0.16
i "Shaker"       43   0.25  0.30
i "Shaker"    43.25   0.25  0.13
i "Shaker"     43.5   0.25  0.26
i "Shaker"    43.75   0.25  0.17
i "Shaker"       44   0.25  0.31
i "Shaker"    44.25   0.25  0.14
i "Shaker"     44.5   0.25  0.23
i "Shaker"    44.75   0.25  0.17
i "Shaker"       45   0.25  0.31
i "Shaker"    45.25   0.25  0.14
i "Shaker"     45.5   0.25  0.27
i "Shaker"    45.75   0.25  0.18
i "Shaker"       46   0.25  0.32
i "Shaker"    46.25   0.25  0.15
i "Shaker"     46.5   0.25  0.25
i "Shaker"    46.75   0.25  0.18
i "Shaker"       47   0.25  0.33
i "Shaker"    47.25   0.25  0.15
i "Shaker"     47.5   0.25  0.29
i "Shaker"    47.75   0.25  0.19

i "Bass"         16    2.3  0.58   6.05
i "Bass"       18.5    1.3  0.52   6.05
i "Bass"         20    2.3  0.58   6.01
i "Bass"       22.5    1.3  0.52   6.01
i "Bass"         24    2.3  0.58   6.00
i "Bass"       26.5    1.3  0.52   6.00
i "Bass"         28    2.3  0.58   6.03
i "Bass"       30.5    1.3  0.52   6.03
i "Bass"         32    2.3  0.58   6.05
i "Bass"       34.5    1.3  0.52   6.05
i "Bass"         36    2.3  0.58   6.01
i "Bass"       38.5    1.3  0.52   6.01
i "Bass"         40    2.3  0.58   6.00
i "Bass"       42.5    1.3  0.52   6.00
i "Bass"         44    2.3  0.58   6.03
i "Bass"       46.5    1.3  0.52   6.03

i "Pad"          16      4  0.30   8.00  8.03  8.08  9.07
i "Pad"          20      4  0.30   8.00   8.03   8.05   8.08
i "Pad"          24      4  0.30   8.00   8.03   8.08      0
i "Pad"          28      4  0.30   7.10   8.03   8.05   8.07
i "Pad"          32      4  0.30   8.00  8.03  8.08  9.07
i "Pad"          36      4  0.30   8.00   8.03   8.05   8.08
i "Pad"          40      4  0.30   8.00   8.03   8.08      0
i "Pad"          44      4  0.30   7.10   8.03   8.05   8.07

i "Piano"        16    1.1  0.60   7.08
i "Piano"        16   0.48  0.64   9.03
i "Piano"      16.5    1.1  0.47   8.03
i "Piano"      16.5   0.48  0.60   9.05
i "Piano"        17    1.1  0.47   8.00
i "Piano"        17   0.96  0.64   9.08
i "Piano"      17.5    1.1  0.47   8.07
i "Piano"        18    1.1  0.60   8.03
i "Piano"        18   0.48  0.64   9.07
i "Piano"      18.5    1.1  0.47   8.08
i "Piano"      18.5   0.48  0.60   9.03
i "Piano"        19    1.1  0.47   8.07
i "Piano"        19   0.96  0.64   9.00
i "Piano"      19.5    1.1  0.47   8.00
i "Piano"        20    1.1  0.60   7.08
i "Piano"        20   0.48  0.64   9.03
i "Piano"      20.5    1.1  0.47   8.03
i "Piano"      20.5   0.48  0.60   9.05
i "Piano"        21    1.1  0.47   8.00
i "Piano"        21   1.44  0.64   9.08
i "Piano"      21.5    1.1  0.63   8.05
i "Piano"        22    1.1  0.60   8.03
i "Piano"      22.5    1.1  0.47   8.08
i "Piano"      22.5   0.48  0.60   9.05
i "Piano"        23    1.1  0.47   8.05
i "Piano"        23   0.96  0.64   9.03
i "Piano"      23.5    1.1  0.47   8.00
i "Piano"        24    1.1  0.60   8.00
i "Piano"        24   0.48  0.64   9.03
i "Piano"      24.5    1.1  0.47   8.08
i "Piano"      24.5   0.48  0.60   9.05
i "Piano"        25    1.1  0.47   8.03
i "Piano"        25   0.96  0.64   9.08
i "Piano"      25.5    1.1  0.47   9.00
i "Piano"        26    1.1  0.60   8.08
i "Piano"        26   0.48  0.64  10.00
i "Piano"      26.5    1.1  0.47   9.03
i "Piano"      26.5   0.48  0.60   9.10
i "Piano"        27    1.1  0.47   9.00
i "Piano"        27   0.96  0.64   9.08
i "Piano"      27.5    1.1  0.47   8.03
i "Piano"        28    1.1  0.60   7.05
i "Piano"        28   0.72  0.64   9.07
i "Piano"      28.5    1.1  0.47   8.03
i "Piano"     28.75   0.24  0.60   9.08
i "Piano"        29    1.1  0.47   7.10
i "Piano"        29   0.96  0.64   9.10
i "Piano"      29.5    1.1  0.47   8.07
i "Piano"        30    1.1  0.60   8.03
i "Piano"        30   0.96  0.64   9.07
i "Piano"      30.5    1.1  0.47   8.05
i "Piano"        31    1.1  0.47   8.07
i "Piano"      31.5    1.1  0.47   7.10
i "Piano"        32    1.1  0.60   7.08
i "Piano"        32   0.48  0.68   9.03
i "Piano"      32.5    1.1  0.47   8.03
i "Piano"      32.5   0.48  0.64   9.05
i "Piano"        33    1.1  0.47   8.00
i "Piano"        33   0.96  0.68   9.08
i "Piano"      33.5    1.1  0.47   8.07
i "Piano"        34    1.1  0.60   8.03
i "Piano"        34   0.48  0.68   9.07
i "Piano"      34.5    1.1  0.47   8.08
i "Piano"      34.5   0.48  0.64   9.03
i "Piano"        35    1.1  0.47   8.07
i "Piano"        35   0.48  0.68   9.00
i "Piano"      35.5    1.1  0.47   8.00
i "Piano"      35.5   0.48  0.64   9.03
i "Piano"        36    1.1  0.60   7.08
i "Piano"        36   0.48  0.68   9.03
i "Piano"      36.5    1.1  0.47   8.03
i "Piano"      36.5   0.48  0.64   9.05
i "Piano"        37    1.1  0.47   8.00
i "Piano"        37   0.96  0.68   9.08
i "Piano"      37.5    1.1  0.47   8.05
i "Piano"        38    1.1  0.60   8.03
i "Piano"        38   0.48  0.68  10.00
i "Piano"      38.5    1.1  0.47   8.08
i "Piano"      38.5   0.48  0.64   9.08
i "Piano"        39    1.1  0.47   8.05
i "Piano"        39   0.48  0.68   9.05
i "Piano"      39.5    1.1  0.47   8.00
i "Piano"      39.5   0.48  0.64   9.03
i "Piano"        40    1.1  0.60   8.00
i "Piano"        40   0.48  0.68   9.03
i "Piano"      40.5    1.1  0.47   8.08
i "Piano"      40.5   0.48  0.64   9.05
i "Piano"        41    1.1  0.47   8.03
i "Piano"        41   0.96  0.68   9.08
i "Piano"      41.5    1.1  0.47   9.00
i "Piano"        42    1.1  0.60   8.08
i "Piano"        42   0.48  0.68  10.00
i "Piano"      42.5    1.1  0.47   9.03
i "Piano"      42.5   0.48  0.64  10.03
i "Piano"        43    1.1  0.47   9.00
i "Piano"        43   0.48  0.68  10.00
i "Piano"      43.5    1.1  0.47   8.03
i "Piano"      43.5   0.48  0.64   9.08
i "Piano"        44    1.1  0.60   7.05
i "Piano"        44   0.72  0.68   9.10
i "Piano"      44.5    1.1  0.47   8.03
i "Piano"     44.75   0.24  0.64   9.08
i "Piano"        45    1.1  0.47   7.10
i "Piano"        45   0.96  0.68   9.07
i "Piano"      45.5    1.1  0.47   8.07
i "Piano"        46    1.1  0.60   8.03
i "Piano"        46   0.96  0.68   9.10
i "Piano"      46.5    1.1  0.47   8.05
i "Piano"        47    1.1  0.47   8.07
i "Piano"      47.5    1.1  0.47   7.10

i "Bell"         16   0.48  0.53   9.03
i "Bell"       16.5   0.48  0.50   9.05
i "Bell"         17   0.96  0.53   9.08
i "Bell"         18   0.48  0.53   9.07
i "Bell"       18.5   0.48  0.50   9.03
i "Bell"         19   0.96  0.53   9.00
i "Bell"         20   0.48  0.53   9.03
i "Bell"       20.5   0.48  0.50   9.05
i "Bell"         21   1.44  0.53   9.08
i "Bell"       22.5   0.48  0.50   9.05
i "Bell"         23   0.96  0.53   9.03
i "Bell"         24   0.48  0.53   9.03
i "Bell"       24.5   0.48  0.50   9.05
i "Bell"         25   0.96  0.53   9.08
i "Bell"         26   0.48  0.53  10.00
i "Bell"       26.5   0.48  0.50   9.10
i "Bell"         27   0.96  0.53   9.08
i "Bell"         28   0.72  0.53   9.07
i "Bell"      28.75   0.24  0.50   9.08
i "Bell"         29   0.96  0.53   9.10
i "Bell"         30   0.96  0.53   9.07
i "Bell"         32   0.48  0.53   9.03
i "Bell"       32.5   0.48  0.50   9.05
i "Bell"         33   0.96  0.53   9.08
i "Bell"         34   0.48  0.53   9.07
i "Bell"       34.5   0.48  0.50   9.03
i "Bell"         35   0.48  0.53   9.00
i "Bell"       35.5   0.48  0.50   9.03
i "Bell"         36   0.48  0.53   9.03
i "Bell"       36.5   0.48  0.50   9.05
i "Bell"         37   0.96  0.53   9.08
i "Bell"         38   0.48  0.53  10.00
i "Bell"       38.5   0.48  0.50   9.08
i "Bell"         39   0.48  0.53   9.05
i "Bell"       39.5   0.48  0.50   9.03
i "Bell"         40   0.48  0.53   9.03
i "Bell"       40.5   0.48  0.50   9.05
i "Bell"         41   0.96  0.53   9.08
i "Bell"         42   0.48  0.53  10.00
i "Bell"       42.5   0.48  0.50  10.03
i "Bell"         43   0.48  0.53  10.00
i "Bell"       43.5   0.48  0.50   9.08
i "Bell"         44   0.72  0.53   9.10
i "Bell"      44.75   0.24  0.50   9.08
i "Bell"         45   0.96  0.53   9.07
i "Bell"         46   0.96  0.53   9.10

i "Bird"         32   0.48  0.32  10.03
i "Bird"       32.5   0.48  0.30  10.05
i "Bird"         33   0.96  0.32  10.08
i "Bird"         34   0.48  0.32  10.07
i "Bird"       34.5   0.48  0.30  10.03
i "Bird"         35   0.48  0.32  10.00
i "Bird"       35.5   0.48  0.30  10.03
i "Bird"         36   0.48  0.32  10.03
i "Bird"       36.5   0.48  0.30  10.05
i "Bird"         37   0.96  0.32  10.08
i "Bird"         38   0.48  0.32  11.00
i "Bird"       38.5   0.48  0.30  10.08
i "Bird"         39   0.48  0.32  10.05
i "Bird"       39.5   0.48  0.30  10.03
i "Bird"         40   0.48  0.32  10.03
i "Bird"       40.5   0.48  0.30  10.05
i "Bird"         41   0.96  0.32  10.08
i "Bird"         42   0.48  0.32  11.00
i "Bird"       42.5   0.48  0.30  11.03
i "Bird"         43   0.48  0.32  11.00
i "Bird"       43.5   0.48  0.30  10.08
i "Bird"         44   0.72  0.32  10.10
i "Bird"      44.75   0.24  0.30  10.08
i "Bird"         45   0.96  0.32  10.07
i "Bird"         46   0.96  0.32  10.10

i "Hat"        24.5   0.06  0.46
i "Hat"       24.75   0.06  0.40
i "Hat"          25   0.06  0.46
i "Hat"        36.5   0.06  0.46
i "Hat"       36.75   0.06  0.40
i "Hat"          37   0.06  0.46
i "Hat"        44.5   0.06  0.46
i "Hat"       44.75   0.06  0.40
i "Hat"          45   0.06  0.46

; ---- The storm, bars 13 to 16: and the song goes on, as if it were accompanied ----

i "Bright"       48     16  0.50  0.95

i "Riser"        50     13  0.70

i "Gust"         48    2.6  0.74
i "Gust"         50    2.6  0.52
i "Gust"         52    2.6  0.74
i "Gust"         54    2.6  0.74
i "Gust"         56    2.6  0.52
i "Gust"         58    2.6  0.74
i "Gust"         60    2.6  0.74

i "Kick"         48   0.25  0.90
i "Kick"      48.75   0.25  0.80
i "Kick"       49.5   0.25  0.80
i "Kick"       50.5   0.25  0.80
i "Kick"      51.25   0.25  0.80
i "Kick"         52   0.25  0.90
i "Kick"      52.75   0.25  0.80
i "Kick"       53.5   0.25  0.80
i "Kick"       54.5   0.25  0.80
i "Kick"      55.25   0.25  0.80
i "Kick"         56   0.25  0.90
i "Kick"      56.75   0.25  0.80
i "Kick"       57.5   0.25  0.80
i "Kick"       58.5   0.25  0.80
i "Kick"      59.25   0.25  0.80
i "Kick"         60   0.25  0.85
i "Kick"         61   0.25  0.85
i "Kick"         62   0.25  0.85

i "Snare"        49   0.25  0.62
i "Snare"     49.75   0.25  0.24
i "Snare"     50.25   0.25  0.24
i "Snare"        51   0.25  0.66
i "Snare"      51.5   0.25  0.24
i "Snare"     51.75   0.25  0.24
i "Snare"        53   0.25  0.62
i "Snare"     53.75   0.25  0.29
i "Snare"     54.25   0.25  0.29
i "Snare"        55   0.25  0.66
i "Snare"      55.5   0.25  0.29
i "Snare"     55.75   0.25  0.29
i "Snare"        57   0.25  0.62
i "Snare"     57.75   0.25  0.34
i "Snare"     58.25   0.25  0.34
i "Snare"        59   0.25  0.66
i "Snare"      59.5   0.25  0.34
i "Snare"     59.75   0.25  0.34
i "Snare"        60   0.25  0.40
i "Snare"      60.5   0.25  0.40
i "Snare"        61   0.25  0.40
i "Snare"     61.25   0.25  0.40
i "Snare"      61.5   0.25  0.56
i "Snare"     61.75   0.25  0.56
i "Snare"        62   0.25  0.56
i "Snare"     62.25   0.25  0.56
i "Snare"      62.5   0.25  0.68
i "Snare"     62.75   0.25  0.68

i "Shaker"       48   0.25  0.36
i "Shaker"    48.25   0.25  0.16
i "Shaker"     48.5   0.25  0.27
i "Shaker"    48.75   0.25  0.20
i "Shaker"       49   0.25  0.37
i "Shaker"    49.25   0.25  0.17
i "Shaker"     49.5   0.25  0.33
i "Shaker"    49.75   0.25  0.21
i "Shaker"       50   0.25  0.39
i "Shaker"    50.25   0.25  0.17
i "Shaker"     50.5   0.25  0.29
i "Shaker"    50.75   0.25  0.22
i "Shaker"       51   0.25  0.40
i "Shaker"    51.25   0.25  0.18
i "Shaker"     51.5   0.25  0.35
i "Shaker"    51.75   0.25  0.22
i "Shaker"       52   0.25  0.41
i "Shaker"    52.25   0.25  0.19
i "Shaker"     52.5   0.25  0.31
i "Shaker"    52.75   0.25  0.23
i "Shaker"       53   0.25  0.42
i "Shaker"    53.25   0.25  0.19
i "Shaker"     53.5   0.25  0.37
i "Shaker"    53.75   0.25  0.24
i "Shaker"       54   0.25  0.43
i "Shaker"    54.25   0.25  0.20
i "Shaker"     54.5   0.25  0.33
i "Shaker"    54.75   0.25  0.24
i "Shaker"       55   0.25  0.45
i "Shaker"    55.25   0.25  0.20
i "Shaker"     55.5   0.25  0.39
i "Shaker"    55.75   0.25  0.25
i "Shaker"       56   0.25  0.46
i "Shaker"    56.25   0.25  0.21
i "Shaker"     56.5   0.25  0.35
i "Shaker"    56.75   0.25  0.26
i "Shaker"       57   0.25  0.47
i "Shaker"    57.25   0.25  0.21
i "Shaker"     57.5   0.25  0.41
i "Shaker"    57.75   0.25  0.27
i "Shaker"       58   0.25  0.48
i "Shaker"    58.25   0.25  0.22
i "Shaker"     58.5   0.25  0.37
i "Shaker"    58.75   0.25  0.27
i "Shaker"       59   0.25  0.50
i "Shaker"    59.25   0.25  0.23
i "Shaker"     59.5   0.25  0.43
i "Shaker"    59.75   0.25  0.28
i "Shaker"       60   0.25  0.51
i "Shaker"    60.25   0.25  0.23
i "Shaker"     60.5   0.25  0.39
i "Shaker"    60.75   0.25  0.29
i "Shaker"       61   0.25  0.52
i "Shaker"    61.25   0.25  0.24
i "Shaker"     61.5   0.25  0.46
i "Shaker"    61.75   0.25  0.29
i "Shaker"       62   0.25  0.54
i "Shaker"    62.25   0.25  0.24
i "Shaker"     62.5   0.25  0.41
i "Shaker"    62.75   0.25  0.30
i "Shaker"       63   0.25  0.55
i "Shaker"    63.25   0.25  0.25
i "Shaker"     63.5   0.25  0.48
i "Shaker"    63.75   0.25  0.31

i "Growl"        48    0.9  0.70   6.05
i "Growl"        49    0.4  0.63   6.05
i "Growl"      49.5    0.9  0.63   6.05
i "Growl"      50.5    0.4  0.63   6.05
i "Growl"        51    0.9  0.63   7.05
i "Growl"        52    0.9  0.70   6.03
i "Growl"        53    0.4  0.63   6.03
i "Growl"      53.5    0.9  0.63   6.03
i "Growl"      54.5    0.4  0.63   6.03
i "Growl"        55    0.9  0.63   7.03
i "Growl"        56    0.9  0.70   6.01
i "Growl"        57    0.4  0.63   6.01
i "Growl"      57.5    0.9  0.63   6.01
i "Growl"      58.5    0.4  0.63   6.01
i "Growl"        59    0.9  0.63   7.01
i "Growl"        60    2.4  0.74   6.03

i "Pad"          48      4  0.40   8.00  8.03  8.08  9.07
i "Pad"          52      4  0.45   8.03   8.08   9.00      0
i "Pad"          56      4  0.50   8.03   8.05   8.08   9.00
i "Pad"          60      4  0.55   8.01   8.05   8.08   8.10

i "Pluck"        48   0.48  0.70   9.03
i "Pluck"      48.5   0.48  0.66   9.05
i "Pluck"        49   0.96  0.70   9.08
i "Pluck"        50   0.48  0.70   9.07
i "Pluck"      50.5   0.48  0.66   9.03
i "Pluck"        51   0.48  0.70   9.00
i "Pluck"      51.5   0.48  0.66   9.03
i "Pluck"        52   0.48  0.70   9.03
i "Pluck"      52.5   0.48  0.66   9.05
i "Pluck"        53   0.96  0.70   9.08
i "Pluck"        54   0.48  0.70  10.00
i "Pluck"      54.5   0.48  0.66   9.08
i "Pluck"        55   0.48  0.70   9.05
i "Pluck"      55.5   0.48  0.66   9.03
i "Pluck"        56   0.48  0.70   9.03
i "Pluck"      56.5   0.48  0.66   9.05
i "Pluck"        57   0.96  0.70   9.08
i "Pluck"        58   0.48  0.70  10.00
i "Pluck"      58.5   0.48  0.66  10.03
i "Pluck"        59   0.48  0.70  10.00
i "Pluck"      59.5   0.48  0.66   9.08
i "Pluck"        60   0.72  0.70   9.10
i "Pluck"     60.75   0.24  0.66   9.08
i "Pluck"        61   0.48  0.85   9.10
i "Pluck"      61.5   0.48  0.80  10.00
i "Pluck"        62   0.96  0.85  10.03

i "Bell"         48   0.48  0.59   9.03
i "Bell"       48.5   0.48  0.56   9.05
i "Bell"         49   0.96  0.59   9.08
i "Bell"         50   0.48  0.59   9.07
i "Bell"       50.5   0.48  0.56   9.03
i "Bell"         51   0.48  0.59   9.00
i "Bell"       51.5   0.48  0.56   9.03
i "Bell"         52   0.48  0.59   9.03
i "Bell"       52.5   0.48  0.56   9.05
i "Bell"         53   0.96  0.59   9.08
i "Bell"         54   0.48  0.59  10.00
i "Bell"       54.5   0.48  0.56   9.08
i "Bell"         55   0.48  0.59   9.05
i "Bell"       55.5   0.48  0.56   9.03
i "Bell"         56   0.48  0.59   9.03
i "Bell"       56.5   0.48  0.56   9.05
i "Bell"         57   0.96  0.59   9.08
i "Bell"         58   0.48  0.59  10.00
i "Bell"       58.5   0.48  0.56  10.03
i "Bell"         59   0.48  0.59  10.00
i "Bell"       59.5   0.48  0.56   9.08
i "Bell"         60   0.72  0.59   9.10
i "Bell"      60.75   0.24  0.56   9.08

i "Wire"         63      1  0.70   6.03

i "Bird"         48   0.48  0.53  10.03
i "Bird"       48.5   0.48  0.50  10.05
i "Bird"         49   0.96  0.53  10.08
i "Bird"         50   0.48  0.53  10.07
i "Bird"       50.5   0.48  0.50  10.03
i "Bird"         51   0.48  0.53  10.00
i "Bird"       51.5   0.48  0.50  10.03
i "Bird"         52   0.48  0.53  10.03
i "Bird"       52.5   0.48  0.50  10.05
i "Bird"         53   0.96  0.53  10.08
i "Bird"         54   0.48  0.53  11.00
i "Bird"       54.5   0.48  0.50  10.08
i "Bird"         55   0.48  0.53  10.05
i "Bird"       55.5   0.48  0.50  10.03
i "Bird"         56   0.48  0.53  10.03
i "Bird"       56.5   0.48  0.50  10.05
i "Bird"         57   0.96  0.53  10.08
i "Bird"         58   0.48  0.53  11.00
i "Bird"       58.5   0.48  0.50  11.03
i "Bird"         59   0.48  0.53  11.00
i "Bird"       59.5   0.48  0.50  10.08
i "Bird"         60   0.72  0.53  10.10
i "Bird"      60.75   0.24  0.50  10.08

i "Hat"       56.25   0.06  0.40
i "Hat"        56.5   0.06  0.46
i "Hat"       57.25   0.06  0.52
i "Hat"          58   0.06  0.46
i "Hat"       58.75   0.06  0.40
i "Hat"          63   0.06  0.46
i "Hat"       63.25   0.06  0.40
i "Hat"        63.5   0.06  0.46

; ---- Refrain, bars 17 to 24: the wire is warm ----

i "Bright"       64     32  0.74  0.88

i "Boom"         64      2  0.55

i "Gust"         64    2.6  0.20
i "Gust"         66    2.6  0.14
i "Gust"         68    2.6  0.20
i "Gust"         70    2.6  0.20
i "Gust"         72    2.6  0.14
i "Gust"         74    2.6  0.20
i "Gust"         76    2.6  0.20
i "Gust"         78    2.6  0.14
i "Gust"         80    2.6  0.20
i "Gust"         82    2.6  0.20
i "Gust"         84    2.6  0.14
i "Gust"         86    2.6  0.20
i "Gust"         88    2.6  0.20
i "Gust"         90    2.6  0.14
i "Gust"         92    2.6  0.20
i "Gust"         94    2.6  0.20

i "Crash"        64      1  0.68
i "Crash"        80      1  0.46

i "Kick"         64   0.25  0.96
i "Kick"      65.75   0.25  0.70
i "Kick"       66.5   0.25  0.88
i "Kick"         68   0.25  0.96
i "Kick"      68.75   0.25  0.66
i "Kick"       70.5   0.25  0.88
i "Kick"      71.75   0.25  0.60
i "Kick"         72   0.25  0.96
i "Kick"      73.75   0.25  0.70
i "Kick"       74.5   0.25  0.88
i "Kick"         76   0.25  0.96
i "Kick"      76.75   0.25  0.66
i "Kick"       78.5   0.25  0.88
i "Kick"      79.75   0.25  0.60
i "Kick"         80   0.25  0.96
i "Kick"      81.75   0.25  0.70
i "Kick"       82.5   0.25  0.88
i "Kick"         84   0.25  0.96
i "Kick"      84.75   0.25  0.66
i "Kick"       86.5   0.25  0.88
i "Kick"      87.75   0.25  0.60
i "Kick"         88   0.25  0.96
i "Kick"      89.75   0.25  0.70
i "Kick"       90.5   0.25  0.88
i "Kick"         92   0.25  0.96
i "Kick"      92.75   0.25  0.66
i "Kick"       94.5   0.25  0.88
i "Kick"      95.75   0.25  0.60

i "Snare"        65   0.25  0.82
i "Snare"        67   0.25  0.82
i "Snare"        69   0.25  0.82
i "Snare"        71   0.25  0.82
i "Snare"        73   0.25  0.82
i "Snare"        75   0.25  0.82
i "Snare"        77   0.25  0.82
i "Snare"        79   0.25  0.82
i "Snare"        81   0.25  0.82
i "Snare"        83   0.25  0.82
i "Snare"        85   0.25  0.82
i "Snare"        87   0.25  0.82
i "Snare"        89   0.25  0.82
i "Snare"        91   0.25  0.82
i "Snare"        93   0.25  0.82
i "Snare"        95   0.25  0.82

i "Clap"         65   0.25  0.60
i "Clap"         67   0.25  0.60
i "Clap"         69   0.25  0.60
i "Clap"         71   0.25  0.60
i "Clap"         73   0.25  0.60
i "Clap"         75   0.25  0.60
i "Clap"         77   0.25  0.60
i "Clap"         79   0.25  0.60
i "Clap"         81   0.25  0.60
i "Clap"         83   0.25  0.60
i "Clap"         85   0.25  0.60
i "Clap"         87   0.25  0.60
i "Clap"         89   0.25  0.60
i "Clap"         91   0.25  0.60
i "Clap"         93   0.25  0.60
i "Clap"         95   0.25  0.60

i "Tom"          95   0.25  0.51   7.03
i "Tom"       95.25   0.25  0.51   7.03
i "Tom"        95.5   0.25  0.63   7.03
i "Tom"       95.75   0.25  0.63   7.03

i "Hat"          64   0.05  0.50
i "Hat"       64.25   0.05  0.26
i "Hat"        64.5    0.2  0.56
i "Hat"       64.75   0.05  0.32
i "Hat"          65   0.05  0.50
i "Hat"       65.25   0.05  0.26
i "Hat"        65.5    0.2  0.56
i "Hat"       65.75   0.05  0.32
i "Hat"          66   0.05  0.50
i "Hat"       66.25   0.05  0.26
i "Hat"        66.5    0.2  0.56
i "Hat"       66.75   0.05  0.32
i "Hat"          67   0.05  0.50
i "Hat"       67.25   0.05  0.26
i "Hat"        67.5    0.2  0.56
i "Hat"       67.75   0.05  0.32
i "Hat"          68   0.05  0.50
i "Hat"       68.25   0.05  0.26
i "Hat"        68.5    0.2  0.56
i "Hat"       68.75   0.05  0.32
i "Hat"          69   0.05  0.50
i "Hat"       69.25   0.05  0.26
i "Hat"        69.5    0.2  0.56
i "Hat"       69.75   0.05  0.32
i "Hat"          70   0.05  0.50
i "Hat"       70.25   0.05  0.26
i "Hat"        70.5    0.2  0.56
i "Hat"       70.75   0.05  0.46
i "Hat"          71   0.05  0.50
i "Hat"       71.25   0.05  0.46
i "Hat"        71.5    0.2  0.56
i "Hat"       71.75   0.05  0.32
i "Hat"          72   0.05  0.50
i "Hat"       72.25   0.05  0.26
i "Hat"        72.5    0.2  0.56
i "Hat"       72.75   0.05  0.32
i "Hat"          73   0.05  0.50
i "Hat"       73.25   0.05  0.26
i "Hat"        73.5    0.2  0.56
i "Hat"       73.75   0.05  0.32
i "Hat"          74   0.05  0.50
i "Hat"       74.25   0.05  0.26
i "Hat"        74.5    0.2  0.56
i "Hat"       74.75   0.05  0.32
i "Hat"          75   0.05  0.50
i "Hat"       75.25   0.05  0.26
i "Hat"        75.5    0.2  0.56
i "Hat"       75.75   0.05  0.32
i "Hat"          76   0.05  0.50
i "Hat"       76.25   0.05  0.46
i "Hat"        76.5    0.2  0.56
i "Hat"       76.75   0.05  0.32
i "Hat"          77   0.05  0.50
i "Hat"       77.25   0.05  0.55
i "Hat"        77.5    0.2  0.56
i "Hat"       77.75   0.05  0.46
i "Hat"          78   0.05  0.50
i "Hat"       78.25   0.05  0.46
i "Hat"        78.5    0.2  0.56
i "Hat"       78.75   0.05  0.46
i "Hat"          79   0.05  0.50
i "Hat"       79.25   0.05  0.46
i "Hat"        79.5    0.2  0.56
i "Hat"       79.75   0.05  0.32
i "Hat"          80   0.05  0.50
i "Hat"       80.25   0.05  0.26
i "Hat"        80.5    0.2  0.56
i "Hat"       80.75   0.05  0.32
i "Hat"          81   0.05  0.50
i "Hat"       81.25   0.05  0.26
i "Hat"        81.5    0.2  0.56
i "Hat"       81.75   0.05  0.32
i "Hat"          82   0.05  0.50
i "Hat"       82.25   0.05  0.26
i "Hat"        82.5    0.2  0.56
i "Hat"       82.75   0.05  0.32
i "Hat"          83   0.05  0.50
i "Hat"       83.25   0.05  0.26
i "Hat"        83.5    0.2  0.56
i "Hat"       83.75   0.05  0.32
i "Hat"          84   0.05  0.50
i "Hat"       84.25   0.05  0.26
i "Hat"        84.5    0.2  0.56
i "Hat"       84.75   0.05  0.32
i "Hat"          85   0.05  0.50
i "Hat"       85.25   0.05  0.26
i "Hat"        85.5    0.2  0.56
i "Hat"       85.75   0.05  0.32
i "Hat"          86   0.05  0.50
i "Hat"       86.25   0.05  0.26
i "Hat"        86.5    0.2  0.56
i "Hat"       86.75   0.05  0.46
i "Hat"          87   0.05  0.50
i "Hat"       87.25   0.05  0.55
i "Hat"        87.5    0.2  0.56
i "Hat"       87.75   0.05  0.32
i "Hat"          88   0.05  0.50
i "Hat"       88.25   0.05  0.26
i "Hat"        88.5    0.2  0.56
i "Hat"       88.75   0.05  0.32
i "Hat"          89   0.05  0.50
i "Hat"       89.25   0.05  0.26
i "Hat"        89.5    0.2  0.56
i "Hat"       89.75   0.05  0.32
i "Hat"          90   0.05  0.50
i "Hat"       90.25   0.05  0.26
i "Hat"        90.5    0.2  0.56
i "Hat"       90.75   0.05  0.32
i "Hat"          91   0.05  0.50
i "Hat"       91.25   0.05  0.26
i "Hat"        91.5    0.2  0.56
i "Hat"       91.75   0.05  0.32
i "Hat"          92   0.05  0.50
i "Hat"       92.25   0.05  0.46
i "Hat"        92.5    0.2  0.56
i "Hat"       92.75   0.05  0.32
i "Hat"          93   0.05  0.50
i "Hat"       93.25   0.05  0.46
i "Hat"        93.5    0.2  0.56
i "Hat"       93.75   0.05  0.46
i "Hat"          94   0.05  0.50
i "Hat"       94.25   0.05  0.46
i "Hat"        94.5    0.2  0.56
i "Hat"       94.75   0.05  0.46
i "Hat"          95   0.05  0.50
i "Hat"       95.25   0.05  0.26
i "Hat"        95.5    0.2  0.56
i "Hat"       95.75   0.05  0.32

i "Shaker"       64   0.25  0.42
i "Shaker"    64.25   0.25  0.19
i "Shaker"     64.5   0.25  0.32
i "Shaker"    64.75   0.25  0.23
i "Shaker"       65   0.25  0.42
i "Shaker"    65.25   0.25  0.19
i "Shaker"     65.5   0.25  0.36
i "Shaker"    65.75   0.25  0.23
i "Shaker"       66   0.25  0.42
i "Shaker"    66.25   0.25  0.19
i "Shaker"     66.5   0.25  0.32
i "Shaker"    66.75   0.25  0.23
i "Shaker"       67   0.25  0.42
i "Shaker"    67.25   0.25  0.19
i "Shaker"     67.5   0.25  0.36
i "Shaker"    67.75   0.25  0.23
i "Shaker"       68   0.25  0.42
i "Shaker"    68.25   0.25  0.19
i "Shaker"     68.5   0.25  0.32
i "Shaker"    68.75   0.25  0.23
i "Shaker"       69   0.25  0.42
i "Shaker"    69.25   0.25  0.19
i "Shaker"     69.5   0.25  0.36
i "Shaker"    69.75   0.25  0.23
i "Shaker"       70   0.25  0.42
i "Shaker"    70.25   0.25  0.19
i "Shaker"     70.5   0.25  0.32
i "Shaker"    70.75   0.25  0.23
i "Shaker"       71   0.25  0.42
i "Shaker"    71.25   0.25  0.19
i "Shaker"     71.5   0.25  0.36
i "Shaker"    71.75   0.25  0.23
i "Shaker"       72   0.25  0.42
i "Shaker"    72.25   0.25  0.19
i "Shaker"     72.5   0.25  0.32
i "Shaker"    72.75   0.25  0.23
i "Shaker"       73   0.25  0.42
i "Shaker"    73.25   0.25  0.19
i "Shaker"     73.5   0.25  0.36
i "Shaker"    73.75   0.25  0.23
i "Shaker"       74   0.25  0.42
i "Shaker"    74.25   0.25  0.19
i "Shaker"     74.5   0.25  0.32
i "Shaker"    74.75   0.25  0.23
i "Shaker"       75   0.25  0.42
i "Shaker"    75.25   0.25  0.19
i "Shaker"     75.5   0.25  0.36
i "Shaker"    75.75   0.25  0.23
i "Shaker"       76   0.25  0.42
i "Shaker"    76.25   0.25  0.19
i "Shaker"     76.5   0.25  0.32
i "Shaker"    76.75   0.25  0.23
i "Shaker"       77   0.25  0.42
i "Shaker"    77.25   0.25  0.19
i "Shaker"     77.5   0.25  0.36
i "Shaker"    77.75   0.25  0.23
i "Shaker"       78   0.25  0.42
i "Shaker"    78.25   0.25  0.19
i "Shaker"     78.5   0.25  0.32
i "Shaker"    78.75   0.25  0.23
i "Shaker"       79   0.25  0.42
i "Shaker"    79.25   0.25  0.19
i "Shaker"     79.5   0.25  0.36
i "Shaker"    79.75   0.25  0.23
i "Shaker"       80   0.25  0.42
i "Shaker"    80.25   0.25  0.19
i "Shaker"     80.5   0.25  0.32
i "Shaker"    80.75   0.25  0.23
i "Shaker"       81   0.25  0.42
i "Shaker"    81.25   0.25  0.19
i "Shaker"     81.5   0.25  0.36
i "Shaker"    81.75   0.25  0.23
i "Shaker"       82   0.25  0.42
i "Shaker"    82.25   0.25  0.19
i "Shaker"     82.5   0.25  0.32
i "Shaker"    82.75   0.25  0.23
i "Shaker"       83   0.25  0.42
i "Shaker"    83.25   0.25  0.19
i "Shaker"     83.5   0.25  0.36
i "Shaker"    83.75   0.25  0.23
i "Shaker"       84   0.25  0.42
i "Shaker"    84.25   0.25  0.19
i "Shaker"     84.5   0.25  0.32
i "Shaker"    84.75   0.25  0.23
i "Shaker"       85   0.25  0.42
i "Shaker"    85.25   0.25  0.19
i "Shaker"     85.5   0.25  0.36
i "Shaker"    85.75   0.25  0.23
i "Shaker"       86   0.25  0.42
i "Shaker"    86.25   0.25  0.19
i "Shaker"     86.5   0.25  0.32
i "Shaker"    86.75   0.25  0.23
i "Shaker"       87   0.25  0.42
i "Shaker"    87.25   0.25  0.19
i "Shaker"     87.5   0.25  0.36
i "Shaker"    87.75   0.25  0.23
i "Shaker"       88   0.25  0.42
i "Shaker"    88.25   0.25  0.19
i "Shaker"     88.5   0.25  0.32
i "Shaker"    88.75   0.25  0.23
i "Shaker"       89   0.25  0.42
i "Shaker"    89.25   0.25  0.19
i "Shaker"     89.5   0.25  0.36
i "Shaker"    89.75   0.25  0.23
i "Shaker"       90   0.25  0.42
i "Shaker"    90.25   0.25  0.19
i "Shaker"     90.5   0.25  0.32
i "Shaker"    90.75   0.25  0.23
i "Shaker"       91   0.25  0.42
i "Shaker"    91.25   0.25  0.19
i "Shaker"     91.5   0.25  0.36
i "Shaker"    91.75   0.25  0.23
i "Shaker"       92   0.25  0.42
i "Shaker"    92.25   0.25  0.19
i "Shaker"     92.5   0.25  0.32
i "Shaker"    92.75   0.25  0.23
i "Shaker"       93   0.25  0.42
i "Shaker"    93.25   0.25  0.19
i "Shaker"     93.5   0.25  0.36
i "Shaker"    93.75   0.25  0.23
i "Shaker"       94   0.25  0.42
i "Shaker"    94.25   0.25  0.19
i "Shaker"     94.5   0.25  0.32
i "Shaker"    94.75   0.25  0.23
i "Shaker"       95   0.25  0.42
i "Shaker"    95.25   0.25  0.19
i "Shaker"     95.5   0.25  0.36
i "Shaker"    95.75   0.25  0.23

i "Bass"         64    1.2  0.86   6.01
i "Bass"      65.25    0.2  0.77   7.01
i "Bass"       65.5   0.45  0.77   6.01
i "Bass"         66   0.45  0.77   6.01
i "Bass"       66.5    0.9  0.77   6.08
i "Bass"       67.5   0.45  0.77   6.02
i "Bass"         68    1.2  0.86   6.01
i "Bass"      69.25    0.2  0.77   7.01
i "Bass"       69.5   0.45  0.77   6.01
i "Bass"         70   0.45  0.77   6.01
i "Bass"       70.5    0.9  0.77   7.01
i "Bass"       71.5   0.45  0.77   6.01
i "Bass"         72    1.2  0.86   6.00
i "Bass"      73.25    0.2  0.77   7.00
i "Bass"       73.5   0.45  0.77   6.00
i "Bass"         74   0.45  0.77   6.00
i "Bass"       74.5    0.9  0.77   6.07
i "Bass"       75.5   0.45  0.77   6.04
i "Bass"         76    1.2  0.86   6.05
i "Bass"      77.25    0.2  0.77   7.05
i "Bass"       77.5   0.45  0.77   6.05
i "Bass"         78   0.45  0.77   6.05
i "Bass"       78.5    0.9  0.77   7.00
i "Bass"       79.5   0.45  0.77   5.11
i "Bass"         80    1.2  0.86   5.10
i "Bass"      81.25    0.2  0.77   6.10
i "Bass"       81.5   0.45  0.77   5.10
i "Bass"         82   0.45  0.77   5.10
i "Bass"       82.5    0.9  0.77   6.05
i "Bass"       83.5   0.45  0.77   5.11
i "Bass"         84    1.2  0.86   6.00
i "Bass"      85.25    0.2  0.77   7.00
i "Bass"       85.5   0.45  0.77   6.00
i "Bass"         86   0.45  0.77   6.00
i "Bass"       86.5    0.9  0.77   7.00
i "Bass"       87.5   0.45  0.77   6.00
i "Bass"         88    1.2  0.86   6.01
i "Bass"      89.25    0.2  0.77   7.01
i "Bass"       89.5   0.45  0.77   6.01
i "Bass"         90   0.45  0.77   6.01
i "Bass"       90.5    0.9  0.77   6.08
i "Bass"       91.5   0.45  0.77   6.02
i "Bass"         92    1.2  0.86   6.03
i "Bass"      93.25    0.2  0.77   7.03
i "Bass"       93.5   0.45  0.77   6.03
i "Bass"         94   0.45  0.77   6.03
i "Bass"       94.5    0.9  0.77   6.10
i "Bass"       95.5   0.45  0.77   6.02

i "Growl"        64    1.9  0.34   6.01
i "Growl"        66    1.9  0.31   6.01
i "Growl"        68    1.9  0.34   6.01
i "Growl"        70    1.9  0.31   6.01
i "Growl"        72    1.9  0.34   6.00
i "Growl"        74    1.9  0.31   6.00
i "Growl"        76    1.9  0.34   6.05
i "Growl"        78    1.9  0.31   6.05
i "Growl"        80    1.9  0.34   5.10
i "Growl"        82    1.9  0.31   5.10
i "Growl"        84    1.9  0.34   6.00
i "Growl"        86    1.9  0.31   6.00
i "Growl"        88    1.9  0.34   6.01
i "Growl"        90    1.9  0.31   6.01
i "Growl"        92    1.9  0.34   6.03
i "Growl"        94    1.9  0.31   6.03

i "Pad"          64      4  0.60   8.03   8.05   8.08   9.00
i "Pad"          68      4  0.60   8.03   8.07   8.10      0
i "Pad"          72      4  0.60   8.00   8.03   8.07   8.10
i "Pad"          76      4  0.60   8.00  8.03  8.08  9.07
i "Pad"          80      4  0.60   8.01  8.05  8.08  9.00
i "Pad"          84      4  0.60   8.00   8.03   8.08      0
i "Pad"          88      4  0.60   8.00   8.03   8.05   8.08
i "Pad"          92      4  0.60   7.10   8.01   8.05   8.08

i "Choir"        64      4  0.50   8.03   8.05   8.08   9.00
i "Choir"        68      4  0.50   8.03   8.07   8.10      0
i "Choir"        72      4  0.50   8.00   8.03   8.07   8.10
i "Choir"        76      4  0.50   8.00  8.03  8.08  9.07
i "Choir"        80      4  0.50   8.01  8.05  8.08  9.00
i "Choir"        84      4  0.50   8.00   8.03   8.08      0
i "Choir"        88      4  0.50   8.00   8.03   8.05   8.08
i "Choir"        92      4  0.50   8.01   8.05   8.08   8.10

i "Stab"         64    0.5  0.44   8.03   8.05   8.08   9.00
i "Stab"       65.5    0.4  0.40   8.03   8.05   8.08   9.00
i "Stab"       66.5    0.5  0.40   8.03   8.05   8.08   9.00
i "Stab"         68    0.5  0.44   8.03   8.07   8.10      0
i "Stab"       69.5    0.4  0.40   8.03   8.07   8.10      0
i "Stab"       70.5    0.5  0.40   8.03   8.07   8.10      0
i "Stab"         72    0.5  0.44   8.00   8.03   8.07   8.10
i "Stab"       73.5    0.4  0.40   8.00   8.03   8.07   8.10
i "Stab"       74.5    0.5  0.40   8.00   8.03   8.07   8.10
i "Stab"         76    0.5  0.44   8.00  8.03  8.08  9.07
i "Stab"       77.5    0.4  0.40   8.00  8.03  8.08  9.07
i "Stab"       78.5    0.5  0.40   8.00  8.03  8.08  9.07
i "Stab"         80    0.5  0.44   8.01  8.05  8.08  9.00
i "Stab"       81.5    0.4  0.40   8.01  8.05  8.08  9.00
i "Stab"       82.5    0.5  0.40   8.01  8.05  8.08  9.00
i "Stab"         84    0.5  0.44   8.00   8.03   8.08      0
i "Stab"       85.5    0.4  0.40   8.00   8.03   8.08      0
i "Stab"       86.5    0.5  0.40   8.00   8.03   8.08      0
i "Stab"         88    0.5  0.44   8.00   8.03   8.05   8.08
i "Stab"       89.5    0.4  0.40   8.00   8.03   8.05   8.08
i "Stab"       90.5    0.5  0.40   8.00   8.03   8.05   8.08
i "Stab"         92    0.5  0.44   7.10   8.01   8.05   8.08
i "Stab"       93.5    0.4  0.40   7.10   8.01   8.05   8.08
i "Stab"       94.5    0.5  0.40   7.10   8.01   8.05   8.08

i "Piano"        64    0.8  0.70   8.00
i "Piano"        64   0.48  0.85   9.03
i "Piano"      64.5    0.8  0.55   8.05
i "Piano"      64.5   0.48  0.80   9.05
i "Piano"        65    0.8  0.55   8.03
i "Piano"        65   1.44  0.85   9.08
i "Piano"      65.5    0.8  0.55   8.08
i "Piano"        66    0.8  0.70   8.05
i "Piano"      66.5    0.8  0.55   9.00
i "Piano"      66.5   0.48  0.80   9.05
i "Piano"        67    0.8  0.55   8.08
i "Piano"        67   0.48  0.85   9.08
i "Piano"      67.5    0.8  0.55   8.03
i "Piano"      67.5   0.48  0.80  10.00
i "Piano"        68    0.8  0.70   8.03
i "Piano"        68   1.44  0.85   9.10
i "Piano"      68.5    0.8  0.55   8.10
i "Piano"        69    0.8  0.55   8.07
i "Piano"      69.5    0.8  0.55   9.03
i "Piano"      69.5   0.48  0.80   9.07
i "Piano"        70    0.8  0.70   8.10
i "Piano"        70   0.96  0.85   9.03
i "Piano"      70.5    0.8  0.55   9.07
i "Piano"        71    0.8  0.55   9.03
i "Piano"      71.5    0.8  0.55   8.07
i "Piano"      71.5   0.48  0.80   9.03
i "Piano"        72    0.8  0.70   8.00
i "Piano"        72   0.48  0.85   9.03
i "Piano"      72.5    0.8  0.55   8.07
i "Piano"      72.5   0.48  0.80   9.07
i "Piano"        73    0.8  0.55   8.03
i "Piano"        73   1.44  0.85   9.10
i "Piano"      73.5    0.8  0.55   8.10
i "Piano"        74    0.8  0.70   8.07
i "Piano"      74.5    0.8  0.55   9.00
i "Piano"      74.5   0.48  0.80   9.07
i "Piano"        75    0.8  0.55   8.10
i "Piano"        75   0.48  0.85   9.10
i "Piano"      75.5    0.8  0.55   8.03
i "Piano"      75.5   0.48  0.80  10.00
i "Piano"        76    0.8  0.70   8.00
i "Piano"        76   1.44  0.85  10.00
i "Piano"      76.5    0.8  0.55   8.07
i "Piano"        77    0.8  0.55   8.03
i "Piano"      77.5    0.8  0.55   8.08
i "Piano"      77.5   0.48  0.80   9.08
i "Piano"        78    0.8  0.70   8.07
i "Piano"        78   0.96  0.85   9.05
i "Piano"      78.5    0.8  0.55   9.00
i "Piano"        79    0.8  0.55   8.08
i "Piano"      79.5    0.8  0.55   8.03
i "Piano"      79.5   0.48  0.80   9.05
i "Piano"        80    0.8  0.70   8.00
i "Piano"        80   0.48  0.85   9.05
i "Piano"      80.5    0.8  0.55   8.05
i "Piano"      80.5   0.48  0.80   9.08
i "Piano"        81    0.8  0.55   8.01
i "Piano"        81   1.44  0.85  10.01
i "Piano"      81.5    0.8  0.55   8.08
i "Piano"        82    0.8  0.70   8.05
i "Piano"      82.5    0.8  0.55   9.00
i "Piano"      82.5   0.48  0.80  10.00
i "Piano"        83    0.8  0.55   8.08
i "Piano"        83   0.48  0.85   9.08
i "Piano"      83.5    0.8  0.55   8.01
i "Piano"      83.5   0.48  0.80   9.10
i "Piano"        84    0.8  0.70   8.00
i "Piano"        84   0.96  0.85  10.00
i "Piano"      84.5    0.8  0.55   8.08
i "Piano"        85    0.8  0.55   8.03
i "Piano"        85   0.48  0.85   9.08
i "Piano"      85.5    0.8  0.55   9.00
i "Piano"      85.5   0.96  0.80   9.03
i "Piano"        86    0.8  0.70   8.08
i "Piano"      86.5    0.8  0.55   9.03
i "Piano"      86.5   0.48  0.80   9.08
i "Piano"        87    0.8  0.55   9.00
i "Piano"        87   0.48  0.85  10.00
i "Piano"      87.5    0.8  0.55   8.03
i "Piano"      87.5   0.48  0.80  10.03
i "Piano"        88    0.8  0.70   8.00
i "Piano"        88   1.44  0.85  10.05
i "Piano"      88.5    0.8  0.55   8.05
i "Piano"        89    0.8  0.55   8.03
i "Piano"      89.5    0.8  0.55   8.08
i "Piano"      89.5   0.48  0.80  10.03
i "Piano"        90    0.8  0.70   8.05
i "Piano"        90   0.96  0.85  10.00
i "Piano"      90.5    0.8  0.55   9.00
i "Piano"        91    0.8  0.55   8.08
i "Piano"        91   0.96  0.85   9.08
i "Piano"      91.5    0.8  0.55   8.03
i "Piano"        92    0.8  0.70   8.01
i "Piano"        92   0.96  0.85   9.10
i "Piano"      92.5    0.8  0.55   8.08
i "Piano"        93    0.8  0.55   8.05
i "Piano"        93   0.48  0.85   9.08
i "Piano"      93.5    0.8  0.55   8.10
i "Piano"      93.5   0.48  0.80   9.05
i "Piano"        94    0.8  0.70   8.08
i "Piano"        94   0.96  0.85   9.03
i "Piano"      94.5    0.8  0.55   9.01
i "Piano"        95    0.8  0.55   8.10
i "Piano"      95.5    0.8  0.55   8.05

i "Bell"         64   0.48  0.32   9.03
i "Bell"       64.5   0.48  0.30   9.05
i "Bell"         65   1.44  0.32   9.08
i "Bell"       66.5   0.48  0.30   9.05
i "Bell"         67   0.48  0.32   9.08
i "Bell"       67.5   0.48  0.30  10.00
i "Bell"         68   1.44  0.32   9.10
i "Bell"       69.5   0.48  0.30   9.07
i "Bell"         70   0.96  0.32   9.03
i "Bell"       71.5   0.48  0.30   9.03
i "Bell"         72   0.48  0.32   9.03
i "Bell"       72.5   0.48  0.30   9.07
i "Bell"         73   1.44  0.32   9.10
i "Bell"       74.5   0.48  0.30   9.07
i "Bell"         75   0.48  0.32   9.10
i "Bell"       75.5   0.48  0.30  10.00
i "Bell"         76   1.44  0.32  10.00
i "Bell"       77.5   0.48  0.30   9.08
i "Bell"         78   0.96  0.32   9.05
i "Bell"       79.5   0.48  0.30   9.05
i "Bell"         80   0.48  0.32   9.05
i "Bell"       80.5   0.48  0.30   9.08
i "Bell"         81   1.44  0.32  10.01
i "Bell"       82.5   0.48  0.30  10.00
i "Bell"         83   0.48  0.32   9.08
i "Bell"       83.5   0.48  0.30   9.10
i "Bell"         84   0.96  0.32  10.00
i "Bell"         85   0.48  0.32   9.08
i "Bell"       85.5   0.96  0.30   9.03
i "Bell"       86.5   0.48  0.30   9.08
i "Bell"         87   0.48  0.32  10.00
i "Bell"       87.5   0.48  0.30  10.03
i "Bell"         88   1.44  0.32  10.05
i "Bell"       89.5   0.48  0.30  10.03
i "Bell"         90   0.96  0.32  10.00
i "Bell"         91   0.96  0.32   9.08
i "Bell"         92   0.96  0.32   9.10
i "Bell"         93   0.48  0.32   9.08
i "Bell"       93.5   0.48  0.30   9.05
i "Bell"         94   0.96  0.32   9.03

i "Bird"      65.75    0.2  0.34  10.08
i "Bird"         66    0.2  0.34  11.00
i "Bird"      70.75    0.2  0.34  10.07
i "Bird"         71    0.2  0.34  10.10
i "Bird"      71.25    0.2  0.34  10.03
i "Bird"      73.75    0.2  0.34  10.10
i "Bird"         74    0.2  0.34  11.00
i "Bird"      78.75    0.2  0.34  10.07
i "Bird"         79    0.2  0.34  10.08
i "Bird"      79.25    0.2  0.34  11.00
i "Bird"      81.75    0.2  0.34  10.08
i "Bird"         82    0.2  0.34  11.00
i "Bird"      86.75    0.2  0.34  10.08
i "Bird"         87    0.2  0.34  11.00
i "Bird"      87.25    0.2  0.34  10.03
i "Bird"      89.75    0.2  0.34  10.08
i "Bird"         90    0.2  0.34  11.00
i "Bird"      94.75    0.2  0.34  10.08
i "Bird"         95    0.2  0.34  10.10
i "Bird"      95.25    0.2  0.34  11.01

i "Lead"         64   0.47  0.57   9.03
i "Lead"       64.5   0.47  0.59   9.05
i "Lead"         65   1.41  0.67   9.08
i "Lead"       66.5   0.47  0.63   9.05
i "Lead"         67   0.47  0.71   9.08
i "Lead"       67.5   0.47  0.82   10.00
i "Lead"         68   1.41  0.76   9.10
i "Lead"       69.5   0.47  0.66   9.07
i "Lead"         70   0.78  0.61   9.03
i "Lead"       71.5  0.432  0.53   9.03
i "Lead"         72   0.47  0.58   9.03
i "Lead"       72.5   0.47  0.63   9.07
i "Lead"         73   1.41  0.70   9.10
i "Lead"       74.5   0.47  0.66   9.07
i "Lead"         75   0.47  0.74   9.10
i "Lead"       75.5  0.432  0.77   10.00
i "Lead"         76   1.41  0.82   10.00
i "Lead"       77.5   0.47  0.70   9.08
i "Lead"         78   0.78  0.63   9.05
i "Lead"       79.5  0.432  0.56   9.05
i "Lead"         80   0.47  0.60   9.05
i "Lead"       80.5   0.47  0.61   9.08
i "Lead"         81   1.41  0.69   10.01
i "Lead"       82.5   0.47  0.68   10.00
i "Lead"         83   0.47  0.65   9.08
i "Lead"       83.5   0.47  0.67   9.10
i "Lead"         84   0.94  0.74   10.00
i "Lead"         85   0.47  0.68   9.08
i "Lead"       85.5   0.94  0.61   9.03
i "Lead"       86.5   0.47  0.68   9.08
i "Lead"         87   0.47  0.75   10.00
i "Lead"       87.5  0.376  0.82   10.03
i "Lead"         88   1.41  0.82   10.05
i "Lead"       89.5   0.47  0.75   10.03
i "Lead"         90   0.94  0.74   10.00
i "Lead"         91   0.94  0.66   9.08
i "Lead"         92   0.94  0.68   9.10
i "Lead"         93   0.47  0.63   9.08
i "Lead"       93.5   0.47  0.57   9.05
i "Lead"         94   0.78  0.57   9.03

; ---- Twenty to ten, bars 25 to 30: nobody taps, nobody asks, and even the birds hold their breath ----

i "Bright"       96     24  0.26  0.50
i "Bright"      120      8  0.45  1.00

i "Boom"         96      2  0.34

i "Gust"         96    2.6  0.34
i "Gust"         98    2.6  0.24
i "Gust"        100    2.6  0.34
i "Gust"        102    2.6  0.34
i "Gust"        104    2.6  0.24
i "Gust"        106    2.6  0.34
i "Gust"        108    2.6  0.34
i "Gust"        110    2.6  0.24
i "Gust"        112    2.6  0.34
i "Gust"        114    2.6  0.34
i "Gust"        116    2.6  0.24
i "Gust"      116.5    4.5  0.90
i "Gust"        118    2.6  0.34

i "Rim"         116   0.25  0.66
i "Rim"       116.5   0.25  0.66

i "Bass"         96    3.6  0.46   6.01
i "Bass"        100    3.6  0.46   6.00
i "Bass"        104    3.6  0.46   5.10
i "Bass"        108    3.6  0.46   6.03
i "Bass"        112    3.6  0.46   6.05

i "Pad"          96      4  0.34   8.00   8.03   8.05   8.08
i "Pad"         100      4  0.34   8.00   8.03   8.08      0
i "Pad"         104      4  0.34   8.01  8.05  8.08  9.00
i "Pad"         108      4  0.34   7.10   8.01   8.05   8.08
i "Pad"         112      4  0.34   7.08   8.00   8.03   8.07
i "Pad"         116      4  0.20   7.08   8.00   8.03   8.07

i "Piano"        96   0.48  0.78   9.03
i "Piano"      96.5   0.48  0.74   9.05
i "Piano"        97   1.92  0.78   9.08
i "Piano"      97.5    1.4  0.65   7.05
i "Piano"        98    1.4  0.48   8.00
i "Piano"      98.5    1.4  0.48   8.03
i "Piano"        99   0.96  0.78   9.05
i "Piano"      99.5    1.4  0.48   7.08
i "Piano"       100   0.48  0.78   9.03
i "Piano"     100.5   0.48  0.74   9.05
i "Piano"       101   1.92  0.78   9.00
i "Piano"     101.5    1.4  0.65   7.08
i "Piano"       102    1.4  0.48   8.03
i "Piano"     102.5    1.4  0.48   7.08
i "Piano"       103   0.96  0.78   9.03
i "Piano"     103.5    1.4  0.48   8.00
i "Piano"       104   0.48  0.78   9.01
i "Piano"     104.5   0.48  0.74   9.03
i "Piano"       105   1.44  0.78   9.05
i "Piano"     105.5    1.4  0.65   7.05
i "Piano"       106    1.4  0.48   8.00
i "Piano"     106.5    1.4  0.48   8.01
i "Piano"     106.5   0.48  0.74   9.08
i "Piano"       107   0.96  0.78   9.05
i "Piano"     107.5    1.4  0.65   7.08
i "Piano"       108   0.48  0.78   9.03
i "Piano"     108.5   0.48  0.74   9.05
i "Piano"       109   1.92  0.78   9.10
i "Piano"     109.5    1.4  0.65   7.05
i "Piano"       110    1.4  0.48   7.10
i "Piano"     110.5    1.4  0.48   8.01
i "Piano"     111.5    1.4  0.48   7.08
i "Piano"       112    1.4  0.48   7.07
i "Piano"       112   0.96  0.78   9.08
i "Piano"       113   0.96  0.78   9.07
i "Piano"       114   1.92  0.78   9.00
i "Piano"     114.5    1.4  0.48   8.00
i "Piano"       115    1.4  0.48   8.03

i "Bell"         96   0.48  0.25   9.03
i "Bell"       96.5   0.48  0.24   9.05
i "Bell"         97   1.92  0.25   9.08
i "Bell"         99   0.96  0.25   9.05
i "Bell"        100   0.48  0.25   9.03
i "Bell"      100.5   0.48  0.24   9.05
i "Bell"        101   1.92  0.25   9.00
i "Bell"        103   0.96  0.25   9.03
i "Bell"        104   0.48  0.25   9.01
i "Bell"      104.5   0.48  0.24   9.03
i "Bell"        105   1.44  0.25   9.05
i "Bell"      106.5   0.48  0.24   9.08
i "Bell"        107   0.96  0.25   9.05
i "Bell"        108   0.48  0.25   9.03
i "Bell"      108.5   0.48  0.24   9.05
i "Bell"        109   1.92  0.25   9.10
i "Bell"        112   0.96  0.25   9.08
i "Bell"        113   0.96  0.25   9.07
i "Bell"        114   1.92  0.25   9.00

i "Wire"        116    2.4  0.95   6.05
i "Wire"      116.5    2.4  0.95   6.05

i "Hat"          96   0.06  0.46

; ---- The answer, bars 31 to 32: so hard that the snow falls off the wire ----

i "Riser"       120    7.9  0.85

i "Kick"        120   0.25  0.81
i "Kick"        121   0.25  0.66
i "Kick"        122   0.25  0.81
i "Kick"        123   0.25  0.66
i "Kick"        124   0.25  0.81
i "Kick"        125   0.25  0.81
i "Kick"        126   0.25  0.81
i "Kick"      126.5   0.25  0.81
i "Kick"        127   0.25  0.81
i "Kick"      127.5   0.25  0.81

i "Snare"       126   0.25  0.40
i "Snare"    126.25   0.25  0.40
i "Snare"     126.5   0.25  0.40
i "Snare"    126.75   0.25  0.56
i "Snare"       127   0.25  0.56
i "Snare"    127.25   0.25  0.56
i "Snare"     127.5   0.25  0.68
i "Snare"    127.75   0.25  0.68

i "Tom"         120   0.25  0.50   6.05
i "Tom"       120.5   0.25  0.52   6.05
i "Tom"       121.5   0.25  0.54   6.06
i "Tom"         122   0.25  0.56   6.06
i "Tom"      122.25   0.25  0.58   6.07
i "Tom"      122.75   0.25  0.60   6.07
i "Tom"      123.25   0.25  0.62   6.08
i "Tom"       123.5   0.25  0.64   6.08
i "Tom"         124   0.25  0.66   6.09
i "Tom"      124.25   0.25  0.68   6.09
i "Tom"       124.5   0.25  0.70   6.10
i "Tom"      124.75   0.25  0.72   6.10
i "Tom"      125.25   0.25  0.74   6.11
i "Tom"       125.5   0.25  0.76   6.11
i "Tom"      125.75   0.25  0.78   7.00
i "Tom"         126   0.25  0.80   7.00
i "Tom"      126.25   0.25  0.82   7.01
i "Tom"       126.5   0.25  0.84   7.01
i "Tom"      126.75   0.25  0.86   7.02
i "Tom"         127   0.25  0.88   7.02
i "Tom"      127.25   0.25  0.90   7.03
i "Tom"       127.5   0.25  0.92   7.03
i "Tom"      127.75   0.25  0.94   7.04

i "Shaker"      120   0.25  0.25
i "Shaker"   120.25   0.25  0.12
i "Shaker"    120.5   0.25  0.20
i "Shaker"   120.75   0.25  0.15
i "Shaker"      121   0.25  0.29
i "Shaker"   121.25   0.25  0.13
i "Shaker"    121.5   0.25  0.26
i "Shaker"   121.75   0.25  0.17
i "Shaker"      122   0.25  0.33
i "Shaker"   122.25   0.25  0.15
i "Shaker"    122.5   0.25  0.26
i "Shaker"   122.75   0.25  0.19
i "Shaker"      123   0.25  0.36
i "Shaker"   123.25   0.25  0.17
i "Shaker"    123.5   0.25  0.33
i "Shaker"   123.75   0.25  0.21
i "Shaker"      124   0.25  0.40
i "Shaker"   124.25   0.25  0.18
i "Shaker"    124.5   0.25  0.31
i "Shaker"   124.75   0.25  0.24
i "Shaker"      125   0.25  0.44
i "Shaker"   125.25   0.25  0.20
i "Shaker"    125.5   0.25  0.39
i "Shaker"   125.75   0.25  0.26
i "Shaker"      126   0.25  0.47
i "Shaker"   126.25   0.25  0.22
i "Shaker"    126.5   0.25  0.37
i "Shaker"   126.75   0.25  0.28
i "Shaker"      127   0.25  0.51
i "Shaker"   127.25   0.25  0.23
i "Shaker"    127.5   0.25  0.46
i "Shaker"   127.75   0.25  0.30

i "Bass"        120    1.9  0.70   6.01
i "Bass"        122    1.9  0.63   6.01
i "Bass"        124    1.9  0.70   6.03
i "Bass"        126    1.9  0.63   6.03

i "Pad"         120      4  0.44   8.00   8.03   8.05   8.08
i "Pad"         124      4  0.56   7.10   8.01   8.05   8.08

i "Wire"        120    0.9  0.62   6.05
i "Wire"      120.5    0.9  0.63   6.05
i "Wire"      121.5    0.9  0.65   6.08
i "Wire"        122    0.9  0.66   6.05
i "Wire"     122.25    0.9  0.68   7.00
i "Wire"     122.75    0.9  0.69   6.05
i "Wire"     123.25    0.9  0.70   6.08
i "Wire"      123.5    0.9  0.72   6.05
i "Wire"        124    0.9  0.73   6.05
i "Wire"     124.25    0.9  0.75   6.05
i "Wire"      124.5    0.9  0.76   6.08
i "Wire"     124.75    0.9  0.77   6.05
i "Wire"     125.25    0.9  0.79   7.00
i "Wire"      125.5    0.9  0.80   6.05
i "Wire"     125.75    0.9  0.82   6.08
i "Wire"        126    0.9  0.83   6.05
i "Wire"     126.25    0.9  0.84   7.05
i "Wire"      126.5    0.9  0.86   7.05
i "Wire"     126.75    0.9  0.87   7.08
i "Wire"        127    0.9  0.89   7.05
i "Wire"     127.25    0.9  0.90   8.00
i "Wire"      127.5    0.9  0.91   7.05
i "Wire"     127.75    0.9  0.93   7.08

i "Bird"        120   0.48  0.53  10.03
i "Bird"      120.5   0.48  0.50  10.05
i "Bird"        121   0.96  0.53  10.08
i "Bird"        122   0.48  0.53  10.03
i "Bird"      122.5   0.48  0.50  10.05
i "Bird"        123   0.96  0.53  10.08
i "Bird"        124   0.24  0.53  10.03
i "Bird"     124.25   0.24  0.50  10.05
i "Bird"      124.5   0.48  0.50  10.08
i "Bird"        125   0.24  0.53  10.03
i "Bird"     125.25   0.24  0.50  10.05
i "Bird"      125.5   0.48  0.50  10.08
i "Bird"        126   0.24  0.53  10.03
i "Bird"     126.25   0.24  0.50  10.05
i "Bird"      126.5   0.24  0.50  10.08
i "Bird"     126.75   0.24  0.50  11.00
i "Bird"        127   0.96  0.53  11.03

i "Hat"       122.5   0.06  0.46

; ---- Refrain, bars 33 to 40: it never thought that anybody would ----

i "Bright"      128     32  0.86  1.00

i "Boom"        128      2  0.55

i "Gust"        128    2.6  0.20
i "Gust"        130    2.6  0.14
i "Gust"        132    2.6  0.20
i "Gust"        134    2.6  0.20
i "Gust"        136    2.6  0.14
i "Gust"        138    2.6  0.20
i "Gust"        140    2.6  0.20
i "Gust"        142    2.6  0.14
i "Gust"        144    2.6  0.20
i "Gust"        146    2.6  0.20
i "Gust"        148    2.6  0.14
i "Gust"        150    2.6  0.20
i "Gust"        152    2.6  0.20
i "Gust"        154    2.6  0.14
i "Gust"        156    2.6  0.20
i "Gust"        158    2.6  0.20

i "Crash"       128      1  0.68
i "Crash"       144      1  0.46

i "Kick"        128   0.25  0.94
i "Kick"     129.25   0.25  0.84
i "Kick"        130   0.25  0.94
i "Kick"     131.25   0.25  0.84
i "Kick"        132   0.25  0.94
i "Kick"     133.25   0.25  0.84
i "Kick"        134   0.25  0.94
i "Kick"     134.75   0.25  0.60
i "Kick"     135.25   0.25  0.84
i "Kick"        136   0.25  0.94
i "Kick"     137.25   0.25  0.84
i "Kick"        138   0.25  0.94
i "Kick"     139.25   0.25  0.84
i "Kick"        140   0.25  0.94
i "Kick"     141.25   0.25  0.84
i "Kick"        142   0.25  0.94
i "Kick"     142.75   0.25  0.60
i "Kick"     143.25   0.25  0.84
i "Kick"        144   0.25  0.94
i "Kick"     145.25   0.25  0.84
i "Kick"        146   0.25  0.94
i "Kick"     147.25   0.25  0.84
i "Kick"        148   0.25  0.94
i "Kick"     149.25   0.25  0.84
i "Kick"        150   0.25  0.94
i "Kick"     150.75   0.25  0.60
i "Kick"     151.25   0.25  0.84
i "Kick"        152   0.25  0.94
i "Kick"     153.25   0.25  0.84
i "Kick"        154   0.25  0.94
i "Kick"     155.25   0.25  0.84
i "Kick"        156   0.25  0.94
i "Kick"     157.25   0.25  0.84
i "Kick"        158   0.25  0.94
i "Kick"     158.75   0.25  0.60
i "Kick"     159.25   0.25  0.84

i "Snare"     128.5   0.25  0.80
i "Snare"   128.875  0.125  0.20
i "Snare"   129.125  0.125  0.20
i "Snare"     129.5   0.25  0.80
i "Snare"     130.5   0.25  0.80
i "Snare"   130.875  0.125  0.20
i "Snare"   131.125  0.125  0.20
i "Snare"     131.5   0.25  0.80
i "Snare"     132.5   0.25  0.80
i "Snare"   132.875  0.125  0.20
i "Snare"   133.125  0.125  0.20
i "Snare"     133.5   0.25  0.80
i "Snare"     134.5   0.25  0.80
i "Snare"   134.875  0.125  0.20
i "Snare"   135.125  0.125  0.20
i "Snare"     135.5   0.25  0.80
i "Snare"     136.5   0.25  0.80
i "Snare"   136.875  0.125  0.20
i "Snare"   137.125  0.125  0.20
i "Snare"     137.5   0.25  0.80
i "Snare"     138.5   0.25  0.80
i "Snare"   138.875  0.125  0.20
i "Snare"   139.125  0.125  0.20
i "Snare"     139.5   0.25  0.80
i "Snare"     140.5   0.25  0.80
i "Snare"   140.875  0.125  0.20
i "Snare"   141.125  0.125  0.20
i "Snare"     141.5   0.25  0.80
i "Snare"     142.5   0.25  0.80
i "Snare"   142.875  0.125  0.20
i "Snare"   143.125  0.125  0.20
i "Snare"     143.5   0.25  0.80
i "Snare"     144.5   0.25  0.80
i "Snare"   144.875  0.125  0.20
i "Snare"   145.125  0.125  0.20
i "Snare"     145.5   0.25  0.80
i "Snare"     146.5   0.25  0.80
i "Snare"   146.875  0.125  0.20
i "Snare"   147.125  0.125  0.20
i "Snare"     147.5   0.25  0.80
i "Snare"     148.5   0.25  0.80
i "Snare"   148.875  0.125  0.20
i "Snare"   149.125  0.125  0.20
i "Snare"     149.5   0.25  0.80
i "Snare"     150.5   0.25  0.80
i "Snare"   150.875  0.125  0.20
i "Snare"   151.125  0.125  0.20
i "Snare"     151.5   0.25  0.80
i "Snare"     152.5   0.25  0.80
i "Snare"   152.875  0.125  0.20
i "Snare"   153.125  0.125  0.20
i "Snare"     153.5   0.25  0.80
i "Snare"     154.5   0.25  0.80
i "Snare"   154.875  0.125  0.20
i "Snare"   155.125  0.125  0.20
i "Snare"     155.5   0.25  0.80
i "Snare"     156.5   0.25  0.80
i "Snare"   156.875  0.125  0.20
i "Snare"   157.125  0.125  0.20
i "Snare"     157.5   0.25  0.80
i "Snare"     158.5   0.25  0.80
i "Snare"   158.875  0.125  0.20
i "Snare"       159   0.25  0.55
i "Snare"   159.125  0.125  0.20
i "Snare"    159.25   0.25  0.55
i "Snare"     159.5   0.25  0.80
i "Snare"     159.5   0.25  0.66
i "Snare"    159.75   0.25  0.66

i "Clap"      128.5   0.25  0.40
i "Clap"      129.5   0.25  0.40
i "Clap"      130.5   0.25  0.40
i "Clap"      131.5   0.25  0.40
i "Clap"      132.5   0.25  0.40
i "Clap"      133.5   0.25  0.40
i "Clap"      134.5   0.25  0.40
i "Clap"      135.5   0.25  0.40
i "Clap"      136.5   0.25  0.40
i "Clap"      137.5   0.25  0.40
i "Clap"      138.5   0.25  0.40
i "Clap"      139.5   0.25  0.40
i "Clap"      140.5   0.25  0.40
i "Clap"      141.5   0.25  0.40
i "Clap"      142.5   0.25  0.40
i "Clap"      143.5   0.25  0.40
i "Clap"      144.5   0.25  0.40
i "Clap"      145.5   0.25  0.40
i "Clap"      146.5   0.25  0.40
i "Clap"      147.5   0.25  0.40
i "Clap"      148.5   0.25  0.40
i "Clap"      149.5   0.25  0.40
i "Clap"      150.5   0.25  0.40
i "Clap"      151.5   0.25  0.40
i "Clap"      152.5   0.25  0.40
i "Clap"      153.5   0.25  0.40
i "Clap"      154.5   0.25  0.40
i "Clap"      155.5   0.25  0.40
i "Clap"      156.5   0.25  0.40
i "Clap"      157.5   0.25  0.40
i "Clap"      158.5   0.25  0.40
i "Clap"      159.5   0.25  0.40

i "Hat"         128   0.05  0.40
i "Hat"      128.25   0.12  0.62
i "Hat"       128.5   0.05  0.40
i "Hat"      128.75   0.12  0.62
i "Hat"         129   0.05  0.40
i "Hat"      129.25   0.12  0.62
i "Hat"       129.5   0.05  0.40
i "Hat"      129.75   0.12  0.62
i "Hat"         130   0.05  0.40
i "Hat"      130.25   0.12  0.62
i "Hat"       130.5   0.05  0.40
i "Hat"      130.75   0.12  0.62
i "Hat"         131   0.05  0.40
i "Hat"      131.25   0.12  0.62
i "Hat"       131.5   0.05  0.40
i "Hat"      131.75   0.12  0.62
i "Hat"         132   0.05  0.40
i "Hat"      132.25   0.12  0.62
i "Hat"       132.5   0.05  0.40
i "Hat"      132.75   0.12  0.62
i "Hat"         133   0.05  0.40
i "Hat"      133.25   0.12  0.62
i "Hat"       133.5   0.05  0.40
i "Hat"      133.75   0.12  0.62
i "Hat"         134   0.05  0.40
i "Hat"      134.25   0.12  0.62
i "Hat"       134.5   0.05  0.40
i "Hat"      134.75   0.12  0.62
i "Hat"         135   0.05  0.40
i "Hat"      135.25   0.12  0.62
i "Hat"       135.5   0.05  0.40
i "Hat"      135.75   0.12  0.62
i "Hat"         136   0.05  0.40
i "Hat"      136.25   0.12  0.62
i "Hat"       136.5   0.05  0.40
i "Hat"      136.75   0.12  0.62
i "Hat"         137   0.05  0.40
i "Hat"      137.25   0.12  0.62
i "Hat"       137.5   0.05  0.40
i "Hat"      137.75   0.12  0.62
i "Hat"         138   0.05  0.40
i "Hat"      138.25   0.12  0.62
i "Hat"       138.5   0.05  0.40
i "Hat"      138.75   0.12  0.62
i "Hat"         139   0.05  0.40
i "Hat"      139.25   0.12  0.62
i "Hat"       139.5   0.05  0.40
i "Hat"      139.75   0.12  0.62
i "Hat"         140   0.05  0.40
i "Hat"      140.25   0.12  0.62
i "Hat"       140.5   0.05  0.40
i "Hat"      140.75   0.12  0.62
i "Hat"     140.875   0.06  0.40
i "Hat"         141   0.05  0.40
i "Hat"     141.125   0.06  0.40
i "Hat"      141.25   0.12  0.62
i "Hat"       141.5   0.05  0.40
i "Hat"      141.75   0.12  0.62
i "Hat"         142   0.05  0.40
i "Hat"      142.25   0.12  0.62
i "Hat"       142.5   0.05  0.40
i "Hat"      142.75   0.12  0.62
i "Hat"     142.875   0.06  0.40
i "Hat"         143   0.05  0.40
i "Hat"     143.125   0.06  0.40
i "Hat"      143.25   0.12  0.62
i "Hat"       143.5   0.05  0.40
i "Hat"      143.75   0.12  0.62
i "Hat"         144   0.05  0.40
i "Hat"      144.25   0.12  0.62
i "Hat"       144.5   0.05  0.40
i "Hat"      144.75   0.12  0.62
i "Hat"         145   0.05  0.40
i "Hat"      145.25   0.12  0.62
i "Hat"       145.5   0.05  0.40
i "Hat"      145.75   0.12  0.62
i "Hat"         146   0.05  0.40
i "Hat"      146.25   0.12  0.62
i "Hat"       146.5   0.05  0.40
i "Hat"      146.75   0.12  0.62
i "Hat"         147   0.05  0.40
i "Hat"      147.25   0.12  0.62
i "Hat"       147.5   0.05  0.40
i "Hat"      147.75   0.12  0.62
i "Hat"         148   0.05  0.40
i "Hat"      148.25   0.12  0.62
i "Hat"       148.5   0.05  0.40
i "Hat"      148.75   0.12  0.62
i "Hat"         149   0.05  0.40
i "Hat"      149.25   0.12  0.62
i "Hat"       149.5   0.05  0.40
i "Hat"      149.75   0.12  0.62
i "Hat"         150   0.05  0.40
i "Hat"      150.25   0.12  0.62
i "Hat"       150.5   0.05  0.40
i "Hat"      150.75   0.12  0.62
i "Hat"         151   0.05  0.40
i "Hat"      151.25   0.12  0.62
i "Hat"       151.5   0.05  0.40
i "Hat"      151.75   0.12  0.62
i "Hat"         152   0.05  0.40
i "Hat"      152.25   0.12  0.62
i "Hat"       152.5   0.05  0.40
i "Hat"      152.75   0.12  0.62
i "Hat"     152.875   0.06  0.40
i "Hat"         153   0.05  0.40
i "Hat"     153.125   0.06  0.40
i "Hat"      153.25   0.12  0.62
i "Hat"       153.5   0.05  0.40
i "Hat"      153.75   0.12  0.62
i "Hat"         154   0.05  0.40
i "Hat"      154.25   0.12  0.62
i "Hat"       154.5   0.05  0.40
i "Hat"      154.75   0.12  0.62
i "Hat"     154.875   0.06  0.40
i "Hat"         155   0.05  0.40
i "Hat"     155.125   0.06  0.52
i "Hat"      155.25   0.12  0.62
i "Hat"       155.5   0.05  0.40
i "Hat"      155.75   0.12  0.62
i "Hat"         156   0.05  0.40
i "Hat"      156.25   0.12  0.62
i "Hat"       156.5   0.05  0.40
i "Hat"      156.75   0.12  0.62
i "Hat"     156.875   0.06  0.40
i "Hat"         157   0.05  0.40
i "Hat"     157.125   0.06  0.40
i "Hat"      157.25   0.12  0.62
i "Hat"       157.5   0.05  0.40
i "Hat"      157.75   0.12  0.62
i "Hat"         158   0.05  0.40
i "Hat"      158.25   0.12  0.62
i "Hat"       158.5   0.05  0.40
i "Hat"      158.75   0.12  0.62
i "Hat"     158.875   0.06  0.40
i "Hat"         159   0.05  0.40
i "Hat"     159.125   0.06  0.52
i "Hat"      159.25   0.12  0.62
i "Hat"       159.5   0.05  0.40
i "Hat"      159.75   0.12  0.62

i "Shaker"      128   0.25  0.42
i "Shaker"   128.25   0.25  0.19
i "Shaker"    128.5   0.25  0.32
i "Shaker"   128.75   0.25  0.23
i "Shaker"      129   0.25  0.42
i "Shaker"   129.25   0.25  0.19
i "Shaker"    129.5   0.25  0.36
i "Shaker"   129.75   0.25  0.23
i "Shaker"      130   0.25  0.42
i "Shaker"   130.25   0.25  0.19
i "Shaker"    130.5   0.25  0.32
i "Shaker"   130.75   0.25  0.23
i "Shaker"      131   0.25  0.42
i "Shaker"   131.25   0.25  0.19
i "Shaker"    131.5   0.25  0.36
i "Shaker"   131.75   0.25  0.23
i "Shaker"      132   0.25  0.42
i "Shaker"   132.25   0.25  0.19
i "Shaker"    132.5   0.25  0.32
i "Shaker"   132.75   0.25  0.23
i "Shaker"      133   0.25  0.42
i "Shaker"   133.25   0.25  0.19
i "Shaker"    133.5   0.25  0.36
i "Shaker"   133.75   0.25  0.23
i "Shaker"      134   0.25  0.42
i "Shaker"   134.25   0.25  0.19
i "Shaker"    134.5   0.25  0.32
i "Shaker"   134.75   0.25  0.23
i "Shaker"      135   0.25  0.42
i "Shaker"   135.25   0.25  0.19
i "Shaker"    135.5   0.25  0.36
i "Shaker"   135.75   0.25  0.23
i "Shaker"      136   0.25  0.42
i "Shaker"   136.25   0.25  0.19
i "Shaker"    136.5   0.25  0.32
i "Shaker"   136.75   0.25  0.23
i "Shaker"      137   0.25  0.42
i "Shaker"   137.25   0.25  0.19
i "Shaker"    137.5   0.25  0.36
i "Shaker"   137.75   0.25  0.23
i "Shaker"      138   0.25  0.42
i "Shaker"   138.25   0.25  0.19
i "Shaker"    138.5   0.25  0.32
i "Shaker"   138.75   0.25  0.23
i "Shaker"      139   0.25  0.42
i "Shaker"   139.25   0.25  0.19
i "Shaker"    139.5   0.25  0.36
i "Shaker"   139.75   0.25  0.23
i "Shaker"      140   0.25  0.42
i "Shaker"   140.25   0.25  0.19
i "Shaker"    140.5   0.25  0.32
i "Shaker"   140.75   0.25  0.23
i "Shaker"      141   0.25  0.42
i "Shaker"   141.25   0.25  0.19
i "Shaker"    141.5   0.25  0.36
i "Shaker"   141.75   0.25  0.23
i "Shaker"      142   0.25  0.42
i "Shaker"   142.25   0.25  0.19
i "Shaker"    142.5   0.25  0.32
i "Shaker"   142.75   0.25  0.23
i "Shaker"      143   0.25  0.42
i "Shaker"   143.25   0.25  0.19
i "Shaker"    143.5   0.25  0.36
i "Shaker"   143.75   0.25  0.23
i "Shaker"      144   0.25  0.42
i "Shaker"   144.25   0.25  0.19
i "Shaker"    144.5   0.25  0.32
i "Shaker"   144.75   0.25  0.23
i "Shaker"      145   0.25  0.42
i "Shaker"   145.25   0.25  0.19
i "Shaker"    145.5   0.25  0.36
i "Shaker"   145.75   0.25  0.23
i "Shaker"      146   0.25  0.42
i "Shaker"   146.25   0.25  0.19
i "Shaker"    146.5   0.25  0.32
i "Shaker"   146.75   0.25  0.23
i "Shaker"      147   0.25  0.42
i "Shaker"   147.25   0.25  0.19
i "Shaker"    147.5   0.25  0.36
i "Shaker"   147.75   0.25  0.23
i "Shaker"      148   0.25  0.42
i "Shaker"   148.25   0.25  0.19
i "Shaker"    148.5   0.25  0.32
i "Shaker"   148.75   0.25  0.23
i "Shaker"      149   0.25  0.42
i "Shaker"   149.25   0.25  0.19
i "Shaker"    149.5   0.25  0.36
i "Shaker"   149.75   0.25  0.23
i "Shaker"      150   0.25  0.42
i "Shaker"   150.25   0.25  0.19
i "Shaker"    150.5   0.25  0.32
i "Shaker"   150.75   0.25  0.23
i "Shaker"      151   0.25  0.42
i "Shaker"   151.25   0.25  0.19
i "Shaker"    151.5   0.25  0.36
i "Shaker"   151.75   0.25  0.23
i "Shaker"      152   0.25  0.42
i "Shaker"   152.25   0.25  0.19
i "Shaker"    152.5   0.25  0.32
i "Shaker"   152.75   0.25  0.23
i "Shaker"      153   0.25  0.42
i "Shaker"   153.25   0.25  0.19
i "Shaker"    153.5   0.25  0.36
i "Shaker"   153.75   0.25  0.23
i "Shaker"      154   0.25  0.42
i "Shaker"   154.25   0.25  0.19
i "Shaker"    154.5   0.25  0.32
i "Shaker"   154.75   0.25  0.23
i "Shaker"      155   0.25  0.42
i "Shaker"   155.25   0.25  0.19
i "Shaker"    155.5   0.25  0.36
i "Shaker"   155.75   0.25  0.23
i "Shaker"      156   0.25  0.42
i "Shaker"   156.25   0.25  0.19
i "Shaker"    156.5   0.25  0.32
i "Shaker"   156.75   0.25  0.23
i "Shaker"      157   0.25  0.42
i "Shaker"   157.25   0.25  0.19
i "Shaker"    157.5   0.25  0.36
i "Shaker"   157.75   0.25  0.23
i "Shaker"      158   0.25  0.42
i "Shaker"   158.25   0.25  0.19
i "Shaker"    158.5   0.25  0.32
i "Shaker"   158.75   0.25  0.23
i "Shaker"      159   0.25  0.42
i "Shaker"   159.25   0.25  0.19
i "Shaker"    159.5   0.25  0.36
i "Shaker"   159.75   0.25  0.23

i "Bass"        128   0.45  0.86   6.01
i "Bass"      128.5    0.2  0.77   6.01
i "Bass"     128.75   0.45  0.77   7.01
i "Bass"     129.25    0.7  0.77   6.01
i "Bass"        130   0.45  0.77   6.01
i "Bass"      130.5    0.2  0.77   7.01
i "Bass"     130.75   0.45  0.77   6.01
i "Bass"     131.25    0.2  0.77   6.08
i "Bass"      131.5   0.45  0.77   6.02
i "Bass"        132   0.45  0.86   6.01
i "Bass"      132.5    0.2  0.77   6.01
i "Bass"     132.75   0.45  0.77   7.01
i "Bass"     133.25    0.7  0.77   6.01
i "Bass"        134   0.45  0.77   6.01
i "Bass"      134.5    0.2  0.77   7.01
i "Bass"     134.75   0.45  0.77   6.01
i "Bass"     135.25    0.2  0.77   7.01
i "Bass"      135.5   0.45  0.77   6.01
i "Bass"        136   0.45  0.86   6.00
i "Bass"      136.5    0.2  0.77   6.00
i "Bass"     136.75   0.45  0.77   7.00
i "Bass"     137.25    0.7  0.77   6.00
i "Bass"        138   0.45  0.77   6.00
i "Bass"      138.5    0.2  0.77   7.00
i "Bass"     138.75   0.45  0.77   6.00
i "Bass"     139.25    0.2  0.77   6.07
i "Bass"      139.5   0.45  0.77   6.04
i "Bass"        140   0.45  0.86   6.05
i "Bass"      140.5    0.2  0.77   6.05
i "Bass"     140.75   0.45  0.77   7.05
i "Bass"     141.25    0.7  0.77   6.05
i "Bass"        142   0.45  0.77   6.05
i "Bass"      142.5    0.2  0.77   7.05
i "Bass"     142.75   0.45  0.77   6.05
i "Bass"     143.25    0.2  0.77   7.00
i "Bass"      143.5   0.45  0.77   5.11
i "Bass"        144   0.45  0.86   5.10
i "Bass"      144.5    0.2  0.77   5.10
i "Bass"     144.75   0.45  0.77   6.10
i "Bass"     145.25    0.7  0.77   5.10
i "Bass"        146   0.45  0.77   5.10
i "Bass"      146.5    0.2  0.77   6.10
i "Bass"     146.75   0.45  0.77   5.10
i "Bass"     147.25    0.2  0.77   6.05
i "Bass"      147.5   0.45  0.77   5.11
i "Bass"        148   0.45  0.86   6.00
i "Bass"      148.5    0.2  0.77   6.00
i "Bass"     148.75   0.45  0.77   7.00
i "Bass"     149.25    0.7  0.77   6.00
i "Bass"        150   0.45  0.77   6.00
i "Bass"      150.5    0.2  0.77   7.00
i "Bass"     150.75   0.45  0.77   6.00
i "Bass"     151.25    0.2  0.77   7.00
i "Bass"      151.5   0.45  0.77   6.00
i "Bass"        152   0.45  0.86   6.01
i "Bass"      152.5    0.2  0.77   6.01
i "Bass"     152.75   0.45  0.77   7.01
i "Bass"     153.25    0.7  0.77   6.01
i "Bass"        154   0.45  0.77   6.01
i "Bass"      154.5    0.2  0.77   7.01
i "Bass"     154.75   0.45  0.77   6.01
i "Bass"     155.25    0.2  0.77   6.08
i "Bass"      155.5   0.45  0.77   6.02
i "Bass"        156   0.45  0.86   6.03
i "Bass"      156.5    0.2  0.77   6.03
i "Bass"     156.75   0.45  0.77   7.03
i "Bass"     157.25    0.7  0.77   6.03
i "Bass"        158   0.45  0.77   6.03
i "Bass"      158.5    0.2  0.77   7.03
i "Bass"     158.75   0.45  0.77   6.03
i "Bass"     159.25    0.2  0.77   6.10
i "Bass"      159.5   0.45  0.77   6.02

i "Growl"       128    1.9  0.34   6.01
i "Growl"       130    1.9  0.31   6.01
i "Growl"       132    1.9  0.34   6.01
i "Growl"       134    1.9  0.31   6.01
i "Growl"       136    1.9  0.34   6.00
i "Growl"       138    1.9  0.31   6.00
i "Growl"       140    1.9  0.34   6.05
i "Growl"       142    1.9  0.31   6.05
i "Growl"       144    1.9  0.34   5.10
i "Growl"       146    1.9  0.31   5.10
i "Growl"       148    1.9  0.34   6.00
i "Growl"       150    1.9  0.31   6.00
i "Growl"       152    1.9  0.34   6.01
i "Growl"       154    1.9  0.31   6.01
i "Growl"       156    1.9  0.34   6.03
i "Growl"       158    1.9  0.31   6.03

i "Pad"         128      4  0.60   8.00   8.03   8.05   8.08
i "Pad"         132      4  0.60   8.03   8.07   8.10      0
i "Pad"         136      4  0.60   8.00   8.03   8.07   8.10
i "Pad"         140      4  0.60   8.00  8.03  8.08  9.07
i "Pad"         144      4  0.60   8.01  8.05  8.08  9.00
i "Pad"         148      4  0.60   8.00   8.03   8.08      0
i "Pad"         152      4  0.60   8.00   8.03   8.05   8.08
i "Pad"         156      4  0.60   7.10   8.01   8.05   8.08

i "Choir"       128      4  0.50   8.03   8.05   8.08   9.00
i "Choir"       132      4  0.50   8.03   8.07   8.10      0
i "Choir"       136      4  0.50   8.00   8.03   8.07   8.10
i "Choir"       140      4  0.50   8.00  8.03  8.08  9.07
i "Choir"       144      4  0.50   8.01  8.05  8.08  9.00
i "Choir"       148      4  0.50   8.00   8.03   8.08      0
i "Choir"       152      4  0.50   8.00   8.03   8.05   8.08
i "Choir"       156      4  0.50   8.01   8.05   8.08   8.10

i "Stab"        128    0.5  0.44   8.00   8.03   8.05   8.08
i "Stab"      129.5    0.4  0.40   8.00   8.03   8.05   8.08
i "Stab"      130.5    0.5  0.40   8.00   8.03   8.05   8.08
i "Stab"        132    0.5  0.44   8.03   8.07   8.10      0
i "Stab"      133.5    0.4  0.40   8.03   8.07   8.10      0
i "Stab"      134.5    0.5  0.40   8.03   8.07   8.10      0
i "Stab"        136    0.5  0.44   8.00   8.03   8.07   8.10
i "Stab"      137.5    0.4  0.40   8.00   8.03   8.07   8.10
i "Stab"      138.5    0.5  0.40   8.00   8.03   8.07   8.10
i "Stab"        140    0.5  0.44   8.00  8.03  8.08  9.07
i "Stab"      141.5    0.4  0.40   8.00  8.03  8.08  9.07
i "Stab"      142.5    0.5  0.40   8.00  8.03  8.08  9.07
i "Stab"        144    0.5  0.44   8.01  8.05  8.08  9.00
i "Stab"      145.5    0.4  0.40   8.01  8.05  8.08  9.00
i "Stab"      146.5    0.5  0.40   8.01  8.05  8.08  9.00
i "Stab"        148    0.5  0.44   8.00   8.03   8.08      0
i "Stab"      149.5    0.4  0.40   8.00   8.03   8.08      0
i "Stab"      150.5    0.5  0.40   8.00   8.03   8.08      0
i "Stab"        152    0.5  0.44   8.00   8.03   8.05   8.08
i "Stab"      153.5    0.4  0.40   8.00   8.03   8.05   8.08
i "Stab"      154.5    0.5  0.40   8.00   8.03   8.05   8.08
i "Stab"        156    0.5  0.44   7.10   8.01   8.05   8.08
i "Stab"      157.5    0.4  0.40   7.10   8.01   8.05   8.08
i "Stab"      158.5    0.5  0.40   7.10   8.01   8.05   8.08

i "Piano"       128    0.8  0.70   8.03
i "Piano"       128   0.48  0.85   9.03
i "Piano"    128.25    0.8  0.55   8.08
i "Piano"     128.5    0.8  0.55   8.05
i "Piano"     128.5   0.48  0.80   9.05
i "Piano"    128.75    0.8  0.55   9.00
i "Piano"       129    0.8  0.70   8.08
i "Piano"       129   0.96  0.85   9.08
i "Piano"    129.25    0.8  0.55   9.03
i "Piano"     129.5    0.8  0.55   9.00
i "Piano"    129.75    0.8  0.55   8.05
i "Piano"       130    0.8  0.70   8.03
i "Piano"       130   0.48  0.85  10.00
i "Piano"    130.25    0.8  0.55   8.08
i "Piano"     130.5    0.8  0.55   8.05
i "Piano"     130.5   0.48  0.80   9.08
i "Piano"    130.75    0.8  0.55   9.00
i "Piano"       131    0.8  0.70   8.08
i "Piano"       131   0.48  0.85   9.05
i "Piano"    131.25    0.8  0.55   9.03
i "Piano"     131.5    0.8  0.55   9.00
i "Piano"     131.5   0.48  0.80   9.08
i "Piano"    131.75    0.8  0.55   8.05
i "Piano"       132    0.8  0.70   8.03
i "Piano"       132   1.44  0.85   9.10
i "Piano"    132.25    0.8  0.55   8.10
i "Piano"     132.5    0.8  0.55   8.07
i "Piano"    132.75    0.8  0.55   9.03
i "Piano"       133    0.8  0.70   8.10
i "Piano"    133.25    0.8  0.55   9.07
i "Piano"     133.5    0.8  0.55   9.03
i "Piano"     133.5   0.48  0.80   9.07
i "Piano"    133.75    0.8  0.55   8.07
i "Piano"       134    0.8  0.70   8.03
i "Piano"       134   0.48  0.85   9.03
i "Piano"    134.25    0.8  0.55   8.10
i "Piano"     134.5    0.8  0.55   8.07
i "Piano"     134.5   0.48  0.80   9.07
i "Piano"    134.75    0.8  0.55   9.03
i "Piano"       135    0.8  0.70   8.10
i "Piano"       135   0.48  0.85   9.10
i "Piano"    135.25    0.8  0.55   9.07
i "Piano"     135.5    0.8  0.55   9.03
i "Piano"     135.5   0.48  0.80   9.03
i "Piano"    135.75    0.8  0.55   8.07
i "Piano"       136    0.8  0.70   8.00
i "Piano"       136   0.48  0.85   9.03
i "Piano"    136.25    0.8  0.55   8.07
i "Piano"     136.5    0.8  0.55   8.03
i "Piano"     136.5   0.48  0.80   9.07
i "Piano"    136.75    0.8  0.55   8.10
i "Piano"       137    0.8  0.70   8.07
i "Piano"       137   0.96  0.85   9.10
i "Piano"    137.25    0.8  0.55   9.00
i "Piano"     137.5    0.8  0.55   8.10
i "Piano"    137.75    0.8  0.55   8.03
i "Piano"       138    0.8  0.70   8.00
i "Piano"       138   0.48  0.85  10.03
i "Piano"    138.25    0.8  0.55   8.07
i "Piano"     138.5    0.8  0.55   8.03
i "Piano"     138.5   0.48  0.80   9.10
i "Piano"    138.75    0.8  0.55   8.10
i "Piano"       139    0.8  0.70   8.07
i "Piano"       139   0.48  0.85   9.07
i "Piano"    139.25    0.8  0.55   9.00
i "Piano"     139.5    0.8  0.55   8.10
i "Piano"     139.5   0.48  0.80   9.10
i "Piano"    139.75    0.8  0.55   8.03
i "Piano"       140    0.8  0.70   8.00
i "Piano"       140   1.44  0.85  10.00
i "Piano"    140.25    0.8  0.55   8.07
i "Piano"     140.5    0.8  0.55   8.03
i "Piano"    140.75    0.8  0.55   8.08
i "Piano"       141    0.8  0.70   8.07
i "Piano"    141.25    0.8  0.55   9.00
i "Piano"     141.5    0.8  0.55   8.08
i "Piano"     141.5   0.48  0.80   9.08
i "Piano"    141.75    0.8  0.55   8.03
i "Piano"       142    0.8  0.70   8.00
i "Piano"       142   0.48  0.85   9.05
i "Piano"    142.25    0.8  0.55   8.07
i "Piano"     142.5    0.8  0.55   8.03
i "Piano"     142.5   0.48  0.80   9.08
i "Piano"    142.75    0.8  0.55   8.08
i "Piano"       143    0.8  0.70   8.07
i "Piano"       143   0.48  0.85  10.00
i "Piano"    143.25    0.8  0.55   9.00
i "Piano"     143.5    0.8  0.55   8.08
i "Piano"     143.5   0.48  0.80   9.05
i "Piano"    143.75    0.8  0.55   8.03
i "Piano"       144    0.8  0.70   8.00
i "Piano"       144   0.48  0.85   9.05
i "Piano"    144.25    0.8  0.55   8.05
i "Piano"     144.5    0.8  0.55   8.01
i "Piano"     144.5   0.48  0.80   9.08
i "Piano"    144.75    0.8  0.55   8.08
i "Piano"       145    0.8  0.70   8.05
i "Piano"       145   0.96  0.85  10.01
i "Piano"    145.25    0.8  0.55   9.00
i "Piano"     145.5    0.8  0.55   8.08
i "Piano"    145.75    0.8  0.55   8.01
i "Piano"       146    0.8  0.70   8.00
i "Piano"       146   0.48  0.85  10.05
i "Piano"    146.25    0.8  0.55   8.05
i "Piano"     146.5    0.8  0.55   8.01
i "Piano"     146.5   0.48  0.80  10.01
i "Piano"    146.75    0.8  0.55   8.08
i "Piano"       147    0.8  0.70   8.05
i "Piano"       147   0.48  0.85  10.00
i "Piano"    147.25    0.8  0.55   9.00
i "Piano"     147.5    0.8  0.55   8.08
i "Piano"     147.5   0.48  0.80   9.10
i "Piano"    147.75    0.8  0.55   8.01
i "Piano"       148    0.8  0.70   8.00
i "Piano"       148   0.96  0.85  10.00
i "Piano"    148.25    0.8  0.55   8.08
i "Piano"     148.5    0.8  0.55   8.03
i "Piano"    148.75    0.8  0.55   9.00
i "Piano"       149    0.8  0.70   8.08
i "Piano"       149   0.48  0.85   9.08
i "Piano"    149.25    0.8  0.55   9.03
i "Piano"     149.5    0.8  0.55   9.00
i "Piano"     149.5   0.48  0.80   9.03
i "Piano"    149.75    0.8  0.55   8.03
i "Piano"       150    0.8  0.70   8.00
i "Piano"       150   0.48  0.85   9.08
i "Piano"    150.25    0.8  0.55   8.08
i "Piano"     150.5    0.8  0.55   8.03
i "Piano"     150.5   0.48  0.80  10.00
i "Piano"    150.75    0.8  0.55   9.00
i "Piano"       151    0.8  0.70   8.08
i "Piano"       151   0.48  0.85  10.03
i "Piano"    151.25    0.8  0.55   9.03
i "Piano"     151.5    0.8  0.55   9.00
i "Piano"     151.5   0.48  0.80  10.00
i "Piano"    151.75    0.8  0.55   8.03
i "Piano"       152    0.8  0.70   8.00
i "Piano"       152   1.44  0.85  10.05
i "Piano"    152.25    0.8  0.55   8.05
i "Piano"     152.5    0.8  0.55   8.03
i "Piano"    152.75    0.8  0.55   8.08
i "Piano"       153    0.8  0.70   8.05
i "Piano"    153.25    0.8  0.55   9.00
i "Piano"     153.5    0.8  0.55   8.08
i "Piano"     153.5   0.48  0.80  10.03
i "Piano"    153.75    0.8  0.55   8.03
i "Piano"       154    0.8  0.70   8.00
i "Piano"       154   0.48  0.85  10.00
i "Piano"    154.25    0.8  0.55   8.05
i "Piano"     154.5    0.8  0.55   8.03
i "Piano"     154.5   0.48  0.80  10.03
i "Piano"    154.75    0.8  0.55   8.08
i "Piano"       155    0.8  0.70   8.05
i "Piano"       155   0.48  0.85  10.00
i "Piano"    155.25    0.8  0.55   9.00
i "Piano"     155.5    0.8  0.55   8.08
i "Piano"     155.5   0.48  0.80   9.08
i "Piano"    155.75    0.8  0.55   8.03
i "Piano"       156    0.8  0.70   8.01
i "Piano"       156   0.48  0.85   9.10
i "Piano"    156.25    0.8  0.55   8.08
i "Piano"     156.5    0.8  0.55   8.05
i "Piano"     156.5   0.48  0.80   9.08
i "Piano"    156.75    0.8  0.55   8.10
i "Piano"       157    0.8  0.70   8.08
i "Piano"       157   0.48  0.85   9.05
i "Piano"    157.25    0.8  0.55   9.01
i "Piano"     157.5    0.8  0.55   8.10
i "Piano"     157.5   0.48  0.80   9.08
i "Piano"    157.75    0.8  0.55   8.05
i "Piano"       158    0.8  0.70   8.01
i "Piano"       158   0.96  0.85   9.10
i "Piano"    158.25    0.8  0.55   8.08
i "Piano"     158.5    0.8  0.55   8.05
i "Piano"    158.75    0.8  0.55   8.10
i "Piano"       159    0.8  0.70   8.08
i "Piano"    159.25    0.8  0.55   9.01
i "Piano"     159.5    0.8  0.55   8.10
i "Piano"    159.75    0.8  0.55   8.05

i "Bell"        128   0.48  0.32  10.03
i "Bell"      128.5   0.48  0.30  10.05
i "Bell"        129   0.96  0.32  10.08
i "Bell"        130   0.48  0.32  11.00
i "Bell"      130.5   0.48  0.30  10.08
i "Bell"        131   0.48  0.32  10.05
i "Bell"      131.5   0.48  0.30  10.08
i "Bell"        132   1.44  0.32  10.10
i "Bell"      133.5   0.48  0.30  10.07
i "Bell"        134   0.48  0.32  10.03
i "Bell"      134.5   0.48  0.30  10.07
i "Bell"        135   0.48  0.32  10.10
i "Bell"      135.5   0.48  0.30  10.03
i "Bell"        136   0.48  0.32  10.03
i "Bell"      136.5   0.48  0.30  10.07
i "Bell"        137   0.96  0.32  10.10
i "Bell"        138   0.48  0.32  11.03
i "Bell"      138.5   0.48  0.30  10.10
i "Bell"        139   0.48  0.32  10.07
i "Bell"      139.5   0.48  0.30  10.10
i "Bell"        140   1.44  0.32  11.00
i "Bell"      141.5   0.48  0.30  10.08
i "Bell"        142   0.48  0.32  10.05
i "Bell"      142.5   0.48  0.30  10.08
i "Bell"        143   0.48  0.32  11.00
i "Bell"      143.5   0.48  0.30  10.05
i "Bell"        144   0.48  0.32  10.05
i "Bell"      144.5   0.48  0.30  10.08
i "Bell"        145   0.96  0.32  11.01
i "Bell"        146   0.48  0.32  11.05
i "Bell"      146.5   0.48  0.30  11.01
i "Bell"        147   0.48  0.32  11.00
i "Bell"      147.5   0.48  0.30  10.10
i "Bell"        148   0.96  0.32  11.00
i "Bell"        149   0.48  0.32  10.08
i "Bell"      149.5   0.48  0.30  10.03
i "Bell"        150   0.48  0.32  10.08
i "Bell"      150.5   0.48  0.30  11.00
i "Bell"        151   0.48  0.32  11.03
i "Bell"      151.5   0.48  0.30  11.00
i "Bell"        152   1.44  0.32  11.05
i "Bell"      153.5   0.48  0.30  11.03
i "Bell"        154   0.48  0.32  11.00
i "Bell"      154.5   0.48  0.30  11.03
i "Bell"        155   0.48  0.32  11.00
i "Bell"      155.5   0.48  0.30  10.08
i "Bell"        156   0.48  0.32  10.10
i "Bell"      156.5   0.48  0.30  10.08
i "Bell"        157   0.48  0.32  10.05
i "Bell"      157.5   0.48  0.30  10.08
i "Bell"        158   0.96  0.32  10.10

i "Bird"     129.75    0.2  0.34  10.08
i "Bird"        130    0.2  0.34  11.00
i "Bird"     134.75    0.2  0.34  10.07
i "Bird"        135    0.2  0.34  10.10
i "Bird"     135.25    0.2  0.34  10.03
i "Bird"     137.75    0.2  0.34  10.10
i "Bird"        138    0.2  0.34  11.00
i "Bird"     142.75    0.2  0.34  10.07
i "Bird"        143    0.2  0.34  10.08
i "Bird"     143.25    0.2  0.34  11.00
i "Bird"     145.75    0.2  0.34  10.08
i "Bird"        146    0.2  0.34  11.00
i "Bird"     150.75    0.2  0.34  10.08
i "Bird"        151    0.2  0.34  11.00
i "Bird"     151.25    0.2  0.34  10.03
i "Bird"     153.75    0.2  0.34  10.08
i "Bird"        154    0.2  0.34  11.00
i "Bird"     158.75    0.2  0.34  10.08
i "Bird"        159    0.2  0.34  10.10
i "Bird"     159.25    0.2  0.34  11.01

i "Lead"        128   0.47  0.68   9.03
i "Lead"      128.5   0.47  0.69   9.05
i "Lead"        129   0.94  0.76   9.08
i "Lead"        130   0.47  0.87   10.00
i "Lead"      130.5   0.47  0.75   9.08
i "Lead"        131   0.47  0.70   9.05
i "Lead"      131.5   0.47  0.72   9.08
i "Lead"        132   1.41  0.78   9.10
i "Lead"      133.5   0.47  0.68   9.07
i "Lead"        134   0.47  0.64   9.03
i "Lead"      134.5   0.47  0.66   9.07
i "Lead"        135   0.47  0.71   9.10
i "Lead"      135.5  0.376  0.56   9.03
i "Lead"        136   0.47  0.68   9.03
i "Lead"      136.5   0.47  0.70   9.07
i "Lead"        137   0.94  0.77   9.10
i "Lead"        138   0.47  0.87   10.03
i "Lead"      138.5   0.47  0.75   9.10
i "Lead"        139   0.47  0.72   9.07
i "Lead"      139.5   0.47  0.73   9.10
i "Lead"        140   1.41  0.78   10.00
i "Lead"      141.5   0.47  0.68   9.08
i "Lead"        142   0.47  0.66   9.05
i "Lead"      142.5   0.47  0.65   9.08
i "Lead"        143   0.47  0.70   10.00
i "Lead"      143.5  0.376  0.59   9.05
i "Lead"        144   0.47  0.70   9.05
i "Lead"      144.5   0.47  0.71   9.08
i "Lead"        145   0.94  0.79   10.01
i "Lead"        146   0.47  0.87   10.05
i "Lead"      146.5   0.47  0.78   10.01
i "Lead"        147   0.47  0.77   10.00
i "Lead"      147.5   0.47  0.72   9.10
i "Lead"        148   0.94  0.77   10.00
i "Lead"        149   0.47  0.69   9.08
i "Lead"      149.5   0.47  0.61   9.03
i "Lead"        150   0.47  0.69   9.08
i "Lead"      150.5   0.47  0.68   10.00
i "Lead"        151   0.47  0.72   10.03
i "Lead"      151.5  0.376  0.66   10.00
i "Lead"        152   1.41  0.87   10.05
i "Lead"      153.5   0.47  0.79   10.03
i "Lead"        154   0.47  0.78   10.00
i "Lead"      154.5   0.47  0.77   10.03
i "Lead"        155   0.47  0.74  10.00
i "Lead"      155.5   0.47  0.66   9.08
i "Lead"        156   0.47  0.71   9.10
i "Lead"      156.5   0.47  0.64   9.08
i "Lead"        157   0.47  0.60   9.05
i "Lead"      157.5   0.47  0.61   9.08
i "Lead"        158   0.78  0.66   9.10

; ---- Last refrain, bars 41 to 44: three in a row, and all the birds ----

i "Bright"      160     16  0.94  1.00

i "Boom"        160      2  0.55

i "Gust"        160    2.6  0.20
i "Gust"        162    2.6  0.14
i "Gust"        164    2.6  0.20
i "Gust"        166    2.6  0.20
i "Gust"        168    2.6  0.14
i "Gust"        170    2.6  0.20
i "Gust"        172    2.6  0.20
i "Gust"        174    2.6  0.14

i "Crash"       160      1  0.68

i "Kick"        160   0.25  0.94
i "Kick"     161.25   0.25  0.84
i "Kick"        162   0.25  0.94
i "Kick"     163.25   0.25  0.84
i "Kick"        164   0.25  0.94
i "Kick"     165.25   0.25  0.84
i "Kick"        166   0.25  0.94
i "Kick"     166.75   0.25  0.60
i "Kick"     167.25   0.25  0.84
i "Kick"        168   0.25  0.94
i "Kick"     169.25   0.25  0.84
i "Kick"        170   0.25  0.94
i "Kick"     171.25   0.25  0.84
i "Kick"        172   0.25  0.94
i "Kick"     173.25   0.25  0.84
i "Kick"        174   0.25  0.94
i "Kick"     174.75   0.25  0.60
i "Kick"     175.25   0.25  0.84

i "Snare"     160.5   0.25  0.80
i "Snare"   160.875  0.125  0.20
i "Snare"   161.125  0.125  0.20
i "Snare"     161.5   0.25  0.80
i "Snare"     162.5   0.25  0.80
i "Snare"   162.875  0.125  0.20
i "Snare"   163.125  0.125  0.20
i "Snare"     163.5   0.25  0.80
i "Snare"     164.5   0.25  0.80
i "Snare"   164.875  0.125  0.20
i "Snare"   165.125  0.125  0.20
i "Snare"     165.5   0.25  0.80
i "Snare"     166.5   0.25  0.80
i "Snare"   166.875  0.125  0.20
i "Snare"   167.125  0.125  0.20
i "Snare"     167.5   0.25  0.80
i "Snare"     168.5   0.25  0.80
i "Snare"   168.875  0.125  0.20
i "Snare"   169.125  0.125  0.20
i "Snare"     169.5   0.25  0.80
i "Snare"     170.5   0.25  0.80
i "Snare"   170.875  0.125  0.20
i "Snare"   171.125  0.125  0.20
i "Snare"     171.5   0.25  0.80
i "Snare"     172.5   0.25  0.80
i "Snare"   172.875  0.125  0.20
i "Snare"   173.125  0.125  0.20
i "Snare"     173.5   0.25  0.80
i "Snare"     174.5   0.25  0.80
i "Snare"   174.875  0.125  0.20
i "Snare"   175.125  0.125  0.20
i "Snare"     175.5   0.25  0.80

i "Clap"      160.5   0.25  0.40
i "Clap"      161.5   0.25  0.40
i "Clap"      162.5   0.25  0.40
i "Clap"      163.5   0.25  0.40
i "Clap"      164.5   0.25  0.40
i "Clap"      165.5   0.25  0.40
i "Clap"      166.5   0.25  0.40
i "Clap"      167.5   0.25  0.40
i "Clap"      168.5   0.25  0.40
i "Clap"      169.5   0.25  0.40
i "Clap"      170.5   0.25  0.40
i "Clap"      171.5   0.25  0.40
i "Clap"      172.5   0.25  0.40
i "Clap"      173.5   0.25  0.40
i "Clap"      174.5   0.25  0.40
i "Clap"      175.5   0.25  0.40

i "Hat"         160   0.05  0.40
i "Hat"      160.25   0.12  0.62
i "Hat"       160.5   0.05  0.40
i "Hat"      160.75   0.12  0.62
i "Hat"         161   0.05  0.40
i "Hat"      161.25   0.12  0.62
i "Hat"       161.5   0.05  0.40
i "Hat"      161.75   0.12  0.62
i "Hat"         162   0.05  0.40
i "Hat"      162.25   0.12  0.62
i "Hat"       162.5   0.05  0.40
i "Hat"      162.75   0.12  0.62
i "Hat"         163   0.05  0.40
i "Hat"      163.25   0.12  0.62
i "Hat"       163.5   0.05  0.40
i "Hat"      163.75   0.12  0.62
i "Hat"         164   0.05  0.40
i "Hat"      164.25   0.12  0.62
i "Hat"       164.5   0.05  0.40
i "Hat"      164.75   0.12  0.62
i "Hat"     164.875   0.06  0.40
i "Hat"         165   0.05  0.40
i "Hat"     165.125   0.06  0.40
i "Hat"      165.25   0.12  0.62
i "Hat"       165.5   0.05  0.40
i "Hat"      165.75   0.12  0.62
i "Hat"         166   0.05  0.40
i "Hat"      166.25   0.12  0.62
i "Hat"       166.5   0.05  0.40
i "Hat"      166.75   0.12  0.62
i "Hat"     166.875   0.06  0.52
i "Hat"         167   0.05  0.40
i "Hat"     167.125   0.06  0.40
i "Hat"      167.25   0.12  0.62
i "Hat"       167.5   0.05  0.40
i "Hat"      167.75   0.12  0.62
i "Hat"         168   0.05  0.40
i "Hat"      168.25   0.12  0.62
i "Hat"       168.5   0.05  0.40
i "Hat"      168.75   0.12  0.62
i "Hat"         169   0.05  0.40
i "Hat"      169.25   0.12  0.62
i "Hat"       169.5   0.05  0.40
i "Hat"      169.75   0.12  0.62
i "Hat"         170   0.05  0.40
i "Hat"      170.25   0.12  0.62
i "Hat"       170.5   0.05  0.40
i "Hat"      170.75   0.12  0.62
i "Hat"         171   0.05  0.40
i "Hat"      171.25   0.12  0.62
i "Hat"       171.5   0.05  0.40
i "Hat"      171.75   0.12  0.62
i "Hat"         172   0.05  0.40
i "Hat"      172.25   0.12  0.62
i "Hat"       172.5   0.05  0.40
i "Hat"      172.75   0.12  0.62
i "Hat"     172.875   0.06  0.40
i "Hat"         173   0.05  0.40
i "Hat"     173.125   0.06  0.40
i "Hat"      173.25   0.12  0.62
i "Hat"       173.5   0.05  0.40
i "Hat"      173.75   0.12  0.62
i "Hat"         174   0.05  0.40
i "Hat"      174.25   0.12  0.62
i "Hat"       174.5   0.05  0.40
i "Hat"      174.75   0.12  0.62
i "Hat"     174.875   0.06  0.40
i "Hat"         175   0.05  0.40
i "Hat"     175.125   0.06  0.40
i "Hat"      175.25   0.12  0.62
i "Hat"       175.5   0.05  0.40
i "Hat"      175.75   0.12  0.62

i "Shaker"      160   0.25  0.42
i "Shaker"   160.25   0.25  0.19
i "Shaker"    160.5   0.25  0.32
i "Shaker"   160.75   0.25  0.23
i "Shaker"      161   0.25  0.42
i "Shaker"   161.25   0.25  0.19
i "Shaker"    161.5   0.25  0.36
i "Shaker"   161.75   0.25  0.23
i "Shaker"      162   0.25  0.42
i "Shaker"   162.25   0.25  0.19
i "Shaker"    162.5   0.25  0.32
i "Shaker"   162.75   0.25  0.23
i "Shaker"      163   0.25  0.42
i "Shaker"   163.25   0.25  0.19
i "Shaker"    163.5   0.25  0.36
i "Shaker"   163.75   0.25  0.23
i "Shaker"      164   0.25  0.42
i "Shaker"   164.25   0.25  0.19
i "Shaker"    164.5   0.25  0.32
i "Shaker"   164.75   0.25  0.23
i "Shaker"      165   0.25  0.42
i "Shaker"   165.25   0.25  0.19
i "Shaker"    165.5   0.25  0.36
i "Shaker"   165.75   0.25  0.23
i "Shaker"      166   0.25  0.42
i "Shaker"   166.25   0.25  0.19
i "Shaker"    166.5   0.25  0.32
i "Shaker"   166.75   0.25  0.23
i "Shaker"      167   0.25  0.42
i "Shaker"   167.25   0.25  0.19
i "Shaker"    167.5   0.25  0.36
i "Shaker"   167.75   0.25  0.23
i "Shaker"      168   0.25  0.42
i "Shaker"   168.25   0.25  0.19
i "Shaker"    168.5   0.25  0.32
i "Shaker"   168.75   0.25  0.23
i "Shaker"      169   0.25  0.42
i "Shaker"   169.25   0.25  0.19
i "Shaker"    169.5   0.25  0.36
i "Shaker"   169.75   0.25  0.23
i "Shaker"      170   0.25  0.42
i "Shaker"   170.25   0.25  0.19
i "Shaker"    170.5   0.25  0.32
i "Shaker"   170.75   0.25  0.23
i "Shaker"      171   0.25  0.42
i "Shaker"   171.25   0.25  0.19
i "Shaker"    171.5   0.25  0.36
i "Shaker"   171.75   0.25  0.23
i "Shaker"      172   0.25  0.42
i "Shaker"   172.25   0.25  0.19
i "Shaker"    172.5   0.25  0.32
i "Shaker"   172.75   0.25  0.23
i "Shaker"      173   0.25  0.42
i "Shaker"   173.25   0.25  0.19
i "Shaker"    173.5   0.25  0.36
i "Shaker"   173.75   0.25  0.23
i "Shaker"      174   0.25  0.42
i "Shaker"   174.25   0.25  0.19
i "Shaker"    174.5   0.25  0.32
i "Shaker"   174.75   0.25  0.23
i "Shaker"      175   0.25  0.42
i "Shaker"   175.25   0.25  0.19
i "Shaker"    175.5   0.25  0.36
i "Shaker"   175.75   0.25  0.23

i "Bass"        160   0.45  0.86   5.10
i "Bass"      160.5    0.2  0.77   5.10
i "Bass"     160.75   0.45  0.77   6.10
i "Bass"     161.25    0.7  0.77   5.10
i "Bass"        162   0.45  0.77   5.10
i "Bass"      162.5    0.2  0.77   6.10
i "Bass"     162.75   0.45  0.77   5.10
i "Bass"     163.25    0.2  0.77   6.05
i "Bass"      163.5   0.45  0.77   5.11
i "Bass"        164   0.45  0.86   6.00
i "Bass"      164.5    0.2  0.77   6.00
i "Bass"     164.75   0.45  0.77   7.00
i "Bass"     165.25    0.7  0.77   6.00
i "Bass"        166   0.45  0.77   6.00
i "Bass"      166.5    0.2  0.77   7.00
i "Bass"     166.75   0.45  0.77   6.00
i "Bass"     167.25    0.2  0.77   7.00
i "Bass"      167.5   0.45  0.77   6.00
i "Bass"        168   0.45  0.86   6.01
i "Bass"      168.5    0.2  0.77   6.01
i "Bass"     168.75   0.45  0.77   7.01
i "Bass"     169.25    0.7  0.77   6.01
i "Bass"        170   0.45  0.77   6.01
i "Bass"      170.5    0.2  0.77   7.01
i "Bass"     170.75   0.45  0.77   6.01
i "Bass"     171.25    0.2  0.77   6.08
i "Bass"      171.5   0.45  0.77   6.02
i "Bass"        172   0.45  0.86   6.03
i "Bass"      172.5    0.2  0.77   6.03
i "Bass"     172.75   0.45  0.77   7.03
i "Bass"     173.25    0.7  0.77   6.03
i "Bass"        174   0.45  0.77   6.03
i "Bass"      174.5    0.2  0.77   7.03
i "Bass"     174.75   0.45  0.77   6.03
i "Bass"     175.25    0.2  0.77   6.10
i "Bass"      175.5   0.45  0.77   5.11

i "Growl"       160    1.9  0.34   5.10
i "Growl"       162    1.9  0.31   5.10
i "Growl"       164    1.9  0.34   6.00
i "Growl"       166    1.9  0.31   6.00
i "Growl"       168    1.9  0.34   6.01
i "Growl"       170    1.9  0.31   6.01
i "Growl"       172    1.9  0.34   6.03
i "Growl"       174    1.9  0.31   6.03

i "Pad"         160      4  0.60   8.01  8.05  8.08  9.00
i "Pad"         164      4  0.60   8.00   8.03   8.08      0
i "Pad"         168      4  0.60   8.00   8.03   8.05   8.08
i "Pad"         172      4  0.60   7.10   8.01   8.05   8.08

i "Choir"       160      4  0.50   8.01   8.05   8.08   9.00
i "Choir"       164      4  0.50   8.03   8.08   9.00      0
i "Choir"       168      4  0.50   8.03   8.05   8.08   9.00
i "Choir"       172      4  0.50   8.01   8.05   8.08   8.10

i "Stab"        160    0.5  0.44   8.01  8.05  8.08  9.00
i "Stab"      161.5    0.4  0.40   8.01  8.05  8.08  9.00
i "Stab"      162.5    0.5  0.40   8.01  8.05  8.08  9.00
i "Stab"        164    0.5  0.44   8.00   8.03   8.08      0
i "Stab"      165.5    0.4  0.40   8.00   8.03   8.08      0
i "Stab"      166.5    0.5  0.40   8.00   8.03   8.08      0
i "Stab"        168    0.5  0.44   8.00   8.03   8.05   8.08
i "Stab"      169.5    0.4  0.40   8.00   8.03   8.05   8.08
i "Stab"      170.5    0.5  0.40   8.00   8.03   8.05   8.08
i "Stab"        172    0.5  0.44   7.10   8.01   8.05   8.08
i "Stab"      173.5    0.4  0.40   7.10   8.01   8.05   8.08
i "Stab"      174.5    0.5  0.40   7.10   8.01   8.05   8.08

i "Piano"       160    0.8  0.70   8.01
i "Piano"       160   0.48  0.85   9.05
i "Piano"    160.25    0.8  0.55   8.08
i "Piano"     160.5    0.8  0.55   8.05
i "Piano"     160.5   0.48  0.80   9.08
i "Piano"    160.75    0.8  0.55   9.00
i "Piano"       161    0.8  0.70   8.08
i "Piano"       161   0.96  0.85  10.01
i "Piano"    161.25    0.8  0.55   9.01
i "Piano"     161.5    0.8  0.55   9.00
i "Piano"    161.75    0.8  0.55   8.05
i "Piano"       162    0.8  0.70   8.01
i "Piano"       162   0.48  0.85  10.05
i "Piano"    162.25    0.8  0.55   8.08
i "Piano"     162.5    0.8  0.55   8.05
i "Piano"     162.5   0.48  0.80  10.01
i "Piano"    162.75    0.8  0.55   9.00
i "Piano"       163    0.8  0.70   8.08
i "Piano"       163   0.48  0.85  10.00
i "Piano"    163.25    0.8  0.55   9.01
i "Piano"     163.5    0.8  0.55   9.00
i "Piano"     163.5   0.48  0.80   9.10
i "Piano"    163.75    0.8  0.55   8.05
i "Piano"       164    0.8  0.70   8.03
i "Piano"       164   0.96  0.85  10.00
i "Piano"    164.25    0.8  0.55   9.00
i "Piano"     164.5    0.8  0.55   8.08
i "Piano"    164.75    0.8  0.55   9.03
i "Piano"       165    0.8  0.70   9.00
i "Piano"       165   0.48  0.85   9.08
i "Piano"    165.25    0.8  0.55   9.08
i "Piano"     165.5    0.8  0.55   9.03
i "Piano"     165.5   0.48  0.80   9.03
i "Piano"    165.75    0.8  0.55   8.08
i "Piano"       166    0.8  0.70   8.03
i "Piano"       166   0.48  0.85   9.08
i "Piano"    166.25    0.8  0.55   9.00
i "Piano"     166.5    0.8  0.55   8.08
i "Piano"     166.5   0.48  0.80  10.00
i "Piano"    166.75    0.8  0.55   9.03
i "Piano"       167    0.8  0.70   9.00
i "Piano"       167   0.48  0.85  10.03
i "Piano"    167.25    0.8  0.55   9.08
i "Piano"     167.5    0.8  0.55   9.03
i "Piano"     167.5   0.48  0.80  10.00
i "Piano"    167.75    0.8  0.55   8.08
i "Piano"       168    0.8  0.70   8.03
i "Piano"       168   1.44  0.85  10.05
i "Piano"    168.25    0.8  0.55   8.08
i "Piano"     168.5    0.8  0.55   8.05
i "Piano"    168.75    0.8  0.55   9.00
i "Piano"       169    0.8  0.70   8.08
i "Piano"    169.25    0.8  0.55   9.03
i "Piano"     169.5    0.8  0.55   9.00
i "Piano"     169.5   0.48  0.80  10.03
i "Piano"    169.75    0.8  0.55   8.05
i "Piano"       170    0.8  0.70   8.03
i "Piano"       170   0.48  0.85  10.00
i "Piano"    170.25    0.8  0.55   8.08
i "Piano"     170.5    0.8  0.55   8.05
i "Piano"     170.5   0.48  0.80  10.03
i "Piano"    170.75    0.8  0.55   9.00
i "Piano"       171    0.8  0.70   8.08
i "Piano"       171   0.48  0.85  10.00
i "Piano"    171.25    0.8  0.55   9.03
i "Piano"     171.5    0.8  0.55   9.00
i "Piano"     171.5   0.48  0.80   9.08
i "Piano"    171.75    0.8  0.55   8.05
i "Piano"       172    0.8  0.70   8.01
i "Piano"       172   0.48  0.85   9.10
i "Piano"    172.25    0.8  0.55   8.08
i "Piano"     172.5    0.8  0.55   8.05
i "Piano"     172.5   0.48  0.80   9.08
i "Piano"    172.75    0.8  0.55   8.10
i "Piano"       173    0.8  0.70   8.08
i "Piano"       173   0.48  0.85   9.05
i "Piano"    173.25    0.8  0.55   9.01
i "Piano"     173.5    0.8  0.55   8.10
i "Piano"     173.5   0.48  0.80   9.08
i "Piano"    173.75    0.8  0.55   8.05
i "Piano"       174    0.8  0.70   8.01
i "Piano"       174   0.96  0.85   9.10
i "Piano"    174.25    0.8  0.55   8.08
i "Piano"     174.5    0.8  0.55   8.05
i "Piano"    174.75    0.8  0.55   8.10
i "Piano"       175    0.8  0.70   8.08
i "Piano"    175.25    0.8  0.55   9.01
i "Piano"     175.5    0.8  0.55   8.10
i "Piano"    175.75    0.8  0.55   8.05

i "Bell"        160   0.48  0.32  10.05
i "Bell"      160.5   0.48  0.30  10.08
i "Bell"        161   0.96  0.32  11.01
i "Bell"        162   0.48  0.32  11.05
i "Bell"      162.5   0.48  0.30  11.01
i "Bell"        163   0.48  0.32  11.00
i "Bell"      163.5   0.48  0.30  10.10
i "Bell"        164   0.96  0.32  11.00
i "Bell"        165   0.48  0.32  10.08
i "Bell"      165.5   0.48  0.30  10.03
i "Bell"        166   0.48  0.32  10.08
i "Bell"      166.5   0.48  0.30  11.00
i "Bell"        167   0.48  0.32  11.03
i "Bell"      167.5   0.48  0.30  11.00
i "Bell"        168   1.44  0.32  11.05
i "Bell"      169.5   0.48  0.30  11.03
i "Bell"        170   0.48  0.32  11.00
i "Bell"      170.5   0.48  0.30  11.03
i "Bell"        171   0.48  0.32  11.00
i "Bell"      171.5   0.48  0.30  10.08
i "Bell"        172   0.48  0.32  10.10
i "Bell"      172.5   0.48  0.30  10.08
i "Bell"        173   0.48  0.32  10.05
i "Bell"      173.5   0.48  0.30  10.08
i "Bell"        174   0.96  0.32  10.10

i "Voice"       128   3.84  0.69   8.08
i "Voice"       132   3.68  0.48   8.07
i "Voice"       136   3.84  0.48   8.07
i "Voice"       140   3.68  0.69   8.08
i "Voice"       144   3.84  0.48   8.10
i "Voice"       148   3.68  0.69   9.00
i "Voice"       152   3.84  0.69   9.00
i "Voice"       156   2.72  0.48   8.10
i "Voice"       160   1.92  0.48   8.05
i "Voice"       162  1.766  0.56   8.08
i "Voice"       164   1.92  0.59   8.08
i "Voice"       166   1.76  0.69   9.00
i "Voice"       168   3.84  0.69   9.00
i "Voice"       172   2.72  0.48   8.10

i "Bird"     161.75    0.2  0.34  10.08
i "Bird"        162    0.2  0.34  11.00
i "Bird"     166.75    0.2  0.34  10.08
i "Bird"        167    0.2  0.34  11.00
i "Bird"     167.25    0.2  0.34  10.03
i "Bird"     169.75    0.2  0.34  10.08
i "Bird"        170    0.2  0.34  11.00
i "Bird"     174.75    0.2  0.34  10.08
i "Bird"        175    0.2  0.34  10.10
i "Bird"     175.25    0.2  0.34  11.01

i "Lead"        160   0.47  0.77   9.05
i "Lead"      160.5   0.47  0.77   9.08
i "Lead"        161   0.94  0.86   10.01
i "Lead"        162   0.47  0.95   10.05
i "Lead"      162.5   0.47  0.85   10.01
i "Lead"        163   0.47  0.84   10.00
i "Lead"      163.5   0.47  0.79   9.10
i "Lead"        164   0.94  0.84   10.00
i "Lead"        165   0.47  0.75   9.08
i "Lead"      165.5   0.47  0.66   9.03
i "Lead"        166   0.47  0.75   9.08
i "Lead"      166.5   0.47  0.75   10.00
i "Lead"        167   0.47  0.79   10.03
i "Lead"      167.5  0.376  0.72   10.00
i "Lead"        168   1.41  0.95   10.05
i "Lead"      169.5   0.47  0.87   10.03
i "Lead"        170   0.47  0.85   10.00
i "Lead"      170.5   0.47  0.84   10.03
i "Lead"        171   0.47  0.80   10.00
i "Lead"      171.5   0.47  0.72   9.08
i "Lead"        172   0.47  0.77   9.10
i "Lead"      172.5   0.47  0.69   9.08
i "Lead"        173   0.47  0.66   9.05
i "Lead"      173.5   0.47  0.67   9.08
i "Lead"        174   0.78  0.72   9.10

; ---- It perches there, bars 45 to 48: under the coat, where it is warmest ----

i "Bright"      176     14  0.60  0.28

i "Boom"        176      2  0.45

i "Gust"        176    2.6  0.26
i "Gust"        178    2.6  0.18
i "Gust"        180    2.6  0.26
i "Gust"        182    2.6  0.26
i "Gust"        184    2.6  0.18

i "Crash"       176      1  0.50

i "Kick"        176   0.25  0.85

i "Bass"        176    3.7  0.54   6.01
i "Bass"        180    3.7  0.54   6.03
i "Bass"        184    4.5  0.54   5.08

i "Pad"         176      4  0.40   8.00   8.03   8.05   8.08
i "Pad"         180      4  0.40   7.10   8.01   8.05   8.08
i "Pad"         184      6  0.40   7.10   8.00   8.03   8.08

i "Piano"       176    1.1  0.56   8.03
i "Piano"       176   0.48  0.85   9.03
i "Piano"     176.5    1.1  0.59   8.08
i "Piano"     176.5   0.48  1.08   9.05
i "Piano"       177    1.1  0.44   8.05
i "Piano"       177   1.44  0.85   9.08
i "Piano"     177.5    1.1  0.44   9.00
i "Piano"       178    1.1  0.56   8.08
i "Piano"     178.5    1.1  0.44   9.03
i "Piano"     178.5   0.48  0.80   9.05
i "Piano"       179    1.1  0.44   9.00
i "Piano"       179   0.96  0.85   9.03
i "Piano"     179.5    1.1  0.44   8.05
i "Piano"       180    1.1  0.56   8.01
i "Piano"       180   0.48  0.85   9.03
i "Piano"     180.5    1.1  0.44   8.08
i "Piano"     180.5   0.48  0.80   9.05
i "Piano"       181    1.1  0.44   8.05
i "Piano"       181   1.44  0.85   9.10
i "Piano"     181.5    1.1  0.44   8.10
i "Piano"       182    1.1  0.56   8.08
i "Piano"     182.5    1.1  0.44   9.01
i "Piano"     182.5   0.48  0.80   9.07
i "Piano"       183    1.1  0.44   8.10
i "Piano"       183   0.96  0.85   9.10
i "Piano"     183.5    1.1  0.59   8.05
i "Piano"       184      4  0.50   7.08
i "Piano"       184      4  0.50   8.03
i "Piano"       184      4  0.50   8.07
i "Piano"       184      4  0.50   9.00
i "Piano"       184   2.88  0.85   9.08

i "Bell"        176   0.48  0.36   9.03
i "Bell"      176.5   0.48  0.34   9.05
i "Bell"        177   1.44  0.36   9.08
i "Bell"      178.5   0.48  0.34   9.05
i "Bell"        179   0.96  0.36   9.03
i "Bell"        180   0.48  0.36   9.03
i "Bell"      180.5   0.48  0.34   9.05
i "Bell"        181   1.44  0.36   9.10
i "Bell"      182.5   0.48  0.34   9.07
i "Bell"        183   0.96  0.36   9.10
i "Bell"        184   2.88  0.36   9.08

i "Bird"        186   0.24  0.53  10.03
i "Bird"     186.25   0.24  0.50  10.05
i "Bird"      186.5   0.48  0.50  10.08

i "Hat"         186   0.06  0.46
i "Hat"      186.25   0.06  0.40
i "Hat"       186.5   0.06  0.46

e
</CsScore>
</CsoundSynthesizer>
