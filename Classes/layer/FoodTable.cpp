#include "layer/FoodTable.h"
#include "base/Random.h"
#include "common/Paint.h"
#include "scene/Engine.h"
#include "task/Motions.h"

namespace {
constexpr int bitesPerDish = 3;
constexpr int smallPlates[] = {21, 23, 22, 24, 24, 22, 23, 25, 21, 23, 21, 22, 23, 23, 21, 22, 24, 22, 21, 24};

// Where the dishes stand, from the top: the foot of a plate, the middle of a bowl.
struct Place {
    int set;
    float x, plate, bowl;
};
constexpr Place places[] = {{1, 595, 429, 374}, {2, 438, 431, 385}, {3, 157, 533, 456}, {3, 409, 593, 516}, {3, 883, 535, 458}, {4, 648, 570.5f, 505}};
constexpr int foodsInSet[] = {0, 3, 4, 20, 5};
}

std::string Food::whole() const { return fmt::format("0{}-{}.png", set, number); }
std::string Food::left(int bites) const { return fmt::format("0{}-{}_{}.png", set, number, bites); }
std::string Food::spoonful() const { return fmt::format("spoon0{}-{}.png", set, number); }
std::string Food::card(bool english) const { return fmt::format("0{}-{}{}.png", set, number, english ? "c" : ""); }

std::string Food::emptyPlate() const {
    constexpr int slurpPlates[] = {5, 6, 5, 7};
    int plate = set == 1 ? number + 3 : set == 2 ? slurpPlates[number - 1] : set == 3 ? smallPlates[number - 1] : number + 5;
    return fmt::format("0{}-{}.png", set, plate);
}

int Food::cardNumber() const {
    constexpr int before[] = {0, -1, 2, 6, 26};
    return number + before[set];
}

FoodTable::FoodTable(Ware ware) {
    std::vector<int> small;
    for (int i = 1; i <= foodsInSet[3]; i++) small.push_back(i);
    if (ware == Bowls) shuffle(small);
    for (auto& place : places) {
        Dish dish{.food = {place.set}};
        if (place.set == 3) {                  // no two alike
            auto chosen = small.begin() + (ware == Bowls ? 0 : dice(int(small.size())));
            dish.food.number = *chosen;
            small.erase(chosen);
        } else {
            dish.food.number = dice(foodsInSet[place.set]) + 1;
        }
        auto& food = dish.food;
        if (ware == Plates) {
            dish.looks = {food.whole(), food.left(1), food.left(2), ""};
            add(Sprite::frame(food.emptyPlate()), {place.x, size.height - place.plate}, 0)->anchor = {0.5f, 0};
            dish.picture = add(Sprite::frame(dish.looks[0]), {place.x, size.height - place.plate}, 1);
        } else {
            dish.looks = {food.left(0), food.left(1), food.left(2), food.set == 3 ? food.emptyPlate() : food.left(3)};
            dish.picture = add(Sprite::frame(dish.looks[0]), {}, 1);
            dish.picture->position = {place.x, size.height - place.bowl - dish.picture->size.height / 2};
        }
        dish.picture->anchor = {0.5f, 0};
        dish.picture->run(pulseInTurn(int(dishes.size()), 1.1f));
        dishes.push_back(dish);
    }
    spoon = add(Sprite::create(), {}, 2);
    spoon->visible = false;
    onTouch([this](const Touch& touch) {
        if (!enabled || !accepts(touch)) return false;
        onTouched(touch.at);
        take(touch);
        return true;
    }, [this](const Touch& touch) { if (spoonFood >= 0) carry(toLocal(touch.at)); }, [this](const Touch&) { removeFoodFromSpoon(); });
}

void FoodTable::take(const Touch& touch) {
    auto dish = frontAt(dishes, touch.at, [](auto& one) { return one.biteCount < bitesPerDish ? one.picture.get() : nullptr; });
    if (!dish) return;
    putFoodOnSpoon(int(dish - dishes.data()));
    spoon->position = toLocal(touch.at);
    onTake();
}

void FoodTable::putFoodOnSpoon(int dish) {
    spoonFood = dish;
    spoon->showFrame(dishes[dish].food.spoonful());
    spoon->visible = true;
}

void FoodTable::removeFoodFromSpoon() {
    spoonFood = -1;
    spoon->visible = false;
}

void FoodTable::carry(Point to) {
    spoon->position = to;
    if (isMouth(to)) eat();
}

void FoodTable::eat() {
    auto& dish = dishes[spoonFood];
    removeFoodFromSpoon();
    auto& look = dish.looks[++dish.biteCount];
    if (look.empty()) dish.picture->visible = false;
    else dish.picture->showFrame(look);
    bool isEmpty = dish.biteCount == bitesPerDish;
    if (isEmpty) {
        emptiedCount++;
        dish.picture->stopActions();
        dish.picture->scale = 1;
    }
    onEaten(dish.food, isEmpty);
}
