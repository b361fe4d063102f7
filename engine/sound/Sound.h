#pragma once
#include <functional>
#include <string>

class Node;

// Everything that can be heard. Lengths and ends keep the engine's time, not the loudspeaker's; only music, which a slow
// game would outlast, is over when it was heard to its end. Without a sound device all is the same, only silent.
// Sounds outlive the scene that started them.
namespace music {                          // one piece at a time
void play(const std::string& path, bool loop = true);
void stop();
void pause();
void resume();
bool isPlaying();
void onEnd(Node* owner, std::function<void()>);  // of the piece that plays; not told when it was stopped, nor to an owner that is gone
void setVolume(float);                     // 0 to 1, kept for later pieces
float volume();
}

namespace effects {                        // many at once, each with an id from 1
constexpr int none = -1;
int play(const std::string& path, bool loop = false, float volume = 1);   // none when it can't
void stop(int id);                         // an unknown id does no harm
void pause(int id);
void resume(int id);
void setVolume(int id, float);
bool isPlaying(int id);
float length(const std::string& path);     // seconds
float length(int id);
float position(int id);
void onEnd(int id, std::function<void()>); // not told when it was stopped
void onEnd(int id, Node* owner, std::function<void()>);  // nor to an owner that is gone
void stopAll();
void pauseAll();                           // what plays now
void resumeAll();
void setVolumeOfAll(float);                // also of later ones
float volumeOfAll();
}

namespace sound {
void step(float seconds);                  // by the engine
void close();                              // lets the device go; the next sound opens it again
}
