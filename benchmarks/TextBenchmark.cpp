/*
 * Measures what text costs: shaping and laying out many short labels, breaking one long text into
 * lines, and drawing single glyphs as distance fields. The labels are cut from one shared string
 * of letters, once for bare HarfBuzz and once for TextLayout, so the difference between the two is
 * what the layout adds.
 */
#include "engine/text/DistanceField.h"
#include "engine/text/FontFace.h"
#include "engine/text/TextLayout.h"

#include <benchmark/benchmark.h>
#include <hb.h>
#include <random>

using namespace engine;

namespace {
constexpr int Labels = 200, Letters = 20;

// Each label begins one letter further than the one before, so that no text comes twice.
std::string ManyLetters(std::size_t count) {
    std::string letters;
    // The generator has its default seed, so every run gets the same letters and results can be
    // compared.
    std::minstd_rand0 random;
    while (letters.size() < count) letters += char('a' + random() % 26);
    return letters;
}

const std::string& Text() {
    static const std::string text = ManyLetters(1 << 16);
    return text;
}

std::string_view NextLabel(std::size_t& at) {
    // There are 65536 - 20 = 65516 places to begin, so a label never runs past the end. At 200
    // labels an iteration they come round again after about 327 iterations.
    at = (at + 1) % (Text().size() - Letters);
    return std::string_view(Text()).substr(at, Letters);
}

struct PlainFont {
    explicit PlainFont(const FontFile& file) {
        // HarfBuzz counts references: the face keeps the blob and the font keeps the face, so both
        // can be let go here. Destroying the font later frees all three.
        hb_blob_t* blob = hb_blob_create_from_file(file.Installed().c_str());
        hb_face_t* face = hb_face_create(blob, file.Face);
        Font = hb_font_create(face);
        hb_blob_destroy(blob);
        hb_face_destroy(face);
    }
    ~PlainFont() { hb_font_destroy(Font); }
    hb_font_t* Font;
};

// The floor of the next one.
void TwoHundredLabelsShapedByHarfBuzz(benchmark::State& state) {
    const PlainFont font(FindFontFile("Jura", 400));
    hb_buffer_t* buffer = hb_buffer_create();
    std::size_t at = 0;
    for (auto _ : state) {
        for (int label = 0; label < Labels; ++label) {
            const std::string_view text = NextLabel(at);
            // The one buffer is used again for each label. Clearing also forgets direction and
            // script, so they are guessed anew before shaping.
            hb_buffer_clear_contents(buffer);
            hb_buffer_add_utf8(buffer, text.data(), int(text.size()), 0, -1);
            hb_buffer_guess_segment_properties(buffer);
            hb_shape(font.Font, buffer, nullptr, 0);
            benchmark::DoNotOptimize(hb_buffer_get_glyph_positions(buffer, nullptr));
        }
    }
    hb_buffer_destroy(buffer);
}
BENCHMARK(TwoHundredLabelsShapedByHarfBuzz)->Unit(benchmark::kMicrosecond);

void TwoHundredLabelsLaidOut(benchmark::State& state) {
    std::vector<TextLayout> layouts(Labels);
    const TextSettings settings{.FontSize = {}, .Alignment = TextAlignment::Center};
    std::size_t at = 0;
    for (auto _ : state) {
        for (TextLayout& layout : layouts) {
            // The place moves on between iterations too, so a layout is never given the text it
            // already holds.
            layout.Arrange(NextLabel(at), settings, 600);
            benchmark::DoNotOptimize(layout.Quads().data());
        }
    }
}
BENCHMARK(TwoHundredLabelsLaidOut)->Unit(benchmark::kMicrosecond);

void ALongChineseTextBrokenIntoLines(benchmark::State& state) {
    std::string text;
    while (text.size() < 60000) text += "本协议适用于你使用本游戏的全部行为，请在开始之前仔细阅读；「继续」表示你同意以下各条。\n";
    TextLayout layout;
    for (auto _ : state) layout.Arrange(text, {.FontSize = 28}, 1100);
    state.counters["characters"] = double(layout.Characters().size());
}
BENCHMARK(ALongChineseTextBrokenIntoLines)->Unit(benchmark::kMicrosecond);

void AChineseGlyphDrawn(benchmark::State& state) {
    const PlainFont font(FindFontFile("Noto Sans CJK SC", 400));
    hb_codepoint_t glyph = 0;
    char32_t character = U'一';
    for (auto _ : state) {
        hb_font_get_nominal_glyph(font.Font, character, &glyph);
        benchmark::DoNotOptimize(DrawDistanceField(font.Font, glyph, 0.056f).Pixels.data());
        // Steps of 37 from U+4E00 pass 0x9000 after 457 steps, so 458 different characters are
        // drawn before the first comes again.
        character = character < 0x9000 ? character + 37 : U'一';
    }
}
BENCHMARK(AChineseGlyphDrawn)->Unit(benchmark::kMicrosecond);
} // namespace
