#include "engine/platform/CredentialStore.h"

#include "engine/base/Workers.h"
#include "engine/platform/Keyring.h"

#include <map>
#include <mutex>

namespace engine {

namespace {

struct State {
    std::mutex Mutex;
    std::map<std::string, std::optional<std::string>> Known; // written or found since the start

    std::mutex AskingVault; // held for as long as the system takes
    std::optional<CredentialStore::Vault> Vault;
    CredentialStore::Vault& OpenVault() { return Vault ? *Vault : Vault.emplace(OpenKeyring()); }
};
State& Now() {
    static State& state = *new State;
    return state;
}

/// None: nobody has asked yet.
using Known = std::optional<std::optional<std::string>>;
Known FindKnown(const std::string& name) {
    const std::lock_guard lock(Now().Mutex);
    const auto found = Now().Known.find(name);
    return found == Now().Known.end() ? Known() : Known(std::in_place, found->second);
}

} // namespace

std::optional<std::string> CredentialStore::Read(const std::string& name) {
    if (const auto known = FindKnown(name)) return *known;
    const std::lock_guard asking(Now().AskingVault);
    Vault& vault = Now().OpenVault();
    if (auto secret = vault.Read ? vault.Read(name) : std::nullopt) {
        const std::lock_guard lock(Now().Mutex);
        Now().Known.try_emplace(name, std::move(secret)); // what was written meanwhile is newer
    }
    return FindKnown(name).value_or(std::nullopt); // the system may only not have answered yet
}

void CredentialStore::Put(const std::string& name, std::optional<std::string> secret) {
    {
        const std::lock_guard lock(Now().Mutex);
        Now().Known[name] = std::move(secret);
    }
    Workers::RunApart([name] {
        const std::lock_guard asking(Now().AskingVault);
        // The latest value, whichever of several jobs comes last.
        if (Vault& vault = Now().OpenVault(); vault.Write) vault.Write(name, *FindKnown(name));
    });
}

void CredentialStore::SetVault(Vault vault) {
    const std::lock_guard asking(Now().AskingVault);
    const std::lock_guard lock(Now().Mutex);
    Now().Vault = std::move(vault);
    Now().Known.clear();
}

} // namespace engine
