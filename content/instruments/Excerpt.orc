; Plays a part of a finished song: file, second to begin at, seconds to fade in and out, by how many decibels louder. Half a decibel
; softer than that, because what is packed twice peaks higher.

sr = 48000
ksmps = 16
nchnls = 2
0dbfs = 1

instr Excerpt
  aLeft, aRight diskin2 p4, 1, p5
  iLoud = 0.94 * ampdb(p8)
  aFade linseg 0, p6, iLoud, p3 - p6 - p7 - 0.01, iLoud, p7, 0, 0.01, 0
  outs aLeft * aFade, aRight * aFade
endin
