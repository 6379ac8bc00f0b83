#!/bin/sh
# Photographs the streets and frames them like postcards: assets/Icons/City_*.png
set -e
here=$(cd "$(dirname "$0")" && pwd)
root=$here/../..
out=$(mktemp -d)
dotnet build -c Release -v q -nologo -clp:ErrorsOnly "$root/tests/Tour/Tour.csproj"
xvfb-run -a -s "-screen 0 1200x1400x24" "$root/tests/Tour/bin/Release/net10.0/Tour" "$here/steps.txt" --window --fast --out "$out"
for city in west canal relic wall; do
    convert "$out/$city.png" -crop 720x440+0+290 +repage -resize 456x -strip \
        \( +clone -alpha extract -fill black -colorize 100 -fill white -draw 'roundrectangle 0,0 455,278 22,22' \) -alpha off -compose CopyOpacity -composite \
        -colors 255 "$root/assets/Icons/City_$city.png"
done
rm -r "$out"
