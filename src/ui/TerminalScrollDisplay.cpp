/*
 * Prints lines into a terminal that opens and closes by its vertical scale. A line comes from a
 * pool through TakeLine, is filled by DisplayTextAsync or AddSpace, and stays active until
 * PlayCloseAnimationAsync switches it off. SetScrollToTop moves the content once it is higher than
 * the window and blanks the lines above the edge through their alpha. AddToLastLine writes to the
 * line taken last, so one has to be taken before it.
 */
#include "ui/TerminalScrollDisplay.h"

#include "core/audio/AudioManager.h"
#include "engine/base/Text.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/HapticsExtensions.h"
#include "foundation/MobileInputHelper.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(TerminalScrollDisplay)

using engine::Label, engine::StepClock;

static void PlaySound(const std::shared_ptr<engine::AudioClip>& clip) {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, clip);
}

void TerminalScrollDisplay::Created() {
    // SetScrollToTop moves the content away from here, and closing puts it back.
    ContentHome_ = ContentTransform_->GetRect()->AnchoredPosition();
    TerminalTextObjectPool_.emplace(
        [this] {
            const auto line = TerminalTextTemplate_->Instantiate(ContentTransform_.Get());
            line->SetActive(false);
            return line->Find<Label>(engine::Search::InactiveToo);
        },
        [](const Ref<Label>& line) { return line->Object().IsActive(); }, 10);
}

// The first characters that fit into a number of 16-bit units, by which texts of content count.
static std::string FirstUnits(std::string_view text, float part) {
    const auto unitsOf = [](char32_t character) { return character > 0xFFFF ? 2 : 1; };
    const std::u32string characters = engine::ToCharacters(text);
    int total = 0;
    for (char32_t character : characters) total += unitsOf(character);
    // Half a surrogate pair is never shown. With two plain characters and an emoji the total is 4;
    // a part of 0.75 leaves 3 units, the plain ones bring that to 1, and the emoji would need 2,
    // so the count stops at two characters.
    int left = int(float(total) * part);
    std::size_t count = 0;
    while (count < characters.size() && (left -= unitsOf(characters[count])) >= 0) ++count;
    return engine::FromCharacters(std::u32string_view(characters).substr(0, count));
}

Task<> TerminalScrollDisplay::DisplayTextAsync(std::string displayText, TerminalTextType terminalTextType, float durationInSeconds,
                                               bool autoScrollToTop, bool playSFX, bool waitForClickAtTheEnd) {
    static constexpr const char* Prefixes[] = {"> ", "<color=\"yellow\">> ", "<color=\"red\">> "}; // the colour holds to the line's end
    const std::string prompt = Prefixes[std::clamp(int(terminalTextType), 0, 2)];
    const Ref<Label> line = TakeLine();
    co_await engine::Animate(
        this, durationInSeconds,
        [=, this](float progress) {
            // The prompt stays out of the shuffle, so that its colour tag remains whole.
            line->SetText(prompt + StringExtensions::Shuffle(FirstUnits(displayText, progress)));
            if (autoScrollToTop) SetScrollToTop();
        },
        StepClock::Unscaled);
    line->SetText(prompt + displayText);
    // The final text can change the content's height, which the last scroll measures; hence a
    // frame in between.
    co_await engine::NextFrame();
    if (autoScrollToTop) SetScrollToTop();

    const bool isNormal = terminalTextType == TerminalTextType::Normal;
    if (playSFX) PlaySound(isNormal ? NormalMessageAudioClip_ : ErrorMessageAudioClip_);
    if (!isNormal) HapticsExtensions::PlayHapticPattern(HapticsExtensions::HapticPatternType::Error);
    if (waitForClickAtTheEnd) co_await GetWaitForClickTask();
}

// While DisplayTextAsync still animates this line, its next step writes over what is added here.
void TerminalScrollDisplay::AddToLastLine(std::string_view text) { LastLine_->SetText(LastLine_->Text() + std::string(text)); }

void TerminalScrollDisplay::AddSpace(bool autoScrollToTop) {
    TakeLine()->SetText(" ");
    if (autoScrollToTop) SetScrollToTop();
}

Ref<Label> TerminalScrollDisplay::TakeLine() {
    const Ref<Label> line = TerminalTextObjectPool_->GetAvailableObject();
    line->SetText("");
    // A line from the pool may have been blanked by SetScrollToTop, and may stand anywhere among
    // the children. It gets its alpha back here and goes to the end below.
    line->Color.A = 1;
    line->Object().SetActive(true);
    line->Object().SetChildIndex(int(ContentTransform_->Children().size()) - 1);
    return LastLine_ = line;
}

void TerminalScrollDisplay::SetScrollToTop() {
    engine::Rect& content = *ContentTransform_->GetRect();
    const float hidden = content.Size().y - SelfRectTransform_->GetRect()->Size().y;
    if (hidden <= 0) return;
    content.SetAnchoredPosition({0, content.Size().y / 2});
    // A line goes as a whole, so that the upper edge cuts none.
    for (const auto& line : ContentTransform_->FindAll<Label>()) {
        const float top = line->Object().Position().y + line->Object().GetRect()->UpperRight().y;
        // With content 500 high in a window of 300, 200 are hidden: a line whose top lies 190
        // below the content's top is blanked, one at 210 is shown. Both cases are set, since a
        // line's place changes as others arrive.
        line->Color.A = content.UpperRight().y - top < hidden ? 0 : 1;
    }
}

Task<> TerminalScrollDisplay::GetWaitForClickTask() {
    NextSign_->SetActive(true);
    co_await MobileInputHelper::GetWaitUntilClickTask();
    NextSign_->SetActive(false);
}

Task<> TerminalScrollDisplay::PlayOpenAnimationAsync(float durationInSeconds, bool playSFX) {
    if (playSFX) PlaySound(TerminalOpenAudioClip_);
    co_await StretchAsync(true, durationInSeconds);
}

Task<> TerminalScrollDisplay::PlayCloseAnimationAsync(float durationInSeconds, bool playSFX) {
    if (playSFX) PlaySound(TerminalCloseAudioClip_);
    // Comes before AddBackObjects, because the pool's test looks at whether a line is active.
    for (const auto& line : SelfRectTransform_->FindAll<Label>()) line->Object().SetActive(false);
    TerminalTextObjectPool_->AddBackObjects();
    ContentTransform_->GetRect()->SetAnchoredPosition(ContentHome_);
    co_await StretchAsync(false, durationInSeconds);
}

Task<> TerminalScrollDisplay::StretchAsync(bool open, float durationInSeconds) {
    const float start = open ? 0.f : 1.f;
    co_await engine::Animate(
        this, durationInSeconds,
        [=, this](float progress) {
            // Opening runs from 0 to 1 and closing from 1 to 0; the clamp keeps the scale from
            // turning negative or passing full height.
            SelfRectTransform_->SetScale({1, std::clamp(QuorEasing::EaseInOutSine(start, 1 - start, progress), 0.f, 1.f), 1});
        },
        StepClock::Unscaled);
}

} // namespace QuorBrindlex
