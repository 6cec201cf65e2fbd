#include "menus/selection/SongMenuQuickSelectMenu.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(SongMenuQuickSelectButtonList)
COMPONENT(SongMenuQuickSelectMenu)

void SongMenuQuickSelectButtonController::SetUp(const SongMenuQuickSelectInfoContainer& info) {
    SetUpDisplay(info.CanShowName ? info.SongNameString : "???", info.IsFirst, info.IsLast, info.IsSelected);
    InnerCircleImage->Color = info.CanBeQuickSelect ? engine::Color{0, 0, 0, 1} : engine::Color{1, 0, 0, 1};
}

} // namespace QuorBrindlex
