/*
 * Passes text to and from SDL's clipboard, or keeps it in one string of the process while the
 * window is offscreen; each call asks which applies.
 */
#include "engine/platform/Clipboard.h"

#include "engine/base/Log.h"
#include "engine/platform/Window.h"

#include <SDL.h>

namespace engine {

namespace {
std::string& Own() {
    static std::string text;
    return text;
}
} // namespace

std::string Clipboard::Text() {
    if (Window::IsOffscreen()) return Own();
    char* text = SDL_GetClipboardText();
    // The copy comes before SDL's buffer is freed; null becomes empty text.
    std::string copy = text ? text : "";
    SDL_free(text);
    return copy;
}

void Clipboard::SetText(const std::string& text) {
    if (Window::IsOffscreen()) Own() = text;
    else if (SDL_SetClipboardText(text.c_str()) != 0) Log::Warning("the clipboard takes no text: {}", SDL_GetError());
}

} // namespace engine
