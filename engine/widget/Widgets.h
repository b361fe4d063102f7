#pragma once
#include "widget/Blocker.h"
#include "widget/Button.h"
#include "widget/EditBox.h"
#include "widget/Menu.h"
#include "widget/Slider.h"
#include "widget/TableView.h"
