#pragma once

#include <string>

/// The same PNG picture in about half the bytes. Where it shows through, its colours are chosen for their size, as long as the game draws
/// the same. In pictures that fill a screen, a drawn colour may be off by 1 of 255, which nobody sees; their transparency stays exact.
std::string MakeSmaller(const std::string& png);
