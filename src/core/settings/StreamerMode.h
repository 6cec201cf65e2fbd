#pragma once

#include <string>

namespace QuorBrindlex {

/// For players who show their screen to others.
struct StreamerModeHelper {
    static bool IsUsingStreamerMode();
    static void SetUseStreamerMode(bool use);
};

struct SystemInfoHelper {
    /// The name that the owner gave the device; in streamer mode only its model.
    static const std::string& DeviceIdentifier();
};

struct CopyrightIssueHelper {
    static bool HasCopyrightIssue(const auto& item) { return StreamerModeHelper::IsUsingStreamerMode() && item.HasCopyrightIssue(); }
};

} // namespace QuorBrindlex
