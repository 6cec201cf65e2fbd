/*
 * Shows a text by its key and watches the variables in it; each change stops the old watches,
 * writes the text and starts new ones.
 */
#include "core/localization/TextTag.h"

#include "engine/base/Log.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"

namespace QuorBrindlex {

COMPONENT(TextTag)

void TextTag::Created() { static_cast<Ref<engine::Label>&>(Text_) = Object().Find<engine::Label>(engine::Search::InactiveToo); }

// Runs at each enabling, so a value that changed meanwhile is shown.
void TextTag::Enabled() {
    Text_->SetFont(TextManager::GetFont(FontType));
    UpdateText();
}

void TextTag::UpdateText() {
    // Without this, each update would add another set of watches to the old ones.
    for (engine::Subscription& stream : ObserveStreams_) stream.Stop();
    ObserveStreams_.clear();
    const auto [text, values] = LocalizationLookupTable::ParseRawTextToParsedTextAndGameVariableFuncs(TextManager::GetRawTextByKey(Key));
    if (text.empty() && !Key.empty()) engine::Log::Error("there is no text \"{}\"", Key);
    Text_->SetText(text);
    // Variables without a value are watched too, so their placeholders give way once they have
    // one.
    for (const auto& [name, value] : values)
        ObserveStreams_.push_back(engine::WatchChanges(this, value, [this](const std::string&) { UpdateText(); }));
}

} // namespace QuorBrindlex
