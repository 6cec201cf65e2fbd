#pragma once

#include "core/localization/TextManager.h"
#include "engine/task/Event.h"
#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

#include <string>
#include <vector>

namespace QuorBrindlex {

/// Gives the label on its object, or the first one below, a text of the global table, and writes it anew when a value in it changes.
class TextTag : public Component {
private:
    void Created() override;
    void Enabled() override;
    void UpdateText();

    engine::OptionalRef<engine::Label> Text_;
    QuorBrindlex::FontType FontType = QuorBrindlex::FontType::TextFont1;
    std::string Key;
    std::vector<engine::Subscription> ObserveStreams_;
    DATA(TextTag, FontType, Key)
};

} // namespace QuorBrindlex
