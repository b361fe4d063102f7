#include "Sounds.h"
#include "Util.h"
#include "device/Files.h"
#include "device/Store.h"
#include "hub/LayerGame.h"
#include "service/RPC.h"

// How packs come and go. The first of the queue is the one that comes.

void LayerGame::setPack(GameButton* button, int state) {
    store::set(packKey(button->id), state);
    store::flush();
}

void LayerGame::fetch(GameButton* button) {
    playThemeEffect("ui_base_1.mp3");
    enqueue(button);
}

void LayerGame::enqueue(GameButton* button, int percent) {
    button->expect(percent);
    button->showBadge(false);
    queue.push_back(button);
    if (queue.size() == 1) download(button->id);
    else button->hop();
}

void LayerGame::leaveQueue(GameButton* button) {
    if (isComing(button)) {
        downloader = nullptr;
        isDownloadPaused = false;
    }
    std::erase(queue, button);
    button->forget();
    button->showBadge(isDeleting);
}

void LayerGame::startNext() {
    Util::isDownloading = !queue.empty();
    if (!queue.empty()) download(queue.front()->id);
}

void LayerGame::download(const GameId& id) {
    Util::isDownloading = true;
    auto address = fmt::format("{}mibe/{}/game/game{}_{}.zip", RPC::contentHost, themeWord(id.theme), id.category, id.index);
    log("____ LayerGame [download], DownLoad URL :: {}", address);
    if (Util::allowMobileData || Util::isWifiConnected()) {
        downloader = MyDownloader::download(address, this, {.brings = packFolder(id).substr(files::writable().size())});
        queue.front()->showComing();
        return;
    }
    auto texts = Dictionary::read("strings_theme.xml");
    add(ToastBox::create({.message = texts["wifi_download"], .first = texts["cancel"], .second = texts["confirm"]}, this), {}, 10)->tag = MobileData;
}

// A no holds for all that wait: they would only ask the same.
void LayerGame::answerMobileData(bool allowed) {
    Util::allowMobileData = allowed;
    while (!allowed && !queue.empty()) giveUp(queue.front());
    startNext();
}

void LayerGame::onProgress(int percent) { queue.front()->showProgress(percent); }

void LayerGame::onSuccess() {
    auto button = queue.front();
    setPack(button, packPresent);
    Util::freshPacks.push_back(packKey(button->id));
    leaveQueue(button);
    button->celebrate();
    startNext();
}

// An old version of the pack is still there, and can be played.
void LayerGame::onError(MyDownloader::ErrorCode code) {
    auto button = queue.front();
    if (isPackPresent(button->id)) Util::freshPacks.push_back(packKey(button->id));
    giveUp(button);
    button->shake();
    if (!Util::toastBox) showPopup(code == MyDownloader::DownloadFailed ? FailedNetwork : FailedFile);
    startNext();
}

void LayerGame::giveUp(GameButton* button) {
    if (!isPackPresent(button->id)) setPack(button, 0);
    leaveQueue(button);
}

// A tap on the pack that comes. Once it unpacks, it can't be held any more.
void LayerGame::pauseOrResume() {
    auto button = queue.front();
    playThemeEffect("ui_base_2.mp3");
    if (isDownloadPaused) {
        isDownloadPaused = false;
        download(button->id);
    } else if (downloader) {
        isDownloadPaused = downloader->pause();
        if (!isDownloadPaused) return;
        button->showPause();
        if (!isPackPresent(button->id)) setPack(button, button->percent());
    }
}

void LayerGame::deletePack(GameButton* button) {
    if (!button->hasSomething()) return;
    playThemeEffect("ui_base_2.mp3");
    if (isComing(button)) return showPopup(CannotDelete);
    setPack(button, 0);                    // first: half a pack must never count as present
    Util::destroyDirectory(packFolder(button->id));
    leaveQueue(button);
}
