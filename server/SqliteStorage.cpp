#include "server/Storage.h"

#include "engine/base/OrderedMap.h"

#include <condition_variable>
#include <fcntl.h>
#include <filesystem>
#include <mutex>
#include <sqlite3.h>
#include <unistd.h>
#include <unordered_map>

namespace server {

namespace {

struct FinalizeStatement {
    void operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }
};
struct CloseDatabase {
    void operator()(sqlite3* database) const { sqlite3_close(database); }
};

class SqliteConnection : public Connection {
public:
    explicit SqliteConnection(const std::string& path) {
        // Otherwise all threads wait for one count of the memory in use, which halves the answers a second (measured).
        [[maybe_unused]] static const int once = sqlite3_config(SQLITE_CONFIG_MEMSTATUS, 0);
        sqlite3* database = nullptr;
        const int result =
            sqlite3_open_v2(path.c_str(), &database, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE | SQLITE_OPEN_NOMUTEX, nullptr);
        Database_.reset(database);
        if (result != SQLITE_OK) throw engine::FileError("\"{}\" can't be opened: {}", path, sqlite3_errstr(result));
        sqlite3_busy_timeout(database, int(LongestWait.count())); // the commands for whoever runs the server are a process of their own
        for (const char* setting : {"PRAGMA page_size = 16384", "PRAGMA journal_mode = WAL", "PRAGMA synchronous = NORMAL",
                                    "PRAGMA foreign_keys = ON", "PRAGMA mmap_size = 1073741824"})
            Run(setting);
    }

    using Connection::Run;
    Rows Run(std::string_view statement, std::initializer_list<Value> values = {}) override {
        const Use use(*this, Prepare(statement));
        int place = 0;
        for (const Value& value : values) {
            ++place;
            if (const auto* number = std::get_if<std::int64_t>(&value)) sqlite3_bind_int64(use.Statement, Place(use, place), *number);
            else Bind(use, place, std::get<std::string_view>(value));
        }
        Rows rows;
        while (Step(use)) rows.push_back(TakeRow(use));
        return rows;
    }
    void Run(std::string_view statement, const Row& values) override {
        const Use use(*this, Prepare(statement));
        for (std::size_t i = 0; i < values.size(); ++i) Bind(use, int(i) + 1, values[i]);
        while (Step(use)) {
        }
    }
    void Each(std::string_view statement, const std::function<void(const Row&)>& take) override {
        const Use use(*this, Prepare(statement));
        while (Step(use)) take(TakeRow(use));
    }

private:
    /// Leaves no lock and no value behind.
    struct Use {
        Use(SqliteConnection&, sqlite3_stmt* statement) : Statement(statement) {}
        ~Use() {
            sqlite3_reset(Statement);
            sqlite3_clear_bindings(Statement);
        }
        Use(const Use&) = delete;
        sqlite3_stmt* Statement;
    };

    sqlite3_stmt* Prepare(std::string_view text) {
        if (const auto found = Statements_.find(text); found != Statements_.end()) return found->second.get();
        std::string_view understood = text;
        if (constexpr std::string_view lock = " FOR UPDATE"; text.ends_with(lock))
            understood.remove_suffix(lock.size()); // who writes is alone here
        sqlite3_stmt* statement = nullptr;
        if (sqlite3_prepare_v3(Database_.get(), understood.data(), int(understood.size()), SQLITE_PREPARE_PERSISTENT, &statement,
                               nullptr) != SQLITE_OK)
            throw engine::StateError("SQLite: {}: {}", sqlite3_errmsg(Database_.get()), text);
        return Statements_.emplace(text, statement).first->second.get();
    }
    static int Place(const Use& use, int number) {
        const char name[] = {'$', char('0' + number), '\0'};
        return sqlite3_bind_parameter_index(use.Statement, name);
    }
    static void Bind(const Use& use, int number, std::string_view text) {
        sqlite3_bind_text64(use.Statement, Place(use, number), text.data() ? text.data() : "", text.size(), SQLITE_STATIC, SQLITE_UTF8);
    }
    bool Step(const Use& use) {
        const int result = sqlite3_step(use.Statement);
        if (result != SQLITE_ROW && result != SQLITE_DONE)
            throw engine::StateError("SQLite: {}", sqlite3_errstr(sqlite3_extended_errcode(Database_.get())));
        return result == SQLITE_ROW;
    }
    static Row TakeRow(const Use& use) {
        Row row(std::size_t(sqlite3_column_count(use.Statement)));
        for (int i = 0; i < int(row.size()); ++i)
            if (const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(use.Statement, i)))
                row[std::size_t(i)].assign(text, std::size_t(sqlite3_column_bytes(use.Statement, i)));
        return row;
    }

    std::unique_ptr<sqlite3, CloseDatabase> Database_;
    std::unordered_map<std::string, std::unique_ptr<sqlite3_stmt, FinalizeStatement>, engine::TextHash, std::equal_to<>> Statements_;
};

/// A commit takes a millisecond or more to reach the disk, and SQLite lets one write at a time. So writers commit into the log's memory one
/// after the other, and one flush then serves all who wait.
class LogFlusher {
public:
    explicit LogFlusher(const std::string& path) : File_(open(path.c_str(), O_RDONLY | O_CLOEXEC)), Path_(path) {
        if (File_ < 0) throw engine::FileError("\"{}\" can't be opened", path);
    }
    ~LogFlusher() { close(File_); }

    void Flush() {
        std::unique_lock lock(Mutex_);
        const long mine = ++Asked_;
        while (Done_ < mine) {
            if (IsFlushing_) {
                Finished_.wait(lock);
                continue;
            }
            IsFlushing_ = true;
            const long all = Asked_;
            lock.unlock();
            const bool isOnDisk = fdatasync(File_) == 0;
            lock.lock();
            IsFlushing_ = false;
            Finished_.notify_all();
            if (!isOnDisk) throw engine::FileError("\"{}\" can't be written", Path_);
            Done_ = all;
        }
    }

private:
    int File_;
    std::string Path_;
    std::mutex Mutex_;
    std::condition_variable Finished_;
    long Asked_ = 0, Done_ = 0;
    bool IsFlushing_ = false;
};

class SqliteStorage : public Storage {
public:
    SqliteStorage(const std::string& path, IfNew ifNew)
        : Path_(path), Writer_((FindFile(path, ifNew), path)), Flusher_((Prepare(Writer_, ifNew), path + "-wal")) {}

    Rows Read(std::string_view statement, std::initializer_list<Value> values) override {
        auto reader = TakeReader();
        Rows rows = reader->Run(statement, values);
        const std::lock_guard lock(ReadersMutex_);
        Readers_.push_back(std::move(reader)); // after an error it is closed instead
        return rows;
    }

private:
    static void FindFile(const std::string& path, IfNew ifNew) {
        if (ifNew == IfNew::Refuse && !std::filesystem::exists(path))
            throw engine::FileError("\"{}\" isn't there; DATABASE must name the file that the server has", path);
        if (const auto folder = std::filesystem::path(path).parent_path(); !folder.empty()) std::filesystem::create_directories(folder);
    }

    /// Waits for those who write only where there is something to make.
    static void Prepare(SqliteConnection& writer, IfNew ifNew) {
        writer.Run("BEGIN");
        MakeTables(writer, ifNew);
        writer.Run("COMMIT");
    }

    void RunTransaction(const std::function<void(Connection&)>& work) override {
        {
            // Behind a writer who waits for another program all others would wait in vain, one after the other.
            const std::unique_lock lock(WriterMutex_, LongestWait);
            if (!lock) throw engine::StateError("SQLite: too many wait for the database");
            Writer_.Run("BEGIN IMMEDIATE");
            try {
                work(Writer_);
                Writer_.Run("COMMIT");
            } catch (...) {
                Undo();
                throw;
            }
        }
        Flusher_.Flush();
    }
    void Undo() {
        try {
            Writer_.Run("ROLLBACK");
        } catch (const engine::StateError&) { // after some errors, a full disk among them, SQLite has done so itself
        }
    }
    void ReadAll(const std::function<void(Connection&)>& work) override {
        const auto reader = TakeReader();
        reader->Run("BEGIN");
        work(*reader);
        reader->Run("COMMIT");
    }

    std::unique_ptr<SqliteConnection> TakeReader() {
        {
            const std::lock_guard lock(ReadersMutex_);
            if (!Readers_.empty()) {
                auto reader = std::move(Readers_.back());
                Readers_.pop_back();
                return reader;
            }
        }
        return std::make_unique<SqliteConnection>(Path_);
    }

    std::string Path_;
    std::timed_mutex WriterMutex_;
    std::mutex ReadersMutex_;
    SqliteConnection Writer_;
    LogFlusher Flusher_;
    std::vector<std::unique_ptr<SqliteConnection>> Readers_; // as many as have ever read at once
};

} // namespace

std::unique_ptr<Storage> OpenSqlite(const std::string& path, Storage::IfNew ifNew) { return std::make_unique<SqliteStorage>(path, ifNew); }

} // namespace server
