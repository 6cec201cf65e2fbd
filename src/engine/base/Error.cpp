/*
 * Turns a caught error into text for the log, trying the known types before the catch-all.
 */
#include "engine/base/Error.h"

#include <string_view>

namespace engine {

std::string Describe(const std::exception_ptr& error) {
    try {
        std::rethrow_exception(error);
    } catch (const Error& known) {
        const std::string_view path = known.At.file_name();
        // Without a slash `rfind` gives `npos`, and adding 1 wraps to 0, so the whole path stays.
        const std::string_view file = path.substr(path.rfind('/') + 1);
        const std::string_view kind = known.Kind();
        return fmt::format("{}{}{} ({}:{})", kind, kind.empty() ? "" : ": ", known.what(), file, known.At.line());
    } catch (const std::exception& other) {
        return other.what();
    } catch (const Cancelled&) {
        return "cancelled";
    } catch (...) {
        return "an error of unknown type";
    }
}

} // namespace engine
