#pragma once

#include "engine/object/Component.h"

namespace QuorBrindlex {

/// Runs the chart's stage actions with the song.
class StageActionActivator : public engine::Component {
public:
    int Order() const override { return -30; }

private:
    void Update() override;
    DATA(StageActionActivator)
};

} // namespace QuorBrindlex
