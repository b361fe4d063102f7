#pragma once
#include "Mirel/song/paws/HandsRun.h"

// The hand-washing song: the child washes the paws of two friends, and then outruns the germs. The washing has scenes of its
// own, so the song is built three times in one play, and told each time where the play stands.
class SongGame_20 : public SongStageGame {
public:
    enum EndCode { FromTheStart = 0, ToTheRun = 2, HandsWashed = 3 };
    static Ref<Scene> createScene(EndCode code = FromTheStart) { return SongGameScene::createScene<SongGame_20>(code); }
    explicit SongGame_20(EndCode);

protected:
    Ref<SongStage> makeStage(int) override { return SongStage::of<HandsRun>(); }
    void gameBegin() override;
    void endingCall(int phase) override;
};
