#pragma once
#include "physics/Physics.h"
#include <string>

// A figure that a finger pulls about between walls. It keeps no momentum: it goes while the pull has a force.
Ref<Pull> makeDragBody(Node* figure, float radius, Point offset = {});

void makeWalls(Node* picture, const std::string& bodyFile, const std::string& name);   // none, if the file has no such body
void makeBorder(Node* on, Point middle, Size);
