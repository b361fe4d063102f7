#include "common/ServiceAnswer.h"
#include "Util.h"
#include "common/KidsLock.h"
#include "common/ToastBox.h"
#include "device/Store.h"
#include "scene/Engine.h"
#include "service/RequestParam.h"

std::string resultOf(const std::string& reply) {
    auto answer = RequestParam::resultParser(reply);
    if (answer.notice == answer.None) return answer.result;
    auto pressed = [notice = answer.notice](ToastBox*, int) {
        if (notice == RequestParam::Answer::Pause) return engine().quit();
        askGrownUp([](bool isGrownUp) { if (isGrownUp) Util::update_app(); });
    };
    bool isKorean = store::get("langReal", 1) == 1;
    engine().scene()->add(ToastBox::create({.message = answer.message, .first = isKorean ? "확인" : "Confirm"}, pressed), {}, 5000);
    return "";
}

Ref<Texture> pictureIn(const HttpReply& reply) {
    auto image = reply.ok() ? Image::decode({reinterpret_cast<const uint8_t*>(reply.body.data()), reply.body.size()}) : Image();
    return image.empty() ? nullptr : Texture::from(image);
}
