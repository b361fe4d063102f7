#include "Walk.h"
#include "driver/Server.h"
#include "hub/ThemeScene.h"
#include "service/RPC.h"

// From the first launch to the guide on the hub, and a notice
const Walk walk{"start", [](Child& child) {
    Server server;
    moveIn(child.language == Language::Korean ? "ko" : "en");
    launch();
    auto notice = RPC::contentHost + "mibe/video_thumb.png";
    auto say = [&](const char* key) -> Driver& { return child.press(Dictionary::read("strings_logo.xml")[key]); };
    child.wait(1).tap(256, 120).wait(0.4f).look("the grown-ups' lock").unlock().look("consent").tap(768, 120).wait(1).tap(344, 391).wait(1).look("a character");
    say("confirm").wait(2.5f).look("messages");
    say("agree").look("agreed");
    child.until([&] { return !engine().isChanging() && child.first<ThemeScene>(); }).wait(1).look("on the hub");
    Util::popupList = {{.seq = 1, .move_point = 11, .kr_img_path = notice, .en_img_path = notice}};
    say("confirm").wait(0.5f).press(Dictionary::read("strings_theme.xml")["not_like"]).wait(4).look("a notice");
}, {.patientLooks = 0, .endsAlone = true}};
