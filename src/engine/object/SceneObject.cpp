/*
 * Keeps the tree of objects with their switches and components, and works out places in the world
 * when they are read. A move only marks the object and what lies below it as old; the next
 * `ToWorld` climbs to the nearest current parent and builds the matrices from there down. Objects
 * with a rectangle let waiting layouts run first and take their x and y from the anchors. Changes
 * to the tree and the switches are passed on to `ObjectLoop` and to the parent's layouts.
 */
#include "engine/object/SceneObject.h"

#include "engine/base/Floats.h"
#include "engine/base/Log.h"
#include "engine/base/TypeName.h"
#include "engine/object/ObjectLoop.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstdint>

namespace engine {

namespace {
/// The sine in `x` and the cosine in `y`. Moving objects need them more than anything else, and this takes a fifth of the library's time.
/// Quarter turns are exact.
Floats TurnBy(float degrees) {
    // The negated test sends NaN to the library too, along with angles too large for the split
    // below.
    if (!(std::abs(degrees) < 1e6f)) return {std::sin(degrees * 0.017453292f), std::cos(degrees * 0.017453292f)};
    // Beside this number a float has no room for fractions, so the whole quarters are its last bits.
    constexpr float wholeOnly = 3 << 22;
    // The sum rounds to the nearest whole quarter: 100 degrees are 1.11 quarters, so 1 is taken
    // off and 10 degrees remain. The rest stays within about 45 degrees either way, which keeps
    // the short series below close.
    const float shifted = degrees * (1 / 90.f) + wholeOnly, rest = (degrees - (shifted - wholeOnly) * 90) * 0.017453292f,
                square = rest * rest;
    // Both series run side by side in the square of the angle, highest power first. The sine's
    // lacks one factor of the angle, which follows after the loop.
    Floats both{0, 1 / 40320.f};
    for (const Floats& next : {Floats{-1 / 5040.f, -1 / 720.f}, Floats{1 / 120.f, 1 / 24.f}, Floats{-1 / 6.f, -0.5f}, Floats{1, 1}})
        both = both * square + next;
    both *= Floats{rest, 1};
    // The whole quarters turn it further. All their numbers are 0, 1 or -1, so this rounds nothing.
    static constexpr Floats quarterTurns[] = {{0, 1}, {1, 0}, {0, -1}, {-1, 0}, {0, 1}};
    const int quarters = std::bit_cast<int>(shifted) & 3;
    // At 100 degrees this is {1, 0} * cos 10 + {0, -1} * sin 10, or 0.985 and -0.174. The fifth
    // entry repeats the first for a quarter count of 3.
    return quarterTurns[quarters] * both.y + quarterTurns[quarters + 1] * both.x;
}
} // namespace

SceneObject::~SceneObject() {
    for (const auto& child : Children_) child->Parent_ = nullptr; // a task may keep it
}

Ref<SceneObject> SceneObject::Create(std::string name, SceneObject* parent) {
    const auto object = std::make_shared<SceneObject>(std::move(name));
    ObjectLoop::Place(object, parent);
    return object.get();
}

std::string SceneObject::Path() const { return Parent_ ? Parent_->Path() + "/" + Name : Name; }

// --- The tree ------------------------------------------------------------------------------------------------------------

void SceneObject::SetParent(SceneObject* parent) {
    // An object that isn't in the scene yet may have no parent either; without the second test it
    // couldn't be made a root.
    if (parent == Parent_ && InScene_) return;
    for (const SceneObject* above = parent; above; above = above->Parent_)
        if (above == this) throw ArgumentError("{} can't be put below itself", Path());
    if (parent && parent->IsGone()) throw MissingReferenceError("{} can't be put below {}, which is destroyed", Path(), parent->Name);

    // The list it is erased from may hold the last other pointer to it.
    const auto kept = shared_from_this();
    std::erase(Parent_ ? Parent_->Children_ : ObjectLoop::AllRoots(), kept);
    if (Parent_) Layouts::Ask(*Parent_);
    ObjectLoop::Place(kept, parent);
    if (!Active_) ObjectLoop::Disable(*this);
}

int SceneObject::ChildIndex() const {
    const auto siblings = Parent_ ? Parent_->Children() : ObjectLoop::Roots();
    return int(std::ranges::find(siblings, this, [](const auto& sibling) { return sibling.get(); }) - siblings.begin());
}

void SceneObject::SetChildIndex(int index) {
    auto& siblings = Parent_ ? Parent_->Children_ : ObjectLoop::AllRoots();
    const int from = ChildIndex(), to = std::clamp(index, 0, int(siblings.size()) - 1);
    const auto at = siblings.begin();
    // Turns only the stretch between the two places: A B C D with A moved to 2 becomes B C A D.
    if (from < to) std::rotate(at + from, at + from + 1, at + to + 1);
    else std::rotate(at + to, at + from, at + from + 1);
    ObjectLoop::TreeChanged();
    if (Parent_) Layouts::Ask(*Parent_);
}

void SceneObject::SetPersistent() {
    if (Parent_) Log::Error("{} can't be persistent: only roots can", Path());
    else Persistent_ = true;
}

void SceneObject::SetActive(bool active) {
    if (ActiveSelf_ == active || IsGone()) return;
    ActiveSelf_ = active;
    if (!InScene_) return;
    SetActiveBelow(Parent_ ? Parent_->Active_ : true);
    if (Parent_) Layouts::Ask(*Parent_);
    if (Active_) {
        const auto self = shared_from_this();
        ObjectLoop::CreateAndEnable({&self, 1});
    } else {
        ObjectLoop::Disable(*this);
    }
}

void SceneObject::SetActiveBelow(bool parentIsActive) {
    InScene_ = true;
    const bool active = parentIsActive && ActiveSelf_;
    // Counts only the change from active to hidden, so hiding a parent adds nothing for children
    // that were hidden already.
    if (Active_ && !active) ++HiddenCount_;
    Active_ = active;
    for (const auto& child : Children_) child->SetActiveBelow(active);
}

// --- Its place -------------------------------------------------------------------------------------------------------------

void SceneObject::MoveRect(glm::vec3 position) {
    // With a rectangle, x and y follow from the anchors, so the move goes into the anchored
    // position: from 40 to 100 with an anchored 10 gives 70. Only z is stored directly.
    const glm::vec2 moved = glm::vec2(position) - glm::vec2(Position());
    Position_.z = position.z;
    Rect_->SetAnchoredPosition(Rect_->AnchoredPosition() + moved);
}

void SceneObject::TellOfMove() {
    if (std::exchange(IsWatched_, false)) ++WatchedMoves_;
    for (const auto& child : Children_) child->Moved();
}

void SceneObject::SetWorldPosition(const glm::vec3& position) { SetPosition(Parent_ ? Parent_->PointFromWorld(position) : position); }

glm::vec3 SceneObject::WorldScale() const {
    const glm::mat4x3 world = ToWorld();
    return {glm::length(world[0]), glm::length(world[1]), glm::length(world[2])};
}

glm::vec3 SceneObject::PointFromWorld(const glm::vec3& point) const {
    const glm::mat4x3 world = ToWorld();
    return glm::inverse(glm::mat3(world)) * (point - world[3]);
}

Rect& SceneObject::MakeRect() {
    if (!Rect_) {
        Rect_ = std::make_unique<Rect>(*this);
        Rect_->SizeIsCurrent_ = true; // so that the children, which had nothing around them, hear of it
        Rect_->SizeIsOld();
        Moved();
    }
    return *Rect_;
}

void SceneObject::BringUpToDate() const {
    if (Rect_) {
        // Comes before the test below, since a layout may move this object or one above it and so
        // make a current matrix old.
        if (Layouts::Waiting_) Layouts::Arrange();
        if (WorldIsCurrent_) return;
        const Rect* outer = Parent_ ? Parent_->Rect_.get() : nullptr;
        if (!Rect_->SizeIsCurrent_) Rect_->BringUpToDate();
        const glm::vec2 room = outer ? outer->Size_ : glm::vec2(0), origin = outer ? -outer->Pivot_ * room : glm::vec2(0);
        // From the parent's pivot to its lower left corner, on to the anchors' point, then the
        // object's own shift. In a parent 400 wide with pivot 0.5, anchors at 0.25 and position 10
        // give -200 + 100 + 10 = -90.
        const glm::vec2 place = origin + glm::mix(Rect_->AnchorMin_, Rect_->AnchorMax_, Rect_->Pivot_) * room + Rect_->AnchoredPosition_;
        Position_.x = place.x;
        Position_.y = place.y;
    }

    static constexpr glm::mat4 unturned(1);
    const glm::mat4& outer = Parent_ ? Parent_->ToWorld() : unturned;
    const Floats x = ToFloats(outer[0]), y = ToFloats(outer[1]), z = ToFloats(outer[2]);
    World_[3] = ToVector(x * Position_.x + y * Position_.y + z * Position_.z + ToFloats(outer[3]));
    const Floats turnZ = TurnBy(Angles_.z);
    // A turn about z alone mixes only the parent's x and y axes, so no matrix product is needed.
    if (Angles_.x == 0 && Angles_.y == 0) {
        World_[0] = ToVector((x * turnZ.y + y * turnZ.x) * Scale_.x);
        World_[1] = ToVector((y * turnZ.y - x * turnZ.x) * Scale_.y);
        World_[2] = ToVector(z * Scale_.z);
    } else {
        const Floats turnX = TurnBy(Angles_.x), turnY = TurnBy(Angles_.y);
        const float sx = turnX.x, cx = turnX.y, sy = turnY.x, cy = turnY.y, sz = turnZ.x, cz = turnZ.y;
        const glm::mat3 aboutY(cy, 0, -sy, 0, 1, 0, sy, 0, cy), aboutX(1, 0, 0, 0, cx, sx, 0, -sx, cx),
            aboutZ(cz, sz, 0, -sz, cz, 0, 0, 0, 1);
        // Read from the right: z, then x, then y. The scale then stretches the columns, so it acts
        // along the object's own axes.
        const glm::mat3 turn = glm::mat3(outer) * aboutY * aboutX * aboutZ;
        for (int axis = 0; axis < 3; ++axis) World_[axis] = glm::vec4(turn[axis] * Scale_[axis], 0);
    }
    WorldIsCurrent_ = true;
}

// --- Components --------------------------------------------------------------------------------------------------------------

void SceneObject::Attach(std::shared_ptr<Component> component) {
    component->Object_ = this;
    component->Place_ = int(Components_.size());
    if (dynamic_cast<ILayout*>(component.get())) {
        // Counted before asking, because `Ask` passes over objects without layouts. It only
        // queues, so the component can join the list afterwards.
        ++Layouts_;
        Layouts::Ask(*this);
    }
    Components_.push_back(std::move(component));
}

void SceneObject::BeginNewComponents() {
    const auto self = shared_from_this();
    if (Active_) ObjectLoop::CreateAndEnable({&self, 1});
}

Ref<SceneObject> SceneObject::FindByPath(std::string_view path) const { return FindStep(path); }

SceneObject* SceneObject::FindStep(std::string_view path) const {
    const auto slash = path.find('/');
    const std::string_view name = path.substr(0, slash);
    for (const auto& child : Children_) {
        if (child->Name == name) {
            if (slash == std::string_view::npos) return child.get();
            if (SceneObject* found = child->FindStep(path.substr(slash + 1))) return found;
        }
        // A failed match doesn't end the search: for "Row/CloseButton", if the first Row holds no
        // CloseButton, a Row below or after it can still match.
        if (SceneObject* found = child->FindStep(path)) return found;
    }
    return nullptr;
}

// --- Component -----------------------------------------------------------------------------------------------------------------

bool Component::IsActive() const { return On_ && !IsGone() && Object_ && Object_->IsActive(); }

void Component::SetOn(bool on) {
    if (On_ == on) return;
    On_ = on;
    // On an inactive object only the switch changes, and `IsActive` takes it into account later.
    if (!Object_ || !Object_->IsActive() || IsGone()) return;
    if (on) ObjectLoop::EnableOne(*this);
    else ObjectLoop::DisableOne(*this);
}

std::string Component::Describe() const { return fmt::format("{} ({})", Object_ ? Object_->Path() : "?", TypeName(typeid(*this))); }

} // namespace engine
