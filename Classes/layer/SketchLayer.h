#pragma once
#include "layer/GameFormatLayer.h"

// The child rubs a cover away with a finger: dirt from a face, a line drawing from its colours.
class SketchLayer : public GameFormatLayer {
public:
    struct Task {
        Ref<Sprite> background;                // may be left out
        Ref<Sprite> picture, cover;
        Point position;
        std::optional<Point> coverPosition = {};   // the picture's when left out
        std::vector<Point> points;             // spread over the picture: rubbing near one counts. Where the cover hides nothing, none is asked for
        int needed = 0;                        // so many end it
        bool swallows = true;
        bool isRiddle = false;                 // who or what it hides is the child's to find: nothing shines through before half is done
    };
    static Ref<SketchLayer> create(Task task) { return make<SketchLayer>(std::move(task)); }
    explicit SketchLayer(Task, const char* paintSound = nullptr);

    void setDrawEnable(bool on) { drawEnabled = on; }      // for games whose tool must be taken first
    void setBrushFramPath(const std::string& frame);       // the brush, as wide as its smaller side
    Ref<Sprite> picture;                                   // what the rubbing lays free; also the child with this tag:
    enum { PictureTag = 100 };

    void open() override;
    void close() override;

protected:
    void leave() override;
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { stroke(toLocal(touch.at)); }
    void ended(const Touch&) override { lift(), beckon(); }
    virtual void stroke(Point to);                         // the finger is there now
    virtual void lift();
    virtual void erase(Point from, Point to);
    virtual void wiped();                                  // enough of it is gone
    void stopPaintSound();
    Ref<Canvas> canvas;
    Ref<Sprite> brush;
    bool drawEnabled = true;
    float brushRadius = 27;
    Rect activeArea;

private:
    void askOnlyForWhatIsHidden(Sprite* cover);
    void beckon();                                         // left alone, the cover lets the picture shine through now and then
    std::string paintSound;
    int paintSoundId = effects::none;
    std::vector<Point> points;
    int needed;
    bool isRiddle;
    Point last;
};

// The car wash's: stamps the brush's own picture, and may let the child rub on when enough is done.
class SketchLayer2 : public SketchLayer {
public:
    static Ref<SketchLayer2> create(Task task) { return make<SketchLayer2>(std::move(task)); }
    explicit SketchLayer2(Task task) : SketchLayer(std::move(task), "sound/snd_paint.mp3") {}
    void setRenderClear(bool on) { clearsAtEnd = on; }
    void clearRender() { canvas->wipe(); }

protected:
    void erase(Point from, Point to) override;
    void wiped() override;

private:
    bool clearsAtEnd = true;
};
