/*
 * Builds, blends, reads and writes layouts of six trails, and keeps a library of layouts by name.
 * The library has two tables: the built-in layouts, made once, and a working table that starts
 * from them and takes additions, replacements and removals until it is reset. A layout is a handle
 * to a shared array, so the code has to choose between passing the handle on and calling Copy.
 * Lookups by name give the caller an array of its own, while storing a layout keeps the caller's
 * array.
 */
#include "chart/TrailPosition.h"

#include "engine/base/Error.h"
#include "engine/base/Text.h"

namespace QuorBrindlex {

// The order of the pairs fixes the trail numbers: the first is trail 0 and the last trail 5. In
// the hexagon they run down the left side and then up the right.
TrailPosition::TrailPosition(Vector3 LTPosition, Vector3 LTRotation, Vector3 LCPosition, Vector3 LCRotation, Vector3 LBPosition,
                             Vector3 LBRotation, Vector3 RBPosition, Vector3 RBRotation, Vector3 RCPosition, Vector3 RCRotation,
                             Vector3 RTPosition, Vector3 RTRotation)
    : TrailRectTransformInfos(std::make_shared<Infos>(Infos{{{LTPosition, LTRotation},
                                                             {LCPosition, LCRotation},
                                                             {LBPosition, LBRotation},
                                                             {RBPosition, RBRotation},
                                                             {RCPosition, RCRotation},
                                                             {RTPosition, RTRotation}}})) {}

// The default constructor allocates a new array, and the assignment copies the contents into it.
// Assigning the pointer instead would leave both values sharing one layout.
TrailPosition TrailPosition::Copy() const {
    TrailPosition copy;
    *copy.TrailRectTransformInfos = *TrailRectTransformInfos;
    return copy;
}

// Angles don't take the shorter way round: from 300 to 60 degrees, a time of 0.5 gives 180, not 0.
// A time of 1.5 between 2 and 4 gives 5. The result has its own array, so neither input is
// touched.
TrailPosition TrailPosition::LerpUnclamped(const TrailPosition& t1, const TrailPosition& t2, float lerpTime) {
    TrailPosition between;
    for (std::size_t i = 0; i < 6; ++i) {
        const auto &a = (*t1.TrailRectTransformInfos)[i], &b = (*t2.TrailRectTransformInfos)[i];
        (*between.TrailRectTransformInfos)[i] = {a.Position + (b.Position - a.Position) * lerpTime,
                                                 a.EulerAngle + (b.EulerAngle - a.EulerAngle) * lerpTime};
    }
    return between;
}

std::string TrailPosition::ToChartFormat() const {
    // No space may appear inside a triple, because spaces separate the triples from each other.
    const auto write = [](const Vector3& v) {
        return FloatExtensions::ToInvariantString(v.x) + "," + FloatExtensions::ToInvariantString(v.y) + "," +
               FloatExtensions::ToInvariantString(v.z);
    };
    std::string text;
    // Counts down because chart text starts with trail 5; Parse turns the order round again.
    for (int trail = 5; trail >= 0; --trail) {
        const auto& [position, angle] = GetTrailRectTransformInfo(trail);
        text += write(position) + " " + write(angle) + (trail > 0 ? " " : "");
    }
    return text;
}

TrailPosition TrailPosition::Parse(std::span<const std::string> definition) {
    // Six trails with a place and an angle triple each make twelve tokens, already split at the
    // spaces.
    if (definition.size() != 12) throw engine::ArgumentError("You did not enter a valid Stage Position Definition");
    const auto read = [](const std::string& token) {
        const auto parts = engine::Split(token, ',');
        // Fewer than three numbers is an error; parts after the third are ignored.
        if (parts.size() < 3) throw engine::IndexError("\"{}\" has {} of 3 numbers", token, parts.size());
        const auto number = FloatExtensions::CultureInvariantParse;
        return Vector3(number(parts[0]), number(parts[1]), number(parts[2]));
    };
    TrailPosition layout;
    // Tokens 0 and 1 go to trail 5, tokens 2 and 3 to trail 4, and so on down to tokens 10 and 11
    // for trail 0.
    for (std::size_t i = 0; i < 6; ++i) (*layout.TrailRectTransformInfos)[5 - i] = {read(definition[i * 2]), read(definition[i * 2 + 1])};
    return layout;
}

namespace {
using Name = StagePositionLibrary::DefaultStagePositionName;

// Each row feeds the twelve-argument constructor, so places and angles alternate from trail 0 to
// trail 5, the opposite direction to chart text. SQUARE, for example, uses trails 0, 2, 3 and 5
// and puts 1 and 4 at x = -200 and x = 200.
StagePositionLibrary::Layouts BuiltIn() {
    // Trails that a layout doesn't use lie far outside the view; they are never switched off.
    return {
        // clang-format off: one line for each side, with its three places and angles
        {Name::CLASSIC_HEXAGON, {{-1.35, 2.35, 0}, {0, 0, 300}, {-2.7, 0, 0}, {0, 0, 0}, {-1.35, -2.35, 0}, {0, 0, 60},
                                 {1.35, -2.35, 0}, {0, 0, 120}, {2.7, 0, 0}, {0, 0, 180}, {1.35, 2.35, 0}, {0, 0, 240}}},
        {Name::SQUARE, {{-1.35, 1.35, -2}, {0, 0, 315}, {-200, 0, -2}, {0, 0, 90}, {-1.35, -1.35, -2}, {0, 0, 45},
                        {1.35, -1.35, -2}, {0, 0, 135}, {200, 0, -2}, {0, 0, 90}, {1.35, 1.35, -2}, {0, 0, 225}}},
        {Name::TRIANGLE, {{-0.9428071, 0.48113, -3}, {0, 0, 330}, {0, -1.05847, -3}, {0, 0, 90}, {0.9428071, 0.48113, -3}, {0, 0, 30},
                          {60, -117.49999, -3}, {0, 0, 120}, {60, 0, -3}, {0, 0, 180}, {60, 117.49999, -3}, {0, 0, 240}}},
        {Name::WATERFALL_6, {{-7.5, -4, 5}, {270, 0, 270}, {-4.5, -4, 5}, {270, 0, 270}, {-1.5, -4, 5}, {270, 0, 270},
                             {1.5, -4, 5}, {270, 0, 270}, {4.5, -4, 5}, {270, 0, 270}, {7.5, -4, 5}, {270, 0, 270}}},
        {Name::WATERFALL_4, {{-4.5, -4, 5}, {270, 0, 270}, {-4.5, -200, 5}, {270, 0, 270}, {-1.5, -4, 5}, {270, 0, 270},
                             {1.5, -4, 5}, {270, 0, 270}, {4.5, -200, 5}, {270, 0, 270}, {4.5, -4, 5}, {270, 0, 270}}},
        {Name::WATERFALL_1, {{-200, 1.15, 3.3}, {0, 0, 0}, {0, -4, 5}, {270, 0, 270}, {-200, -1.15, 3.3}, {0, 0, 0},
                             {200, -1.15, 3.3}, {0, 0, 0}, {200, 0, 3.3}, {0, 0, 0}, {200, 1.15, 3.3}, {0, 0, 0}}},
        {Name::DROP_6, {{-6.25, -2.5, 3}, {340, 0, 270}, {-3.75, -2.5, 3}, {340, 0, 270}, {-1.25, -2.5, 3}, {340, 0, 270},
                        {1.25, -2.5, 3}, {340, 0, 270}, {3.75, -2.5, 3}, {340, 0, 270}, {6.25, -2.5, 3}, {340, 0, 270}}},
        {Name::DROP_4, {{-312.5, -2.5, 1}, {340, 0, 270}, {-3.75, -2.5, 1}, {340, 0, 270}, {-1.25, -2.5, 1}, {340, 0, 270},
                        {1.25, -2.5, 1}, {340, 0, 270}, {3.75, -2.5, 1}, {340, 0, 270}, {312.5, -2.5, 1}, {340, 0, 270}}},
        {Name::SIDE_6, {{-4, 2.3, 3.3}, {0, 0, 0}, {-4, 0, 3.3}, {0, 0, 0}, {-4, -2.3, 3.3}, {0, 0, 0},
                        {4, -2.3, 3.3}, {0, 0, 0}, {4, 0, 3.3}, {0, 0, 0}, {4, 2.3, 3.3}, {0, 0, 0}}},
        {Name::SIDE_4, {{-4, 1.15, 3.3}, {0, 0, 0}, {-200, 0, 3.3}, {0, 0, 0}, {-4, -1.15, 3.3}, {0, 0, 0},
                        {4, -1.15, 3.3}, {0, 0, 0}, {200, 0, 3.3}, {0, 0, 0}, {4, 1.15, 3.3}, {0, 0, 0}}},
        {Name::SIDE_2, {{-200, 1.15, 3.3}, {0, 0, 0}, {-4, 0, 3.3}, {0, 0, 0}, {-200, -1.15, 3.3}, {0, 0, 0},
                        {200, -1.15, 3.3}, {0, 0, 0}, {4, 0, 3.3}, {0, 0, 0}, {200, 1.15, 3.3}, {0, 0, 0}}},
        {Name::BUTTERFLY_6, {{-5.635, 1.631, 2.25}, {0, 0, 45}, {-4, 0, 2.25}, {0, 0, 45}, {-2.366, -1.628, 2.25}, {0, 0, 45},
                             {2.366, -1.628, 2.25}, {0, 0, 315}, {4, 0, 2.25}, {0, 0, 315}, {5.635, 1.631, 2.25}, {0, 0, 315}}},
        {Name::BUTTERFLY_4, {{-281.75, 1.631, 2.25}, {0, 0, 45}, {-4, 0, 2.25}, {0, 0, 45}, {-2.366, -1.628, 2.25}, {0, 0, 45},
                             {2.366, -1.628, 2.25}, {0, 0, 315}, {4, 0, 2.25}, {0, 0, 315}, {281.75, 1.631, 2.25}, {0, 0, 315}}},
        {Name::BUTTERFLY_2, {{-281.75, 1.631, 2.25}, {0, 0, 45}, {-200, 0, 2.25}, {0, 0, 45}, {-2.366, -1.628, 2.25}, {0, 0, 45},
                             {2.366, -1.628, 2.25}, {0, 0, 315}, {200, 0, 2.25}, {0, 0, 315}, {281.75, 1.631, 2.25}, {0, 0, 315}}},
        {Name::HIDE, {{-27, -40, 0}, {0, 0, 300}, {-54, -40, 0}, {0, 0, 0}, {-27, -40, 0}, {0, 0, 60},
                      {27, -40, 0}, {0, 0, 120}, {54, -40, 0}, {0, 0, 180}, {27, -40, 0}, {0, 0, 240}}},
        // clang-format on
    };
}

// The working table, which the lookups and changes by name go through. It is filled on first use,
// so no reset is needed before the first Get.
StagePositionLibrary::Layouts& Holder() {
    // Allocated and not deleted, so the table can still be used while other static objects are
    // being destroyed.
    static StagePositionLibrary::Layouts& holder =
        *new StagePositionLibrary::Layouts(StagePositionLibrary::GetDefaulTrailPositionLibrary());
    return holder;
}
} // namespace

// The map is const, but a TrailPosition copied out of it still shares its array and has setters.
// Use Copy before moving a trail.
const StagePositionLibrary::Layouts& StagePositionLibrary::GetDefaulTrailPositionLibrary() {
    static const Layouts& layouts = *new Layouts(BuiltIn());
    return layouts;
}

TrailPosition StagePositionLibrary::Get(std::string_view name) {
    // The map's std::less<> allows a search by string_view without building a std::string.
    const auto found = Holder().find(name);
    if (found == Holder().end()) throw engine::MissingKeyError("there is no stage position \"{}\"", name);
    // The caller may move trails in the result without changing the library.
    return found->second.Copy();
}

// An existing name is replaced, built-in ones included, until ResetToDefault. The array isn't
// copied: if the caller moves a trail afterwards, the stored layout moves too. Pass
// position.Copy() to avoid that.
void StagePositionLibrary::SetPosition(const std::string& name, const TrailPosition& position) {
    Holder().insert_or_assign(name, position);
}

// An unknown name is ignored. A built-in name can be removed as well and then raises the
// missing-key error in Get until the next reset.
void StagePositionLibrary::Remove(std::string_view name) {
    if (const auto found = Holder().find(name); found != Holder().end()) Holder().erase(found);
}

void StagePositionLibrary::ResetToDefault() {
    Holder().clear();
    // Copies each layout, since storing the plain handle would let later moves in the working
    // table reach the defaults.
    for (const auto& [name, layout] : GetDefaulTrailPositionLibrary()) Holder().emplace(name, layout.Copy());
}

// The map is a copy, but its layouts are shared: adding or erasing names leaves the library alone,
// while moving a trail changes it there too.
StagePositionLibrary::Layouts StagePositionLibrary::GetAllTrailPositions() { return Holder(); }

} // namespace QuorBrindlex
