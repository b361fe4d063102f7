#include "Bexa/repair/bodo/GameRepairBodo.h"
#include "Bexa/repair/bodo/BodoTest.h"
#include "Bexa/repair/RepairStages.h"

using namespace repair;

const InMenu<GameRepairBodo> inMenu{Theme::Bexa, 4, 9};

std::vector<GameRepair::Row> GameRepairBodo::stages() {
    Tightening ramp{
        .back = "1_back.jpg", .nut = "1_a_1.png", .wrench = "1_a_2.png", .hint = "1_a_3.png",
        .places = {{447, H - 160.5}, {579, H - 160.5}, {415, H - 285.5}, {558, H - 285.5}, {382, H - 420.5}, {571, H - 420.5}}};
    Spraying mud{
        .back = "2_back.jpg", .sprayer = "2_b",
        .spots = {{"2_a_1.png", {364, H - 145}}, {"2_a_2.png", {734, H - 86}}, {"2_a_3.png", {67, H - 275}},
                  {"2_a_4.png", {236, H - 399}}, {"2_a_5.png", {496, H - 349}}, {"2_a_6.png", {874, H - 230}}},
        .faster = 20};
    Painting paint{
        .back = "3_back.jpg", .picture = "3_a_1.png", .cover = "3_a_2.png", .at = {511, H - 221},
        .points = grid({120, H - 85}, {".#############.",
                                       "###############",
                                       "###############",
                                       "###############",
                                       "###############",
                                       "###############"}),
        .before = {"3_b", {513, H - 467}}, .after = {"3_c", {510, H - 445}}, .animation = "animation"};
    Fitting deck{
        .back = "4_back.jpg", .bar = "4_d_1.png",
        .parts = {{"4_e_1.png", "4_b_1.png", "4_c_1.png", {188, H - 559}, {740, H - 243}},
                  {"4_e_2.png", "4_b_4.png", "4_c_4.png", {349, H - 560}, {547, H - 139}},
                  {"4_e_3.png", "4_b_5.png", "4_c_5.png", {528, H - 563}, {301, H - 432}},
                  {"4_e_4.png", "4_b_3.png", "4_c_3.png", {696, H - 560}, {516, H - 363}},
                  {"4_e_5.png", "4_b_2.png", "4_c_2.png", {829, H - 558}, {300, H - 243}}},
        .finale = {"4_a_1", {511, H - 290}}, .sound = "snd_sticker_size.mp3"};
    Fitting trim{
        .back = "6_back.jpg", .bar = "6_d_1.png",
        .parts = {{"6_e_1.png", "6_b_1.png", "6_c_1.png", {252, H - 561}, {402, H - 258}},
                  {"6_e_2.png", "6_b_5.png", "6_c_5.png", {369, H - 559}, {728, H - 306}},
                  {"6_e_3.png", "6_b_3.png", "6_c_3.png", {523, H - 559}, {232, H - 292}},
                  {"6_e_4.png", "6_b_2.png", "6_c_2.png", {659, H - 560}, {390, H - 381}},
                  {"6_e_5.png", "6_b_4.png", "6_c_4.png", {764, H - 558}, {545, H - 289}}},
        .finale = {"6_a", {496, H - 299}}, .animation = "1", .sparkles = false};

    return {
        {tightening(ramp), Sparkle},
        {spraying(mud), Sparkle},
        {painting(paint), Card},
        {fitting(deck), Card},
        {make<BodoTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "7_5_e_1.png", .result = "6_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
