#pragma once

#include "core/player/PlayerProgressInformation.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"

#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// For each kind of chart, how many of its charts the player has mastered.
class ChartsProgressDisplay : public Component {
public:
    struct Row {
        std::string ChartName;
        int CurrentCount, TotalCount;
    };
    void SetUpDisplay(const std::vector<Row>& rows);

private:
    std::shared_ptr<engine::Template> Row_;
    Ref<SceneObject> Content_;
    DATA(ChartsProgressDisplay, Row_, Content_)
};

/// Who the player is, and how far they have come in all packs together.
class PlayerSettingPlayerInformationUIManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void UpdateDisplay() override;
    Task<> UpdatePlayerInformationDisplay(PlayerProgressInformation information);
    Task<> SetPlayerNameAsync();

    Ref<engine::Button> SetPlayerNameButton_;
    Ref<engine::Label> PlayerNameText_, TotalScoreText_, TotalPlayTimeText_;
    Ref<ChartsProgressDisplay> FullComboChartsDisplay_, AllPerfectChartsDisplay_;
    DATA(PlayerSettingPlayerInformationUIManager, SetPlayerNameButton_, PlayerNameText_, TotalScoreText_, TotalPlayTimeText_,
         FullComboChartsDisplay_, AllPerfectChartsDisplay_)
};

} // namespace QuorBrindlex
