#!/usr/bin/python3
"""Contact sheets of finished models, drawn without a graphics card: look.py out.png <part of group/name …>

Every model is seen as the run camera would see it, from slightly above and to the side."""
import glob
import os
import sys
from math import ceil, cos, radians, sin

import numpy as np
from PIL import Image, ImageDraw

sys.dont_write_bytecode = True
sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), 'tools'))
import glb as files

CELL, COLUMNS = 240, 8
BACK = np.array([226, 232, 240])


def corners(path, turn, pitch, closed):
    """Places, shaded colours: (triangles, 3, 3) each, seen with x right, y up, z away."""
    doc, blob = files.read(path)
    palette = np.asarray(Image.open(files.MODELS + '/palette.png').convert('RGB'), float)
    a, b = radians(turn), radians(pitch)
    view = np.array([[1, 0, 0], [0, cos(b), sin(b)], [0, -sin(b), cos(b)]]) @ np.array([[cos(a), 0, sin(a)], [0, 1, 0], [-sin(a), 0, cos(a)]])
    out = []
    for node in doc['nodes']:
        if 'mesh' not in node or node['name'] in closed:
            continue
        part = doc['meshes'][node['mesh']]['primitives'][0]
        p, n, uv, c = (files.rows(doc, blob, part['attributes'][k]) for k in ('POSITION', 'NORMAL', 'TEXCOORD_0', 'COLOR_0'))
        p = (p + node.get('translation', (0, 0, 0))) * (-1, 1, 1) @ view.T
        n = n * (-1, 1, 1)
        h, w, _ = palette.shape
        tint = palette[np.clip((uv[:, 1] * h).astype(int), 0, h - 1), np.clip((uv[:, 0] * w).astype(int), 0, w - 1)]
        if doc['materials'][part['material']]['name'] == 'picture':
            tint = np.full_like(tint, 200)
        light = np.clip(n @ (np.array([-0.5, 0.8, -0.6]) / 1.118), 0, 1)[:, None] * 0.42 + 0.64 + 0.12 * n[:, 1:2]
        light = np.where(c[:, 3:] < 1, np.maximum(light, 1.1 - 0.3 * c[:, 3:]), light)
        index = files.rows(doc, blob, part['indices']).reshape(-1, 3)
        out.append(np.concatenate([p, np.clip(tint * c[:, :3] ** 0.7 * light, 0, 255)], 1)[index])
    out = np.concatenate(out)
    return out[:, :, :3], out[:, :, 3:]


def draw(path, size=CELL, turn=28, pitch=18, closed=('eyes_closed',)):
    p, c = corners(path, turn, pitch, closed)
    lo, hi = p.min((0, 1)), p.max((0, 1))
    k, big = 2 * size * 0.9 / max(hi[0] - lo[0], hi[1] - lo[1], 1e-6), 2 * size
    x = (p[:, :, 0] - (lo[0] + hi[0]) / 2) * k + big / 2
    y = big / 2 - (p[:, :, 1] - (lo[1] + hi[1]) / 2) * k
    picture, depth = np.tile(BACK.astype(float), (big, big, 1)), np.full((big, big), 1e9)
    area = (x[:, 1] - x[:, 0]) * (y[:, 2] - y[:, 0]) - (x[:, 2] - x[:, 0]) * (y[:, 1] - y[:, 0])
    for i in np.flatnonzero(np.abs(area) > 1e-6):
        x0, x1 = max(0, int(x[i].min())), min(big, int(x[i].max()) + 2)
        y0, y1 = max(0, int(y[i].min())), min(big, int(y[i].max()) + 2)
        if x0 >= x1 or y0 >= y1:
            continue
        u, v = np.meshgrid(np.arange(x0, x1) + 0.5, np.arange(y0, y1) + 0.5)
        b = ((u - x[i, 0]) * (y[i, 2] - y[i, 0]) - (x[i, 2] - x[i, 0]) * (v - y[i, 0])) / area[i]
        d = ((x[i, 1] - x[i, 0]) * (v - y[i, 0]) - (u - x[i, 0]) * (y[i, 1] - y[i, 0])) / area[i]
        z = p[i, 0, 2] + b * (p[i, 1, 2] - p[i, 0, 2]) + d * (p[i, 2, 2] - p[i, 0, 2])
        seen = (b >= -1e-6) & (d >= -1e-6) & (b + d <= 1 + 1e-6) & (z < depth[y0:y1, x0:x1])
        if seen.any():
            depth[y0:y1, x0:x1][seen] = z[seen]
            picture[y0:y1, x0:x1][seen] = c[i, 0] + b[seen][:, None] * (c[i, 1] - c[i, 0]) + d[seen][:, None] * (c[i, 2] - c[i, 0])
    return Image.fromarray(picture.astype(np.uint8)).resize((size, size), Image.BOX)


if __name__ == '__main__':
    out, *words = sys.argv[1:]
    paths = [f for f in sorted(glob.glob(files.MODELS + '/*/*.glb')) if not words or any(w in os.path.relpath(f, files.MODELS)[:-4] for w in words)]
    sheet = Image.new('RGB', (COLUMNS * CELL, ceil(len(paths) / COLUMNS) * (CELL + 14)), tuple(BACK))
    for i, path in enumerate(paths):
        group, name = os.path.relpath(path, files.MODELS)[:-4].split('/')
        at = i % COLUMNS * CELL, i // COLUMNS * (CELL + 14)
        sheet.paste(draw(path, turn=208 if group in ('Props', 'Characters') else 28), at)
        ImageDraw.Draw(sheet).text((at[0] + 6, at[1] + CELL), name, (43, 36, 64))
    sheet.save(out)
