#pragma once

#include "chart/PlayModeNotes.h"
#include "engine/graphics/Renderer.h"
#include "engine/task/Routine.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Singletons.h"
#include "stage/TrailTouch.h"

#include <algorithm>
#include <memory>
#include <optional>

namespace QuorBrindlex {

/// The mark on notes that are to be hit together.
class ASameBeatIndicator : public Component {
public:
    void Enable(bool enable);

private:
    bool Initialized_ = false;
};
// Each kind of note has its own, so that templates tell them apart.
class ShortNoteSameBeatIndicator : public ASameBeatIndicator {
    DATA(ShortNoteSameBeatIndicator)
};
class SwipeNoteSameBeatIndicator : public ASameBeatIndicator {
    DATA(SwipeNoteSameBeatIndicator)
};
class LongNoteSameBeatIndicator : public ASameBeatIndicator {
    DATA(LongNoteSameBeatIndicator)
};
class CompoundNoteSameBeatIndicator : public ASameBeatIndicator {
    DATA(CompoundNoteSameBeatIndicator)
};
class CatchNoteSameBeatIndicator : public ASameBeatIndicator {
    DATA(CatchNoteSameBeatIndicator)
};

/// Whether a note has used a moment, or its own time was over before and the moment belongs to the next one on the trail.
enum class Moment { IsUsed, BelongsToNext };

/// Draws, moves and judges one note after another. Its object is a child of the note's trail: it is `Width` wide along y, `Length` long
/// along z, and travels along z. How all kinds are judged stands in NoteJudgement.cpp.
class APlayModeBaseNoteController : public Component {
public:
    virtual void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo);
    /// Judges by one moment. Asked of the first note of each trail alone.
    virtual Moment Hit(const TrailTouch& touch) = 0;
    /// How far from its time a press comes that only this note can have, in milliseconds.
    std::optional<int> DistanceOfPress(const TrailTouch& touch) const;
    /// Whether a press then is as good as any other. Its neighbours get it too, unless it would be a miss for them.
    virtual bool TakesAnyPress(const TrailTouch& /*touch*/) const { return false; }
    /// Judges as a perfect player would.
    virtual void AutoHit() = 0;
    /// Two frames after its set-up it gets its colour, before each move.
    void BecomeVisible();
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
    void Splash(NoteHitType type) const;
    /// `isEndless`: also past the end of the trail.
    void AdjustWidthAnimation(bool isEndless = false);
    NotePosition Trail() const { return BaseNoteInfo_->PositionType; }
    /// How early that moment is for its hit time, in milliseconds.
    int DifferenceTo(const TrailTouch& touch) const {
        return BaseNoteInfo_->SignedHitDifferenceInMillieSecond(touch.SongPosInMillieSecond);
    }

    Ref<engine::Renderer> MainRenderer_;
    Ref<ASameBeatIndicator> SameBeatIndicator_;
    std::shared_ptr<APlayModeNoteBaseInfo> BaseNoteInfo_;

private:
    int MovesUntilSeen_ = 0;
};

class PlayModeShortNoteController : public APlayModeBaseNoteController {
public:
    Moment Hit(const TrailTouch& touch) override;
    void AutoHit() override;
    void Move() override;
    Color GetCurrentNoteTypeColor() const override;

protected:
    /// What every judgement by a finger brings, and the end of the note.
    void OnHit(int signedHitDifference, NoteHitType type);
    /// Whether it has passed unhit, and is gone.
    bool MissIfLate(int songPosInMillieSecond);
    DATA(PlayModeShortNoteController, MainRenderer_)
};

class PlayModeCatchNoteController : public PlayModeShortNoteController {
public:
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    Moment Hit(const TrailTouch& touch) override;
    void Move() override;
    Color GetCurrentNoteTypeColor() const override;

private:
    void Catch();
    bool IsCaught_ = false; // and is judged when its time comes
    DATA(PlayModeCatchNoteController)
};

class PlayModeSwipeNoteController : public PlayModeShortNoteController {
public:
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    Moment Hit(const TrailTouch& touch) override;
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
    Moment Hit(const TrailTouch& touch) override;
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
    /// The head's hit difference, when a finger takes it at that moment.
    virtual std::optional<int> TakesHead(const TrailTouch& touch) const;
    bool HeadHasPassed(const TrailTouch& touch) const;
    PlayModeLongNoteInfo& NoteInfo() const { return static_cast<PlayModeLongNoteInfo&>(*BaseNoteInfo_); }

    Ref<engine::Renderer> FrontRenderer_;
    DATA(PlayModeLongNoteController, MainRenderer_, FrontRenderer_)

private:
    void CheckFirstHit(int signedHitDifference, const TrailTouch& touch);
    Moment CheckRelease(const TrailTouch& touch);
    void JudgeRelease(int signedEndDifference);
    void UnHitMiss();
    void PlayMissHideAnimation();
    void StartContinuousSFX() const;
    void StopContinuousSFX() const;

    NoteHitType FirstNoteHitType_ = NoteHitType::Perfect;
    int HeldUntil_ = 0, LastSplashEffect_ = 0; // song positions
};

class PlayModeCatchLongNoteController : public PlayModeLongNoteController {
public:
    Color GetCurrentNoteTypeColor() const override;

private:
    NoteType GetNoteType() const override { return NoteType::Clong; }
    std::optional<int> TakesHead(const TrailTouch& touch) const override;
    DATA(PlayModeCatchLongNoteController)
};

class PlayModeCompoundNoteController : public APlayModeBaseLongNoteController {
public:
    void GetReference() override;
    void SetUp(std::shared_ptr<APlayModeNoteBaseInfo> noteInfo) override;
    Moment Hit(const TrailTouch& touch) override;
    bool TakesAnyPress(const TrailTouch& touch) const override;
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
