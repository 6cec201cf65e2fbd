#pragma once

#include "chart/IStageComponentResetter.h"
#include "engine/content/Asset.h"
#include "foundation/ColorExtensions.h"
#include "foundation/Singletons.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>

namespace engine {
class Graphic;
class Image;
class Label;
class Picture;
class Template;
} // namespace engine

namespace QuorBrindlex {

/// One text or picture of a story board. Each value can be read and set on the live object.
class StoryBoardElementBaseController : public Component {
public:
    float Pivot_X() const;
    void SetPivot_X(float value);
    float Pivot_Y() const;
    void SetPivot_Y(float value);
    float Pos_X() const;
    void SetPos_X(float value);
    float Pos_Y() const;
    void SetPos_Y(float value);
    float Height() const;
    void SetHeight(float value);
    float Width() const;
    void SetWidth(float value);
    /// The angles as last set, which replace the template's own.
    float Rot_X() const { return Rot_.x; }
    void SetRot_X(float value);
    float Rot_Y() const { return Rot_.y; }
    void SetRot_Y(float value);
    float Rot_Z() const { return Rot_.z; }
    void SetRot_Z(float value);
    float Scale_X() const;
    void SetScale_X(float value);
    float Scale_Y() const;
    void SetScale_Y(float value);
    /// Its place among its layer's elements; later ones lie above.
    int GetOrder() const;
    void SetOrder(int value);

private:
    glm::vec3 Rot_{0};
    DATA(StoryBoardElementBaseController)
};

class StoryBoardGraphicElementController : public StoryBoardElementBaseController {
public:
    Color GetColor() const;
    void SetColor(const Color& color);

protected:
    Ref<engine::Graphic> Graphic_;
    bool HasOwnColor_ = false;
    DATA(StoryBoardGraphicElementController, Graphic_)
};

class StoryBoardImageController : public StoryBoardGraphicElementController {
public:
    /// None leaves a plain rectangle in the element's colour. An element without a colour, unseen until then, shows the picture as it is.
    void SetTexture(const std::shared_ptr<engine::Picture>& texture);

private:
    Ref<engine::Image> RawImage_;
    DATA(StoryBoardImageController, RawImage_)
};

class StoryBoardTextController : public StoryBoardGraphicElementController {
public:
    void SetText(const std::string& text);
    /// By number: 0 the title font, 1 and 2 the text fonts.
    void SetFont(int font);
    float FontSize() const;
    void SetFontSize(float value);
    float CharacterSpacing() const;
    void SetCharacterSpacing(float value);
    float WordSpacing() const;
    void SetWordSpacing(float value);
    float LineSpacing() const;
    void SetLineSpacing(float value);
    float ParagraphSpacing() const;
    void SetParagraphSpacing(float value);
    void SetAlignment(int value);
    void SetWeight(int value);
    int Style() const;
    /// Combined with the present style: added, or toggled while that is bold.
    void SetStyle(int value);

private:
    Ref<engine::Label> TextLabel_;
    DATA(StoryBoardTextController, TextLabel_)
};

/// One layer: the container of its elements.
class StoryBoardElementsController : public Component, public IStageComponentResetter {
public:
    /// Its local values stay; it becomes the topmost.
    void SetChild(StoryBoardElementBaseController& controller);
    void Reset() override;

private:
    DATA(StoryBoardElementsController)
};

/// Knows the elements by their identifiers, and the three layers "background", "main" and "ui".
class StoryBoardMainManager : public SinglotenComponent<StoryBoardMainManager>, public IStageComponentResetter {
public:
    /// An identifier that is taken keeps its element, whatever its kind.
    void InitializeTextController(const std::string& elementID);
    void InitializeImageController(const std::string& elementID);
    bool HasElement(std::string_view elementID) const { return ElementDic_.contains(elementID); }
    template <class T>
    Ref<T> GetElement(std::string_view elementID) const {
        const Ref<StoryBoardElementBaseController> element = Find(elementID);
        T* wanted = dynamic_cast<T*>(element.Get());
        if (!wanted) RaiseWrongKind(elementID);
        return wanted;
    }
    void ChangeElementLayer(std::string_view elementID, std::string_view newLayer);
    void Reset() override;

private:
    void Awake() override;
    void Initialize(const std::string& elementID, const std::shared_ptr<engine::Template>& from);
    Ref<StoryBoardElementBaseController> Find(std::string_view elementID) const;
    [[noreturn]] static void RaiseWrongKind(std::string_view elementID);

    std::shared_ptr<engine::Template> TextControllerTemplate_, ImageControllerTemplate_;
    Ref<StoryBoardElementsController> BackgroundController_, MainController_, UIController_;
    std::map<std::string, Ref<StoryBoardElementsController>, std::less<>> StoryBoardDic_;
    std::map<std::string, Ref<StoryBoardElementBaseController>, std::less<>> ElementDic_;
    DATA(StoryBoardMainManager, TextControllerTemplate_, ImageControllerTemplate_, BackgroundController_, MainController_, UIController_)
};

} // namespace QuorBrindlex
