#pragma once
#include "base/Json.h"
#include "play/Stage.h"
#include "task/Drag.h"

enum class KOREAN_GAME_CHARACTER { Mirel, Dabu, Gavi, Fennic, Sisel };
enum class KOREAN_GAME_CHARACTER_SOUND_KIND { Smile, Yaho, Cry };

// One step of a Korean lesson. It is built behind the black, starts its music and then its play when the lesson says so,
// and reports its end. A step whose data leave nothing to play reports it as soon as it is started.
class KoreanFormat : public Stage {
public:
    virtual void startBgm() = 0;
    std::string packFolder;                    // the lesson's; `gamePath` is the step's own

protected:
    using Character = KOREAN_GAME_CHARACTER;
    using Voice = KOREAN_GAME_CHARACTER_SOUND_KIND;
    enum Track { Idle, Sad = 2, Cheer };       // of a friend, who plays "2" on track 2 and "3" on track 3

    void endGame();
    void loadSheets(std::initializer_list<const char*> names);
    static Label* addWord(Node* to, const std::string& word, float size);

    // A finger leaves a star, and carries what `drag` lets it.
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }
    void dragWith(Drag::Settings);
    Drag drag;
    static constexpr float homeSpeed = 3500;

    int playEffect(const std::string& path, bool loop = false, float volume = 1);
    void playCommon(const std::string& file);
    void playBackGround(const std::string& path, float volume);
    void playCharacterSnd(Character, Voice);
    static std::string nameOf(Character);
    void cry(Skeleton*, Character);

    void showBling(Point at, int kind = BlingBling::Stars, Size area = {100, 100}, Color = white);
    void showX(Point at, Size);
    static constexpr Color yellow{255, 255, 0};
    static constexpr int ruledOut = 150;       // the opacity of a wrong word
};
