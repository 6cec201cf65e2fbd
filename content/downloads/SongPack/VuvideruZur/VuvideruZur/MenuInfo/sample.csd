; The preview of Vuvideru Zur: its refrain, with everything that knocked.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  26  "../SongInfo/audio.ogg"  36.6  0.3  3
e
</CsScore>
</CsoundSynthesizer>
