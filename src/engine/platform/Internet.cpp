/*
 * Finds out the way to the internet from the addresses of the device's own network interfaces and
 * keeps the answer for a second, unless SetWay has told one, which then wins until it is taken
 * back.
 */
#include "engine/platform/Internet.h"

#include "engine/platform/Clock.h"

#include <ifaddrs.h>
#include <net/if.h>
#include <netinet/in.h>

namespace engine {

namespace {

std::optional<Reachability> Told;

bool IsOwnNetworkOnly(const sockaddr& address) {
    if (address.sa_family == AF_INET) return false;
    return address.sa_family != AF_INET6 || IN6_IS_ADDR_LINKLOCAL(&reinterpret_cast<const sockaddr_in6&>(address).sin6_addr);
}

// Gives None or LocalNetwork; CarrierData can come through SetWay alone.
Reachability FindOut() {
    ifaddrs* all = nullptr;
    if (getifaddrs(&all) != 0) return Reachability::None;
    auto way = Reachability::None;
    for (const ifaddrs* each = all; each; each = each->ifa_next) {
        const bool isUp = (each->ifa_flags & IFF_RUNNING) && !(each->ifa_flags & IFF_LOOPBACK);
        // An interface may have no address at all, so the pointer is tested before it is followed.
        if (isUp && each->ifa_addr && !IsOwnNetworkOnly(*each->ifa_addr)) way = Reachability::LocalNetwork;
    }
    freeifaddrs(all);
    return way;
}

} // namespace

Reachability Internet::Way() {
    if (Told) return *Told;
    static Reachability found = FindOut();
    static double asked = Clock::RealTime();
    if (Clock::RealTime() - asked >= 1) {
        found = FindOut();
        asked = Clock::RealTime();
    }
    return found;
}

void Internet::SetWay(std::optional<Reachability> way) { Told = way; }

} // namespace engine
