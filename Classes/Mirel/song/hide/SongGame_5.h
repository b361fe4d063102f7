#pragma once
#include "Mirel/song/GameSongIntro.h"
#include "Mirel/song/hide/HideStage.h"

// The hide-and-seek song: three friends are helped to hide, and then six are sought. Its fades and endings are its own.
class SongGame_5 : public SongGameScene, public GameSongLayerDelegate {
public:
    bool init() override;
    void endFormat(GameSongIntro*) override;
    bool endingShown = false;

private:
    enum { Intro, Shadows, Search };
    void setStage();
    void setBlackLayer(bool toEnding);
    void setGameCommon(Ref<HideStage>);
    void setEnding();
    void endingTouched();

    std::string packDir;                       // all but its sounds lie here
    Ref<Node> stageLayer;
    int stageIndex = Intro, endingVoiceId = effects::none;
    bool endingPending = false;                // the ending hasn't been touched yet
};
