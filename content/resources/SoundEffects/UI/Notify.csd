; Something has arrived: the letter R in the code of telegraphs.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.7
</CsOptions>
<CsInstruments>
#include "../../../instruments/Signals.orc"
</CsInstruments>
<CsScore>
i "Output"      0    1.3   0.67   0.34
i "Glass"       0   0.14    .26   1661     .4     .5
i "Glass"     0.1    0.5    .32   1661     .4    .45
i "Glass"     0.4    0.6    .26   2217    .35    .55
e
</CsScore>
</CsoundSynthesizer>
