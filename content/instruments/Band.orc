; The band that plays every song and the title theme.
;
; A score line reads: instrument, beat, length in beats, loudness (0 to 1), then pitches as octave.semitone
; (8.00 is middle C, 8.09 the A above it; 0 is no note). Write all columns: Csound fills gaps from the line before.
; Each line sounds exactly at its beat. Only Pad, Choir, Rain and Riser begin softly.

sr = 48000
ksmps = 16
nchnls = 2
0dbfs = 1
seed 2049

gaLeft init 0
gaRight init 0
gaEchoLeft init 0
gaEchoRight init 0
gaRoomLeft init 0
gaRoomRight init 0
gkKick init 0
gkBeat init 0.5
gkBright init 0.5
gkSwell init 0
giKit init 0
; Each kit's kick: the four pitches that it falls through, how long it rings, how hard and how bright it is struck. Its snare: three pitches,
; how long it rings, how much noise is in it, and from where to where that noise reaches.
giKits ftgen 0, 0, -196, -2, \
  520, 210,  74,  50, 0.33, 0.7, 2600,   420, 215, 178,  0.2, 1.9, 1100, 10500, \ ; 0 the studio
  420, 200,  90,  65, 0.28, 0.4,  900,   420, 215, 178,  0.2, 1.6,  700,  3000, \ ; 1 all that a receiver lets through
  600, 190,  62,  46, 0.36, 0.9, 5000,   700, 410, 370, 0.16, 2.2, 4600, 12500, \ ; 2 a hammer, and its sparks
  420, 300, 205, 175, 0.12, 0.6,  900,   330, 280, 262, 0.14, 1.5, 1900,  5200, \ ; 3 heels on a landing stage, and a brush
  190, 100,  58,  44,  0.5, 0.2,  300,   240, 150, 117,  0.5, 2.2,  500,  2200, \ ; 4 water in an empty basin, and a wave that breaks
  260, 140,  94,  85, 0.42, 0.7,  600,   420, 225, 175, 0.16, 0.9,  700,  3000, \ ; 5 the big drum of a procession, and its rim
  420, 170,  88,  58, 0.45, 0.5,  400,   300, 150, 110, 0.45, 2.4,  160,  1500, \ ; 6 thunder
  330, 230, 165, 147, 0.07, 1.1, 3600,   420, 390, 370, 0.12, 2.2, 4200, 14000, \ ; 7 steps in frozen snow
  640, 320, 165, 147, 0.13, 0.9,  700,   900, 620, 588, 0.08, 1.3, 1500,  9000, \ ; 8 a ball on concrete, and the fence
  420, 270, 188, 170, 0.16, 0.5,  600,   800, 560, 520, 0.05, 0.7,  700,  2600, \ ; 9 a hand and a knuckle on a hive
  360, 220, 131, 116, 0.16, 0.8, 1200,   420, 290, 262, 0.16, 1.9, 2200,  8000, \ ; 10 mittens on a wooden box, and snow that slips
  340, 170, 104,  83, 0.26, 0.5,  500,   520, 300, 277, 0.12, 1.1,  500,  2600, \ ; 11 a boat and its oars
  520, 190,  66,  47, 0.34, 0.6, 5000,   420, 210, 175, 0.22, 2.6, 4400, 12000, \ ; 12 a cleaver, and hot oil
  700, 170,  62,  41,  0.4, 0.5,  900,   520, 350, 330,  0.1, 1.4,  600,  3200     ; 13 a heavy door, and who knocks there
; For each instrument the last level that it was given, and the second in which that ends.
giLevels ftgen 0, 0, -1024, -2, 0
giSine ftgen 0, 0, 16384, 10, 1

; Where every voice leaves: pump is how far the kick pushes it down, echo and room how much of it goes there.
opcode Send, 0, aaiii
  aLeft, aRight, iPump, iEcho, iRoom xin
  iLevel table p1 * 2, giLevels
  iUntil table p1 * 2 + 1, giLevels
  aDuck interp (p2 < iUntil - 0.001 ? iLevel : 1) * (1 - iPump * gkKick)
  aLeft = aLeft * aDuck
  aRight = aRight * aDuck
  gaLeft = gaLeft + aLeft
  gaRight = gaRight + aRight
  gaEchoLeft = gaEchoLeft + aLeft * iEcho
  gaEchoRight = gaEchoRight + aRight * iEcho
  gaRoomLeft = gaRoomLeft + aLeft * iRoom
  gaRoomRight = gaRoomRight + aRight * iRoom
endop

; A note's shape: it keeps its written length and rings on for the release, so that lines can touch without clicks.
opcode Shape, a, iiii
  iAttack, iDecay, iSustain, iRelease xin
  iHeld = max(p3, iAttack + 0.01)
  p3 = iHeld + iRelease
  iDecayed = min(iDecay, iHeld - iAttack)
  iLevel = 1 + (iSustain - 1) * iDecayed / iDecay
  aShape transeg 0, iAttack, 0, 1, iDecayed, -2, iLevel, iHeld - iAttack - iDecayed + 0.0001, 0, iLevel, iRelease, -3, 0
  xout aShape
endop

; Saws side by side: detuned by up to the spread in cents, scattered from left to right.
opcode Saws, aa, kiio
  kFreq, iCents, iCount, iIndex xin
  iPlace = 2 * iIndex / max(iCount - 1, 1) - 1
  iSide = 0.5 + 0.49 * sin(iIndex * 2.4 + 0.5)
  iPhase random 0, 1
  aSaw vco2 1 / sqrt(iCount), kFreq * cent(iPlace * iCents), 0, 0.5, iPhase
  aLeft = aSaw * sqrt(1 - iSide)
  aRight = aSaw * sqrt(iSide)
  if iIndex < iCount - 1 then
    aMoreLeft, aMoreRight Saws kFreq, iCents, iCount, iIndex + 1
    aLeft = aLeft + aMoreLeft
    aRight = aRight + aMoreRight
  endif
  xout aLeft, aRight
endop

opcode ChordNote, aa, iii
  iPitch, iCents, iCount xin
  aLeft = 0
  aRight = 0
  if iPitch > 0 then
    aLeft, aRight Saws cpspch(iPitch), iCents, iCount
  endif
  xout aLeft, aRight
endop

; Tells the echo how long a beat is: write it once, one beat long.
instr Beat
  gkBeat init p3
  turnoff
endin

; Opens and closes the filters of the whole band: from p4 to p5 (0 dark, 1 bright) over its length.
instr Bright
  gkBright linseg p4, p3, p5
endin

; By how many decibels the whole band is softer where it is dark than where it is bright, once for the whole piece, one beat long.
instr Swell
  gkSwell init p4
  turnoff
endin

; Mixes the notes of one instrument that begin within its length p4 times as loud as they are written; p5 is the instrument's name.
instr Level
  SName strget p5
  iOf nstrnum SName
  tableiw p4, iOf * 2, giLevels
  tableiw p2 + p3, iOf * 2 + 1, giLevels
  turnoff
endin

; ---- drums ----

; Whose drums Kick and Snare are, as giKits counts them, once for the whole piece, one beat long.
instr Kit
  giKit init p4
  turnoff
endin

opcode OfKit, i, i
  iWhat xin
  iValue table giKit * 14 + iWhat, giKits
  xout iValue
endop

instr Kick
  iRing = OfKit(4)
  p3 = 0.09 + iRing
  aFreq expseg OfKit(0), 0.006, OfKit(1), 0.04, OfKit(2), 0.1, OfKit(3), 0.3, OfKit(3) * 0.88
  aBody oscili 1, aFreq
  aShape transeg 1, 0.07, 0, 0.9, iRing, -3.5, 0, 0.02, 0, 0
  aClick noise 1, 0
  aClick butterhp aClick, OfKit(6)
  aSnap expseg 1, 0.012, 0.001, 0.5, 0.0001
  aOut = (tanh(aBody * aShape * 2.1) * 0.9 + aClick * aSnap * OfKit(5)) * p4 * 0.58
  gkKick transeg 0, 0.004, 0, p4, 0.05, 0, p4, 0.2, -1, 0, 0.1, 0, 0
  Send aOut, aOut, 0, 0, 0.01
endin

instr Snare
  iRing = OfKit(10)
  p3 = 0.14 + iRing
  aFreq expseg OfKit(7), 0.012, OfKit(8), 0.3, OfKit(9)
  aTone oscili 1, aFreq
  aToneShape expseg 1, 0.13, 0.02, 0.3, 0.0001
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  aNoiseShape transeg 1, 0.03, -2, 0.6, iRing, -4, 0, 0.2, 0, 0
  aLeft butterhp aNoise1 * 0.8 + aNoise2 * 0.35, OfKit(12)
  aRight butterhp aNoise1 * 0.8 - aNoise2 * 0.35, OfKit(12)
  aLeft butterlp aLeft, OfKit(13)
  aRight butterlp aRight, OfKit(13)
  aLeft = tanh(aTone * aToneShape * 1.1 + aLeft * aNoiseShape * OfKit(11)) * p4 * 0.76
  aRight = tanh(aTone * aToneShape * 1.1 + aRight * aNoiseShape * OfKit(11)) * p4 * 0.76
  Send aLeft, aRight, 0, 0, 0.16
endin

instr Clap
  p3 = 0.36
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  aShape linseg 1, 0.009, 0.15, 0.0005, 0.85, 0.009, 0.15, 0.0005, 0.95, 0.02, 0.4, 0.06, 0.16, 0.2, 0, 0.1, 0
  aLeft butterbp aNoise1 * 0.8 + aNoise2 * 0.5, 1500, 1700
  aRight butterbp aNoise1 * 0.8 - aNoise2 * 0.5, 1700, 1900
  Send aLeft * aShape * p4 * 2, aRight * aShape * p4 * 2, 0, 0, 0.16
endin

; Its length says how far the hat is open.
instr Hat
  iRing = p3
  p3 = iRing + 0.02
  aNoise noise 0.8, 0
  aMetal1 vco2 0.5, 5210, 10
  aMetal2 vco2 0.5, 6830, 10
  aMetal3 vco2 0.5, 8410, 10
  aHat butterhp aNoise + aMetal1 * aMetal2 + aMetal3 * 0.4, 7600
  aShape expseg 1, iRing, 0.004, 0.02, 0.0001
  aHat = aHat * aShape * p4 * 0.42
  Send aHat * 0.85, aHat * 0.6, 0.15, 0, 0.03
endin

instr Shaker
  p3 = 0.09
  aNoise noise 1, 0
  aNoise butterbp aNoise, 6200, 3600
  aShape transeg 0, 0.003, 0, 1, 0.08, -4, 0
  aNoise = aNoise * aShape * p4 * 0.9
  Send aNoise * 0.5, aNoise * 0.9, 0.15, 0, 0.05
endin

instr Rim
  p3 = 0.12
  aTone1 oscili 0.6, 1720
  aTone2 oscili 0.5, 960
  aShape expseg 1, 0.035, 0.02, 0.08, 0.0001
  aRim = tanh((aTone1 + aTone2) * aShape * 2) * p4 * 0.8
  Send aRim * 0.7, aRim * 0.9, 0, 0.12, 0.22
endin

instr Tom
  p3 = 0.42
  iFreq = cpspch(p5)
  aFreq expseg iFreq * 2.4, 0.02, iFreq * 1.25, 0.15, iFreq, 0.3, iFreq * 0.94
  aTone oscili 1, aFreq
  aShape transeg 1, 0.4, -4.5, 0, 0.02, 0, 0
  aClick noise 0.3, 0
  aSnap expseg 1, 0.015, 0.001, 0.4, 0.0001
  aTom = tanh(aTone * aShape * 1.7 + aClick * aSnap) * p4 * 0.34
  iSide = limit(0.5 + (8.3 - p5) * 0.5, 0.2, 0.8)
  Send aTom * sqrt(1 - iSide) * 1.2, aTom * sqrt(iSide) * 1.2, 0, 0.05, 0.14
endin

instr Crash
  p3 = 3.2
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kShake1 randi 190, 2300
  kShake2 randi 250, 1700
  aMetal1 vco2 0.6, 3170 + kShake1, 10
  aMetal2 vco2 0.6, 4423 + kShake2, 10
  aRing = aMetal1 * aMetal2
  aShape transeg 1, 0.08, -2, 0.6, 3, -5, 0
  aLeft butterhp aNoise1 + aRing, 3800
  aRight butterhp aNoise2 + aRing, 3800
  Send aLeft * aShape * p4 * 0.3, aRight * aShape * p4 * 0.3, 0.35, 0, 0.12
endin

; Air that climbs towards the beat on which its length ends.
instr Riser
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kCentre expseg 320, p3, 8500
  aLeft butterbp aNoise1, kCentre, kCentre * 0.5
  aRight butterbp aNoise2, kCentre * 1.1, kCentre * 0.5
  aShape transeg 0, p3 - 0.02, 2.5, 1, 0.02, 0, 0
  Send aLeft * aShape * p4 * 0.4, aRight * aShape * p4 * 0.4, 0.3, 0.1, 0.25
endin

; Rain on the window, with the hiss of an old receiver in it.
instr Rain
  aDrops1 dust 1, 34
  aDrops2 dust 1, 34
  aLeft butterbp aDrops1, 3100, 1500
  aRight butterbp aDrops2, 3700, 1800
  aHiss1 noise 0.011, 0
  aHiss2 noise 0.011, 0
  aHiss1 butterhp aHiss1, 1800
  aHiss2 butterhp aHiss2, 1800
  iEnds = min(1.5, p3 * 0.3)
  aShape linseg 0, iEnds, 1, p3 - 2 * iEnds, 1, iEnds, 0
  Send (aLeft * 1.6 + aHiss1) * aShape * p4, (aRight * 1.6 + aHiss2) * aShape * p4, 0.2, 0, 0.5
endin

; A deep stroke that opens a part.
instr Boom
  p3 = 2.4
  aFreq expseg 160, 0.05, 62, 0.5, 41, 2, 36
  aTone oscili 1, aFreq
  aShape transeg 1, 2.3, -4, 0, 0.1, 0, 0
  aNoise noise 1, 0
  aNoise butterlp aNoise, 900
  aAir expseg 1, 0.5, 0.01, 2, 0.0001
  aOut = tanh(aTone * aShape * 1.5 + aNoise * aAir * 0.5) * p4 * 0.5
  Send aOut, aOut, 0, 0, 0.2
endin

; ---- low voices ----

; Driven hard in the middle, so that a phone plays its line too.
instr Bass
  iFreq = cpspch(p5)
  aShape Shape 0.003, 0.25, 0.75, 0.05
  aSub oscili 0.6, iFreq
  aSaw1 vco2 0.5, iFreq * 1.003
  aSaw2 vco2 0.5, iFreq * 0.997, 10
  kOpen transeg 1, 0.22, -3, 0.18, 1, 0, 0.1
  aSaw moogladder2 aSaw1 + aSaw2, 220 + kOpen * (1100 + gkBright * 2600) * (0.5 + p4 * 0.5), 0.2
  aString butterbp tanh((aSaw1 + aSaw2) * 2.5), 680, 620
  kStruck transeg 1, 0.16, -2, 0.55, 1, 0, 0.4
  aOut = (tanh((aSub + aSaw * 1.2) * aShape * 1.2) * 0.28 + aString * kStruck * aShape * 0.28) * p4
  Send aOut, aOut, 0.7, 0, 0
endin

; Two saws that grind against each other over a steady low sine.
instr Growl
  iFreq = cpspch(p5)
  aShape Shape 0.003, 0.3, 0.85, 0.05
  aSub oscili 0.6, iFreq
  aLeft, aRight Saws iFreq, 17, 4
  kWave lfo 0.5, 1 / (gkBeat * 2)
  kCut = 420 + (gkBright * 2600) * (0.6 + kWave * 0.6) * (0.5 + p4 * 0.5)
  aLeft moogladder2 aLeft * 1.5, kCut, 0.2
  aRight moogladder2 aRight * 1.5, kCut * 1.07, 0.2
  aLeft butterhp tanh(aLeft * 2.2), 150
  aRight butterhp tanh(aRight * 2.2), 150
  iLoud = p4 * 0.36
  Send (aSub + aLeft * 1.25) * aShape * iLoud, (aSub + aRight * 1.25) * aShape * iLoud, 0.7, 0, 0.01
endin

; ---- chords ----

instr Pad
  aShape Shape 0.25, 1, 0.9, 0.7
  aL1, aR1 ChordNote p5, 11, 4
  aL2, aR2 ChordNote p6, 11, 4
  aL3, aR3 ChordNote p7, 11, 4
  aL4, aR4 ChordNote p8, 11, 4
  kDrift lfo 0.25, 0.13
  kCut = 380 * 2 ^ (gkBright * 4 + kDrift)
  aLeft moogladder2 aL1 + aL2 + aL3 + aL4, kCut, 0.12
  aRight moogladder2 aR1 + aR2 + aR3 + aR4, kCut * 1.05, 0.12
  aLeft butterhp aLeft, 170
  aRight butterhp aRight, 170
  kWarm = 0.2 + 0.05 * gkBright
  Send aLeft * aShape * p4 * kWarm, aRight * aShape * p4 * kWarm, 0.75, 0, 0.35
endin

; The same chord as if sung on an open vowel, far back in the room.
instr Choir
  aShape Shape 0.12, 1, 0.9, 0.6
  aL1, aR1 ChordNote p5, 14, 3
  aL2, aR2 ChordNote p6, 14, 3
  aL3, aR3 ChordNote p7, 14, 3
  aL4, aR4 ChordNote p8, 14, 3
  aLeft = aL1 + aL2 + aL3 + aL4
  aRight = aR1 + aR2 + aR3 + aR4
  kDrift lfo 0.06, 0.21
  aLow1 butterbp aLeft, 640 * (1 + kDrift), 130
  aLow2 butterbp aRight, 640 * (1 - kDrift), 130
  aMid1 butterbp aLeft, 1120, 160
  aMid2 butterbp aRight, 1120, 160
  aHigh1 butterbp aLeft, 2750, 320
  aHigh2 butterbp aRight, 2750, 320
  aLeft = (aLow1 + aMid1 * 0.8 + aHigh1 * 0.9) * aShape * p4 * 0.2
  aRight = (aLow2 + aMid2 * 0.8 + aHigh2 * 0.9) * aShape * p4 * 0.2
  Send aLeft, aRight, 0.5, 0.05, 0.5
endin

instr Stab
  aShape Shape 0.003, 0.3, 0.55, 0.16
  aL1, aR1 ChordNote p5, 16, 5
  aL2, aR2 ChordNote p6, 16, 5
  aL3, aR3 ChordNote p7, 16, 5
  aL4, aR4 ChordNote p8, 16, 5
  kOpen transeg 1, 0.35, -3, 0.4, 1, 0, 0.4
  kCut = (900 + 7000 * gkBright) * kOpen
  aLeft butterlp aL1 + aL2 + aL3 + aL4, kCut
  aRight butterlp aR1 + aR2 + aR3 + aR4, kCut
  aLeft butterhp aLeft, 210
  aRight butterhp aRight, 210
  Send aLeft * aShape * p4 * 0.26, aRight * aShape * p4 * 0.26, 0.6, 0.06, 0.2
endin

; A warm electric piano.
instr Keys
  iFreq = cpspch(p5)
  aShape Shape 0.002, 2.2, 0.3, 0.22
  kSoft expseg 1, 0.5, 0.4, 2, 0.2
  kTine expseg 1, 0.12, 0.05, 1, 0.001
  aTine oscili kTine * p4 * 0.9, iFreq * 7
  aMod oscili kSoft * (0.5 + p4 * 1.3), iFreq, -1, 0
  aPhase phasor iFreq
  aMain tablei aPhase + (aMod + aTine * 0.35) / 6.283, giSine, 1, 0, 1
  aTwin oscili 0.25, iFreq * 2.002
  aKeys = (aMain + aTwin * kSoft) * aShape * p4 * 0.16
  kSway lfo 0.16, 1 / (gkBeat * 2)
  Send aKeys * (0.8 + kSway), aKeys * (0.8 - kSway), 0.25, 0.1, 0.26
endin

; The overtones of a struck string: each a little sharp, each gone sooner than the one below.
opcode Overtones, a, iiio
  iFreq, iBright, iCount, iIndex xin
  iNumber = iIndex + 1
  iRing = 2.6 * sqrt(261 / iFreq) / (1 + 0.45 * iIndex)
  kShape expseg 1, iRing * 0.15, 0.5, iRing, 0.05, iRing * 2, 0.0005
  aTone oscili kShape * iBright ^ iIndex, iFreq * iNumber * sqrt(1 + 0.0004 * iNumber * iNumber)
  if iIndex < iCount - 1 && iFreq * iNumber < 9000 then
    aMore Overtones iFreq, iBright, iCount, iIndex + 1
    aTone = aTone + aMore
  endif
  xout aTone
endop

instr Piano
  iFreq = cpspch(p5)
  aShape Shape 0.001, 4, 0.8, 0.16
  iBright = 0.45 + 0.33 * p4
  aLeft Overtones iFreq * 1.0006, iBright, 9
  aRight Overtones iFreq * 0.9994, iBright, 9
  aKnock noise 1, 0
  aKnock butterbp aKnock, 900 + iFreq, 900
  aKnockShape expseg 1, 0.03, 0.01, 1, 0.0001
  iSide = limit(0.5 + (p5 - 9) * 0.16, 0.2, 0.8)
  aLeft = (aLeft + aKnock * aKnockShape * 0.5) * aShape * p4 * 0.16 * sqrt(1 - iSide)
  aRight = (aRight + aKnock * aKnockShape * 0.5) * aShape * p4 * 0.16 * sqrt(iSide)
  Send aLeft * 1.4, aRight * 1.4, 0.2, 0.06, 0.24
endin

; ---- high voices ----

instr Pluck
  iFreq = cpspch(p5)
  aShape Shape 0.0015, 0.3, 0.12, 0.12
  aSaw1, aSaw2 Saws iFreq, 8, 2
  aPulse vco2 0.35, iFreq * 0.5, 2, 0.3
  kOpen transeg 1, 0.16, -3.5, 0.1, 1, 0, 0.05
  kCut = 300 + kOpen * (1300 + gkBright * 9500) * (0.4 + p4 * 0.6)
  aLeft moogladder2 aSaw1 + aPulse, kCut, 0.25
  aRight moogladder2 aSaw2 + aPulse, kCut, 0.25
  aLeft butterhp aLeft, 200
  aRight butterhp aRight, 200
  iSide = 0.5 + 0.38 * sin(p5 * 37)
  Send aLeft * aShape * p4 * 0.8 * sqrt(1 - iSide), aRight * aShape * p4 * 0.8 * sqrt(iSide), 0.4, 0.3, 0.2
endin

; Struck glass.
instr Bell
  iFreq = cpspch(p5)
  iLength = p3
  p3 = iLength + 1.3
  kGlass expseg 1, 0.4, 0.25, 2, 0.05
  aMod1 oscili kGlass * 1.5 * p4, iFreq * 3.503
  aMod2 oscili kGlass * 0.5, iFreq * 1.002
  aPhase phasor iFreq
  aMain tablei aPhase + (aMod1 + aMod2) / 6.283, giSine, 1, 0, 1
  aHigh oscili 0.22, iFreq * 2.756
  aHighShape expseg 1, 0.25, 0.01, 3, 0.0001
  aShape transeg 0, 0.001, 0, 1, iLength + 1.25, -6, 0, 0.05, 0, 0
  aBell = (aMain + aHigh * aHighShape) * aShape * p4 * 0.34
  iSide = 0.5 + 0.32 * sin(p5 * 53)
  Send aBell * sqrt(1 - iSide), aBell * sqrt(iSide), 0.2, 0.3, 0.35
endin

; The singing voice of quiet parts: one clear tone with a breath of vibrato.
instr Solo
  iFreq = cpspch(p5)
  aShape Shape 0.004, 0.5, 0.75, 0.14
  kDepth linseg 0, 0.22, 0, 0.35, 0.0045, 1, 0.0045
  kVibrato lfo kDepth, 5.2
  kFreq = iFreq * (1 + kVibrato)
  aSquare vco2 0.5, kFreq, 10
  aSaw1, aSaw2 Saws kFreq, 5, 2
  kOpen transeg 1, 0.4, -2, 0.55, 1, 0, 0.5
  kCut = iFreq + (1300 + 4200 * gkBright) * kOpen * (0.4 + p4 * 0.6)
  aLeft moogladder2 aSquare + aSaw1 * 0.6, kCut, 0.08
  aRight moogladder2 aSquare + aSaw2 * 0.6, kCut, 0.08
  Send aLeft * aShape * p4 * 0.42, aRight * aShape * p4 * 0.42, 0.15, 0.22, 0.26
endin

; Sings one open syllable: the vowel opens from u to a while the pitch slides up into its note.
instr Voice
  iFreq = cpspch(p5)
  aShape Shape 0.005, 0.5, 0.7, 0.13
  kDepth linseg 0, 0.2, 0, 0.3, 0.008, 1, 0.008
  kVibrato lfo kDepth, 5.4
  kSlide expseg 0.95, 0.045, 1, 1, 1
  kOpen linseg 0, 0.09, 1, 0.5, 0.8, 1, 0.8
  aLeft, aRight Saws iFreq * kSlide * (1 + kVibrato), 9, 3
  aBreath noise 0.06, 0
  aLeft = aLeft + aBreath
  aRight = aRight + aBreath
  aLow1 butterbp aLeft, 340 + kOpen * 440, 130
  aLow2 butterbp aRight, 340 + kOpen * 440, 130
  aMid1 butterbp aLeft, 720 + kOpen * 480, 150
  aMid2 butterbp aRight, 720 + kOpen * 480, 150
  aHigh1 butterbp aLeft, 2600 + kOpen * 250, 300
  aHigh2 butterbp aRight, 2600 + kOpen * 250, 300
  aBody1 butterlp aLeft, iFreq * 1.5
  aBody2 butterlp aRight, iFreq * 1.5
  aLeft = (aLow1 + aMid1 * 0.8 + aHigh1 * 0.8 + aBody1 * 0.3) * aShape * p4 * 0.5
  aRight = (aLow2 + aMid2 * 0.8 + aHigh2 * 0.8 + aBody2 * 0.3) * aShape * p4 * 0.5
  Send aLeft, aRight, 0.25, 0.3, 0.35
endin

; Seven saws, an octave below them a soft pulse. Each note steps back once it is heard, and leaves room at its lowest tone.
instr Lead
  iFreq = cpspch(p5)
  aShape Shape 0.003, 0.35, 0.64, 0.12
  kDepth linseg 0, 0.25, 0, 0.3, 0.004, 1, 0.004
  kVibrato lfo kDepth, 5.6
  kFreq = iFreq * (1 + kVibrato)
  aLeft, aRight Saws kFreq, 19, 7
  aCentre vco2 0.25, kFreq, 10
  aLow vco2 0.25, kFreq * 0.5, 12
  kOpen transeg 1, 0.25, -2, 0.7, 1, 0, 0.65
  kCut = (2600 + 9000 * gkBright) * kOpen
  aLeft butterlp aLeft + aCentre + aLow, kCut
  aRight butterlp aRight + aCentre + aLow, kCut
  aLeft butterhp aLeft, 240
  aRight butterhp aRight, 240
  aLeft pareq aLeft, iFreq, 0.7, 0.8
  aRight pareq aRight, iFreq, 0.7, 0.8
  Send aLeft * aShape * p4 * 0.33, aRight * aShape * p4 * 0.33, 0.22, 0.2, 0.22
endin

; ---- the desk ----

; Runs for the whole piece and ends it, whatever still rings: a loop would stumble over silence behind its last beat.
; Echo, room, then everything together, held below the ceiling.
; p4 is the volume, p5 how many seconds the end takes to fade. p6 can lower the ceiling, in decibels: hiss that is cut off there
; shoots over it once the song is packed, and a decoded peak must stay below -1 dB.
instr Master
  event_i "e", 0, p3
  aBackLeft init 0
  aBackRight init 0
  aBuffer delayr 3
  aEchoLeft deltapi gkBeat * 0.75
  delayw gaEchoLeft + aBackRight * 0.42
  aBuffer delayr 3
  aEchoRight deltapi gkBeat * 0.75
  delayw gaEchoRight * 0.6 + aBackLeft * 0.42
  aBackLeft butterlp aEchoLeft, 4200
  aBackRight butterlp aEchoRight, 4200
  aBackLeft butterhp aBackLeft, 320
  aBackRight butterhp aBackRight, 320

  aInLeft butterhp gaRoomLeft + aBackLeft * 0.2, 190
  aInRight butterhp gaRoomRight + aBackRight * 0.2, 190
  aRoomLeft, aRoomRight reverbsc aInLeft, aInRight, 0.84, 7800
  aRoomDuck interp 1 - 0.35 * gkKick

  aLeft = gaLeft + aBackLeft + aRoomLeft * aRoomDuck
  aRight = gaRight + aBackRight + aRoomRight * aRoomDuck
  aLeft butterhp aLeft, 26
  aRight butterhp aRight, 26
  aAirLeft butterhp aLeft, 5500
  aAirRight butterhp aRight, 5500
  aLeft = aLeft + aAirLeft * 0.2
  aRight = aRight + aAirRight * 0.2

  aWide butterhp (aLeft - aRight) * 0.2, 400
  aLeft = aLeft + aWide
  aRight = aRight - aWide

  aLoud follow2 (abs(aLeft) + abs(aRight)) * 0.5, 0.012, 0.18
  kOver = max(0, dbamp(downsamp(aLoud) + 0.00001) + 13)
  aGlue interp ampdb(-0.3 * kOver - gkSwell * (1 - gkBright))
  aFade linseg 1, p3 - p5 - 0.002, 1, p5, 0, 0.002, 0
  aLeft = aLeft * aGlue * aFade * p4
  aRight = aRight * aGlue * aFade * p4
  iCeiling = 0.75 * ampdb(-p6)
  outs clip(aLeft, 0, iCeiling, 0.7), clip(aRight, 0, iCeiling, 0.7)

  clear gaLeft, gaRight, gaEchoLeft, gaEchoRight, gaRoomLeft, gaRoomRight
endin
