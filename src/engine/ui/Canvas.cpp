/*
 * Fits canvases to the window, converts points between window and world, and finds what a touch
 * hits. Canvases enter a shared list in Created and leave it in Destroyed; FollowWindow,
 * FollowGroups and FindTouched run over that list. FollowWindow asks for a new layout where the
 * window has changed, and Arrange then sizes the outermost canvas, on which all conversions rest.
 * What lies on a canvas is listed, drawn and searched by its CanvasContent.
 */
#include "engine/ui/Canvas.h"

#include "engine/graphics/Camera.h"
#include "engine/graphics/Projection.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/CanvasContent.h"
#include "engine/ui/CanvasElement.h"

#include <algorithm>

namespace engine {

COMPONENT(Canvas)
COMPONENT(SafeArea)

namespace {

struct State {
    std::vector<Canvas*> Canvases;
    Window::Area Safe{};
};
// Never deleted, so canvases that are destroyed while the program ends still find the list.
State& Now() {
    static State& state = *new State;
    return state;
}

} // namespace

// The role lets Root and CanvasContent recognise a canvas among components by comparing a number.
Canvas::Canvas() : Content_(std::make_unique<CanvasContent>()) { CanvasRole_ = int(CanvasElement::Role::Canvas); }
Canvas::~Canvas() = default;

void Canvas::Created() {
    Now().Canvases.push_back(this);
    // A canvas below others takes the layer of the outermost one, by which FindTouched sorts
    // first.
    if (&Root() != this) SetLayer(Root().Layer());
    TellAbove();
    Layouts::Ask(Object()); // the window may have changed since it was last asked
}

void Canvas::Destroyed() {
    std::erase(Now().Canvases, this);
    TellAbove();
}

/// What lies here is the business of the canvas above only as long as there is none between.
void Canvas::TellAbove() const {
    // The search starts at the parent, or this canvas could find itself.
    if (!Object().Parent()) return;
    if (const auto above = Object().Parent()->FindAbove<Canvas>()) above->ContentIsOld();
}

// --- Size and places -------------------------------------------------------------------------------------------------------------

static void AskSafeAreas(const SceneObject& canvas) {
    for (const auto& area : canvas.FindAll<SafeArea>(Search::InactiveToo)) Layouts::Ask(area->Object());
}

void Canvas::Arrange() {
    // Noted before the return, so that FollowWindow doesn't ask an inner canvas again in each
    // frame.
    ArrangedFor_ = Window::Size();
    if (&Root() != this) return;
    const glm::vec2 window = ArrangedFor_;
    // With a reference of 1920 x 1080, a window of 2400 x 1080 is longer: the height stays and the
    // width becomes 2400 units. One of 1024 x 768 isn't: the width stays and the height becomes
    // 1440.
    const bool isLonger = window.x * ReferenceSize_.y > window.y * ReferenceSize_.x;
    const bool keepsWidth = Keeps_ == Keeps::Width || (Keeps_ == Keeps::Both && !isLonger);
    const glm::vec2 size = keepsWidth ? glm::vec2(ReferenceSize_.x, ReferenceSize_.x * window.y / window.x)
                                      : glm::vec2(ReferenceSize_.y * window.x / window.y, ReferenceSize_.y);
    Rect& rect = Object().MakeRect();
    const glm::vec2 middle(0.5f);
    if (rect.AnchorMin() != middle || rect.AnchorMax() != middle) rect.SetAnchors(middle, middle);
    if (rect.Pivot() != middle) rect.SetPivot(middle);
    if (rect.AnchoredPosition() != glm::vec2(0)) rect.SetAnchoredPosition({0, 0});
    if (rect.SizeDelta() == size) return;
    rect.SetSizeDelta(size);
    AskSafeAreas(Object()); // what lies between may never have been asked for its size, and so tells nobody
}

void Canvas::FollowWindow() {
    const glm::ivec2 size = Window::Size();
    const Window::Area safe = Window::SafeArea();
    const bool safeChanged = safe.LowerLeft != Now().Safe.LowerLeft || safe.UpperRight != Now().Safe.UpperRight;
    Now().Safe = safe;
    for (Canvas* canvas : Now().Canvases) {
        // A canvas that was never arranged has 0 here and so differs from any real window size.
        if (!safeChanged && canvas->ArrangedFor_ == size) continue;
        Layouts::Ask(canvas->Object());
        AskSafeAreas(canvas->Object());
    }
}

// Walks up to the top without stopping at the first canvas, so the last one found is the
// outermost.
const Canvas& Canvas::Root() const {
    const Canvas* root = this;
    for (const SceneObject* above = Object().Parent(); above; above = above->Parent())
        for (const auto& component : above->Components())
            if (component->CanvasRole_ == CanvasRole_ && !component->IsGone()) root = static_cast<const Canvas*>(component.get());
    return *root;
}

// The width is enough, as Arrange gives the outermost canvas the window's shape. A window 2400
// pixels wide and a canvas of 1920 units give 1.25; in a window 1350 high, pixel (0, 0) then lies
// at (-960, -540).
float Canvas::PixelsPerUnit() const { return float(Window::Size().x) / Root().Size().x; }
glm::vec2 Canvas::FromScreen(const glm::vec2& screenPoint) const { return screenPoint / PixelsPerUnit() - Root().Size() * 0.5f; }
glm::vec2 Canvas::ToScreen(const glm::vec2& worldPoint) const { return (worldPoint + Root().Size() * 0.5f) * PixelsPerUnit(); }

Canvas::Area Canvas::SafeArea() const {
    const Window::Area safe = Window::SafeArea();
    return {FromScreen(safe.LowerLeft), FromScreen(safe.UpperRight)};
}

void SafeArea::Arrange() {
    const auto canvas = Object().FindAbove<Canvas>();
    if (!canvas) return;
    const Canvas::Area area = canvas->SafeArea();
    Rect& rect = Object().MakeRect();
    // The pivot decides which point of the area is the position: from -900 to 960 with a pivot of
    // 0.5 it is 30.
    const glm::vec2 middle(0.5f), size = area.UpperRight - area.LowerLeft, position = area.LowerLeft + size * rect.Pivot();
    if (rect.AnchorMin() != middle || rect.AnchorMax() != middle) rect.SetAnchors(middle, middle);
    if (rect.AnchoredPosition() != position) rect.SetAnchoredPosition(position);
    rect.SetSizeDelta(size);
}

glm::vec2 ScreenToOwn(const SceneObject& element, const glm::vec2& screenPoint) {
    const auto canvas = element.FindAbove<Canvas>();
    if (!canvas) throw MissingReferenceError("{} is on no canvas", element.Path());
    // The element's own depth is used, so the point lies in the plane of its pivot.
    return element.PointFromWorld({canvas->FromScreen(screenPoint), element.WorldPosition().z});
}

// --- What is on it -----------------------------------------------------------------------------------------------------------------

void Canvas::ContentIsOld() { Content_->SetOld(); }

void Canvas::FollowGroups() {
    for (std::size_t i = 0; i < Now().Canvases.size(); ++i) { // who hears of a change may add or destroy one
        Canvas& canvas = *Now().Canvases[i];
        // The entry is read anew from the list in each round, since an iterator would not survive
        // a change of it.
        if (canvas.IsActive()) canvas.Content_->BringUpToDate(canvas);
    }
}

void Canvas::Draw(Batch& batch, const Camera& camera) {
    const glm::mat4 before = batch.ToClip();
    // A camera shows the part of the canvas that lies where it draws.
    const glm::vec2 size = Root().Size();
    const glm::vec4 shown = camera.Target ? glm::vec4(0, 0, 1, 1) : camera.DrawnPart();
    // The part is given in fractions of the canvas, whose middle is 0. For the right half of 1920
    // x 1080 units, (0.5, 0, 0.5, 1), this gives (0, -540), and the upper corner is (960, 540).
    const glm::vec2 low = (glm::vec2(shown.x, shown.y) - 0.5f) * size;
    batch.Begin(Projection::Flat(low, low + glm::vec2(shown.z, shown.w) * size), batch.Area());
    Content_->Draw(*this, batch, camera);
    batch.Begin(before, batch.Area()); // another one, if a veil brought back the window
}

Ref<SceneObject> Canvas::FindTouched(const glm::vec2& screenPoint) {
    auto& all = Now().Canvases;
    // The tree indices compared below must be up to date.
    ObjectLoop::NumberTree();
    // Topmost first, so the first canvas that has something under the point wins. Layer counts
    // before order, and order before the place in the tree.
    std::ranges::sort(all, [](const Canvas* a, const Canvas* b) {
        if (a->Layer() != b->Layer()) return a->Layer() > b->Layer();
        return a->DrawOrder() != b->DrawOrder() ? a->DrawOrder() > b->DrawOrder() : a->Object().TreeIndex() > b->Object().TreeIndex();
    });
    for (Canvas* canvas : all) {
        if (!canvas->IsActive()) continue;
        if (SceneObject* touched = canvas->Content_->FindTouched(*canvas, canvas->FromScreen(screenPoint))) return touched;
    }
    return {};
}

} // namespace engine
