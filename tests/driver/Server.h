#pragma once
#include <string>
#include <sys/types.h>
#include <vector>

// The web service and the content host beside the app, as long as this lives. The app's addresses lead to it.
class Server {
public:
    // The folder with the packs, and more options of server/serve.mjs
    explicit Server(const std::string& content = "build/content/host", std::vector<std::string> options = {});
    ~Server();                                                       // kills it, whatever it is doing
    Server(const Server&) = delete;
    void trouble(const std::string& orders) { control(&orders); }   // in JSON: see server/trouble.mjs
    void calm() { trouble(R"({"calm": true})"); }                    // ends all trouble, and forgets the requests so far
    std::vector<std::string> asked(const std::string& piece);        // the bodies of the requests whose path contains this

private:
    std::string control(const std::string* orders = nullptr);
    pid_t process = 0;
    std::string root;
};

// Writes a zip whose entries all hold the same text.
void makePack(const std::string& path, const std::vector<std::string>& entries, const std::string& text);
