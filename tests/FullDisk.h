#pragma once

#include <csignal>
#include <sys/resource.h>

/// As long as it lives, no file can be written: a few bytes, and the disk is full.
class FullDisk {
public:
    FullDisk() {
        std::signal(SIGXFSZ, SIG_IGN);
        LimitFiles(64);
    }
    FullDisk(const FullDisk&) = delete;
    ~FullDisk() { LimitFiles(RLIM_INFINITY); }

private:
    static void LimitFiles(rlim_t bytes) {
        const struct rlimit limit{bytes, RLIM_INFINITY};
        setrlimit(RLIMIT_FSIZE, &limit);
    }
};
