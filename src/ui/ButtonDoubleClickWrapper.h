#pragma once

#include "engine/graphics/Picture.h"
#include "engine/ui/Button.h"

#include <functional>
#include <memory>

namespace QuorBrindlex {

/// Lets a button act on a second click alone; after the first one it looks different for as long as the second counts.
class ButtonDoubleClickWrapper {
public:
    static void AssignOnDoubleClick(const engine::Ref<engine::Button>& button, std::function<void()> action,
                                    std::shared_ptr<engine::Picture> unclicked, std::shared_ptr<engine::Picture> clicked,
                                    float clickIntervalInSecond);
};

} // namespace QuorBrindlex
