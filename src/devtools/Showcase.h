#pragma once

#include "engine/task/Task.h"

#include <string>
#include <vector>

namespace QuorBrindlex {

/// Shows screens that nobody has played up to: to look at them (tools/snapshot) and to measure them all.
class Showcase {
public:
    /// All that players see: the scenes, and the templates that are part of none, by their paths below the folder of templates. What only
    /// developers see is left out.
    static std::vector<std::string> Scenes(), Templates();

    /// Goes to a scene that has what the ones before it leave: a song to play, or the result of one.
    static engine::Task<> EnterAsync(std::string scene);
    /// Fills an overlay that shows itself only when there is something to say. False: the template is none of these.
    static bool Open(const std::string& templateName);

    /// Reading them takes most of the time. Who only measures texts and buttons needs none.
    enum class Pictures { Shown, LeftOut };
    /// Replaces the scene by all that another scene or a template holds, as it stands when it has faded in. Nothing in it acts, so hidden
    /// parts are there too, each in its place, and nothing is missing to them.
    static void ShowStill(const std::string& name, Pictures pictures = Pictures::Shown);
};

} // namespace QuorBrindlex
