; What hit sounds and the interface's sounds are layered from. All times are in seconds; each layer begins at once
; and dies away over its length. Side is 0 for left, 1 for right. Write all columns.

sr = 48000
ksmps = 8
nchnls = 2
0dbfs = 1
seed 77

gaLeft init 0
gaRight init 0

opcode Place, 0, aii
  aSound, iLoud, iSide xin
  gaLeft = gaLeft + aSound * iLoud * sqrt(1 - iSide) * 1.4142
  gaRight = gaRight + aSound * iLoud * sqrt(iSide) * 1.4142
endop

opcode Fall, a, i
  iAttack xin
  aShape transeg 0, iAttack, 0, 1, p3 - iAttack - 0.002, -6.5, 0, 0.002, 0, 0
  xout aShape
endop

; loudness, frequency at the start and at the end, attack, side
instr Tone
  aFreq expseg p5, p3 * 0.3, p6, p3, p6
  aTone oscili 1, aFreq, -1, 0.02
  aShape Fall p7
  Place aTone * aShape, p4, p8
endin

; loudness, centre at the start and at the end, width as a part of the centre, attack, side
instr Air
  aNoise noise 1, 0
  kCentre expseg p5, p3, p6
  aNoise butterbp aNoise, kCentre, kCentre * p7
  aShape Fall p8
  Place aNoise * aShape, p4 * 2.5 / sqrt(p7), p9
endin

; loudness, frequency, hardness of the stroke, side
instr Glass
  aShape Fall 0.0005
  kHard expseg 1, p3 * 0.25, 0.2, p3, 0.02
  aMod oscili kHard * p6 * p5 * 2.76, p5 * 2.76
  aTone oscili 1, p5 + aMod
  aHigh oscili 0.25 * p6, p5 * 5.4
  Place aTone * aShape + aHigh * aShape * aShape * aShape, p4, p7
endin

; A swelling sound of air: loudness, centre at the start, in the middle and at the end, side at the start and at the end
instr Sweep
  aNoise noise 1, 0
  kCentre expseg p5, p3 * 0.5, p6, p3 * 0.5, p7
  aNoise butterbp aNoise, kCentre, kCentre * 0.45
  aShape transeg 0, p3 * 0.4, 1.5, 1, p3 * 0.6, -3, 0
  kSide linseg p8, p3, p9
  aSide interp kSide
  gaLeft = gaLeft + aNoise * aShape * p4 * 1.6 * sqrt(1 - aSide)
  gaRight = gaRight + aNoise * aShape * p4 * 1.6 * sqrt(aSide)
endin

; Runs as long as the file: volume, amount of room
instr Output
  aRoomLeft = 0
  aRoomRight = 0
  if p5 > 0 then
    aInLeft butterhp gaLeft, 300
    aInRight butterhp gaRight, 300
    aRoomLeft, aRoomRight reverbsc aInLeft, aInRight, 0.78, 8500
  endif
  aFade linseg 1, p3 - 0.03, 1, 0.028, 0, 0.002, 0
  outs clip((gaLeft + aRoomLeft * p5) * p4 * aFade, 0, 0.86, 0.8), clip((gaRight + aRoomRight * p5) * p4 * aFade, 0, 0.86, 0.8)
  clear gaLeft, gaRight
endin
