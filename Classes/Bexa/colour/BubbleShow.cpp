#include "Bexa/colour/BubbleShow.h"

namespace {
constexpr int waveSize = 9, bigWave = 3, bigBubbleTaps = 10;
constexpr float secondsForAWave = 25;
enum { ItemTag, CounterTag };
enum { BubbleZ = 3, SparkleZ = 100, CurtainZ };
enum Track { Resting, Opening, Confetti, Crying, Jumping = 10 };
}

void BubbleShow::build() {
    touchOn = true;                            // a finger leaves its star from the beginning
    add(backdrop("4_back.jpg"));
    add(packSkeleton("mini/light"), {506, H - 165})->play("1", true);
    for (auto one : {&curtain, &waveCurtain}) *one = add(packSkeleton("mini/opening_ending"), {512, H - 301}, CurtainZ);
    waveCurtain->visible = false;
    enterMiniCharacter();
}

void BubbleShow::open() {
    playBackground(RSC(RSC::Sound).getThemeCommonPath("play_color_dance.mp3"));
    playPack("snd_curtain.mp3");
    curtain->play("1", false, Opening);
    playNarrationNew({pack("narr_4_0.mp3"), pack("narr_4_1.mp3")}, 0);
    after(4, [this] { makeBubble(); });
}

// The two take turns, wave by wave.
void BubbleShow::enterMiniCharacter() {
    if (miniCharacter) miniCharacter->remove();
    int turn = bubbleWave % 2;
    miniCharacter = add(packSkeleton("mini/1_{}", char('a' + turn)), table.miniCharacters[turn]);
    miniCharacter->play("1", true);
    hearHops(miniCharacter, 2, Jumping);
}

void BubbleShow::makeBubble() {
    bubbles.clear();
    isWaveIn = false;
    playPack("snd_bubble_appear.mp3");
    bubbleWave < bigWave ? makeWave() : makeBigBubble();
    curtain->after(secondsForAWave, [this] { timeOut(); });
}

// They pour in at the top and spread over the stage, low and high in turn.
void BubbleShow::makeWave() {
    auto items = copiesOf(table.waves[bubbleWave], table.copies);
    shuffle(items);
    for (int i = 0; i < waveSize; i++) {
        auto bubble = addBubble(items[i], {W / 2, H + 150}, 0.8f + dice(201) * 0.001f);
        float height = 330 + (i % 2 ? 1 : -1) * (50 + dice(60));
        log("randHieght === {:f}", height);
        float delay = dice(5) * 0.1f, flight = 3 + dice(5) * 0.1f;
        Bezier way{{W / 2, H}, {W / 2, height + 170}, {130 + i * (W - 260) / (waveSize - 1), height}};
        bubble->run(sequence(wait(delay), bezierTo(flight, way), [=, this] { bubbleAction(bubble); }));
    }
}

void BubbleShow::makeBigBubble() {
    bigBubbleHits = 0;
    auto bubble = addBubble(table.finalItem, {506, H + 300}, 2);
    auto item = bubble->child(ItemTag);
    if (item->size.width > 0) item->scale = 125 / item->size.width;
    auto counter = bubble->add(Sprite::frame("1.png"), {bubble->size.width / 2, bubble->size.height - 20});
    counter->tag = CounterTag;
    counter->scale = 0.5f;
    counter->visible = false;
    bubble->run(sequence(moveTo(3, {506, H - 307}), [=, this] { bubbleAction(bubble); }));
}

Sprite* BubbleShow::addBubble(int item, Point at, float scale) {
    auto bubble = add(Sprite::frame("bubble_1.png"), at, BubbleZ);
    bubble->scale = scale;
    bubble->add(Sprite::frame("item_{}.png", item), bubble->middle())->tag = ItemTag;
    bubbles.push_back({bubble});
    return bubble;
}

void BubbleShow::bubbleAction(Sprite* bubble) {
    isWaveIn = true;
    bubble->run(jumpBy(2, {}, 10).forever());
}

bool BubbleShow::began(const Touch& touch) {
    showEffect(touch.at);
    if (!isWaveIn) return false;
    auto found = std::ranges::find_if(bubbles, [&](auto& one) {
        auto& bubble = *one.picture;
        return bubble.position.distance(touch.at) <= bubble.size.height / 2 * bubble.scale.x;
    });
    if (found == bubbles.end()) return false;
    playThemeEffect("game_base_5.mp3");
    bubbleWave < bigWave ? hit(*found) : hitBig(found->picture);
    return false;
}

void BubbleShow::hit(Bubble& bubble) {
    sparkle(this, bubble.picture->position, {100, 100}, BlingBling::Stars, 2, SparkleZ)->rotation = dice(100);
    if (!std::exchange(bubble.isHit, true)) {  // the second tap bursts it
        bubble.picture->opacity = 125;
        return;
    }
    burst(bubble.picture);
    if (!bubbles.empty()) return;
    bubbleWave++;
    celebrate();
    afterLoops(waveCurtain, Confetti, 2, [this] { nextWave(); });
}

void BubbleShow::hitBig(Sprite* bubble) {
    sparkle(this, bubble->position, {150, 150}, BlingBling::Stars, 2, SparkleZ)->rotation = 36 * ++bigBubbleHits;
    auto counter = bubble->child<Sprite>(CounterTag);
    counter->stopActions();
    if (bigBubbleHits < bigBubbleTaps) {
        counter->showFrame("{}.png", bigBubbleHits);
        counter->visible = true;
        counter->opacity = 0;
        counter->run(sequence(fadeIn(0.2f), fadeOut(0.3f)));
        return;
    }
    counter->run(fadeOut(0.3f));
    burst(bubble);
    celebrate();
    finish();
}

void BubbleShow::burst(Sprite* bubble) {
    bubble->stopActions();
    bubble->opacity = 0;
    bubble->child(ItemTag)->run(fadeOut(0.3f));
    bubble->add(Sprite::frame("bubble_2.png"), bubble->middle())->run(sequence(wait(0.3f), removeSelf()));
    auto drops = bubble->add(Sprite::frame("bubble_3.png"), bubble->middle());
    drops->visible = false;
    drops->run(sequence(wait(0.3f), show(), fadeOut(0.4f)));
    bubble->run(sequence(wait(0.7f), removeSelf()));
    std::erase_if(bubbles, [bubble](auto& one) { return one.picture == bubble; });
}

void BubbleShow::celebrate() {
    curtain->stopActions();                    // in time
    isWaveIn = false;
    miniCharacter->playAfresh("2", true, Jumping);
    for (auto& cheer : table.cheers) playPack(cheer);
    playThemeEffect("game_base_7.mp3");
    waveCurtain->visible = true;
    waveCurtain->playAfresh("2", true, Confetti);
}

void BubbleShow::nextWave() {
    waveCurtain->clear();
    waveCurtain->visible = false;
    enterMiniCharacter();
    after(1, [this] { makeBubble(); });
}

void BubbleShow::timeOut() {
    isWaveIn = false;
    for (auto& cry : table.cries) playPack(cry);
    for (auto& [bubble, isHit] : std::exchange(bubbles, {})) {
        fadeAll(bubble, true, 0.5f);
        bubble->run(sequence(wait(0.5f), removeSelf()));
    }
    miniCharacter->playAfresh("3", true, Crying);
    afterLoops(miniCharacter, Crying, 2, [this] { miniCharacter->playAfresh("1", true, Resting); });
    after(3, [this] { makeBubble(); });
}
