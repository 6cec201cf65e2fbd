/*
 * Reads a rectangle's place from JSON into a Rect and raises a ContentError that begins with
 * `where` when a member is unknown or malformed. ReadRect sets anchors, pivot, size and position
 * in turn, each with a default, and the margins last, since they replace part of what the others
 * have set.
 */
#include "engine/scene/RectText.h"

#include "engine/base/Error.h"

#include <glm/glm.hpp>

namespace engine {

namespace {

struct Anchor {
    glm::vec2 Min, Max, Pivot;
};

/// "top left", "stretch top", "center": words in any order; an axis without a word is in the middle, "stretch" alone is both.
Anchor ReadAnchor(const Json& value, const std::string& where) {
    // Four numbers are the lower left and the upper right anchor; the pivot is then the middle.
    if (value.is_array() && value.size() == 4) {
        const glm::vec2 min(value[0].get<float>(), value[1].get<float>()), max(value[2].get<float>(), value[3].get<float>());
        return {min, max, glm::vec2(0.5f)};
    }
    // Anything but a string becomes an empty text, which the loop refuses.
    const std::string text = value.is_string() ? value.get<std::string>() : "";
    float x = 0.5f, y = 0.5f;
    bool hasX = false, hasY = false, stretches = false;
    // With <= an empty text still passes through once, and its empty word is refused; so is the
    // one after a blank at the end or between two blanks.
    for (std::size_t at = 0; at <= text.size();) {
        const std::size_t end = std::min(text.find(' ', at), text.size());
        const std::string word = text.substr(at, end - at);
        at = end + 1;
        if (word == "left" || word == "right") x = word == "right", hasX = true;
        else if (word == "bottom" || word == "top") y = word == "top", hasY = true;
        else if (word == "stretch") stretches = true;
        else if (word != "center")
            throw ContentError("{}: \"{}\" is no anchor; expected words of left, right, top, bottom, center, stretch, or four numbers",
                               where, value.dump());
    }
    // "top left" gives (0, 1) for both anchors and the pivot.
    if (!stretches) return {{x, y}, {x, y}, {x, y}};
    // A stretched axis runs from 0 to 1 unless a word fixes it: "stretch top" gives (0, 1) to (1,
    // 1) with the pivot at (0.5, 1).
    return {{hasX ? x : 0, hasY ? y : 0}, {hasX ? x : 1, hasY ? y : 1}, {x, y}};
}

glm::vec2 Pair(const Json& value, const std::string& where) {
    if (!value.is_array() || value.size() != 2) throw ContentError("{}: expected two numbers, found {}", where, value.dump());
    return {value[0].get<float>(), value[1].get<float>()};
}

} // namespace

void ReadRect(const Json& text, Rect& rect, const std::string& where) {
    const auto member = [&](const char* name) {
        const auto found = text.find(name);
        return found == text.end() ? nullptr : &*found;
    };
    // Unknown names are refused before the rectangle is touched, so a misspelt one can't pass
    // unnoticed.
    for (const auto& [key, value] : text.items())
        if (key != "anchor" && key != "pivot" && key != "position" && key != "size" && key != "margins")
            throw ContentError("{}: a rectangle has no \"{}\"; expected anchor, pivot, position, size or margins", where, key);

    const Anchor anchor = ReadAnchor(member("anchor") ? *member("anchor") : Json("center"), where);
    rect.SetAnchors(anchor.Min, anchor.Max);
    rect.SetPivot(member("pivot") ? Pair(*member("pivot"), where) : anchor.Pivot);
    // An axis stretches when its two anchors differ. Its size is then added to the distance
    // between them, hence the default of 0 instead of 100.
    const bool wide = anchor.Min.x != anchor.Max.x, high = anchor.Min.y != anchor.Max.y;
    rect.SetSizeDelta(member("size") ? Pair(*member("size"), where) : glm::vec2(wide ? 0 : 100, high ? 0 : 100));
    rect.SetAnchoredPosition(member("position") ? Pair(*member("position"), where) : glm::vec2(0));
    if (const Json* margins = member("margins")) {
        if (!margins->is_array() || margins->size() != 4)
            throw ContentError("{}: margins are left, top, right and bottom, found {}", where, margins->dump());
        // Read back from what was set above, so an axis that doesn't stretch keeps its offsets and
        // ignores its margins.
        glm::vec2 low = rect.OffsetMin(), top = rect.OffsetMax();
        // Offsets count from the anchors to the right and up, so right and top margins turn
        // negative: [10, 20, 30, 40] on both axes gives (10, 40) and (-30, -20).
        if (wide) low.x = (*margins)[0].get<float>(), top.x = -(*margins)[2].get<float>();
        if (high) low.y = (*margins)[3].get<float>(), top.y = -(*margins)[1].get<float>();
        rect.SetOffsetMin(low);
        rect.SetOffsetMax(top);
    }
}

} // namespace engine
