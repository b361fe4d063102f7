#pragma once
#include "Mirel/song/SongGameScene.h"

// A game of the hide-and-seek song. Both have the same six friends, numbered as their voices are, and each friend
// has a thing to hide behind, which comes alone or as a pair.
class HideStage : public PlayLayer {
public:
    virtual void setGameBg() = 0;
    virtual void setCharacter() = 0;
    virtual void startGame() = 0;
    SongGameScene* song = nullptr;
    std::function<void()> won;

protected:
    static constexpr int kinds = 6;
    static Ref<Sprite> hidingPicture(int kind, int count);   // with its shadow as its only child
    static Ref<Button> pictureButton(Ref<Frame>, std::function<void(Button*)> pressed);
    Skeleton* addSparkle(Point at, int z);
    void playLanguage(const std::string& file) { playEffect(RSC(RSC::Sound).getThemeLangPath(file)); }
    static void playCry(const char* cry, int who) { playThemeEffect(fmt::format("{}_{}.mp3", cry, who)); }
};
