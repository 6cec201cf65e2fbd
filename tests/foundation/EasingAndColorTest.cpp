/*
 * Easing curves and the text forms of colours and vectors are compared with values worked out by
 * hand. Curves are fetched by name, then tested at both ends and at chosen points in between or
 * outside. Colours go to chart text and back, and bad strings are tried on both the parser and the
 * format check, which don't accept the same set.
 */
#include "engine/base/Error.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"
#include "foundation/Vector3Extension.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;

TEST(EasingAndColorTest, EasingsAreFoundByNameAndRunFromStartToEnd) {
    EXPECT_EQ(QuorEasing::GetFunc("EaseInOutSine"), &QuorEasing::EaseInOutSine);
    try {
        QuorEasing::GetFunc("EaseInBack");
        FAIL();
    } catch (const engine::ArgumentError& error) {
        // The name appears in lower case in the message, because the lookup lowers it before
        // comparing.
        EXPECT_STREQ(error.what(), "Not a valid Easing Type: easeinback");
    }
    // Going through the names of EasingType means that a new entry without a function makes this
    // test fail.
    for (const auto name : NamesOf(EasingType()).Names) {
        const EasingFunction easing = QuorEasing::GetFunc(name);
        EXPECT_NEAR(easing(2, 5, 0), 2, 2e-2) << name; // the expo curves begin a thousandth off
        EXPECT_NEAR(easing(2, 5, 1), 5, 2e-2) << name;
    }
    // Linear stops at the end for 1.5, while EaseInQuad runs on: 1 + 1.5 * 1.5 = 3.25. Clerp takes
    // the short way round the circle: from 350 to 10 is 20 degrees, so half way is 360, which is
    // not turned into 0. EaseOutBack passes its end on the way, hence 1.0877.
    const struct {
        EasingFunction Easing;
        float Start, End, Value, Expected;
    } cases[] = {{QuorEasing::Linear, 1, 2, 1.5f, 2},
                 {QuorEasing::EaseInQuad, 1, 2, 1.5f, 3.25f},
                 {QuorEasing::Spring, 1, 2, -1, 1},
                 {QuorEasing::Clerp, 350, 10, 0.5f, 360},
                 {QuorEasing::Clerp, 10, 350, 0.5f, 0},
                 {QuorEasing::EaseOutBack, 0, 1, 0.5f, 1.0877f},
                 {QuorEasing::EaseInOutQuad, 0, 1, 0.75f, 0.875f},
                 {QuorEasing::EaseInOutCubic, 0, 1, 0.25f, 0.0625f},
                 {QuorEasing::EaseOutBounce, 0, 1, 0.5f, 0.765625f},
                 {QuorEasing::EaseInOutElastic, 0, 1, 0.5f, 0.5f}};
    for (const auto& [easing, start, end, value, expected] : cases)
        EXPECT_NEAR(easing(start, end, value), expected, 1e-4) << start << " " << end << " " << value;
}

TEST(EasingAndColorTest, ColoursAndVectorsAsChartsWriteThem) {
    // Channels are cut, not rounded: 0.5 * 255 = 127.5 becomes 127. Reading it back gives 127 /
    // 255, so the round trip isn't exact.
    EXPECT_EQ(ColorExtensions::ToChartFormatString({1, 0.5f, 0, 1}), "255_127_0_255");
    EXPECT_EQ(ColorExtensions::ParseChartFormatColor("255_127_0_255"), (Color{1, 127 / 255.f, 0, 1}));
    for (const char* bad : {"255_0_0", "255.0_0_0_255", "a_0_0_0", ""})
        EXPECT_THROW(ColorExtensions::ParseChartFormatColor(bad), engine::ArgumentError) << bad;
    // The check is looser than the parser above: it takes fractions, which the parser refuses, and
    // a channel of 256, though not 257.
    EXPECT_TRUE(ColorExtensions::StringIsInChartColorFormat("256_0_12.5_0"));
    for (const char* bad : {"1_2_3", "0_0_0_257", "0_0_0_-1", "a_b_c_d"})
        EXPECT_FALSE(ColorExtensions::StringIsInChartColorFormat(bad)) << bad;
    EXPECT_EQ(Vector3Extension::ToChartFormatString({1.5f, -2, 0}), "1.5 -2 0");
    // Red alone weighs 0.299, and the alpha of 0.2 plays no part.
    EXPECT_NEAR(ColorExtensions::GetColorBrightness({1, 0, 0, 0.2f}, ColorExtensions::BrightnessAlgorithm::Luma), 0.299, 1e-6);
    EXPECT_NEAR(ColorExtensions::GetColorBrightness({1, 1, 1, 1}, ColorExtensions::BrightnessAlgorithm::RGB2Greyscale), 1, 1e-6);
    // Alpha comes last in the hex form: 33 is 51, and 51 / 255 = 0.2.
    EXPECT_EQ(ColorExtensions::ParseColorFromHexString("#FF000033"), (Color{1, 0, 0, 0.2f}));
}
