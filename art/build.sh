#!/bin/sh
# Makes the stock in assets/ again out of the sources here: art/build.sh [part [names …]]
#
#   world west canal relic forest props    models; names: parts of their names, or a kind (art/build.sh world tram coin)
#   characters                             names: quillo, or quillo:pirate for a costume
#   waiting                                the characters' clips for the menus; names: quillo bexel tamsy
#   map                                    city maps, ten minutes each; names: harbour west canal relic wall forest market clouds
#   welcome                                the street behind the loading screen; needs the game, built
#   sound                                  names of sounds or tunes
#   font
#   icons                                  heads of the characters, flags; names: quillo_pirate
#   postcards                              the streets of the cities, photographed in the game itself (needs imagemagick, xvfb and .NET)
#   tables                                 prices, rewards, missions and their texts
#
# Without a part everything but the maps is built (about ten minutes) and checked.
# Needs Blender 3.4 or newer and, from Debian: python3-numpy python3-pil python3-fonttools python3-shapely fluidsynth fluid-soundfont-gm vorbis-tools webp
set -e
art=$(cd "$(dirname "$0")" && pwd)
assets=$(dirname "$art")/assets
export PYTHONDONTWRITEBYTECODE=1 OPENBLAS_NUM_THREADS=1       # one thread: the same numbers, the same triangles
python=${PYTHON:-/usr/bin/python3}

blend() {
    script=$1; shift
    log=$(mktemp)
    if ! blender -b --factory-startup --python-exit-code 1 -P "$art/$script" -- "$@" > "$log" 2>&1; then tail -n 30 "$log"; rm "$log"; exit 1; fi
    grep -E 'triangles' "$log" || true
    rm "$log"
}

part=$1
[ $# -eq 0 ] || shift
case $part in
    '')
        for p in world west canal relic forest props characters waiting icons tables font sound; do "$art/build.sh" $p; done
        ;;
    world | west | canal | relic | forest | props)
        blend tools/build.py "$part" "$@" ;;
    characters)
        [ $# -gt 0 ] || set -- $(cd "$art/characters/outfits" && ls quillo_* bexel_* tamsy_* | grep -v shared | sed 's/\.py$//; s/_/:/')
        blend characters/build.py "$@" ;;
    waiting)
        blend characters/menu.py "$@" ;;
    map)
        for city in "${@:-harbour}"; do
            if [ "$city" = clouds ]; then blend map/clouds.py "$assets/Maps" 32; else blend map/map.py "$city" "$assets/Maps" 48; fi
        done ;;
    sound)
        exec "$python" "$art/sound/build.py" "$@" ;;
    icons)
        "$python" "$art/icons/heads.py" "$@"
        exec "$python" "$art/icons/flags.py" ;;
    welcome)
        pictures=$(mktemp -d)
        xvfb-run -a -s "-screen 0 1200x2000x24" dotnet run -c Release --project "$art/../tests/Gallery" -- "$pictures" welcome --size 1080x1920
        cwebp -quiet -q 84 "$pictures/welcome.png" -o "$assets/Pictures/morning.webp"
        rm -r "$pictures"
        exit ;;
    postcards)
        exec "$art/postcards/build.sh" ;;
    tables)
        exec "$python" "$art/tables/build.py" ;;
    font)
        "$python" "$art/font/build.py" "$assets/Fonts"
        exec "$python" "$art/font/check.py" "$assets/Fonts" ;;
    *)
        sed -n '2,17s/^# \{0,1\}//p' "$0"
        exit 1 ;;
esac
"$python" "$art/check.py"
