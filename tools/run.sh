#!/usr/bin/env bash
# Runs a program of the repository, after building it if a source has changed since its last build here.
#   tools/run.sh PROJECT ASSEMBLY [ARGUMENT...]
# With PACK_CONTENT=false the content is left as it was packed last.
set -euo pipefail
top="$(cd "$(dirname "$0")/.." && pwd)"
project="$top/$1"
output="$project/bin/Release/net10.0"
program="$output/$2.dll"
pack="${PACK_CONTENT:-true}"
stamp="$output/built-with-content-$pack"
shift 2

command -v dotnet >/dev/null || { echo "Please install the .NET 10 SDK first: https://dotnet.microsoft.com/download" >&2; exit 1; }

# Folders count too: removing a file changes its folder.
is_up_to_date() {
  [ -f "$stamp" ] && [ -f "$program" ] && { [ "$pack" = false ] || [ -d "$top/packed" ]; } &&
    [ -z "$(find "$top"/{src,tools,art,sound,content} "$top"/Directory.* \( -name bin -o -name obj \) -prune -o -newer "$stamp" -print -quit)" ]
}

if ! is_up_to_date; then
  echo "Building. The first time takes a minute or two." >&2
  mkdir -p "$output"
  started="$stamp.$$"
  touch "$started"
  report=$(dotnet build "$project" -c Release --nologo -v quiet -p:PackContent="$pack" </dev/null) || { rm -f "$started"; echo "$report" >&2; exit 1; }
  mv "$started" "$stamp"
fi
exec dotnet "$program" "$@"
