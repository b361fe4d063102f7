#pragma once
#include "common/Dictionary.h"
#include "common/ToastBox.h"
#include "draw/Label.h"
#include "hub/SelectCharacterLayer.h"
#include "scene/Scene.h"
#include "service/MyDownloader.h"
#include "start/PrivacyLayer.h"

// The road from the launch to the hub: consent, theme, terms, login, downloads. Every start walks it; what was settled
// at an earlier one is passed over. Its functions stand in their order.
class LogoScene : public Layer, public MyDownloaderDelegate, public PrivacyLayerDelegate, public SelectCharacterLayerDelegate {
public:
    static Ref<Scene> createScene();

    void checkPrivacy(PrivacyLayer*) override;
    void characterLayerCallback(SelectCharacterLayer*) override;

    void onError(MyDownloader::ErrorCode) override;
    void onProgress(int percent) override;
    void onSuccess() override;

private:
    void chooseTheme();
    void startLogo();
    void addFace();
    void askTerms();
    void askPermission(void (LogoScene::*then)());
    void checkSSLFile();
    void onHttpRequestSSLVersionCompleted(const HttpReply&);
    void downloadSSLFILE();

    void initGame();
    void resetRequest();
    void onHttpRequestCompleted(const HttpReply&, void (LogoScene::*handle)(const std::string& result));
    void onLogin(const std::string& result);
    void downloadImage(const std::string& link);
    void onRequestImageCompleted(const HttpReply&, const std::string& name);

    enum Step { Resources, Stories, Promotion, Backup };   // Backup comes before Promotion
    void setText(Step);
    void updatePlayground();
    void onStoryVersion(const std::string& result);
    void setBackupData(int result);
    void doneSetBackupData(int result);
    void replaceThemeScene2();
    void setTokenInfo(const std::string& token);
    void doneSetTokenInfo(const std::string& token);
    void onHttpRequestCompleted3(const HttpReply&);
    void replaceThemeScene3();

    enum class Pack { SslFile, Resources, Playground, Thumbnails, Promotion };
    void download(Pack, const std::string& url, const PackPlace&);
    void showProgress(int percent);
    void show(const char* key) { status->setText(texts[key]); }
    void ask(const std::string& message, const char* first, const char* second, std::function<void(int button)>);
    void noAnswer();
    void fail(const char* key);                            // the road ends here; the next start walks it again

    Dictionary texts;
    Label* status = nullptr;
    Ref<MyDownloader> downloader;
    Pack pack = Pack::Resources;                           // that is on its way
    int storyVersion = 0;
    int logins = 0, newPlayerAnswers = 0;
    bool isGrownUpHere = false;                            // who has passed the lock on the page with the terms
};
