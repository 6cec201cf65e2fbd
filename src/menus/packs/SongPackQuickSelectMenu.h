/*
 * Fits the shared quick select menu to song packs. An info container describes one row, the row
 * controller hands its values to SetUpDisplay, and the list and the menu are the shared templates
 * filled in with these types.
 */
#pragma once

#include "menus/AQuickSelectMenu.h"

#include <string>

namespace QuorBrindlex {

/// What a row of the list says of its pack.
struct SongPackQuickSelectInfoContainer {
    std::string SongPackName;
    int SongPackIndex = 0;
    bool IsFirst = false, IsLast = false, IsSelected = false;
};

class SongPackQuickSelectButtonController : public QuickSelectRow {
public:
    explicit SongPackQuickSelectButtonController(const Ref<SceneObject>& object) : QuickSelectRow(object) {}
    // The index isn't passed on, because a row displays just the name, its place at either end and
    // the selection.
    void SetUp(const SongPackQuickSelectInfoContainer& info) {
        SetUpDisplay(info.SongPackName, info.IsFirst, info.IsLast, info.IsSelected);
    }
};

class SongPackQuickSelectButtonList : public AGenericUIButtonList<SongPackQuickSelectButtonController> {
    DATA(SongPackQuickSelectButtonList)
};

/// All song packs.
class SongPackQuickSelectMenu : public AQuickSelectMenu<SongPackQuickSelectInfoContainer, SongPackQuickSelectButtonController> {
    DATA(SongPackQuickSelectMenu, ButtonList_)
};

} // namespace QuorBrindlex
