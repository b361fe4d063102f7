#pragma once
#include "Mirel/korean/KoreanFormat.h"

// Word cards: under a picture stands what it shows, with a gap. Which of four cards belongs there?
class KoreanGameA : public KoreanFormat {
public:
    KoreanGameA(int index, int part, int character) : index(index), part(part), characterNo(character) {}
    void open() override;
    void startBgm() override { playBackGround(packFolder + "music_3.mp3", 0.8f); }

    static inline int lastCharacter = -1;      // who has helped last sits the next lesson out

private:
    struct KOREAN_GAMEA_DATA {
        std::string correct;
        std::vector<std::string> list;         // on the cards, when this word is the gap
    };
    struct Sentence {
        std::string picture, sound;
        std::vector<KOREAN_GAMEA_DATA> words;
    };
    void build() override;
    void readSentences();
    void makeBg();
    void makeCards(KOREAN_GAMEA_DATA missing);
    void itemAnimation(bool on);
    void replaceGame(bool in);
    bool drop(int card, Point at);
    void refuse(int card);
    void success();
    void playJumpSnd();
    void characterDid(const TrackTime&);

    int index, part, characterNo;
    std::vector<Sentence> sentences;           // still to come, the next one first
    std::string sentenceSound;
    Ref<Skeleton> character;
    Ref<Layer> cardLayer, sentenceLayer;
    std::vector<Ref<Sprite>> cards;
    Ref<Sprite> picture, blank;
};
