# How the scripts tell what they are doing. They source this from the top folder. It delays each start of the app, so it calls no program
# for what the shell can do by itself.
[ -d build ] || mkdir build
log=build/${0##*/}.log   # each its own, since some work side by side

step() { printf '==> %s\n' "$*"; }
fail() { printf '%s\n' "$@" >&2; exit 1; }
failWithLog() { fail "$(tail -n 60 "$log")" "That has failed. All that it said is in $log."; }

# Runs a command, and shows its output only when it fails.
quietly() { "$@" >"$log" 2>&1 || failWithLog; }

# Reads lines like "42 built". A terminal gets one line that counts up, anything else a line for each fifth.
progress() {
  local percent what shown=
  while read -r percent what; do
    if [ -t 1 ]; then printf '\r    %3d %% %s\e[K' "$percent" "$what"; shown=yes
    elif [ "$((percent / 20)) $what" != "$shown" ]; then printf '    %3d %% %s\n' "$percent" "$what"; shown="$((percent / 20)) $what"
    fi
  done
  if [ -t 1 ] && [ -n "$shown" ]; then echo; fi
}
