#pragma once
#include "run/StarRun.h"

class RunGameLayer;

class RunGameLayerDelegate {
public:
    virtual ~RunGameLayerDelegate() = default;
    virtual void endRunGame(RunGameLayer*) = 0;
};

// The test drive at the end of a repair game. Its files lie in the pack's folder "rungame".
class RunGameLayer : public StarRun {
public:
    static Ref<RunGameLayer> createWithInfo(const std::string& packDir) { return make<RunGameLayer>(packDir); }
    explicit RunGameLayer(const std::string& packDir);
    void startRunGame();                              // until then the vehicle stands, and touches pass through
    RunGameLayerDelegate* delegate = nullptr;

private:
    Ref<Sprite> makeStar() const override;
    void jumped(Point finger) override;
    void reached(Item) override;
    void finishGame() override;
    void endRunGame() override { delegate->endRunGame(this); }
};
