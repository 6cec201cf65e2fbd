/*
 * Tests the language of the visual novel chapters without a scene, then one chapter in its scene.
 * Script stands in for the stage: it runs a text to its end while it is constructed and writes
 * each effect into one string, which is compared with the expected one.
 */
#include "tests/GameTest.h"

#include "engine/object/ObjectLoop.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "story/VisualNovelStory.h"

using namespace QuorBrindlex;

namespace {

/// Writes down what the lines of a story do.
class Script : public VisualNovel::IStage {
public:
    // Lines before the first "@" belong to the section "start". Commands act on this object and on
    // its story, so a jump changes what the loop reads next.
    explicit Script(std::string_view text) : Story_("start", text) {
        while (Story_.CanContinue()) Story_.Continue().Execute(*this);
    }
    VisualNovel::Story& Story() override { return Story_; }
    void DisplayDialogue(const std::string& character, const std::string& text) override { Done += character + "(" + text + ") "; }
    void ShowCharacter(const std::string& character) override { Done += "+" + character + " "; }
    void ChangeCharacterSprite(const std::string& character, const std::vector<std::string>& keys) override {
        Done += character + "=" + fmt::format("{}", fmt::join(keys, "/")) + " ";
    }
    std::string Done;

private:
    VisualNovel::Story Story_;
};

// Lines of blanks, wide and no-break spaces too, are passed over. "jump" comes back after the
// section, giving 1, 2, 3, 4, while "GO" doesn't and leaves out the 4. Of two sections with one
// name the later counts.
TEST(VisualNovelTest, SectionsPlayInTheOrderThatTheirCommandsGiveThem) {
    const struct {
        const char *Text, *Done;
    } cases[] = {
        {"A:1\n\n  \n\u3000\u00A0\nB: 2: lost", "A(1) B( 2) "},
        {"A:1\n$ jump more\nA:4\n@ more\nA:2\nA:3", "A(1) A(2) A(3) A(4) "},
        {"A:1\n$ GO more\nA:4\n@ more\nA:2", "A(1) A(2) "},
        {"$ jump more\n@ more\nA:1\n@ more\nA:2", "A(2) "},
        {"$ show A.smile@mouth.plain@body\n$ show B", "+A A=smile@mouth/plain@body +B B= "},
    };
    for (const auto& [text, done] : cases) EXPECT_EQ(Script(text).Done, done) << text;
}

TEST(VisualNovelTest, AMistakeInAChapterIsAnError) {
    for (const char* text : {"$ dance A", "$jump more", "@", "nobody says this", "$ show A.smile", "$ jump nowhere"})
        EXPECT_THROW(Script script(text), engine::Error) << text;
}

TEST_F(GameTest, AChapterTalksAndWaitsForTaps) {
    const auto text = [] { return engine::ObjectLoop::FindByPath("MainText")->Get<engine::Label>()->Text(); };
    Load("VisualNovel");
    PassUntil("the first word", [&] { return text().starts_with("Is"); });
    // While a sentence is still being written a tap completes it; the next tap goes on to the
    // following line.
    TapAt({960, 300}); // the rest of the sentence
    Pass(100ms);
    EXPECT_TRUE(text().ends_with("I think it is on."));
    TapAt({960, 300});
    Pass(3s);
    EXPECT_TRUE(text().starts_with("Good evening."));
    int layers = 0;
    // Adds up truth values, so the sum is the number of visible layers.
    for (const auto& layer : engine::ObjectLoop::FindByPath("DialogueCharacter")->Children()) layers += layer->IsActive();
    EXPECT_EQ(layers, 3);
    Screenshot("visual-novel");
    for (int i = 0; i < 12; ++i) TapAt({960, 300}), Pass(100ms);
    PassUntil("the end", [] { return !engine::ObjectLoop::FindByPath("DialogueMenu")->IsActive(); });
}

} // namespace
