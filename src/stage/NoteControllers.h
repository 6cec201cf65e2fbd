#pragma once

#include "chart/PlayModeNotes.h"
#include "engine/graphics/Renderer.h"
#include "engine/task/Routine.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Singletons.h"

#include <algorithm>
#include <memory>

namespace QuorBrindlex {

/// The mark on notes that are to be hit together.
class ASameBeatIndicator : public Component {
public:
    void Enable(bool enable);

private:
    bool Initialized_ = false;
};
// Each kind of note has its own, so that templates tell them apart.
class ShortNoteSameBeatIndicator : public ASameBeatIndicator { DATA(ShortNoteSameBeatIndicator) };
class SwipeNoteSameBeatIndicator : public ASameBeatIndicator { DATA(SwipeNoteSameBeatIndicator) };
class LongNoteSameBeatIndicator : public ASameBeatIndicator { DATA(LongNoteSameBeatIndicator) };
class CompoundNoteSameBeatIndicator : public ASameBeatIndicator { DATA(CompoundNoteSameBeatIndicator) };
class CatchNoteSameBeatIndicator : public ASameBeatIndicator { DATA(CatchNoteSameBeatIndicator) };

/// Draws, moves and judges one note after another. Its object is a child of the note's trail: it is `Width` wide along y, `Length` long
/// along z, and travels along z.
class APlayModeBaseNoteController : public Component {
public:
    virtual void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo);
    /// Judges from what the fingers do in this frame. Asked of the first note of each trail alone.
    virtual void Hit() = 0;
    /// Judges as a perfect player would.
    virtual void AutoHit() = 0;
    virtual void Move() = 0;
    /// Once, when the pool makes it.
    virtual void GetReference();

    const std::shared_ptr<APlayModeNoteBaseInfo>& BaseNoteInfo() const { return BaseNoteInfo_; }
    /// 0 at the generator, 1 at the hit box.
    float GetNormalizedNotePositionOnTrail() const;

    float Width() const { return Object().Scale().y; }
    void SetWidth(float width);
    float Length() const { return Object().Scale().z; }
    void SetLength(float length);

    virtual Color GetColor() const { return MainRenderer_->Color; }
    virtual void SetColor(const Color& color) { MainRenderer_->Color = color; }
    virtual Color GetCurrentNoteTypeColor() const = 0;
    virtual void UpdateColor() { SetColor(GetCurrentNoteTypeColor()); }

    /// Hides it and leaves the trail's list; the pool takes it back.
    virtual void Destroy();

    static void PlayStageHitSFX(NoteType noteType, NoteHitType noteHitType);
    static void PlayHitHaptic(NoteType noteType, NoteHitType noteHitType);

protected:
    static void UpdateScore(NoteHitType hitType, int count, int signedHitDifferenceInMillieSecond);
    void Splash(NoteHitType type, int hitDifference, bool showNoteHitType = true) const;
    /// `isEndless`: also past the end of the trail.
    void AdjustWidthAnimation(bool isEndless = false);
    NotePosition Trail() const { return BaseNoteInfo_->PositionType; }

    Ref<engine::Renderer> MainRenderer_;
    Ref<ASameBeatIndicator> SameBeatIndicator_;
    std::shared_ptr<APlayModeNoteBaseInfo> BaseNoteInfo_;

private:
    int MovesUntilSeen_ = 0;
};

class PlayModeShortNoteController : public APlayModeBaseNoteController {
public:
    void Hit() override;
    void AutoHit() override;
    void Move() override;
    Color GetCurrentNoteTypeColor() const override;

protected:
    /// What every judgement by a finger brings, and the end of the note.
    void Judge(NoteHitType type, int signedHitDifference);
    DATA(PlayModeShortNoteController, MainRenderer_)
};

class PlayModeCatchNoteController : public PlayModeShortNoteController {
public:
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    void Hit() override;
    void Move() override;
    Color GetCurrentNoteTypeColor() const override;

private:
    bool IsCaught_ = false; // a little early: it is judged on its time
    DATA(PlayModeCatchNoteController)
};

class PlayModeSwipeNoteController : public PlayModeShortNoteController {
public:
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    void Hit() override;
    Color GetCurrentNoteTypeColor() const override;

private:
    SwipeDirection Direction() const { return static_cast<const PlayModeSwipeNoteInfo&>(*BaseNoteInfo_).Direction; }
    DATA(PlayModeSwipeNoteController)
};

/// Slides the arrow over a swipe note, again and again.
class SwipeNoteArrowMover : public Component {
private:
    void Started() override;
    void Update() override;
    double StartTime_ = 0;
    DATA(SwipeNoteArrowMover)
};

class APlayModeBaseLongNoteController : public APlayModeBaseNoteController {
public:
    /// The head stops at the hit box while the end keeps coming, so that a held bar shrinks into it.
    void Move() override;

protected:
    const APlayModeLongNoteBaseInfo& LongNote() const { return static_cast<const APlayModeLongNoteBaseInfo&>(*BaseNoteInfo_); }
};

class PlayModeLongNoteController : public APlayModeBaseLongNoteController {
public:
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    void Hit() override;
    void AutoHit() override;
    Color GetColor() const override { return FrontRenderer_->Color; }
    void SetColor(const Color& color) override;
    Color GetCurrentNoteTypeColor() const override;
    /// A judged bar keeps the colour of its judgement.
    void UpdateColor() override;
    /// However it ends, its sound ends too.
    void Destroy() override;

protected:
    virtual NoteType GetNoteType() const { return NoteType::Long; }
    /// Whether a finger takes the head in this frame.
    virtual bool TakesHead() const;
    PlayModeLongNoteInfo& NoteInfo() const { return static_cast<PlayModeLongNoteInfo&>(*BaseNoteInfo_); }

    Ref<engine::Renderer> FrontRenderer_;
    DATA(PlayModeLongNoteController, MainRenderer_, FrontRenderer_)

private:
    void CheckFirstHit();
    void CheckRelease();
    void UnHitMiss();
    void PlayMissHideAnimation();
    void StartContinuousSFX() const;
    void StopContinuousSFX() const;

    NoteHitType FirstNoteHitType_ = NoteHitType::Perfect;
    float TimeSinceLastSplashEffect_ = 0;
};

class PlayModeCatchLongNoteController : public PlayModeLongNoteController {
public:
    Color GetCurrentNoteTypeColor() const override;

private:
    NoteType GetNoteType() const override { return NoteType::Clong; }
    bool TakesHead() const override;
    DATA(PlayModeCatchLongNoteController)
};

class PlayModeCompoundNoteController : public APlayModeBaseLongNoteController {
public:
    void GetReference() override;
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    void Hit() override;
    void AutoHit() override;
    void SetColor(const Color& color) override;
    Color GetCurrentNoteTypeColor() const override;

private:
    static constexpr float HitAnimationDuration = 0.1f, HitEndAnimationDuration = 0.2f, AutoHitIntervalInSeconds = 0.08f;
    struct OverlayPlace {
        glm::vec3 Scale{1}, Position{0};
    };
    PlayModeCompountNoteInfo& NoteInfo() const { return static_cast<PlayModeCompountNoteInfo&>(*BaseNoteInfo_); }
    float CurrentHitRatio() const { return float(NoteInfo().CurrentHitCount) / float(NoteInfo().MaxHitCount); }
    void PlaceOverlay(const OverlayPlace& place);
    void MoveOverlay(const OverlayPlace& to, float seconds);
    void PlayHitAnimation();
    void PlayHitEndAnimation();

    Ref<SceneObject> Front_, Overlay_;
    Ref<engine::Renderer> OverlayRenderer_;
    OverlayPlace Full_, Empty_;
    double PreviousAutoHitTimeInSeconds_ = -1;
    engine::Routine HitAnimation_;
    DATA(PlayModeCompoundNoteController)
};

/// Keeps the head cap's size however long the bar is.
class PlayModeLongNoteFrontSizeAdjuster : public Component {
private:
    void Update() override;
    static constexpr float SizeAtMaximum = 0.03f;
    Ref<SceneObject> ParentTransfrom_;
    DATA(PlayModeLongNoteFrontSizeAdjuster, ParentTransfrom_)
};

struct NoteSpeedClamper {
    static constexpr float MinNoteSpeed = 1, MaxNoteSpeed = 10;
    static float ClampNoteSpeed(float ogSpeed, float increment) { return std::clamp(ogSpeed + increment, MinNoteSpeed, MaxNoteSpeed); }
};

} // namespace QuorBrindlex
