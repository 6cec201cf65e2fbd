#pragma once

#include "server/Settings.h"
#include "server/Storage.h"

#include <initializer_list>

namespace server {

/// Counts what must not be tried without end, for all copies of the server together.
class Tries {
public:
    Tries(Storage& storage, const Settings& settings) : Storage_(storage), Settings_(settings) {}

    struct Limit {
        std::string_view What;
        std::string Who; // an e-mail or network address, of which only the digest is kept
        int Most;
        Time Within;
    };
    /// One more of each. Refuses with "TooManyRequests" at the first that is one too many; those after it aren't counted, so that whoever
    /// is stopped by one limit can't use up the next, which others share.
    void Count(std::initializer_list<Limit> limits);
    void Forget(const Limit& limit);

private:
    static std::string NameOf(const Limit& limit) { return DigestOf(std::string(limit.What) + " " + limit.Who); }

    Storage& Storage_;
    const Settings& Settings_;
};

} // namespace server
