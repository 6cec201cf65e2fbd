#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Names a trail for the author. It lies on the editor's canvas and follows the trail on the screen.
class StageTestTrialIndex : public Component {
public:
    int Order() const override { return 600; } // after all that moves trails

private:
    void Created() override;
    void Update() override;
    NotePosition Position = NotePosition::LeftBottom;
    Ref<engine::Label> TrailIndexText_;
    Ref<engine::Image> Sign_;
    DATA(StageTestTrialIndex, Position, TrailIndexText_, Sign_)
};

} // namespace QuorBrindlex
