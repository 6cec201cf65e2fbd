/*
 * Declares the component that writes song, score, combo and progress onto the stage and signals a
 * lost All Perfect or Full Combo. Other code can push names, colours and a reset through the
 * public methods, while the private part follows the song by itself through events and the frame
 * update. The routines are kept as members so that a newer animation can stop the one before it.
 */
#pragma once

#include "chart/IStageComponentResetter.h"
#include "engine/task/Routine.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Singletons.h"
#include "stage/ColorPalette.h"

#include <stop_token>
#include <string>

namespace QuorBrindlex {

/// The texts and bars over the stage: song, score, combo, progress, and whether the run is still without a fault.
class StageTextDisplayMenuManager : public SinglotenComponent<StageTextDisplayMenuManager>, public IStageComponentResetter {
public:
    void UpdateCurrentScore();
    void UpdateCombo();
    static std::string GetScoreString(int score);
    static std::string GetComboString(int combo);
    void UpdateSongName(const std::string& name) { SongNameText_->SetText(name); }
    void UpdateChartName(const std::string& name) { ChartNameText_->SetText(name); }
    void UpdateTextColor(TextObject textObject);
    void Reset() override;

private:
    // The two ends of a gradient, First being the full colour and Second its darker, more
    // transparent partner.
    struct StatusColors {
        Color First, Second;
    };
    void Awake() override;
    void SongStarted();
    void Update() override;
    void ShowStatus(const char* text, const StatusColors& colors, float duration);
    void SetStatusColors(const StatusColors& colors);
    void PlayGreatCombo();

    Ref<engine::Label> ScoreText_, AccuracyText_, SongNameText_, ChartNameText_, ComoboText_, GreatComboText_, StatusBreakText_;
    Ref<SceneObject> KeysText_; // for who learns to play without a touch screen
    Ref<engine::Gradient> ComboStatusIndicatorUIGradient_, SongProgressFillUIGradient_;
    Ref<engine::Image> SongProgressFill_;
    DATA(StageTextDisplayMenuManager, ScoreText_, AccuracyText_, SongNameText_, ChartNameText_, ComoboText_, GreatComboText_,
         StatusBreakText_, KeysText_, ComboStatusIndicatorUIGradient_, SongProgressFillUIGradient_, SongProgressFill_)

    StatusColors DefaultColors_, GoodColors_, BreakColors_{{1, 1, 1, 1}, {0.8f, 0.8f, 0.8f, 0.8f}};
    float OGComboFontSize_ = 0;
    // The combo last written to the screen; SongStarted sets it to -1 to force a first write.
    int ShownCombo_ = 0;
    // HasLostCombo_ implies HasLostAllPerfect_, since a miss sets both.
    bool IsPlaying_ = false, HasLostAllPerfect_ = false, HasLostCombo_ = false, UseBreakStatusHint_ = true;
    engine::Routine StatusColorAnimation_, StatusTextAnimation_, ComboTextAnimation_, GreatComboTextAnimation_;
};

} // namespace QuorBrindlex
