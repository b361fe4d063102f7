#include "driver/Sight.h"
#include "bones/Skeleton.h"
#include "common/Paint.h"
#include "draw/Canvas.h"
#include "driver/Driver.h"
#include "widget/Menu.h"
#include <fnmatch.h>
#include <queue>
#include <ranges>
#include <set>
#include <stdexcept>

namespace {
constexpr int faint = 24;          // of 255

// Draws one thing alone, or the whole scene, with `corner` at the lower left.
struct Lens : Node {
    Lens(Node* thing, Point corner, float zoom) : thing(thing), corner(corner), zoom(zoom) {}
    Node* thing;
    Point corner;
    float zoom;
    void visit(Painter& painter, const Affine&, Color) override {
        Affine view{.a = zoom, .d = zoom, .tx = -corner.x * zoom, .ty = -corner.y * zoom};
        thing->visit(painter, thing->parent() ? view * thing->parent()->toWorld() : view);
    }
};

Image lookAt(const Node* thing, Rect area, float zoom) {
    auto size = Size(std::max(1.0f, std::round(area.width * zoom)), std::max(1.0f, std::round(area.height * zoom)));
    auto lens = make<Lens>(const_cast<Node*>(thing), Point(area.x, area.y), zoom);
    return Canvas::snapshot(lens, size);
}

bool differ(const uint8_t* a, const uint8_t* b) {
    bool areSolid = a[3] > 200 && b[3] > 200;
    return areSolid ? std::abs(a[0] - b[0]) + std::abs(a[1] - b[1]) + std::abs(a[2] - b[2]) > faint : std::abs(a[3] - b[3]) > 100;
}

// To a child, nearly white is white, and dark colours look alike.
bool differPlainly(const uint8_t* a, const uint8_t* b) {
    constexpr int pale = 200, tint = 55, dark = 110, ink = 100;
    auto [least, most] = std::minmax({a[0], a[1], a[2], b[0], b[1], b[2]});
    return std::abs(a[0] - b[0]) + std::abs(a[1] - b[1]) + std::abs(a[2] - b[2]) > (least > pale ? tint : most < dark ? ink : faint);
}

// A node without a size has the box of its children.
Rect boxOf(const Node* thing) {
    auto box = thing->worldBox();
    if (box.width > 0 && box.height > 0) return box;
    std::vector<Point> corners;
    for (auto& child : thing->children())
        if (auto part = boxOf(child); child->visible && part.width > 0) corners.insert(corners.end(), {{part.x, part.y}, {part.right(), part.top()}});
    return corners.empty() ? box : boxAround(corners);
}

void descend(Node* node, const std::function<void(Node*)>& call) {
    if (!node || !node->visible) return;
    if (auto button = dynamic_cast<MenuItem*>(node)) button->setHeld(button->isHeld());   // makes the right one of its pictures visible, as drawing does
    call(node);
    for (auto& child : node->children()) descend(child, call);
}

std::vector<MenuItem*> buttonsBefore(const Node* thing) {
    std::vector<MenuItem*> buttons;
    auto box = boxOf(thing);
    std::set<const Node*> itself;                    // with all that is on it
    bool isBefore = false;
    descend(engine().scene(), [&](Node* node) {
        isBefore |= node == thing;
        if (node == thing || itself.contains(node->parent())) itself.insert(node);
        auto button = dynamic_cast<MenuItem*>(node);
        if (!isBefore || !button || !button->enabled || !button->normalPicture() || itself.contains(node)) return;
        if (button->worldBox().meets(box)) buttons.push_back(button);
    });
    return buttons;
}

bool isCalled(const Node* node, const std::string& name) {
    return !fnmatch(name.c_str(), sight::nameOf(node).c_str(), 0) || !fnmatch(name.c_str(), node->name.c_str(), 0);
}
}

void sight::forEachShown(const std::function<void(Node*)>& call) { descend(engine().scene(), call); }

bool sight::isOnScreen(const Node* node) { return node->worldBox().meets(Rect({}, engine().view).grown(-1)); }

std::string sight::nameOf(const Node* node) {
    auto sprite = dynamic_cast<const Sprite*>(node);
    auto frame = sprite ? sprite->picture() : nullptr;
    auto name = !frame ? "" : !frame->name.empty() || !frame->texture ? frame->name : frame->texture->path;
    return name.empty() ? node->name : name.substr(name.rfind('/') + 1);
}

int sight::differingPixels(const Image& one, const Image& other) {
    int count = 0;
    for (size_t i = 0, end = std::min(one.pixels.size(), other.pixels.size()); i < end; i += 4) count += differ(&one.pixels[i], &other.pixels[i]);
    return count;
}

std::mt19937 sight::whim;

Point sight::slip() {
    constexpr int most = 15;
    float angle = radians(float(whim() % 360)), far = float(whim() % (most + 1));
    return Point(std::cos(angle), std::sin(angle)) * far;
}

sight::Paint::Paint(const Node* thing, bool evenOnItsLike) : area(boxOf(thing).overlap(Rect({}, engine().view))) {
    auto scene = thing->scene();
    if (!scene || !thing->isShown() || area.width < 1 || area.height < 1) return;
    auto node = const_cast<Node*>(thing);
    if (auto button = dynamic_cast<MenuItem*>(node->parent())) node = button;   // drawing it makes its picture visible again
    auto with = lookAt(scene, area, 1 / grain);
    node->visible = false;
    auto without = lookAt(scene, area, 1 / grain);
    node->visible = true;
    columns = with.width;
    rows = with.height;
    seen.resize(columns * rows);
    auto alone = evenOnItsLike ? lookAt(thing, area, 1 / grain) : Image();
    for (size_t i = 0; i < seen.size(); i++) {
        int solid = evenOnItsLike ? alone.pixels[4 * i + 3] : 255;
        bool isAsAlone = evenOnItsLike && solid > 200 && !differ(&with.pixels[4 * i], &alone.pixels[4 * i]);
        bool isSeen = isAsAlone || differ(&with.pixels[4 * i], &without.pixels[4 * i]);
        count += isSeen;
        bool isPlain = differPlainly(&with.pixels[4 * i], &without.pixels[4 * i]);
        seen[i] = !isSeen ? No : solid < 2 * faint ? Barely : !isPlain ? Faintly : isAsAlone ? Openly : Plainly;
    }
    for (auto button : buttonsBefore(thing))         // a round one answers in its corners, too, through which the thing is seen
        for (int i = 0; i < int(seen.size()); i++) if (button->covers(at(i % columns, i / columns))) seen[i] = No;
}

std::vector<char> sight::Paint::roomFor(int pad, Seen least) const {
    std::vector<int> inARow(seen.size());            // how many visible cells in a row end here
    for (size_t i = 0; i < seen.size(); i++) inARow[i] = seen[i] < least ? 0 : i % columns ? inARow[i - 1] + 1 : 1;
    std::vector<std::pair<int, int>> fingertip;      // a disc, by rows: where each ends, and how wide it is
    for (int y = -pad; y <= pad; y++) {
        int half = int(std::sqrt(pad * pad - y * y));
        fingertip.emplace_back(y * columns + half, 2 * half + 1);
    }
    std::vector<char> room(seen.size());
    for (int row = pad; row < rows - pad; row++)
        for (int column = pad; column < columns - pad; column++) {
            auto here = &inARow[row * columns + column];
            room[row * columns + column] = *here && std::ranges::all_of(fingertip, [=](auto& part) { return here[part.first] >= part.second; });
        }
    return room;
}

Point sight::Paint::anywhere() const {
    for (auto [pad, least] : {std::pair{4, Openly}, {4, Faintly}, {2, Faintly}, {1, Faintly}, {0, Faintly}, {0, Barely}}) {
        auto room = roomFor(pad, least);
        std::vector<Point> places;
        for (int i = 0; i < int(room.size()); i++) if (room[i]) places.push_back(at(i % columns, i / columns));
        if (!places.empty()) return places[whim() % places.size()];
    }
    throw std::runtime_error("nothing is seen");
}

std::vector<std::vector<Point>> sight::Paint::strokes(float gap, int pad) const {
    auto room = roomFor(pad, Plainly);
    auto has = [&](int column, int row) { return column >= 0 && row >= 0 && column < columns && row < rows && room[row * columns + column]; };
    auto isOn = [&](Point place) { return has(int((place.x - area.x) / grain), int((area.top() - place.y) / grain)); };
    std::vector<std::vector<Point>> all;
    constexpr float aBubble = 40;                    // points; over such a gap the finger stays down
    auto isPaintedUpTo = [&](Point to) {
        Point from = all.back().back();
        float clean = 0;
        for (float way = from.distance(to), gone = grain; gone < way && clean <= aBubble; gone += grain)
            clean = isOn(from + (to - from) * (gone / way)) ? 0 : clean + grain;
        return clean <= aBubble;
    };
    auto add = [&](Point from, Point to) {
        if (all.empty() || !isPaintedUpTo(from)) all.emplace_back();   // it lifts over what is clean already
        all.back().insert(all.back().end(), {from, to});
    };
    int step = std::max(1, int(gap / grain));
    if (empty()) return all;
    bool isBack = false;
    for (int row = std::min(step, rows) / 2; row < rows; row += step, isBack = !isBack) {
        std::vector<std::pair<Point, Point>> line;
        for (int column = 0, from = -1; column <= columns; column++) {
            if (has(column, row)) from = from < 0 ? column : from;
            else if (from >= 0) line.push_back({at(std::exchange(from, -1), row), at(column - 1, row)});
        }
        if (isBack) for (auto& part : std::views::reverse(line)) add(part.second, part.first);
        else for (auto& part : line) add(part.first, part.second);
    }
    return all;
}

float sight::covered(const Node* thing, const std::vector<Ref<Node>>& by) {
    float seen = Paint(thing, true).count;
    for (auto& one : by) one->visible = false;
    float whole = Paint(thing, true).count;
    for (auto& one : by) one->visible = true;
    return 1 - seen / whole;
}

sight::Hand::Hand() {
    forEachShown([&](Node* node) { if (node->parent()) places.push_back({node, node->parent()->toWorld(node->position)}); });
}

// A tool may be held beside the finger. What goes the same way farther off goes by itself.
Node* sight::Hand::carried(Point before, Point after) const {
    constexpr int armsLength = 200;
    Point way = after - before;
    if (way.length() < 2) return nullptr;
    Node* beside = nullptr;
    for (auto& [node, place] : places) {
        if (!node->parent() || !node->isShown()) continue;
        auto box = boxOf(node);
        bool isHandy = box.width > 0 && box.width < 0.8f * engine().view.width;
        if (!isHandy || (node->parent()->toWorld(node->position) - place).distance(way) >= 0.3f * way.length()) continue;
        if (box.has(after)) return node;
        if (!beside && box.grown(armsLength).has(after)) beside = node;
    }
    return beside;
}

sight::Ground::Ground(const std::string& figure, float room, const std::string& figures) {
    constexpr int plainly = 66, aSpeck = 20, besideAWall = 30, throughAWall = 2000;
    constexpr int side = grain;                      // of a cell, in pixels
    auto hidden = Driver().things(figures);
    for (auto& one : Driver().things(figure)) hidden.push_back(one);
    for (auto& one : hidden) one->visible = false;
    auto view = lookAt(engine().scene(), Rect({}, engine().view), 1);   // drawn any smaller, sharp pictures lose outlines
    for (auto& one : hidden) one->visible = true;

    columns = view.width / side;
    rows = view.height / side;
    using Look = std::array<int, 3>;
    auto lookOf = [&](int left, int top, int size) {
        Look sum{};
        for (int i = 0; i < size * size; i++) {
            auto pixel = view.at(std::clamp(left + i % size, 0, view.width - 1), std::clamp(top + i / size, 0, view.height - 1));
            sum[0] += pixel.r, sum[1] += pixel.g, sum[2] += pixel.b;
        }
        for (int& part : sum) part /= size * size;
        return sum;
    };
    std::vector<Look> looks;
    for (int cell = 0; cell < columns * rows; cell++) looks.push_back(lookOf(cell % columns * side, cell / columns * side, side));
    std::vector<char> isWall(columns * rows);        // edge detection: a glow or a shadow has no sharp edge
    auto differ = [&](int one, int other) {
        int sum = 0;
        for (int part = 0; part < 3; part++) sum += std::abs(looks[one][part] - looks[other][part]);
        return sum > plainly;
    };
    for (int cell = 0; cell < columns * rows; cell++) {
        int column = cell % columns, row = cell / columns;
        isWall[cell] = (column > 0 && column + 1 < columns && differ(cell - 1, cell + 1)) || (row > 0 && row + 1 < rows && differ(cell - columns, cell + columns));
    }

    toil.assign(columns * rows, 1);
    auto around = [&](int cell, int reach, auto&& call) {
        for (int y = -reach; y <= reach; y++)
            for (int x = -reach; x <= reach; x++)
                if (int column = cell % columns + x, row = cell / columns + y;
                    x * x + y * y <= reach * reach && column >= 0 && row >= 0 && column < columns && row < rows) call(row * columns + column);
    };
    for (int first = 0; first < columns * rows; first++) {
        std::vector<int> patch;
        if (isWall[first]) patch.push_back(first), isWall[first] = false;
        for (size_t i = 0; i < patch.size(); i++)
            around(patch[i], 1, [&](int next) { if (std::exchange(isWall[next], false)) patch.push_back(next); });
        if (patch.size() < aSpeck) continue;         // a flower, or a wave
        for (int cell : patch) {
            around(cell, int(room / grain), [&](int near) { toil[near] = std::max(toil[near], besideAWall); });
            toil[cell] = throughAWall;
        }
    }
}

int sight::Ground::cellAt(Point at) const {
    return std::clamp(int((engine().view.height - at.y) / grain), 0, rows - 1) * columns + std::clamp(int(at.x / grain), 0, columns - 1);
}

std::vector<Point> sight::Ground::way(Point from, Point to) const {
    int start = cellAt(from), goal = cellAt(to);
    std::vector<int> toils(columns * rows, INT_MAX), next(columns * rows, goal);
    std::priority_queue<std::pair<int, int>, std::vector<std::pair<int, int>>, std::greater<>> open;
    open.emplace(toils[goal] = 0, goal);
    while (!open.empty() && toils[start] == INT_MAX) {
        auto [done, cell] = open.top();
        open.pop();
        if (done > toils[cell]) continue;
        int column = cell % columns, row = cell / columns;
        for (auto [x, y] : {std::pair{column - 1, row}, {column + 1, row}, {column, row - 1}, {column, row + 1}}) {
            if (x < 0 || y < 0 || x >= columns || y >= rows) continue;
            int neighbour = y * columns + x, sum = done + toil[neighbour];
            if (sum < toils[neighbour]) next[neighbour] = cell, open.emplace(toils[neighbour] = sum, neighbour);
        }
    }
    std::vector<Point> points;
    for (int cell = start; cell != goal; cell = next[cell])
        points.push_back(Point((cell % columns + 0.5f) * grain, engine().view.height - (cell / columns + 0.5f) * grain));
    points.push_back(to);
    return points;
}

float sight::likeness(const Node* one, const Node* other) {
    constexpr int side = 24;
    auto outline = [](const Node* thing) {           // of its pixels: a small thing may have a large box, so that it is easy to touch
        auto picture = lookAt(thing, boxOf(thing), 0.5f);
        auto isSolid = [&](int x, int y) { return picture.at(x, y).a > 100; };
        int left = picture.width, right = 0, low = picture.height, high = 0;
        for (int y = 0; y < picture.height; y++)
            for (int x = 0; x < picture.width; x++)
                if (isSolid(x, y)) left = std::min(left, x), right = std::max(right, x + 1), low = std::min(low, y), high = std::max(high, y + 1);
        int width = std::max(1, right - left), height = std::max(1, high - low);
        std::vector<bool> solid;
        for (int i = 0; i < side * side; i++)
            solid.push_back(right > 0 && isSolid(left + i % side * width / side, low + i / side * height / side));
        return std::pair(solid, float(width) / height);
    };
    auto [a, slimA] = outline(one);
    auto [b, slimB] = outline(other);
    float both = 0, any = 1;
    for (size_t i = 0; i < a.size(); i++) both += a[i] && b[i], any += a[i] || b[i];
    return both / any * std::min(slimA / slimB, slimB / slimA);
}

namespace {
// The mean colour of its most frequent hue; white if it has only greys.
Color colourOf(const Node* thing) {
    constexpr int bright = 60, hues = 12;
    struct Patch { int count = 0, r = 0, g = 0, b = 0; };
    std::array<Patch, hues> patches;
    auto picture = lookAt(thing, boxOf(thing), 0.5f);
    for (int y = 0; y < picture.height; y++)
        for (int x = 0; x < picture.width; x++) {
            auto [r, g, b, a] = picture.at(x, y);
            int most = std::max({r, g, b}), range = most - std::min({r, g, b});
            if (a < 200 || range < bright) continue;
            float hue = most == r ? float(g - b) / range : most == g ? 2 + float(b - r) / range : 4 + float(r - g) / range;
            auto& patch = patches[(hues + int(std::lround(hue * hues / 6))) % hues];
            patch.count++, patch.r += r, patch.g += g, patch.b += b;
        }
    auto [count, r, g, b] = std::ranges::max(patches, {}, &Patch::count);
    return count == 0 ? white : Color(r / count, g / count, b / count);
}
}

Ref<Node> sight::ofColour(const Node* thing, const std::vector<Ref<Node>>& all) {
    constexpr int alike = 60;
    auto colour = colourOf(thing);
    auto unlike = [=](auto& one) {
        auto other = colourOf(one);
        return std::abs(colour.r - other.r) + std::abs(colour.g - other.g) + std::abs(colour.b - other.b);
    };
    auto best = std::ranges::min_element(all, {}, unlike);
    return best == all.end() || unlike(*best) > alike ? nullptr : *best;
}

std::optional<Point> sight::partOf(Skeleton* figure, const std::string& slot) {
    constexpr float zoom = 0.5f;
    constexpr int aSpeck = 20;
    auto area = boxOf(figure).overlap(Rect({}, engine().view));
    auto with = lookAt(figure->scene(), area, zoom);
    float alpha = figure->slotAlpha(slot);
    figure->setSlotAlpha(slot, 0);
    auto without = lookAt(figure->scene(), area, zoom);
    figure->setSlotAlpha(slot, alpha);
    Point sum;
    int count = 0;
    for (int y = 0; y < with.height; y++)
        for (int x = 0; x < with.width; x++)
            if (int i = 4 * (y * with.width + x); differ(&with.pixels[i], &without.pixels[i])) sum += Point(x + 0.5f, y + 0.5f), count++;
    if (count < aSpeck) return {};
    return Point(area.x + sum.x / count / zoom, area.top() - sum.y / count / zoom);
}

Point sight::partOf(const std::string& figure, const std::string& slot) {
    auto part = partOf(dynamic_cast<Skeleton*>(Driver().thing(figure)), slot);
    return part ? *part : throw std::runtime_error(fmt::format("nobody sees the {} of \"{}\"", slot, figure));
}

Point sight::below(const std::string& arrow) {
    Rect box = Aim(arrow).box();
    return {box.middle().x, box.y - 40};
}

namespace {
struct Twin {
    Point at;
    float difference = 1e9f;                         // mean per pixel
};

// Walks spend much of their time here, so it is optimised, and runs without sanitizers.
[[gnu::no_sanitize("address", "undefined"), gnu::optimize("O3")]]
int difference(const uint8_t* one, const uint8_t* other, size_t size) {
    int sum = 0;
    for (size_t i = 0; i < size; i++) sum += std::abs(one[i] - other[i]);
    return sum;
}

Twin findTwin(const Node* thing, Rect part, bool inAnySize) {
    constexpr float zoom = 1 / 5.0f;
    auto node = const_cast<Node*>(thing);
    auto box = boxOf(thing);
    auto small = [&](float size) { return lookAt(thing, box, zoom * size); };
    node->visible = false;
    auto picture = lookAt(thing->scene(), part, zoom);
    node->visible = true;
    for (size_t i = 3; i < picture.pixels.size(); i += 4) picture.pixels[i] = 0;   // only its colours count
    Twin best{part.middle()};
    struct Strip { int x, y; std::vector<uint8_t> pixels; };   // a run of opaque ones
    struct Look { float size = 1, pale = 0; };
    static const std::vector<Look> sizes{{1}, {0.85f}, {0.72f}, {0.6f}, {0.5f}, {1.2f}, {1.4f}, {1.7f}}, shades{{1, 0}, {1, 0.45f}, {1, 0.55f}, {1, 0.65f}, {1, 0.75f}};
    for (auto [size, pale] : inAnySize ? sizes : shades) {
        auto patch = small(size);
        auto faded = [pale = pale](int part) { return uint8_t(part + (255 - part) * pale); };
        std::vector<Strip> strips;
        int solid = 0;
        for (int y = 0; y < patch.height; y++)
            for (int x = 0, end = -1; x < patch.width; x++)
                if (auto colour = patch.at(x, y); colour.a > 200) {
                    if (end != x) strips.push_back({x, y, {}});
                    strips.back().pixels.insert(strips.back().pixels.end(), {faded(colour.r), faded(colour.g), faded(colour.b), 0});
                    end = x + 1;
                    solid++;
                }
        for (int top = 0; top + patch.height <= picture.height && solid; top++)
            for (int left = 0; left + patch.width <= picture.width; left++) {
                float sum = 0, enough = best.difference * solid;
                for (auto& [x, y, pixels] : strips) {
                    sum += difference(&picture.pixels[4 * ((top + y) * picture.width + left + x)], pixels.data(), pixels.size());
                    if (sum >= enough) break;
                }
                if (sum >= enough) continue;
                best = {Point(part.x + (left + patch.width / 2.0f) / zoom, part.top() - (top + patch.height / 2.0f) / zoom), sum / solid};
            }
    }
    return best;
}
}

Point sight::twinOf(const Node* thing, Rect part, bool inAnySize) { return findTwin(thing, part, inAnySize).at; }

Ref<Node> sight::shownIn(Rect part, const std::vector<Ref<Node>>& things) {
    return std::ranges::min(things, {}, [=](auto& thing) { return findTwin(thing, part, true).difference; });
}

Rect sight::pauseButton() {
    auto [width, height] = engine().view;
    return {width - 100, height - 100, 100, 100};
}

std::vector<Point> sight::differences(Rect left) {
    constexpr float zoom = 0.25f;
    constexpr int aSpeck = 6;
    auto one = lookAt(engine().scene(), left, zoom), other = lookAt(engine().scene(), Rect({left.right(), left.y}, left.size()), zoom);
    int columns = one.width, rows = one.height;
    std::vector<bool> open(columns * rows);
    for (size_t i = 0; i < open.size(); i++) open[i] = differ(&one.pixels[4 * i], &other.pixels[4 * i]);
    std::vector<Point> places;
    for (int first = 0; first < columns * rows; first++) {
        std::vector<int> patch;
        if (open[first]) patch.push_back(first), open[first] = false;
        for (size_t i = 0; i < patch.size(); i++)
            for (int y = -1; y <= 1; y++)
                for (int x = -1; x <= 1; x++) {
                    int column = patch[i] % columns + x, row = patch[i] / columns + y, next = row * columns + column;
                    if (column < 0 || row < 0 || column >= columns || row >= rows || !open[next]) continue;
                    patch.push_back(next);
                    open[next] = false;
                }
        if (patch.size() < aSpeck) continue;
        Point sum;
        for (int cell : patch) sum += Point(cell % columns + 0.5f, cell / columns + 0.5f);
        auto place = Point(left.x, left.top()) + Point(sum.x, -sum.y) / (zoom * patch.size());
        if (!pauseButton().has(place + Point(left.width, 0))) places.push_back(place);
    }
    return places;
}

Aim::Aim(const Node* node) : given(const_cast<Node*>(node)) {
    if (!node) throw std::runtime_error("the finger aims at nothing");
}

Aim::Aim(const Node* node, Point inIt) : Aim(node) {
    place = inIt;
    isInIt = true;
}

Aim::Aim(const std::string& name) : name(name) {}

const Node* Aim::node() const { return name.empty() ? given.get() : Driver().thing(name); }

Rect Aim::box() const {
    auto thing = node();
    return thing ? boxOf(thing) : Rect(place, Size());
}

Point Aim::foot() const { return {box().middle().x, box().y + 0.2f * box().height}; }

void Aim::fail(const Node* thing, const char* fault) const {
    auto at = boxOf(thing).middle();
    throw std::runtime_error(fmt::format("\"{}\" at ({:.0f}, {:.0f}) is {}", sight::nameOf(thing), at.x, at.y, fault));
}

bool Aim::isThere() const {
    if (!name.empty()) return Driver().sees(name);
    return !given || (given->scene() && given->isShown() && sight::isOnScreen(given));
}

const Node* Aim::seen() const {
    auto thing = node();
    if (thing && (!thing->scene() || !thing->isShown())) fail(thing, "hidden");
    if (thing && !sight::isOnScreen(thing)) fail(thing, "off the screen");
    return thing;
}

Point Aim::at() const {
    auto thing = seen();
    if (!thing || isInIt) return thing ? thing->toWorld(place) : place;
    sight::Paint paint(thing, true);
    if (paint.empty()) fail(thing, "clear, or covered");
    return paint.anywhere();
}

bool Aim::isMissedAt(Point at) const {
    auto thing = isInIt || !isThere() ? nullptr : const_cast<Node*>(node());
    return thing && !isPaintedAt(thing, at, 4) && !sight::Paint(thing, true).empty();
}

std::vector<Ref<Node>> Driver::things(const std::string& name) const {
    std::vector<Ref<Node>> found;
    sight::forEachShown([&](Node* node) { if (node->opacity > 0 && isCalled(node, name) && sight::isOnScreen(node)) found.push_back(node); });
    return found;
}

Node* Driver::thing(const std::string& name) const {
    auto found = things(name);
    if (found.empty()) throw std::runtime_error(fmt::format("\"{}\" is hidden, off the screen, or not there", name));
    return found.back();
}
