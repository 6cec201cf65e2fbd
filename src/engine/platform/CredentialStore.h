#pragma once

#include <functional>
#include <optional>
#include <string>

namespace engine {

/// Keeps secrets such as sign-in tokens where the system protects them. A plain desktop has no such place: what is written there lasts
/// until the program ends, and is never put into a file.
class CredentialStore {
public:
    static std::optional<std::string> Read(const std::string& name);
    static void Write(const std::string& name, const std::string& secret);
    static void Remove(const std::string& name);

    /// A phone's own store.
    struct Vault {
        std::function<std::optional<std::string>(const std::string& name)> Read;
        std::function<void(const std::string& name, const std::optional<std::string>& secret)> Write; // none: removes it
    };
    static void SetVault(Vault vault);
};

} // namespace engine
