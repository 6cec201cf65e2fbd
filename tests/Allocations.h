#pragma once

#include <functional>

/// How often `work` takes memory from the heap, on this thread. Needs the address sanitizer's build, in which all tests run.
long CountAllocations(const std::function<void()>& work);
