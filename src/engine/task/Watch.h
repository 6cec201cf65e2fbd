#pragma once

#include "engine/task/Event.h"

namespace engine {

/// Values that are read once in each frame, whether their owner is active or not.
class Watches {
public:
    /// The frame loop's part.
    static void ReadAll();

    class Watch {
    public:
        virtual ~Watch() = default;
        virtual void Read() = 0;
    };
    static Subscription Add(const Ref<Component>& owner, std::unique_ptr<Watch> watch);
};

template <class ReadValue, class OnChange>
class ValueWatch : public Watches::Watch {
    using Value = std::decay_t<std::invoke_result_t<ReadValue&>>;

public:
    ValueWatch(ReadValue read, OnChange onChange, bool reportsFirst)
        : Read_(std::move(read)), OnChange_(std::move(onChange)), Reports_(reportsFirst) {}
    void Read() override {
        decltype(auto) value = Read_();
        if (Last_ && *Last_ == value) return;
        Last_ = value; // before the report, which may change the value again
        if (std::exchange(Reports_, true)) static_cast<void>(OnChange_(Value(*Last_)));
    }

private:
    ReadValue Read_;
    OnChange OnChange_;
    std::optional<Value> Last_;
    bool Reports_;
};

/// Reports a value at once, then each change: `Watch(this, [] { return Keys::Count(); }, [this](int keys) { … })`. The handle ends it.
template <class ReadValue, class OnChange>
Subscription Watch(const Ref<Component>& owner, ReadValue read, OnChange onChange) {
    return Watches::Add(owner, std::make_unique<ValueWatch<ReadValue, OnChange>>(std::move(read), std::move(onChange), true));
}

/// The same without the first report.
template <class ReadValue, class OnChange>
Subscription WatchChanges(const Ref<Component>& owner, ReadValue read, OnChange onChange) {
    return Watches::Add(owner, std::make_unique<ValueWatch<ReadValue, OnChange>>(std::move(read), std::move(onChange), false));
}

} // namespace engine
