/*
 * Holds the one set of colours that the stage draws with, along with the defaults for its
 * settings. Readers fetch colours through getters, while SetNoteColor and SetNewTextColor change
 * them and tell listeners through the two events. Judgement and text colours sit in arrays indexed
 * by their enum, so the order of the enum values and of the entries has to stay the same.
 */
#pragma once

#include "engine/task/Event.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <array>

namespace QuorBrindlex {

/// The texts on the stage that a colour belongs to.
NAMED_ENUM(TextObject, Accuracy, Score, Combo, SongName, ChartName, Composer)

/// The colours of notes, judgements and texts on the stage. The player's settings are read once, when the stage begins.
class ColorPalette : public SinglotenComponent<ColorPalette> {
public:
    // What the settings can be reset to: the first is where every player begins.
    static constexpr Color JudgementPerfectDefaultColor{0, 1, 1, 1}, JudgementPerfectDefaultColor2{1, 1, 0.5f, 1};
    static constexpr Color JudgementGoodDefaultColor{0.5f, 1, 0.5f, 1}, JudgementGoodDefaultColor2{0.4f, 1, 0.4f, 1};
    // Both defaults are the same red, so either reset gives the same result.
    static constexpr Color JudgementMissDefaultColor{1, 0, 0, 1}, JudgementMissDefaultColor2{1, 0, 0, 1};
    static constexpr Color SameBeatIndicatorDefaultColor{1, 1, 0.5f, 1}, SameBeatIndicatorDefaultColor2{1, 1, 0.5f, 1};
    static constexpr Color ShortNoteDefaultColor{1, 1, 1, 1}, ShortNoteDefaultColor2{1, 1, 1, 1};
    static constexpr Color LongNoteDefaultColor{1, 1, 1, 1}, LongNoteDefaultColor2{1, 1, 1, 1};
    // Catch and clong notes share both of their defaults and can't be told apart by colour until a
    // setting changes one.
    static constexpr Color CatchNoteDefaultColor{1, 0.5f, 1, 1}, CatchNoteDefaultColor2{1, 1, 0.5f, 1};
    static constexpr Color ClongNoteDefaultColor{1, 0.5f, 1, 1}, ClongNoteDefaultColor2{1, 1, 0.5f, 1};
    // Inward strokes start out red and outward ones cyan, so the direction shows in the colour.
    static constexpr Color SwipeInNoteDefaultColor{1, 0, 0, 1}, SwipeInNoteDefaultColor2{1, 0, 0.2f, 1};
    static constexpr Color SwipeOutNoteDefaultColor{0, 1, 1, 1}, SwipeOutNoteDefaultColor2{0, 1, 0.8f, 1};
    static constexpr Color CompoundNoteDefaultColor{1, 1, 0.5f, 1}, CompoundNoteDefaultColor2{1, 1, 0.5f, 1};

    // Black at an opacity of 145/255.
    static constexpr Color DefaultTrailColor{0, 0, 0, 0.5686275f};
    static constexpr Color DefaultHitBoxActivateColor{1, 1, 1, 1}, DefaultHitBoxDeactivateColor{0.47058824f, 1, 1, 1};

    // The getters return references to the live fields, so a reference that is kept sees later
    // changes; copy the colour to hold on to the present one.
    const Color& GetCurrentShortNote() const { return ShortNoteColor; }
    const Color& CetCurrentLongNoteColor() const { return LongNoteColor; }
    const Color& GetCurrentCatchNoteColor() const { return CatchNoteColor; }
    const Color& GetCurrentClongNoteColor() const { return ClongNoteColor; }
    const Color& GetCurrentSwipeInColor() const { return SwipeInNoteColor; }
    const Color& GetCurrentSwipeOutColor() const { return SwipeOutNotColor; }
    const Color& GetCurrentCompoundNoteColor() const { return CompoundNoteColor; }
    const Color& GetSameBeatNoteColor() const { return SameBeatIndicatorColor; }

    const Color& GetJudgementColor(NoteHitType type) const { return NoteHitTypeColorCollection_[std::size_t(type)]; }
    // Raises no event, unlike the setters for notes and texts. The new colour shows when somebody
    // next asks for it, as HitBoxController does for each splash.
    void SetJudgementColor(NoteHitType type, const Color& color) { NoteHitTypeColorCollection_[std::size_t(type)] = color; }
    const Color& GetTextColor(TextObject text) const { return TextColorCollection_[std::size_t(text)]; }
    void SetNewTextColor(TextObject textObject, const Color& color);
    /// Also recolours the notes on the stage. A swipe note's colour is that of strokes outwards.
    void SetNoteColor(NoteType type, const Color& newColor);

    // Public, but a direct write tells nobody; go through SetNoteColor when notes already on the
    // stage have to follow.
    Color ShortNoteColor, LongNoteColor, CatchNoteColor, ClongNoteColor, SwipeInNoteColor, SwipeOutNotColor, CompoundNoteColor;
    Color SameBeatIndicatorColor;
    // Both events carry only which colour changed, not the colour itself, so listeners read it
    // from the palette.
    engine::Event<NoteType> ChangeNoteColorEvent;
    engine::Event<TextObject> ChangeTextColorEvent;

    /// Before all that has a colour.
    int Order() const override { return -60; }

private:
    void Awake() override;

    // One entry for each of perfect, good and miss; another NoteHitType needs a larger array and a
    // further entry in Awake.
    std::array<Color, 3> NoteHitTypeColorCollection_;
    std::array<Color, 6> TextColorCollection_;
    // The starting colours from the scene. Awake copies them into TextColorCollection_, and
    // SetNewTextColor changes only that copy, so these keep their first values.
    Color ScoreTextColor_, AccuracyTextColor_, ComboTextColor_, SongNameTextColor_, ChartNameTextColor_, ComposerTextColor_;
    DATA(ColorPalette, ScoreTextColor_, AccuracyTextColor_, ComboTextColor_, SongNameTextColor_, ChartNameTextColor_, ComposerTextColor_)
};

} // namespace QuorBrindlex
