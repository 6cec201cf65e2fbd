/*
 * Holds a camera's image effects, cuts them to their ranges and hands them to the shader. A single
 * table links each float effect's chart key, member, range and uniform, and setting, drawing,
 * lookup by name and transitions all go through it. The colour is no float and so takes a path of
 * its own beside the table. Named setters and transitions end in the controller's own setters, so
 * the same limits hold however a value arrives.
 */
#include "core/catalogue/CameraEffectVariables.h"

#include "engine/base/Text.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(CameraRendererEffectVariableController)
DATA_READER(CameraEffectVariableValueCollection)

using Values = CameraEffectVariableValueCollection;

namespace {

// The pointer to member lets one loop or search reach any float of any collection, without a case
// for each effect.
struct VariableInfo {
    const char* Key;
    float Values::* Member;
    float Lowest, Highest;
    const char* Uniform;
};

constexpr float LargestBlur = 0.022f; // of the picture's height

// A new float effect needs a row here, or it gets no key, no uniform and no part in transitions,
// and Set can't look up its range.
constexpr VariableInfo Variables[] = {
    {"glitch", &Values::Glitch, 0, 1, "_Glitch"},
    {"arcade", &Values::ArcadeScreen, 0, 1, "_Arcade"},
    {"artefact_fade", &Values::ArtefactFade, 0, 1, "_ArtefactFade"},
    {"artefact_colorisation", &Values::ArtefactColorisation, -10, 10, "_ArtefactColorisation"},
    {"artefact_parasite", &Values::ArtefactParasite, 0, 10, "_ArtefactParasite"},
    {"artefact_noise", &Values::ArtefactNoise, -10, 10, "_ArtefactNoise"},
    {"contrast", &Values::Contrast, 0, 10, "_Contrast"},
    {"brightness", &Values::Brightness, 0, 10, "_Brightness"},
    {"saturation", &Values::Saturation, 0, 10, "_Saturation"},
    {"chromatical_fade", &Values::ChromaticalFade, 0, 1, "_ChromaticalFade"},
    {"chromatical_intensity", &Values::ChromaticalIntensity, 0, 1, "_ChromaticalIntensity"},
    {"chromatical_speed", &Values::ChromaticalSpeed, 0, 3, "_ChromaticalSpeed"},
    {"grayscale", &Values::GrayScale, 0, 1, "_GrayScale"},
    {"movienoise", &Values::MovieNoise, 0, 1, "_MovieNoise"},
    {"fisheye", &Values::FishEye, 0, 1, "_FishEye"},
    {"blur", &Values::Blur, 0, 1, "_Blur"},
    {"vignette", &Values::Vignette, 0, 1, "_Vignette"},
};

constexpr const char* ColorKey = CameraEffectVariablesHelper::EffectIdentifierString::Color;

// The match is exact and the keys are lower case, so callers lower theirs first. The colour's key
// gives null, as it has no row.
const VariableInfo* FindVariable(std::string_view key) {
    const auto found = std::ranges::find(Variables, key, [](const VariableInfo& variable) { return std::string_view(variable.Key); });
    return found == std::end(Variables) ? nullptr : found;
}

template <class T>
T Read(const Values& values, std::string_view key, std::string_view problem) {
    constexpr bool wantsColor = std::same_as<T, Color>;
    const std::string lower = engine::ToLower(key);
    const VariableInfo* variable = FindVariable(lower);
    // Unknown keys must go first: after this line, a missing row can only mean the colour.
    if (!variable && lower != ColorKey) throw engine::ArgumentError("{}{}", problem, lower);
    // Both sides are equal just when the kinds disagree. Asking for a float by "Color" finds no
    // row, so false equals false and it throws; asking for a colour by "blur" gives true on both
    // sides. A float read that gets past here therefore has a row to follow.
    if (wantsColor == bool(variable)) throw engine::InvalidCastError("{} is {}", lower, variable ? "a number" : "a colour");
    if constexpr (wantsColor) return values.Color;
    else return values.*variable->Member;
}

} // namespace

// --- The effects of one camera -------------------------------------------------------------------------------------------------------

void CameraRendererEffectVariableController::Created() { Effects_.Program = engine::Assets::Get<engine::Shader>("CameraEffects"); }

void CameraRendererEffectVariableController::Set(Variable variable, float value) {
    // The result is used without a test for the end, which relies on each float member having its
    // row.
    const auto info = std::ranges::find(Variables, variable, &VariableInfo::Member);
    Values_.*variable = std::clamp(value, info->Lowest, info->Highest);
    // The blur keeps its own spread, which has to follow the value: 0.5 gives 0.011. Reset leaves
    // the spread as it was, which doesn't show, since a Blur of 0 runs no blur pass.
    if (variable == &Values::Blur) Blur_.SetSpread(Values_.Blur * LargestBlur);
}

bool CameraRendererEffectVariableController::HasOthers() const {
    const Values& v = Values_;
    // These figures repeat the defaults of the collection and must change with them, or an idle
    // camera would pay for a pass. Blur is left out because it has its own passes. The artefact
    // and chromatical settings other than the two fades don't ask for a pass by themselves.
    return v.Glitch > 0 || v.ArcadeScreen > 0 || v.ArtefactFade > 0 || v.Contrast != 1 || v.Brightness != 1 || v.Saturation != 1 ||
           v.ChromaticalFade > 0 || v.Color.A != 0 || v.GrayScale > 0 || v.MovieNoise > 0 || v.FishEye != 0.5f || v.Vignette > 0;
}

const engine::Material& CameraRendererEffectVariableController::Pass(int index) {
    // Blur passes come first and the effects last: with two blur passes, index 2 is the effects
    // pass, and without blur it is index 0.
    if (index < BlurPassCount()) return Blur_.Pass(index);
    for (const VariableInfo& variable : Variables) Effects_.Values.Set(variable.Uniform, Values_.*variable.Member);
    // SetColor stores the colour uncut, so it is brought into 0 to 1 only here.
    Effects_.Values.Set("_Tint", glm::clamp(Values_.Color.Vector(), 0.f, 1.f));
    return Effects_;
}

// --- By name -------------------------------------------------------------------------------------------------------------------------

const std::map<std::string, CameraEffectVariablesHelper::EffectType, std::less<>>& CameraEffectVariablesHelper::GetEffectTypes() {
    // Built once, on the first call, and shared by reference from then on.
    static const auto types = [] {
        std::map<std::string, EffectType, std::less<>> all{{ColorKey, EffectType::Color}};
        for (const VariableInfo& variable : Variables) all.emplace(variable.Key, EffectType::Float);
        return all;
    }();
    return types;
}

std::function<void(float)> CameraEffectVariablesHelper::GetFloatSetter(std::string_view key) const {
    const std::string lower = engine::ToLower(key);
    const VariableInfo* variable = FindVariable(lower);
    if (!variable) throw engine::ArgumentError("Not an available key for Camera Renderer Float Setter: {}", lower);
    // The key is resolved now, so a call costs no search by name. The function holds its own
    // reference to the controller and doesn't need this helper to live on.
    return [variables = Variables_, member = variable->Member](float value) { variables->Set(member, value); };
}

std::function<void(Color)> CameraEffectVariablesHelper::GetColorSetter(std::string_view key) const {
    const std::string lower = engine::ToLower(key);
    if (lower != ColorKey) throw engine::ArgumentError("Not an available key for Camera Renderer Float Setter: {}", lower);
    return [variables = Variables_](Color color) { variables->SetColor(color); };
}

template <class T>
T CameraEffectVariablesHelper::GetVariableValue(std::string_view key) const {
    return Read<T>(Variables_->GetAll(), key, "Not an available key for Camera Renderer Variable Getter: ");
}
// The template's body is in this source file, so other files can link only against the types
// instantiated here.
template float CameraEffectVariablesHelper::GetVariableValue(std::string_view) const;
template Color CameraEffectVariablesHelper::GetVariableValue(std::string_view) const;

template <class T>
T CameraEffectVariablesHelper::GetVariableDefaultValue(std::string_view key) {
    return Read<T>(Values(), key, "Not a valid key for Camera Renderer Variable Getter: ");
}
template float CameraEffectVariablesHelper::GetVariableDefaultValue(std::string_view);
template Color CameraEffectVariablesHelper::GetVariableDefaultValue(std::string_view);

Values CameraEffectVariableDataContainerLibrary::GetCameraEffectDataContainer(std::string_view identifier) {
    Values values;
    // Names are compared as they are, unlike effect keys: "Beyond Infinity" is unknown.
    if (identifier == "beyond infinity") {
        values.ArcadeScreen = 0.2f;
        values.MovieNoise = 0.3f;
    } else if (identifier != Default) throw engine::ArgumentError("there is no set of camera effects named \"{}\"", identifier);
    return values;
}

Values CameraEffectVariableDataContainerLibrary::GetCameraEffectDataContainerOrDefault(std::string_view identifier) {
    Values values;
    // If the lookup throws, the assignment never happens and the defaults above remain.
    engine::Guarded([] { return "the effects of a menu"; }, [&] { values = GetCameraEffectDataContainer(identifier); });
    return values;
}

// --- Transitions ---------------------------------------------------------------------------------------------------------------------

Task<> CameraEffectVariableAnimationHelper::PlayAnimationAsync(Ref<Component> caller,
                                                               Ref<CameraRendererEffectVariableController> effectController,
                                                               Values variableData, float durationInSecond,
                                                               std::function<float(float, float, float)> easingFunc, std::stop_token stop) {
    if (!easingFunc) easingFunc = &QuorEasing::EaseInOutSine;
    // A copy, since GetAll returns a reference to the very values that the steps below overwrite.
    const Values from = effectController->GetAll();
    co_await engine::Animate(
        caller, durationInSecond,
        [=, to = variableData](float progress) {
            // The camera may go away while the transition is still running.
            if (!effectController) return;
            // An easing that overshoots is cut, so 1.1 counts as 1 and no effect runs past its
            // target.
            const float eased = std::clamp(easingFunc(0, 1, progress), 0.f, 1.f);
            // Halfway, a Contrast going from 1 to 3 is set to 2. Going through Set also keeps the
            // blur's spread in step.
            for (const VariableInfo& variable : Variables)
                effectController->Set(variable.Member, glm::mix(from.*variable.Member, to.*variable.Member, eased));
            effectController->SetColor(Color::Mix(from.Color, to.Color, eased));
        },
        engine::StepClock::Unscaled, stop);
}

} // namespace QuorBrindlex
