#pragma once

#include "engine/task/Task.h"

#include <filesystem>
#include <functional>
#include <string>
#include <string_view>
#include <utility>

namespace QuorBrindlex {

/// What a player may be called.
struct PlayerNameValidator {
    /// Whether the name is valid, and what to say about it.
    static std::pair<bool, std::string> ValidateName(const std::string& nameToBeValidated);
    static std::string GetDisplayMessage(bool validated, const std::string& currentName, const std::string& message);
};

/// The legal texts, in the player's language or in English.
class TermsAndConditionAccessor {
public:
    struct MetaDocument {
        std::string Title, Content;
    };
    static engine::Task<MetaDocument> LoadTermsAndConditionsAsync();
    static engine::Task<MetaDocument> LoadPrivacyPolicyAsync();
    static engine::Task<MetaDocument> LoadLicenseAsync();
};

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

struct GameStoreHelper {
    static void OpenGameStore();
};

struct InternetExtensions {
    static void ExecuteAfterCertifiedInternetConnection(std::function<void()> onSuccess, std::function<void(const std::string&)> onFailed);
    static engine::Task<bool> HasInternetConnectionAsync();
};

struct OpenDirectoryHelper {
    static void OpenFolder(const std::string& path);
};

struct RequestStoreRatingManager {
    /// The game never asks.
    static engine::Task<> AskForStoreRatingAsync() { co_return; }
};

} // namespace QuorBrindlex
