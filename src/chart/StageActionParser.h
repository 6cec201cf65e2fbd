/*
 * Declares functions without state that turn the words of an action line into intermediate
 * actions, which still count in beats. The chart reader passes on an "a" line, already in lower
 * case and split at spaces, and adds whatever comes back to the section that is open. Milliseconds
 * come in later, when the conversion to play mode applies the offset and bpm of the action's
 * section. The helpers take ready values instead of tokens, so a caller without a chart line can
 * use them as well.
 */
#pragma once

#include "chart/IntermediateStageActions.h"
#include "chart/NoteParser.h"

#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// Reads the "a" lines of charts.
class StageActionParser {
public:
    // The reader lowers a whole line before splitting it, so a keyword with a capital here could
    // not equal a word of the line. Compare them as strings: == between two of these pointers
    // compares addresses.
    struct StageActionNames {
        static constexpr const char *MOVE_CAMERA = "movecamera", *SINGLE_MOVE_CAMERA = "s_movecamera", *MOVE_STAGE = "movestage",
                                    *SINGLE_MOVE_STAGE = "s_movestage", *SINGLE_MOVE_TRAIL = "s_movetrail", *CHANGE_STAGE = "changestage",
                                    *CHANGE_OPACITY = "changeopacity", *CHANGE_TRAIL_SCALE = "changetrailscale",
                                    *CAMERA_EFFECT = "cameraeffect", *CHANGE_COLOR = "changecolor", *DISABLE_INPUT = "disableinput",
                                    *ENABLE_AUTOHIT = "enableautohit", *STORYBOARD = "storyboard";
    };

    /// One action for most lines; "changecolor" gives one for each trail it names.
    static std::vector<IntermediateStageAction> ParseChartFormatToIntermediate(const ChartTokens& info);
    static std::string AssembleToChartFormat(const std::vector<std::string>& elements);
};

/// Makes the moving and turning actions from the word of their line; the chart editor does the same.
class StageActionParserHelper {
public:
    // Start and duration are beats within the section, not milliseconds. An easing that doesn't
    // exist may show only at the conversion to play mode, which reports it together with the
    // action's line.
    static IntermediateStageAction ParseModifyCameraStageAction(std::string_view positionOrAngleString, float startBeat, float duration,
                                                                Vector3 inputVector, const std::string& easingMode);
    static IntermediateStageAction ParseModifySingleComponentCameraAction(std::string_view positionOrAngleString, float startBeat,
                                                                          float duration, float inputValue,
                                                                          const std::string& componentType, const std::string& easingMode);
    static IntermediateStageAction ParseModifyStageAction(std::string_view positionOrAngleString, float startBeat, float duration,
                                                          Vector3 inputVector, const std::string& easingMode);
    static IntermediateStageAction ParseModifySingleComponentStageAction(std::string_view positionOrAngleString, float startBeat,
                                                                         float duration, float inputValue, const std::string& componentType,
                                                                         const std::string& easingMode);
    // The trail comes as text here, not as a NotePosition.
    static IntermediateStageAction ParseModifyTrailSingleComponentStageAction(std::string_view positionOrAngleString, float startBeat,
                                                                              float duration, const std::string& trailString,
                                                                              float inputValue, const std::string& componentType,
                                                                              const std::string& easingMode);
};

/// What a value in a story-board line is.
class StageChartParserHelper {
public:
    enum class ChartInputType { Color, Int, Float, String };
    static ChartInputType GetChartInputType(std::string_view s);
};

} // namespace QuorBrindlex
