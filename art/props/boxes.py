"""Five treasure boxes. Nodes `low` and `lid` are the halves, `treasure` rises out of the opened box."""
from math import cos, pi, sin
import numpy as np
from bits import *
from model import Model
from motion import curve, fall, smooth, spring, squash
from solid import *

BONES = {'root': (None, (0, 0, 0)), 'low': ('root', (0, 0, 0)), 'lid': ('low', (0, 5.5, -3.75)), 'treasure': ('low', (0, 3.6, 0)), 'left': ('low', (-1.6, 4.7, 3.9)), 'right': ('low', (1.6, 4.7, 3.9))}
OPEN = -104


# ---------------------------------------------------------------- clips; the treasure is stored at half its size
def flap(a):
    return {'left': ((0, a, -a * 0.5),), 'right': ((0, -a, a * 0.5),)}


def drop_in(t):
    y, s = fall(t, 32, 0.30, 0.70, 1.3)
    return {'root': ((0, 0, spring(t, 0.42, 3, 0.36, 6)), (0, y, 0), squash(s)), 'lid': ((-20 * max(0, spring(t, 0.30, 1, 0.34, 5)), 0, 0),), **flap(24 * spring(t, 0.2, 1, 0.3, 4))}


def idle(t):
    a = 2 * pi * t / 2.4
    k = smooth(1.5, 1.62, t) * (1 - smooth(1.95, 2.15, t))
    return {'root': ((0, 0, 2.2 * k * sin(t * 46)), (0, 0.25 * k * abs(sin(t * 46)), 0), squash(1 + 0.016 * sin(2 * a))), 'lid': ((-5 * k * (0.5 + 0.5 * sin(t * 46)) - 0.6 + 0.6 * cos(a), 0, 0),), **flap(7 * sin(2 * a))}


def shake(t):
    k = smooth(0, 0.1, t) * (1 - smooth(0.66, 0.88, t))
    a = 2 * pi * t / 0.20
    return {'root': ((0, 3 * k * sin(a / 2), 5.5 * k * sin(a)), (0, 0.9 * k * abs(sin(a / 2)), 0), squash(1 + 0.06 * k * sin(2 * a))), 'lid': ((-15 * k * (0.5 + 0.5 * sin(2 * a - 0.6)), 0, 0),), **flap(22 * k * sin(a))}


def risen(up, turn=0.0, y=0.0):
    return {'treasure': ((0, turn, 0), (0, 2.6 * up + y, 0), 1 + 1.0 * up)}


def open_(t):
    s = curve(t, (0, 1), (0.24, 0.76), (0.36, 0.72), (0.50, 1.26), (0.66, 0.88), (0.80, 1.07), (0.94, 0.98), (1.1, 1))
    shiver = smooth(0.08, 0.2, t) * (1 - smooth(0.34, 0.4, t)) * sin(t * 90)
    y = 1.6 * max(0, 1 - ((t - 0.51) / 0.10) ** 2) if 0.41 < t < 0.61 else 0
    k = smooth(0.38, 0.54, t) + spring(t, 0.54, 0.13, 0.34, 4.5)
    up = smooth(0.44, 0.66, t) + spring(t, 0.66, 0.16, 0.36, 5)
    return {'root': ((0, 0, 1.8 * shiver), (0, y, 0), squash(s)), 'lid': ((OPEN * k, 0, 0),), **risen(up), **flap(8 * k + 22 * spring(t, 0.5, 1, 0.3, 4))}


def loop_open(t):
    a = 2 * pi * t / 2.0
    return {'root': (None, None, squash(1 + 0.014 * sin(a))), 'lid': ((OPEN + 2.5 * sin(a), 0, 0),), **risen(1, 5 * sin(a), 0.28 * sin(a)), **flap(8 + 6 * sin(2 * a))}


def end(t):
    """The lid claps shut over the empty box, the box ducks and jumps out of sight."""
    k = 1 - smooth(0.05, 0.24, t) + spring(t, 0.24, 0.05, 0.16, 9)
    s = curve(t, (0, 1), (0.14, 1.10), (0.28, 0.80), (0.42, 1.02), (0.60, 0.72), (0.74, 1.35), (1.0, 1.35))
    gone = smooth(0.74, 0.98, t)
    w, h, d = squash(s)
    f = 1 - 0.999 * gone
    return {'root': ((0, 0, 0), (0, 9 * gone, 0), (w * f, h * f, d * f)), 'lid': ((OPEN * max(0, k), 0, 0),), 'treasure': (None, (0, 2.6 * (1 - smooth(0, 0.12, t)), 0), max(0.001, 2 * (1 - smooth(0.0, 0.14, t)))), **flap(8 * max(0, k))}


CLIPS = {'drop_in': (1.2, drop_in), 'idle': (2.4, idle), 'shake': (0.9, shake), 'open': (1.3, open_), 'loop_open': (2.0, loop_open), 'end': (1.0, end)}


# ---------------------------------------------------------------- parts
W, D, H, TOP = 11.0, 7.5, 5.5, 4.0             # measures of the lower half, height of the lid


def swell(solid, k=0.07):
    """A little fatter in the middle of the height, as if blown up."""
    def back(p):
        f = 1 + k * np.sin(pi * np.clip(p[:, 1] / (H + TOP * 0.4), 0, 1))
        return np.stack([p[:, 0] / f, p[:, 1], p[:, 2] / f], 1)
    g = np.array([1 + k, 1, 1 + k])
    return solid.warp(back, solid.lo * g, solid.hi * g)


def barrel(w, d, h, r=0.9):
    """Vaulted lid over y = H."""
    n = 40
    out = [(d / 2 * cos(pi * k / n), h * sin(pi * k / n) ** 0.82) for k in range(n + 1)]
    return board(out, -w / 2, w / 2, r).turn('y', 90).move(0, H, 0)


def crate(c, inner, metal, planks=False, strap_at=3.2, strap_w=1.75):
    """Answers with (lower half, lid)."""
    low = swell(brick(W, H + 1.2, D, 0.9, 0, (H + 1.2) / 2, 0)).meet(half('y', H, -1), k=0.1)
    lid = swell(barrel(W, D, TOP)).meet(half('y', H))
    room = brick(W - 1.7, 9, D - 1.7, 0.6, 0, 5.6, 0)
    vault = barrel(W - 1.7, D - 1.7, TOP - 0.8, 0.4).join(brick(W - 1.7, 2, D - 1.7, 0.4, 0, H - 0.4, 0))
    a, b = Shape(), Shape()
    if planks:
        rows = 3
        for i in range(rows):
            y0, y1 = H * i / rows, H * (i + 1) / rows
            row = low.meet(brick(30, y1 - y0 + 0.02, 30, 0.01, 0, (y0 + y1) / 2, 0), k=0.24).cut(room, k=0.1)
            a.add(skin(row, c[i % len(c)], 230, 0.17, Fade(0.15, 0.95)))
        for i in range(4):
            a0, a1 = pi * i / 4, pi * (i + 1) / 4
            wedge = Solid(lambda p, a0=a0, a1=a1: np.maximum((p[:, 2] * sin(a0) - (p[:, 1] - H) * cos(a0)) * 0.98, -(p[:, 2] * sin(a1) - (p[:, 1] - H) * cos(a1)) * 0.98), lid.lo, lid.hi)
            b.add(skin(lid.meet(wedge, k=0.24).cut(vault, k=0.1), c[i % len(c)], 200, 0.17, Fade(0.2, 1)))
        b = split(b, lambda p: vault(p) - 0.16, inner, fade=Fade(0.1, 0.9))
        a = split(a, lambda p: room(p) - 0.16, inner, fade=Fade(0.1, 0.9))
    else:
        a = split(skin(low.cut(room, k=0.15), c[0], 420, 0.17, Fade(0.05, 0.9)), lambda p: room(p) - 0.16, inner, fade=Fade(0.1, 0.9))
        b = split(skin(lid.cut(vault, k=0.15), c[0], 470, 0.17, Fade(0.1, 1)), lambda p: vault(p) - 0.16, inner, fade=Fade(0.1, 0.9))
    hollow = brick(W - 1.5, 30, D - 1.5, 0.6, 0, 0, 0)
    for x in (-strap_at, strap_at):
        band = brick(strap_w, 30, 30, 0.1, x, 5, 0)
        a.add(skin(low.grow(0.26).meet(band, k=0.16).meet(half('y', H - 0.5, -1)).meet(half('y', -0.02)), metal, 130, 0.15, Fade(0.05, 0.95), hide=[low.grow(-0.05)]))
        b.add(skin(lid.grow(0.26).meet(band, k=0.16).meet(half('y', H + 0.5)), metal, 170, 0.15, Fade(0.1, 1), hide=[lid.grow(-0.05)]))
    ring_ = low.grow(0.42).cut(hollow, k=0.1)
    a.add(skin(ring_.meet(brick(40, 0.95, 40, 0.1, 0, H - 0.5, 0), k=0.3), metal, 270, 0.15, Fade(0.1, 1), hide=[low.grow(-0.1).cut(room)]))
    b.add(skin(swell(brick(W + 0.84, 8, D + 0.84, 1.1, 0, H, 0)).cut(hollow, k=0.1).meet(brick(40, 0.95, 40, 0.1, 0, H + 0.5, 0), k=0.3), metal, 270, 0.15, Fade(0.1, 1), hide=[lid.grow(-0.1).cut(vault)]))
    return a, b


def pile():
    """Heap of coins that fills the box."""
    s = skin(egg(4.6, 1.6, 2.9, 0, 3.6, 0).meet(half('y', 3.3)), 'rich', 160, 0.3, Fade(0.1, 0.7))
    for x, z, a, b, y in ((-3.3, 1.5, 62, 10, 4.6), (-1.1, 2.1, 50, -8, 5.0), (1.3, 2.0, 52, 12, 5.0), (3.4, 1.4, 60, -12, 4.6), (-2.6, -0.6, 80, 0, 5.1), (2.5, -0.7, 82, 5, 5.1)):
        s.add(coin(1.35, 12, False).turn('x', -a).turn('y', b).move(x, y, z))
    return s


def stow(s):
    """Half size, down in the box: the clips bring it up."""
    o = BONES['treasure'][1]
    return s.move(-o[0], -o[1] - 2.6, -o[2]).size(0.5).move(*o)


def lock(metal, kind):
    """Medal at the front of the lid, half over the lower half."""
    if kind == 'key':
        s = relief(rect(3.3, 3.5, 1.1, 4), [(0, -0.5), (0, 0.3), (0.14, 0.52), (0.5, 0.52), (0.6, 0.42)], metal, fade=Fade(0.1, 1))
        s.add(relief(disc(1.15, 24), [(0, 0.35), (0, 0.62), (0.12, 0.8), (0.3, 0.8)], 'rich', fade=Fade(0.15, 1)))
        s.add(emblem([disc(0.36, 12, 0, 0.2), rounded([(-0.17, 0.2), (0.17, 0.2), (0.3, -0.6), (-0.3, -0.6)], 0.08, 2)], 'ink', 0.06, 0.78, 0.02))
        return s
    return setting(2.1, metal, kind, 32, 0.06, 0.6)


def box_(tone, inner, metal, key, treasure, planks=False, wings=False, crown=False, lock_metal=None):
    m = Model(BONES, CLIPS)
    a, b = crate(tone, inner, metal, planks)
    m.add(a, name='mesh_low', bone='low', bake='low')
    b.add(lock(lock_metal or metal, key).move(0, 5.7, 4.45))
    if crown:
        pts = rounded([(-2.3, 0), (-2.9, 2.7), (-1.35, 1.7), (0, 3.5), (1.35, 1.7), (2.9, 2.7), (2.3, 0)], 0.25, 2)
        b.add(skin(board(pts, -0.35, 0.35, 0.28).warp(lambda p: np.stack([p[:, 0], p[:, 1], p[:, 2] + 0.10 * p[:, 0] ** 2], 1), (-3, 0, -1.4), (3, 3.6, 0.5)), 'rich', 220, 0.12, Fade(0.0, 1)).add(jewel(0.62, 'ruby', 8, 0.5, z=0.3).move(0, 1.5, 0)).move(0, 9.2, 1.2))
        b.add(*(skin(ball(0.42, x, 9.2 + y, 1.2 - 0.1 * x * x), 'ruby', 50, 0.1, Fade(0.2, 1)) for x, y in ((-2.95, 2.9), (0, 3.8), (2.95, 2.9))))
    m.add(b, name='mesh_lid', bone='lid', bake='lid')
    if wings:
        for d, bone in ((-1, 'left'), (1, 'right')):
            m.add(wing().size(d, 1, 1).move(1.4 * d, 4.6, 4.62), name='mesh_low', bone=bone, bake='wing')
    m.add(stow(group(pile(), treasure)), name='mesh_treasure', bone='treasure', bake='treasure')
    return m


def wing(c='white'):
    """Three broad feathers that lie over each other, grows to the right."""
    out = Shape()
    for x, y, w, z in ((4.7, 2.35, 0.92, 0.0), (4.25, 0.85, 0.90, 0.20), (3.3, -0.45, 0.84, 0.40)):
        f = line([(0.1, 0.1, 0), (x * 0.35, y * 0.22 + 0.1, 0), (x * 0.72, y * 0.62, 0), (x, y, 0)], [0.62, 0.9 * w, 1.08 * w, 0.44 * w], 0.5).size(1, 1, 0.42).move(0, 0, z)
        out.add(skin(f, c, 136, 0.13, Fade(0.0, 0.95)))
    return out


def wood():
    return box_(['wood', 'wood_l'], 'leather', 'grey', 'key', fan([('leaf', 0, 1.6, -6, -0.6)], 5.9), planks=True, lock_metal='grey_l')


def blue():
    return box_(['sky'], 'lining_b', 'silver', 'key', fan([('sky', 0, 2.3, 0, -0.2), ('leaf', -2.7, 1.4, 16, -0.6), ('orange', 2.7, 1.4, -16, -0.95)], 5.9))


def purple():
    t = group(gem(2.3, 'ruby').turn('z', -8).move(0, 5.4, -0.2), gem(1.7, 'emerald').turn('z', 22).move(-2.9, 5.2, -0.7), gem(1.7, 'topaz').turn('z', -20).move(3.0, 5.2, -0.7))
    return box_(['amethyst'], 'lining_b', 'rich', 'ruby', t)


def golden():
    t = fan([('coral', 0, 2.7, 0, -0.5), ('teal', -3.0, 1.7, 20, -0.9), ('violet', 3.0, 1.7, -20, -1.25)], 5.9)
    t.add(gem(1.3, 'sapphire').turn('z', 12).move(-1.7, 4.9, 1.5), gem(1.3, 'ruby').turn('z', -14).move(1.8, 4.9, 1.5))
    return box_(['rich'], 'lining', 'silver', 'amethyst', t)


def legend():
    s = puff(star5(3.3, n=2), 1.2, 1.1, 'rich', Fade(0.2, 1), rings=(1, 0.93, 0.78, 0.5))
    t = group(s).move(0, 8.4, 0)
    t.add(gem(1.5, 'amethyst').turn('z', 20).move(-3.0, 5.1, 0.6), gem(1.5, 'emerald').turn('z', -20).move(3.1, 5.1, 0.6))
    return box_(['ruby'], 'lining', 'rich', 'sapphire', t, wings=True, crown=True)


ALL = {'box_wood': wood, 'box_blue': blue, 'box_purple': purple, 'box_gold': golden, 'box_legend': legend}
BAKE = {'*': dict(ground=False, reach=3.5, strength=0.8)}
