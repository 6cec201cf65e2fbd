#pragma once

#include "engine/graphics/Picture.h"
#include "engine/task/Task.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

/// A small visual novel: chapters that are plain texts of dialogue, sections and commands.
///
///     Tolu: Are you there?            who speaks, and what
///     $ show Tolu.open@eyes.plain@body    a character with its layers, the uppermost first
///     $ jump answer                   plays that section, then goes on; `go` doesn't come back
///     @ answer                        a section begins
namespace QuorBrindlex::VisualNovel {

class Story;

/// What a line acts on.
class IStage {
public:
    virtual ~IStage() = default;
    virtual VisualNovel::Story& Story() = 0;
    virtual void DisplayDialogue(const std::string& character, const std::string& text) = 0;
    virtual void ShowCharacter(const std::string& character) = 0;
    virtual void ChangeCharacterSprite(const std::string& character, const std::vector<std::string>& spriteKeys) = 0;
};

class VNLine {
public:
    virtual ~VNLine() = default;
    virtual bool WaitForClick() const { return false; }
    virtual std::string ToString() const = 0;
    virtual void Execute(IStage& stage) const = 0;
};
using VNLines = std::vector<std::shared_ptr<const VNLine>>;

/// A chapter: its sections, and the queue of the lines that run one after the other.
class Story : public engine::Shared {
public:
    /// The opening section has the file's name.
    Story(const std::string& fileName, std::string_view text);

    bool CanContinue() const { return CurrentIndex_ < CurrentStoryLines_.size(); }
    const VNLine& Continue() { return *CurrentStoryLines_.at(CurrentIndex_++); }
    /// Plays the section next, then what was still queued, unless that is dropped.
    void AddNodeToCurrentStoryLines(const std::string& nodeLabel, bool clearOriginalStack);

    engine::Task<> LoadAsync();
    /// Each character has pictures of its own, even if they are called alike.
    const std::shared_ptr<engine::Picture>& Sprite(const std::string& character, const std::string& spriteKey) const;

private:
    std::map<std::string, VNLines> PotentialStoryLines_; // by the sections' labels
    VNLines CurrentStoryLines_;
    std::size_t CurrentIndex_ = 0;
    std::map<std::string, std::shared_ptr<engine::Picture>> SpriteLibrary_; // by their addresses
};

} // namespace QuorBrindlex::VisualNovel
