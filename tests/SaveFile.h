#pragma once

#include "core/save/Encrypter.h"
#include "core/save/SaveManager.h"
#include "engine/base/File.h"

/// What the save is encrypted with, unless the build is told otherwise.
inline constexpr std::string_view SaveKey = "<Moro.Pali.Quen>";

/// What a new start of the game would find.
inline QuorBrindlex::SerializableObjectDictionary
ReadSaveFile(const std::filesystem::path& file = QuorBrindlex::SaveManager::SaveFilePath()) {
    return QuorBrindlex::SerializableObjectDictionary::Deserialize(
        QuorBrindlex::SealedBytes::Open(engine::ReadFile(file), SaveKey).value());
}
