#pragma once

#include "server/Accounts.h"

namespace server {

/// What a browser shows when a player follows the link of a mail.
class Pages {
public:
    explicit Pages(Accounts& accounts) : Accounts_(accounts) {}

    static bool Has(const std::string& path);
    Answer Handle(const Request& request);

private:
    Accounts& Accounts_;
};

} // namespace server
