#pragma once
#include "base/Json.h"

// What the web service answers to a login, and what the app keeps of it.
class LoginReply {
public:
    enum Kind {
        Welcome,
        NewPlayer,         // it has never heard of this device before: ask again
        NewVersionOffered,
        NewVersionRequired,
        Message,           // it has something to say, and lets nobody in
        Broken,
    };
    explicit LoginReply(const std::string& result);
    Kind kind = Broken;
    std::string message() const { return data["msg"].text(); }
    std::string picture() const { return data["youtube_info"]["youtube_thumb"].text(); }   // a link, or nothing
    static std::string getImageName(const std::string& link);                              // the file that it is kept in
    void keep() const;     // for the screens and the next requests

private:
    Json data;
};
