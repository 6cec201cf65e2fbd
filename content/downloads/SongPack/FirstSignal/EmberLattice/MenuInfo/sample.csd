; The preview of Ember Lattice: the refrain, thread upon thread.
<CsoundSynthesizer>
<CsOptions>
-d -m0 --ogg --vbr-quality=0.45
</CsOptions>
<CsInstruments>
#include "../../../../../instruments/Excerpt.orc"
</CsInstruments>
<CsScore>
i "Excerpt"  0  22.9  "../SongInfo/audio.ogg"  45.714  0.3  3
e
</CsScore>
</CsoundSynthesizer>
