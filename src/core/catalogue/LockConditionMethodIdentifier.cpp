/*
 * Reads what a lock in the content asks for out of its loosely typed values and checks it against
 * the player's record. Integers, story keys and names are fetched through one lookup that raises a
 * missing-key error naming the lock. The memory key wrapper works out its price and texts once,
 * when it is built, but compares the player's balance anew on each call. Story progress is a set
 * of flags in the player's string pool.
 */
#include "core/catalogue/LockConditionMethodIdentifier.h"

#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/base/Number.h"

namespace QuorBrindlex {

DATA_READER(LockConditionMethodIdentifier)

static const engine::Json& ValueAt(const LockConditionMethodIdentifier& lock, std::string_view key) {
    const auto found = lock.Values.find(key);
    if (found == lock.Values.end()) throw engine::MissingKeyError("the {} lock has no value \"{}\"", lock.IdentityName, key);
    return found->second;
}

int LockConditionMethodIdentifier::GetIntegerValue(std::string_view key) const {
    const engine::Json& value = ValueAt(*this, key);
    // Content may write the number as 12 or as "12"; both give 12.
    return value.is_string() ? engine::ReadInteger(value.get<std::string>()) : engine::FromJson<int>(value, key);
}

std::vector<std::string> LockConditionMethodIdentifier::GetStoryKeys() const {
    const engine::Json& value = ValueAt(*this, "keys");
    // The list may also come as text that holds JSON, which is parsed first and then converted
    // like a real array.
    return engine::FromJson<std::vector<std::string>>(value.is_string() ? engine::ParseJson(value.get<std::string>(), "keys") : value,
                                                      "keys");
}

std::string LockConditionMethodIdentifier::GetMissingStoryNames() const {
    if (!Values.contains("names")) return "";
    const auto keys = GetStoryKeys(), names = engine::FromJson<std::vector<std::string>>(ValueAt(*this, "names"), "names");
    std::vector<std::string> missing;
    // Names belong to keys by position, and the shorter list ends the loop. With the keys a, b, c
    // and the names Blue, Orion, a player who has only a gets "Orion"; c has no name and isn't
    // mentioned.
    for (std::size_t i = 0; i < std::min(keys.size(), names.size()); ++i)
        if (!PlayerData::PlayerStatusStringPoolContainsKey(keys[i])) missing.push_back(names[i]);
    return fmt::format("{}", fmt::join(missing, ", "));
}

// The price must stay declared before the texts in the class: members are initialised in that
// order, and each text is formatted with it.
MemoryKeyConditionMethodIdentifierWrapper::MemoryKeyConditionMethodIdentifierWrapper(const LockConditionMethodIdentifier& identifier)
    : RequiredMemoryKey(identifier.GetIntegerValue(LockConditionMethodIdentifier::IdentifierType::MemoryKey)),
      ShortHintText(engine::FormatText(identifier.UnlockShortHintText(), RequiredMemoryKey)),
      ConfirmUnlockText(engine::FormatText(identifier.ConfirmUnlockText(), RequiredMemoryKey)),
      FailUnlockAttemptHint(engine::FormatText(identifier.FailUnlockAttemptHint(), RequiredMemoryKey)) {}

bool MemoryKeyConditionMethodIdentifierWrapper::CanBeUnlocked() const { return PlayerData::MemoryKey() >= RequiredMemoryKey; }

static bool Has(const char* key) { return PlayerData::PlayerStatusStringPoolContainsKey(key); }
bool PlayerStoryProgress::PlayerFinishedMellifluousStory() { return Has(MellifluousAftrPlayFinishedKey); }
bool PlayerStoryProgress::PlayerFinishedVuvideruZurChapter() { return Has(VuvideruZurAfterPlayFinishedKey); }
bool PlayerStoryProgress::PlayerFinishedVerodIzadizovChapter() { return Has(MeltInNightAfterPlayFinishedKey); }
bool PlayerStoryProgress::PlayerFinishedVerion1Ending() { return Has(MainStoryVersion1Ending1FinishedKey); }
bool PlayerStoryProgress::PlayerHasBeenNotifiedOnCoreMemoryAndVoteMenu() { return Has(HasNotifiiedUserCoreMemoryAndVersionVoteKey); }

} // namespace QuorBrindlex
