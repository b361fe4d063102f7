#include "start/LogoScene.h"
#include "Host.h"
#include "Sounds.h"
#include "Util.h"
#include "base/Log.h"
#include "base/Text.h"
#include "common/KidsLock.h"
#include "common/ServiceAnswer.h"
#include "common/Slots.h"
#include "device/Files.h"
#include "device/Store.h"
#include "hub/ThemeScene.h"
#include "room/LayerMyRoomTheme.h"
#include "scene/Engine.h"
#include "service/RPC.h"
#include "service/RequestParam.h"
#include "start/LoginReply.h"

namespace {
constexpr int layerZ = 9999, boxZ = 100;
constexpr int resendTag = 1;
constexpr float resendSeconds = 5;
constexpr int mostNewPlayerAnswers = 3;
constexpr int characterSlots = 10;

void endApp() { engine().quit(); }

void logResult(const std::string& answer) { log("____ LogoScene, RPC RESULT :: {}", RequestParam::masked(answer)); }

void openStore() {
    Util::update_app();
    endApp();
}

std::string themeFolder(const char* name) { return RSC(RSC::Pack).getThemeLangPath(name); }

// The first games and the first story come with the resources, but are packs of their own from then on.
PackPlace placeOfResources() {
    PackPlace place{.owns = {"sample[0-9]*.png", "body/*", themeWord() + "/sample_v*.wav"},   // unchecked
                    .brings = themeFolder("theme0/theme_data.json"), .furnishesHome = true};
    for (auto pack : {"theme0/*", "game0_[012]/*", "story0_0/*"})
        for (auto& files : packs::inBothLanguages(currentTheme(), pack)) place.owns.push_back(files);
    return place;
}

bool hasResources() {
    auto home = files::writable();
    return !store::get(Util::resourcesKey(), true) && packs::isWhole(home) && packs::isWhole(home + themeFolder("theme0/"));
}

// The one that the child has chosen, if it was for this theme: both share the choice. The first has come with the resources, too.
ContentPack playground() {
    auto name = files::exists(themeFolderOf(chosenTheme()) + "theme_data.json") ? chosenTheme() : firstTheme;
    return {currentTheme(), name, "", name == firstTheme ? "playground" : fmt::format("shop/{}/theme", languageFolder())};
}

bool hasThumbnails(int version) {
    int have = store::get("storyVer_new", 0);
    return have >= version && (have == 0 || packs::isWhole(files::writable() + themeFolder("story_thumb/")));
}
}

Ref<Scene> LogoScene::createScene() {
    log("____ LogoScene [createScene] , File Path :: {}", files::writable());
    auto logo = make<LogoScene>();
    auto scene = Scene::with(logo);
    logo->onKey([](Key key) { if (key == Key::Back && !ToastBox::replyOpenBox(nullptr)) endApp(); });
    if (store::get("check_privacy", false)) logo->chooseTheme();
    else logo->add(PrivacyLayer::createLayer(logo), {}, layerZ);
    return scene;
}

void LogoScene::checkPrivacy(PrivacyLayer* layer) {
    layer->remove();
    isGrownUpHere = true;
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
    add(Sprite::file(RSC(RSC::Image).getCommonAllLangPath("main.jpg")), middle());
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
    if (slot < characterSlots) {
        picture = Util::facePath(slot, 1);
    } else {
        store::set("mainFace", -1);
        store::flush();
    }
    auto face = add(Sprite::file(picture), middle() + Point(0, 90));
    face->scale = 0.5f;
    face->run(sequence(rotateTo(1.2f, 7).sineInOut(), rotateTo(1.2f, -7).sineInOut()).forever());
}

void LogoScene::askTerms() {
    ask(texts["private"], "disagree", "agree", [this](int button) {
        if (button == 0) return endApp();
        auto goOn = [this](bool isGrownUp) {
            if (!isGrownUp) return askTerms();
            store::set("isPolicy", true);
            store::flush();
            askPermission(&LogoScene::checkSSLFile);
        };
        isGrownUpHere ? goOn(true) : askGrownUp(goOn);
    });
}

void LogoScene::askPermission(void (LogoScene::*then)()) {
    host->showPermission(whileHere([this, then] { (this->*then)(); }));
}

void LogoScene::checkSSLFile() {
    log("!!!!____ START CHECK SSL FILE");
    RPC::get(RPC().sslVersion, this, [this](const HttpReply& reply) { onHttpRequestSSLVersionCompleted(reply); }, RPC::shortPatience);
}

void LogoScene::onHttpRequestSSLVersionCompleted(const HttpReply& reply) {
    if (!reply.ok()) return noAnswer();
    if (reply.body == store::get("current_ssl_version", "0")) return initGame();
    store::set("current_ssl_version", reply.body);
    store::flush();
    log("!!!!____ START DOWNLOAD FILE , Response Text : {}", reply.body);
    downloadSSLFILE();
}

void LogoScene::downloadSSLFILE() { download(Pack::SslFile, RPC::contentHost + "ssl.zip", {.owns = {"ssl/*"}}); }

void LogoScene::initGame() {
    if (std::exchange(Util::playIntroSound, false)) playEffect("sound/main_intro.mp3");
    auto oldId = host->getOldDeviceId();
    Util::newDeviceId = host->getNewDeviceId();
    if (auto id = oldId.empty() ? Util::newDeviceId : oldId; !id.empty()) Util::deviceId = id;
    Util::appVersion = host->getDeviceVer();
    Util::country = host->getLocal();
    resetRequest();
}

// The login. It is sent again every 5 seconds until an answer comes. The first one counts, whichever attempt it is to; but
// an attempt that fails ends nothing when another one is on its way.
void LogoScene::resetRequest() {
    RequestParam who;
    who.putData("nid", Util::newDeviceId);
    who.putData("mail", host->getMailInfo());
    who.putData("phone", host->getPhoneNumber());
    if (int count = store::get("slotCount", 0); count > 1) who.putData("slot", std::to_string(count - 1));   // added in my room
    RPC::post(RPC().login, who, this, [this, attempt = ++logins](const HttpReply& reply) {
        if (!reply.ok() && attempt < logins) return;
        stop(resendTag);
        http::dropAll();
        onHttpRequestCompleted(reply, &LogoScene::onLogin);
    });
    run(sequence(wait(resendSeconds), [this] { resetRequest(); }), resendTag);
}

// Unwraps an answer of the web service. When the service shows a box of its own (it pauses, or the app must be
// updated), the road ends with that.
void LogoScene::onHttpRequestCompleted(const HttpReply& reply, void (LogoScene::*handle)(const std::string&)) {
    if (!reply.ok()) return fail("failed_network");
    auto text = resultOf(reply.body);
    logResult(text);
    if (!text.empty() || !Util::toastBox) return (this->*handle)(text);
    everyStep([](float) { if (!Util::toastBox) endApp(); });
}

void LogoScene::onLogin(const std::string& result) {
    LoginReply reply(result);
    switch (reply.kind) {
    case LoginReply::Broken: return fail("failed_network");
    case LoginReply::NewPlayer:
        if (++newPlayerAnswers == mostNewPlayerAnswers) return fail("failed_network");   // it will never know us
        Util::slotCount = 1;
        Util::isTutorial = !store::has("grade_0");   // a service may have forgotten a family that has been away
        after(newPlayerAnswers > 1 ? resendSeconds : 0, [this] { resetRequest(); });
        return;
    case LoginReply::NewVersionRequired:
        return ask(texts["new_version_1"], "confirm", "", [](int) { askGrownUp([](bool isGrownUp) { isGrownUp ? openStore() : endApp(); }); });
    case LoginReply::Message: {
        auto message = reply.message();
        return ask(message.empty() ? texts["failed_network"] : message, "confirm", "", [](int) { endApp(); });
    }
    case LoginReply::NewVersionOffered:
        reply.keep();
        return ask(texts["new_version_2"], "no", "yes", [this](int button) {
            if (button == 0) return setText(Resources);
            askGrownUp([this](bool isGrownUp) { isGrownUp ? openStore() : setText(Resources); });
        });
    case LoginReply::Welcome:
        reply.keep();
        return downloadImage(reply.picture());
    }
}

// Of the video that the hub links to. Without it the road goes on.
void LogoScene::downloadImage(const std::string& link) {
    auto name = LoginReply::getImageName(link);
    if (name.empty() || files::exists(files::writable() + name)) return setText(Resources);
    RPC::get(link, this, [this, name](const HttpReply& reply) { onRequestImageCompleted(reply, name); }, RPC::shortPatience);
}

void LogoScene::onRequestImageCompleted(const HttpReply& reply, const std::string& name) {
    if (reply.ok() && files::write(files::writable() + name, reply.body)) {
        store::set(name, true);
        store::flush();
    }
    setText(Resources);
}

void LogoScene::setText(Step step) {
    switch (step) {
    case Resources:
        if (hasResources()) return updatePlayground();
        log("____ LogoScene [setText] , start Resource Down load .. CurrentTheme :: {}", themeWord());
        showProgress(0);
        return download(Pack::Resources, fmt::format("{}mibe/{}/default_resource_v2.zip", RPC::contentHost, themeWord()), placeOfResources());
    case Stories:
        show("check_story");
        return RPC::get(RPC().storyVersion, this, [this](const HttpReply& reply) { onHttpRequestCompleted(reply, &LogoScene::onStoryVersion); },
                        RPC::shortPatience);
    case Backup:
        show("check_data");
        return host->getBackupData(Util::slotCount, whileHere([this](int result) { setBackupData(result); }));
    case Promotion:
        if (!Util::schemeData || files::exists(fmt::format("{}scheme/{}.png", files::writable(), Util::schemeData->imgName))) return replaceThemeScene2();
        return download(Pack::Promotion, RPC::promotion(Util::schemeData->imgName), {.owns = {"*.png"}, .folder = "scheme/"});   // unchecked
    }
}

// Where that fails, the child goes on with the old one.
void LogoScene::updatePlayground() {
    auto theirs = playground();
    theirs.checkVersion(this, [=, this](bool isOutdated) {
        if (!isOutdated) return setText(Stories);
        showProgress(0);
        download(Pack::Playground, theirs.address(), theirs.place());
    });
}

void LogoScene::onStoryVersion(const std::string& result) {
    constexpr int longestVersion = 3;
    if (result.size() > longestVersion) return fail("failed_network");
    storyVersion = integer(result);
    if (hasThumbnails(storyVersion)) return setText(Backup);
    PackPlace place;
    for (auto theme : {Theme::Mirel, Theme::Bexa})
        for (auto& pictures : packs::inBothLanguages(theme, "story_thumb/*")) place.owns.push_back(pictures);
    download(Pack::Thumbnails, RPC::contentHost + "mibe/story_thumb210914.zip", place);
}

void LogoScene::setBackupData(int result) {
    after(0.5f, [this, result] { doneSetBackupData(result); });
}

void LogoScene::doneSetBackupData(int result) {
    if (result) {
        Util::isTutorial = false;
        slots::welcomeBack();
    }
    after(0.5f, [this] { setText(Promotion); });
}

void LogoScene::replaceThemeScene2() {
    host->getFirebaseToken(whileHere([this](const std::string& token) { setTokenInfo(token); }));
}

void LogoScene::setTokenInfo(const std::string& token) {
    after(0.5f, [this, token] { doneSetTokenInfo(token); });
}

void LogoScene::doneSetTokenInfo(const std::string& token) {
    RequestParam push;
    push.putData("push", token);
    RPC::post(RPC().setPush, push, this, [this](const HttpReply& reply) { onHttpRequestCompleted3(reply); }, RPC::shortPatience);
}

void LogoScene::onHttpRequestCompleted3(const HttpReply& reply) {
    if (!reply.ok()) return noAnswer();
    logResult(reply.body);
    replaceThemeScene3();
}

void LogoScene::replaceThemeScene3() {
    Util::initFaceData();
    slots::tidyUp();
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
    if (pack == Pack::Resources || pack == Pack::Playground) showProgress(percent);
}

void LogoScene::onError(MyDownloader::ErrorCode code) {
    downloader = nullptr;
    if (pack == Pack::Playground) setText(Stories);
    else if (code == MyDownloader::DownloadFailed) fail("failed_network");
    else fail(code == MyDownloader::SaveFailed ? "failed_file" : "damaged_pack");
}

void LogoScene::onSuccess() {
    downloader = nullptr;
    switch (pack) {
    case Pack::SslFile:
        log("!!!!____ CALL INIT GAME");
        return initGame();
    case Pack::Resources:
        Util::initResData(texts["name"]);
        after(0.5f, [this] { setText(Stories); });
        return;
    case Pack::Playground: return setText(Stories);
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

void LogoScene::noAnswer() {
    log("reponce error");
    fail("failed_network");
}

void LogoScene::fail(const char* key) {
    ask(texts[key], "confirm", "", [](int) { endApp(); });
}
