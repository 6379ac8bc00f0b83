"""Draws the game's own icon, Quillo's face: blender -b --factory-startup -P game.py

He is built anew, much finer than for the game. Where an icon is small, his eyes fill it and the hat stays at home."""
import os
import struct
import sys
from io import BytesIO
from math import factorial

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = [os.path.join(HERE, '..', 'characters'), os.path.join(HERE, '..', 'tools')]
import bpy
import numpy as np
from PIL import Image, ImageChops, ImageDraw, ImageFilter

import blend
import build
import cast
import glb
import palette
from mathutils import Vector

OUT = os.path.join(glb.ASSETS, 'icon')
SIZE, LARGEST_CLOSE = 1024, 32                       # pixels
INK, SKY = (43, 36, 64), ((255, 214, 92), (255, 128, 66))
FACE = (0, 8.95, 0)


def bent(a, n=4):
    """Every triangle cut into n * n that bend as its normals say: no corner shows along the edge of a cheek."""
    p, m = a['V'][a['F']], a['N'][a['F']]
    third = lambda i, j: (2 * p[:, i] + p[:, j] - ((p[:, j] - p[:, i]) * m[:, i]).sum(1, keepdims=True) * m[:, i]) / 3
    hold = {(2, 1, 0): third(0, 1), (1, 2, 0): third(1, 0), (0, 2, 1): third(1, 2), (0, 1, 2): third(2, 1), (1, 0, 2): third(2, 0), (2, 0, 1): third(0, 2)}
    middle = sum(hold.values()) / 6
    hold.update({(3, 0, 0): p[:, 0], (0, 3, 0): p[:, 1], (0, 0, 3): p[:, 2], (1, 1, 1): middle + (middle - p.mean(1)) / 2})

    grid = [(i, j, n - i - j) for i in range(n + 1) for j in range(n + 1 - i)]
    number = {(i, j): k for k, (i, j, _) in enumerate(grid)}
    share = np.array(grid) / n
    cut = np.array([(number[i, j], number[i + 1, j], number[i, j + 1]) for i in range(n) for j in range(n - i)]
                   + [(number[i + 1, j], number[i + 1, j + 1], number[i, j + 1]) for i in range(n) for j in range(n - i - 1)])
    spread = lambda values: np.einsum('gk,fk...->fg...', share, values)
    V = sum(6 / np.prod([factorial(k) for k in power]) * (share ** power).prod(1)[None, :, None] * at[:, None] for power, at in hold.items())
    return dict(V=V.reshape(-1, 3), N=spread(m).reshape(-1, 3), AO=spread(a['AO'][a['F']]).ravel(), W=np.zeros((V[..., 0].size, 0)),
                F=(np.arange(len(p))[:, None, None] * len(grid) + cut).reshape(-1, 3), UV=spread(a['UV'])[:, cut].reshape(-1, 3, 2))


def lamp(at, size, power, colour):
    light = bpy.data.lights.new('lamp', 'AREA')
    light.size, light.energy, light.color = size, power, colour
    lamp = bpy.data.objects.new('lamp', light)
    bpy.context.scene.collection.objects.link(lamp)
    here, there = (Vector(blend.to_blender(np.array([p], float))[0]) for p in (at, FACE))
    lamp.location, lamp.rotation_euler = here, (there - here).to_track_quat('-Z', 'Y').to_euler()


def portrait(quillo, parts):
    """The head alone, on nothing."""
    bpy.ops.wm.read_factory_settings(use_empty=True)
    for name in parts:
        blend.mesh_object(name, bent(quillo[name]), [], os.path.join(glb.MODELS, 'palette.png'))
    camera = blend.stage(SIZE, SIZE, 40, sky=(.95, 1, 1.1), ground=False)
    blend.tint_by_openness()
    for sun in [o for o in bpy.data.objects if o.name.startswith('sun')]:
        bpy.data.objects.remove(sun)
    lamp((-7, 15, 12), 7, 1400, (1, .95, .86))
    lamp((9, 13, -7), 5, 1300, (1, .85, .65))        # two from behind draw a bright edge
    lamp((-9, 10, -7), 5, 700, (.6, .85, 1))
    blend.look(camera, (3, 9.6, 26), FACE, 14.2)
    render = bpy.context.scene.render
    render.film_transparent, render.filepath = True, os.path.join(bpy.app.tempdir, 'head.png')
    bpy.ops.render.render(write_still=True)
    return Image.open(render.filepath).convert('RGBA')


def sunrise():
    y, x = np.mgrid[:SIZE, :SIZE] / SIZE - [[[.62]], [[.5]]]
    rays = (np.sin(np.arctan2(y, x) * 9 + .5) * 12).clip(-1, 1) * .5 + .5
    colours = SKY[0] + (y + .62)[..., None] * np.subtract(*SKY[::-1]) + (rays * 16 * (np.hypot(x, y) * 2 - .2).clip(0, 1))[..., None]
    return Image.fromarray(colours.clip(0, 255).astype(np.uint8)).convert('RGBA')


def icon(head, zoom, down, margin, line):
    """He looks out of a window; ears and hat may reach over its upper edge as far as the margin goes."""
    window = Image.new('L', (SIZE, SIZE))
    ImageDraw.Draw(window).rounded_rectangle((margin, margin, SIZE - 1 - margin, SIZE - 1 - margin), 230, fill=255)
    picture = sunrise()
    picture.putalpha(window)

    large, he = head.resize((round(SIZE * zoom),) * 2, Image.LANCZOS), Image.new('RGBA', (SIZE, SIZE))
    he.paste(large, ((SIZE - large.width) // 2, (SIZE - large.height) // 2 + down))
    edge = Image.new('RGBA', (SIZE, SIZE), INK)
    edge.putalpha(he.getchannel('A').filter(ImageFilter.GaussianBlur(line)).point(lambda a: 255 * (a > 20)).filter(ImageFilter.GaussianBlur(1.5)))
    he = Image.alpha_composite(edge, he)
    if margin:
        ImageDraw.Draw(window).rectangle((0, 0, SIZE, SIZE // 2), fill=255)
    he.putalpha(ImageChops.multiply(he.getchannel('A'), window))
    return Image.alpha_composite(picture, he)


palette.use('characters')
B = cast.quillo()
B.s['coarse'] = .012
quillo = build.meshes(B, build.costume('quillo', 'base').wear)
whole = icon(portrait(quillo, ('body', 'eyes_open', 'outfit', 'hat')), 1.04, -6, 44, 9)
close = icon(portrait(quillo, ('body', 'eyes_open')), 1.3, 52, 0, 26)


def sized(size):
    small = (close if size <= LARGEST_CLOSE else whole).resize((size, size), Image.LANCZOS)
    return small.filter(ImageFilter.UnsharpMask(.6, 70, 0)) if size <= 64 else small


def png(size):
    file = BytesIO()
    sized(size).save(file, 'PNG', optimize=True)
    return file.getvalue()


pictures = [sized(size) for size in (16, 20, 24, 32, 40, 48, 64, 128, 256)]
pictures[-1].save(OUT + '.ico', sizes=[p.size for p in pictures], append_images=pictures[:-1])
parts = b''.join(kind + struct.pack('>I', len(data) + 8) + data for kind, data in
                 ((b'ic11', png(32)), (b'ic12', png(64)), (b'ic07', png(128)), (b'ic13', png(256)), (b'ic14', png(512))))
with open(OUT + '.icns', 'wb') as file:              # a Mac's: such parts, one after the other
    file.write(b'icns' + struct.pack('>I', len(parts) + 8) + parts)
