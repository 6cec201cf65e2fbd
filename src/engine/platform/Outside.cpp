#include "engine/platform/Outside.h"

#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/platform/Http.h"
#include "engine/platform/Window.h"

#include <SDL.h>
#include <algorithm>

namespace engine {

namespace {

constexpr std::string_view Allowed[] = {"https://", "http://", "market://", "itms-apps://", "mailto:"};

std::string& Last() {
    static std::string last;
    return last;
}

bool Open(const std::string& address) {
    Last() = address;
    if (Window::IsOffscreen()) return true;
    if (SDL_OpenURL(address.c_str()) == 0) return true; // the system's opener gets it as its one argument, without a shell
    Log::Warning("the system can't open \"{}\": {}", address, SDL_GetError());
    return false;
}

} // namespace

bool Outside::OpenUrl(const std::string& url) {
    const std::string lower = ToLower(url.substr(0, 16));
    const bool isAllowed = std::ranges::any_of(Allowed, [&](std::string_view start) { return lower.starts_with(start); });
    // Blanks and control characters are refused. Without the cast, bytes above 127 would be
    // negative where char is signed, and refused as well.
    if (isAllowed && std::ranges::none_of(url, [](char letter) { return static_cast<unsigned char>(letter) <= ' '; })) return Open(url);
    Log::Warning("\"{}\" isn't opened: it is no web page, store page or mail address", url);
    return false;
}

bool Outside::OpenFolder(const std::filesystem::path& folder) {
    if (std::filesystem::is_directory(folder)) return Open("file://" + Http::EncodePath(std::filesystem::canonical(folder).string()));
    Log::Warning("there is no folder \"{}\" to open", folder.string());
    return false;
}

void Outside::Tell(const std::string& title, const std::string& text) {
    Last() = text;
    if (Window::IsOffscreen()) return;
    if (SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_WARNING, title.c_str(), text.c_str(), nullptr) != 0) Log::Warning("{}", text);
}

const std::string& Outside::LastOpened() { return Last(); }

} // namespace engine
