"""The overgrown temple city: ground, street sides, obstacles and small things."""
from carve import *
from ground import LONG, long_box, stone, strip

FLAT = Fade(0.5, 0.5)

CUTS = [(-6.7, -1.6, 6.7), (-6.7, -3.2, 3.2, 6.7), (-6.7, 1.6, 6.7), (-6.7, 6.7), (-6.7, -1.6, 6.7), (-6.7, -3.2, 3.2, 6.7), (-6.7, 1.6, 6.7), (-6.7, -3.2, 3.2, 6.7)]
STONE = dict(litter='moss', cuts=CUTS, lane=('lane', 'lane_a', 'lane_b'), joint='lane_j', line='ruin_a', slab=('ruin', 'ruin_a', 'ruin_b'), kerb='ruin_a', moss='creeper')


def causeway(look=STONE, seed=3, sun=None):
    """Three lanes of cool stone between worn sand slabs; two bright inlays mark each lane."""
    rnd = Random(seed)
    s = Shape()
    for x0, x1 in ((-30, -12.1), (-7.9, 7.9), (12.1, 30)) if 'water' in look else ((-30, 30),):     # none below the channels: from afar it would show through
        s.add(strip(x0, x1, -0.4, look['joint']))
    for x in (-20, 0, 20):
        for d in (-1, 1):
            s.add(long_box(x + d * 7.3 - 0.5, x + d * 7.3 + 0.5, -0.4, 0.12, look['line'], 0.2, fade=Fade(0.5, 0.9)))
        row = look.get('row', 10)
        for k, z in enumerate(range(0, LONG, row)):
            cut = look['cuts'][k % len(look['cuts'])]
            for a, b in zip(cut, cut[1:]):
                s.add(stone(x + a, x + b, z, z + row, rnd.choices(look['lane'], (6, 2, 2))[0], 0, 0.3, 0.5))
    for x0, x1 in ((-12.1, -7.9), (7.9, 12.1), (-28.6, -27.9), (27.9, 28.6)):
        if x1 - x0 > 2 and 'water' in look:          # channel between the lanes
            s.add(strip(x0, x1, -0.3, look['water'][0]))
            for k in range(14):
                x, z, l = x0 + 0.9 + 2.4 * rnd.random(), 6 + (LONG - 12) * (k + rnd.random() * 0.6) / 14, 2.4 + 3 * rnd.random()
                s.add(face(relief(stroke([(x, z - l), (x, z + l)], 0.45, 2), [(0, -0.28), (0.05, -0.2)], look['water'][1], fade=FLAT), '+y'))
            continue
        for k, z in enumerate(range(0, LONG, 12)):
            if x1 - x0 > 2:
                s.add(stone(x0, x1, z, z + 12, rnd.choices(look['slab'], (6, 2, 2))[0], 0, 0.3, 0.5))
            elif k % 2 == 0:
                s.add(stone(x0, x1, z, z + 24, look['slab'][0], 0, 0.3, 0.3))
    if look['litter'] == 'petals':
        for k in range(44):
            x, z, q = 27 * (2 * rnd.random() - 1), 4 + (LONG - 8) * (k + rnd.random()) / 45, 0.5 + 0.4 * rnd.random()
            turn = 6.3 * rnd.random()
            s.add(face(relief([(q * r * cos(i + turn), q * r * sin(i + turn)) for i, r in ((0, 1.5), (1.6, 0.8), (3.1, 1.1), (4.7, 0.8))], [(0, 0.1), (0.1, 0.26)], look['moss'], fade=Fade(0.6, 0.6)), '+y', x, 0, z))
    else:
        for k in range(14):                          # moss creeps in from the edges of the slabs
            edge, d = rnd.choice(((-28.6, 1), (28.6, -1)) if 'water' in look else ((-12.1, 1), (-7.9, -1), (7.9, 1), (12.1, -1), (-28.6, 1), (28.6, -1)))
            l = 10 + 12 * rnd.random()
            pts = [(-d * y, x) for x, y in drips(l, rnd, 0.9, 2.9 if abs(edge) < 20 else 2.0, 3.0)]
            s.add(face(relief(pts, [(0, -0.1), (0.3, 0.32)], look['moss'], fade=Fade(0.35, 0.75)), '+y', edge, 0, 14 + (LONG - 28) * (k + rnd.random() * 0.5) / 14))
    if sun:                                          # a great disc let into the road
        c = face(relief(disc(26.5, 28), [(0, 0), (0.4, 0.14), (2.6, 0.14), (2.7, 0.05)], [look['line'], look['line'], look['joint']], cap_colour=look['lane'][1], fade=FLAT), '+y', 0, 0, 120)
        for k in range(12):
            a = 2 * pi * k / 12
            pts = [(17.6 * cos(a - 0.17), 17.6 * sin(a - 0.17)), (17.6 * cos(a + 0.17), 17.6 * sin(a + 0.17)), (22.4 * cos(a), 22.4 * sin(a))]
            c.add(face(relief(pts, [(0, 0.05), (0.2, 0.16)], look['line'], fade=FLAT), '+y', 0, 0, 120))
        c.add(face(relief(disc(15.4, 20), [(0, 0.05), (0.2, 0.16), (1.6, 0.16), (1.7, 0.07)], [look['line'], look['line'], look['joint']], cap_colour=look['lane'][2], fade=FLAT), '+y', 0, 0, 120))
        s.add(c, face(emblem(sun, look['line'], 0.12, 0.07, 0.15, FLAT), '+y', 0, 0, 119))
    for d in (-1, 1):
        a, b = sorted((d * 28.6, d * 30.0))
        s.add(long_box(a, b, -0.4, 1.2, look['kerb'], 0.45))
    return s


def bank(seed=5):
    """Terrace and jungle floor beside the causeway, from x = 30 outwards."""
    rnd = Random(seed)
    s = strip(30, 44, 0.8, 'ruin_j').add(strip(43, 120, 1.2, 'jungle_d'))
    for x0, x1, row in ((30, 36.5, 12), (36.5, 43, 15)):
        for z in range(0, LONG, row):
            if rnd.random() < 0.86:
                s.add(stone(x0, x1, z, z + row, rnd.choices(('ruin', 'ruin_a', 'ruin_b'), (5, 3, 2))[0], 1.2, 0.35, 0.5))
            else:
                s.add(face(relief(rect(x1 - x0 - 0.6, row - 0.6, 1.6, 2), [(0, 0), (0.8, 0.7)], 'creeper', fade=Fade(0.2, 0.6)), '+y', (x0 + x1) / 2, 0.9, z + row / 2), fern((x0 + x1) / 2 + 2, 1.4, z + row / 2, 4.4, 6))
    for k in range(10):
        z, l = 12 + (LONG - 24) * (k + rnd.random() * 0.6) / 10, 9 + 9 * rnd.random()
        e, d = ((43, -1), (30.1, 1))[k % 2]
        s.add(face(relief([(-d * y * 1.3, x) for x, y in drips(l, rnd, 1.2, 3.2, 3.4)], [(0, -0.1), (0.4, 0.45)], 'creeper', fade=Fade(0.3, 0.75)), '+y', e, 1.2, z))
        if k % 2:
            s.add(fern(34.5 + 6.5 * rnd.random(), 1.2, z + 8, 3.6, 5, 'creeper'))
    for k in range(22):                                   # the jungle floor shows between the temples
        x, z, r = (47, 50, 55)[k % 3], LONG * (k + 0.3 + 0.4 * rnd.random()) / 22, 2.6 + 2.4 * rnd.random()
        s.add(face(relief([(x + r * a, z + 1.6 * r * b) for a, b in disc(1, 9, start=rnd.random())], [(0, 0), (1.2, 0.5)], ('jungle', 'creeper_d')[k % 2], fade=Fade(0.3, 0.55)), '+y', 0, 1.2, 0))
        if k % 3:
            s.add(fern(x + 2, 1.5, z, 5 + 2 * rnd.random(), 6, 'creeper' if k % 2 else 'jungle'))
    return s


# ---------------------------------------------------------------- green things
def big_tree(h=66.0, lean=-6.0, c='jungle', roots=5, seed=1, wide=1.0):
    """Giant with buttress roots; its crown stays above y = 70 where it hangs over the road."""
    rnd = Random(seed)
    s = tube([(0, -1, 0), (0.4, h * 0.3, 0.5), (lean * 0.4, h * 0.65, -0.5), (lean, h, 0)], [5.2, 3.7, 3.4, 4.6], 'bark', 8, ends=False)
    for k in range(roots):
        a = 2 * pi * k / roots + 0.5
        d = 10 + 3 * rnd.random()
        s.add(tube([(2.4 * cos(a), 15, 2.4 * sin(a)), (5.4 * cos(a), 5.5, 5.4 * sin(a)), (d * cos(a), 0.6, d * sin(a))], [1.3, 1.9, 1.0], 'bark', 5))
    for dx, dz in ((-0.9, -0.6), (0.8, 0.5), (0.1, 0.9)):
        s.add(tube([(lean, h * 0.8, 0), (lean + 15 * dx * wide, h + 8, 15 * dz)], [2.2, 1.2], 'bark', 5))
    s.add(tree_top([(lean - 14 * wide, h + 11, -7, 15), (lean + 4, h + 6, -15, 13), (lean + 14 * wide, h + 10, 7, 16), (lean - 5, h + 8, 14, 14), (lean + 1, h + 20, 0, 18)], c, trunks=False))
    return s


def jungle_palm(h=40.0, lean=5.0, n=7):
    s, pts = Shape(), [V((lean * (k / 5) ** 2, h * k / 5, 0)) for k in range(6)]
    for k in range(5):
        s.add(tube([pts[k], pts[k].lerp(pts[k + 1], 0.94)], [1.5 - 0.12 * k, 1.9 - 0.14 * k], 'wood' if k % 2 else 'bark', 6, ends=False))
    x, y, _ = pts[-1]
    for k in range(n):
        s.add(leaf((x, y, 0), 2 * pi * k / n + 0.3, 13 + 2 * (k % 2), 2.9, 'jungle' if k % 2 else 'creeper', 0.34 - 0.1 * (k % 2), 0.95, 0.4))
    for a in (0.4, 2.5, 4.6):
        s.add(ball(x + 1.6 * cos(a), y - 1.2, 1.6 * sin(a), 1.3, c='orange', n=2))
    return s


def backdrop(seed=4):
    """Far jungle, 240 long, its nearest leaves at x = 0: canopies in storeys."""
    rnd = Random(seed)
    s = Shape()
    for k in range(8):
        z, h = 240 * (k + 0.5) / 8, 60 + 40 * rnd.random()
        x = 20 + 14 * rnd.random()
        s.add(tube([(x, 0, z), (x + 2, h, z)], [3.4, 2.2], 'bark', 5, ends=False))
        s.add(canopy(x, h, z, 25, 'jungle', n=10, lobes=5, turn=k), canopy(x - 7, h * 0.62, z + 9, 19, 'jungle_l' if k % 2 else 'jungle', n=10, lobes=5, turn=2 * k))
        s.add(canopy(x - 8, h * 0.26, z - 6, 18, 'jungle_d', n=10, lobes=5, turn=3 * k))
    return side(s, 240)


def horizon():
    """End of the view: the great pyramid above the jungle. Middle at x = 0, 700 wide."""
    rnd = Random(5)
    s = Shape()
    y, w = -10, 96
    for k in range(7):
        h = 21 - k
        s.add(box(-w, w, y, y + h, 40 - w * 0.5, 120, ('ruin', 'w_peach')[k % 2], 1.6, '-y +z', Fade(0.2, 1)), box(-w - 2, w + 2, y + h - 4, y + h + 1, 38 - w * 0.5, 122, ('ruin_a', 'teal_l')[k % 2], 1.4, '+z'))
        if k < 5:
            for g in (-1, 1):
                x = g * (w * 0.5 + 20 * rnd.random())
                s.add(face(relief([(q + x, v) for q, v in drips(26, rnd, 2, 9, 6)], [(0, 0), (0.8, 1.6)], 'creeper', fade=Fade(0.2, 0.9)), '-z', 0, y + h, 38 - w * 0.5))
        y, w = y + h, w - 11.5
    s.add(box(-13, 13, -10, y + 2, -14, 60, 'ruin_a', 1.4, '-y').bend(lambda p: V((p.x, p.y, p.z + (p.y + 10) * 0.34))))
    s.add(box(-22, 22, y, y + 20, 8, 60, 'ruin', 1.6, '-y'), box(-25, 25, y + 18, y + 23, 5, 62, 'gold', 1.6), face(relief(arch(14, 16, 6), [(0, 0), (0.5, 2), (2, 2), (2.3, 0.4)], 'ruin_a', cap_colour='glass_w'), '-z', 0, y, 8), head(15, 'cat', 'gold', 'gold_l', 'gold_dd').move(0, y + 22, 30))
    for k in range(26):
        x = -330 + 26 * k + 10 * rnd.random()
        s.add(canopy(x, 6 + 26 * abs(x) / 330 + 26 * rnd.random(), -26 + 30 * (k % 3), 30, ('jungle', 'jungle_l', 'jungle_d')[k % 3], n=9, turn=k))
    return s


# ---------------------------------------------------------------- street sides
def stepped(long=62):
    """Terraced temple: the steps look to the road, moss hangs from every one."""
    rnd = Random(11)
    s = Shape()
    steps = ((0, 18), (7, 33), (14, 47), (21, 59))
    y0 = 0
    for k, (i, y1) in enumerate(steps):
        a, b = i * 0.8, long - i * 0.8
        s.add(box(i, 60, y0, y1 - 1, a, b, ('ruin', 'w_peach')[k % 2], 1.0, '-y +y +x', Fade(0.25, 1)))
        s.add(box(i - 1.2, 60, y1 - 3.2, y1, a - 1.2, b + 1.2, ('ruin_a', 'teal_l')[k % 2], 0.8, '+x'))
        s.add(stones('-z', i + 12, y0 + 1, a, 22, y1 - y0 - 5, 2, rnd), stones('-x', i, y0 + 1, long / 2, b - a - 26, y1 - y0 - 5, 2, rnd))
        s.add(moss(i - 1.2, i + 7, a - 1.2, a + 16, y1, rnd) if k % 2 == 0 else moss(i - 1.2, i + 6, b - 14, b, y1, rnd, sides='-x'))
        y0 = y1
    for k in range(9):                               # stairs
        s.add(box(-4.2 + 2.75 * k, 30, 0 if k == 0 else 6.4 * k - 1, 6.4 * (k + 1), long / 2 - 6.5, long / 2 + 6.5, 'ruin_a' if k % 2 else 'ruin', 0.5, '-y +x'))
    for z in (long / 2 - 8.2, long / 2 + 8.2):       # balustrade
        s.add(face(slab([(-5, 0), (-5, 6), (21, 64), (25, 64), (25, 0)], -1.5, 1.5, 'ruin_b', 0.5), '-z', 0, 0, z))
    s.add(box(22, 52, 58, 80, 18, long - 18, 'w_peach', 1.0, '-y'), box(20, 54, 78, 83, 16, long - 16, 'teal_l', 1.0))
    s.add(box(27, 47, 82, 93, 20, long - 20, 'ruin_a', 1.2, '-y'), box(25, 49, 92, 95, 18, long - 18, 'gold', 0.8))
    s.add(face(relief(arch(12, 17, 5), [(0, 0), (0.3, 1.4), (1.6, 1.4), (1.8, 0.2)], 'ruin_a', cap_colour='glass_w'), '-x', 22, 59, long / 2))
    s.add(face(features(9, 'bear'), '-z', 37, 68, 18), moss(20, 54, 16, 30, 83, rnd, deep=6, wide=5))
    return side(s, long)


def great_head(long=50, kind='cat', c='ruin', c2='ruin_a', base='w_peach', seed=2):
    """Huge carved head that looks at the runner."""
    rnd = Random(seed)
    s = box(2, 44, 0, 12, 2, long - 2, base, 1.2, '-y +x', Fade(0.2, 1)).add(box(0.5, 46, 9, 14, 0.5, long - 0.5, 'ruin_a', 1.0, '+x'))
    s.add(stones('-z', 20, 1, 2, 34, 7, 4, rnd), stones('-x', 2, 1, long / 2, 40, 7, 3, rnd))
    s.add(head(21, kind, c, c2, rnd=rnd).turn('y', 32).move(24, 13, long / 2))
    s.add(fern(4, 14, 7, 9, 6), fern(6, 14, long - 7, 7, 5), vine(1, 13, 12, 9, rnd, '-x'), vine(9, 13, 0.3, 9, rnd), vine(30, 13, 0.3, 7, rnd))
    s.add(tree_top([(44, 22, long - 8, 13), (50, 38, long - 16, 14)], 'jungle_d'))
    return side(s, long)


def column(x, z, h, y=0.0, r=3.6, c='ruin_a', band='teal_l', whole=True):
    s = lathe([(r + 1.4, 0), (r + 1.4, 2.4), (r, 3.4), (r * 0.94, h * 0.5), (r * 0.94, h * 0.5 + 0.1), (r * 0.9, h - 5)] + ([(r + 1.2, h - 3.4), (r + 1.4, h - 1.6), (r + 1.4, h)] if whole else [(r * 0.75, h - 4), (r * 0.2, h - 5)]),
              [c, c, c, 'ruin_b', c, c if not whole else band, 'gold', 'gold'] if whole else [c, c, c, 'ruin_b', c, 'ruin_b', 'ruin_b'], 9, caps=False)
    return s.move(x, y, z)


def colonnade(long=68):
    rnd = Random(6)
    s = box(0, 46, 0, 7, 0, long, 'ruin_b', 1.0, '-y +x', Fade(0.2, 1)).add(box(-1.4, 46, 5, 8, -1.4, long + 1.4, 'ruin_a', 0.8, '+x'))
    s.add(box(24, 46, 7, 62, 2, long - 2, 'w_peach', 1.0, '-y +x', Fade(0.2, 1)))
    for k in range(4):
        z = 7 + (long - 14) * k / 3
        s.add(column(6, z, 42 if k != 2 else 24, 8, whole=k != 2))
        if k < 3:
            s.add(face(relief(arch(11, 25, 5), [(0, 0), (0.3, 1.4), (1.5, 1.4), (1.7, 0.2)], 'ruin_a', cap_colour='glass_w' if k != 1 else 'teal_d'), '-x', 24, 9, z + 9))
    s.add(ball(6, 33.5, 7 + (long - 14) * 2 / 3, 4.6, 2.0, 4.6, 'creeper', 3, 0.8), fern(6, 34, 7 + (long - 14) * 2 / 3, 6, 5))
    top = box(0, 46, 50, 57, -1, 32, 'ruin', 1.0, '', Fade(0.3, 1)).add(box(-1.5, 46, 56, 60, -2.5, 33.5, 'teal_l', 0.9), box(0, 46, 50, 57, long - 13, long, 'ruin', 1.0), box(-1.5, 46, 56, 60, long - 14.5, long + 1.5, 'teal_l', 0.9))
    s.add(top, box(20, 46, 60, 72, 4, long - 4, 'ruin_b', 1.0, '-y +x'), moss(-1.5, 14, -2.5, 22, 60, rnd, deep=7, wide=4.5), moss(18, 46, 3, 30, 72, rnd, deep=6, wide=5))
    for k, z in enumerate((12, 20, 28)):
        s.add(vine(-1.8, 57, z, 20 + 6 * (k % 2), rnd, '-x', flower='bloom_p' if k == 1 else None))
    s.add(vine(8, 56, -2.8, 24, rnd), vine(15, 56, -2.8, 15, rnd, flower='bloom_p'), face(features(6, 'owl'), '-z', 33, 40, 2))
    return side(s, long)


def cliff(seed, spec, c='ruin_b', green='creeper', others=('ruin', 'w_peach'), leaf='creeper_d'):
    """Rocks side by side: (x, z, radius, height). Tall ones carry a cap of moss and creepers."""
    rnd = Random(seed)
    s = Shape()
    for k, (x, z, r, h) in enumerate(spec):
        s.add(rock(x, 0, z, r, h, rnd, (c, *others)[k % (1 + len(others))], 8, green if k % 2 == 0 or h > 30 else None, layer=others[0]))
        if h > 30:
            s.add(ball(x, h, z, r * 0.8, r * 0.2, r * 0.8, green, 2, 0.8, Fade(0.3, 1)))
            for i in range(2):
                a = pi * (1.0 + 0.22 * (i - 0.4)) + 0.5 * i
                s.add(vine(x + r * 0.98 * cos(a), h - 1, z + r * 0.98 * sin(a), h * (0.3 + 0.25 * rnd.random()), rnd, '-x' if i == 0 else '-z', leaf, 'bloom_p' if i == 1 else None))
    return s


def cascade():
    """Sheet of falling water, 14 wide and 64 high, looking to -z."""
    water = Shape()
    line = [(0, 62, 9), (0, 64, 4), (0, 63, 0), (0, 58, -3.2), (0, 40, -4.6), (0, 20, -5.4), (0, 2, -6)]
    fade = Fade(0.0, 1)
    for a, b in zip(line, line[1:]):
        n = V((0, b[2] - a[2], -(b[1] - a[1]))).normalized()
        n = n if n.z < 0 or n.y > 0.5 else -n
        for x0, x1, dz in ((-7, -3.6, 0.9), (-3.6, 1.2, 0), (1.2, 4.2, 0.7), (4.2, 7.2, 0.2)):
            water.faces.append(Face([V((x0, a[1], a[2] + dz)), V((x1, a[1], a[2] + dz)), V((x1, b[1], b[2] + dz)), V((x0, b[1], b[2] + dz))], [n] * 4, 'fall' if x0 != -3.6 else 'teal_l', fade))
    for x, y, l in ((-5.2, 44, 20), (2.6, 52, 16), (-0.8, 24, 15), (5.6, 30, 22)):
        water.add(face(relief(stroke([(x, y), (x, y - l)], 1.2, 2), [(0, 0), (0.2, 0.5)], 'white'), '-z', 0, 0, -4.6 - (60 - y) * 0.02))
    for k in range(6):
        water.add(bud(-7.5 + 3 * k, 1.8, -6.6 - (k % 2), 3.2 - 0.5 * (k % 2), 'white', 8))
    return water


def waterfall(long=60):
    s = cliff(9, [(38, 12, 17, 70), (40, 44, 19, 84), (16, 50, 12, 44), (24, 4, 9, 38), (8, 56, 7, 20), (12, 8, 7, 15), (28, 30, 12, 62)])
    water = cascade()
    s.add(water.turn('y', 38).move(21, 0, 27))
    pool = [(13 * cos(a), 15 * sin(a)) for a in [2 * pi * k / 14 for k in range(14)]]
    s.add(face(relief(pool, [(-1.6, 0), (-1.4, 2.6), (0.6, 2.6), (0.8, 1.7)], ['ruin_a', 'ruin_a', 'ruin_b'], cap_colour='teal'), '+y', 11, 0, 25))
    for x, z in ((5, 18), (9, 32)):
        s.add(face(relief(disc(3.4, 9, ry=2.0), [(0, 1.7), (0.1, 1.9), (0.8, 1.9), (0.9, 1.75)], 'white', cap_colour='teal'), '+y', x, 0, z))
    s.add(fern(2, 1, 42, 9, 6), fern(12, 15, 6, 8, 6), fern(17, 44, 48, 10, 6), tree_top([(44, 84, 24, 15), (50, 90, 50, 17), (30, 72, 56, 11)], 'jungle'))
    return side(s, long)


def serpent(long=78):
    """Stone serpent that dives in and out of the ground; the head looks at the runner."""
    rnd = Random(8)
    s = Shape()
    path, rs, n = [], [], 30
    for k in range(n):
        t = k / (n - 1)
        path.append((16 + 3 * sin(t * 9), 4 + 17 * abs(cos(t * 8.6)) - 10 * t, 12 + (long - 16) * t))
        rs.append(7.2 * (1 - 0.45 * t))
    body = tube(path, rs, ['w_mint' if k % 4 < 2 else 'teal_l' if k % 4 == 2 else 'gold' for k in range(n + 2)], 9)
    s.add(body)
    s.add(head(11, 'frog', 'w_mint', 'teal_l', 'teal_d', rnd=None).size(0.92, 0.86, 1.2).turn('y', 14).move(14, 17, 7))
    for k in range(5):
        a = (k - 2) * 0.42
        s.add(face(slab([(-1.5, 0), (1.5, 0), (2.0, 8), (0, 12 - abs(k - 2)), (-2.0, 8)], -0.7, 0.7, ('yellow', 'violet', 'berry', 'violet', 'yellow')[k], 0.4), '-z').turn('z', -degrees(a)).move(15 + 7 * sin(a), 32 + 5 * cos(a), 10))
    for x, z in ((8, 38), (26, 30), (10, 66), (24, 58)):
        s.add(rock(x, 0, z, 5, 6 + 4 * rnd.random(), rnd, 'ruin', top='creeper'))
    s.add(fern(6, 0, 50, 10, 6), fern(24, 0, 46, 12, 7), fern(24, 0, 14, 11, 7), tree_top([(44, 26, 20, 16), (46, 30, 52, 18), (40, 14, 70, 12)], 'jungle_d'))
    return side(s, long)


def rooted(long=56):
    """A tree that swallowed a house."""
    rnd = Random(10)
    s = box(4, 46, 0, 34, 4, long - 4, 'w_peach', 1.2, '-y +x', Fade(0.2, 1)).add(box(2.4, 46, 32, 37, 2.4, long - 2.4, 'ruin_a', 1.0, '+x'))
    s.add(stones('-z', 22, 2, 4, 32, 28, 4, rnd), face(relief(arch(13, 24, 6), [(0, 0), (0.3, 1.8), (1.9, 1.8), (2.1, 0.2)], 'ruin_a', cap_colour='glass_w'), '-x', 4, 0, long / 2 + 8))
    s.add(face(features(8, 'cat'), '-z', 16, 19, 4), moss(2.4, 20, 2.4, 20, 37, rnd, deep=6, wide=4.5))
    s.add(big_tree(62, -5, roots=0, seed=4).size(1.1, 1, 1.1).move(22, 22, long / 2 - 4))
    for pts in (((20, 46, 16), (8, 39, 12), (2.2, 26, 10), (1.4, 10, 14), (-1, 0, 17)), ((24, 44, 16), (18, 39, 6), (16, 30, 2.4), (22, 14, 2.4), (25, 0, 0)), ((20, 44, 28), (8, 39, 30), (2.0, 30, 27), (1.6, 14, 23), (0, 0, 22)),
                ((26, 44, 12), (30, 39, 5), (31, 24, 2.4), (34, 0, 1)), ((16, 44, 34), (6, 39, 42), (2.0, 28, 48), (1.4, 0, 50))):
        s.add(tube(pts, [2.6] + [1.9] * (len(pts) - 2) + [1.2], 'bark', 6))
    s.add(fern(0, 0, 8, 8, 6))
    return side(s, long)


def gallery(long=72):
    """Two floors of arches with light inside, plants on the terrace."""
    rnd = Random(14)
    s = box(2, 46, 0, 30, 2, long - 2, 'ruin', 1.2, '-y +x', Fade(0.2, 1)).add(box(0, 46, 28, 33, 0, long, 'ruin_a', 1.0, '+x'))
    s.add(box(14, 46, 33, 60, 8, long - 8, 'w_mint', 1.2, '-y +x', Fade(0.3, 1)), box(12, 46, 58, 63, 6, long - 6, 'ruin_a', 1.0, '+x'))
    s.add(box(24, 46, 62, 78, 16, long - 16, 'ruin', 1.2, '-y +x'), box(22, 46, 76, 80, 14, long - 14, 'gold', 0.9, '+x'))
    for k in range(4):
        z = 10 + (long - 20) * k / 3
        lit = k % 2 == 0
        s.add(face(relief(arch(10, 20, 5), [(0, 0), (0.3, 1.8), (1.6, 1.8), (1.8, 0.2)], 'ruin_a', cap_colour='glass_w' if lit else 'teal_d'), '-x', 2, 2, z))
        s.add(face(relief([(-4.4, 2), (4.4, 2), (3.8, 5.4), (-3.8, 5.4)], [(0, 0.2), (0.4, 2.0)], 'ruin_b'), '-x', 2, 0, z), face(features(3.8, ('owl', 'cat', 'frog', 'bear')[k]), '-x', 1.8, 11.6, z))
        s.add(face(emblem([[(0, -1.5), (1.5, 0), (0, 1.5), (-1.5, 0)]] + [rect(3.2, 0.7, 0, 1, d * 4, 0) for d in (-1, 1)], ['gold', 'teal'], 0.4, 0), '-x', 2, 25.4, z))
        if k < 3:
            s.add(stones('-x', 2, 1, z + (long - 20) / 6, 6, 24, 5, rnd, ('ruin_a', 'ruin_b', 'w_peach'), (4.4, 3.6)))
            s.add(face(relief(arch(8, 16, 5), [(0, 0), (0.3, 1.6), (1.4, 1.6), (1.6, 0.2)], 'ruin_a', cap_colour='glass_w'), '-x', 14, 35, z + 9))
            s.add(face(features(3.4, ('frog', 'cat', 'bear')[k]), '-x', 0, 30.4, z + 9))
    for x, z, w in ((18, 2, 9), (34, 2, 9)):
        s.add(face(relief(arch(w, 16, 5), [(0, 0), (0.3, 1.6), (1.5, 1.6), (1.7, 0.2)], 'ruin_a', cap_colour='teal_d'), '-z', x, 3, z))
    s.add(moss(0, 13, 0, 16, 33, rnd, deep=7, wide=4.5), moss(12, 34, 6, 24, 63, rnd, deep=6, wide=4.5), moss(0, 12, long - 20, long, 33, rnd, sides='-x'))
    s.add(fern(6, 33, 24, 8, 6), fern(7, 34, long - 9, 9, 6), jungle_palm(22, -3, 6).move(8, 32, 44), vine(-0.4, 31, 20, 16, rnd, '-x', flower='bloom_r'), vine(-0.4, 31, 54, 20, rnd, '-x'), vine(24, 60, 5.6, 20, rnd))
    s.add(tree_top([(46, 60, long - 4, 15), (50, 30, long + 2, 14)], 'jungle_d'))
    return side(s, long)


def spire(long=36):
    rnd = Random(21)
    s = Shape()
    y = 0
    for k, (i, h, c) in enumerate(((0, 20, 'ruin'), (3, 24, 'w_peach'), (5.5, 22, 'ruin'), (8, 18, 'w_peach'))):
        s.add(box(2 + i, 34 - i, y, y + h, 2 + i, 34 - i, c, 1.0, '-y', Fade(0.25, 1)), box(0.6 + i, 35.4 - i, y + h - 3, y + h + 0.6, 0.6 + i, 35.4 - i, ('teal_l', 'ruin_a')[k % 2], 0.9))
        for d, x, z in (('-z', 18, 2 + i), ('-x', 2 + i, 18)):
            s.add(face(relief(arch(7, 12, 5), [(0, 0), (0.3, 1.4), (1.3, 1.4), (1.5, 0.2)], 'ruin_a', cap_colour='glass_w'), d, x, y + 4, z) if k != 1 else face(features(7.5, 'owl'), d, x, y + 10.5, z))
        y += h
    s.add(box(13, 23, y, y + 12, 11, 25, 'ruin_a', 1.0, '-y'), box(11.5, 24.5, y + 11, y + 14, 9.5, 26.5, 'gold', 0.9), lathe([(3, 0), (3.6, 2), (1.4, 5), (0, 10)], 'gold', 8, caps=False).move(18, y + 13.5, 18))
    s.add(moss(0.6, 18, 0.6, 15, 20.6, rnd, deep=6), moss(6, 20, 6, 20, 67, rnd, deep=6), vine(12, 66, 5.6, 22, rnd, flower='bloom_p'))
    return side(s, long)


def steles(long=44):
    s = box(1, 40, 0, 5, 1, long - 1, 'ruin_b', 1.0, '-y +x').add(box(0, 41, 3.6, 6, 0, long, 'ruin_a', 0.8, '+x'))
    for x, z, h, c, kind in ((9, 8, 38, 'w_mint', 'bear'), (22, 17, 52, 'w_peach', 'cat'), (9, 31, 30, 'ruin', 'frog')):
        line = [(-7.5, 0), (7.5, 0), (8, h * 0.8), (5.2, h * 0.95), (0, h), (-5.2, h * 0.95), (-8, h * 0.8)]
        t = face(slab(line, -2.6, 2.6, c, 0.9, Fade(0.2, 1)), '-z')
        t.add(face(features(6.4, kind), '-z', 0, h * 0.7, -2.5))
        for y in (0.14, 0.3):
            t.add(face(relief(stroke([(-4.4, 0), (-2.2, 2.2), (0, 0), (2.2, 2.2), (4.4, 0)], 1.2, 1), [(0, 0), (0.2, 0.5)], 'gold' if y > 0.2 else 'ruin_d'), '-z', 0, h * y, -2.5))
        s.add(t.turn('y', 26).move(x, 5.5, z))
    s.add(lathe([(2.0, 0), (1.6, 2), (3.6, 5), (4.4, 7), (3.8, 7), (0, 6.4)], ['ruin_a', 'ruin_a', 'teal_l', 'gold', 'ink_l'], 10, caps=False).move(5, 6, 20), flame(9, 3.0, 5, 12, 20))
    s.add(fern(26, 6, 6, 9, 6), fern(22, 6, 34, 11, 7), tree_top([(42, 18, 10, 13), (46, 30, 30, 16)], 'jungle_d'))
    return side(s, long)


def grove(long=48):
    rnd = Random(31)
    s = cliff(4, [(16, 34, 10, 16), (30, 14, 12, 24), (8, 12, 6, 9)])
    s.add(jungle_palm(52, -7, 7).move(14, 0, 18), jungle_palm(40, -5, 7).move(22, 8, 34), fern(4, 0, 26, 11, 7), fern(9, 8, 12, 9, 6), fern(17, 15, 34, 9, 6), fern(1, 0, 42, 8, 6))
    for k in range(7):
        s.add(bud(2 + 9 * rnd.random(), 4 + 2 * rnd.random(), 4 + 40 * k / 7, 1.6, ('bloom_p', 'bloom_r', 'bloom_y')[k % 3], 8))
    s.add(tree_top([(40, 28, 12, 16), (44, 46, 34, 19), (34, 14, 44, 11)], 'jungle_d'))
    return side(s, long)


def giant(long=34):
    """Old tree whose storeys of leaves frame the road; nothing of it hangs over the lanes."""
    rnd = Random(12)
    s = tube([(15, -1, 17), (14, 16, 18), (16, 36, 16), (14, 58, 17), (18, 84, 17)], [6.4, 4.4, 3.9, 3.2, 2.4], 'bark', 8, ends=False)
    for k in range(5):
        a = 2 * pi * k / 5 + 0.4
        s.add(tube([(15 + 3 * cos(a), 13, 17 + 3 * sin(a)), (15 + 7 * cos(a), 4.6, 17 + 7 * sin(a)), (15 + 13 * cos(a), 0.4, 17 + 13 * sin(a))], [1.5, 2.0, 0.9], 'bark', 5))
    for x, y, z, r, c in ((4, 42, 10, 13, 'jungle_l'), (24, 50, 26, 17, 'jungle'), (4, 60, 25, 15, 'jungle'), (16, 72, 8, 18, 'jungle_l'), (20, 88, 20, 22, 'jungle')):
        s.add(canopy(x, y, z, r, c, lobes=5, turn=y), tube([(15, y - 13, 17), (x, y + 1, z)], [1.6, 0.9], 'bark', 5, ends=False))
    for x, z, l in ((-4, 6, 13), (2, 1, 16), (-6, 18, 18), (10, 0, 12)):
        s.add(vine(x, 43 if z < 10 else 60, z, l, rnd, '-z', flower='bloom_p' if l > 15 else None))
    return side(s.add(fern(2, 0, 6, 10, 7), fern(4, 0, 30, 8, 6), boulders().move(6, 0, 17)), long)


# ---------------------------------------------------------------- obstacles
LOOK = dict(stone='ruin', light='ruin_a', dark='ruin_b', band='teal_l', knob='gold', green='creeper')


def jump_board(look=LOOK):
    s = Shape()
    for x in (-6.7, 6.7):
        s.add(box(x - 1.8, x + 1.8, 0, 3.2, 0.4, 6.0, look['stone'], 0.7, '-y'), box(x - 1.2, x + 1.2, 3.0, 8.0, 2.4, 4.6, look['light'], 0.5, '-y'))
        s.add(lathe([(1.3, 7.8), (1.5, 8.6), (0.8, 9.6), (0, 10)], look['knob'], 8, caps=False).move(x, 0, 3.5))
    s.add(hurdle(17, 5.8, 5.5, 1.4, [(-8.5, -2.2), (-7.8, -2.9), (7.8, -2.9), (8.5, -2.2), (8.5, 1.4), (6.8, 2.3), (2.6, 2.9), (-2.6, 2.9), (-6.8, 2.3), (-8.5, 1.4)]))
    for x, a in ((-3.4, 1.9), (3.2, 0.9), (-2.7, 3.6), (3.0, -0.4)):
        s.add(leaf((x, 7.6, 3.6), a, 4.6, 1.5, look['green'], 0.35, 0.5))
    return s


def low_log(look=LOOK):
    """Fallen totem, lying across the lane."""
    s = lathe([(0, -8.5), (2.7, -8.5), (3.3, -7.9), (3.3, -6.9), (3.55, -6.7), (3.55, 6.7), (3.3, 6.9), (3.3, 7.9), (2.7, 8.5), (0, 8.5)], ['white', 'white', 'white', 'coral', 'coral', 'coral', 'white', 'white', 'white'], 12, 50, caps=False)
    s.turn('z', 90).move(0, 3.5, 4)
    arrows = arrows_up(14.6, 0, 0, 3, 0.92)
    s.add(arrows.bend(lambda p: V((p.x, 3.5 + (3.45 - p.z) * sin(0.3 + p.y / 3.5), 4 - (3.45 - p.z) * cos(0.3 + p.y / 3.5)))))
    for x in (-7.4, 7.4):
        s.add(box(x - 1.3, x + 1.3, 0, 1.5, 0.6, 7.4, look['dark'], 0.5, '-y'))
    return s


def duck_gate(look=LOOK):
    s = Shape()
    for x in (-8.2, 8.2):
        s.add(box(x - 1.5, x + 1.5, 0, 3.4, 0.6, 5.6, look['dark'], 0.7, '-y'), box(x - 1.05, x + 1.05, 3, 34, 1.8, 4.2, look['light'], 0.5, '-y'))
        for y, c in ((14.5, look['band']), (32, look['knob'])):
            s.add(box(x - 1.35, x + 1.35, y, y + 2.2, 1.5, 4.5, c, 0.5))
    s.add(duck_bar(), duck_board())
    s.add(face(slab([(-9.7, 33.6), (9.7, 33.6), (9.7, 35.4), (6.5, 37.2), (0, 38.4), (-6.5, 37.2), (-9.7, 35.4)], 0, 3.4, look['stone'], 0.7), '-z', 0, 0, 4.8))
    s.add(face(relief(disc(1.5, 8, 0, 35.8), [(0, 0), (0.3, 0.6)], look['knob']), '-z', 0, 0, 1.4))
    for x, l in ((-6.6, 3.6), (5.4, 5.0), (7.4, 3.0)):
        s.add(face(relief(stroke([(x, 34.2), (x, 34.2 - l)], 1.5, 2), [(0, 0), (0.3, 0.6)], look['green'], fade=Fade(0.2, 1)), '-z', 0, 0, 1.5))
    return s


def soft_bed(blooms=('bloom_w', 'bloom_y')):
    """Trough with ferns and blossoms."""
    s = box(-8.3, 8.3, 0, 5.0, 0.8, 9.2, 'coral', 0.9, '-y').add(box(-8.6, 8.6, 4.2, 5.8, 0.4, 9.6, 'white', 0.6, '-y'), arrows_up(17, 2.2, 0.75, 3, 0.95))
    for x, z, k in ((-5.2, 5.4, 0), (0, 5.2, 1), (5.2, 5.4, 2)):
        s.add(ball(x, 6.0, z, 3.1, 2.2, 3.0, 'jungle', 2, 0.95, Fade(0.2, 1, 0.6)), fern(x, 6.6, z, 4.2, 6, 'creeper', 0.26, 0.6, k))
    for k, (x, y, z) in enumerate(((-6.6, 7.6, 2.6), (-3.0, 8.6, 2.8), (0.6, 8.0, 1.9), (3.4, 8.8, 3.2), (6.4, 7.5, 2.5))):
        s.add(lathe([(0.5, -0.5), (1.5, 0.3), (1.0, 0.45), (0, 0.1)], blooms[k % 2], 6, 20, caps=False).turn('x', -50).move(x, y, z), bud(x, y + 0.35, z - 0.45, 0.45, 'orange'))
    return s


ARKS = {
    'ram': dict(body='berry_d', wall='berry', band='gold', roof='berry_d', walk='berry_l', horn='gold', skin='cream'),
    'idol': dict(body='sky_d', wall='r_blue', band='gold', roof='sky_d', walk='sky_l', horn='orange', skin='w_peach'),
}


@carriage()
def ark(body, wall, band, roof, walk, horn, skin, kind='ram', front=True, long=60.0):
    """Stone wagon on rollers, 17 wide and 60 long, with a roof that can be run on."""
    z0 = 7.0 if front else 0.3
    plan = [(-8.3, z0 + 1), (-7.4, z0), (7.4, z0), (8.3, z0 + 1), (8.3, long - 1.2), (7.4, long - 0.3), (-7.4, long - 0.3), (-8.3, long - 1.2)]
    steps = [(1.6, 1.6), (1.6, 3.4), (0.1, 3.8), (0.0, 7.4), (0.5, 7.9), (0.8, 19.4), (0.1, 20.0), (0.0, 22.4), (0.5, 23.0), (0.3, 24.8), (1.0, 25.7)]
    s = face(relief(plan, steps, ['ink_l', body, body, band, wall, wall, band, band, roof, roof, roof], crease=50, fade=Fade(0.15, 1)), '+y')
    for i in range(11):
        z = z0 + 2.6 + (i + 0.5) * (long - z0 - 4.6) / 11
        s.add(face(relief(rect(11.6, 4.1, 0, 1), [(0, 0), (0.35, 0.35)], 'cream_d' if i % 2 else walk, fade=Fade(0.55, 0.55)), '+y', 0, 25.65, z))
    for x in (-7.0, 7.0):
        s.add(box(x - 0.4, x + 0.4, 25.4, 26, z0 + 1.5, long - 1.6, band, 0.25, '-y'))
    for d, x in (('-x', -7.6), ('+x', 7.6)):
        for i in range(3):                           # stone wheels, carved panels
            z = z0 + 8.5 + i * (long - z0 - 17) / 2
            if i != 1:
                s.add(face(relief(disc(3.6, 9), [(0, -1.2), (0.3, 0.5), (1.5, 0.5), (2.0, 0.1)], ['ruin_b', 'ruin_a', 'ruin_d'], cap_colour=band), d, x, 3.6, z))
            s.add(face(relief(rect(13, 8.6), [(0, -0.3), (0.3, 0.4), (0.9, -0.1)], [band, body], cap_colour=body), d, x, 13.7, z))
            s.add(face(emblem([stroke([(2.8 * (1 - t / 9) * cos(t), 2.8 * (1 - t / 9) * sin(t)) for t in (0, 1.05, 2.1, 3.15, 4.2, 5.3, 6.4)], 1.0, 1)], skin, 0.35, -0.1, 0.1), d, x, 13.7, z))
    if not front:
        return s
    if kind == 'ram':
        s.add(ball(0, 14.0, 6.4, 7.0, 10.4, 5.4, wall, 3, 0.75, Fade(0.2, 1)), ball(0, 10.0, 4.8, 5.0, 7.6, 4.2, skin, 3, 0.85, Fade(0.55, 1)))
        for x, y, r in ((0, 21.8, 3.2), (-2.8, 20.2, 2.5), (2.8, 20.2, 2.5)):       # wool
            s.add(ball(x, y, 3.6, r, c=skin, n=2))
        for g in (-1, 1):
            spiral = [(g * (5.0 + (3.1 - 0.27 * t) * cos(1.9 - 0.75 * t)), 17.6 + (3.6 - 0.3 * t) * sin(1.9 - 0.75 * t), 3.6 - 0.22 * t) for t in (0, 1.2, 2.4, 3.6, 4.8, 6, 7.4, 9)]
            s.add(tube(spiral, [1.75 - 0.13 * t for t in range(8)], [horn, horn, 'gold_d'] * 5, 6, ends=False))
            s.add(face(relief(disc(1.75, 10), [(0, -1.2), (0.2, 0.8), (0.5, 0.6)], ['ink_l', 'ink_l', 'glass_w'], cap_colour='glass_w'), '-z', g * 2.6, 12.4, 1.3), face(relief(disc(0.85, 8), [(0, 0.3), (0.1, 0.85)], 'ink'), '-z', g * 2.4, 12.3, 1.3))
            s.add(face(relief(disc(0.5, 6, 0, 0, 0.4), [(0, -0.3), (0.1, 0.25)], 'ink_l'), '-z', g * 0.95, 7.6, 0.75), ball(g * 4.0, 9.0, 1.7, 1.0, 0.7, 0.6, 'coral_l', 1))
        s.add(face(relief(stroke([(-1.7, 6.0), (0, 5.2), (1.7, 6.0)], 0.6, 2), [(0, -0.6), (0.05, 0.2)], 'ink_l'), '-z', 0, 0, 0.95))
    else:
        s.add(face(relief(disc(8.2, 18), [(0.4, -4), (0, -3.4), (0, 0), (0.9, 0.8), (1.6, 0.8), (1.7, 0.2)], [horn, band, band, band, band], cap_colour=skin, fade=Fade(0.2, 1)), '-z', 0, 11.2, 3.2))
        s.add(face(features(6.6, 'bear', 'white', 'ink_l', 'glass_w', 'gold_d'), '-z', 0, 10.6, 3.0))
        for k in range(5):
            a = (k - 2) * 0.36
            s.add(face(slab([(-1.4, 0), (1.4, 0), (1.7, 4.6), (0, 6.4), (-1.7, 4.6)], -0.6, 0.6, ('yellow', 'berry', 'orange', 'berry', 'yellow')[k], 0.4), '-z').turn('z', -degrees(a) * 0.62).move(7.4 * sin(a), 19.4 - 2.0 * abs(a), 4.6))
    s.add(face(slab(rect(15.4, 2.8, 1.3, 2), 0, 1.8, band, 0.6, back=False), '-z', 0, 3.4, 4.4 if kind == 'ram' else 3.4))
    return s


def ramp(look=LOOK):
    s = climb(look['light'])
    for x in (-7.6, 7.6):
        s.add(box(x - 1.1, x + 1.1, 0, ROOF + 3, 35.6, 37.8, look['stone'], 0.5, '-y'), lathe([(1.4, 0), (1.5, 1.0), (0, 2.6)], look['knob'], 8, caps=False).move(x, ROOF + 2.6, 36.7))
    return s


def tortoise(shell='r_plum', plate='violet_l', skin='leaf_l'):
    """Slow neighbour with a load of pots."""
    s = lathe([(7.2, 3.2), (8.3, 3.8), (8.3, 5.2), (7.6, 5.8), (7.0, 8.6), (4.9, 11.4), (2.2, 12.8), (0, 13.1)], ['cream', 'cream', 'cream', shell, shell, shell, shell], 14, 60, caps=False).size(1, 1, 1.18).move(0, 0, 15.4)
    for k in range(7):
        a = 2 * pi * k / 7 + pi / 2
        s.add(face(relief(disc(2.5, 6, start=0.5), [(0, -0.6), (0.6, 0.55)], plate), '+y').turn('x', 52).turn('y', 90 - degrees(a)).move(6.1 * cos(a), 8.8, 15.4 + 7.2 * sin(a)))
    for x, z in ((-5.8, 8.4), (5.8, 8.4), (-5.8, 22.4), (5.8, 22.4)):
        s.add(ball(x, 2.0, z, 2.5, 2.5, 2.8, skin, 2, 0.85))
    s.add(ball(0, 6.4, 4.6, 4.1, 3.8, 4.2, skin, 3, 0.85, Fade(0.1, 1)), tube([(0, 4.6, 25), (0, 3.6, 28)], [1.4, 0.5], skin, 6))
    for g in (-1, 1):
        s.add(ball(g * 2.3, 8.4, 2.0, 1.65, 1.8, 1.3, 'white', 2), ball(g * 2.15, 8.4, 0.95, 0.85, 1.05, 0.5, 'ink', 2), ball(g * 1.85, 8.9, 0.55, 0.3, c='white', n=1))
        s.add(ball(g * 2.8, 5.6, 1.4, 0.8, 0.5, 0.5, 'coral_l', 2))
    s.add(face(relief(stroke([(-1.5, 5.0), (0, 4.4), (1.5, 5.0)], 0.55, 2), [(0, -0.6), (0.05, 0.2)], 'ink_l'), '-z', 0, 0, 0.6))
    s.add(box(-5.2, 5.2, 12.2, 13.6, 11, 20, 'yellow', 0.5), pot('teal').size(0.62).move(-2.3, 13.3, 15.6), pot('orange').size(0.5).move(2.6, 13.3, 14.2))
    return s


def jet(l=21.0, r=5.6):
    """Breath of fire from the mouth at the origin towards -z: yellow heart in front, orange and red tongues behind it."""
    s = Shape()
    for n, reach, wide, thick, fade in ((7, 0.62, 1.0, 1.2, Fade(0, 0.5, 1)), (6, 0.84, 0.62, 1.25, Fade(0.25, 0.85, 1)), (4, 1.0, 0.26, 1.2, Fade(0.8, 1, 1))):
        for k in range(n):
            a, end = 2 * pi * k / n + 1.1 * wide, l * reach * (0.86 + 0.14 * (k % 2))
            at = lambda t, q: (r * wide * q * cos(a), r * wide * q * sin(a) + 1.4 * t * t, -end * t)
            f = tube([at(0, 0.2), at(0.35, 0.7), at(0.7, 1.05), at(1, 1.5 if k % 2 else 1.25)], [0.8 * thick, 1.7 * thick, 1.45 * thick, 0.1], 'fire', 6, ends=False)
            for q in f.faces:
                q.fade = fade
            s.add(f)
    return s


def fire_beast(c='w_terra'):
    """Stone beast that spits fire along the lane; the flame is a part of its own."""
    s = box(-8.3, 8.3, 0, 5, 18, 36, 'ruin_b', 0.9, '-y').add(box(-8.5, 8.5, 4, 6.4, 17.6, 36.4, 'ruin_a', 0.7))
    s.add(head(8.3, 'bear', c, 'ruin_a', 'ruin_d', 'glass_w').move(0, 6.2, 27.4))
    s.add(face(relief(disc(3.9, 14, 0, 0, 3.3), [(0, -1.6), (0, 0.5), (0.8, 0.9), (1.1, 0.2), (1.9, -1.2)], ['gold', 'gold', 'gold', 'ink_l', 'ink_l'], cap_colour='fire'), '-z', 0, 10.4, 19.6))
    return {'beast': (s, (0, 0, 0)), 'flame': (jet(20.5, 5.0).move(0, 10.4, 20.6), (0, 10.4, 20.6))}


# ---------------------------------------------------------------- small things beside the road
def pot(c='teal', c2='gold', kind=0):
    line = ([(2.2, 0), (3.8, 2.6), (4.0, 5.2), (3.9, 6.6), (2.6, 9.0), (1.9, 10.2), (2.7, 11.4), (2.1, 11.4), (1.7, 10)],
            [(2.6, 0), (3.6, 1.2), (4.6, 4.6), (4.4, 6.4), (3.4, 7.8), (3.8, 8.8), (3.2, 8.8), (2.9, 7.6)],
            [(1.8, 0), (2.4, 1.0), (1.7, 2.2), (3.4, 6.0), (3.6, 8.4), (3.4, 10.6), (2.0, 12.6), (1.5, 14.6), (2.3, 15.6), (1.8, 15.6), (1.4, 14)])[kind]
    n = len(line)
    cols = [c] * n
    cols[2], cols[n - 3], cols[n - 2] = c2, c2, 'ink_l'
    return lathe(line, cols, 10, 60, caps=False).add(lathe([(line[-1][0], line[-1][1]), (0, line[-1][1])], 'ink_l', 8, caps=False))


def torch():
    s = lathe([(3.0, 0), (3.0, 2), (2.0, 3), (1.7, 14), (2.1, 14.6), (2.1, 16.4), (1.5, 17), (3.4, 20), (3.8, 22), (3.1, 22), (0, 21.4)], ['ruin_b', 'ruin_a', 'ruin', 'ruin', 'teal_l', 'teal_l', 'gold', 'gold', 'gold', 'ink_l'], 9, caps=False)
    return s.add(flame(10, 2.8, 0, 21.6, 0))


def leafy():
    """Plant with big leaves."""
    s = Shape()
    for k in range(7):
        a = 2 * pi * k / 7 + 0.3
        s.add(tube([(0, 0, 0), (3.4 * cos(a), 7 + 2 * (k % 3), 3.4 * sin(a))], 0.35, 'creeper_d', 3, ends=False))
        s.add(leaf((3.0 * cos(a), 6.4 + 2 * (k % 3), 3.0 * sin(a)), a, 7.0, 2.9, ('jungle', 'creeper', 'jungle_l')[k % 3], 0.25, 0.75, 0.35))
    return s


def idol(kind='frog', c='w_mint', foot='ruin_b', slab_c='ruin_a'):
    s = box(-4.6, 4.6, 0, 4.4, -4.6, 4.6, foot, 0.7, '-y').add(box(-5.1, 5.1, 3.6, 5.4, -5.1, 5.1, slab_c, 0.6))
    s.add(ball(0, 8.4, 0.6, 4.2, 4.4, 3.8, c, 3, 0.8, Fade(0.1, 0.9)), head(4.9, kind, c, 'ruin_a').turn('y', 26).move(0, 10.4, 0))
    for g in (-1, 1):
        s.add(ball(g * 2.6, 6.4, -3.2, 1.5, 1.1, 1.8, c, 2))
    return s


def stump():
    rnd = Random(5)
    s = column(0, 0, 20, r=3.2, band='teal_l', whole=False)
    return s.add(ball(0, 15.6, 0, 3.0, 1.3, 3.0, 'creeper', 2, 0.8), fern(0, 16, 0, 5.4, 6), vine(0.8, 15, -3.0, 9, rnd), box(3.4, 9, 0, 4.2, -2.4, 3, 'ruin_a', 0.8, '-y').turn('y', 14))


def blossom_bush():
    s = tree_top([(0, 2.2, 0, 6.4), (0.6, 1.6, -5.6, 4.6), (-0.4, 1.4, 5.2, 4.4)], trunks=False)
    for k, (x, y, z) in enumerate(((-3.6, 5.2, -2.4), (-0.8, 6.4, -3.0), (1.6, 6.2, 1.6), (-4.4, 4.4, 2.2), (-1.4, 4.6, -7.6), (-2.8, 3.8, 6.2))):
        s.add(lathe([(0.5, -0.5), (1.8, 0.3), (1.2, 0.5), (0, 0.1)], ('bloom_p', 'bloom_r')[k % 2], 6, 20, caps=False).turn('x', -30).turn('z', 20).move(x, y, z), bud(x - 0.2, y + 0.4, z - 0.3, 0.5, 'yellow'))
    return s


def parrot(c='berry', wing='sky', beak='yellow'):
    s = tube([(0, 0, 0), (0.3, 9, 0), (0, 17, 0)], [0.9, 0.7, 0.6], 'bark', 5, ends=False).add(tube([(0, 15.4, -4.2), (0, 15.4, 4.2)], 0.5, 'bark', 5), rock(0, 0, 0, 3, 2.6, Random(3), 'ruin', top='creeper'))
    b = ball(0, 19.2, 0, 2.2, 3.2, 2.2, c, 3, 0.95).add(ball(0, 22.6, -0.5, 1.9, 1.9, 1.9, c, 3))
    b.add(tube([(0, 17.4, 1.2), (0, 13, 2.4), (0, 9.6, 2.8)], [1.1, 0.9, 0.4], [c, c, 'yellow', wing, wing], 5))
    for g in (-1, 1):
        b.add(ball(g * 1.9, 19, 0.6, 0.8, 2.6, 1.7, wing, 2), ball(g * 0.95, 23, -1.9, 0.75, 0.85, 0.5, 'white', 2), ball(g * 0.9, 23, -2.35, 0.35, 0.45, 0.25, 'ink', 1))
    b.add(tube([(0, 22.8, -2.0), (0, 22.6, -3.3), (0, 21.6, -3.7)], [0.95, 0.7, 0.2], beak, 6), leaf((0, 24.2, 0), 1.57, 2.6, 0.7, 'yellow', 0.7, 0.2))
    return s.add(b.turn('y', 30))


def boulders():
    rnd = Random(12)
    return group(rock(0, 0, 0, 5, 8, rnd, 'ruin', top='creeper'), rock(0.5, 0, 8, 3.6, 5, rnd, 'w_peach'), rock(-1, 0, -6, 2.8, 3.6, rnd, 'ruin_b', top='creeper'), fern(-1, 1, 4.5, 6, 6))


def totem():
    s = Shape()
    for k, (c, kind) in enumerate((('w_mint', 'frog'), ('w_terra', 'bear'), ('w_butter', 'owl'))):
        s.add(box(-4.3, 4.3, 10.5 * k, 10.5 * k + 10.3, -4, 4, c, 1.3, '-y' if k == 0 else '', Fade(0.2, 1)), face(features(4.0, kind, 'ruin_a'), '-z', 0, 10.5 * k + (5.2 if kind != 'frog' else 4.4), -3.8))
    for g in (-1, 1):
        s.add(face(slab([(0, 0), (g * 4, 1), (g * 8, 5), (g * 7, 1), (g * 5.5, -2), (0, -2.5)], -0.7, 0.7, 'teal', 0.3), '-z', g * 3.8, 26, 0))
    return s.add(lathe([(3, 31.3), (3.6, 33), (1.6, 34), (0, 36)], 'gold', 8, caps=False)).turn('y', 24)


def vines_across(w=96.0, y=92.0, sag=12.0):
    """Creeper from side to side, its lowest leaf stays above y = 70."""
    rnd = Random(9)
    at = lambda t: V((w * (t - 0.5), y - sag * (1 - (2 * t - 1) ** 2), 2 * sin(9 * t)))
    s = tube([at(k / 14) for k in range(15)], [1.0 + 0.4 * (k % 2) for k in range(15)], 'bark', 5, ends=False)
    for k in range(15):
        p = at((k + 0.5) / 15)
        s.add(vine(p.x, p.y, p.z, 4 + 5 * rnd.random(), rnd, flower=('bloom_p', None, 'bloom_y')[k % 3]))
        if k % 2:
            s.add(canopy(p.x, p.y - 0.6, p.z, 4.6, 'jungle_l' if k % 4 == 1 else 'jungle', n=8, lobes=4))
    return s


def gate():
    """Gate of the temple city: the opening is 68 wide and more than 74 high."""
    rnd = Random(40)
    s = Shape()
    for d in (-1, 1):
        x0, x1 = sorted((d * 35, d * 54))
        y = 0
        for k, (h, i) in enumerate(((26, 0), (24, 1.2), (26, 2.2))):
            s.add(box(x0 + i, x1 - i, y, y + h, i, 18 - i, ('ruin', 'w_peach')[k % 2], 1.2, '-y', Fade(0.2, 1)), box(x0 + i - 1.3, x1 - i + 1.3, y + h - 3.4, y + h + 0.6, i - 1.3, 19.3 - i, ('ruin_a', 'teal_l', 'ruin_a')[k], 0.9))
            y += h
        x, inner = (x0 + x1) / 2, '-x' if d > 0 else '+x'
        for y, e in ((1, 35), (27, 36.2)):           # what is seen when one runs through
            s.add(stones(inner, d * e, y, 9, 15, 20, 6, rnd), face(relief(arch(6.6, 13, 5), [(0, 0), (0.3, 1.4), (1.2, 1.4), (1.4, 0.2)], 'ruin_a', cap_colour='teal_d'), inner, d * e, y + 3, 9))
        s.add(face(features(7.6, 'cat'), '-z', x, 13, 0), face(features(7.6, 'bear'), '-z', x, 37, 1.2), face(features(7.2, 'owl'), '-z', x, 61, 2.2))
        s.add(moss(x0 - 1, x0 + 11, -1, 9, 26.4, rnd, sides='-z'), moss(x1 - 10, x1, 1, 9, 50.4, rnd, sides='-z'))
    span = [(-52, 76), (-52, 94), (-36, 100), (36, 100), (52, 94), (52, 76), (35, 76)] + [(34 * cos(a), 76 + 8 * sin(a)) for a in [pi * k / 8 for k in range(1, 8)]] + [(-35, 76)]
    s.add(face(slab(span, -15, -3, 'ruin', 1.2, Fade(0.1, 1)), '-z'), box(-38, 38, 99, 104, 1.6, 16.4, 'teal_l', 1.0))
    s.add(head(17, 'cat', 'w_mint', 'ruin_a', rnd=rnd).move(0, 86, 9))
    for x in (-26, 26):
        s.add(face(relief(disc(5.4, 14, x, 90), [(0, 0), (0.3, 1.2), (1.2, 1.2), (1.4, 0.4)], ['gold', 'gold', 'gold', 'teal'], cap_colour='teal'), '-z', 0, 0, 3), face(emblem(paw(3.0), 'gold', 0.5, 0.5), '-z', x, 89.6, 3))
    s.add(moss(-37, -16, 1.6, 12, 104, rnd, sides='-z', deep=7, wide=5), moss(18, 38, 1.6, 12, 104, rnd, sides='-z', deep=6, wide=5))
    for x in (-46, -41, 44):
        s.add(vine(x, 92, 2.4, 17 + 8 * rnd.random(), rnd, flower='bloom_p'))
    return s


def beam(c='shaft', h=150.0, r0=6.0, r1=17.0, lean=50.0):
    """Shaft of light, drawn additively; its foot is at the origin."""
    return lathe([(r1, 0), (r0, h)], c, 12, 80, caps=False).bend(lambda p: V((p.x - lean * p.y / h, p.y, p.z + 0.25 * lean * p.y / h)))


ALL = {'temple_ground': causeway, 'temple_ground_sun': lambda: causeway(seed=8, sun=paw(11)), 'temple_bank': bank, 'temple_jungle': backdrop, 'temple_horizon': horizon, 'temple_steps': stepped, 'temple_cat': great_head,
       'temple_owl': lambda: great_head(kind='owl', c='w_mint', c2='ruin_a', seed=5), 'temple_frog': lambda: great_head(kind='frog', c='w_mint', seed=5), 'temple_columns': colonnade, 'temple_fall': waterfall, 'temple_serpent': serpent,
       'temple_rooted': rooted, 'temple_gallery': gallery, 'temple_spire': spire, 'temple_steles': steles, 'temple_grove': grove, 'temple_giant': giant,
       'temple_jump': jump_board, 'temple_low': low_log, 'temple_roll': duck_gate, 'temple_soft': soft_bed, 'temple_ramp': ramp, 'temple_tortoise': tortoise, 'temple_fire': fire_beast,
       **{'temple_%s%s' % (k, '' if f else '_middle'): (lambda k=k, v=v, f=f: ark(**v, kind=k, front=f)) for k, v in ARKS.items() for f in (True, False)},
       'temple_torch': torch, 'temple_fern': lambda: fern(0, 0, 0, 9, 9), 'temple_leaves': leafy, 'temple_palm': jungle_palm, 'temple_figure_frog': idol, 'temple_figure_cat': lambda: idol('cat', 'w_terra'), 'temple_pots': lambda: group(pot('teal').move(0, 0, -5), pot('orange', 'cream', 1).move(0.5, 0, 4), pot('violet', 'gold', 2).size(0.9).move(3, 0, -0.6)),
       'temple_stump': stump, 'temple_bush': blossom_bush, 'temple_parrot': parrot, 'temple_parrot_blue': lambda: parrot('sky_d', 'yellow', 'ink_l'), 'temple_rocks': boulders, 'temple_totem': totem, 'temple_vines': vines_across, 'temple_gate': gate, 'temple_beam': beam}
BAKE = {'*': dict(reach=7.0, strength=0.75), '*horizon*': dict(ground=False, reach=14, strength=0.5), '*beam*': dict(light=True), '*vines*': dict(ground=False, reach=6, strength=0.5), '*ground*': dict(ground=False, reach=3.0, strength=0.8), '*bank*': dict(ground=False, reach=3.0, strength=0.8), '*jungle*': dict(reach=20, strength=0.6), '*_*': dict(reach=9, strength=0.7)}
