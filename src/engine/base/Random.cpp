/*
 * Two generators that share no state: the game's dice, which a seed makes repeatable, and a
 * separate one for identifiers. Secret bytes come from OpenSSL, and its failure is raised as an
 * error.
 */
#include "engine/base/Random.h"

#include "engine/base/Error.h"

#include <openssl/rand.h>
#include <random>

namespace engine {

namespace {
std::minstd_rand& Dice() {
    static std::minstd_rand dice{std::random_device()()};
    return dice;
}
} // namespace

void Random::Seed(unsigned seed) { Dice().seed(seed); }

// The distribution includes both its ends, hence `high - 1`: Range(0, 6) gives 0 to 5.
int Random::Range(int low, int high) { return high <= low ? low : std::uniform_int_distribution(low, high - 1)(Dice()); }

float Random::Value() { return float(std::uniform_real_distribution<double>(0, 1)(Dice())); }

std::string NewUuid() {
    static std::mt19937_64 source{std::random_device()()}; // not the game's dice, whose order tests rely on
    return fmt::format("{:016x}{:016x}", source(), source());
}

void FillWithSecureBytes(std::span<unsigned char> bytes) {
    if (RAND_bytes(bytes.data(), int(bytes.size())) != 1) throw Error("the platform's secure random source gives nothing");
}

} // namespace engine
