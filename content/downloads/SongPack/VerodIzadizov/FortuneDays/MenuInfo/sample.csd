; The preview of Fortune Days: its refrain, called and answered.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  27  "../SongInfo/audio.ogg"  36.4  0.3  3
e
</CsScore>
</CsoundSynthesizer>
