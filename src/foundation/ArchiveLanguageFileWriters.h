#pragma once

#include "engine/content/DataAsset.h"

#include <memory>
#include <string>

namespace engine {
class AudioClip;
class Picture;
class TextFile;
} // namespace engine

namespace QuorBrindlex {

/// A keepsake for the player's archive, in up to four languages.
template <class T>
class AArchiveLanguageFileWriterDataAsset : public engine::DataAsset {
public:
    /// In the player's language, unless the archive has it already.
    virtual void WriteFile() const = 0;

    std::string PathInArchive;
    std::shared_ptr<T> EnglishFile, JapaneseFile, ChineseSimplifiedFile, ChineseTraditionalFile; // English stands in for the others
    DATA(AArchiveLanguageFileWriterDataAsset, PathInArchive, EnglishFile, JapaneseFile, ChineseSimplifiedFile, ChineseTraditionalFile)

protected:
    const std::string& GetWritePath() const;
    const T& GetAssetToWrite() const;
};

class ArchiveLanguageTextFileWriterDataAsset : public AArchiveLanguageFileWriterDataAsset<engine::TextFile> {
public:
    void WriteFile() const override;
    DATA(ArchiveLanguageTextFileWriterDataAsset)
};

class ArchiveLanguageTextureFileWriterDataAsset : public AArchiveLanguageFileWriterDataAsset<engine::Picture> {
public:
    void WriteFile() const override;
    DATA(ArchiveLanguageTextureFileWriterDataAsset)
};

class ArchiveLanguageAudioFileWriterDataAsset : public AArchiveLanguageFileWriterDataAsset<engine::AudioClip> {
public:
    void WriteFile() const override;
    DATA(ArchiveLanguageAudioFileWriterDataAsset)
};

} // namespace QuorBrindlex
