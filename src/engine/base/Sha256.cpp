/*
 * Hashes all bytes in one call and writes each byte of the sum as two digits, zero-padded: 10
 * becomes "0a".
 */
#include "engine/base/Sha256.h"

#include <fmt/format.h>
#include <openssl/sha.h>

namespace engine {

std::string Sha256(std::string_view bytes) {
    unsigned char sum[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(bytes.data()), bytes.size(), sum);
    std::string text;
    for (const unsigned char byte : sum) fmt::format_to(std::back_inserter(text), "{:02x}", byte);
    return text;
}

} // namespace engine
