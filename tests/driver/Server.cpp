#include "driver/Server.h"
#include "base/Json.h"
#include "device/Files.h"
#include "device/Zip.h"
#include "service/RPC.h"
#include <csignal>
#include <cstdio>
#include <curl/curl.h>
#include <stdexcept>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {
// vfork doesn't copy the page tables, which takes fork long with so much memory.
pid_t start(char** words, int output) {
    auto process = vfork();
    if (process != 0) return process;
    prctl(PR_SET_PDEATHSIG, SIGTERM);                        // it ends with the test, however that ends
    dup2(output, STDOUT_FILENO);
    execvp(words[0], words);
    _exit(1);
}
}

Server::Server(const std::string& content, std::vector<std::string> options) {
    options.insert(options.begin(), {"node", "server/serve.mjs", "--port", "0", "--control", "--content", content});
    std::vector<char*> words;
    for (auto& option : options) words.push_back(option.data());
    words.push_back(nullptr);

    int ends[2];
    if (pipe(ends)) throw std::runtime_error("no pipe to the server");
    process = start(words.data(), ends[1]);
    close(ends[1]);

    char address[200] = "";
    auto output = fdopen(ends[0], "r");
    int found = std::fscanf(output, "listening on %199s", address);
    std::fclose(output);
    if (found != 1) throw std::runtime_error("the server doesn't start");
    root = RPC::service = RPC::contentHost = std::string(address) + "/";
}

Server::~Server() {
    kill(process, SIGKILL);
    waitpid(process, nullptr, 0);
    if (RPC::service == root) RPC::service = RPC::contentHost = "http://127.0.0.1:1/";   // nobody: another test's server may get this port
}

std::vector<std::string> Server::asked(const std::string& piece) {
    std::vector<std::string> bodies;
    for (auto request : Json::parse(control())["asked"])
        if (request["path"].text().find(piece) != std::string::npos) bodies.push_back(request["body"].text());
    return bodies;
}

// Without the engine's HTTP, so that the app makes no steps meanwhile.
std::string Server::control(const std::string* orders) {
    std::string reply;
    auto handle = curl_easy_init();
    auto headers = curl_slist_append(nullptr, "Content-Type: application/json");
    curl_easy_setopt(handle, CURLOPT_URL, (root + "control").c_str());
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, headers);
    if (orders) curl_easy_setopt(handle, CURLOPT_POSTFIELDS, orders->c_str());
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, &reply);
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, +[](char* data, size_t one, size_t size, std::string* to) {
        to->append(data, one * size);
        return one * size;
    });
    auto result = curl_easy_perform(handle);
    curl_slist_free_all(headers);
    curl_easy_cleanup(handle);
    if (result != CURLE_OK) throw std::runtime_error("the server doesn't answer");
    return reply;
}

void makePack(const std::string& path, const std::vector<std::string>& entries, const std::string& text) {
    auto source = path + ".source/inside/";
    for (auto& entry : entries) files::write(source + entry, text);
    if (!zip::pack(path, source, entries)) throw std::runtime_error("no pack " + path);
    files::remove(path + ".source");
}
