/*
 * Keeps the stage's texts, progress bar and status colours in step with the running song. Awake
 * reads the player's colours and subscribes to the events; SongStarted fills in the song's names,
 * clears the flags and sets IsPlaying_, without which Update returns at once. Update then polls
 * the data source, rewrites score and combo when the combo has changed, and announces the first
 * good or miss through ShowStatus. Reset stops the polling and puts bar, score and combo back to
 * zero.
 */
#include "stage/StageTextDisplayMenuManager.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "stage/StageDataSource.h"
#include "stage/StagePlayer.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageTextDisplayMenuManager)

using engine::StepClock;

static Color Darker(const Color& color) { return {color.R * 0.8f, color.G * 0.8f, color.B * 0.8f, color.A * 0.8f}; }
static float Cut01(float value) { return std::clamp(value, 0.f, 1.f); }

void StageTextDisplayMenuManager::Awake() {
    const auto color = [](PlayerSettingOption option) { return PlayerSettingManager::GetPlayerSettingValue<Color>(option); };
    DefaultColors_ = {color(PlayerSettingOption::JudgementPerfectColor), Darker(color(PlayerSettingOption::JudgementPerfectColor))};
    GoodColors_ = {color(PlayerSettingOption::JudgementGoodColor), Darker(color(PlayerSettingOption::JudgementGoodColor))};
    UseBreakStatusHint_ = PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseBreakStatusHint);
    // PlayGreatCombo scales from this size; reading it later, amid an animation, would make the
    // enlarged size the normal one.
    OGComboFontSize_ = ComoboText_->FontSize();
    ColorPalette::Instance->ChangeTextColorEvent.Add(this, &StageTextDisplayMenuManager::UpdateTextColor);
    StageDataSource::StartSongEvent.Add(this, &StageTextDisplayMenuManager::SongStarted);
    for (const TextObject text : {TextObject::Accuracy, TextObject::ChartName, TextObject::Score, TextObject::SongName, TextObject::Combo})
        UpdateTextColor(text);
    SetStatusColors(DefaultColors_);
    KeysText_->SetActive(false);
}

void StageTextDisplayMenuManager::UpdateTextColor(TextObject textObject) {
    // Composer is a valid TextObject but has no label here, so asking to recolour it throws
    // instead of being ignored.
    const auto label = [&]() -> engine::Label& {
        switch (textObject) {
        case TextObject::Accuracy:
            return *AccuracyText_;
        case TextObject::ChartName:
            return *ChartNameText_;
        case TextObject::Score:
            return *ScoreText_;
        case TextObject::SongName:
            return *SongNameText_;
        case TextObject::Combo:
            return *ComoboText_;
        case TextObject::Composer:
            break;
        }
        throw engine::MissingKeyError("the stage has no text for {}", engine::NameOf(textObject));
    };
    label().Color = ColorPalette::Instance->GetTextColor(textObject);
}

void StageTextDisplayMenuManager::SongStarted() {
    UpdateSongName(StageDataSource::SongName());
    UpdateChartName(StageDataSource::ChartWithLevelDisplayName());
    KeysText_->SetActive(StagePlayer::KeysPlay() && StageDataSource::ChartName() == "tutorial");

    // No real combo is -1, so the first Update sees a change and writes score and combo even when
    // the combo is still 0.
    ShownCombo_ = -1;
    HasLostAllPerfect_ = HasLostCombo_ = false;
    IsPlaying_ = true;
    ShowStatus("", DefaultColors_, 0);
}

// After the notes are judged, so that score and splash change together.
void StageTextDisplayMenuManager::Update() {
    if (!IsPlaying_) return;
    // A miss without a combo changes neither, and so does a judgement that scores nothing.
    if (const int combo = StageDataSource::CurrentCombo(); std::exchange(ShownCombo_, combo) != combo) {
        UpdateCombo();
        UpdateCurrentScore();
    }
    // Cut01 keeps the bar within 0 to 1 when the position lies outside the song, and the minimum
    // length of 1 avoids a division by zero. At 30000 of 120000 ms the fill is 0.25.
    SongProgressFill_->FillAmount =
        Cut01(float(StageDataSource::SongPosInMillieSecond()) / float(std::max(StageDataSource::TotalSongLengthInMillieSecond(), 1)));
    // A miss also ends All Perfect, so both flags are set and a later good stays silent. A good
    // that comes first sets only its own flag, so a later miss is still announced.
    if (!HasLostCombo_ && StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss) > 0) {
        HasLostAllPerfect_ = HasLostCombo_ = true;
        ShowStatus("<b>Full Combo</b> Lost", BreakColors_, 0.3f);
    } else if (!HasLostAllPerfect_ && StageDataSource::GetNoteHitTypeCounts(NoteHitType::Good) > 0) {
        HasLostAllPerfect_ = true;
        ShowStatus("<b>All Perfect</b> Lost", GoodColors_, 0.3f);
    }
}

void StageTextDisplayMenuManager::SetStatusColors(const StatusColors& colors) {
    // The bar takes the pair in reverse: First is Color1 of the indicator but Color2 of the bar.
    // ShowStatus reads the current pair back from the indicator, so the order there must stay
    // First, Second.
    ComboStatusIndicatorUIGradient_->Color1 = SongProgressFillUIGradient_->Color2 = colors.First;
    ComboStatusIndicatorUIGradient_->Color2 = SongProgressFillUIGradient_->Color1 = colors.Second;
}

void StageTextDisplayMenuManager::ShowStatus(const char* text, const StatusColors& colors, float duration) {
    // Both animations stop before the colours are read: the blend then starts from whatever is on
    // screen, and no older step can write over the new one.
    StatusColorAnimation_.Stop();
    StatusTextAnimation_.Stop();
    const StatusColors from{ComboStatusIndicatorUIGradient_->Color1, ComboStatusIndicatorUIGradient_->Color2};
    StatusBreakText_->Color.A = 0;
    StatusBreakText_->SetCharacterSpacing(0);
    StatusBreakText_->SetText(text);
    StatusColorAnimation_ = engine::StartAnimation(
        this, duration,
        [this, from, colors](float progress) {
            SetStatusColors(
                {Color::Mix(from.First, colors.First, Cut01(progress)), Color::Mix(from.Second, colors.Second, Cut01(progress))});
        },
        {}, StepClock::Unscaled);
    // Without the hint only the colours change; the text was set above but stays at alpha 0.
    if (!UseBreakStatusHint_) return;
    StatusTextAnimation_ = engine::StartAnimation(
        this, 3 * duration,
        [this](float progress) {
            // Fades in over the first 30% and out over the last 30%, holding between them near 0.3
            // / 0.35 * 0.8, about 0.69. The text runs three times as long as the colours: 0.9 s
            // for a duration of 0.3.
            if (progress < 0.3f) StatusBreakText_->Color.A = progress / 0.35f * 0.8f;
            else if (progress > 0.7f) StatusBreakText_->Color.A = (1 - progress) / 0.35f * 0.8f;
            StatusBreakText_->SetCharacterSpacing(QuorEasing::EaseOutCirc(0, 30, progress));
        },
        {}, StepClock::Unscaled);
}

// --- Score and combo -----------------------------------------------------------------------------------------------------------------

void StageTextDisplayMenuManager::UpdateCurrentScore() { ScoreText_->SetText(GetScoreString(StageDataSource::CurrentScore())); }

std::string StageTextDisplayMenuManager::GetScoreString(int score) { return fmt::format("{:07}", score); }

std::string StageTextDisplayMenuManager::GetComboString(int combo) { return fmt::format("{:04}", combo); }

void StageTextDisplayMenuManager::UpdateCombo() {
    const int combo = StageDataSource::CurrentCombo();
    ComoboText_->SetText(GetComboString(combo));
    if (combo != 0 && combo % 50 == 0) PlayGreatCombo();
}

void StageTextDisplayMenuManager::PlayGreatCombo() {
    ComboTextAnimation_.Stop();
    // Starts at 1.2 times the base size and shrinks back to it. Working from OGComboFontSize_
    // rather than the current size keeps milestones in quick succession from adding up.
    ComboTextAnimation_ = engine::StartAnimation(
        this, 0.2f, [this](float progress) { ComoboText_->SetFontSize(OGComboFontSize_ * (1.2f - 0.2f * Cut01(progress))); }, {},
        StepClock::Unscaled);
    // The rising copy takes the text once, so it keeps showing 0050 while the combo goes on
    // counting.
    GreatComboText_->SetText(ComoboText_->Text());
    GreatComboTextAnimation_.Stop();
    GreatComboTextAnimation_ = engine::StartAnimation(
        this, 0.6f,
        [this](float progress) {
            GreatComboText_->Object().GetRect()->SetAnchoredPosition({0, Cut01(progress) * 40 - 20});
            GreatComboText_->Color = ComoboText_->Color.WithAlpha((progress < 0.5f ? progress : 1 - progress) * 1.4f);
        },
        {}, StepClock::Unscaled);
}

void StageTextDisplayMenuManager::Reset() {
    StatusColorAnimation_.Stop();
    SetStatusColors(DefaultColors_);
    SongProgressFill_->FillAmount = 0;
    ScoreText_->SetText(GetScoreString(0));
    ComoboText_->SetText(GetComboString(0));
    // With this still set, the next Update could write the old counts over these zeros.
    IsPlaying_ = false;
}

} // namespace QuorBrindlex
