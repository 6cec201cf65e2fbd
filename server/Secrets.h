#pragma once

#include <atomic>
#include <semaphore>
#include <string>
#include <string_view>

namespace server {

/// A text that nobody can guess, of letters, digits, "-" and "_".
std::string NewSecret(std::size_t bytes = 32);
/// What is kept of a secret: it tells whether one is the same, and nothing else.
std::string DigestOf(std::string_view secret);
bool IsSame(std::string_view secret, std::string_view other);

/// Slow, salted hashes of passwords (Argon2id). Each takes 64 MB for a moment, so only so many are made at once; a caller who would wait
/// too long, or behind too many, is refused.
class Passwords {
public:
    enum class Cost { Full, AlmostNone /* for tests */ };
    explicit Passwords(Cost cost);

    std::string Hash(const std::string& password);
    bool IsRight(const std::string& password, const std::string& hash);
    /// Takes as long as the look at a real one.
    void PretendToCheck(const std::string& password);

private:
    class Turn;
    Cost Cost_;
    std::counting_semaphore<> Free_;
    std::atomic<int> Waiting_ = 0;
    std::string Nobodys_;
};

} // namespace server
