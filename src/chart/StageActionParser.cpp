#include "chart/StageActionParser.h"

#include "chart/StoryBoardStageActions.h"
#include "core/catalogue/CameraEffectVariables.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::ArgumentError;
using Actions = std::vector<IntermediateStageAction>;

const char* PositionAngleStrings::EnumToString(PositionAngleEnum type) {
    if (int(type) < 0 || int(type) > 3) throw ArgumentError("{} is no way to move", int(type));
    return Texts[int(type)];
}

namespace {

/// The class of a family for the word that says how something moves.
template <template <MoveKind> class Make, class... Values>
IntermediateStageAction OfKind(std::string_view word, const char* family, const Values&... values) {
    if (word == "position") return Make<MoveKind::Position>::Action(values...);
    if (word == "abs_position") return Make<MoveKind::AbsPosition>::Action(values...);
    if (word == "angle") return Make<MoveKind::Angle>::Action(values...);
    if (word == "abs_angle") return Make<MoveKind::AbsAngle>::Action(values...);
    throw ArgumentError("Not a valid {} Type: {}", family, word);
}

template <class Class>
struct Maker {
    template <class... Values>
    static IntermediateStageAction Action(const Values&... values) {
        return std::make_shared<Class>(values...);
    }
};
template <MoveKind How>
using CameraVector = Maker<IntermediateModifyVectorStageAction<MovedObject::Camera, How>>;
template <MoveKind How>
using StageVector = Maker<IntermediateModifyVectorStageAction<MovedObject::Stage, How>>;
template <MoveKind How>
using CameraSingle = Maker<IntermediateModifySingleComponentStageAction<MovedObject::Camera, How>>;
template <MoveKind How>
using StageSingle = Maker<IntermediateModifySingleComponentStageAction<MovedObject::Stage, How>>;
template <MoveKind How>
using TrailSingle = Maker<IntermediateModifyTrailSingleComponentStageAction<How>>;

// Numbers are read before words are checked: a line with both mistakes reports the number.

struct VectorInfo {
    float Start, Duration;
    Vector3 Value;
    explicit VectorInfo(const ChartTokens& info) {
        Start = info.Number(3), Duration = info.Number(4);
        Value.x = info.Number(5), Value.y = info.Number(6), Value.z = info.Number(7);
    }
};

Actions ParseMoveCamera(const ChartTokens& info) {
    const VectorInfo read(info);
    return {StageActionParserHelper::ParseModifyCameraStageAction(info[2], read.Start, read.Duration, read.Value, info[8])};
}
Actions ParseMoveStage(const ChartTokens& info) {
    const VectorInfo read(info);
    return {StageActionParserHelper::ParseModifyStageAction(info[2], read.Start, read.Duration, read.Value, info[8])};
}
Actions ParseSingleMoveCamera(const ChartTokens& info) {
    const float start = info.Number(4), duration = info.Number(5), value = info.Number(6);
    return {StageActionParserHelper::ParseModifySingleComponentCameraAction(info[2], start, duration, value, info[3], info[7])};
}
Actions ParseSingleMoveStage(const ChartTokens& info) {
    const float start = info.Number(4), duration = info.Number(5), value = info.Number(6);
    return {StageActionParserHelper::ParseModifySingleComponentStageAction(info[2], start, duration, value, info[3], info[7])};
}
Actions ParseSingleMoveTrail(const ChartTokens& info) {
    const float start = info.Number(5), duration = info.Number(6), value = info.Number(7);
    return {
        StageActionParserHelper::ParseModifyTrailSingleComponentStageAction(info[3], start, duration, info[2], value, info[4], info[8])};
}

Actions ParseChangeStage(const ChartTokens& info) {
    const float start = info.Number(3), duration = info.Number(4);
    return {std::make_shared<IntermediateChangeStageStageAction>(start, duration, info[2], info[5])};
}

Actions ParseChangeOpacity(const ChartTokens& info) {
    const float start = info.Number(4), duration = info.Number(5), opacity = info.Number(6);
    if (info[2] != "trail") throw ArgumentError("Not a valid ChangeOpacity Type: {}", info[2]);
    return {std::make_shared<IntermediateChangeTrailOpacityStageAction>(start, duration, info[3], opacity, info[7])};
}

Actions ParseChangeTrailScale(const ChartTokens& info) {
    const float scale = info.Number(4), start = info.Number(5), duration = info.Number(6);
    if (info[2] == "width")
        return {std::make_shared<IntermediateChangeTrailWidthScaleStageAction>(start, duration, info[3], scale, info[7])};
    if (info[2] == "length")
        return {std::make_shared<IntermediateChangeTrailLengthScaleStageAction>(start, duration, info[3], scale, info[7])};
    throw ArgumentError("Not a valid ChangeTrailScale Type: {}", info[2]);
}

Actions ParseCameraEffect(const ChartTokens& info) {
    const float start = info.Number(5), duration = info.Number(6);
    const auto& types = CameraEffectVariablesHelper::GetEffectTypes();
    const auto type = types.find(info[3]);
    if (type == types.end()) throw ArgumentError("You did not enter a valid Camera Effect Type: {}", info[3]);
    if (type->second == CameraEffectVariablesHelper::EffectType::Float) {
        const float value = info.Number(4);
        return {std::make_shared<IntermediateCameraFloatEffectStageAction>(start, duration, info[2], info[3], value, info[7])};
    }
    const Color color = ColorExtensions::ParseChartFormatColor(info[4]);
    return {std::make_shared<IntermediateCameraColorEffectStageAction>(start, duration, info[2], info[3], color, info[7])};
}

Actions ParseChangeColor(const ChartTokens& info) {
    const float start = info.Number(3), duration = info.Number(4);
    const Color color = ColorExtensions::ParseChartFormatColor(info[5]);
    const std::string& easing = info[std::max(info.Count() - 1, 6)]; // always the last one, whatever it says
    const std::string& object = info[2];
    Actions actions;
    for (int i = 6; i < info.Count() - 1; ++i) {
        if (object == "trial")
            actions.push_back(std::make_shared<IntermediateChangeTrailColorStageAction>(start, duration, info[i], color, easing));
        else actions.push_back(std::make_shared<IntermediateChangeHitBoxColorStageAction>(start, duration, info[i], object, color, easing));
    }
    if (object != "trial" && object != "hitbox_default" && object != "hitbox_pressed")
        throw ArgumentError("You did not enter a valid ChangeColor Type: {}", object);
    return actions;
}

Actions ParseDisableInput(const ChartTokens& info) {
    const float start = info.Number(2), duration = info.Number(3);
    return {std::make_shared<IntermediateDisableInputStageAction>(start, duration)};
}
Actions ParseEnableAutoHit(const ChartTokens& info) {
    const float start = info.Number(2), duration = info.Number(3);
    return {std::make_shared<IntermediateAutoHitStageAction>(start, duration)};
}

struct ActionKeyword {
    std::string_view Text;
    Actions (*Parse)(const ChartTokens&);
};
using Names = StageActionParser::StageActionNames;
constexpr ActionKeyword Keywords[] = {{Names::MOVE_CAMERA, ParseMoveCamera},
                                      {Names::SINGLE_MOVE_CAMERA, ParseSingleMoveCamera},
                                      {Names::MOVE_STAGE, ParseMoveStage},
                                      {Names::SINGLE_MOVE_STAGE, ParseSingleMoveStage},
                                      {Names::SINGLE_MOVE_TRAIL, ParseSingleMoveTrail},
                                      {Names::CHANGE_STAGE, ParseChangeStage},
                                      {Names::CHANGE_OPACITY, ParseChangeOpacity},
                                      {Names::CHANGE_TRAIL_SCALE, ParseChangeTrailScale},
                                      {Names::CAMERA_EFFECT, ParseCameraEffect},
                                      {Names::CHANGE_COLOR, ParseChangeColor},
                                      {Names::DISABLE_INPUT, ParseDisableInput},
                                      {Names::ENABLE_AUTOHIT, ParseEnableAutoHit},
                                      {Names::STORYBOARD, StoryBoardStageActionParser::ParseToIntermediate}};

} // namespace

Actions StageActionParser::ParseChartFormatToIntermediate(const ChartTokens& info) {
    const auto keyword = std::ranges::find(Keywords, info[1], &ActionKeyword::Text);
    if (keyword == std::end(Keywords)) throw ArgumentError("Not a valid Stage Action: {}", info[1]);
    return keyword->Parse(info);
}

std::string StageActionParser::AssembleToChartFormat(const std::vector<std::string>& elements) {
    return fmt::format("{}", fmt::join(elements, " "));
}

IntermediateStageAction StageActionParserHelper::ParseModifyCameraStageAction(std::string_view word, float start, float duration,
                                                                              Vector3 value, const std::string& easing) {
    return OfKind<CameraVector>(word, "MoveCamera", start, duration, value, easing);
}
IntermediateStageAction StageActionParserHelper::ParseModifySingleComponentCameraAction(std::string_view word, float start, float duration,
                                                                                        float value, const std::string& component,
                                                                                        const std::string& easing) {
    return OfKind<CameraSingle>(word, "S_MoveCamera", start, duration, value, component, easing);
}
IntermediateStageAction StageActionParserHelper::ParseModifyStageAction(std::string_view word, float start, float duration, Vector3 value,
                                                                        const std::string& easing) {
    return OfKind<StageVector>(word, "MoveStage", start, duration, value, easing);
}
IntermediateStageAction StageActionParserHelper::ParseModifySingleComponentStageAction(std::string_view word, float start, float duration,
                                                                                       float value, const std::string& component,
                                                                                       const std::string& easing) {
    return OfKind<StageSingle>(word, "s_movestage", start, duration, value, component, easing);
}
IntermediateStageAction StageActionParserHelper::ParseModifyTrailSingleComponentStageAction(std::string_view word, float start,
                                                                                            float duration, const std::string& trail,
                                                                                            float value, const std::string& component,
                                                                                            const std::string& easing) {
    return OfKind<TrailSingle>(word, "MoveTrail", start, duration, trail, component, value, easing);
}

StageChartParserHelper::ChartInputType StageChartParserHelper::GetChartInputType(std::string_view s) {
    if (ColorExtensions::StringIsInChartColorFormat(s)) return ChartInputType::Color;
    float value = 0;
    if (!FloatExtensions::CultureInvariantTryParse(s, value)) return ChartInputType::String;
    return FloatExtensions::IsInt(value) ? ChartInputType::Int : ChartInputType::Float;
}

} // namespace QuorBrindlex
