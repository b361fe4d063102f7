#pragma once

// The steps by which the first run leads to a character of one's own. The hub shows them, and my room says when.
namespace Guide {
enum Step { Hello, Offer, TapHeader, TapRoom, ChooseFigure, TakePhoto, TellName, TellGrade, GradeOffered, Goodbye };
}
