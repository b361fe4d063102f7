#include "device/Http.h"
#include "base/Log.h"
#include "device/Files.h"
#include "scene/Engine.h"
#include <SDL.h>
#include <curl/curl.h>
#include <algorithm>
#include <chrono>
#include <map>
#include <mutex>
#include <regex>
#include <thread>

namespace {
using Clock = std::chrono::steady_clock;

// In bytes, far more than the service ever sends.
constexpr size_t largestReply = 32 << 20, largestDownload = 256 << 20;
constexpr size_t signOfLife = 16 << 10;   // bytes that count as progress: a server that trickles would hold a job for ever
constexpr int longestWork = 10;           // times the patience: so long may a server say that it is still at work

// The app's own service runs there, and no proxy reaches it.
bool isOnThisMachine(const std::string& url) {
    static const std::regex here(R"(^https?://(localhost|127\.0\.0\.1|\[::1\])([:/?]|$))", std::regex::icase);
    return std::regex_search(url, here);
}

void arrived(int64_t id, const HttpReply&);
void moved(int64_t id, int64_t have, int64_t all);

// A request or download, as the worker's thread sees it: plain data, nothing of the engine.
struct Job {
    int64_t id = 0;
    http::Request request;
    std::unique_ptr<files::Writer> file;  // for a download
    bool isDiskToBlame = false;
    std::string body;
    CURL* handle = nullptr;
    curl_slist* headers = nullptr;
    char error[CURL_ERROR_SIZE] = "";
    Clock::time_point told, begun = Clock::now(), heard = begun;
    size_t taken = 0;
    // The system's own certificates, or those of the package where the system hides its own.
    std::string certificates = files::readText("certificates.pem");

    Job(int64_t id, http::Request wanted, const std::string& path) : id(id), request(std::move(wanted)) {
        if (!path.empty()) file = std::make_unique<files::Writer>(path);
    }
    ~Job() {
        curl_easy_cleanup(handle);
        curl_slist_free_all(headers);
    }

    int status() const {
        long status = 0;
        curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
        return int(status);
    }
    bool isFetching() const { return file && status() < 400; }   // an error's text isn't saved as the file
    bool isTooLarge() const { return taken > (file ? largestDownload : largestReply); }
    std::chrono::duration<float> patience() const { return std::chrono::duration<float>(request.seconds); }

    void begin() {
        handle = curl_easy_init();
        auto set = [this](CURLoption option, auto value) { curl_easy_setopt(handle, option, value); };
        set(CURLOPT_URL, request.url.c_str());
        set(CURLOPT_PRIVATE, this);
        set(CURLOPT_ERRORBUFFER, error);
        set(CURLOPT_NOSIGNAL, 1L);
        bool isHere = isOnThisMachine(request.url);
        set(CURLOPT_PROTOCOLS_STR, isHere ? "http,https" : "https");   // what leaves it travels encrypted
        if (isHere) set(CURLOPT_PROXY, "");
        set(CURLOPT_FOLLOWLOCATION, 1L);
        set(CURLOPT_REDIR_PROTOCOLS_STR, "https");
        set(CURLOPT_MAXREDIRS, 5L);
        for (auto& line : request.headers) headers = curl_slist_append(headers, line.c_str());
        set(CURLOPT_HTTPHEADER, headers);
        if (request.post || !request.body.empty()) {
            set(CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
            set(CURLOPT_POSTFIELDS, request.body.c_str());
        }
        if (!certificates.empty()) {
            curl_blob blob{certificates.data(), certificates.size(), CURL_BLOB_NOCOPY};
            set(CURLOPT_CAINFO_BLOB, &blob);
        }
        set(CURLOPT_WRITEDATA, this);
        set(CURLOPT_WRITEFUNCTION, +[](char* data, size_t one, size_t size, Job* job) {
            if ((job->taken + size) / signOfLife > job->taken / signOfLife) job->heard = Clock::now();
            job->taken += size;
            if (job->isTooLarge()) return size_t(0);
            if (job->isFetching()) return job->save(data, size) ? size : 0;
            job->body.append(data, one * size);
            return size;
        });
        // An answer may take long, but not fall silent. A server that is still at work says "102 Processing".
        set(CURLOPT_HEADERDATA, this);
        set(CURLOPT_HEADERFUNCTION, +[](char*, size_t one, size_t size, Job* job) {
            if (Clock::now() - job->begun < longestWork * job->patience()) job->heard = Clock::now();
            return one * size;
        });
        set(CURLOPT_NOPROGRESS, 0L);
        set(CURLOPT_XFERINFODATA, this);
        set(CURLOPT_XFERINFOFUNCTION, +[](Job* job, curl_off_t all, curl_off_t have, curl_off_t, curl_off_t) {
            if (job->isFetching() && have > 0 && Clock::now() - job->told > std::chrono::milliseconds(30)) job->tell(have, all);
            return int(Clock::now() - job->heard > job->patience());
        });
        if (!file) set(CURLOPT_ACCEPT_ENCODING, "");
    }

    bool save(const char* data, size_t size) {
        isDiskToBlame = !file->add(data, size);
        return !isDiskToBlame;
    }

    void tell(int64_t have, int64_t all) {
        told = Clock::now();
        engine().post([id = id, have, all] { moved(id, have, all > 0 ? all : -1); });
    }

    void end(CURLcode result) {
        HttpReply reply;
        if (isTooLarge()) reply.error = "the answer is too large";
        else if (result == CURLE_ABORTED_BY_CALLBACK) reply.error = "the server has fallen silent";
        else if (result != CURLE_OK) reply.error = *error ? error : curl_easy_strerror(result);
        else if (isFetching()) {
            curl_off_t size = 0;
            curl_easy_getinfo(handle, CURLINFO_SIZE_DOWNLOAD_T, &size);
            isDiskToBlame = !file->finish();
            if (!isDiskToBlame) tell(size, size);
        }
        if (isDiskToBlame) reply = {.error = "the file can't be written", .isDiskToBlame = true};
        if (reply.error.empty()) {
            reply.status = status();
            reply.body = std::move(body);
        }
        file.reset();                      // deletes an unfinished file before anybody is told
        if (!reply.ok()) log("{} did not come: {}", request.url, reply.fault());
        engine().post([id = id, reply = std::move(reply)] { arrived(id, reply); });
    }
};

// The thread on which all jobs run side by side.
class Worker {
public:
    Worker() {
        engine();  // made here, and not by the thread
        curl_global_init(CURL_GLOBAL_ALL);
        multi = curl_multi_init();
        thread = std::thread([this] { run(); });
    }
    ~Worker() {
        tell([this] { quit = true; });
        thread.join();
        curl_multi_cleanup(multi);
    }
    void start(std::unique_ptr<Job> job) { tell([&] { fresh.push_back(std::move(job)); }); }
    void cancel(int64_t id) { tell([&] { cancelled.push_back(id); }); }

private:
    std::mutex guard;
    std::vector<std::unique_ptr<Job>> fresh;
    std::vector<int64_t> cancelled;
    bool quit = false;
    CURLM* multi;
    std::map<int64_t, std::unique_ptr<Job>> jobs;  // the thread's own
    std::thread thread;

    template <class Change> void tell(Change change) {
        {
            std::lock_guard lock(guard);
            change();
        }
        curl_multi_wakeup(multi);
    }

    void finish(int64_t id) {
        auto found = jobs.find(id);
        if (found == jobs.end()) return;
        curl_multi_remove_handle(multi, found->second->handle);
        jobs.erase(found);
    }

    bool takeOrders() {
        std::lock_guard lock(guard);
        for (auto& job : fresh) {
            job->begin();
            curl_multi_add_handle(multi, job->handle);
            jobs[job->id] = std::move(job);
        }
        fresh.clear();
        for (auto id : cancelled) finish(id);
        cancelled.clear();
        return !quit;
    }

    void run() {
        while (takeOrders()) {
            int active = 0, left = 0;
            curl_multi_perform(multi, &active);
            while (auto message = curl_multi_info_read(multi, &left)) {
                if (message->msg != CURLMSG_DONE) continue;
                Job* job = nullptr;
                curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &job);
                job->end(message->data.result);
                finish(job->id);
            }
            curl_multi_poll(multi, nullptr, 0, jobs.empty() ? 60000 : 100, nullptr);  // wakes up by itself, too, to notice a silent server
        }
        while (!jobs.empty()) finish(jobs.begin()->first);
        SDL_TLSCleanup();
    }
};

Worker& worker() {
    static Worker one;
    return one;
}

// The callbacks of a job. Only the engine's thread touches them, so they may hold nodes.
struct Due {
    bool owned = false;
    Weak<Node> owner;
    std::function<void(const HttpReply&)> answered;
    std::function<void(int64_t, int64_t)> moved;
    bool isWanted() const { return !owned || owner.get(); }
};
auto& due = *new std::map<int64_t, Due>;  // never destroyed: what the callbacks hold may need what is gone by then

int64_t start(http::Request request, const std::string& path, Due wanted) {
    static int64_t last = 0;
    due[++last] = std::move(wanted);
    worker().start(std::make_unique<Job>(last, std::move(request), path));
    return last;
}

void arrived(int64_t id, const HttpReply& reply) {
    auto entry = due.extract(id);
    if (entry && entry.mapped().isWanted()) entry.mapped().answered(reply);
}

void moved(int64_t id, int64_t have, int64_t all) {
    auto found = due.find(id);
    if (found == due.end()) return;
    if (auto wanted = found->second; wanted.isWanted()) return wanted.moved(have, all);
    due.erase(found);
    worker().cancel(id);
}
}

std::string HttpReply::fault() const { return status ? fmt::format("{} {}", status, body.substr(0, 300)) : error; }

void http::send(Request request, Node* owner, std::function<void(const HttpReply&)> answered) {
    start(std::move(request), "", {owner != nullptr, owner, std::move(answered)});
}

void http::dropAll() {
    for (auto& [id, wanted] : std::exchange(due, {})) worker().cancel(id);
}

int http::waiting() {
    return int(std::ranges::count_if(due, [](auto& entry) { return entry.second.isWanted(); }));
}

Ref<Download> Download::start(const std::string& url, const std::string& path, Node* owner, float patience) {
    auto download = make<Download>();
    auto answered = [download](const HttpReply& reply) {
        if (reply.ok()) {
            if (download->onDone) download->onDone();
        } else {
            download->isDiskToBlame = reply.isDiskToBlame;
            if (download->onFail) download->onFail(reply.fault());
        }
    };
    auto moved = [download](int64_t have, int64_t all) { if (download->onProgress) download->onProgress(have, all); };
    download->job = ::start({.url = url, .seconds = patience}, path, {owner != nullptr, owner, answered, moved});
    return download;
}

void Download::cancel() {
    if (due.erase(job)) worker().cancel(job);
}
