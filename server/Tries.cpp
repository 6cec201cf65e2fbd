#include "server/Tries.h"

namespace server {

void Tries::Count(std::initializer_list<Limit> limits) {
    if (!Settings_.LimitsTries) return;
    const bool isTooMany = Storage_.Change([&](Connection& connection) {
        bool result = false;
        const Time now = Settings_.Now();
        for (const Limit& limit : limits) {
            const Rows rows = connection.Run("INSERT INTO tries (name, count, until) VALUES ($1, 1, $2) ON CONFLICT (name) DO UPDATE SET"
                                             " count = CASE WHEN tries.until < $3 THEN 1 ELSE tries.count + 1 END,"
                                             " until = CASE WHEN tries.until < $3 THEN $2 ELSE tries.until END RETURNING count",
                                             {NameOf(limit), now + limit.Within, now});
            result |= ToNumber(rows[0][0]) > limit.Most;
        }
        return result;
    });
    if (isTooMany) throw Refusal{429, "TooManyRequests"};
}

void Tries::Forget(const Limit& limit) {
    if (Settings_.LimitsTries) Storage_.Change("DELETE FROM tries WHERE name = $1", {NameOf(limit)});
}

} // namespace server
