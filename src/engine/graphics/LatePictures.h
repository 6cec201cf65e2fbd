#pragma once

namespace engine {

/// For tests, which rarely look: from now on, a picture out of a whole PNG file is decoded when somebody wants its pixels.
void DecodePicturesLate();

} // namespace engine
