#pragma once

#include "engine/task/Progress.h"

#include <optional>
#include <stop_token>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

struct HttpRequest {
    std::string Address;                       // http or https
    std::vector<std::string> Headers = {};     // "Name: value"
    double LimitSeconds = 0;                   // for all of it; 0: as long as bytes arrive
    std::optional<std::size_t> MostBytes = {}; // a longer answer is an error; none: any length
    std::string Method = "GET";
    std::string Body = {};
};

struct HttpAnswer {
    long Status = 0;
    std::string Body;
};

/// Talks to web servers. What keeps an answer from arriving whole raises a `NetworkError` that names the address, never headers or body.
class Http {
public:
    /// Blocks its caller until the whole answer is there. An error status is an answer like any other, and nothing is sent on to
    /// wherever a server points: a request may carry secrets.
    static HttpAnswer Send(const HttpRequest& request);
    /// The same on a thread of its own, so that a server that never answers holds nothing else up.
    static Task<HttpAnswer> SendAsync(HttpRequest request);

    // --- Fetching what stands at an address, or where it has moved to. An error status raises a `NetworkError` too ---
    /// Blocks its caller until the whole body is there.
    static std::string Get(const HttpRequest& request, Progress* progress = nullptr, std::stop_token stop = {});

    /// The same on a thread of its own. `report` hears the fraction in every frame: 0 while the length is unknown, 1 once at the end.
    static Task<std::string> GetAsync(HttpRequest request, std::function<void(float)> report = {}, std::stop_token stop = {});

    /// A path as it stands in an address: each segment may hold blanks, "#" and signs of any language.
    static std::string EncodePath(std::string_view path);
};

} // namespace engine
