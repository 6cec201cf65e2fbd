#include "stage/HitBoxEffects.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/ColorExtensions.h"
#include "stage/ColorPalette.h"

namespace QuorBrindlex {

COMPONENT(HitBoxSplashEffectController)
COMPONENT(HitBoxSplashEffectProvider)
COMPONENT(StageNoteHitTypeAnimation)
COMPONENT(HitBoxNoteHitTypeProvider)

void HitBoxSplashEffectController::SetColor(const Color& color) {
    for (const auto& particles : ParticleSystems_) particles->StartColor = color;
}

void HitBoxSplashEffectController::Play() {
    for (const auto& particles : ParticleSystems_)
        if (particles->Object().IsActive()) particles->Play(); // the player may not want sparkles
}

// --- Splashes ------------------------------------------------------------------------------------------------------------------------

void HitBoxSplashEffectProvider::Started() {
    UseSparkle_ = PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseParticleEffect);
    const std::shared_ptr<engine::Template>* templates[] = {&PerfectSplash_, &GoodSplash_, &MissSplash_};
    for (std::size_t i = 0; i < Pools_.size(); ++i)
        Pools_[i].emplace([this, effect = *templates[i]] { return Make(effect); }, [](const auto& effect) { return effect->IsPlaying(); }, 5);
}

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::Make(const std::shared_ptr<engine::Template>& effect) {
    const auto made = effect->Instantiate<HitBoxSplashEffectController>(&Object());
    if (!UseSparkle_)
        for (const auto& child : made->Object().Children())
            if (child->Name.contains("Sparkles")) child->SetActive(false);
    return made;
}

void HitBoxSplashEffectProvider::Update() {
    for (auto& pool : Pools_) pool->AddBackObjects();
}

HitBoxSplashEffectProvider::Pool& HitBoxSplashEffectProvider::PoolOf(NoteHitType type) {
    if (std::size_t(type) >= Pools_.size()) throw engine::ArgumentError("Should not reach here");
    return *Pools_[std::size_t(type)];
}

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::GetJudgementSplashEffect(NoteHitType type) { return PoolOf(type).GetAvailableObject(); }

Ref<HitBoxSplashEffectController> HitBoxSplashEffectProvider::GetLongNoteSplashEffect(NoteHitType type) {
    if (type == NoteHitType::Miss) throw engine::ArgumentError("Should not reach here");
    return PoolOf(type).GetAvailableObject();
}

// --- Judgement marks -----------------------------------------------------------------------------------------------------------------

void StageNoteHitTypeAnimation::SetUp() {
    TextStartPositionVectors_.clear();
    for (const auto& text : Texts_) TextStartPositionVectors_.push_back(text->Position());
    TextFinalPositionVectors_ = TextStartPositionVectors_;
    for (auto& position : TextFinalPositionVectors_) position.y = 1;
    FastArrowRenderer_->Object().SetActive(false);
    SlowArrowRenderer_->Object().SetActive(false);
    Object().SetPosition({-0.01f, 0, 0});
    Object().SetAngles({0, -90, -90});
}

void StageNoteHitTypeAnimation::Play(NoteHitType, float) {}

void StageNoteHitTypeAnimation::PlayArrowAnimation(NoteHitType notehittype, bool isSlow) {
    engine::Renderer& arrow = isSlow ? *SlowArrowRenderer_ : *FastArrowRenderer_;
    const float from = isSlow ? -0.5f : -1.f, to = isSlow ? -1.2f : 0.f;
    const Color color = ColorPalette::Instance->GetJudgementColor(notehittype == NoteHitType::Good ? NoteHitType::Good : NoteHitType::Miss);
    arrow.Object().SetActive(true);
    ArrowAnimation_.Stop();
    ArrowAnimation_ = engine::StartAnimation(
        this, 0.4f,
        [&arrow, from, to, color](float progress) {
            const glm::vec3 place = arrow.Object().Position();
            arrow.Object().SetPosition({place.x, glm::mix(from, to, progress), place.z});
            arrow.Color = color.WithAlpha(color.A * (1 - progress));
        },
        [&arrow] { arrow.Object().SetActive(false); }, engine::StepClock::Unscaled);
}

void HitBoxNoteHitTypeProvider::Created() {
    NoteHitTypePool_.emplace(
        [this] {
            const auto mark = NoteHitType_->Instantiate<StageNoteHitTypeAnimation>(&Object());
            mark->SetUp();
            mark->Object().SetActive(false);
            return mark;
        },
        [](const auto& mark) { return mark->Object().IsActive(); }, 10);
}

void HitBoxNoteHitTypeProvider::Update() { NoteHitTypePool_->AddBackObjects(); }

void HitBoxNoteHitTypeProvider::DeployNewNoteHitType(NoteHitType type, float hitDifferenceInMillieSecond) {
    NoteHitTypePool_->GetAvailableObject()->Play(type, hitDifferenceInMillieSecond);
}

} // namespace QuorBrindlex
