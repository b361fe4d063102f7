#pragma once
#include "device/Http.h"
#include "service/Packs.h"

class MyDownloaderDelegate;

// One pack on its way from the content host: fetched, unpacked on a thread of its own, and then put in its place.
// Who started it holds it, and hears of it; letting go of it earlier ends the transfer.
//
//     downloader = MyDownloader::download(pack.address(), this, pack.place());
class MyDownloader : public Counted {
public:
    enum ErrorCode { DownloadFailed = 1, UnpackFailed = 2, SaveFailed = 3 };   // to blame: the net, the pack, the disk

    static Ref<MyDownloader> download(const std::string& url, MyDownloaderDelegate*, const PackPlace&);
    ~MyDownloader() override;
    bool pause();                          // ends the transfer: no answer comes. False once it unpacks: then one will

    static int unpacking();                // how many are at it: meanwhile no next game moves in, and tests make no steps

private:
    void uncompress(const std::string& zip, const PackPlace&);
    MyDownloaderDelegate* delegate = nullptr;
    Ref<Download> transfer;
    bool isUnpacking = false, isPaused = false;
};

class MyDownloaderDelegate {
public:
    virtual ~MyDownloaderDelegate() = default;
    virtual void onError(MyDownloader::ErrorCode) = 0;
    virtual void onProgress(int percent) = 0;
    virtual void onSuccess() = 0;
};
