/*
 * Runs the button that switches a pack between its base and hidden background. Created sets up
 * what lasts for the component's life; SetUp replaces the two watches that belong to one pack. A
 * click on a locked background shows a hint, and otherwise plays the waiting story or the plain
 * change. Both ways end by setting IsShowingHiddenBackground on the pack, and the icon follows
 * that flag through a watch.
 */
#include "menus/packs/SongPackMenuUnlockHiddenBackgroundButtonController.h"

#include "engine/scene/ComponentClass.h"
#include "engine/ui/Graphic.h"
#include "foundation/ColorExtensions.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "menus/packs/SongPackMenuAnimationController.h"
#include "menus/packs/SongPackUIMenu.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(SongPackMenuUnlockHiddenBackgroundButtonController)

using Controller = SongPackMenuUnlockHiddenBackgroundButtonController;

void Controller::Created() {
    UnlockButton_->OnClick(this, &Controller::ClickAsync);
    engine::Watch(this, [this] { return bool(AllowSwitch_); }, [this](bool isAllowed) { UnlockButton_->SetInteractable(isAllowed); });
    // Reads Pack_ anew each time, so it follows SetUp without being replaced. The order of the
    // checks matters: there may be no pack yet, and an unloaded one isn't asked further.
    engine::Watch(
        this,
        [this] {
            return Pack_ && Pack_->IsLoaded() && Pack_->HiddenBackgroundUnlocked() && Pack_->ShouldPlayUnlockHiddenBackgroundStoryBoard();
        },
        [this](bool storyWaits) { RedDot_->SetActive(storyWaits); });
}

void Controller::SetUp(Pack songPack, Ref<SongPackMenuAnimationController> animationController,
                       Ref<UIStoryBoardUIPlayer> storyBoardPlayer) {
    Pack_ = std::move(songPack);
    AnimationController_ = animationController;
    StoryBoardPlayer_ = storyBoardPlayer;
    ObserveHiddenBackgroundUnlockStream_.Stop(); // the pack before must not light this one's button
    ObserveHiddenBackgroundIsShowingStream_.Stop();
    // Both watches are stopped before this check, so a pack without a hidden background doesn't
    // keep those of the pack before.
    const bool hasHidden = Pack_->HasHiddenBackgroundParallax();
    Object().SetActive(hasHidden);
    if (!hasHidden) return;
    ObserveHiddenBackgroundIsShowingStream_ = engine::Watch(
        this, [pack = Pack_] { return pack->IsShowingHiddenBackground(); },
        [this](bool hidden) {
            ButtonIconImage_->Picture = hidden ? DisplayingHiddenBackgroundIconSprite_ : DisplayingBaseBackgroundIconSprite_;
        });
    // The pack is captured by value, which keeps it alive as long as the watch. Until it is loaded
    // it counts as locked, and the button is red.
    ObserveHiddenBackgroundUnlockStream_ = engine::Watch(
        this, [pack = Pack_] { return pack->IsLoaded() && pack->HiddenBackgroundUnlocked(); },
        [this](bool unlocked) { ApplyButtonEffects(unlocked); });
}

void Controller::ApplyButtonEffects(bool unlocked) {
    constexpr Color red{1, 0, 0, 1};
    const Color color = unlocked ? ColorExtensions::GreenBlue : red;
    // The shadow has the icon's color at half opacity.
    ButtonShadow_->Color = ColorExtensions::ChangeSingleComponent(color, 0.5f, ColorComponent::A);
    IconGradient_->Color1 = color;
    IconGradient_->Color2 = unlocked ? ColorExtensions::DarkGreenBlue : ColorExtensions::DarkRed;
}

Task<> Controller::ClickAsync() {
    // A copy, since SetUp may put another pack into Pack_ while this task waits.
    const Pack pack = Pack_;
    if (!pack->HiddenBackgroundUnlocked()) co_return co_await NoticeMenu::DisplayAsync(pack->UnlockHiddenBackgroundHint());

    const auto held = ComponentAnimationExtensions::HoldUIInteraterable();
    const bool showsHidden = pack->IsShowingHiddenBackground();
    // Its pictures lie among the pack's songs.
    if (!showsHidden && pack->ShouldPlayUnlockHiddenBackgroundStoryBoard() && co_await SongPackUIMenu::DownloadSongsAsync(pack)) {
        // A story that played to its end has already changed the background, so the click is done.
        // After a failure, or when the songs were not downloaded, the plain change below still
        // shows the hidden background.
        const auto story = co_await engine::Attempt(PlayStoryAsync(pack));
        if (!story.IsFailed()) co_return;
        co_await NoticeMenu::DisplayFailureAsync("the story behind " + pack->Name(),
                                                 story.Error); // what was found can be seen all the same
    }
    // The flag is set in the middle, under the overlay, so the icon changes together with the
    // picture.
    co_await AnimationController_->PlayChangeBackgroundAnimationAsync(showsHidden ? pack->LoadBaseBackgroundAsync()
                                                                                  : pack->LoadHiddenBackgroundAsync(),
                                                                      [=] { pack->SetIsShowingHiddenBackground(!showsHidden); });
}

Task<> Controller::PlayStoryAsync(Pack pack) {
    // Loaded before the story starts, so the timed change below has it at hand.
    const auto background = co_await pack->LoadHiddenBackgroundAsync();
    // Changes the background 2.5 seconds into the story, behind its pictures.
    auto behind = engine::CallAfter(this, 2.5f, [=, this] {
        AnimationController_->ChangeBackground(background);
        pack->SetIsShowingHiddenBackground(true);
    });
    const auto story = co_await engine::Attempt(StoryBoardPlayer_->PlayStoryBoardAsync(
        pack->AddressableAddress + "/SongPackInfo", pack->LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger));
    // The pending change has to be stopped before the error goes on to ClickAsync, or it would
    // still fire during the notice or the plain change that follow there.
    if (story.IsFailed()) {
        behind.Stop();
        std::rethrow_exception(story.Error);
    }
    // A story of 2 seconds waits here for the remaining 0.5, so the background has changed before
    // ClickAsync lets go of its hold.
    co_await std::move(behind);
}

} // namespace QuorBrindlex
