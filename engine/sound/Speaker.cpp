#include "sound/Speaker.h"
#include "base/Log.h"
#include <SDL.h>
#include <SDL_mixer.h>
#include <algorithm>
#include <array>
#include <atomic>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <functional>
#include <map>
#include <mutex>
#include <optional>
#include <set>
#include <thread>
#include <utility>

namespace {
using Clock = std::chrono::steady_clock;
using Chunk = std::shared_ptr<Mix_Chunk>;

// A thread with a queue of tasks.
class Worker {
public:
    ~Worker() { end(); }
    void tell(std::function<void()> task) {
        std::lock_guard lock(guard);
        tasks.push_back(std::move(task));
        if (!thread.joinable()) thread = std::thread([this] { run(); });
        told.notify_one();
    }
    void end() {
        {
            std::lock_guard lock(guard);
            ends = true;
        }
        told.notify_one();
        if (thread.joinable()) thread.join();
    }

private:
    std::mutex guard;
    std::condition_variable told;
    std::deque<std::function<void()>> tasks;
    bool ends = false;
    std::thread thread;

    void run() {
        for (std::unique_lock lock(guard);;) {
            told.wait(lock, [this] { return ends || !tasks.empty(); });
            if (ends) return SDL_TLSCleanup();
            auto task = std::exchange(tasks.front(), {});
            tasks.pop_front();
            lock.unlock();
            task();
            task = {};
            lock.lock();
        }
    }
};

int level(float volume) { return int(volume * MIX_MAX_VOLUME + 0.5f); }

constexpr SDL_AudioDeviceID output = 2;  // SDL_mixer doesn't tell its own, but it is the first that is opened

// A sound that begins as soon as its file is decoded.
struct Wanted {
    std::string file;
    bool loop = false;
    float volume = 1;
    bool held = false;
    int step = 0;
    Clock::time_point since;
    Chunk chunk;
};
}

struct Speaker::Inside {
    // For the engine's thread only: sounds that were started since the last step.
    std::map<int, Wanted> asked;
    int steps = 0;

    // Without a device, the mixer's thread has nothing to do.
    enum Device { Closed, Open, Silent };
    std::atomic<Device> device = Closed;
    bool isLost = false;
    void tell(std::function<void()> task) { if (device != Silent) mixer.tell(std::move(task)); }

    // All else is for the mixer's thread only.
    static constexpr int channels = 64;
    static constexpr Sint64 longFile = 100'000;      // bytes
    static constexpr size_t cacheLimit = 12'000'000;  // bytes of decoded sound that isn't playing: about a minute
    struct Sounding {
        int id = 0;
        Chunk chunk;
        Mix_Chunk rest{};  // the part of it that is played
    };
    std::map<std::string, Chunk> chunks;
    std::map<int, Wanted> waiting;
    std::array<Sounding, channels> sounding;
    struct Tune {
        std::string file;
        bool loop;
        float volume;
        int number;
        bool held = false;
    };
    std::optional<Tune> tune;  // the music that should play, device or not
    Mix_Music* music = nullptr;
    int wanted = 0;                      // the number of the last piece, for the engine's thread only
    std::atomic<int> begun = 0;          // of the one that plays and comes to an end; 0: of none
    std::mutex decoding;  // while it is locked, the device is neither opened nor closed
    Worker mixer, decoder;

    ~Inside() {
        decoder.end();
        mixer.end();
        close();
    }

    // The system's sound server may end, and come back.
    bool isOpen() {
        if (device == Open && SDL_GetAudioDeviceStatus(output) == SDL_AUDIO_STOPPED) {
            close();
            isLost = true;
        }
        if (device != Closed) return device == Open;
        std::lock_guard lock(decoding);
        Mix_Init(MIX_INIT_MP3);            // or two threads may set up the decoder at once
        bool heard = Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) == 0 && SDL_GetCurrentAudioDriver() != std::string("dummy");
        if (heard) {
            Mix_AllocateChannels(channels);
        } else {
            letGo();                       // the next time it may find another
            log("No sound device: all is silent");
        }
        device = heard ? Open : isLost ? Closed : Silent;
        if (heard && std::exchange(isLost, false) && tune && tune->loop) startMusic();
        return heard;
    }

    static void letGo() {
        Mix_CloseAudio();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    static Chunk decode(const std::string& file) {
        auto chunk = Mix_LoadWAV_RW(SDL_RWFromFile(file.c_str(), "rb"), 1);
        if (!chunk) log("{} can't be heard: {}", file, Mix_GetError());
        return {chunk, [](Mix_Chunk* c) { if (c) Mix_FreeChunk(c); }};
    }

    // Short files are decoded at once; long ones on the other thread, so that no click has to wait for them.
    void load(const std::string& file) {
        if (auto known = chunks.find(file); known != chunks.end()) return loaded(file, known->second);
        auto source = SDL_RWFromFile(file.c_str(), "rb");
        auto size = source ? SDL_RWsize(source) : 0;
        if (source) SDL_RWclose(source);
        if (size < longFile) return loaded(file, decode(file));
        decoder.tell([this, file] {
            std::unique_lock lock(decoding);
            auto chunk = decode(file);
            lock.unlock();
            mixer.tell([this, file, chunk] { loaded(file, chunk); });
        });
    }

    void loaded(const std::string& file, Chunk chunk) {   // a copy, since `chunks` may drop it
        size_t size = 0;
        for (auto& [name, kept] : chunks) size += kept.use_count() == 1 ? kept->alen : 0;
        if (size > cacheLimit) forget();
        if (chunk) chunks[file] = chunk;
        else std::erase_if(waiting, [&](auto& entry) { return entry.second.file == file; });
        for (auto& [id, sound] : waiting) if (sound.file == file) sound.chunk = chunk;

        std::set<int> unready;  // steps of which a loop isn't decoded yet: all loops of a step begin together
        for (auto& [id, sound] : waiting) if (sound.loop && !sound.chunk) unready.insert(sound.step);
        SDL_LockAudioDevice(output);  // nothing is mixed while only some of them have begun
        std::erase_if(waiting, [&](auto& entry) {
            auto& [id, sound] = entry;
            if (!sound.chunk || (sound.loop && unready.contains(sound.step))) return false;
            begin(id, sound);
            return true;
        });
        SDL_UnlockAudioDevice(output);
    }

    void begin(int id, const Wanted& sound) {
        int channel = 0;
        while (channel < channels && Mix_Playing(channel)) channel++;
        if (channel == channels) return;
        auto& place = sounding[channel];
        place = {id, sound.chunk, *sound.chunk};
        place.rest.allocated = 0;
        // What comes late, because its file is long, joins in where it should be by now.
        double late = std::chrono::duration<double>(Clock::now() - sound.since).count();
        if (late > 0.1 && !sound.loop && !sound.held) {
            auto skipped = std::min(Uint32(late * 44100) * 4, place.rest.alen);
            place.rest.abuf += skipped;
            place.rest.alen -= skipped;
        }
        Mix_Volume(channel, level(sound.volume));
        Mix_PlayChannel(channel, &place.rest, sound.loop ? -1 : 0);
        if (sound.held) Mix_Pause(channel);
    }

    // Changes a sound wherever it is on its way: not yet handed over, being decoded, or heard.
    template <class Change, class Heard> void change(int id, Change change, Heard heard) {
        if (auto found = asked.find(id); found != asked.end()) return change(asked, found);
        tell([=, this] {
            if (auto found = waiting.find(id); found != waiting.end()) return change(waiting, found);
            for (int channel = 0; device == Open && channel < channels; channel++)
                if (sounding[channel].id == id && Mix_Playing(channel)) heard(channel);
        });
    }

    void forget() {
        for (int channel = 0; channel < channels; channel++)
            if (device != Open || !Mix_Playing(channel)) sounding[channel] = {};
        std::erase_if(chunks, [](auto& entry) { return entry.second.use_count() == 1; });
    }

    void startMusic() {
        stopMusic();
        music = Mix_LoadMUS_RW(SDL_RWFromFile(tune->file.c_str(), "rb"), 1);
        if (!music) return log("{} can't be heard: {}", tune->file, Mix_GetError());
        Mix_VolumeMusic(level(tune->volume));
        if (Mix_PlayMusic(music, tune->loop ? -1 : 1) == 0 && !tune->loop) begun = tune->number;
        if (tune->held) Mix_PauseMusic();
    }

    void stopMusic() {
        begun = 0;
        if (music) Mix_FreeMusic(std::exchange(music, nullptr));
    }

    void close() {
        if (device == Open) {
            std::lock_guard lock(decoding);
            Mix_HaltChannel(-1);
            stopMusic();
            waiting.clear();
            forget();
            letGo();
        }
        device = Closed;
    }
};

Speaker::Speaker() : inside(std::make_unique<Inside>()) {}
Speaker::~Speaker() = default;

void Speaker::play(int id, const std::string& file, bool loop, float volume) {
    inside->asked[id] = {.file = file, .loop = loop, .volume = volume, .step = inside->steps};
}

void Speaker::step() {
    inside->steps++;
    if (inside->asked.empty()) return;
    // The engine stood still while this step built its scene: so that time doesn't make a sound late.
    for (auto& [id, sound] : inside->asked) sound.since = Clock::now();
    inside->tell([in = inside.get(), asked = std::exchange(inside->asked, {})] {
        if (!in->isOpen()) return;
        in->waiting.insert(asked.begin(), asked.end());
        for (auto& [id, sound] : asked) in->load(sound.file);
    });
}

void Speaker::stop(int id) {
    inside->change(id, [](auto& list, auto place) { list.erase(place); }, Mix_HaltChannel);
}

void Speaker::hold(int id, bool held) {
    inside->change(id, [=](auto&, auto place) { place->second.held = held; }, held ? Mix_Pause : Mix_Resume);
}

void Speaker::setVolume(int id, float volume) {
    inside->change(id, [=](auto&, auto place) { place->second.volume = volume; },
                   [=](int channel) { Mix_Volume(channel, level(volume)); });
}

void Speaker::playMusic(const std::string& file, bool loop, float volume) {
    inside->tell([=, in = inside.get(), number = ++inside->wanted] {
        in->tune = {file, loop, volume, number};
        if (in->isOpen()) in->startMusic();
    });
}

void Speaker::stopMusic() {
    inside->tell([in = inside.get()] {
        in->tune.reset();
        in->stopMusic();
    });
}

void Speaker::holdMusic(bool held) {
    inside->tell([=, in = inside.get()] {
        if (in->tune) in->tune->held = held;
        if (in->music) held ? Mix_PauseMusic() : Mix_ResumeMusic();
    });
}

void Speaker::setMusicVolume(float volume) {
    inside->tell([=, in = inside.get()] {
        if (in->tune) in->tune->volume = volume;
        if (in->music) Mix_VolumeMusic(level(volume));
    });
}

bool Speaker::isMusicOver() const { return inside->begun == inside->wanted && !Mix_PlayingMusic(); }

void Speaker::forget(const std::string& file) {
    inside->tell([=, in = inside.get()] { in->chunks.erase(file); });
}

void Speaker::close() {
    inside->asked.clear();
    inside->mixer.tell([in = inside.get()] { in->close(); });
}
