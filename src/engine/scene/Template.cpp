/*
 * Builds objects from scene and template texts and resolves the references between them. Expand
 * parses and lays out the text; Builder then makes all objects with empty components and fills in
 * the members in a second pass. While a component is read, a Place travels along as the reader's
 * context, and its Find turns "@" references into objects. A Template keeps its expanded text and
 * builds the prototype and each copy from it.
 */
#include "engine/scene/Template.h"

#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/RectText.h"

#include <charconv>
#include <map>
#include <mutex>

namespace engine {

// --- The text of templates -----------------------------------------------------------------------------------------------------

namespace {

/// The parsed files of templates that others use. Any worker may ask.
const Json& TemplateFile(const std::string& name) {
    // Both are never deleted, so a worker that asks during exit still finds them.
    static std::mutex& mutex = *new std::mutex;
    static auto& known = *new std::map<std::string, Json>;
    {
        const std::lock_guard lock(mutex);
        if (const auto found = known.find(name); found != known.end()) return found->second;
    }
    // Read and parsed without the lock, so a slow file doesn't hold up workers that ask for
    // others. A file that fails isn't entered, and the next request tries again.
    const bool isAddress = ContentStore::IsAddress(name, Template::Extensions);
    Json file = SceneText::Parse(ContentStore::Read(isAddress ? name : std::string(Template::Folder) + name, Template::Extensions), name);
    // Two workers may have parsed the same file meanwhile; the first entry stays and both get a
    // reference to it.
    const std::lock_guard lock(mutex);
    return known.try_emplace(name, std::move(file)).first->second; // a map's entries stay where they are
}

} // namespace

std::vector<ObjectText> SceneBuilder::Expand(std::string_view bytes, const std::string& file) {
    const SceneText::Reading reading{TemplateFile, ComponentClass::IsA};
    const Json text = SceneText::Parse(bytes, file);
    std::vector<ObjectText> roots;
    if (!text.is_array()) return {SceneText::Expand(text, file, reading)};
    // Each root is expanded by itself, so the file numbers start from 0 again for each; Builder
    // keeps them apart.
    for (const Json& root : text) roots.push_back(SceneText::Expand(root, file, reading));
    return roots;
}

// --- Making objects --------------------------------------------------------------------------------------------------------------

namespace {

// With two numbers z comes from the defaults: [2, 3] gives (2, 3, 0) as a position but (2, 3, 1)
// as a scale.
glm::vec3 Vector(const Json& value, const glm::vec3& defaults, const std::string& where) {
    if (!value.is_array() || value.size() < 2 || value.size() > 3)
        throw ContentError("{}: expected two or three numbers, found {}", where, value.dump());
    return {value[0].get<float>(), value[1].get<float>(), value.size() > 2 ? value[2].get<float>() : defaults.z};
}

// Good for one Build, which moves its result out.
class Builder {
public:
    std::vector<std::shared_ptr<SceneObject>> Build(std::span<const ObjectText> roots, bool isScene) {
        const Layouts::Pause pause;
        for (const ObjectText& root : roots) {
            // File number 1 means a different template under each root, so each root has its own
            // table. Clearing also gives the vectors a known state after the move below.
            FileRoots_.clear();
            Filling_.clear();
            Roots_.push_back(Make(root, nullptr));
            AllFilling_.emplace_back(std::move(Filling_), std::move(FileRoots_));
        }
        // References may point anywhere in the file, so everything stands before the first member is read.
        for (auto& [filling, fileRoots] : AllFilling_)
            for (const Filled& filled : filling) Fill(filled, fileRoots, isScene);
        return std::move(Roots_);
    }

private:
    // Points into the ObjectText, which therefore has to outlive Build. The plain object pointer
    // holds because Roots_ keeps the trees alive.
    struct Filled {
        SceneObject* Object;
        std::shared_ptr<Component> Which;
        const ComponentClass* Class;
        const ComponentText* Text;
        const std::string* From;
    };
    using FileRoots = std::vector<std::pair<int, SceneObject*>>;

    // Makes an object and all below it, but only notes the components for Fill.
    std::shared_ptr<SceneObject> Make(const ObjectText& text, SceneObject* parent) {
        auto object = std::make_shared<SceneObject>(text.Name);
        if (parent) ObjectLoop::Place(object, parent); // in no scene yet, so nothing is called
        // An object that uses a template is the root of several files and is entered once for
        // each.
        for (const int file : text.RootOf) FileRoots_.emplace_back(file, object.get());
        Place(*object, text);
        for (const ComponentText& component : text.Components) {
            const ComponentClass* which = ComponentClass::Find(component.Class);
            if (!which) throw ContentError("{}: {} has a component of the unknown class {}", text.From, object->Path(), component.Class);
            Filling_.push_back({object.get(), which->Make(), which, &component, &text.From});
            object->Attach(Filling_.back().Which);
        }
        // The result can be dropped, because the child has been placed below its parent.
        for (const ObjectText& child : text.Children) Make(child, object.get());
        return object;
    }

    static void Place(SceneObject& object, const ObjectText& text) {
        const std::string where = text.From + ": " + object.Path();
        for (const auto& [key, value] : text.Own.items()) {
            // "persistent": false does nothing. A single number turns about z as "rotation" and
            // applies to all three axes as "scale". "position" is passed over here and handled
            // after the loop.
            if (key == "active") object.SetActive(value.get<bool>());
            else if (key == "persistent" && value.get<bool>()) object.SetPersistent();
            else if (key == "rotation")
                object.SetAngles(value.is_number() ? glm::vec3(0, 0, value.get<float>()) : Vector(value, glm::vec3(0), where));
            else if (key == "scale")
                object.SetScale(value.is_number() ? glm::vec3(value.get<float>()) : Vector(value, glm::vec3(1), where));
            else if (key == "rect") ReadRect(value, object.MakeRect(), where);
        }
        // After the rectangle, which has a place of its own.
        if (const auto position = text.Own.find("position"); position != text.Own.end())
            object.SetPosition(Vector(*position, glm::vec3(0), where));
    }

    void Fill(const Filled& filled, const FileRoots& fileRoots, bool isScene) {
        // Lives only during this call, so what reads through the context mustn't keep it. The
        // roots are handed over for scenes only; for a template the span is empty and Find uses
        // the file table for number 0 too.
        const SceneBuilder::Place place{filled.Object, isScene ? std::span(Roots_) : std::span<const std::shared_ptr<SceneObject>>(),
                                        &fileRoots};
        const std::string where = fmt::format("{}: {} ({})", *filled.From, filled.Object->Path(), filled.Text->Class);
        // The context is passed as a pointer to non-const; DataFormat turns it back into a const
        // one.
        DataReader reader(filled.Text->Members, where, DataReader::Unknown::Reported, const_cast<SceneBuilder::Place*>(&place));
        filled.Class->Read(reader, *filled.Which);
        // Only after Read is it known which members nobody asked for.
        reader.ReportUnknown();
    }

    std::vector<std::shared_ptr<SceneObject>> Roots_;
    std::vector<Filled> Filling_;
    FileRoots FileRoots_;
    std::vector<std::pair<std::vector<Filled>, FileRoots>> AllFilling_;
};

} // namespace

std::vector<std::shared_ptr<SceneObject>> SceneBuilder::BuildScene(std::span<const ObjectText> roots) {
    return Builder().Build(roots, true);
}

// Treats the one text as a list of one; number 0 then stands for this root alone.
std::shared_ptr<SceneObject> SceneBuilder::Build(const ObjectText& root) { return Builder().Build({&root, 1}, false).front(); }

// The reference must begin with "@", which DataFormat checks before it calls; that sign is dropped
// unseen.
SceneObject* SceneBuilder::Place::Find(std::string_view reference) const {
    reference.remove_prefix(1);
    if (reference.empty()) return Object;
    if (!reference.starts_with('#')) return Object->FindByPath(reference).Get();

    int file = 0;
    // For "#2/Panel" the number starts behind the "#" and ends at the slash, which leaves "/Panel"
    // and then "Panel". What is left of "#2/" is empty and means the root itself.
    const char* end = std::from_chars(reference.data() + 1, reference.data() + reference.size(), file).ptr;
    reference.remove_prefix(std::size_t(end - reference.data()));
    if (!reference.empty()) reference.remove_prefix(1); // the slash
    if (file == 0 && !SceneRoots.empty()) {             // a scene's root is the list of its objects
        const auto slash = reference.find('/');
        // For "Panel/Close", a root named Panel is searched for "Close"; failing that, each root
        // in turn is searched for the whole path. The first hit wins.
        for (const auto& root : SceneRoots) {
            if (root->Name == reference.substr(0, slash)) {
                if (slash == std::string_view::npos) return root.get();
                if (const auto found = root->FindByPath(reference.substr(slash + 1))) return found.Get();
            }
            if (const auto found = root->FindByPath(reference)) return found.Get();
        }
        return nullptr;
    }
    // This table covers only the root that the object was built under. An unknown number gives
    // null, like a path that leads nowhere.
    for (const auto& [number, root] : *FileRoots)
        if (number == file) return reference.empty() ? root : root->FindByPath(reference).Get();
    return nullptr;
}

// --- Template ----------------------------------------------------------------------------------------------------------------------

void Template::Decode(std::string bytes) { Text_ = std::move(SceneBuilder::Expand(bytes, Path()).front()); }

// Built on first use and then kept. The asset's own loading error is raised first, before its text
// is used.
const SceneObject& Template::Prototype() const {
    if (!Prototype_) {
        Assets::RaiseError(*this);
        Prototype_ = SceneBuilder::Build(Text_);
    }
    return *Prototype_;
}

Ref<SceneObject> Template::Instantiate(SceneObject* parent) const {
    static_cast<void>(Prototype()); // keeps what the copies share
    const std::shared_ptr<SceneObject> copy = SceneBuilder::Build(Text_);
    // Placed only when its members are filled, because this is where the copy's active parts are
    // created and enabled.
    ObjectLoop::Place(copy, parent);
    return copy.get();
}

} // namespace engine
