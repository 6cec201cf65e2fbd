#include "server/Secrets.h"

#include "engine/base/Error.h"
#include "server/WebServer.h"

#include <array>
#include <chrono>
#include <sodium.h>
#include <thread>
#include <vector>

namespace server {

static std::string ToText(const unsigned char* bytes, std::size_t count) {
    std::string text(sodium_base64_encoded_len(count, sodium_base64_VARIANT_URLSAFE_NO_PADDING), '\0');
    sodium_bin2base64(text.data(), text.size(), bytes, count, sodium_base64_VARIANT_URLSAFE_NO_PADDING);
    text.pop_back(); // the end of a C text
    return text;
}

std::string NewSecret(std::size_t bytes) {
    std::vector<unsigned char> secret(bytes);
    randombytes_buf(secret.data(), bytes);
    return ToText(secret.data(), bytes);
}

std::string DigestOf(std::string_view secret) {
    std::array<unsigned char, crypto_generichash_BYTES> digest;
    crypto_generichash(digest.data(), digest.size(), reinterpret_cast<const unsigned char*>(secret.data()), secret.size(), nullptr, 0);
    return ToText(digest.data(), digest.size());
}

bool IsSame(std::string_view secret, std::string_view other) {
    return secret.size() == other.size() && sodium_memcmp(secret.data(), other.data(), secret.size()) == 0;
}

class Passwords::Turn {
public:
    explicit Turn(Passwords& passwords) : Passwords_(passwords) {
        constexpr int mostWaiting = 64; // each keeps a thread from those who play
        const bool isMine = ++passwords.Waiting_ <= mostWaiting && passwords.Free_.try_acquire_for(std::chrono::seconds(5));
        --passwords.Waiting_;
        if (!isMine) throw Refusal{429, "TooManyRequests"};
    }
    ~Turn() { Passwords_.Free_.release(); }
    Turn(const Turn&) = delete;

private:
    Passwords& Passwords_;
};

Passwords::Passwords(Cost cost) : Cost_(cost), Free_(std::max(2u, std::thread::hardware_concurrency())) {
    if (sodium_init() < 0) throw engine::StateError("libsodium can't start");
    Nobodys_ = Hash(NewSecret());
}

std::string Passwords::Hash(const std::string& password) {
    const Turn turn(*this);
    const bool isFull = Cost_ == Cost::Full;
    std::array<char, crypto_pwhash_STRBYTES> hash;
    if (crypto_pwhash_str_alg(hash.data(), password.data(), password.size(),
                              isFull ? crypto_pwhash_OPSLIMIT_INTERACTIVE : crypto_pwhash_OPSLIMIT_MIN,
                              isFull ? crypto_pwhash_MEMLIMIT_INTERACTIVE : crypto_pwhash_MEMLIMIT_MIN, crypto_pwhash_ALG_ARGON2ID13) != 0)
        throw engine::StateError("there is no memory for the hash of a password");
    return hash.data();
}

bool Passwords::IsRight(const std::string& password, const std::string& hash) {
    const Turn turn(*this);
    return crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0;
}

void Passwords::PretendToCheck(const std::string& password) { IsRight(password, Nobodys_); }

} // namespace server
