#pragma once

namespace QuorBrindlex {

/// Goes back to how it was before the play. The chart editor asks for it before each of its plays and previews.
class IStageComponentResetter {
public:
    virtual ~IStageComponentResetter() = default;
    virtual void Reset() = 0;
};

} // namespace QuorBrindlex
