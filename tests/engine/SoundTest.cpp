#include "Folder.h"
#include "base/Log.h"
#include "scene/Node.h"
#include "sound/Heard.h"
#include "sound/Length.h"
#include "sound/Sound.h"
#include <gtest/gtest.h>
#include <atomic>
#include <cmath>
#include <cstdlib>
#include <fstream>
#include <thread>

namespace {
const bool silent = setenv("SDL_AUDIODRIVER", "dummy", 0) == 0;  // no test is ever heard

std::string number(unsigned value, int bytes) {
    std::string text;
    for (; bytes--; value >>= 8) text += char(value);
    return text;
}

// A tone, or with `sign` -1 its inverse.
std::string wav(float seconds, int sign = 1) {
    std::string samples;
    for (int i = 0; i < int(seconds * 44100); i++) {
        int height = sign * int(8000 * std::sin(i * 0.05));
        samples += number(unsigned(height), 2) + number(unsigned(height), 2);
    }
    return "RIFF" + number(36 + samples.size(), 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(2, 2)
         + number(44100, 4) + number(176400, 4) + number(4, 2) + number(16, 2) + "data" + number(samples.size(), 4) + samples;
}

// An mp3 of 128 kbit/s at 44100 Hz, its frames empty.
std::string mp3(int frames, const std::string& first = "") {
    std::string frame = "\xff\xfb\x90" + std::string(414, '\0'), text;
    text = frame;
    text.replace(36, first.size(), first);
    while (--frames) text += frame;
    return text;
}

void play(float seconds) {
    for (int i = 0; i < std::lround(seconds * 60); i++) sound::step(1 / 60.f);
}

struct Sounds : testing::Test {
    Folder folder;
    Sounds() {
        files::write("short.wav", wav(0.5f));
        files::write("long.wav", wav(2));
        files::write("broken.mp3", "this is no sound");
    }
    ~Sounds() {
        effects::stopAll();
        music::stop();
    }
    int start(const std::string& name, bool loop = false) { return effects::play(folder / name, loop); }
};

// With SDL's driver that writes to a file, some twenty times as fast as a loudspeaker.
struct SoundsOnDisk : Sounds {
    std::string driver = getenv("SDL_AUDIODRIVER"), heard = folder / "heard.raw";
    SoundsOnDisk() {
        sound::close();
        setenv("SDL_AUDIODRIVER", "disk", 1);
        setenv("SDL_DISKAUDIOFILE", heard.c_str(), 1);
        setenv("SDL_DISKAUDIODELAY", "1", 1);
    }
    ~SoundsOnDisk() {
        sound::close();
        setenv("SDL_AUDIODRIVER", driver.c_str(), 1);
    }
    size_t size() const { return std::filesystem::exists(heard) ? std::filesystem::file_size(heard) : 0; }
    int loudestFrom(size_t from) const {   // of the next 200,000 bytes
        while (size() < from + 200'000) std::this_thread::sleep_for(std::chrono::milliseconds(5));
        std::vector<int16_t> samples(100'000);
        std::ifstream file(heard, std::ios::binary);
        file.seekg(std::streamoff(from & ~size_t(3)));
        file.read(reinterpret_cast<char*>(samples.data()), 200'000);
        int loudest = 0;
        for (int sample : samples) loudest = std::max(loudest, std::abs(sample));
        return loudest;
    }
};
}

TEST(SoundLength, IsToldByTheFileItself) {
    std::string tag = std::string("Info\0\0\0\x0f", 8) + std::string("\0\0\0\x63", 4) + std::string(108, 'x') + "LAME3.100" + std::string(12, 'x');
    std::string title = std::string("ID3\4\0\0\0\0\1\2", 10) + std::string(130, '\xff');
    struct { const char* what; std::string file; double length; } cases[] = {
        {"wav", wav(1.5f), 1.5},
        {"wav, cut short", wav(1).substr(0, 44 + 44100), 0.25},
        {"wav, packed", "RIFF    WAVEfmt " + number(20, 4) + number(17, 2) + number(1, 2) + number(8000, 4) + number(9999, 4) + number(0, 8)
                            + "fact" + number(4, 4) + number(16000, 4) + "data" + number(3, 4) + "abc", 2},
        {"wav of one sample a second, for which the mixer writes past its memory", wav(1).replace(24, 4, number(1, 4)), 0},
        {"mp3", mp3(100), 100 * 1152 / 44100.0},
        {"mp3 behind a title", title + mp3(100), 100 * 1152 / 44100.0},
        {"mp3 that tells its gaps", mp3(100, tag + "\x24\x04\x80"), (99 * 1152 - 576 - 1152) / 44100.0},
        {"nothing", "", 0},
        {"text", "this is no sound at all", 0},
    };
    for (auto& [what, file, length] : cases)
        EXPECT_NEAR(soundLength(std::vector<uint8_t>(file.begin(), file.end())), length, 1e-3) << what;
}

TEST_F(Sounds, EndWhenTheirTimeHasPassedAndTellItOnce) {
    int ends = 0, id = start("short.wav"), loop = start("short.wav", true), stopped = start("short.wav");
    for (int one : {id, loop, stopped}) effects::onEnd(one, [&] { ends++; });
    EXPECT_GE(id, 1);
    EXPECT_FLOAT_EQ(effects::length(id), 0.5f);
    play(0.4f);
    EXPECT_NEAR(effects::position(id), 0.4f, 1e-4);
    effects::stop(stopped);
    EXPECT_EQ(ends, 0);
    play(0.2f);
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(effects::isPlaying(id));
    EXPECT_TRUE(effects::isPlaying(loop));
    play(5);
    EXPECT_EQ(ends, 1);
    EXPECT_LT(effects::position(loop), 0.5f);
}

TEST_F(Sounds, AnEndMayStopAndStartOthers) {
    int again = 0;
    int a = start("short.wav"), b = start("short.wav"), told = 0;
    effects::onEnd(a, [&] { effects::stop(b); again = start("short.wav"); });
    effects::onEnd(b, [&] { told++; });
    auto owner = Node::create();
    effects::onEnd(start("short.wav"), owner, [&] { told++; });
    owner = nullptr;
    play(0.6f);
    EXPECT_EQ(told, 0);
    EXPECT_TRUE(effects::isPlaying(again));
}

TEST_F(Sounds, PausingAllHoldsWhatPlaysAndLeavesWhatWasHeldBefore) {
    int a = start("long.wav"), held = start("long.wav");
    effects::pause(held);
    effects::pauseAll();
    int later = start("long.wav");
    play(1);
    EXPECT_EQ(effects::position(a), 0);
    EXPECT_NEAR(effects::position(later), 1, 1e-3);
    effects::resumeAll();
    play(0.5f);
    EXPECT_NEAR(effects::position(a), 0.5f, 1e-3);
    EXPECT_EQ(effects::position(held), 0);
    effects::resume(held);
    EXPECT_TRUE(effects::isPlaying(held));
}

TEST_F(Sounds, NothingAndNobodyDoNoHarm) {
    EXPECT_EQ(start("missing.mp3"), effects::none);
    EXPECT_EQ(start("broken.mp3"), effects::none);
    for (int id : {effects::none, 0, 12345}) {
        effects::stop(id), effects::pause(id), effects::resume(id), effects::setVolume(id, 1), effects::onEnd(id, [] {});
        EXPECT_FALSE(effects::isPlaying(id));
        EXPECT_EQ(effects::length(id), 0);
    }
    music::play(folder / "missing.mp3");
    EXPECT_FALSE(music::isPlaying());
}

TEST_F(Sounds, MusicTellsItsEndButNotThatItWasStopped) {
    auto owner = Node::create();
    int ends = 0;
    for (bool isStopped : {true, false}) {
        music::play(folder / "short.wav", false);
        music::onEnd(owner, [&] { ends++; });
        if (isStopped) music::stop();
        play(0.6f);
        EXPECT_EQ(ends, !isStopped);
    }
}

TEST_F(Sounds, MusicIsOnePieceAndKeepsItsVolume) {
    music::setVolume(0.7f);
    music::play(folder / "long.wav", false);
    play(1.5f);
    music::play(folder / "long.wav", false);
    play(1.5f);
    EXPECT_TRUE(music::isPlaying());
    music::pause();
    EXPECT_FALSE(music::isPlaying());
    play(5);
    music::resume();
    EXPECT_TRUE(music::isPlaying());
    play(0.6f);
    EXPECT_FALSE(music::isPlaying());
    music::play(folder / "short.wav");
    play(9);
    EXPECT_TRUE(music::isPlaying());
    sound::close();
    EXPECT_FALSE(music::isPlaying());
    EXPECT_FLOAT_EQ(music::volume(), 0.7f);
}

TEST_F(SoundsOnDisk, AStepThatTakesLongLetsItsSoundsBeginAtTheirBeginning) {
    start("short.wav");
    std::this_thread::sleep_for(std::chrono::milliseconds(600));   // it builds a scene
    sound::step(1 / 60.f);
    EXPECT_NEAR(loudestFrom(0), 8000, 50);
}

TEST_F(SoundsOnDisk, MusicIsOverWhenItWasHeardToItsEnd) {
    auto owner = Node::create();
    int ends = 0;
    music::play(folder / "long.wav", false);
    music::onEnd(owner, [&] { ends++; });
    for (int i = 0; i < 2000 && music::isPlaying(); i++) {   // in a game that hardly moves
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
        sound::step(0.0001f);
    }
    EXPECT_FALSE(music::isPlaying());
    EXPECT_EQ(ends, 1);
}

TEST_F(SoundsOnDisk, MusicThatFollowsAnotherIsntOverWithIt) {
    files::write("song.wav", wav(60));
    for (int i = 0; i < 300; i++) {
        music::play(folder / "short.wav", false);
        music::play(folder / "song.wav", false);
        for (int glance = 0; glance < 1000; glance++) sound::step(0);
        ASSERT_TRUE(music::isPlaying()) << i;
    }
}

// A tone and its inverse cancel each other out, but only if both begin at the very same sample.
TEST_F(SoundsOnDisk, LoopsStartedTogetherStayTogether) {
    files::write("mirror.wav", wav(2, -1));
    files::write("later.wav", wav(0.1f));
    auto expect = [&](const char* what, int loudness) {  // soon: the loudspeaker has threads of its own
        int now = loudestFrom(size());
        for (int i = 0; i < 50 && std::abs(now - loudness) > 50; i++) now = loudestFrom(size());
        EXPECT_NEAR(now, loudness, 50) << what;
    };
    int tone = start("long.wav", true), mirror = start("mirror.wav", true);
    effects::setVolume(mirror, 0);
    sound::step(1 / 60.f);
    for (int i = 0; i < 1000 && !files::exists(heard); i++) std::this_thread::sleep_for(std::chrono::milliseconds(5));
    ASSERT_TRUE(files::exists(heard));
    expect("the tone alone", 8000);
    effects::setVolume(mirror, 1);
    expect("both", 0);
    effects::setVolume(mirror, 0);
    effects::setVolumeOfAll(0.5f);
    expect("half as loud", 4000);
    effects::pauseAll();
    expect("paused", 0);
    effects::resumeAll();
    expect("resumed", 4000);
    effects::stop(tone);
    expect("stopped", 0);
    music::setVolume(1);
    music::play(folder / "long.wav");
    expect("music", 8000);
    music::pause();
    expect("music, paused", 0);
    music::resume();
    expect("music, resumed", 8000);
    effects::setVolumeOfAll(1);
}

// The cache of decoded sounds is limited. A sound that is started again may be just the one that is dropped.
TEST_F(SoundsOnDisk, AreHeardAgainAfterManyOthers) {
    std::atomic<bool> isOver = false;
    LogListener last([&](auto line) { if (line.find("can't be heard") != line.npos) isOver = true; });
    auto hear = [&](const std::string& name) {
        int id = start(name);
        sound::step(1 / 60.f);
        effects::stop(id);
    };
    for (int i = 0; i < 20; i++) {             // six seconds each
        files::write(fmt::format("{}.mp3", i), mp3(230));
        hear(fmt::format("{}.mp3", i));
        hear("0.mp3");
    }
    start("short.wav");
    std::filesystem::remove(folder / "short.wav");
    sound::step(1 / 60.f);
    for (int i = 0; i < 2000 && !isOver; i++) std::this_thread::sleep_for(std::chrono::milliseconds(10));
    sound::close();
    EXPECT_TRUE(isOver);
}
