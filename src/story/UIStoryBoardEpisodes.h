#pragma once

#include "foundation/ArchiveLanguageFileWriters.h"
#include "story/AGenericBasicStoryUIStoryBoard.h"
#include "story/GenericUIStoryBoardFullScreenTextDisplayer.h"
#include "ui/TerminalScrollDisplay.h"

#include <vector>

namespace QuorBrindlex {

/// A story told in lines that its own table numbers.
class AUIStoryBoardEpisode : public AGenericBasicStoryUIStoryBoard {
public:
    Task<> PlayStoryAsync() override;

protected:
    /// Reads the story's texts, then tells it. A table that can't be read is an error of the script like any other.
    Task<> TellAsync(std::stop_token stop);
    virtual Task<> GetStoryTask(std::stop_token stop) = 0;
    Task<> ShowLineAsync(int number) { return ShowLineAsync(std::to_string(number)); }
    Task<> ShowLineAsync(std::string key) { return DisplayTextAsync(Table_.GetParsedTextByKey(key)); }
    Task<> ShowLinesAsync(int first, int last, std::string keyPrefix, std::stop_token stop);

    Clip ThemeAudioClip_;
    DATA(AUIStoryBoardEpisode, ThemeAudioClip_)
};

/// What a song tells when it is chosen for the first time, or when it was played. Then one line comes with what the song unlocked.
class UIStoryBoardSongStory : public AUIStoryBoardEpisode {
private:
    Task<> GetStoryTask(std::stop_token stop) override;
    Task<> CoverAsync(float startAlpha, float endAlpha, float seconds, std::stop_token stop);

    int LineCount_ = 0, UnlockLine_ = 0;
    Clip UnlockAudioClip_;
    bool MusicStaysAtTheEnd_ = false;
    // A cover over the picture, until one of the lines lifts it.
    engine::OptionalRef<engine::Image> BlackOverlay_;
    bool CoverComesWithTheMusic_ = false;
    int UncoverLine_ = 0;
    float UncoverSeconds_ = 1;
    DATA(UIStoryBoardSongStory, LineCount_, UnlockLine_, UnlockAudioClip_, MusicStaysAtTheEnd_, BlackOverlay_, CoverComesWithTheMusic_,
         UncoverLine_, UncoverSeconds_)
};

/// What a pack tells when its hidden background is found: in the middle of it the story's own picture becomes that background.
class UIStoryBoardHiddenBackgroundStory : public AUIStoryBoardEpisode {
public:
    Task<> PlayStoryAsync() override;

private:
    Task<> GetStoryTask(std::stop_token stop) override;
    Task<> ClearGlitchAsync();
    bool LeaveLetter() const;

    int LineCount_ = 17, LastLineBeforeTheChange_ = 0;
    ParallexEffectData::Pictures HiddenBackgroundSprites_;
    std::shared_ptr<ArchiveLanguageTextFileWriterDataAsset> LetterWriter_; // what it leaves in the archive; maybe nothing
    DATA(UIStoryBoardHiddenBackgroundStory, LineCount_, LastLineBeforeTheChange_, HiddenBackgroundSprites_, LetterWriter_)
};

/// How a collection ends: a few lines, a monologue of whole pages, a conversation with music, and maybe a last word of the terminal.
class UIStoryBoardFinaleStory : public AUIStoryBoardEpisode {
private:
    Task<> GetStoryTask(std::stop_token stop) override;
    Task<> ShowMonologueAsync(std::stop_token stop);
    Task<> DisplayFullScreenTextAsync(std::string displayText, Clip sfx, std::stop_token stop);
    Task<> BeginThemeAsync(std::stop_token stop);
    Task<> ShowCodaAsync(std::stop_token stop);

    int OpeningLines_ = 0, ConversationLines_ = 0, CodaLines_ = 0;
    std::vector<Clip> Monologue_SFX_; // a voice for each sentence
    bool PagesTurnWithSound_ = true;
    ParallexEffectData::Pictures NewBackgroundSprites_; // behind the conversation; none: the picture stays
    Ref<GenericUIStoryBoardFullScreenTextDisplayer> FullScreenTextDisplayer_;
    engine::OptionalRef<TerminalScrollDisplay> TerminalDisplay_;
    DATA(UIStoryBoardFinaleStory, OpeningLines_, ConversationLines_, CodaLines_, Monologue_SFX_, PagesTurnWithSound_, NewBackgroundSprites_,
         FullScreenTextDisplayer_, TerminalDisplay_)
};

} // namespace QuorBrindlex
