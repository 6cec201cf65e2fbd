#pragma once

#include "engine/graphics/Blur.h"
#include "engine/graphics/CameraFilter.h"
#include "engine/task/Task.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Singletons.h"

#include <functional>
#include <map>
#include <span>
#include <stop_token>
#include <string>
#include <string_view>

namespace QuorBrindlex {

/// Values for all image effects of a camera. Each begins where it changes nothing.
struct CameraEffectVariableValueCollection {
    float Glitch = 0, ArcadeScreen = 0, ArtefactFade = 0, ArtefactColorisation = 1, ArtefactParasite = 1, ArtefactNoise = 1, Contrast = 1,
          Brightness = 1, Saturation = 1, ChromaticalFade = 0, ChromaticalIntensity = 1, ChromaticalSpeed = 1;
    engine::Color Color{0, 0, 0, 0};
    float GrayScale = 0, MovieNoise = 0, FishEye = 0.5f, Blur = 0, Vignette = 0;
    DATA(CameraEffectVariableValueCollection, Glitch, ArcadeScreen, ArtefactFade, ArtefactColorisation, ArtefactParasite, ArtefactNoise,
         Contrast, Brightness, Saturation, ChromaticalFade, ChromaticalIntensity, ChromaticalSpeed, Color, GrayScale, MovieNoise, FishEye,
         Blur, Vignette)

    static CameraEffectVariableValueCollection GetDefaultDataContainer() { return {}; }
};

/// The built-in sets of values, which songs and packs name.
struct CameraEffectVariableDataContainerLibrary {
    static constexpr const char* Default = "default";
    static CameraEffectVariableValueCollection GetCameraEffectDataContainer(std::string_view identifier);
    /// The default for an unknown name, which goes to the log: a misspelt look must cost nobody the content.
    static CameraEffectVariableValueCollection GetCameraEffectDataContainerOrDefault(std::string_view identifier);
};

/// The image effects of the camera on its object. Values outside of an effect's range are cut. All effects together cost one pass over the
/// picture, a blur two small ones more; an effect at its default costs nothing.
class CameraRendererEffectVariableController : public engine::CameraFilter {
public:
    using Values = CameraEffectVariableValueCollection;
    using Variable = float Values::*;
    static constexpr engine::Color DefaultColor{0, 0, 0, 0};

    /// `effects.Set(&CameraEffectVariableValueCollection::Glitch, 0.4f)`
    void Set(Variable variable, float value);
    float Get(Variable variable) const { return Values_.*variable; }
    void SetColor(const engine::Color& color) { Values_.Color = color; }
    const engine::Color& GetColor() const { return Values_.Color; }
    const Values& GetAll() const { return Values_; }
    void Reset() { Values_ = {}; }

private:
    void Created() override;
    bool HasBlur() const { return Values_.Blur > 0; }
    bool HasOthers() const;
    bool IsNeeded() const override { return HasBlur() || HasOthers(); }
    int BlurPassCount() const { return HasBlur() ? Blur_.PassCount() : 0; }
    int PassCount() const override { return BlurPassCount() + HasOthers(); }
    const engine::Material& Pass(int index) override;
    float PassScale(int index) const override { return index < BlurPassCount() ? Blur_.PassScale(index) : 1; }

    Values Values_;
    engine::Blur Blur_;
    engine::Material Effects_;
    DATA(CameraRendererEffectVariableController)
};

/// The image effects of a camera by the names that charts use.
class CameraEffectVariablesHelper {
public:
    enum class EffectType { Float, Color };
    struct EffectIdentifierString {
        static constexpr const char *Glitch = "glitch", *Arcade = "arcade", *Artefact_fade = "artefact_fade",
                                    *Artefact_colorisation = "artefact_colorisation", *Artefact_parasite = "artefact_parasite",
                                    *Artefact_noise = "artefact_noise", *Contrast = "contrast", *Brightness = "brightness",
                                    *Saturation = "saturation", *Chromatical_fade = "chromatical_fade",
                                    *Chromatical_intensity = "chromatical_intensity", *Chromatical_speed = "chromatical_speed",
                                    *Color = "color", *Grayscale = "grayscale", *Movienoise = "movienoise", *Fisheye = "fisheye",
                                    *Blur = "blur", *Vignette = "vignette";
    };

    explicit CameraEffectVariablesHelper(CameraRendererEffectVariableController& variables) : Variables_(&variables) {}

    /// Every key with its kind.
    static const std::map<std::string, EffectType, std::less<>>& GetEffectTypes();

    std::function<void(float)> GetFloatSetter(std::string_view key) const;
    std::function<void(engine::Color)> GetColorSetter(std::string_view key) const;
    /// For a float or a colour; the wrong one raises an invalid-cast error.
    template <class T>
    T GetVariableValue(std::string_view key) const;
    template <class T>
    static T GetVariableDefaultValue(std::string_view key);

private:
    Ref<CameraRendererEffectVariableController> Variables_;
};

/// Eases a camera's effects to a set of values.
struct CameraEffectVariableAnimationHelper {
    static Task<> PlayAnimationAsync(Ref<Component> caller, Ref<CameraRendererEffectVariableController> effectController,
                                     CameraEffectVariableValueCollection variableData, float durationInSecond,
                                     std::function<float(float, float, float)> easingFunc = {}, std::stop_token stop = {});
};

} // namespace QuorBrindlex
