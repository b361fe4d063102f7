/*
 * Describes Yarro's seven repair steps and returns them in order, with the flags and sounds that
 * go with them. The tightening, spraying, painting and fitting steps are made from the settings
 * above the list, while YarroTest takes none and keeps its state to itself.
 */
#include "Bexa/repair/yarro/GameRepairYarro.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/yarro/YarroTest.h"

using namespace repair;

const InMenu<GameRepairYarro> inMenu{Theme::Bexa, 4, 2};

std::vector<GameRepair::Row> GameRepairYarro::stages() {
    Tightening tank{
        .back = "2_back.jpg", .nut = "2_a_1.png", .wrench = "2_a_2.png", .hint = "2_a_3.png",
        .places = {{254, H - 274}, {310, H - 441}, {428, H - 321}, {608, H - 321}, {778, H - 274}, {720, H - 441}}};
    Spraying oil{
        .back = "3_back.jpg", .sprayer = "3_b",
        .spots = {{"3_a_1.png", {373, H - 241}}, {"3_a_2.png", {258, H - 456}}, {"3_a_3.png", {784, H - 145}}, {"3_a_4.png", {730, H - 453}}}};
    // The grid is given here by two counts, 17 and 6, as no row differs from the others.
    Painting paint{
        .back = "6_back.jpg", .picture = "6_a_2.png", .cover = "6_a_1.png", .at = {515, H - 261}, .points = grid({65, H - 125}, 17, 6),
        .before = {"6_b", {510, H - 469}}, .after = {"6_c", {511, H - 429}}};
    // The numbers in the file names don't run in step: 1_c_2 goes with 1_b_2, but 1_c_3 goes with
    // 1_b_1. A row has to be moved or changed as a whole.
    Fitting fittings{
        .back = "1_back.jpg", .bar = "1_c_1.png",
        .parts = {{"1_c_2.png", "1_b2_2.png", "1_b_2.png", {226, H - 557}, {579, H - 289}},
                  {"1_c_3.png", "1_b2_1.png", "1_b_1.png", {410, H - 557}, {764, H - 357}},
                  {"1_c_4.png", "1_b2_3.png", "1_b_3.png", {620, H - 557}, {343, H - 235}},
                  {"1_c_5.png", "1_b2_4.png", "1_b_4.png", {813, H - 557}, {283, H - 371}}},
        .finale = {"1_a", {520, H - 290}}, .sound = "snd_tong.mp3"};
    // These parts are not handed to fitting() but to scanning(), inside its own settings.
    Fitting trim{
        .back = "5_back.jpg", .bar = "5_c_1.png",
        .parts = {{"5_c_2.png", "5_b_2.png", "5_a_2.png", {173, H - 557}, {510, H - 336}},
                  {"5_c_3.png", "5_b_3.png", "5_a_3.png", {369, H - 557}, {430, H - 244}},
                  {"5_c_4.png", "5_b_1.png", "5_a_1.png", {548, H - 557}, {685, H - 302}},
                  {"5_c_5.png", "5_b_4.png", "5_a_4.png", {717, H - 557}, {345.5, H - 330.5}},
                  {"5_c_6.png", "5_b_5.png", "5_a_5.png", {865, H - 557}, {271, H - 247}}},
        .finale = {"5_d", {503, H - 282}}, .animation = "1"};

    // The settings above are locals and end with this call, so a stage that needs them later must
    // hold copies, not references.
    return {
        {tightening(tank), Sparkle},
        {spraying(oil), Sparkle},
        {painting(paint), Card},
        {fitting(fittings), Card},
        {make<YarroTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "5_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
