// Most of the game's state lives as long as its process. So each test has a process of its own, and all cores run them side by side.
#include <gtest/gtest.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <fcntl.h>
#include <functional>
#include <map>
#include <sstream>
#include <string>
#include <sys/resource.h>
#include <sys/time.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>
#include <utility>
#include <vector>

namespace {

constexpr rlim_t LongestTestSeconds = 300; // of processor time: other work on the machine fails no test
constexpr unsigned LongestWaitSeconds = 3600;
constexpr std::size_t SlowestShown = 10;

struct Child {
    pid_t Process;
    std::string Test;
    std::FILE* Said;
};

/// Runs the selected tests in a new process that writes to a file without a name.
Child Run(const std::string& test, void (*prepare)()) {
    Child child{0, test, std::tmpfile()};
    std::fflush(nullptr);
    child.Process = fork();
    if (child.Process != 0) return child;
    dup2(fileno(child.Said), STDOUT_FILENO);
    dup2(fileno(child.Said), STDERR_FILENO);
    testing::GTEST_FLAG(filter) = test;
    prepare();
    std::exit(RUN_ALL_TESTS());
}

std::string TakeOutput(const Child& child) {
    std::string text(std::size_t(lseek(fileno(child.Said), 0, SEEK_END)), '\0');
    text.resize(std::size_t(std::max<ssize_t>(0, pread(fileno(child.Said), text.data(), text.size(), 0))));
    std::fclose(child.Said);
    return text;
}

std::vector<std::string> SelectedTests() {
    const Child child = Run(testing::GTEST_FLAG(filter), [] { testing::GTEST_FLAG(list_tests) = true; });
    waitpid(child.Process, nullptr, 0);
    std::istringstream lines(TakeOutput(child));
    std::vector<std::string> tests;
    std::string suite;
    for (std::string line; std::getline(lines, line);) {
        line = line.substr(0, line.find("  #"));
        if (line.starts_with("  ")) tests.push_back(suite + line.substr(2));
        else suite = line;
    }
    return tests;
}

void LimitTime() {
    const rlimit limit{LongestTestSeconds, LongestTestSeconds + 5};
    setrlimit(RLIMIT_CPU, &limit);
    alarm(LongestWaitSeconds);
}

double SecondsOf(const rusage& used) {
    const auto seconds = [](const timeval& time) { return double(time.tv_sec) + double(time.tv_usec) / 1e6; };
    return seconds(used.ru_utime) + seconds(used.ru_stime);
}

/// Where it pays to make tests faster.
void PrintSlowest(std::vector<std::pair<double, std::string>> times) {
    double all = 0;
    for (const auto& [seconds, test] : times) all += seconds;
    std::ranges::sort(times, std::greater());
    times.resize(std::min(times.size(), SlowestShown));
    std::printf("%.0f s of processor time; most of it for\n", all);
    for (const auto& [seconds, test] : times) std::printf("%7.1f s  %s\n", seconds, test.c_str());
}

/// The last line of every run; scripts read it.
void PrintSum(std::size_t passed, std::size_t failed) { std::printf("%zu passed, %zu failed\n", passed, failed); }

int RunAll(const std::vector<std::string>& tests) {
    std::map<pid_t, Child> running;
    std::vector<std::string> failed;
    std::vector<std::pair<double, std::string>> times;
    std::size_t next = 0;
    while (next < tests.size() || !running.empty()) {
        while (next < tests.size() && running.size() < std::max(1u, std::thread::hardware_concurrency())) {
            const Child child = Run(tests[next++], LimitTime);
            running[child.Process] = child;
        }
        int status = 0;
        rusage used{};
        const auto ended = running.extract(wait4(-1, &status, 0, &used));
        if (ended.empty()) continue;
        const Child& child = ended.mapped();
        const std::string said = TakeOutput(child);
        times.emplace_back(SecondsOf(used), child.Test);
        if (WIFEXITED(status) && WEXITSTATUS(status) == 0) continue;
        failed.push_back(child.Test);
        std::printf("%s\n", said.c_str());
        if (WIFSIGNALED(status))
            std::printf("%s was ended by signal %d (%s)\n", child.Test.c_str(), WTERMSIG(status), strsignal(WTERMSIG(status)));
    }
    for (const std::string& test : failed) std::printf("failed: %s\n", test.c_str());
    PrintSlowest(std::move(times));
    PrintSum(tests.size() - failed.size(), failed.size());
    return failed.empty() && !tests.empty() ? 0 : 1;
}

} // namespace

/// Mesa 22, which draws without a graphics card, now and then forgets a shader that it has compiled itself.
extern "C" const char* __lsan_default_suppressions() { return "leak:swrast_dri.so\nleak:libgallium\n"; }

int main(int argc, char** argv) {
    testing::InitGoogleTest(&argc, argv);
    if (testing::GTEST_FLAG(list_tests)) return RUN_ALL_TESTS();
    const auto tests = SelectedTests();
    if (tests.size() != 1) return RunAll(tests);
    const int failed = RUN_ALL_TESTS(); // a single one says all that it has to say, and can be debugged
    PrintSum(std::size_t(!failed), std::size_t(failed));
    return failed;
}
