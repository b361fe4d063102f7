#include "device/Store.h"
#include "base/Log.h"
#include "base/Text.h"
#include "device/Files.h"
#include <sqlite3.h>
#include <unistd.h>
#include <algorithm>
#include <memory>
#include <set>
#include <unordered_map>
#include <utility>

namespace store {
namespace {
// Values are texts in memory. Each change is a transaction of its own, in SQLite's write-ahead log: the
// system has it at once (some 40 microseconds), so a crash of the process can't undo it.
class Table {
public:
    explicit Table(const std::string& file) : file(file) {
        files::makeFolder(file.substr(0, file.rfind('/')));
        open();
    }
    ~Table() { close(); }

    const std::string* find(const std::string& key) const {
        auto found = values.find(key);
        return found == values.end() ? nullptr : &found->second;
    }
    void write(const std::string& key, const std::string& value) {
        auto [place, isNew] = values.try_emplace(key, value);
        if (!isNew && place->second == value) return;
        place->second = value;
        save(key);
    }
    void remove(const std::string& key) {
        if (values.erase(key)) save(key);
    }
    void flush() {
        if (!late.empty()) save(std::string(*late.begin()));
        run("PRAGMA wal_checkpoint(TRUNCATE)");       // what was removed leaves the log, too
    }

private:
    const std::string file;
    sqlite3* base = nullptr;                          // none while the file can't be used
    std::unordered_map<std::string, std::string> values;
    std::set<std::string> late;                       // keys whose change the file doesn't have yet
    bool isBroken = false;

    // Full, read-only and busy disks have errors of their own. The general one says that SQLite doesn't find in the file what it needs.
    bool isDone(int result) {
        isBroken = isBroken || result == SQLITE_CORRUPT || result == SQLITE_NOTADB || result == SQLITE_ERROR;
        return result == SQLITE_OK;
    }
    bool run(const char* command) { return isDone(sqlite3_exec(base, command, nullptr, nullptr, nullptr)); }

    bool connect(const std::string& path, const char* locking = "NORMAL") {
        close();
        return isDone(sqlite3_open(path.c_str(), &base)) && isDone(sqlite3_busy_timeout(base, late.empty() ? 2000 : 0))
            && run(fmt::format("PRAGMA locking_mode = {}; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL", locking).c_str());
    }
    bool addTable() { return run("CREATE TABLE IF NOT EXISTS store (key TEXT PRIMARY KEY, value TEXT) WITHOUT ROWID"); }
    void close() { sqlite3_close(std::exchange(base, nullptr)); }

    void open() {
        bool isNew = !files::exists(file);            // any other that has no table has lost it
        isBroken = false;
        auto isReadBy = [&](const char* locking) { return connect(file, locking) && (!isNew || addTable()) && read("ASC"); };
        // A full disk may have no room for the log's index. Whoever has the file alone keeps that in memory.
        bool isRead = isReadBy("NORMAL") || (!isBroken && sqlite3_errcode(base) != SQLITE_BUSY && isReadBy("EXCLUSIVE"));
        if (isRead && sqlite3_db_readonly(base, "main") == 1 && access(file.c_str(), W_OK) == 0) isBroken = true;   // a wrong bit says so
        if (isRead && !isBroken) return;
        if (!isBroken) log("The store {} can't be used: {}", file, sqlite3_errmsg(base));
        bool isToMend = isBroken;
        readBytes();
        if (isToMend) mend();
    }

    // Where a part of the file is lost, SQLite hands out rows of nothing and zeros.
    bool read(const char* order) {
        auto keep = [](void* table, int, char** row, char**) {
            auto& self = *static_cast<Table*>(table);
            if (!row[2] || row[2][0] != '0') self.isBroken = true;
            else if (!self.late.contains(row[0])) self.values[row[0]] = row[1];
            return 0;
        };
        auto command = fmt::format("SELECT key, value, instr(key || value, char(0)) FROM store ORDER BY key {}", order);
        return isDone(sqlite3_exec(base, command.c_str(), keep, this, nullptr));
    }

    // On a full or a read-only disk, and in a broken file, what was stored can still be read. The first page is the same in all stores, so
    // that a new one's can stand in for it; and what lies behind a broken row is reached from the other end.
    void readBytes() {
        close();
        auto bytes = files::read(file).value_or(std::vector<uint8_t>());
        auto first = newFile().substr(0, 4096);
        std::fill_n(first.begin() + 28, 4, 0);        // how many pages there are, SQLite sees for itself
        if (bytes.size() < first.size()) return;
        std::ranges::copy(first, bytes.begin());
        auto size = sqlite3_int64(bytes.size());
        auto newer = std::exchange(values, {});       // than these bytes, which lack what only the log has
        if (connect(":memory:") && isDone(sqlite3_deserialize(base, "main", bytes.data(), size, size, SQLITE_DESERIALIZE_READONLY)))
            read("ASC") || read("DESC");
        newer.merge(values);
        values.swap(newer);
        close();
    }

    // The bytes of a new file with all values
    std::string newFile() {
        connect(":memory:") && addTable();
        for (auto& [key, value] : values) change(key);
        sqlite3_int64 size = 0;
        auto bytes = sqlite3_serialize(base, "main", &size, 0);
        std::string all(reinterpret_cast<char*>(bytes), size_t(size));
        sqlite3_free(bytes);
        close();
        return all;
    }

    // What could be read goes into a new file, which takes the broken one's place in one go, and only where there is room for both.
    void mend() {
        log("The store {} is broken: a new one begins with the {} values that are left", file, values.size());
        close();
        auto whole = file + ".whole";
        if (!files::copy(file, file + ".broken") || !files::write(whole, newFile())) return;
        for (auto tail : {"-wal", "-shm"}) files::remove(file + tail);
        if (files::move(whole, file) && connect(file)) late.clear();
        else close();
    }

    // What a full, a read-only or a busy disk refuses now is stored as soon as it takes something again.
    void save(const std::string& key) {
        late.insert(key);
        if (!base || sqlite3_db_readonly(base, "main") == 1) open();
        if (!base) return;
        isBroken = false;
        if (change(key)) std::erase_if(late, [&](auto& other) { return other == key || change(other); });
        if (isBroken) mend();                         // some damage shows only now
    }

    bool change(const std::string& key) {
        auto value = find(key);
        auto command = value ? "INSERT OR REPLACE INTO store VALUES (?1, ?2)" : "DELETE FROM store WHERE key = ?1";
        sqlite3_stmt* statement = nullptr;
        bool isStored = isDone(sqlite3_prepare_v2(base, command, -1, &statement, nullptr));
        sqlite3_bind_text(statement, 1, key.data(), int(key.size()), SQLITE_STATIC);
        if (value) sqlite3_bind_text(statement, 2, value->data(), int(value->size()), SQLITE_STATIC);
        sqlite3_step(statement);
        isStored = isStored && isDone(sqlite3_finalize(statement));   // which tells how the step ended
        if (!isStored) log("{} was not stored: {}", key, sqlite3_errmsg(base));
        return isStored;
    }
};

std::unique_ptr<Table> opened;

Table& table() {
    if (!opened) open(files::writable() + "store.db");
    return *opened;
}

std::string_view textOf(const std::string& key) {
    auto text = table().find(key);
    return text ? std::string_view(*text) : "";
}
}

void open(const std::string& file) {
    opened.reset();
    opened = std::make_unique<Table>(file);
}

int get(const std::string& key, int otherwise) { return integer(textOf(key), otherwise); }
float get(const std::string& key, float otherwise) { return float(number(textOf(key), otherwise)); }
bool get(const std::string& key, bool otherwise) { return number(textOf(key), otherwise) != 0; }
std::string get(const std::string& key, const char* otherwise) { return get(key, std::string(otherwise)); }
std::string get(const std::string& key, const std::string& otherwise) {
    auto text = table().find(key);
    return text ? *text : otherwise;
}

void set(const std::string& key, int value) { table().write(key, std::to_string(value)); }
void set(const std::string& key, float value) { table().write(key, fmt::format("{}", value)); }
void set(const std::string& key, bool value) { table().write(key, value ? "1" : "0"); }
void set(const std::string& key, const char* value) { table().write(key, value); }
void set(const std::string& key, const std::string& value) { table().write(key, value); }
void remove(const std::string& key) { table().remove(key); }
bool has(const std::string& key) { return table().find(key) != nullptr; }
void flush() { table().flush(); }
}
