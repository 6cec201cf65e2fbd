#pragma once

#include "engine/graphics/Batch.h"
#include "engine/graphics/Material.h"
#include "engine/object/SceneObject.h"

#include <memory>
#include <span>

namespace engine {

class Camera;

/// A component that cameras show. The higher layer lies on top, within a layer the higher order number, within that what stands later in
/// the tree; never what is nearer.
class Renderer : public Component {
public:
    int Layer() const { return Layer_; }
    void SetLayer(int layer);
    int DrawOrder() const { return DrawOrder_; }
    void SetDrawOrder(int order);

    /// The material's "_Color", unless `Values` has one.
    engine::Color Color;
    /// None: the plain look.
    std::shared_ptr<engine::Material> Material;
    /// This renderer's own values over those of a material that others share.
    NamedValues Values;
    DATA(Renderer, As(Layer_, "Layer"), As(DrawOrder_, "DrawOrder"), Color, Material, Values)

    /// Adds what is seen to the batch, in coordinates of the world. Between layout and the frame's end: nothing may be moved or hidden.
    virtual void Draw(Batch& batch, const Camera& camera) = 0;

    /// All that are active, in the order in which they are drawn.
    static std::span<Renderer* const> All();

protected:
    engine::Color DrawnColor() const {
        if (Values.IsEmpty()) return Color;
        const NamedValues::Item* item = Values.Find("_Color");
        return item ? engine::Color{item->Value.r, item->Value.g, item->Value.b, item->Value.a} : Color;
    }
    Paint PaintWith(const Texture* picture) const { return {picture, Material.get(), Material ? &Values : nullptr}; }

private:
    void ActiveChanged(bool active) final;

    int Layer_ = 0, DrawOrder_ = 0;
    int ListIndex_ = -1;
};

} // namespace engine
