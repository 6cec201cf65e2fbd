/*
 * Writes a PNG anew so that it compresses better. The picture is decoded to four bytes per pixel,
 * and each byte gets a range of values that are drawn alike or nearly so. Row by row, two of PNG's
 * filters foretell the bytes, and a foretold value is taken wherever the range allows it, which
 * leaves a difference of zero. The filter with fewer misses wins the row, and its chosen bytes are
 * what the next row is foretold from.
 */
#include "pack/SmallPicture.h"

#include "engine/base/Error.h"

#include <algorithm>
#include <array>
#include <cstdint>
#include <cstdlib>
#include <libdeflate.h>
#include <memory>
#include <png.h>
#include <vector>

// Builds with sanitizers pack too, and would need minutes for what takes seconds.
#pragma clang attribute push(__attribute__((no_sanitize("address", "undefined"))), apply_to = function)

namespace {

using Byte = std::uint8_t;

constexpr int ScreenPixels = 2'000'000;
constexpr int CompressionLevel = 10; // 12 saves another 3 % and takes twice as long

/// The first and the last value that a colour may have in the file.
struct Choice {
    Byte From, To;
};

/// Which colours are drawn alike, by transparency and premultiplied colour.
const std::array<std::array<Choice, 256>, 256>& DrawnAlike() {
    static const auto alike = [] {
        std::array<std::array<Choice, 256>, 256> choices{};
        for (int alpha = 0; alpha < 256; ++alpha) {
            // Rounds to the nearest: at alpha 51, colour 200 is drawn as (10200 + 127) / 255 = 40,
            // and so are all colours from 198 to 202.
            const auto choice = [&](int color) -> Choice& { return choices[std::size_t(alpha)][std::size_t((color * alpha + 127) / 255)]; };
            // Later colours overwrite earlier ones, so counting up leaves the last of each range
            // and counting down the first. At alpha 0 the range is 0 to 255.
            for (int color = 0; color < 256; ++color) choice(color).To = Byte(color);
            for (int color = 255; color >= 0; --color) choice(color).From = Byte(color);
        }
        return choices;
    }();
    return alike;
}

void FindChoices(const Byte* pixel, int width, int channels, int tolerance, Choice* choice) {
    const auto& alike = DrawnAlike();
    for (int x = 0; x < width; ++x, pixel += 4, choice += channels) {
        const int alpha = pixel[3];
        for (int i = 0; i < 3; ++i) {
            const int drawn = (pixel[i] * alpha + 127) / 255;
            // A premultiplied colour can't exceed its alpha, and entries beyond that are unfilled,
            // hence the limit. With a tolerance of 1, colour 200 at alpha 51 may be drawn as 39 to
            // 41, which allows 193 to 207.
            choice[i] = {alike[std::size_t(alpha)][std::size_t(std::max(drawn - tolerance, 0))].From,
                         alike[std::size_t(alpha)][std::size_t(std::min(drawn + tolerance, alpha))].To};
        }
        if (channels == 4) choice[3] = {pixel[3], pixel[3]};
    }
}

/// A row of the file: its number for the way in which each byte is foretold, and how far each is from that.
struct Row {
    // Bytes are the values a reader will decode, Differences what the file stores for them.
    std::vector<Byte> Bytes, Differences;
    int Surprises = 0;
};

// PNG's own numbers for these filters, written before each row.
enum Filter : Byte { Up = 2, Paeth = 4 };

/// Takes the foretold byte wherever there is a choice.
template <Filter Way>
void Foretell(Row& row, const std::vector<Byte>& above, const std::vector<Choice>& choices, std::size_t channels) {
    Byte *bytes = row.Bytes.data(), *differences = row.Differences.data();
    const Byte* upper = above.data();
    const Choice* choice = choices.data();
    int surprises = 0;
    for (std::size_t i = 0; i < choices.size(); ++i) {
        int foretold = upper[i];
        if constexpr (Way == Paeth) {
            // The left byte is the one chosen just before, as a reader will have it, so the row
            // must be worked from left to right. Neighbours outside the picture count as 0.
            const int left = i < channels ? 0 : bytes[i - channels], corner = i < channels ? 0 : upper[i - channels], up = upper[i];
            const int toLeft = std::abs(up - corner), toUp = std::abs(left - corner), toCorner = std::abs(left + up - 2 * corner);
            // On a tie the order is left, up, corner, as PNG demands; a reader would otherwise
            // foretell something else. Left 100, up 120 and corner 110 give distances 10, 10 and
            // 0, so corner is taken.
            foretold = toLeft <= toUp && toLeft <= toCorner ? left : toUp <= toCorner ? up : corner;
        }
        const int byte = foretold < choice[i].From ? choice[i].From : foretold > choice[i].To ? choice[i].To : foretold;
        bytes[i] = Byte(byte);
        // Wraps around at 256: 202 where 210 was foretold is stored as 248, and a reader's sum
        // wraps back.
        differences[i] = Byte(byte - foretold);
        surprises += byte != foretold;
    }
    row.Surprises = surprises;
}

std::vector<Byte> Filtered(const std::vector<Byte>& pixels, int width, int height, std::size_t channels) {
    const std::size_t length = std::size_t(width) * channels;
    // 1920 by 1080 is 2 073 600 pixels and gets a tolerance of 1, while 1024 by 1024 stays exact.
    const int tolerance = width * height >= ScreenPixels ? 1 : 0;
    Row up{std::vector<Byte>(length), std::vector<Byte>(length)}, paeth = up;
    std::vector<Byte> above(length), rows;
    std::vector<Choice> choices(length);
    rows.reserve((length + 1) * std::size_t(height));
    for (int y = 0; y < height; ++y) {
        // The ranges come from the original pixels, so deviations don't add up from row to row.
        FindChoices(pixels.data() + std::size_t(y) * std::size_t(width) * 4, width, int(channels), tolerance, choices.data());
        Foretell<Up>(up, above, choices, channels);
        Foretell<Paeth>(paeth, above, choices, channels);
        Row& better = up.Surprises < paeth.Surprises ? up : paeth;
        rows.push_back(&better == &up ? Up : Paeth);
        rows.insert(rows.end(), better.Differences.begin(), better.Differences.end());
        above.swap(better.Bytes);
    }
    return rows;
}

std::string Compressed(const std::vector<Byte>& bytes) {
    const std::unique_ptr<libdeflate_compressor, void (*)(libdeflate_compressor*)> compressor(libdeflate_alloc_compressor(CompressionLevel),
                                                                                              libdeflate_free_compressor);
    std::string compressed(libdeflate_zlib_compress_bound(compressor.get(), bytes.size()), '\0');
    compressed.resize(libdeflate_zlib_compress(compressor.get(), bytes.data(), bytes.size(), compressed.data(), compressed.size()));
    return compressed;
}

std::string Number(std::size_t number) {
    return {char(number >> 24 & 0xFF), char(number >> 16 & 0xFF), char(number >> 8 & 0xFF), char(number & 0xFF)};
}

std::string Chunk(const std::string& name, const std::string& content) {
    // The checksum covers name and content, but the length counts the content alone.
    const std::string summed = name + content;
    return Number(content.size()) + summed + Number(libdeflate_crc32(0, summed.data(), summed.size()));
}

} // namespace

std::string MakeSmaller(const std::string& png) {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    png_image_begin_read_from_memory(&image, png.data(), png.size());
    // Reading the header sets the file's own format, so this comes after it, and before the size
    // is worked out from it.
    image.format = PNG_FORMAT_RGBA;
    std::vector<Byte> pixels(PNG_IMAGE_SIZE(image));
    if (!png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr))
        throw engine::ContentError("is no whole PNG: {}", image.message);

    bool isOpaque = true;
    for (std::size_t i = 3; i < pixels.size(); i += 4) isOpaque &= pixels[i] == 255;
    const char kind = isOpaque ? PNG_COLOR_TYPE_RGB : PNG_COLOR_TYPE_RGBA;
    std::string smaller = "\x89PNG\r\n\x1A\n" + Chunk("IHDR", Number(image.width) + Number(image.height) + std::string{8, kind, 0, 0, 0}) +
                          Chunk("IDAT", Compressed(Filtered(pixels, int(image.width), int(image.height), isOpaque ? 3 : 4))) +
                          Chunk("IEND", "");
    return smaller.size() < png.size() ? smaller : png; // icons are small already
}

#pragma clang attribute pop
