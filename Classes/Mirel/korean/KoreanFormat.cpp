#include "Mirel/korean/KoreanFormat.h"

namespace {
constexpr int musicRise = 20181120;
}

void KoreanFormat::endGame() {
    effects::stopAll();
    if (auto sheet = pack("data_item.plist"); files::exists(sheet)) sheets::unload(sheet);
    finish(0);
}

void KoreanFormat::loadSheets(std::initializer_list<const char*> names) {
    for (auto name : names) sheets::load(pack("{}.plist", name));
}

Label* KoreanFormat::addWord(Node* to, const std::string& word, float size) {
    auto label = to->add(Label::create(word, size, black), to->middle());
    label->name = "label";
    return label;
}

bool KoreanFormat::began(const Touch& touch) {
    showEffect(touch.at);
    if (drag.began(touch)) playCommon("snd_click.mp3");
    return true;
}

void KoreanFormat::dragWith(Drag::Settings settings) {
    settings.backSpeed = homeSpeed;
    drag = Drag(std::move(settings));
}

int KoreanFormat::playEffect(const std::string& path, bool loop, float volume) {
    return Util::isBackSound ? effects::play(path, loop, volume) : effects::none;
}

void KoreanFormat::playCommon(const std::string& file) { playEffect(RSC(RSC::Sound).getThemeCommonPath(file), false, 0.5f); }

void KoreanFormat::playBackGround(const std::string& path, float volume) {
    int id = effects::play(path, true, 0);
    stop(musicRise);
    run(onValue(2, 0, volume, [id](float now) { effects::setVolume(id, now); }), musicRise);
}

std::string KoreanFormat::nameOf(Character who) { return std::array{"mirel", "dabu", "gavi", "fennic", "sisel"}[int(who)]; }

void KoreanFormat::playCharacterSnd(Character who, Voice kind) {
    auto path = fmt::format("{}sound/{}_{}.mp3", packFolder, nameOf(who), std::array{"smile", "yaho", "cry"}[int(kind)]);
    log("path === {}", path);
    playEffect(path, false, 0.3f);
}

void KoreanFormat::cry(Skeleton* figure, Character who) {
    figure->playAfresh("2", false, Sad);
    playCharacterSnd(who, Voice::Cry);
}

void KoreanFormat::showBling(Point at, int kind, Size area, Color colour) {
    auto bling = add(BlingBling::create(area), at, 199);
    bling->anchor = {0.5f, 0.5f};
    bling->setIdx(kind);
    bling->setImg();
    if (colour != white) bling->setBlingColor(colour);
    bling->blingAction();
    bling->run(sequence(wait(2), removeSelf()));
    playCommon("ui_base_4.mp3");
}

void KoreanFormat::showX(Point at, Size wanted) {
    auto cross = add(Sprite::file(commonImage("x.png")), at, 199);
    if (cross->size.width > 0) cross->scale = {wanted.width / cross->size.width, wanted.height / cross->size.height};
    cross->run(sequence(fadeOut(0.5f), removeSelf()));
    playCommon("game_base_6.mp3");
}
