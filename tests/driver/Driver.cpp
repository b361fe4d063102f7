#include "driver/Driver.h"
#include "App.h"
#include "Util.h"
#include "base/Random.h"
#include "common/Dictionary.h"
#include "device/Files.h"
#include "device/Http.h"
#include "device/Store.h"
#include "device/Window.h"
#include "device/Zip.h"
#include "draw/Canvas.h"
#include "draw/Label.h"
#include "driver/Sight.h"
#include "service/MyDownloader.h"
#include "service/Packs.h"
#include "sound/Heard.h"
#include "sound/Sound.h"
#include <chrono>
#include <filesystem>
#include <ranges>
#include <stdexcept>
#include <sys/stat.h>
#include <thread>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {
constexpr int stepsPerSecond = 60;
constexpr int tapSteps = 6;
const fs::path built = fs::absolute("build");

void waitForAnswers() {
    while (http::waiting() + MyDownloader::unpacking() > 0) {
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
        engine().runPosted();
    }
}

const Label* findLabel(const Node* node, const std::string& text) {
    if (!node || !node->visible) return nullptr;
    if (auto label = dynamic_cast<const Label*>(node); label && label->text().find(text) != std::string::npos) return label;
    // The front node is the last child.
    for (auto& child : std::views::reverse(node->children()))
        if (auto found = findLabel(child, text)) return found;
    return nullptr;
}

// Fixes the seeds, so that a test gets the same random numbers in each run; Korean has others, and CHANCE=7 gives others again.
// Shuffles can't be seeded: to vary them, some of their numbers are skipped.
void dealTheChance(const std::string& language) {
    int chance = (getenv("CHANCE") ? std::atoi(getenv("CHANCE")) : 1) + (language == "ko" ? 100 : 0);
    fixRandomSeed(unsigned(chance));
    sight::whim.seed(unsigned(chance));
    for (int cut = 1; cut < chance; cut++) Shuffler()();
}

// Each pack is unpacked once for all test processes, and each home gets hard links to its files. That is safe, since the app never
// changes a file in place: files::Writer puts a new one there.
fs::path unpacked(const std::string& archive) {
    auto file = built / "content" / "host" / archive, versions = built / "unpacked" / archive;
    auto folder = versions / fmt::format("installed-{}", fs::last_write_time(file).time_since_epoch().count());
    if (fs::exists(folder)) return folder;
    auto aside = built / "unpacked" / fmt::format("{}-{}", getpid(), file.filename().string());
    if (!zip::unpack(file, aside)) throw std::runtime_error(fmt::format("{} can't be unpacked", file.string()));
    packs::noteSizes(aside.string() + "/");
    fs::create_directories(versions);
    std::error_code isThereByNow;                    // another process may do the same
    for (auto& version : fs::directory_iterator(versions)) if (version != folder) fs::remove_all(version, isThereByNow);
    fs::rename(aside, folder, isThereByNow);
    fs::remove_all(aside);
    return folder;
}

// All that lies in a pack, relative to it; a folder ends with a slash, and comes before what is in it.
const std::vector<std::string>& contentOf(const std::string& pack) {
    static std::map<std::string, std::vector<std::string>> known;
    auto [found, isNew] = known.try_emplace(pack);
    if (isNew)
        for (auto& entry : fs::recursive_directory_iterator(pack))
            found->second.push_back(entry.path().string().substr(pack.size() + 1) + (entry.is_directory() ? "/" : ""));
    return found->second;
}

void putLinks(const std::string& pack, const std::string& home) {
    for (auto& name : contentOf(pack)) {
        auto from = pack + '/' + name, to = home + name;
        if (name.ends_with('/')) mkdir(to.c_str(), 0777);
        else if (::link(from.c_str(), to.c_str()) != 0) {
            fs::remove(to);
            if (::link(from.c_str(), to.c_str()) != 0) fs::copy_file(from, to);   // on another disk
        }
    }
}

struct Home {
    fs::path folder = fs::temp_directory_path() / fmt::format("mirel-bexa-{}", getpid());
    ~Home() { fs::remove_all(folder); }
};
}

void Driver::pass(int steps, const std::function<bool()>& isEnough) {
    auto isOver = [&, last = engine().steps() + steps] { return engine().steps() >= last || (isEnough && isEnough()); };
    if (window::isOpen()) return window::run(isOver);
    while (!isOver()) {
        if (waitsForAnswers) waitForAnswers();
        engine().step();
        stepped();
    }
}

ScriptedHost scriptedHost;

Driver& Driver::steps(int count) {
    pass(count);
    return *this;
}

Driver& Driver::wait(float seconds) { return steps(int(std::lround(seconds * stepsPerSecond))); }

Driver& Driver::until(const std::function<bool()>& holds, float seconds) {
    bool held = false;
    pass(int(seconds * stepsPerSecond), [&] { return held = holds(); });
    if (!held && !holds()) throw std::runtime_error(fmt::format("waited for {} s in vain", seconds));
    return *this;
}

Driver& Driver::untilShown(const std::string& text, float seconds) {
    try {
        return until([&] { return shows(text); }, seconds);
    } catch (const std::runtime_error&) {
        throw std::runtime_error(fmt::format("\"{}\" was not shown within {} s", text, seconds));
    }
}

Driver& Driver::down(Point at, long finger) {
    touched(at, true);
    isTouching |= finger == 0;
    engine().touchBegan(finger, at);
    return step();
}

Driver& Driver::move(Point at, long finger) {
    touched(at, false);
    engine().touchMoved(finger, at);
    return step();
}

Driver& Driver::up(Point at, long finger) {
    isTouching &= finger != 0;
    engine().touchEnded(finger, at);
    return step();
}

bool Driver::isReadyFor(const Aim& aim) {
    bool wasThere = aim.isThere();
    ready();
    return !wasThere || aim.isThere();
}

Driver& Driver::tap(Aim aim) {
    if (!isReadyFor(aim)) return *this;
    auto from = aim.at(), to = from + sight::slip();
    down(from);
    glide(from, to, float(tapSteps) / stepsPerSecond);
    return up(to);
}

Driver& Driver::hold(Aim aim, float seconds) {
    if (!isReadyFor(aim)) return *this;
    auto at = aim.at();
    return down(at).wait(seconds).up(at);
}

Driver& Driver::hold(Aim aim, const std::function<bool()>& isEnough) {
    if (!isReadyFor(aim)) return *this;
    auto at = aim.at();
    return down(at).until(isEnough).up(at);
}

Driver& Driver::press(const std::string& text) {
    auto label = find(text);
    if (!label) throw std::runtime_error(fmt::format("no button says \"{}\"", text));
    return tap(label);
}

Driver& Driver::unlock() {
    auto texts = Dictionary::read("strings_theme.xml");
    wait(0.4f);
    for (int number = 1; auto picture : {"kids_red.png", "kids_yellow.png", "kids_green.png"})
        if (shows(texts[fmt::format("lock_{}", number++)])) tap(picture).tap(picture).tap(picture);
    return wait(0.8f);
}

void Driver::glide(Point from, Point to, float seconds) {
    int moves = std::max(1, int(std::max(seconds, from.distance(to) / fastest) * stepsPerSecond));
    for (int i = 1; i <= moves; i++) move(from + (to - from) * (float(i) / moves));
}

Driver& Driver::drag(Aim from, Aim to, float seconds) {
    if (!isReadyFor(from)) return *this;
    if (!from.node()) return trace({from.at(), to.at()}, std::max(seconds, 2.5f / stepsPerSecond));
    Point finger = from.at(), goal = to.at(), grip;
    auto movesIn = [&](float seconds) { return int(std::max(seconds, finger.distance(goal) / fastest) * stepsPerSecond); };
    int moves = std::max(4, movesIn(seconds));
    down(finger);
    auto on = [&](int count) { for (int i = 0; i < count; i++, moves--) move(finger = finger + (goal - finger) / moves); };
    on(2);                                           // some things first jump to the finger
    sight::Hand hand;
    Point before = finger;
    on(1);
    Ref<Node> carried = hand.carried(before, finger);
    if (carried) grip = finger - Aim(carried).box().middle();   // a child looks at the thing, not at its finger
    goal += grip;
    on(moves);
    auto isTaken = [&] { return carried && !carried->isShown(); };
    while (!isTaken() && to.isMissedAt(finger - grip)) {   // it has moved on
        goal = to.at() + grip;
        on(moves = std::max(1, movesIn(0)));
    }
    return up(finger);
}

Driver& Driver::trace(const std::vector<Point>& way, float seconds) {
    ready();
    down(way.at(0));
    for (size_t i = 1; i < way.size(); i++) glide(way[i - 1], way[i], seconds / (way.size() - 1));
    return up(way.back());
}

Driver& Driver::lead(Aim figure, Aim to, const sight::Ground& ground) {
    constexpr float closeBy = 50, there = 8;
    if (!isReadyFor(to)) return *this;
    auto way = ground.way(figure.foot(), to.foot());
    down(way[0]);
    for (size_t i = 0; i < way.size(); i++) {
        if (i % 3 && i + 1 < way.size()) continue;
        bool isLast = i + 1 == way.size();
        auto isBehind = [&] { return figure.isThere() && figure.foot().distance(way[i]) > (isLast ? there : closeBy); };
        for (int waits = 0; waits < 4 || (waits < (isLast ? 40 : 90) && isBehind()); waits++)
            waits > 0 && isLast ? step() : move(way[i] + Point(waits % 2, 0));   // on its way no hand is quite still
    }
    return up(way.back());
}

Driver& Driver::circle(Aim aim, float radius, float turns, float secondsEach) {
    auto middle = aim.box().middle();
    int moves = std::max(2, int(std::abs(turns) * secondsEach * stepsPerSecond));
    std::vector<Point> way;
    for (int i = 0; i <= moves; i++) {
        float angle = radians(360 * turns * i / moves);
        way.push_back(middle + Point(std::sin(angle), std::cos(angle)) * radius);
    }
    return trace(way, 0);
}

Driver& Driver::rub(Aim what, std::function<bool()> isEnough, std::optional<Aim> tool) {
    constexpr float gap = 40, pointsPerSecond = 450;
    Ref<Node> thing = const_cast<Node*>(what.node());
    ready();
    Point finger = tool ? tool->at() : Point();
    if (tool) down(finger);
    auto to = [&](Point next) { glide(finger, next, finger.distance(next) / pointsPerSecond), finger = next; };
    for (int round = 0; round < 6; round++) {
        // Finer each time, since what is left lies between the lines. On a cover they stay inside the edge, as when colouring.
        int pad = dynamic_cast<Canvas*>(thing.get()) ? std::max(1, 3 - (round + 1) / 2) : 0;
        auto ways = sight::Paint(thing).strokes(gap / (round + 1), pad);
        if (isEnough && isEnough()) break;
        for (auto& way : ways) {
            if (isEnough && isEnough()) break;
            if (!tool) down(finger = way[0]);
            for (Point next : way) if (!isEnough || !isEnough()) to(next);
            if (!tool) up(finger);
        }
    }
    return tool ? up(finger) : *this;
}

Driver& Driver::rub(Rect area, std::optional<Aim> tool, float gap) {
    area = area.overlap(Rect({}, engine().view)).grown(-2);
    std::vector<Point> way;
    if (tool) way.push_back(tool->at());
    float side = area.x, other = area.right();
    for (float y = area.top(); y >= area.y; y -= gap, std::swap(side, other)) way.insert(way.end(), {{side, y}, {other, y}});
    return trace(way, 0.2f * way.size());
}

Driver& Driver::back() {
    engine().keyReleased(Key::Back);
    return step();
}

Driver& Driver::picture(const std::string& file) {
    auto path = built / "pictures" / file;   // a full path stays as it is
    fs::create_directories(path.parent_path());
    if (!window::picture().savePng(path)) throw std::runtime_error(fmt::format("{} can't be written", path.string()));
    return *this;
}

bool Driver::hears(const std::string& file) const {
    return std::ranges::any_of(effects::heard(), [&](auto& sound) { return sound.file.ends_with("/" + file); });
}

const Node* Driver::find(const std::string& text) const { return findLabel(engine().scene(), text); }

void moveIn(const std::string& deviceLanguage) {
    static Home home;
    setenv("SDL_AUDIODRIVER", "dummy", 0);
    engine().play(nullptr);
    for (auto reason : {Engine::Background, Engine::Page, Engine::Film, Engine::Dialog}) engine().resume(reason);
    engine().quit(false);
    http::dropAll();                       // the last test's requests
    effects::stopAll();                    // and its voices
    Texture::poolSize = 96 << 20;          // large, since a walk opens its game five times
    Texture::sharpness = getenv("SHARPNESS") ? std::atoi(getenv("SHARPNESS")) : 2;   // most screens are wider than the view
    Util::emptyCaches();                   // one game's frames must not stand in for those that the next one lacks
    fs::remove_all(home.folder);
    files::setWritable(home.folder);
    files::setPackage(built / "content" / "package");
    store::open(files::writable() + "store.db");
    scriptedHost = {};
    scriptedHost.language = deviceLanguage;
    host = &scriptedHost;
    App::prepare();
    dealTheChance(deviceLanguage);
}

void unpackHost(const std::string& archive) {
    putLinks(unpacked(archive).string(), files::writable());
}

Driver play(Ref<Scene> scene) {
    engine().play(scene);
    return {};
}

void settleIn(Theme theme, Language language) {
    moveIn(language == Language::Korean ? "ko" : "en");
    for (auto consent : {"check_privacy", "isPolicy"}) store::set(consent, true);
    store::set("current_theme_key", int(theme));
    auto resources = fmt::format("mibe/{}/default_resource_v2.zip", themeWord(theme));
    if (fs::exists(built / "content" / "host" / resources)) unpackHost(resources);
    Util::initResData("Raza");
    Util::slotCount = 10;
    Util::initFaceData();
}

Driver play(const GameId& id, Language language) {
    settleIn(id.theme, language);
    unpackHost(fmt::format("mibe/{}/game/game{}_{}.zip", themeWord(id.theme), id.category, id.index));
    store::set(packKey(id), ContentPack::present);
    Util::gameCategory = id.category;
    Util::gameIndex = id.index;
    if (!std::ranges::count(games(), id, &Game::id))
        throw std::runtime_error(fmt::format("{} isn't in this program: its walk must include its header", packKey(id)));
    auto scene = createGameScene(id);
    if (!scene) throw std::runtime_error(fmt::format("{} can't start", packKey(id)));
    return play(scene);
}

Driver launch() {
    App::launch();
    return {};
}
