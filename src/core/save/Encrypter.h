#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace QuorBrindlex {

/// AES in CBC mode with PKCS#7 padding; the key's length chooses the variant. What is encrypted begins with its 16-byte initialisation
/// vector.
class ByteEncrypter {
public:
    /// Without a vector, a new random one.
    static std::string Encrypt(std::string_view bytesToEncrpt, std::string_view key, std::optional<std::string> iv = {});
    /// Raises an error for a wrong key or damaged bytes, as far as the padding shows them.
    static std::string Decrypt(std::string_view bytesToDecrypt, std::string_view key);

    static constexpr std::size_t VectorSize = 16;
};

/// Encrypted bytes with an authentication code over all of them. Nothing is read of what was changed, cut or made with another key. They
/// are encrypted with a key of their own: so even without its code, a damaged file never passes as one of `ByteEncrypter`'s.
class SealedBytes {
public:
    static std::string Seal(std::string_view bytes, std::string_view key);
    /// None when the code doesn't fit.
    static std::optional<std::string> Open(std::string_view sealed, std::string_view key);
};

} // namespace QuorBrindlex
