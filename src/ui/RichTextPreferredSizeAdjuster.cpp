#include "engine/scene/ComponentClass.h"
#include "engine/ui/Fitters.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Keeps its object as large as the label on it would like to be.
class RichTextPreferredSizeAdjuster : public engine::ContentFitter {
    void Created() override { SetFit(MatchWidth_ ? Fit::Preferred : Fit::Off, MatchHeight_ ? Fit::Preferred : Fit::Off); }

    bool MatchWidth_ = true, MatchHeight_ = true;
    DATA(RichTextPreferredSizeAdjuster, MatchWidth_, MatchHeight_)
};
COMPONENT(RichTextPreferredSizeAdjuster)

} // namespace QuorBrindlex
