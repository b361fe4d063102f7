#pragma once
#include "play/Games.h"
#include "driver/ScriptedHost.h"
#include "scene/Engine.h"
#include <fmt/format.h>

enum class Language { Korean = 1, English = 2 };

// Plays the app as a child would, only faster: time passes in steps of 1/60 s, when it is told to.
//
//     play({Theme::Bexa, 0, 0}).wait(3).tap(512, 300).drag({200, 300}, {600, 300}).picture("bus.png");
//
// What comes from outside takes its real time, and the steps wait for it. In a window, time is real throughout.
class Driver {
public:
    Driver& wait(float seconds);
    Driver& until(const std::function<bool()>& holds, float seconds = 60);  // throws when that much has passed in vain
    Driver& untilShown(const std::string& text, float seconds = 60);
    Driver& step() { return steps(1); }
    Driver& steps(int count);
    bool waitsForAnswers = true;                     // false: the net is slower than any child

    Driver& tap(Point);
    Driver& tap(float x, float y) { return tap(Point(x, y)); }
    Driver& tap(const Node*);                        // in its middle
    Driver& press(const std::string& text);          // the button that says so
    Driver& drag(Point from, Point to, float seconds = 0.3f);
    Driver& drag(const Node*, Point to, float seconds = 0.3f);
    Driver& down(Point, long finger = 0);
    Driver& move(Point, long finger = 0);
    Driver& up(Point, long finger = 0);
    Driver& back();                                  // the device's back key

    Driver& picture(const std::string& file);        // a PNG below build/pictures/, unless it is a full path
    bool shows(const std::string& text) const { return find(text); }   // as a label, or a part of one
    const Node* find(const std::string& text) const;
    template <class T> T* first() const { return first<T>(engine().scene()); }   // the first node of a kind

private:
    void pass(int steps, const std::function<bool()>& isEnough = {});
    template <class T> static T* first(Node* node) {
        if (!node) return nullptr;
        if (auto found = dynamic_cast<T*>(node)) return found;
        for (auto& child : node->children())
            if (auto found = first<T>(child)) return found;
        return nullptr;
    }
};

// A home where nobody has played yet, in a folder that goes with the process.
void moveIn(const std::string& deviceLanguage = "en");
void unpackHost(const std::string& archive);         // a zip of the content host, into the home

// A new home after its first start: the default resources are there, and the child's first character.
void settleIn(Theme, Language = Language::English);

// A game in such a home, with its pack in place.
Driver play(const GameId&, Language = Language::English);

// In the home as it is: any scene, or the app from its launch.
Driver play(Ref<Scene>);
Driver launch();
