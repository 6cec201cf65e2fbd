/*
 * Fills and moves the three side panels of a pack: its memory items, its stories and its
 * achievements. The base class sets the order: ShowMenuAsync has the panel fill itself through
 * FillAsync and then slides it out, and HideMenuAsync slides it back before Clear. Each FillAsync
 * works from the pack it is handed, so nothing has to be prepared between two showings. Story
 * buttons go on working after that: a click downloads the pack's songs if need be and then plays
 * the story.
 */
#include "menus/packs/SongPackInfoSubMenus.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "menus/packs/SongPackUIMenu.h"
#include "menus/selection/ChartMenuColorHelper.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

#include <algorithm>
#include <iterator>

namespace QuorBrindlex {

DATA_READER(AGenericSongPackInfoSubMenu)
COMPONENT(SongPackInfoMemoryItemSubMenu)
COMPONENT(SongPackInfoMemoryPlaybackButton)
COMPONENT(MemoryPlaybackButtonList)
COMPONENT(SongPackInfoMemoryPlaybackSubMenu)
COMPONENT(ChartProgressDisplay)
COMPONENT(ChartProgressList)
COMPONENT(SongPackInfoAchievementSubMenu)

Task<> AGenericSongPackInfoSubMenu::ShowMenuAsync(Pack songPack, float durationInSecond) {
    // The object is active from the start of the way out to the end of the way back, so a call
    // during either slide does nothing.
    if (IsShowing()) co_return;
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuSFX_);
    // If this throws, the slide never starts and the panel stays hidden. The sound has been played
    // by then.
    co_await FillAsync(songPack);
    co_await PlayAnimationAsync(true, durationInSecond);
}

Task<> AGenericSongPackInfoSubMenu::HideMenuAsync(float durationInSecond) {
    // The entries go only when the animation returns true; otherwise the panel keeps them.
    if (IsShowing() && co_await PlayAnimationAsync(false, durationInSecond)) Clear();
}

Task<bool> AGenericSongPackInfoSubMenu::PlayAnimationAsync(bool display, float durationInSecond) {
    return Appearance::PlayAsync(&Object(), display, durationInSecond, [this](float shown) {
        constexpr float hiddenX = -10;
        engine::Rect& rect = *MenuRectTransform_->GetRect();
        // A panel 400 wide moves between x -10 and x 400, and is at 195 halfway. The width is read
        // at each step, so a change of layout on the way is followed; y stays as it is.
        rect.SetAnchoredPosition({QuorEasing::EaseInOutSine(hiddenX, rect.Size().x, shown), rect.AnchoredPosition().y});
    });
}

// --- Memory items --------------------------------------------------------------------------------------------------------------------

Task<> SongPackInfoMemoryItemSubMenu::FillAsync(Pack songPack) {
    const auto collection =
        co_await MemoryItemCollection::LoadMemoryItemOnAddressableAddressAsync(songPack->LoadData->MemoryItemCollectionLoadPath);
    // The buttons are set up after the pixels are there, and if either load fails the old list is
    // left as it was.
    co_await collection->LoadPixelsAsync();
    std::vector<std::shared_ptr<MemoryItemInformation>> shown;
    std::ranges::copy_if(collection->List, std::back_inserter(shown), &MemoryItemInformation::CanBeShown);
    ButtonList_->SetUp(shown, ViewMenu_);
}

// The other two panels don't override Clear: their rows stay until the next filling replaces them.
void SongPackInfoMemoryItemSubMenu::Clear() { ButtonList_->SetUp({}, ViewMenu_); }

// --- Stories -------------------------------------------------------------------------------------------------------------------------

Task<> SongPackInfoMemoryPlaybackSubMenu::FillAsync(Pack songPack) {
    // Two questions are asked of a story. CanShowStoryBoard decides here whether it gets a button
    // at all, StoryBoardPlayable decides in the button's SetUp whether that can be pressed.
    std::vector<UIStoryBoardPlaybackContainer> shown;
    std::ranges::copy_if(songPack->LoadData->PlaybackStoryBoardContainers, std::back_inserter(shown),
                         &UIStoryBoardPlaybackContainer::CanShowStoryBoard);
    ButtonList_->SetUp(
        shown, [&](const auto& container, const auto& button) { button.Controller->SetUp(songPack, container, StoryBoardPlayer_); });
    // Nothing is waited for, but without this the function would be no coroutine and would have no
    // Task to return.
    co_return;
}

void SongPackInfoMemoryPlaybackButton::Created() { Button_->OnClick(this, &SongPackInfoMemoryPlaybackButton::ReplayAsync); }

void SongPackInfoMemoryPlaybackButton::SetUp(std::shared_ptr<SongPackInformation> songPack, UIStoryBoardPlaybackContainer playbackContainer,
                                             const Ref<UIStoryBoardUIPlayer>& storyBoardPlayer) {
    Pack_ = std::move(songPack);
    PlaybackContainer_ = std::move(playbackContainer);
    StoryBoardPlayer_ = storyBoardPlayer;

    // Each look below is set for both cases, so a button that is set up again for another story
    // keeps nothing of the former one.
    const bool isPlayable = PlaybackContainer_.StoryBoardPlayable();
    GlitchController_->EnableEffect(!isPlayable);
    GlitchController_->GlitchIntensity = 0.5f;
    GlitchController_->GrayScale = GlitchController_->ScanlineJitter = 1;
    Button_->SetInteractable(isPlayable);
    Text_->SetText(isPlayable ? PlaybackContainer_.Name() : "DATA LOST");
    IconImage_->Picture = isPlayable ? UnlockedIconSprite_ : LockedIconSprite_;
    IconImage_->Color = isPlayable ? engine::Color{1, 1, 1, 1} : engine::Color{0, 0, 0, 1};
}

Task<> SongPackInfoMemoryPlaybackButton::ReplayAsync() {
    const auto held = ComponentAnimationExtensions::HoldUIInteraterable();
    // Covers the download as well as the story, so a failure of either ends in one notice under
    // the story's name.
    const auto story = co_await engine::Attempt(PlayStoryAsync());
    if (story.IsFailed()) co_await NoticeMenu::DisplayFailureAsync(PlaybackContainer_.Name(), story.Error);
}

Task<> SongPackInfoMemoryPlaybackButton::PlayStoryAsync() {
    // A false result ends the replay without a story and without a notice.
    if (co_await SongPackUIMenu::DownloadSongsAsync(Pack_))
        co_await StoryBoardPlayer_->PlayStoryBoardAsync(Pack_->AddressableAddress, PlaybackContainer_);
}

// --- Achievements --------------------------------------------------------------------------------------------------------------------

Task<> SongPackInfoAchievementSubMenu::FillAsync(Pack songPack) {
    // Read from the file, not from the shared list. A missing file therefore throws here and the
    // panel doesn't open, whereas the shared load just logs it.
    const auto information = co_await SongPackAchievementInformationFactory::GetAchievementInformationAsync(songPack->UUID());
    const int total = information->GetTotalScore();
    // The score is padded to the length of the total, so both have the same number of digits:
    // 950000 of 12000000 reads "00950000/12000000".
    const int digits = int(std::to_string(total).size());
    ChapterTitleText_->SetText(songPack->Name());
    TotalScoreText_->SetText(
        fmt::format("{}/<size=32>{}", StringExtensions::FillNumberWithLeadingZeros(digits, information->GetCurrentScore()), total));

    // The colour goes by the place of the name in the list. The lambda refers to this local and to
    // the information, so it must not be kept beyond SetUp.
    int index = 0;
    ProgressList_->SetUp(information->GetChartNameStrings(), [&](const std::string& name, const auto& row) {
        row.Controller->SetUp(name, ChartMenuColorHelper::GetChartMenuColorByIndex(index++), information->GetChartsFullComboCount(name),
                              information->GetChartsAllPerfectCount(name), information->GetChartWithNameCount(name));
    });
}

void ChartProgressDisplay::SetUp(const std::string& chartName, const engine::Color& chartColor, int fullComboCount, int allPerfectCount,
                                 int totalCount) {
    const auto threeDigits = [](int count) { return StringExtensions::FillNumberWithLeadingZeros(3, count); };
    ChartNameText_->SetText(chartName);
    // The alpha is replaced by about 0.63; the other components stay as given.
    ChartColorImage_->Color = ColorExtensions::ChangeSingleComponent(chartColor, 160 / 255.f, ColorComponent::A);
    TotalCountText_->SetText(threeDigits(totalCount));
    AllPerfectText_->SetText(threeDigits(allPerfectCount));
    FullComboText_->SetText(threeDigits(fullComboCount));
    // The stricter goal is asked first. With 4 charts, 4 all perfect give GreenBlue; 3 all perfect
    // and 4 full combos give green; 3 and 3 give white.
    StatusIndicatorImage_->Color = allPerfectCount == totalCount  ? ColorExtensions::GreenBlue
                                   : fullComboCount == totalCount ? engine::Color{0, 1, 0, 1}
                                                                  : engine::Color{1, 1, 1, 1};
}

} // namespace QuorBrindlex
