#include "server/SaveText.h"

#include "engine/base/Json.h"
#include "server/WebServer.h"

#include <algorithm>

namespace server {

namespace {

/// Reads without building anything.
class Reader : public nlohmann::json_sax<engine::Json> {
public:
    std::string Serial;
    bool IsObject = false;

    bool null() override { return Other(); }
    bool boolean(bool) override { return Other(); }
    bool number_integer(number_integer_t) override { return Other(); }
    bool number_unsigned(number_unsigned_t) override { return Other(); }
    bool number_float(number_float_t, const string_t&) override { return Other(); }
    bool binary(binary_t&) override { return Other(); }
    bool string(string_t& text) override {
        if (IsAtSerial_) Serial = std::move(text);
        return !std::exchange(IsAtSerial_, false) || IsPlain(Serial);
    }
    bool start_object(std::size_t) override {
        if (Depth_ == 0) IsObject = true;
        return Enter();
    }
    bool key(string_t& name) override {
        IsAtSerial_ = Depth_ == 1 && name == SaveText::SerialName;
        return true;
    }
    bool end_object() override { return Leave(); }
    bool start_array(std::size_t) override { return Enter(); }
    bool end_array() override { return Leave(); }
    bool parse_error(std::size_t, const std::string&, const nlohmann::detail::exception&) override { return false; }

private:
    static constexpr int MostDepth = 32;
    /// It travels in a header.
    static bool IsPlain(const std::string& serial) {
        return serial.size() <= 64 &&
               std::ranges::all_of(serial, [](char letter) { return letter > ' ' && letter < 127 && letter != '"'; });
    }
    bool Other() { return !IsAtSerial_; }
    bool Enter() { return ++Depth_ <= MostDepth && !IsAtSerial_; }
    bool Leave() {
        --Depth_;
        return true;
    }

    int Depth_ = 0;
    bool IsAtSerial_ = false;
};

} // namespace

std::string SaveText::ReadSerial(const std::string& text) {
    Reader reader;
    const bool isWhole = !text.contains('\0'); // the parser takes it for the end
    if (!isWhole || !engine::Json::sax_parse(text, &reader) || !reader.IsObject) throw Refusal{400, "BadValue"};
    return reader.Serial;
}

} // namespace server
