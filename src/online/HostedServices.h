#pragma once

#include "engine/base/Json.h"
#include "engine/data/Names.h"
#include "engine/task/Task.h"

#include <string>

namespace QuorBrindlex {

NAMED_ENUM(DependencyStatus, Available, NoServer)

/// The servers understood a request and refused it, for a reason that has a name: "WrongPassword".
class ServiceRefusal : public engine::Error {
public:
    ServiceRefusal(long status, std::string reason)
        : Error("the request was refused: {} ({})", reason, status), Reason(std::move(reason)), Status(status) {}
    const char* Kind() const override { return "online services"; }

    std::string Reason;
    long Status;
};

/// The way to the servers behind accounts, cloud saves, votes and events, one address that the build names. docs/online.md says what they
/// answer. Without an address nothing is ever sent.
class HostedServices {
public:
    static DependencyStatus CheckDependencies();

    struct Request {
        std::string Method, Path; // below the address
        std::string Json = {};
        std::string AccessToken = {}; // of the account on whose behalf it is sent
        std::string Condition = {};   // a header that says what an upload may replace
    };
    /// Gives the JSON of the answer. Raises a `ServiceRefusal`, or a `NetworkError` for whatever else went wrong.
    static engine::Task<std::string> SendAsync(Request request);

    /// Long enough for a whole save over a slow line, and short enough for a player who looks at a menu that waits.
    static constexpr double LimitSeconds = 20;
    /// To other servers than the build's: for tests.
    static void Connect(std::string address, std::string key, double limitSeconds = LimitSeconds);
};

} // namespace QuorBrindlex
