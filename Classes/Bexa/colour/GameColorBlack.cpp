#include "Bexa/colour/GameColorBlack.h"

const InMenu<GameColorBlack> inMenu{Theme::Bexa, 3, 9};

namespace {
constexpr struct {
    char letter;
    Point at;
    bool isBlack;
} animals[] = {
    {'b', {524, H - 90}, true},   {'c', {837, H - 105}, false}, {'d', {521, H - 291}, false},
    {'e', {777, H - 309}, false}, {'f', {856, H - 427}, true},  {'g', {556, H - 493}, true},
};

// Each animal has a place of its own. It keeps still while it is carried, and a black one stays on Kelpo's rug.
class Picnic : public PickingStage {
    using PickingStage::PickingStage;

    static Skeleton* animal(const Candidate& candidate) { return static_cast<Skeleton*>(candidate.node.get()); }
    static void spineAnimation(Skeleton* animal) { animal->play("1", true); }

    void layOut() override {
        for (auto& [letter, at, isBlack] : animals) {
            auto one = add(packSkeleton("pick/1_{}_", letter), at, table.thingZ);
            spineAnimation(one);
            offer({one, isBlack});
        }
    }

    void picked(const Candidate& candidate) override { animal(candidate)->clear(); }
    void cameHome(const Candidate& candidate) override { spineAnimation(animal(candidate)); }

    void settle(const Candidate& candidate) override {
        auto guest = animal(candidate);
        guest->position = table.slots[hitCount].at + table.dropFrom;
        guest->z = table.thingZ + 1;           // in front of Kelpo, as it was carried
        guest->run(sequence(moveBy(1, {0, -table.fall}).bounceOut(), [guest] { spineAnimation(guest); }));
    }
};

const ColorTable blackTable{
    .vehicles = {{
        {.picture = "1_a_total.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a_", .at = {536, H - 388},
         .gridCorner = {205, H - 328},
         .grid = {"..X.XXXXXX...",
                  "..XXXXXXXXXX.",
                  "..XXXXXXXXXX."},
         .cheer = "snd_car1_smile.mp3", .hiddenSlot = "1_a_1"},
        {.picture = "1_b_total.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b_", .at = {492, H - 358},
         .gridCorner = {210, H - 233},
         .grid = {".XX.........",
                  ".XXXXXX.....",
                  ".X.XXXXXXX..",
                  "..XXXXXXX...",
                  ".XXXXXXXX..."},
         .cheer = "snd_car2_smile.mp3", .hiddenSlot = "1_b_1"},
    }},
    .jumping = "2", .driving = "1",
    .stickerSheets = {{
        {.bar = "1_f_1.png", .lead = 1, .stickers = {
            {"1_f_2.png", "1_b_total.png", "1_g_5.png", {211, H - 557}, {439, H - 146}, 'b'},
            {"1_f_3.png", "1_a_total.png", "1_g_1.png", {380, H - 554}, {745, H - 226}, 'a'},
            {"1_f_4.png", "1_d_total.png", "1_g_2.png", {546, H - 554}, {919, H - 399}, 'd'},
            {"1_f_5.png", "1_e_1.png", "1_g_3.png", {680, H - 559}, {198, H - 155}, 'e'},
            {"1_f_6.png", "1_c_total.png", "1_g_4.png", {827, H - 558}, {248, H - 386}, 'c'},
        }},
        {.bar = "2_g_1.png", .lead = 4, .stickers = {
            {"2_g_7.png", "2_d_1.png", "2_h_5.png", {159, H - 560}, {750, H - 118}, 'd'},
            {"2_g_6.png", "2_e_total.png", "2_h_6.png", {280, H - 558}, {572, H - 208}, 'e'},
            {"2_g_5.png", "2_a_total.png", "2_h_4.png", {468, H - 560}, {668, H - 397}, 'a'},
            {"2_g_4.png", "2_b_total.png", "2_h_2.png", {659, H - 558}, {121, H - 387}, 'b'},
            {"2_g_3.png", "2_c_1.png", "2_h_3.png", {768, H - 562}, {258, H - 354}, 'c'},
            {"2_g_2.png", "2_f_total.png", "2_h_1.png", {882, H - 558}, {244, H - 200}, 'f'},
        }},
    }},
    .takesOtherSheet = true,
    .stickerSkeleton = "sticker/{}_{}_",
    .pickings = {{
        .stage = as<Picnic>,
        .pickers = {{"pick/1_a_", {327, H - 339}, 2}},
        .dropArea = Rect{76 - 327, 339 - 574, 402, 264},          // down to the drawn blanket's corners
        .wrongMark = {282, H - 454},
        .wrongMarkScale = 0.6f,
        .reach = 70,
        .slots = {{{190, H - 420}}, {{384, H - 433}}, {{282, H - 503}}},
        .cheer = "snd_kelpo_yaho.mp3", .smile = "snd_kelpo_smile.mp3", .cry = "snd_kelpo_cry.mp3",
    }},
    .show = {
        .miniCharacters = {{{526, H - 406}, {516, H - 395}}},
        .cheers = {"snd_car1_smile.mp3", "snd_car2_smile.mp3"},
        .cries = {"snd_car1_cry.mp3", "snd_car2_cry.mp3"},
    },
};
}

GameColorBlack::GameColorBlack() : ColorGame(blackTable) {}
