#pragma once

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// What the final checkpoint tells of a chart in words and numbers.
class FinalCheckPointInfoManager : public Component {
public:
    void SetUp(const ChartMenuInformation& chartMenu);

private:
    Ref<engine::Label> ScoreText_, DurationText_, CharterText_;
    DATA(FinalCheckPointInfoManager, ScoreText_, DurationText_, CharterText_)
};

} // namespace QuorBrindlex
