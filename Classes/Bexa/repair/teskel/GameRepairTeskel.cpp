#include "Bexa/repair/teskel/GameRepairTeskel.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/teskel/TeskelTest.h"

using namespace repair;

const InMenu<GameRepairTeskel> inMenu{Theme::Bexa, 4, 8};

std::vector<GameRepair::Row> GameRepairTeskel::stages() {
    Drilling boom{
        .back = "2_back.jpg", .bolt = "2_b_1.png", .drill = "2_a", .hint = "2_c_1.png", .hintAt = {921, H - 567},
        .places = {{329, H - 178}, {490, H - 178}, {650, H - 178}, {808, H - 178}}};
    Spraying mud{
        .back = "2/2_back.jpg", .sprayer = "2/2_b",
        .spots = {{"2_a_1.png", {457, H - 206}}, {"2_a_2.png", {287, H - 486}}, {"2_a_3.png", {580, H - 428}}, {"2_a_4.png", {834, H - 456}}}};
    Tightening motor{
        .back = "3_back.jpg", .nut = "3_2_a_1.png", .wrench = "3_2_a_2.png", .hint = "3_2_a_3.png",
        .places = {{425, H - 211}, {553, H - 188}, {551, H - 406}, {652, H - 483}}};
    Painting paint{
        .back = "4_back.jpg", .picture = "4_a_2.png", .cover = "4_a_1.png", .at = {512, H - 240}, .points = grid({170, H - 85}, 13, 6),
        .before = {"4_b", {510, H - 551}}, .after = {"4_c", {510, H - 551}}, .animation = "animation"};
    Fitting crane{
        .back = "5_back.jpg", .bar = "5_c_1.png",
        .parts = {{"5_c_3.png", "5_b2_4.png", "5_b_1.png", {375, H - 557}, {708, H - 246}},
                  {"5_c_4.png", "5_b2_2.png", "5_b_3.png", {640, H - 557}, {498.3, H - 328.8}},
                  {"5_c_5.png", "5_b2_1.png", "5_b_2.png", {866, H - 557}, {262, H - 329}},
                  {"5_c_2.png", "5_b2_3.png", "5_b_4.png", {158, H - 557}, {661, H - 329}}},   // before the arm
        .finale = {"5_a", {547, H - 269}}, .sound = "snd_rail.mp3", .soundsTwice = false};
    Fitting trim{
        .back = "7_back.jpg", .bar = "7_5_c_1.png",
        .parts = {{"7_5_c_2.png", "7_5_b_1.png", "7_5_a_1.png", {177, H - 557}, {503, H - 393}},
                  {"7_5_c_3.png", "7_5_b_4.png", "7_5_a_4.png", {367, H - 557}, {577, H - 235}},
                  {"7_5_c_4.png", "7_5_b_5.png", "7_5_a_5.png", {528, H - 557}, {695, H - 365}},
                  {"7_5_c_5.png", "7_5_b_3.png", "7_5_a_3.png", {708, H - 557}, {454, H - 222}},
                  {"7_5_c_6.png", "7_5_b_2.png", "7_5_a_2.png", {885, H - 557}, {438, H - 295}}},
        .finale = {"5_d", {558, H - 285}}, .animation = "1", .sparkles = false};

    return {
        {drilling(boom), Sparkle},
        {spraying(mud), Sparkle},
        {tightening(motor), Sparkle},
        {painting(paint), Card},
        {fitting(crane), Card},
        {make<TeskelTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "7_5_e_1.png", .result = "5_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
