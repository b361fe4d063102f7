#pragma once
#include "play/PlayLayer.h"

// Six plates go round on a belt from right to left, and a finger carries their dishes off. The game says what lies on them.
class DishBelt : public Node {
public:
    struct Settings {
        std::string tile, plate;                               // frames
        float plateY = 0;
        float reach = 0;                                       // a touch so near a plate takes its dish
        std::function<Ref<Sprite>()> firstDish;
        std::function<Ref<Sprite>(Sprite* old)> nextRound;     // what a plate comes round with: a new dish, or null for the old one
    };
    explicit DishBelt(Settings);
    void roll(float points);

    // The finger
    bool pick(Point);                                          // whether it has got a dish; a hidden one counts
    void carry(Point);
    void letGo();

    Sprite* dishAt(Point mouth) const;                         // the one that is carried, if it can be seen and is near enough
    Sprite* dishFor(Node* eater) const;                        // the same, if it is on the friend who is drawn there
    void replaceHeld(Ref<Sprite> dish);                        // which stays hidden until its plate comes round

private:
    struct Place { Ref<Sprite> plate, dish; };
    void lay(Place&, Ref<Sprite> dish);
    void putBack();
    void recycle(Place&);

    const Settings settings;
    std::array<Sprite*, 2> beltTiles;
    std::array<Place, 6> places;
    Place* held = nullptr;
    bool touchHeld = false;                                    // a dish that slides back is not eaten on its way
};
