"""Causeway of the floating market: glazed tiles in the lanes, boards between them, canals on both sides. 60 x 240, top at y = 0."""
from model import whole
from shape import *
from ground import LONG, long_box, strip
from forest_ground import band
from waves import glints, net


def diamond_lane(x, z0=0, z1=LONG, y=0.0):
    """Tiles laid on their corner, a pale border on both sides."""
    s = Shape()
    q, up = 4.95, 5.0                                     # half a diagonal across and along
    put = lambda pts, c: s.add(face(relief(pts, [(0.16, -0.4), (0.55, 0)], c, fade=whole()), '+y', 0, y, 0))
    for k in range(int((z1 - z0) / (2 * up))):
        m = z0 + up + 2 * up * k
        put([(x - q, m), (x, m - up), (x + q, m), (x, m + up)], ('tile', 'tile_a', 'tile', 'tile_b')[k % 4])
        for d in (-1, 1):
            put([(x + d * q, m - up), (x + d * q, m), (x, m - up)][::d], 'tile_b')
            put([(x + d * q, m), (x + d * q, m + up), (x, m + up)][::d], 'tile_b' if k % 2 else 'tile_a')
    return s


def border(x, y=0.0):
    return band([(x - 0.95, y - 0.4), (x - 0.8, y + 0.12), (x - 0.35, y + 0.36), (x + 0.35, y + 0.36), (x + 0.8, y + 0.12), (x + 0.95, y - 0.4)], 'pearl', 24, fade=Fade(0.2, 0.95))


def boards(x0, x1, z0, z1, w, rnd, y=0.0, cs=('deck', 'deck_a', 'deck_b')):
    s, n = Shape(), round((z1 - z0) / w)
    for k in range(n):
        a, b = z0 + (z1 - z0) * k / n, z0 + (z1 - z0) * (k + 1) / n
        s.add(face(relief(rect(x1 - x0 - 0.1, b - a - 0.3, 0, 1), [(0, -0.4), (0.3, 0)], rnd.choices(cs, (5, 3, 3))[0], fade=Fade(0.45, 0.6)), '+y', (x0 + x1) / 2, y, (a + b) / 2))
    return s


def bloom(x, z, r, y=0.02, c='lotus'):
    """Lotus laid into the floor."""
    s = Shape()
    for k in range(6):
        a = 2 * pi * k / 6
        p = [(0.25, 0), (0.55, 0.22), (0.86, 0), (0.55, -0.22)]
        s.add(relief([(r * (u * cos(a) - v * sin(a)), r * (u * sin(a) + v * cos(a))) for u, v in p], [(0, 0.06)], c, fade=Fade(0.3, 0.4)))
    return face(s.add(relief(disc(r * 0.2, 6), [(0, 0.08)], 'yellow', fade=Fade(0.5, 0.8))), '+y', x, y, z)


def tile(canal=False, seed=4):
    """canal: between z = 60 and 180 the road is a bridge, water shows between the lanes."""
    rnd = Random(seed)
    s = Shape()
    if canal:
        for a, b in ((0, 60), (180, LONG)):
            s.add(Shape([Face([V((-30, -0.4, z)), V((30, -0.4, z)), V((30, -0.4, z + 20)), V((-30, -0.4, z + 20))], [V((0, 1, 0))] * 4, 'tile_j', Fade(0.5, 0.5)) for z in range(a, b, 20)]))
        s.add(*(net(x - 4, x + 4, 7, 0.4, 5, 60, 'wave', 0.4, 60, 180).move(0, -7, 0) for x in (-10, 10)))
        for z, d in ((60, '+z'), (180, '-z')):
            s.add(face(relief(rect(60, 7, 0, 1, 0, -3.9), [(0, 0), (0.1, 0.1)], 'pearl', fade=Fade(0, 0.7)), d, 0, 0, z))
        for x in (-20, 0, 20):
            s.add(Shape([Face([V((x - 7, -0.4, 60 + 24 * k)), V((x + 7, -0.4, 60 + 24 * k)), V((x + 7, -0.4, 84 + 24 * k)), V((x - 7, -0.4, 84 + 24 * k))], [V((0, 1, 0))] * 4, 'tile_j', Fade(0.5, 0.5)) for k in range(5)]))
            for d in (-1, 1):
                s.add(box(x + d * 7.2 - 0.5, x + d * 7.2 + 0.5, -2.8, 0.1, 60, 180, 'teak', 0.3, '-y -z +z'))
                for z in range(66, 180, 18):
                    s.add(lathe([(0.9, -8), (0.9, -1.2)], 'teak', 6, caps=False).move(x + d * 6.2, 0, z))
        for k in range(9):                                # lily pads and blossoms
            x, z = rnd.choice((-10, 10)) + rnd.uniform(-1.2, 1.2), 66 + 12.5 * k
            s.add(face(relief([(0, 0)] + disc(1.8, 9, start=0.4)[:9], [(0, 0), (0.15, 0.2)], 'crown_l', fade=Fade(0.2, 0.5)), '+y', x, -6.5, z))
    else:
        s.add(strip(-30, 30, -0.4, 'tile_j', 40))
    for x in (-20, 0, 20):
        s.add(diamond_lane(x), border(x - 5.9), border(x + 5.9))
    for x in (-10, 10):
        spans = ((0, 60), (180, LONG)) if canal else ((0, LONG),)
        for a, b in spans:
            z = a
            while z < b:                                  # boards, and a lotus slab every 40
                s.add(boards(x - 3.0, x + 3.0, z, z + 13.5, 4.5, rnd), face(relief(rect(5.9, 6.2, 0, 1), [(0, -0.4), (0.3, 0)], 'pearl', fade=Fade(0.3, 0.5)), '+y', x, 0, z + 16.75))
                if (z + x) % 40 == 10:
                    s.add(bloom(x, z + 16.75, 2.5))
                z += 20
    for d in (-1, 1):
        a, b = sorted((d * 26.9, d * 28.6))
        s.add(boards(a, b, 0, LONG, 10, rnd))
        a, b = sorted((d * 28.6, d * 30.2))
        s.add(long_box(a, b, -0.4, 1.2, 'pearl', 0.5))
    return s


def quay(seed=6):
    """Promenade of boards from x = 30 to 44, beyond it `market_water` at y = -7. Turn it round for the left side."""
    rnd = Random(seed)
    s = strip(30, 44, 0.8, 'teak', 40)
    s.add(boards(30.2, 37, 0, LONG, 7.5, rnd, 1.2), boards(37, 43.6, 0, LONG, 7.5, rnd, 1.2, ('deck_b', 'deck', 'deck_a')))
    s.add(long_box(43.4, 45.2, -0.6, 1.8, 'teak', 0.5))
    for z in range(6, LONG, 24):
        s.add(lathe([(1.1, -8), (1.1, 3.8), (1.35, 4.0), (1.2, 5.2), (0, 5.9)], ['teak', 'teak', 'pearl', 'pearl'], 7, caps=False).move(45.0, 0, z))
    return s


def bank(seed=8):
    """Open side: a narrow board walk, then `market_water` at y = -7 right beside the road, the far bank from x = 62. Boats lie in between."""
    rnd = Random(seed)
    s = strip(30, 34, 0.8, 'teak', 40)
    s.add(boards(30.2, 34, 0, LONG, 7.5, rnd, 1.2), long_box(33.8, 35.4, -7.2, 1.8, 'teak', 0.5))
    for z in range(18, LONG, 40):
        s.add(lathe([(1.2, -8), (1.2, 4.2), (1.5, 4.4), (1.4, 5.8), (0, 6.6)], ['teak', 'teak', 'gold', 'gold'], 7, caps=False).move(35.2, 0, z))
    return s


def water():
    """The evening lies on the lagoon, from x = 33 outwards: boats and houses stand in it, far away it gets calm."""
    flakes = ('lagoon_l', 'lotus', 'cream')
    return group(net(33, 93, 13, 0.5, 5, 60, 'wave'), net(93, 290, 36, 1.4, 9, 240, 'wave'), glints(38, 64, 34, 4, cs=flakes), glints(64, 200, 50, 7, 0.012, flakes))


ALL = {'market_water': water, 'market_bank': bank, 'market_ground': tile, 'market_ground_canal': lambda: tile(True), 'market_quay': quay}
BAKE = {'*': dict(ground=False, reach=3.0, strength=0.7), 'market_water': dict(ground=False, reach=0.1, strength=0)}
