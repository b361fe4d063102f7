#include "driver/Driver.h"
#include "driver/Server.h"
#include "device/Store.h"
#include <gtest/gtest.h>

// The road from the first start to the hub.
struct Start : testing::Test {
    Server server;
    Driver app;
    Start() { moveIn(); }
};

TEST_F(Start, LeadsFromConsentToTheHub) {
    app = launch();
    app.wait(0.5f).picture("start/privacy.png");
    app.tap(256, 120).wait(0.2f).picture("start/privacy2.png").tap(768, 120).wait(0.6f).picture("start/theme.png");
    app.tap(679, 391).wait(0.5f).picture("start/theme2.png").press("OK").wait(2).picture("start/terms.png");
    app.press("I agree");
    for (int i = 0; i < 12; i++) app.wait(0.5f).picture(fmt::format("start/road{}.png", i));
}
