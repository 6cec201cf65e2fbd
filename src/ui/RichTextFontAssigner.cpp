#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Label.h"

namespace QuorBrindlex {

/// Gives the label on its object a font that is the same in every language.
class RichTextFontAssigner : public Component {
    void Started() override { Object().Get<engine::Label>()->SetFont(TextManager::GetGeneralFont(AssingedFontType_)); }

    FontType AssingedFontType_ = FontType::TextFont1;
    DATA(RichTextFontAssigner, AssingedFontType_)
};
COMPONENT(RichTextFontAssigner)

} // namespace QuorBrindlex
