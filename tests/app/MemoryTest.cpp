#include "device/Store.h"
#include "driver/Driver.h"
#include "driver/Sight.h"
#include "play/GameScene.h"
#include "service/Packs.h"
#include <gtest/gtest.h>

namespace {
template <class T> int stillThere(const std::vector<Weak<T>>& all) {
    return int(std::ranges::count_if(all, [](auto& one) { return one.get() != nullptr; }));
}
}

TEST(Memory, KeepsNothingOfAGameThatHasFadedIntoTheNext) {
    constexpr int shelf = 4;
    Driver child = play({Theme::Bexa, 0, 0});
    for (int index = 1; index <= shelf; index++) {
        unpackHost(fmt::format("mibe/bexa/game/game0_{}.zip", index));
        store::set(packKey({Theme::Bexa, 0, index}), ContentPack::present);
    }
    Util::isGameAutoPlay = true;
    for (int index = 0; index < shelf; index++) {
        std::vector<Weak<Node>> nodes;
        std::vector<Weak<Texture>> pictures;
        child.wait(3.5f).tap(512, 400).wait(5);
        sight::forEachShown([&](Node* node) {
            nodes.push_back(node);
            auto sprite = dynamic_cast<Sprite*>(node);
            auto picture = sprite && sprite->picture() ? sprite->picture()->texture : nullptr;
            if (picture && picture->path.starts_with(packFolder(currentGame()))) pictures.push_back(picture);
        });
        ASSERT_GT(stillThere(pictures), 0);

        child.first<GameScene>()->initEndingScene();
        child.wait(4).tap(512, 400).until([&] { return Util::gameIndex == index + 1 && !engine().isChanging(); });
        EXPECT_EQ(stillThere(nodes), 0) << index;
        EXPECT_EQ(stillThere(pictures), 0) << index;
    }
    Util::isGameAutoPlay = false;
}
