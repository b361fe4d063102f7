#pragma once
#include "App.h"
#include "driver/Driver.h"
#include <random>

// Random touches for monkey tests: the hand of a child that touches everything.
class Whim {
public:
    explicit Whim(unsigned seed) : numbers(seed) {}

    void touchSomething(Driver& driver) {
        if (engine().isPaused()) App::toForeground();   // a button has opened a web page
        switch (upTo(5)) {
            case 0: case 1: case 2: driver.tap(somewhere()); break;
            case 3: driver.drag(somewhere(), somewhere(), 0.2f + upTo(10) * 0.1f); break;
            case 4: withBothHands(driver); break;
            default: driver.wait(upTo(20) * 0.1f);
        }
        if (upTo(300) == 0) driver.back();
    }

    void withBothHands(Driver& driver) {
        auto left = somewhere(), right = somewhere();
        driver.down(left).down(right, 1).wait(0.2f).move(somewhere()).move(somewhere(), 1).wait(0.2f).up(left).up(right, 1);
    }

    Point somewhere() { return {upTo(1023), upTo(613)}; }

private:
    int upTo(int most) { return std::uniform_int_distribution(0, most)(numbers); }
    std::mt19937 numbers;
};
