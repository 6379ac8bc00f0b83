# What ./play and ./test need from the machine. Sourced by both, from the repository's folder.

say() { printf '%s\n' "$*" >&2; }
fail() { say "$*"; exit 1; }

need_dotnet() {
    export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
    command -v dotnet >/dev/null || fail "The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download, then try again."
    dotnet --list-sdks | grep -q '^1[0-9]\.' || fail "The .NET SDK 10 is missing; this one is $(dotnet --version)."
}

# Installs Debian packages that are missing where that is possible, and names them where it is not.
need_packages() {
    command -v dpkg-query >/dev/null || return 0            # other systems bring fonts and OpenGL along
    local missing=() package
    for package; do
        [ "$(dpkg-query -W -f='${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0
    if [ "$(id -u)" != 0 ] || ! command -v apt-get >/dev/null; then
        fail "These packages are missing: ${missing[*]}. Install them with: sudo apt-get install ${missing[*]}"
    fi
    say "Installing ${missing[*]}"
    local output
    output=$({ apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends "${missing[@]}"; } 2>&1) ||
        fail "apt-get could not install ${missing[*]}:
$(grep -E '^(W|E|dpkg): ' <<<"$output")"
}

text=(libfontconfig1 fonts-noto-core fonts-noto-cjk)
virtual_screen=(xvfb xauth libgl1 libgl1-mesa-dri libglx-mesa0 libxrandr2 libxinerama1 libxcursor1 libxi6)

build() {
    local output
    output=$(dotnet build -c Release -v quiet -nologo -clp:ErrorsOnly "$@" 2>&1) || fail "The build failed:
$output"
}

# A program compiled ahead, which starts sooner and never halts in the middle of a run to compile. Where the compiler for that can't be
# had, it compiles as it goes.
publish() {
    # relative, or a folder with an apostrophe in its name stops it
    local output command=(dotnet publish "$1" "-p:PublishDir=../../$2/" -c Release --use-current-runtime --self-contained false -v quiet -nologo
        -clp:ErrorsOnly)
    "${command[@]}" -p:PublishReadyToRun=true >/dev/null 2>&1 || output=$("${command[@]}" 2>&1) || fail "The build failed:
$output"
}
