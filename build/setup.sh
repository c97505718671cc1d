# Shared by ./play and ./test: sees that this machine has what the game needs. Asks nothing when nothing is missing.

if ! command -v dotnet >/dev/null; then
  echo "The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download or with your package manager (dotnet-sdk-10.0), then try again." >&2
  exit 1
fi

# Installs those of the named Debian packages that are missing; elsewhere the system's own libraries and fonts serve.
need() {
  command -v dpkg-query >/dev/null || return 0
  local missing=() here
  # A newer package may stand in for one that was renamed: it says what it provides.
  here=$(dpkg-query -W -f='${db:Status-Status} ${Package}, ${Provides}\n' | sed -n 's/^installed //p' | sed 's/ *([^)]*)//g; s/, */\n/g')
  for package in "$@"; do
    grep -qxF "$package" <<<"$here" || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  echo "Installing: ${missing[*]}" >&2
  local as=() known=() left=("${missing[@]}")
  [ "$(id -u)" -eq 0 ] || as=(sudo)
  if "${as[@]}" true; then
    left=()
    # One source that can't be read is no reason to do without what the others have.
    "${as[@]}" apt-get update -q >/dev/null || true
    # A system that doesn't know one of them still gets the others. Since the libraries count time in 64 bits, some have a new name.
    for package in "${missing[@]}"; do
      if apt-get satisfy -qs "${package}t64 | $package" &>/dev/null; then known+=("${package}t64 | $package"); else left+=("$package"); fi
    done
    # At once, for one by one each would wait for a missing network; and a system that is just being updated is waited for.
    [ ${#known[@]} -eq 0 ] ||
      "${as[@]}" env DEBIAN_FRONTEND=noninteractive apt-get satisfy -qy --no-install-recommends -o DPkg::Lock::Timeout=300 "${known[@]}" >/dev/null ||
      left=("${missing[@]}")
  fi
  [ ${#left[@]} -eq 0 ] || echo "These packages could not be installed, so it goes on without: ${left[*]}" >&2
}

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
GAME_PACKAGES=(libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libasound2 libfontconfig1 fonts-smiley-sans)
