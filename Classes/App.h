#pragma once

// The app as a process: what happens at its launch, and when it goes to the background.
namespace App {
constexpr int viewWidth = 1024, viewHeight = 614;
void prepare();         // settings, language and view
void launch();          // that, and then the start-up road begins
void startAgain();      // down that road, in another theme or language
void fitView();         // stretched to the screen or letterboxed, as the setting says
void toBackground();
void toForeground();
}
