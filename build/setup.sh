# Shared by ./play and ./test: sees that this machine has what the game needs. Asks nothing when nothing is missing.

if ! command -v dotnet >/dev/null; then
  echo "The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download or with your package manager (dotnet-sdk-10.0), then try again." >&2
  exit 1
fi

# Prints those of the named Debian packages that are missing.
missing() {
  local here
  # A newer package may stand in for one that was renamed: it says what it provides.
  here=$(dpkg-query -W -f='${db:Status-Status} ${Package}, ${Provides}\n' | sed -n 's/^installed //p' | sed 's/ *([^)]*)//g; s/, */\n/g')
  for package in "$@"; do
    grep -qxF -e "$package" -e "${package}t64" <<<"$here" || echo "$package"
  done
}

# Installs those of the named Debian packages that are missing; elsewhere the system's own libraries and fonts serve.
need() {
  command -v dpkg-query >/dev/null || return 0
  local as=() known=() left
  left=$(missing "$@")
  [ -n "$left" ] || return 0
  echo "Installing:" $left >&2
  [ "$(id -u)" -eq 0 ] || as=(sudo)
  if "${as[@]}" true; then
    # One source that can't be read is no reason to do without what the others have.
    "${as[@]}" apt-get update -q >/dev/null || true
    # A system that doesn't know one of them still gets the others. Since the libraries count time in 64 bits, some have a new name.
    for package in $left; do
      ! apt-get satisfy -qs "${package}t64 | $package" &>/dev/null || known+=("${package}t64 | $package")
    done
    # At once, for one by one each would wait for a missing network; and a system that is just being updated is waited for.
    # Where one can't be fetched, the others lie ready.
    local satisfy=("${as[@]}" env DEBIAN_FRONTEND=noninteractive apt-get satisfy -qy --no-install-recommends)
    [ ${#known[@]} -eq 0 ] || "${satisfy[@]}" -o DPkg::Lock::Timeout=300 "${known[@]}" >/dev/null ||
      for package in "${known[@]}"; do "${satisfy[@]}" --no-download "$package" &>/dev/null || true; done
    left=$(missing "$@")
  fi
  [ -z "$left" ] || echo "These packages could not be installed, so it goes on without:" $left >&2
}

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
GAME_PACKAGES=(libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libasound2 libfontconfig1 fonts-smiley-sans)
