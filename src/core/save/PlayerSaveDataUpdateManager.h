#pragma once

#include "foundation/SerializableObjectDictionary.h"

#include <optional>
#include <string_view>

namespace QuorBrindlex {

/// One step of bringing an older store up to date, in place.
class ISaveDataUpdater {
public:
    virtual ~ISaveDataUpdater() = default;
    virtual void UpdateSaveData(SerializableObjectDictionary& saveData) const = 0;
};

/// Removes what test builds left behind.
class SaveDataBetaTestUpdater : public ISaveDataUpdater {
public:
    void UpdateSaveData(SerializableObjectDictionary& saveData) const override;
};

/// Gives a new store its version. One that holds something and has none is damaged: it raises an error, and the store stays as it is.
class SaveDataV1_0Updater : public ISaveDataUpdater {
public:
    void UpdateSaveData(SerializableObjectDictionary& saveData) const override;
};

/// Turns the absolute ratings of version 1.0 into percentages of what each chart is worth.
class SaveDataV1_1Updater : public ISaveDataUpdater {
public:
    void UpdateSaveData(SerializableObjectDictionary& saveData) const override;
};

/// Opens the charts that were free until they got a price, once in each store from that time. The games of then leave the mark in it.
class SaveDataFreeChartsUpdater : public ISaveDataUpdater {
public:
    void UpdateSaveData(SerializableObjectDictionary& saveData) const override;
    /// For a new store, which has to earn them.
    static void Mark(SerializableObjectDictionary& saveData);
};

/// What each chart of version 1.0 was worth at most.
class V1_0ChartRatingLibrary {
public:
    static std::optional<float> GetChartMaxRating(std::string_view chartUUID);
};

/// Every store that is read or taken over passes here before the game uses it.
class PlayerSaveDataUpdateManager {
public:
    void UpdateUserSaveData(SerializableObjectDictionary& saveData) const;
};

} // namespace QuorBrindlex
