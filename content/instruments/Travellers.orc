; The band of the journey along the wire: what four people can carry, and a winter leaves in tune. It needs Band.orc.

; A frame drum, struck with the hand. Low pitches are its middle, high ones its edge.
instr Skin
  p3 = 0.5
  iFreq = cpspch(p5)
  aFreq expseg iFreq * 1.9, 0.015, iFreq * 1.15, 0.1, iFreq, 0.4, iFreq * 0.93
  aTone oscili 1, aFreq
  aSecond oscili 0.45, aFreq * 1.59
  aShape transeg 1, 0.45, -5, 0, 0.05, 0, 0
  aHand noise 1, 0
  aHand butterbp aHand, 700 + iFreq * 4, 900
  aSlap expseg 1, 0.02, 0.03, 0.5, 0.0001
  aSkin = tanh((aTone + aSecond) * aShape * 1.5 + aHand * aSlap * 1.6) * p4 * 0.42
  iSide = limit(0.5 + (p5 - 7.5) * 0.2, 0.3, 0.7)
  Send aSkin * sqrt(1 - iSide) * 1.3, aSkin * sqrt(iSide) * 1.3, 0, 0.02, 0.2
endin

; The small bells of a harness: no two strokes are alike.
instr Harness
  p3 = 0.2
  iShake random 0.97, 1.03
  aBell1 oscili 0.5, 3920 * iShake
  aBell2 oscili 0.45, 5310 / iShake
  aBell3 oscili 0.35, 7150 * iShake
  aAir noise 0.5, 0
  aAir butterhp aAir, 6500
  aShape expseg 1, 0.05, 0.25, 0.14, 0.002, 0.1, 0.0001
  aBells = (aBell1 + aBell2 + aBell3 + aAir) * aShape * p4 * 0.4
  Send aBells * 0.6, aBells * 0.9, 0.1, 0.03, 0.2
endin

; A double bass, plucked: finger, string and wood.
instr Gut
  iFreq = cpspch(p5)
  aShape Shape 0.002, 0.5, 0.45, 0.07
  aBody oscili 0.7, iFreq
  aString vco2 0.7, iFreq
  kFinger expseg 1, 0.08, 0.45, 0.5, 0.12, 2, 0.05
  aString butterlp aString, 260 + 2100 * kFinger * (0.4 + p4 * 0.6)
  aFinger noise 1, 0
  aFinger butterbp aFinger, 1100, 900
  aSnap expseg 1, 0.012, 0.01, 1, 0.0001
  aOut = tanh((aBody + aString * 1.6) * aShape * 1.6 + aFinger * aSnap * 0.35) * p4 * 0.3
  Send aOut, aOut, 0.5, 0, 0.02
endin

; Fiddles that stroke a chord together.
instr Bow
  aShape Shape 0.006, 0.25, 0.75, 0.13
  aL1, aR1 ChordNote p5, 9, 3
  aL2, aR2 ChordNote p6, 9, 3
  aL3, aR3 ChordNote p7, 9, 3
  aL4, aR4 ChordNote p8, 9, 3
  aLeft = aL1 + aL2 + aL3 + aL4
  aRight = aR1 + aR2 + aR3 + aR4
  aBody1 butterbp aLeft, 470, 260
  aBody2 butterbp aRight, 520, 280
  aBridge1 butterbp aLeft, 2500, 1900
  aBridge2 butterbp aRight, 2700, 1900
  aLeft = aBody1 + aBridge1 * 0.8
  aRight = aBody2 + aBridge2 * 0.8
  Send aLeft * aShape * p4 * 0.26, aRight * aShape * p4 * 0.26, 0.45, 0.04, 0.28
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
