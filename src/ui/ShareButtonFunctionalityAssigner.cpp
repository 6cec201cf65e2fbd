/*
 * On a click, reads the pixels of the finished frame, turns them into a PNG on a worker, writes
 * that to a temporary file and gives the file to the share sheet.
 */
#include "ui/ShareButtonFunctionalityAssigner.h"

#include "engine/base/File.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/platform/Folders.h"
#include "engine/platform/ShareSheet.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "engine/ui/Button.h"
#include "foundation/QuorDebug.h"

namespace QuorBrindlex {

COMPONENT(ShareButtonFunctionalityAssigner)

void ShareButtonFunctionalityAssigner::Created() {
    const auto button = Object().Get<engine::Button>();
    button->SetClick(this, [](this auto) -> Task<> { co_await ShareScreenAsync(); });
}

Task<> ShareButtonFunctionalityAssigner::ShareScreenAsync() {
    // Before the end of the frame the read could miss what is still to be drawn.
    co_await engine::EndOfFrame();
    engine::Bitmap screen = engine::GraphicsDevice::ReadPixels();
    const std::string png = co_await engine::OnWorker([screen = std::move(screen)] { return screen.ToOpaquePng(); });
    // The name is fixed, so each share goes to the same file.
    const auto file = engine::Folders::Temporary() / "shared img.png";
    engine::WriteFileSafely(file, png);
    engine::ShareSheet::Show(file, "#QuorBrindlex", [](engine::ShareResult result, const std::string& application) {
        QuorDebug::Log("Share result: {}, selected app: {}", engine::NameOf(result), application);
    });
}

} // namespace QuorBrindlex
