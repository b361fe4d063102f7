#include "start/LogoScene.h"
#include "Host.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Log.h"
#include "device/Files.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "scene/Engine.h"
#include "service/RPC.h"
#include "service/RequestParam.h"
#include "start/LoginReply.h"

namespace {
constexpr int layerZ = 9999, boxZ = 100;
constexpr int resendTag = 1;
constexpr float resendSeconds = 5;
constexpr int characterSlots = 10;

void endApp() { engine().quit(); }

void openStore() {
    Util::update_app();
    endApp();
}
}

Ref<Scene> LogoScene::createScene() {
    auto logo = make<LogoScene>();
    auto scene = Scene::with(logo);
    if (store::get("check_privacy", false)) logo->chooseTheme();
    else logo->add(PrivacyLayer::createLayer(logo), {}, layerZ);
    return scene;
}

void LogoScene::checkPrivacy(PrivacyLayer* layer) {
    layer->remove();
    store::set("check_privacy", true);
    store::flush();
    chooseTheme();
}

void LogoScene::chooseTheme() {
    if (store::get("current_theme_key", -1) >= 0) startLogo();
    else add(SelectCharacterLayer::create(false, this), {}, layerZ);
}

void LogoScene::characterLayerCallback(SelectCharacterLayer* layer) {
    layer->remove();
    startLogo();
}

void LogoScene::startLogo() {
    sheets::load(commonSheet("common_data"));
    texts = Dictionary::read("strings_logo.xml");
    add(Sprite::fileNamed(RSC(RSC::Image).getCommonAllLangPath("main.jpg")), middle());
    addFace();

    status = add(Label::create(texts["server_login"], {.size = 35, .outline = 1, .shadow = black, .shadowOffset = {0, -3}, .letterSpacing = -2}),
                 {size.width / 2, 80});
    status->run(sequence(jumpBy(1, {}, -3), jumpBy(1, {}, 3)).forever());

    if (store::get("isPolicy", false)) askPermission(&LogoScene::initGame);
    else askTerms();
}

// The child's own, once it has one.
void LogoScene::addFace() {
    std::string picture = "face.png";
    int slot = 0;
    while (slot < characterSlots && !(files::exists(Util::facePath(slot, 0)) && store::get(fmt::format("visible_{}", slot), true))) slot++;
    if (slot < characterSlots) picture = Util::facePath(slot, 1);
    else store::set("mainFace", -1);
    auto face = add(Sprite::fileNamed(picture), middle() + Point(0, 90));
    face->scale = 0.5f;
    face->run(sequence(rotateTo(1.2f, 7).sineInOut(), rotateTo(1.2f, -7).sineInOut()).forever());
}

void LogoScene::askTerms() {
    ask(texts["private"], "disagree", "agree", [this](int button) {
        if (button == 0) return endApp();
        store::set("isPolicy", true);
        store::flush();
        askPermission(&LogoScene::checkSSLFile);
    });
}

void LogoScene::askPermission(void (LogoScene::*then)()) {
    host->showPermission(whileHere([this, then] { (this->*then)(); }));
}

void LogoScene::checkSSLFile() {
    log("!!!!____ START CHECK SSL FILE");
    RPC::get(RPC().sslVersion, this, [this](const HttpReply& reply) {
        if (!reply.ok()) return fail("failed_network");
        if (reply.body == store::get("current_ssl_version", "0")) return initGame();
        store::set("current_ssl_version", reply.body);
        store::flush();
        download(Pack::SslFile, RPC::contentHost + "ssl.zip");
    });
}

void LogoScene::initGame() {
    if (std::exchange(Util::playIntroSound, false)) playEffect("sound/main_intro.mp3");
    auto oldId = host->getOldDeviceId();
    Util::newDeviceId = host->getNewDeviceId();
    if (auto id = oldId.empty() ? Util::newDeviceId : oldId; !id.empty()) Util::deviceId = id;
    Util::appVersion = host->getDeviceVer();
    Util::country = host->getLocal();
    resetRequest();
}

// The login. It is sent again every 5 seconds until an answer comes.
void LogoScene::resetRequest() {
    http::dropAll();
    RequestParam who;
    who.putData("nid", Util::newDeviceId);
    who.putData("mail", host->getMailInfo());
    who.putData("phone", host->getPhoneNumber());
    RPC::post(RPC().login, who, this, [this, handle = result(&LogoScene::onLogin)](const HttpReply& reply) {
        stop(resendTag);
        handle(reply);
    });
    stop(resendTag);
    run(sequence(wait(resendSeconds), [this] { resetRequest(); }), resendTag);
}

void LogoScene::onLogin(const std::string& result) {
    LoginReply reply(result);
    switch (reply.kind) {
    case LoginReply::Broken: return fail("failed_network");
    case LoginReply::NewPlayer: {
        Util::slotCount = 1;
        bool wasNewBefore = std::exchange(Util::isTutorial, true);
        after(wasNewBefore ? resendSeconds : 0, [this] { resetRequest(); });
        return;
    }
    case LoginReply::NewVersionRequired: return ask(texts["new_version_1"], "confirm", "", [](int) { openStore(); });
    case LoginReply::Message: {
        auto message = reply.message();
        return ask(message.empty() ? texts["failed_network"] : message, "confirm", "", [](int) { endApp(); });
    }
    case LoginReply::NewVersionOffered:
        reply.keep();
        return ask(texts["new_version_2"], "no", "yes", [this](int button) { button == 1 ? openStore() : setText(Resources); });
    case LoginReply::Welcome:
        reply.keep();
        return downloadImage(reply.picture());
    }
}

// Of the video that the hub links to. Without it the road goes on.
void LogoScene::downloadImage(const std::string& link) {
    auto name = LoginReply::getImageName(link);
    if (name.empty() || files::exists(files::writable() + name)) return setText(Resources);
    RPC::get(link, this, [this, name](const HttpReply& reply) {
        if (reply.ok() && files::write(files::writable() + name, reply.body)) {
            store::set(name, true);
            store::flush();
        }
        setText(Resources);
    });
}

void LogoScene::setText(Step step) {
    switch (step) {
    case Resources:
        if (!store::get(Util::resourcesKey(), true)) return setText(Stories);
        showProgress(0);
        return download(Pack::Resources, fmt::format("{}mibe/{}/default_resource_v2.zip", RPC::contentHost, themeWord()),
                        {.brings = RSC(RSC::Pack).getThemeLangPath("theme0/theme_data.json")});
    case Stories:
        show("check_story");
        return RPC::get(RPC().storyVersion, this, result(&LogoScene::onStoryVersion));
    case Backup:
        show("check_data");
        return getBackupData();
    case Promotion:
        if (!Util::schemeData || files::exists(fmt::format("{}scheme/{}.png", files::writable(), Util::schemeData->imgName))) return replaceThemeScene2();
        return download(Pack::Promotion, RPC::promotion(Util::schemeData->imgName), {.folder = "scheme/"});
    }
}

void LogoScene::onStoryVersion(const std::string& result) {
    constexpr int longestVersion = 3;
    if (result.size() > longestVersion) return fail("failed_network");
    storyVersion = std::atoi(result.c_str());
    if (store::get("storyVer_new", 0) >= storyVersion) setText(Backup);
    else download(Pack::Thumbnails, RPC::contentHost + "mibe/story_thumb210914.zip");
}

void LogoScene::getBackupData() {
    host->getBackupData(Util::slotCount, whileHere([this](int found) {
        if (found) Util::isTutorial = false;
        after(1, [this] { setText(Promotion); });
    }));
}

void LogoScene::replaceThemeScene2() {
    host->getFirebaseToken(whileHere([this](const std::string& token) {
        after(0.5f, [this, token] {
            RequestParam push;
            push.putData("push", token);
            RPC::post(RPC().setPush, push, this, [this](const HttpReply& reply) { reply.ok() ? replaceThemeScene3() : fail("failed_network"); });
        });
    }));
}

void LogoScene::replaceThemeScene3() {
    Util::initFaceData();
    show("login_success");
    Util::emptyCaches();
    engine().replace(ThemeScene::createScene(), 3);
}

// Packs on their way

void LogoScene::download(Pack which, const std::string& url, const PackPlace& place) {
    pack = which;
    downloader = MyDownloader::download(url, this, place);
}

void LogoScene::showProgress(int percent) { status->setText(fmt::format("{} {}%", texts["init_res"], percent)); }

void LogoScene::onProgress(int percent) {
    if (pack == Pack::Resources) showProgress(percent);
}

void LogoScene::onError(MyDownloader::ErrorCode code) {
    downloader = nullptr;
    fail(code == MyDownloader::DownloadFailed ? "failed_network" : "failed_file");
}

void LogoScene::onSuccess() {
    downloader = nullptr;
    switch (pack) {
    case Pack::SslFile: return initGame();
    case Pack::Resources:
        Util::initResData(texts["name"]);
        after(0.5f, [this] { setText(Stories); });
        return;
    case Pack::Thumbnails:
        store::set("storyVer_new", storyVersion);
        store::flush();
        return setText(Backup);
    case Pack::Promotion: return replaceThemeScene2();
    }
}

// Answers and questions

void LogoScene::ask(const std::string& message, const char* first, const char* second, std::function<void(int)> answer) {
    add(ToastBox::create({.message = message, .first = texts[first], .second = texts[second]}, [answer](ToastBox*, int button) { answer(button); }), {}, boxZ);
}

void LogoScene::fail(const char* key) {
    ask(texts[key], "confirm", "", [](int) { endApp(); });
}

// Unwraps an answer of the web service. When the service shows a box of its own (it pauses, or the app must be
// updated), the road ends with that.
std::function<void(const HttpReply&)> LogoScene::result(void (LogoScene::*handle)(const std::string&)) {
    return [this, handle](const HttpReply& reply) {
        if (!reply.ok()) return fail("failed_network");
        auto text = RequestParam::resultParser(reply.body);
        if (!text.empty() || !Util::toastBox) return (this->*handle)(text);
        everyStep([](float) { if (!Util::toastBox) endApp(); });
    };
}
