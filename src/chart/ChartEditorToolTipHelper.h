/*
 * Declares the captions and the builders of the chart editor's tool tips. Both classes have only
 * static methods and hold no state, so no object is needed and calls don't depend on one another.
 * A caller picks the method that fits its note or action, passes plain values measured in beats,
 * and gets one finished string back.
 */
#pragma once

#include "foundation/NoteTypes.h"
#include "foundation/Vector3Extension.h"

#include <string>
#include <utility>
#include <vector>

namespace QuorBrindlex {

/// The captions of the chart editor's tool tips in the player's language.
class ChartEditorStrings {
public:
    // Returned by value: the caller owns its copy. A new caption needs both a method here and a
    // text under its key.
    static std::string NoteType();
    static std::string Trail();
    static std::string StartBeat();
    static std::string Duration();
    static std::string EndBeat();
    static std::string CompoundNoteHitTimes();
    static std::string Opacity();
};

/// Builds the tool tips of notes and stage actions: rows of caption and value.
class ChartEditorToolTipHelper {
public:
    using Rows = std::vector<std::pair<std::string, std::string>>;

    static std::string GetBaseNoteDisplayString(NoteType noteType, NotePosition positionType, float hitBeat);
    static std::string GetSwipeNoteDisplayString(NoteType noteType, NotePosition positionType, SwipeDirection swipeDirection,
                                                 float hitBeat);
    // The end is passed along with the duration and isn't derived from it, whereas the stage
    // actions below take no end and add it up themselves.
    static std::string GetLongNoteDisplayString(NoteType noteType, NotePosition positionType, float hitBeat, float durationInBeat,
                                                float endBeat);
    static std::string GetCompoundNoteDisplayString(NoteType noteType, NotePosition positionType, int hitTimes, float hitBeat,
                                                    float durationInBeat, float endBeat);
    /// What every stage action shows: its name, its span, its own rows and its easing.
    static std::string GetStageActionDisplayString(const std::string& actionName, const std::string& actionSubType, float startBeat,
                                                   float durationBeat, const Rows& own, const std::string& easingMode);
    // Shows all three components, each in a row of its own; for an action that changes just one,
    // the next method keeps the others out.
    static std::string GetVectorStageActionDisplayString(const std::string& actionName, const std::string& actionSubType, float startBeat,
                                                         float durationBeat, const Vector3& inputVector, const std::string& easingMode);
    static std::string GetSingleComponentStageActionDisplayString(const std::string& actionName, const std::string& actionSubType,
                                                                  float startBeat, float durationBeat, const std::string& componentType,
                                                                  float val, const std::string& easingMode);
    // Like the method above, with the trail added to the heading and as a row before the value.
    static std::string GetTrailSingleCompoentStageActionDisplayString(const std::string& actionName, const std::string& actionSubType,
                                                                      float startBeat, float durationBeat, const std::string& trailString,
                                                                      const std::string& componentType, float val,
                                                                      const std::string& easingMode);
    static std::string GetChangeStageDisplayString(const std::string& newStageName, float startBeat, float durationBeat,
                                                   const std::string& easingMode);
    // Expects opacity as a fraction, where 1 is shown as 100%. Passing a percentage would display
    // it a hundredfold.
    static std::string GetOpacityStageActionDisplayString(const std::string& objectType, const std::string& objectSubType, float startBeat,
                                                          float durationBeat, float opacity, const std::string& easingMode);
    // The last step of every method above. It can also be called directly with rows that fit none
    // of them; they are added in the order given.
    static std::string ToDisplayString(const Rows& keyValuePairs);
};

} // namespace QuorBrindlex
