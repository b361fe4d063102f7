#include "MonsterTruck/workshop/RepairRunGame.h"

namespace {
class JobsInTurn : public Stage {
public:
    explicit JobsInTurn(std::vector<Ref<Stage>> jobs) : jobs(std::move(jobs)) {}

private:
    void build() override {
        auto job = add(jobs[now]);
        job->gamePath = gamePath;
        job->number = number;
        job->over = [this] { ++now < jobs.size() ? openNext() : finish(0); };
        job->build();
    }
    void open() override { jobs[now]->open(); }
    void openNext() {
        build();
        open();
    }

    std::vector<Ref<Stage>> jobs;
    size_t now = 0;
};
}

std::vector<StagedGame::Row> RepairRunGame::stages() {
    auto all = jobs();
    std::vector<Row> rows;
    for (int i = 0; i <= Run; i++) rows.push_back({make<JobsInTurn>(all[i]), i == Run ? Card : Sparkle | Card});
    return rows;
}

void RepairRunGame::comes(Stage& next) {
    next.after(narrationDelay - 1, [&next] { next.narrate(0); });
}

void RepairRunGame::opens(Stage& next) {
    if (_stage == 0) next.narrate(0);
    next.open();
}

void RepairRunGame::winCard(int number) {
    if (_stage != Decoration) playPack("card_laugh_{}.mp3", dice(3));
    after(1.5f, [=, this] { showGetItemPopup(sheets::find("{}.png", number), number - 1); });
}
