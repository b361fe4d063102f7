#include "Bexa/repair/lumio/GameRepairLumio.h"
#include "repair.h"
#include "tyres.h"

namespace {
void jump(Child& child) {
    Ref<Node> button = child.look("the button").thing("4_c_1.png");
    Point on = Aim(button).at();
    float top = button->position.y;
    for (int n = 1; n <= 5; n++) {
        child.tap(n == 2 ? Point(800, 300) : on).wait(0.6f);
        if (n == 3) child.look("she lands on it");
        child.tap(800, 300).wait(1.2f);                         // she is still on her way
        EXPECT_NEAR(top - button->position.y, button->size.height * n / 5, 1);
    }
    child.look("sunk");
}

const Walk walk{"lumio", {Theme::Bexa, 4, 1}, [](Child& child) {
    Mechanic mechanic{child};
    mechanic.spray("2_a_*.png");
    changeTyres(mechanic.next(), "3_b_2.png", "3_b_4.png", "3_c_3.png");
    mechanic.paint();
    mechanic.fit();
    jump(mechanic.next());
    mechanic.scan();
    mechanic.drive();
}};
}
