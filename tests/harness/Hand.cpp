/*
 * Plays a script of touches, one command per line, and prints each line with the sounds that began
 * during it. playByHand opens the script and builds the Hand. With a game id it plays at once;
 * without one the walk runs until its first look, where play() takes over and HasPlayed ends the
 * walk.
 */
#include "Hand.h"
#include "sound/Heard.h"
#include <filesystem>
#include <fstream>
#include <set>
#include <sstream>

namespace {
class Hand : public Child {
public:
    struct HasPlayed {};
    Hand(Language language, std::istream& script, std::string folder) : Child(language), script(script), folder(std::move(folder)) {}

    void play() {
        for (std::string line; std::getline(script, line);) {
            if (line.empty() || line[0] == '#') continue;
            obey(line);
            fmt::print("==== {}{}{}\n", line, heard.empty() ? "" : "   -> ", fmt::join(heard, ", "));
            heard.clear();
        }
    }
    Driver& look(const std::string&) override {      // from here on it goes its own way
        play();
        throw HasPlayed();
    }

private:
    void obey(const std::string& line) {
        std::istringstream words(line);
        auto what = next<std::string>(words);
        auto number = [&] { return next<float>(words); };
        // Scripts count y from the top, the engine from the bottom: in a view 768 high, "512 300"
        // becomes (512, 468). x is read in a statement of its own, so that it takes the first
        // word.
        auto place = [&] { float x = number(); return Point(x, engine().view.height - number()); };
        if (what == "wait") wait(number());
        else if (what == "look") picture(fmt::format("{}/{}.png", folder, next<std::string>(words)));
        else if (what == "tap") tap(place());
        else if (what == "hold") { auto at = place(); hold(at, number()); }
        else if (what == "drag") { auto from = place(), to = place(); trace({from, to}, number()); }
        else if (what == "path") {
            float seconds = number();
            std::vector<Point> way;
            while (words >> std::ws && !words.eof()) way.push_back(place());
            trace(way, seconds);
        }
        else if (what == "down") { int finger = int(number()); down(place(), finger); }
        else if (what == "move") { int finger = int(number()); move(place(), finger); }
        else if (what == "up") { int finger = int(number()); up(place(), finger); }
        else if (what == "back") back();
        else throw std::runtime_error(fmt::format("no hand can \"{}\"", line));
    }
    template <class T> static T next(std::istream& words) {
        T word;
        // A word that isn't a number, where one is due, ends here too.
        if (!(words >> word)) throw std::runtime_error("the script's last line lacks a word");
        return word;
    }
    void stepped() override {
        Child::stepped();
        for (auto& sound : effects::heard())
            if (known.insert(sound.id).second) heard.push_back(std::filesystem::path(sound.file).filename());
    }

    std::istream& script;
    std::string folder;
    std::set<int> known;
    std::vector<std::string> heard;
};
}

void playByHand(const std::string& script, const std::string& folder, std::optional<GameId> id, const Walk::Play& walk) {
    std::ifstream lines(script);
    if (!lines) throw std::runtime_error(fmt::format("{} can't be read", script));
    bool isKorean = getenv("LANGUAGE") && std::string_view(getenv("LANGUAGE")).starts_with("ko");
    Hand hand(isKorean ? Language::Korean : Language::English, lines, std::filesystem::absolute(folder).string());
    if (id) {
        Child(*id, hand.language);                   // opens it
        hand.play();
    } else try {
        walk(hand);
    } catch (Hand::HasPlayed) {}
}
