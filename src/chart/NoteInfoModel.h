#pragma once

#include "foundation/NoteTypes.h"

#include <string>
#include <utility>

namespace QuorBrindlex {

/// What every form of a note has: its trail, and the group whose speed it follows.
class ABaseNoteInfoModel {
public:
    static constexpr const char* DEFAULT_KEY_INDEX = "default";

    ABaseNoteInfoModel(NotePosition position, std::string key) : PositionType(position), KeyIndex(std::move(key)) {}
    virtual ~ABaseNoteInfoModel() = default;
    virtual NoteType GetNoteType() const = 0;

    NotePosition PositionType;
    std::string KeyIndex;
};

} // namespace QuorBrindlex
