# For the scripts beside this folder: finds out what this machine lacks and installs it where a package manager can.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

install_packages() {
  if ! command -v apt-get > /dev/null; then
    echo "Please install: $*" >&2
    return 1
  fi
  local as_root=()
  [ "$(id -u)" = 0 ] || as_root=(sudo)
  "${as_root[@]}" apt-get update -qq
  "${as_root[@]}" apt-get install -y -qq "$@" > /dev/null
}

need_dotnet() {
  if command -v dotnet > /dev/null && [[ $'\n'$(dotnet --list-sdks) == *$'\n'10.* ]]; then return; fi
  install_packages dotnet-sdk-10.0 || { echo "Velmora! is built with the .NET SDK 10: please install it first." >&2; exit 1; }
}

# need_libraries FILE:PACKAGE ...: on Linux, the packages whose library isn't there
need_libraries() {
  [ "$(uname)" = Linux ] || return 0
  local missing=() pair known
  known=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2> /dev/null || true) # not in everybody's path
  for pair in "$@"; do
    [[ $known == *"${pair%%:*}"* ]] || missing+=("${pair##*:}")
  done
  [ ${#missing[@]} = 0 ] || install_packages "${missing[@]}" || true
}

# need_commands COMMAND:PACKAGE ...
need_commands() {
  local missing=() pair
  for pair in "$@"; do
    command -v "${pair%%:*}" > /dev/null || missing+=("${pair##*:}")
  done
  [ ${#missing[@]} = 0 ] || install_packages "${missing[@]}"
}
