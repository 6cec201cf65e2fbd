/*
 * Measures the songs that come with the game against what players and menus expect of them:
 * playable charts, notes on the beat of the music, even loudness, true combos and ratings. Charts,
 * menu data and rendered music come from the content beside the program, while the scores that the
 * music is made from come from the sources. Helpers turn these into sorted notes, times of sounds,
 * loudness curves and a rating, and the tests compare them. Many tests also ask for a least number
 * of files or finds, since a loop over nothing would pass.
 */
#include "tests/chart/ChartText.h"

#include "chart/ChartReaders.h"
#include "chart/EditorModeChartValidators.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageDefinitions.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/player/PlayerData.h"
#include "core/player/StageScoreCalculator.h"
#include "engine/audio/AudioClip.h"
#include "engine/base/File.h"
#include "engine/platform/Folders.h"
#include "foundation/QuorEasing.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "stage/StageMainCameraController.h"

#include <cmath>
#include <cstdio>
#include <gtest/gtest.h>
#include <iomanip>
#include <numbers>
#include <numeric>
#include <set>
#include <sstream>

using namespace QuorBrindlex;
namespace fs = std::filesystem;

namespace {

const fs::path ContentSources = fs::path(CONTENT_SOURCES) / "downloads";

// The folder is looked up at the first call and then kept, so nothing is asked of engine::Folders
// while globals are still being set up.
const fs::path& Downloads() {
    static const fs::path folder = engine::Folders::Program() / "content/downloads";
    return folder;
}

// The order is that of the directory iterator, which is not specified, so no test may depend on
// it.
std::vector<fs::path> FilesNamed(std::string_view start, std::string_view end) {
    std::vector<fs::path> files;
    for (const auto& entry : fs::recursive_directory_iterator(Downloads())) {
        const std::string name = entry.path().filename().string();
        if (name.starts_with(start) && name.ends_with(end)) files.push_back(entry.path());
    }
    return files;
}

PlayModeStageChart::Notes NotesOf(const IntermediateInfoContainer& chart) {
    PlayModeStageChart::Notes notes;
    for (const auto& segment : chart.IntermedaiteNoteSegments)
        for (const auto& note : segment->Components) notes.push_back(note->ConverToPlayMode(segment->OffsetInMilliSecond, segment->BPM));
    // Segments may overlap in time, so their notes are sorted together. The sort is stable: notes
    // hit at the same moment keep the order of the chart, and two readings of one chart can be
    // compared one by one.
    std::ranges::stable_sort(notes, {}, [](const auto& note) { return note->HitTimeInMillieSecond(); });
    return notes;
}

PlayModeStageChart::Notes NotesOf(const fs::path& file) {
    const auto [chart, error] = ChartText::Parse(engine::ReadFile(file));
    EXPECT_EQ(error, "") << file;
    // A chart that fails has already been reported above. The empty list lets the caller go on to
    // its other files.
    return chart ? NotesOf(*chart) : PlayModeStageChart::Notes();
}

int MaxComboOf(const PlayModeStageChart::Notes& notes) { return StageScoreCalculator(notes).MaxCombo; }

int EndOf(const APlayModeNoteBaseInfo& note) {
    const auto* held = dynamic_cast<const APlayModeLongNoteBaseInfo*>(&note);
    return held ? held->EndTimeInMillieSecond() : note.HitTimeInMillieSecond();
}

/// The folders of all songs that a pack holds.
std::vector<fs::path> SongsOfThePacks() {
    // A folder counts as a song if it holds a score, which leaves out other folders of the pack.
    // The paths are relative to the sources, so that they can be put behind Downloads() as well.
    std::vector<fs::path> songs;
    for (const auto& pack : fs::directory_iterator(ContentSources / "SongPack"))
        if (pack.is_directory())
            for (const auto& song : fs::directory_iterator(pack))
                if (fs::exists(song.path() / "SongInfo/audio.csd")) songs.push_back(fs::relative(song, ContentSources));
    EXPECT_GE(songs.size(), 3u);
    return songs;
}

struct Sound {
    std::string Name;
    // Beats count from the start of the piece, not of the section, as SoundsOfTheScore turns them
    // into milliseconds with the tempo alone.
    double Beat = 0, Length = 0, Loudness = 0;
    std::vector<int> Tones; ///< in semitones; one is a voice, three and more are a chord
};

struct Score {
    double Tempo = 0;
    // The first section is opened by the line with the tempo or by a dashed comment, whichever
    // comes first.
    std::vector<std::vector<Sound>> Sections;
};

Score ScoreOf(const fs::path& song) {
    Score score;
    for (const std::string& line : engine::Split(engine::ReadFile(ContentSources / song / "SongInfo/audio.csd"), '\n')) {
        // The match also stores the tempo in the score. Sounds that stand before the first section
        // are passed over below.
        if (std::sscanf(line.c_str(), "t 0 %lf", &score.Tempo) == 1 || line.starts_with("; ----")) score.Sections.emplace_back();
        if (!line.starts_with("i \"") || score.Sections.empty()) continue;
        Sound sound;
        // Cuts off "i " so that the quoted name comes first, then the start, the length and the
        // loudness. What follows are pitches.
        std::istringstream columns(line.substr(2));
        columns >> std::quoted(sound.Name) >> sound.Beat >> sound.Length >> sound.Loudness;
        // Pitches are written as octave and semitone: 8.04 gives 8 * 12 + 4 = 100. The rounding is
        // needed because 8.04 - 8 is a little less than 0.04 in a double. Reading ends at the
        // first word that is no number.
        for (double pitch = 0; columns >> pitch;) // below the first octave stand other things, such as the second value of Bright
            if (pitch > 1) sound.Tones.push_back(int(pitch) * 12 + int(std::lround((pitch - int(pitch)) * 100)));
        score.Sections.back().push_back(std::move(sound));
    }
    return score;
}

/// When the sounds of a song's score begin, in milliseconds: all that is heard at once, so neither what swells nor what only steers.
std::set<double> SoundsOfTheScore(const fs::path& song) {
    static const std::set<std::string, std::less<>> unheard{"Beat",  "Kit", "Master", "Swell", "Bright",
                                                            "Level", "Pad", "Choir",  "Rain",  "Riser"};
    // The set keeps one entry for sounds that begin together, in the order that lower_bound needs.
    // Beat 3 at a tempo of 120 becomes 3 * 60000 / 120 = 1500 ms.
    std::set<double> sounds;
    const Score score = ScoreOf(song);
    for (const auto& section : score.Sections)
        for (const Sound& sound : section)
            if (sound.Loudness > 0 && !unheard.contains(sound.Name)) sounds.insert(sound.Beat * 60000 / score.Tempo);
    return sounds;
}

/// For how much of its time a voice is a semitone beside a tone of the chords and the bass below it, but none of them.
std::map<std::string, double> FrictionOf(const std::vector<Sound>& section) {
    constexpr int middleC = 8 * 12;
    constexpr double enoughBeats = 16;
    std::map<std::string, std::pair<double, double>> beats; // all, and those with friction
    for (const Sound& note : section) {
        // A voice is a single tone from middle C upwards. A single tone below that is bass, three
        // or more are a chord, and two count as neither.
        if (note.Tones.size() != 1 || note.Tones[0] < middleC) continue;
        // Marks which of the twelve tones, whatever their octave, sound in chords and bass at some
        // moment of this note. Sounds that merely touch it at an end do not count.
        std::array<bool, 12> below{};
        for (const Sound& other : section)
            if ((other.Tones.size() >= 3 || (other.Tones.size() == 1 && other.Tones[0] < middleC)) &&
                other.Beat < note.Beat + note.Length && note.Beat < other.Beat + other.Length)
                for (const int tone : other.Tones) below[std::size_t(tone % 12)] = true;
        const auto tone = std::size_t(note.Tones[0]);
        auto& [all, rubbing] = beats[note.Name];
        all += note.Length;
        // Over a chord of C, E and G, which are 0, 4 and 7, an F is 5: it is not in the chord but
        // lies beside the 4, so its whole length counts as friction. Adding 11 steps one semitone
        // down without going below zero.
        if (!below[tone % 12] && (below[(tone + 1) % 12] || below[(tone + 11) % 12])) rubbing += note.Length;
    }
    std::map<std::string, double> friction;
    // A voice with fewer than 16 beats in the section is left out, as a few passing notes would
    // weigh too much in its share.
    for (const auto& [voice, counted] : beats)
        if (counted.first >= enoughBeats) friction[voice] = counted.second / counted.first;
    return friction;
}

double DistanceToNearest(const std::set<double>& times, double time) {
    // For the times 1000 and 1500, a time of 1490 has 1500 after it and 1000 before it, so the
    // result is 10. Without times the result is 1e9, which fails any sensible limit.
    const auto next = times.lower_bound(time);
    const double after = next == times.end() ? 1e9 : *next - time;
    return next == times.begin() ? after : std::min(after, time - *std::prev(next));
}

/// How much louder each millisecond of the music is than those just before it.
std::vector<double> OnsetsOf(const engine::AudioClip& clip) {
    constexpr std::size_t perMillieSecond = engine::AudioClip::Rate / 1000, before = 8;
    const auto samples = clip.Samples();
    // The samples of the two channels alternate, hence the division by 2. Rate must be a multiple
    // of 1000, or the rounded number of samples would let the milliseconds drift away from the
    // music.
    std::vector<double> loudness(samples.size() / 2 / perMillieSecond), onsets(loudness.size());
    for (std::size_t ms = 0; ms < loudness.size(); ++ms) {
        double energy = 1000; // about the noise of the 16 bits
        // Reads the left channel only. It starts at 1 at the earliest, since each step also needs
        // the sample before.
        for (std::size_t i = std::max<std::size_t>(ms * perMillieSecond, 1); i < (ms + 1) * perMillieSecond; ++i)
            energy += std::pow(samples[2 * i] - samples[2 * i - 2], 2); // the difference leaves the highs, where beginnings are sharp
        loudness[ms] = std::log(energy);
        // Compared with the loudest of the 8 ms before, so a tone that merely goes on gives about
        // 0 and one that fades gives exactly 0. The first 8 ms have nothing to be compared with
        // and stay 0.
        if (ms >= before) onsets[ms] = std::max(0., loudness[ms] - *std::max_element(&loudness[ms - before], &loudness[ms]));
    }
    return onsets;
}

/// The average of the whole piece in decibels below the loudest that can be.
double LoudnessOf(const engine::AudioClip& clip) {
    double energy = 0;
    for (const double sample : clip.Samples()) energy += sample * sample;
    // The energy is already a square, so the factor is 10 and not 20: a square wave at half the
    // full height gives about -6 dB. A clip without samples gives no usable number.
    return 10 * std::log10(energy / double(clip.Samples().size()) / (32768. * 32768.));
}

/// The highest point of the wave in decibels below the loudest that can be. It may lie between two samples, where phones cut it off.
double PeakOf(const engine::AudioClip& clip) {
    constexpr int reach = 16;             // samples on each side that shape the wave
    constexpr double loud = 0.55 * 32768; // nothing high rises between softer samples
    // Four sets of weights, for the points at 0, 1/4, 1/2 and 3/4 of the way from one sample to
    // the next. Each point is the sum of the 32 samples around it, times their weights.
    std::array<std::array<double, 2 * reach>, 4> waves{};
    for (std::size_t step = 0; step < waves.size(); ++step)
        for (int k = 0; k < 2 * reach; ++k) {
            // For step 0 this is zero at k = 15, which is the sample itself, and a whole multiple
            // of pi elsewhere, where the sine vanishes: the point is then the sample. The squared
            // cosine lets the weights fade to zero at 16 samples' distance.
            const double x = std::numbers::pi * (double(step) / double(waves.size()) + reach - 1 - k);
            waves[step][std::size_t(k)] = x == 0 ? 1 : std::sin(x) / x * std::pow(std::cos(x / (2 * reach)), 2);
        }
    const auto samples = clip.Samples();
    // Starts at 1 to keep the logarithm finite. A clip that stays below the loud limit therefore
    // gives about -90 dB, which is enough for an upper limit but is not its real peak.
    double peak = 1;
    for (std::size_t i = 2 * reach; i + 2 * reach < samples.size(); ++i)
        if (std::max(std::abs(samples[i]), std::abs(samples[i + 2])) > loud)
            for (const auto& wave : waves) {
                double height = 0;
                // Steps of two stay in one channel, while i runs over both. With k = 15 the index
                // is i, and with k = 16 it is the next sample of that channel.
                for (std::size_t k = 0; k < wave.size(); ++k) height += samples[i + 2 * k + 2 - 2 * reach] * wave[k];
                peak = std::max(peak, std::abs(height));
            }
    return 20 * std::log10(peak / 32768);
}

// Relies on the left positions standing first in NotePosition, up to LeftBottom. The result also
// serves as an index for the thumbs: 1 is left and 0 is right.
bool IsLeft(const APlayModeNoteBaseInfo& note) { return note.PositionType <= NotePosition::LeftBottom; }

/// What a chart asks for: its hits in a second on the whole, and those of its busiest ten seconds, less one. Sliding on to a note is easier
/// than a tap. A chart where thumbs must tap again at once is harder; from once in two seconds on, only its hits make it harder still.
float RatingOf(const PlayModeStageChart::Notes& notes) {
    constexpr double slides = 0.9, quickThumbs = 0.3;
    constexpr int atOnce = 280; // milliseconds
    struct Hit {
        double Time, Worth;
    };
    std::vector<Hit> hits;
    int tapsAgain = 0;
    // Far enough before the music that the first note of a thumb does not count as a quick one.
    int last[] = {-10000, -10000}; // until when each thumb is busy
    for (const auto& note : notes) {
        const int hit = note->HitTimeInMillieSecond();
        const bool isCatch = note->GetNoteType() == NoteType::Catch;
        const auto* compound = dynamic_cast<const PlayModeCompountNoteInfo*>(note.get());
        // The taps of a compound note are spread evenly from its hit: three taps in 1500 ms from
        // 1000 on count at 1000, 1500 and 2000. The end itself gets none.
        for (int i = 0; i < (compound ? compound->MaxHitCount : 1); ++i)
            hits.push_back(
                {hit + (compound ? double(compound->DurationInMillieSecond()) * i / compound->MaxHitCount : 0), isCatch ? slides : 1});
        int& busy = last[IsLeft(*note)];
        // Measured from the end of the thumb's last note, so a tap right after a long hold counts
        // as quick. A catch does not count, but it still keeps the thumb busy.
        if (!isCatch && hit - busy < atOnce) ++tapsAgain;
        busy = EndOf(*note);
    }
    if (hits.size() < 2) return 0;
    // The taps of a compound note may lie after the next notes. Both the search for the busiest
    // seconds and the first and last time below need the order.
    std::ranges::sort(hits, {}, &Hit::Time);
    const auto worth = [](auto first, auto end) {
        return std::accumulate(first, end, 0., [](double sum, const Hit& hit) { return sum + hit.Worth; });
    };
    double busiest = 0;
    // Tries the ten seconds from each hit on. A hit exactly 10000 ms later is already outside.
    for (auto first = hits.begin(); first != hits.end(); ++first)
        busiest = std::max(busiest, worth(first, std::ranges::lower_bound(first, hits.end(), first->Time + 10000, {}, &Hit::Time)));
    const double seconds = (hits.back().Time - hits.front().Time) / 1000;
    // A worth of 300 in 100 seconds gives 3, a busiest stretch of 45 gives 4.5, and 20 quick taps
    // give 0.3 * 0.4 = 0.12: together, less one, 6.62. The quick taps add 0.3 at most, reached
    // here with 50 of them.
    return float(worth(hits.begin(), hits.end()) / seconds + busiest / 10 - 1 + quickThumbs * std::min(1., 2 * tapsAgain / seconds));
}

/// How long a thumb has from one tap to the next, in milliseconds: the easier a chart, the longer.
int RestIn(float rating) { return rating < 6 ? 250 : rating < 10 ? 235 : 150; }

/// Where a player sees the end of a trail, in heights of the screen from its middle. Only changes of the layout count, not the camera's.
glm::vec2 SeenPlace(const IntermediateInfoContainer& chart, NotePosition trail, int time) {
    // Starts from the classic hexagon and applies the changes in the order of the chart. Each one
    // blends from what the earlier ones left, so their order matters.
    TrailPosition layout = StagePositionLibrary::Get(StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON);
    for (const auto& segment : chart.StageActionSegments)
        for (const auto& action : segment->Components) {
            if (action->ActionType() != StageActionType::ChangeStage) continue;
            const auto& change = dynamic_cast<const IntermediateStageActionModel&>(*action);
            // The time as a beat of this segment: 3000 ms with an offset of 1000 at 120 bpm is
            // beat 4. A change from beat 2 that lasts 4 beats is then half done.
            const float beat = float(time - segment->OffsetInMilliSecond) * segment->BPM / 60000;
            const float progress = std::clamp((beat - change.StartBeat) / change.DurationInBeat, 0.f, 1.f);
            layout = TrailPosition::LerpUnclamped(layout, StagePositionLibrary::Get(change.NewStageName),
                                                  QuorEasing::GetFunc(change.EasingMode)(0, 1, progress));
        }
    constexpr float halfView = std::numbers::pi_v<float> / 6; // of the stage's camera, from the middle to the upper edge
    // Measured from where the camera stands at first, which is why its own movements do not count.
    const Vector3 place = layout.GetTrailRectTransformInfo(int(trail)).Position - StageMainCameraController::INITIAL_POSITION;
    // At the distance z the screen shows a height of 2 * z * tan(30°), about 1.15 * z. Dividing by
    // it makes 1 the full height of the screen, whatever the distance.
    return glm::vec2(place.x, place.y) / (place.z * 2 * std::tan(halfView));
}

} // namespace

TEST(ChartsOfTheGameTest, EveryChartCanBePlayedWithTwoThumbs) {
    const auto files = FilesNamed("chart.", ".txt");
    ASSERT_GE(files.size(), 10u);
    for (const fs::path& file : files) {
        SCOPED_TRACE(file);
        const auto [chart, error] = ChartText::Parse(engine::ReadFile(file));
        ASSERT_EQ(error, "");
        const auto notes = NotesOf(*chart);
        // The harder a chart is rated, the less rest it has to leave: 250 ms below 6, 235 ms below
        // 10, and 150 ms from there on.
        const int rest = RestIn(RatingOf(notes));
        int last[] = {-10000, -10000}; // until when each thumb is busy
        for (const auto& note : notes) {
            const int thumb = IsLeft(*note), hit = note->HitTimeInMillieSecond();
            const bool slides = note->GetNoteType() == NoteType::Catch; // a finger that is already there only has to reach the next trail
            // The gap runs from the end of the thumb's last note, not from its hit, so a held note
            // must be let go in time as well.
            EXPECT_GE(hit - last[thumb], slides ? 75 : rest) << engine::NameOf(note->PositionType) << " at " << hit << " ms";
            last[thumb] = EndOf(*note);
            // At least 125 ms for each tap, which is eight in a second at most. The division drops
            // the remainder.
            if (const auto* compound = dynamic_cast<const PlayModeCompountNoteInfo*>(note.get()))
                EXPECT_GE(compound->DurationInMillieSecond() / compound->MaxHitCount, 125) << "too many taps at " << hit << " ms";
        }
    }
}

// A thumb sets out for the place where it sees the trail, and must still meet it there.
TEST(ChartsOfTheGameTest, NoTrailRunsAwayFromTheThumb) {
    constexpr int onTheWay = 250; // milliseconds
    for (const fs::path& song : SongsOfThePacks())
        for (const char* name : {"easy", "medium", "hard"}) {
            SCOPED_TRACE(fmt::format("{} {}", song.string(), name));
            const auto [chart, error] = ChartText::Parse(engine::ReadFile(Downloads() / song / fmt::format("SongInfo/chart.{}.txt", name)));
            ASSERT_EQ(error, "");
            for (const auto& note : NotesOf(*chart)) {
                const int hit = note->HitTimeInMillieSecond();
                // The trail may move by less than a fifth of the screen's height between the
                // moment the thumb sets out and the hit.
                const glm::vec2 seen = SeenPlace(*chart, note->PositionType, hit - onTheWay),
                                met = SeenPlace(*chart, note->PositionType, hit);
                EXPECT_LT(glm::distance(seen, met), 0.2f) << engine::NameOf(note->PositionType) << " at " << hit << " ms";
            }
        }
}

TEST(ChartsOfTheGameTest, EveryNoteSitsOnASoundOfTheScore) {
    for (const fs::path& song : SongsOfThePacks()) {
        const auto sounds = SoundsOfTheScore(song);
        // A score that was read wrongly would have few sounds, and then the distances below would
        // say little.
        ASSERT_GT(sounds.size(), 500u) << song;
        for (const char* name : {"easy", "medium", "hard"}) {
            SCOPED_TRACE(fmt::format("{} {}", song.string(), name));
            const auto [chart, error] = ChartText::Parse(engine::ReadFile(Downloads() / song / fmt::format("SongInfo/chart.{}.txt", name)));
            ASSERT_EQ(error, "");
            const auto notes = NotesOf(*chart);
            EXPECT_GT(notes.size(), 100u);
            for (const auto& note : notes)
                EXPECT_LE(DistanceToNearest(sounds, note->HitTimeInMillieSecond()), 10)
                    << engine::NameOf(note->PositionType) << " at " << note->HitTimeInMillieSecond() << " ms";
        }
    }
}

// Passing notes rub against the chord for a moment. A voice in another key does it for nearly half its time.
TEST(ChartsOfTheGameTest, TheTunesAreInTheKeyOfTheirChords) {
    for (const fs::path& song : SongsOfThePacks()) {
        const Score score = ScoreOf(song);
        int voices = 0;
        // Leaves out section 0, which was opened by the first tempo line or dashed comment.
        for (std::size_t section = 1; section < score.Sections.size(); ++section)
            for (const auto& [voice, friction] : FrictionOf(score.Sections[section])) {
                EXPECT_LT(friction, 0.34) << song << ": " << voice << " in section " << section;
                ++voices;
            }
        EXPECT_GE(voices, 3) << song;
    }
}

// A click track made from the score is laid over the rendered music and shifted until the clicks meet its beginnings best.
TEST(ChartsOfTheGameTest, TheMusicKeepsTheTimeOfItsScoreAndTheCommonLoudness) {
    // The music is compared in stretches of 16 seconds, each shifted by up to 40 ms either way. A
    // tempo that is slightly off then shows as a growing shift in the later stretches.
    constexpr int span = 16000, farthest = 40;
    for (const fs::path& song : SongsOfThePacks()) {
        const fs::path file = Downloads() / song / "SongInfo/audio.ogg";
        const auto clip = engine::Assets::FromBytes<engine::AudioClip>(file.string(), engine::ReadFile(file));
        EXPECT_NEAR(LoudnessOf(*clip), -15, 2) << song << " is not as loud as the others";
        const auto onsets = OnsetsOf(*clip);
        const auto clicks = SoundsOfTheScore(song);
        int spans = 0;
        // Takes a stretch only if there is room for the largest shift behind it, so the index into
        // onsets stays inside. What is left at the end is not looked at.
        for (int start = 0; start + span + farthest < int(onsets.size()); start += span, ++spans) {
            // Pairs compare by what was met and then by the shift. In a stretch without beginnings
            // every shift meets 0, so the last one, 40, wins and the check fails, as it should.
            std::pair<double, int> best{-1, 0};
            for (int shift = -farthest; shift <= farthest; ++shift) {
                double met = 0;
                // Leaves out the first 40 ms of the stretch, so that a click shifted to the left
                // does not fall before its start.
                for (auto click = clicks.lower_bound(start + farthest); click != clicks.end() && *click < start + span; ++click)
                    met += onsets[std::size_t(*click + shift)];
                best = std::max(best, {met, shift});
            }
            EXPECT_NEAR(best.second, 0, 5) << song << " from " << start << " ms";
        }
        EXPECT_GE(spans, 5) << song;
    }
}

// The limit of -1 dB is about 0.89 of the full height. PeakOf also looks between the samples, so a
// file can fail although none of its samples is that high.
TEST(ChartsOfTheGameTest, NoMusicIsCutOffByAPhone) {
    for (const fs::path& file : FilesNamed("", ".ogg"))
        EXPECT_LE(PeakOf(*engine::Assets::FromBytes<engine::AudioClip>(file.string(), engine::ReadFile(file))), -1) << file;
}

TEST(ChartsOfTheGameTest, TheMusicOfPacksAndStoriesGoesRoundWithoutAPauseAndAllPacksAreEquallyLoud) {
    constexpr int soft = 33; // 60 dB below the loudest that can be
    int packs = 0, stories = 0;
    for (const fs::path& file : FilesNamed("", ".ogg")) {
        const fs::path folder = file.parent_path().filename();
        const bool isOfPack = folder == "SongPackInfo", isOfStory = folder == "Story" || folder == "StoryScene";
        if (!isOfPack && !isOfStory) continue;
        const auto clip = engine::Assets::FromBytes<engine::AudioClip>(file.string(), engine::ReadFile(file));
        const auto samples = clip->Samples();
        // Counts the soft samples from the end backwards, in both channels. Half of them, divided
        // by the rate, are the seconds of silence before the music would start again.
        const auto silent =
            std::find_if(samples.rbegin(), samples.rend(), [](int sample) { return std::abs(sample) > soft; }) - samples.rbegin();
        EXPECT_LT(double(silent) / 2 / engine::AudioClip::Rate, 0.1) << file << " is silent at its end";
        // Stories are tested for the pause only; their loudness is free.
        if (isOfPack) EXPECT_NEAR(LoudnessOf(*clip), -18.5, 1) << file;
        ++(isOfPack ? packs : stories);
    }
    EXPECT_GE(packs, 3);
    EXPECT_GE(stories, 6);
}

TEST(ChartsOfTheGameTest, NoActionsFightOverTheStage) {
    for (const fs::path& file : FilesNamed("chart.", ".txt")) {
        SCOPED_TRACE(file);
        const auto chart = ChartText::ForEditor(engine::ReadFile(file));
        ASSERT_TRUE(chart);
        const auto notes = EditorModeChartNoteOverlapValidator().GetReport(*chart),
                   actions = EditorModeStageActionOverlapValidator().GetReport(*chart);
        EXPECT_FALSE(notes.HasError) << notes.GetReportString();
        EXPECT_FALSE(actions.HasError) << actions.GetReportString();
        // The definitions come first, since an action may aim at a story board element that its
        // own chart defines, and its targets are looked up below.
        for (const auto& definition : chart->Definitions) definition->Define();
        for (const auto& segment : chart->ActionSegments)
            for (const auto& action : segment->Components) {
                EXPECT_NO_THROW(action->GetTargetCollection()) << action->ToChartFormat();
                if (const auto* eased = dynamic_cast<const AIntermediateLerpStageActionModel*>(action.get()))
                    EXPECT_NO_THROW(QuorEasing::GetFunc(eased->EasingMode)) << action->ToChartFormat();
                // The name of the new layout is tried here too, because SeenPlace and the game can
                // only look it up by that name.
                if (action->ActionType() == StageActionType::ChangeStage)
                    EXPECT_NO_THROW(StagePositionLibrary::Get(dynamic_cast<const IntermediateStageActionModel&>(*action).NewStageName));
            }
    }
}

TEST(ChartsOfTheGameTest, MenusTellTheTruthAboutTheCharts) {
    const auto files = FilesNamed("MenuData", ".json");
    ASSERT_GE(files.size(), 2u);
    // What the menus say of each chart by its UUID: the combo, the former combo and the rating.
    // The second half of the test holds the data of the packs against it.
    std::map<std::string, std::tuple<int, int, float>> charts;
    for (const fs::path& file : files) {
        const auto song = engine::FromJson<SongMenuLoadData>(engine::Json::parse(engine::ReadFile(file)), file.string());
        for (const auto& chart : song.Charts) {
            // The menu data lies in a folder beside SongInfo, so two steps up lead to the song.
            // The name "hard" leads to chart.hard.txt.
            const auto notes = NotesOf(file.parent_path().parent_path() / "SongInfo" / ("chart." + chart->Name + ".txt"));
            EXPECT_EQ(chart->MaxCombo, MaxComboOf(notes)) << chart->UUID;
            // A rating rounded to one decimal is up to 0.05 off, and the limit leaves just a
            // little more.
            EXPECT_NEAR(chart->DifficultyRating, RatingOf(notes), 0.06) << chart->UUID;
            // A chart that costs more keys than a player can hold could not be unlocked.
            if (chart->UnlockMethodIdentifier)
                EXPECT_LE(chart->UnlockMethodIdentifier->GetIntegerValue("memory-key"), PlayerData::MAX_MEMORY_KEY) << chart->UUID;
            // The insertion fails for a UUID that is already there, so two charts that share one
            // are found here.
            EXPECT_TRUE(charts.emplace(chart->UUID, std::tuple(chart->MaxCombo, chart->FormerMaxCombo, chart->DifficultyRating)).second)
                << chart->UUID;
        }
    }
    std::size_t listed = 0;
    for (const fs::path& file : FilesNamed("", ".json")) {
        if (file.parent_path().filename() != "MaxComboData") continue;
        const auto pack = engine::FromJson<SongPackAchievementInformation>(engine::Json::parse(engine::ReadFile(file)), file.string());
        for (const auto& [uuid, chart] : pack.Charts()) {
            // For a UUID that no menu has, charts[uuid] adds an entry of zeros, which then differs
            // from what the pack says.
            EXPECT_EQ(std::tuple(chart.MaxCombo(), pack.FormerMaxCombo(uuid), chart.MaxRating()), charts[uuid]) << uuid;
            ++listed;
        }
    }
    // A chart that stands in a menu but in no pack makes this count too small.
    EXPECT_EQ(listed, charts.size());
}

TEST(ChartsOfTheGameTest, TheSpecialSongsHaveTheCombosThatTheirRequestsName) {
    const struct {
        const char* Chart;
        int MaxCombo;
    } cases[] = {{"Tutorial/chart.tutorial.txt", 110},
                 {"Version-1.0-Credits/chart.easy.txt", 48},
                 {"Version-1.0-Credits/chart.medium.txt", 283},
                 {"Version-1.0-Credits/chart.hard.txt", 810}};
    // If a chart is changed on purpose, its number here and the request that names it have to
    // change together.
    for (const auto& [chart, maxCombo] : cases) EXPECT_EQ(MaxComboOf(NotesOf(Downloads() / "SpecialSong" / chart)), maxCombo) << chart;
}

// The result is read when the music ends; a late hit, the player's delay and a breath come before it.
TEST(ChartsOfTheGameTest, TheMusicOutlastsTheLastNote) {
    int songs = 0;
    for (const fs::path& file : FilesNamed("chart.", ".txt")) {
        const fs::path music = file.parent_path() / "audio.ogg";
        const auto [chart, error] = ChartText::Parse(engine::ReadFile(file));
        ASSERT_TRUE(chart) << error;
        int last = 0;
        // The end counts and not the hit, as a held last note may go on long after it began.
        for (const auto& note : NotesOf(*chart)) last = std::max(last, EndOf(*note));
        const auto clip = engine::Assets::FromBytes<engine::AudioClip>(music.string(), engine::ReadFile(music));
        // With the last note ending at 58000 ms, the music must be longer than 59 seconds.
        EXPECT_GT(clip->LengthSeconds(), last / 1000. + 1) << file;
        ++songs;
    }
    EXPECT_GE(songs, 6);
}

// Who opens a chart in the editor and changes nothing keeps all that is played.
TEST(ChartsOfTheGameTest, TheEditorWritesThemWithoutLoss) {
    // The times are sorted, so a different order of the marks after writing does not count as a
    // loss.
    const auto arrivals = [](const IntermediateInfoContainer& chart) {
        std::vector<int> times;
        for (const auto& mark : chart.BeatIndicatorInfos) times.push_back(mark.ArriveTimeInMillieSecond);
        std::ranges::sort(times);
        return times;
    };
    // Keeps the kind, the trail and the time of each hit. NotesOf has sorted them already, with
    // notes of the same moment in the order of the chart.
    const auto hits = [](const IntermediateInfoContainer& chart) {
        std::vector<std::tuple<NoteType, NotePosition, int>> all;
        for (const auto& note : NotesOf(chart)) all.emplace_back(note->GetNoteType(), note->PositionType, note->HitTimeInMillieSecond());
        return all;
    };
    for (const fs::path& file : FilesNamed("chart.", ".txt")) {
        const std::string text = engine::ReadFile(file);
        // The lines as the editor would save them. They may be worded differently from the
        // author's text, so what both parse to is compared.
        const auto lines = ChartText::ForEditor(text)->ToChartFormatList();
        const auto before = ChartText::Parse(text).first, after = ChartText::Parse(lines).first;
        ASSERT_TRUE(before && after) << file;
        EXPECT_EQ(hits(*before), hits(*after)) << file;
        EXPECT_EQ(arrivals(*before), arrivals(*after)) << file;
        // Opened and saved once more, the editor's own lines must stay exactly the same, or a
        // chart would change a little with each saving.
        EXPECT_EQ(ChartText::ForEditor(lines)->ToChartFormatList(), lines) << file;
    }
}
