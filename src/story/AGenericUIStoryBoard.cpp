/*
 * Turns the text asset of a story into the lookup table for its words, and throws a ContentError
 * when none is set.
 */
#include "story/AGenericUIStoryBoard.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

DATA_READER(AGenericUIStoryBoard)

Task<> AGenericUIStoryBoard::LoadTableAsync() {
    if (!LocalizationTableTextAsset_) throw engine::ContentError("the story {} has no table of texts", Object().Name);
    Table_ = co_await LocalizationLookupTable::LoadLookupTableAsync(LocalizationTableTextAsset_->Text());
}

} // namespace QuorBrindlex
