#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/base/Color.h"
#include "engine/content/TextFile.h"
#include "foundation/Singletons.h"

#include <memory>
#include <string>
#include <variant>
#include <vector>

namespace QuorBrindlex {

/// What the root of every story's template has, once.
class IUIStoaryBoard {
public:
    virtual ~IUIStoaryBoard() = default;
    /// Ends when the story has, and its object may go.
    virtual Task<> PlayStoryAsync() = 0;
};

struct UIStoryBoardTextHistoryComponent {
    std::string SpeakerName, ContentString; // no speaker: ""
};
struct UIStoryBoardHorizontalLineComponent {
    float Height;
    engine::Color LineColor{1, 1, 1, 0.3f};
};
using UIStoryBoardHistoryComponent = std::variant<UIStoryBoardTextHistoryComponent, UIStoryBoardHorizontalLineComponent>;

/// The common part of all stories: their texts, what was said so far, and whether the words are hidden to look at the picture.
class AGenericUIStoryBoard : public Component, public IUIStoaryBoard {
public:
    static constexpr float HideUiForViewAnimationDurationInSecond = 0.1f;
    virtual Task<> HideUIForView() = 0;
    virtual Task<> ShowUIForView() = 0;
    bool IsShowingUI() const { return IsShowingUI_; }

    void AddToTextHistory(std::string contentString) { AddToTextHistory("", std::move(contentString)); }
    void AddToTextHistory(std::string speakerName, std::string contentString) {
        StoryHistory_.push_back(UIStoryBoardTextHistoryComponent{std::move(speakerName), std::move(contentString)});
    }
    void AddLineHistory(float height) { StoryHistory_.push_back(UIStoryBoardHorizontalLineComponent{height}); }
    void AddLineHistory(float height, const engine::Color& lineColor) {
        StoryHistory_.push_back(UIStoryBoardHorizontalLineComponent{height, lineColor});
    }
    void ClearHistory() { StoryHistory_.clear(); }
    const std::vector<UIStoryBoardHistoryComponent>& GetHistory() const { return StoryHistory_; }

protected:
    Task<> LoadTableAsync();

    LocalizationLookupTable Table_;
    bool IsShowingUI_ = true;
    DATA(AGenericUIStoryBoard, LocalizationTableTextAsset_)

private:
    std::shared_ptr<engine::TextFile> LocalizationTableTextAsset_;
    std::vector<UIStoryBoardHistoryComponent> StoryHistory_;
};

} // namespace QuorBrindlex
