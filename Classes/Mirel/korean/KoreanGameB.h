#pragma once
#include "Mirel/korean/KoreanFormat.h"

// Picture words: three balloons with pictures, five friends with words. Each balloon goes to whoever has its word.
class KoreanGameB : public KoreanFormat {
public:
    KoreanGameB(int index, int part) : index(index), part(part) {}
    void open() override;
    void startBgm() override { playBackGround(packFolder + "music_3.mp3", 0.8f); }

private:
    struct KOREAN_GAMEB_DATA {
        std::string text, image, sound;
    };
    struct Balloon {
        Ref<Sprite> sprite;
        Point home;
    };
    struct Place {
        Ref<Skeleton> character;
        Ref<MenuItem> pedestal;
        Ref<Sprite> bubble;                    // the balloon, once it is theirs
        int answer = -1;                       // the balloon that its word names; -1: a decoy
        bool isSolved = false;
    };
    void build() override;
    void readWords();
    void makePlaces();
    void makeBg();
    static void bubbleAction(Node*);
    bool drop(int balloon, Point at);
    void hint(const Place&);
    void success();

    int index, part, placed = 0;
    std::vector<KOREAN_GAMEB_DATA> answers;
    std::vector<std::string> decoys;           // two that differ
    std::vector<Balloon> balloons;
    std::array<Place, 5> places;
    Ref<Menu> wordMenu;
};
