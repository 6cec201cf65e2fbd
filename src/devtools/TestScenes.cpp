// Scenes in which developers try one thing at a time: "StoryBoardPlayground" and "test".
#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "engine/audio/AudioClock.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "engine/ui/Slider.h"
#include "foundation/FloatExtensions.h"
#include "foundation/HapticsExtensions.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/LoadingScreen.h"

#include <limits>
#include <map>

namespace QuorBrindlex {

using engine::Button, engine::Label;

// Plays the entry animation of the loading screen without waiting for it. Without an instance
// there is nothing to uncover.
static void Uncover() {
    if (LoadingScreen::Instance)
        engine::Start(LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreenMode::Center));
}

/// Lists all stories that songs and packs tell; a click plays one.
class UIStoryBoardInvoker : public Component {
    // Keeps the order in which the store gives the addresses and takes only .json files below a
    // UIStoryBoard folder. The stories of one chapter have to follow each other, or its heading
    // appears again.
    Task<> Run() override {
        Uncover();
        std::string chapter;
        for (const std::string& address : co_await engine::ContentStore::AddressesAsync("SongPack")) {
            const auto folder = address.find("/MenuInfo/UIStoryBoard/");
            if (folder == std::string::npos || !address.ends_with(".json")) continue;
            // The exchange stores the new chapter and returns the old one, so the comparison is
            // true exactly when the chapter changes. SongPack/A/MenuInfo/UIStoryBoard/x.json gives
            // the chapter SongPack/A and the heading A, a row that cannot be clicked.
            if (std::exchange(chapter, address.substr(0, folder)) != chapter)
                AddRow(chapter.substr(chapter.find('/') + 1))->SetInteractable(false);
            // The address is copied into the handler, which outlives the loop. A click cuts it at
            // the last slash: the folder is the player's first argument, the file name becomes
            // LoadPath.
            AddRow("    " + address.substr(address.rfind('/') + 1))->OnClick(this, [this, address] {
                const auto slash = address.rfind('/');
                UIStoryBoardPlaybackContainer story;
                story.LoadPath = address.substr(slash + 1);
                engine::Start(Player_->PlayStoryBoardAsync(address.substr(0, slash), std::move(story)));
            });
        }
    }
    Ref<Button> AddRow(const std::string& text) {
        const auto row = ButtonTemplate_->Instantiate<Button>(ScrollContentTransform_.Get());
        row->Object().Find<Label>()->SetText(text);
        return row;
    }
    Ref<UIStoryBoardUIPlayer> Player_;
    Ref<SceneObject> ScrollContentTransform_;
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(UIStoryBoardInvoker, Player_, ScrollContentTransform_, ButtonTemplate_)
};
COMPONENT(UIStoryBoardInvoker)

/// Counts beats on the audio clock from the moment in which it is made.
class EasyMetronme {
public:
    explicit EasyMetronme(double secondsPerBeat) : SecondsPerBeat_(secondsPerBeat) {}

    // Compares the whole beats before and after the clock is read. With 0.5 s per beat, going from
    // 0.49 s to 0.51 s takes the position from 0.98 to 1.02, so 0 < 1 reports a beat. Several
    // beats within one frame are reported as one. Call it once a frame, as a second call would
    // wipe out the report.
    void Update() {
        const double lastFrameBeat = SongPosInBeat();
        Now_ = engine::AudioClock::Time();
        NewBeatThisFrame_ = int(lastFrameBeat) < int(SongPosInBeat());
    }
    double SongPosInSec() const { return Now_ - Start_; }
    double SongPosInBeat() const { return SongPosInSec() / SecondsPerBeat_; }
    bool NewBeatThisFrame() const { return NewBeatThisFrame_; }

private:
    // Members are initialised in the order of their declaration: Now_ is set from Start_, so
    // Start_ must stay before it.
    double SecondsPerBeat_, Start_ = engine::AudioClock::Time(), Now_ = Start_;
    bool NewBeatThisFrame_ = false;
};

/// A hit sound on every beat, in the tempo of the button that was pressed last.
class BeatCountTestScene : public Component {
    void Started() override {
        Uncover();
        for (const auto& button : TempoButtons_) {
            // The name of the button is its tempo: 120 gives 60 / 120 = 0.5 s per beat. Each press
            // makes a new metronome, which counts from 0 again.
            const float bpm = FloatExtensions::CultureInvariantParse(button->Object().Name);
            button->OnClick(this, [this, bpm] { Metronme_.emplace(60 / double(bpm)); });
        }
    }
    void Update() override {
        if (!Metronme_) return;
        Metronme_->Update();
        BeatCountText_->SetText(fmt::format("{:.2f}", Metronme_->SongPosInBeat()));
        SecondCountText_->SetText(fmt::format("{:.2f}", Metronme_->SongPosInSec()));
        if (!Metronme_->NewBeatThisFrame()) return;
        AudioManager::Instance->PlayOneShotChannel(
            AudioChannel::UIFX, engine::ObjectLoop::Find<StageSFXLibrary>()->GetNoteHitSFXAudioClip(NoteHitType::Perfect, NoteType::Short));
    }
    std::vector<Ref<Button>> TempoButtons_; // named after it
    Ref<Label> BeatCountText_, SecondCountText_;
    DATA(BeatCountTestScene, TempoButtons_, BeatCountText_, SecondCountText_)
    std::optional<EasyMetronme> Metronme_;
};
COMPONENT(BeatCountTestScene)

/// From a moment on, notes travel at this speed.
struct TimeSpeedData {
    float StartTime = 0, Speed = 1;
    DATA(TimeSpeedData, StartTime, Speed)
};
DATA_READER(TimeSpeedData)

/// A note on its way along a trail, while the slider is the time.
class TestSceneManager : public Component {
    // A distance of 0 is the middle of the trail, 1 its end. With the default times and a single
    // speed of 1 from 0 s on, a slider value of 0.375 means 1.5 s and a distance of (2 - 1.5) / 1
    // = 0.5; on a trail 800 wide the note stands at -400 * 0.5 = -200. At a distance of 1 or more,
    // to either side, it is hidden.
    void Update() override {
        const float time = TotalTimeInSecond_ * TimeSlider_->Value();
        const float distance = (GetDistance(TargetHitTime_) - GetDistance(time)) / UserAdjuatableNoteSpeedTime_;
        TimeText_->SetText(FloatExtensions::ToInvariantString(time, "00.00") + "s");
        RelativePositionText_->SetText(FloatExtensions::ToInvariantString(distance, "00.00"));
        NoteRectTransform_->SetActive(std::abs(distance) < 1);
        const float end = TrailRectTransform_->GetRect()->Size().x / 2;
        NoteRectTransform_->GetRect()->SetAnchoredPosition({-end * std::clamp(distance, -1.f, 1.f), 0});
    }
    // Adds up speed times duration over the sections until the given time. With the sections (0,
    // 1) and (1, 2), time 3 gives (1 - 0) * 1 + (3 - 1) * 2 = 5. The last section has no end, a
    // time before the first start counts backwards, and an empty list gives 0.
    float GetDistance(float time) const {
        float distance = 0;
        for (std::size_t i = 0; i < SpeedDatas_.size(); ++i) {
            const bool isLast = i + 1 == SpeedDatas_.size() || time <= SpeedDatas_[i + 1].StartTime;
            distance += ((isLast ? time : SpeedDatas_[i + 1].StartTime) - SpeedDatas_[i].StartTime) * SpeedDatas_[i].Speed;
            if (isLast) break;
        }
        return distance;
    }
    Ref<Label> TimeText_, RelativePositionText_;
    Ref<engine::Slider> TimeSlider_;
    Ref<SceneObject> TrailRectTransform_, NoteRectTransform_;
    float TotalTimeInSecond_ = 4, TargetHitTime_ = 2, UserAdjuatableNoteSpeedTime_ = 1;
    // Has to be sorted by StartTime, because GetDistance stops at the first section whose
    // successor starts no earlier than the time.
    std::vector<TimeSpeedData> SpeedDatas_;
    DATA(TestSceneManager, TimeText_, RelativePositionText_, TimeSlider_, TrailRectTransform_, NoteRectTransform_, TotalTimeInSecond_,
         TargetHitTime_, UserAdjuatableNoteSpeedTime_, SpeedDatas_)
};
COMPONENT(TestSceneManager)

/// Lights up while a finger is down, so that a film of the screen shows how late that is.
class TestDelay : public Component {
    void Update() override {
        const auto touches = engine::Input::Touches();
        Marker_->SetActive(!touches.empty() && touches.front().IsDown());
        // A line is written only in the frame in which the first finger goes down, while the
        // marker stays on as long as it is held.
        if (touches.empty() || touches.front().Phase != engine::TouchPhase::Began) return;
        const engine::Touch& finger = touches.front();
        engine::Log::Info("Finger: {:.4f}. {}, {}", engine::Clock::RealTime() - finger.StartTime, finger.Position.x, finger.Position.y);
    }
    Ref<SceneObject> Marker_;
    DATA(TestDelay, Marker_)
};
COMPONENT(TestDelay)

/// Writes a version number as text: 8, 8, 4 and 12 bits of it.
class TestScript : public Component {
    void Started() override {
        // The largest int, 0x7FFFFFFF with 32 bits, gives 127.255.15.4095. Shifts bind tighter
        // than &, so each mask applies to the shifted value.
        const unsigned code = std::numeric_limits<int>::max();
        engine::Log::Info("{}.{}.{}.{}", code >> 24, code >> 16 & 0xFF, code >> 12 & 0xF, code & 0xFFF);
    }
    DATA(TestScript)
};
COMPONENT(TestScript)

/// What a phone's motor can do.
class HapticsTestScript : public Component {
    void Started() override {
        HitButton_->OnClick(this, [] { HapticsExtensions::PlayNoteHitHaptic(NoteType::Short, NoteHitType::Perfect); });
        ErrorButton_->OnClick(this, [] { HapticsExtensions::PlayHapticPattern(HapticsExtensions::HapticPatternType::Error); });
        StrengthSlider_->OnChange(this, [](float strength) { HapticsExtensions::ChangeHapticAmplitudeLevel(strength); });
    }
    Ref<Button> HitButton_, ErrorButton_;
    Ref<engine::Slider> StrengthSlider_;
    DATA(HapticsTestScript, HitButton_, ErrorButton_, StrengthSlider_)
};
COMPONENT(HapticsTestScript)

/// Back to the game.
class TestSceneExit : public Component {
    void Started() override {
        // The component has to sit on the same object as the button.
        Object().Get<Button>()->OnClick(
            this, [] { LoadingScreen::LoadSceneWtihTransition(SceneNames::StartMenu, true, 0.75f, LoadingScreenMode::Center); });
    }
    DATA(TestSceneExit)
};
COMPONENT(TestSceneExit)

} // namespace QuorBrindlex
