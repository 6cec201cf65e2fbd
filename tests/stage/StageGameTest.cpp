#include "tests/stage/StageGameTest.h"

#include "chart/PlayModeNotes.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "editor/core/CharterHelper.h"
#include "engine/audio/AudioClock.h"
#include "engine/base/File.h"
#include "engine/graphics/Camera.h"
#include "engine/input/Input.h"
#include "engine/scene/Scenes.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

using namespace QuorBrindlex;

void StageGameTest::WriteSilence(const std::filesystem::path& file, int seconds) {
    const auto number = [](std::uint32_t value, int bytes) {
        return std::string(reinterpret_cast<const char*>(&value), std::size_t(bytes));
    };
    const std::uint32_t size = std::uint32_t(seconds) * 8000 * 2;
    engine::WriteFileSafely(file, "RIFF" + number(36 + size, 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(1, 2) +
                                      number(8000, 4) + number(16000, 4) + number(2, 2) + number(16, 2) + "data" + number(size, 4) +
                                      std::string(size, '\0'));
}

void StageGameTest::Request(const std::string& chart, int seconds) {
    if (engine::Scenes::CurrentName().empty()) {
        LoadTitle();
    }
    engine::WriteFileSafely(Folder() / "chart.test.txt", chart);
    PreStageData request;
    request.ReadChartMode = ReadChartMode::FromLocal;
    ExpectError("has not set Max Combo!");
    request.CurrentChartMenu = CharterHelper::GetFakeCharterChartMenuInfo();
    request.ChartLoadPath = (Folder() / "chart.test.txt").string();
    request.AudioLoadPath = (Folder() / fmt::format("{} seconds #1.wav", seconds)).string();
    if (seconds > 0) WriteSilence(request.AudioLoadPath, seconds);
    request.ReturnToScene = request.NextScene = SceneNames::StartMenu;
    request.GoToEndScreenWhenEnd = false;
    request.EnableSkip = true;
    engine::Start(PreStageDataHolder::SetDataAsync(request));
}

void StageGameTest::Play(const std::string& lines, int seconds) {
    Request("section offset:0 bpm:60\n" + lines, seconds);
    Play(PreStageDataHolder::Current());
}

void StageGameTest::Play(PreStageData request) {
    engine::Start(PreStageDataHolder::SetDataAsync(std::move(request)));
    Load(SceneNames::Stage);
    AwaitStart();
}

void StageGameTest::AwaitStart() {
    PassUntil("the song's start", [] { return !StageDataSource::SongIsPaused(); });
    SongStart_ = engine::AudioClock::Time() + StageDataSource::AdvanceSpawnTimeInMillieSecond / 1000.;
}

double StageGameTest::SongTime() const { return (engine::AudioClock::Time() - SongStart_) * 1000; }

void StageGameTest::SongTo(double milliseconds) {
    PassUntil("the song", [&] { return SongTime() >= milliseconds; });
}

glm::vec2 StageGameTest::PlaceOf(NotePosition trail, float outwards) {
    const SceneObject& hitBox = *StageTrailsManager::HitBox[std::size_t(trail)];
    return MobileInputPositionCalculator::MainCam->ToScreen(hitBox.PointToWorld({0, 0, -outwards}));
}

void StageGameTest::Perform(Fingers fingers, double until, std::span<const double> stalls) {
    std::ranges::stable_sort(fingers, {}, &Finger::Time);
    auto next = fingers.begin();
    const int usual = FramesPerSecond;
    while (SongTime() < until) {
        const double now = SongTime(), real = engine::Clock::RealTime();
        const bool isStall = !stalls.empty() && now >= stalls.front();
        if (isStall) stalls = stalls.subspan(1);
        FramesPerSecond = isStall ? 4 : usual;
        for (; next != fingers.end() && next->Time <= now + 1000. / FramesPerSecond; ++next) {
            using Kind = engine::InputEvent::Kind;
            constexpr Kind kinds[] = {Kind::FingerDown, Kind::FingerMove, Kind::FingerUp};
            engine::Input::Feed({.What = kinds[int(next->What)],
                                 .Time = real + (next->Time - now) / 1000,
                                 .Finger = next->Number,
                                 .Point = PlaceOf(next->Trail, next->Outwards)});
        }
        Frame();
    }
    FramesPerSecond = usual;
}

StageGameTest::Fingers StageGameTest::TapOf(NotePosition trail, double time, int finger) {
    return {{time, Act::Down, trail, finger}, {time + 30, Act::Up, trail, finger}};
}

StageGameTest::Fingers StageGameTest::PerfectHands(const std::vector<std::shared_ptr<APlayModeNoteBaseInfo>>& notes) {
    Fingers all;
    for (std::size_t i = 0; i < notes.size(); ++i) {
        const APlayModeNoteBaseInfo& note = *notes[i];
        const NotePosition trail = note.PositionType;
        const double time = note.HitTimeInMillieSecond();
        double free = time + 10000; // until the trail's next note
        for (std::size_t j = i + 1; j < notes.size(); ++j)
            if (notes[j]->PositionType == trail) {
                free = notes[j]->HitTimeInMillieSecond();
                break;
            }
        const int finger = int(i) % 50;
        const auto act = [&](double when, Act what, float outwards = 0) { all.push_back({when, what, trail, finger, outwards}); };
        if (const auto* compound = dynamic_cast<const PlayModeCompountNoteInfo*>(&note)) {
            const double each = (compound->DurationInMillieSecond() - 20.) / compound->MaxHitCount;
            for (int hit = 0; hit < compound->MaxHitCount; ++hit) {
                act(time + 10 + hit * each, Act::Down);
                act(time + 10 + (hit + 0.5) * each, Act::Up);
            }
        } else if (const auto* swipe = dynamic_cast<const PlayModeSwipeNoteInfo*>(&note)) {
            const float way = swipe->Direction == SwipeDirection::Out ? 1.f : -1.f;
            act(time - 20, Act::Down, -0.3f * way);
            for (int step = 0; step <= 6; ++step) act(time - 10 + step * 8, Act::Move, way * (-0.3f + 0.1f * float(step + 1)));
            act(time + 45, Act::Up, 0.4f * way);
        } else {
            const auto* held = dynamic_cast<const PlayModeLongNoteInfo*>(&note);
            const double end = held ? held->EndTimeInMillieSecond() : time;
            act(time, Act::Down);
            act(std::min(end + 30, free - 10), Act::Up);
        }
    }
    return all;
}

StageGameTest::Counts StageGameTest::Judged() {
    return {StageDataSource::GetNoteHitTypeCounts(NoteHitType::Perfect), StageDataSource::GetNoteHitTypeCounts(NoteHitType::Good),
            StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss)};
}
