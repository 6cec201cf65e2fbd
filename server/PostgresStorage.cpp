#include "server/Storage.h"

#include "engine/base/OrderedMap.h"

#include <atomic>
#include <condition_variable>
#include <libpq-fe.h>
#include <mutex>
#include <unordered_map>

namespace server {

namespace {

constexpr int MostConnections = 16; // of each copy; PostgreSQL allows 100 in all unless told otherwise

/// libpq's own message would show a part of the password.
void Check(const std::string& address) {
    char* problem = nullptr;
    const std::unique_ptr<PQconninfoOption, decltype(&PQconninfoFree)> options(PQconninfoParse(address.c_str(), &problem), &PQconninfoFree);
    PQfreemem(problem);
    if (!options)
        throw engine::ArgumentError("the address of the database is none; expected postgresql://USER:PASSWORD@HOST/NAME, with %25 for a "
                                    "\"%\" and %40 for an \"@\" in the password");
}

/// With limits for a machine that no longer answers, which would otherwise be waited for many minutes. What the address itself says holds.
std::string WithLimits(const std::string& address) {
    Check(address);
    const std::size_t end = std::min(address.find('?'), address.size());
    const std::string own = end < address.size() ? "&" + address.substr(end + 1) : "";
    return fmt::format("{}?connect_timeout=5&tcp_user_timeout={}{}", address.substr(0, end), LongestWait.count(), own);
}

/// Nothing of the work has happened: the connection was lost, or another's work was in the way. It may be done again.
class Interrupted : public engine::StateError {
    using StateError::StateError;
};

struct CloseLine {
    void operator()(PGconn* line) const { PQfinish(line); }
};
struct ClearResult {
    void operator()(PGresult* result) const { PQclear(result); }
};
using Result = std::unique_ptr<PGresult, ClearResult>;

/// A connection with its prepared statements, which live as long as it.
class Session : public Connection {
public:
    explicit Session(const std::string& address) : Line_(PQconnectdb(address.c_str())) {
        if (PQstatus(Line_.get()) != CONNECTION_OK) throw engine::StateError("PostgreSQL: {}", PQerrorMessage(Line_.get()));
        Say("SET client_min_messages = warning"); // not that each table is there already
        Say(fmt::format("SET lock_timeout = {}", LongestWait.count()));
        Say("SET idle_in_transaction_session_timeout = 60000"); // the locks of a copy of the server whose machine has died
    }

    Rows Run(std::string_view statement, std::initializer_list<Value> values = {}) override {
        Row texts;
        for (const Value& value : values) {
            const auto* number = std::get_if<std::int64_t>(&value);
            texts.push_back(number ? std::to_string(*number) : std::string(std::get<std::string_view>(value)));
        }
        return ToRows(Execute(statement, texts));
    }
    void Run(std::string_view statement, const Row& values) override { Execute(statement, values); }
    void Each(std::string_view statement, const std::function<void(const Row&)>& take) override {
        Say(fmt::format("DECLARE each_row NO SCROLL CURSOR FOR {}", statement));
        for (;;) {
            const Rows rows = ToRows(Say("FETCH 20 FROM each_row"));
            if (rows.empty()) break;
            for (const Row& row : rows) take(row);
        }
        Say("CLOSE each_row");
    }

    Result Say(const std::string& command) { return Check(PQexec(Line_.get(), command.c_str())); }
    void Commit() {
        try {
            Say("COMMIT");
        } catch (const Interrupted& error) {
            if (!IsLost_) throw;
            throw engine::StateError("{}", error.what()); // committed or not: only the caller's caller may ask again
        }
    }
    /// Leaves no transaction behind. False: the connection is lost.
    bool Tidy() {
        if (!IsLost_ && PQtransactionStatus(Line_.get()) != PQTRANS_IDLE) Result(PQexec(Line_.get(), "ROLLBACK"));
        return !IsLost_ && PQtransactionStatus(Line_.get()) == PQTRANS_IDLE;
    }
    bool IsLost() const { return IsLost_; }

private:
    Result Execute(std::string_view statement, const Row& values) {
        auto found = Names_.find(statement);
        if (found == Names_.end()) {
            const std::string name = fmt::format("s{}", Names_.size()), text(statement);
            Check(PQprepare(Line_.get(), name.c_str(), text.c_str(), 0, nullptr));
            found = Names_.emplace(text, name).first;
        }
        std::vector<const char*> texts;
        for (const std::string& value : values) texts.push_back(value.c_str());
        return Check(PQexecPrepared(Line_.get(), found->second.c_str(), int(texts.size()), texts.data(), nullptr, nullptr, 0));
    }

    /// Without the details of an error, which quote the values, addresses of players among them.
    Result Check(PGresult* answer) {
        Result result(answer);
        const ExecStatusType status = PQresultStatus(answer);
        if (status == PGRES_COMMAND_OK || status == PGRES_TUPLES_OK) return result;
        const char *state = PQresultErrorField(answer, PG_DIAG_SQLSTATE), *message = PQresultErrorField(answer, PG_DIAG_MESSAGE_PRIMARY);
        constexpr std::string_view rollback = "40", shutdown = "57P"; // how reasons of one kind begin
        const std::string_view reason = state ? state : "";
        IsLost_ = reason.empty() || reason.starts_with(shutdown); // without a reason it isn't the server that speaks
        const std::string text = fmt::format("PostgreSQL: {} {}", reason, message ? message : "the connection is lost");
        if (IsLost_ || reason.starts_with(rollback)) throw Interrupted("{}", text);
        throw engine::StateError("{}", text);
    }

    static Rows ToRows(const Result& result) {
        Rows rows(std::size_t(PQntuples(result.get())), Row(std::size_t(PQnfields(result.get()))));
        for (int i = 0; i < int(rows.size()); ++i)
            for (int j = 0; j < int(rows[std::size_t(i)].size()); ++j)
                rows[std::size_t(i)][std::size_t(j)].assign(PQgetvalue(result.get(), i, j), std::size_t(PQgetlength(result.get(), i, j)));
        return rows;
    }

    std::unique_ptr<PGconn, CloseLine> Line_;
    bool IsLost_ = false;
    std::unordered_map<std::string, std::string, engine::TextHash, std::equal_to<>> Names_;
};

class PostgresStorage : public Storage {
public:
    PostgresStorage(const std::string& address, IfNew ifNew) : Address_(WithLimits(address)) {
        RunTransaction([=](Connection& connection) {
            connection.Run("SELECT pg_advisory_xact_lock(1)"); // copies that start at once would make the tables at once
            MakeTables(connection, ifNew);
        });
    }

    Rows Read(std::string_view statement, std::initializer_list<Value> values) override {
        Rows rows;
        Use([&](Session& session) { rows = session.Run(statement, values); });
        return rows;
    }

private:
    void RunTransaction(const std::function<void(Connection&)>& work) override { RunTransaction("BEGIN", work); }
    void ReadAll(const std::function<void(Connection&)>& work) override {
        RunTransaction("BEGIN ISOLATION LEVEL REPEATABLE READ READ ONLY", work);
    }
    void RunTransaction(const char* begin, const std::function<void(Connection&)>& work) {
        Use([&](Session& session) {
            session.Say(begin);
            work(session);
            session.Commit();
        });
    }

    /// Once more when it was interrupted. That a connection had been lost shows only when it is used.
    void Use(const std::function<void(Session&)>& work) {
        for (int triesLeft = 3;; --triesLeft) {
            auto session = TakeSession();
            try {
                work(*session);
                return GiveBack(std::move(session));
            } catch (const Interrupted&) {
                if (session->IsLost()) CloseFree(); // most likely all are
                GiveBack(std::move(session));
                if (!triesLeft) throw;
            } catch (...) {
                GiveBack(std::move(session));
                throw;
            }
        }
    }

    std::unique_ptr<Session> TakeSession() {
        {
            std::unique_lock lock(Mutex_);
            if (!Returned_.wait_for(lock, LongestWait, [this] { return InUse_ < MostConnections; }))
                throw engine::StateError("PostgreSQL: too many wait for the database");
            ++InUse_;
            if (!Free_.empty()) {
                auto session = std::move(Free_.back());
                Free_.pop_back();
                return session;
            }
        }
        try {
            return Connect();
        } catch (...) {
            GiveBack(nullptr);
            throw;
        }
    }
    /// While PostgreSQL is away, one request at a time looks for it. The others would wait in vain, and keep all threads from players.
    std::unique_ptr<Session> Connect() {
        if (IsAway_ && IsLooking_.exchange(true)) throw engine::StateError("PostgreSQL is away");
        try {
            auto session = std::make_unique<Session>(Address_);
            IsAway_ = IsLooking_ = false;
            return session;
        } catch (...) {
            IsAway_ = true;
            IsLooking_ = false;
            throw;
        }
    }
    void GiveBack(std::unique_ptr<Session> session) {
        if (session && !session->Tidy()) session.reset();
        const std::lock_guard lock(Mutex_);
        --InUse_;
        if (session) Free_.push_back(std::move(session));
        Returned_.notify_one();
    }
    void CloseFree() {
        const std::lock_guard lock(Mutex_);
        Free_.clear();
    }

    std::string Address_;
    std::mutex Mutex_;
    std::condition_variable Returned_;
    int InUse_ = 0;
    std::atomic<bool> IsAway_ = false, IsLooking_ = false;
    std::vector<std::unique_ptr<Session>> Free_;
};

} // namespace

std::unique_ptr<Storage> OpenPostgres(const std::string& address, Storage::IfNew ifNew) {
    return std::make_unique<PostgresStorage>(address, ifNew);
}

} // namespace server
