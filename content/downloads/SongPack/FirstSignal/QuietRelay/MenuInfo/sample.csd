; The preview of Quiet Relay: its refrain and the answer after it.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  25.7  "../SongInfo/audio.ogg"  42.857  0.3  3
e
</CsScore>
</CsoundSynthesizer>
