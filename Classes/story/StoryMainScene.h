#pragma once
#include "common/Dictionary.h"
#include "common/LayerSelect.h"
#include "common/ToastBox.h"

// A story's title screen: its book, who plays which role, how it shall be read, and the button that opens it.
class StoryMainScene : public Layer, public LayerSelectDelegate, public ToastBoxDelegate {
public:
    static Ref<Scene> createScene() { return Scene::with(make<StoryMainScene>()); }
    StoryMainScene();

    void menuStartCallback();
    void menuHomeCallback();
    void menuChangeHeroCallback(MenuItem* roleButton);
    void selectedAtIndex(LayerSelect*, int index) override;
    void clickedButtonAtIndex(ToastBox*, int button) override;

private:
    struct Role {
        std::string name;
        int type;                          // the place in the family that it asks for
        Node* box;
        Label* label;
        Ref<Skeleton> figure;
    };
    void readRoles();
    void assignCast();
    void makeCover();
    void makeOptions();
    void makeRoleButtons();
    void makeAvatar(int role);
    void setNameText();
    void shut();
    void exitStory();
    void backKey();

    const std::string storyDir;
    Dictionary texts, popupTexts;
    std::vector<Role> roles;
    Menu *optionMenu, *heroMenu;
    int chosenRole = 0;
    bool autoStart = false;                // continuous play has led here, and goes on by itself
};
