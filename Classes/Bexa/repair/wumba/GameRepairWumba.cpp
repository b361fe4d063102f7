/*
 * Fills in the settings for each of Wumba's repair steps and returns them as rows in order, each
 * with its flags and sometimes a sound. The two steps of his own trial share cargo: WumbaLoading
 * adds pictures to it and WumbaTowing reads them, so loading has to come first.
 */
#include "Bexa/repair/wumba/GameRepairWumba.h"
#include "Bexa/repair/RepairStages.h"
#include "Bexa/repair/wumba/WumbaTest.h"

using namespace repair;

// Nothing refers to this object by name. Only its construction at program start can have an
// effect, so it must not be dropped as unused.
const InMenu<GameRepairWumba> inMenu{Theme::Bexa, 4, 6};

std::vector<GameRepair::Row> GameRepairWumba::stages() {
    Tightening crane{
        .back = "1_back.jpg", .nut = "2_a_1.png", .wrench = "2_a_2.png", .hint = "2_a_3.png",
        .places = {{326, H - 414}, {444, H - 301}, {646, H - 216}, {806, H - 401}}};
    Spraying mud{
        .back = "2_back.jpg", .sprayer = "3_b",
        .spots = {{"4_2_a_1.png", {787, H - 472}}, {"4_2_a_2.png", {727, H - 255}}, {"4_2_a_3.png", {409, H - 450}},
                  {"4_2_a_4.png", {369, H - 256}}}};
    // Six rows of fifteen signs. The next line takes both ends off the first row, which leaves 88
    // of the 90 as '#'.
    std::vector<std::string> rows(6, "###############");
    rows[0] = ".#############.";
    Painting paint{
        .back = "3_back.jpg", .picture = "3_a_2.png", .cover = "3_a_1.png", .at = {516, H - 277}, .points = grid({121, H - 128}, rows),
        .before = {"3/3_b", {512, H - 428}}, .after = {"3/3_c", {511, H - 437}}};
    Fitting hoist{
        .back = "4_back.jpg", .bar = "4_c_1.png",
        .parts = {{"4_c_2.png", "4_b2_1.png", "4_b_1.png", {216, H - 557}, {540, H - 358}},
                  {"4_c_3.png", "4_b2_2.png", "4_b_2.png", {449, H - 557}, {370, H - 262}},
                  {"4_c_4.png", "4_b2_4.png", "4_b_4.png", {633, H - 557}, {611, H - 244}},
                  {"4_c_5.png", "4_b2_3.png", "4_b_3.png", {829, H - 557}, {462, H - 213}}},
        .finale = {"4_a", {491, H - 265}}, .sound = "snd_sticker_success.mp3"};
    Fitting trim{
        .back = "7/5_back.jpg", .bar = "7_5_c_1.png",
        .parts = {{"7_5_c_2.png", "7_5_b_1.png", "7_5_a_5.png", {169, H - 557}, {385, H - 250}},
                  {"7_5_c_3.png", "7_5_b_2.png", "7_5_a_1.png", {337, H - 557}, {649, H - 296}},
                  {"7_5_c_4.png", "7_5_b_5.png", "7_5_a_4.png", {508, H - 557}, {500, H - 239}},
                  {"7_5_c_5.png", "7_5_b_3.png", "7_5_a_2.png", {690, H - 557}, {455, H - 342}},
                  {"7_5_c_6.png", "7_5_b_4.png", "7_5_a_3.png", {862, H - 557}, {400, H - 400}}},
        .finale = {"7/5_d", {513, H - 296}}, .animation = "1", .sound = "snd_wumba.mp3"};

    // The list is a member and lasts from one call to the next, while WumbaLoading takes its next
    // place from the list's size. Three boxes left over would make it start at loadPoints[3], past
    // the end.
    cargo.clear();
    return {
        {tightening(crane), Sparkle},
        {spraying(mud), Sparkle},
        {painting(paint), Card},
        {fitting(hoist), Card},
        {make<WumbaLoading>(cargo), Sparkle, "play_test.mp3"},
        {make<WumbaTowing>(cargo), Sparkle | Card},
        {scanning({.fitting = trim, .scanner = "5_e_1.png", .result = "7/5_e", .hop = "snd_jumg.mp3"}), Sparkle | Card, "play_scan.mp3"},
        {testDrive(), Sparkle | Card, "play_run.mp3"},
    };
}
