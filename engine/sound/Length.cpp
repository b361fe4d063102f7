#include "sound/Length.h"
#include <algorithm>
#include <cmath>
#include <cstring>
#include <optional>

namespace {
using Bytes = std::span<const uint8_t>;

bool says(Bytes file, size_t at, const char* word) {
    return at + 4 <= file.size() && std::memcmp(file.data() + at, word, 4) == 0;
}
uint32_t leastByteFirst(Bytes file, size_t at) {
    return at + 4 > file.size() ? 0 : file[at] | file[at + 1] << 8 | file[at + 2] << 16 | uint32_t(file[at + 3]) << 24;
}
uint32_t mostByteFirst(Bytes file, size_t at) { return __builtin_bswap32(leastByteFirst(file, at)); }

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

// An mp3 file is a row of frames, each with a header of its own.
struct Mp3Frame {
    size_t size;
    int samples, samplesPerSecond;
    size_t noteAt;                                    // where the first frame may have a "Xing" header about the whole file

    static std::optional<Mp3Frame> read(Bytes file, size_t at) {
        uint32_t header = mostByteFirst(file, at);
        auto field = [header](int lowestBit, int bits) { return int(header >> lowestBit & ((1u << bits) - 1)); };
        int start = field(21, 11), version = field(19, 2), layer = field(17, 2);
        int bitrate = field(12, 4), speed = field(10, 2), padding = field(9, 1), channels = field(6, 2);
        if (start != 0x7ff || version == 1 || layer != 1 || bitrate == 0 || bitrate == 15 || speed == 3) return {};

        static constexpr int speeds[] = {44100, 48000, 32000};
        static constexpr int kilobits[2][15] = {{0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160},
                                                {0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320}};
        bool isFull = version == 3, isHalf = version == 2, isMono = channels == 3;
        int samples = isFull ? 1152 : 576, samplesPerSecond = speeds[speed] / (isFull ? 1 : isHalf ? 2 : 4);
        size_t size = samples / 8 * kilobits[isFull][bitrate] * 1000 / samplesPerSecond + padding;
        size_t sideInfo = isFull ? (isMono ? 17 : 32) : (isMono ? 9 : 17);
        return Mp3Frame{size, samples, samplesPerSecond, at + 4 + sideInfo};
    }

    bool hasNote(Bytes file) const { return says(file, noteAt, "Xing") || says(file, noteAt, "Info"); }

    // That header may tell how many frames follow, and how much silence the encoder put before and after the music.
    std::optional<double> notedLength(Bytes file) const {
        enum { Frames = 1, FileSize = 2, SeekTable = 4, Quality = 8 };
        uint32_t holds = mostByteFirst(file, noteAt + 4);
        if (!(holds & Frames)) return {};
        uint32_t frames = mostByteFirst(file, noteAt + 8);
        size_t encoder = noteAt + 12 + (holds & FileSize ? 4 : 0) + (holds & SeekTable ? 100 : 0) + (holds & Quality ? 4 : 0);
        uint32_t silences = mostByteFirst(file, encoder + 21) >> 8, before = silences >> 12, after = silences & 0xfff;
        return (double(frames) * samples - before - after) / samplesPerSecond;
    }
};

// An ID3 tag (titles, pictures) may come before the music.
size_t musicStart(Bytes file) {
    bool hasTitles = file.size() > 10 && std::memcmp(file.data(), "ID3", 3) == 0;
    return hasTitles ? 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9]) : 0;
}

double mp3Length(Bytes file) {
    double seconds = 0;
    for (size_t at = musicStart(file); at + 4 <= file.size();) {
        auto frame = Mp3Frame::read(file, at);
        size_t next = frame ? at + frame->size : 0;
        if (!frame || (next + 4 <= file.size() && !Mp3Frame::read(file, next))) {   // only looked like one
            at++;
            continue;
        }
        if (seconds == 0 && frame->hasNote(file)) {
            if (auto length = frame->notedLength(file)) return *length;
        } else {
            seconds += double(frame->samples) / frame->samplesPerSecond;
        }
        at = next;
    }
    return seconds;
}
}

double soundLength(Bytes file) {
    for (auto other : {"WAVE", "FORM", "Crea"}) if (says(file, 0, other)) return 0;   // for the mixer these are kinds of wav, too
    return std::max(0.0, says(file, 0, "RIFF") && says(file, 8, "WAVE") ? wavLength(file) : mp3Length(file));
}
