#include "sound/Length.h"
#include <algorithm>
#include <cstring>
#include <optional>

namespace {
using Bytes = std::span<const uint8_t>;

bool says(Bytes file, size_t at, const char* word) {
    return at + 4 <= file.size() && std::memcmp(file.data() + at, word, 4) == 0;
}
uint32_t small(Bytes file, size_t at) {  // least byte first
    return at + 4 > file.size() ? 0 : file[at] | file[at + 1] << 8 | file[at + 2] << 16 | uint32_t(file[at + 3]) << 24;
}
uint32_t big(Bytes file, size_t at) { return __builtin_bswap32(small(file, at)); }

double wavLength(Bytes file) {
    uint32_t bytesPerSecond = 0, rate = 0, samples = 0;
    for (size_t at = 12; at + 8 <= file.size();) {
        size_t size = small(file, at + 4), body = at + 8;
        if (says(file, at, "fmt ")) {
            auto kind = uint16_t(small(file, body));
            if (kind == 2 || kind == 17) rate = small(file, body + 4);   // packed: only the number of its samples can be trusted
            bytesPerSecond = small(file, body + 8);
        }
        if (says(file, at, "fact")) samples = small(file, body);
        if (says(file, at, "data") && rate && samples) return double(samples) / rate;
        if (says(file, at, "data")) return bytesPerSecond ? double(std::min(size, file.size() - body)) / bytesPerSecond : 0;
        at = body + size + size % 2;
    }
    return 0;
}

// An mp3 file is a row of frames, each with a header of its own.
struct Mp3Frame {
    size_t size;
    int samples, rate;
    size_t sideInfo;  // between the header and the music

    static std::optional<Mp3Frame> at(Bytes file, size_t at) {
        uint32_t head = big(file, at);
        int version = head >> 19 & 3, layer = head >> 17 & 3, bits = head >> 12 & 15, speed = head >> 10 & 3;
        if (head >> 21 != 0x7ff || version == 1 || layer != 1 || bits == 0 || bits == 15 || speed == 3) return {};
        static constexpr int rates[] = {44100, 48000, 32000};
        static constexpr int kilobits[2][15] = {{0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160},
                                                {0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320}};
        bool full = version == 3, mono = (head >> 6 & 3) == 3;
        int rate = rates[speed] >> (full ? 0 : version == 2 ? 1 : 2), samples = full ? 1152 : 576;
        size_t size = samples / 8 * kilobits[full][bits] * 1000 / rate + (head >> 9 & 1);
        return Mp3Frame{size, samples, rate, size_t(full ? (mono ? 17 : 32) : (mono ? 9 : 17))};
    }
};

double mp3Length(Bytes file) {
    size_t at = 0;
    if (file.size() > 10 && std::memcmp(file.data(), "ID3", 3) == 0)  // titles and pictures come first
        at = 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9]);
    double seconds = 0;
    while (at + 4 <= file.size()) {
        auto frame = Mp3Frame::at(file, at);
        bool begins = frame && (at + frame->size + 4 > file.size() || Mp3Frame::at(file, at + frame->size));
        if (!begins) { at++; continue; }
        size_t tag = at + 4 + frame->sideInfo;
        if (seconds == 0 && (says(file, tag, "Xing") || says(file, tag, "Info"))) {
            // The first frame may tell how many follow, and how much silence the encoder put around them.
            uint32_t has = big(file, tag + 4);
            size_t maker = tag + 8 + (has & 1) * 4 + (has >> 1 & 1) * 4 + (has >> 2 & 1) * 100 + (has >> 3 & 1) * 4;
            uint32_t gaps = big(file, maker + 21) >> 8;
            if (has & 1) return (double(big(file, tag + 8)) * frame->samples - (gaps >> 12) - (gaps & 4095)) / frame->rate;
        } else seconds += double(frame->samples) / frame->rate;
        at += frame->size;
    }
    return seconds;
}
}

double soundLength(Bytes file) {
    return std::max(0.0, says(file, 0, "RIFF") && says(file, 8, "WAVE") ? wavLength(file) : mp3Length(file));
}
