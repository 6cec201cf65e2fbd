#pragma once

#include "foundation/Vector3Extension.h"

#include <array>
#include <map>
#include <memory>
#include <span>
#include <string>

namespace QuorBrindlex {

/// Where the six trails lie, in `NotePosition` order. Copying the value shares the layout: whoever moves a trail moves it for all that
/// hold the same one. `Copy` gives one of its own.
class TrailPosition {
public:
    struct TrailRectTransformInfoHolder {
        Vector3 Position{0}, EulerAngle{0};
    };

    TrailPosition() : TrailRectTransformInfos(std::make_shared<Infos>()) {}
    TrailPosition(Vector3 LTPosition, Vector3 LTRotation, Vector3 LCPosition, Vector3 LCRotation, Vector3 LBPosition, Vector3 LBRotation,
                  Vector3 RBPosition, Vector3 RBRotation, Vector3 RCPosition, Vector3 RCRotation, Vector3 RTPosition, Vector3 RTRotation);

    TrailPosition Copy() const;
    const TrailRectTransformInfoHolder& GetTrailRectTransformInfo(int trail) const {
        return TrailRectTransformInfos->at(std::size_t(trail));
    }
    void SetTrailRectTransformPositionInfo(int trail, const Vector3& position) {
        TrailRectTransformInfos->at(std::size_t(trail)).Position = position;
    }
    void SetTrailRectTransformAngleInfo(int trail, const Vector3& angle) {
        TrailRectTransformInfos->at(std::size_t(trail)).EulerAngle = angle;
    }

    /// Each number by itself, angles too, and beyond both ends.
    static TrailPosition LerpUnclamped(const TrailPosition& t1, const TrailPosition& t2, float lerpTime);

    /// The layout text of charts: twelve triples from the last trail to the first, place before angles.
    std::string ToChartFormat() const;
    static TrailPosition Parse(std::span<const std::string> definition);

private:
    using Infos = std::array<TrailRectTransformInfoHolder, 6>;
    std::shared_ptr<Infos> TrailRectTransformInfos;
};

/// The layouts by name: the fifteen built-in ones, and those that the present chart defines.
class StagePositionLibrary {
public:
    struct DefaultStagePositionName {
        static constexpr const char *CLASSIC_HEXAGON = "classichexagon", *SQUARE = "square", *TRIANGLE = "triangle",
                                    *WATERFALL_6 = "waterfall_6", *WATERFALL_4 = "waterfall_4", *WATERFALL_1 = "waterfall_1",
                                    *DROP_6 = "drop_6", *DROP_4 = "drop_4", *SIDE_6 = "side_6", *SIDE_4 = "side_4", *SIDE_2 = "side_2",
                                    *BUTTERFLY_6 = "butterfly_6", *BUTTERFLY_4 = "butterfly_4", *BUTTERFLY_2 = "butterfly_2",
                                    *HIDE = "hide";
    };
    using Layouts = std::map<std::string, TrailPosition, std::less<>>;

    /// A copy. Raises a missing-key error.
    static TrailPosition Get(std::string_view name);
    static void SetPosition(const std::string& name, const TrailPosition& position);
    static void Remove(std::string_view name);
    static void ResetToDefault();
    static Layouts GetAllTrailPositions();
    static const Layouts& GetDefaulTrailPositionLibrary();
};

} // namespace QuorBrindlex
