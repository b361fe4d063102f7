#pragma once
#include "Bexa/BexaGame.h"

// Ten things lie about in Kelpo's room or in Bexa's garage. The child puts each in its place, and its owner is glad.
class GameArrangement : public DailyHabit {
public:
    GameArrangement() { customs.cardsSpeakAgain = true; }
    bool init() override { return BexaGame::init({.itemSlots = 10, .sheets = {"data_item"}}); }

private:
    void initGame() override;
    void makeBg() override;
    void decorateEnding(Sprite*) override;
    Ref<Sprite> thing(int index, char look) const;
    void placed(Node* thing);
    void thank();
    int room() const { return variant + 1; }
    std::string cardSheet() const { return pack("data_card{}.plist", room()); }

    int placedCount = 0;
    std::string looks;                 // of the things, by chance 'c' or 'd'
    Ref<Skeleton> character;
};
