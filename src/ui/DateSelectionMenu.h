#pragma once

#include "engine/base/DateTime.h"
#include "engine/ui/PanelGroup.h"
#include "ui/ValueSelectors.h"

#include <stop_token>
#include <string>
#include <utility>

namespace QuorBrindlex {

/// Asks for a day of the calendar.
class DateSelectionMenu : public Component {
public:
    /// Whether the player cancelled, and the day that was shown last.
    Task<std::pair<bool, engine::DateTime>> SelectAsync(engine::DateTime defaultDate, std::string hintString,
                                                        float animationDurationInSecond, std::stop_token cancellationToken = {});
    Task<> HideAsync(float animationDurationInSecond, std::stop_token cancellationToken = {});

private:
    void Created() override;
    void ShowDate();

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Button> SelectButton_, CancelButton_;
    Ref<engine::Label> HintText_, YearNumText_, MonthNumText_, DayNumText_;
    Ref<GenericDoubleSelectors> YearSelectors_, MonthSelectors_, DaySelectors_;
    engine::DateTime CurrentTime_;
    bool IsCancelled_ = false; // also if the other button was pressed in the same frame
    DATA(DateSelectionMenu, SelfCanvasGroup_, SelectButton_, CancelButton_, HintText_, YearNumText_, YearSelectors_, MonthNumText_,
         MonthSelectors_, DayNumText_, DaySelectors_)
};

} // namespace QuorBrindlex
