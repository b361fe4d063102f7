#include "Bexa/repair/mava/GameRepairMava.h"
#include "Bexa/repair/mava/MavaGerms.h"
#include "Bexa/repair/mava/MavaTest.h"
#include "Bexa/repair/mava/MavaWash.h"

using namespace repair;

const InMenu<GameRepairMava> inMenu{Theme::Bexa, 4, 4};

std::vector<GameRepair::Row> GameRepairMava::stages() {
    std::vector<std::string> rows(6, "################.");
    rows.front().front() = '.';
    rows.back().back() = '#';
    Painting paint{
        .back = "6_back.jpg", .picture = "6_a_2.png", .cover = "6_a_1.png", .at = {512, H - 267}, .points = grid({90, H - 125}, rows),
        .spare = 3, .before = {"6_b", {512, H - 468}}, .after = {"6_c", {511, H - 479}}};
    Fitting sweeper{
        .back = "1_back.jpg", .bar = "1_c_1.png",
        .parts = {{"1_c_2.png", "1_b2_2.png", "1_b_2.png", {184, H - 557}, {548, H - 218}},
                  {"1_c_3.png", "1_b2_5.png", "1_b_5.png", {419, H - 557}, {643, H - 413}},
                  {"1_c_4.png", "1_b2_3.png", "1_b_3.png", {626, H - 557}, {548, H - 338}},
                  {"1_c_5.png", "1_b2_4.png", "1_b_4.png", {809, H - 557}, {495, H - 408}},
                  {"1_c_6.png", "1_b2_1.png", "1_b_1.png", {916, H - 557}, {318, H - 223}}},
        .finale = {"1_a", {517, H - 295}}, .sound = "snd_sticker_success.mp3"};
    Fitting trim{
        .back = "5_back.jpg", .bar = "5_c_1.png",
        .parts = {{"5_c_2.png", "5_b_6.png", "5_a_6.png", {125, H - 557}, {480, H - 382}},
                  {"5_c_3.png", "5_b_2.png", "5_a_2.png", {298, H - 557}, {384, H - 228}},
                  {"5_c_4.png", "5_b_3.png", "5_a_3.png", {499, H - 557}, {397, H - 328}},
                  {"5_c_5.png", "5_b_5.png", "5_a_5.png", {638, H - 557}, {388, H - 382}},
                  {"5_c_6.png", "5_b_1.png", "5_a_1.png", {760, H - 557}, {657, H - 268}},
                  {"5_c_7.png", "5_b_4.png", "5_a_4.png", {900, H - 557}, {309, H - 393}}},
        .finale = {"5_d", {494, H - 286}}, .animation = "1", .sound = "snd_mava.mp3"};

    return {
        {make<MavaWash>(), Sparkle},
        {make<MavaGerms>(), Sparkle},
        {painting(paint), Card},
        {fitting(sweeper), Card},
        {make<MavaTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "5_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
