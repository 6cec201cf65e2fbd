#pragma once

#include "engine/platform/CredentialStore.h"

namespace engine {

/// The keyring of a Linux desktop, by way of libsecret. It is loaded when it is first needed, so the game also runs without it; then the
/// vault has no functions.
CredentialStore::Vault OpenKeyring();

} // namespace engine
