#pragma once

#include "engine/content/Asset.h"
#include "engine/graphics/Bitmap.h"
#include "engine/graphics/PictureParts.h"
#include "engine/graphics/Texture.h"
#include "engine/task/Task.h"

#include <glm/vec2.hpp>
#include <memory>
#include <vector>

namespace engine {

/// A picture that can be shown: out of a PNG or JPEG file, or made from pixels while the game runs. Its pixels go to the graphics
/// processor when it is first drawn, or before that in a frame with time left.
///
/// A file is decoded on workers while nobody else has the picture, and its end may come on any thread. All else is for the main thread.
class Picture : public Asset {
public:
    static constexpr std::string_view Extensions[] = {".png", ".jpg", ".jpeg"};

    Picture() = default;
    ~Picture() override;

    /// `Filter::Nearest` shows each pixel as a hard square. Neither has smaller copies: for pictures shown far below their size, use files.
    static std::shared_ptr<Picture> FromPixels(const Bitmap& pixels, Texture::Filter filter = Texture::Filter::Linear);
    /// New pixels of any size for a picture made from pixels.
    void SetPixels(const Bitmap& pixels);

    /// In pixels; 0 while it is loading.
    const glm::ivec2& Size() const { return Decoded_.Size; }
    /// Width by height; 1 while it is loading.
    float Aspect() const { return Size().y ? float(Size().x) / float(Size().y) : 1; }

    /// What is drawn. Null while it is loading.
    const Texture* GetTexture() const {
        if (!IsReady()) return nullptr;
        if (!Texture_ || !Decoded_.Levels.empty()) Upload();
        return Texture_.get();
    }

    /// The same for shaders that read a picture by themselves: it holds the empty edges too.
    const Texture* GetWholeTexture() const;

    /// The alpha at a place within the picture, from its lower left (0, 0) to its upper right (1, 1). The first call may take
    /// milliseconds; later ones read main memory.
    float AlphaAt(const glm::vec2& place) const;
    /// Nobody has looked for them in pictures made from pixels.
    const PictureParts& Parts() const { return Decoded_.Parts; }
    /// The same for a shader that shifts its pixels.
    const PictureParts& ShiftedParts() const { return Decoded_.ShiftedParts; }
    /// All pixels, as they were drawn or loaded.
    Bitmap ReadPixels() const;

    // A `SleepingPicture` goes by the last of these calls, also while it is being decoded.
    /// Before it is seen: decodes it on a worker. Who draws it without that waits. Raises what is wrong with the file.
    static Task<> LoadPixelsAsync(std::shared_ptr<Picture> picture);
    /// Nobody will see it for a while. Does nothing to other pictures.
    void ReleasePixels();

    /// For tests, which rarely look: from now on, a picture out of a whole PNG file is decoded when somebody wants its pixels.
    static void DecodeLate(bool late = true);
    /// Hands pictures that were loaded and not yet drawn to the graphics processor until the time is used up; at least one.
    static void UploadWaiting(double seconds);

protected:
    void Decode(std::string bytes) override;

    // For pictures that are drawn into: they have no pixels of their own.
    void SetEmpty(const glm::ivec2& size);
    virtual void Upload() const;
    Texture& MakeTexture() const;
    void HasChanged() { Alpha_.clear(); }
    bool Sleeps_ = false;

private:
    /// What a worker makes of a file or a bitmap, to be handed over as a whole.
    struct Decoded {
        glm::ivec2 Size{0};
        PictureParts Parts, ShiftedParts;
        glm::ivec2 LowerLeft{0};    // of the part that is held
        std::vector<Bitmap> Levels; // that part and its smaller copies, premultiplied, until they are uploaded
    };
    static Decoded DecodeFile(const std::string& file);
    static Decoded DecodeBitmap(Bitmap bitmap, bool withSmallerCopies);

    bool IsAsleep() const { return !File_.empty() && !Texture_ && Decoded_.Levels.empty(); }
    void DecodeIfLate() const;
    void WaitForUpload();
    void StopWaiting();

    mutable Decoded Decoded_;
    Texture::Filter Filter_ = Texture::Filter::Linear;
    mutable std::unique_ptr<Texture> Texture_;
    mutable std::shared_ptr<Picture> Whole_;  // once somebody asked
    mutable std::vector<std::uint8_t> Alpha_; // once somebody asked
    mutable std::string File_;                // if it can be decoded from there when somebody looks
    bool IsLoadingPixels_ = false, ArePixelsWanted_ = false;
};

/// A large picture that is kept at hand and rarely seen: it keeps its file, a twentieth of the memory, and gets its pixels when asked to.
class SleepingPicture : public Picture {
public:
    SleepingPicture() { Sleeps_ = true; }
};

} // namespace engine
