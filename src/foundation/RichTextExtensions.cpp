/*
 * Fades a label in by raising the alpha of its characters step by step. Each round lets one more
 * character join, from `firstFaint`, the first not yet done, up to `end`. The layout is read again
 * in each round, and the loop is left once `firstFaint` has passed the last character, so an empty
 * text ends without a wait.
 */
#include "foundation/RichTextExtensions.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/task/Waits.h"

namespace QuorBrindlex {

engine::Task<> RichTextExtensions::FadeInTextIEnumerator(engine::Label& mainText, std::stop_token) {
    const bool isEnglish = PlayerSettingManager::CurrentLanguage() == Language::English;
    // Also sets the step of alpha by whole division: 255 / 20 = 12 for English, 255 / 10 = 25 for
    // the others.
    const int charactersAtOnce = isEnglish ? 20 : 10;
    mainText.SetText(std::string(mainText.Text())); // forgets what an earlier fade left
    mainText.Color.A = 0;
    std::size_t firstFaint = 0;
    for (std::size_t end = 1;; ++end) {
        const auto characters = mainText.Layout().Characters(); // another text may have come
        for (std::size_t i = firstFaint; i < std::min(end, characters.size()); ++i)
            mainText.SetCharacterAlpha(i, mainText.CharacterAlpha(i) + 255 / charactersAtOnce);
        // Invisible characters are passed at once, whatever their alpha.
        while (firstFaint < characters.size() && (!characters[firstFaint].IsVisible() || mainText.CharacterAlpha(firstFaint) == 255))
            ++firstFaint;
        if (firstFaint >= characters.size()) break;
        co_await (isEnglish ? engine::NextFrame() : engine::Delay(20));
    }
    mainText.Color.A = 1;
}

} // namespace QuorBrindlex
