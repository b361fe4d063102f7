#pragma once
#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>
#include <atomic>
#include <functional>
#include <string>
#include <thread>

// A web server on this machine alone, for as long as the test needs it. It answers one question after the
// other; `answer` is given all that was sent and gives back all that is to be sent, headers included.
class TinyServer {
public:
    using Answer = std::function<std::string(const std::string& question)>;
    explicit TinyServer(Answer answer) : answer(std::move(answer)) {
        sockaddr_in at{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
        socklen_t size = sizeof at;
        bind(door, reinterpret_cast<sockaddr*>(&at), size);
        listen(door, 16);
        getsockname(door, reinterpret_cast<sockaddr*>(&at), &size);
        port = ntohs(at.sin_port);
        thread = std::thread([this] { serve(); });
    }
    ~TinyServer() {
        shutdown(door, SHUT_RDWR);
        thread.join();
        close(door);
    }
    std::string operator/(const std::string& path) const { return "http://127.0.0.1:" + std::to_string(port) + "/" + path; }

    static std::string reply(const std::string& body, const std::string& status = "200 OK") {
        return "HTTP/1.1 " + status + "\r\nContent-Length: " + std::to_string(body.size()) + "\r\nConnection: close\r\n\r\n" + body;
    }

    // `answer` may send some of it ahead.
    void say(const std::string& text) {
        for (size_t sent = 0; sent < text.size();) {
            auto some = send(guest, text.data() + sent, std::min<size_t>(text.size() - sent, 65536), MSG_NOSIGNAL);
            if (some <= 0) break;
            sent += size_t(some);
        }
    }

private:
    void serve() {
        for (; (guest = accept(door, nullptr, nullptr)) >= 0; close(guest)) {
            std::string question;
            size_t due = std::string::npos;
            char some[4096];
            for (ssize_t got; question.size() < due && (got = recv(guest, some, sizeof some, 0)) > 0;) {
                question.append(some, size_t(got));
                auto end = question.find("\r\n\r\n"), length = question.find("Content-Length: ");
                if (end != std::string::npos) due = end + 4 + (length < end ? std::stoul(question.substr(length + 16)) : 0);
            }
            say(answer(question));
        }
    }
    Answer answer;
    int door = socket(AF_INET, SOCK_STREAM, 0), guest = -1, port = 0;
    std::thread thread;
};
