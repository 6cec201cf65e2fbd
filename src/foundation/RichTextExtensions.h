#pragma once

#include "engine/ui/Label.h"

#include <stop_token>

namespace QuorBrindlex {

class RichTextExtensions {
public:
    /// Lets one character after the other appear; English ones, which are many, faster. Stopped, the text stays as it is then.
    static engine::Task<> FadeInTextIEnumerator(engine::Label& mainText, std::stop_token stop = {});
};

} // namespace QuorBrindlex
