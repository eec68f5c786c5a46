#!/usr/bin/env bash
# Players type their names in any script: brings a font for each that the game's own languages don't cover.
set -euo pipefail
cd "$(dirname "$0")"
target=$PWD/../../content/fonts/names
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
cd "$work"
apt-get download fonts-noto-core
dpkg-deb -x fonts-noto-core_*.deb .
mkdir -p "$target"
for script in Armenian Bengali Ethiopic Georgian Gujarati Gurmukhi Kannada Khmer Lao Malayalam Myanmar Oriya Sinhala Tamil Telugu Thaana; do
  cp "usr/share/fonts/truetype/noto/NotoSans$script-Bold.ttf" "$target/"
done
{
  echo "Copyright 2010, 2012-2020 Google Inc., 2015-2020 Google LLC"
  sed -n '/^This Font Software is licensed/,$p' "$target/../NotoSansSC_900Black.licence.txt"
} > "$target/licence.txt"
