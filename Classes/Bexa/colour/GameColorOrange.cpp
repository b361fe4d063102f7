#include "Bexa/colour/GameColorOrange.h"

const InMenu<GameColorOrange> inMenu{Theme::Bexa, 3, 1};

namespace {
enum Creature { BlueBird = 'c', PurpleButterfly, PinkBird, BlueButterfly };       // by the letters of their skeletons
enum Root { AnyTurnip, Carrot, PurpleTurnip = 4, WhiteTurnip, PinkTurnip };       // by the numbers of their pictures

// Kelpo and his basket are the same in all three.
ColorTable::Picking harvest(ColorTable::Picking field) {
    field.pickers = {{.skeleton = "pick/1_a", .at = {89, H - 454}, .jumps = true}};
    field.basket = {"pick_1_1.png", {253, H - 520}};
    field.dropArea = std::nullopt;
    field.wrongMark = {275, H - 490};
    field.thingZ = 2;
    field.reach = 70;
    field.dropFrom = {0, 70};
    field.fall = 70;
    field.cheer = "snd_kelpo_yaho.mp3";
    field.smile = "snd_kelpo_smile.mp3";
    field.cry = "snd_kelpo_cry.mp3";
    return field;
}

// Between the tangerines sit little creatures. They don't like the basket at all.
class TangerineTree : public PickingStage {
    using PickingStage::PickingStage;

    Candidate makeCandidate(int kind, bool isRight, int place) override {
        if (isRight) return PickingStage::makeCandidate(kind, isRight, place);
        auto creature = add(packSkeleton("pick/1_{}", char(kind)), table.places[place], table.thingZ);
        creature->play("1", true);
        return {creature};
    }

    void refused(const Candidate& wrong) override {
        auto creature = static_cast<Skeleton*>(wrong.node.get());
        creature->playAfresh("2", true, 2);
        afterLoops(creature, 2, 2, [creature] { creature->playAfresh("1", true); });
    }
};

// Roots peep out of their holes, the wrong ones less. What the finger carries is a whole one.
class CarrotBed : public PickingStage {
    using PickingStage::PickingStage;

    Candidate makeCandidate(int kind, bool isRight, int place) override {
        Point at = table.places[place];
        auto hole = add(Sprite::frame("pick_2_2.png"), at, 2);
        auto aboveGround = ColorLayer::create(black, hole->size);
        aboveGround->position = at - Point(hole->size.width / 2, 5);
        auto root = PickingStage::makeCandidate(kind == AnyTurnip ? PurpleTurnip + dice(3) : kind, isRight, place);
        if (!isRight) root.node->position.y -= 30;
        root.node->remove();
        add(Clip::create(aboveGround), {}, 1)->add(root.node);
        root.standIn = add(Sprite::of(Ref<Frame>(static_cast<Sprite&>(*root.node).picture())), at, 5);
        root.standIn->visible = false;
        return root;
    }

    void picked(const Candidate& root) override { root.node->position = root.home; }   // it may have been on its way down

    void refused(const Candidate& root) override {
        root.node->position.y += 50;
        root.node->run(sequence(wait(0.1f), moveBy(0.3f, {0, -50})));
    }
};

const ColorTable orange{
    .vehicles = {{
        {.picture = "1_a_full.png", .outline = "1_a_sketch.png", .skeleton = "sketch/1_a", .at = {511, H - 297},
         .gridCorner = {196, H - 126},
         .grid = {"............",
                  ".XXXXXX...XX",
                  ".XX.XXX.XXXX",
                  ".XX.XXXXXXX.",
                  ".XXXXXXXXXX.",
                  ".XXXXXXXXXX.",
                  "..X......X.."},
         .cheer = "snd_yarro_smile.mp3", .shadow = {.frame = "shadow_1.png", .isAsWide = false}},
        {.picture = "1_b_full.png", .outline = "1_b_sketch.png", .skeleton = "sketch/1_b", .at = {508, H - 351},
         .gridCorner = {307, H - 212},
         .grid = {"........",
                  ".XX.XX..",
                  "X.XXXXX.",
                  "XXXXXXXX",
                  "..XXXXXX"},
         .cheer = "snd_tufo_smile.mp3", .shadow = {.frame = "shadow_2.png", .isAsWide = false}},
    }},
    .margin = 1,
    .stickerSheets = {{
        {.bar = "1_g_1.png", .lead = 1, .stickers = {
            {"1_h_1.png", "1_d_all.png", "1_f_4.png", {203, H - 558}, {868, H - 379}, 'd'},
            {"1_h_2.png", "1_e_2.png", "1_f_5.png", {360, H - 565}, {583, H - 437}, 'e'},
            {"1_h_3.png", "1_b_1.png", "1_f_2.png", {511, H - 562}, {763, H - 296}, 'b'},
            {"1_h_4.png", "1_c_all.png", "1_f_3.png", {661, H - 560}, {208, H - 351}, 'c'},
            {"1_h_5.png", "1_a_1.png", "1_f_1.png", {838, H - 558}, {696, H - 93}, 'a'},
        }},
        {.bar = "2_g_1.png", .lead = 4, .stickers = {
            {"2_h_1.png", "2_e_all.png", "2_f_4.png", {177, H - 559}, {524, H - 289}, 'e'},
            {"2_h_2.png", "2_c_all.png", "2_f_3.png", {328, H - 557}, {885, H - 347}, 'c'},
            {"2_h_3.png", "2_d_all.png", "2_f_5.png", {511, H - 558}, {241, H - 367}, 'd'},
            {"2_h_4.png", "2_b_all.png", "2_f_2.png", {673, H - 558}, {836, H - 135}, 'b'},
            {"2_h_5.png", "2_a_all.png", "2_f_1.png", {836, H - 555}, {585, H - 95}, 'a'},
        }},
    }},
    .pickings = {
        harvest({
            .stage = as<TangerineTree>,
            .back = "pick/1_back.jpg",
            .thing = "pick_1_{}.png",
            .right = copiesOf({2}, 5),
            .wrong = {BlueBird, PurpleButterfly, PinkBird, BlueButterfly},
            .places = {{500, H - 108}, {605, H - 93}, {700, H - 114}, {802, H - 132}, {422, H - 182},
                       {581, H - 191}, {455, H - 266}, {692, H - 208}, {807, H - 227}},
            .slots = {{{216, H - 442}}, {{277, H - 442}}, {{338, H - 442}}, {{247, H - 420}, -2}, {{307, H - 420}, -2}},
        }),
        harvest({
            .stage = as<CarrotBed>,
            .back = "pick/2_back.jpg",
            .thing = "pick_2_{}.png",   // unchecked: 2 is the hole, and there is no 3
            .right = copiesOf({Carrot}, 5),
            .wrong = {PurpleTurnip, WhiteTurnip, PinkTurnip, AnyTurnip},
            .places = {{537, H - 237}, {715, H - 237}, {945, H - 263}, {454, H - 354}, {625, H - 339},
                       {811, H - 311}, {568, H - 464}, {751, H - 438}, {933, H - 416}},
            .buried = 40,
            .slots = {{{223, H - 438}}, {{281, H - 448}}, {{339, H - 448}}, {{249, H - 423}, -2}, {{307, H - 423}, -2}},
        }),
        harvest({
            .back = "pick/3_back.jpg",
            .thing = "pick_3_{}.png",
            .right = copiesOf({1}, 5),
            .wrong = copiesOf({2}, 4),
            .places = {{548, H - 286}, {681, H - 281}, {819, H - 267}, {467, H - 388}, {678, H - 371},
                       {935, H - 314}, {601, H - 453}, {783, H - 408}, {901, H - 431}},
            .slots = {{{238, H - 445}}, {{316, H - 445}}, {{238, H - 419}, -2}, {{316, H - 419}, -2}, {{279, H - 393}, -3}},
            .endDelay = 2,
        }),
    },
    .showBuiltAfter = 2.5f,
    .show = {
        .miniCharacters = {{{517, H - 368}, {509, H - 368}}},
        .cheers = {"snd_yarro_smile.mp3", "snd_tufo_smile.mp3"},
        .cries = {"snd_jorb_cry.mp3", "snd_yarro_cry.mp3"},
    },
};
}

GameColorOrange::GameColorOrange() : ColorGame(orange) {}
