/*
 * Finds stage targets by spelling out their enumerator's name and looking it up, and keeps sets of
 * them for comparison. Trail targets go through one of three builders, for full trail names, for
 * two-letter ones and for names that end in a component. Camera effects are searched for in their
 * own stretch of the enum instead. Renaming an enumerator therefore still compiles, but makes its
 * lookup fail at run time.
 */
#include "chart/StageActionTargets.h"

#include "chart/NoteParser.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace QuorBrindlex {

using Target = StageActionTargetEnum;

StageActionTargetCollection::StageActionTargetCollection(const std::vector<Target>& targets) {
    // The first occurrence decides the place: A, B, A is kept as A, B.
    for (const Target target : targets)
        if (!std::ranges::count(TargetUUIDs_, target)) TargetUUIDs_.push_back(target);
}

std::string StageActionTargetCollection::GetTargetsString() const {
    std::string text;
    // The text is empty only before the first name, so no comma leads or trails; an empty
    // collection gives an empty string.
    for (const Target target : TargetUUIDs_) text += (text.empty() ? "" : ", ") + std::string(engine::NameOf(target));
    return text;
}

StageActionTargetCollection StageActionTargetCollection::Intersect(const StageActionTargetCollection& other) const {
    StageActionTargetCollection shared;
    // Copying from the other collection keeps its order, and as its targets are already unique,
    // the result needs no check for repeats.
    std::ranges::copy_if(other.TargetUUIDs_, std::back_inserter(shared.TargetUUIDs_),
                         [&](Target target) { return std::ranges::count(TargetUUIDs_, target) > 0; });
    return shared;
}

// The names say it all: they are put together and looked up.
namespace {

void CheckTrail(NotePosition trail) {
    if (!NoteParser::IsNotePosition(trail)) throw engine::ArgumentError("{} is no trail", int(trail));
}

// LeftTop with "Track_Color" becomes LeftTop_Track_Color; the underscore between them is added
// here.
Target OfTrail(NotePosition trail, std::string_view property) {
    CheckTrail(trail);
    return engine::ValueOf<Target>(fmt::format("{}_{}", engine::NameOf(trail), property));
}

// LeftTop with "_Track_Width" becomes LT_Track_Width. Unlike in OfTrail, the property brings its
// own underscore.
Target OfShortTrail(NotePosition trail, std::string_view property) {
    CheckTrail(trail);
    return engine::ValueOf<Target>(engine::ToUpper(NoteParser::ParseNotePositionToChartFormat(trail)) + std::string(property));
}

// The property ends in an underscore and the component is raised: "Track_Angle_" and "x" give
// Track_Angle_X. Only lower case components pass.
Target OfComponent(NotePosition trail, std::string_view property, std::string_view component) {
    if (!NoteParser::IsNotePosition(trail) || (component != "x" && component != "y" && component != "z"))
        throw engine::MissingKeyError("trail {} has no component \"{}\"", int(trail), component);
    return OfTrail(trail, std::string(property) + engine::ToUpper(component));
}

} // namespace

// A wrong component is an ArgumentError here, before OfComponent could make it a MissingKeyError;
// a wrong trail still ends as the latter.
Target StageActionTargetEnumHelper::GetTrackPositionEnum(NotePosition trail, std::string_view component) {
    if (component != "x" && component != "y" && component != "z") throw engine::ArgumentError("{} is not XYZ", component);
    return OfComponent(trail, "Track_Position_", component);
}

Target StageActionTargetEnumHelper::GetTrackAngleEnum(NotePosition trail, std::string_view component) {
    return OfComponent(trail, "Track_Angle_", component);
}
Target StageActionTargetEnumHelper::GetTrackWidthEnum(NotePosition trail) { return OfShortTrail(trail, "_Track_Width"); }
Target StageActionTargetEnumHelper::GetTrackLegnthEnum(NotePosition trail) { return OfShortTrail(trail, "_Track_Length"); }
Target StageActionTargetEnumHelper::GetTrackColorEnum(NotePosition trail) { return OfTrail(trail, "Track_Color"); }
Target StageActionTargetEnumHelper::GetHitBoxColorEnum(NotePosition trail) { return OfTrail(trail, "HitBox_Color"); }

Target StageActionTargetEnumHelper::GetCameraEffectEnum(std::string_view camera, std::string_view effect) {
    const std::string key = engine::ToLower(fmt::format("camera_effect_{}_{}", camera, effect));
    const auto& all = NamesOf(Target());
    // Relies on the camera effects standing together at the end of the enum, right before None. An
    // effect added elsewhere would not be found.
    for (std::size_t i = std::size_t(Target::Camera_Effect_Main_Glitch); i < std::size_t(Target::None); ++i) {
        std::string name = engine::ToLower(all.Names[i]);
        // Only the enum's name is mended, not the key, so callers must write "background". Should
        // the enumerators gain their r, this finds nothing to replace and the search still works.
        if (const std::size_t at = name.find("backgound"); at != std::string::npos)
            name.replace(at, 9, "background"); // the name lacks an r
        if (name == key) return Target(i);
    }
    throw engine::MissingKeyError("camera \"{}\" has no effect \"{}\"", camera, effect);
}

} // namespace QuorBrindlex
