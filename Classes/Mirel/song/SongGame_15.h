#pragma once
#include "Mirel/song/BedtimeClock.h"
#include "Mirel/song/BedtimeDoors.h"
#include "Mirel/song/BedtimeFlight.h"
#include "Mirel/song/BedtimeRoom.h"

// The bedtime song: a friend gets its pyjamas, sees the clock and is tucked in; then a dreamer flies to the moon.
class SongGame_15 : public SongStageGame {
public:
    SongGame_15();

protected:
    Ref<SongStage> makeStage(int stage) override;
};
