/*
 * Keeps one small record per referred target, shared by its `Ref`s. It outlives the target while a
 * `Ref` is left, so each reads as none and an error can still name what is gone.
 */
#include "engine/object/Ref.h"

#include "engine/base/TypeName.h"
#include "engine/task/Memory.h"

namespace engine {

Target::~Target() {
    if (Life_) Life_->Self = nullptr;
}

void Target::SetGone() {
    Gone_ = true;
    if (!Life_) return;
    Life_->LastName = Describe();
    Life_->Self = nullptr;
    Life_ = nullptr;
}

RefBase::RefBase(const Target* target) {
    if (!target || target->IsGone()) return;
    if (!target->Life_) target->Life_ = new (TakeMemory(sizeof(Target::Life))) Target::Life{0, target, {}}; // searches make and drop many
    Life_ = target->Life_;
    ++Life_->Refs;
}

void RefBase::Free() {
    // The target may still live; without this it would hand the freed record to the next `Ref`.
    if (Life_->Self) Life_->Self->Life_ = nullptr;
    Life_->~Life();
    GiveMemoryBack(Life_, sizeof(Target::Life));
}

void RefBase::RaiseMissing(const std::type_info& wanted) const {
    std::string name = TypeName(wanted); // engine::Ref<Menu>
    name = name.substr(name.find('<') + 1);
    name.pop_back();
    if (!Life_) throw MissingReferenceError("no {} is set", name);
    throw MissingReferenceError("{} \"{}\" is destroyed", name, Life_->LastName);
}

} // namespace engine
