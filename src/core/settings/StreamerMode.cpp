/*
 * Reads and writes the streamer choice as a player setting and, by that choice, picks the text
 * that stands for the device. Nothing is cached here, so a change counts from the next call.
 */
#include "core/settings/StreamerMode.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Device.h"

namespace QuorBrindlex {

bool StreamerModeHelper::IsUsingStreamerMode() {
    return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseStreamerMode);
}
void StreamerModeHelper::SetUseStreamerMode(bool use) { PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::UseStreamerMode, use); }

const std::string& SystemInfoHelper::DeviceIdentifier() {
    return StreamerModeHelper::IsUsingStreamerMode() ? engine::Device::Facts().Model : engine::Device::Facts().Name;
}

} // namespace QuorBrindlex
