#include "Voices.h"
#include "Walk.h"
#include "sound/Sound.h"

// Only spoken lines count as two voices at once, not laughs or effects.
TEST(Voices, AreHeardWhenTheyCoverEachOther) {
    moveIn();
    auto spoken = [](std::string first, std::string second, float later) {
        Voices voices;
        int step = 0;
        auto listen = [&](float seconds) { for (int end = step + int(60 * seconds); step < end; step++) sound::step(1 / 60.0f), voices.listen(); };
        effects::stopAll();
        effects::play("sound/mirel/en/" + first);
        listen(later);
        effects::play("sound/mirel/" + second);
        listen(3);
        return voices.together().size();
    };
    EXPECT_EQ(spoken("narr/sticker.mp3", "en/narr/jigsaw.mp3", 0.5f), 1u);
    EXPECT_EQ(spoken("narr/sticker.mp3", "en/narr/jigsaw.mp3", 3), 0u);
    EXPECT_EQ(spoken("narr/sticker.mp3", "common/character/mirel_smile.mp3", 0.5f), 0u);   // a laugh covers no words
    EXPECT_EQ(spoken("narr/sticker.mp3", "common/game_base_3.mp3", 0.5f), 0u);
}
