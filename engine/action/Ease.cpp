#include "action/Play.h"
#include <cmath>

// Easings change how time passes for an action, whatever it is made of.

namespace {
using Curve = std::function<float(float)>;

struct Eased : Action::Plan {
    Action inner;
    Curve curve;
    Eased(Action inner, Curve curve) : inner(std::move(inner)), curve(std::move(curve)) {}
    double seconds() const override { return inner.plan->seconds(); }

    struct Bent : Player {
        const Eased& plan;
        std::unique_ptr<Player> inner;
        explicit Bent(const Eased& plan) : plan(plan), inner(plan.inner.plan->player()) {}
        void begin(Running& running) override { inner->begin(running); }
        void to(Running& running, double time) override {
            double length = plan.seconds();
            bool between = time > 0 && time < length && std::isfinite(length);
            inner->to(running, between ? plan.curve(float(time / length)) * length : time);
        }
        bool over() const override { return inner->over(); }
    };
    std::unique_ptr<Player> player() const override { return std::make_unique<Bent>(*this); }
};

Action ease(const Action& action, Curve curve) { return Action(std::make_shared<Eased>(action, std::move(curve))); }

// The other way round: what came at the beginning comes at the end.
Curve out(Curve in) {
    return [in](float t) { return 1 - in(1 - t); };
}
Curve inOut(Curve in) {
    return [in](float t) { return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2; };
}

float sine(float t) { return 1 - std::cos(t * float(M_PI_2)); }
float expo(float t) { return std::exp2(10 * (t - 1)); }
float quint(float t) { return t * t * t * t * t; }
float back(float t) { return t * t * (2.70158f * t - 1.70158f); }
float bounce(float t) {
    t = 1 - t;
    constexpr float steep = 7.5625f;
    if (t < 1 / 2.75f) return 1 - steep * t * t;
    float middle = t < 2 / 2.75f ? 1.5f : t < 2.5f / 2.75f ? 2.25f : 2.625f;
    float bottom = t < 2 / 2.75f ? 0.75f : t < 2.5f / 2.75f ? 0.9375f : 0.984375f;
    t -= middle / 2.75f;
    return 1 - (steep * t * t + bottom);
}
Curve elastic(float period) {
    return [period](float t) { return -std::exp2(10 * (t - 1)) * std::sin((t - 1 - period / 4) * 2 * float(M_PI) / period); };
}
Curve power(float rate) {
    return [rate](float t) { return std::pow(t, rate); };
}
}

Action Action::easeIn(float rate) const { return ease(*this, power(rate)); }
Action Action::easeOut(float rate) const { return ease(*this, power(1 / rate)); }
Action Action::easeInOut(float rate) const { return ease(*this, inOut(power(rate))); }
Action Action::sineIn() const { return ease(*this, sine); }
Action Action::sineOut() const { return ease(*this, out(sine)); }
Action Action::sineInOut() const { return ease(*this, inOut(sine)); }
Action Action::expoIn() const { return ease(*this, expo); }
Action Action::expoOut() const { return ease(*this, out(expo)); }
Action Action::backIn() const { return ease(*this, back); }
Action Action::backOut() const { return ease(*this, out(back)); }
Action Action::bounceIn() const { return ease(*this, bounce); }
Action Action::bounceOut() const { return ease(*this, out(bounce)); }
Action Action::elasticIn(float period) const { return ease(*this, elastic(period)); }
Action Action::elasticOut(float period) const { return ease(*this, out(elastic(period))); }
Action Action::elasticInOut(float period) const { return ease(*this, inOut(elastic(period))); }
Action Action::quintIn() const { return ease(*this, quint); }
Action Action::quintInOut() const { return ease(*this, inOut(quint)); }
