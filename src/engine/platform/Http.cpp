/*
 * Runs web requests through libcurl, blocking the calling thread; the asynchronous forms hand the
 * same calls to a worker. Perform configures the thread's handle, then curl feeds the body to
 * Transfer::Take and asks OnProgress whether to stop, and the outcome becomes an answer or an
 * exception. Send and Get share this path and differ in how ErrorStatus treats redirects and error
 * statuses.
 */
#include "engine/platform/Http.h"

#include <curl/curl.h>

#include <mutex>

namespace engine {

namespace {

// A transfer that stays below 500 bytes a second for 30 seconds is given up, even when the request
// sets no limit of its own.
constexpr long ConnectSeconds = 15, SlowSeconds = 30, LeastBytesPerSecond = 500;

struct CloseHandle {
    void operator()(CURL* handle) const { curl_easy_cleanup(handle); }
};

/// Each thread keeps its own, and with it the open connection to the server.
CURL* Handle() {
    static std::once_flag started;
    std::call_once(started, [] { curl_global_init(CURL_GLOBAL_ALL); });
    thread_local const std::unique_ptr<CURL, CloseHandle> handle(curl_easy_init());
    if (!handle) throw NetworkError("there is no memory for a request");
    // Reset drops the last request's options, among them pointers to its dead Transfer, but keeps
    // connections open for reuse.
    curl_easy_reset(handle.get());
    return handle.get();
}

// Lives on Perform's stack. Curl holds bare pointers to it, which is enough because
// curl_easy_perform returns only when the transfer is over.
struct Transfer {
    CURL* Handle;
    const HttpRequest& Request;
    engine::Progress* Progress;
    std::stop_token Stop;
    std::string Body;
    bool IsTooLong = false;

    std::size_t Take(std::string_view bytes) {
        // Tested before anything is appended, so Body never exceeds the limit: with 900 of 1000
        // bytes stored, a piece of 100 is taken and one of 101 refused.
        IsTooLong = Request.MostBytes && Body.size() + bytes.size() > *Request.MostBytes;
        // Taking fewer bytes than offered makes curl break off with a write error.
        if (IsTooLong) return 0;
        if (Progress && !Progress->HasTotal()) {
            curl_off_t length = 0;
            curl_easy_getinfo(Handle, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &length);
            // Curl reports -1 for an unknown length; the total then stays unset.
            if (length > 0) Progress->SetTotal(double(length));
        }
        if (Progress) Progress->Add(double(bytes.size()));
        Body += bytes;
        return bytes.size();
    }
};

std::size_t OnBytes(const char* bytes, std::size_t, std::size_t count, Transfer* transfer) { return transfer->Take({bytes, count}); }
// Anything but 0 aborts the transfer. A default stop token never asks for that.
int OnProgress(Transfer* transfer, curl_off_t, curl_off_t, curl_off_t, curl_off_t) { return transfer->Stop.stop_requested(); }

enum class ErrorStatus { Raises, IsAnAnswer };

HttpAnswer Perform(const HttpRequest& request, ErrorStatus errorStatus, Progress* progress, std::stop_token stop) {
    CURL* handle = Handle();
    Transfer transfer{handle, request, progress, std::move(stop), {}};
    char reason[CURL_ERROR_SIZE] = "";
    // A destructor frees the list, since several ways out of this function are exceptions.
    struct List {
        curl_slist* First = nullptr;
        ~List() { curl_slist_free_all(First); }
    } headers;
    for (const std::string& header : request.Headers) headers.First = curl_slist_append(headers.First, header.c_str());

    curl_easy_setopt(handle, CURLOPT_URL, request.Address.c_str());
    curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, headers.First);
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, errorStatus == ErrorStatus::Raises ? 1L : 0L);
    curl_easy_setopt(handle, CURLOPT_FAILONERROR, errorStatus == ErrorStatus::Raises ? 1L : 0L);
    if (!request.Body.empty()) {
        // The size is given explicitly, so a body may contain zero bytes. Curl doesn't copy the
        // body; the request outlives the call.
        curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.Body.size()));
        curl_easy_setopt(handle, CURLOPT_POSTFIELDS, request.Body.data());
    }
    if (request.Method != "GET") curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, request.Method.c_str());
    curl_easy_setopt(handle, CURLOPT_ERRORBUFFER, reason);
    // Without this, curl may use signals for timeouts, which is unsuitable with several threads.
    curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT, ConnectSeconds);
    // 2.5 seconds become 2500; 0 means no limit to curl as well.
    curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, long(request.LimitSeconds * 1000));
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_LIMIT, LeastBytesPerSecond);
    curl_easy_setopt(handle, CURLOPT_LOW_SPEED_TIME, SlowSeconds);
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, &OnBytes);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, &transfer);
    // Curl calls the progress function, and so notices a stop, only with this switched off.
    curl_easy_setopt(handle, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(handle, CURLOPT_XFERINFOFUNCTION, &OnProgress);
    curl_easy_setopt(handle, CURLOPT_XFERINFODATA, &transfer);

    const CURLcode result = curl_easy_perform(handle);
    if (result == CURLE_ABORTED_BY_CALLBACK) throw Cancelled{};
    // Comes before the general check, which would report a mere write error.
    if (transfer.IsTooLong) throw NetworkError("\"{}\" sends more than the expected {} bytes", request.Address, *request.MostBytes);
    if (result != CURLE_OK) throw NetworkError("\"{}\": {}", request.Address, *reason ? reason : curl_easy_strerror(result));
    HttpAnswer answer{0, std::move(transfer.Body)};
    curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &answer.Status);
    return answer;
}

} // namespace

HttpAnswer Http::Send(const HttpRequest& request) { return Perform(request, ErrorStatus::IsAnAnswer, nullptr, {}); }

Task<HttpAnswer> Http::SendAsync(HttpRequest request) {
    co_return co_await OnWorker([=] { return Send(request); }, Workers::RunApart);
}

std::string Http::Get(const HttpRequest& request, Progress* progress, std::stop_token stop) {
    return Perform(request, ErrorStatus::Raises, progress, std::move(stop)).Body;
}

static Task<std::string> GetOnWorkerAsync(HttpRequest request, std::shared_ptr<Progress> progress, std::stop_token stop) {
    // The lambda's own copy of the pointer keeps the progress alive while the worker uses it.
    co_return co_await OnWorker([=] { return Http::Get(request, progress.get(), stop); }, Workers::RunApart);
}

Task<std::string> Http::GetAsync(HttpRequest request, std::function<void(float)> report, std::stop_token stop) {
    const auto progress = std::make_shared<Progress>();
    return Reported(GetOnWorkerAsync(std::move(request), progress, std::move(stop)), progress, std::move(report));
}

std::string Http::EncodePath(std::string_view path) {
    std::string encoded;
    for (const char letter : path) {
        const auto byte = static_cast<unsigned char>(letter);
        // The slash stays, so segments remain apart. Other bytes are escaped singly: "a b#"
        // becomes "a%20b%23", and a two-byte UTF-8 letter becomes two escapes.
        const bool isPlain = (byte < 128 && std::isalnum(byte)) || std::string_view("/-._~").contains(letter);
        encoded += isPlain ? std::string(1, letter) : fmt::format("%{:02X}", byte);
    }
    return encoded;
}

} // namespace engine
