#pragma once

#include <filesystem>
#include <string>
#include <string_view>

namespace engine {
class AudioClip;
class Picture;
} // namespace engine

namespace QuorBrindlex {

/// Leaves keepsakes for the player in the folder "Archive": letters, pictures, sounds. The folder is the player's: a file that is there is
/// never written again, and no path leads out of it.
class ArchiveWriter {
public:
    static std::filesystem::path ArchivePath();

    /// Also for texts.
    static void WriteBytesToArchive(const std::filesystem::path& relativePath, std::string_view bytesToWrite);
    // These add ".png" and ".wav" where the path lacks it.
    static void WriteTextureToArchiveAsPNG(std::string relativePath, const engine::Picture& textureToWrite);
    static void WriteAudioToArchiveAsWAV(std::string relativePath, const engine::AudioClip& audioClipToWrite);

    // What earlier versions misspelt is put right at every start. Nothing is lost and no error ends the start.
    static void ClearWrongFiles();
    static void FixArchiveMistake();
};

} // namespace QuorBrindlex
