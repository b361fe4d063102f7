#include "service/MyDownloader.h"
#include "base/Log.h"
#include "device/Files.h"
#include "device/Zip.h"
#include "scene/Engine.h"
#include <atomic>
#include <future>

namespace {
std::atomic<int> atWork;

// Below the writable folder: what comes or is being unpacked, and what is whole and only has to move.
std::string halfDone() { return files::writable() + "packs/half/"; }
std::string whole() { return files::writable() + "packs/whole/"; }

// Folders join those that are there. Only a game or a story takes its old version's place as a whole, so that nothing
// of the old one stays.
bool moveOver(const std::string& from, const std::string& to) {
    bool all = true;
    for (auto& name : files::list(from)) {
        auto here = from + name, there = to + name;
        bool isPack = files::exists(here + "/version.dat") && files::exists(there + "/version.dat");
        if (isPack) files::remove(there);
        bool joins = files::isFolder(here) && files::isFolder(there);
        all &= joins ? moveOver(here + "/", there + "/") : files::move(here, there);
    }
    return all;
}

// What lies loose in the writable folder is the child's: its faces, its settings. No pack takes their place, nor the
// place where packs wait. And whatever can't move doesn't stay in the way of the next one.
bool moveIn(const std::string& pack) {
    auto home = files::writable();
    for (auto& name : files::list(pack))
        if (name == "packs" || (files::exists(home + name) && !files::isFolder(home + name))) files::remove(pack + name);
    bool all = moveOver(pack, home);
    files::remove(pack);
    return all;
}

// On a thread of its own.
bool unpack(const std::string& zip, const PackPlace& place) {
    static std::atomic<int> count;
    auto pack = std::to_string(++count) + "/", folder = halfDone() + pack + place.folder;
    bool done = zip::unpack(zip, folder) && files::exists(folder + place.brings) && files::move(halfDone() + pack, whole() + pack);
    files::remove(zip);
    if (!done) files::remove(halfDone() + pack);
    return done && moveIn(whole() + pack);
}

// They end before the process does.
void runAside(std::function<void()> work) {
    static std::vector<std::future<void>> threads;
    std::erase_if(threads, [](auto& thread) { return thread.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
    threads.push_back(std::async(std::launch::async, std::move(work)));
}
}

Ref<MyDownloader> MyDownloader::download(const std::string& url, MyDownloaderDelegate* delegate, const PackPlace& place) {
    auto one = make<MyDownloader>();
    auto zip = halfDone() + url.substr(url.rfind('/') + 1);
    log("____ MyDownloader, DownloadUrl :: {}", url);
    log("____ MyDownloader, DirPath :: {}", files::writable() + place.folder);
    one->delegate = delegate;
    one->transfer = Download::start(url, zip, nullptr);
    // The delegate may let go of this inside each of its answers.
    Weak<MyDownloader> self(one);
    one->transfer->onProgress = [self](int64_t have, int64_t all) {
        Ref<MyDownloader> alive(self.get());
        if (alive && alive->delegate && all > 0) alive->delegate->onProgress(int(have * 100 / all));
    };
    one->transfer->onDone = [self, zip, place] {
        if (auto one = self.get()) one->uncompress(zip, place);
    };
    one->transfer->onFail = [self](const std::string& error) {
        log("____MyDownloader, errorCode :: {}", error);
        Ref<MyDownloader> alive(self.get());
        if (alive && alive->delegate) alive->delegate->onError(DownloadFailed);
    };
    return one;
}

MyDownloader::~MyDownloader() { pause(); }

bool MyDownloader::pause() {
    if (isUnpacking) return isPaused;
    isPaused = true;
    transfer->cancel();
    return true;
}

void MyDownloader::uncompress(const std::string& zip, const PackPlace& place) {
    isUnpacking = true;
    atWork++;
    runAside([self = Weak<MyDownloader>(this), zip, place] {
        bool done = unpack(zip, place);
        engine().post([self, done] {
            atWork--;
            Ref<MyDownloader> alive(self.get());
            if (!alive || !alive->delegate) return;
            done ? alive->delegate->onSuccess() : alive->delegate->onError(UnpackFailed);
        });
    });
}

int MyDownloader::unpacking() { return atWork; }

void MyDownloader::tidyUp() {
    files::remove(halfDone());
    for (auto& pack : files::list(whole())) moveIn(whole() + pack + "/");
}
