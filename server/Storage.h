#pragma once

#include "engine/base/Error.h"

#include <chrono>
#include <concepts>
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace server {

/// What stands for $1, $2 … in a statement.
using Value = std::variant<std::int64_t, std::string_view>;
/// Answers are texts, whatever the database keeps.
using Row = std::vector<std::string>;
using Rows = std::vector<Row>;
std::int64_t ToNumber(const std::string& field);

class Connection {
public:
    virtual ~Connection() = default;
    /// A statement is prepared once; what players send only ever comes in as a value.
    virtual Rows Run(std::string_view statement, std::initializer_list<Value> values = {}) = 0;
    virtual void Run(std::string_view statement, const Row& values) = 0;
    /// For more rows than fit into memory.
    virtual void Each(std::string_view statement, const std::function<void(const Row&)>& take) = 0;
};

/// For others who hold what a request needs, and once more for the request's own turn: the game gives up after 20 seconds.
constexpr std::chrono::milliseconds LongestWait(8000);

/// All that the server knows: a file of SQLite, or a PostgreSQL that several copies of the server share. The statements are the same for
/// both. Any thread may call.
class Storage {
public:
    /// What happens where no server has kept anything yet.
    enum class IfNew { Make, Refuse };
    /// `postgresql://…`, or the path of a file.
    static std::unique_ptr<Storage> Open(const std::string& address, IfNew ifNew = IfNew::Make);
    virtual ~Storage() = default;

    virtual Rows Read(std::string_view statement, std::initializer_list<Value> values = {}) = 0;

    /// All of the work, or, after an error, nothing of it. It lies on the disk when this returns. Rows read with FOR UPDATE stay as they
    /// are meanwhile. The work may be called again when others were in its way.
    template <std::invocable<Connection&> Work>
    auto Change(Work work) {
        using Result = std::invoke_result_t<Work, Connection&>;
        if constexpr (std::is_void_v<Result>) {
            RunTransaction(work);
        } else {
            Result result;
            RunTransaction([&](Connection& connection) { result = work(connection); });
            return result;
        }
    }
    void Change(std::string_view statement, std::initializer_list<Value> values) {
        RunTransaction([&](Connection& connection) { connection.Run(statement, values); });
    }

    /// Everything as it is at this moment goes into an empty storage of either kind, while both are in use.
    void CopyTo(Storage& other);

protected:
    /// Where they are missing, or of an earlier version. Refuses what a later one has made. Needs a transaction.
    static void MakeTables(Connection& connection, IfNew ifNew);
    virtual void RunTransaction(const std::function<void(Connection&)>& work) = 0;
    /// Sees one moment, however long it reads.
    virtual void ReadAll(const std::function<void(Connection&)>& work) = 0;
};

std::unique_ptr<Storage> OpenSqlite(const std::string& path, Storage::IfNew ifNew);
std::unique_ptr<Storage> OpenPostgres(const std::string& address, Storage::IfNew ifNew);

} // namespace server
