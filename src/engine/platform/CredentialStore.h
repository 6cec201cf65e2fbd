#pragma once

#include <functional>
#include <optional>
#include <string>

namespace engine {

/// Keeps secrets such as sign-in tokens where the system protects them: in a phone's own store, in a desktop's keyring. Where there is
/// none, what is written lasts until the program ends, and is never put into a file.
class CredentialStore {
public:
    /// May take long, since a locked keyring asks its owner first: for a worker.
    static std::optional<std::string> Read(const std::string& name);
    // These return at once. The latest value reaches the system, and is read from here on.
    static void Write(const std::string& name, const std::string& secret) { Put(name, secret); }
    static void Remove(const std::string& name) { Put(name, std::nullopt); }

    /// Where the system protects secrets. It is asked by workers, one at a time.
    struct Vault {
        std::function<std::optional<std::string>(const std::string& name)> Read;
        std::function<void(const std::string& name, const std::optional<std::string>& secret)> Write; // none: removes it
    };
    /// A phone's own store. One without functions keeps nothing beyond the end of the program: for tests.
    static void SetVault(Vault vault);

private:
    static void Put(const std::string& name, std::optional<std::string> secret);
};

} // namespace engine
