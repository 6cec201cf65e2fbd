#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <stop_token>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// Whole pages of a story's text over the picture. A full page is turned before the next line.
class GenericUIStoryBoardFullScreenTextDisplayer : public Component {
public:
    /// Lines that still stand there fade out.
    Task<> DisplayAsync(float durationInSecond, std::stop_token stop = {});
    Task<> HideAsync(float durationInSecond, std::stop_token stop = {});
    /// Ends when the whole line can be read: when it has appeared, or at a tap, if that may hurry it.
    Task<> DisplayTextAsync(std::string textString, bool allowSkip);
    static Task<> GetWaitForClickTask(std::stop_token stop = {});
    Task<> ResetPage(float durationInSecond, bool playSFX, std::stop_token stop = {});

private:
    Task<> HideAllTextsAsync(float durationInSecond, std::stop_token stop = {});
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    std::vector<Ref<engine::Label>> Texts_;
    DATA(GenericUIStoryBoardFullScreenTextDisplayer, SelfCanvasGroup_, Texts_)
    std::size_t DisplayingTextIndex_ = 0;
};

} // namespace QuorBrindlex
