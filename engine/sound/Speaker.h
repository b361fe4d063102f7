#pragma once
#include <memory>
#include <string>

// The loudspeaker: does what Sound.cpp tells it, on threads of its own, so that no step waits for the device to
// open or for a file to be decoded. Without a device it does nothing.
class Speaker {
public:
    Speaker();
    ~Speaker();
    void play(int id, const std::string& file, bool loop, float volume);  // loops of one step begin together
    void stop(int id);
    void hold(int id, bool held);
    void setVolume(int id, float);

    void playMusic(const std::string& file, bool loop, float volume);
    void stopMusic();
    void holdMusic(bool held);
    void setMusicVolume(float);
    bool isMusicOver() const;               // a piece that doesn't loop has been heard to its end

    void step();
    void forget(const std::string& file);  // it has changed
    void close();                          // the next sound opens the device again

private:
    struct Inside;
    std::unique_ptr<Inside> inside;
};
