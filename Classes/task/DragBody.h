#pragma once
#include "physics/Physics.h"
#include <optional>
#include <string>

// A figure that a finger pulls about between walls. It keeps no momentum: it goes while the pull has a force.
Ref<Pull> makeDragBody(Node* figure, float radius, Point offset = {});

// The finger is gone, and the figure rests. But who has nearly come to what the finger meant still gets there, and rests then.
Ref<Running> restOnceThere(Node* figure, std::optional<Point> meant, std::function<void()> rest);   // null: it rests already

void makeWalls(Node* picture, const std::string& bodyFile, const std::string& name);   // none, if the file has no such body
void makeBorder(Node* on, Point middle, Size);
