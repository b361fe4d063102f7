/*
 * Keeps the round of pictures for the searching games, reads their places, and shows misses,
 * dimming and the change to the next picture.
 */
#include "Mirel/art/SearchGame.h"
#include "base/Json.h"
#include "task/Draws.h"

void SearchGame::shufflePictures(int firstId, int count) {
    order = shuffledNumbers(firstId, count);
    std::erase_if(order, [this](int id) { return readPlaces(id).empty(); });
}

std::vector<ItemData> SearchGame::readPlaces(int id) const {
    auto data = Json::file(pack("data_{}.json", id))["data"];
    std::vector<ItemData> places;
    // Three numbers make a place: x, y and radius. An incomplete group at the end is passed over,
    // so seven numbers give two places.
    for (int i = 0; i + 2 < data.size(); i += 3)
        places.push_back({Point(data[i].integer(), data[i + 1].integer()), float(data[i + 2].integer())});
    return places;
}

void SearchGame::addMissMark(Node* on, const std::string& frame) {
    missMark = on->add(Sprite::frame(frame), {}, 3);
    missMark->opacity = 0;
}

void SearchGame::miss(Point at, const char* sound) {
    playThemeEffect(sound);
    missMark->position = at;
    // Otherwise the fade of an earlier miss could hide the new cross too soon.
    missMark->stopActions();
    missMark->run(sequence(fadeIn(0), wait(1), fadeOut(0.2f)));
}

void SearchGame::dim(Node* on, Size area, int z) {
    auto dark = on->add(ColorLayer::create(black, area), {}, z);
    dark->opacity = 0;
    dark->run(sequence(fadeTo(0.5f, 180), wait(3), fadeOut(0.5f), removeSelf()));
}

// The old picture stays until the new one has covered it.
void SearchGame::nextPictureAfter(float seconds) {
    pictureNumber = (pictureNumber + 1) % int(order.size());
    auto change = [this] {
        gameBegin();
        playPack("snd_layer.mp3");
    };
    // Runs on the old layer, so it goes on and removes that one even after gameBegin has put a new
    // layer into `pictureLayer`.
    pictureLayer->run(sequence(wait(seconds), change, wait(1), removeSelf()));
}
