#pragma once
#include "Mirel/song/bedtime/BedtimeClock.h"
#include "Mirel/song/bedtime/BedtimeDoors.h"
#include "Mirel/song/bedtime/BedtimeFlight.h"
#include "Mirel/song/bedtime/BedtimeRoom.h"

// The bedtime song: a friend gets its pyjamas, sees the clock and is tucked in; then a dreamer flies to the moon.
class SongGame_15 : public SongStageGame {
public:
    SongGame_15();

protected:
    Ref<SongStage> makeStage(int stage) override;
};
