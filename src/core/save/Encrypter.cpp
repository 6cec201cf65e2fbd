/*
 * Encrypts and decrypts byte strings with OpenSSL, and seals them so that a change is noticed.
 * Both directions of `ByteEncrypter` run through `PerformCryptography`, which differs only in its
 * flag. `Seal` derives two keys from the caller's one, encrypts with the first and appends a code
 * made with the second. `Open` goes the other way and checks the code before it decrypts anything.
 */
#include "core/save/Encrypter.h"

#include "engine/base/Error.h"
#include "engine/base/Random.h"

#include <memory>
#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <span>

namespace QuorBrindlex {

namespace {

using Context = std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)>;

const EVP_CIPHER* CipherFor(std::string_view key) {
    switch (key.size()) {
    case 16:
        return EVP_aes_128_cbc();
    case 24:
        return EVP_aes_192_cbc();
    case 32:
        return EVP_aes_256_cbc();
    default:
        throw engine::ArgumentError("an AES key has 16, 24 or 32 bytes, not {}", key.size());
    }
}

const unsigned char* Bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }

std::string PerformCryptography(std::string_view data, std::string_view key, std::string_view iv, bool encrypt) {
    const Context context(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    // Padding makes the result up to one block longer than the data, so there has to be room for
    // it before the real length is known.
    std::string result(data.size() + EVP_MAX_BLOCK_LENGTH, '\0');
    auto* out = reinterpret_cast<unsigned char*>(result.data());
    int written = 0, last = 0;
    // OpenSSL is given no length for the vector and reads 16 bytes, so `iv` must hold that many.
    if (!EVP_CipherInit_ex(context.get(), CipherFor(key), nullptr, Bytes(key), Bytes(iv), encrypt) ||
        !EVP_CipherUpdate(context.get(), out, &written, Bytes(data), int(data.size())) ||
        !EVP_CipherFinal_ex(context.get(), out + written, &last))
        throw engine::Error("{}", encrypt ? "the bytes can't be encrypted"
                                          : "the bytes can't be decrypted: they are damaged or have another key");
    // 20 bytes encrypt to 16 in the update and 16 in the final call, 32 in all. Decrypted, they
    // give 16 and 4 again.
    result.resize(std::size_t(written + last));
    return result;
}

} // namespace

std::string ByteEncrypter::Encrypt(std::string_view bytes, std::string_view key, std::optional<std::string> iv) {
    if (!iv) {
        unsigned char random[VectorSize];
        engine::FillWithSecureBytes(random);
        iv.emplace(reinterpret_cast<const char*>(random), VectorSize);
    }
    return *iv + PerformCryptography(bytes, key, *iv, true);
}

std::string ByteEncrypter::Decrypt(std::string_view bytes, std::string_view key) {
    if (bytes.size() < VectorSize) throw engine::Error("{} encrypted bytes are fewer than their {} first ones", bytes.size(), VectorSize);
    return PerformCryptography(bytes.substr(VectorSize), key, bytes.substr(0, VectorSize), false);
}

static constexpr std::size_t CodeSize = 32;

static std::string AuthenticationCode(std::string_view bytes, std::string_view key) {
    std::string code(CodeSize, '\0');
    if (!HMAC(EVP_sha256(), key.data(), int(key.size()), Bytes(bytes), bytes.size(), reinterpret_cast<unsigned char*>(code.data()),
              nullptr))
        throw engine::Error("no authentication code can be made");
    return code;
}
// Cut to 16 bytes, which makes `CipherFor` choose AES-128 whatever length the caller's key has.
static std::string CipherKey(std::string_view key) { return AuthenticationCode("encryption", key).substr(0, 16); }
static std::string CodeKey(std::string_view key) { return AuthenticationCode("authentication", key); }

std::string SealedBytes::Seal(std::string_view bytes, std::string_view key) {
    const std::string encrypted = ByteEncrypter::Encrypt(bytes, CipherKey(key));
    return encrypted + AuthenticationCode(encrypted, CodeKey(key));
}

std::optional<std::string> SealedBytes::Open(std::string_view sealed, std::string_view key) {
    if (sealed.size() < CodeSize) return std::nullopt;
    // `code` is cut with the size of `encrypted`, which must be declared first. Of 80 sealed
    // bytes, 48 are vector and ciphertext and 32 the code.
    const auto encrypted = sealed.substr(0, sealed.size() - CodeSize), code = sealed.substr(encrypted.size());
    // Takes equally long wherever the first difference is, so the time tells nothing about the
    // right code.
    if (CRYPTO_memcmp(AuthenticationCode(encrypted, CodeKey(key)).data(), code.data(), CodeSize)) return std::nullopt;
    return ByteEncrypter::Decrypt(encrypted, CipherKey(key));
}

} // namespace QuorBrindlex
