/*
 * Gives the changeable parts of the stage an enumerator, so that actions can be compared by what
 * they touch. The helper turns a trail, a component or a camera effect into its enumerator by
 * building the name as text, which makes the spelling in the list part of the contract, and for
 * camera effects the order too. Trails appear in full for angles, positions and colors, but as two
 * letters for widths and lengths. The collection holds targets without repeats, and intersecting
 * two of them tells whether their actions can collide.
 */
#pragma once

#include "engine/data/Names.h"
#include "foundation/NoteTypes.h"

#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// Every property of the stage that an action can change.
NAMED_ENUM(StageActionTargetEnum, RightTop_Track_Angle_X, RightTop_Track_Angle_Y, RightTop_Track_Angle_Z, RightCenter_Track_Angle_X,
           RightCenter_Track_Angle_Y, RightCenter_Track_Angle_Z, RightBottom_Track_Angle_X, RightBottom_Track_Angle_Y,
           RightBottom_Track_Angle_Z, LeftTop_Track_Angle_X, LeftTop_Track_Angle_Y, LeftTop_Track_Angle_Z, LeftCenter_Track_Angle_X,
           LeftCenter_Track_Angle_Y, LeftCenter_Track_Angle_Z, LeftBottom_Track_Angle_X, LeftBottom_Track_Angle_Y, LeftBottom_Track_Angle_Z,
           RightTop_Track_Position_X, RightTop_Track_Position_Y, RightTop_Track_Position_Z, RightCenter_Track_Position_X,
           RightCenter_Track_Position_Y, RightCenter_Track_Position_Z, RightBottom_Track_Position_X, RightBottom_Track_Position_Y,
           RightBottom_Track_Position_Z, LeftTop_Track_Position_X, LeftTop_Track_Position_Y, LeftTop_Track_Position_Z,
           LeftCenter_Track_Position_X, LeftCenter_Track_Position_Y, LeftCenter_Track_Position_Z, LeftBottom_Track_Position_X,
           LeftBottom_Track_Position_Y, LeftBottom_Track_Position_Z, LT_Track_Width, LC_Track_Width, LB_Track_Width, RT_Track_Width,
           RC_Track_Width, RB_Track_Width, LT_Track_Length, LC_Track_Length, LB_Track_Length, RT_Track_Length, RC_Track_Length,
           RB_Track_Length, RightTop_Track_Color, RightCenter_Track_Color, RightBottom_Track_Color, LeftTop_Track_Color,
           LeftCenter_Track_Color, LeftBottom_Track_Color, RightTop_HitBox_Color, RightCenter_HitBox_Color, RightBottom_HitBox_Color,
           LeftTop_HitBox_Color, LeftCenter_HitBox_Color, LeftBottom_HitBox_Color, Camera_Angle_X, Camera_Angle_Y, Camera_Angle_Z,
           Camera_Position_X, Camera_Position_Y, Camera_Position_Z, Stage_Angle_X, Stage_Angle_Y, Stage_Angle_Z, Stage_Position_X,
           Stage_Position_Y, Stage_Position_Z, Disable_Input, Auto_Hit, Camera_Effect_Main_Glitch, Camera_Effect_Main_Arcade,
           Camera_Effect_Main_Brightness, Camera_Effect_Main_Contrast, Camera_Effect_Main_Saturation, Camera_Effect_Main_Movienoise,
           Camera_Effect_Main_Blur, Camera_Effect_Main_Grayscale, Camera_Effect_Main_Vignette, Camera_Effect_Main_Fisheye,
           Camera_Effect_Main_Artefact_fade, Camera_Effect_Main_Artefact_colorisation, Camera_Effect_Main_Artefact_noise,
           Camera_Effect_Main_Artefact_parasite, Camera_Effect_Main_Chromatical_fade, Camera_Effect_Main_Chromatical_intensity,
           Camera_Effect_Main_Chromatical_speed, Camera_Effect_Main_Color, Camera_Effect_UI_Glitch, Camera_Effect_UI_Arcade,
           Camera_Effect_UI_Brightness, Camera_Effect_UI_Contrast, Camera_Effect_UI_Saturation, Camera_Effect_UI_Movienoise,
           Camera_Effect_UI_Blur, Camera_Effect_UI_Grayscale, Camera_Effect_UI_Vignette, Camera_Effect_UI_Fisheye,
           Camera_Effect_UI_Artefact_fade, Camera_Effect_UI_Artefact_colorisation, Camera_Effect_UI_Artefact_noise,
           Camera_Effect_UI_Artefact_parasite, Camera_Effect_UI_Chromatical_fade, Camera_Effect_UI_Chromatical_intensity,
           Camera_Effect_UI_Chromatical_speed, Camera_Effect_UI_Color, Camera_Effect_Backgound_Glitch, Camera_Effect_Backgound_Arcade,
           Camera_Effect_Backgound_Brightness, Camera_Effect_Backgound_Contrast, Camera_Effect_Backgound_Saturation,
           Camera_Effect_Backgound_Movienoise, Camera_Effect_Backgound_Blur, Camera_Effect_Backgound_Grayscale,
           Camera_Effect_Backgound_Vignette, Camera_Effect_Backgound_Fisheye, Camera_Effect_Backgound_Artefact_fade,
           Camera_Effect_Backgound_Artefact_colorisation, Camera_Effect_Backgound_Artefact_noise, Camera_Effect_Backgound_Artefact_parasite,
           Camera_Effect_Backgound_Chromatical_fade, Camera_Effect_Backgound_Chromatical_intensity,
           Camera_Effect_Backgound_Chromatical_speed, Camera_Effect_Backgound_Color, None)

/// What one action changes. Two actions that overlap in time and share a target fight over it.
class StageActionTargetCollection {
public:
    // An empty collection, from which Intersect builds its result.
    StageActionTargetCollection() = default;
    /// A target given twice counts once.
    explicit StageActionTargetCollection(const std::vector<StageActionTargetEnum>& targets);

    // For the result of Intersect, true means that the two collections share no target.
    bool IsEmpty() const { return TargetUUIDs_.empty(); }
    // The reference lives only as long as the collection. Store the result of Intersect in a
    // variable before keeping a reference to its targets, or it dangles.
    const std::vector<StageActionTargetEnum>& GetUUIDs() const { return TargetUUIDs_; }
    // The enumerators' names joined by commas, such as "Camera_Angle_X, Camera_Angle_Y"; empty if
    // there are no targets.
    std::string GetTargetsString() const;
    /// What both have, in the other's order.
    StageActionTargetCollection Intersect(const StageActionTargetCollection& other) const;

private:
    // The constructor drops repeats and Intersect copies from a list that has none. Code that adds
    // targets in another way must keep them unique itself.
    std::vector<StageActionTargetEnum> TargetUUIDs_; // each once, in the order of insertion
};

/// The target of a trail's, a component's or a camera effect's name.
class StageActionTargetEnumHelper {
public:
    // The component is "x", "y" or "z" in lower case; anything else throws an ArgumentError, while
    // a position that is no trail throws a MissingKeyError. LeftTop with "x" gives
    // LeftTop_Track_Position_X.
    static StageActionTargetEnum GetTrackPositionEnum(NotePosition positionType, std::string_view componentIndicator);
    // Takes the same components as GetTrackPositionEnum, but throws a MissingKeyError for a wrong
    // component as well as for a wrong trail.
    static StageActionTargetEnum GetTrackAngleEnum(NotePosition positionType, std::string_view componentIndicator);
    // LeftTop gives LT_Track_Width. A position that is no trail throws an ArgumentError, as it
    // does for the length and the two colors.
    static StageActionTargetEnum GetTrackWidthEnum(NotePosition positionType);
    // LeftTop gives LT_Track_Length.
    static StageActionTargetEnum GetTrackLegnthEnum(NotePosition positionType);
    // A color is one target as a whole, so two actions that change different channels of it still
    // share it.
    static StageActionTargetEnum GetTrackColorEnum(NotePosition positionType);
    // Apart from the track's color: LeftTop gives LeftTop_HitBox_Color, so changing both at once
    // is no overlap.
    static StageActionTargetEnum GetHitBoxColorEnum(NotePosition positionType);
    // Case doesn't matter. The camera is "main", "ui" or "background", and the effect is the rest
    // of the name, as in "artefact_fade". An unknown pair throws a MissingKeyError; None is not
    // returned.
    static StageActionTargetEnum GetCameraEffectEnum(std::string_view cameraIdentifier, std::string_view cameraEffectIdentifier);
};

} // namespace QuorBrindlex
