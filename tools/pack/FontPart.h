#pragma once

#include <set>
#include <string>

/// What a collection of fonts needs for some characters: the faces 0 to `lastFace` with only these, and with nothing twice that they share.
/// They keep their numbers, and each letter looks as before.
std::string FontPart(const std::string& collection, unsigned lastFace, const std::set<char32_t>& characters);
