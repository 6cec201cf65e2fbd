#pragma once

#include "foundation/NoteTypes.h"

#include <glm/vec2.hpp>

namespace QuorBrindlex {

/// One moment of the song at which a finger came to the trails, moved there or left. Notes are judged from these, never from frames. Each
/// frame ends with a moment of its own, at which fingers only rest.
struct TrailTouch {
    int SongPosInMillieSecond = 0;
    // A bit for each trail:
    unsigned Before = 0, After = 0; // touched by any finger until then, and from then on
    unsigned Pressed = 0;           // where a finger came down
    unsigned Stroked = 0;           // where one moves fast enough for a swipe:
    glm::vec2 Velocity{0};          // in pixels a second
    int Stroke = 0;                 // the same number all through one stroke

    bool WasOn(NotePosition trail) const { return Before >> unsigned(trail) & 1; }
    bool IsOn(NotePosition trail) const { return After >> unsigned(trail) & 1; }
    bool Presses(NotePosition trail) const { return Pressed >> unsigned(trail) & 1; }
    bool Strokes(NotePosition trail) const { return Stroked >> unsigned(trail) & 1; }
};

} // namespace QuorBrindlex
