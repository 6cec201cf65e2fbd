# What ./play, ./check and ./serve share: installing what is missing, and building.

export PATH # bash has one also where nobody has set it, and CMake finds its own files by it

# Debian after 13 has only newer compilers than the one that we know, under their plain names.
Version=-19
if [[ -r /etc/os-release ]] && (source /etc/os-release && [[ ${ID-} == debian && ${VERSION_ID-99} -gt 13 ]]); then Version=; fi
Compiler=("clang$Version" "lld$Version" "libclang-rt$Version-dev" "llvm$Version" cmake ninja-build ccache pkg-config)
# libgl1-mesa-dri draws where there is no graphics card.
GamePackages=("${Compiler[@]}" libsdl2-dev libgles-dev libegl1 libgl1-mesa-dri libharfbuzz-dev libunibreak-dev libutf8proc-dev libstb-dev libvorbis-dev
    nlohmann-json3-dev libfmt-dev libssl-dev libcurl4-openssl-dev ca-certificates libglm-dev libgtest-dev libgmock-dev libbenchmark-dev
    csound librsvg2-bin libpng-dev libdeflate-dev fonts-jura fonts-noto-cjk)
ServerPackages=("${Compiler[@]}" libmicrohttpd-dev libsqlite3-dev libpq-dev libsodium-dev libcurl4-openssl-dev libssl-dev libutf8proc-dev
    nlohmann-json3-dev libfmt-dev ca-certificates)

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

# InstallMissingPackages PACKAGE...
InstallMissingPackages() {
    if ! command -v dpkg-query >/dev/null; then
        Say "This is no Debian: these packages, or their like, must be there: $*"
        return
    fi
    local installed missing=() package
    installed=$(dpkg-query -W -f '${Package} ${db:Status-Status}\n' "$@" 2>/dev/null || true)
    for package in "$@"; do
        grep -qxF "$package installed" <<<"$installed" || missing+=("$package")
    done
    ((${#missing[@]})) || return 0

    local asRoot=()
    if ((EUID)); then
        if ! command -v sudo >/dev/null || ! sudo -l env >/dev/null; then
            Say "Some packages are missing, and only root can install them:"
            echo "apt-get update && apt-get install --no-install-recommends ${missing[*]}"
            echo "Then start this again as yourself: what root builds belongs to root."
            exit 1
        fi
        asRoot=(sudo)
    fi
    Say "Installing ${missing[*]}"
    Quietly "${asRoot[@]}" apt-get update
    Quietly "${asRoot[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "${missing[@]}"
}

# Settle FOLDER SOURCES: makes sure that a folder of an earlier build belongs to this user and to this checkout.
Settle() {
    local folder=$1 cache=$1/CMakeCache.txt all=${1%/*} foreign= owner
    # Folders beside it may be another's, and so may what CMake replaces as a whole.
    if [[ -e $folder ]]; then
        foreign=$(find "$folder" ! -user "$EUID" ! -writable ! -name '*.cmake' -print -quit 2>/dev/null) || true
    elif [[ -e $all && ! -w $all ]]; then
        foreign=$all
    fi
    if [[ -n $foreign ]]; then
        owner=$(stat -c %U "$foreign")
        [[ $(stat -c %U "$all") == "$owner" ]] || all=$folder
        Say "$foreign belongs to $owner, as after sudo ./play. This gives all of it back to you:"
        echo "sudo chown -R $(id -un) $(printf %q "$PWD/$all")"
        return 1
    fi
    # CMake knows both folders by their place. The checkout may have been moved or copied since; what was set stays.
    if [[ -f $cache && ! ($(Cached CACHEFILE_DIR "$cache") -ef $folder && $(Cached HOME_DIRECTORY "$cache") -ef $2) ]]; then
        sed -i '/^CMAKE_\(CACHEFILE_DIR\|HOME_DIRECTORY\):/d' "$cache"
        Quietly cmake -S "$2" -B "$folder"
    fi
}
Cached() { sed -n "s/^CMAKE_$1:INTERNAL=//p" "$2"; }

# Build FOLDER [SOURCES] [-DOPTION=VALUE...] [-- TARGET...]
Build() {
    local folder=$1 sources=. options=()
    shift
    if (($#)) && [[ $1 != -* ]]; then
        sources=$1
        shift
    fi
    while (($#)) && [[ $1 != -- ]]; do
        options+=("$1")
        shift
    done
    Settle "$folder" "$sources" || return
    Say "Building $folder"
    if [[ ! -f $folder/build.ninja ]]; then
        CXX=clang++$Version Quietly cmake -S "$sources" -B "$folder" -G Ninja "${options[@]}"
        Quietly cmake "$folder" # CMake 3.31 orders the compiler's arguments anew the second time: all would be compiled again some day
    elif [[ /var/lib/dpkg/status -nt $folder/build.ninja ]]; then
        Quietly cmake "$folder" # packages have come or gone
    fi
    if [[ -t 1 ]]; then
        ninja -C "$folder" "${@:2}"
    else
        ninja -C "$folder" --quiet "${@:2}" 2>&1 | sed -u '/^-- /d; /GLOB mismatch/d; /^ninja: no work/d'
    fi
}
