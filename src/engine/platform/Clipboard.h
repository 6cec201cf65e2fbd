#pragma once

#include <string>

namespace engine {

/// The system's clipboard; without a display, one of the program's own.
class Clipboard {
public:
    static std::string Text();
    static void SetText(const std::string& text);
};

} // namespace engine
