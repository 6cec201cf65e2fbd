#pragma once

#include <string_view>

namespace server {

/// What players read in mails and on pages. {} stands for a link.
struct Texts {
    std::string_view Language;

    std::string_view PasswordSubject, PasswordMail;
    std::string_view AddressSubject, AddressMail;

    std::string_view PasswordTitle, PasswordLabel, PasswordSave, PasswordWeak, PasswordDone;
    std::string_view AddressTitle, AddressMine, AddressNotMine, AddressConfirmed, AddressRemoved;
    std::string_view Expired, ExpiredTitle, TryLater;

    /// English where there is no other.
    static const Texts& In(std::string_view language);
};

} // namespace server
