#pragma once
#include <map>
#include <string>

// What one request tells the web service: its own values, then who asks. And what its answer means.
//
//     RequestParam ask;
//     ask.putData("subject", 3);
//     RPC::post(RPC().contentVersion, ask, this, [this](const HttpReply& reply) { ... });
class RequestParam {
public:
    void putData(const std::string& key, int value);
    void putData(const std::string& key, const std::string& value);   // the first value of a key stays
    std::string makeParameters() const;

    // The answer's own part, out of its envelope. Nothing when there is none, or when the service has something else
    // to say: that the app must be updated, or that it pauses.
    struct Answer {
        std::string result;
        enum Notice { None, UpdateApp, Pause } notice = None;
        std::string message;               // for the notice
    };
    static Answer resultParser(const std::string& reply);

    static std::string encoded(const std::string& text);              // as in a form
    static std::string masked(const std::string& reply);              // for the log: without what tells who plays

private:
    std::string written(bool forLog) const;
    std::map<std::string, std::string> data;
};
