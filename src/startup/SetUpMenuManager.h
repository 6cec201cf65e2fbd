#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "startup/SetUpMenus.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// Registers a new player, once: the machine asks one thing after the other, and remarks on each answer.
class SetUpMenuManager : public Component {
public:
    Task<> SetUp();
    /// Leaves no trace, wherever it stands: after an error the next `SetUp` begins anew.
    void Close();
    /// A save from the cloud took the place of this one, so the game begins again.
    bool GameHasRestarted() const { return AccountSetUp_->GameHasRestarted(); }

private:
    void Created() override { Object().SetActive(false); }
    Task<> FadeMaskAsync(bool display);
    Task<> DisplayTextAsync(std::string text);
    Task<> DisplayTextByKeyAsync(const char* key);

    Ref<engine::Image> Mask_;
    Ref<engine::Label> Text_;
    std::shared_ptr<engine::AudioClip> SetUpCalulateSFX_;
    Ref<SetUpLanguageMenu> LanguageSetUp_;
    Ref<SetUpPolicyMenu> PrivacySetUp_;
    Ref<SetUpAccountMenu> AccountSetUp_;
    Ref<SetUpNameMenu> NameSetUp_;
    Ref<SetUpSystemErrorMenu> SystemErrorSetUp_;
    DATA(SetUpMenuManager, Mask_, Text_, SetUpCalulateSFX_, LanguageSetUp_, PrivacySetUp_, AccountSetUp_, NameSetUp_, SystemErrorSetUp_)
};

} // namespace QuorBrindlex
