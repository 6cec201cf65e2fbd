#pragma once

#include "core/catalogue/SongPackInformation.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/animations/TextWithUnderlayAnimation.h"
#include "ui/TextWithUnderlayController.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <functional>
#include <memory>

namespace QuorBrindlex {

/// Turns the screen of song packs to another pack, and leaves it for the pack's songs.
class SongPackMenuAnimationController : public Component {
public:
    using Pack = std::shared_ptr<SongPackInformation>; // the neighbours may be none
    using Background = std::shared_ptr<ParallexEffectData>;

    Task<> PlayStartAnimationAsnyc();
    /// The pack's menu assets are loaded.
    Task<> PlayChangePackAnimationAsync(Pack currentPack, Pack prevPack, Pack nextPack);
    /// The background comes closer until the screen is covered.
    Task<> PlayEnterSelectionMenuAnimationAsync();
    void ChangeBackground(const Background& newBackground) { Parallax_->UpdateBackground(*newBackground); }
    /// The new one may still be loading. `executeInMiddle` is called while nobody sees the background.
    Task<> PlayChangeBackgroundAnimationAsync(Task<Background> newBackground, std::function<void()> executeInMiddle);

private:
    static constexpr float SelectAnimationDuration = 0.3f, ExitAnimationDuration = 1, ChangeBackgroundAnimationDuration = 4;
    Task<> ZoomAsync();
    void ShowPack(const Pack& pack);
    void ShowTitle(const SongPackInformation& pack);
    static void ShowNeighbour(TextWithUnderlayAnimation& label, const Pack& pack, const std::string& text);

    std::shared_ptr<engine::AudioClip> SelectPackSFX_;
    Ref<ParallaxEffectBackground> Parallax_;
    Ref<engine::Label> Title_;
    Ref<TextWithUnderlayController> SubTitle_, Type_;
    Ref<TextWithUnderlayAnimation> NextTitle_, PreviousTitle_;
    Ref<engine::Image> TitleGround_, HiddenBackgroundOverlay_;
    DATA(SongPackMenuAnimationController, SelectPackSFX_, Parallax_, Title_, SubTitle_, Type_, NextTitle_, PreviousTitle_, TitleGround_,
         HiddenBackgroundOverlay_)
};

} // namespace QuorBrindlex
