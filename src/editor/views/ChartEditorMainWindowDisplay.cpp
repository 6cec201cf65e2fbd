/*
 * Lays the chart out as one strip of sections with a lane for each trail or sort of stage action,
 * and shifts the strip to follow the song. The window's SetUp measures each section, finds or
 * makes its part and lets the segment displayer and the ruler fill themselves. The displayer then
 * refills just the lanes that ChartEditorScreenRefreshHelper reports as changed. Lanes, their
 * names and the hidden flags are all indexed by the place of the family in
 * ChartEditorTrailFamily::All(). SetContentPosition measures with the sections that the last SetUp
 * left behind.
 */
#include "editor/views/ChartEditorMainWindowDisplay.h"

#include "chart/EditorModeNotes.h"
#include "core/localization/TextManager.h"
#include "editor/core/ChartEditorScreenRefreshHelper.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "foundation/QuorDebug.h"
#include "foundation/TimeExtension.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(ChartEditorMainDisplaySegmentDisplayer)
COMPONENT(ChartEditorMainWindowDisplay)

using Refresh = ChartEditorScreenRefreshHelper;

// --- A section --------------------------------------------------------------------------------------------------------------------------

float ChartEditorMainDisplaySegmentDisplayer::Section::Beats() const {
    return TimeExtension::GetTatalBeatByMillieSecondAndBPM(float(LengthInMillieSecond), Notes->BPM);
}

// Builds the lanes once, and SetUp later only fills them. Each family adds one entry to Families_,
// so that its index there is the one Hide gets. ChartEditorTrailGround looks for the same lane in
// other sections by child index, so the order of the children must not differ between sections.
void ChartEditorMainDisplaySegmentDisplayer::Created() {
    for (const ChartEditorTrailFamily& family : ChartEditorTrailFamily::All()) {
        FamilyGap_->Instantiate(&Object());
        auto& lanes = Families_.emplace_back();
        for (const auto& lane : family.Lanes) {
            if (family.IsOfNotes()) {
                NoteTrails_.push_back(NoteTrail_->Instantiate<ChartEditorNoteTrail>(&Object()));
                // In the family of the notes the action serves only to carry the trail.
                NoteTrails_.back()->PositionType = lane.NewAction.PositionType();
                lanes.push_back(&NoteTrails_.back()->Object());
            } else {
                ActionTrails_.push_back(ActionTrail_->Instantiate<ChartEditorStageActionTrail>(&Object()));
                ActionTrails_.back()->NewAction = lane.NewAction;
                lanes.push_back(&ActionTrails_.back()->Object());
            }
            lanes.back()->Name = family.Name + " " + lane.Name;
        }
    }
}

// Sizes and beat lines are set on every call, since the zoom may have changed; the buttons are
// renewed only in lanes that the helper reports.
void ChartEditorMainDisplaySegmentDisplayer::SetUp(const Section& section, ChartEditorFunctionUtility& utility) {
    const int offset = section.Notes->OffsetInMilliSecond;
    const float lengthPerBeat = Refresh::CurrentTrailLengthPerBeat();
    Object().GetRect()->SetWidth(section.Beats() * lengthPerBeat);
    Beats_->SetUp(section.Beats(), lengthPerBeat, section.Notes->BPM);
    for (const auto& family : Families_)
        for (const auto& lane : family) lane->GetRect()->SetHeight(Refresh::CurrentTrailHeight());

    for (const auto& trail : NoteTrails_) {
        // A lane for which the helper answers false keeps its buttons as they are.
        if (!Refresh::SetNotePositionClean(offset, trail->PositionType)) continue;
        trail->Begin(offset, lengthPerBeat, utility);
        for (const auto& note : section.Notes->Components)
            if (note->PositionType == trail->PositionType) trail->AddNote(note);
    }
    // The helper is asked by action type, but one type can fill many lanes, for example one for
    // each axis. The list remembers a type once the helper has answered true, so the lanes after
    // the first are emptied as well, whatever it answers then.
    std::vector<StageActionType> dirty;
    for (const auto& trail : ActionTrails_) {
        if (Refresh::SetStageActionClean(offset, trail->NewAction.ActionType())) dirty.push_back(trail->NewAction.ActionType());
        // Begin takes the old buttons back, so all changed lanes must have gone through it before
        // the loop below adds new ones.
        if (std::ranges::count(dirty, trail->NewAction.ActionType()) > 0) trail->Begin(offset, lengthPerBeat, utility);
    }
    // From the last to the first, so that the earlier of two that overlap lies on top.
    for (auto action = section.Actions->Components.rbegin(); action != section.Actions->Components.rend(); ++action) {
        if (std::ranges::count(dirty, (*action)->ActionType()) == 0) continue;
        // The cast is to a reference: an action of another class would throw std::bad_cast here.
        const auto& values = dynamic_cast<const IntermediateStageActionModel&>(**action);
        // The first lane that accepts the action gets its button. An action that no lane accepts
        // isn't shown.
        const auto trail = std::ranges::find_if(ActionTrails_, [&](const auto& other) { return other->Shows(values); });
        if (trail != ActionTrails_.end()) (*trail)->AddButton(*action);
    }
}

// Takes the index of the family in ChartEditorTrailFamily::All(). The gap before the family isn't
// kept in Families_ and stays visible.
void ChartEditorMainDisplaySegmentDisplayer::Hide(std::size_t family, bool hide) {
    for (const auto& lane : Families_[family]) lane->SetActive(!hide);
}

// --- The timeline -----------------------------------------------------------------------------------------------------------------------

void ChartEditorMainWindowDisplay::Created() {
    // AddFamily appends to IsHiding_ and FamilyNames_, so it must run in rising order for entry i
    // to belong to family i.
    for (std::size_t i = 0; i < ChartEditorTrailFamily::All().size(); ++i) AddFamily(i);
}

void ChartEditorMainWindowDisplay::AddFamily(std::size_t index) {
    const ChartEditorTrailFamily& family = ChartEditorTrailFamily::All()[index];
    IsHiding_.push_back(false);
    const auto hider = HiderButton_->Instantiate<engine::Button>(Names_.Get());
    hider->Object().Name = family.Name;
    const std::string caption = TextManager::GetParsedTextByKey("ChartEditor_Family_" + family.Name);
    hider->Object().Find<engine::Label>()->SetText(caption);
    auto& names = FamilyNames_.emplace_back();
    for (const auto& lane : family.Lanes) {
        const auto name = TrailName_->Instantiate(Names_.Get());
        name->FindByPath("Caption")->Get<engine::Label>()->SetText(lane.Name);
        // With several lanes in a family, a name such as "x" alone wouldn't tell which family it
        // belongs to. The lanes of the notes go without.
        if (!family.IsOfNotes() && family.Lanes.size() > 1) name->FindByPath("Family")->Get<engine::Label>()->SetText(caption);
        const auto sign = name->Find<engine::Image>();
        // Only lanes that stand for one trail get that trail's colour; the others keep the one
        // from the template.
        if (family.IsOfNotes() || lane.NewAction.Has(StageActionKind::Field::Trail))
            sign->Color = ChartEditorColorSchemeHelper::GetTrailIndicatorColor(lane.NewAction.PositionType());
        names.push_back(name);
    }
    // Switches the names on the side and the lanes of all parts that exist by now. Parts made
    // later take over the flag in PartAt.
    hider->OnClick(this, [this, index] {
        IsHiding_[index] = !IsHiding_[index];
        for (const auto& name : FamilyNames_[index]) name->SetActive(!IsHiding_[index]);
        for (const auto& [offset, part] : Parts_) part.Displayer->Hide(index, IsHiding_[index]);
    });
}

void ChartEditorMainWindowDisplay::SetUp(const EditorModeStageChart& chart, int songLengthInMillieSecond,
                                         ChartEditorFunctionUtility& utility) {
    const engine::Layouts::Pause once; // else all lanes are placed anew for each note
    const float height = Refresh::CurrentTrailHeight();
    for (const auto& family : FamilyNames_)
        for (const auto& name : family) {
            name->GetRect()->SetHeight(height);
            name->FindByPath("Caption")->Get<engine::Label>()->SetFontSize(height < 30 ? 14.f : 22.f);
            name->FindByPath("Family")->Get<engine::Label>()->SetFontSize(height < 30 ? 14.f : 16.f);
        }

    Sections_.clear();
    for (std::size_t i = 0; i < chart.NoteSegments.size(); ++i) {
        const int begin = chart.NoteSegments[i]->OffsetInMilliSecond;
        // A section lasts until the next begins, and the last one until the song ends. With
        // offsets 0 and 10000 and a song of 60000, the lengths are 10000 and 50000.
        const int end = i + 1 < chart.NoteSegments.size() ? chart.NoteSegments[i + 1]->OffsetInMilliSecond : songLengthInMillieSecond;
        QuorDebug::Log("Segment {}. Time Since Startup: {}", i, engine::Clock::RealTime());
        // A section without length, or one that begins at or after the song's end, gets no entry.
        // Places in Sections_ can therefore differ from those in the chart.
        if (end <= begin) continue;
        // Notes and actions are paired by index, so the chart needs an action segment for each
        // note segment that gets here.
        Sections_.push_back({chart.NoteSegments[i], chart.ActionSegments[i], end - begin});
        const Part& part = PartAt(begin);
        part.Displayer->SetUp(Sections_.back(), utility);
        // The ruler gets the same beats, scale and width as the lanes, so that its numbers stand
        // at their lines.
        part.Ruler->SetUp(Sections_.back().Beats(), Refresh::CurrentTrailLengthPerBeat(), Sections_.back().Notes->BPM);
        part.Ruler->Object().GetRect()->SetWidth(Sections_.back().Beats() * Refresh::CurrentTrailLengthPerBeat());
    }
}

// Undo never changes where the sections begin, so that a part is for ever.
ChartEditorMainWindowDisplay::Part& ChartEditorMainWindowDisplay::PartAt(int segmentOffset) {
    // Finds the part or makes an empty one in a single lookup. The returned reference stays valid
    // when more parts come, as a std::map doesn't move its entries.
    const auto [part, isNew] = Parts_.try_emplace(segmentOffset);
    if (isNew) {
        part->second.Displayer = SegmentDisplayerTemplate_->Instantiate<ChartEditorMainDisplaySegmentDisplayer>(ContentRecTransform_.Get());
        part->second.Ruler = BeatDisplayTemplate_->Instantiate<ChartEditorMainDisplayBeatDisplayer>(BeatDisplayContentRecTransform_.Get());
        // Families may have been hidden before this section was first shown.
        for (std::size_t family = 0; family < IsHiding_.size(); ++family) part->second.Displayer->Hide(family, IsHiding_[family]);
    }
    return part->second;
}

// Adds up the sections that are already over and the beats inside the current one, because each
// has its own tempo. With sections of 8 and 12 beats, a position 2 beats into the second gives 10.
// After the last section the result stays at the total, here 20. The sections must be in the order
// of time.
float ChartEditorMainWindowDisplay::SongPositionToBeat(int songPositionInMillieSecond) const {
    float beats = 0;
    for (const Section& section : Sections_) {
        // A position before the first section counts as its begin and gives beat 0.
        const int inside = std::max(songPositionInMillieSecond - section.Notes->OffsetInMilliSecond, 0);
        if (inside < section.LengthInMillieSecond)
            return beats + TimeExtension::GetTatalBeatByMillieSecondAndBPM(float(inside), section.Notes->BPM);
        beats += section.Beats();
    }
    return beats;
}

void ChartEditorMainWindowDisplay::SetContentPosition(int songPositionInMillieSecond) {
    const float middle = ContentRecTransform_->Parent()->GetRect()->Size().x / 2;
    // With a parent 800 wide, 100 per beat and the song at beat 10, x is 400 - 1000 = -600. Later
    // positions move the strip further to the left.
    const float x = middle - SongPositionToBeat(songPositionInMillieSecond) * Refresh::CurrentTrailLengthPerBeat();
    // Lanes and ruler are separate objects and must get the same x to stay in line. Each keeps its
    // own y.
    for (const auto& content : {ContentRecTransform_, BeatDisplayContentRecTransform_})
        content->GetRect()->SetAnchoredPosition({x, content->GetRect()->AnchoredPosition().y});
}

bool ChartEditorMainWindowDisplay::MousePositionInSegmentDisplay(const glm::vec2& screenPoint) const {
    return ScrollViewRectTransform_->GetRect()->Contains(engine::ScreenToOwn(*ScrollViewRectTransform_, screenPoint));
}

} // namespace QuorBrindlex
