/*
 * Changes the stored number of memory keys and lets the counter on the screen catch up. The number
 * is written first; then the amount rises towards the count, and the count's text is renewed from
 * the stored number when that ends. The static methods reach the counter through Instance and skip
 * the show where there is none.
 */
#include "ui/KeyMenuManager.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(KeyMenuManager)

void KeyMenuManager::Created() {
    if (ClaimInstance(Instance, *this)) BaseButton_->OnClick(this, &KeyMenuManager::ExplainKeysAsync);
}

void KeyMenuManager::AddKey(int changeKeyAmount) {
    PlayerData::SetMemoryKey(PlayerData::MemoryKey() + changeKeyAmount);
    ShowChange(changeKeyAmount);
}

void KeyMenuManager::ShowChange(int amount) {
    if (!Instance) return;
    KeyMenuManager& self = *Instance;
    // Both animations would move the same label. The end of the new one shows the stored total,
    // which includes the earlier change too.
    self.Animation_.Stop();
    self.Animation_ = engine::StartAnimation(Instance, CKAAnimationDuration, self.RaiseAmount(amount), [&self] { self.ShowCount(); });
}

void KeyMenuManager::ShowWithout(int amount) {
    // With 5 keys stored and an amount of 3 it reads 2, and never less than 0.
    if (Instance) Instance->KeyText_->SetText(std::to_string(std::max(0, PlayerData::MemoryKey() - amount)));
}

Task<> KeyMenuManager::AddKeyAsync(int changeKeyAmount) {
    PlayerData::SetMemoryKey(PlayerData::MemoryKey() + changeKeyAmount);
    const Ref<KeyMenuManager> self = Instance;
    if (!self) co_return;
    co_await engine::Animate(self, CKAAnimationDuration, self->RaiseAmount(changeKeyAmount), engine::StepClock::Unscaled);
    // The counter may have gone during the wait, so it is checked again.
    if (self) self->ShowCount();
}

void KeyMenuManager::ShowCount() { KeyText_->SetText(std::to_string(PlayerData::MemoryKey())); }

engine::Callback<void(float)> KeyMenuManager::RaiseAmount(int amount) {
    ChangeKeyAmountText_->SetText(std::to_string(amount));
    return [this](float progress) {
        constexpr float startsBelow = 58;
        const float eased = std::clamp(QuorEasing::EaseInSine(0, 1, progress), 0.f, 1.f);
        ChangeKeyAmountText_->Color.A = 1 - eased;
        // Begins 58 below the count, fully visible, and arrives on it transparent.
        ChangeKeyAmountText_->Object().GetRect()->SetAnchoredPosition(KeyText_->Object().GetRect()->AnchoredPosition() -
                                                                      glm::vec2(0, startsBelow * (1 - eased)));
    };
}

Task<> KeyMenuManager::ExplainKeysAsync() {
    const bool isFull = PlayerData::MemoryKey() >= PlayerData::MAX_MEMORY_KEY;
    co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey(isFull ? "keymenu_full_warning" : "keymenu_base_hint"));
}

} // namespace QuorBrindlex
