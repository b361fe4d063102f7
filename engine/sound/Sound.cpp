#include "sound/Sound.h"
#include "base/Log.h"
#include "base/Missing.h"
#include "device/Damage.h"
#include "device/Files.h"
#include "scene/Node.h"
#include "sound/Heard.h"
#include "sound/Length.h"
#include "sound/Speaker.h"
#include <algorithm>
#include <cmath>
#include <map>
#include <utility>

namespace {
// A sound that has begun: how far it is, and whether it is paused, alone or with all others.
struct Playing {
    std::string file;
    double length = 0, position = 0;
    bool loop = false;
    bool held = false, heldWithAll = false;
    float volume = 1;
    std::function<void()> ended;

    bool isHeld() const { return held || heldWithAll; }
    bool advance(float seconds) {  // true: it has ended
        if (isHeld()) return false;
        position += seconds;
        if (position < length) return false;
        if (loop) position = std::fmod(position, length);
        return !loop;
    }
};

struct Books {
    std::map<int, Playing> effects;
    int last = 0;
    Playing music;  // of no length while none plays
    float musicVolume = 1, effectsVolume = 1;

    struct Known { std::time_t changed; double length; };
    std::map<std::string, Known> lengths;
    Speaker speaker;

    // The full path and the length of a sound; 0 when there is none.
    std::pair<std::string, double> look(const std::string& path) {
        auto file = files::find(path);
        if (file.empty()) return {};
        auto changed = files::changed(file);
        auto known = lengths.find(file);
        if (known != lengths.end() && known->second.changed == changed) return {file, known->second.length};
        if (known != lengths.end()) speaker.forget(file);
        double length = soundLength(files::read(file).value_or(std::vector<uint8_t>()));
        if (length <= 0) files::onDamage(file);
        lengths[file] = {changed, length};
        return {file, length};
    }

    // Does nothing if the id is unknown.
    template <class Do> void with(int id, Do action) {
        if (auto found = effects.find(id); found != effects.end()) action(found->second);
    }
    void hold(int id, Playing& sound, bool& flag, bool held) {
        bool before = sound.isHeld();
        flag = held;
        if (sound.isHeld() != before) speaker.hold(id, held);
    }
};

Books& books() {
    static Books& all = *new Books;  // never deleted: callbacks may hold nodes, which must not outlive the engine
    return all;
}
}

void music::play(const std::string& path, bool loop) {
    stop();
    auto [file, length] = books().look(path);
    if (length <= 0) return missing("No music", path);
    books().music = {.file = file, .length = length, .loop = loop};
    books().speaker.playMusic(file, loop, books().musicVolume);
}

void music::stop() {
    if (std::exchange(books().music, {}).length > 0) books().speaker.stopMusic();
}

void music::pause() {
    books().music.held = true;
    books().speaker.holdMusic(true);
}

void music::resume() {
    books().music.held = false;
    books().speaker.holdMusic(false);
}

void music::onEnd(Node* owner, std::function<void()> ended) {
    books().music.ended = [owner = Weak<Node>(owner), ended = std::move(ended)] { if (owner.get()) ended(); };
}

bool music::isPlaying() { return books().music.length > 0 && !books().music.held; }

std::string music::heard() { return isPlaying() ? books().music.file : ""; }

void music::setVolume(float volume) {
    books().musicVolume = std::clamp(volume, 0.0f, 1.0f);
    books().speaker.setMusicVolume(books().musicVolume);
}

float music::volume() { return books().musicVolume; }

int effects::play(const std::string& path, bool loop, float volume) {
    auto [file, length] = books().look(path);
    if (length <= 0) return missing("No sound", path), none;
    int id = ++books().last;
    volume = std::clamp(volume, 0.0f, 1.0f);
    books().effects[id] = {.file = file, .length = length, .loop = loop, .volume = volume};
    books().speaker.play(id, file, loop, volume * books().effectsVolume);
    return id;
}

void effects::stop(int id) {
    if (books().effects.erase(id)) books().speaker.stop(id);
}

void effects::pause(int id) {
    books().with(id, [=](auto& sound) { books().hold(id, sound, sound.held, true); });
}

void effects::resume(int id) {
    books().with(id, [=](auto& sound) {
        books().hold(id, sound, sound.held, false);
        books().hold(id, sound, sound.heldWithAll, false);
    });
}

void effects::setVolume(int id, float volume) {
    books().with(id, [=](auto& sound) {
        sound.volume = std::clamp(volume, 0.0f, 1.0f);
        books().speaker.setVolume(id, sound.volume * books().effectsVolume);
    });
}

bool effects::isPlaying(int id) {
    bool plays = false;
    books().with(id, [&](auto& sound) { plays = !sound.isHeld(); });
    return plays;
}

std::vector<effects::Heard> effects::heard() {
    std::vector<Heard> all;
    for (auto& [id, sound] : books().effects) if (!sound.isHeld()) all.push_back({id, sound.file, sound.volume, sound.loop});
    return all;
}

float effects::length(const std::string& path) { return float(books().look(path).second); }

float effects::length(int id) {
    float length = 0;
    books().with(id, [&](auto& sound) { length = float(sound.length); });
    return length;
}

float effects::position(int id) {
    float position = 0;
    books().with(id, [&](auto& sound) { position = float(sound.position); });
    return position;
}

void effects::onEnd(int id, std::function<void()> ended) {
    books().with(id, [&](auto& sound) { sound.ended = std::move(ended); });
}

void effects::onEnd(int id, Node* owner, std::function<void()> ended) {
    onEnd(id, [owner = Weak<Node>(owner), ended = std::move(ended)] { if (owner.get()) ended(); });
}

void effects::stopAll() {
    for (auto& [id, sound] : std::exchange(books().effects, {})) books().speaker.stop(id);
}

void effects::pauseAll() {
    for (auto& [id, sound] : books().effects) books().hold(id, sound, sound.heldWithAll, true);
}

void effects::resumeAll() {
    for (auto& [id, sound] : books().effects) books().hold(id, sound, sound.heldWithAll, false);
}

void effects::setVolumeOfAll(float volume) {
    books().effectsVolume = std::clamp(volume, 0.0f, 1.0f);
    for (auto& [id, sound] : books().effects) books().speaker.setVolume(id, sound.volume * books().effectsVolume);
}

float effects::volumeOfAll() { return books().effectsVolume; }

void sound::step(float seconds) {
    auto& all = books();
    // Where the game is slower than the loudspeaker, what was heard to its end is over.
    if (all.music.length > 0 && all.music.advance(all.speaker.isMusicOver() ? float(all.music.length) : seconds))
        if (auto ended = std::exchange(all.music, {}).ended) ended();
    std::vector<int> ended;
    for (auto& [id, effect] : all.effects) if (effect.advance(seconds)) ended.push_back(id);
    for (int id : ended)  // one at a time, since each may stop the others
        if (auto effect = all.effects.extract(id); effect && effect.mapped().ended) effect.mapped().ended();
    all.speaker.step();
}

void sound::close() {
    books().effects.clear();
    books().music = {};
    books().speaker.close();
}
