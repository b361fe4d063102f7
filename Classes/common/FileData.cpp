#include "common/FileData.h"
#include "device/Files.h"
#include <algorithm>

std::vector<FileData> findFiles(const std::string& folder, const std::string& current,
                                const std::function<bool(const std::string&, const std::string&)>& isWanted) {
    std::vector<FileData> found;
    for (auto& name : files::list(folder)) {
        auto stem = name.substr(0, name.find('.'));
        if (isWanted(stem, name.substr(stem.size()))) found.push_back({files::changed(folder + name), stem, stem == current});
    }
    std::ranges::stable_sort(found, std::greater(), &FileData::time);
    return found;
}

int indexOfCurrent(const std::vector<FileData>& list) {
    auto found = std::ranges::find_if(list, &FileData::current);
    return found == list.end() ? -1 : int(found - list.begin());
}
