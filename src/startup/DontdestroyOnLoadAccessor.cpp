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
    // Whatever goes wrong on the way, the game begins again: here the player sees nothing.
    if (AudioManager::Instance) {
        const auto fade = co_await engine::Attempt(AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f));
        if (fade.IsFailed()) engine::Log::Failure("the restart", fade.Error);
    }
    engine::Guarded([] { return "the restart"; },
                    [] {
                        for (const auto& service : Get()) {
                            if (!service || !service->DestroyWhenRestart()) continue; // one object may carry several
                            engine::Log::Info("Destroy {}", service->GetObject()->Name);
                            engine::Destroy(service->GetObject());
                        }
                    });
    co_await engine::Scenes::LoadForRestartAsync(SceneNames::Preload);
}

} // namespace QuorBrindlex
