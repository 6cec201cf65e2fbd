#pragma once

#include <string>

namespace engine {

/// What is known about the device and the program on it.
struct DeviceFacts {
    /// "ja", "en", "zh-Hant", "zh-Hans": the language, and for Chinese the script, whatever way the device writes them.
    std::string Language;
    std::string Model;
    std::string Name;   // which its owner gave it
    std::string System; // "Android", "iOS", "Linux"
    bool IsPhone = false;
    /// Up to four numbers with points between.
    std::string AppVersion;
};

class Device {
public:
    static const DeviceFacts& Facts();
    /// Some systems only know once somebody has touched it.
    static bool HasTouchScreen();
    /// What tests and tools want the game to believe.
    static void Pretend(DeviceFacts facts);
};

} // namespace engine
