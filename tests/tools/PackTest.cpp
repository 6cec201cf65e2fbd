/*
 * Runs the real packer on small source folders and looks at what it leaves in the target: pictures
 * from drawings, sound from Csound scores, plain copies and a catalogue of the downloads. Each
 * test writes its sources into a temporary folder, calls Pack, which checks the exit status and
 * hands back the printed text, and reads the results with Packed. The cache lies in the same
 * folder, so tests neither share work nor touch the user's own cache.
 */
#include "tests/TemporaryFolder.h"

#include "engine/base/Json.h"
#include "engine/graphics/Bitmap.h"

#include <fmt/format.h>
#include <gtest/gtest.h>

using namespace engine;
namespace fs = std::filesystem;

namespace {

// Its width of 6 and height of 4 differ, so exchanged sides would show in the packed picture.
constexpr std::string_view Square = R"(<svg xmlns="http://www.w3.org/2000/svg" width="6" height="4"><rect width="6" height="4"/></svg>)";
// The include is relative to the score, so it works from any folder directly below "source", next
// to "shared".
constexpr std::string_view Tone = R"(<CsoundSynthesizer>
<CsInstruments>
#include "../shared/Desk.orc"
instr 1
  aTone oscili 0.5, 440
  outs aTone, aTone
endin
</CsInstruments>
<CsScore>
i 1 0 0.2
</CsScore>
</CsoundSynthesizer>)";
// Plays "tone.ogg", which is itself made from a score. The tone therefore has to be packed first,
// and a change to it has to reach the excerpt.
constexpr std::string_view Excerpt = R"(<CsoundSynthesizer>
<CsInstruments>
#include "../shared/Desk.orc"
instr 1
  aLeft, aRight diskin2 "tone.ogg"
  outs aLeft, aRight
endin
</CsInstruments>
<CsScore>
i 1 0 0.1
</CsScore>
</CsoundSynthesizer>)";

class PackTest : public testing::Test {
protected:
    /// Runs the packer as the build does and returns what it printed.
    std::string Pack(int expectedStatus = 0) {
        // The packer is expected beside the test program, wherever the tests are started from; the
        // link to the running program is a feature of Linux.
        const fs::path program = fs::read_symlink("/proc/self/exe").parent_path() / "pack";
        const fs::path output = Folder / "output";
        // Errors go into the same file as the other output, so a test finds the packer's
        // complaints in the returned text.
        const int status = std::system(fmt::format("cd \"{}\" && XDG_CACHE_HOME=\"$PWD/cache\" \"{}\" source target >output 2>&1",
                                                   Folder.Path.string(), program.string())
                                           .c_str());
        const std::string printed = ReadFile(output);
        // The result of system is a wait status, from which the exit code has to be taken out.
        EXPECT_EQ(WEXITSTATUS(status), expectedStatus) << printed;
        return printed;
    }

    std::string Packed(const fs::path& file) { return ReadFile(Folder / "target" / file); }

    TemporaryFolder Folder;
};

TEST_F(PackTest, SourcesBecomeWhatTheGameLoadsWithLabelsSizesAndChecksums) {
    Folder.Write("source/resources/Texts/Tutorial - Sheet 1.csv", "key,text");
    Folder.Write("source/resources/stage/ring.svg", Square);
    Folder.Write("source/shared/Desk.orc", "sr = 48000\nksmps = 16\nnchnls = 2\n0dbfs = 1\n");
    Folder.Write("source/downloads/labels.json", R"(["Essential"])");
    // Labels add up on the way down and double ones count once: the file below gets "Everything",
    // "Essential" from above and "SongPack" from here.
    Folder.Write("source/downloads/Packs/labels.json", R"(["SongPack", "Essential"])");
    Folder.Write("source/downloads/tone.csd", Tone);
    Folder.Write("source/downloads/excerpt.csd", Excerpt);
    // Neither this hidden file nor the ".orc" part below it may appear in the catalogue, which
    // lists three files.
    Folder.Write("source/downloads/Packs/.hidden", "");
    Folder.Write("source/downloads/Packs/part.orc", "");
    Folder.Write("source/downloads/Packs/Version-1.0-Credits/about.txt", "abc");
    Folder.Write("source/server.txt", "https://songs.example/content\n");
    Pack();

    EXPECT_EQ(Packed("resources/Texts/Tutorial - Sheet 1.csv"), "key,text");
    // A PNG begins with 8 bytes of signature, 4 of length and 4 of chunk name, so width and height
    // follow at 16, four bytes each with the highest first. The length is given because the text
    // contains zeros.
    EXPECT_EQ(Packed("resources/stage/ring.png").substr(16, 8), std::string_view("\0\0\0\6\0\0\0\4", 8)) << "the picture's size";
    EXPECT_TRUE(Packed("downloads/excerpt.ogg").starts_with("OggS"));

    const Json catalogue = Json::parse(Packed("catalogue.json"));
    // The line break at the end of "server.txt" is gone.
    EXPECT_EQ(catalogue["server"], "https://songs.example/content");
    ASSERT_EQ(catalogue["files"].size(), 3u);
    // The files are in the order of their addresses, where the capital P of "Packs" comes before
    // the small letters of the other two.
    EXPECT_EQ(catalogue["files"][0], Json::parse(R"({"address": "Packs/Version-1.0-Credits/about.txt", "size": 3,
        "sha256": "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad", "labels": ["Everything", "Essential", "SongPack"]})"));
    EXPECT_EQ(catalogue["files"][1]["address"], "excerpt.ogg");
    EXPECT_EQ(catalogue["files"][1]["labels"], Json({"Everything", "Essential"}));
    EXPECT_EQ(catalogue["files"][2]["size"], Packed("downloads/tone.ogg").size());
}

// As the game draws it: where nothing is seen, the colour doesn't matter.
int LargestDifference(const std::string& onePng, const std::string& otherPng) {
    const Bitmap one = Bitmap::FromFile(onePng), other = Bitmap::FromFile(otherPng);
    // 255 is the greatest difference that two channels can have, so it fails any limit used here.
    if (one.Size != other.Size) return 255;
    int largest = 0;
    for (std::size_t i = 0; i < one.Pixels.size(); ++i) {
        const Pixel a = one.Pixels[i], b = other.Pixels[i];
        if (a.A != b.A) return 255;
        const auto compare = [&](int first, int second) {
            // Weighs each colour by its opacity, rounded to the nearest whole. With an opacity of
            // 51, the values 200 and 100 become 40 and 20 and differ by 20; with 0 they are equal.
            largest = std::max(largest, std::abs((first * a.A + 127) / 255 - (second * a.A + 127) / 255));
        };
        compare(a.R, b.R);
        compare(a.G, b.G);
        compare(a.B, b.B);
    }
    return largest;
}

TEST_F(PackTest, PicturesLookLikeTheirDrawingsInFewerBytes) {
    const struct {
        int Width, Height, MostDifference;
        // The second ground fills the whole picture, so that one has no transparent places, unlike
        // the other two.
        const char* Ground;
    } cases[] = {{300, 200, 0, "none"}, {300, 200, 0, "#123"}, {2000, 1000, 1, "none"}};
    for (const auto& [width, height, mostDifference, ground] : cases) {
        SCOPED_TRACE(fmt::format("{} x {} on {}", width, height, ground));
        Folder.Write("source/resources/glow.svg", fmt::format(R"svg(<svg xmlns="http://www.w3.org/2000/svg" width="{0}" height="{1}">
            <radialGradient id="glow"><stop offset="0.1" stop-color="#fe8"/><stop offset="1" stop-color="#83f" stop-opacity="0"/></radialGradient>
            <rect width="{0}" height="{1}" fill="{2}"/><circle cx="40%" cy="50%" r="30%" fill="url(#glow)"/></svg>)svg",
                                                              width, height, ground));
        Pack();
        const std::string packed = Packed("resources/glow.png");
        // The drawing made directly by rsvg-convert is the measure for both looks and size, so
        // that program has to be installed where the tests run.
        ASSERT_EQ(
            std::system(fmt::format("cd \"{}\" && rsvg-convert -o drawn.png source/resources/glow.svg", Folder.Path.string()).c_str()), 0);
        const std::string drawn = ReadFile(Folder / "drawn.png");
        EXPECT_LE(LargestDifference(packed, drawn), mostDifference);
        EXPECT_LT(packed.size(), drawn.size());
    }
}

TEST_F(PackTest, OnlyWhatChangedIsMadeAgain) {
    Folder.Write("source/shared/Desk.orc", "sr = 48000\nksmps = 16\nnchnls = 2\n0dbfs = 1\n");
    Folder.Write("source/resources/tone.csd", Tone);
    Folder.Write("source/resources/excerpt.csd", Excerpt);
    Folder.Write("source/resources/ring.svg", Square);
    Folder.Write("source/resources/old/note.txt", "gone soon");
    // Tone, excerpt, ring and note are the four; the shared part is included by others and isn't
    // counted as a file.
    EXPECT_EQ(Pack(), "Packed the content: 4 of 4 files are new\n");
    EXPECT_EQ(Pack(), "");

    // The excerpt is made of the tone, and both of what they include.
    Folder.Write("source/shared/Desk.orc", "sr = 24000\nksmps = 16\nnchnls = 2\n0dbfs = 1\n");
    fs::remove_all(Folder / "source/resources/old");
    // The note is gone, which leaves three files. Tone and excerpt are made again, the ring isn't.
    EXPECT_EQ(Pack(), "Packed the content: 2 of 3 files are new\n");
    EXPECT_FALSE(fs::exists(Folder / "target/resources/old"));

    // With the target gone but the cache still there, the files come back without being made
    // again, so nothing is printed.
    fs::remove_all(Folder / "target");
    EXPECT_EQ(Pack(), "") << "another checkout takes what the first one made";
    EXPECT_TRUE(fs::exists(Folder / "target/resources/excerpt.ogg"));
}

TEST_F(PackTest, ABrokenSourceIsNamedAndFailsTheBuild) {
    const struct {
        const char* File;
        std::string_view Text;
        const char* Message;
    } cases[] = {
        {"resources/broken.svg", "<svg", "XML parse error"},
        {"resources/half.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" width="6" height="4"><image href="none.png"/></svg>)",
         "none.png"},
        {"resources/broken.csd", "<CsoundSynthesizer>\n<CsInstruments>\ninstr 1\n  nonsense\nendin\n</CsInstruments>\n</CsoundSynthesizer>",
         "error"},
        {"resources/scene.json", "{ \"name\": }", "line 1"},
        {"resources/version1.0/scene.json", "{}", "the name of a folder"},
        {"resources/README", "text", "extension"},
        {"downloads/labels.json", "{}", "list of texts"},
    };
    for (const auto& [file, text, message] : cases) {
        // Clears away the case before, so that the message can come from this one mistake alone.
        fs::remove_all(Folder / "source");
        Folder.Write(fs::path("source") / file, text);
        const std::string printed = Pack(1);
        // Looks for the second part of the path: "broken.svg" for a file directly in its folder,
        // but "version1.0" for the scene whose folder has the wrong name.
        EXPECT_NE(printed.find(std::next(fs::path(file).begin())->string()), std::string::npos) << file << ": " << printed;
        EXPECT_NE(printed.find(message), std::string::npos) << file << ": " << printed;
    }

    fs::remove_all(Folder / "source");
    Folder.Write("source/resources/ring.svg", Square);
    // The drawing would become "ring.png" too, and two sources for one target are refused.
    Folder.Write("source/resources/ring.png", "a picture");
    EXPECT_NE(Pack(1).find("the same file"), std::string::npos);
}

} // namespace
