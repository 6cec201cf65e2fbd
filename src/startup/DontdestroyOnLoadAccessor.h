#pragma once

#include "foundation/Singletons.h"

#include <vector>

namespace QuorBrindlex {

/// The complete restart, all that the scene "CompleteRestart" does: ends the services that a restart renews and begins again with
/// "PreloadScene". For a language or a save that took the place of the present one.
class DontdestroyOnLoadAccessor : public Component {
public:
    static inline Ref<DontdestroyOnLoadAccessor> Instance;

    /// What survives scene changes, on active objects.
    static std::vector<Ref<DontDestroyComponent>> Get();

protected:
    void Created() override;
    Task<> Run() override;

private:
    DATA(DontdestroyOnLoadAccessor)
};

} // namespace QuorBrindlex
