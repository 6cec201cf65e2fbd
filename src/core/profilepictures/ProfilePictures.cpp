/*
 * Decides whether a profile picture is unlocked, runs its unlocking and finds a sprite by UUID.
 * The unlocked state isn't kept in the asset: it is a boolean in the save store under a key made
 * from the UUID, which `UnlockAsync` writes and `IsUnlocked` reads back. A changed UUID therefore
 * loses what the player has unlocked.
 */
#include "core/profilepictures/ProfilePictures.h"

#include "core/save/SaveManager.h"
#include "engine/graphics/Picture.h"
#include "engine/scene/ComponentClass.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

DATA_ASSET(ProfilePictureDataAsset)
DATA_ASSET(ProfilePictureCollectionDataAsset)
COMPONENT(ProfilePictureResourceManager)

std::shared_ptr<engine::Picture> ProfilePictureDataAsset::GetSprite() const {
    return engine::Assets::Get<engine::Picture>(ProfilePictureSprite);
}

std::string ProfilePictureDataAsset::SaveKey() const { return SaveManager::GetProfilePictureKey(UUID); }

bool ProfilePictureDataAsset::IsUnlocked() const { return DefaultIsUnlocked || SaveManager::LoadValue(IS_UNLOCKED_KEY, false, SaveKey()); }

std::string ProfilePictureDataAsset::PrerequisiteConditionDescription() const {
    if (!PrerequisiteCondition) return "No Prerequisite";
    if (PrerequisiteConditionOverrideDescriptionLookup) return PrerequisiteConditionOverrideDescriptionLookup->GetText();
    return PrerequisiteCondition->GetDescription();
}

// Takes the action and the key by value: a coroutine keeps its parameters, so nothing here needs
// the asset once it is suspended.
static Task<bool> UnlockAsync(std::shared_ptr<ARuntimeActionDataAsset> action, std::string saveKey) {
    if (!action->CanBePerformed()) {
        co_await NoticeMenu::DisplayAsync(action->GetFailHint());
        co_return false;
    }
    if (!co_await action->PerformAsync()) co_return false;
    // Reached only when the action has succeeded. A refused or failed one leaves the store as it
    // was.
    SaveManager::SaveValue(ProfilePictureDataAsset::IS_UNLOCKED_KEY, true, saveKey);
    co_return true;
}

static Task<bool> Answer(bool isUnlocked) { co_return isUnlocked; }

Task<bool> ProfilePictureDataAsset::AttemptUnlockAsync() const {
    if (!PrerequisiteConditionMet() || IsUnlocked()) return Answer(PrerequisiteConditionMet());
    return UnlockAsync(UnlockAction, SaveKey());
}

std::shared_ptr<engine::Picture> ProfilePictureResourceManager::GetSpriteFromUUID(const std::string& uuid) {
    // Before the manager exists, the answer is the same as for an unknown UUID.
    if (!Instance) return nullptr;
    for (const auto& collection : Instance->ProfilePictureCollections)
        for (const auto& picture : collection->GetProfilePictures())
            if (picture->GetUUID() == uuid) return picture->GetSprite();
    return nullptr;
}

} // namespace QuorBrindlex
