; Snow on a screen that has lost its signal. Plays in a loop.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.4
</CsOptions>
<CsInstruments>
sr = 48000
ksmps = 16
nchnls = 2
0dbfs = 1
seed 11

instr Snow
  aLeft noise p4, 0
  aRight noise p4, 0
  aLeft butterlp aLeft, 7000
  aRight butterlp aRight, 7000
  outs aLeft, aRight
endin
</CsInstruments>
<CsScore>
i "Snow"  0  6  0.12
e
</CsScore>
</CsoundSynthesizer>
