#include "Bexa/repair/gusto/GameRepairGusto.h"
#include "Bexa/repair/gusto/GustoTest.h"
#include "Bexa/repair/RepairStages.h"

using namespace repair;

const InMenu<GameRepairGusto> inMenu{Theme::Bexa, 4, 0};

std::vector<GameRepair::Row> GameRepairGusto::stages() {
    Drilling rails{
        .back = "2_back.jpg", .bolt = "2_b_1.png", .drill = "2_a", .hint = "2_c_1.png", .hintAt = {920, H - 561},
        .places = {{255, H - 85}, {566, H - 85}, {878, H - 85}, {392, H - 307}, {740, H - 307}}};
    Tightening pump{
        .back = "3_bg.jpg", .nut = "3_a_1.png", .wrench = "3_a_2.png", .hint = "3_a_3.png",
        .places = {{512, H - 239}, {351, H - 426}, {512, H - 427}, {682, H - 427}}};
    Spraying soot{
        .back = "4_back.jpg", .sprayer = "4_b",
        .spots = {{"4_a_1.png", {576, H - 383}}, {"4_a_2.png", {437, H - 235}}, {"4_a_3.png", {401, H - 503}}, {"4_a_4.png", {707, H - 170}}}};
    Painting paint{
        .back = "7_back.jpg", .picture = "7_a_1.png", .cover = "7_a_2.png", .at = {515, H - 277},
        .points = grid({154, H - 133}, {".############.",
                                        ".############.",
                                        ".############.",
                                        ".############.",
                                        "##############",
                                        "##############"}),
        .before = {"7_b", {512, H - 463}}, .after = {"7_c", {515, H - 452}}, .animation = "animation"};
    Fitting ladder{
        .back = "1_back.jpg", .bar = "1_c_1.png",
        .parts = {{"1_d_1.png", "1_e_1.png", "1_b_1.png", {219, H - 562}, {885, H - 265}},
                  {"1_d_3.png", "1_e_3.png", "1_b_3.png", {374, H - 559}, {597, H - 320}},
                  {"1_d_4.png", "1_e_4.png", "1_b_4.png", {611, H - 560}, {289, H - 319}},
                  {"1_d_2.png", "1_e_2.png", "1_b_2.png", {804, H - 560}, {791, H - 320}}},
        .finale = {"1_a", {487, H - 310}}, .sound = "snd_sadari.mp3"};
    Fitting trim{
        .back = "6_back.jpg", .bar = "6_d_1.png",
        .parts = {{"6_e_1.png", "6_b_2.png", "6_a_2.png", {217, H - 565}, {388, H - 372}},
                  {"6_e_2.png", "6_b_1.png", "6_a_1.png", {369, H - 553}, {549, H - 296}},
                  {"6_e_3.png", "6_b_5.png", "6_a_5.png", {482, H - 557}, {675, H - 309}},
                  {"6_e_4.png", "6_b_4.png", "6_a_4.png", {615, H - 557}, {380, H - 245}},
                  {"6_e_5.png", "6_b_3.png", "6_a_3.png", {785, H - 560}, {525, H - 175}}},
        .finale = {"6_c", {517, H - 262}}, .animation = "1", .sound = "snd_gusto.mp3"};

    return {
        {drilling(rails), Sparkle},
        {tightening(pump), Sparkle},
        {spraying(soot), Sparkle},
        {painting(paint), Card},
        {fitting(ladder), Card},
        {make<GustoTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "6_f"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
