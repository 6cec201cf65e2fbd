; The title theme on a night without drums. Plays in a loop.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.5
</CsOptions>
<CsInstruments>
#include "../../instruments/Band.orc"
</CsInstruments>
<CsScore>
#include "Title.sco"
e
</CsScore>
</CsoundSynthesizer>
