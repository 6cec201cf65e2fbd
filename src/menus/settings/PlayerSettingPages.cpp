/*
 * Builds the page for how a song plays, runs the page for everything else and binds the controls
 * of the game's clock. The first page is generated: UpdateDisplay calls AddRows, whose helpers
 * instantiate row templates and give each control functions to read, write, step and word its
 * value. An option's name is also its row's name and part of its text key. The other two classes
 * bind controls they already hold, the page on its first display and the clock in Created.
 * Changing the language or playing the tutorial closes the settings first.
 */
#include "menus/settings/PlayerSettingPages.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TermsAndConditionAccessor.h"
#include "core/localization/TextManager.h"
#include "core/settings/StreamerMode.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "engine/task/Watch.h"
#include "foundation/ControlExtensions.h"
#include "foundation/HapticsExtensions.h"
#include "foundation/TimeManager.h"
#include "menus/settings/PlayerSettingControllers.h"
#include "stage/ColorPalette.h"
#include "stage/NoteControllers.h"
#include "stage/SpecialSongAccessor.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/TextReaderManager.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(PlayerSettingStageSettingUIManager)
COMPONENT(PlayerSettingOtherSettingUIManager)
COMPONENT(PlayerSettingTimeSetter)

using Option = PlayerSettingOption;
using Settings = PlayerSettingManager;

// --- How a song plays ----------------------------------------------------------------------------------------------------------------

static std::string NameOf(Option option) { return std::string(engine::NameOf(option)); }
// The caption key is the tail of the text key: "Timing" looks up SettingMenu_StageSetting_Timing.
static std::string Text(const std::string& key) { return TextManager::GetParsedTextByKey("SettingMenu_StageSetting_" + key); }
static std::string OneDecimal(float value) { return fmt::format("{:.1f}", value); }
// For values kept from 0 to 1: 0.35 is shown as 3.5, so a step of 0.01 moves the number shown by
// 0.1.
static std::string OutOfTen(float value) { return OneDecimal(value * 10); }

/// Does it if the player says yes.
static std::function<void()> AskFirst(const char* questionKey, std::function<void()> action) {
    // Key and action are copied into the function, which runs after AskFirst has returned and may
    // run again at each click. The key is copied only as a pointer, so it must be a literal or
    // outlive the row. The question's text is looked up when it is asked.
    return [=] { engine::Start(DoubleChoiceMenu::DisplayAsync(Text(questionKey), action)); };
}

// The rows and the reset button both walk this list, so a sound added here gets a row and is reset
// with the others.
static constexpr Option NoteSounds[] = {Option::ShortNoteSFX, Option::LongNoteSFX,  Option::CatchNoteSFX,
                                        Option::ClongNoteSFX, Option::SwipeNoteSFX, Option::CompoundNoteSFX};

using Palette = ColorPalette;
// One setting with its two defaults. The button Default1 applies First to all settings in the
// table, Default2 applies Second.
struct DefaultColor {
    Option Setting;
    Color First, Second;
};
// LongNoteColor and ClongNoteColor are listed although they follow another colour and have no row,
// so a reset writes them directly as well.
static constexpr DefaultColor DefaultColors[] = {
    {Option::ShortNoteColor, Palette::ShortNoteDefaultColor, Palette::ShortNoteDefaultColor2},
    {Option::LongNoteColor, Palette::LongNoteDefaultColor, Palette::LongNoteDefaultColor2},
    {Option::CatchNoteColor, Palette::CatchNoteDefaultColor, Palette::CatchNoteDefaultColor2},
    {Option::ClongNoteColor, Palette::ClongNoteDefaultColor, Palette::ClongNoteDefaultColor2},
    {Option::SwipeInNoteColor, Palette::SwipeInNoteDefaultColor, Palette::SwipeInNoteDefaultColor2},
    {Option::SwipeOutNoteColor, Palette::SwipeOutNoteDefaultColor, Palette::SwipeOutNoteDefaultColor2},
    {Option::CompoundNoteColor, Palette::CompoundNoteDefaultColor, Palette::CompoundNoteDefaultColor2},
    {Option::SameBeatIndicatorColor, Palette::SameBeatIndicatorDefaultColor, Palette::SameBeatIndicatorDefaultColor2},
    {Option::JudgementPerfectColor, Palette::JudgementPerfectDefaultColor, Palette::JudgementPerfectDefaultColor2},
    {Option::JudgementGoodColor, Palette::JudgementGoodDefaultColor, Palette::JudgementGoodDefaultColor2},
    {Option::JudgementMissColor, Palette::JudgementMissDefaultColor, Palette::JudgementMissDefaultColor2}};

// The pointer to member picks the column, so one loop serves both sets of defaults.
static void ApplyDefaultColors(Color DefaultColor::* collection) {
    for (const DefaultColor& color : DefaultColors) Settings::SetPlayerSetting(color.Setting, color.*collection);
}

void PlayerSettingStageSettingUIManager::UpdateDisplay() {
    const Language language = Settings::CurrentLanguage();
    // WrittenIn_ is empty at first, so the first display always builds the rows. Later ones keep
    // them unless the language has changed, because captions get their text when a row is made,
    // while the values come through getters.
    if (WrittenIn_ == language) return;
    WrittenIn_ = language;
    // The loop walks a copy of the children, so destroying a row cannot disturb it.
    const auto old = Rows_->Children();
    for (const auto& row : std::vector(old.begin(), old.end())) engine::Destroy(row.get());
    AddRows();
}

// Rows are made under Rows_ in the order of these calls, so moving a call moves its row. Rows_
// must have been emptied before, or each row would stand there twice; UpdateDisplay sees to that.
void PlayerSettingStageSettingUIManager::AddRows() {
    AddHeading("Sound");
    AddVolume(Option::MusicVolume, AudioChannel::Music);
    AddVolume(Option::UIVolume, AudioChannel::UIFX);
    AddVolume(Option::StageHitSFXVolume, AudioChannel::StageHitFX);
    AddShare(Option::HoldNoteContinuousSFXVolume);

    AddHeading("Timing");
    // Makes one step function for each amount. A four-way selector takes them as large up, small
    // up, large down, small down, here 1, 0.1, -1 and -0.1. The limits come from ClampNoteSpeed.
    const auto speed = [](float by) { return [by](float value) { return NoteSpeedClamper::ClampNoteSpeed(value, by); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(Option::NoteSpeed))
        ->AssignFunctionality([] { return Settings::GetPlayerSettingValue<float>(Option::NoteSpeed); },
                              [](float value) { Settings::SetPlayerSetting(Option::NoteSpeed, value); }, speed(1), speed(0.1f), speed(-1),
                              speed(-0.1f), OneDecimal);
    AddButtons("DelayOffset", "Offset_Explain_Hint",
               {{"Auto", [this] { engine::Start(AutoOffsetMenu_->ShowAsync()); }},
                {"Manual", [this] { engine::Start(OffsetMenu_->ShowAsync()); }}});

    // AddButtons has just named the row DelayOffset, which is how this path finds its caption.
    // When the stored offset changes, the caption is looked up again; the new number is not used
    // here, so it can only show through the looked-up text.
    const auto offset = Rows_->FindByPath("DelayOffset/Caption")->Get<engine::Label>();
    engine::Watch(
        offset, [] { return Settings::GetPlayerSettingValue<float>(Option::DelayOffset); },
        [offset](float) { offset->SetText(Text("DelayOffset")); });

    AddHeading("Picture");
    AddShare(Option::BackgroundDim);
    AddShare(Option::BackgroundBlur);
    for (const Option option : {Option::UseParticleEffect, Option::UseShortNoteAfterImage, Option::ShowBeat, Option::UseCameraEffects,
                                Option::UseNoteWidenAnimation, Option::UseBreakStatusHint, Option::UseAntiAliasing})
        AddToggle(option);
    // The selector works in floats and the frame rate in whole numbers, hence the casts both ways.
    // A step is 30 up or down within what ClampFramerate allows, and 60 is shown as "60hz".
    const auto rate = [](int by) { return [by](float value) { return float(FramerateManager::ClampFramerate(int(value), by)); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(Option::Framerate))
        ->AssignFunctionality([] { return float(FramerateManager::GetSettingFramerate()); },
                              [](float value) { FramerateManager::SetFramerate(int(value), true); }, rate(30), rate(-30),
                              [](float value) { return fmt::format("{:.0f}hz", value); });

    AddHeading("Touch");
    AddToggle(Option::UseDoubleClickInStage);
    AddIndex(Option::TouchRegionSizeIndex, "TouchRegion_");
    AddIndex(Option::SwipeSensitivityIndex, "SwipeSensitivity_");
    // Not an AddToggle row, because this switch is read and written through HapticsExtensions and
    // not straight through the settings.
    ToggleExtension::AssignFunctionality(AddRow<engine::Toggle>(ToggleRow_, NameOf(Option::UseHapticsVibration)),
                                         HapticsExtensions::HapticEnabled, HapticsExtensions::EnableHaptic);
    // The step already changes the level, and what that call returns becomes the selector's value,
    // so no limit is applied here. A level of 0.7 is shown as "7".
    const auto strength = [](float by) { return [by](float value) { return HapticsExtensions::ChangeHapticAmplitudeLevel(value + by); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(Option::HapticsAmplitudeLevel))
        ->AssignFunctionality([] { return Settings::GetPlayerSettingValue<float>(Option::HapticsAmplitudeLevel); },
                              [](float value) { HapticsExtensions::ChangeHapticAmplitudeLevel(value); }, strength(0.1f), strength(-0.1f),
                              [](float value) { return fmt::format("{:.0f}", value * 10); });

    AddHeading("HitSounds");
    AddToggle(Option::PlayDifferentSFXOnJudgement);
    for (const Option option : NoteSounds) AddHitSound(option);
    // With no explanation to show, the row's explanation button is hidden and only Reset is left.
    AddButtons("SoundSetting", nullptr, {{"Reset", AskFirst("SoundSetting_ResetWarning", [] {
                                              for (const Option option : NoteSounds) PlayerNoteSFXSettingController::SetDefault(option);
                                          })}});

    AddHeading("Colors");
    // Each button overwrites all eleven colours, the player's own mixtures among them, so both ask
    // first.
    AddButtons("ColorSetting", "ColorSetting_ColorSetting_Warning",
               {{"Default1", AskFirst("ColorSetting_ColorSetting_Default1_Confirm", [] { ApplyDefaultColors(&DefaultColor::First); })},
                {"Default2", AskFirst("ColorSetting_ColorSetting_Default2_Confirm", [] { ApplyDefaultColors(&DefaultColor::Second); })}});
    // The second option has no row of its own: a change in this one writes both.
    AddColor(Option::ShortNoteColor, Option::LongNoteColor);
    AddColor(Option::CatchNoteColor, Option::ClongNoteColor);
    for (const Option option :
         {Option::SwipeOutNoteColor, Option::SwipeInNoteColor, Option::CompoundNoteColor, Option::SameBeatIndicatorColor,
          Option::JudgementPerfectColor, Option::JudgementGoodColor, Option::JudgementMissColor})
        AddColor(option);
}

// Makes a row, names it, writes its caption and returns its control. The key is both the object's
// name, for paths such as DelayOffset/Caption, and the tail of the text key, so renaming an option
// also changes the text it looks up. The template needs a child named Caption that carries a
// label.
template <class Control>
Ref<Control> PlayerSettingStageSettingUIManager::AddRow(const std::shared_ptr<engine::Template>& madeFrom, const std::string& captionKey) {
    const Ref<SceneObject> row = madeFrom->Instantiate(Rows_.Get());
    row->Name = captionKey;
    row->FindByPath("Caption")->Get<engine::Label>()->SetText(Text(captionKey));
    // Inactive objects count too, so a control that the template keeps hidden is still found.
    return row->Find<Control>(engine::Search::InactiveToo);
}

void PlayerSettingStageSettingUIManager::AddHeading(const char* key) { AddRow<engine::Label>(Heading_, key); }

// The option only names the row; the volume is read and written by channel, through AudioManager.
// The two must therefore be passed as a matching pair, or the caption would belong to another
// volume.
void PlayerSettingStageSettingUIManager::AddVolume(Option option, AudioChannel channel) {
    const auto step = [](float by) { return [by](float value) { return AudioManager::ClampVolume(value, by); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return AudioManager::GetChannelVolumeForSetting(channel); },
                              [=](float value) { AudioManager::Instance->SetChannelVolume(channel, value, true); }, step(0.1f), step(0.01f),
                              step(-0.1f), step(-0.01f), OutOfTen);
}

void PlayerSettingStageSettingUIManager::AddShare(Option option) {
    // Held at both ends: from 0.95 a step of 0.1 gives 1, and from 0.05 a step of -0.1 gives 0.
    const auto step = [](float by) { return [by](float value) { return std::clamp(value + by, 0.f, 1.f); }; };
    AddRow<FloatFourSelectors>(FourStepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return Settings::GetPlayerSettingValue<float>(option); },
                              [=](float value) { Settings::SetPlayerSetting(option, value); }, step(0.1f), step(0.01f), step(-0.1f),
                              step(-0.01f), OutOfTen);
}

// Only for options stored as bool, since the value is read and written as one without conversion.
void PlayerSettingStageSettingUIManager::AddToggle(Option option) {
    ToggleExtension::AssignFunctionality(
        AddRow<engine::Toggle>(ToggleRow_, NameOf(option)), [=] { return Settings::GetPlayerSettingValue<bool>(option); },
        [=](bool on) { Settings::SetPlayerSetting(option, on); });
}

// For a whole number from 0 to 2 on a selector that works in floats. A stored number outside that
// range is clamped when read, so 5 counts as 2. The number completes the text key: "TouchRegion_"
// with 1 looks up SettingMenu_StageSetting_TouchRegion_1. Only the pointer to textKey is kept, so
// it must outlive the row.
void PlayerSettingStageSettingUIManager::AddIndex(Option option, const char* textKey) {
    const auto step = [](float by) { return [by](float value) { return std::clamp(value + by, 0.f, 2.f); }; };
    AddRow<FloatValueDoubleSelector>(StepperRow_, NameOf(option))
        ->AssignFunctionality([=] { return float(std::clamp(Settings::GetPlayerSettingValue<int>(option), 0, 2)); },
                              [=](float value) { Settings::SetPlayerSetting(option, int(value)); }, step(1), step(-1),
                              [=](float value) { return Text(textKey + std::to_string(int(value))); });
}

void PlayerSettingStageSettingUIManager::AddHitSound(Option option) {
    AddRow<PlayerNoteSFXSettingController>(HitSoundRow_, NameOf(option))->AssignFunctionality(option);
}

void PlayerSettingStageSettingUIManager::AddColor(Option option, std::optional<Option> follower) {
    AddRow<PlayerColorSettingController>(ColorRow_, NameOf(option))
        ->AssignFunctionality(
            [=](const Color& color) {
                // One callback writes both options, so the follower takes on each colour that this
                // row reports. Only the first option is read back for display.
                Settings::SetPlayerSetting(option, color);
                if (follower) Settings::SetPlayerSetting(*follower, color);
            },
            [=] { return Settings::GetPlayerSettingValue<Color>(option); });
}

// --- What takes more than a step -----------------------------------------------------------------------------------------------------

void PlayerSettingStageSettingUIManager::AddButtons(const char* key, const char* explanationKey, std::vector<RowAction> actions) {
    // This is the button that explains the row. It is looked up before the action buttons are
    // made, so the search cannot return one of those.
    const auto row = AddRow<engine::Button>(ButtonsRow_, key);
    if (explanationKey) row->OnClick(this, [explanationKey] { engine::Start(NoticeMenu::DisplayAsync(Text(explanationKey))); });
    else row->Object().SetActive(false);
    for (RowAction& action : actions) {
        // The parent of the explanation button is taken to be the row, so the template must keep
        // that button and the container Buttons side by side. This also works when the button has
        // been hidden.
        const auto button = RowButton_->Instantiate(row->Object().Parent()->FindByPath("Buttons").Get());
        button->Name = action.Name;
        // The row's key and the action's name form the text key: DelayOffset and Auto look up
        // SettingMenu_StageSetting_DelayOffset_Auto.
        button->Find<engine::Label>()->SetText(Text(fmt::format("{}_{}", key, action.Name)));
        // The list was passed by value, so its functions can be moved out.
        button->Get<engine::Button>()->OnClick(this, std::move(action.Do));
    }
}

// --- All else ------------------------------------------------------------------------------------------------------------------------

static constexpr Language Languages[] = {Language::English, Language::ChineseTraditional, Language::ChineseSimplified, Language::Japanese};

// Runs once, just before the first UpdateDisplay, so the drop-down has its handler before it has
// any options.
void PlayerSettingOtherSettingUIManager::AssignFunctionality() {
    LanguageDropdown_->OnChange(this, &PlayerSettingOtherSettingUIManager::ChangeLanguageAsync);
    TutorialButton_->OnClick(this, &PlayerSettingOtherSettingUIManager::PlayTutorialAsync);
    StreamerModeExplainButton_->OnClick(this, [] {
        engine::Start(NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_StreamerMode_Explain")));
    });
    ToggleExtension::AssignFunctionality(StreamerModeToggle_, StreamerModeHelper::IsUsingStreamerMode,
                                         StreamerModeHelper::SetUseStreamerMode);

    // Each button is given the loading function itself, not a text loaded here.
    TextReaderManager::OpenOnClick(ReviewTermsAndConditionButton_, TermsAndConditionAccessor::LoadTermsAndConditionsAsync);
    TextReaderManager::OpenOnClick(ReviewPrivacyPolicyButton_, TermsAndConditionAccessor::LoadPrivacyPolicyAsync);
    TextReaderManager::OpenOnClick(ReviewLicenseButton_, TermsAndConditionAccessor::LoadLicenseAsync);
}

void PlayerSettingOtherSettingUIManager::UpdateDisplay() {
    std::vector<std::string> names;
    for (const Language language : Languages)
        names.push_back(
            TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_LanguageSetting_" + std::string(engine::NameOf(language))));
    // Names and index both follow the order of Languages, so Japanese is 3. The current language
    // must be in that array: for one that is not, the search would give 4, one past the last
    // option.
    LanguageDropdownLastValue_ = int(std::ranges::find(Languages, Settings::CurrentLanguage()) - Languages);
    LanguageDropdown_->SetOptions(std::move(names));
    LanguageDropdown_->SetValueSilently(LanguageDropdownLastValue_);
}

// Choosing the present language again ends here without a question. On No the drop-down goes back
// to the last accepted choice; otherwise the new index is kept and the language is set before the
// game restarts.
Task<> PlayerSettingOtherSettingUIManager::ChangeLanguageAsync(int index) {
    if (index == LanguageDropdownLastValue_) co_return;
    const auto decision = co_await DoubleChoiceMenu::GetDecisionAsync(
        TextManager::GetParsedTextByKey("SettingMenu_OtherSetting_LanguageSetting_Change_Language"));
    if (decision == DoubleChoiceMenu::Decision::No) co_return LanguageDropdown_->SetValueSilently(LanguageDropdownLastValue_);
    LanguageDropdownLastValue_ = index;
    PlayerSettingGeneralUIManager::Instance->Exit();
    TextManager::ChangeLanguageSetting(Languages[index]);
    LoadingScreen::RestartGame();
}

Task<> PlayerSettingOtherSettingUIManager::PlayTutorialAsync() {
    // The tutorial takes this same scene for both of its scene arguments.
    const std::string scene = SceneToReturnTo();
    PlayerSettingGeneralUIManager::Instance->Exit();
    co_await PreStageDataHolder::SetDataAsync(SpecialSongAccessor::GetTutorialPreStageData(scene, scene));
    co_await LoadingScreen::LeaveAsync(SceneNames::Stage, LoadingScreen::LoadingAnimationDuration, LoadingScreen::Mode::Center);
}

// --- The game's clock ----------------------------------------------------------------------------------------------------------------

void PlayerSettingTimeSetter::Created() {
    using Time = TimeManager;
    SyncModeButton_->OnClick(this, Time::SetAsSyncMode);
    // The button that returns to sync mode can be pressed only while the clock runs independently.
    engine::Watch(
        this, [] { return Time::CurrentSyncMode == Time::TimeSyncMode::Independent; },
        [this](bool isShifted) { SyncModeButton_->SetInteractable(isShifted); });

    // The steps move the clock themselves, so that a month's end carries over.
    const auto step = [](int (*add)(int), int by) { return [=](float) { return float(add(by)); }; };
    // The step has moved the clock by the time the selector has a new value to write, so writing
    // does nothing.
    const auto nothing = [](float) {};
    YearSelector_->AssignFunctionality([] { return float(Time::GetYear()); }, nothing, step(Time::AddYear, 10), step(Time::AddYear, 1),
                                       step(Time::AddYear, -10), step(Time::AddYear, -1),
                                       [](float year) { return fmt::format("{:.0f}", year); });
    // The getters, steps and texts are plain function pointers, so a lambda passed here must not
    // capture anything. Each selector steps by 1 up or down.
    const auto bind = [&](const Ref<FloatValueDoubleSelector>& selector, int (*get)(), int (*add)(int), std::string (*text)(float)) {
        selector->AssignFunctionality([get] { return float(get()); }, nothing, step(add, 1), step(add, -1), text);
    };
    // Pads to two places without decimals, so 3 is shown as "03".
    const auto twoDigits = [](float value) { return fmt::format("{:02.0f}", value); };
    bind(MonthSelector_, Time::GetMonth, Time::AddMonth, twoDigits);
    bind(DaySelector_, Time::GetDay, Time::AddDay, twoDigits);
    // Over the whole day, since the dial reads the same twice.
    bind(
        HourSelector_, [] { return Time::CurrentTime().Hour(); }, Time::AddHour,
        [](float) { return fmt::format("{:02}-{}", Time::GetHour(), Time::GetHourPeriod()); });
    bind(MinuteSelector_, Time::GetMinute, Time::AddMinute, twoDigits);
}

} // namespace QuorBrindlex
