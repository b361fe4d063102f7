#pragma once

// Gavi, Fennic and Hulm play the villains of the hero song, in both of its games.
struct Rascal {
    const char* skeleton;
    const char *shout, *noise;     // of the pack, as it pounces
    const char* beaten;            // of the theme
};
inline constexpr Rascal rascals[] = {
    {"json/2_j", "sound/s1_gavi_attack.mp3", "sound/s1_gavi_attack_1-1.mp3", "fail_2.mp3"},
    {"json/2_k", "sound/s1_fennic_attack.mp3", "sound/s1_fennic_attack_1-1.mp3", "fail_4.mp3"},
    {"json/2_l", "sound/s1_hulm_attack.mp3", "sound/s1_hulm_attack_1-1.mp3", "fail_5.mp3"},
};

struct RascalMove { enum { Idle = 1, Walk, Pounce, KnockedOut = 5, GiveUp }; };
struct HeroMove { enum { Idle = 1, Throw, CallMeteors, Hurt, Cheer, Walk }; };
