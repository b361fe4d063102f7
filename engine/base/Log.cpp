/*
 * Collects lines from all threads in one string, which a thread of its own swaps out and writes.
 * logLine() queues a line first and then calls the listeners on the caller's thread. At exit,
 * end() lets the thread write what still waits and joins it; after that, add() writes directly.
 */
#include "base/Log.h"
#include <condition_variable>
#include <cstdio>
#include <cstdlib>
#include <mutex>
#include <string>
#include <thread>
#include <vector>
#include <utility>
#ifdef __ANDROID__
#include <android/log.h>
#endif

namespace {
auto& listeners = *new std::vector<LogListener*>;  // never deleted, like the writer
// Recursive, since a listener may itself log a line, which locks again on the same thread.
std::recursive_mutex hearing;  // lines come from all threads

void writeOut(const std::string& lines) {
#ifdef __ANDROID__
    // One log entry for each line. add() ends every line with a newline, so nothing is left over.
    for (size_t from = 0, to; (to = lines.find('\n', from)) != std::string::npos; from = to + 1)
        __android_log_write(ANDROID_LOG_INFO, "app", lines.substr(from, to - from).c_str());
#else
    fwrite(lines.data(), 1, lines.size(), stdout);
    fflush(stdout);
#endif
}

class Writer {
public:
    void add(std::string_view line) {
        std::unique_lock lock(mutex);
        waiting.append(line).push_back('\n');
        if (ended) writeOut(std::exchange(waiting, {}));
        lock.unlock();
        wake.notify_one();
    }
    void end() {  // lines that come later are written at once
        {
            std::lock_guard lock(mutex);
            // Set under the lock, or the thread could miss the wake between its test and its
            // sleep, and join() would wait forever.
            ended = true;
        }
        wake.notify_one();
        thread.join();
    }

private:
    void run() {
        std::unique_lock lock(mutex);
        while (!ended || !waiting.empty()) {
            wake.wait(lock, [this] { return ended || !waiting.empty(); });
            // Takes all lines at once and writes them unlocked, so that callers don't wait for the
            // output.
            auto lines = std::exchange(waiting, {});
            lock.unlock();
            writeOut(lines);
            lock.lock();
        }
    }
    std::mutex mutex;
    std::condition_variable wake;
    std::string waiting;
    bool ended = false;
    std::thread thread{[this] { run(); }};  // last, so that all it uses is there before it
};

Writer& writer() {
    static Writer* one = [] {
        std::atexit([] { writer().end(); });
        return new Writer;  // never deleted: destructors that run later may still log
    }();
    return *one;
}
}

void logLine(std::string_view line) {
    writer().add(line);
    std::lock_guard lock(hearing);
    for (auto listener : listeners) listener->heard(line);
}

LogListener::LogListener(std::function<void(std::string_view)> heard) : heard(std::move(heard)) {
    std::lock_guard lock(hearing);
    listeners.push_back(this);
}

LogListener::~LogListener() {
    // Waits until other threads have finished calling listeners, so none calls this one once it is
    // gone.
    std::lock_guard lock(hearing);
    std::erase(listeners, this);
}
