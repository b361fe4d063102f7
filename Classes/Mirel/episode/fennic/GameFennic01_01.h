#pragma once
#include "Mirel/episode/Episode.h"
#include "task/Drag.h"

// A day of colours, three times over: four friends ride to the market in cars of one colour, and there the food of one colour
// goes into Sisel's cart.
class GameFennic01_01 : public Episode {
public:
    void gameBegin() override;

private:
    struct Colour {
        const char* word;
        Color ink;                             // of that word in the hint
    };
    struct Vehicle {
        Skeleton* figure;
        Point seat;
        bool isRight, isTaken = false;
    };
    void announce(Layer* on, const char* part, const char* key, const Colour&, float delay);
    void win(Layer* part);
    void changeOver(Layer* from, Layer* to, std::function<void()> build);

    void makeFirstBg();
    void addVehicle(Point at, const Colour&, bool isRight);
    Vehicle* vehicleAt(Point);
    bool getIn(int rider, Point at);

    void makeSecondBg();
    Skeleton* addShopper(const std::string& name, Point at);
    bool putInCart(int item, bool isRight);
    void react(const char* move, const char* cry);

    std::vector<Colour> busColours, cartColours;
    Ref<Layer> busLayer, cartLayer;
    Ref<Node> hint, band;
    Ref<Sprite> cross, cart;
    Ref<Skeleton> hulm, sisel;
    std::array<const char*, 4> riders;
    std::vector<Vehicle> vehicles;
    std::vector<Ref<Sprite>> things;           // to carry: the riders, or the food
    Drag drag;
    int round = 0, found = 0;
    bool isPlayEnabled = false;
};
