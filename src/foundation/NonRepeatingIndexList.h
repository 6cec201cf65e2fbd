#pragma once

#include "foundation/ListExtension.h"

namespace QuorBrindlex {

/// Draws numbers at random, each once before any comes again. A new round may begin with the number that ended the last.
class NonRepeatingIndexList {
public:
    /// Both ends belong to the range.
    NonRepeatingIndexList(int startIndex, int endIndex) : StartIndex_(startIndex), EndIndex_(endIndex) {}

    void FillInIndexes() {
        if (!Indexes_.empty()) return;
        for (int index = StartIndex_; index <= EndIndex_; ++index) Indexes_.push_back(index);
        ListExtension::Shuffle(Indexes_);
    }

    int GetRandomIndex() {
        FillInIndexes();
        if (Indexes_.empty()) throw engine::ArgumentError("there is no number from {} to {}", StartIndex_, EndIndex_);
        const int index = Indexes_.back();
        Indexes_.pop_back();
        return index;
    }

private:
    int StartIndex_, EndIndex_;
    std::vector<int> Indexes_;
};

} // namespace QuorBrindlex
