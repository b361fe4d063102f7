#include "start/PrivacyLayer.h"
#include "Host.h"
#include "RSC.h"
#include "Sounds.h"
#include "common/Dictionary.h"
#include "common/KidsLock.h"
#include "common/MyMenuItem.h"
#include "device/Store.h"
#include "draw/Label.h"
#include "scene/Engine.h"

namespace {
enum Board { TermsOfUse = 2, PrivacyPolicy = 3 };
constexpr Color brown{114, 69, 69}, lightBrown{157, 116, 116};
constexpr float margin = 75;
}

Ref<PrivacyLayer> PrivacyLayer::createLayer(PrivacyLayerDelegate* delegate) {
    auto layer = make<PrivacyLayer>();
    layer->delegate = delegate;
    store::set("langSw", host->getLanguage() == "ko" ? 1 : 0);   // 0: English, and the next start looks again
    store::flush();

    auto texts = Dictionary::read("strings_logo.xml");
    layer->add(ColorLayer::create(white));
    layer->add(Sprite::file(commonImage("privacy/img_intro_line.png")), layer->middle());
    layer->menu = layer->add(Menu::create(), {}, 1);
    layer->addHalf(texts["privacy_title_1"], texts["privacy_link"], 0, TermsOfUse);
    layer->addHalf(texts["privacy_title_2"], texts["privacy_link"], layer->size.width / 2, PrivacyPolicy);
    return layer;
}

void PrivacyLayer::addHalf(const std::string& title, const std::string& link, float left, int board) {
    auto write = [this](const std::string& text, float size, Color color, Point at) {
        auto label = add(Label::create(text, size, color), at, 1);
        label->anchor = {0, 0};
        return label;
    };
    write(title, 36, brown, {left + margin, 410});
    auto text = write(link, 30, lightBrown, {left + margin, 310});
    write(">", 30, lightBrown, {text->position.x + text->size.width + 7, 309});

    float middle = left + size.width / 4;
    auto accept = MyMenuItem::create(RSC(RSC::Image).getCommonAllLangPath("privacy/btn_intro_accept_dim.png"),
                                     [this](MenuItem* item) { asGrownUp([=, this] { acceptClick(item); }); });
    menu->add(MenuItem::area(accept->size, [this, board](MenuItem*) { asGrownUp([=, this] { goClick(board); }); }), {middle, 320});
    menu->add(accept, {middle, 120});
}

// Asks once. A child alone opens no browser, nor taps away what its parent has yet to read: it is never shown again.
void PrivacyLayer::asGrownUp(std::function<void()> then) {
    if (isGrownUp) return then();
    askGrownUp([this, then](bool isOne) {
        isGrownUp = isOne;
        if (isOne) then();
    });
}

void PrivacyLayer::goClick(int board) {
    playThemeEffect("ui_base_1.mp3");
    if (host->showBoard(board)) engine().pause(Engine::Page);      // until the app comes back to the front
}

void PrivacyLayer::acceptClick(MenuItem* item) {
    item->enabled = false;
    item->setNormal(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("privacy/btn_intro_accept_sel.png")));
    if (++accepted < 2) return;
    menu->enabled = false;
    after(0.5f, [this] { delegate->checkPrivacy(this); });
}
