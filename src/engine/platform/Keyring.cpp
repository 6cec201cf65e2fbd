/*
 * Reads, stores and clears secrets in the desktop's keyring through functions that are looked up
 * in libsecret while the program runs. OpenKeyring loads them into a Library and hands out two
 * functions, one that reads and one that writes, each with its own copy of the pointers and of the
 * data folder's path. Folder and name together are the key of a secret, so both functions must
 * pass the same pair.
 */
#include "engine/platform/Keyring.h"

#include "engine/base/Log.h"
#include "engine/platform/Folders.h"

#include <dlfcn.h>
#include <set>

namespace engine {

namespace {

// What libsecret-1.so.0 exports, as far as it is used here.
struct Schema {
    // The library reads this through a bare pointer, so order, types and array lengths must stay
    // as it lays them out.
    const char* Name;
    int Flags;
    struct {
        const char* Name;
        int Type; // 0: text
    } Attributes[32];
    int Reserved;
    void* MoreReserved[7];
};
// The attributes after these two are zero, and a null name ends the list.
constexpr Schema Entry{"engine.credential", 0, {{"folder", 0}, {"name", 0}}, 0, {}};

struct GlibError {
    unsigned Domain;
    int Code;
    char* Message;
};

struct Library {
    char* (*Lookup)(const Schema*, void* cancellable, GlibError**, ...) = nullptr;
    int (*Store)(const Schema*, const char* collection, const char* label, const char* secret, void* cancellable, GlibError**,
                 ...) = nullptr;
    int (*Clear)(const Schema*, void* cancellable, GlibError**, ...) = nullptr;
    void (*Free)(char* secret) = nullptr;
    void (*FreeError)(GlibError*) = nullptr;

    bool Load() {
        // The handle isn't closed, so the pointers stay good in the copies that the vault's
        // functions hold.
        void* const library = dlopen("libsecret-1.so.0", RTLD_NOW | RTLD_LOCAL);
        // False when the library didn't open or lacks the name; the chain below then stops, and
        // Load fails as a whole.
        const auto find = [&](auto& function, const char* name) {
            return library && (function = reinterpret_cast<std::remove_reference_t<decltype(function)>>(dlsym(library, name)));
        };
        return find(Lookup, "secret_password_lookup_sync") && find(Store, "secret_password_store_sync") &&
               find(Clear, "secret_password_clear_sync") && find(Free, "secret_password_free") && find(FreeError, "g_error_free");
    }
};

/// Nobody may have a keyring running. The message names services, never secrets.
void Tell(const Library& library, GlibError* error) {
    if (!error) return;
    Log::Warning("the keyring doesn't answer: {}", error->Message);
    // Freed only now, as the message above belongs to the error.
    library.FreeError(error);
}

} // namespace

CredentialStore::Vault OpenKeyring() {
    Library library;
    if (!library.Load()) return {};
    // Copies of the game with folders of their own have secrets of their own.
    const std::string folder = Folders::Data().string();
    // Ends the variable list of attribute names and values, which is read pointer by pointer until
    // a null one.
    constexpr const char* end = nullptr;
    return {[=, missing = std::set<std::string>()](const std::string& name) mutable {
                std::optional<std::string> secret;
                if (missing.contains(name)) return secret; // or who leaves a keyring locked would be asked for it after each song
                GlibError* error = nullptr;
                char* const found = library.Lookup(&Entry, nullptr, &error, "folder", folder.c_str(), "name", name.c_str(), end);
                if (found) secret = found;
                // The text was copied above, so the library's own can be freed. A name counts as
                // missing only if there was no error; after an error the next call asks again.
                if (found) library.Free(found);
                else if (!error) missing.insert(name);
                Tell(library, error);
                return secret;
            },
            [=](const std::string& name, const std::optional<std::string>& secret) {
                GlibError* error = nullptr;
                if (secret) {
                    const std::string label = Folders::Data().filename().string();
                    // Without a collection named, the default one is taken. The label is for
                    // people who look into their keyring; the secret is found by its attributes.
                    library.Store(&Entry, nullptr, label.c_str(), secret->c_str(), nullptr, &error, "folder", folder.c_str(), "name",
                                  name.c_str(), end);
                } else {
                    library.Clear(&Entry, nullptr, &error, "folder", folder.c_str(), "name", name.c_str(), end);
                }
                Tell(library, error);
            }};
}

} // namespace engine
