#include "startup/DontdestroyOnLoadAccessor.h"

#include "core/audio/AudioManager.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"

namespace QuorBrindlex {

COMPONENT(DontdestroyOnLoadAccessor)

std::vector<Ref<DontDestroyComponent>> DontdestroyOnLoadAccessor::Get() { return engine::ObjectLoop::FindAll<DontDestroyComponent>(); }

void DontdestroyOnLoadAccessor::Created() {
    if (Instance) return engine::Destroy(this);
    Instance = this;
    Object().SetPersistent();
}

Task<> DontdestroyOnLoadAccessor::Run() {
    struct Finally { // even if it fails: the next restart must find nobody here
        SceneObject& Object;
        ~Finally() { engine::Destroy(&Object); }
    } const end{Object()};
    if (AudioManager::Instance) co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f);
    for (const auto& service : Get()) {
        if (!service || !service->DestroyWhenRestart()) continue; // one object may carry several
        engine::Log::Info("Destroy {}", service->GetObject()->Name);
        engine::Destroy(service->GetObject());
    }
    co_await engine::Scenes::LoadForRestartAsync(SceneNames::Preload);
}

} // namespace QuorBrindlex
