#pragma once

#include "core/catalogue/RuntimeDataAssets.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {
class Picture;
}

namespace QuorBrindlex {

/// A picture that players can show beside their name. Some must be earned or paid for first.
class ProfilePictureDataAsset : public engine::DataAsset {
public:
    static constexpr const char* IS_UNLOCKED_KEY = "unlocked";

    const std::string& GetUUID() const { return UUID; }
    const std::string& GetName() const { return NameLookup.GetText(); }
    /// Loaded for as long as somebody shows it.
    std::shared_ptr<engine::Picture> GetSprite() const;
    std::string SaveKey() const;
    bool IsUnlocked() const;
    /// In memory keys, 0 as soon as it is theirs.
    int Price() const { return IsUnlocked() ? 0 : UnlockAction->MemoryKeyCost(); }

    /// Before that, no attempt to unlock it counts.
    bool PrerequisiteConditionMet() const { return !PrerequisiteCondition || PrerequisiteCondition->Invoke(); }
    std::string PrerequisiteConditionDescription() const;
    /// Tells the player why it can't be, or asks for the price. True when the picture is theirs afterwards.
    Task<bool> AttemptUnlockAsync() const;

private:
    LocalizationLookupDataAsset NameLookup;
    std::string ProfilePictureSprite; // its path: each picture is loaded when it is shown
    std::string UUID;
    bool DefaultIsUnlocked = false;
    std::optional<LocalizationLookupDataAsset> PrerequisiteConditionOverrideDescriptionLookup;
    std::shared_ptr<ARuntimeBooleanDataAsset> PrerequisiteCondition;
    std::shared_ptr<ARuntimeActionDataAsset> UnlockAction;
    DATA(ProfilePictureDataAsset, NameLookup, ProfilePictureSprite, UUID, DefaultIsUnlocked, PrerequisiteConditionOverrideDescriptionLookup,
         PrerequisiteCondition, UnlockAction)
};

class ProfilePictureCollectionDataAsset : public engine::DataAsset {
public:
    const std::string& GetName() const { return Name.GetText(); }
    const std::vector<std::shared_ptr<ProfilePictureDataAsset>>& GetProfilePictures() const { return ProfilePictures; }

private:
    LocalizationLookupDataAsset Name;
    std::vector<std::shared_ptr<ProfilePictureDataAsset>> ProfilePictures;
    DATA(ProfilePictureCollectionDataAsset, Name, ProfilePictures)
};

/// All profile pictures there are.
class ProfilePictureResourceManager : public DontDestroySingloten<ProfilePictureResourceManager> {
public:
    const std::vector<std::shared_ptr<ProfilePictureCollectionDataAsset>>& GetProfilePictureCollections() const {
        return ProfilePictureCollections;
    }
    /// None for a picture that is no longer shipped.
    static std::shared_ptr<engine::Picture> GetSpriteFromUUID(const std::string& uuid);

private:
    std::vector<std::shared_ptr<ProfilePictureCollectionDataAsset>> ProfilePictureCollections;
    DATA(ProfilePictureResourceManager, ProfilePictureCollections)
};

} // namespace QuorBrindlex
