#pragma once
#include "Bexa/Town.h"
#include "layer/FindLayer.h"
#include "layer/Jigsaw_PuzzleLayer.h"
#include "layer/SketchLayer.h"
#include "layer/StickerLayer.h"
#include "layer/TileGame.h"

// A small made-up game with a bit of everything, for the tests and for whoever writes the next game: six booths
// of a fair, each worth a card; all but the last are ready-made stages. It borrows the bus's pictures.
class GameFair : public GameScene {
public:
    GameFair() { customs = townCustoms("job"); }
    bool init() override { return GameScene::init({.itemSlots = 6}); }

    void gameBegin() override {
        booth = Wipe;
        openBooth();
        after(1, [this] { playNarration(pack("narr_1.mp3")); });
    }

    // A booth is done: a card for it, and on to the next one.
    void boothDone() {
        showGetItemPopup(sheets::find(fmt::format("1-{}.png", booth + 1)), booth + 1);
        after(3, [this] {
            stage->removeChildren();
            booth++;
            booth == Closed ? initEndingScene() : openBooth();
        });
    }

    enum Booth { Wipe, Stickers, Hidden, Differences, Jigsaw, WayHome, Closed };
    int booth = Wipe;
    int reported = 0;
    static constexpr Point spots[] = {{300, 300}, {500, 400}, {700, 300}};

private:
    void openBooth() {
        if (booth == WayHome) return openWayHome();
        auto layer = stage->add(makeBooth());
        layer->over = [this] { boothDone(); };
        layer->actionFormat = [this](Node*) { reported++; };
        layer->open();
        layer->explain();
    }

    // A friend walks to where the child taps, around the pond, until it is home.
    void openWayHome() {
        stage->add(packSprite("ed.jpg"), middle());
        auto walker = stage->add(packSkeleton("bus_1_b"), spots[0]);
        auto tiles = TileGame::createWithInfo(16, 10, stage, {}, size);
        for (int row = 2; row < 8; row++) tiles->setInterruptTile(8, row);
        stage->onTouch([=, this](const Touch& touch) {
            std::vector<Action> steps;
            for (auto tile : tiles->getMoveTileList(walker->position, touch.at, false, 8)) steps.push_back(moveTo(0.1f, tile->centre));
            steps.push_back([=, this] {
                if (walker->position.distance(spots[2]) > 60) return;
                stage->stopTouches();
                boothDone();
            });
            walker->stopActions();
            walker->run(sequence(steps));
            return true;
        });
    }

    Ref<GameFormatLayer> makeBooth() {
        std::vector<HitCircle> circles;
        for (auto spot : spots) circles.push_back({spot, 60});
        switch (booth) {
            case Wipe:
                return SketchLayer::create({.picture = packSprite("ed.jpg"), .cover = packSprite("op.jpg"), .position = middle(),
                                            .points = {std::begin(spots), std::end(spots)}, .needed = 3});
            case Stickers: {
                StickerLayer::Task task{.background = packSprite("ed.jpg")};
                for (int i = 0; i < 3; i++) {
                    auto picture = [&] { return Sprite::frame("bus_1_a_{}.png", i + 4); };
                    task.stickers.push_back({picture(), picture(), picture(), {200 + 300 * i, 60}, spots[i]});
                }
                return StickerLayer::create(std::move(task));
            }
            case Hidden:
                return FindHiidenLayer::create(packSprite("op.jpg"), white, {Sprite::frame("home.png"), Sprite::frame("home.png"), Sprite::frame("home.png")}, circles);
            case Differences: return FindWrongLayer::create(packSprite("op.jpg"), packSprite("op.jpg"), circles);
            default:
                return Jigsaw_PuzzleLayer::create(packSprite("ed.jpg"), Sprite::of(Texture::file(pack("op.jpg")), Rect(200, 40, 546, 546)));
        }
    }
};
