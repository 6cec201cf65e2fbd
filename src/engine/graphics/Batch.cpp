/*
 * Quads are written straight into mapped vertex buffers and gathered into groups, and each group
 * that isn't empty becomes one draw call. `Add` in the header handles the quick case; once paint,
 * clip or room no longer fit, it goes through `Change`, which draws if it must, maps memory and
 * lets `Join` choose the group. `Draw` runs on `Begin`, on `End` and when a buffer is full. The
 * buffers belong to three frames used in turn, so `BeginFrame` must come before a frame's first
 * quads and `EndFrame` after its last `End`.
 */
#include "engine/graphics/Batch.h"

#include "engine/base/Error.h"
#include "engine/graphics/Material.h"
#include "engine/graphics/PaintedArea.h"
#include "engine/graphics/ShaderProgram.h"
#include "engine/platform/Window.h"

#include <GLES3/gl3.h>
#include <algorithm>
#include <cstddef>

namespace engine {

namespace {

// A corner takes 12 + 4 + 4 + 4 = 24 bytes, so a quad takes 96.
constexpr int QuadBytes = 4 * int(sizeof(Corner)), IndexCount = 6;
constexpr std::uint32_t IsGlyph = 8, IsBareColour = 16; // beside the number of the picture, as ShaderProgram reads them

/// Each further picture in the draw call of a large one would be read for all its pixels.
bool StandsAlone(const Texture& texture) {
    return texture.PixelKind() == Texture::Kind::Color && texture.PictureSize.x * texture.PictureSize.y >= Texture::Large;
}

bool IsAlike(const Material* a, const Material* b) { return a == b || (a && b && *a == *b); }
// Two sets that hold something are alike only if they are the same object; their contents aren't
// compared. None and an empty one count as the same.
bool IsAlike(const NamedValues* a, const NamedValues* b) { return a == b || ((!a || a->IsEmpty()) && (!b || b->IsEmpty())); }

} // namespace

// Fills the second byte of `Ink`, above the picture's number and flags, in sixteenths of a pixel:
// 0 gives 128, 1 gives 144. Below -8 and from about 8 upwards it stays at the limit.
std::uint32_t GlyphEdge(float grow) { return std::uint32_t(std::clamp((grow + 8) * 16 + 0.5f, 0.f, 255.f)) << 8; }

Batch::Batch() {
    Window::NeedContext();
    std::vector<std::uint16_t> indices;
    indices.reserve(std::size_t(MaxQuads) * IndexCount);
    // The last corner is 16384 * 4 - 1 = 65535, the largest 16-bit index, so `MaxQuads` can't grow
    // without wider indices.
    for (int quad = 0; quad < MaxQuads; ++quad)
        for (const int corner : {0, 1, 2, 2, 1, 3}) indices.push_back(std::uint16_t(quad * 4 + corner));
    glGenBuffers(1, &Indices_);
    // The index buffer's binding belongs to the bound vertex array; without this, another one's
    // would be changed.
    glBindVertexArray(0);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, Indices_);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(indices.size() * sizeof(std::uint16_t)), indices.data(), GL_STATIC_DRAW);
}

void Batch::BeginFrame() {
    Frame_ = (Frame_ + 1) % Frames_.size();
    Buffer_ = 0;
    First_ = 0;
    DrawCalls_ = 0;
    PaintedPixels_ = 0;
    // Set by `EndFrame` when these buffers were last used, three frames ago; null in the first
    // round.
    if (void*& drawn = Frames_[Frame_].IsDrawn) {
        glClientWaitSync(static_cast<GLsync>(drawn), GL_SYNC_FLUSH_COMMANDS_BIT, 1'000'000'000);
        glDeleteSync(static_cast<GLsync>(drawn));
        drawn = nullptr;
    }
}

void Batch::EndFrame() { Frames_[Frame_].IsDrawn = glFenceSync(GL_SYNC_GPU_COMMANDS_COMPLETE, 0); }

// What was collected must be drawn first, as `Draw` reads the old matrix and area. The clip
// doesn't outlast this either.
void Batch::Begin(const glm::mat4& toClip, const PixelArea& area) {
    End();
    ToClip_ = toClip;
    Area_ = area;
    ++View_;
}

void Batch::End() {
    Draw();
    Clip_.reset();
}

void Batch::SetClip(const std::optional<PixelArea>& clip) {
    if (clip == Clip_) return;
    Clip_ = clip;
    Capacity_ = Used_; // so that the next call of `Add` looks at the change
}

glm::vec2 Batch::ToPixel(const glm::vec3& position) const {
    const glm::vec4 clip = ToClip_ * glm::vec4(position, 1);
    return glm::vec2(Area_.LowerLeft) + (glm::vec2(clip) / clip.w + 1.f) * 0.5f * glm::vec2(Area_.Size);
}

// --- Collecting --------------------------------------------------------------------------------------------------------------

void Batch::Change(const Paint& paint, int count) {
    if (count > MaxQuads) throw ArgumentError("{} quads were asked for at once, but {} are the most", count, MaxQuads);
    // `Add` only moves `Used_`, so the last group's end is set here, before `Join` may begin
    // another one there.
    if (!Groups_.empty()) Groups_.back().End = Used_;
    // With 16000 quads used from 0 on, 500 more don't fit: the 16000 are drawn, and `Map` goes on
    // to the next buffer.
    if (!Mapped_ || First_ + Used_ + count > MaxQuads) {
        Draw();
        Map(count);
    }
    Capacity_ = MaxQuads - First_;
    Ink_ = Join(paint);
    Paint_ = paint;
}

/// Finds the paint a place in the last draw call, or begins a new one.
std::uint32_t Batch::Join(const Paint& paint) {
    const Texture* picture = paint.Picture;
    const bool isGlyph = picture && picture->PixelKind() == Texture::Kind::Distance;
    const std::uint32_t kind = !picture ? IsBareColour : isGlyph ? IsGlyph : 0;
    if (!Groups_.empty()) {
        Group& group = Groups_.back();
        const auto pictures = std::span(group.Pictures).first(std::size_t(group.PictureCount));
        // If the picture isn't found, this is the number of pictures, which is also the place a
        // new one gets below.
        const auto unit = std::uint32_t(std::ranges::find(pictures, picture) - pictures.begin());
        // Looking at the first picture is enough, since one that stands alone never joins a group
        // that exists.
        const bool isKnown = picture && unit < pictures.size(), isAlone = !pictures.empty() && StandsAlone(*pictures[0]);
        const bool hasRoom = !isAlone && pictures.size() < MaxPictures && !(picture && StandsAlone(*picture)) &&
                             !(isGlyph && group.Glyphs && group.Glyphs->Size() != picture->Size());
        const bool isPaintedAlike =
            group.Clip == Clip_ && IsAlike(group.Shading, paint.Shading) && (!paint.Shading || IsAlike(group.Values, paint.Values));
        if (isPaintedAlike && isKnown) return kind | unit;
        // Groups with a material keep to one picture. Otherwise a third picture with glyphs gives
        // 8 | 2 = 10.
        if (isPaintedAlike && hasRoom && !paint.Shading) {
            if (picture) group.Pictures[std::size_t(group.PictureCount++)] = picture;
            else group.HasBareColours = true;
            if (isGlyph) group.Glyphs = picture;
            return kind | (picture ? unit : 0);
        }
    }
    Groups_.push_back(
        {Used_, Used_, paint.Shading, paint.Values, Clip_, {picture}, picture ? 1 : 0, isGlyph ? picture : nullptr, !picture});
    return kind;
}

void Batch::Map(int count) {
    Frame& frame = Frames_[Frame_];
    // The rest of the buffer stays unused, because one call of `Add` needs its quads side by side.
    if (First_ + count > MaxQuads) {
        ++Buffer_;
        First_ = 0;
    }
    if (Buffer_ == frame.Buffers.size()) {
        Buffer buffer{};
        glGenBuffers(1, &buffer.Corners);
        glGenVertexArrays(1, &buffer.Arrays);
        glBindVertexArray(buffer.Arrays);
        // The vertex array remembers this binding, so `Draw` needs to bind only the array.
        glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, Indices_);
        glBindBuffer(GL_ARRAY_BUFFER, buffer.Corners);
        glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(MaxQuads) * QuadBytes, nullptr, GL_STREAM_DRAW);
        const auto offset = [](std::size_t bytes) { return reinterpret_cast<const void*>(bytes); };
        for (const GLuint attribute : {0u, 1u, 2u, 3u}) glEnableVertexAttribArray(attribute);
        glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, sizeof(Corner), offset(offsetof(Corner, Position)));
        glVertexAttribPointer(1, 2, GL_UNSIGNED_SHORT, GL_TRUE, sizeof(Corner), offset(offsetof(Corner, Place)));
        glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Corner), offset(offsetof(Corner, Colour)));
        // Stays whole numbers, unlike the others, because it carries flags and a picture's number.
        glVertexAttribIPointer(3, 4, GL_UNSIGNED_BYTE, sizeof(Corner), offset(offsetof(Corner, Ink)));
        frame.Buffers.push_back(buffer);
    }
    glBindBuffer(GL_ARRAY_BUFFER, frame.Buffers[Buffer_].Corners);
    // Nothing else uses this part of the buffer: the frame that last did is drawn.
    Mapped_ = static_cast<Corner*>(
        glMapBufferRange(GL_ARRAY_BUFFER, GLintptr(First_) * QuadBytes, GLsizeiptr(MaxQuads - First_) * QuadBytes,
                         GL_MAP_WRITE_BIT | GL_MAP_INVALIDATE_RANGE_BIT | GL_MAP_UNSYNCHRONIZED_BIT | GL_MAP_FLUSH_EXPLICIT_BIT));
    if (!Mapped_) throw Error("the graphics processor gives no memory");
}

// --- Drawing -----------------------------------------------------------------------------------------------------------------

void Batch::Draw() {
    if (!Mapped_) return;
    if (!Groups_.empty()) Groups_.back().End = Used_;
    const Buffer& buffer = Frames_[Frame_].Buffers[Buffer_];
    glBindBuffer(GL_ARRAY_BUFFER, buffer.Corners);
    // Counted from the start of the mapped range, not of the buffer, hence 0 and not `First_`.
    if (Used_) glFlushMappedBufferRange(GL_ARRAY_BUFFER, 0, GLsizeiptr(Used_) * QuadBytes);
    glUnmapBuffer(GL_ARRAY_BUFFER);
    glBindVertexArray(buffer.Arrays);
    glViewport(Area_.LowerLeft.x, Area_.LowerLeft.y, Area_.Size.x, Area_.Size.y);
    glEnable(GL_BLEND);
    // `ToTint` has already multiplied the colours by their alpha; with an alpha of 0 they are
    // purely added.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    for (Group& group : Groups_) Draw(group);
    if (CountsPixels) std::ranges::for_each(Groups_, [&](const Group& group) { CountPixelsOf(group); });

    Groups_.clear();
    // The next quads go behind these, which may still be waiting to be read. A capacity of 0 then
    // sends the next `Add` to `Change`, which maps again.
    First_ += Used_;
    Mapped_ = nullptr;
    Used_ = Capacity_ = 0;
    Paint_ = {};
}

void Batch::Draw(Group& group) {
    // `Add` with a count of 0 can leave such a group.
    if (group.First == group.End) return;
    if (group.Clip) {
        glEnable(GL_SCISSOR_TEST);
        glScissor(group.Clip->LowerLeft.x, group.Clip->LowerLeft.y, group.Clip->Size.x, group.Clip->Size.y);
    } else {
        glDisable(GL_SCISSOR_TEST);
    }
    const bool isAlone = group.PictureCount == 1 && !group.HasBareColours;
    ShaderProgram& program = group.Shading ? group.Shading->Program->Program()
                             : isAlone     ? (group.Glyphs ? ShaderProgram::Letters() : ShaderProgram::Plain())
                                           : ShaderProgram::Mixed(group.PictureCount, group.Glyphs != nullptr);
    program.Use(ToClip_, Area_, View_);
    if (group.Shading) program.SetValues(group.Values, &group.Shading->Values);
    program.SetPicture(group.Pictures[0]);
    // After the values: a picture among them may be uploaded by its first use, which binds it.
    for (int unit = 0; unit < group.PictureCount; ++unit) {
        glActiveTexture(GL_TEXTURE0 + GLenum(unit));
        glBindTexture(GL_TEXTURE_2D, group.Pictures[std::size_t(unit)]->Name());
    }
    // The loop leaves the last unit active, and later bindings would land there.
    if (group.PictureCount > 1) glActiveTexture(GL_TEXTURE0);
    if (group.Glyphs) program.SetGlyphs(float(group.Glyphs->Size().x), group.Glyphs->DistanceRange);
    // Indices count from the start of the buffer. With `First_` 100 and a group from 20, reading
    // starts at byte 120 * 6 * 2 = 1440, where the index is 480, the first corner of quad 120.
    glDrawElements(GL_TRIANGLES, (group.End - group.First) * IndexCount, GL_UNSIGNED_SHORT,
                   reinterpret_cast<const void*>(std::size_t(First_ + group.First) * IndexCount * sizeof(std::uint16_t)));
    ++DrawCalls_;
}

// Maps the corners again, for reading, as the first mapping was only for writing. It needs the
// buffer still bound and `First_` not yet moved on, so `Draw` calls it between the two.
void Batch::CountPixelsOf(const Group& group) {
    const int count = group.End - group.First;
    if (count == 0) return;
    const auto* corners = static_cast<const Corner*>(
        glMapBufferRange(GL_ARRAY_BUFFER, GLintptr(First_ + group.First) * QuadBytes, GLsizeiptr(count) * QuadBytes, GL_MAP_READ_BIT));
    for (int quad = 0; quad < count; ++quad) PaintedPixels_ += PaintedArea(corners + quad * 4, ToClip_, Area_, group.Clip.value_or(Area_));
    glUnmapBuffer(GL_ARRAY_BUFFER);
}

} // namespace engine
