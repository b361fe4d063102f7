#include "Voices.h"
#include "Walk.h"
#include "device/Files.h"
#include "sound/Sound.h"

// Only spoken lines count as two voices at once, not laughs or effects.
TEST(Voices, AreHeardWhenTheyCoverEachOther) {
    moveIn();
    auto spoken = [](std::string first, std::string second, float later, bool isMusic = false) {
        Voices voices;
        int step = 0;
        auto listen = [&](float seconds) { for (int end = step + int(60 * seconds); step < end; step++) sound::step(1 / 60.0f), voices.listen(); };
        music::stop(), effects::stopAll();
        if (isMusic) music::play("sound/mirel/en/" + first, false);
        else effects::play("sound/mirel/en/" + first);
        listen(later);
        effects::play("sound/mirel/" + second);
        listen(3);
        return voices.together().size();
    };
    EXPECT_EQ(spoken("narr/sticker.mp3", "en/narr/jigsaw.mp3", 0.5f), 1u);
    EXPECT_EQ(spoken("narr/sticker.mp3", "en/narr/jigsaw.mp3", 3), 0u);
    EXPECT_EQ(spoken("narr/sticker.mp3", "common/character/mirel_smile.mp3", 0.5f), 0u);   // a laugh covers no words
    EXPECT_EQ(spoken("narr/sticker.mp3", "common/game_base_3.mp3", 0.5f), 0u);
    EXPECT_EQ(spoken("narr/sticker.mp3", "en/narr/jigsaw.mp3", 0.5f, true), 1u);   // as a lesson's story is read
}

TEST(Voices, StutterWhenTheyAreCutShortAndSoonBeginAnew) {
    moveIn();
    auto stutters = [](float heard, float pause) {
        Voices voices;
        auto listen = [&](float seconds) { for (int step = 0; step < int(60 * seconds); step++) sound::step(1 / 60.0f), voices.listen(); };
        effects::stopAll();
        auto say = [] { return effects::play("sound/mirel/en/narr/sticker.mp3"); };
        int line = say();
        listen(heard);
        effects::stop(line);
        listen(pause);
        say();
        listen(0.1f);
        return !voices.stutters.empty();
    };
    EXPECT_TRUE(stutters(0.5f, 0.5f));
    EXPECT_FALSE(stutters(0.5f, 2.1f));
    EXPECT_FALSE(stutters(10, 0.5f));                      // it was said to its end
}

TEST(Voices, AreMissedInAPackUnlessOneOfTheirKindIsHeard) {
    moveIn();
    auto pack = files::writable() + "mirel/en/game1_2/";
    for (auto name : {"title", "snd_dabu_yay", "snd_mirel_yay", "snd_mirel_no", "card_1", "card_2", "narr_1", "narr_2"})
        files::copy("sound/mirel/en/narr/sticker.mp3", pack + name + ".mp3");
    Voices voices;
    for (auto name : {"snd_dabu_yay", "card_2", "narr_1"}) effects::play(pack + name + ".mp3");
    music::play(pack + "narr_2.mp3");
    voices.listen();
    EXPECT_EQ(voices.unheard(pack), std::vector<std::string>{"snd_mirel_no.mp3"});
}
