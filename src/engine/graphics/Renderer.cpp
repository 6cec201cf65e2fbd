/*
 * Keeps a list of the active renderers and sorts it only when someone asks for it. Becoming
 * active, hiding and a new layer or order number merely mark the sort as outdated. `All` then
 * drops the emptied entries, reads the sort keys afresh and keeps the result until one of these or
 * the tree changes.
 */
#include "engine/graphics/Renderer.h"

#include "engine/object/ObjectLoop.h"

#include <algorithm>

namespace engine {

DATA_READER(Renderer)

namespace {
struct Listed {
    Renderer* Which; // null since it was hidden
    int Layer, Order, Tree;
};

struct State {
    std::vector<Listed> List;
    std::vector<Renderer*> Drawn;
    bool IsSorted = true;
    unsigned TreeVersion = 0;
};
State& Now() {
    static State& state = *new State;
    return state;
}
} // namespace

void Renderer::ActiveChanged(bool active) {
    State& now = Now();
    now.IsSorted = false;
    if (active) {
        ListIndex_ = int(now.List.size());
        now.List.push_back({this, 0, 0, 0});
    } else {
        // Emptied, not erased: erasing would shift the entries whose places other renderers keep
        // in ListIndex_.
        now.List[std::size_t(ListIndex_)].Which = nullptr;
        ListIndex_ = -1;
    }
}

void Renderer::SetLayer(int layer) {
    if (std::exchange(Layer_, layer) != layer) Now().IsSorted = false;
}

void Renderer::SetDrawOrder(int order) {
    if (std::exchange(DrawOrder_, order) != order) Now().IsSorted = false;
}

std::span<Renderer* const> Renderer::All() {
    State& now = Now();
    const unsigned version = ObjectLoop::NumberTree();
    if (now.IsSorted && now.TreeVersion == version) return now.Drawn;

    std::erase_if(now.List, [](const Listed& entry) { return !entry.Which; });
    for (Listed& entry : now.List) entry = {entry.Which, entry.Which->Layer_, entry.Which->DrawOrder_, entry.Which->Object().TreeIndex()};
    // Layer 0 with order 9 comes before layer 1 with order 0; the tree decides only between
    // equals.
    std::ranges::sort(now.List, [](const Listed& a, const Listed& b) {
        if (a.Layer != b.Layer) return a.Layer < b.Layer;
        return a.Order != b.Order ? a.Order < b.Order : a.Tree < b.Tree;
    });
    now.Drawn.resize(now.List.size());
    for (std::size_t i = 0; i < now.List.size(); ++i) {
        now.Drawn[i] = now.List[i].Which;
        // Sorting has moved the entries, and hiding a renderer needs its new place.
        now.Drawn[i]->ListIndex_ = int(i);
    }
    now.IsSorted = true;
    now.TreeVersion = version;
    return now.Drawn;
}

} // namespace engine
