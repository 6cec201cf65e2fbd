/*
 * Lets story-board actions read and change live interface objects, and keeps track of those
 * objects by identifier. The element controllers hold hardly any state: most getters and setters
 * go straight to the rectangle, transform, graphic or label. The manager creates each element once
 * from a template, places it in the main layer and hands it out through Find. Layers are parent
 * objects, so moving an element to another layer is a change of parent. Clearing up takes two
 * parts: the layers destroy the objects, the manager forgets the identifiers.
 */
#include "chart/StoryBoardElements.h"

#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace QuorBrindlex {

COMPONENT(StoryBoardElementBaseController)
COMPONENT(StoryBoardGraphicElementController)
COMPONENT(StoryBoardImageController)
COMPONENT(StoryBoardTextController)
COMPONENT(StoryBoardElementsController)
COMPONENT(StoryBoardMainManager)

// --- One element ---------------------------------------------------------------------------------------------------------------------

using Base = StoryBoardElementBaseController;

// Works on a copy, so a setter can replace one axis and write the pair back whole: With({3, 4}, 1,
// 9) gives {3, 9}. The axis must be 0 or 1.
static glm::vec2 With(glm::vec2 value, int axis, float part) {
    value[axis] = part;
    return value;
}
// The object must have a rectangle, since the pointer is dereferenced unchecked.
static engine::Rect& RectOf(const Component& element) { return *element.Object().GetRect(); }

float Base::Pivot_X() const { return RectOf(*this).Pivot().x; }
void Base::SetPivot_X(float value) { RectOf(*this).SetPivot(With(RectOf(*this).Pivot(), 0, value)); }
float Base::Pivot_Y() const { return RectOf(*this).Pivot().y; }
void Base::SetPivot_Y(float value) { RectOf(*this).SetPivot(With(RectOf(*this).Pivot(), 1, value)); }
float Base::Pos_X() const { return RectOf(*this).AnchoredPosition().x; }
void Base::SetPos_X(float value) { RectOf(*this).SetAnchoredPosition(With(RectOf(*this).AnchoredPosition(), 0, value)); }
float Base::Pos_Y() const { return RectOf(*this).AnchoredPosition().y; }
void Base::SetPos_Y(float value) { RectOf(*this).SetAnchoredPosition(With(RectOf(*this).AnchoredPosition(), 1, value)); }
float Base::Height() const { return RectOf(*this).Size().y; }
void Base::SetHeight(float value) { RectOf(*this).SetHeight(value); }
float Base::Width() const { return RectOf(*this).Size().x; }
void Base::SetWidth(float value) { RectOf(*this).SetWidth(value); }
// The three angles are kept in Rot_ and always written together. Rot_ starts at zero, so the first
// SetRot_X(30) on a new element sets {30, 0, 0}, whatever angles the template had.
void Base::SetRot_X(float value) { Object().SetAngles(Rot_ = {value, Rot_.y, Rot_.z}); }
void Base::SetRot_Y(float value) { Object().SetAngles(Rot_ = {Rot_.x, value, Rot_.z}); }
void Base::SetRot_Z(float value) { Object().SetAngles(Rot_ = {Rot_.x, Rot_.y, value}); }
float Base::Scale_X() const { return Object().Scale().x; }
void Base::SetScale_X(float value) { Object().SetScale({value, Object().Scale().y, Object().Scale().z}); }
float Base::Scale_Y() const { return Object().Scale().y; }
void Base::SetScale_Y(float value) { Object().SetScale({Object().Scale().x, value, Object().Scale().z}); }
// The order is the index among the parent's children, so it has a meaning only within the present
// layer and shifts when siblings are added, moved or destroyed.
int Base::GetOrder() const { return Object().ChildIndex(); }
void Base::SetOrder(int value) { Object().SetChildIndex(value); }

Color StoryBoardGraphicElementController::GetColor() const { return Graphic_->Color; }
void StoryBoardGraphicElementController::SetColor(const Color& color) {
    Graphic_->Color = color;
    // From now on SetTexture leaves the colour alone, even if the colour set here is the one the
    // element already had.
    HasOwnColor_ = true;
}

void StoryBoardImageController::SetTexture(const std::shared_ptr<engine::Picture>& texture) {
    RawImage_->Picture = texture;
    // White as a tint leaves the picture's own colours unchanged. The flag is not set here, so a
    // later picture is shown in white again until SetColor is called.
    if (!HasOwnColor_) Graphic_->Color = {1, 1, 1, 1};
}

void StoryBoardTextController::SetText(const std::string& text) { TextLabel_->SetText(text); }
void StoryBoardTextController::SetFont(int font) { TextLabel_->SetFont(TextManager::GetFont(FontType(font))); }
float StoryBoardTextController::FontSize() const { return TextLabel_->FontSize(); }
void StoryBoardTextController::SetFontSize(float value) { TextLabel_->SetFontSize(value); }
float StoryBoardTextController::CharacterSpacing() const { return TextLabel_->CharacterSpacing(); }
void StoryBoardTextController::SetCharacterSpacing(float value) { TextLabel_->SetCharacterSpacing(value); }
float StoryBoardTextController::WordSpacing() const { return TextLabel_->WordSpacing(); }
void StoryBoardTextController::SetWordSpacing(float value) { TextLabel_->SetWordSpacing(value); }
float StoryBoardTextController::LineSpacing() const { return TextLabel_->LineSpacing(); }
void StoryBoardTextController::SetLineSpacing(float value) { TextLabel_->SetLineSpacing(value); }
float StoryBoardTextController::ParagraphSpacing() const { return TextLabel_->ParagraphSpacing(); }
void StoryBoardTextController::SetParagraphSpacing(float value) { TextLabel_->SetParagraphSpacing(value); }
void StoryBoardTextController::SetAlignment(int value) { TextLabel_->SetAlignment(engine::TextAlignment(value)); }
void StoryBoardTextController::SetWeight(int value) { TextLabel_->SetWeight(engine::FontWeight(value)); }
int StoryBoardTextController::Style() const { return int(TextLabel_->Style()); }
void StoryBoardTextController::SetStyle(int value) {
    const int now = Style();
    // While bold is on, the given bits are flipped: bold again removes bold, italic is added, and
    // italic once more goes away. Without bold they are only added, so a repeated italic stays and
    // nothing is removed.
    TextLabel_->SetStyle(engine::FontStyle(now & int(engine::FontStyle::Bold) ? now ^ value : now | value));
}

// --- Layers --------------------------------------------------------------------------------------------------------------------------

void StoryBoardElementsController::SetChild(StoryBoardElementBaseController& controller) { controller.Object().SetParent(&Object()); }

// Relies on Destroy taking the child out of Children at once; if removal were put off, the loop
// would never end. Going from the back spares the list any shifting.
void StoryBoardElementsController::Reset() {
    while (!Object().Children().empty()) engine::Destroy(Object().Children().back().get());
}

// Fills the names that ChangeElementLayer looks up, so no layer can be changed before this has
// run. The names must match exactly, in lower case.
void StoryBoardMainManager::Awake() {
    StoryBoardDic_ = {{"background", BackgroundController_}, {"main", MainController_}, {"ui", UIController_}};
}

void StoryBoardMainManager::Initialize(const std::string& elementID, const std::shared_ptr<engine::Template>& from) {
    // The check comes before Instantiate because emplace alone would refuse the duplicate entry
    // only after a second object had been made under the main layer.
    if (!HasElement(elementID))
        ElementDic_.emplace(elementID, from->Instantiate<StoryBoardElementBaseController>(&MainController_->Object()));
}
void StoryBoardMainManager::InitializeTextController(const std::string& elementID) { Initialize(elementID, TextControllerTemplate_); }
void StoryBoardMainManager::InitializeImageController(const std::string& elementID) { Initialize(elementID, ImageControllerTemplate_); }

Ref<StoryBoardElementBaseController> StoryBoardMainManager::Find(std::string_view elementID) const {
    const auto found = ElementDic_.find(elementID);
    // A missing identifier raises an error instead of giving an empty reference, so GetElement and
    // ChangeElementLayer can use the result without a check.
    if (found == ElementDic_.end()) throw engine::MissingKeyError("the story board has no element \"{}\"", elementID);
    return found->second;
}

void StoryBoardMainManager::RaiseWrongKind(std::string_view elementID) {
    throw engine::InvalidCastError("the story-board element \"{}\" is of the other kind", elementID);
}

void StoryBoardMainManager::ChangeElementLayer(std::string_view elementID, std::string_view newLayer) {
    const auto layer = StoryBoardDic_.find(newLayer);
    if (layer == StoryBoardDic_.end()) throw engine::MissingKeyError("the story board has no layer \"{}\"", newLayer);
    // The layer has been found by now and Find raises before SetChild is entered, so a wrong name
    // of either sort leaves the element where it was.
    layer->second->SetChild(*Find(elementID));
}

// Only forgets the identifiers; the objects go when their layers are reset. Both are needed: with
// the layers alone, HasElement would still report the old identifiers and Initialize would make no
// new elements for them.
void StoryBoardMainManager::Reset() { ElementDic_.clear(); }

} // namespace QuorBrindlex
