#pragma once
#include "base/Geometry.h"
#include <string>
#include <vector>

// The points that rubbing or painting must reach, 56 apart: a row of the text for each of theirs, "#" where there is one.
inline std::vector<Point> grid(Point topLeft, const std::vector<std::string>& rows, float step = 56) {
    std::vector<Point> points;
    for (size_t row = 0; row < rows.size(); row++)
        for (size_t column = 0; column < rows[row].size(); column++)
            if (rows[row][column] == '#') points.push_back(topLeft + Point(step * column, -step * row));
    return points;
}

inline std::vector<Point> grid(Point topLeft, int columns, int rows) { return grid(topLeft, std::vector(rows, std::string(columns, '#'))); }
