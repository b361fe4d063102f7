#pragma once
#include "base/Json.h"
#include "physics/Physics.h"

// Outlines of pictures, drawn in a body editor, as physics bodies:
//
//     MyBodyParser::getInstance().parseJsonFile(pack("maze.json"));
//     wall->setBody(MyBodyParser::getInstance().bodyFormJson(wall, "wall_3"));
class MyBodyParser {
public:
    static MyBodyParser& getInstance();
    bool parseJsonFile(const std::string& path);   // in place of the file read before
    bool parse(const std::string& text);
    Ref<Body> bodyFormJson(const Node*, const std::string& name, Material = {}) const;   // nothing when the file has no such body

private:
    Json document;
};
