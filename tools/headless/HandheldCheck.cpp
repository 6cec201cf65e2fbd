/*
 * Measures the texts and buttons now in the scene as lengths on a phone and writes a line for
 * whatever a player couldn't read or hit. Screen turns canvas places into millimetres, ViewOf
 * tells what masks and scrolling leave of them, and Check gathers the result. Texts are judged one
 * by one and also kept, so that AddCovered can compare them in pairs afterwards. Heights rest on
 * the numbering of the object tree, which has to be fresh before anything is added for that
 * comparison.
 */
#include "headless/HandheldCheck.h"

#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Fitters.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/Mask.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Selectable.h"
#include "engine/ui/Slider.h"

#include <algorithm>
#include <array>
#include <limits>

namespace engine {

namespace {

constexpr float LeastText = 1.9f, LeastButton = 7, Aim = 4, CornerRadius = 6, CornerGap = 3, Spill = 1, Touch = 0.5f,
                Tolerance = 0.05f; // millimetres

constexpr float Filling = 0.6f, Solid = 0.8f; // of a side of the screen, of the alpha

/// In millimetres, from the screen's lower left corner.
struct Box {
    // Begins inside out, so that the first Add takes over the other box as it is, and a box that
    // nothing was added to counts as empty.
    glm::vec2 Low{std::numeric_limits<float>::max()}, High{std::numeric_limits<float>::lowest()};

    glm::vec2 Size() const { return High - Low; }
    bool IsEmpty() const { return !(Low.x < High.x && Low.y < High.y); }
    void Add(const Box& other) { Low = glm::min(Low, other.Low), High = glm::max(High, other.High); }
    // Boxes that don't meet give one with Low beyond High: IsEmpty holds, and its Size has a
    // negative side.
    Box Within(const Box& other) const { return {glm::max(Low, other.Low), glm::min(High, other.High)}; }
    // The tolerance is granted on all four sides, so that rounding on the way through the
    // transforms makes no fault.
    bool LiesIn(const Box& other) const {
        return glm::all(glm::greaterThanEqual(Low, other.Low - Tolerance)) && glm::all(glm::lessThanEqual(High, other.High + Tolerance));
    }
};

class Screen {
public:
    // The larger scale wins, so the screen is at least 160 mm wide and 72 mm high. 1920 by 1080
    // pixels: 160 / 1920 = 0.083 against 72 / 1080 = 0.067 gives 160 by 90 mm. 2400 by 1000: 0.067
    // against 0.072 gives 172.8 by 72 mm.
    Screen() : MillimetresPerPixel_(std::max(160.f / float(Window::Size().x), 72.f / float(Window::Size().y))) {}

    Box All() const { return {{0, 0}, glm::vec2(Window::Size()) * MillimetresPerPixel_}; }
    float MillimetresPerPixel() const { return MillimetresPerPixel_; }
    float PerUnit(const Canvas& canvas) const { return canvas.PixelsPerUnit() * MillimetresPerPixel_; }

    // Takes all four corners, as a turned object can have any of them outermost; the result is the
    // upright box around it.
    Box BoxOf(const SceneObject& object, const Canvas& canvas, const glm::vec2& low, const glm::vec2& high) const {
        Box box;
        for (const glm::vec2& corner : {low, high, glm::vec2(low.x, high.y), glm::vec2(high.x, low.y)}) {
            const glm::vec2 at = canvas.ToScreen(object.PointToWorld({corner, 0})) * MillimetresPerPixel_;
            box.Add({at, at});
        }
        return box;
    }
    // The object must have a rect.
    Box BoxOf(const SceneObject& object, const Canvas& canvas) const {
        return BoxOf(object, canvas, object.GetRect()->LowerLeft(), object.GetRect()->UpperRight());
    }

private:
    float MillimetresPerPixel_;
};

/// What masks leave of the screen, and what brings the rest into sight when it is scrolled.
struct View {
    Box Inside;
    const SceneObject* Scrolls = nullptr;
    bool IsMasked = false;

    /// Further down on a page.
    bool Awaits(const Box& box) const { return Scrolls && box.Within(Inside).IsEmpty(); }
    /// On a closed panel.
    bool Hides(const Box& box) const { return IsMasked && !Scrolls && box.Within(Inside).IsEmpty(); }
};
// Climbs from the parent to just below the canvas, so a mask on the object itself doesn't count.
// Inside shrinks with each active mask on the way; Scrolls ends as the outermost scrolling
// ancestor, since later finds replace earlier ones.
View ViewOf(const SceneObject& object, const Canvas& canvas, const Screen& screen) {
    View view{screen.All()};
    for (const SceneObject* at = object.Parent(); at && at != &canvas.Object(); at = at->Parent()) {
        if (at->Get<ScrollView>() || (at->Get<ContentFitter>() && at->Parent()->Get<Mask>()))
            view.Scrolls = at; // a terminal rolls by itself
        if (const auto mask = at->Get<Mask>(); !mask || !mask->IsActive()) continue;
        view.IsMasked = true;
        view.Inside = view.Inside.Within(screen.BoxOf(*at, canvas));
    }
    return view;
}

// Collects the faults of one look. The calls of Add come first, because AddCovered compares the
// texts that they have left in Texts_; AddGround searches the images by itself.
class Check {
    /// How high something lies: what is drawn later has the greater one.
    using Height = std::array<int, 3>;
    // Arrays compare from the front: the layer decides, then the draw order of the canvas, and the
    // place in the tree only within equal ones.
    static Height HeightOf(const SceneObject& object, const Canvas& canvas) {
        return {canvas.Layer(), canvas.DrawOrder(), object.TreeIndex()};
    }
    struct Thing {
        Height Lies;
        Box Place;
        std::string What;
        const SceneObject* Page; // that has to be scrolled for it; none where it can be seen
    };

public:
    HandheldCheck Result;

    void Add(const SceneObject& branch) {
        AddTexts(branch);
        AddButtons(branch);
    }
    /// The ground of it all. What lies above it may end where it likes.
    void AddGround() {
        const Box screen = Screen_.All();
        std::vector<Thing> pictures;
        for (const auto& image : ObjectLoop::FindAll<Image>()) {
            const auto canvas = image->FindCanvas();
            // The alpha of the panels counts as well: an image of 0.9 on a panel of 0.8 has 0.72
            // and is too faint to be a ground.
            if (!canvas || !canvas->IsActive() || image->Color.A * PanelGroup::StateAt(image->Object()).Alpha < Solid) continue;
            const Box box = Screen_.BoxOf(image->Object(), *canvas).Within(ViewOf(image->Object(), *canvas, Screen_).Inside);
            // Both sides must be large: a bar across the whole width but a tenth of the height is
            // no ground.
            const glm::vec2 part = box.Size() / screen.Size();
            if (!box.IsEmpty() && std::min(part.x, part.y) > Filling)
                pictures.push_back({HeightOf(image->Object(), *canvas), box, image->Object().Path(), nullptr});
        }
        // Only the lowest of the large pictures is judged. Its box was cut to the screen before,
        // so the screen can lie in it only if it reaches all four edges.
        const auto ground = std::ranges::min_element(pictures, {}, &Thing::Lies);
        if (ground != pictures.end() && !screen.LiesIn(ground->Place)) Fault("picture ends within the screen: {}", ground->What);
    }
    /// Texts that lie over others, with no panel between them: a panel takes the touches.
    void AddCovered() {
        for (const Thing& text : Texts_)
            for (const Thing& other : Texts_) {
                const Box common = text.Place.Within(other.Place);
                // Of the two orders in which a pair comes up, only the one with `other` on top
                // goes on. Texts that wait on a page are compared within that page only. Boxes
                // that don't meet have a negative side and drop out here too.
                if (other.Lies <= text.Lies || other.Page != text.Page || std::min(common.Size().x, common.Size().y) <= Touch) continue;
                // The middle of the overlap, divided back into pixels, which is what FindTouched
                // is asked with.
                const auto touched = Canvas::FindTouched((common.Low + common.High) * 0.5f / Screen_.MillimetresPerPixel());
                // If what takes the touch there lies at or above the lower text, it counts as the
                // panel between them. Nothing touched, or something beneath the lower text, makes
                // the fault.
                if (!touched || HeightOf(*touched, *touched->FindAbove<Canvas>()) < text.Lies)
                    Fault("text covered by {}: {}", other.What, text.What);
            }
    }

private:
    void AddTexts(const SceneObject& branch) {
        for (const auto& label : branch.FindAll<Label>()) {
            const auto canvas = label->FindCanvas();
            if (!canvas || !canvas->IsActive() || label->Color.A <= 0 || PanelGroup::StateAt(label->Object()).Alpha <= 0) continue;
            AddText(*label, *canvas);
        }
    }

    void AddButtons(const SceneObject& branch) {
        for (const auto& button : branch.FindAll<Selectable>()) {
            const auto canvas = button->FindCanvas();
            const auto group = PanelGroup::StateAt(button->Object());
            // A group that lets the pointer through can't be pressed, so its buttons need no size.
            if (!canvas || !canvas->IsActive() || group.Alpha <= 0 || !group.BlocksPointer || !button->Object().GetRect()) continue;
            if (const auto bar = button->Object().Get<Slider>(); bar && !bar->Interactable())
                continue; // it only shows how far something is
            AddButton(*button, *canvas);
        }
    }

    // Measures the visible letters instead of the rect, which may be far larger or smaller than
    // what is written in it.
    void AddText(const Label& label, const Canvas& canvas) {
        const TextLayout& layout = label.Layout();
        const float left = label.Object().GetRect()->LowerLeft().x, top = label.LayoutTop();
        Box box;
        float smallest = std::numeric_limits<float>::max();
        for (const TextLine& line : layout.Lines())
            for (std::uint32_t i = line.First; i < line.End; ++i) {
                const TextCharacter& letter = layout.Characters()[i];
                if (!letter.IsVisible()) continue;
                smallest = std::min(smallest, letter.Size);
                const glm::vec2 foot(left + letter.X, top + line.Baseline);
                // From the baseline up by 0.7 of the letter's size: parts that hang below the
                // baseline don't count as cut off.
                box.Add(Screen_.BoxOf(label.Object(), canvas, foot, foot + glm::vec2(letter.Width, letter.Size * 0.7f)));
            }
        // A text without visible letters has no place and no size to judge.
        if (box.IsEmpty()) return;
        const View view = ViewOf(label.Object(), canvas, Screen_);
        if (view.Hides(box)) return;
        const std::string what = fmt::format("{} \"{}\"", label.Object().Path(), label.PlainText().substr(0, 40));
        const bool awaits = view.Awaits(box);
        // A text that awaits scrolling keeps its whole box, since the part within the view would
        // be empty and AddCovered would find nothing to compare.
        Texts_.push_back({HeightOf(label.Object(), canvas), awaits ? box : box.Within(view.Inside), what, awaits ? view.Scrolls : nullptr});

        // The second column of the matrix has the length of the vertical scale. Letters of 24
        // units at scale 1 and 0.083 mm per unit are 2.0 mm high and pass; those of 22 have 1.8 mm
        // and are a fault.
        const float height = smallest * glm::length(glm::vec2(label.Object().ToWorld()[1])) * Screen_.PerUnit(canvas);
        Note(Result.SmallestText, height, what);
        if (height < LeastText) Fault("letters of {:.1f} mm: {}", height, what);
        // On a scrolling page a cut text is no fault, as the player can bring it in. Elsewhere a
        // text that is still within the screen must have been cut by a mask.
        if (!view.Scrolls && !box.LiesIn(view.Inside))
            Fault("text {}: {}", box.LiesIn(Screen_.All()) ? "cut off" : "outside of the screen", what);
        if (label.Overflow() != TextOverflow::Shown && IsShortened(label)) Fault("text shortened: {}", what);
        else if (const Box place = Screen_.BoxOf(label.Object(), canvas); !box.LiesIn({place.Low - Spill, place.High + Spill}))
            Fault("text larger than its place: {}", what);
    }

    // A wrapped text runs out of height, an unwrapped one out of width; half a unit is allowed for
    // rounding.
    static bool IsShortened(const Label& label) {
        const glm::vec2 room = label.Object().GetRect()->Size() + 0.5f;
        return label.Wrap() ? label.PreferredHeight() > room.y : label.PreferredWidth() > room.x;
    }

    void AddButton(const Selectable& button, const Canvas& canvas) {
        Box box = Screen_.BoxOf(button.Object(), canvas);
        // Comes before the measuring, so that a small button with a large picture that catches the
        // pointer has the size of both.
        AddTouched(button.Object(), canvas, box);
        if (box.IsEmpty()) return;
        const View view = ViewOf(button.Object(), canvas, Screen_);
        if (view.Hides(box)) return;

        // The whole box, even where a mask hides a part of it.
        const float size = std::min(box.Size().x, box.Size().y);
        const std::string what = button.Object().Path();
        Note(Result.SmallestButton, size, what);
        if (size < LeastButton - Tolerance) Fault("button of {:.1f} mm: {}", size, what);
        if (view.Scrolls) return;
        // Fingers aim at the middle; the border may well reach beyond the screen's.
        const glm::vec2 middle = (box.Low + box.High) * 0.5f, half = glm::min(box.Size(), glm::vec2(Aim)) * 0.5f;
        // A square of 4 mm about the middle, or less where the button itself is smaller.
        const Box aimedAt{middle - half, middle + half};
        if (!aimedAt.LiesIn(view.Inside)) Fault("button outside of the screen: {}", what);
        else if (IsNearCorner(aimedAt)) Fault("button within {} mm of a round corner: {}", CornerGap, what);
    }

    /// Pictures that stand out of a button belong to it.
    void AddTouched(const SceneObject& object, const Canvas& canvas, Box& box) const {
        // A child with a PointerArea of its own is left out with all below it. A graphic that
        // doesn't catch the pointer adds nothing, but its children are still visited.
        for (const auto& child : object.Children()) {
            if (!child->IsActive() || !child->GetRect() || child->Get<PointerArea>()) continue;
            const auto graphic = child->Get<Graphic>();
            if (graphic && graphic->CatchesPointer) box.Add(Screen_.BoxOf(*child, canvas));
            AddTouched(*child, canvas, box);
        }
    }

    bool IsNearCorner(const Box& box) const {
        const glm::vec2 size = Screen_.All().Size();
        // As if each corner were the lower left one.
        const glm::vec2 nearest = glm::min(box.Low, size - box.High);
        // The arc's centre is 6 mm from both edges, so a point up to 3 mm from that centre keeps 3
        // mm from the arc. With `nearest` at (4, 4) the distance is 2.8 and all is well; at (3, 3)
        // it is 4.2 and too near. Beyond 6 mm on either axis there is no arc.
        return nearest.x < CornerRadius && nearest.y < CornerRadius && glm::length(CornerRadius - nearest) > CornerRadius - CornerGap;
    }

    static void Note(HandheldCheck::Part& smallest, float millimetres, const std::string& what) {
        // An empty What means that nothing was noted yet; the 0 in Millimetres would otherwise
        // beat every real size.
        if (smallest.What.empty() || millimetres < smallest.Millimetres) smallest = {millimetres, what};
    }
    template <class... Args>
    void Fault(fmt::format_string<Args...> text, Args&&... args) {
        Result.Faults.push_back(fmt::format(text, std::forward<Args>(args)...));
    }

    const Screen Screen_;
    std::vector<Thing> Texts_;
};

} // namespace

HandheldCheck HandheldCheck::Now() {
    Check check;
    // Before the texts are added, because their heights take in the tree index at that moment.
    ObjectLoop::NumberTree();
    for (const auto& root : ObjectLoop::Roots()) check.Add(*root);
    check.AddCovered();
    check.AddGround();
    // A member isn't moved out by a plain return; it would be copied.
    return std::move(check.Result);
}

// Leaves out the ground and the covered texts, and with them the numbering: the heights are noted
// but not compared.
HandheldCheck HandheldCheck::PartByPart() {
    Check check;
    for (const auto& root : ObjectLoop::Roots()) check.Add(*root);
    return std::move(check.Result);
}

HandheldCheck HandheldCheck::Of(const SceneObject& branch) {
    Check check;
    check.Add(branch);
    return std::move(check.Result);
}

} // namespace engine
