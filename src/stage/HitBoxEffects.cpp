/*
 * Supplies the splashes that hit boxes play, reusing them instead of making one for each note.
 * Started sets up a pool for each kind of judgement, and Make fills it from that judgement's
 * template. A hit box fetches a free effect, colours it and plays it, while Update gives the pools
 * the chance to take back effects that have finished. Nothing can be fetched before Started has
 * run.
 */
#include "stage/HitBoxEffects.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(HitBoxSplashEffectController)
COMPONENT(HitBoxSplashEffectProvider)

void HitBoxSplashEffectController::SetColor(const Color& color) {
    for (const auto& particles : ParticleSystems_) particles->StartColor = color;
}

void HitBoxSplashEffectController::Play() {
    // Inactive particle systems are skipped, which is how the sparkles that Make switched off stay
    // away.
    for (const auto& particles : ParticleSystems_)
        if (particles->Object().IsActive()) particles->Play(); // the player may not want sparkles
}

// --- Splashes ------------------------------------------------------------------------------------------------------------------------

void HitBoxSplashEffectProvider::Started() {
    // Read before the pools are set up, because Make depends on it. A change of the setting
    // doesn't reach effects already made.
    UseSparkle_ = PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseParticleEffect);
    // In the order of NoteHitType, since PoolOf uses its value as the index.
    const std::shared_ptr<engine::Template>* templates[] = {&PerfectSplash_, &GoodSplash_, &MissSplash_};
    for (std::size_t i = 0; i < Pools_.size(); ++i)
        Pools_[i].emplace([this, effect = *templates[i]] { return Make(effect); }, [](const auto& effect) { return effect->IsPlaying(); },
                          5);
}

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::Make(const std::shared_ptr<engine::Template>& effect) {
    const auto made = effect->Instantiate<HitBoxSplashEffectController>(&Object());
    // Sparkles are known only by their name: a direct child whose name contains this word is
    // switched off.
    if (!UseSparkle_)
        for (const auto& child : made->Object().Children())
            if (child->Name.contains("Sparkles")) child->SetActive(false);
    return made;
}

void HitBoxSplashEffectProvider::Update() {
    for (auto& pool : Pools_) pool->AddBackObjects();
}

HitBoxSplashEffectProvider::Pool& HitBoxSplashEffectProvider::PoolOf(NoteHitType type) {
    // Checked before the array is indexed, so a value beyond the three judgements throws instead
    // of reading past the end.
    if (std::size_t(type) >= Pools_.size()) throw engine::ArgumentError("Should not reach here");
    return *Pools_[std::size_t(type)];
}

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::GetJudgementSplashEffect(NoteHitType type) {
    return PoolOf(type).GetAvailableObject();
}

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::GetLongNoteSplashEffect(NoteHitType type) {
    // A long note can't be held after a miss, so asking for this effect is a mistake of the
    // caller.
    if (type == NoteHitType::Miss) throw engine::ArgumentError("Should not reach here");
    return PoolOf(type).GetAvailableObject();
}

} // namespace QuorBrindlex
