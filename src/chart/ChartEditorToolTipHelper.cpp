/*
 * Composes tool tip texts by collecting pairs of caption and value and handing them to one
 * formatter. The methods for notes list their rows themselves and go straight to ToDisplayString.
 * Those for stage actions differ only in their heading and their own rows: they pass through
 * GetStageActionDisplayString, which adds the span and the easing and then calls ToDisplayString
 * too. Nothing is kept between calls.
 */
#include "chart/ChartEditorToolTipHelper.h"

#include "core/localization/TextManager.h"
#include "foundation/KeyValuePairStringBuilder.h"

namespace QuorBrindlex {

// The captions are looked up anew at each call instead of being stored in statics, so no text
// fetched earlier is held here. The keys must match those of the text tables exactly.
std::string ChartEditorStrings::NoteType() { return TextManager::GetParsedTextByKey("ChartEditorStrings_NoteType"); }
std::string ChartEditorStrings::Trail() { return TextManager::GetParsedTextByKey("ChartEditorStrings_Trail"); }
std::string ChartEditorStrings::StartBeat() { return TextManager::GetParsedTextByKey("ChartEditorStrings_StartBeat"); }
std::string ChartEditorStrings::Duration() { return TextManager::GetParsedTextByKey("ChartEditorStrings_Duration"); }
std::string ChartEditorStrings::EndBeat() { return TextManager::GetParsedTextByKey("ChartEditorStrings_EndBeat"); }
std::string ChartEditorStrings::CompoundNoteHitTimes() {
    return TextManager::GetParsedTextByKey("ChartEditorStrings_CompoundNoteHitTimes");
}
std::string ChartEditorStrings::Opacity() { return TextManager::GetParsedTextByKey("ChartEditorStrings_Opacity"); }

namespace {

using Strings = ChartEditorStrings;

// Numbers are written independently of the machine's locale, so they look the same on every
// system.
std::string Text(float value) { return FloatExtensions::ToInvariantString(value); }
// Limited to enums that have names. An int doesn't fit here and would silently become a float in
// the overload above, which is why the hit count below uses std::to_string.
template <engine::NamedEnum T>
std::string Text(T value) {
    // The name of the enum value itself, with no lookup by key: the caption beside it goes through
    // TextManager, the value doesn't.
    return std::string(engine::NameOf(value));
}

} // namespace

std::string ChartEditorToolTipHelper::GetBaseNoteDisplayString(NoteType type, NotePosition trail, float hitBeat) {
    return ToDisplayString({{Strings::NoteType(), Text(type)}, {Strings::Trail(), Text(trail)}, {Strings::StartBeat(), Text(hitBeat)}});
}

std::string ChartEditorToolTipHelper::GetSwipeNoteDisplayString(NoteType type, NotePosition trail, SwipeDirection direction,
                                                                float hitBeat) {
    // Type and direction share one row, parted by a space, so a swipe has as many rows as a base
    // note.
    return ToDisplayString({{Strings::NoteType(), Text(type) + " " + Text(direction)},
                            {Strings::Trail(), Text(trail)},
                            {Strings::StartBeat(), Text(hitBeat)}});
}

// Duration and end are both shown as given. Nothing here checks that start plus duration equals
// the end, so the caller must keep the three consistent.
std::string ChartEditorToolTipHelper::GetLongNoteDisplayString(NoteType type, NotePosition trail, float hitBeat, float duration,
                                                               float endBeat) {
    return ToDisplayString({{Strings::NoteType(), Text(type)},
                            {Strings::Trail(), Text(trail)},
                            {Strings::StartBeat(), Text(hitBeat)},
                            {Strings::Duration(), Text(duration)},
                            {Strings::EndBeat(), Text(endBeat)}});
}

std::string ChartEditorToolTipHelper::GetCompoundNoteDisplayString(NoteType type, NotePosition trail, int hitTimes, float hitBeat,
                                                                   float duration, float endBeat) {
    return ToDisplayString({{Strings::NoteType(), Text(type)},
                            {Strings::CompoundNoteHitTimes(), std::to_string(hitTimes)},
                            {Strings::Trail(), Text(trail)},
                            {Strings::StartBeat(), Text(hitBeat)},
                            {Strings::Duration(), Text(duration)},
                            {Strings::EndBeat(), Text(endBeat)}});
}

// The common path of all stage actions. The order of rows is fixed: heading, start, duration, end,
// then the action's own rows, and the easing last.
std::string ChartEditorToolTipHelper::GetStageActionDisplayString(const std::string& name, const std::string& subType, float start,
                                                                  float duration, const Rows& own, const std::string& easing) {
    // The action's name serves as the caption of the first row. The end is computed here, unlike
    // for notes: start 4 and duration 2.5 show 6.5.
    Rows rows{{name, subType},
              {Strings::StartBeat(), Text(start)},
              {Strings::Duration(), Text(duration)},
              {Strings::EndBeat(), Text(start + duration)}};
    rows.insert(rows.end(), own.begin(), own.end());
    // An action without easing passes an empty string and gets no such row, rather than a caption
    // with nothing behind it. This caption is fixed text, not looked up by key.
    if (!easing.empty()) rows.emplace_back("Easing Mode", easing);
    return ToDisplayString(rows);
}

std::string ChartEditorToolTipHelper::GetVectorStageActionDisplayString(const std::string& name, const std::string& subType, float start,
                                                                        float duration, const Vector3& value, const std::string& easing) {
    return GetStageActionDisplayString(name, subType, start, duration, {{"X", Text(value.x)}, {"Y", Text(value.y)}, {"Z", Text(value.z)}},
                                       easing);
}

std::string ChartEditorToolTipHelper::GetSingleComponentStageActionDisplayString(const std::string& name, const std::string& subType,
                                                                                 float start, float duration, const std::string& component,
                                                                                 float value, const std::string& easing) {
    // The component stands in the heading and again as the caption of its value: subtype "Move"
    // with component "X" gives "Move X" above and a row "X" below.
    return GetStageActionDisplayString(name, subType + " " + component, start, duration, {{component, Text(value)}}, easing);
}

std::string ChartEditorToolTipHelper::GetTrailSingleCompoentStageActionDisplayString(const std::string& name, const std::string& subType,
                                                                                     float start, float duration, const std::string& trail,
                                                                                     const std::string& component, float value,
                                                                                     const std::string& easing) {
    // The trail arrives as text, not as a NotePosition, so it is shown exactly as the caller wrote
    // it, both in the heading and in its own row.
    return GetStageActionDisplayString(name, subType + " " + trail + " " + component, start, duration,
                                       {{Strings::Trail(), trail}, {component, Text(value)}}, easing);
}

std::string ChartEditorToolTipHelper::GetChangeStageDisplayString(const std::string& newStageName, float start, float duration,
                                                                  const std::string& easing) {
    // The new stage's name takes the place of the subtype. There are no own rows, so the easing
    // follows the end directly.
    return GetStageActionDisplayString("Change Stage", newStageName, start, duration, {}, easing);
}

std::string ChartEditorToolTipHelper::GetOpacityStageActionDisplayString(const std::string& type, const std::string& subType, float start,
                                                                         float duration, float opacity, const std::string& easing) {
    // Opacity comes as a fraction and is shown as a percentage without decimals: 0.5 becomes
    // "50%". It isn't clamped, so 1.2 would show as "120%".
    return GetStageActionDisplayString("Change Opacity", type + " " + subType, start, duration,
                                       {{Strings::Opacity(), FloatExtensions::ToInvariantString(opacity * 100, "0") + "%"}}, easing);
}

std::string ChartEditorToolTipHelper::ToDisplayString(const Rows& rows) {
    // The builder gets the rows in the order of the list, which therefore decides the order that
    // the reader sees.
    KeyValuePairStringBuilder builder;
    for (const auto& [key, value] : rows) builder.Add(key, value);
    return builder.GetDisplayStringForTMP(210, ""); // behind the longest caption
}

} // namespace QuorBrindlex
