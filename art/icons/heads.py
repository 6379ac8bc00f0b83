#!/usr/bin/python3
"""Draws the head of every character and look as an icon: heads.py [quillo_pirate ...]. Needs no display."""
import os
import sys

import numpy as np
from PIL import Image, ImageFilter

sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', 'tools'))
from glb import ASSETS, MODELS, read, rows

OUT = os.path.join(ASSETS, 'Icons')
SIZE, FINE = 192, 4                      # pixels of the icon, and how much finer it is drawn
INK = np.array([43, 36, 64]) / 255
YAW = np.radians(-18)                    # a look to the side shows the snout
PALETTE = np.asarray(Image.open(os.path.join(MODELS, 'palette.png')).convert('RGB')) / 255


def triangles(name):
    """Everything that hangs on the head: points, normals and colours of each corner."""
    doc, blob = read(os.path.join(MODELS, 'Characters', name + '.glb'))
    joints = [doc['nodes'][i]['name'] for i in doc['skins'][0]['joints']]
    head = [i for i, joint in enumerate(joints) if joint.startswith(('head', 'ear', 'jaw', 'hat'))]
    for mesh in doc['meshes']:
        if mesh['name'] == 'eyes_closed':
            continue
        part = mesh['primitives'][0]
        get = {key: rows(doc, blob, index) for key, index in part['attributes'].items()}
        share = np.where(np.isin(get['JOINTS_0'][:, :4], head), get['WEIGHTS_0'][:, :4], 0).sum(1)
        faces = rows(doc, blob, part['indices']).reshape(-1, 3).astype(int)
        faces = faces[share[faces].min(1) > .5]
        uv = get['TEXCOORD_0'][:, :2]
        colour = PALETTE[(uv[:, 1] * PALETTE.shape[0]).astype(int).clip(0, PALETTE.shape[0] - 1),
                         (uv[:, 0] * PALETTE.shape[1]).astype(int).clip(0, PALETTE.shape[1] - 1)] * get['COLOR_0'][:, :1] ** .7
        yield get['POSITION'][faces], get['NORMAL'][faces][..., :3], colour[faces]


def draw(name):
    points, normals, colours = (np.concatenate(part) for part in zip(*triangles(name)))
    turn = np.array([[np.cos(YAW), 0, np.sin(YAW)], [0, 1, 0], [-np.sin(YAW), 0, np.cos(YAW)]])
    points, normals = points @ turn.T, normals @ turn.T
    normals /= np.linalg.norm(normals, axis=2, keepdims=True) + 1e-9

    light = np.clip(normals @ np.array([-.35, .75, .56]), 0, 1)[..., None]
    rim = np.clip(1 - normals[..., 2:], 0, 1) ** 3 * np.clip(normals[..., 1:2], 0, 1)
    colours = np.clip(colours * (.66 + .5 * light) + .16 * rim, 0, 1)

    wide = SIZE * FINE
    low, high = points.reshape(-1, 3).min(0), points.reshape(-1, 3).max(0)
    zoom = wide * .88 / max(high[0] - low[0], high[1] - low[1])
    flat = (points - (low + high) / 2) * [zoom, -zoom, zoom] + [wide / 2, wide / 2, 0]

    picture, depth = np.zeros((wide, wide, 4)), np.full((wide, wide), -np.inf)
    for corners, tint in zip(flat, colours):
        x0, y0 = np.floor(corners[:, :2].min(0)).astype(int).clip(0, wide)
        x1, y1 = np.ceil(corners[:, :2].max(0)).astype(int).clip(0, wide) + 1
        (ax, ay, _), (bx, by, _), (cx, cy, _) = corners
        area = (bx - ax) * (cy - ay) - (cx - ax) * (by - ay)
        if area >= 0:                    # seen from behind
            continue
        y, x = np.mgrid[y0:min(y1, wide), x0:min(x1, wide)] + .5
        b = ((x - ax) * (cy - ay) - (cx - ax) * (y - ay)) / area
        c = ((bx - ax) * (y - ay) - (x - ax) * (by - ay)) / area
        share = np.stack([1 - b - c, b, c], -1)
        z = share @ corners[:, 2]
        window = depth[y0:y1, x0:x1]
        seen = (share.min(-1) >= -1e-6) & (z > window)
        window[seen] = z[seen]
        picture[y0:y1, x0:x1][seen] = np.append((share @ tint)[seen], np.ones((seen.sum(), 1)), 1)

    # the ink line around every icon of the game
    solid = Image.fromarray((picture[..., 3] * 255).astype(np.uint8))
    ink = solid.filter(ImageFilter.GaussianBlur(FINE * 2.4)).point(lambda a: 255 if a > 12 else 0).filter(ImageFilter.GaussianBlur(FINE * .5))
    cover, line = np.asarray(solid)[..., None] / 255, np.asarray(ink)[..., None] / 255
    out = np.concatenate([picture[..., :3] * cover + INK * (1 - cover), np.maximum(cover, line)], -1)
    Image.fromarray((out * 255).astype(np.uint8), 'RGBA').resize((SIZE, SIZE), Image.LANCZOS).save(os.path.join(OUT, f'Head_{name}.png'), optimize=True)


os.makedirs(OUT, exist_ok=True)
for name in sys.argv[1:] or sorted(file[:-4] for file in os.listdir(os.path.join(MODELS, 'Characters')) if file.endswith('.glb')):
    draw(name)
