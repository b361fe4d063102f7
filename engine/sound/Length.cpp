#include "sound/Length.h"
#include <mpg123.h>
#include <algorithm>
#include <cmath>
#include <cstring>
#include <memory>

namespace {
using Bytes = std::span<const uint8_t>;

bool says(Bytes file, size_t at, const char* word) {
    return at + 4 <= file.size() && std::memcmp(file.data() + at, word, 4) == 0;
}
uint32_t leastByteFirst(Bytes file, size_t at) {
    return at + 4 > file.size() ? 0 : file[at] | file[at + 1] << 8 | file[at + 2] << 16 | uint32_t(file[at + 3]) << 24;
}

// A wav file is a row of chunks, each with its name and its size.
double wavLength(Bytes file) {
    uint32_t bytesPerSecond = 0, samplesPerSecond = 0, samples = 0;
    bool isPacked = false;                            // then only the number of its samples can be trusted
    for (size_t at = 12; at + 8 <= file.size();) {
        size_t size = leastByteFirst(file, at + 4), body = at + 8;
        if (says(file, at, "fmt ")) {
            auto format = uint16_t(leastByteFirst(file, body));
            isPacked = format == 2 || format == 17;
            samplesPerSecond = leastByteFirst(file, body + 4);
            bytesPerSecond = leastByteFirst(file, body + 8);
            // The mixer counts in 32 bits what it unfolds to at its own speed, and writes past its memory when that is more.
            constexpr uint32_t ownSpeed = 44100, fastest = 192000;
            constexpr double largest = 32 << 20;
            if (samplesPerSecond == 0 || samplesPerSecond > fastest) return 0;
            if (double(file.size()) * std::ceil(double(ownSpeed) / samplesPerSecond) > largest) return 0;
        }
        if (says(file, at, "fact")) samples = leastByteFirst(file, body);
        if (says(file, at, "data")) {
            if (isPacked && samples && samplesPerSecond) return double(samples) / samplesPerSecond;
            return bytesPerSecond ? double(std::min(size, file.size() - body)) / bytesPerSecond : 0;
        }
        at = body + size + size % 2;
    }
    return 0;
}

// The mixer's own decoder counts an mp3 as it will be heard, without the silence that an encoder puts around it.
struct Mp3 {
    Bytes file;
    size_t at = 0;

    static ssize_t read(void* mp3, void* to, size_t most) {
        auto& [file, at] = *static_cast<Mp3*>(mp3);
        size_t size = std::min(most, file.size() - at);
        std::copy_n(file.data() + at, size, static_cast<uint8_t*>(to));
        at += size;
        return size;
    }
    static off_t seek(void* mp3, off_t by, int from) {
        auto& [file, at] = *static_cast<Mp3*>(mp3);
        return at = std::min(file.size(), by + (from == SEEK_SET ? 0 : from == SEEK_CUR ? at : file.size()));
    }

    double length() {
        std::unique_ptr<mpg123_handle, decltype(&mpg123_delete)> decoder(mpg123_new(nullptr, nullptr), mpg123_delete);
        auto mp3 = decoder.get();
        long samplesPerSecond = 0;
        bool hasFailed = mpg123_param(mp3, MPG123_ADD_FLAGS, MPG123_QUIET, 0) || mpg123_replace_reader_handle(mp3, read, seek, nullptr) ||
                         mpg123_open_handle(mp3, this) || mpg123_getformat(mp3, &samplesPerSecond, nullptr, nullptr) || mpg123_scan(mp3);
        return hasFailed ? 0 : double(mpg123_length(mp3)) / samplesPerSecond;
    }
};
}

double soundLength(Bytes file) {
    for (auto other : {"WAVE", "FORM", "Crea"}) if (says(file, 0, other)) return 0;   // for the mixer these are kinds of wav, too
    return std::max(0.0, says(file, 0, "RIFF") && says(file, 8, "WAVE") ? wavLength(file) : Mp3{file}.length());
}
