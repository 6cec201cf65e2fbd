#pragma once

#include "menus/AQuickSelectMenu.h"

#include <string>

namespace QuorBrindlex {

/// What a row of the list says of its song.
struct SongMenuQuickSelectInfoContainer {
    std::string SongNameString;
    int Index = 0;
    bool CanShowName = false, CanBeQuickSelect = false;
    bool IsFirst = false, IsLast = false, IsSelected = false;
};

/// A row whose station is red while the line doesn't lead there.
class SongMenuQuickSelectButtonController : public QuickSelectRow {
public:
    explicit SongMenuQuickSelectButtonController(const Ref<SceneObject>& object)
        : QuickSelectRow(object), InnerCircleImage(object->FindByPath("InnerCircleImage")->Get<engine::Image>()) {}
    void SetUp(const SongMenuQuickSelectInfoContainer& info);

    Ref<engine::Image> InnerCircleImage;
};

class SongMenuQuickSelectButtonList : public AGenericUIButtonList<SongMenuQuickSelectButtonController> {
    DATA(SongMenuQuickSelectButtonList)
};

/// The songs of the pack.
class SongMenuQuickSelectMenu : public AQuickSelectMenu<SongMenuQuickSelectInfoContainer, SongMenuQuickSelectButtonController> {
    DATA(SongMenuQuickSelectMenu, ButtonList_)
};

} // namespace QuorBrindlex
