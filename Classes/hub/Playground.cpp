#include "hub/Playground.h"
#include "Sounds.h"
#include "common/Weather.h"
#include "room/LayerMyRoomTheme.h"

namespace {
enum Weather { Rain = 1, Snow = 2 };
constexpr Size usualPanel{1640, 960};
constexpr int mostPanels = 99, mostThings = 100;
constexpr float farthest = 100'000;
constexpr float rainSeconds = 0.01f;

// Whole numbers only: 1.0 isn't one.
int whole(const Json& value, int otherwise = 0) { return value.isInteger() ? value.integer() : otherwise; }

// "0", "1", "2" ... as far as they go
template <class Call> void eachNumbered(const Json& list, int most, Call call) {
    for (int i = 0; i < most; i++) {
        auto entry = list[std::to_string(i)];
        if (!entry) return;
        call(entry, i);
    }
}
}

Playground::Playground(std::function<void(int)> askForVoice) : askForVoice(std::move(askForVoice)) {
    onTouch([this](const Touch& t) { return touchBegan(t); }, [this](const Touch& t) { touchMoved(t); }, [this](const Touch& t) { touchEnded(t); }, false);
    initTheme();
    everyStep([this](float dt) { gameSchedule(dt); });
}

// The friends wait while another screen is in front.
void Playground::setPause(bool waits) {
    auto hold = [waits](Node* node) { waits ? node->pause() : node->resume(); };
    hold(this);
    for (auto drops : rains) hold(drops);
    for (auto& item : tappableItems) hold(item.body);
    for (auto& walker : walkers) {
        if (waits) walker->wait();
        hold(walker->container);
    }
}

void Playground::initTheme() {
    Json data;
    auto open = [&](const std::string& name) {
        themeFolder = themeFolderOf(name);
        playBackground(themeFolder + "back.mp3");
        data = Json::file(themeFolder + "theme_data.json");
    };
    open(chosenTheme());
    if (!data) {
        chooseTheme(firstTheme);
        open(firstTheme);
    }

    int weather = whole(data["weather"]);
    shadowsVisible = !data["noshadow"];
    themeSize = {};
    eachNumbered(data, mostPanels, [&](const Json& panel, int i) {
        addPanel(panel, i);
        if (i == 0 && weather == Snow) frontPanel->add(snow(frontPanel->size, 100, 25, {100, 50}));
        bool isLast = !data[std::to_string(i + 1)];
        eachNumbered(panel["item"], mostThings, [&](const Json& item, int z) { addItem(frontPanel, item, z); });
        addCharacters(frontPanel, panel["char"], isLast);
    });
    if (panels.empty()) addPanel({}, 0);
    scrollMinX = std::min(0.0f, size.width - frontPanel->size.width);
    scrollMinY = std::min(0.0f, size.height - themeSize.height);
    pan({scrollMinX / 2, 0});

    int inFront = int(panels.size());
    if (weather == Snow) add(snow(size, 50, 30, {100, 30}))->z = inFront;
    if (weather == Rain) {
        Size sky{size.width, themeSize.height};
        rains = {add(rain(sky, rainSeconds, 0.5f), {}, 0), add(rain(sky, rainSeconds), {}, inFront)};
    }
    makeHuman();
}

void Playground::addPanel(const Json& data, int index) {
    Ref<Node> panel = Node::create();
    if (auto name = data["name"].text(); !name.empty()) panel = Sprite::file(themeFolder + name);
    else panel->size = {whole(data["width"]), whole(data["height"])};
    if (panel->size.width <= 0 || panel->size.height <= 0) panel->size = usualPanel;
    panel->anchor = {};
    frontPanel = add(panel, {}, index);
    panels.push_back(panel);
    if (index == 0) themeSize.height = panel->size.height;

    if (auto name = data["sub"].text(); !name.empty()) {
        auto glow = panel->add(Sprite::file(themeFolder + name));
        glow->anchor = {};
        glow->run(sequence(fadeOut(2), fadeIn(2)).forever());
    }
}

void Playground::addCharacters(Node* panel, const Json& list, bool isLast) {
    // One byte for each who lives on the last panel: 0 hides it.
    auto shown = isLast ? files::read(themeFolder + "chardata.dat") : std::nullopt;
    eachNumbered(list, mostThings, [&](const Json& data, int i) {
        auto name = data["name"].text();
        bool isHidden = shown && i < int(shown->size()) && !(*shown)[size_t(i)];
        if (isHidden || name.empty()) return;

        auto file = themeFolder + name, left = file + "_left", right = file + "_right";
        bool hasRight = files::exists(right + ".json");
        if (!hasRight && !files::exists(left + ".json")) left = file;
        auto walker = std::make_unique<FriendSprite>(left + ".json", left + ".atlas", hasRight ? right + ".json" : "", right + ".atlas", data["scale"].number(1));

        auto area = data["move"];
        auto bounded = [](float at) { return int(std::clamp(at, -farthest, farthest)); };
        auto [minX, maxX] = std::minmax({bounded(area[0].number()), bounded(area[2].number())});
        auto [minY, maxY] = std::minmax({bounded(themeSize.height - area[3].number()), bounded(themeSize.height - area[1].number())});
        walker->minX = minX;
        walker->maxX = maxX;
        walker->minY = minY;
        walker->maxY = maxY;
        walker->airborne = float(maxY - minY) > 0.4f * size.height;
        for (int voice = 0; voice < 3; voice++) walker->voices[voice] = fmt::format("{}_{}.mp3", file, voice + 1);
        walker->liftSound = file + "_s.mp3";
        settle(std::move(walker), panel, "walk");
    });
}
