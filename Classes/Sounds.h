#pragma once
#include "sound/Sound.h"
#include <string>
#include <vector>

// The app's rule for every sound effect: it plays only while sound is on, and only when its file exists.
// Hands back the sound's id, or effects::none.
int playEffect(const std::string& path, bool loop = false);
int playThemeEffect(const std::string& file, bool loop = false);   // from the theme's common sounds
void playBackground(const std::string& path);                      // looping music; silent while sound is off

constexpr float musicVolume = 0.7f;         // while nothing else is to be heard
constexpr float musicBehindCard = 0.35f;
constexpr float effectsVolume = 0.8f;

void setMusicVolume(float);                 // does nothing while sound is off: then it stays 0
void stopAllSound();                        // music and effects; volumes as the setting says
