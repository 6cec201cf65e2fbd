; What stands in the radio room, where both songs of the first signal are played: loops of tape, static and a telegraph key.
; Included after the band; score lines read as they do there.

opcode OnTape, aa, ik
  iPitch, kTurn xin
  aLeft = 0
  aRight = 0
  if iPitch > 0 then
    aLeft, aRight Saws cpspch(iPitch) * kTurn, 6, 3
  endif
  xout aLeft, aRight
endop

; Four strings on loops of tape: each note starts its loop anew, and the motor is never quite steady.
instr Tape
  aShape Shape 0.012, 0.5, 0.75, 0.3
  kWow lfo 0.0028, 0.8
  kFlutter lfo 0.0013, 7.3
  kTurn = 1 + kWow + kFlutter
  aL1, aR1 OnTape p5, kTurn
  aL2, aR2 OnTape p6, kTurn
  aL3, aR3 OnTape p7, kTurn
  aL4, aR4 OnTape p8, kTurn
  kCut = 900 + 3800 * gkBright
  aLeft butterlp aL1 + aL2 + aL3 + aL4, kCut
  aRight butterlp aR1 + aR2 + aR3 + aR4, kCut
  aLeft butterhp tanh(aLeft * 0.9), 280
  aRight butterhp tanh(aRight * 0.9), 280
  Send aLeft * aShape * p4 * 0.26, aRight * aShape * p4 * 0.26, 0.6, 0.03, 0.3
endin

; The snare of this room: a station breaks off, and for a moment only noise is left.
instr Static
  p3 = 0.3
  aNoise1 noise 1, 0
  aNoise2 noise 1, 0
  kBand expseg 2600, 0.05, 1500, 0.25, 1100
  aLeft butterbp aNoise1 * 0.85 + aNoise2 * 0.4, kBand, 1900
  aRight butterbp aNoise1 * 0.85 - aNoise2 * 0.4, kBand, 1900
  aShape transeg 1, 0.025, -2, 0.62, 0.12, -1.5, 0.2, 0.015, 0, 0, 0.14, 0, 0
  aFreq expseg 420, 0.015, 205, 0.3, 170
  aSkin oscili 1, aFreq
  aStruck expseg 1, 0.1, 0.02, 0.3, 0.0001
  aLeft butterlp aLeft, 3600
  aRight butterlp aRight, 3600
  aLeft = tanh(aSkin * aStruck * 1.1 + aLeft * aShape * 2.4) * p4
  aRight = tanh(aSkin * aStruck * 1.1 + aRight * aShape * 2.4) * p4
  Send aLeft, aRight, 0, 0, 0.14
endin

; A telegraph key that goes down and comes up again: the clock of this room.
instr Key
  iUp = 0.045
  p3 = 0.09
  aDown expseg 1, 0.012, 0.01, 0.1, 0.0001
  aBack linseg 0, iUp, 0, 0.0005, 0.45, 0.012, 0, 0.05, 0
  aNoise noise 1, 0
  aClick butterbp aNoise, 2900, 1300
  aPlate oscili 0.5, 3340
  aOut = (aClick * 2 + aPlate) * (aDown + aBack) * p4 * 0.85
  Send aOut * 0.55, aOut * 0.85, 0.1, 0.04, 0.12
endin
