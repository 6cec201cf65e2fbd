/*
 * Loads assets together with those that their templates name, in rounds: wait until all are ready,
 * look into the new ones, and begin again if the list has grown.
 */
#include "engine/scene/LoadTemplate.h"

#include "engine/task/Waits.h"

namespace engine {

Task<std::vector<std::shared_ptr<Asset>>> LoadWithAllTheyNameAsync(std::vector<std::shared_ptr<Asset>> assets) {
    for (std::size_t looked = 0; looked < assets.size() || !Assets::AllReady(assets);) {
        while (!Assets::AllReady(assets)) co_await NextFrame();
        for (const std::size_t ready = assets.size(); looked < ready; ++looked) { // what they name must be waited for first
            const auto* described = dynamic_cast<const Template*>(assets[looked].get());
            if (!described) continue;
            // The prototype itself isn't needed here; what counts is the assets asked for while it
            // is made, which Collect gathers. They lie beyond `ready` and wait for the next round.
            const auto more = Assets::Collect([&] { static_cast<void>(described->Prototype()); });
            assets.insert(assets.end(), more.begin(), more.end());
        }
    }
    co_return assets;
}

Task<std::shared_ptr<Template>> LoadTemplateAsync(std::string path) {
    const auto wanted = Assets::Get<Template>(path);
    co_await LoadWithAllTheyNameAsync({wanted});
    co_return wanted;
}

} // namespace engine
