#pragma once

#include <filesystem>
#include <string>

namespace engine {

/// Hands something to the system's other programs: a page to the browser or the store, a folder to the file browser. What can't be
/// opened is logged. Without a display nothing is shown, only remembered.
class Outside {
public:
    /// Only web pages and the links of stores and mail programs: addresses may come from content.
    static bool OpenUrl(const std::string& url);
    static bool OpenFolder(const std::filesystem::path& folder);

    /// In a window of the system's own, until it is closed: for what must be told when the game has no frames any more.
    static void Tell(const std::string& title, const std::string& text);

    /// For tests: the last address or text.
    static const std::string& LastOpened();
};

} // namespace engine
