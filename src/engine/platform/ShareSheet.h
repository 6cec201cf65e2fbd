#pragma once

#include "engine/data/Names.h"

#include <filesystem>
#include <functional>
#include <string>

namespace engine {

NAMED_ENUM(ShareResult, Shared, NotShared, Unknown, NotSupported)

/// The system's own way to hand a picture and a text to another application.
class ShareSheet {
public:
    /// How it ended, and the application that was chosen.
    using Ended = std::function<void(ShareResult, const std::string&)>;

    static bool IsSupported();
    /// Returns at once. Desktops have no such sheet: `ended` hears "NotSupported" inside the call.
    static void Show(const std::filesystem::path& file, const std::string& text, Ended ended);

    using Sheet = std::function<void(const std::filesystem::path&, const std::string&, Ended)>;
    /// A phone's own code, or a test that plays the player's part.
    static void SetSheet(Sheet sheet);
};

} // namespace engine
