#pragma once

#include "server/Settings.h"
#include "server/Storage.h"

#include <span>
#include <string>
#include <vector>

namespace server {

/// What whoever runs the server can say and ask, while it runs or not: `close 2027-01-31 18`.
class Operator {
public:
    Operator(Storage& storage, const Settings& settings) : Storage_(storage), Settings_(settings) {}

    /// Gives what is to be printed. Raises an `ArgumentError` that shows how it is said.
    std::string Run(const std::string& command, const std::vector<std::string>& arguments);
    /// The same error for what can't be said, whether there is a database or not.
    static void Check(const std::string& command, const std::vector<std::string>& arguments) { Find(command, arguments); }
    /// All that can be said.
    static std::string Manual();

private:
    using Arguments = std::vector<std::string>;
    struct Command;
    static const Command& Find(const std::string& name, const Arguments& arguments);
    static std::span<const Command> Commands();

    std::string Help(const Arguments&) { return Manual(); }
    std::string Status(const Arguments& arguments);
    std::string Close(const Arguments& arguments);
    std::string Open(const Arguments& arguments);
    std::string Version(const Arguments& arguments);
    std::string Question(const Arguments& arguments);
    std::string Events(const Arguments& arguments);
    std::string Saves(const Arguments& arguments);
    std::string Restore(const Arguments& arguments);
    std::string Copy(const Arguments& arguments);

    void SetNotice(const std::string& name, const std::string& content);
    std::string AccountOf(const std::string& email);

    Storage& Storage_;
    const Settings& Settings_;
};

} // namespace server
