/*
 * Lays templates out into plain object trees. Parse turns text into JSON; Expand then walks it
 * with an Expander, which lays out the template an object uses first and puts the object's own
 * members on top, so the nearer layer wins. Each use of a template takes the next file number, and
 * references starting with "@/" are rewritten with the number of their file, because afterwards
 * the files can't be told apart. Content that doesn't fit ends in a ContentError.
 */
#include "engine/scene/SceneText.h"

#include "engine/base/Error.h"

#include <algorithm>
#include <cctype>
#include <set>

namespace engine {

namespace {

// The cast is needed because isupper is undefined for a negative char, as in UTF-8 text.
bool IsComponentKey(const std::string& key) { return !key.empty() && std::isupper(static_cast<unsigned char>(key[0])); }

/// "rect": "stretch" is short for one with that anchor.
Json Rectangle(const Json& value) { return value.is_string() ? Json{{"anchor", value}} : value; }

// Only one level deep: a key in `more` replaces the whole value, so {"a": {"x": 1}} under {"a":
// {"y": 2}} becomes {"a": {"y": 2}}.
void LayOver(Json& members, const Json& more) {
    for (const auto& [key, value] : more.items()) members[key] = value;
}

// Serves one root object. Number 0 is the file itself, templates get 1, 2 and so on in the order
// in which they are opened.
class Expander {
public:
    Expander(const SceneText::Reading& reading) : Reading_(reading) {}

    // The order is template, own members, "set"; each step may overwrite the one before. `file`
    // numbers the references in this text, `from` names it in errors.
    ObjectText Object(const Json& text, int file, const std::string& from) {
        if (!text.is_object()) throw ContentError("{}: expected an object in braces, found {}", from, text.dump());
        ObjectText object;
        if (const auto use = text.find("use"); use != text.end()) {
            const auto name = use->get<std::string>();
            // Open_ holds just the templates being laid out around this one, so a template may
            // stand twice side by side but not inside itself, directly or through others.
            if (std::ranges::find(Open_, name) != Open_.end()) throw ContentError("{}: template \"{}\" uses itself", from, name);
            Open_.push_back(name);
            // Kept in a local, since the nested call raises LastFile_ further. Two uses of one
            // template get two numbers, so each copy's references stay within that copy.
            const int number = ++LastFile_;
            object = Object(Reading_.Template(name), number, name);
            // The template's root and the object using it become one object. If a scene's root
            // uses A, and A uses B, it ends up with the numbers 2, 1 and, from Expand, 0.
            object.RootOf.push_back(number);
            Open_.pop_back();
        }
        // Replaces what the template left here. The name is replaced only if this text gives one,
        // and before the members are laid over, because their errors mention it.
        object.From = from;
        if (const auto name = text.find("name"); name != text.end()) object.Name = name->get<std::string>();
        LayOver(object, text, file, from);
        // Comes after the children, so a path can reach those of the template and those added by
        // this text.
        if (const auto set = text.find("set"); set != text.end()) {
            if (!text.contains("use")) throw ContentError("{}: \"set\" stands beside \"use\", in {}", from, object.Name);
            for (const auto& [path, members] : set->items()) {
                ObjectText* target = Find(object, path);
                if (!target) throw ContentError("{}: \"set\" finds no \"{}\" in {}", from, path, object.Name);
                if (members.contains("use") || members.contains("name"))
                    throw ContentError("{}: \"set\" can't change the template or name of {}/{}", from, object.Name, path);
                // Takes this text's number, not the template's: "@/" inside "set" means the root
                // of the file that holds the "set".
                LayOver(*target, members, file, from);
            }
        }
        return object;
    }

private:
    void LayOver(ObjectText& object, const Json& text, int file, const std::string& from) {
        for (const auto& [key, value] : text.items()) {
            if (key == "use" || key == "name" || key == "set") continue;
            if (key == "children") {
                // Children are added behind the template's, even if a name is there already;
                // changing an existing one is what "set" is for.
                for (const Json& child : value) object.Children.push_back(Object(child, file, from));
            } else if (IsComponentKey(key)) {
                AddComponents(object, key, value, file, from);
            } else if (key == "rect") {
                // Merged member by member, unlike the other own members: a "size" alone keeps the
                // template's "anchor". A new key starts as null and has to become an object first.
                Json& rect = object.Own["rect"];
                if (rect.is_null()) rect = Json::object();
                engine::LayOver(rect, Rectangle(value));
            } else {
                static const std::set<std::string> known{"active", "persistent", "position", "rotation", "scale"};
                if (!known.contains(key))
                    throw ContentError("{}: {} has an unknown member \"{}\"; components begin with a capital", from, object.Name, key);
                object.Own[key] = value;
            }
        }
    }

    void AddComponents(ObjectText& object, const std::string& name, const Json& value, int file, const std::string& from) {
        const std::vector<Json> several = value.is_array() ? value.get<std::vector<Json>>() : std::vector{value};
        // Where the next entry starts to search. With two Images in the template, "Image": [{},
        // {"Size": 2}] leaves the first alone and changes the second; without this both entries
        // would meet the first.
        std::size_t from_ = 0;
        for (const Json& members : several) {
            if (!members.is_object())
                throw ContentError("{}: {} of {} needs its members in braces, found {}", from, name, object.Name, members.dump());
            // A class that is there already, or one derived from it, takes the members; a derived class given here takes its base's place.
            const auto fits = [&](const ComponentText& component) {
                return component.Class == name || Reading_.IsA(component.Class, name) || Reading_.IsA(name, component.Class);
            };
            const auto found = std::find_if(object.Components.begin() + std::ptrdiff_t(from_), object.Components.end(), fits);
            ComponentText& component =
                found != object.Components.end() ? *found : object.Components.emplace_back(ComponentText{name, Json::object()});
            // The class only ever gets more derived: naming the base of a component that is there
            // changes its members, not its class.
            if (component.Class != name && Reading_.IsA(name, component.Class)) component.Class = name;
            engine::LayOver(component.Members, Located(members, file));
            // An index and not an iterator, because emplace_back may move the components
            // elsewhere.
            from_ = std::size_t(&component - object.Components.data()) + 1;
        }
    }

    /// References from a file's root get its number, because the text may end up in another file's tree.
    static Json Located(const Json& value, int file) {
        // In file 2, "@/Panel" becomes "@#2/Panel"; "@Panel" starts at its own object and stays as
        // it is.
        if (value.is_string()) {
            const auto& text = value.get_ref<const std::string&>();
            return text.starts_with("@/") ? Json("@#" + std::to_string(file) + text.substr(1)) : value;
        }
        if (!value.is_structured()) return value;
        Json located = value;
        // Goes through values only, so keys that begin with "@/" aren't touched.
        for (Json& part : located) part = Located(part, file);
        return located;
    }

    // Depth first, and each name of the path may lie at any depth below the one before. If the
    // first "Panel" has no "Close" below it, "Panel/Close" goes on to the next "Panel". Null when
    // nothing fits.
    static ObjectText* Find(ObjectText& object, std::string_view path) {
        const auto slash = path.find('/');
        for (ObjectText& child : object.Children) {
            if (child.Name == path.substr(0, slash)) {
                if (slash == std::string_view::npos) return &child;
                if (ObjectText* found = Find(child, path.substr(slash + 1))) return found;
            }
            if (ObjectText* found = Find(child, path)) return found;
        }
        return nullptr;
    }

    const SceneText::Reading& Reading_;
    std::vector<std::string> Open_;
    int LastFile_ = 0;
};

} // namespace

Json SceneText::Parse(std::string_view text, const std::string& file) {
    // One set for each object that is open, the innermost last, so the same key may stand in a
    // nested object.
    std::vector<std::set<std::string>> keys;
    const auto watch = [&](int, Json::parse_event_t event, Json& parsed) {
        if (event == Json::parse_event_t::object_start) keys.emplace_back();
        if (event == Json::parse_event_t::object_end) keys.pop_back();
        if (event == Json::parse_event_t::key && !keys.back().insert(parsed.get<std::string>()).second)
            throw ContentError("{}: the key {} stands twice in one object", file, parsed.dump());
        return true;
    };
    try {
        // The two flags make the parser throw on errors and skip comments.
        return Json::parse(text, watch, true, true);
    } catch (const Json::exception& error) {
        throw ContentError("{}: {}", file, error.what());
    }
}

ObjectText SceneText::Expand(const Json& root, const std::string& file, const Reading& reading) {
    Expander expander(reading);
    ObjectText object = expander.Object(root, 0, file);
    // Added here and not in Object, which also runs for children and templates, whose objects
    // aren't this file's root.
    object.RootOf.push_back(0);
    return object;
}

} // namespace engine
