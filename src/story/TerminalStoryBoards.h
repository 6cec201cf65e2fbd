#pragma once

#include "engine/ui/Image.h"
#include "story/AGenericUIStoryBoard.h"
#include "ui/TerminalScrollDisplay.h"

#include <vector>

namespace QuorBrindlex {

/// A story that the machine tells in its terminals, over the menu. It can't be skipped.
class ATerminalStoryBoard : public AGenericUIStoryBoard {
public:
    Task<> HideUIForView() override { co_return; }
    Task<> ShowUIForView() override { co_return; }

protected:
    using TextType = TerminalScrollDisplay::TerminalTextType;
    Task<> DarkenAsync(float alpha);

    Ref<engine::Image> Overlay_;
    DATA(ATerminalStoryBoard, Overlay_)
};

/// Opens the ending over the song packs: the machine thanks, loses its temper, and takes the player along.
class UiStoryBoardVersion1_0EndingEntryStoryBoard : public ATerminalStoryBoard {
public:
    Task<> PlayStoryAsync() override;

private:
    Task<> ThankAsync(int times, TextType type, bool waitForClick);
    Task<> ReportAsync();
    static Task<> SilenceMusicAsync();
    std::vector<Ref<TerminalScrollDisplay>> TerminalDisplays_; // thanks, progress, and the errors
    DATA(UiStoryBoardVersion1_0EndingEntryStoryBoard, TerminalDisplays_)
    int Thanked_ = 0;
};

/// Two terminals that answer each other.
class UIStoryBoardSoundOfSilenceSkyFirstClickStoryController : public ATerminalStoryBoard {
public:
    Task<> PlayStoryAsync() override;

private:
    std::string RecordKey_;
    Ref<TerminalScrollDisplay> Terminal1Display_, Terminal2Display_;
    DATA(UIStoryBoardSoundOfSilenceSkyFirstClickStoryController, RecordKey_, Terminal1Display_, Terminal2Display_)
};

} // namespace QuorBrindlex
