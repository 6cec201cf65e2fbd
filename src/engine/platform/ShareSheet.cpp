/*
 * Passes a file and a text on to the function that SetSheet has put in, and where there is none
 * answers the caller itself.
 */
#include "engine/platform/ShareSheet.h"

namespace engine {

namespace {
ShareSheet::Sheet& Present() {
    static ShareSheet::Sheet sheet;
    return sheet;
}
} // namespace

bool ShareSheet::IsSupported() { return bool(Present()); }

void ShareSheet::Show(const std::filesystem::path& file, const std::string& text, Ended ended) {
    if (Present()) Present()(file, text, std::move(ended));
    else if (ended) ended(ShareResult::NotSupported, "");
}

void ShareSheet::SetSheet(Sheet sheet) { Present() = std::move(sheet); }

} // namespace engine
