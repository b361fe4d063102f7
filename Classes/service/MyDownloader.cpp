#include "service/MyDownloader.h"
#include "base/Log.h"
#include "device/Files.h"
#include "scene/Engine.h"
#include <atomic>
#include <future>

namespace {
std::atomic<int> atWork;

// The process waits for these threads before it ends.
void runAside(std::function<void()> work) {
    static std::vector<std::future<void>> threads;
    std::erase_if(threads, [](auto& thread) { return thread.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
    threads.push_back(std::async(std::launch::async, std::move(work)));
}
}

Ref<MyDownloader> MyDownloader::download(const std::string& url, MyDownloaderDelegate* delegate, const PackPlace& place) {
    auto one = make<MyDownloader>();
    auto zip = packs::placeForZip(url.substr(url.rfind('/') + 1));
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
        if (alive && alive->delegate) alive->delegate->onError(alive->transfer->isDiskToBlame ? SaveFailed : DownloadFailed);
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
        auto outcome = packs::install(zip, place);
        engine().post([self, outcome] {
            atWork--;
            Ref<MyDownloader> alive(self.get());
            if (!alive || !alive->delegate) return;
            if (outcome == packs::Outcome::Installed) alive->delegate->onSuccess();
            else alive->delegate->onError(outcome == packs::Outcome::NotSaved ? SaveFailed : UnpackFailed);
        });
    });
}

int MyDownloader::unpacking() { return atWork; }
