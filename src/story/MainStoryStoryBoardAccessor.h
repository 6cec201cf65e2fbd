#pragma once

#include "story/UIStoryBoardEpisodes.h"

namespace QuorBrindlex {

class UIStoryBoardUIPlayer;

/// What the scene of the ending is to do when the story is over.
struct Version1_0EndingControlData {
    static inline bool PlayCreditSongAfter = true;
    static inline std::string NextSceneName = SceneNames::Stage; // when no song follows
};

/// The way into the ending, which has a scene of its own.
class MainStoryStoryBoardAccessor {
public:
    /// The last chapter was seen, the ending wasn't.
    static bool ShouldPlayMainStoryEnding1();
    /// Whether it was due; then the game has left for the ending when this ends.
    static Task<bool> PlayAppropriateMainStoryAsync(Ref<UIStoryBoardUIPlayer> storyBoardUIPlayer);
    static Task<> LoadVersion1_0EndingAsync(bool playCreditSongAfter, std::string nextSceneName);
};

/// The ending's scene: plays its story, then leaves for the credits' song or back to where the replay was started.
class UIStoryBoardVersion1_0StoryController : public Component {
private:
    Task<> Run() override;
    Task<> PlayCreditsAsync();
    Ref<AGenericUIStoryBoard> StoryBoard_;
    DATA(UIStoryBoardVersion1_0StoryController, StoryBoard_)
};

/// The story of the ending. Its frame differs from the others': no noise, and the curtain stays closed, since the scene changes.
class UIStoryBoardVersion1_0EndingUIStoryBoard : public AUIStoryBoardEpisode {
public:
    Task<> PlayStoryAsync() override;

private:
    using Picture = std::shared_ptr<engine::Picture>;
    Task<> GetStoryTask(std::stop_token stop) override;
    Task<> SayAsync(std::string speaker, std::string part, int first, int last);
    Task<> PChangeBackgroundAsync(Picture newBackground, float durationInSecond);
    Task<> ChangeGlitchAsync(float startJitter, float endJitter, float endIntensity);

    Picture Far_Shot_Sprite_;
    // Tolu's eyes, the left and the right one: open or closed.
    Picture Tolu_OO_Sprite_, Tolu_OC_Sprite_, Tolu_CO_Sprite_, Tolu_CC_Sprite_;
    DATA(UIStoryBoardVersion1_0EndingUIStoryBoard, Far_Shot_Sprite_, Tolu_OO_Sprite_, Tolu_OC_Sprite_, Tolu_CO_Sprite_, Tolu_CC_Sprite_)
};

} // namespace QuorBrindlex
