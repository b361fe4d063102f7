#include "device/Store.h"
#include "base/Log.h"
#include "base/Text.h"
#include "device/Files.h"
#include <sqlite3.h>
#include <memory>
#include <unordered_map>

namespace store {
namespace {
// Values are texts in memory. Each change is a transaction of its own, in SQLite's write-ahead log: the
// system has it at once (some 40 microseconds), so a crash of the process can't undo it.
class Table {
public:
    explicit Table(const std::string& file) {
        files::makeFolder(file.substr(0, file.rfind('/')));
        if (!load(file) && !isBroken && !loadWithoutJournal(file)) log("The store {} can't be used: {}", file, sqlite3_errmsg(base));
        if (isBroken) mend(file);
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
        insert(key, value);
    }
    void remove(const std::string& key) {
        if (values.erase(key)) change("DELETE FROM store WHERE key = ?1", key);
    }
    void flush() { run("PRAGMA wal_checkpoint(FULL)"); }

private:
    sqlite3* base = nullptr;
    std::unordered_map<std::string, std::string> values;
    bool isBroken = false;

    bool isDone(int result) {
        isBroken = isBroken || result == SQLITE_CORRUPT || result == SQLITE_NOTADB;
        return result == SQLITE_OK;
    }
    bool run(const char* command) { return isDone(sqlite3_exec(base, command, nullptr, nullptr, nullptr)); }

    bool load(const std::string& file) {
        return isDone(sqlite3_open(file.c_str(), &base)) && isDone(sqlite3_busy_timeout(base, 2000))
            && run("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
                   "CREATE TABLE IF NOT EXISTS store (key TEXT PRIMARY KEY, value TEXT) WITHOUT ROWID")
            && read();
    }

    // On a full or read-only disk, what was stored can still be read.
    bool loadWithoutJournal(const std::string& file) {
        close();
        std::string address = "file:";
        for (char c : file) address += std::string_view("%?#").find(c) == std::string_view::npos ? std::string(1, c) : fmt::format("%{:02x}", c);
        return isDone(sqlite3_open_v2((address + "?immutable=1").c_str(), &base, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr)) && read();
    }

    // Where a part of the file is lost, SQLite hands out rows of nothing and zeros.
    bool read() {
        auto keep = [](void* table, int, char** row, char**) {
            auto& self = *static_cast<Table*>(table);
            if (row[2] && row[2][0] == '0') self.values[row[0]] = row[1];
            else self.isBroken = true;
            return 0;
        };
        return isDone(sqlite3_exec(base, "SELECT key, value, instr(key || value, char(0)) FROM store", keep, this, nullptr));
    }

    // What could be read goes into a new file, which takes the broken one's place in one go, and only where there is room for both.
    void mend(const std::string& file) {
        log("The store {} is broken: a new one begins with the {} values that are left", file, values.size());
        close();
        load(":memory:");
        for (auto& [key, value] : values) insert(key, value);
        sqlite3_int64 size = 0;
        auto bytes = sqlite3_serialize(base, "main", &size, 0);
        if (files::copy(file, file + ".broken")) {
            for (auto tail : {"-wal", "-shm"}) files::remove(file + tail);
            if (files::write(file, bytes, size_t(size))) {
                close();
                load(file);
            }
        }
        sqlite3_free(bytes);
    }

    void insert(const std::string& key, const std::string& value) { change("INSERT OR REPLACE INTO store VALUES (?1, ?2)", key, &value); }
    void change(const char* command, const std::string& key, const std::string* value = nullptr) {
        sqlite3_stmt* statement = nullptr;
        sqlite3_prepare_v2(base, command, -1, &statement, nullptr);
        sqlite3_bind_text(statement, 1, key.data(), int(key.size()), SQLITE_STATIC);
        if (value) sqlite3_bind_text(statement, 2, value->data(), int(value->size()), SQLITE_STATIC);
        if (sqlite3_step(statement) != SQLITE_DONE) log("{} was not stored: {}", key, sqlite3_errmsg(base));
        sqlite3_finalize(statement);
    }

    void close() {
        sqlite3_close(base);
        base = nullptr;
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
