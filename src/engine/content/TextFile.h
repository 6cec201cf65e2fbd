#pragma once

#include "engine/content/Asset.h"

namespace engine {

/// A text as it stands in its file: tables, charts, data.
class TextFile : public Asset {
public:
    static constexpr std::string_view Extensions[] = {".txt", ".csv", ".json"};

    const std::string& Text() const { return Text_; }

protected:
    void Decode(std::string bytes) override {
        constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF"; // spreadsheets write one
        if (bytes.starts_with(byteOrderMark)) bytes.erase(0, byteOrderMark.size());
        Text_ = std::move(bytes);
    }

private:
    std::string Text_;
};

} // namespace engine
