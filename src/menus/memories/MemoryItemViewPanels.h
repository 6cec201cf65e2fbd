#pragma once

#include "core/memoryitems/MemoryItemInformation.h"
#include "engine/ui/Label.h"
#include "ui/AGenericLockMenu.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// What the viewer of memory items tells beside an item. Each kind of fact has its own panel.
class AMemoryItemViewDisplayInfoMenu : public Component {
public:
    virtual Task<> DispalyAsync(float displayDurationInSecond, std::shared_ptr<MemoryItemInformation> memoryItem) = 0;
    virtual Task<> HideAsync(float displayDurationInSecond) = 0;
};

/// The day that is remembered.
class MemoryItemViewDisplayDateInfoMenu : public AMemoryItemViewDisplayInfoMenu {
public:
    Task<> DispalyAsync(float displayDurationInSecond, std::shared_ptr<MemoryItemInformation> memoryItem) override;
    /// The date stays until the viewer clears it.
    Task<> HideAsync(float displayDurationInSecond) override;

private:
    Ref<engine::Label> DateText_;
    DATA(MemoryItemViewDisplayDateInfoMenu, DateText_)
};

/// How an item is unlocked. Each kind of lock has its own panel.
class AGenericMemoryItemViewLockInfoDisplayer : public Component {
public:
    virtual Task<> DisplayAsync(float durationInSecond, std::shared_ptr<MemoryItemInformation> memoryItem) = 0;
    /// Let it end before the next display.
    virtual Task<> HideAsync(float durationInSecond) = 0;
};

/// The price in memory keys; nothing for an unlocked item.
class MemoryItemViewMenuLockByMemoryKeyInfoDisplayer : public AGenericMemoryItemViewLockInfoDisplayer {
public:
    Task<> DisplayAsync(float durationInSecond, std::shared_ptr<MemoryItemInformation> memoryItem) override;
    Task<> HideAsync(float durationInSecond) override;

private:
    Ref<engine::Label> InfoText_;
    DATA(MemoryItemViewMenuLockByMemoryKeyInfoDisplayer, InfoText_)
};

/// Unlocks an item for memory keys. It has no look: each display is one attempt.
class MemoryItemViewMemoryKeyLockMenu : public AGenericMemoryKeyLockMenu {
public:
    Task<> DisplayAsync(float durationInSecond, Rule unlockMethodIdentifier, std::function<void()> postUnlockAction) override;

private:
    DATA(MemoryItemViewMemoryKeyLockMenu)
};

} // namespace QuorBrindlex
