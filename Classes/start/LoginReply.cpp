#include "start/LoginReply.h"
#include "Util.h"
#include "base/Text.h"
#include "device/Store.h"
#include <algorithm>

namespace {
using namespace std::string_view_literals;

LoginReply::Kind kindOf(int mode) {
    constexpr int allIsWell = -100;
    if (mode == allIsWell || mode > 2) return LoginReply::Welcome;
    if (mode == 2) return LoginReply::NewVersionOffered;
    return mode == 1 ? LoginReply::NewVersionRequired : LoginReply::Message;
}

std::vector<int> numbers(const Json& list) {
    std::vector<int> found;
    for (auto item : list) found.push_back(item.integer(integer(item.text())));
    return found;
}

// A name that came from the net may become a file only in the folder that it is meant for.
std::string fileName(const std::string& name) {
    bool isPlain = !name.empty() && name[0] != '.' && name.find_first_of("/\\\0"sv) == std::string::npos;
    return isPlain ? name : "";
}
}

std::string LoginReply::getImageName(const std::string& link) {
    auto ending = link.find(".png");
    auto slash = ending == std::string::npos ? ending : link.rfind('/', ending);
    return slash == std::string::npos ? "" : fileName(link.substr(slash + 1));
}

LoginReply::LoginReply(const std::string& result) : data(Json::parse(result)) {
    if (result.size() == 1 || integer(result) == 1) kind = NewPlayer;
    else if (data) kind = kindOf(data["mode"].integer());
}

void LoginReply::keep() const {
    constexpr int mostSlots = 1000;        // whatever nonsense it says, the first character stays and the hub comes
    int count = std::max(data["slot"].integer(), store::get("slotCount", 0) - 1);   // my room's own count holds, whatever the service kept
    Util::slotCount = std::clamp(count, 0, mostSlots - 1) + 1;
    Util::noticeText = data["att"].text();
    Util::popupMilliseconds = data["milliseconds"].number();
    Util::newGameCategory = Util::defaultGameCategory = data["new_game"].integer();
    Util::newStoryCategory = Util::defaultStoryCategory = data["new_story"].integer();
    Util::deviceId = data["id"].text(Util::deviceId);
    Util::gameCategoryOrder = numbers(data["order_game_list"]);
    Util::storyCategoryOrder = numbers(data["order_story_list"]);

    auto video = data["youtube_info"];
    Util::videoKey = video["youtube_key"].text();
    Util::videoKind = video["youtube_kind"].integer();
    Util::videoUrl = picture();
    store::set("youtube_info_kind", Util::videoKind);
    store::set("youtube_info_url", Util::videoUrl);
    store::set("youtube_info_key", Util::videoKey);
    store::flush();

    auto promotion = data["scheme"];
    if (auto picture = fileName(promotion["imgName"].text()); !picture.empty()) Util::schemeData = {picture, promotion["packageName"].text()};

    Util::popupList.clear();
    for (auto notice : data["popup"])
        Util::popupList.push_back({.seq = notice["seq"].integer(), .move_point = notice["move_point"].integer(), .duration = notice["duration"].integer(),
                                   .kr_img_path = notice["kr_img_path"].text(), .en_img_path = notice["en_img_path"].text(), .package = notice["package"].text()});
}
