"""What the runner meets on the forest path. Colour and sign speak the world kit's language; wood, moss and mushrooms are the forest's own."""
from shape import *
from obstacles import arrow, sign
from model import Model
from nature import *


def birch(p, q, r, marks=3, seed=1, n=8):
    """Birch pole with dark marks."""
    rnd, p, q = Random(seed), V(p), V(q)
    s = tube([p, q], r, 'birch', n, ends=False)
    d = (q - p).normalized()
    for k in range(marks):
        c = p.lerp(q, (k + 0.3 + 0.4 * rnd.random()) / marks)
        e = V((0, 0, -1)) if abs(d.z) < 0.8 else V((0, 1, 0))
        side = d.cross(e).normalized()
        w, h = r * 0.55, 0.28
        c = c + e * (r * 0.97 + 0.03)
        s.faces.append(Face([c - side * w - d * h, c + side * w - d * h, c + side * w * 0.7 + d * h, c - side * w * 0.8 + d * h], [e] * 4, 'birch_d', Fade(0.5, 0.6)))
    return s


def jump_barrier():
    s = Shape()
    for x in (-6.6, 6.6):
        s.add(lathe([(2.0, 0), (1.85, 1.6), (1.7, 3.0), (0, 3.0)], ['trunk', 'trunk', 'wood_l'], 9, 40, caps=False).move(x, 0, 3.2), birch((x, 2.6, 3.3), (x, 8.6, 3.3), 0.85, 0))
    s.add(face(slab(rect(17, 5.6, 1.5, 2), 0, 1.9, 'white', 0.5), '-z', 0, 5.9, 3.0))
    s.add(sign(rect(15.9, 4.5, 1.1, 2), 0, 5.9, 1.1, 'coral', 0.3))
    for x in (-4.9, 0, 4.9):
        s.add(sign(arrow(3.0, 1.7, 1.15), x, 5.9, 0.8, 'white', 0.3))
    for x in (-6.6, 6.6):                                   # little toadstools as knobs
        s.add(lathe([(0.75, 8.2), (0.65, 8.6), (1.7, 8.5), (1.8, 8.8), (1.3, 9.6), (0, 10)], ['cream', 'cream_d', 'cap', 'cap', 'cap'], 9, 80, caps=False).move(x, 0, 3.3))
    return s


def low_log():
    """Painted log, 6.6 high."""
    s = Shape()
    n, r = 12, 3.1
    ring = lambda x, q: [V((x, 3.4 + q * sin(2 * pi * k / n), 4.0 + q * cos(2 * pi * k / n))) for k in range(n)]
    s.add(loft([ring(-8.3, r * 0.8), ring(-8.3, r * 0.94), ring(-7.9, r), ring(-6.6, r), ring(-6.5, r * 1.03), ring(6.5, r * 1.03), ring(6.6, r), ring(7.9, r), ring(8.3, r * 0.94), ring(8.3, r * 0.8)],
               ['wood_l', 'white', 'white', 'coral', 'coral', 'coral', 'white', 'white', 'wood_l'], 50))
    for x in (-5.2, 5.2):
        for z, d in ((1.0, 1), (7.0, -1)):
            s.add(face(slab([(-1.4 * d, 0), (1.6 * d, 0), (1.3 * d, 2.2)], -1.0, 1.0, 'wood', 0.25), '+x', x, 0, z))
    for x in (-4.2, 0, 4.2):
        s.add(face(relief(arrow(2.6, 1.6, 1.0), [(0, 0), (0.12, 0.4)], 'white', fade=Fade(0.35, 0.95)), '-z').turn('x', 8).move(x, 3.8, 0.85))
    s.add(puff(-1.4, 6.0, 4.6, 1.5, 'crown_l', 0.45, 8), puff(3.4, 6.0, 4.4, 1.9, 'crown', 0.4, 8))
    return s


def hollow_log():
    """A hollow log on ropes: slip under it."""
    s = Shape()
    for x in (-8.4, 8.4):
        s.add(lathe([(2.0, 0), (1.6, 2.0), (1.2, 3.4)], 'trunk', 8, caps=False).size(0.78, 1, 1.3).move(x, 0, 3.0), birch((x, 1.0, 3.0), (x, 35.4, 3.0), 0.95, 6, int(x)))
        s.add(puff(x * 0.985, 35.2, 3.0, 1.35, 'crown_l', 1.1, 8))
    s.add(birch((-8.9, 33.6, 3.0), (8.9, 33.6, 3.0), 0.85, 3))
    n, x0, x1 = 12, -7.2, 7.2
    ring = lambda x, r: [V((x, 10.75 + r * sin(2 * pi * k / n), 3 + r * cos(2 * pi * k / n))) for k in range(n)]
    bands, cols = [ring(x0 + 1.0, 1.4), ring(x0 - 0.1, 1.7), ring(x0 - 0.1, 2.35)], ['wood_d', 'wood_l']
    for i in range(7):
        a, b = x0 + (x1 - x0) * i / 7, x0 + (x1 - x0) * (i + 1) / 7
        bands += [ring(a + 0.25, 2.6), ring(b - 0.25, 2.6)]
        cols += ['ink' if i % 2 else 'yellow', 'ink' if i % 2 else 'yellow']
    bands += [ring(x1 + 0.1, 2.35), ring(x1 + 0.1, 1.7), ring(x1 - 1.0, 1.4)]
    cols += ['yellow', 'wood_l', 'wood_d']
    s.add(loft(bands, cols, 50))
    for x in (-5.1, 5.1):
        s.add(tube([(x, 13.0, 3), (x, 33, 3)], 0.42, 'rope', 5, ends=False))
    s.add(face(slab([(-6.6, -8.4), (6.6, -8.4), (7.4, -6.8), (7.0, 7.2), (5.2, 8.6), (0, 9.2), (-5.2, 8.6), (-7.0, 7.2), (-7.4, -6.8)], 0, 1.8, 'yellow', 0.55), '-z', 0, 23.4, 3.9))
    s.add(sign([(-5.8, -7.4), (5.8, -7.4), (6.4, -6.2), (6.0, 6.4), (4.6, 7.5), (0, 8.0), (-4.6, 7.5), (-6.0, 6.4), (-6.4, -6.2)], 0, 23.4, 2.1, 'ink', 0.25))
    s.add(sign(arrow(7.0, 3.6, 2.3, False), 0, 26.0, 1.85, 'yellow', 0.35), sign(arrow(7.0, 3.6, 2.3, False), 0, 20.4, 1.85, 'yellow', 0.35))
    return s


def toadstools():
    """Soft obstacle: planter full of coral toadstools."""
    s = box(-8.3, 8.3, 0, 4.6, 0.5, 8.5, 'coral', 0.8, '-y')
    s.add(box(-8.5, 8.5, 3.7, 5.2, 0.2, 8.8, 'white', 0.6, '-y'))
    for x in (-5.0, 0, 5.0):
        s.add(sign(arrow(3.0, 1.5, 1.1), x, 1.95, 0.5, 'white', 0.3))
    s.add(clump([(-6.2, 4.8, 5.6, 1.9), (-2.6, 4.9, 6.4, 2.1), (2.6, 4.9, 6.2, 2.2), (6.2, 4.8, 5.2, 1.9)], 'tree_l', 3))
    for x, z, r, h in ((-4.4, 3.8, 2.5, 3.7), (0.1, 4.2, 2.9, 4.2), (4.6, 3.7, 2.4, 3.4)):
        s.add(mushroom(x, 4.6, z, r, h - 0.6, 'coral', seed=int(x) + 7))
    return s


def ramp(long=38.0, high=26.0):
    """Planks between two logs; leads to a carriage roof (slope 0.68)."""
    s = Shape()
    slope = atan2(high - 0.9, long - 1.6)
    n = 8
    for k in range(n):
        a, b = k / n, (k + 1) / n
        p = lambda t: (0.3 + t * (long - 0.5), 0.4 + t * (high - 0.5))
        (z0, y0), (z1, y1) = p(a), p(b)
        s.add(face(slab([(-z0 - 0.1, y0 - 1.2), (-z0 - 0.1, y0), (-z1 + 0.15, y1), (-z1 + 0.15, y1 - 1.2)][::-1], -7.3, 7.3, ('leaf', 'leaf')[k % 2], 0.22, Fade(0.45, 1)), '-x'))
    for x in (-7.7, 7.7):
        s.add(birch((x, 0.7, 0.5), (x, high + 0.2, long - 0.4), 1.0, 0))
        for t in (0.42, 0.72, 0.96):
            s.add(tube([(x * 0.97, 0, t * long), (x * 0.97, t * high - 0.5, t * long)], 0.85, 'trunk_l', 6, ends=False))
    for t0, t1 in ((0.42, 0.96),):
        s.add(tube([(-7.3, 1, t1 * long), (7.3, t1 * high - 3, t1 * long)], 0.7, 'trunk_l', 6, ends=False), tube([(7.3, 1, t1 * long), (-7.3, t1 * high - 3, t1 * long)], 0.7, 'trunk_l', 6, ends=False))
    for i in range(5):
        a = face(relief(arrow(8.0, 3.2, 2.3), [(0, 0), (0.2, 0.4)], 'white', fade=Fade(0.6, 0.9)), '+y').turn('x', -degrees(slope))
        t = (i + 0.65) / 5.3
        s.add(a.move(0, 0.5 + t * (high - 0.5), 0.3 + t * (long - 0.5)))
    return s


def wheel(r=2.9, c='wood_l', hub='yellow'):
    """Wooden disc wheel, looks to +z."""
    s = relief(disc(r, 11), [(0, -0.6), (0, 0.3), (0.5, 0.7)], 'ink_l', cap_colour=c)
    return s.add(relief(disc(r * 0.36, 6), [(0, 0.6), (0.25, 1.3)], hub))


def roof(body, belt, walk, long, z0=0.0):
    """Flat deck of planks on which one can run."""
    s = box(-8.4, 8.4, 22.9, 25.6, z0, long, body, 0.9)
    n = 11
    for i in range(n):
        z = z0 + 2.2 + (i + 0.5) * (long - z0 - 4.4) / n
        s.add(face(relief(rect(12.0, (long - z0 - 4.4) / n - 0.7, 0, 1), [(0, 0), (0.35, 0.38)], ('cream_d', walk)[i % 2], fade=Fade(0.55, 0.55)), '+y', 0, 25.6, z))
    for x in (-6.9, 6.9):
        s.add(box(x - 0.35, x + 0.35, 25.4, 26, z0 + 1.6, long - 1.6, belt, 0.2, '-y'))
    return s


def log_train(body='teal', belt='yellow', walk='teal_l', boiler='trunk_l', front=True, long=60.0):
    """Engine whose boiler is a giant log: 17 x 26 x 60, its roof can be run on."""
    s = roof(body, belt, walk, long, 0.6)
    s.add(box(-8.2, 8.2, 3.0, 7.0, 1.4, long - 0.8, body + '_d', 0.8), box(-8.4, 8.4, 5.6, 7.2, 1.0, long - 0.6, belt, 0.5))
    cab = long - 19 if front else long - 0.6
    r, n, y = 7.5, 14, 14.7
    ring = lambda z, q=r: [V((q * cos(2 * pi * k / n), y + q * sin(2 * pi * k / n), z)) for k in range(n)]
    z0 = 2.4 if front else 1.2
    s.add(loft([ring(z0, r * 0.95), ring(z0 + 0.9), ring(cab, r)], boiler, 50, caps=False, fade=Fade(0.1, 1)))
    for z in ([12, 24, 36] if front else [9, 23, 37, 51]):
        s.add(loft([ring(z, r - 0.1), ring(z + 0.4, r + 0.45), ring(z + 2.0, r + 0.45), ring(z + 2.4, r - 0.1)], belt, 40, caps=False))
    for z in ([9, 21.5, 34] if front else [4, 30, 56]):       # posts of the roof
        for x in (-7.6, 7.6):
            s.add(box(x - 0.6, x + 0.6, 6.8, 23.2, z - 0.7, z + 0.7, 'cream', 0.3, '-y +y'))
    for x, side in ((-8.1, '-x'), (8.1, '+x')):
        for z in (8, 19, 30, 46) if front else (9, 21, 39, 51):
            s.add(face(wheel(2.8, 'wood_l', belt), side, x * 0.86, 2.9, z))
    if front:
        s.add(box(-8.1, 8.1, 6.8, 23.4, cab, long - 1.0, body, 0.8, '-y +y'))
        for x, side in ((-8.1, '-x'), (8.1, '+x')):
            s.add(face(relief(arch(10, 9.4, 6), [(0, -0.2), (0.2, 0.6), (1.0, 0.6), (1.1, 0.05)], 'cream', cap_colour='glass_w'), side, x, 11.4, (cab + long) / 2 - 0.5))
        # the face: cut log with rings, leaf emblem, two large lamps, a rounded ram of planks
        s.add(face(log_end(r * 0.97, 4, 'wood_l', boiler, 14, 0.14, 'plank'), '-z', 0, y, 2.2))
        leaf_ = [(0, -3.0), (1.7, -1.6), (2.1, 0.2), (1.4, 2.0), (0, 3.6), (-1.4, 2.0), (-2.1, 0.2), (-1.7, -1.6)]
        s.add(sign(disc(4.2, 14), 0, y, 1.9, belt, 0.5), sign(disc(3.5, 14), 0, y, 1.45, body + '_d', 0.2), sign([(a * 0.82, b * 0.82) for a, b in leaf_], 0, y, 1.3, 'white', 0.4))
        for x in (-5.7, 5.7):
            s.add(face(relief(disc(2.5, 12), [(0, -3.6), (0, 0.4), (0.45, 0.9), (0.7, 0.65)], ['cream', 'white', 'white'], cap_colour='glass_w'), '-z', x, 20.4, 0.9))
        s.add(box(-8.3, 8.3, 1.4, 5.4, 0.2, 3.0, belt, 0.9), box(-4.6, 4.6, 0.6, 3.4, 0.0, 2.4, 'cream', 0.7))
    else:
        for z, side in ((1.2, '-z'), (long - 0.6, '+z')):
            s.add(face(log_end(r * 0.97, 3, 'wood_l', boiler, 14, 0.14, 'plank'), side, 0, y, z))
    return s


def timber_train(body='violet', belt='orange', walk='violet_l', front=True, long=60.0):
    """Wagon with three giant logs under a running deck."""
    s = roof(body, belt, walk, long, 0.6)
    s.add(box(-8.2, 8.2, 3.0, 6.6, 1.4, long - 0.8, body + '_d', 0.8), box(-8.4, 8.4, 5.2, 6.8, 1.0, long - 0.6, belt, 0.5))
    for k, (x, y, r, c) in enumerate(((-4.05, 10.7, 4.0, 'trunk'), (4.05, 10.7, 4.0, 'trunk_l'), (0, 17.9, 4.2, 'trunk'), (-6.3, 18.3, 2.0, 'trunk_l'), (6.3, 18.3, 2.0, 'trunk'))):
        n = 12 if r > 3 else 9
        ring = lambda z, q: [V((x + q * cos(2 * pi * j / n), y + q * sin(2 * pi * j / n), z)) for j in range(n)]
        za, zb = (2.6, 3.4, 1.8, 3.0, 2.4)[k], long - (1.6, 1.0, 2.0, 1.4, 1.8)[k]
        s.add(loft([ring(za, r), ring(zb, r)], c, 50, caps=False, fade=Fade(0.15, 1)))
        s.add(face(log_end(r, 3 if r > 3 else 2, 'wood_l', c, n, 0.16), '-z', x, y, za))
        s.add(face(log_end(r, 2, 'wood_l', c, n, 0.16), '+z', x, y, zb))
    for z in (7, 22, 38, 53):
        for x in (-8.0, 8.0):
            s.add(box(x - 0.65, x + 0.65, 6.4, 23.2, z - 0.8, z + 0.8, 'cream', 0.3, '-y +y'))
    for x, side in ((-8.1, '-x'), (8.1, '+x')):
        for z in (9, 20, 40, 51):
            s.add(face(wheel(2.8, 'wood_l', belt), side, x * 0.86, 2.9, z))
    if front:
        for x in (-6.2, 6.2):
            s.add(face(relief(disc(2.6, 12), [(0, -3.0), (0, 0.4), (0.45, 0.9), (0.7, 0.65)], ['cream', 'white', 'white'], cap_colour='glass_w'), '-z', x, 5.6, 0.8))
        s.add(box(-8.3, 8.3, 1.0, 3.4, 0.2, 3.0, belt, 0.9))
        s.add(face(slab(rect(9.0, 3.0, 1.2, 2), 0, 0.9, 'cream', 0.35), '-z', 0, 24.2, 0.8), sign([(-3.2, 0), (-1.6, 1.0), (0.8, 1.1), (3.2, 0), (0.8, -1.1), (-1.6, -1.0)], 0, 24.2, 0.0, belt, 0.25))
    return s


def barrow(c='berry'):
    """Harvest cart with a giant pumpkin: small vehicle."""
    s = face(relief([(-7.4, 1.0), (7.4, 1.0), (7.8, 4), (7.8, 20), (7.2, 22), (-7.2, 22), (-7.8, 20), (-7.8, 4)], [(1.4, 3.0), (0.2, 3.6), (-0.5, 8.6), (-0.8, 9.4), (0.0, 9.6), (0.8, 9.2), (1.4, 7.0)], [c + '_d', c, 'yellow', 'yellow', 'yellow', 'wood'], cap_colour='wood_d'), '+y')
    for x, side in ((-7.6, '-x'), (7.6, '+x')):
        for z in (6.4, 17.2):
            s.add(face(wheel(3.3, 'wood_l', 'yellow'), side, x, 3.3, z))
    for k in range(9):                                        # ribs of the pumpkin
        a = 2 * pi * k / 9
        s.add(ball(3.0 * cos(a), 10.4, 11.4 + 3.2 * sin(a), 3.2, 4.6, 3.2, ('orange', 'orange')[k % 2], 3, 0.95))
    s.add(tube([(0, 14, 11.4), (0.3, 16, 11.2), (1.4, 17.4, 10.8)], [1.0, 0.8, 0.9], 'leaf_d', 6), puff(-5.2, 8.6, 5.0, 2.3, 'crown_l', 0.8, 8), ball(4.8, 9.4, 4.6, 1.7, c='yellow', n=3), ball(5.4, 9.2, 18.2, 1.9, c='coral_l', n=3), puff(-4.8, 8.8, 18.6, 2.5, 'crown', 0.8, 8))
    for x in (-5.0, 5.0):
        s.add(face(relief(disc(1.7, 10), [(0, -0.8), (0, 0.5), (0.35, 0.8), (0.55, 0.6)], 'white', cap_colour='glass_w'), '-z', x, 6.3, 0.9))
    s.add(sign(rect(4.6, 2.4, 1.0, 2), 0, 6.3, 0.9, 'cream', 0.4))
    return s


# ---------------------------------------------------------------- boar
BONES = {'body': (None, (0, 7.0, 11.5)), 'chest': ('body', (0, 7.2, 7.6)), 'head': ('chest', (0, 7.8, 5.4)), 'tail': ('body', (0, 8.6, 16.4)),
         **{k: v for n, x, z, p in (('front_left', -2.6, 6.8, 'chest'), ('front_right', 2.6, 6.8, 'chest'), ('back_left', -2.5, 14.2, 'body'), ('back_right', 2.5, 14.2, 'body'))
            for k, v in ((n, (p, (x, 5.2, z))), (n + '_shin', (n, (x, 2.6, z))))}}


def boar():
    """Young boar that storms against the runner: looks to -z, snout at z = 0, 12 high. 12 bones."""
    fur, dark, pale = 'trunk_l', 'birch_d', 'cream'
    body, legs, head, tail = Shape(), {}, Shape(), Shape()
    rings = []
    for z, y, rx, ry in ((3.8, 7.6, 2.4, 2.4), (4.8, 7.6, 4.2, 4.1), (7.4, 7.7, 5.1, 4.9), (10.6, 7.2, 4.9, 4.5), (13.6, 7.0, 4.5, 4.1), (15.8, 7.1, 3.3, 3.1), (16.8, 7.2, 1.3, 1.3)):
        rings.append([V((rx * cos(2 * pi * k / 12), y + ry * sin(2 * pi * k / 12), z)) for k in range(12)])
    body.add(loft(rings, fur, 80, fade=Fade(0, 1, 0.4)))
    for x, w in ((-3.0, 0.9), (3.0, 0.9)):                      # pale stripes of a young boar
        line = [(x * k, 7.4 + y, z) for k, y, z in ((0.9, 3.5, 7.0), (1.0, 3.1, 10.0), (0.95, 2.75, 13.0), (0.7, 2.2, 15.2))]
        body.add(tube(line, [0.4, 0.75, 0.7, 0.3], pale, 6))
    for k, (y, z, r) in enumerate(((12.0, 5.4, 1.5), (12.7, 7.4, 1.9), (12.2, 9.8, 1.7), (11.5, 12.0, 1.4), (10.8, 14.0, 1.1))):   # crest
        body.add(lathe([(r * 0.75, -r), (r * 0.9, 0), (r * 0.5, r * 0.9), (0, r * 1.5)], dark, 7, 80, caps=False).size(0.62, 1, 1.15).turn('x', 30).move(0, y - 0.7, z))
    for name, (parent, (x, y, z)) in BONES.items():
        if name.endswith(('left', 'right')):
            legs[name] = lathe([(0, 0), (1.25, 0), (1.45, 0.4), (1.25, 1.5), (1.05, 1.6), (1.0, 2.4), (1.35, 3.4), (1.8, 4.8), (1.2, 6.2)], ['ink_l', 'ink_l', 'ink_l', 'ink_l', fur, fur, fur, fur], 8, 60, caps=False).move(x, 0, z)
    tail.add(tube([(0, 8.6, 16.2), (0.2, 9.6, 17.4), (0.9, 10.4, 17.6), (0.6, 11.2, 17.2)], [0.5, 0.4, 0.4, 0.3], fur, 6), ball(0.5, 11.6, 17.1, 0.8, 0.9, 0.8, dark, 2))
    head.add(ball(0, 7.6, 4.2, 4.0, 3.8, 3.5, fur, 5, 0.9), tube([(0, 6.5, 2.4), (0, 6.3, 0.9)], [2.3, 1.95], fur, 10), tube([(0, 6.3, 0.7), (0, 6.3, 0.25)], [2.0, 1.85], 'bloom_p', 10))
    head.add(clump([(0, 11.0, 4.4, 1.4), (-0.9, 10.9, 3.5, 1.0), (0.9, 10.8, 3.6, 1.0)], dark, 2), face(slab([(0, 0), (1.5, 1.4), (1.3, 3.2), (0, 4.2), (-1.0, 2.8), (-1.0, 1.2)], -0.2, 0.2, 'leaf', 0.1), '-z').turn('z', -24).move(0.6, 11.6, 4.0))
    for d in (-1, 1):
        head.add(ball(d * 0.65, 6.4, -0.5, 0.34, 0.5, 0.2, 'birch_d', 2))
        head.add(ball(d * 1.95, 8.8, 1.45, 1.2, 1.4, 0.75, 'white', 4), ball(d * 1.65, 8.6, 0.85, 0.7, 0.9, 0.4, 'ink', 3), ball(d * 1.42, 9.0, 0.55, 0.24, 0.27, 0.2, 'white', 2))
        head.add(tube([(d * 0.8, 9.9, 0.8), (d * 2.0, 10.4, 0.95), (d * 3.0, 10.5, 1.7)], [0.4, 0.55, 0.35], dark, 5))
        head.add(tube([(d * 1.7, 5.4, 1.2), (d * 2.7, 5.4, 0.7), (d * 3.2, 6.5, 0.4), (d * 3.1, 7.5, 0.5)], [0.55, 0.55, 0.42, 0.12], 'white', 6))
        head.add(lathe([(1.3, 0), (1.5, 0.9), (1.0, 2.2), (0, 3.2)], fur, 7, 80, caps=False).size(1, 1, 0.5).turn('z', -38 * d).move(d * 2.6, 10.0, 4.6), lathe([(0.8, 0.4), (0.9, 1.0), (0, 2.5)], 'bloom_p', 6, 80, caps=False).size(1, 1, 0.35).turn('z', -38 * d).move(d * 2.6, 10.0, 4.0))
    parts = {'body': body, 'head': head, 'tail': tail, **legs}
    step = lambda a, b, x: max(0.0, min(1.0, (x - a) / (b - a)))

    def weights(p, part):
        if part == 'head':
            k = step(6.6, 4.6, p.z)
            return {'head': 0.2 + 0.8 * k, 'chest': 0.8 * (1 - k)}
        if part == 'tail':
            k = step(16.2, 17.4, p.z)
            return {'tail': k, 'body': 1 - k}
        if part == 'body':
            k = step(12.4, 7.6, p.z)
            return {'chest': k, 'body': 1 - k}
        top, knee = step(4.8, 6.2, p.y), step(3.1, 2.0, p.y)
        return {BONES[part][0]: top * 0.8, part: (1 - top * 0.8) * (1 - knee), part + '_shin': (1 - top * 0.8) * knee}

    def run(t):
        """Short-legged gallop: the whole body seesaws."""
        w = 2 * pi * t / 0.4
        pose = {'body': ((8 * sin(w), 0, 0), (0, 0.9 + 1.2 * sin(w + 1.1), 0)), 'chest': ((-8 * sin(w + 0.5), 0, 0), (0, 0, 0)), 'head': ((11 * sin(w + 2.4) - 3, 0, 3.5 * sin(w)), (0, 0, 0)),
                'tail': ((22 * sin(w + 2.0), 20 * sin(w), 0), (0, 0, 0))}
        for name, phase, reach in (('front_left', 0.0, 52), ('front_right', 0.6, 52), ('back_left', 2.7, 50), ('back_right', 3.3, 50)):
            a = w + phase
            pose[name] = ((reach * sin(a) + (6 if name[0] == 'f' else -4), 0, 0), (0, 0, 0))
            pose[name + '_shin'] = ((-(10 + 38 * max(0.0, cos(a))), 0, 0), (0, 0, 0))
        return pose
    m = Model(BONES, {'run': (0.4, run)})
    for name, s in parts.items():
        m.add(s, bone=lambda p, name=name: weights(p, name))
    return m


ALL = {'forest_jump': jump_barrier, 'forest_block': low_log, 'forest_roll': hollow_log, 'forest_bush': toadstools, 'forest_ramp': ramp, 'forest_cart': barrow, 'forest_boar': boar,
       'forest_train': log_train, 'forest_train_middle': lambda: log_train(front=False), 'forest_timber': timber_train, 'forest_timber_middle': lambda: timber_train(front=False)}
BAKE = {'*': dict(reach=6.0, strength=0.75)}
