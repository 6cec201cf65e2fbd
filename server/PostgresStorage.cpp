#include "server/Storage.h"

#include "engine/base/OrderedMap.h"

#include <atomic>
#include <condition_variable>
#include <libpq-fe.h>
#include <mutex>
#include <pqxx/pqxx>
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

/// With its prepared statements, which live as long as it.
struct Session {
    explicit Session(const std::string& address) : Line(address) {
        Line.set_verbosity(pqxx::connection_base::terse); // errors in full quote the values, addresses of players among them
        Line.set_variable("lock_timeout", std::to_string(LongestWait.count()));
        Line.set_variable("idle_in_transaction_session_timeout", "60000"); // the locks of a copy of the server whose machine has died
    }

    const std::string& Prepare(std::string_view statement) {
        auto found = Names.find(statement);
        if (found == Names.end()) {
            found = Names.emplace(statement, fmt::format("s{}", Names.size())).first;
            Line.prepare(found->second, found->first);
        }
        return found->second;
    }

    pqxx::connection Line;
    std::unordered_map<std::string, std::string, engine::TextHash, std::equal_to<>> Names;
};

class PostgresConnection : public Connection {
public:
    PostgresConnection(Session& session, pqxx::transaction_base& transaction) : Session_(session), Transaction_(transaction) {}

    Rows Run(std::string_view statement, std::initializer_list<Value> values = {}) override {
        std::vector<std::string> texts;
        for (const Value& value : values) {
            const auto* number = std::get_if<std::int64_t>(&value);
            texts.push_back(number ? std::to_string(*number) : std::string(std::get<std::string_view>(value)));
        }
        return ToRows(Execute(statement, texts));
    }
    void Run(std::string_view statement, const Row& values) override { Execute(statement, values); }
    void Each(std::string_view statement, const std::function<void(const Row&)>& take) override {
        Transaction_.exec(fmt::format("DECLARE each_row NO SCROLL CURSOR FOR {}", statement));
        for (;;) {
            const Rows rows = ToRows(Transaction_.exec("FETCH 20 FROM each_row"));
            if (rows.empty()) break;
            for (const Row& row : rows) take(row);
        }
        Transaction_.exec("CLOSE each_row");
    }

private:
    pqxx::result Execute(std::string_view statement, const std::vector<std::string>& values) {
        return Transaction_.exec_prepared(Session_.Prepare(statement), pqxx::prepare::make_dynamic_params(values));
    }
    static Rows ToRows(const pqxx::result& result) {
        Rows rows;
        rows.reserve(result.size());
        for (const auto& from : result) {
            Row& row = rows.emplace_back();
            for (const auto& field : from) row.emplace_back(field.c_str(), field.size());
        }
        return rows;
    }

    Session& Session_;
    pqxx::transaction_base& Transaction_;
};

class PostgresStorage : public Storage {
public:
    explicit PostgresStorage(const std::string& address) : Address_(WithLimits(address)) {
        RunTransaction([](Connection& connection) {
            connection.Run("SELECT pg_advisory_xact_lock(1)"); // copies that start at once would make the tables at once
            MakeTables(connection);
        });
    }

    Rows Read(std::string_view statement, std::initializer_list<Value> values) override {
        Rows rows;
        Use([&](Session& session) {
            pqxx::nontransaction transaction(session.Line);
            rows = PostgresConnection(session, transaction).Run(statement, values);
        });
        return rows;
    }

private:
    void RunTransaction(const std::function<void(Connection&)>& work) override {
        Use([&](Session& session) {
            pqxx::work transaction(session.Line);
            PostgresConnection connection(session, transaction);
            work(connection);
            transaction.commit();
        });
    }
    void ReadAll(const std::function<void(Connection&)>& work) override {
        Use([&](Session& session) {
            pqxx::transaction<pqxx::repeatable_read, pqxx::read_only> transaction(session.Line);
            PostgresConnection connection(session, transaction);
            work(connection);
        });
    }

    /// Once more on a new connection when the old one had been lost, which shows only now, or when another's work was in the way.
    void Use(const std::function<void(Session&)>& work) {
        for (int triesLeft = 3;; --triesLeft) {
            auto session = TakeSession();
            try {
                work(*session);
                return GiveBack(std::move(session));
            } catch (const pqxx::in_doubt_error&) { // committed or not: only the caller's caller may ask again
                GiveBack(nullptr);
                throw;
            } catch (const pqxx::broken_connection&) {
                GiveBack(nullptr);
                CloseFree(); // most likely all are lost
                if (!triesLeft) throw;
            } catch (const pqxx::transaction_rollback&) {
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

std::unique_ptr<Storage> OpenPostgres(const std::string& address) { return std::make_unique<PostgresStorage>(address); }

} // namespace server
