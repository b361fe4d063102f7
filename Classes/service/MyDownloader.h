#pragma once
#include "device/Http.h"

class MyDownloaderDelegate;

struct PackPlace {
    std::string folder;                    // below the writable one
    std::string brings;                    // a file or folder there: a pack without it is the wrong one, and nothing of it stays
};

// One pack on its way from the content host: fetched, unpacked on a thread of its own, and then put in its place.
// Who started it holds it, and hears of it; letting go of it earlier ends the transfer.
//
//     downloader = MyDownloader::download(RPC::contentHost + "mibe/story.zip", this);
//
// The child's own things lie in the same folder as the packs. So a pack is unpacked beside them, and moves over only
// when all of it is there. If the app ends in between, the next start finishes the move.
class MyDownloader : public Counted {
public:
    enum ErrorCode { DownloadFailed = 1, UnpackFailed = 2 };

    static Ref<MyDownloader> download(const std::string& url, MyDownloaderDelegate*, const PackPlace& = {});
    ~MyDownloader() override;
    bool pause();                          // ends the transfer: no answer comes. False once it unpacks: then one will

    static void tidyUp();                  // at the app's start: what the last one left half done
    static int unpacking();                // packs at work: tests hold their steps meanwhile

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
