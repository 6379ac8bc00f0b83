#!/bin/bash
# Photographs the guests of the seasons, each in a street of his own: assets/Seasons/*.jpg
set -e
here=$(cd "$(dirname "$0")" && pwd)
root=$here/../..
out=$(mktemp -d)
dotnet build -c Release -v q -nologo -clp:ErrorsOnly "$root/tests/Tour/Tour.csproj"
{
    cat "$here/begin.txt"
    # who, his look, the street's place in the menu
    while read -r name who look street; do
        sed "s/NAME/$name/; s/WHO/$who/; s/LOOK/$look/; s/STREET/$street/" "$here/guest.txt"
    done <<GUESTS
pirate 0 2 1
navy 2 5 3
pilot 1 6 6
astronaut 0 6 2
noble 2 2 4
robot 1 3 1
GUESTS
} > "$out/steps.txt"
xvfb-run -a -s "-screen 0 2880x2160x24" "$root/tests/Tour/bin/Release/net10.0/Tour" "$out/steps.txt" --window --fast --out "$out"
for picture in "$out"/*.png; do
    convert "$picture" -crop 1860x696+746+740 +repage -resize 1240x -strip -quality 86 "$root/assets/Seasons/$(basename "$picture" .png).jpg"
done
rm -r "$out"
