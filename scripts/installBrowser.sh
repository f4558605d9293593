#!/usr/bin/env bash
# Gives the browser flows a Chromium and a Chinese font, where one is missing and apt can install it.
set -euo pipefail

# Whether any of these commands is there.
has() { command -v "$@" >/dev/null; }

missing=()
[[ -n ${CHROMIUM:-} ]] || has chromium-headless-shell chromium chromium-browser google-chrome ||
  missing+=(chromium-headless-shell)
[[ -n $(fc-list :lang=zh 2>/dev/null) ]] || missing+=(fonts-noto-cjk)

if ((${#missing[@]} == 0)); then
  exit
elif has apt-get && [[ $(id -u) == 0 ]]; then
  apt-get update -qq
  DEBIAN_FRONTEND=noninteractive apt-get install -qq --no-install-recommends "${missing[@]}"
else
  echo "The flows in a browser need: ${missing[*]}. Install it, or name your Chromium in CHROMIUM." >&2
fi
