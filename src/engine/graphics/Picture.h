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
    const glm::ivec2& Size() const { return Size_; }
    /// Width by height; 1 while it is loading.
    float Aspect() const { return Size_.y ? float(Size_.x) / float(Size_.y) : 1; }

    /// What is drawn. Null while it is loading.
    const Texture* GetTexture() const {
        if (!IsReady()) return nullptr;
        if (!Texture_ || !Levels_.empty()) Upload();
        return Texture_.get();
    }

    /// The same for shaders that read a picture by themselves: it holds the empty edges too.
    const Texture* GetWholeTexture() const;

    /// The alpha at a place within the picture, from its lower left (0, 0) to its upper right (1, 1). The first call may take
    /// milliseconds; later ones read main memory.
    float AlphaAt(const glm::vec2& place) const;
    /// Nobody has looked for them in pictures made from pixels.
    const PictureParts& Parts() const { return Parts_; }
    /// The same for a shader that shifts its pixels.
    const PictureParts& ShiftedParts() const { return ShiftedParts_; }
    /// All pixels, as they were drawn or loaded.
    Bitmap ReadPixels() const;

    /// Before a `SleepingPicture` is seen: decodes it on a worker. Who draws it without that waits. Raises what is wrong with the file.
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
    bool IsAsleep() const { return !File_.empty() && !Texture_ && Levels_.empty(); }
    void DecodeIfLate() const;
    void DecodeFile(const std::string& file);
    void WaitForUpload();
    void StopWaiting();
    void SetBitmap(Bitmap bitmap, bool withSmallerCopies);
    Bitmap CutEmptyEdges(Bitmap premultiplied);

    glm::ivec2 Size_{0};
    PictureParts Parts_, ShiftedParts_;
    Texture::Filter Filter_ = Texture::Filter::Linear;
    glm::ivec2 LowerLeft_{0};            // of the part that is held
    mutable std::vector<Bitmap> Levels_; // that part and its smaller copies, premultiplied, until they are uploaded
    mutable std::unique_ptr<Texture> Texture_;
    mutable std::shared_ptr<Picture> Whole_;  // once somebody asked
    mutable std::vector<std::uint8_t> Alpha_; // once somebody asked
    std::string File_;                        // if it can be decoded from there when somebody looks
    bool IsLoadingPixels_ = false;
};

/// A large picture that is kept at hand and rarely seen: it keeps its file, a twentieth of the memory, and gets its pixels when asked to.
class SleepingPicture : public Picture {
public:
    SleepingPicture() { Sleeps_ = true; }
};

} // namespace engine
