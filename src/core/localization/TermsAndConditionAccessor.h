#pragma once

#include "engine/task/Task.h"

#include <string>

namespace QuorBrindlex {

/// The legal texts, in the player's language or in English.
class TermsAndConditionAccessor {
public:
    struct MetaDocument {
        std::string Title, Content;
    };
    static engine::Task<MetaDocument> LoadTermsAndConditionsAsync();
    static engine::Task<MetaDocument> LoadPrivacyPolicyAsync();
    static engine::Task<MetaDocument> LoadLicenseAsync();
};

} // namespace QuorBrindlex
