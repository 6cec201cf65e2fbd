#pragma once

#include "engine/graphics/Batch.h"
#include "engine/ui/PanelGroup.h"

#include <optional>
#include <vector>

namespace engine {

class Camera;
class Canvas;
class Graphic;
class Gradient;
class Mask;
class PointerArea;
class Shadow;

/// What is active on a canvas, in the tree's order. The list is made anew only when something is shown, hidden or moved in the tree;
/// what lies out of sight costs nothing until it moves.
class CanvasContent {
public:
    void SetOld() { IsOld_ = true; }
    void Draw(const Canvas& canvas, Batch& batch, const Camera& camera);
    SceneObject* FindTouched(const Canvas& canvas, const glm::vec2& worldPoint);
    /// Also tells buttons and fields when a group changes whether they can be used.
    void BringUpToDate(const Canvas& canvas);

private:
    struct Box {
        glm::vec2 Low, High;
        bool operator==(const Box&) const = default;
        bool IsEmpty() const { return !(Low.x < High.x && Low.y < High.y); }
        bool Contains(const glm::vec2& point) const { return point.x >= Low.x && point.y >= Low.y && point.x < High.x && point.y < High.y; }
        bool Contains(const Box& other) const { return Contains(other.Low) && other.High.x <= High.x && other.High.y <= High.y; }
        bool Meets(const Box& other) const {
            return Low.x < other.High.x && Low.y < other.High.y && other.Low.x < High.x && other.Low.y < High.y;
        }
    };
    struct Group {
        const PanelGroup* Which;
        int Outer;
        PanelGroup::State State;
    };
    struct Clip {
        const SceneObject* Which;
        int Outer;
        Box Inside;
    };
    struct Item { // something drawn, or a touch area without a graphic
        SceneObject* Object;
        Graphic* Drawn;
        const Gradient* Colors;
        const class Shadow* Shadow;
        int Group, Clip;
        bool HasTouchArea;
    };
    struct Touched {
        PointerArea* Which;
        int Group;
    };

    static void Draw(const Item& item, float alpha, Batch& batch, const Camera& camera);
    void List(const Canvas& canvas);
    void List(SceneObject& object, int group, int clip);
    static Box BoxOf(const SceneObject& object, const glm::vec2& low, const glm::vec2& high);
    static Box BoxOf(const Item& item);
    static bool IsTouched(const Item& item, const glm::vec2& worldPoint);

    bool IsOld_ = true;
    unsigned TreeVersion_ = 0, WatchedMoves_ = 0;
    std::vector<Group> Groups_; // outer ones first; the first stands for none
    std::vector<Clip> Clips_;   // the same; the first is the canvas itself
    std::vector<Item> Items_;
    std::vector<int> Shown_; // those that aren't known to lie out of sight
    std::vector<Touched> TouchAreas_;
};

} // namespace engine
