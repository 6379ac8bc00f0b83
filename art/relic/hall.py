"""The hall under the temple: a shaft to fall through, and a cave street with glowing mushrooms and turquoise water."""
import temple
from temple import *

HALL = dict(litter='moss', cuts=CUTS, lane=('hall', 'hall_a', 'hall_b'), joint='hall_j', line='violet_l', slab=('grotto', 'grotto', 'grotto'), kerb='violet_l', moss='lily', water=('aqua', 'aqua_l'))
LOOK = dict(stone='grotto', light='violet_l', dark='grotto', band='rune', knob='cap_y', green='lily')


def mushroom(x, z, h, r, c='cap', y=0.0, lean=0.0, n=10, spots=6, seed=0):
    """Glowing mushroom: cap radius r, rim at height h."""
    s = lathe([(r * 0.30, -1), (r * 0.19, h * 0.25), (r * 0.15, h * 0.7), (r * 0.2, h)], 'stem', 6, 80, caps=False)
    s.add(lathe([(0.17 * r, -0.04 * r), (0.84 * r, -0.16 * r), (1.0 * r, -0.08 * r), (0.97 * r, 0.10 * r), (0.74 * r, 0.40 * r), (0.38 * r, 0.57 * r), (0, 0.62 * r)], ['stem', c, c, c, c, c], n, 70, caps=False).move(0, h, 0))
    for k in range(spots):
        a, t = 2.4 * k + seed, 0.35 + 0.27 * (k % 3)
        d = r * sin(t * pi / 2) * 0.96
        dot = lathe([(0.15 * r, -0.03 * r), (0, 0.06 * r)], 'cream_l', 6, 80, caps=False)
        s.add(dot.turn('z', -52 * t).turn('y', -degrees(a)).move(d * cos(a), h + r * 0.62 * (1 - t ** 2.4) + 0.02 * r, d * sin(a)))
    if lean:
        s.bend(lambda p: V((p.x + lean * (max(0, p.y) / h) ** 2, p.y, p.z)))
    return s.move(x, y, z)


def crystal(x, y, z, r, h, c='aqua_l', tilt=0.0, turn=0.0):
    return lathe([(r * 0.8, -1), (r, h * 0.2), (r * 0.84, h * 0.74), (0, h)], c, 5, 10, caps=False).turn('z', tilt).turn('y', turn).move(x, y, z)


def crystals(x=0, y=0, z=0, k=1.0, c='aqua_l', c2='cap_v'):
    return group(crystal(x, y, z, 3.0 * k, 19 * k, c, 6, 20), crystal(x - 2.4 * k, y, z - 2.5 * k, 2.2 * k, 12 * k, c2, 30, 30), crystal(x + 2 * k, y, z + 3 * k, 2.2 * k, 13 * k, c, 26, 200), crystal(x + 2.6 * k, y, z - 2.6 * k, 1.7 * k, 9 * k, c2, 36, 120))


def ripple(x, z, r, y=0.0):
    """Ring of foam around something that stands in the water."""
    n = 12
    return face(relief(disc(r, n), [(0, 0), (0.1, 0.12), (0.09 * r + 0.5, 0.12), (0.09 * r + 0.6, 0.02)], ['aqua_l', 'aqua_l', 'aqua_l'], cap_colour='aqua_l' if r < 3 else 'aqua', fade=FLAT), '+y', x, y, z)


def bank(seed=5):
    """Edge of the causeway and the lake, from x = 30 outwards."""
    rnd = Random(seed)
    s = Shape()
    for k in range(20):
        z, w = 12 * k, 1.5 * rnd.random()
        s.add(box(30, 33.6 + w, -5, 1.2, z + 0.2, z + 11.8, rnd.choice(('grotto', 'grotto', 'violet_l')), 0.8, '-y -x'))
    s.add(strip(32, 260, -2.4, 'aqua'))
    for k in range(34):
        x, z, l = 37 + 80 * rnd.random() ** 1.7, 8 + (LONG - 16) * rnd.random(), 3 + 6 * rnd.random()
        s.add(face(relief(stroke([(x - 0.5, z - l), (x + 0.5, z), (x, z + l)], 0.9, 1), [(0, 0.1), (0.05, 0.15)], 'aqua_l', fade=FLAT), '+y', 0, -2.4, 0))
    for k in range(12):                              # lily pads
        x, z, r = 38 + 18 * rnd.random(), 10 + 19 * k + 10 * rnd.random(), 2.4 + 2 * rnd.random()
        pad = [(r * cos(a), r * sin(a)) for a in [0.4 + 5.5 * i / 8 for i in range(9)]] + [(0, 0)]
        s.add(face(relief(pad, [(0, 0.1), (0.3, 0.5)], 'lily', fade=Fade(0.4, 0.9)), '+y', x, -2.4, z))
        if k % 3 == 0:
            s.add(lathe([(0.4, 0), (1.9, 1.4), (1.1, 1.2), (0, 0.9)], 'cap', 6, 20, caps=False).move(x - 0.6, -1.9, z - 0.4))
    return s


# ---------------------------------------------------------------- street sides; they stand in the water, 5 below the street
def shrooms(long=52, c=('cap', 'cap_v', 'cap_y'), seed=1):
    s = cliff(seed + 3, [(16, 18, 12, 9), (28, 34, 14, 14), (8, 40, 7, 6)], 'grotto', 'lily', ('violet_l',), 'lily')
    s.add(mushroom(18, 20, 62, 21, c[0], lean=-6, n=14, spots=9), mushroom(9, 37, 36, 13, c[1], lean=-3, seed=1), mushroom(31, 38, 50, 17, c[2], seed=2, spots=7))
    s.add(mushroom(5, 12, 17, 6.5, c[2], lean=-2, n=10, spots=4), mushroom(6, 24, 11, 4.6, c[1], n=9, spots=3), mushroom(2, 46, 13, 5, c[0], n=9, spots=4, lean=-2))
    return side(s, long)


def pillar(long=40, kind='bear'):
    """Carved pillar that carries the vault."""
    s = lathe([(19, -2), (19, 5), (16.5, 7), (13, 9), (12, 30), (13.5, 31), (13.5, 35), (12, 36), (11.4, 74), (13.4, 76), (13.4, 81), (11.4, 83), (11, 118), (14, 126), (22, 146), (34, 160)],
              ['grotto', 'violet_l', 'grotto', 'grotto', 'grotto', 'rune', 'grotto', 'grotto', 'grotto', 'rune', 'grotto', 'grotto', 'violet_l', 'grotto', 'grotto'], 10, caps=False).move(19, 0, long / 2)
    f = wrapped(features(12, kind, 'violet_l', 'hall_j', 'rune', 'cap_y'), 13.4, 16, 12.6, 0.9)
    s.add(ball(0, 0, 0, 13.2, 15.5, 12.4, 'grotto', 4, 0.9, Fade(0.1, 1)).add(f).turn('y', 34).move(16, 55, long / 2 - 3))
    s.add(ripple(19, long / 2, 23, 0.1), crystals(4, 0, 8, 0.9), mushroom(3, long - 7, 12, 5, 'cap', n=9, spots=4))
    return side(s, long)


def sunken(long=58, kind='cat'):
    """Giant head, half under water, eyes awake."""
    s = head(25, kind, 'grotto', 'violet_l', 'hall_j', 'rune', 'cap_y').turn('z', 9).turn('y', 38).move(27, -11, long / 2)
    s.add(ripple(27, long / 2, 28, 0.1), mushroom(30, long / 2 + 2, 10, 8, 'cap', y=32, spots=5), mushroom(20, long / 2 + 8, 6, 5, 'cap_v', y=33, n=9, spots=3), rock(4, 0, 50, 6, 5, Random(3), 'grotto', top='lily'), mushroom(4, 50, 11, 5, 'cap_y', y=4, n=9, spots=4), crystals(6, 0, 6, 0.8))
    return side(s, long)


def springs(long=54):
    """Water that falls out of the vault and shines."""
    s = cliff(12, [(34, 12, 16, 92), (36, 42, 17, 112), (14, 46, 9, 30), (20, 2, 7, 26), (6, 8, 6, 12)], 'grotto', 'lily', ('violet_l',), 'lily')
    s.add(cascade().size(1.15, 1.5, 1).turn('y', 34).move(19, 0, 26), mushroom(14, 46, 12, 8, 'cap', y=29, spots=5), mushroom(6, 8, 8, 5, 'cap_v', y=11, n=9, spots=4), crystals(36, 91, 12, 1.4))
    for x, z in ((4, 20), (9, 34)):
        s.add(ripple(x, z, 5, 0.1))
    return side(s, long)


def arcade(long=64):
    """Drowned street front: arches with runes, light behind."""
    rnd = Random(5)
    s = box(6, 46, -3, 44, 2, long - 2, 'grotto', 1.4, '-y +x', Fade(0.0, 1)).add(box(4, 46, 42, 48, 0, long, 'violet_l', 1.0, '+x'), box(18, 46, 47, 78, 8, long - 12, 'grotto', 1.4, '-y +x', Fade(0.2, 1)), box(16, 46, 76, 81, 6, long - 10, 'violet_l', 1.0, '+x'))
    for k in range(3):
        z = 12 + (long - 24) * k / 2
        s.add(face(relief(arch(13, 31, 6), [(0, 0), (0.4, 2), (2.0, 2), (2.3, 0.2)], 'violet_l', cap_colour='rune' if k != 1 else 'aqua'), '-x', 6, 0, z))
        s.add(face(relief(disc(3.4, 10, 0, 38), [(0, 0), (0.3, 1), (0.9, 1), (1.1, 0.2)], 'cap_y', cap_colour='rune'), '-x', 6, 0, z))
    s.add(face(relief(arch(13, 28, 6), [(0, 0), (0.4, 2), (2.0, 2), (2.3, 0.2)], 'violet_l', cap_colour='cap_y'), '-z', 26, 0, 2), face(features(8, 'owl', 'violet_l', 'hall_j', 'rune', 'cap_y'), '-z', 32, 62, 8))
    s.add(moss(4, 18, 0, 20, 48, rnd, 'lily', deep=8, wide=5), moss(16, 34, 6, 26, 81, rnd, 'lily', deep=7, wide=5), mushroom(11, 40, 12, 8, 'cap', y=48, spots=5), mushroom(12, 52, 8, 5, 'cap_y', y=48, n=9, spots=4))
    for z in (6, 24, 58):
        s.add(vine(3.6, 44, z, 14 + 8 * rnd.random(), rnd, '-x', 'lily', 'cap'))
    return side(s, long)


def gems(long=44):
    s = cliff(6, [(16, 16, 12, 12), (28, 32, 14, 26), (7, 34, 7, 8)], 'grotto', 'lily', ('violet_l',), 'lily')
    return side(s.add(crystals(17, 11, 17, 2.4), crystals(30, 24, 32, 2.9, 'cap_v', 'aqua_l'), crystals(6, 6, 34, 1.2, 'aqua_l', 'cap'), crystals(3, 0, 8, 0.8, 'cap', 'cap_v')), long)


def roots(long=50):
    """Roots of the jungle above reach down to the lake."""
    s = cliff(8, [(30, 20, 15, 40), (22, 40, 10, 20)], 'grotto', 'lily', ('violet_l',), 'lily')
    for k, (x, z, r) in enumerate(((8, 14, 3.4), (20, 26, 5.0), (10, 40, 2.8), (28, 8, 4.0))):
        s.add(tube([(x + 16, 150, z + 6), (x + 8, 100, z - 5), (x + 5, 60, z + 5), (x - 1, 26, z - 3), (x - 3, -2, z + 4)], [r * 1.5, r * 1.1, r, r * 0.9, r * 1.5], 'bark', 6, ends=False))
        s.add(tube([(x + 5, 62, z + 5), (x + 12, 30, z + 12), (x + 10, -2, z + 16)], [r * 0.8, r * 0.6, r * 0.8], 'bark', 5, ends=False), ripple(x - 3, z + 4, r * 2.2, 0.1))
        s.add(mushroom(x + 1, z - 1, 4, 5 + r * 0.4, ('cap_y', 'cap', 'cap_v')[k % 3], y=44 + 9 * k, n=9, spots=3))
    return side(s, long)


def idols(long=40):
    s = box(4, 34, -3, 6, 3, long - 3, 'grotto', 1.2, '-y').add(box(2.6, 35.4, 4.6, 8, 1.6, long - 1.6, 'violet_l', 1.0))
    s.add(idol('frog', 'grotto', 'grotto', 'violet_l').size(2.5).turn('y', 12).move(17, 7.5, long / 2), mushroom(31, 8, 30, 12, 'cap_y', y=7), crystals(8, 8, long - 8, 0.9))
    for z in (6, long - 5):
        s.add(lathe([(1.7, 0), (1.2, 1.6), (2.6, 4), (3.0, 5.4), (2.4, 5.4), (0, 5)], ['violet_l', 'violet_l', 'cap_y', 'cap_y', 'rune'], 8, caps=False).move(5, 8, z), ball(5, 14.6, z, 1.8, c='rune', n=2))
    return side(s, long)


def wall():
    """Far wall of the cave, 240 long."""
    rnd = Random(4)
    s = Shape()
    for k in range(9):
        z = 240 * (k + 0.5) / 9
        s.add(rock(30 + 8 * rnd.random(), -4, z, 24, 90 + 60 * rnd.random(), rnd, 'grotto', 7), rock(12 + 8 * rnd.random(), -4, z + 12, 12, 20 + 40 * rnd.random(), rnd, 'grotto', 6, 'lily'))
        if k % 2:
            s.add(mushroom(14, z + 10, 30 + 24 * rnd.random(), 15, ('cap', 'cap_v', 'cap_y')[k // 2 % 3], n=9, spots=0))
    return side(s, 240)


def vault():
    """Roof of the cave with stalactites, 240 long and 260 wide; two holes let light in."""
    rnd = Random(6)
    s = Shape()
    for k in range(10):
        z = 240 * (k + 0.5) / 10
        for x in (-95, -50, 50, 95):
            x += 22 * (rnd.random() - 0.5)
            r, h = 17 + 8 * rnd.random(), 26 + 34 * rnd.random()
            s.add(lathe([(0, -h), (r * 0.12, -h * 0.86), (r * 0.34, -h * 0.45), (r * 0.7, -h * 0.15), (r * 1.3, 4)], 'grotto', 7, 60, caps=False).move(x, 148 + 10 * abs(x) / -95 + 10, z))
    up = V((0, -1, 0))
    s.faces += [Face([V((x, y0, z)), V((x1, y1, z)), V((x1, y1, z + 60)), V((x, y0, z + 60))], [up] * 4, 'grotto', Fade(0, 0.4)) for z in range(0, 240, 60) for x, x1, y0, y1 in ((-130, -40, 130, 162), (-40, 40, 162, 162), (40, 130, 162, 130))]
    return side(s, 240)


def end():
    """End of the view: a guardian as big as the hall, light falls from its mouth."""
    s = Shape()
    rnd = Random(3)
    s.faces.append(Face([V((-320, -6, 130)), V((320, -6, 130)), V((320, 260, 130)), V((-320, 260, 130))], [V((0, 0, -1))] * 4, 'grotto', Fade(0, 1)))
    for x, r, h in ((-170, 60, 190), (-105, 44, 150), (105, 44, 160), (170, 60, 200), (-62, 24, 46), (66, 26, 54)):
        s.add(rock(x, -6, 40, r, h, rnd, 'grotto', 8))
    s.add(head(66, 'cat', 'grotto', 'violet_l', 'hall_j', 'rune', 'cap_y').move(0, 22, 60))
    s.add(face(relief(arch(46, 44, 8), [(0, -3), (0.6, 8), (5, 8), (6, 2)], 'violet_l', cap_colour='rune'), '-z', 0, -4, 10))
    for x, h, r, c in ((-46, 50, 17, 'cap'), (48, 40, 15, 'cap_y'), (-70, 74, 20, 'cap_v'), (78, 66, 21, 'cap')):
        s.add(mushroom(x, -6, h, r, c, n=10, spots=5))
    return s


# ---------------------------------------------------------------- the shaft: rings 100 high, y from 0 down to -100, opening 104 wide
RADIUS, SIDES = 56.0, 12


def around(design, k, r=RADIUS):
    """Puts a design that looks to -z on side k of the shaft."""
    return design.move(0, 0, r).turn('y', 360 * k / SIDES)


def ring(kind='runes', seed=1):
    rnd = Random(seed)
    s, w = Shape(), 2 * RADIUS * sin(pi / SIDES) / cos(pi / SIDES)
    for k in range(SIDES):
        p = Shape([Face([V((-w / 2, -100, 0)), V((w / 2, -100, 0)), V((w / 2, 0, 0)), V((-w / 2, 0, 0))], [V((0, 0, -1))] * 4, 'grotto', Fade(0.1, 0.9))])
        p.add(box(-w / 2 - 1, w / 2 + 1, -7, 0, -4.5, 1, 'violet_l', 1.0, '+z +y'), box(-w / 2 - 0.6, w / 2 + 0.6, -54, -50, -2.5, 1, 'violet_l', 0.8, '+z'))
        p.add(box(-w / 2 - 2.2, -w / 2 + 2.2, -100, -6, -3.0, 1, 'grotto', 1.0, '+z +y -y'))
        p.add(Shape() if kind == 'runes' and k % 3 == 0 else stones('-z', 0, -98, 0, w - 6, 40, 2, rnd, ('grotto',), (8, 5)), Shape() if kind != 'roots' else stones('-z', 0, -48, 0, w - 6, 36, 1, rnd, ('grotto',), (8, 5)))
        sign = [[stroke([(2.4 * (1 - t / 9) * cos(t), 2.4 * (1 - t / 9) * sin(t)) for t in range(8)], 0.9, 1)], [stroke([(-2.4, -2), (0, 2.2), (2.4, -2)], 0.9, 1), disc(0.8, 6, 0, -1.4)],
                [disc(1.0, 6)] + [stroke([(1.9 * cos(a), 1.9 * sin(a)), (3.0 * cos(a), 3.0 * sin(a))], 0.8, 1) for a in [pi * q / 3 for q in range(6)]], paw(2.9)][(k + seed) % 4]
        if kind == 'runes':
            p.add(box(-w / 2, w / 2, -33, -31.4, -1.0, 1, 'rune', 0.4, '+z'), box(-w / 2, w / 2, -19, -17.4, -1.0, 1, 'rune', 0.4, '+z'), face(emblem(sign, 'rune', 0.5, 0.1), '-z', 0, -25.4, 0).size(1.2, 1, 1))
            if k % 3 == 0:
                p.add(face(relief(arch(15, 30, 6), [(0, 0), (0.4, 2), (2.0, 2), (2.3, 0.2)], 'violet_l', cap_colour='cap_y'), '-z', 0, -94, 0))
        elif kind == 'faces' and k % 2 == 0:
            f = features(11, ('cat', 'bear', 'owl')[k // 2 % 3], 'violet_l', 'hall_j', 'rune' if k % 4 else 'cap_y', 'cap_y')
            p.add(face(slab(rect(25, 25, 6, 2), 0, 3, 'grotto', 1.2, back=False), '-z', 0, -29, 0), face(f, '-z', 0, -29.5, -2.9))
        elif kind == 'faces':
            p.add(face(emblem(sign, 'rune', 0.5, 0.1), '-z', 0, -76, 0).size(1.3, 1, 1), crystals(0, -50, -3, 0.7, 'aqua_l', 'cap'))
        elif kind == 'roots':
            if k % 3 == 0:
                x = 4 * (rnd.random() - 0.5)
                p.add(tube([(x, 1, -2), (x + 4, -25, -4), (x - 4, -50, -5), (x + 3, -76, -3), (x, -101, -2)], [3, 2.4, 2.8, 2.2, 3], 'bark', 6, ends=False))
            else:
                p.add(mushroom(5 * (rnd.random() - 0.5), -6, 5, 8 + 3 * rnd.random(), ('cap', 'cap_v', 'cap_y')[k % 3], y=-50 if k % 2 else -1, n=10, spots=4), vine(6, -7, -4.6, 22 + 16 * rnd.random(), rnd, c='lily', flower='cap'), vine(-7, -54, -2.6, 16, rnd, c='lily'))
        s.add(around(p, k))
    return s


def mouth():
    """Top of the shaft: a round of worn paving above, moss hangs over its edge, light falls in."""
    rnd = Random(2)
    s, w = Shape(), 2 * RADIUS * sin(pi / SIDES) / cos(pi / SIDES)
    half = lambda z: (RADIUS + z) * sin(pi / SIDES) / cos(pi / SIDES)
    for k in range(SIDES):
        p = Shape([Face([V((-w / 2, -60, 0)), V((w / 2, -60, 0)), V((w / 2, 0, 0)), V((-w / 2, 0, 0))], [V((0, 0, -1))] * 4, 'ruin_b', Fade(0.0, 0.9))])
        edge = -2 - 4 * rnd.random()
        p.add(Shape([Face([V((half(z) * d, -1.2, z)) for z, d in ((edge + 1, -1), (edge + 1, 1), (17, 1), (17, -1))], [V((0, 1, 0))] * 4, 'ruin_j', Fade(0.4, 0.4))]))
        for z0, z1, cut in ((edge, 7, 0.3 * (rnd.random() - 0.5)), (7, 17.5, 0.8 * (rnd.random() - 0.5))):
            for x0, x1 in ((-1, cut), (cut, 1)):
                top = [(half(z) * x + (0.15 if x == x0 else -0.15), z) for z, x in ((z0, x0), (z0, x1), (z1 - 0.3, x1), (z1 - 0.3, x0))]
                p.add(face(relief(top, [(0, -6), (0, -0.9), (0.7, 0)], rnd.choice(('ruin', 'ruin', 'ruin_a', 'ruin_b')), fade=Fade(0.3, 0.6)), '+y'))
        p.add(box(-w / 2 + 3, w / 2 - 4, -14, -6.5, edge * 0.5, 2, 'ruin_b', 1.2, '+z'), vine(5 * (rnd.random() - 0.5), -5, edge - 0.5, 18 + 12 * rnd.random(), rnd, flower='bloom_p' if k % 3 == 0 else None))
        if k % 3:
            x, wide = 6 * (rnd.random() - 0.5), 10 + 8 * rnd.random()
            p.add(face(relief(drips(wide, rnd, 1.0, 8, 4), [(0, 0), (0.45, 0.75)], 'creeper', fade=Fade(0.1, 0.9)), '-z', x, 0.3, edge - 0.1))
            p.add(face(relief([(u, -v) for u, v in drips(wide, rnd, 2.0, 7, 4)], [(0, -0.1), (0.5, 0.6)], 'creeper', fade=Fade(0.5, 0.95)), '+y', x, 0, edge))
        p.add(stones('-z', 0, -58, 0, w - 6, 36, 2, rnd, ('ruin', 'ruin_a'), (9, 6)))
        s.add(around(p, k))
    return s


def bottom():
    """Lower end of the shaft: the ring opens into the vault of the cave."""
    rnd = Random(3)
    s, w = Shape(), 2 * RADIUS * sin(pi / SIDES) / cos(pi / SIDES)
    for k in range(SIDES):
        p = Shape([Face([V((-w / 2, -40, 0)), V((w / 2, -40, 0)), V((w / 2, 0, 0)), V((-w / 2, 0, 0))], [V((0, 0, -1))] * 4, 'grotto', Fade(0.1, 0.9))])
        p.add(box(-w / 2 - 1, w / 2 + 1, -7, 0, -4.5, 1, 'violet_l', 1.0, '+z +y'), box(-w / 2, w / 2, -24, -21.6, -1.2, 1, 'rune', 0.4, '+z'))
        r, h = 7 + 4 * rnd.random(), 16 + 20 * rnd.random()
        p.add(lathe([(0, -h), (r * 0.3, -h * 0.6), (r * 0.7, -h * 0.2), (r, 6)], 'grotto', 7, 60, caps=False).move(0, -38, 3), lathe([(0, -h * 0.5), (r * 0.4, -h * 0.2), (r * 0.6, 6)], 'grotto', 6, 60, caps=False).move(w / 2, -39, 4))
        s.add(around(p, k))
    return s


def court():
    """The ground around the mouth, 240 wide and 150 deep, with a round hole: paved where one runs, overgrown beside it."""
    rnd, s, up = Random(9), Shape(), V((0, 1, 0))
    square = lambda a: V((120 * cos(a), 0, 120 * sin(a))) / max(abs(cos(a)), abs(sin(a)) * 1.6)
    for k in range(24):
        a, b = 2 * pi * k / 24, 2 * pi * (k + 1) / 24
        m, lines = (a + b) / 2, [(V((72 * cos(t), 0, 72 * sin(t))), square(t)) for t in (a, b)]
        paved = abs(72 * cos(m)) < 54
        s.add(Shape([Face([V((p.x, -0.5 if paved else -0.2, p.z)) for p in (*lines[0], *lines[1][::-1])], [up] * 4, 'ruin_j' if paved else 'jungle_d', Fade(0.4, 0.6))]))
        if not paved:
            s.add(fern(86 * cos(m), 0, min(70, 80 * sin(m)), 8 + 5 * rnd.random(), 6))
            continue
        rows = max(1, round((lines[0][0].lerp(lines[1][0], 0.5) - lines[0][1].lerp(lines[1][1], 0.5)).length / 13))
        for i in range(rows):
            corners = [n.lerp(f, t) for (n, f), t in ((lines[0], i / rows), (lines[0], (i + 1) / rows), (lines[1], (i + 1) / rows), (lines[1], i / rows))]
            s.add(face(relief([(p.x, p.z) for p in corners], [(0.1, -0.4), (0.5, 0)], rnd.choice(('ruin', 'ruin_a', 'ruin_b')), fade=Fade(0.5, 0.5)), '+y', 0, -0.15))
    return s


RISE, WAY = 60.0, 104.0


def stairs():
    """Wide steps up, 30 degrees; green arrows as on every way up."""
    s, n = Shape(), 13
    for k in range(n):
        y, z = RISE * (k + 1) / n, WAY * k / n
        s.add(box(-30, 30, y - RISE / n - 0.5, y - 0.6, z, z + WAY / n + 0.5, 'grotto', 0.3, '-y +z -x +x'), box(-30, 30, y - 1.1, y, z - 0.6, z + 1.6, 'violet_l', 0.4, '-y +z -x +x'))
        s.add(face(slab(rect(60, WAY / n - 1), 0, 0.2, 'hall', 0.1, back=False), '+y', 0, y - 0.6, z + WAY / n / 2 + 0.8))
        if k % 3 == 1:
            for x in (-20, 0, 20):
                s.add(face(relief(stroke([(-4.4, -1.6), (0, 1.4), (4.4, -1.6)], 1.7), [(0, 0), (0.1, 0.3)], 'leaf_l', fade=Fade(0.5, 1)), '-z', x, y - RISE / n / 2 - 0.3, z - 0.1))
    for x in (-33, 33):
        side = [(x, 0, 0), (x, 0, WAY), (x, RISE + 7, WAY), (x, 7, 0)]
        s.add(tube([(x, 7, 0), (x, RISE + 7, WAY)], 3.0, 'violet_l', 6))
        for g in (-1, 1):
            ring = [V((a + 2.6 * g, b, c)) for a, b, c in side]
            s.add(Shape([Face(ring if g > 0 else ring[::-1], [V((g, 0, 0))] * 4, 'grotto', Fade(0.2, 0.8))]))
        for z in (0, WAY):
            y = RISE * z / WAY
            s.add(lathe([(4.4, 0), (4.0, 3), (3.2, 4), (3.2, y + 14), (4.4, y + 15), (4.4, y + 17)], 'grotto', 6, caps=True).move(x, 0, z), crystals(x, y + 17, z, 0.7))
    return s


# ---------------------------------------------------------------- obstacles of its own
def shroom_bed():
    s = box(-8.3, 8.3, 0, 5.0, 0.8, 9.2, 'coral', 0.9, '-y').add(box(-8.6, 8.6, 4.2, 5.8, 0.4, 9.6, 'white', 0.6, '-y'), arrows_up(17, 2.2, 0.75, 3, 0.95))
    for x, z, h, r, c in ((-5.4, 4.6, 1.8, 2.9, 'cap'), (-1.6, 6.4, 2.4, 2.6, 'cap_v'), (1.6, 3.6, 1.2, 2.3, 'cap_y'), (5.4, 5.2, 1.9, 3.0, 'cap')):
        s.add(mushroom(x, z, h, r, c, 5.4, n=10, spots=4))
    return s


def snail(shell='cap_v', skin='lily'):
    """Glowing snail with a spiral house."""
    s = ball(0, 2.4, 14, 5.6, 2.6, 12.0, skin, 4, 0.9, Fade(0.1, 0.9))
    house = tube([(0, 8.6 + (6.2 - 0.62 * t) * sin(0.85 * t - 1.6) * 0.62, 16 + (6.2 - 0.62 * t) * cos(0.85 * t - 1.6) * 0.66) for t in range(10)], [5.0 - 0.3 * t for t in range(10)], [shell, 'cap_y'] * 6, 9)
    s.add(house.size(1.45, 1, 1), ball(0, 5.6, 4.2, 4.2, 4.0, 4.0, skin, 4, 0.88, Fade(0.1, 1)))
    for g in (-1, 1):
        s.add(tube([(g * 2.0, 8.0, 3.6), (g * 3.0, 11.6, 2.8)], 0.8, skin, 6), ball(g * 3.1, 12.4, 2.4, 1.9, c='white', n=3), ball(g * 2.9, 12.4, 0.95, 0.95, 1.15, 0.6, 'ink', 2), ball(g * 2.5, 13, 0.5, 0.35, c='white', n=1), ball(g * 2.8, 4.8, 1.0, 0.9, 0.55, 0.5, 'cap', 2))
    return s.add(face(relief(stroke([(-1.5, 4.6), (0, 4.0), (1.5, 4.6)], 0.55, 2), [(0, -0.6), (0.05, 0.2)], 'ink_l'), '-z', 0, 0, 0.4))


def lamp():
    """Rune stone that lights the way."""
    s = lathe([(3.0, -0.5), (2.6, 2), (1.7, 3), (1.5, 13), (2.6, 14.6), (2.9, 16), (2.2, 16), (0, 15.6)], ['grotto', 'violet_l', 'grotto', 'grotto', 'violet_l', 'cap_y', 'rune'], 7, caps=False)
    return s.add(crystal(0, 16, 0, 1.9, 8.5, 'rune'), crystal(0.4, 15.8, 0, 1.3, 5.5, 'aqua_l', 24, 200), crystal(-0.4, 15.8, 0, 1.2, 5, 'aqua_l', 24, 20))


def lotus():
    """Glowing water lily, to stand in the lake."""
    s = lathe([(0, 0), (4.6, 0.3), (5.0, 0.8), (0, 0.9)], 'lily', 10, 30, caps=False)
    for n, r, h, c in ((8, 3.6, 2.2, 'cap'), (6, 2.4, 3.6, 'cap_v')):
        for k in range(n):
            a = 2 * pi * k / n + r
            s.add(leaf((0.5 * cos(a), 0.9, 0.5 * sin(a)), a, r * 1.15, 1.25, c, h / r * 0.9, -0.25, -0.1, c))
    return s.add(ball(0, 2.2, 0, 1.0, c='cap_y', n=2))


def fireflies():
    """Swarm of lights that hangs in the air."""
    rnd = Random(7)
    s = Shape()
    for k in range(9):
        x, y, z, r = 5 * (rnd.random() - 0.5), 8 + 16 * rnd.random(), 16 * (rnd.random() - 0.5), 0.5 + 0.4 * rnd.random()
        s.add(ball(x, y, z, r, c='rune' if k % 3 else 'cap_y', n=1), face(relief([(0, 0), (1.9, 1.4), (1.5, 0.2)], [(0, 0), (0.02, 0.05)], 'stem', back=True), '-z', x, y + 0.3, z), face(relief([(0, 0), (-1.9, 1.4), (-1.5, 0.2)], [(0, 0), (0.02, 0.05)], 'stem', back=True), '-z', x, y + 0.3, z))
    return s


def gate():
    """Way out of the hall: two rune pillars and a root over the road; opening 68 wide, more than 72 high."""
    s = Shape()
    for d in (-1, 1):
        x = d * 44
        for y, h, w in ((-6, 30, 10), (24, 26, 8.8), (50, 34, 8)):
            s.add(box(x - w, x + w, y, y + h, 2 - w * 0.2, 18, 'grotto', 1.4, '-y', Fade(0.2, 1)), box(x - w - 1.2, x + w + 1.2, y + h - 3, y + h + 0.6, 0.6 - w * 0.2, 19, 'violet_l', 1.0))
        s.add(face(features(8, 'owl', 'violet_l', 'hall_j', 'rune', 'cap_y'), '-z', x, 37, 0.3), face(emblem(paw(5), 'rune', 0.6, 0.1), '-z', x, 11, 0), face(emblem([stroke([(4.4 * (1 - t / 9) * cos(t), 4.4 * (1 - t / 9) * sin(t)) for t in range(8)], 1.5, 1)], 'rune', 0.6, 0.1), '-z', x, 66, 0.4))
        s.add(mushroom(x + d * 4, 2, 9, 8, 'cap' if d > 0 else 'cap_y', y=84, spots=6), crystals(x - d * 3, -2, -4, 1.1))
    s.add(tube([(-56, 70, 10), (-42, 86, 4), (-20, 90, 8), (0, 86.5, 5), (22, 91, 9), (42, 86, 4), (57, 66, 10)], [3, 5, 4.4, 4.0, 4.6, 5, 3], 'bark', 8), tube([(-46, 90, 12), (-18, 98, 11), (12, 94, 12), (46, 92, 12)], [2.4, 3.2, 2.6, 3], 'bark', 6))
    for x, r, c in ((-24, 7, 'cap_v'), (-13, 5, 'cap'), (16, 6, 'cap_y'), (27, 4.6, 'cap')):
        s.add(mushroom(x, 7, 5, r, c, y=92, n=10, spots=4))
    return s.add(ball(0, 90, 6, 11, 9.4, 8, 'grotto', 4, 0.8), wrapped(features(9.6, 'cat', 'violet_l', 'hall_j', 'rune', 'cap_y'), 11, 9.4, 8, 0.8).move(0, 90, 6))


def sill():
    """The threshold between the temples' road and the hall's: it covers where one ends and the other begins."""
    s = box(-32.6, 32.6, -0.6, 0.34, -8, 8, 'ruin_a', 0.3, '-y', Fade(0.6, 0.9))
    for z in (-6.4, 5.2):
        s.add(box(-32.6, 32.6, 0, 0.5, z, z + 1.2, 'teal_l', 0.15, '-y', Fade(0.6, 0.9)))
    for x in (-20, 0, 20):
        s.add(face(relief(disc(4.6, 20), [(0, 0.2), (0.15, 0.46), (0.7, 0.46), (0.8, 0.36)], ['gold', 'gold', 'ruin_b'], cap_colour='grotto', fade=Fade(0.6, 0.9)), '+y', x, 0, 0), face(emblem(paw(2.7), 'cap_y', 0.12, 0.36, 0.14, Fade(0.6, 0.9)), '+y', x, 0, -0.3))
    for x in (-10, 10):
        s.add(face(relief([(x - 2.6, 0), (x, -3.4), (x + 2.6, 0), (x, 3.4)], [(0, 0.2), (0.2, 0.5)], 'violet_l', fade=Fade(0.6, 0.9)), '+y'))
    for d in (-1, 1):                                # a small guard at each end
        s.add(box(d * 34.5 - 3.6, d * 34.5 + 3.6, -0.6, 7, -5, 5, 'ruin_b', 0.8, '-y'), box(d * 34.5 - 4.2, d * 34.5 + 4.2, 7, 8.6, -5.6, 5.6, 'gold', 0.5), ball(d * 34.5, 12, 0, 4, 4, 4, 'violet_l', 3))
    return s


def halo(c='shaft_b', r=20.0):
    return ball(0, 0, 0, r, c=c, n=4, fade=Fade(0.75, 0.75))


ALL = {'hall_ground': lambda: causeway(HALL), 'hall_ground_sun': lambda: causeway(HALL, 8, paw(11)), 'hall_bank': bank, 'hall_wall': wall, 'hall_vault': vault, 'hall_end': end,
       'hall_mushrooms': shrooms, 'hall_mushrooms_gold': lambda: shrooms(c=('cap_y', 'cap', 'cap_v'), seed=5), 'hall_pillar': pillar, 'hall_pillar_cat': lambda: pillar(kind='cat'), 'hall_sunken': sunken, 'hall_springs': springs, 'hall_arcade': arcade, 'hall_crystals': gems, 'hall_roots': roots, 'hall_shrine': idols,
       'shaft_mouth': mouth, 'shaft_runes': ring, 'shaft_faces': lambda: ring('faces', 2), 'shaft_roots': lambda: ring('roots', 3), 'shaft_bottom': bottom, 'shaft_court': court, 'hall_stairs': stairs,
       'hall_jump': lambda: jump_board(LOOK), 'hall_low': lambda: low_log(LOOK), 'hall_roll': lambda: duck_gate(LOOK), 'hall_soft': shroom_bed, 'hall_ramp': lambda: temple.ramp(LOOK), 'hall_snail': snail, **{'hall_idol%s' % ('' if f else '_middle'): (lambda f=f: ark('teal_d', 'teal', 'cap_y', 'teal_d', 'teal_l', 'cap', 'cream', 'idol', f)) for f in (True, False)},
       'hall_lamp': lamp, 'hall_lotus': lotus, 'hall_fireflies': fireflies, 'hall_gate': gate, 'hall_sill': sill, 'hall_figure': lambda: idol('cat', 'grotto', 'grotto', 'violet_l'), 'hall_pots': lambda: group(pot('violet_d', 'rune').move(0, 0, -5), pot('teal_d', 'cap_y', 1).move(0.5, 0, 4)), 'hall_mushroom_pink': lambda: group(mushroom(0, 0, 12, 6, 'cap', spots=5), mushroom(1, 7, 7, 3.8, 'cap_y', n=9, spots=4)), 'hall_mushroom_violet': lambda: group(mushroom(0, 0, 16, 6, 'cap_v', spots=5, lean=-1), mushroom(0, -6, 8, 4, 'cap', n=9, spots=4)),
       'hall_crystal': crystals, 'hall_rocks': lambda: cliff(3, [(0, 0, 5, 7), (1, 8, 4, 4.6)], 'grotto', 'lily', ('violet_l',), 'lily'), 'hall_beam': lambda: beam('shaft_b', 170, 12, 26, 20), 'hall_beam_gold': lambda: beam('shaft', 170, 10, 24, 34), 'hall_halo': halo, 'hall_halo_gold': lambda: halo('shaft')}
BAKE = {'*': dict(reach=7.0, strength=0.75), '*beam*': dict(light=True), '*halo*': dict(light=True), '*ground*': dict(ground=False, reach=3.0, strength=0.8), '*hall_bank*': dict(ground=False, reach=3.0, strength=0.6), '*vault*': dict(ground=False, reach=16, strength=0.5), '*shaft*': dict(ground=False, reach=12, strength=0.8), '*_*': dict(reach=9, strength=0.65)}
