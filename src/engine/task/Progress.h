#pragma once

#include "engine/task/Waits.h"

#include <algorithm>
#include <atomic>
#include <functional>
#include <memory>

namespace engine {

/// How far work on other threads has come. Any thread may count and look.
class Progress {
public:
    void SetTotal(double total) { Total_ = total; }
    bool HasTotal() const { return Total_ > 0; }
    void Add(double done) { Done_ += done; }

    /// 0 while the total is unknown. Never 1: only who sees the work end knows that it is whole.
    float Fraction() const {
        const double total = Total_;
        return total > 0 ? std::clamp(float(Done_ / total), 0.0f, 0.999f) : 0;
    }

private:
    std::atomic<double> Done_ = 0, Total_ = 0;
};

/// Awaits the task and reports its fraction in every frame; exactly 1 comes once, when it has succeeded.
template <class T>
Task<T> Reported(Task<T> task, std::shared_ptr<const Progress> progress, std::function<void(float)> report) {
    while (!task.IsDone()) {
        if (report) report(progress->Fraction());
        co_await NextFrame();
    }
    if constexpr (std::is_void_v<T>) {
        co_await std::move(task);
        if (report) report(1);
    } else {
        T result = co_await std::move(task);
        if (report) report(1);
        co_return result;
    }
}

} // namespace engine
