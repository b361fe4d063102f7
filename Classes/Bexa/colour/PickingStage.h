#pragma once
#include "Bexa/colour/ColorTable.h"
#include "play/Stage.h"
#include "task/Drag.h"

// Things of many colours lie about, and those of the game's colour are to be carried into a basket. The pickers watch:
// they are glad of a right thing, and cry over a wrong one, which flies back.
class PickingStage : public Stage {
public:
    explicit PickingStage(const ColorTable::Picking& table) : table(table) {}
    void build() override;

protected:
    bool began(const Touch&) override;
    void moved(const Touch& touch) override { drag.moved(touch); }
    void ended(const Touch& touch) override { drag.ended(touch); }

    struct Candidate {
        Ref<Node> node;                        // as it lies
        bool isRight = false;
        Ref<Node> standIn = {};                // carried in its stead
        Point home = {};
    };
    enum class Mood { Calm, Glad, Sad };

    // What a colour may do in its own way
    virtual void layOut();                     // deals the table's kinds to its places
    virtual Candidate makeCandidate(int kind, bool isRight, int place);   // an index of the table's places
    virtual void picked(const Candidate&) {}
    virtual void refused(const Candidate&) {}
    virtual void cameHome(const Candidate&) {}
    virtual void settle(const Candidate&);     // a right thing takes slot `hitCount`
    virtual void react(Mood);

    void offer(Candidate);
    void squashBasket();

    const ColorTable::Picking& table;
    std::vector<Ref<Skeleton>> pickers;
    Ref<Node> basket;
    int hitCount = 0;

private:
    bool isOverBasket(Point) const;
    bool drop(const Candidate&, Point);
    void accept(const Candidate&);
    void refuse(const Candidate&);

    Ref<Sprite> board, wrongMark;
    std::vector<Candidate> candidates;
    Drag drag;
    int cheerId = effects::none, cheerCount = 0;
};

template <class One> Ref<PickingStage> as(const ColorTable::Picking& table) { return make<One>(table); }
