# What ./play and ./check share: installing what is missing, and building.

# libgl1-mesa-dri draws where there is no graphics card.
Packages=(clang-19 lld-19 libclang-rt-19-dev llvm-19 cmake ninja-build ccache pkg-config
    libsdl2-dev libgles-dev libegl1 libgl1-mesa-dri libharfbuzz-dev libunibreak-dev libutf8proc-dev libstb-dev libvorbis-dev
    nlohmann-json3-dev libfmt-dev libssl-dev libcurl4-openssl-dev ca-certificates libglm-dev libgtest-dev libgmock-dev libbenchmark-dev
    csound librsvg2-bin fonts-jura fonts-noto-cjk)

Say() { printf '\e[1m%s\e[0m\n' "$*"; }
[[ -t 1 ]] || Say() { printf '%s\n' "$*"; }

# Runs a command whose output only matters when it fails.
Quietly() {
    local output
    output=$(mktemp)
    if "$@" >"$output" 2>&1; then
        rm "$output"
    else
        local status=$?
        cat "$output"
        rm "$output"
        return $status
    fi
}

InstallMissingPackages() {
    if ! command -v dpkg-query >/dev/null; then
        Say "This is no Debian: these packages, or their like, must be there: ${Packages[*]}"
        return
    fi
    local installed missing=() package
    installed=$(dpkg-query -W -f '${Package} ${db:Status-Status}\n' "${Packages[@]}" 2>/dev/null || true)
    for package in "${Packages[@]}"; do
        grep -qxF "$package installed" <<<"$installed" || missing+=("$package")
    done
    ((${#missing[@]})) || return 0

    Say "Installing ${missing[*]}"
    local asRoot=()
    if ((EUID)); then asRoot=(sudo); fi
    Quietly "${asRoot[@]}" apt-get update
    Quietly "${asRoot[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "${missing[@]}"
}

# Build FOLDER [-DOPTION=VALUE...] [-- TARGET...]
Build() {
    local folder=$1 options=()
    shift
    while (($#)) && [[ $1 != -- ]]; do
        options+=("$1")
        shift
    done
    Say "Building $folder"
    [[ -f $folder/build.ninja ]] || CXX=clang++-19 Quietly cmake -S . -B "$folder" -G Ninja "${options[@]}"
    if [[ -t 1 ]]; then
        ninja -C "$folder" "${@:2}"
    else
        ninja -C "$folder" --quiet "${@:2}" 2>&1 | sed -u '/^-- /d; /GLOB mismatch/d; /^ninja: no work/d'
    fi
}
