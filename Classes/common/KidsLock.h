#pragma once
#include "common/Dictionary.h"
#include "widget/Blocker.h"

// Lets only grown-ups through: one of three buttons is to be tapped three times, and only who can read knows which, and when to stop.
class KidsLock : public Blocker {
public:
    KidsLock(const Dictionary& texts, std::function<void(bool isGrownUp)> answer);

private:
    void menuLockCallback(int button);
    const std::function<void(bool isGrownUp)> answer;
    const int lockTarget;
    int lockHits = 0, lockTaps = 0;
};

// Over whatever scene there is. A child who can't read agrees to anything, and follows any green button out of the app.
void askGrownUp(std::function<void(bool isGrownUp)> answer);
