#pragma once
#include "common/BaseLayer.h"
#include "common/Popup.h"
#include "service/MyDownloader.h"
#include <map>

// What the shop and the catalogue of photo frames have in common: their walls, their texts, and the one download at a time,
// behind a pop-up that neither a finger nor the back key gets past.
class ShopScreen : public BaseLayer, public MyDownloaderDelegate {
public:
    const Dictionary texts;                // "strings_shop.xml"
    void addFetchSign(Node* card, Point at, const PackPlace&, int z = 0);   // an arrow, on what isn't here yet
    void download(const std::string& url, const PackPlace&);
    void onProgress(int percent) override;
    void onSuccess() override;
    void onError(MyDownloader::ErrorCode) override;

protected:
    ShopScreen();
    bool isDownloading() const { return downloader.get() != nullptr; }

private:
    void endDownload(POPUP_MESSAGE);
    std::map<std::string, Weak<Node>> fetchSigns;   // by what the pack brings
    std::string coming;
    Ref<MyDownloader> downloader;
    ProgressBar* progressBar = nullptr;
};

// Pieces of the shop's and the photo zone's screens
void addWalls(Node* screen, const char* picture, const char* bar, float barAbove = 0);   // nothing behind them can be touched
void closeOnBackKey(Node* popup, const char* name, std::function<void()> close);
