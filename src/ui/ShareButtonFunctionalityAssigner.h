#pragma once

#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Makes its button share a picture of the screen, as the player sees it.
class ShareButtonFunctionalityAssigner : public Component {
public:
    /// What the button does, for screens that share by themselves.
    static Task<> ShareScreenAsync();

private:
    void Created() override;
    DATA(ShareButtonFunctionalityAssigner)
};

} // namespace QuorBrindlex
