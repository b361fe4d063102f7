#include "Bexa/colour/GameColorYellow.h"
#include <map>

const InMenu<GameColorYellow> inMenu{Theme::Bexa, 3, 2};

namespace {
constexpr Point cart{850, H - 484};
constexpr Point strings[] = {{196, H - 390}, {238, H - 340}, {290, H - 363}, {317, H - 426}};

void ballonJumpAnimation(Node* balloon) { balloon->run(jumpBy(3 + 0.1f * dice(10), {}, 5).forever()); }

// There is no basket: the little one gets each yellow balloon on a string.
class Balloons : public PickingStage {
    using PickingStage::PickingStage;

    Candidate makeCandidate(int kind, bool isRight, int place) override {
        auto balloon = PickingStage::makeCandidate(kind, isRight, place);
        ballonJumpAnimation(balloon.node);
        ties[balloon.node.get()] = add(Sprite::frame("1_tie_{}.png", place + 1), (table.places[place] - Point(0, 60) + cart) / 2);
        return balloon;
    }

    void picked(const Candidate& balloon) override { ties[balloon.node.get()]->visible = false; }

    void cameHome(const Candidate& balloon) override {
        ballonJumpAnimation(balloon.node);
        ties[balloon.node.get()]->visible = true;
    }

    void settle(const Candidate& balloon) override {
        hand(Sprite::frame("1_line_{}.png", hitCount + 1), strings[hitCount], -1);
        hand(Sprite::of(Ref<Frame>(static_cast<Sprite&>(*balloon.node).picture())), table.slots[hitCount].at, 0);
        squashBasket();
        ties[balloon.node.get()]->remove();
        balloon.node->remove();
    }

    void hand(Ref<Sprite> thing, Point at, int z) {
        basket->add(thing, at - basket->position, z)->opacity = 0;
        thing->run(fadeIn(0.5f));
    }

    std::map<Node*, Ref<Sprite>> ties;         // from the seller's cart to each balloon that nobody has taken yet
};

const ColorTable yellow{
    .vehicles = {{
        {.picture = "3_a_total.png", .outline = "3_a_sketch.png", .skeleton = "sketch/1_a", .at = {532, H - 320},
         .gridCorner = {253, H - 158},
         .grid = {".....XXXX..",
                  ".XXXXXXXX..",
                  ".XXXXX..X..",
                  ".XXXXXXXX..",
                  ".XXXXXXXX..",
                  ".XXXXXXXX.."},
         .cheer = "snd_quon_yaho.mp3", .shadow = {"shadow.png"}},
        {.picture = "3_b_total.png", .outline = "3_b_sketch.png", .skeleton = "sketch/1_b", .at = {567, H - 289},
         .gridCorner = {320, H - 54},
         .grid = {"..........",
                  "..........",
                  "....XXXX..",
                  "..XXX..XX.",
                  "XXXXX.XX..",
                  "XXXXX..X..",
                  "XXXXXXX...",
                  "X.XX..X...",
                  ".........."},
         .cheer = "snd_lumio_smile.mp3", .skeletonOffset = {-56, -26},
         .shadow = {.frame = "shadow.png", .offset = {-10, 30}, .narrower = 0.2f}},
    }},
    .stickerSheets = {{
        {.bar = "1_g_1.png", .lead = 1, .stickers = {
            {"1_g_4.png", "1_d_total.png", "1_f_4.png", {219, H - 557}, {822, H - 231}, 'd'},
            {"1_g_3.png", "1_b_1.png", "1_f_2.png", {373, H - 557}, {703, H - 441}, 'b'},
            {"1_g_5.png", "1_a_1.png", "1_f_5.png", {518, H - 557}, {166, H - 343}, 'a'},
            {"1_g_2.png", "1_c_1.png", "1_f_1.png", {658, H - 557}, {570, H - 356}, 'c'},
            {"1_g_6.png", "1_e_total.png", "1_f_3.png", {824, H - 557}, {415, H - 175}, 'e'},
        }},
        {.bar = "2_bottom.png", .lead = 4, .stickers = {
            {"2_h_6.png", "2_c_total.png", "2_g_2.png", {191, H - 559}, {500, H - 443}, 'c'},
            {"2_h_5.png", "2_e_total.png", "2_g_5.png", {325, H - 557}, {158, H - 159}, 'e'},
            {"2_h_4.png", "2_b_total.png", "2_g_4.png", {444, H - 557}, {708, H - 231}, 'b'},
            {"2_h_3.png", "2_a_total.png", "2_g_3.png", {568, H - 556}, {891, H - 412}, 'a'},
            {"2_h_2.png", "2_d_total.png", "2_g_6.png", {701, H - 554}, {376, H - 213}, 'd'},
            {"2_h_1.png", "2_f_total.png", "2_g_1.png", {860, H - 558}, {182, H - 417}, 'f'},
        }},
    }},
    .stickerSkeleton = "sticker/{}_{}_",
    .pickings = {{
        .stage = as<Balloons>,
        .pickers = {{.skeleton = "pick/1_a_", .at = {708, H - 468}, .z = 1}, {.skeleton = "pick/1_b_", .at = {183, H - 456}, .jumps = true}},
        .dropArea = Rect{-150, -120, 300, 350},
        .wrongMark = {260, H - 490},
        .thing = "1_balloon_{}.png",
        .right = copiesOf({3}, 4),
        .wrong = copiesOf({1, 2}, 3),
        .places = {{679, H - 99}, {806, H - 99},
                   {614, H - 194}, {739, H - 194}, {864, H - 194},
                   {548, H - 287}, {679, H - 287}, {810, H - 287}, {940, H - 287}},
        .thingZ = 2,
        .reach = 0,
        .slots = {{{148, H - 275}}, {{212, H - 164}}, {{317, H - 213}}, {{360, H - 334}}},
        .cheer = "snd_child_smile.mp3", .smile = "snd_child_smile.mp3", .cry = "snd_child_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{520, H - 342}, {501, H - 348}}},
        .cheers = {"snd_quon_yaho.mp3", "snd_lumio_smile.mp3"},
        .cries = {"snd_quon_cry.mp3", "snd_lumio_cry.mp3"},
    },
};
}

GameColorYellow::GameColorYellow() : ColorGame(yellow) {}
