/*
 * Writes a text, picture or sound into the player's archive, in the version for the current
 * language. Each WriteFile takes a path and a loaded asset from the shared template and hands both
 * to ArchiveWriter. The asset is chosen and waited for before ArchiveWriter looks whether the file
 * is there already.
 */
#include "foundation/ArchiveLanguageFileWriters.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioClip.h"
#include "engine/content/TextFile.h"
#include "engine/graphics/Picture.h"
#include "foundation/ArchiveWriter.h"

namespace QuorBrindlex {

DATA_READER(AArchiveLanguageFileWriterDataAsset<engine::TextFile>)
DATA_READER(AArchiveLanguageFileWriterDataAsset<engine::Picture>)
DATA_READER(AArchiveLanguageFileWriterDataAsset<engine::AudioClip>)
DATA_ASSET(ArchiveLanguageTextFileWriterDataAsset)
DATA_ASSET(ArchiveLanguageTextureFileWriterDataAsset)
DATA_ASSET(ArchiveLanguageAudioFileWriterDataAsset)

template <class T>
const std::string& AArchiveLanguageFileWriterDataAsset<T>::GetWritePath() const {
    if (PathInArchive.empty()) throw engine::ArgumentError("Need to set a file name.");
    return PathInArchive;
}

template <class T>
const T& AArchiveLanguageFileWriterDataAsset<T>::GetAssetToWrite() const {
    // Required even if the player's own language has a file, since it is the fallback for the
    // others.
    if (!EnglishFile) throw engine::ArgumentError("At least English file needs to be assigned");
    const auto ofLanguage = [&] -> const std::shared_ptr<T>& {
        switch (PlayerSettingManager::CurrentLanguage()) {
        case Language::Japanese:
            return JapaneseFile;
        case Language::ChineseSimplified:
            return ChineseSimplifiedFile;
        case Language::ChineseTraditional:
            return ChineseTraditionalFile;
        default:
            return EnglishFile;
        }
    };
    // A language without a file gets the English one: Japanese with JapaneseFile empty writes
    // EnglishFile.
    const T& file = ofLanguage() ? *ofLanguage() : *EnglishFile;
    // WriteFile reads the content right after this, so it has to be loaded by then.
    engine::Assets::WaitFor(file);
    return file;
}

void ArchiveLanguageTextFileWriterDataAsset::WriteFile() const {
    ArchiveWriter::WriteBytesToArchive(GetWritePath(), GetAssetToWrite().Text());
}

void ArchiveLanguageTextureFileWriterDataAsset::WriteFile() const {
    ArchiveWriter::WriteTextureToArchiveAsPNG(GetWritePath(), GetAssetToWrite());
}

void ArchiveLanguageAudioFileWriterDataAsset::WriteFile() const {
    ArchiveWriter::WriteAudioToArchiveAsWAV(GetWritePath(), GetAssetToWrite());
}

} // namespace QuorBrindlex
