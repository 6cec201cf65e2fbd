/*
 * Archive output is checked on real files: each test has ArchiveWriter or a language file writer
 * act on the archive folder and then looks at what lies there. The fixture holds the archive's
 * root, and its two helpers place and fetch files below it, so paths in the tests are relative.
 * Pictures and sounds are decoded again and compared with their source, the repair calls run over
 * misspelt names, and the writer built from JSON is tried under three language settings.
 */
#include "tests/GameTest.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioClip.h"
#include "engine/base/File.h"
#include "engine/graphics/Picture.h"
#include "foundation/ArchiveLanguageFileWriters.h"
#include "foundation/ArchiveWriter.h"

using namespace QuorBrindlex;

namespace {

/// The player's folder of keepsakes.
class ArchiveTest : public GameTest {
protected:
    const std::filesystem::path Archive = ArchiveWriter::ArchivePath();
    void Put(const char* file, const char* text) const { engine::WriteFileSafely(Archive / file, text); }
    // A missing file reads as "none", which keeps it apart from a file that exists but is empty.
    std::string Read(const char* file) const { return std::filesystem::exists(Archive / file) ? engine::ReadFile(Archive / file) : "none"; }
};

} // namespace

TEST_F(ArchiveTest, PicturesAndSoundsCanBeReadAgain) {
    engine::Bitmap pixels({2, 1});
    pixels.At(1, 0) = {10, 20, 30};
    // The name already ends in an upper-case .PNG, yet the file is found with .png added, whereas
    // sound.wav below keeps the name it was given.
    ArchiveWriter::WriteTextureToArchiveAsPNG("a/picture.PNG", *engine::Picture::FromPixels(pixels));
    EXPECT_EQ(engine::Bitmap::FromFile(Read("a/picture.PNG.png")).Pixels, pixels.Pixels);

    const std::vector<std::int16_t> samples{1, -2, 30000, -30000};
    ArchiveWriter::WriteAudioToArchiveAsWAV("sound.wav", *engine::AudioClip::FromSamples(samples));
    // A plain WAV header takes 44 bytes, and four samples of 16 bits add 8, which makes 52.
    EXPECT_EQ(Read("sound.wav").size(), 44 + 8u);
    EXPECT_TRUE(std::ranges::equal(engine::Assets::FromBytes<engine::AudioClip>("sound", Read("sound.wav"))->Samples(), samples));
}

TEST_F(ArchiveTest, WhatEarlierVersionsMisspeltIsPutRightAndNothingIsLost) {
    // With no archive on disk, both repair calls must return quietly and must not create the
    // folder.
    ArchiveWriter::ClearWrongFiles();
    ArchiveWriter::FixArchiveMistake();
    EXPECT_FALSE(std::filesystem::exists(Archive));

    Put("new_user_regsitration_000009.log", "wrong");
    Put("A's Dairy/The 1st Page.txt", "old");
    // The same page now exists under the wrong and the right folder name. The right one must not
    // be overwritten, so the old page stays where it is.
    Put("A's Diary/The 1st Page.txt", "the player's own");
    Put("A's Dairy/The 2st Page.txt", "second");
    // The second round runs on an archive that is already repaired and must change nothing more.
    for (int start = 0; start < 2; ++start) {
        ArchiveWriter::ClearWrongFiles();
        ArchiveWriter::FixArchiveMistake();
        EXPECT_EQ(Read("new_user_regsitration_000009.log"), "none");
        EXPECT_EQ(Read("A's Diary/The 1st Page.txt") + ", " + Read("A's Dairy/The 1st Page.txt"), "the player's own, old");
        EXPECT_EQ(Read("A's Diary/The 2nd Page.txt"), "second");
    }
}

TEST_F(ArchiveTest, AKeepsakeIsWrittenInThePlayersLanguageOrInEnglish) {
    const auto write = [](const std::string& members) {
        const auto json = engine::ParseJson(R"({ "ArchiveLanguageTextFileWriterDataAsset": {)" + members + "} }", "test");
        std::shared_ptr<ArchiveLanguageTextFileWriterDataAsset> writer;
        engine::FromJson(json, writer, "test");
        writer->WriteFile();
    };
    const std::string folder = "Meta/TermsAndConditions/";
    const std::string texts = R"("EnglishFile": ")" + folder + R"(English/privacy", "JapaneseFile": ")" + folder + R"(Japanese/privacy")";
    write(R"("PathInArchive": "en.txt", )" + texts);
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, Language::Japanese);
    write(R"("PathInArchive": "ja.txt", )" + texts);
    // The JSON names an English and a Japanese file only, so Chinese falls back to the English
    // text.
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, Language::ChineseSimplified);
    write(R"("PathInArchive": "zh.txt", )" + texts);
    EXPECT_NE(Read("en.txt"), Read("ja.txt"));
    EXPECT_EQ(Read("en.txt"), Read("zh.txt"));
    // Both the target path and the texts are required: leaving out either makes WriteFile throw.
    EXPECT_THROW(write(texts), engine::ArgumentError);
    EXPECT_THROW(write(R"("PathInArchive": "a.txt")"), engine::ArgumentError);
}
