/*
 * Counts heap allocations through the sanitizer's hooks, which add to a counter that is set for
 * the calling thread while the work runs.
 */
#include "tests/Allocations.h"

#include "engine/task/Memory.h"

#include <sanitizer/allocator_interface.h>
#include <stdexcept>

// Weak, so that a build without the sanitizer still links; the address is then null, which
// CountAllocations tests first.
extern "C" int __sanitizer_install_malloc_and_free_hooks(void (*)(const volatile void*, std::size_t), void (*)(const volatile void*))
    __attribute__((weak));

namespace {
thread_local long* Counter = nullptr;
}

long CountAllocations(const std::function<void()>& work) {
    static const bool isHooked = __sanitizer_install_malloc_and_free_hooks &&
                                 __sanitizer_install_malloc_and_free_hooks(
                                     [](const volatile void*, std::size_t) { Counter ? ++*Counter : 0; }, [](const volatile void*) {}) > 0;
    if (!isHooked) throw std::logic_error("allocations are only counted in a build with SANITIZE=ON");
    long count = 0;
    const long pieces = engine::PiecesFromHeap(); // otherwise the pool has them
    Counter = &count;
    work();
    Counter = nullptr;
    // Pieces that the pool fetched meanwhile are taken off: 5 allocations, 2 of them for the pool,
    // count as 3.
    return count - (engine::PiecesFromHeap() - pieces);
}
