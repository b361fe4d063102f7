#include "Bexa/repair/dravo/GameRepairDravo.h"
#include "Bexa/repair/dravo/DravoTest.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/TyreStage.h"

using namespace repair;

const InMenu<GameRepairDravo> inMenu{Theme::Bexa, 4, 3};

std::vector<GameRepair::Row> GameRepairDravo::stages() {
    Tightening tipper{
        .back = "2_back.jpg", .nut = "2_a_1.png", .wrench = "2_a_2.png", .hint = "2_a_3.png",
        .places = {{310, H - 187}, {513, H - 187}, {714, H - 187}, {310, H - 424}, {714, H - 424}}};
    TyreStage::Plan tyres{
        .back = "3_back.jpg", .tray = "3_e_1.png", .spare = "3_e_2.png", .tyre = "3_b_1.png", .hubMark = "3_c_1.png", .turnHint = "3_d_1.png",
        .wheels = {{{"3_a_1.png", {385, H - 322}, {377, H - 331}, {429, H - 557}, {311, H - 525.5}, {381, H - 512}, {376, H - 332}},
                    {"3_a_2.png", {665, H - 325}, {666, H - 331}, {645, H - 557}, {771, H - 532.5}, {667, H - 512}, {665, H - 332}}}}};
    Painting paint{
        .back = "6_back.jpg", .picture = "6_a_1.png", .cover = "6_a_2.png", .at = {514, H - 251}, .points = grid({100, H - 133}, 16, 5),
        .spare = 3, .before = {"3_b", {527, H - 455}}, .after = {"3_c", {521, H - 444}}};
    Fitting body{
        .back = "1_back.jpg", .bar = "1_c.png",
        .parts = {{"1_d_2.png", "1_e_1.png", "1_b_1.png", {201, H - 558}, {711, H - 354}},
                  {"1_d_3.png", "1_e_2.png", "1_b_2.png", {355, H - 558}, {498, H - 354}},
                  {"1_d_4.png", "1_e_3.png", "1_b_3.png", {500, H - 560}, {311, H - 354}},
                  {"1_d_1.png", "1_e_4.png", "1_b_4.png", {735, H - 555}, {512, H - 183}}},
        .finale = {"1_a", {523, H - 277}}, .animation = "1", .sound = "snd_sticker_size.mp3"};
    Fitting trim{
        .back = "5_back.jpg", .bar = "5_c.png",
        .parts = {{"5_d_1.png", "5_f_4.png", "5_b_4.png", {201, H - 562}, {621, H - 396}},
                  {"5_d_2.png", "5_f_1.png", "5_b_1.png", {333, H - 559}, {518, H - 381}},
                  {"5_d_3.png", "5_f_2.png", "5_b_2.png", {505, H - 558}, {414, H - 267}},
                  {"5_d_4.png", "5_f_3.png", "5_b_3.png", {692, H - 567}, {375, H - 393}},
                  {"5_d_5.png", "5_f_5.png", "5_b_5.png", {831, H - 559}, {662, H - 288}}},
        .finale = {"5_a", {507, H - 298}}, .animation = "1", .sound = "snd_dravo_yaho.mp3"};

    return {
        {tightening(tipper), Sparkle},
        {make<TyreStage>(tyres), Sparkle},
        {painting(paint), Card},
        {fitting(body), Card},
        {make<DravoTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "5_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
