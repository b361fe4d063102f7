#pragma once
#include "Mirel/korean/KoreanFormat.h"

// A little theatre: leaves hide the name of what is on the stage, and four friends each offer a word.
class KoreanGameC : public KoreanFormat {
public:
    KoreanGameC(int index, int part) : index(index), part(part) {}
    void open() override;
    void startBgm() override { playBackGround(packFolder + "music_3.mp3", 0.8f); }

private:
    struct KOREAN_GAMEC_ITEM_DATA {
        explicit KOREAN_GAMEC_ITEM_DATA(const Json&);
        void move(Node*) const;                // after the right word
        std::string name;
        Point at;
        int ani, moveX, moveY, speed;
        bool loop;
        float speed_val;
    };
    struct KOREAN_GAMEC_DATA {
        KOREAN_GAMEC_ITEM_DATA bg, spine, text, leaf;
        std::vector<std::string> str;          // the right word first
        int snd_idx;
    };
    struct KOREAN_GAMEC_CHARACTER_DATA {
        Character who;
        float belowTop;
        Ref<Skeleton> figure = {};
    };
    void build() override;
    void readScenes();
    void makeBg();
    void makeWindow();
    void makeButtons();
    void ask();
    void menuClick(MenuItem* button, int word);
    void success();
    void characterDid(Skeleton*, const TrackTime&);
    void replaceGame();
    const KOREAN_GAMEC_DATA& shown() const { return scenes[slot]; }
    bool isLast() const { return slot + 1 == int(scenes.size()); }

    int index, part, slot = 0, wordId = effects::none;   // the last word that was tapped
    std::vector<KOREAN_GAMEC_DATA> scenes;     // in the order of play
    std::vector<KOREAN_GAMEC_CHARACTER_DATA> characters;   // from the left
    Ref<Clip> window;
    std::vector<Ref<Sprite>> backgrounds;
    Ref<Layer> overlay;
    Ref<Skeleton> figure, leaf;
    Ref<Menu> wordMenu;
};
