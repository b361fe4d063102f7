#pragma once
#include "widget/Menu.h"

class PrivacyLayer;

class PrivacyLayerDelegate {
public:
    virtual ~PrivacyLayerDelegate() = default;
    virtual void checkPrivacy(PrivacyLayer*) = 0;      // both are accepted
};

// What a parent sees first: the terms of use and the privacy policy, each with a link to its text and a button to
// accept it.
class PrivacyLayer : public Layer {
public:
    static Ref<PrivacyLayer> createLayer(PrivacyLayerDelegate*);

private:
    void addHalf(const std::string& title, const std::string& link, float left, int board);
    void asGrownUp(std::function<void()> then);
    void goClick(int board);
    void acceptClick(MenuItem*);
    PrivacyLayerDelegate* delegate = nullptr;
    Menu* menu = nullptr;
    int accepted = 0;
    bool isGrownUp = false;
};
