#pragma once

#include "engine/base/Json.h"

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// One component as the files describe it, all layers laid over each other.
struct ComponentText {
    std::string Class;
    Json Members = Json::object();
};

/// One object as the files describe it, with every template laid out in place. References that begin at a file's root ("@/Panel") have
/// become "@#N/Panel", where N is the `File` number of that root.
struct ObjectText {
    std::string Name;
    Json Own = Json::object(); // its lower-case members, all but those that build the tree
    std::vector<ComponentText> Components;
    std::vector<ObjectText> Children;
    std::vector<int> RootOf; // numbers of the files whose root it is
    std::string From;        // the file it stands in, for errors
};

/// Reads scene files and templates: JSON with comments. Every error names the file and the object.
class SceneText {
public:
    struct Reading {
        /// The text of a template, by the name that `use` gives.
        std::function<const Json&(const std::string& name)> Template;
        /// Whether components of the first class can stand for the second one.
        std::function<bool(const std::string& derived, const std::string& base)> IsA;
    };

    /// Parses, and refuses a key that stands twice.
    static Json Parse(std::string_view text, const std::string& file);
    /// Lays out a file's one root object, or each object of a scene's list.
    static ObjectText Expand(const Json& root, const std::string& file, const Reading& reading);
};

} // namespace engine
