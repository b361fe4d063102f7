#include "shop/LayerShopBody.h"
#include "Sounds.h"
#include "common/CardRow.h"
#include "service/RPC.h"

namespace {
constexpr int perPage = 5;
constexpr Rect window{37, 102, 950, 300};
constexpr float feet = -60.5f;
constexpr const char* subjects[] = {"01_man", "02_woman", "03_etc", "04_vehicle"};
enum Value { FaceX = 1, FaceY, FaceScale, FaceRotation };   // of an entry; the place counts from the thumbnail's upper left corner

std::string address(const std::string& file) { return RPC::contentHost + "mibe/common_shop/body/" + file; }
PackPlace placeOf(const std::string& id) { return {.owns = {id + ".*", id + "s.png"}, .folder = "body/", .brings = id + ".json"}; }   // unchecked
std::string subjectFrame(int subject, bool isChosen) { return fmt::format("s_clothicon{}{}.png", subjects[subject], isChosen ? "_s" : ""); }
}

LayerShopBody::LayerShopBody(LayerShop* shop) : ShopTab(shop) {
    addPager({.catalogue = Pager::Clothes, .perPage = perPage, .thumbnailAddress = [](auto& id) { return address(id + "s.png"); }},   // unchecked
             [this] { row->reload(window, false); });
    row = add(make<CardRow>(CardRow::Plan{
        .cell = {190, 290},
        .count = [] { return perPage; },
        .fill = [this](Node* card, int index) { fill(card, index); },
        .onTap = [this](int index) { if (auto item = pager->item(index)) downloadItem(*item); },
    }));

    add(NineSlice::frame("s_clothicon_back.png", {360, 71}), {size.width / 2, 450});
    auto menu = add(Menu::create(), {}, 1);
    for (int subject = 0; subject < int(std::size(subjects)); subject++) {
        auto button = MenuItem::create(Sprite::frame(subjectFrame(subject, false)), Sprite::frame(subjectFrame(subject, true)),
                                       [this, subject](MenuItem*) { menuItemListCallback(subject); });
        subjectButtons.push_back(menu->add(button, {393.5f + 80 * float(subject), 450}));
    }
}

void LayerShopBody::setSubject(int subject) {
    for (int i = 0; i < int(subjectButtons.size()); i++) subjectButtons[i]->normalPicture()->showFrame(subjectFrame(i, i == subject));
    pager->requestShopData(subject, 0);
}

void LayerShopBody::menuItemListCallback(int subject) {
    if (subject == pager->subject) return;
    playThemeEffect("ui_base_1.mp3");
    setSubject(subject);
}

void LayerShopBody::fill(Node* card, int index) {
    card->position.y = -20;
    auto item = pager->item(index);
    card->add(Sprite::frame("s_cloth_back.png"), {0, 19.5f})->opacity = item ? 255 : 90;
    if (!item) return;
    shop->addFetchSign(card, {0, -92}, placeOf(item->id), 4);
    auto clothes = card->add(thumbnailOf(*item), {0, feet}, 2);
    clothes->anchor = {0.5f, 0};
    if (!item->thumbnail) return;

    auto& about = item->about;
    float scale = about[FaceScale].number(1);
    Point at{about[FaceX].number() - clothes->size.width / 2, feet + clothes->size.height - about[FaceY].number()};
    auto face = card->add(Sprite::of(scale > 0 ? shop->face0 : shop->face1), at, scale > 0 ? 3 : 1);
    face->scale = std::abs(scale);
    face->rotation = about[FaceRotation].number();
}

void LayerShopBody::downloadItem(const ShopItem& item) {
    shop->download(address(item.id + ".zip"), placeOf(item.id));   // unchecked
}
