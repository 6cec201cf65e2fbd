#include "editor/views/ChartEditorTrails.h"

#include "chart/EditorModeNotes.h"
#include "chart/NoteParser.h"
#include "chart/TrailPosition.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/views/EditorWidgets.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "foundation/FloatExtensions.h"
#include "stage/ColorPalette.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(AChartEditorTrailButton<AEditorModeNoteBaseInfo>)
DATA_READER(AChartEditorTrailButton<AIntermediateBaseStageActionModel>)
DATA_READER(AChartEditorTrail)
COMPONENT(ChartEditorNoteBaseButton)
COMPONENT(ChartEditorActionTrailButton)
COMPONENT(ChartEditorNoteTrail)
COMPONENT(ChartEditorStageActionTrail)
COMPONENT(ChartEditorMainDisplayBeatDisplayer)

using Selection = ChartEditorMultiSelectionDataHolder;

// --- The buttons ------------------------------------------------------------------------------------------------------------------------

static float StartOf(const AEditorModeNoteBaseInfo& note) { return note.HitBeat(); }
static float StartOf(const AIntermediateBaseStageActionModel& action) { return action.StartBeat; }
static float DurationOf(const AEditorModeNoteBaseInfo& note) {
    const auto* held = dynamic_cast<const AEditorModeLongNoteBaseInfo*>(&note);
    return held ? held->DurationInBeat() : 0;
}
static float DurationOf(const AIntermediateBaseStageActionModel& action) { return action.DurationInBeat; }

template <class T>
void AChartEditorTrailButton<T>::SetUp(int segmentOffset, std::shared_ptr<T> element, float lengthPerBeat) {
    SegmentOffset_ = segmentOffset;
    Element_ = std::move(element);
    const float shortest = std::clamp(lengthPerBeat / 4.5f, 3.f, 22.f);
    engine::Rect& rect = *this->Object().GetRect();
    rect.SetWidth(std::max(DurationOf(*Element_) * lengthPerBeat, shortest));
    rect.SetAnchoredPosition({StartOf(*Element_) * lengthPerBeat, rect.AnchoredPosition().y});
    ShowSelected(false);
    ShowElement();
}

template <class T>
void AChartEditorTrailButton<T>::AddToMultiSelect() {
    if (Selection::AddToSelection(SegmentOffset_, this)) ShowSelected(true);
}

template <class T>
void AChartEditorTrailButton<T>::RemoveFromMultiSelect() {
    Selection::RemoveFromSelection(SegmentOffset_, this);
    ShowSelected(false);
}

template <class T>
void AChartEditorTrailButton<T>::PointerEntered(const engine::PointerEvent&) {
    MouseToolTipMenu::Instance->Show(Element_->GetChartEditorDisplayString());
}

template <class T>
void AChartEditorTrailButton<T>::PointerExited(const engine::PointerEvent&) {
    MouseToolTipMenu::Instance->Hide();
}

template <class T>
void AChartEditorTrailButton<T>::Pressed(const engine::PointerEvent& event) {
    if (event.Button != engine::MouseButton::Right || !this->GroupIsInteractable()) return;
    if (Selection::ContainsInSelection(this)) RemoveFromMultiSelect();
    else AddToMultiSelect();
}

template <class T>
void AChartEditorTrailButton<T>::Disabled() {
    if (Selection::ContainsInSelection(this)) RemoveFromMultiSelect();
}

template class AChartEditorTrailButton<AEditorModeNoteBaseInfo>;
template class AChartEditorTrailButton<AIntermediateBaseStageActionModel>;

void ChartEditorNoteBaseButton::ShowElement() {
    const ColorPalette& palette = *ColorPalette::Instance;
    const auto color = [&]() -> const Color& {
        switch (Element_->GetNoteType()) {
        case NoteType::Swipe:
            return dynamic_cast<EditorModeSwipeNoteInfo&>(*Element_).Direction == SwipeDirection::Out ? palette.GetCurrentSwipeOutColor()
                                                                                                      : palette.GetCurrentSwipeInColor();
        case NoteType::Long: return palette.CetCurrentLongNoteColor();
        case NoteType::Compound: return palette.GetCurrentCompoundNoteColor();
        case NoteType::Catch: return palette.GetCurrentCatchNoteColor();
        case NoteType::Clong: return palette.GetCurrentClongNoteColor();
        default: return palette.GetCurrentShortNote();
        }
    };
    Face_->Color = color();
}

void ChartEditorActionTrailButton::ShowElement() { Text_->SetText(Element_->ToMinimumInfo()); }

// --- The lanes --------------------------------------------------------------------------------------------------------------------------

void AChartEditorTrail::Begin(int segmentOffset, float lengthPerBeat, ChartEditorFunctionUtility& utility) {
    SegmentOffset_ = segmentOffset;
    LengthPerBeat_ = lengthPerBeat;
    Utility_ = &utility;
    AddBackButtons();
}

float AChartEditorTrail::ClickToBeat(const glm::vec2& screenPoint) const {
    return (engine::ScreenToOwn(Object(), screenPoint).x - Object().GetRect()->LowerLeft().x) / LengthPerBeat_;
}

void AChartEditorTrail::Clicked(const engine::PointerEvent& event) {
    if (event.ClickCount != 2 || !GroupIsInteractable()) return;
    engine::Start(QuickAddAsync(event.Button, ChartEditorBeatLineHelper::GetSnapBeat(ClickToBeat(event.ScreenPoint))));
}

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
    ChartEditorStageActionValues action = NewAction;
    action.StartBeat = beat;
    co_await Utility_->CreateStageActionFromTemplateAsync(SegmentOffset_, action.MakeAction());
}

static int ComponentOf(const ChartEditorStageActionValues& action) { return action.Component == "x" ? 0 : action.Component == "y" ? 1 : 2; }

bool ChartEditorStageActionTrail::Shows(const ChartEditorStageActionValues& action) const {
    if (action.Type != NewAction.Type || (action.BelongsToTrail() && action.Trail != NewAction.Trail)) return false;
    if ((action.MovesVector() || action.MovesComponent()) &&
        PositionAngleStrings::IsAngle(action.Kind) != PositionAngleStrings::IsAngle(NewAction.Kind))
        return false;
    return !action.MovesComponent() || ComponentOf(action) == ComponentOf(NewAction);
}

const std::vector<ChartEditorTrailFamily>& ChartEditorTrailFamily::All() {
    using Type = StageActionType;
    using Values = ChartEditorStageActionValues;
    static const auto families = [] {
        std::vector<ChartEditorTrailFamily> all;
        const auto trails = [](Values action, float value) {
            std::vector<Lane> lanes;
            for (int trail = 0; trail < TrailCount; ++trail) {
                action.Trail = NotePosition(trail);
                action.Value = value;
                lanes.push_back({NoteParser::ParseNotePositionToChartFormat(action.Trail), action});
            }
            return lanes;
        };
        const auto moves = [](Values action) {
            std::vector<Lane> lanes;
            for (const auto kind : {MoveKind::Position, MoveKind::Angle}) {
                action.Kind = kind;
                action.DurationInBeat = action.MovesVector() ? 0 : 1;
                const std::string name = PositionAngleStrings::EnumToString(kind);
                if (action.MovesVector()) lanes.push_back({name, action});
                else
                    for (const char* component : {"x", "y", "z"}) {
                        action.Component = component;
                        lanes.push_back({name + " " + component, action});
                    }
            }
            return lanes;
        };
        all.push_back({"Notes", trails({.Type = Type::ChangeStage}, 0)});
        all.push_back({"ChangeStage",
                       {{"changestage", {.Type = Type::ChangeStage, .StageName = StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON}}}});
        for (const Type type : {Type::MoveCamera, Type::S_MoveCamera, Type::MoveStage, Type::S_MoveStage})
            all.push_back({std::string(engine::NameOf(type)), moves({.Type = type})});
        all.push_back({"ChangeOpacity", trails({.Type = Type::ChangeOpacity}, 0)});
        all.push_back({"ChangeTrailWidthScale", trails({.Type = Type::ChangeTrailWidthScale}, 1)});
        all.push_back({"ChangeTrailLengthScale", trails({.Type = Type::ChangeTrailLengthScale}, 1)});
        for (int trail = 0; trail < TrailCount; ++trail)
            all.push_back({"S_MoveTrail_" + NoteParser::ParseNotePositionToChartFormat(NotePosition(trail)),
                           moves({.Type = Type::S_MoveTrail, .Trail = NotePosition(trail)})});
        return all;
    }();
    return families;
}

// --- The beats --------------------------------------------------------------------------------------------------------------------------

void ChartEditorMainDisplayBeatDisplayer::SetUp(float maxBeat, float lengthPerBeat) {
    if (MaxBeat_ == maxBeat && LengthPerBeat_ == lengthPerBeat) return;
    MaxBeat_ = maxBeat;
    LengthPerBeat_ = lengthPerBeat;
    if (!BeatIndicatorTemplate_) return;
    if (!Numbers_)
        Numbers_.emplace([this] { return BeatIndicatorTemplate_->Instantiate<engine::Label>(&Object()); },
                         [](const Ref<engine::Label>& number) { return number->Object().IsActiveSelf(); }, 0);
    for (const auto& number : Numbers_->GetActivatedObjects()) number->Object().SetActive(false);
    Numbers_->AddBackObjects();
    const int gap = lengthPerBeat < 50 ? 4 : 1;
    for (int beat = 0; float(beat) < maxBeat; beat += gap) {
        const auto number = Numbers_->GetAvailableObject();
        number->SetText(std::to_string(beat));
        number->Object().GetRect()->SetAnchoredPosition({float(beat) * lengthPerBeat, 0});
        number->Object().SetActive(true);
    }
}

// Only what lies in sight: a whole song has thousands of lines.
void ChartEditorMainDisplayBeatDisplayer::Draw(engine::Batch& batch, const engine::Brush& brush) {
    const engine::Rect& rect = *Object().GetRect();
    const float left = rect.LowerLeft().x, farthest = FindCanvas()->Size().x / 2;
    const auto beatAt = [&](float worldX) { return (Object().PointFromWorld({worldX, 0, 0}).x - left) / LengthPerBeat_; };
    const float low = rect.LowerLeft().y, high = rect.UpperRight().y;
    const auto line = [&](float beat, const engine::Color& color, float width) {
        if (beat >= MaxBeat_) return;
        const float x = left + beat * LengthPerBeat_;
        const auto [corners, ink] = batch.Add({}, 1);
        const engine::Tint tint = brush.Tint(color * ShadedColor());
        int at = 0;
        for (const glm::vec2 corner : {glm::vec2(x, low), glm::vec2(x + width, low), glm::vec2(x, high), glm::vec2(x + width, high)})
            corners[at++] = {brush.Point(corner), {}, tint, ink};
    };
    const int first = std::max(0, int(std::floor(beatAt(-farthest)))), last = int(std::ceil(std::min(beatAt(farthest), MaxBeat_)));
    for (int beat = first; beat < last; ++beat) {
        const auto& divisions = ChartEditorBeatLineHelper::Divisions;
        for (auto division = divisions.begin(); division != divisions.end(); ++division) {
            if (!division->IsShown()) continue;
            for (const float part : division->Positions()) {
                const bool isDrawn = std::any_of(divisions.begin(), division, [&](const auto& before) {
                    return before.IsShown() && std::ranges::count(before.Positions(), part) > 0;
                });
                if (!isDrawn) line(float(beat) + part, division->Color, 2);
            }
        }
        line(float(beat), {1, 1, 1, 0.6f}, 2);
    }
}

} // namespace QuorBrindlex
