"""Tracks of the rail yard: heavy rails on concrete blocks, steel plates to run on. 60 x 240, top at y = 0, seamless along z."""
from model import whole
from shape import *
from ground import LONG, long_box, strip, stone


def block(x, z, w=4.2, l=4.4, c='conc', y=0.0):
    return face(relief(rect(w, l, 0, 1), [(0, -0.5), (0.6, 0.05)], c, fade=Fade(0.35, 0.6)), '+y', x, y, z)


def rail_line(path, r=0.62):
    """Rail along a line of points (x, z)."""
    prof = [(-r, -0.3), (-r, 0.45), (-r * 0.55, 0.75), (r * 0.55, 0.75), (r, 0.45), (r, -0.3)]
    rings = []
    for i, (x, z) in enumerate(path):
        a, b = path[max(0, i - 1)], path[min(len(path) - 1, i + 1)]
        d = V((b[0] - a[0], 0, b[1] - a[1])).normalized()
        side = V((d.z, 0, -d.x))
        rings.append([V((x, 0, z)) + side * u + V((0, y, 0)) for u, y in prof])
    polys = [[a[j], a[j + 1], b[j + 1], b[j]] for a, b in zip(rings, rings[1:]) for j in range(5)]
    s = skin(polys, 'rail', 50, Fade(0.1, 1))
    for f in s.faces:
        f.n = [n if n.y > -0.1 else -n for n in f.n]
    return s


def track(x, rnd):
    s = Shape()
    for k in range(30):
        z = 8 * k + 4
        for d in (-1, 1):
            s.add(block(x + d * 6.0, z, 4.0, 4.6, rnd.choice(('conc_j', 'conc_j', 'plate_b'))))
        s.add(face(relief(rect(7.2, 7.2, 0, 1), [(0, -0.4), (0.45, 0.1)], rnd.choices(('plate', 'plate_a', 'plate_b'), (5, 2, 2))[0], fade=whole(0.4, 0.6)), '+y', x, 0, z))
        if k % 2:                                          # raised bars of the plates
            for d in (-1.5, 1.5):
                s.faces.append(Face([V((x - 2.2, 0.14, z + d - 0.3)), V((x + 2.2, 0.14, z + d - 0.3)), V((x + 2.2, 0.14, z + d + 0.3)), V((x - 2.2, 0.14, z + d + 0.3))], [V((0, 1, 0))] * 4, 'plate_a', Fade(0.7, 0.8)))
    return s.add(*(rail_line([(x + d * 5.9, z) for z in range(0, LONG + 1, 24)]) for d in (-1, 1)))


def tile(points=False, seed=2):
    """points: between z = 40 and 200 a track leads from the left lane across to the middle one."""
    rnd = Random(seed)
    s = strip(-30, 30, -0.4, 'ballast', 40)
    for x in (-20, 0, 20):
        s.add(track(x, rnd))
    curve = lambda t: -20 + 20 * (3 * t * t - 2 * t ** 3)
    if points:
        for d in (-1, 1):
            s.add(rail_line([(curve(k / 16) + d * 5.9, 40 + 10 * k) for k in range(17)]))
        for k in range(6, 14):
            s.add(block(-10 + (k - 9.5) * 0.9, 44 + 8 * k, 5.4, 4.6, 'conc_j'))
    for x0, x1 in ((-13.0, -7.0), (7.0, 13.0)):
        for k in range(20):
            z = 12 * k
            if points and x0 < 0 and 60 < z < 168:
                continue
            s.add(stone(x0 + 0.6, x1 - 0.6, z, z + 12, ('conc', 'conc_a')[rnd.random() < 0.3], 0.3, 0.5, 0.6, 0.7))
            if k % 2 == 0:
                s.add(face(relief(rect(0.9, 6.0, 0.45, 2), [(0, 0), (0.1, 0.05)], 'paint', fade=Fade(0.5, 0.6)), '+y', (x0 + x1) / 2, 0.3, z + 6))
            elif k % 4 == 1:                               # drains
                s.add(face(relief(rect(3.0, 4.2, 1.2, 2), [(0, 0), (0.15, 0.08), (0.5, 0.08), (0.6, 0.02)], 'ballast', fade=Fade(0.3, 0.5)), '+y', (x0 + x1) / 2, 0.3, z + 6))
    for d in (-1, 1):
        a, b = sorted((d * 27.4, d * 28.8))
        s.add(*(stone(a - 0.2, b + 0.1, z, z + 12, 'conc', 0.2, 0.4, 0.4, 0.6) for z in range(0, LONG, 12)))
        a, b = sorted((d * 28.8, d * 30.2))
        s.add(long_box(a, b, -0.4, 1.2, 'orange', 0.45))
    return s


def apron(seed=4, wide=90):
    """Concrete beside the tracks with a siding at x = 53. Turn it round for the left side."""
    rnd = Random(seed)
    s = strip(30, 30 + wide, 0.7, 'conc_j', 40)
    for x0, x1, row in ((30, 36.5, 12), (36.5, 43, 15)):
        for z in range(0, LONG, row):
            s.add(stone(x0, x1, z, z + row, rnd.choices(('conc', 'conc_a'), (3, 1))[0], 1.2, 0.35, 0.5))
    s.add(strip(43, 30 + wide, 1.0, 'ballast', 40))
    return s


def half(tile):
    """First half of a ground tile (120 long): goes beside stairs."""
    tile.faces = [f for f in tile.faces if max(p.z for p in f.p) <= 120.01]
    return tile


ALL = {'yard_ground_half': lambda: half(tile()), 'yard_ground': tile, 'yard_ground_points': lambda: tile(True, 3), 'yard_apron': apron}
BAKE = {'*': dict(ground=False, reach=3.0, strength=0.8)}
