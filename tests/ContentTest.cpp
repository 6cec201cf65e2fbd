#include "tests/GameTest.h"

#include "engine/content/ContentStore.h"
#include "engine/scene/Template.h"

using namespace engine;

namespace {

/// The game's own content, as it is shipped.
class ContentTest : public GameTest {};

// An unknown class, member or path, an empty reference and a missing or damaged asset are errors, in a scene that nobody has opened yet too.
TEST_F(ContentTest, EverySceneAndTemplateCanBeBuiltWithAllThatItNames) {
    constexpr std::string_view described[] = {".json"};
    const auto expectAll = [](const std::string& file, const std::function<void()>& build) {
        SCOPED_TRACE(file);
        EXPECT_NO_THROW(for (const auto& asset : Assets::Collect(build)) Assets::WaitFor(*asset));
    };
    const std::vector<std::string> scenes = ContentStore::ResourcesIn("scenes", described), templates = ContentStore::ResourcesIn("templates", described);
    ASSERT_FALSE(scenes.empty() || templates.empty());
    for (const std::string& scene : scenes)
        expectAll(scene, [&] { SceneBuilder::BuildScene(SceneBuilder::Expand(ContentStore::Read(scene, described), scene)); });
    for (const std::string& file : templates)
        expectAll(file, [&] { Assets::Load<Template>(file.substr(Template::Folder.size()))->Prototype(); });
}

} // namespace
