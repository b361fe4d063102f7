#include "shop/ShopScreen.h"
#include "Engine.h"
#include "RSC.h"
#include "common/DownloadQueue.h"
#include "device/Files.h"

ShopScreen::ShopScreen() : texts(Dictionary::read("strings_shop.xml")) { sheets::load(commonSheet("shop/character_shop")); }

void ShopScreen::addFetchSign(Node* card, Point at, const PackPlace& place, int z) {
    if (files::exists(files::writable() + place.folder + place.brings)) return;
    fetchSigns[place.brings] = card->add(Sprite::frame("s_fetch.png"), at, z);
}

void ShopScreen::download(const std::string& url, const PackPlace& place) {
    if (downloader) return;
    auto box = addPopupBox(block({0, 0, 0, 100}), {625, 240});
    box->add(Label::create(texts["downloading"], 30, {100, 100, 100}), {box->size.width / 2, 165}, 3);
    auto track = box->add(Sprite::frame("down_back.png"), {box->size.width / 2, 70}, 2);
    progressBar = track->add(ProgressBar::create(sheets::find("down_gage.png")), track->middle());
    coming = place.brings;
    downloader = MyDownloader::download(url, this, place);
}

void ShopScreen::onProgress(int percent) { progressBar->percent = float(percent); }
void ShopScreen::onError(MyDownloader::ErrorCode code) { endDownload(reason(code)); }

void ShopScreen::onSuccess() {
    if (auto sign = fetchSigns[coming].get()) sign->remove();
    endDownload(DownloadComplete);
}

void ShopScreen::endDownload(POPUP_MESSAGE outcome) {
    downloader = nullptr;
    stopLoading();
    showPopup(outcome);
}

void addWalls(Node* screen, const char* picture, const char* bar, float barAbove) {
    screen->add(Blocker::create());
    screen->add(Sprite::file(RSC(RSC::Image).getThemeCommonPath(picture)), screen->middle());
    screen->add(Sprite::frame(bar), {0, screen->size.height + barAbove}, 1)->anchor = {0, 1};
}

// The back key answers the front message box: so the pop-up gets one that nobody sees.
void closeOnBackKey(Node* popup, const char* name, std::function<void()> close) {
    auto box = popup->add(ToastBox::create({}, [close](ToastBox*, int) { close(); }));
    box->name = name;
    box->visible = false;
}
