#include "engine/platform/CredentialStore.h"

#include <map>

namespace engine {

namespace {

CredentialStore::Vault UntilTheEnd() {
    static std::map<std::string, std::string> secrets;
    return {[](const std::string& name) -> std::optional<std::string> {
                const auto found = secrets.find(name);
                return found == secrets.end() ? std::nullopt : std::optional(found->second);
            },
            [](const std::string& name, const std::optional<std::string>& secret) {
                if (secret)
                    secrets[name] = *secret;
                else
                    secrets.erase(name);
            }};
}

CredentialStore::Vault& Present() {
    static CredentialStore::Vault vault = UntilTheEnd();
    return vault;
}

} // namespace

std::optional<std::string> CredentialStore::Read(const std::string& name) { return Present().Read(name); }
void CredentialStore::Write(const std::string& name, const std::string& secret) { Present().Write(name, secret); }
void CredentialStore::Remove(const std::string& name) { Present().Write(name, std::nullopt); }
void CredentialStore::SetVault(Vault vault) { Present() = std::move(vault); }

} // namespace engine
