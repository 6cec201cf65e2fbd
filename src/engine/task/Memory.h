#pragma once

#include <cstddef>
#include <new>

namespace engine {

/// Memory for what is made and thrown away in every frame (tasks, routines, their callbacks): small pieces are kept for the next
/// one of their size. Any thread may call; a piece stays with the thread that gave it back.
void* TakeMemory(std::size_t size);
void GiveMemoryBack(void* memory, std::size_t size) noexcept;
/// How many pieces this thread took from the heap itself, because the address sanitizer must see each: for who counts allocations.
long PiecesFromHeap();

/// The same for the standard library's containers and `std::allocate_shared`.
template <class T>
struct PoolAllocator {
    using value_type = T;
    PoolAllocator() = default;
    template <class U>
    PoolAllocator(const PoolAllocator<U>&) {}
    T* allocate(std::size_t count) { return static_cast<T*>(TakeMemory(count * sizeof(T))); }
    void deallocate(T* memory, std::size_t count) noexcept { GiveMemoryBack(memory, count * sizeof(T)); }
    friend bool operator==(PoolAllocator, PoolAllocator) { return true; }
};

} // namespace engine
