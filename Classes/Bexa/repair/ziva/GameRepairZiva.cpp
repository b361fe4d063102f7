/*
 * Sets up Ziva's nine repair steps and returns them in order. Three are classes of her own that
 * take no settings: the sorting, the telephone and the trial with the patients. The others are
 * made from the settings gathered here, and trim reaches its stage only through scanning(). No
 * data passes from one step to the next in this list.
 */
#include "Bexa/repair/ziva/GameRepairZiva.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/ziva/ZivaPhone.h"
#include "Bexa/repair/ziva/ZivaSorting.h"
#include "Bexa/repair/ziva/ZivaTest.h"

using namespace repair;

const InMenu<GameRepairZiva> inMenu{Theme::Bexa, 4, 5};

std::vector<GameRepair::Row> GameRepairZiva::stages() {
    Spraying mud{
        .back = "3_back.jpg", .sprayer = "2_b",
        .spots = {{"3_a_1.png", {215, H - 280}}, {"3_a_2.png", {591, H - 368}}, {"3_a_3.png", {844, H - 223}},
                  {"3_a_4.png", {219, H - 381}}, {"3_a_5.png", {455, H - 292}}, {"3_a_6.png", {681, H - 286}}}};
    // Unlike the other two fittings here, this one names no finale, sound or animation, so those
    // fields keep their defaults. The second and third pictures share a number but the first has
    // another: 4_d_1 goes with 4_a_4 and 4_b_4. The three names and two points of a row belong
    // together.
    Fitting ward{
        .back = "4_back.jpg", .bar = "4_c_1.png",
        .parts = {{"4_d_1.png", "4_a_4.png", "4_b_4.png", {158, H - 558}, {705, H - 221}},
                  {"4_d_2.png", "4_a_5.png", "4_b_5.png", {265, H - 557}, {960, H - 337}},
                  {"4_d_3.png", "4_a_6.png", "4_b_6.png", {415, H - 558}, {585, H - 378}},
                  {"4_d_4.png", "4_a_3.png", "4_b_3.png", {610, H - 556}, {517, H - 220}},
                  {"4_d_5.png", "4_a_1.png", "4_b_1.png", {761, H - 559}, {84, H - 190}},
                  {"4_d_6.png", "4_a_2.png", "4_b_2.png", {882, H - 557}, {259, H - 307}}}};
    // The signs copy the shape to be painted: four of the six rows lack both ends, which leaves 82
    // of 90 as '#'. All the rows are fifteen signs long, so a changed row should keep its dots to
    // stay in line.
    Painting paint{
        .back = "5_back.jpg", .picture = "5_a_1.png", .cover = "5_a_2.png", .at = {516, H - 248},
        .points = grid({120, H - 117}, {".#############.",
                                        ".#############.",
                                        ".#############.",
                                        "###############",
                                        "###############",
                                        ".#############."}),
        .before = {"5_b", {516, H - 462}}, .after = {"5_c", {516, H - 454}}};
    Fitting lights{
        .back = "6_back.jpg", .bar = "6_c_1.png",
        .parts = {{"6_d_1.png", "6_e_2.png", "6_b_2.png", {271, H - 560}, {602, H - 198}},
                  {"6_d_2.png", "6_e_3.png", "6_b_3.png", {424, H - 558}, {642, H - 382}},
                  {"6_d_3.png", "6_e_1.png", "6_b_1.png", {566, H - 559}, {380, H - 198}},
                  {"6_d_4.png", "6_e_4.png", "6_b_4.png", {735, H - 559}, {420, H - 382}}},
        .finale = {"6_a_1", {504, H - 280}}, .sound = "snd_sticker_size.mp3"};
    // The second points are written as plain heights here, not as distances taken from H like the
    // first ones, so the two can't be compared directly. The numbers differ within a row too:
    // 8_d_1 goes with 8_e_1 but 8_b_3.
    Fitting trim{
        .back = "8_back.jpg", .bar = "8_c.png",
        .parts = {{"8_d_1.png", "8_e_1.png", "8_b_3.png", {232, H - 558}, {537, 373}},
                  {"8_d_2.png", "8_e_5.png", "8_b_5.png", {353, H - 559}, {658, 299.5}},
                  {"8_d_3.png", "8_e_3.png", "8_b_1.png", {482, H - 558}, {499.5, 252}},
                  {"8_d_4.png", "8_e_2.png", "8_b_4.png", {634, H - 558}, {378, 373}},
                  {"8_d_5.png", "8_e_4.png", "8_b_2.png", {783, H - 562}, {350, 239.5}}},
        .finale = {"8_a", {509, H - 304}}, .animation = "1", .sparkles = false};

    // The flags are given even where there are none: the row for ward says 0.
    return {
        {make<ZivaSorting>(), Sparkle},
        {make<ZivaPhone>(), Sparkle},
        {spraying(mud), Sparkle},
        {fitting(ward), 0},
        {painting(paint), Card},
        {fitting(lights), Card},
        {make<ZivaTest>(), Sparkle | Card, "play_test.mp3"},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "8_e"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
