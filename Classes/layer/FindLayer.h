#pragma once
#include "layer/GameFormatLayer.h"

struct HitCircle {
    Point at;
    float radius = 0;
    bool has(Point p) const { return at.distance(p) <= radius; }
};

// What finding things has in common: a circle around each find, and a cross where nothing is.
class FindLayer : public GameFormatLayer {
protected:
    explicit FindLayer(const char* narration);
    static Sprite* mark(Node* on, Point at);   // a circle fades in
    void miss(Point at);
    bool began(const Touch& touch) override { return look(toLocal(touch.at)), true; }
    virtual void look(Point at) = 0;           // the finger has pointed there
    void hideMiss();
    struct Find {
        HitCircle area;
        bool done = false;
    };
    std::vector<Find> finds;
    static std::vector<Find> allOpen(const std::vector<HitCircle>&);

private:
    Ref<Sprite> cross;
};

// Hidden things: a bar along the bottom shows what to look for.
class FindHiidenLayer : public FindLayer {
public:
    static Ref<FindHiidenLayer> create(Ref<Sprite> picture, Color barColour, std::vector<Ref<Sprite>> icons, std::vector<HitCircle> areas) {
        return make<FindHiidenLayer>(picture, barColour, std::move(icons), areas);
    }
    FindHiidenLayer(Ref<Sprite> picture, Color barColour, std::vector<Ref<Sprite>> icons, const std::vector<HitCircle>& areas);

private:
    void look(Point at) override;
    void foundThing(int which);
    std::vector<Ref<Sprite>> icons;
    Ref<Node> bar;
};

// Two pictures side by side that differ here and there, and a fuse that burns towards a bomb. When it goes off,
// all begins again.
class FindWrongLayer : public FindLayer {
public:
    static Ref<FindWrongLayer> create(Ref<Sprite> left, Ref<Sprite> right, std::vector<HitCircle> differences) {
        return make<FindWrongLayer>(left, right, differences);
    }
    FindWrongLayer(Ref<Sprite> left, Ref<Sprite> right, const std::vector<HitCircle>& differences);
    void open() override { startFindWrong(); }
    void startFindWrong();

private:
    void look(Point at) override;
    void foundDifference(Find&);
    void showOpen();
    void warn();
    void explode();
    void restartWrong();
    void pulseBomb(float size, float seconds);
    std::vector<Ref<Sprite>> marks;
    Ref<Label> counter;
    Ref<Sprite> hero, bomb;
    Ref<ProgressBar> fuse;
    float otherPicture;                        // how far right the second picture stands
};
