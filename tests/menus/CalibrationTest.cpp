/*
 * Plays the part of someone who calibrates the delay: it hears the clicks in the mixer's output,
 * taps at chosen distances from them, and reads the offset from the settings. Listen pulls the
 * sound of one frame and then runs that frame; AwaitClick and TapAtTime are built on it, so
 * hearing goes on while they wait. The automatic menu is checked by the mean of the taps, the
 * manual one by the time between click and flash.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioClock.h"
#include "engine/audio/Mixer.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/settings/DelayOffsetAutoMenu.h"
#include "menus/settings/DelayOffsetManualMenu.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"

#include <algorithm>
#include <cmath>

using namespace QuorBrindlex;
using Option = PlayerSettingOption;
using engine::AudioClip;

namespace {

/// Has ears: it finds each click in what the mixer gives, to the sample. All times are those of the clock that stamps the touches.
class CalibrationTest : public GameTest {
protected:
    void Open() {
        LoadTitle();
        Pass(6s);
        PlayerSettingGeneralUIManager::Instance->Show(PlayerSettingGeneralUIManager::StageMenuKey);
        Pass(2s);
    }
    template <class Menu>
    static Ref<Menu> Find() {
        // The menus are looked up while they are still closed, so inactive objects have to be
        // included.
        return engine::ObjectLoop::Find<Menu>(engine::Search::InactiveToo);
    }

    void Listen() {
        // A sixtieth of a second, the same frame length that TapAtTime reckons with.
        constexpr int samples = AudioClip::Rate / 60;
        // Read before Frame() moves the clock on, so sample i sounds at begin + i / Rate.
        const double begin = engine::Clock::RealTime();
        const auto heard = engine::Mixer::Pull(samples);
        for (int i = 0; i < samples; ++i, ++SilentSamples_)
            if (std::abs(heard[std::size_t(i) * 2]) > 0.01f) {
                // Only a loud sample after more than 50 ms of silence begins a click. The quiet
                // samples within a wave would otherwise count as new beginnings.
                if (SilentSamples_ > AudioClip::Rate / 20) LastClick_ = begin + double(i) / AudioClip::Rate;
                SilentSamples_ = 0;
            }
        Frame();
    }
    double AwaitClick() {
        // An earlier click must not answer for the one awaited. After 400 frames, between six and
        // seven seconds, the result is 0.
        LastClick_.reset();
        for (int frames = 0; !LastClick_ && frames < 400; ++frames) Listen();
        return LastClick_.value_or(0);
    }
    void TapAtTime(double time) {
        while (engine::Clock::RealTime() + 1. / 60 < time) Listen();
        // Fed just before the frame in which the time falls, but stamped with the exact time, so a
        // tap can be late by fractions of a frame.
        engine::Input::Feed({.What = engine::InputEvent::Kind::FingerDown, .Time = time, .Point = {700, 300}});
        Listen();
        engine::Input::Feed({.What = engine::InputEvent::Kind::FingerUp, .Time = time + 0.05, .Point = {700, 300}});
        Listen();
    }

private:
    // Carried over from frame to frame, since a silence may span several pulls.
    int SilentSamples_ = 0;
    std::optional<double> LastClick_;
};

} // namespace

TEST_F(CalibrationTest, TappingMeasuresHowLateTheLastSixTapsCameToTheMillisecond) {
    Open();
    const auto& setting = [] { return PlayerSettingManager::GetPlayerSettingValue<float>(Option::DelayOffset); };
    PlayerSettingManager::SetPlayerSetting(Option::ShortNoteSFX, StageSFXSources::SoundEffectType::None); // still there has to be a click
    // The menu has to click in spite of this and leave the volume at 0, which each run checks at
    // its end.
    AudioManager::Instance->SetChannelVolume(AudioChannel::StageHitFX, 0, true);
    Frame();              // the settings' page takes it up
    Press({300, 500}, 7); // another finger rests on the screen all the time
    struct Case {
        std::array<double, 8> Late;
        const char* Answer;
        // The mean of the last six, with early taps as 0: in the second run (0 + 0 + 0 + 0.06 +
        // 0.03 + 0) / 6 = 0.015. The third would give 0.1, but its answer is no, so the value
        // before it stays.
        float Expected;
    };
    // A tap before its click counts as on time, and the first two don't count at all.
    for (const Case& run : {Case{{0.3, 0.2, 0.0553, 0.0693, 0.0593, 0.0653, 0.0603, 0.0643}, "ConfirmButton", 0.0623f},
                            Case{{0.1, 0.1, -0.3, -0.2, -0.1, 0.06, 0.03, 0}, "ConfirmButton", 0.015f},
                            Case{{0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1}, "DenyButton", 0.015f}}) {
        engine::Start(Find<DelayOffsetAutoMenu>()->ShowAsync());
        Pass(1s); // the music fades out
        double click = AwaitClick();
        for (const double late : run.Late) {
            // The clicks come a second apart, so each tap is timed from the one awaited above, and
            // no error adds up.
            TapAtTime((click += 1) + late);
            if (late == 0.2) Screenshot("calibration-auto");
        }
        Pass(1s);
        if (run.Expected == 0.0623f) Screenshot("calibration-question");
        Tap(fmt::format("DoubleChoiceMenu/{}", run.Answer));
        PassUntil("the end", [] { return !Find<DelayOffsetAutoMenu>()->Object().IsActive(); });
        // Half a millisecond leaves room for rounding to whole ones.
        EXPECT_NEAR(setting(), run.Expected, 0.0005);
        EXPECT_EQ(AudioManager::Instance->GetChannelVolume(AudioChannel::StageHitFX), 0);
    }
}

TEST_F(CalibrationTest, ByEarTheClickComesEarlierThanTheLineByTheOffset) {
    Open();
    Tap("DelayOffset/Manual");
    Pass(1s);
    Screenshot("calibration-manual");
    const auto text = [] { return engine::ObjectLoop::FindByPath("OffsetMenu/DelayOffsetText")->Get<engine::Label>()->PlainText(); };
    EXPECT_EQ(text(), "60ms");
    Tap("OffsetSelector_5/RightSelector");
    EXPECT_EQ(text(), "65ms");
    // 65 - 8 * 10 = -15: the offset may go below zero.
    for (int i = 0; i < 8; ++i) Tap("OffsetSelector_10/LeftSelector");
    EXPECT_EQ(text(), "-15ms");

    // A reference, so the loop below sees the value change from frame to frame.
    const auto& flash = engine::ObjectLoop::FindByPath("CenterIndicatorImage")->Get<engine::Image>()->Color.A;
    for (const int offset : {0, 120}) {
        PlayerSettingManager::SetPlayerSetting(Option::DelayOffset, float(offset) / 1000);
        Pass(1s);
        // One click goes by after the change; the flash is timed from the next.
        AwaitClick();
        const double click = AwaitClick();
        while (flash < 0.9f) Listen();
        // The flash is seen only at the end of a frame, hence a tolerance of a little more than
        // one.
        EXPECT_NEAR(engine::Clock::RealTime() - click, offset / 1000., 1.1 / 60) << offset;
    }
    Tap("ExitButton");
    Pass(1s);
    Tap("DoubleChoiceMenu/ConfirmButton"); // hit sounds are no help with such an offset
    Pass(1s);
    EXPECT_EQ(AudioManager::GetChannelVolumeForSetting(AudioChannel::StageHitFX), 0);
    EXPECT_FALSE(Find<DelayOffsetManualMenu>()->Object().IsActive());
}
