; What the pack menu plays: the quiet middle of Quiet Relay, up to its last refrain.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  51.4  "../QuietRelay/SongInfo/audio.ogg"  68.571  0.3  4  -4
e
</CsScore>
</CsoundSynthesizer>
