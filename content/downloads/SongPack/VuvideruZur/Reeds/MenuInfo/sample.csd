; The preview of Reeds: a match is struck, and the fog opens.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  28  "../SongInfo/audio.ogg"  42.6  0.3  3
e
</CsScore>
</CsoundSynthesizer>
