/*
 * Limits how often something may be tried within a span of time, with one counter per limit in the
 * shared database. `Count` adds a try and refuses too many, `Forget` removes a counter, and both
 * do nothing if the settings turn limits off.
 */
#include "server/Tries.h"

#include <algorithm>

namespace server {

void Tries::Count(std::initializer_list<Limit> limits) {
    if (!Settings_.LimitsTries) return;
    const bool isTooMany = Storage_.Change([&](Connection& connection) {
        const Time now = Settings_.Now();
        return std::ranges::any_of(limits, [&](const Limit& limit) {
            // An end that lies too far ahead was written by a clock that has been set back since.
            const Rows rows =
                connection.Run("INSERT INTO tries (name, count, until) VALUES ($1, 1, $2) ON CONFLICT (name) DO UPDATE SET"
                               " count = CASE WHEN tries.until BETWEEN $3 AND $2 THEN tries.count + 1 ELSE 1 END,"
                               " until = CASE WHEN tries.until BETWEEN $3 AND $2 THEN tries.until ELSE $2 END RETURNING count",
                               {NameOf(limit), now + limit.Within, now});
            // With `Most` at 5, the sixth try is refused.
            return ToNumber(rows[0][0]) > limit.Most;
        });
    });
    // Thrown after the transaction, since an error inside would undo the count.
    if (isTooMany) throw Refusal{429, "TooManyRequests"};
}

void Tries::Forget(const Limit& limit) {
    if (Settings_.LimitsTries) Storage_.Change("DELETE FROM tries WHERE name = $1", {NameOf(limit)});
}

} // namespace server
