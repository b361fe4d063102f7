#pragma once
#include "common/BaseLayer.h"
#include "common/PackButton.h"
#include "service/MyDownloader.h"

BaseLayer::POPUP_MESSAGE reason(MyDownloader::ErrorCode);   // what the child is told

// The packs that a list has asked for. One comes at a time, the others wait in line. One that is paused steps out of
// the line and holds nobody; one that fails says why, and lets the next one start. `Util::isDownloading` follows it.
class DownloadQueue : public MyDownloaderDelegate {
public:
    // `mayDownload` is asked before each pack. After a no, the list calls `download` or `giveUpAll` once it knows.
    explicit DownloadQueue(BaseLayer* list, std::function<bool()> mayDownload = {}) : list(list), mayDownload(std::move(mayDownload)) {}
    ~DownloadQueue() override;

    void goOnWith(PackButton*);            // for each new button: what was paused last time goes on by itself
    bool tap(PackButton*);                 // fetches, pauses, resumes or calls off. False: it is here, and can be opened
    void fetch(PackButton*);               // also a new version; the old one stays until that is whole
    void deletePack(PackButton*);
    bool saysBusy();                       // while a pack comes, it asks the child to wait, until nothing comes any more
    void postpone();                       // all but the one that comes: they go on when the list is opened again
    PackButton* coming() const { return line.empty() ? nullptr : line.front(); }

    void download();
    void giveUpAll();

private:
    void onProgress(int percent) override;
    void onSuccess() override;
    void onError(MyDownloader::ErrorCode) override;
    void join(PackButton*);
    void leave(PackButton*, PackButton::State = PackButton::Idle);
    void pause(PackButton*);

    BaseLayer* list;
    std::function<bool()> mayDownload;
    std::vector<PackButton*> line;         // the list holds them
    Ref<MyDownloader> downloader;
};
