#pragma once
#include "RSC.h"
#include "base/Ref.h"
#include <array>
#include <optional>
#include <string>
#include <vector>

class GameScene;
class Skeleton;
class ToastBox;

// A child's character: what is known of one filled slot.
struct IndexData {
    int slot = 0;
    int weight = 0;             // the heaviest stands first
    std::string name = "Raza";
    std::string body = "a_0";   // its clothes
    int grade = -1;             // below 0: the slot is empty
    bool visible = true;
    float faceMarks[5] = {};
};

// A notice that the hub shows, as the login brought it.
struct PopupData {
    int seq = 0, move_point = 0, duration = 0;
    std::string kr_img_path, en_img_path, package;
};

// A promotion that came with the login.
struct SchemeData {
    std::string imgName, packageName;
};

// The player and the settings: the one place where screens tell each other what changed. `init` gives all of it its first values.
class Util {
public:
    // Settings, as the key-value store holds them under the same names
    static inline bool isBackSound;
    static inline bool isAutoPlay;
    static inline bool isGameAutoPlay;               // a finished game starts the next one
    static inline bool isGameMoviePlay;
    static inline bool isStoryAutoPlay;
    static inline bool isNarration;
    static inline bool isFullScreen;
    static void change(bool& setting, const char* key, bool on);  // the field and the store

    // Who asks the web service
    static std::string appVersion;
    static std::string deviceId;
    static std::string newDeviceId;
    static std::string country;

    // What is chosen and played
    static inline int gameCategory, gameIndex;
    static inline int gameHero;                      // the character slot whose face the games show
    static inline int storyCategory, storyIndex, storyCount;
    static inline bool isStoryDirectStart;
    static inline std::array<int, 5> storyCast;      // who plays each role, by place in faceDataList; 0 is the hero
    static std::string storyHeroName;                // as it is spoken, with its particle
    static inline int storyMusic;                    // the piece that a story's page plays
    static std::vector<int> storyRunList;            // stories begun while continuous play is on
    static inline GameScene* gameScene;              // the game that runs
    static inline bool isGamePaused;
    static inline bool isExitGame;                   // a game is being left
    static inline ToastBox* toastBox;                // the message box on the screen

    // Lists of games and stories
    enum List { NoList, StoryList, GameList };
    static inline List reopenList;                   // what the next fresh hub opens again
    static inline int listCategory;
    static inline int newGameCategory, newStoryCategory;
    static inline int defaultGameCategory, defaultStoryCategory;
    static std::vector<int> gameCategoryOrder, storyCategoryOrder;
    static inline bool allowMobileData;
    static inline bool isDownloading;
    static std::vector<std::string> freshPacks;      // downloaded in this run, by their keys: as new as can be

    // The child's characters
    static inline int slotCount;
    static std::vector<IndexData> faceDataList;
    static inline bool isCharChanged;
    static inline bool isThemeChanged;

    // The hub
    static inline bool isBackKeyClosed;
    static inline bool isTutorial;
    static inline int tutorialStep;
    static inline bool playIntroSound;
    static std::vector<PopupData> popupList;
    static inline float popupMilliseconds;
    static std::optional<SchemeData> schemeData;
    static std::string videoKey, videoUrl;
    static inline int videoKind;
    static std::string noticeText;

    static void init();                              // all as at the first start, settings from the store
    static void initResData(const std::string& name);  // the first character, once the default resources are there
    static const char* resourcesKey();               // says whether the theme's default resources are still to come
    static void initFaceData();
    static void makeFaceData(IndexData&);
    static void setIsBackground(bool on);            // the sound switch
    static void applySound();                        // volumes as the switch says
    static void destroyDirectory(const std::string& path);
    static void emptyCaches();                       // before the next screen loads its pictures

    // Answers of the host
    static bool isWifiConnected();
    static bool mayDownload();                       // games and stories, without a question
    static bool isSpecialCodeJNI(const std::string& name);
    static void update_app();

    // The child's face on characters made of bones
    static std::string facePath(int slot, int face);
    static int faceOffset(int slot, int face);       // how far that picture is to be moved; 0 when it is missing or empty
    static bool changeSpineFace(Skeleton*, int slot, int face, const std::string& slotName);
    static bool changeSpineFace(Skeleton*, int slot, int face, const std::vector<std::string>& slotNames);
    static bool changeSpineFaceForHero(Skeleton*, int slot, int face, const std::vector<std::string>& slotNames, int faceChange, int storyId);
    static void saveFaceYellow(int slot, bool force);   // tinted faces 0 to 4, for the stories
    static void saveFaceBlue(int slot, bool force);
    static void saveFaceRed(int slot, bool force);
    static void saveFaceGreen(int slot, bool force);
};

bool sortFunc(const IndexData&, const IndexData&);
