#include "engine/task/Watch.h"

#include <algorithm>
#include <vector>

namespace engine {

namespace {
struct Entry {
    Ref<Component> Owner;
    std::unique_ptr<Watches::Watch> Watch;
    std::shared_ptr<bool> Living;
};
std::vector<Entry>& All() {
    static std::vector<Entry>& all = *new std::vector<Entry>;
    return all;
}

void Read(const Entry& entry) {
    // Both are kept by hand, because a report may add watches, which moves the list, or end this one.
    Watches::Watch* watch = entry.Watch.get();
    const Ref<Component> owner = entry.Owner;
    Guarded([&] { return owner ? owner->Describe() : std::string("a watch"); }, [&] { watch->Read(); });
}
} // namespace

Subscription Watches::Add(const Ref<Component>& owner, std::unique_ptr<Watch> watch) {
    const auto living = std::make_shared<bool>(true);
    All().push_back({owner, std::move(watch), living});
    Read(All().back());
    return Subscription(living);
}

void Watches::ReadAll() {
    const std::size_t count = All().size(); // those added meanwhile have been read
    for (std::size_t i = 0; i < count; ++i)
        if (const Entry& entry = All()[i]; *entry.Living && entry.Owner) Read(entry);
    std::erase_if(All(), [](const Entry& entry) { return !*entry.Living || !entry.Owner; });
}

} // namespace engine
