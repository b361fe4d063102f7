#pragma once
#include "base/Ref.h"
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

class Node;

struct HttpReply {
    int status = 0;                        // 0: no answer came
    std::string body, error;
    bool isDiskToBlame = false;            // a download came, but couldn't be written
    bool ok() const { return status >= 200 && status < 300; }
    std::string fault() const;             // for the log
};

// Requests to servers. Answers come on the engine's thread, and never to an owner that is gone.
namespace http {
struct Request {
    std::string url, body;                 // with a body it is a POST
    bool post = false;
    std::vector<std::string> headers;
    float seconds = 30;                    // of silence, unless the server says that it is at work
};
void send(Request, Node* owner, std::function<void(const HttpReply&)> answered);
void dropAll();                            // cancels all requests and downloads: nobody is told
int waiting();                             // how many answers and downloads are still to come: tests make no steps meanwhile
}

// A file on its way to the disk, where it gets its name only once it is whole. It goes on until it is done or
// cancelled, or its owner is gone.
class Download : public Counted {
public:
    static Ref<Download> start(const std::string& url, const std::string& path, Node* owner, float patience = 30);  // seconds of silence
    std::function<void(int64_t have, int64_t all)> onProgress;  // all: -1 while unknown
    std::function<void()> onDone;
    std::function<void(const std::string& error)> onFail;
    bool isDiskToBlame = false;            // for the failure, and not the net
    void cancel();                         // then none of them is called any more

private:
    int64_t job = 0;
};
