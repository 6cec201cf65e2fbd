; What three friends can carry up to a roof: a guitar and a tambourine. The songs of that summer add them to the band.

; One steel string, struck a little after the beat; 0 is no string.
opcode String, a, iii
  iPitch, iBright, iLate xin
  aString = 0
  if iPitch > 0 then
    aString Overtones cpspch(iPitch), iBright, 10
    if iLate > 0 then
      aString delay aString, iLate
    endif
  endif
  xout aString
endop

; A chord on the guitar, from the lowest string to the highest: a short one is damped with the hand.
instr Strum
  aShape Shape 0.001, 1.2, 0.7, 0.07
  iBright = 0.7 + 0.18 * p4
  a1 String p5, iBright, 0
  a2 String p6, iBright, 0.006
  a3 String p7, iBright, 0.012
  a4 String p8, iBright, 0.018
  aPick noise 1, 0
  aPick butterbp aPick, 3100, 2600
  aStruck transeg 1, 0.05, -4, 0
  aLeft = a1 + a2 * 0.6 + a3 * 0.9 + a4 * 0.5 + aPick * aStruck * 1.6
  aRight = a1 * 0.7 + a2 + a3 * 0.5 + a4 + aPick * aStruck * 1.6
  aLeft butterhp aLeft, 150
  aRight butterhp aRight, 150
  Send aLeft * aShape * p4 * 0.13, aRight * aShape * p4 * 0.13, 0.2, 0.05, 0.16
endin

; Six pairs of jingles on a wooden ring: they meet twice, the second time softly.
instr Tambourine
  p3 = 0.3
  aNoise noise 1, 0
  aRing1 vco2 0.5, 4870, 10
  aRing2 vco2 0.5, 7130, 10
  aJingle butterhp aNoise * 0.7 + aRing1 * aRing2, 5200
  aShape transeg 1, 0.035, -3, 0.1, 0.002, 0, 0.5, 0.24, -5, 0
  aSkin noise 1, 0
  aSkin butterbp aSkin, 900, 500
  aHit transeg 1, 0.05, -5, 0
  aOut = (aJingle * aShape * 0.5 + aSkin * aHit * 0.5) * p4
  Send aOut * 0.8, aOut, 0.1, 0, 0.1
endin
