"""A river far below the forest path, and the bough from which one swings across. The ravine is 264 long; both banks close it."""
from shape import *
from forest_sides import boulder, sized
from nature import *

LONG, WIDE, DEEP = 264, 126, -38
BANK = [(0, -0.2), (29, -0.2), (31, 0.8), (42, 1.2), (66, 2.2), (90, 4), (WIDE, 7.5)]


def lip(x):
    """Height of the ground at the brink, as the tiles before it have it."""
    for (a, p), (b, q) in zip(BANK, BANK[1:]):
        if abs(x) <= b:
            return p + (q - p) * (abs(x) - a) / (b - a)
    return BANK[-1][1]


def cliff(z, out, seed):
    """Rocks in steps; out: the way they lean over the river."""
    rnd = Random(seed)
    step, rows = 9, (0, 0.1, 0.3, 0.52, 0.76, 1.05)
    xs = [-WIDE + step * i for i in range(2 * WIDE // step + 1)]
    push = [[0 if not j else out * (2 + 7 * rnd.random() + 3 * j * (i % 3 == 0)) for j in range(len(rows))] for i in range(len(xs))]
    at = lambda i, j: V((xs[i] + (rnd.uniform(-2, 2) if 0 < j else 0), lip(xs[i]) + (DEEP - lip(xs[i])) * rows[j], z + push[i][j]))
    grid = [[at(i, j) for j in range(len(rows))] for i in range(len(xs))]
    polys, colours = [], []
    for i in range(len(xs) - 1):
        for j in range(len(rows) - 1):
            q = [grid[i][j], grid[i][j + 1], grid[i + 1][j + 1], grid[i + 1][j]]
            polys.append(q if out < 0 else q[::-1])
            colours.append('turf' if j == 0 else ('path', 'path_a', 'path_b')[(i + j * 2) % 3])
    s = skin(polys, colours, 20, Fade(0, 1))
    for f in s.faces:
        f.n = [n if n.z * out > 0 else -n for n in f.n]
    return s


def bank(d, seed):
    """The river's side: rock in two steps with green on the ledge, and bushes up to the wood behind it."""
    rnd, n = Random(seed), 22
    line = [(123, 1.4), (117, -4), (113, -15), (105, -18), (102, -29), (96, DEEP - 1)]
    row = lambda k: [V((d * (x + rnd.uniform(-3.4, 3.4) * (j > 0)), y + rnd.uniform(-1.6, 1.6) * (0 < j < 5), LONG * k / n)) for j, (x, y) in enumerate(line)]
    rows = [row(k) for k in range(n + 1)]
    polys, colours = [], []
    for k, (a, b) in enumerate(zip(rows, rows[1:])):
        for j in range(len(line) - 1):
            q = [a[j], b[j], b[j + 1], a[j + 1]]
            polys.append(q if d < 0 else q[::-1])
            colours.append('turf' if j in (0, 2) else ('path', 'path_a', 'path_b')[(k + j * 2) % 3])
    s = skin(polys, colours, 24, Fade(0, 1))
    for f in s.faces:
        f.n = [m if m.x * d < 0.1 else -m for m in f.n]
    for k in range(19):
        z = 9 + 13.6 * k
        s.add(puff(d * rnd.uniform(119, 125), rnd.uniform(0, 2.5), z, rnd.uniform(6, 9.5), rnd.choice(('crown', 'crown', 'crown_l')), 0.72, 8))
        if k % 3 != 1:
            s.add(puff(d * rnd.uniform(106, 110), -17, z + rnd.uniform(-4, 4), rnd.uniform(3.6, 5.6), rnd.choice(('crown', 'crown_l')), 0.7, 8))
        if k % 4 == 2:
            r = rnd.uniform(5, 8)
            s.add(boulder(d * 94, DEEP - 2, z, r, r * 1.5, rnd.choice(('path_a', 'path_b')), turn=30 * k))
        s.add(puff(d * rnd.uniform(93, 96), DEEP, z, 2.4, 'foam', 0.4, 8))
    return s


def water():
    """Deep in the middle, light at the banks; the shallows follow the rocks."""
    s, n = Shape(), 14
    depths = [(c, light) for c in ('sea_l', 'sea') for light in (0.5, 0.3, 0.1)] + [('sea_d', 0.5)]
    shore = lambda k, i: LONG * k / 22 + (5 * sin(i * 1.7 + k * 0.35) + 3 * sin(i * 0.9 + 2) if 0 < k < 22 else 0)
    at = lambda k, i: V((WIDE * (2 * i / n - 1), DEEP, shore(k, i)))
    for k in range(22):
        c, light = depths[min(k, 21 - k, len(depths) - 1)]
        for i in range(n):
            s.faces.append(Face([at(k, i), at(k, i + 1), at(k + 1, i + 1), at(k + 1, i)], [V((0, 1, 0))] * 4, c, Fade(light, light)))
    return s


def fall(x, z, wide, seed):
    """Water over the far bank, towards the runner."""
    s, n = Shape(), 5
    line = [(1.5, 6), (0.8, -3), (-8, -11), (-22, -13), (DEEP + 1, -14.5)]
    for k in range(n):
        a, b = x - wide / 2 + wide * k / n, x - wide / 2 + wide * (k + 1) / n
        polys = [[V((a, lip(x) + p, z + u)), V((b, lip(x) + p, z + u)), V((b, lip(x) + q, z + v)), V((a, lip(x) + q, z + v))] for (p, u), (q, v) in zip(line, line[1:])]
        w = skin(polys, ('sea_l', 'foam')[k % 2], 80, Fade(0.3, 1))
        for f in w.faces:
            f.n = [m if m.z < 0 or m.y > 0.5 else -m for m in f.n]
        s.add(w)
    s.add(*(puff(x - wide * 0.6 + wide * 0.24 * k, DEEP + 1, z - 16 - 2 * (k % 2), 3.6, 'foam', 0.7, 8) for k in range(6)))
    return s


def ravine(seed=4):
    rnd = Random(seed)
    s = group(cliff(0, 1, 3), cliff(LONG, -1, 7), bank(-1, 5), bank(1, 9), water())
    up = [V((0, 1, 0))] * 4
    for k in range(22):                                    # light on the water
        x, z, l = rnd.uniform(-86, 66), rnd.uniform(24, 240), rnd.uniform(9, 26)
        s.faces.append(Face([V((x, DEEP + 0.3, z)), V((x + l, DEEP + 0.3, z + 0.4)), V((x + l * 0.8, DEEP + 0.3, z + 1.9)), V((x + l * 0.1, DEEP + 0.3, z + 1.6))], up, 'foam', Fade(0.6, 0.9)))
    for x, z, r, h in ((-34, 96, 9, 26), (38, 150, 11, 30), (-8, 196, 7, 15), (-78, 170, 13, 34), (84, 84, 12, 29), (10, 62, 6, 11)):
        s.add(boulder(x, DEEP - 2, z, r, h, rnd.choice(('path_a', 'path_b'))))
        s.add(*(puff(x + 1.15 * r * cos(a), DEEP, z + 1.15 * r * sin(a), 2.2, 'foam', 0.5, 8) for a in (3.4, 4.3, 5.2, 6.0)))
    s.add(mushroom(-34, DEEP + 24, 96, 5, 12, 'cap_v', seed=3), mushroom(-29, DEEP + 22, 93, 3, 7, 'cap', seed=5), mushroom(40, DEEP + 29, 148, 6, 14, 'cap', seed=8), mushroom(84, DEEP + 27, 84, 7, 17, 'cap_v', seed=2))
    s.add(fall(-50, LONG, 15, 1), fall(62, LONG, 20, 2))
    for x in range(-120, 121, 12):                         # green cushions hang over both brinks, but leave the lanes' edge clean
        for z, d in ((0, 1), (LONG, -1)):
            if abs(x) > 30:
                s.add(puff(x + rnd.uniform(-3, 3), lip(x) - 0.6, z + d * 2.5, rnd.uniform(4, 6.5), rnd.choice(('crown', 'crown_l')), 0.55, 8))
            elif abs(abs(x) - 10) < 4 or x == 0:
                s.add(puff(x, -2.6, z + d * 3.2, 3.4, 'crown_l', 0.5, 8))
    return sized(s, LONG)


def bough():
    """Two old trees with a mossy trunk laid across; ropes hang from y = 61.5 above each lane."""
    s = Shape()
    for d in (-1, 1):
        s.add(trunk(d * 40, 2, 6.0, 84, 'trunk', seed=5 + d, top=0.7, n=12, lean=(d * 3, 0)))
        s.add(crown([(d * 44, 92, 2, 17), (d * 58, 86, 6, 13), (d * 32, 96, 4, 13), (d * 46, 106, 2, 13), (d * 34, 108, 3, 9)]))
        s.add(lantern(d * 29.5, 60, 0, 2.0))
    s.add(tube([(-46, 65.5, 0), (-20, 64.2, 0), (0, 64, 0), (20, 64.2, 0), (46, 65.5, 0)], [3.4, 3, 2.8, 3, 3.4], 'trunk_l', 9))
    s.add(*(puff(x, 66.4, 0.4, r, 'crown_l', 0.45, 8) for x, r in ((-30, 5), (-10, 4.2), (11, 4.6), (31, 5))))
    for x in (-20, 0, 20):
        s.add(*(tube([(x + dx, 64 + 3.3 * cos(a), 3.3 * sin(a)) for a in [2 * pi * k / 8 for k in range(8)]], 0.55, 'rope', 5, closed=True) for dx in (-1, 0.2)))
    return s


ALL = {'forest_ravine': ravine, 'forest_bough': bough}
BAKE = {'*': dict(ground=False, reach=8.0, strength=0.7)}
