// The scene "ViewStagePosition": chart authors lay out the trails, move camera and stage and try effects, and take what they find into
// their charts through the clipboard. Nothing is saved.
#include "core/audio/AudioManager.h"
#include "core/catalogue/CameraEffectVariables.h"
#include "devtools/CharterAssets.h"
#include "devtools/TellFailure.h"
#include "engine/base/Text.h"
#include "engine/input/Input.h"
#include "engine/platform/Clipboard.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/ui/Slider.h"
#include "foundation/QuorEasing.h"
#include "stage/StageCameraPostProcessAccesser.h"
#include "stage/StageMainCameraController.h"
#include "stage/StageTrailsManager.h"
#include "ui/AskForStringInputMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ValueSelectors.h"

namespace QuorBrindlex {

using engine::Button, engine::Clipboard, engine::Label, engine::Slider;

static std::string TextOf(float value) { return FloatExtensions::ToInvariantString(value); }

/// Comes out of the screen's edge and goes back there.
class ViewStagePanel : public Component {
    // The place that the scene gives the panel is the hidden one; Way_ leads from there to where
    // it is shown.
    void Started() override {
        Start_ = Object().GetRect()->AnchoredPosition();
        ShowButton_->OnClick(this, [this] { Show(); });
    }
    // Turns the panel round: from 0 to 1 when it is hidden, from 1 to 0 when it is shown.
    // IsShowing_ changes when the animation ends, so on the way it still names the side that the
    // panel left.
    void Show() {
        Animation_.Stop();
        const float from = IsShowing_ ? 1 : 0;
        Animation_ = engine::StartAnimation(
            this, 0.3f, [=, this](float progress) { PutAt(QuorEasing::EaseInOutSine(from, 1 - from, progress)); },
            [this] { IsShowing_ = !IsShowing_; }, engine::StepClock::Unscaled);
    }
    // Hidden on its way, it has arrived.
    void Disabled() override {
        // A panel disabled on its way does at once what the end of the animation would have done.
        // Halfway out, IsShowing_ turns from false to true and the panel is put at 1, so the next
        // Show starts from a place that fits the flag.
        if (!Animation_.IsRunning()) return;
        IsShowing_ = !IsShowing_;
        PutAt(IsShowing_ ? 1 : 0);
    }
    void PutAt(float part) { Object().GetRect()->SetAnchoredPosition(Start_ + Way_ * std::clamp(part, 0.f, 1.f)); }
    Ref<Button> ShowButton_;
    glm::vec2 Way_{0};
    DATA(ViewStagePanel, ShowButton_, Way_)
    glm::vec2 Start_{0};
    bool IsShowing_ = false;
    engine::Routine Animation_;
};
COMPONENT(ViewStagePanel)

/// Three steppers for the three numbers of a place or of angles, and buttons that copy one of them.
class TransformVector3Controller : public Component {
public:
    using Get = std::function<Vector3()>;
    using Set = std::function<void(const Vector3&)>;
    // Ties each stepper to one component of a vector that get and set exchange as a whole. The
    // functions are copied into the handlers, so what they refer to has to outlive this call.
    // Without copy, the copy buttons are hidden; that matters, because their handler would call an
    // empty std::function, which throws.
    void AssignFunctionality(const Get& get, const Set& set, const std::function<void(int component, float value)>& copy = {}) {
        for (int i = 0; i < 3; ++i) {
            Inputs_.at(std::size_t(i))
                ->AssignFunctionality([=] { return get()[i]; },
                                      [=](float value) {
                                          // Reads the vector anew, so the other two components
                                          // keep their present values: at (1, 2, 3), a 2.25 from
                                          // the second stepper is set as (1, 2.25, 3).
                                          Vector3 changed = get();
                                          changed[i] = value;
                                          set(changed);
                                      },
                                      SmallStep_, LargeStep_, "0.00");
            Inputs_[std::size_t(i)]->AssignRightMostSelectorText("+" + TextOf(LargeStep_));
            Inputs_[std::size_t(i)]->AssignRightSelectorText("+" + TextOf(SmallStep_));
            CopyButtons_.at(std::size_t(i))->Object().SetActive(bool(copy));
            CopyButtons_[std::size_t(i)]->OnClick(this, [=] { copy(i, get()[i]); });
        }
    }

private:
    std::vector<Ref<FloatFourButtonSelectorWithInput>> Inputs_;
    std::vector<Ref<Button>> CopyButtons_;
    float SmallStep_ = 0.25f, LargeStep_ = 1;
    DATA(TransformVector3Controller, Inputs_, CopyButtons_, SmallStep_, LargeStep_)
};
COMPONENT(TransformVector3Controller)

class ViewStageManager : public Component {
    void Started() override {
        ExplainButton_->OnClick(this, [] { engine::Start(NoticeMenu::DisplayAsync("（電腦版上）H鍵 -> 快速隱藏UI")); });
        ReturnButton_->OnClick(
            this, [] { LoadingScreen::LoadSceneWtihTransition(SceneNames::CollectionMenu, true, 0.75f, LoadingScreenMode::Center); });
    }
    Task<> Run() override {
        // Without a loading screen the music is left as it is, too. Otherwise both tasks run at
        // the same time, and Run ends with the slower one.
        if (!LoadingScreen::Instance) co_return;
        co_await engine::WhenAll{LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreenMode::Center),
                                 AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.2f)};
    }
    void Update() override {
        if (!engine::Input::WentDown(engine::Key::H)) return;
        // Each menu is turned by its own state, so menus that differ swap instead of becoming
        // alike.
        for (const auto& menu : Menus_) menu->SetActive(!menu->IsActiveSelf());
    }
    Ref<Button> ExplainButton_, ReturnButton_;
    std::vector<Ref<SceneObject>> Menus_;
    DATA(ViewStageManager, ExplainButton_, ReturnButton_, Menus_)
};
COMPONENT(ViewStageManager)

// --- The trails ---------------------------------------------------------------------------------------------------------------------

class ViewStagePositionMenuManager : public Component {
    void Started() override;
    void SelectTrail(NotePosition trail);
    static void ResetTrail(NotePosition trail);
    static Task<> PasteAsync();
    static Task<> KeepAsync();
    static Task<> ChooseAsync();

    std::vector<Ref<Button>> TrailButtons_; // by `NotePosition`
    Ref<Label> CurrentSelectedTitle_;
    Ref<TransformVector3Controller> PositionController_, AngleController_;
    Ref<Button> SetTrailPositionButton_, ResetCurrentTrailButton_, ResetAllTrailsButton_, CopyButton_, KeepButton_, ChooseButton_;
    DATA(ViewStagePositionMenuManager, TrailButtons_, CurrentSelectedTitle_, PositionController_, AngleController_, SetTrailPositionButton_,
         ResetCurrentTrailButton_, ResetAllTrailsButton_, CopyButton_, KeepButton_, ChooseButton_)
    NotePosition Current_ = NotePosition::LeftTop;
};
COMPONENT(ViewStagePositionMenuManager)

static TrailPosition ClassicHexagon() {
    // A copy, so the layout handed on is not the library's own entry.
    return StagePositionLibrary::GetDefaulTrailPositionLibrary().at(StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON).Copy();
}

// The layout is set first, as the steppers read their values from StageTrailsManager, which holds
// the trails; this menu only knows which one is chosen. In here, Component means the enum of axes
// and not the base class.
void ViewStagePositionMenuManager::Started() {
    using Component = Vector3Extension::Vector3Component;
    StageTrailsManager::SetTrailPosition(ClassicHexagon());
    for (std::size_t i = 0; i < TrailButtons_.size(); ++i) TrailButtons_[i]->OnClick(this, [this, i] { SelectTrail(NotePosition(i)); });
    // Current_ is read at each call, so choosing another trail redirects the steppers without
    // assigning them again.
    PositionController_->AssignFunctionality([this] { return StageTrailsManager::GetTrailPosition(Current_); },
                                             [this](const Vector3& position) {
                                                 // The manager is given one axis at a time, so all
                                                 // three are written although a stepper changes just
                                                 // one.
                                                 for (int i = 0; i < 3; ++i)
                                                     StageTrailsManager::SetTrailPosition(Current_, position[i], Component(i));
                                             });
    AngleController_->AssignFunctionality([this] { return StageTrailsManager::GetTrailAngle(Current_); },
                                          [this](const Vector3& angle) {
                                              for (int i = 0; i < 3; ++i)
                                                  StageTrailsManager::SetTrailAngle(Current_, angle[i], Component(i));
                                          });
    CopyButton_->OnClick(this, [] { Clipboard::SetText(StageTrailsManager::GetCurrentTrailPositionDefinitionString()); });
    // This handler and the next two return their task. Wrapped in TellFailureAsync, an error in it
    // ends as a notice.
    KeepButton_->OnClick(this, [] { return TellFailureAsync(KeepAsync()); });
    ChooseButton_->OnClick(this, [] { return TellFailureAsync(ChooseAsync()); });
    SetTrailPositionButton_->OnClick(this, [] { return TellFailureAsync(PasteAsync()); });
    ResetCurrentTrailButton_->OnClick(this, [this] { ResetTrail(Current_); });
    ResetAllTrailsButton_->OnClick(this, [] { StageTrailsManager::SetTrailPosition(ClassicHexagon()); });
    SelectTrail(NotePosition::LeftTop);
}

// Expects the buttons in the order of NotePosition. The button of the chosen trail is disabled,
// which marks it.
void ViewStagePositionMenuManager::SelectTrail(NotePosition trail) {
    Current_ = trail;
    CurrentSelectedTitle_->SetText(engine::NameOf(trail));
    for (std::size_t i = 0; i < TrailButtons_.size(); ++i) TrailButtons_[i]->SetInteractable(NotePosition(i) != trail);
}

void ViewStagePositionMenuManager::ResetTrail(NotePosition trail) {
    const auto start = ClassicHexagon().GetTrailRectTransformInfo(int(trail));
    for (int i = 0; i < 3; ++i) {
        StageTrailsManager::SetTrailPosition(trail, start.Position[i], Vector3Extension::Vector3Component(i));
        StageTrailsManager::SetTrailAngle(trail, start.EulerAngle[i], Vector3Extension::Vector3Component(i));
    }
}

// Blank text changes nothing. Parsing comes before the layout is set, so if it throws, the trails
// stay as they were.
Task<> ViewStagePositionMenuManager::PasteAsync() {
    const std::string text = co_await AskForStringInputMenu::Instance->AskForStringAsync("Enter Stage Position Chart Format String", "");
    if (engine::IsBlank(text)) co_return;
    StageTrailsManager::SetTrailPosition(TrailPosition::Parse(engine::Split(text, ' ')));
}

// Wraps the present layout in a definition named layout, since the menu is given text in the
// format of charts.
Task<> ViewStagePositionMenuManager::KeepAsync() {
    co_await AddToCharterAssetMenu::Instance->ShowAsync(
        StagePositionDefinition("layout", StageTrailsManager::CurrentTrailPosition).ToChartFormat());
}

// Asks for the directories again at each call and sorts them by name in the map. When nothing is
// chosen, the result is empty and the trails stay as they are.
Task<> ViewStagePositionMenuManager::ChooseAsync() {
    std::map<std::string, CharterAssetHelper::StagePositions> library;
    for (const std::string& name : CharterAssetHelper::GetDirectoryNames())
        library[name] = CharterAssetHelper::GetStagePositionsFromDirectory(name);
    if (const auto chosen = co_await CharterAssetSelectMenu::Instance->SelectAssetAsync(std::move(library)))
        StageTrailsManager::SetTrailPosition(chosen->NewTrailPosition);
}

// --- The camera and the stage -------------------------------------------------------------------------------------------------------

class ViewStageMoveMenu : public Component {
    // Holds what differs between camera and stage, so that Started can wire both in the same way.
    // A reset goes to StartPosition and to angles of 0.
    struct Pose {
        const char* Keyword; // of its chart lines
        TransformVector3Controller::Get Position, Angle;
        TransformVector3Controller::Set SetPosition, SetAngle;
        Vector3 StartPosition;
    };
    // Index 0 is the camera and 1 the stage; the lists that the scene fills have to follow that
    // order.
    static const std::array<Pose, 2>& Poses();
    void Started() override;
    void Use(std::size_t pose);

    std::vector<Ref<SceneObject>> Menus_; // the camera's and the stage's, each with its two vectors
    std::vector<Ref<Button>> MenuButtons_, ResetButtons_;
    std::vector<Ref<TransformVector3Controller>> PositionControllers_, AngleControllers_;
    DATA(ViewStageMoveMenu, Menus_, MenuButtons_, ResetButtons_, PositionControllers_, AngleControllers_)
};
COMPONENT(ViewStageMoveMenu)

const std::array<ViewStageMoveMenu::Pose, 2>& ViewStageMoveMenu::Poses() {
    // The instance is looked up in each call. The poses are static and outlive a scene, so a
    // reference kept in them could point to the camera of an earlier one.
    const auto camera = []() -> StageMainCameraController& { return *StageMainCameraController::Instance; };
    static const std::array<Pose, 2> poses{
        {{"s_movecamera", [=] { return camera().CameraPosition(); }, [=] { return camera().CameraEularAngle(); },
          [=](const Vector3& position) { camera().SetCameraPosition(position); },
          [=](const Vector3& angle) { camera().SetCameraEularAngle(angle); }, StageMainCameraController::INITIAL_POSITION},
         {"s_movestage", StageTrailsManager::GetStagePosition, StageTrailsManager::GetStageEularAngle, StageTrailsManager::SetStagePosition,
          StageTrailsManager::SetStageEularAngle, Vector3(0)}}};
    return poses;
}

void ViewStageMoveMenu::Started() {
    for (std::size_t i = 0; i < Poses().size(); ++i) {
        // A reference into the static array stays valid, so the handlers below may capture it.
        const Pose& pose = Poses()[i];
        // Called in two steps: here with the kind of value, later by a copy button with component
        // and value. Component 1 of the camera's position gives a line that starts with "a
        // s_movecamera abs_position Y 0 0", followed by the value and "linear".
        const auto copy = [&pose](const char* what) {
            return [&pose, what](int component, float value) {
                Clipboard::SetText(fmt::format("a {} {} {} 0 0 {} linear", pose.Keyword, what, "XYZ"[component], TextOf(value)));
            };
        };
        PositionControllers_.at(i)->AssignFunctionality(pose.Position, pose.SetPosition, copy("abs_position"));
        AngleControllers_.at(i)->AssignFunctionality(pose.Angle, pose.SetAngle, copy("abs_angle"));
        const auto reset = [&pose] {
            pose.SetPosition(pose.StartPosition);
            pose.SetAngle(Vector3(0));
        };
        // Run once here, so the scene starts in the same pose that the button brings back.
        reset();
        ResetButtons_.at(i)->OnClick(this, reset);
        MenuButtons_.at(i)->OnClick(this, [this, i] { Use(i); });
    }
    Use(0);
}

// Menus_ and MenuButtons_ run in parallel, so there have to be at least as many buttons as menus.
void ViewStageMoveMenu::Use(std::size_t pose) {
    for (std::size_t i = 0; i < Menus_.size(); ++i) {
        Menus_[i]->SetActive(i == pose);
        MenuButtons_[i]->SetInteractable(i != pose);
    }
}

// --- The effects of the cameras -----------------------------------------------------------------------------------------------------

/// One effect of the chosen camera: a slider, or four of them for a colour, whose parts are shown from 0 to 256 as charts write them.
class GenericCameraEffectInputField : public Component {
public:
    void UpdateView(const std::string& camera);

private:
    void Created() override;
    void Copy() const;
    void Write();
    // The number of sliders decides the kind: four are a colour; otherwise the effect takes its
    // value from the first slider.
    bool IsColor() const { return Sliders_.size() == 4; }
    CameraEffectVariablesHelper Variables() const {
        return CameraEffectVariablesHelper(StageCameraPostProcessAccesser::Instance->GetCameraEffect(CurrentCamera_));
    }
    void Show(const engine::Color& color);

    // 256 on a slider is 1.0 in a colour, 128 is 0.5.
    static constexpr float ColorUnits = 256;
    std::string Key_;
    Ref<Label> Title_;
    std::vector<Ref<Slider>> Sliders_;
    Ref<Button> CopyButton_, ResetButton_;
    DATA(GenericCameraEffectInputField, Key_, Title_, Sliders_, CopyButton_, ResetButton_)
    std::string CurrentCamera_;
};
COMPONENT(GenericCameraEffectInputField)

void GenericCameraEffectInputField::Created() {
    Title_->SetText(Key_);
    CopyButton_->OnClick(this, [this] { Copy(); });
    // Sets only the sliders; their change handler carries the default on to the camera through
    // Write.
    ResetButton_->OnClick(this, [this] {
        if (IsColor()) Show(CameraEffectVariablesHelper::GetVariableDefaultValue<engine::Color>(Key_));
        else Sliders_[0]->SetValue(CameraEffectVariablesHelper::GetVariableDefaultValue<float>(Key_));
    });
    // Write reads the sliders itself, because a colour needs all four parts at once; the value
    // passed in is not used.
    for (const auto& slider : Sliders_) slider->OnChange(this, [this](float) { Write(); });
}

// Loads a camera's values into the sliders. Write gives up while CurrentCamera_ is empty;
// otherwise a half-filled colour could go to the camera chosen before. Variables() looks up that
// same name and cannot serve here, so the helper is made from the argument. The name is set last,
// when the sliders are complete.
void GenericCameraEffectInputField::UpdateView(const std::string& camera) {
    CurrentCamera_.clear(); // what the sliders are set to now is no change of the camera
    const CameraEffectVariablesHelper variables(StageCameraPostProcessAccesser::Instance->GetCameraEffect(camera));
    if (IsColor()) Show(variables.GetVariableValue<engine::Color>(Key_));
    else Sliders_[0]->SetValue(variables.GetVariableValue<float>(Key_));
    CurrentCamera_ = camera;
}

// The sliders have to stand in the order red, green, blue, alpha, and there may be no more than
// four.
void GenericCameraEffectInputField::Show(const engine::Color& color) {
    const float parts[] = {color.R, color.G, color.B, color.A};
    for (std::size_t i = 0; i < Sliders_.size(); ++i) Sliders_[i]->SetValue(parts[i] * ColorUnits);
}

void GenericCameraEffectInputField::Write() {
    if (CurrentCamera_.empty()) return;
    const auto part = [&](std::size_t i) { return Sliders_[i]->Value() / ColorUnits; };
    if (IsColor()) Variables().GetColorSetter(Key_)({part(0), part(1), part(2), part(3)});
    else Variables().GetFloatSetter(Key_)(Sliders_[0]->Value());
}

// The author fills in when it begins and how long it takes.
void GenericCameraEffectInputField::Copy() const {
    // The values go out as the sliders hold them, not divided by 256: half red with full alpha
    // becomes 128_0_0_256. A single slider gives one number without an underscore.
    std::vector<std::string> values;
    for (const auto& slider : Sliders_) values.push_back(TextOf(slider->Value()));
    Clipboard::SetText(fmt::format("a cameraeffect {} {} {} s d linear", CurrentCamera_, Key_, fmt::join(values, "_")));
}

class ViewStageCameraEffectManager : public Component {
    void Started() override {
        for (const auto& button : CameraButtons_) {
            // The name of the button's object is the identifier by which the camera's effects are
            // looked up.
            const std::string camera = button->Object().Name;
            button->OnClick(this, [this, camera] { ChangeCurrentControlledCamera(camera); });
        }
        ChangeCurrentControlledCamera("main");
    }
    void ChangeCurrentControlledCamera(const std::string& identifier) {
        CurrentCameraText_->SetText(identifier);
        // Fields on hidden objects are included; left out, they would still write to the former
        // camera once shown.
        for (const auto& field : Object().FindAll<GenericCameraEffectInputField>(engine::Search::InactiveToo))
            field->UpdateView(identifier);
    }
    Ref<Label> CurrentCameraText_;
    std::vector<Ref<Button>> CameraButtons_; // with the cameras' names
    DATA(ViewStageCameraEffectManager, CurrentCameraText_, CameraButtons_)
};
COMPONENT(ViewStageCameraEffectManager)

} // namespace QuorBrindlex
