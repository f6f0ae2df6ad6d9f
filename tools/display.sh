#!/usr/bin/env bash
# Makes sure that pictures can be drawn on a machine without a display (Debian, Ubuntu): a virtual screen, a software renderer,
# and a mouse for the test of the real window.
set -euo pipefail
[ "$(uname -s)" = Linux ] || exit 0
[ -z "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || exit 0

packages=(xvfb libgl1 libgl1-mesa-dri xdotool)
missing=()
for package in "${packages[@]}"; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
done
[ ${#missing[@]} -gt 0 ] || exit 0
command -v apt-get >/dev/null || exit 0

if [ "$(id -u)" = 0 ]; then
    apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null
else
    echo "Drawing without a display needs some packages. Please run: sudo apt-get install ${missing[*]}" >&2
    exit 1
fi
