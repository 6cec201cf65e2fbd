#pragma once

#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "tests/GameTest.h"

/// Interface elements on a canvas of their own, touched by name.
class InterfaceTest : public GameTest {
protected:
    /// The objects, as scene files describe them, on a new canvas with a camera.
    engine::SceneObject& Build(const std::string& objects, const std::string& canvas = "{}") {
        const std::string text = R"({ "name": "Root", "children": [ { "name": "Camera", "Camera": {} },
            { "name": "Canvas", "Canvas": )" +
                                 canvas + R"(, "children": [ )" + objects + " ] } ] }";
        const auto built = engine::SceneBuilder::Build(engine::SceneBuilder::Expand(text, "test").front());
        engine::ObjectLoop::Place(built, nullptr);
        return *built->Children()[1];
    }
    static engine::SceneObject& Find(const std::string& path) {
        const auto found = engine::ObjectLoop::FindByPath(path);
        if (!found) throw engine::MissingReferenceError("there is no {}", path);
        return *found;
    }
    template <class T>
    static T& Get(const std::string& path) {
        return *Find(path).Get<T>();
    }
    /// The middle of its rectangle, moved by so many units.
    static glm::vec2 At(const std::string& path, const glm::vec2& offset = {0, 0}) {
        const engine::SceneObject& object = Find(path);
        const glm::vec2 middle = (object.GetRect()->LowerLeft() + object.GetRect()->UpperRight()) * 0.5f;
        return object.FindAbove<engine::Canvas>()->ToScreen(object.PointToWorld({middle + offset, 0}));
    }
    /// At once, whatever lies there.
    void Tap(const std::string& path) { TapAt(At(path)); }
};
