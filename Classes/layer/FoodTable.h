#pragma once
#include "draw/Sprite.h"

// A food of the eating games, and what its pictures are called.
struct Food {
    int set = 1, number = 1;                   // three to fill up, four to slurp, twenty small ones, five fruits
    std::string whole() const;
    std::string left(int bites) const;         // after one or two spoonfuls
    std::string spoonful() const;
    std::string emptyPlate() const;
    std::string card(bool english = true) const;
    int cardNumber() const;                    // 0 to 31 over all sets: its voice
};

// Six dishes and a spoon. A finger takes a spoonful from a dish and brings it to the mouth; dropped elsewhere it is
// lost. Three spoonfuls empty a dish.
class FoodTable : public Layer {
public:
    enum Ware { Plates, Bowls };               // food on plates is a picture of its own, in bowls one with the bowl
    static Ref<FoodTable> create(Ware ware) { return make<FoodTable>(ware); }
    explicit FoodTable(Ware);

    std::function<bool(Point)> isMouth;
    std::function<bool(const Touch&)> accepts = [](const Touch& touch) { return touch.id == 0; };
    std::function<void(Point)> onTouched = [](Point) {};
    std::function<void()> onTake;              // a spoonful is on its way
    std::function<void(const Food&, bool emptied)> onEaten;
    bool enabled = false;
    bool allEaten() const { return emptiedCount == int(dishes.size()); }

private:
    struct Dish {
        Food food;
        std::array<std::string, 4> looks = {};     // whole, and after each bite; without a name nothing is left to see
        Ref<Sprite> picture = {};
        int biteCount = 0;
    };
    void take(const Touch&);
    void carry(Point to);
    void eat();
    void putFoodOnSpoon(int dish);
    void removeFoodFromSpoon();
    std::vector<Dish> dishes;
    Ref<Sprite> spoon;
    int spoonFood = -1;                        // the dish that it came from; -1: the spoon is empty
    int emptiedCount = 0;
};
