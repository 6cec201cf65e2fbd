#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/scene/Template.h"
#include "engine/ui/Label.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// The machine's terminal: lines that are computed one after the other, and stay until it closes.
class TerminalScrollDisplay : public Component {
public:
    enum class TerminalTextType { Normal, Warning, Error };

    Task<> PlayOpenAnimationAsync(float durationInSeconds, bool playSFX);
    /// Clears it first.
    Task<> PlayCloseAnimationAsync(float durationInSeconds, bool playSFX);
    Task<> DisplayTextAsync(std::string displayText, TerminalTextType terminalTextType, float durationInSeconds, bool autoScrollToTop,
                            bool playSFX, bool waitForClickAtTheEnd);
    void AddToLastLine(std::string_view text);
    /// An empty line.
    void AddSpace(bool autoScrollToTop);
    /// Brings the newest line into view.
    void SetScrollToTop();
    /// Shows that it waits.
    Task<> GetWaitForClickTask();

private:
    void Created() override;
    Ref<engine::Label> TakeLine();
    Task<> StretchAsync(bool open, float durationInSeconds);

    std::shared_ptr<engine::Template> TerminalTextTemplate_;
    Ref<SceneObject> SelfRectTransform_, ContentTransform_, NextSign_;
    std::shared_ptr<engine::AudioClip> TerminalOpenAudioClip_, TerminalCloseAudioClip_, NormalMessageAudioClip_, ErrorMessageAudioClip_;
    std::optional<GenericObjectPool<Ref<engine::Label>>> TerminalTextObjectPool_;
    Ref<engine::Label> LastLine_;
    glm::vec2 ContentHome_{0};
    DATA(TerminalScrollDisplay, TerminalTextTemplate_, SelfRectTransform_, ContentTransform_, NextSign_, TerminalOpenAudioClip_,
         TerminalCloseAudioClip_, NormalMessageAudioClip_, ErrorMessageAudioClip_)
};

} // namespace QuorBrindlex
