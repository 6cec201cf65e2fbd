#pragma once

#include "engine/task/Progress.h"

#include <stop_token>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

struct HttpRequest {
    std::string Address;                   // http or https
    std::vector<std::string> Headers = {}; // "Name: value"
    double LimitSeconds = 0;               // for all of it; 0: as long as bytes arrive
    std::size_t MostBytes = 0;             // a longer answer is an error; 0: any length
};

/// Fetches what stands at an address. An unreachable server and an error status raise a `NetworkError` that names the address.
class Http {
public:
    /// Blocks its caller until the whole body is there.
    static std::string Get(const HttpRequest& request, Progress* progress = nullptr, std::stop_token stop = {});

    /// The same on a worker thread. `report` hears the fraction in every frame: 0 while the length is unknown, 1 once at the end.
    static Task<std::string> GetAsync(HttpRequest request, std::function<void(float)> report = {}, std::stop_token stop = {});

    /// A path as it stands in an address: each segment may hold blanks, "#" and signs of any language.
    static std::string EncodePath(std::string_view path);
};

} // namespace engine
