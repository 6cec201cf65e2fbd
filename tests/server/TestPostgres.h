#pragma once

#include <filesystem>
#include <string>
#include <sys/types.h>
#include <vector>

/// A PostgreSQL for one test, in a folder of its own and without a port, so that it disturbs no other. It ends with the test, however that
/// ends.
class TestPostgres {
public:
    TestPostgres();
    ~TestPostgres();
    TestPostgres(const TestPostgres&) = delete;

    std::string Address() const;
    /// As if its machine had lost its power; and on again.
    void Crash();
    void Start();

private:
    pid_t Run(const std::string& program, std::vector<std::string> arguments) const;

    std::filesystem::path Folder_;
    pid_t Process_ = 0;
};
