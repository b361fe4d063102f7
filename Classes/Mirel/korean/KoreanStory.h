#pragma once
#include "Mirel/korean/KoreanFormat.h"

// A page of the lesson's story. It is read aloud, its figures answer a tap, and it turns by itself.
class KoreanStory : public KoreanFormat {
public:
    KoreanStory(int storyNo, int gameIndex) : storyNo(storyNo), gameIndex(gameIndex) {}
    void open() override;
    void startBgm() override { playBackGround(fmt::format("{}sound/story/music_{}.mp3", gamePath, musicNo), 0.6f); }

private:
    struct KOREAN_STORY_INFO {
        explicit KOREAN_STORY_INFO(const Json&);
        std::string name;
        Point at;
        int z;
        bool isAni;
        int special;
        bool isSpr;
        float range;
        int moveX, speed;
        Ref<Skeleton> figure;
        bool isReacting = false;
    };
    void build() override;
    bool began(const Touch&) override;
    void ended(const Touch&) override;
    std::string getStoryPath() const { return fmt::format("0{}/", storyNo); }   // in the pack
    void setBg(const std::string& name, float rate, int z, const Json& riders = {});
    void setCharacter(const Json& items);
    bool react(KOREAN_STORY_INFO&);
    void rest(KOREAN_STORY_INFO&, int track);
    void playSpineSound(const std::string& name);
    void gameSchedule();

    int storyNo, gameIndex, musicNo = 0, wordId = effects::none;
    std::vector<KOREAN_STORY_INFO> pageItems;  // those that move
    KOREAN_STORY_INFO* meant = nullptr;        // by the finger
    std::string narrationPath;
};
