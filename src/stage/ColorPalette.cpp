/*
 * Fills the stage's colours and passes on later changes to them. Awake copies note and judgement
 * colours from the player's settings and text colours from the scene's data. The two setters here
 * store the new colour first and then raise an event, so listeners that read the palette back get
 * the new value.
 */
#include "stage/ColorPalette.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(ColorPalette)

void ColorPalette::Awake() {
    using Option = PlayerSettingOption;
    const auto read = [](Option option) { return PlayerSettingManager::GetPlayerSettingValue<Color>(option); };
    ShortNoteColor = read(Option::ShortNoteColor);
    LongNoteColor = read(Option::LongNoteColor);
    CatchNoteColor = read(Option::CatchNoteColor);
    ClongNoteColor = read(Option::ClongNoteColor);
    SwipeInNoteColor = read(Option::SwipeInNoteColor);
    SwipeOutNotColor = read(Option::SwipeOutNoteColor);
    CompoundNoteColor = read(Option::CompoundNoteColor);
    SameBeatIndicatorColor = read(Option::SameBeatIndicatorColor);
    // The order has to follow NoteHitType, whose value is the index in GetJudgementColor.
    NoteHitTypeColorCollection_ = {read(Option::JudgementPerfectColor), read(Option::JudgementGoodColor), read(Option::JudgementMissColor)};
    // Listed in the order of TextObject, which is not the order the fields are declared in; a swap
    // here would give texts each other's colours.
    TextColorCollection_ = {AccuracyTextColor_, ScoreTextColor_,     ComboTextColor_,
                            SongNameTextColor_, ChartNameTextColor_, ComposerTextColor_};
}

void ColorPalette::SetNewTextColor(TextObject textObject, const Color& color) {
    TextColorCollection_[std::size_t(textObject)] = color;
    ChangeTextColorEvent.Raise(textObject);
}

void ColorPalette::SetNoteColor(NoteType type, const Color& newColor) {
    switch (type) {
    case NoteType::Short:
        ShortNoteColor = newColor;
        break;
    case NoteType::Swipe:
        // Only outward strokes change; SwipeInNoteColor keeps what Awake read.
        SwipeOutNotColor = newColor;
        break;
    case NoteType::Long:
        LongNoteColor = newColor;
        break;
    case NoteType::Compound:
        CompoundNoteColor = newColor;
        break;
    case NoteType::Catch:
        CatchNoteColor = newColor;
        break;
    case NoteType::Clong:
        ClongNoteColor = newColor;
        break;
    }
    // Raised even if the new colour equals the old one.
    ChangeNoteColorEvent.Raise(type);
}

} // namespace QuorBrindlex
