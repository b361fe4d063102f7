#pragma once
#include "device/Http.h"

class RequestParam;

// The addresses of the web service and of the content host. Made anew for each request, since the app's version
// stands in most of them.
class RPC {
public:
    static std::string service, contentHost;                           // settings of the build, each with its "/"

    RPC();
    std::string COMMON;
    std::string login, setPush, storyVersion, shopList;
    std::string contentVersion;            // of a pack that the child has
    std::string sslVersion;

    static std::string promotion(const std::string& picture);          // the pack that holds it

    // Answers come as long as the owner is there.
    using Answer = std::function<void(const HttpReply&)>;
    static void get(const std::string& url, Node* owner, Answer, float patience = 30);
    static void post(const std::string& url, const RequestParam&, Node* owner, Answer, float patience = 30);
    static void checkVersion(int category, int subject, int sw, int ver, Node* owner, Answer);   // of a pack: when it is outdated, the body is "1"
    static constexpr float shortPatience = 4;   // seconds of silence: no child waits longer to play
};
