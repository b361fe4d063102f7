#include "Bexa/repair/hozu/GameRepairHozu.h"
#include "Bexa/repair/hozu/HozuCall.h"
#include "Bexa/repair/hozu/HozuLanes.h"
#include "Bexa/repair/hozu/HozuSignal.h"

using namespace repair;

const InMenu<GameRepairHozu> inMenu{Theme::Bexa, 4, 7};

std::vector<GameRepair::Row> GameRepairHozu::stages() {
    Painting paint{
        .back = "3_back.jpg", .picture = "3_a_1.png", .cover = "3_a_2.png", .at = {513, H - 224},
        .points = grid({200, H - 115}, {".##########.", ".###########", "############", "############", "############"}),
        .spare = 1, .before = {"3_b", {513, H - 462}}, .after = {"3_c", {513, H - 462}}};
    Fitting lights{
        .back = "4_back.jpg", .bar = "4_d_1.png",
        .parts = {{"4_e_1.png", "4_b_4.png", "4_a_4.png", {158, H - 559}, {512, H - 286}},
                  {"4_e_2.png", "4_b_2.png", "4_a_2.png", {317, H - 557}, {726, H - 286}},
                  {"4_e_3.png", "4_b_1.png", "4_a_1.png", {577, H - 562}, {511, H - 373}},
                  {"4_e_4.png", "4_b_3.png", "4_a_3.png", {839, H - 558}, {297, H - 286}}},
        .finale = {"4_c", {511, H - 302}}, .sound = "snd_sticker_success.mp3"};
    Fitting trim{
        .back = "6_back.jpg", .bar = "6_d_1.png",
        .parts = {{"6_f_1.png", "6_c_3.png", "6_b_3.png", {209, H - 562}, {602, 230}},
                  {"6_f_2.png", "6_c_1.png", "6_b_1.png", {364, H - 552}, {507, 407}},
                  {"6_f_3.png", "6_c_2.png", "6_b_2.png", {514, H - 553}, {597, 338}},
                  {"6_f_4.png", "6_c_4.png", "6_b_4.png", {682, H - 565}, {409.5, 230}},
                  {"6_f_5.png", "6_c_5.png", "6_b_5.png", {841, H - 553}, {412, 355}}},
        .finale = {"6_a", {511, H - 314}}, .sound = "snd_hozu.mp3"};

    return {
        {make<HozuCall>(), Sparkle},
        {make<HozuSignal>(), 0},
        {painting(paint), Card},
        {fitting(lights), Card},
        {make<HozuLanes>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "6_5_e_1.png", .result = "6_f"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
