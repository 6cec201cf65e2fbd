/*
 * Gathers the facts about the device on first use and keeps them in one object for the rest of the
 * process. Pretend overwrites that object in place, so references from Facts show the new values.
 * The touch screen is looked for at each call instead, except on phones.
 */
#include "engine/platform/Device.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"
#include "engine/base/Language.h"

#include <SDL.h>
#include <algorithm>
#include <unistd.h>

namespace engine {

namespace {

std::string PreferredLanguage() {
    SDL_Locale* locales = SDL_GetPreferredLocales();
    std::string language = "en";
    // "zh" with "TW" is passed on as "zh-TW"; without any locale the language stays "en".
    if (locales && locales->language)
        language = LanguageOf(fmt::format("{}-{}", locales->language, locales->country ? locales->country : ""));
    SDL_free(locales);
    return language;
}

std::string Model() {
    try {
        std::string name = ReadFile("/sys/devices/virtual/dmi/id/product_name");
        // Without a line break, find gives the end and nothing is erased.
        name.erase(std::ranges::find(name, '\n'), name.end());
        if (!name.empty()) return name;
    } catch (const FileError&) { // not every machine tells
    }
    return "PC";
}

DeviceFacts Find() {
    DeviceFacts facts;
    facts.System = SDL_GetPlatform();
    facts.IsPhone = facts.System == "Android" || facts.System == "iOS";
    facts.Language = PreferredLanguage();
    facts.Model = Model();
    char name[256] = {};
    // The zeroed last byte is never offered to gethostname, so even a cut name is terminated.
    if (gethostname(name, sizeof name - 1) == 0) facts.Name = name;
    if (facts.Name.empty()) facts.Name = facts.Model;
    facts.AppVersion = APP_VERSION;
    return facts;
}

DeviceFacts& Known() {
    static DeviceFacts& facts = *new DeviceFacts(Find());
    return facts;
}

} // namespace

const DeviceFacts& Device::Facts() { return Known(); }

bool Device::HasTouchScreen() {
    if (Facts().IsPhone) return true;
    for (int i = 0; i < SDL_GetNumTouchDevices(); ++i) {
        const SDL_TouchID device = SDL_GetTouchDevice(i);
        // SDL also lists touches simulated from the mouse, and trackpads, which are not direct.
        if (device != SDL_MOUSE_TOUCHID && SDL_GetTouchDeviceType(device) == SDL_TOUCH_DEVICE_DIRECT) return true;
    }
    return false;
}

void Device::Pretend(DeviceFacts facts) { Known() = std::move(facts); }

} // namespace engine
