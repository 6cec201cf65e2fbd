/*
 * Turns the text of a chapter into sections of line objects and plays them from one queue. The
 * constructor parses the text, collects the address of each sprite the lines name and queues the
 * opening section. LoadAsync then fills in the pictures; until it has finished, Sprite may return
 * null. Whoever plays the story takes lines with Continue and executes them on a stage, and a jump
 * reaches back through the stage to put more lines into the queue.
 */
#include "story/VisualNovelStory.h"

#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"

namespace QuorBrindlex::VisualNovel {

namespace {

// Returns a reference into `words`, so the vector must outlive its use. Index 1 needs at least two
// words.
const std::string& Word(const std::vector<std::string>& words, std::size_t index, std::string_view line) {
    if (index >= words.size()) throw engine::IndexError("the line \"{}\" of the story ends too early", line);
    return words[index];
}

// For Tolu, "open@eyes" becomes "VisualNovel/Sprites/Characters/Tolu/eyes/open.png". A key without
// '@' has no second part and throws.
std::string AddressOfSprite(const std::string& character, const std::string& spriteKey) {
    const auto parts = engine::Split(spriteKey, '@');
    return fmt::format("VisualNovel/Sprites/Characters/{}/{}/{}.png", character, Word(parts, 1, spriteKey), parts[0]);
}

// --- Lines ---------------------------------------------------------------------------------------------------------------------------

class Dialogue : public VNLine {
public:
    Dialogue(std::string character, std::string text) : Character_(std::move(character)), Text_(std::move(text)) {}
    // The other kinds of line keep the default of false.
    bool WaitForClick() const override { return true; }
    std::string ToString() const override { return Character_ + ": " + Text_ + "\n"; }
    void Execute(IStage& stage) const override { stage.DisplayDialogue(Character_, Text_); }

private:
    std::string Character_, Text_;
};

class Jump : public VNLine {
public:
    Jump(std::string jumpLabel, bool clearStack) : JumpLabel_(std::move(jumpLabel)), ClearStack_(clearStack) {}
    std::string ToString() const override { return (ClearStack_ ? "Go to " : "Jump to ") + JumpLabel_ + "\n"; }
    // Continue has already moved past this line when it runs, so the section lands directly behind
    // the jump.
    void Execute(IStage& stage) const override { stage.Story().AddNodeToCurrentStoryLines(JumpLabel_, ClearStack_); }

private:
    std::string JumpLabel_;
    bool ClearStack_;
};

class Show : public VNLine {
public:
    explicit Show(std::string character) : Character_(std::move(character)) {}
    std::string ToString() const override { return "Show " + Character_ + "\n"; }
    void Execute(IStage& stage) const override { stage.ShowCharacter(Character_); }

private:
    std::string Character_;
};

class ChangeCharacterSprite : public VNLine {
public:
    ChangeCharacterSprite(std::string character, std::vector<std::string> spriteKeys)
        : Character(std::move(character)), SpriteKeys(std::move(spriteKeys)) {}
    std::string ToString() const override {
        std::string text = "Change " + Character + "'s sprites to ";
        for (const std::string& key : SpriteKeys) text += " " + key;
        return text;
    }
    void Execute(IStage& stage) const override { stage.ChangeCharacterSprite(Character, SpriteKeys); }

    const std::string Character;
    const std::vector<std::string> SpriteKeys;
};

// --- Reading ---------------------------------------------------------------------------------------------------------------------------

VNLines ParseExecutable(const std::string& line) {
    const auto words = engine::Split(line, ' ');
    const std::string command = engine::ToLower(Word(words, 1, line)), &argument = Word(words, 2, line);
    if (command == "jump") return {std::make_shared<Jump>(argument, false)};
    if (command == "go") return {std::make_shared<Jump>(argument, true)};
    if (command != "show") throw engine::ArgumentError("invalid executable: {}", line);
    auto keys = engine::Split(argument, '.');
    const std::string character = keys[0];
    keys.erase(keys.begin());
    return {std::make_shared<Show>(character), std::make_shared<ChangeCharacterSprite>(character, std::move(keys))};
}

VNLines ParseDialogue(const std::string& line) {
    // A line without a colon has no second part and throws, so a stray line stops the whole
    // chapter from being read.
    const auto parts = engine::Split(line, ':');
    return {std::make_shared<Dialogue>(parts[0], Word(parts, 1, line))};
}

std::map<std::string, VNLines> Parse(std::string currentLabel, std::string_view text) {
    // The opening section exists from the start, so lines above the first '@' belong to it, and it
    // can be queued even if it is empty.
    std::map<std::string, VNLines> sections{{currentLabel, {}}};
    for (const std::string& line : engine::Split(text, '\n')) {
        if (engine::IsBlank(line)) continue;
        if (line[0] == '@') {
            currentLabel = Word(engine::Split(line, ' '), 1, line);
            sections[currentLabel].clear(); // a label's later section counts
            continue;
        }
        VNLines& section = sections[currentLabel];
        for (auto& made : line[0] == '$' ? ParseExecutable(line) : ParseDialogue(line)) section.push_back(std::move(made));
    }
    return sections;
}

std::string TextOf(const std::string& label, const VNLines& lines) {
    std::string text = label + "\n";
    for (const auto& line : lines) text += line->ToString();
    return text;
}

} // namespace

Story::Story(const std::string& fileName, std::string_view text) : PotentialStoryLines_(Parse(fileName, text)) {
    std::string whole;
    for (const auto& [label, lines] : PotentialStoryLines_) {
        whole += TextOf(label, lines);
        // Looks through all sections, even those no jump reaches. A sprite named twice has one
        // address and so one entry, which stays null until LoadAsync.
        for (const auto& line : lines)
            if (const auto* change = dynamic_cast<const ChangeCharacterSprite*>(line.get()))
                for (const std::string& key : change->SpriteKeys) SpriteLibrary_[AddressOfSprite(change->Character, key)];
    }
    AddNodeToCurrentStoryLines(fileName, false);
    engine::Log::Info("{}", whole);
}

void Story::AddNodeToCurrentStoryLines(const std::string& nodeLabel, bool clearOriginalStack) {
    // Looked up before anything is cleared, so an unknown label throws and leaves the queue as it
    // was.
    const auto section = PotentialStoryLines_.find(nodeLabel);
    if (section == PotentialStoryLines_.end()) throw engine::MissingKeyError("the story has no section \"{}\"", nodeLabel);
    if (clearOriginalStack) {
        // This may drop the queue's pointer to the very jump that is running. The jump and its
        // label live on because PotentialStoryLines_ holds the same line.
        CurrentStoryLines_.clear();
        CurrentIndex_ = 0;
    }
    engine::Log::Info("Added node: {}", TextOf(nodeLabel, section->second));
    // With A, jump, B queued and the jump just taken, the index is 2; a section of X and Y makes
    // it A, jump, X, Y, B, and X comes next. Lines already played stay in front of the index.
    CurrentStoryLines_.insert(CurrentStoryLines_.begin() + long(CurrentIndex_), section->second.begin(), section->second.end());
}

engine::Task<> Story::LoadAsync() {
    for (auto& [address, picture] : SpriteLibrary_) picture = co_await engine::LoadAsync<engine::Picture>(address);
    engine::Log::Info("Story Assets are loaded");
}

const std::shared_ptr<engine::Picture>& Story::Sprite(const std::string& character, const std::string& spriteKey) const {
    // Throws for a sprite that no show command of this chapter names, since only those were
    // collected.
    return SpriteLibrary_.at(AddressOfSprite(character, spriteKey));
}

} // namespace QuorBrindlex::VisualNovel
