#include "Bexa/repair/lumio/GameRepairLumio.h"
#include "Bexa/repair/lumio/LumioTest.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/TyreStage.h"

using namespace repair;

const InMenu<GameRepairLumio> inMenu{Theme::Bexa, 4, 1};

std::vector<GameRepair::Row> GameRepairLumio::stages() {
    Spraying mud{
        .back = "2_back.jpg", .sprayer = "2_b",
        .spots = {{"2_a_1.png", {444, H - 496}}, {"2_a_2.png", {638, H - 358}}, {"2_a_3.png", {438, H - 241}}, {"2_a_4.png", {763, H - 498}}},
        .can = {"2_c_1.png", "2_c_2.png", {513, H - 351}}};
    TyreStage::Plan tyres{
        .back = "3_back.jpg", .tray = "3_b_1.png", .spare = "3_b_2.png", .tyre = "3_c_1.png", .hubMark = "3_b_4.png", .turnHint = "3_c_3.png",
        .wheels = {{{"3_a_1.png", {217, H - 341}, {218, H - 346}, {423, H - 557}, {311, H - 525.5}, {225, H - 538}, {219, H - 343}},
                    {"3_a_2.png", {829, H - 341}, {819, H - 346}, {650, H - 557}, {766, H - 532.5}, {832, H - 538}, {813, H - 343}}}},
        .tightSound = "ui_base_4.mp3"};
    std::vector<std::string> rows(7, "##############");
    rows[0] = ".############.";
    Painting paint{
        .back = "6_back.jpg", .picture = "6_a_2.png", .cover = "6_a_1.png", .at = {513, H - 297}, .points = grid({154, H - 133}, rows),
        .spare = 3, .before = {"6_b", {514, H - 514}}, .after = {"6_c", {515, H - 502}}};
    Fitting cab{
        .back = "1_back.jpg", .bar = "1_c_1.png",
        .parts = {{"1_c_2.png", "1_b2_3.png", "1_b_3.png", {233, H - 557}, {556, H - 257}},
                  {"1_c_3.png", "1_b2_1.png", "1_b_1.png", {411, H - 557}, {708, H - 354}},
                  {"1_c_4.png", "1_b2_2.png", "1_b_2.png", {600, H - 557}, {725, H - 212}},
                  {"1_c_5.png", "1_b2_4.png", "1_b_4.png", {790, H - 557}, {352, H - 400}}},
        .finale = {"1_a", {523, H - 277}}, .animation = "1", .sound = "snd_sticker_success.mp3"};
    Fitting trim{
        .back = "5_back.jpg", .bar = "5_c_1.png",
        .parts = {{"5_c_2.png", "5_b_2.png", "5_a_2.png", {176, H - 557}, {428, H - 281}},
                  {"5_c_3.png", "5_b_5.png", "5_a_5.png", {357, H - 557}, {678, H - 261}},
                  {"5_c_4.png", "5_b_4.png", "5_a_4.png", {514, H - 557}, {690, H - 161}},
                  {"5_c_5.png", "5_b_1.png", "5_a_1.png", {699, H - 557}, {494, H - 386}},
                  {"5_c_6.png", "5_b_3.png", "5_a_3.png", {872, H - 557}, {541, H - 216.5}}},
        .finale = {"5_d", {546, H - 260}}, .animation = "1", .sound = "snd_lumio_success.mp3"};

    return {
        {spraying(mud), Sparkle},
        {make<TyreStage>(tyres), Sparkle},
        {painting(paint), Card},
        {fitting(cab), Card},
        {make<LumioTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "5_e"}), Card, "play_scan.mp3"},
        {testDrive(), Card, "play_run.mp3"},
    };
}
