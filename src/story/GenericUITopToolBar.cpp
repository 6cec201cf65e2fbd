/*
 * Connects the bar over a story with that story's board: its buttons open the history, ask about
 * skipping, and hide or bring back the words. SetUp must run before the buttons do this, and gives
 * them the board and the action for skipping. The history display builds its list anew from
 * GetHistory at each opening, with rows from three pools, one for each kind of row. In those pools
 * an active row is one in use, so switching rows on and off has to keep step with taking and
 * returning them.
 */
#include "story/GenericUITopToolBar.h"

#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WantedSize.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(GenericUITopToolBar)
COMPONENT(StoryBoardHistoryDisplay)

// --- GenericUITopToolBar -------------------------------------------------------------------------------------------------------------

void GenericUITopToolBar::SetUp(Ref<AGenericUIStoryBoard> storyBoard, std::function<void()> skipButtonFunctionality) {
    const auto bind = [this](const Ref<engine::Button>& button, auto action) { button->SetClick(this, std::move(action)); };
    // The handlers can't await, so they start the tasks and return. They hold the board by value,
    // as they outlive this call.
    bind(ViewHistoryButton_, [=, this] { engine::Start(HistoryDisplay_->DisplayAsync(storyBoard, 0.2f)); });
    bind(SkipButton_, [=, this] {
        if (!SkipQuestion_.IsDone()) return; // two fingers ask once
        // The task is kept so that the check above can tell whether the question is still open.
        // The bar stops nothing itself: the action is handed on to the choice menu.
        SkipQuestion_ =
            DoubleChoiceMenu::DisplayAsync(TextManager::GetParsedTextByKey("UIStoryBoard_SkipButton_Text"), skipButtonFunctionality);
    });
    bind(HideUIButton_, [=, this] { engine::Start(HideUIForViewAsync(storyBoard)); });
    bind(ShowUIButton_, [=, this] { engine::Start(ShowUIForViewAsync(storyBoard)); });
    // A board begins with its words showing, so there is nothing to bring back yet.
    ShowUIButton_->Object().SetActive(false);
}

void GenericUITopToolBar::SetAlpha(float alpha) {
    CanvasGroup_->Alpha = ShadowCanvasGroup_->Alpha = alpha;
    // Only an alpha of exactly 0 turns the input off; a bar at 0.01 still takes taps.
    SetInteracterable(alpha != 0);
}

Task<> GenericUITopToolBar::HideUIForViewAsync(Ref<AGenericUIStoryBoard> storyBoard) {
    // A tap when the words are already hidden does nothing.
    if (!storyBoard->IsShowingUI()) co_return;
    co_await storyBoard->HideUIForView(); // this bar too
    // Comes after the fade, so that the words can't be called back while they are still leaving.
    ShowUIButton_->Object().SetActive(true);
}

Task<> GenericUITopToolBar::ShowUIForViewAsync(Ref<AGenericUIStoryBoard> storyBoard) {
    if (storyBoard->IsShowingUI()) co_return;
    // Goes before the fade, the other way round from hiding, so that it can't be tapped again
    // while the words return.
    ShowUIButton_->Object().SetActive(false);
    co_await storyBoard->ShowUIForView();
}

// --- StoryBoardHistoryDisplay --------------------------------------------------------------------------------------------------------

void StoryBoardHistoryDisplay::Created() {
    ExitButton_->OnClick(this, [this] { engine::Start(HideAsync(0.2f)); });
    const auto fill = [this](std::optional<Displayers>& pool, const std::shared_ptr<engine::Template>& madeFrom) {
        // The pool keeps the function that makes rows, so it holds the template by value; pool
        // itself is a reference used only during this call.
        pool.emplace(
            [this, madeFrom] {
                const Ref<SceneObject> made = madeFrom->Instantiate(ContentTransform_.Get());
                // A new row must not count as in use, nor show up empty in the list, before
                // SetUpDisplayer takes it.
                made->SetActive(false);
                return made;
            },
            [](const Ref<SceneObject>& displayer) { return displayer->IsActiveSelf(); }, 10);
    };
    fill(HorizontalLineDisplayerPool_, HorizontalLineDisplayerTemplate_);
    fill(TextDisplayerPool_, TextHistoryDisplayerTemplate_);
    fill(TextWithNameDisplayerPool_, TextWithNameHistoryDisplayerTemplate_);
    Object().SetActive(false);
}

Task<> StoryBoardHistoryDisplay::DisplayAsync(Ref<AGenericUIStoryBoard> storyBoard, float animationDurationInSecond) {
    // The old rows go back first, or each opening would add the whole history again below them.
    AddBackDisplayers();
    for (const auto& component : storyBoard->GetHistory()) SetUpDisplayer(component);
    constexpr float roomBelow = 60; // as much as the list has
    // SetUpDisplayer moves every row it takes to the end, so the last child is the newest entry.
    ContentTransform_->FindAbove<engine::ScrollView>()->Show(ContentTransform_->Children().back().get(),
                                                             roomBelow); // readers look for the last words
    co_await PlayAnimationAsync(true, animationDurationInSecond);
}

Task<> StoryBoardHistoryDisplay::PlayAnimationAsync(bool display, float animationDurationInSecond) {
    co_await Appearance::PlayAsync(&Object(), display, animationDurationInSecond, [this](float shown) { SelfCanvasGroup_->Alpha = shown; });
}

void StoryBoardHistoryDisplay::AddBackDisplayers() {
    // Switched off before the pools take them back, because the pools look at IsActiveSelf.
    for (const auto& displayer : ContentTransform_->Children()) displayer->SetActive(false);
    for (auto* pool : {&HorizontalLineDisplayerPool_, &TextDisplayerPool_, &TextWithNameDisplayerPool_}) (*pool)->AddBackObjects();
}

void StoryBoardHistoryDisplay::SetUpDisplayer(const UIStoryBoardHistoryComponent& historyComponent) {
    const auto take = [this](Displayers& pool) {
        const Ref<SceneObject> displayer = pool.GetAvailableObject();
        displayer->SetActive(true);
        // A reused row still has its old place. Of 12 children, one at 3 goes to 11, so the rows
        // of all three pools end up in the order of the history.
        displayer->SetChildIndex(int(ContentTransform_->Children().size()) - 1);
        return displayer;
    };
    if (const auto* line = std::get_if<UIStoryBoardHorizontalLineComponent>(&historyComponent)) {
        const Ref<SceneObject> displayer = take(*HorizontalLineDisplayerPool_);
        displayer->Find<engine::Image>(engine::Search::InactiveToo)->Color = line->LineColor;
        displayer->Get<engine::LayoutElement>()->SetMin(1, line->Height);
        return;
    }
    // The variant has two kinds, so what isn't a line is a text; with a third kind added, std::get
    // would throw here.
    const auto& text = std::get<UIStoryBoardTextHistoryComponent>(historyComponent);
    const Ref<SceneObject> displayer = take(text.SpeakerName.empty() ? *TextDisplayerPool_ : *TextWithNameDisplayerPool_);
    const auto labels = displayer->FindAll<engine::Label>(engine::Search::InactiveToo); // the words, and above them who said them
    labels.front()->SetText(text.ContentString);
    // In a row with a single label, front and back are the same, so an empty name written here
    // would wipe out the words.
    if (!text.SpeakerName.empty()) labels.back()->SetText(text.SpeakerName);
}

} // namespace QuorBrindlex
