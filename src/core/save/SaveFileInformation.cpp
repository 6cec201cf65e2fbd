/*
 * Compares two save summaries and turns one into lines of text for the player. It works only on
 * the figures in the object and never opens a save itself.
 */
#include "core/save/SaveFileInformation.h"

#include "core/localization/TextManager.h"
#include "core/settings/StreamerMode.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/KeyValuePairStringBuilder.h"
#include "foundation/QuorDebug.h"
#include "foundation/TimeManager.h"

namespace QuorBrindlex {

// Play time, save time, device and type are left out. A save with the same serial string and
// figures is equal even if another device wrote it an hour later.
bool SaveFileInformation::Equals(const SaveFileInformation& other) const {
    QuorDebug::Log("{} vs {}", SerialString, other.SerialString);
    return SerialString == other.SerialString && TotalUnlockedMemoryItem == other.TotalUnlockedMemoryItem &&
           TotalScore == other.TotalScore && TotalUnlockedSong == other.TotalUnlockedSong && TotalPlayedChart == other.TotalPlayedChart;
}

std::string SaveFileInformation::GetDisplayableString() const {
    const auto text = [](const char* key) { return TextManager::GetParsedTextByKey(std::string("Cloud_SaveRecordHelper_") + key); };
    if (IsEmpty) return text("NoRecord");
    KeyValuePairStringBuilder lines;
    // A default `DateTime` stands for an unknown time, and the line is dropped rather than showing
    // a meaningless date.
    if (SaveTime != engine::DateTime()) lines.Add(text("SaveFileInfo_UploadedTime"), DateTimeExtensions::ToMinuteString(SaveTime));
    lines.Add(text("SaveFileInfo_TotalPlayTime"), TotalPlayTimeString);
    // In streamer mode the whole line is missing, so viewers don't see the device's name.
    if (!StreamerModeHelper::IsUsingStreamerMode()) lines.Add(text("SaveFileInfo_Device"), Device);
    lines.Add(text("SaveFileInfo_TotalScore"), IntegerExtensions::IntToGroupedString(TotalScore));
    lines.Add(text("SaveFileInfo_UnlockedMemoryItem"), std::to_string(TotalUnlockedMemoryItem));
    lines.Add(text("SaveFileInfo_UnlockedSong"), std::to_string(TotalUnlockedSong));
    lines.Add(text("SaveFileInfo_PlayedCharts"), std::to_string(TotalPlayedChart));
    return lines.GetDisplayString();
}

} // namespace QuorBrindlex
