#include "common/DownloadQueue.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Log.h"

BaseLayer::POPUP_MESSAGE reason(MyDownloader::ErrorCode code) {
    if (code == MyDownloader::DownloadFailed) return BaseLayer::FailedNetwork;
    return code == MyDownloader::SaveFailed ? BaseLayer::FailedFile : BaseLayer::DamagedPack;
}

namespace {
// An old version that can still be played stays "present".
void noteUnfinished(const ContentPack& pack, int percent) {
    if (!pack.isPresent()) pack.setState(percent);
}
}

DownloadQueue::~DownloadQueue() {
    if (coming()) Util::isDownloading = false;
}

void DownloadQueue::goOnWith(PackButton* button) {
    if (int percent = button->pack.state(); percent > 0) {
        button->showProgress(percent);
        join(button);
    }
}

bool DownloadQueue::tap(PackButton* button) {
    if (!button->isExpected()) {
        if (button->pack.isPresent()) return false;
        fetch(button);
        return true;
    }
    playThemeEffect("ui_base_2.mp3");
    if (button == coming()) pause(button);
    else if (button->state() == PackButton::Paused) join(button);
    else {
        noteUnfinished(button->pack, 0);
        leave(button);
    }
    return true;
}

void DownloadQueue::fetch(PackButton* button) {
    playThemeEffect("ui_base_1.mp3");
    join(button);
}

void DownloadQueue::deletePack(PackButton* button) {
    if (!button->hasSomething()) return;
    playThemeEffect("ui_base_2.mp3");
    if (button == coming()) return list->showPopup(BaseLayer::CannotDelete);
    button->pack.remove();
    leave(button);
}

bool DownloadQueue::saysBusy() {
    if (!coming()) return false;
    list->showPopup(BaseLayer::CannotExecute);
    coming()->hop();                       // that's the one
    return true;
}

void DownloadQueue::postpone() {
    while (line.size() > 1) {
        noteUnfinished(line.back()->pack, std::max(1, line.back()->pack.state()));
        leave(line.back(), PackButton::Paused);
    }
}

void DownloadQueue::join(PackButton* button) {
    button->show(PackButton::Waiting);
    line.push_back(button);
    if (button == coming()) download();
}

void DownloadQueue::leave(PackButton* button, PackButton::State state) {
    bool wasComing = button == coming();
    std::erase(line, button);
    button->show(state);
    if (wasComing) download();
    if (!coming()) ToastBox::endWait();
}

// Once it unpacks, it can't be held any more.
void DownloadQueue::pause(PackButton* button) {
    if (!downloader || !downloader->pause()) return;
    noteUnfinished(button->pack, button->percent());
    leave(button, PackButton::Paused);
}

void DownloadQueue::download() {
    downloader = nullptr;
    Util::isDownloading = coming();
    if (!coming() || (mayDownload && !mayDownload())) return;
    auto& pack = coming()->pack;
    log("____ DownloadQueue [download], DownLoad URL :: {}", pack.address());
    downloader = MyDownloader::download(pack.address(), this, pack.place());
    coming()->show(PackButton::Coming);
}

void DownloadQueue::giveUpAll() {
    while (coming()) {                     // from the back, so that none starts
        noteUnfinished(line.back()->pack, 0);
        leave(line.back());
    }
}

void DownloadQueue::onProgress(int percent) { coming()->showProgress(percent); }

void DownloadQueue::onSuccess() {
    auto button = coming();
    button->pack.setState(ContentPack::present);
    Util::freshPacks.push_back(button->pack.key);
    leave(button);
    button->celebrate();
}

void DownloadQueue::onError(MyDownloader::ErrorCode code) {
    auto button = coming();
    Util::freshPacks.push_back(button->pack.key);   // an old version that is still there may be played now
    noteUnfinished(button->pack, 0);
    ToastBox::endWait();
    if (!Util::toastBox) list->showPopup(reason(code));
    leave(button);
    button->shake();
}
