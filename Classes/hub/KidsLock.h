#pragma once
#include "common/Dictionary.h"
#include "widget/Blocker.h"

// Lets only grown-ups through: one of three buttons is to be tapped three times, and only who can read knows which.
class KidsLock : public Blocker {
public:
    KidsLock(const Dictionary& texts, std::function<void(bool isGrownUp)> answer);

private:
    void menuLockCallback(int button);
    const std::function<void(bool isGrownUp)> answer;
    const int lockTarget;
    int lockHits = 0, lockTaps = 0;
};
