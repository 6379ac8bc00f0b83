"""Twelve dishes, each whole and bitten. All fit under the cover of the serving plate (`build.py` checks it)."""
from math import cos, pi, radians, sin
from random import Random
import numpy as np
from bits import *
from bags import smooth_path, soft_line, spun
from motion import smooth
from shape import group, skin as wrap_up
from solid import *


# ---------------------------------------------------------------- what dishes share
class Dish:
    """Collects pieces; if there are teeth, every piece that can be bitten is."""
    def __init__(self, teeth=None):
        self.teeth, self.shape = teeth, Shape()

    def keep(self, *shapes):
        self.shape.add(*shapes)
        return self

    def food(self, solid, c, tris=400, inner=None, step=None, fade=None, hide=(), crumbs=None, after=None):
        """after: paints the outside when it is bitten already."""
        s = skin(solid, c, tris, step, fade or Fade(0.1, 1), hide=[] if self.teeth else hide)
        return self.made(s, inner or c, solid, crumbs, after)

    def made(self, s, inner, solid=None, crumbs=None, after=None):
        if self.teeth:
            self.count = getattr(self, 'count', 0) + 1        # each piece sticks out a little more than the one below
            s = bite(s, self.teeth, inner, solid, crumbs, 0.012 * self.count)
        self.shape.add(after(s) if after else s)
        return self

    def loose(self, s):
        """Small things: there or gone."""
        if self.teeth:
            mid = sum((f.p[0] for f in s.faces), V((0, 0, 0))) / len(s.faces)
            if self.teeth.at(*mid) < 0.25:
                return self
        self.shape.add(s)
        return self


def mouth(x, z, r=2.4, turn=0.0, tooth=0.72, n=7):
    """A bite from above: scalloped all around, upright walls."""
    discs = [(x, z, r * 0.86)] + [(x + r * 0.74 * cos(2 * pi * (k + turn) / n), z + r * 0.74 * sin(2 * pi * (k + turn) / n), tooth) for k in range(n)]

    def fn(p):
        return np.min([np.hypot(p[:, 0] - cx, p[:, 2] - cz) - cr for cx, cz, cr in discs], axis=0)
    s = Solid(fn, (x - r - tooth, -2, z - r - tooth), (x + r + tooth, 9, z + r + tooth))

    def outline(spare=0.0):
        """Outer edge of all discs, seen from the middle."""
        pts = []
        for k in range(7 * n):
            a = 2 * pi * (k / 7 + turn + 0.0) / n
            c, t, far = cos(a), sin(a), 0
            for cx, cz, cr in discs:
                dx, dz = cx - x, cz - z
                along, off = dx * c + dz * t, dx * t - dz * c
                if abs(off) < cr - spare:
                    far = max(far, along + ((cr - spare) ** 2 - off ** 2) ** 0.5)
            pts.append((x + c * far, z + t * far))
        return pts
    s.outline = outline
    return s


def recolour(shape, old, new, where):
    for f in shape.faces:
        if f.c == old and where(sum(f.p, V((0, 0, 0))) / len(f.p)):
            f.c = new
    return shape


def plate(ring_c='sky', r=4.7, n=40, high=0.75):
    pts = [(0.02, 0.0), (r * 0.52, 0.0), (r * 0.58, 0.14), (r * 0.97, high * 0.80), (r, high * 0.93), (r * 0.985, high), (r * 0.92, high * 0.97), (r * 0.79, high * 0.70), (r * 0.70, high * 0.52), (r * 0.62, high * 0.40), (0.02, high * 0.36)]
    cols = ['plate'] * 7 + [ring_c] + ['plate'] * 3
    return spun(pts, cols, n, None, 1.0, Tone(lambda p, m: 0.25 + 0.75 * (m.y * 0.5 + 0.5)), 40)


def leaf(l=1.2, w=0.62, bend_=0.35, c='basil'):
    """Basil leaf: grows along +x from its stalk, arched, with a crease."""
    n, m = 7, 4
    top = []
    for i in range(n + 1):
        t = i / n
        half_ = w * (sin(pi * t ** 0.72) ** 0.8 if 0 < t < 1 else 0)
        row = []
        for j in range(-m // 2, m // 2 + 1):
            v = j / (m / 2)
            row.append(V((t * l, bend_ * l * sin(pi * t * 0.85) * 0.8 + 0.16 * abs(v) * w - 0.0, v * half_)))
        top.append(row)
    polys = []
    for a, b in zip(top, top[1:]):
        for j in range(m):
            polys.append([a[j], a[j + 1], b[j + 1], b[j]])
    up = wrap_up(polys, c, 60, Fade(0.15, 1))
    for f in up.faces:
        if sum(x.y for x in f.n) < 0:
            f.n = [-x for x in f.n]
    low = up.copy()
    for f in low.faces:
        f.p = [p - V((0, 0.07, 0)) for p in f.p]
        f.n = [-x for x in f.n]
    return group(up, low)


def sprig(x, y, z, size=1.0, turns=(20, 140, 265), tilt=-8):
    s = Shape()
    for i, a in enumerate(turns):
        s.add(leaf(1.45 * size * (1 - 0.1 * i), 0.72 * size).turn('z', -tilt).turn('y', a).move(x, y + 0.05 * i, z))
    return s


def lump(x, y, z, r, seed=0, k=0.09):
    """Ball of minced meat."""
    rnd = Random(seed)
    a = [rnd.uniform(0, 6) for _ in range(6)]
    return ball(r, x, y, z).ripple(lambda p: k * np.sin(p[:, 0] * 4.2 / r + a[0]) * np.sin(p[:, 1] * 4.6 / r + a[1]) * np.sin(p[:, 2] * 4.4 / r + a[2]), 0.1)


def sauce_cap(r, top, low, drips, seed):
    """Region for sauce that runs down a heap: lower edge wavy, with drips. Answers with a solid to meet."""
    rnd = Random(seed)
    ph = [rnd.uniform(0, 6) for _ in range(3)]

    def fn(p):
        a = np.arctan2(p[:, 2], p[:, 0])
        edge = low + drips * (0.55 * np.sin(a * 5 + ph[0]) + 0.35 * np.sin(a * 8 + ph[1]) + 0.2 * np.sin(a * 3 + ph[2]))
        return (edge - p[:, 1]) * 0.6
    return Solid(fn, (-r, low - drips * 1.2, -r), (r, top, r))


# ---------------------------------------------------------------- the twelve
def spaghetti(bitten=False):
    d = Dish(mouth(3.2, 2.0, 2.5, 0.2) if bitten else None)
    d.keep(plate('sky'))
    heap = egg(3.7, 2.3, 3.6, 0, 0.6, 0).meet(half('y', 0.3))
    d.food(heap.grow(-0.22), 'pasta', 260, 'pasta', fade=Fade(0.0, 0.35))
    rnd = Random(4)
    for i in range(15):
        # strands wind around the heap on tilted rings
        tilt, spin, lat = rnd.uniform(8, 34), rnd.uniform(0, 360), rnd.uniform(0.12, 0.86)
        start, long = rnd.uniform(0, 2 * pi), rnd.uniform(1.5, 2.9)
        path, m = [], 10
        for k in range(m + 1):
            a = start + long * k / m
            q = V((cos(a), lat + 0.16 * sin(a * 2 + i), sin(a))).normalized()
            q = Matrix.Rotation(radians(spin), 3, 'Y') @ Matrix.Rotation(radians(tilt), 3, 'X') @ q
            y = max(0.10, q.y)
            path.append((q.x * 3.72, 0.55 + y * 2.32, q.z * 3.62))
        d.made(tube(path, 0.30, 'pasta', 6), 'saffron')
    cap = heap.grow(0.34).cut(heap.grow(-0.12)).meet(sauce_cap(5, 4, 2.0, 0.75, 3), k=0.3)
    d.food(cap, 'sauce', 550, 'sauce', 0.13, Fade(0.0, 1), hide=[heap.grow(0.05)])
    for i, (x, y, z, r) in enumerate(((-1.15, 3.25, 0.75, 1.12), (1.15, 3.2, 0.6, 1.08), (0, 3.3, -1.0, 1.08), (0.05, 4.55, 0.15, 1.05))):
        d.food(lump(x, y, z, r, i), 'meat', 190, 'rare', 0.13, Fade(0.05, 1))
    d.keep(sprig(0.05, 5.45, 0.15, 0.95))
    return d.shape


def pizza(bitten=False):
    d = Dish()
    wood = drum(4.55, 0.6, 0.25).join(pill((-2.9, 0.3, 2.9), (-3.55, 0.3, 3.55), 0.95).meet(brick(20, 0.6, 20, 0.2, 0, 0.3, 0)), k=0.6)
    wood = wood.cut(pill((-3.72, -1, 3.72), (-3.72, 2, 3.72), 0.26), k=0.1)
    d.keep(skin(wood, 'wood_d', 420, 0.15, Fade(0.2, 1)))
    crust = ring(3.55, 0.62, 0, 1.05, 0, 0.9).ripple(lambda p: 0.07 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 11) + 0.05 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 17 + 1), 0.15)
    floor_ = drum(3.6, 0.55, 0.15, 0, 0.62, 0)
    top = drum(3.35, 0.18, 0.08, 0, 1.12, 0).ripple(lambda p: 0.04 * np.sin(p[:, 0] * 2.3) * np.sin(p[:, 2] * 2.9), 0.1)
    things = [(0.6, -1.9, 0.78), (-1.7, -0.7, 0.85), (-1.0, 1.5, 0.8), (1.9, -0.2, 0.62), (-0.1, -0.35, 0.6)]

    def piece(a0, a1, out=0.0, teeth=None, lift=0.0):
        """Slice between two angles (from +x towards +z)."""
        def wedge(p):
            l, r = p[:, 2] * cos(a0) - p[:, 0] * sin(a0), p[:, 0] * sin(a1) - p[:, 2] * cos(a1)
            return -np.minimum(l, r) if a1 - a0 < pi else -np.maximum(l, r)
        w = Solid(wedge, (-9, -9, -9), (9, 9, 9))
        e = Dish(teeth)
        share = (a1 - a0) / (2 * pi)
        e.food(crust.meet(w, k=0.1), 'bun', int(160 + 620 * share), 'crumb', 0.15, Fade(0.1, 1))
        e.food(floor_.meet(w, k=0.05), 'crumb', int(60 + 160 * share), 'crumb', 0.16)
        e.food(top.meet(w, k=0.05), 'sauce', int(60 + 260 * share), 'sauce', 0.09, Fade(0.3, 0.9))
        for i, (x, z, r) in enumerate(things + [(2.1, 1.75, 0.62)]):
            inside = wedge(np.array([[x, 0, z]]))[0] < -0.1
            if inside:
                blob = egg(r * 1.05, 0.3, r * 0.85, x, 1.28, z).ripple(lambda p, i=i: 0.10 * np.sin(np.arctan2(p[:, 2] - things[i % 5][1], p[:, 0] - things[i % 5][0]) * 4 + i), 0.15)
                e.food(blob.meet(w), 'cream_l', 110, 'cream_l', 0.1, Fade(0.5, 1))
        for x, z in ((-0.35, 0.85), (1.55, -1.35), (-2.3, 0.55), (-0.9, -2.2), (1.35, 0.55)):
            if wedge(np.array([[x, 0, z]]))[0] < -0.25:
                e.food(ball(0.46, x, 1.5, z), 'tomato', 80, 'rare', 0.1, Fade(0.2, 1))
        d.keep(e.shape.move(out * cos((a0 + a1) / 2), lift, out * sin((a0 + a1) / 2)))
    a0, a1 = radians(18), radians(63)
    if bitten:
        piece(a1, radians(288))
        mid = (a0 + a1) / 2
        piece(a0, a1, 0.75, mouth(0.5 * cos(mid), 0.5 * sin(mid), 1.35, 0.3, 0.5, 8), 0.05)
    else:
        piece(a1, a0 + 2 * pi)
        piece(a0, a1, 0.85, None, 0.05)
    d.keep(sprig(-0.2, 1.62, -0.35, 0.95, (35, 150, 275)))
    return d.shape.size(0.84)


def burger(bitten=False):
    d = Dish(mouth(3.5, 2.3, 2.5, 0.25) if bitten else None)
    d.keep(skin(drum(4.75, 0.75, 0.34), 'wood', 260, 0.18, Fade(0.1, 1)))
    d.food(drum(3.25, 1.15, 0.5, 0, 0.8, 0), 'bun', 300, 'crumb', 0.16, Fade(0.1, 0.9))
    d.food(drum(3.45, 0.98, 0.46, 0, 1.9, 0).ripple(lambda p: 0.07 * np.sin(p[:, 0] * 3.1) * np.sin(p[:, 1] * 3) * np.sin(p[:, 2] * 2.7), 0.1), 'meat', 420, 'choc', 0.15, Fade(0.0, 0.8))
    # cheese hangs over the meat
    def droop(p):
        q = p.copy()
        far = np.hypot(p[:, 0], p[:, 2])
        q[:, 1] = p[:, 1] + 0.62 * np.clip(far - 3.15, 0, 2) ** 1.2
        return q
    d.food(brick(5.9, 0.26, 5.9, 0.12, 0, 2.98, 0).turn('y', 45).warp(droop, (-4.4, 1.9, -4.4), (4.4, 3.2, 4.4)), 'cheese', 420, 'cheese', 0.11, Fade(0.1, 1))
    d.food(drum(3.1, 0.5, 0.2, 0, 3.1, 0), 'tomato', 220, 'rare', 0.13, Fade(0.2, 1))
    wave = lambda a, r, y: (r * (1 + 0.035 * cos(a * 13)) if r > 2 else r, y + (0.24 * sin(a * 13) * smooth(2.2, 3.5, r)))
    d.made(spun([(0.02, 3.55), (2.4, 3.55), (3.45, 3.45), (3.75, 3.5), (3.5, 3.66), (2.4, 3.8), (0.02, 3.8)], 'lettuce', 52, wave, 1, Fade(0.0, 1)), 'lettuce')
    bun = egg(3.55, 2.35, 3.55, 0, 3.85, 0).meet(half('y', 3.85), k=0.7)
    d.food(bun, 'bun', 900, 'crumb', 0.16, Fade(0.0, 1))
    rnd = Random(3)
    for i in range(17):
        a, t = i * 2.4, 0.28 + 0.62 * ((i + 0.5) / 17) ** 0.6
        n = V((sin(t) * cos(a), cos(t), sin(t) * sin(a)))
        p = V((0, 3.85, 0)) + V((n.x * 3.5, n.y * 2.32, n.z * 3.5))
        s = skin(egg(0.21, 0.10, 0.12), 'crumb', 26, 0.06, Fade(0.7, 1)).turn('y', rnd.uniform(0, 180))
        nn = V((n.x / 3.5, n.y / 2.3, n.z / 3.5)).normalized()
        d.loose(s.apply(V((0, 1, 0)).rotation_difference(nn).to_matrix().to_4x4()).move(*p))
    return d.shape


def maki(x, z, c, y=1.55, r=1.22, d=None, tall=1.9):
    roll = drum(r, tall, 0.28, x, y, z)
    e = d
    e.food(roll.cut(drum(r * 0.8, 1, 0.05, x, y + tall - 0.14, z)), 'nori', 240, 'rice', 0.12, Fade(0.0, 1))
    e.food(drum(r * 0.82, 0.5, 0.12, x, y + tall - 0.42, z).ripple(lambda p: 0.035 * np.sin(p[:, 0] * 9) * np.sin(p[:, 2] * 9), 0.05), 'rice', 160, 'rice', 0.09, Fade(0.5, 1))
    e.food(drum(r * 0.36, 0.5, 0.14, x, y + tall - 0.28, z), c, 70, c, 0.09, Fade(0.4, 1))


def sushi(bitten=False):
    d = Dish()
    board_ = board(rect(9.0, 6.2, 2.0, 6), -0.31, 0.31, 0.25).turn('x', 90).move(0, 1.2, 0)
    d.keep(skin(board_, 'wood', 150, 0.16, Fade(0.2, 1)), *(skin(brick(0.95, 1.1, 5.2, 0.25, x, 0.55, 0), 'wood_d', 90, 0.16, Fade(0.1, 0.9)) for x in (-2.8, 2.8)))
    for i, (x, c) in enumerate(((-2.05, 'salmon'), (2.05, 'ruby'))):
        e = Dish(mouth(x + 1.75, -0.7, 1.35, 0.3, 0.45) if bitten and i == 1 else None)
        rice = brick(3.0, 1.35, 1.95, 0.62, x, 2.15, -1.25).ripple(lambda p: 0.05 * np.sin(p[:, 0] * 7) * np.sin(p[:, 1] * 7) * np.sin(p[:, 2] * 7), 0.08)
        e.food(rice, 'rice', 200, 'rice', 0.12, Fade(0.1, 1))

        def arch(p, x=x):
            q = p.copy()
            q[:, 1] = p[:, 1] + 0.14 * (p[:, 0] - x) ** 2
            return q
        fish = brick(3.9, 0.75, 2.25, 0.34, x, 3.22, -1.25).warp(arch, (x - 2.0, 2.1, -2.6), (x + 2.0, 3.7, 0))
        stripes = [(x - 1.5 + 0.62 * k, x - 1.5 + 0.62 * k + 0.2) for k in range(6)]
        light = 'cream' if c == 'salmon' else 'coral_l'
        e.food(fish, c, 380, c, 0.12, Fade(0.0, 1), after=lambda s, c=c: recolour(slices(s, *[lambda p, e=v: p[:, 0] - 0.35 * (p[:, 2] + 1.25) - e for pair in stripes for v in pair]), c, light,
               lambda m: any(a < m.x - 0.35 * (m.z + 1.25) < b for a, b in stripes) and m.y > 2.5))
        d.keep(e.shape)
    for i, (x, c) in enumerate(((-2.65, 'salmon'), (0, 'basil'), (2.65, 'orange'))):
        if bitten and i == 0:
            for k in range(5):
                d.keep(skin(egg(0.17, 0.1, 0.1), 'rice', 20, 0.06).turn('y', k * 50).move(-2.8 + 0.45 * cos(k * 2.2), 1.58, 1.4 + 0.5 * sin(k * 2.2)))
            continue
        maki(x, 1.55, c, 1.5, d=d)
    return d.shape


def pancakes(bitten=False):
    d = Dish(mouth(3.1, 2.3, 2.2, 0.2) if bitten else None)
    d.keep(plate('coral'))
    for i, (x, z, r) in enumerate(((0.05, 0, 3.35), (-0.15, 0.1, 3.25), (0.15, -0.05, 3.3), (0, 0.05, 3.15))):
        y = 0.42 + i * 0.82
        cake = drum(r, 0.84, 0.4, x, y, z).ripple(lambda p, i=i: 0.06 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 3 + i * 2), 0.1)
        d.food(cake, 'bun', 260, 'crumb', 0.15, Tone(lambda p, n, y=y: 0.15 + 0.6 * max(0, n.y) if abs(n.y) > 0.45 else 0.9),
               after=lambda s, y=y: recolour(slices(s, lambda p: p[:, 1] - y - 0.27, lambda p: p[:, 1] - y - 0.58), 'bun', 'crumb', lambda m: y + 0.27 < m.y < y + 0.58))
    top = 0.42 + 4 * 0.82 + 0.02
    # syrup: a pool on top and drips down the side
    pool = drum(2.45, 0.24, 0.11, 0, top - 0.1, 0).ripple(lambda p: 0.32 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 5 + 1), 0.4)
    for a, l in ((100, 2.2), (62, 1.2), (140, 1.5), (18, 1.6), (190, 1.1), (250, 1.5), (318, 1.2)):
        c, s_ = cos(radians(a)), sin(radians(a))
        way = soft_line([(2.1, top), (2.9, top - 0.02), (3.3, top - 0.35), (3.40, top - l * 0.6), (3.42, top - l)], 3)
        run = line([(r * c, y, r * s_) for r, y in way], [0.30] * 6 + [0.27] * 4 + [0.29, 0.33, 0.37], 0.05)
        pool = pool.join(run, k=0.35)
    d.food(pool, 'syrup', 1150, 'syrup', 0.10, Fade(0.0, 1))
    d.food(brick(1.75, 0.75, 1.6, 0.24, 0, top + 0.42, 0).turn('y', 24), 'butter', 160, 'butter', 0.11, Fade(0.1, 1))
    return d.shape


def doughnut(bitten=False):
    d = Dish()
    stand = spun([(0.02, 0), (2.0, 0), (2.1, 0.2), (0.75, 0.55), (0.7, 0.95), (3.6, 1.15), (3.95, 1.35), (3.9, 1.6), (3.5, 1.5), (0.02, 1.42)], 'teal', 40, None, 1, Fade(0.0, 1), 50)
    d.keep(stand)
    teeth = mouth(2.45, 1.55, 1.75, 0.35, 0.6) if bitten else None
    e = Dish(teeth)
    dough = ring(2.15, 1.18, 0, 0, 0, 0.92)
    s = skin(dough, 'bun', 560, 0.16, Tone(lambda p, n: 0.15 + 0.75 * (1 - abs(n.y)) ** 1.5))
    e.made(s, 'crumb', dough)
    ice = dough.grow(0.15).meet(Solid(lambda p: (0.18 + 0.22 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 7) + 0.10 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 4 + 1) - p[:, 1]) * 0.7, (-9, -0.2, -9), (9, 9, 9)), k=0.22)
    e.food(ice, 'icing', 900, 'icing', 0.12, Fade(0.0, 1), hide=[dough.grow(-0.04)])
    rnd = Random(8)
    for i in range(26):
        a, t = i * 2.39996, rnd.uniform(-0.75, 0.75)
        n = V((sin(t) * cos(a), cos(t), sin(t) * sin(a)))
        p = V((2.15 * cos(a), 0, 2.15 * sin(a))) + V((n.x * 1.33, n.y * 1.24, n.z * 1.33))
        bit = skin(pill((-0.2, 0, 0), (0.2, 0, 0), 0.085), ('white', 'yellow', 'sky', 'leaf', 'coral')[i % 5], 26, 0.05, Fade(0.6, 0.9)).turn('y', rnd.uniform(0, 180))
        e.loose(bit.apply(V((0, 1, 0)).rotation_difference(n).to_matrix().to_4x4()).move(*p))
    ring_ = e.shape.turn('x', 52).move(0, 3.75, 0.05)
    d.keep(ring_)
    return d.shape.size(0.92)


def shrimp(c='shrimp'):
    """Curled, lies flat, about 2.4 wide."""
    pts = [(1.0 * cos(a), 0, 1.0 * sin(a)) for a in [radians(-60 + 230 * k / 8) for k in range(9)]]
    body = line(pts, [0.24, 0.36, 0.44, 0.48, 0.48, 0.44, 0.38, 0.28, 0.16], 0.15)
    body = body.ripple(lambda p: 0.05 * np.cos(np.arctan2(p[:, 2], p[:, 0]) * 13), 0.08)
    tail = pill((1.0 * cos(radians(170)), 0, 1.0 * sin(radians(170))), (-1.25, 0.05, -0.45), 0.14, 0.3).join(pill((-0.98, 0, 0.2), (-0.7, 0.05, -0.5), 0.14, 0.28)).size(1, 0.7, 1)
    return skin(body.join(tail, k=0.1), c, 360, 0.09, Fade(0.0, 1))


def mussel():
    s = skin(egg(0.62, 0.42, 1.05).cut(egg(0.5, 0.5, 0.9, 0, 0.32, 0), k=0.06).meet(half('y', 0.12, -1), k=0.05), 'mussel', 190, 0.08, Fade(0.0, 1))
    return s.add(skin(egg(0.38, 0.22, 0.62, 0, 0.02, 0.05), 'saffron', 60, 0.08, Fade(0.2, 0.9)))


def lemon(r=0.85):
    s = relief(disc(r, 20), [(0, -0.14), (0, 0.12), (0.05, 0.17)], 'yellow', back=True, fade=Fade(0.4, 1))
    s.add(relief(disc(r * 0.86, 20), [(0, 0.16), (0.01, 0.18)], 'cream_l'))
    for k in range(6):
        a = 2 * pi * k / 6
        q = [(r * 0.10 * cos(a + 0.5), r * 0.10 * sin(a + 0.5)), (r * 0.74 * cos(a + 0.1), r * 0.74 * sin(a + 0.1)), (r * 0.8 * cos(a + 0.5), r * 0.8 * sin(a + 0.5)), (r * 0.74 * cos(a + 0.93), r * 0.74 * sin(a + 0.93))]
        s.add(relief(q, [(0, 0.17), (0.04, 0.22)], 'lemon', fade=Fade(0.7, 1)))
    return s.turn('x', -90)


def paella(bitten=False):
    d = Dish()
    pan = spun([(0.02, 0.1), (3.7, 0.1), (4.15, 0.5), (4.45, 1.25), (4.5, 1.45), (4.3, 1.5), (4.1, 1.2), (3.8, 0.6), (0.02, 0.45)], 'pan', 44, None, 1, Fade(0.0, 1), 50)
    d.keep(pan)
    for x in (-1, 1):
        d.keep(tube(smooth_path([(4.2 * x, 1.2, -1.0), (5.0 * x, 1.35, -0.75), (5.15 * x, 1.38, 0), (5.0 * x, 1.35, 0.75), (4.2 * x, 1.2, 1.0)], 3), 0.26, 'coral', 7))
    gone = mouth(2.3, 1.9, 2.1, 0.2, 0.9, 5) if bitten else None
    rice = drum(3.98, 0.75, 0.2, 0, 0.42, 0).join(egg(3.5, 0.75, 3.5, 0, 0.95, 0), k=0.4)
    rice = rice.ripple(lambda p: 0.055 * np.sin(p[:, 0] * 5.1 + np.sin(p[:, 2] * 2)) * np.sin(p[:, 2] * 5.3) * np.clip(p[:, 1] * 2, 0, 1), 0.1)
    e = Dish(gone)
    e.food(rice, 'saffron', 800, 'saffron', 0.14, Fade(0.1, 1))
    for x, z, a in ((-1.5, 1.35, 0), (1.75, 0.85, 215), (-0.2, -1.75, 95)):
        e.loose(shrimp().size(0.98).turn('y', a).move(x, 1.95, z))
    for x, z, a in ((-2.75, -0.4, 30), (2.35, -1.35, -50), (0.35, 2.75, 80), (1.0, -2.9, 110)):
        e.loose(mussel().turn('x', 18).turn('y', a).move(x, 1.72, z))
    for x, z, a, t in ((-1.7, -2.1, 20, 30), (0.35, 0.15, -20, 16), (2.9, 0.4, 60, 34)):
        e.loose(lemon(0.8).turn('x', t).turn('y', a).move(x, 1.95, z))
    for i in range(13):
        a, r = i * 2.4, 0.6 + 2.7 * (i / 13) ** 0.5
        e.loose(skin(ball(0.2, r * cos(a), 1.72 - 0.05 * r, r * sin(a)), ('leaf', 'leaf', 'coral')[i % 3], 22, 0.08, Fade(0.2, 1)))
    d.keep(e.shape)
    return d.shape.size(0.92)


def taco(bitten=False):
    d = Dish(mouth(4.0, 0.2, 2.3, 0.3, 0.7) if bitten else None)
    d.keep(plate('orange'))

    def fold(z0, r=3.55):
        """Bent half disc; leans outwards at the top."""
        n = 26
        out = [(-r, 0.9), (r, 0.9)] + [(r * cos(pi * k / n), 0.9 + r * 1.08 * sin(pi * k / n)) for k in range(1, n)]
        lean = lambda p: np.stack([p[:, 0], p[:, 1], p[:, 2] - z0 * (0.55 + 0.20 * (p[:, 1] - 0.9))], 1)
        return board(out, -0.17, 0.17, 0.15).warp(lean, (-r, 0.9, min(0, z0) * 1.6 - 0.3), (r, 5.1, max(0, z0) * 1.6 + 0.3))
    shell = fold(1.0).join(fold(-1.0), line([(-3.3, 0.95, 0), (3.3, 0.95, 0)], 0.62), k=0.5)
    bumps = lambda p: 0.025 * np.sin(p[:, 0] * 2.7 + 1) * np.sin(p[:, 1] * 3.1)
    d.food(shell.ripple(bumps, 0.08), 'tortilla', 1000, 'crumb', 0.13, Fade(0.05, 1))
    n = 15
    for i in range(n):                                   # the filling looks over the rim
        t = pi * (i + 0.5) / n
        x, y = 3.0 * cos(t), 0.9 + 3.35 * sin(t)
        if i % 3 == 0:
            d.food(lump(x, y + 0.1, 0.15 * (i % 2), 0.78, i), 'meat', 100, 'choc', 0.14, Fade(0.1, 1))
        elif i % 3 == 1:
            d.food(brick(0.95, 0.9, 0.95, 0.22, x, y + 0.25, 0.3 * (1 if i % 2 else -1)).turn('z', i * 31, (x, y, 0)), 'tomato', 80, 'rare', 0.13, Fade(0.2, 1))
        else:
            d.food(brick(1.1, 0.4, 0.4, 0.13, x, y + 0.45, 0.5).turn('z', i * 47, (x, y + 0.45, 0)), 'cheese', 60, 'cheese', 0.1, Fade(0.3, 1))
    leaf_ = []
    for k in range(41):
        t = pi * (0.03 + 0.94 * k / 40)
        r = 1 + 0.05 * sin(k * 2.2)
        leaf_.append(((3.35 * cos(t)) * r, 0.9 + 3.75 * sin(t) * r, -0.62 + 0.22 * sin(k * 1.6)))
    d.made(tube(leaf_, [0.34 + 0.08 * (k % 2) for k in range(41)], 'lettuce', 6), 'lettuce')
    low = [(x, y - 0.1, 0.62 - 0.15 * sin(i)) for i, (x, y, _) in enumerate(leaf_[2:39])]
    d.made(tube(low, 0.26, 'lettuce', 6), 'lettuce')
    return d.shape


def waffle(bitten=False):
    d = Dish(mouth(2.7, 2.6, 1.9, 0.2, 0.6) if bitten else None)
    d.keep(plate('sky'))

    def cake(y, turn, r=6.1, up=True):
        s = brick(r, 1.05, r, 0.42, 0, y + 0.52, 0)
        pocket = Solid(lambda p: np.maximum(np.maximum(np.abs((p[:, 0] / 1.32 + 0.5) % 1 - 0.5), np.abs((p[:, 2] / 1.32 + 0.5) % 1 - 0.5)) * 1.32 - 0.44, y + 0.62 - p[:, 1]), (-2.1, y + 0.5, -2.1), (2.1, y + 2, 2.1))
        inside = brick(5.2, 4, 5.2, 0.1, 0, y, 0)
        if up:
            s = s.cut(pocket.meet(inside), k=0.16)
        return s.turn('y', turn)
    d.food(cake(0.4, 12, 6.2, False), 'waffle', 240, 'crumb', 0.16, Fade(0.0, 0.7))
    d.food(cake(1.42, -14), 'waffle', 1900, 'crumb', 0.13, Tone(lambda p, n: 0.25 + 0.75 * smooth(1.95, 2.5, p.y)))
    pool = egg(1.55, 0.2, 1.4, 0.1, 2.52, 0.1).ripple(lambda p: 0.16 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 4), 0.2)
    d.food(pool, 'topaz', 200, 'topaz', 0.1, Fade(0.3, 1))
    d.food(brick(1.7, 0.8, 1.6, 0.26, 0, 3.05, 0).turn('y', 20), 'butter', 160, 'butter', 0.11, Fade(0.1, 1))
    for x, z, r in ((-2.9, 2.1, 0.62), (-3.35, 1.0, 0.5), (-2.0, 2.95, 0.48)):
        d.keep(skin(ball(r, x, 0.55 + r, z), 'navy', 100, 0.12, Fade(0.0, 0.8)))
    d.keep(berry(0.95).turn('z', 18).move(2.5 if not bitten else -1.9, 3.2 if not bitten else 2.9, -1.9))
    return d.shape


def berry(r=1.0):
    """Strawberry, point up is wrong: it lies with its leaves up."""
    b = spun(soft_line([(0.02, -1.25 * r), (0.5 * r, -0.9 * r), (0.95 * r, 0.05 * r), (0.85 * r, 0.62 * r), (0.35 * r, 0.85 * r), (0.02, 0.85 * r)], 2), 'ruby', 18, None, 1, Fade(0.1, 1))
    for i in range(14):
        a, y = i * 2.4, -0.75 + 1.25 * i / 14
        rr = (0.98 if y > -0.1 else 0.98 + (y + 0.1) * 0.55) * r
        b.add(skin(egg(0.055, 0.1, 0.055).size(r), 'yellow_l', 12, 0.05).move(rr * 0.96 * cos(a), y * r, rr * 0.96 * sin(a)))
    for k in range(5):
        b.add(leaf(0.85 * r, 0.26 * r, 0.1).turn('z', -14).turn('y', 72 * k).move(0, 0.84 * r, 0))
    return b


def slice_round(r, skin_c, flesh, seeds, core=None):
    """Tomato or cucumber slice lying flat."""
    s = relief(disc(r, 22), [(0, -0.15), (0, 0.1), (0.06, 0.17), (0.16, 0.18)], [skin_c, skin_c, skin_c, flesh], back=True, fade=Fade(0.3, 1), cap_colour=flesh)
    if core:
        for k in range(5):
            a = 2 * pi * k / 5
            s.add(relief(disc(r * 0.2, 8, r * 0.5 * cos(a), r * 0.5 * sin(a), r * 0.24), [(0, 0.16), (0.04, 0.21)], core, fade=Fade(0.5, 1)))
            s.add(*(relief(disc(0.07, 4, r * q * cos(a + e), r * q * sin(a + e)), [(0, 0.2), (0.01, 0.235)], seeds) for q, e in ((0.44, 0.13), (0.58, -0.1))))
    else:
        s.add(relief(disc(r * 0.5, 14), [(0, 0.17), (0.03, 0.2)], 'leaf_l', fade=Fade(0.9, 1)))
        for k in range(6):
            a = 2 * pi * k / 6
            s.add(relief(disc(0.07, 5, r * 0.32 * cos(a), r * 0.32 * sin(a), 0.11), [(0, 0.19), (0.01, 0.225)], seeds))
    return s.turn('x', -90)


def salad(bitten=False):
    d = Dish()
    bowl = spun([(0.02, 0.0), (2.4, 0.0), (2.55, 0.2), (3.9, 1.3), (4.6, 2.3), (4.68, 2.55), (4.5, 2.62), (4.25, 2.3), (3.6, 1.4), (2.4, 0.7), (0.02, 0.6)], ['plate'] * 4 + ['leaf'] + ['plate'] * 6, 42, None, 1, Fade(0.1, 1), 45)
    d.keep(bowl)
    wave = lambda a, r, y: (r * (1 + 0.03 * cos(a * 11)), y + 0.26 * sin(a * 11 + r) * smooth(1.5, 3.8, r))
    low = -0.9 if bitten else 0.0
    d.keep(spun([(0.02, 2.3 + low), (2.4, 2.35 + low), (3.6, 2.55 + low), (4.15 + 0.5 * low, 2.95 + low), (3.6, 2.4 + low), (0.02, 1.9 + low)], 'lettuce', 44, wave, 1, Fade(0.0, 1)))
    tom = lambda: slice_round(1.35, 'tomato', 'coral', 'yellow_l', 'tomato')
    cuc = lambda: slice_round(1.1, 'basil', 'leaf_l', 'cream')
    ring_ = [(0, tom), (1, cuc), (2, tom), (3, cuc), (4, tom), (5, cuc), (6, tom), (7, cuc)]
    for i, f in ring_:
        if bitten and i in (0, 1, 3, 6, 7):
            continue
        a = 2 * pi * i / 8 + 0.4
        d.keep(f().turn('x', 28).turn('y', 90 - i * 45 - 23).move(2.45 * cos(a), 3.0 + low, 2.45 * sin(a)))
    if not bitten:
        d.keep(tom().turn('x', 16).move(0.1, 3.55, 0.3))
    for i, (x, y, z, a) in enumerate(((-0.9, 3.95, 0.9, 20), (1.1, 3.9, -0.5, 50), (-0.6, 3.85, -1.3, 75), (1.35, 3.55, 1.75, 10))):
        if bitten and i in (0, 2):
            continue
        d.keep(skin(brick(0.95, 0.9, 0.95, 0.24, 0, 0, 0), 'cream_l', 70, 0.12, Fade(0.2, 1)).turn('x', 12).turn('y', a).move(x, y + low * 0.95, z))
    d.keep(sprig(0.1 if not bitten else -0.6, 4.1 + low * 1.2, 0.1, 1.15, (10, 130, 250)))
    return d.shape


def steak(bitten=False):
    d = Dish(mouth(3.0, 1.9, 1.9, 0.1, 0.6) if bitten else None)
    d.keep(plate('orange', 4.75))
    pool = egg(3.1, 0.2, 2.8, 0.1, 0.5, 0.5).ripple(lambda p: 0.2 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 5), 0.3)
    d.keep(skin(pool, 'topaz', 240, 0.12, Fade(0.2, 0.8)))
    out = soft_line([(-3.3, 0.2), (-2.6, 2.0), (-0.4, 2.55), (2.2, 2.1), (3.35, 0.6), (2.7, -1.3), (0.9, -1.7), (-1.0, -2.2), (-2.8, -1.5), (-3.3, 0.2)], 4)[:-1]
    meat = board(out, -0.72, 0.72, 0.55).turn('x', 90).move(0, 1.4, -0.3)
    marks = [(-2.1 + 1.25 * k, -2.1 + 1.25 * k + 0.42) for k in range(4)]
    f = lambda p: p[:, 0] * 0.8 + p[:, 2] * 0.6

    def grill(s):
        s = slices(s, *[lambda p, e=v: f(p) - e for m in marks for v in m], lambda p: p[:, 1] - 1.78)
        return recolour(s, 'steak', 'ink_d', lambda m: m.y > 1.78 and any(a < m.x * 0.8 + m.z * 0.6 < b for a, b in marks))
    d.food(meat, 'steak', 900, 'rare', 0.15, Fade(0.0, 1), after=grill)
    d.food(line([(-3.05, 1.5, 0.6), (-3.15, 1.45, -0.5), (-2.6, 1.45, -1.75), (-1.0, 1.45, -2.4)], [0.3, 0.42, 0.42, 0.25], 0.2), 'cream_d', 160, 'cream_d', 0.14, Fade(0.3, 1))
    for x, z, a, k in ((1.2, 3.0, -20, 1.0), (-0.6, 3.25, 30, 0.9), (2.75, 2.4, 10, 0.8)):
        if bitten and x > 2:
            continue
        d.keep(mushroom(k).turn('y', a).move(x, 0.62, z))
    d.keep(sprig(-2.9, 0.85, 2.0, 1.15, (100, 200, 320)))
    return d.shape


def mushroom(k=1.0):
    """Half a mushroom, cut side up towards the viewer."""
    cap_ = rounded([(-0.95, 0.2), (-0.8, 0.85), (0, 1.2), (0.8, 0.85), (0.95, 0.2), (0.35, 0.15), (0.3, -0.65), (-0.3, -0.65), (-0.35, 0.15)], 0.22, 3)
    s = skin(board(cap_, -0.2, 0.2, 0.15), 'mushroom', 170, 0.08, Fade(0.2, 1))
    s.add(relief([(x * 0.72, 0.12 + y * 0.72) for x, y in cap_], [(0, 0.17), (0.04, 0.23)], 'cream_l', fade=Fade(0.6, 1)))
    return s.size(k).turn('x', -62).move(0, 0.35 * k, 0)


def cannelloni(bitten=False):
    d = Dish(mouth(3.3, 2.6, 2.1, 0.2, 0.65) if bitten else None)
    d.keep(plate('sky'))
    r = 1.08
    spots = [(-2.2, 1.5), (0, 1.5), (2.2, 1.5), (-1.1, 3.3), (1.1, 3.3)]
    form = None
    for i, (x, y) in enumerate(spots):
        long = 2.75 if y < 2 else 2.45
        roll = drum(r, 2 * long, 0.14).move(0, -long, 0).turn('x', 90).move(x, y, 0.1)
        hole = drum(r * 0.80, 0.4, 0.05).turn('x', 90)
        solid_ = roll.cut(hole.move(x, y, 0.1 + long - 0.2), hole.move(x, y, 0.1 - long - 0.2))
        d.food(solid_, 'pasta', 330, 'crumb', 0.15, Fade(0.0, 1))
        d.food(drum(r * 0.82, 0.3, 0.12).turn('x', 90).move(x, y, 0.1 + long - 0.36).ripple(lambda p: 0.03 * np.sin(p[:, 0] * 8) * np.sin(p[:, 1] * 8), 0.05), 'cream_l', 90, 'cream_l', 0.1, Fade(0.4, 1))
        for k in range(4):
            a = k * 1.7 + i
            d.loose(skin(ball(0.11, x + 0.45 * cos(a), y + 0.45 * sin(a), 0.1 + long - 0.03), 'basil', 14, 0.06))
        form = roll if form is None else form.join(roll, k=0.5)
    runs = Solid(lambda p: np.minimum(np.abs(p[:, 2] + 0.05 + 0.35 * np.sin(p[:, 0] * 2.6)) - 1.15 - 0.35 * np.sin(p[:, 0] * 3.4 + 1), 9) * 0.6, (-4, 1.0, -2.3), (4, 5, 2.3))
    sauce_ = form.grow(0.2).cut(form.grow(-0.15)).meet(runs, k=0.35).meet(half('y', 1.7), k=0.3)
    d.food(sauce_, 'sauce', 860, 'sauce', 0.13, Fade(0.0, 1), hide=[form.grow(-0.03)])
    d.keep(sprig(0, 4.62, 0, 1.15, (30, 150, 270)))
    return d.shape


MENU = dict(mspaghetti=spaghetti, npizza=pizza, hamburger=burger, sushi=sushi, pancake=pancakes, doughnut=doughnut, paella=paella, taco=taco, waffle=waffle, casarsalad=salad, dianebeef=steak, cannelloni=cannelloni)
ALL = {}
for _n, _f in MENU.items():
    ALL['dish_' + _n] = _f
    ALL['dish_%s_bitten' % _n] = lambda f=_f: f(True)
BAKE = {'*': dict(ground=False, reach=2.2, strength=0.85)}
