#pragma once

#include "stage/ColorPalette.h"

#include <map>
#include <string>

namespace QuorBrindlex {

/// The words that stand for the texts on the stage.
struct StageText {
    static inline const std::map<std::string, TextObject, std::less<>> InputToTextObject{
        {"score", TextObject::Score},         {"accuracy", TextObject::Accuracy}, {"songname", TextObject::SongName},
        {"chartname", TextObject::ChartName}, {"composer", TextObject::Composer}, {"combo", TextObject::Combo}};
};

} // namespace QuorBrindlex
