/*
 * Fills the player section of the settings: the name, the play time, the total score and two
 * tables that count full combos and all perfects over all packs. Each refresh reads the player's
 * progress anew and runs as a task, so name and play time appear at once, while tables and score
 * wait for the achievements to load. Changing the name ends in the same refresh. The table
 * component draws the rows it is given by position and knows nothing of packs or scores.
 */
#include "menus/settings/PlayerSettingPlayerInformationUIManager.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerNameValidator.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "engine/text/TextTag.h"
#include "engine/ui/Image.h"
#include "foundation/StringExtensions.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "menus/selection/ChartMenuColorHelper.h"
#include "ui/AskForStringInputMenu.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(PlayerSettingPlayerInformationUIManager)
COMPONENT(ChartsProgressDisplay)

void PlayerSettingPlayerInformationUIManager::AssignFunctionality() {
    SetPlayerNameButton_->OnClick(this, &PlayerSettingPlayerInformationUIManager::SetPlayerNameAsync);
}

void PlayerSettingPlayerInformationUIManager::UpdateDisplay() {
    engine::Start(UpdatePlayerInformationDisplay(PlayerProgressInformation::GetPlayerProgressInformation()));
}

// The information is taken by value because TotalScore is read after the await, when a reference
// to the caller's temporary would dangle.
Task<> PlayerSettingPlayerInformationUIManager::UpdatePlayerInformationDisplay(PlayerProgressInformation information) {
    // The name is the player's own text, so tags typed into it must show as plain characters
    // instead of formatting the label.
    PlayerNameText_->SetText(engine::FormatText(TextManager::GetParsedTextByKey("SettingMenu_PlayerInfo_PlayerName"),
                                                engine::WithoutTagMeaning(information.PlayerName)));
    TotalPlayTimeText_->SetText(information.TotalPlayTimeString);
    const auto loaded = co_await engine::Attempt(SongPackAchievementInformationInstance::InitializeAsync());
    if (loaded.IsFailed()) engine::Log::Failure("the achievements", loaded.Error); // the page then shows what is known

    using Names = ChartMenuInformation::CommonChartName;
    // The order matters three times: a row's position serves as index into both tables,
    // SetUpDisplay picks the colour by it, and the special row must be last because pop_back
    // removes it.
    std::vector<ChartsProgressDisplay::Row> fullCombos{
        {Names::Easy, 0, 0}, {Names::Medium, 0, 0}, {Names::Hard, 0, 0}, {Names::Quor, 0, 0}},
        allPerfects = fullCombos;
    int charts = 0;
    for (const auto& pack : SongPackAchievementInformationInstance::SongPackAchievementInformations)
        for (const std::string& name : pack->GetChartNameStrings()) {
            // A chart with a name of its own is the special one of its song.
            const std::string known = Names::IsHardOrMediumOrEasy(name) ? name : Names::Quor;
            // Each name that IsHardOrMediumOrEasy accepts needs a row above. Otherwise find
            // returns the end, and the index would be 4, one past the last row.
            const auto kind =
                std::size_t(std::ranges::find(fullCombos, known, &ChartsProgressDisplay::Row::ChartName) - fullCombos.begin());
            // The pack is asked with the chart's own name, not with the row's, since special
            // charts are stored under their own names.
            const int count = pack->GetChartWithNameCount(name);
            charts += count;
            fullCombos[kind].TotalCount += count;
            fullCombos[kind].CurrentCount += pack->GetChartsFullComboCount(name);
            allPerfects[kind].TotalCount += count;
            allPerfects[kind].CurrentCount += pack->GetChartsAllPerfectCount(name);
        }
    // Special charts are listed once there is one.
    for (auto* rows : {&fullCombos, &allPerfects})
        if (rows->back().TotalCount == 0) rows->pop_back();
    FullComboChartsDisplay_->SetUpDisplay(fullCombos);
    AllPerfectChartsDisplay_->SetUpDisplay(allPerfects);

    // A chart gives up to 1000000 points. The product needs 64 bits, as 2148 charts already exceed
    // an int. With 300 charts the maximum has nine digits, so a score of 1234567 is shown as
    // 001234567.
    const std::string maximum = std::to_string(std::int64_t(charts) * 1000000);
    // With a pack unreadable, the score can be longer than what the others allow.
    TotalScoreText_->SetText(fmt::format("{:0{}}/<size=32>{}", information.TotalScore, maximum.size(), maximum));
}

Task<> PlayerSettingPlayerInformationUIManager::SetPlayerNameAsync() {
    const std::string name = co_await AskForStringInputMenu::Instance->AskForStringAsync(
        TextManager::GetParsedTextByKey("setup_name_question"), PlayerData::Name());
    if (name == PlayerData::Name()) co_return;
    const auto [isValid, message] = PlayerNameValidator::ValidateName(name);
    // The same text serves both outcomes: as a notice why the name is refused, or as the question
    // whether to take it.
    const std::string answer = PlayerNameValidator::GetDisplayMessage(isValid, name, message);
    if (!isValid) co_return co_await NoticeMenu::DisplayAsync(answer);
    if (co_await DoubleChoiceMenu::GetDecisionAsync(answer) == DoubleChoiceMenu::Decision::No) co_return;
    PlayerData::SetName(name);
    UpdateDisplay();
}

// Rows from earlier calls are reused and overwritten, and new ones are made only when there are
// too few. Instantiate has to add its object to Content_ at once, or the loop wouldn't end.
void ChartsProgressDisplay::SetUpDisplay(const std::vector<Row>& rows) {
    while (Content_->Children().size() < rows.size()) Row_->Instantiate(Content_.Get());
    for (std::size_t i = 0; i < rows.size(); ++i) {
        const SceneObject& row = *Content_->Children()[i];
        row.FindByPath("ChartDifficultyText")->Get<engine::Label>()->SetText(rows[i].ChartName);
        Color color = ChartMenuColorHelper::GetChartMenuColorByIndex(int(i));
        color.A = 0.7f;
        row.FindByPath("ChartDifficultyBackground")->Get<engine::Image>()->Color = color;
        row.FindByPath("CountText")
            ->Get<engine::Label>()
            ->SetText(StringExtensions::FillNumberWithLeadingZeros(3, rows[i].CurrentCount) + "/" +
                      StringExtensions::FillNumberWithLeadingZeros(3, rows[i].TotalCount));
    }
}

} // namespace QuorBrindlex
