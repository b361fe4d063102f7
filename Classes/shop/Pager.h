#pragma once
#include "base/Json.h"
#include "device/Http.h"
#include "draw/Label.h"
#include "widget/Menu.h"

// One thing that the service offers.
struct ShopItem : Counted {
    std::string id;                        // names its files, here and on the content host
    Json about;                            // its whole entry in the list
    Ref<Texture> thumbnail;                // once it has come
};

// A catalogue of the service, page by page: asks for the pages and their thumbnails, and shows "1/2" between two arrows.
// How the things on a page look is its owner's matter.
class Pager : public Layer {
public:
    enum Catalogue { Clothes, Playgrounds, PhotoFrames };   // the service's "sw"
    struct Plan {
        Catalogue catalogue;
        int perPage;
        const char* arrows;                // their frames, with {} for "l" and "r"
        std::function<std::string(const std::string& id)> thumbnailAddress;
        std::function<void()> onAsk;
        std::function<void(bool hasCome)> onAnswer;   // after one that makes no sense, the items are as they were
        std::function<void(int index)> onThumbnail;
    };
    explicit Pager(Plan);

    void requestShopData(int subject, int page);
    void menuLeftCallback();
    void menuRightCallback();
    const ShopItem* item(int index) const { return index < count() ? items[index].get() : nullptr; }
    int count() const { return int(items.size()); }
    int subject = 0, page = 0, pages = 0;

private:
    void onHttpRequestCompleted(const HttpReply&);
    void take(const Json& result);
    void onRequestImageCompleted(ShopItem*, const HttpReply&);
    Plan plan;
    std::vector<Ref<ShopItem>> items;
    int requests = 0;
    Label* pageLabel;
    Menu* arrows;
};

bool isPlainName(const std::string&);      // fit for an address and for a file: letters, digits, "_", "-" and single dots
