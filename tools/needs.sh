# Sourced by ./play and ./test. On Linux, the game's window needs a few system libraries, and the tests need a virtual
# screen. What is missing is installed where that takes no question, or else named.
# The arguments are programs that are needed as well, each called as its package is.

needs() {
    [ "$(uname)" = Linux ] || return 0
    local libraries missing=() admin=()
    libraries=$(PATH="$PATH:/sbin:/usr/sbin" ldconfig -p 2>/dev/null) || return 0

    while read -r library package; do
        [[ $libraries == *"$library"* ]] || missing+=("$package")
    done <<'END'
libGL.so.1 libgl1
libX11.so.6 libx11-6
libXext.so.6 libxext6
libXcursor.so.1 libxcursor1
libXi.so.6 libxi6
libXfixes.so.3 libxfixes3
libXrandr.so.2 libxrandr2
libXss.so.1 libxss1
libpulse.so.0 libpulse0
END
    local program
    for program; do
        [ -n "$(type -P "$program" "${program^}")" ] || missing+=("$program")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    [ "$(id -u)" = 0 ] || admin=(sudo -n)
    if type -P apt-get >/dev/null && "${admin[@]}" true 2>/dev/null; then
        echo "Installing ${missing[*]}" >&2
        local log
        log=$("${admin[@]}" apt-get update -q 2>&1 &&
            "${admin[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends "${missing[@]}" 2>&1) && return 0
        echo "$log" >&2
    fi
    echo "The game needs some system packages first. On Debian and Ubuntu:" >&2
    echo "    sudo apt-get install ${missing[*]}" >&2
    return 1
}

if ! type -P dotnet >/dev/null; then
    echo "The game needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
    exit 1
fi
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en

# On a machine without a sound card, the system's sound library would complain at length.
[ -e /dev/snd ] || export ALSOFT_DRIVERS=-alsa,
