/*
 * Asks the author what to create or change and returns the answer as a new object, leaving the
 * given one as it was. Each request opens a Question, shows one of the menus on the shared ground
 * and waits for its buttons; cancelling yields an empty or cancelled result. The editing menus
 * follow one pattern: fill the selectors from the given element, wait for a click, then read them
 * back. Several elements at once are not edited one by one but shifted together by common amounts.
 */
#include "editor/menus/ChartEditorComponentEditorMenu.h"

#include "chart/EditorModeNotes.h"
#include "chart/NoteParser.h"
#include "chart/StageDefinitions.h"
#include "core/localization/TextManager.h"
#include "editor/core/StageCharterMenu.h"
#include "engine/base/Text.h"
#include "engine/input/Input.h"
#include "engine/platform/Clipboard.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(AChartEditorBaseMenu)
COMPONENT(ChartComponentTypeSelector)
COMPONENT(NoteEditMenu)
COMPONENT(StageActionEditMenu)
COMPONENT(MultiSelectionValueSelector)
COMPONENT(StagePositionDefintionEditor)
COMPONENT(ChartEditorComponentEditorMenu)

// --- One question at a time -------------------------------------------------------------------------------------------------------------

class ChartEditorComponentEditorMenu::Question {
public:
    // Questions may overlap: the ground appears with the first and goes with the last, which the
    // count tells.
    explicit Question(ChartEditorComponentEditorMenu& menu) : Menu_(&menu) {
        if (menu.Questions_++ == 0) menu.Ground_->SetActive(true);
    }
    // A copy would be counted off without ever having been counted on.
    Question(const Question&) = delete;
    ~Question() {
        // The reference is tested because the menu may be gone before a waiting coroutine is
        // destroyed.
        if (Menu_ && --Menu_->Questions_ == 0) Menu_->Ground_->SetActive(false);
    }

private:
    Ref<ChartEditorComponentEditorMenu> Menu_;
};

Task<ChartComponentTypeSelector::Choice> ChartEditorComponentEditorMenu::SelectChartComponentTypeAsync() {
    // It lives in the coroutine, so the ground stays up over the whole wait and goes with any way
    // out.
    const Question question(*this);
    co_return co_await TypeSelector_->SelectTypeAsync();
}

Task<ChartEditorComponentEditorMenu::Note> ChartEditorComponentEditorMenu::CreateNoteAsync(Note noteTemplate) {
    const Question question(*this);
    co_return co_await NoteEditor_->EditAsync(noteTemplate);
}

Task<IntermediateStageAction> ChartEditorComponentEditorMenu::CreateStageActionFromTemplateAsync(IntermediateStageAction actionTemplate) {
    const Question question(*this);
    co_return co_await StageActionEditor_->EditAsync(actionTemplate);
}

Task<std::shared_ptr<StagePositionDefinition>>
ChartEditorComponentEditorMenu::EditDefinitionAsync(std::shared_ptr<StagePositionDefinition> definition,
                                                    StagePositionDefintionEditor::NameIsTaken isTaken) {
    const Question question(*this);
    co_return co_await StagePositionEditor_->EditAsync(definition, isTaken);
}

void ChartEditorComponentEditorMenu::Update() {
    // Escape is asked for last, so that it is left alone when no question is open or the keys
    // belong elsewhere.
    if (!MenuIsShowing() || !SelfCanvas_->IsOn() || !StageCharterMenu::HearsKeys() || !engine::Input::Take(engine::Key::Escape)) return;
    // A click on the cancel button ends the menu's own wait in the ordinary way. Each active child
    // of the ground therefore needs a button of that name.
    for (const auto& menu : Ground_->Children())
        if (menu->IsActiveSelf()) menu->FindByPath("CancelButton")->Get<engine::Button>()->Click();
}

NotePosition ChartEditorComponentEditorMenu::RotateNotePosition(NotePosition position, int rotate) {
    // The remainder of a negative number is negative in C++, so TrailCount is added before the
    // last division. Position 0 turned by -1 becomes TrailCount - 1, and a full turn leads back to
    // the start.
    return NotePosition((int(position) + rotate % TrailCount + TrailCount) % TrailCount);
}

Task<std::optional<ChartEditorComponentsContainer>>
ChartEditorComponentEditorMenu::CopyAndEditAsync(ChartEditorComponentsContainer container) {
    const Question question(*this);
    // Only the copies are changed; the container handed in keeps its elements, so a cancelled edit
    // has nothing to undo.
    ChartEditorComponentsContainer copies{container.SegmentOffset, {}, {}};
    auto& [offset, notes, actions] = container;
    // A single element gets its own menu with all its values, whose null answer means cancelled.
    if (notes.size() + actions.size() == 1) {
        if (notes.empty()) copies.StageActions.push_back(co_await StageActionEditor_->EditAsync(actions[0]));
        else copies.Notes.push_back(co_await NoteEditor_->EditAsync(notes[0]));
        const bool isCanceled = notes.empty() ? !copies.StageActions[0] : !copies.Notes[0];
        co_return isCanceled ? std::nullopt : std::optional(copies);
    }
    // For an empty list all_of is true, so a selection of actions alone counts as held too and is
    // asked for a duration. Notes alone are asked if every one of them is held; a mixture never
    // is.
    const bool areHeld =
        std::ranges::all_of(notes, [](const Note& note) { return dynamic_cast<AEditorModeLongNoteBaseInfo*>(note.get()); });
    const auto change = co_await MultiSelectionEditor_->SelectValueAsync(
        {.Duration = (notes.empty() || actions.empty()) && areHeld, .Rotation = actions.empty()});
    if (!change) co_return std::nullopt;
    // The answers are differences: a note at beat 4 with a change of 0.5 goes to 4.5. The
    // duration's change reaches held notes and actions, and is 0 where it wasn't asked.
    for (const Note& note : notes) {
        const Note& copy = copies.Notes.emplace_back(note->DeepCopy());
        copy->SetNotePosition(RotateNotePosition(copy->PositionType, change->NoteRotation));
        copy->SetHitBeat(copy->HitBeat() + change->StartBeat);
        if (auto* held = dynamic_cast<AEditorModeLongNoteBaseInfo*>(copy.get()))
            held->SetDurationInBeat(held->DurationInBeat() + change->DurationBeat);
    }
    for (const auto& action : actions) {
        const auto& copy = copies.StageActions.emplace_back(action->DeepCopy());
        copy->SetStartBeat(copy->StartBeat + change->StartBeat);
        copy->SetDurationBeat(copy->DurationInBeat + change->DurationBeat);
    }
    co_return copies;
}

Task<bool> AChartEditorBaseMenu::WaitForSelectionAsync() {
    Object().SetActive(true);
    // The number tells which argument was clicked, so the enter button must stay first.
    const int chosen = co_await engine::Clicked(EnterButton_, CancelButton_);
    // The menu is hidden, not emptied: callers read the selectors afterwards.
    Object().SetActive(false);
    co_return chosen == 0;
}

// --- What to add ------------------------------------------------------------------------------------------------------------------------

void ChartComponentTypeSelector::Created() {
    Add("ChartEditor_Type_Note", NoteChosen{});
    for (const StageActionKind& kind : StageActionKind::OnTimeline())
        Add("ChartEditor_Family_" + std::string(engine::NameOf(kind.Type)), kind.Type);
    // Cancelling is a choice like the others, so one wait covers them all.
    CancelButton_->OnClick(this, [this] { Choice_ = Canceled{}; });
    Object().SetActive(false);
}

void ChartComponentTypeSelector::Add(const std::string& textKey, Choice choice) {
    const auto button = TypeButton_->Instantiate<engine::Button>(Types_.Get());
    button->Object().Name = textKey;
    button->Object().Find<engine::Label>(engine::Search::InactiveToo)->SetText(TextManager::GetParsedTextByKey(textKey));
    // Captured by value, as the parameter is gone long before a click.
    button->OnClick(this, [this, choice] { Choice_ = choice; });
}

Task<ChartComponentTypeSelector::Choice> ChartComponentTypeSelector::SelectTypeAsync() {
    // An answer left from last time would end the wait at once.
    Choice_.reset();
    Object().SetActive(true);
    co_await engine::Until([this] { return Choice_.has_value(); });
    Object().SetActive(false);
    co_return *Choice_;
}

// --- A note -----------------------------------------------------------------------------------------------------------------------------

template <class T>
static std::vector<std::string> TextsOf(std::initializer_list<T> values) {
    std::vector<std::string> names;
    for (const T value : values) names.emplace_back(engine::NameOf(value));
    return names;
}
template <class T>
static T Named(const Ref<StringDropDownSelector>& selector) {
    return engine::ValueOf<T>(selector->Value());
}
static std::vector<std::string> TrailNames() {
    std::vector<std::string> names;
    for (int trail = 0; trail < TrailCount; ++trail) names.push_back(NoteParser::ParseNotePositionToChartFormat(NotePosition(trail)));
    return names;
}

void NoteEditMenu::Created() {
    NoteTypeSelector_->SetUpChoices(
        TextsOf({NoteType::Short, NoteType::Catch, NoteType::Swipe, NoteType::Long, NoteType::Clong, NoteType::Compound}));
    DirectionSelector_->SetUpChoices(TextsOf({SwipeDirection::Out, SwipeDirection::In}));
    NotePositionSelector_->SetUpChoices(TrailNames());
    // Starting values for notes that bring none of their own. EditAsync leaves these selectors
    // alone for a short note, so turning it into a long one begins at 1 beat, or at whatever was
    // there last.
    DurationBeatSelector_->SetValue(1);
    CompoundHitTimeSelector_->SetValue(2);
    AChartEditorBaseMenu::Created();
}

void NoteEditMenu::Update() {
    // Looked at each frame, so the fields follow the chosen type while the menu is open. A hidden
    // one keeps its value, and MakeNote doesn't use it for that type.
    const auto type = Named<NoteType>(NoteTypeSelector_);
    DirectionSelector_->Object().SetActive(type == NoteType::Swipe);
    DurationBeatSelector_->Object().SetActive(type == NoteType::Long || type == NoteType::Clong || type == NoteType::Compound);
    CompoundHitTimeSelector_->Object().SetActive(type == NoteType::Compound);
}

Task<std::shared_ptr<AEditorModeNoteBaseInfo>> NoteEditMenu::EditAsync(std::shared_ptr<AEditorModeNoteBaseInfo> basedComponent) {
    NoteTypeSelector_->SetValue(std::string(engine::NameOf(basedComponent->GetNoteType())));
    NotePositionSelector_->SetValue(basedComponent->PositionTypeChartFormatString());
    StartBeatSelector_->SetValue(double(basedComponent->HitBeat()));
    // Separate tests instead of a chain, so that one note can fill more than one selector.
    if (const auto* swipe = dynamic_cast<EditorModeSwipeNoteInfo*>(basedComponent.get()))
        DirectionSelector_->SetValue(std::string(engine::NameOf(swipe->Direction)));
    if (const auto* held = dynamic_cast<AEditorModeLongNoteBaseInfo*>(basedComponent.get()))
        DurationBeatSelector_->SetValue(double(held->DurationInBeat()));
    if (const auto* compound = dynamic_cast<EditorModeCompoundNoteInfo*>(basedComponent.get()))
        CompoundHitTimeSelector_->SetValue(compound->MaxHitTime);
    // The new note carries on the key of the one it is based on, even when its type is another.
    co_return co_await WaitForSelectionAsync() ? MakeNote(basedComponent->KeyIndex) : nullptr;
}

std::shared_ptr<AEditorModeNoteBaseInfo> NoteEditMenu::MakeNote(const std::string& key) const {
    const auto trail = NoteParser::ParseChartFormatToNotePosition(NotePositionSelector_->Value());
    const EditorModeTimeData hit(float(StartBeatSelector_->Value())), duration(float(DurationBeatSelector_ -> Value()));
    switch (Named<NoteType>(NoteTypeSelector_)) {
    case NoteType::Swipe:
        return std::make_shared<EditorModeSwipeNoteInfo>(trail, Named<SwipeDirection>(DirectionSelector_), hit, key);
    case NoteType::Long:
        return std::make_shared<EditorModeLongNoteInfo>(trail, hit, duration, key);
    case NoteType::Compound:
        return std::make_shared<EditorModeCompoundNoteInfo>(trail, int(CompoundHitTimeSelector_->Value()), hit, duration, key);
    case NoteType::Catch:
        return std::make_shared<EditorModeCatchNoteInfo>(trail, hit, key);
    case NoteType::Clong:
        return std::make_shared<EditorModeCatchLongNoteInfo>(trail, hit, duration, key);
    // Of the offered types only Short is left for this.
    default:
        return std::make_shared<EditorModeShortNoteInfo>(trail, hit, key);
    }
}

// --- A stage action ---------------------------------------------------------------------------------------------------------------------

using Kinds = PositionAngleStrings;
// Both the choices and the way back from a chosen text use this table, so the texts can't drift
// apart.
static constexpr MoveKind OfferedKinds[] = {MoveKind::AbsAngle, MoveKind::Angle, MoveKind::AbsPosition, MoveKind::Position};

void StageActionEditMenu::Created() {
    std::vector<std::string> kinds, easings;
    for (const MoveKind kind : OfferedKinds) kinds.emplace_back(Kinds::EnumToString(kind));
    // Lower case, as SetUp lowers the action's easing before it selects it among these.
    for (const auto easing : NamesOf(EasingType()).Names) easings.push_back(engine::ToLower(easing));
    PositionAngleSelector_->SetUpChoices(kinds);
    EasingSelector_->SetUpChoices(easings);
    XYZSelector_->SetUpChoices({"x", "y", "z"});
    NotePositionSelector_->SetUpChoices(TrailNames());
    AChartEditorBaseMenu::Created();
}

void StageActionEditMenu::SetUp(const IntermediateStageActionModel& action) {
    Title_->SetText(TextManager::GetParsedTextByKey("ChartEditor_Family_" + std::string(engine::NameOf(action.ActionType()))));
    // The value is set even where the selector is hidden. EditAsync reads all of them back, so a
    // field that the kind lacks returns what the action had rather than what an earlier one left.
    const auto show = [](const auto& selector, bool isShown, const auto& value) {
        selector->Object().SetActive(isShown);
        selector->SetValue(value);
    };
    using Field = StageActionKind::Field;
    const StageActionKind& kind = *action.Of;
    std::vector<std::string> layouts;
    // Gathered at each opening, so that the list has the layouts the library holds by then. The
    // choices must stand before a value is picked from them.
    for (const auto& [name, layout] : StagePositionLibrary::GetAllTrailPositions()) layouts.push_back(name);
    StageNameSelector_->SetUpChoices(layouts);
    // Before the value: otherwise it would meet the bounds of the kind edited last.
    NewValueSelector_->SetBounds(double(kind.LowestValue), double(kind.HighestValue));
    show(StageNameSelector_, kind.Has(Field::Layout), action.NewStageName);
    show(PositionAngleSelector_, kind.Has(Field::Kind), std::string(Kinds::EnumToString(action.Kind)));
    show(XYZSelector_, kind.Has(Field::Component), action.ComponentType);
    show(NotePositionSelector_, kind.Has(Field::Trail), action.TrailString);
    show(NewValueSelector_, kind.Has(Field::Value), double(action.InputValue));
    show(XValueSelector_, kind.Has(Field::Vector), double(action.InputVector.x));
    show(YValueSelector_, kind.Has(Field::Vector), double(action.InputVector.y));
    show(ZValueSelector_, kind.Has(Field::Vector), double(action.InputVector.z));
    StartBeatSelector_->SetValue(double(action.StartBeat));
    DurationSelector_->SetValue(double(action.DurationInBeat));
    show(EasingSelector_, kind.Has(Field::Easing), engine::ToLower(action.EasingMode));
}

Task<IntermediateStageAction> StageActionEditMenu::EditAsync(IntermediateStageAction basedComponent) {
    // A copy is edited, so cancelling leaves the given action alone. Any other class of action
    // ends in a bad_cast.
    const auto action = std::make_shared<IntermediateStageActionModel>(dynamic_cast<const IntermediateStageActionModel&>(*basedComponent));
    SetUp(*action);
    if (!co_await WaitForSelectionAsync()) co_return nullptr;
    action->StartBeat = float(StartBeatSelector_->Value());
    action->DurationInBeat = float(DurationSelector_->Value());
    action->EasingMode = EasingSelector_->Value();
    // The search relies on the selector offering nothing but the texts of this table.
    action->Kind = *std::ranges::find(OfferedKinds, PositionAngleSelector_->Value(), Kinds::EnumToString);
    action->ComponentType = XYZSelector_->Value();
    action->TrailString = NotePositionSelector_->Value();
    action->InputVector = {XValueSelector_->Value(), YValueSelector_->Value(), ZValueSelector_->Value()};
    action->InputValue = float(NewValueSelector_->Value());
    action->NewStageName = StageNameSelector_->Value();
    co_return action;
}

// --- Several elements -------------------------------------------------------------------------------------------------------------------

Task<std::optional<MultiSelectionValueSelector::Values>> MultiSelectionValueSelector::SelectValueAsync(Asked asked) {
    // Zero is no change. A question that isn't asked stays hidden at 0, and the caller can add the
    // amounts without looking which were shown.
    StartBeatSelector_->SetValue(0);
    DurationSelector_->SetValue(0);
    NoteRotationSelector_->SetValue(0);
    DurationSelector_->Object().SetActive(asked.Duration);
    NoteRotationSelector_->Object().SetActive(asked.Rotation);
    if (!co_await WaitForSelectionAsync()) co_return std::nullopt;
    co_return Values{float(StartBeatSelector_->Value()), float(DurationSelector_->Value()), int(NoteRotationSelector_->Value())};
}

// --- A layout of the trails -------------------------------------------------------------------------------------------------------------

void StagePositionDefintionEditor::Created() {
    // Written silently, or the change would call this handler again.
    StagePositionNameInputField_->OnChange(
        this, [this](const std::string& text) { StagePositionNameInputField_->SetTextSilently(engine::ToLower(text)); });
    StagePositionInputField_->OnChange(this, &StagePositionDefintionEditor::ShowStats);
    // The layout as it was when the menu opened, whatever has been typed since.
    CopyButton_->OnClick(this, [this] { engine::Clipboard::SetText(OpenedLayout_); });
    AChartEditorBaseMenu::Created();
}

Task<std::shared_ptr<StagePositionDefinition>> StagePositionDefintionEditor::EditAsync(std::shared_ptr<StagePositionDefinition> definition,
                                                                                       NameIsTaken isTaken) {
    StagePositionNameInputField_->SetTextSilently(definition->NewStagePositionName);
    OpenedLayout_ = definition->NewTrailPosition.ToChartFormat();
    StagePositionInputField_->SetTextSilently(OpenedLayout_);
    // The silent write doesn't reach the change handler, so the stats are brought up to date here.
    ShowStats();
    // The menu is hidden before a notice appears, and the next round shows it again.
    while (co_await WaitForSelectionAsync()) {
        const auto edited = ReadFields(definition->NewStagePositionName, isTaken);
        if (edited) co_return *edited;
        co_await NoticeMenu::DisplayAsync(edited.error()); // and the author can mend what is written there
    }
    co_return nullptr;
}

void StagePositionDefintionEditor::ShowStats() {
    // Emptied first, so text that fails to parse leaves no numbers of an earlier layout.
    StatsText_->SetText("");
    try {
        const auto layout = TrailPosition::Parse(engine::Split(StagePositionInputField_->Text(), ' '));
        std::string text = fmt::format("<pos=80>{}<pos=440>{}\n", TextManager::GetParsedTextByKey("ChartEditor_Position"),
                                       TextManager::GetParsedTextByKey("ChartEditor_Angle"));
        for (int trail = 0; trail < TrailCount; ++trail) {
            const auto& [place, angle] = layout.GetTrailRectTransformInfo(trail);
            text += fmt::format("{}<pos=80>{}<pos=440>{}\n", NoteParser::ParseNotePositionToChartFormat(NotePosition(trail)),
                                Vector3Extension::ToChartFormatString(place), Vector3Extension::ToChartFormatString(angle));
        }
        StatsText_->SetText(text);
    } catch (const engine::Error&) { // not yet a layout
    }
}

std::expected<std::shared_ptr<StagePositionDefinition>, std::string>
StagePositionDefintionEditor::ReadFields(const std::string& oldName, const NameIsTaken& isTaken) const {
    const std::string& name = StagePositionNameInputField_->Text();
    if (engine::IsBlank(name)) return std::unexpected("No Empty Name");
    if (name.contains(' ')) return std::unexpected("Can not have spaces");
    // A name from the default library is refused even if it is the old one. Otherwise the old name
    // passes although it is taken: with "wide" opened, "wide" is fine, and "narrow" fails if
    // another layout has it.
    if (StagePositionLibrary::GetDefaulTrailPositionLibrary().contains(name) || (name != oldName && isTaken(name)))
        return std::unexpected("Same name already exist: " + name);
    try {
        // Parse throws for text that isn't a layout; the name has been checked by then, so its
        // mistakes are told first.
        return std::make_shared<StagePositionDefinition>(name, TrailPosition::Parse(engine::Split(StagePositionInputField_->Text(), ' ')));
    } catch (const engine::Error&) {
        return std::unexpected("Error Parsing Stage Position");
    }
}

} // namespace QuorBrindlex
