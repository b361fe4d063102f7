#pragma once
#include <string>
#include <sys/types.h>
#include <vector>

// The web service and the content host beside the app, as long as this lives. The app's addresses lead to it.
class Server {
public:
    explicit Server(const std::string& content = "build/content/host");   // the folder with the packs
    ~Server();
    Server(const Server&) = delete;
    void trouble(const std::string& orders) { control(&orders); }   // in JSON: see server/trouble.mjs
    std::vector<std::string> asked(const std::string& piece);        // the bodies of the requests whose path has this piece

private:
    std::string control(const std::string* orders = nullptr);
    pid_t process = 0;
    std::string root;
};
