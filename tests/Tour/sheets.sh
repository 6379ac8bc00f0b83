#!/usr/bin/env bash
# Puts the pictures that `shapes` steps have left in a folder on sheets: a row for each moment, a column for each size.
set -euo pipefail
folder=${1:?the folder with the pictures}; rows=${2:-6}
cd "$folder"
rm -f row-*.png sheet-*.jpg
for name in $(ls ./*.*x*.png | sed -E 's/\.[0-9]+x[0-9]+\.png$//' | sort -u); do
    convert $(ls "$name".*x*.png | sort -t. -k3 -Vr) -resize x276 -bordercolor black -border 1 +append "row-$(basename "$name").png"
done
ls row-*.png | xargs -n "$rows" | while read -r some; do
    number=$((${number:-0} + 1))
    convert $some -append -resize '2000x>' -quality 88 "sheet-$(printf %02d $number).jpg"
done
rm row-*.png
