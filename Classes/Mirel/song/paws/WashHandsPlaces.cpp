#include "Mirel/song/paws/WashHandsPlaces.h"

namespace {
constexpr WashHandsPlace::Box anywhere{-INFINITY, -INFINITY, INFINITY, INFINITY}, overBasin{250, 200, 799.99f, INFINITY};
}

const WashHandsPlace washHandsPlaces[5] = {
    {.armsFrom = WashHandsPlace::Below,
     .hands = {{"1-1_d_1.png", "1-1_d_1.png", "1-1_d_2.png", "1-1_e_4.png", {295, H - 407}, {83, 0}, {367, H - 388},
                {70, 60}, {-60, -100}, {-130, -100}},
               {"1-1_e_1.png", "1-1_e_2.png", "1-1_e_3.png", "1-1_d_3.png", {673, H - 410}, {-38, 0}, {606, H - 393},
                {-30, 60}, {-130, -100}, {-130, -100}}},
     .joys = {{-45, {-300, 0}, 1.5f, 0.72f}, {45, {300, 0}, 1.5f, 0.72f}},
     .shower = {"1-1_a_1.png", {505, H - 59}, 10}, .nozzles = {-40, -65, -65},
     .soap = {"1-1_b.png", "1-1_g.png", {954, H - 214}}, .towel = {"1-1_c.png", "1-1_h.png", {93, H - 216}},
     .lather = "1-1_f", .laugh = "smile_0.mp3", .showerArea = anywhere, .rubBounds = {370, 30, 810, 380}, .rubSparkle = {0, -150}},

    {.armsFrom = WashHandsPlace::Above,
     .hands = {{"1-2_b_1.png", "1-2_b_2.png", "1-2_b_3.png", "1-2_b_4.png", {345, H - 123}, {22, -124}, {390, H - 268},
                {0, -160}, {-130, -270}, {-130, -270}},
               {"1-2_a_1.png", "1-2_b_2.png", "1-2_a_2.png", "1-2_a_3.png", {681, H - 123}, {-21, -133}, {652, H - 267},
                {-30, -160}, {-130, -270}, {-130, -270}}},
     .joys = {{45, {-300, 0}, 1.5f, 0.72f}, {-45, {300, 0}, 1.5f, 0.72f}},
     .shower = {"1-2_c_1.png", {513, H - 512}, 11}, .mount = {"1-2_c_2.png", {513, H - 550}, 11}, .nozzles = {-40, -65, -65},
     .soap = {"1-2_d.png", "1-2_g.png", {156, H - 512}}, .towel = {"1-2_e.png", "1-2_h.png", {890, H - 505}},
     .lather = "1-2_f", .laugh = "smile_2.mp3", .showerArea = overBasin, .rubBounds = {370, 355, 770, 620}, .rubSparkle = {-60, -350}},

    {.armsFrom = WashHandsPlace::Above,
     .hands = {{"1-3_a_1.png", "1-3_a_1.png", "1-3_b_2.png", "1-3_b_3.png", {338, H - 89}, {0, -136}, {348, H - 248},
                {0, -160}, {-130, -270}, {-130, -270}},
               {"1-3_b_1.png", "1-3_b_2.png", "1-3_a_3.png", "1-3_a_4.png", {684, H - 92}, {-15, -134}, {667, H - 232},
                {-30, -160}, {-130, -270}, {-130, -270}}},
     .joys = {{45, {-300, 0}, 1.5f, 0.72f}, {-45, {300, 0}, 1.5f, 0.72f}},
     .shower = {"1-3_c_1.png", {509, H - 512}, 11}, .mount = {"1-2_c_2.png", {509, H - 550}, 11}, .nozzles = {-40, -65, -65},
     .soap = {"1-3_d.png", "1-3_g.png", {161, H - 512}}, .towel = {"1-3_e.png", "1-3_h.png", {890, H - 503}},
     .lather = "1-3_f", .laugh = "smile_3.mp3", .showerArea = overBasin, .rubBounds = {370, 355, 770, 680}, .rubSparkle = {-60, -350}},

    {.armsFrom = WashHandsPlace::Left,
     .hands = {{"1-4_d_1.png", "1-4_d_1.png", "1-4_d_2.png", "1-4_d_3.png", {219, H - 250}, {220, -60}, {467, H - 273},
                {230, -40}, {150, -180}, {150, -180}},
               {"1-4_b_1.png", "1-4_b_1.png", "1-4_b_2.png", "1-4_b_3.png", {334, H - 235}, {199, -48}, {566, H - 264},
                {105, -55}, {100, -220}, {100, -220}, 3, 100, 3}},
     .joys = {{-40, {-300, 150}, 1.35f, 1}, {-40, {-300, 150}, 0.75f, 1}},
     .shower = {"1-4_a_1.png", {857, H - 95}, 11, {0.827907f, 0.831731f}}, .body = {"1-4_c.png", {37, H - 304}}, .nozzles = {-60, 0, 60},
     .soap = {"1-4_e.png", "1-4_h.png", {819, H - 521}}, .towel = {"1-4_f.png", "1-4_i.png", {485, H - 560}},
     .lather = "1-4_g", .laugh = "smile_4.mp3", .showerArea = {250, 180, 700, 400}, .rubBounds = {145, 52, 520, 650},
     .rubSparkle = {100, -250}},

    {.armsFrom = WashHandsPlace::Right,
     .hands = {{"1-5_d_1.png", "1-5_d_1.png", "1-5_d_2.png", "1-5_d_3.png", {830, H - 270}, {-198, -41}, {597, H - 312},
                {-300, -90}, {-382, -156}, {-382, -206}, 0.3f},
               {"1-5_b_1.png", "1-5_b_1.png", "1-5_b_2.png", "1-5_b_3.png", {748, H - 226}, {-204, -48}, {540, H - 233},
                {-160, -10}, {-300, -200}, {-300, -250}, 0.3f, 100}},
     .joys = {{70, {300, 400}, 1.5f, 1}, {70, {300, 400}, 0.5f, 1}},
     .shower = {"1-5_a_1.png", {91, H - 178}, 11, {0, 1}}, .mount = {"1-5_a_2.png", {106, H - 278}, 12},
     .body = {"1-5_c.png", {991, H - 306}}, .nozzles = {0, 0, 0},
     .soap = {"1-5_e.png", "1-5_h.png", {390, H - 531}}, .towel = {"1-5_f.png", "1-5_i.png", {51, H - 545}},
     .lather = "1-5_g", .laugh = "smile_5.mp3", .showerArea = {380, 150, 850, 480}, .rubBounds = {520, 40, 940, 740},
     .rubSparkle = {-300, -250}},
};
