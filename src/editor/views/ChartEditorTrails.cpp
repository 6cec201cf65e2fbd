/*
 * Shows the elements of the chart as buttons on lanes, draws the beat lines with their numbers,
 * and turns clicks into selections and new elements. ChartEditorTrailFamily::All() defines the
 * lanes; each carries an action that decides which actions stand on it and what a double click
 * there begins with. To refill a lane, Begin first takes its buttons back, then each element gets
 * one from the pool through the button's SetUp. Horizontal places are beats times the length per
 * beat, counted from the begin of the section.
 */
#include "editor/views/ChartEditorTrails.h"

#include "chart/EditorModeNotes.h"
#include "chart/NoteParser.h"
#include "chart/TrailPosition.h"
#include "core/localization/TextManager.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/views/EditorWidgets.h"
#include "engine/base/Number.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "foundation/FloatExtensions.h"
#include "stage/ColorPalette.h"
#include "ui/IngameNotifyMenu.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(AChartEditorTrailButton<AEditorModeNoteBaseInfo>)
DATA_READER(AChartEditorTrailButton<AIntermediateBaseStageActionModel>)
DATA_READER(AChartEditorTrail)
COMPONENT(ChartEditorNoteBaseButton)
COMPONENT(ChartEditorActionTrailButton)
COMPONENT(ChartEditorTrailGround)
COMPONENT(ChartEditorNoteTrail)
COMPONENT(ChartEditorStageActionTrail)
COMPONENT(ChartEditorMainDisplayBeatDisplayer)

using Selection = ChartEditorMultiSelectionDataHolder;

// --- The buttons ------------------------------------------------------------------------------------------------------------------------

static float StartOf(const AEditorModeNoteBaseInfo& note) { return note.HitBeat(); }
static float StartOf(const AIntermediateBaseStageActionModel& action) { return action.StartBeat; }
// Notes that aren't held count as 0 beats long and so get the shortest width in SetUp. With these
// overloads one template serves notes and actions alike.
static float DurationOf(const AEditorModeNoteBaseInfo& note) {
    const auto* held = dynamic_cast<const AEditorModeLongNoteBaseInfo*>(&note);
    return held ? held->DurationInBeat() : 0;
}
static float DurationOf(const AIntermediateBaseStageActionModel& action) { return action.DurationInBeat; }

template <class T>
void AChartEditorTrailButton<T>::SetUp(int segmentOffset, std::shared_ptr<T> element, float lengthPerBeat) {
    SegmentOffset_ = segmentOffset;
    Element_ = std::move(element);
    // Keeps short elements wide enough to hit, but narrower when zoomed out. At 100 per beat this
    // is 22, at 45 it is 10, and at 9 it is 3. A note held for a tenth of a beat is thus 22 wide
    // at 100 per beat, not 10.
    const float shortest = std::clamp(lengthPerBeat / 4.5f, 3.f, 22.f);
    engine::Rect& rect = *this->Object().GetRect();
    rect.SetWidth(std::max(DurationOf(*Element_) * lengthPerBeat, shortest));
    rect.SetAnchoredPosition({StartOf(*Element_) * lengthPerBeat, rect.AnchoredPosition().y});
    // The button comes from a pool and may have shown another element before, so its mark is
    // cleared. ShowElement follows last because it reads Element_.
    ShowSelected(false);
    ShowElement();
}

template <class T>
void AChartEditorTrailButton<T>::AddToMultiSelect() {
    // The selection can refuse the button; the mark appears only when it has been taken in.
    if (Selection::AddToSelection(SegmentOffset_, this)) ShowSelected(true);
}

template <class T>
void AChartEditorTrailButton<T>::RemoveFromMultiSelect() {
    Selection::RemoveFromSelection(SegmentOffset_, this);
    ShowSelected(false);
}

template <class T>
void AChartEditorTrailButton<T>::PointerEntered(const engine::PointerEvent&) {
    // The text is made when the pointer enters, so it shows the values of that moment.
    MouseToolTipMenu::Instance->Show(Element_->GetChartEditorDisplayString());
}

template <class T>
void AChartEditorTrailButton<T>::PointerExited(const engine::PointerEvent&) {
    MouseToolTipMenu::Instance->Hide();
}

template <class T>
void AChartEditorTrailButton<T>::Pressed(const engine::PointerEvent& event) {
    // The right button switches the selection on and off. Other buttons do nothing here.
    if (event.Button != engine::MouseButton::Right || !this->GroupIsInteractable()) return;
    if (Selection::ContainsInSelection(this)) return RemoveFromMultiSelect();
    // AddToMultiSelect returns nothing, so the selection is asked once more. If the button still
    // isn't in it, it was refused and the user is told.
    AddToMultiSelect();
    if (!Selection::ContainsInSelection(this))
        IngameNotifyMenu::Instance->Display(TextManager::GetParsedTextByKey("ChartEditor_One_Section"), 3);
}

template <class T>
void AChartEditorTrailButton<T>::Disabled() {
    // The selection knows the button itself, not its element. A button that goes back to the pool
    // while selected would stay in the selection and could soon stand for another element.
    if (Selection::ContainsInSelection(this)) RemoveFromMultiSelect();
}

// The bodies of the template are in this .cpp, so other files can link only against the kinds
// instantiated here. A new kind of button needs a line of its own.
template class AChartEditorTrailButton<AEditorModeNoteBaseInfo>;
template class AChartEditorTrailButton<AIntermediateBaseStageActionModel>;

void ChartEditorNoteBaseButton::ShowElement() {
    const ColorPalette& palette = *ColorPalette::Instance;
    const auto color = [&]() -> const Color& {
        switch (Element_->GetNoteType()) {
        case NoteType::Swipe:
            // A note of type Swipe must really be an EditorModeSwipeNoteInfo, else the cast to a
            // reference throws std::bad_cast.
            return dynamic_cast<EditorModeSwipeNoteInfo&>(*Element_).Direction == SwipeDirection::Out ? palette.GetCurrentSwipeOutColor()
                                                                                                      : palette.GetCurrentSwipeInColor();
        case NoteType::Long:
            return palette.CetCurrentLongNoteColor();
        case NoteType::Compound:
            return palette.GetCurrentCompoundNoteColor();
        case NoteType::Catch:
            return palette.GetCurrentCatchNoteColor();
        case NoteType::Clong:
            return palette.GetCurrentClongNoteColor();
        default:
            return palette.GetCurrentShortNote();
        }
    };
    Face_->Color = color();
    // The cast gives null for a note that isn't held, which switches the mark off.
    Held_->SetActive(dynamic_cast<const AEditorModeLongNoteBaseInfo*>(Element_.get()));
}

void ChartEditorActionTrailButton::ShowElement() { Text_->SetText(Element_->ToMinimumInfo()); }

// --- The lanes --------------------------------------------------------------------------------------------------------------------------

// All sections have the same lanes in the same order.
bool ChartEditorTrailGround::IsSolidAt(const glm::vec2& own) const {
    // A long element can reach past the end of its section and over the ground of the next. The
    // point goes through world space, since sections and elements each have their own coordinates.
    const SceneObject& section = *Object().Parent();
    const glm::vec3 point = Object().PointToWorld({own, 0});
    const auto liesThere = [&](const auto& element) {
        return element->IsActive() && element->template Get<engine::PointerArea>() &&
               element->GetRect()->Contains(element->PointFromWorld(point));
    };
    // The sections are children of one parent, and the matching lane in each is the child at this
    // ground's own index. Every child of that parent must therefore be a section with the full set
    // of lanes. One active element under the point is enough to let the pointer through.
    return std::ranges::none_of(section.Parent()->Children(), [&](const auto& other) {
        return other.get() != &section && std::ranges::any_of(other->Children()[std::size_t(Object().ChildIndex())]->Children(), liesThere);
    });
}

// Must come before buttons are added, as they take their offset and scale from the fields set
// here. The utility is kept for QuickAddAsync, which runs at some later click.
void AChartEditorTrail::Begin(int segmentOffset, float lengthPerBeat, ChartEditorFunctionUtility& utility) {
    SegmentOffset_ = segmentOffset;
    LengthPerBeat_ = lengthPerBeat;
    Utility_ = &utility;
    AddBackButtons();
}

float AChartEditorTrail::ClickToBeat(const glm::vec2& screenPoint) const {
    // A click 250 right of the lane's left edge at 100 per beat gives 2.5. The result isn't
    // snapped to the grid; Clicked does that.
    return (engine::ScreenToOwn(Object(), screenPoint).x - Object().GetRect()->LowerLeft().x) / LengthPerBeat_;
}

void AChartEditorTrail::Clicked(const engine::PointerEvent& event) {
    // Exactly 2, so that a third quick click doesn't add another element.
    if (event.ClickCount != 2 || !GroupIsInteractable()) return;
    // The task is started and not awaited, because a pointer event can't wait for it.
    engine::Start(QuickAddAsync(event.Button, ChartEditorBeatLineHelper::GetSnapBeat(ClickToBeat(event.ScreenPoint))));
}

// Buttons other than left and right add nothing.
Task<> ChartEditorNoteTrail::QuickAddAsync(engine::MouseButton button, float beat) {
    const EditorModeTimeData time(beat);
    const auto* key = ABaseNoteInfoModel::DEFAULT_KEY_INDEX;
    if (button == engine::MouseButton::Left)
        co_await Utility_->AddNoteAsync(SegmentOffset_, std::make_shared<EditorModeShortNoteInfo>(PositionType, time, key));
    if (button == engine::MouseButton::Right)
        co_await Utility_->AddNoteAsync(SegmentOffset_, std::make_shared<EditorModeCatchNoteInfo>(PositionType, time, key));
}

Task<> ChartEditorStageActionTrail::QuickAddAsync(engine::MouseButton button, float beat) {
    if (button != engine::MouseButton::Left) co_return;
    // The lane's own action is the pattern for all later ones and for Shows, so the start beat is
    // set on a copy.
    const IntermediateStageAction action = NewAction.DeepCopy();
    action->SetStartBeat(beat);
    co_await Utility_->CreateStageActionFromTemplateAsync(SegmentOffset_, action);
}

using Field = StageActionKind::Field;

// Whatever is no x or y is shown as z.
static int ComponentOf(const IntermediateStageActionModel& action) {
    return action.ComponentType == "x" ? 0 : action.ComponentType == "y" ? 1 : 2;
}

bool ChartEditorStageActionTrail::Shows(const IntermediateStageActionModel& action) const {
    // Only fields that the kind of action has are compared. Below, the movement counts just as
    // angle or not, so that different kinds of angle share a lane.
    if (action.Of != NewAction.Of || (action.Has(Field::Trail) && action.TrailString != NewAction.TrailString)) return false;
    if (action.Has(Field::Kind) && PositionAngleStrings::IsAngle(action.Kind) != PositionAngleStrings::IsAngle(NewAction.Kind))
        return false;
    return !action.Has(Field::Component) || ComponentOf(action) == ComponentOf(NewAction);
}

/// A lane for all that the author tells apart at a glance: the trail, or whether something moves or turns, and along which axis.
static std::vector<ChartEditorTrailFamily::Lane> LanesOf(IntermediateStageActionModel action) {
    std::vector<ChartEditorTrailFamily::Lane> lanes;
    const StageActionKind& kind = *action.Of;
    // The action is this function's own copy and is changed from lane to lane; each lane stores it
    // as it is at that moment.
    action.InputValue = kind.QuickValue;
    // Kind is tested before Trail: for actions that have both, All() has already set the trail and
    // makes a family for each.
    if (kind.Has(Field::Kind)) {
        for (const auto move : {MoveKind::Position, MoveKind::Angle}) {
            action.Kind = move;
            const std::string name = PositionAngleStrings::EnumToString(move);
            // A vector holds all axes at once, so one lane for position and one for angle will do.
            // Without it there are 2 x 3 = 6 lanes.
            if (kind.Has(Field::Vector)) {
                action.DurationInBeat = 0;
                lanes.push_back({name, action});
            } else {
                for (const char* component : {"x", "y", "z"}) {
                    action.ComponentType = component;
                    lanes.push_back({name + " " + component, action});
                }
            }
        }
    } else if (kind.Has(Field::Trail)) {
        for (int trail = 0; trail < TrailCount; ++trail) {
            action.TrailString = NoteParser::ParseNotePositionToChartFormat(NotePosition(trail));
            lanes.push_back({action.TrailString, action});
        }
    } else {
        lanes.push_back({std::string(kind.Words), action});
    }
    return lanes;
}

const std::vector<ChartEditorTrailFamily>& ChartEditorTrailFamily::All() {
    // Built once at the first call and never changed after that. Others keep indices into this
    // list, so its order must stay fixed while the program runs.
    static const auto families = [] {
        // IsOfNotes recognises the family by exactly this name.
        std::vector<ChartEditorTrailFamily> all{{"Notes", {}}};
        IntermediateStageActionModel note(StageActionKind::All().front()); // of which only the trail counts
        for (int trail = 0; trail < TrailCount; ++trail) {
            note.TrailString = NoteParser::ParseNotePositionToChartFormat(NotePosition(trail));
            all[0].Lanes.push_back({note.TrailString, note});
        }
        for (const StageActionKind& kind : StageActionKind::OnTimeline()) {
            const std::string name(engine::NameOf(kind.Type));
            IntermediateStageActionModel action(kind);
            // An action with both a trail and a movement would fill too many lanes for one family.
            // It gets a family for each trail, and each of them can be hidden by itself.
            if (!kind.Has(Field::Trail) || !kind.Has(Field::Kind)) {
                all.push_back({name, LanesOf(action)});
                continue;
            }
            for (int trail = 0; trail < TrailCount; ++trail) {
                action.TrailString = NoteParser::ParseNotePositionToChartFormat(NotePosition(trail));
                // The name is also part of a text key: the window looks up "ChartEditor_Family_"
                // followed by it, so each of these families needs a text of its own.
                all.push_back({name + "_" + action.TrailString, LanesOf(action)});
            }
        }
        return all;
    }();
    return families;
}

// --- The beats --------------------------------------------------------------------------------------------------------------------------

void ChartEditorMainDisplayBeatDisplayer::SetUp(float maxBeat, float lengthPerBeat, float bpm) {
    // Runs on every refresh of the timeline; when nothing has changed, the numbers can stay as
    // they are.
    if (MaxBeat_ == maxBeat && LengthPerBeat_ == lengthPerBeat && BPM_ == bpm) return;
    MaxBeat_ = maxBeat;
    BPM_ = bpm;
    LengthPerBeat_ = lengthPerBeat;
    // No beat is -1, so Update writes each number anew when it is next used. Until then it is
    // hidden, and no number remains beyond a section that has become shorter.
    for (Number& number : Numbers_) {
        number.Text->Object().SetActive(false);
        number.Beat = -1;
    }
}

// Only what lies in sight: a whole song has thousands of beats, and millions in a tempo that somebody has mistyped.
std::pair<int, int> ChartEditorMainDisplayBeatDisplayer::BeatsInSight() const {
    // The sight reaches half a canvas to each side of world x = 0.
    const float left = Object().GetRect()->LowerLeft().x, farthest = FindCanvas()->Size().x / 2;
    const auto beatAt = [&](float worldX) { return (Object().PointFromWorld({worldX, 0, 0}).x - left) / LengthPerBeat_; };
    // Clamped before the conversion, so that beats left of the section count as 0 and huge ones
    // still fit an int.
    const auto toWhole = [](float beat) { return engine::Cut(double(std::clamp(beat, 0.f, 1e9f))); };
    // A sight from beat 2.3 to 9.1 in a section of 7.5 beats gives 2 and 8. When the section is
    // wholly out of sight, the first isn't below the second and the loops over the beats do
    // nothing.
    return {toWhole(std::floor(beatAt(-farthest))), toWhole(std::ceil(std::min(beatAt(farthest), MaxBeat_)))};
}

// They follow the strip: who leaves on one side comes back on the other with the next number.
void ChartEditorMainDisplayBeatDisplayer::Update() {
    if (!BeatIndicatorTemplate_) return;
    const auto [first, last] = BeatsInSight();
    // When beats are narrower than 50, only every fourth gets a number, so that the texts don't
    // run into each other.
    const int gap = LengthPerBeat_ < 50 ? 4 : 1;
    // There must be enough numbers that no two beats in sight share one. For beats 2 to 19 with a
    // gap of 4, the sum is 21, so 6 numbers are made. Whenever the loop below has a beat to show,
    // there is at least one number, so the modulo never divides by zero.
    while (int(Numbers_.size()) * gap < last - first + gap)
        Numbers_.push_back({BeatIndicatorTemplate_->Instantiate<engine::Label>(&Object())});
    // Begins at the first multiple of the gap that is in sight: from 5 with a gap of 4, (5 + 3) /
    // 4 * 4 = 8.
    for (int beat = (first + gap - 1) / gap * gap; beat < last; beat += gap) {
        // With 6 numbers and a gap of 4, beat 28 takes place 7 % 6 = 1, which beat 4 had before.
        Number& number = Numbers_[std::size_t(beat / gap) % Numbers_.size()];
        // Stores the new beat and compares the old one, so a text is set only when its number
        // changes and not on every update.
        if (std::exchange(number.Beat, beat) == beat) continue;
        number.Text->SetText(beat > 0 ? std::to_string(beat)
                                      : fmt::format("0 <color=#F9C22E>{} BPM</color>", FloatExtensions::ToInvariantString(BPM_)));
        number.Text->Object().GetRect()->SetAnchoredPosition({float(beat) * LengthPerBeat_, 0});
        number.Text->Object().SetActive(true);
    }
}

void ChartEditorMainDisplayBeatDisplayer::Draw(engine::Batch& batch, const engine::Brush& brush) {
    const engine::Rect& rect = *Object().GetRect();
    const float left = rect.LowerLeft().x, low = rect.LowerLeft().y, high = rect.UpperRight().y;
    const auto line = [&](float beat, const engine::Color& color, float width) {
        // A line at the very end is left out. In a section of 7.5 beats, beat 7 is drawn but its
        // half isn't.
        if (beat >= MaxBeat_) return;
        const float x = left + beat * LengthPerBeat_;
        const auto [corners, ink] = batch.Add({}, 1);
        const engine::Tint tint = brush.Tint(color * ShadedColor());
        int at = 0;
        for (const glm::vec2 corner : {glm::vec2(x, low), glm::vec2(x + width, low), glm::vec2(x, high), glm::vec2(x + width, high)})
            corners[at++] = {brush.Point(corner), {}, tint, ink};
    };
    const auto [first, last] = BeatsInSight();
    for (int beat = first; beat < last; ++beat) {
        const auto& divisions = ChartEditorBeatLineHelper::Divisions;
        for (auto division = divisions.begin(); division != divisions.end(); ++division) {
            if (!division->IsShown()) continue;
            for (const float part : division->Positions()) {
                // Divisions can share positions. If halves come before quarters and both are
                // shown, 0.5 is drawn once, in the colour of the halves. So the order of the
                // divisions decides the colour, and hidden ones don't count.
                const bool isDrawn = std::any_of(divisions.begin(), division, [&](const auto& before) {
                    return before.IsShown() && std::ranges::count(before.Positions(), part) > 0;
                });
                if (!isDrawn) line(float(beat) + part, division->Color, 2);
            }
        }
        // The line of the whole beat is added after those of its divisions, so that it comes later
        // in the batch than they do.
        if (beat == 0) line(0, {0.976f, 0.76f, 0.18f, 0.8f}, 4); // here the beats begin anew
        else line(float(beat), {1, 1, 1, 0.6f}, 2);
    }
}

} // namespace QuorBrindlex
