#pragma once

#include <string>
#include <vector>

namespace engine {

class SceneObject;

/// What is on the screen now, on a phone in a player's hands: 16 cm wide at 20:9. Longer screens are as high, shorter ones as wide.
/// It looks at what each object says of itself, so nothing needs to be drawn.
struct HandheldCheck {
    struct Part {
        float Millimetres = 0; // of its letters, or of a button's shorter side; 0 where there is none
        std::string What;
    };
    Part SmallestText, SmallestButton;
    /// Too small, outside of the screen, cut off, covered, too near to a round corner, or a picture that should fill the screen: a line for
    /// each.
    std::vector<std::string> Faults;

    static HandheldCheck Now();
    /// Where parts are shown together that never meet, none covers another.
    static HandheldCheck PartByPart();
    static HandheldCheck Of(const SceneObject& branch);
};

} // namespace engine
