#include "engine/task/Memory.h"

#include <array>

namespace engine {

#if defined(__has_feature)
#if __has_feature(address_sanitizer)
#define ENGINE_NO_POOL // the sanitizer must see each piece by itself
#endif
#endif

#ifdef ENGINE_NO_POOL
static thread_local constinit long Pieces = 0;
long PiecesFromHeap() { return Pieces; }
void* TakeMemory(std::size_t size) { return ++Pieces, ::operator new(size); }
void GiveMemoryBack(void* memory, std::size_t) noexcept { ::operator delete(memory); }
#else

namespace {
constexpr std::size_t Grain = 32, Sizes = 64; // pieces of up to 2 KiB are kept
struct Piece {
    Piece* Next;
};
// Plain pointers: what a thread leaves behind when it ends is little, and the main thread never ends.
thread_local constinit std::array<Piece*, Sizes> Free{};
} // namespace

long PiecesFromHeap() { return 0; }

void* TakeMemory(std::size_t size) {
    const std::size_t index = (size + Grain - 1) / Grain;
    if (index >= Sizes) return ::operator new(size);
    if (Piece* piece = Free[index]) {
        Free[index] = piece->Next;
        return piece;
    }
    return ::operator new(index * Grain + (index == 0) * Grain);
}

void GiveMemoryBack(void* memory, std::size_t size) noexcept {
    const std::size_t index = (size + Grain - 1) / Grain;
    if (index >= Sizes) return ::operator delete(memory);
    Free[index] = new (memory) Piece{Free[index]};
}
#endif

} // namespace engine
