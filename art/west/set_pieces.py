"""Pieces of the special moments: cart ride, jump pads, rope swing, boulder, bull, pogo stick, and the ways in and out of the mine."""
from shape import *
from buildings import rows
from model import Model, Part
from mine_obstacles import cart_wheels, tub
from obstacles import arrow
from rocks import *
import west_houses                                         # adds the town's emblems
from west_obstacles import lantern, log


# ---------------------------------------------------------------- cart ride
def cart(ride=True):
    """12 wide. Origin under its middle; the rider's feet stand at y = 3.1."""
    s = group(tub('teal_d', 'yellow', 12, 17, 1.7, 6.6, 'wood_d', 'teal', 4 if ride else 3), cart_wheels())
    for z in (5.6, 11.4):                                 # iron bands
        for d, side in ((-1, '-x'), (1, '+x')):
            s.add(face(relief([(-0.6, 1.9), (0.6, 1.9), (0.6, 5.2), (-0.6, 5.2)], [(0, -0.6), (0.1, 0.35)], 'steel'), side, d * 5.5, 0, z))
    s.add(face(relief(disc(1.9, 12), [(0, -0.8), (0.1, 0.2), (0.4, 0.4)], 'white', cap_colour='teal_l'), '+z', 0, 4.2, 16.5), face(emblem(paw(1.2), 'white', 0.25, 0.4, 0.05), '+z', 0, 4.2, 16.5))
    s.add(face(relief(disc(1.75, 12), [(0, -0.9), (0.1, 0.2), (0.4, 0.4)], 'white', cap_colour='teal_l'), '-z', 0, 3.6, 0.5), face(emblem(paw(1.1), 'white', 0.25, 0.4, 0.05), '-z', 0, 3.6, 0.5))
    if ride:                                              # lamp and grab rail in front
        s.add(tube([(-4.4, 6.2, 15.6), (-4.0, 8.4, 16.0), (4.0, 8.4, 16.0), (4.4, 6.2, 15.6)], 0.5, 'yellow', 6))
        s.add(lathe([(0, -1.2), (0.9, -1.1), (1.5, 0), (1.5, 0.8), (1.2, 1.0), (0, 1.3)], ['ink_l', 'yellow_d', 'yellow_d', 'yellow_d', 'lantern'], 9, caps=False).turn('x', 90).move(0, 7.3, 17.0))
    else:                                                 # wedges keep it from rolling
        for x in (-5.0, 5.0):
            s.add(face(slab([(0, 0), (2.6, 0), (0, 2.0)], -0.9, 0.9, 'wood_l', 0.2), '+x', x, 0.4, 15.6))
    return s.move(0, 0.45, -8.5)


def station(out=False, long=72):
    """Boards flush with the rails, a roofed platform on both sides. Way in: green arrows to the carts. Way out: chequers to step off."""
    s = Shape()
    rnd = Random(3)
    for x in (-20, 0, 20):
        for x0, x1, mid in ((x - 8.4, x - 6.5, False), (x - 4.9, x + 4.9, True), (x + 6.5, x + 8.4, False)):
            for k in range(9):
                c = rnd.choice(('wood_l', 'plank')) if not mid else ('leaf', 'leaf_l')[k % 2] if not out else ('wood_l', 'plank')[k % 2]
                s.add(face(relief(rect(x1 - x0 - 0.1, 7.6, 0, 1, (x0 + x1) / 2, 8 * k + 4), [(0, -0.6), (0.3, 0)], c, fade=Fade(0.45, 0.7)), '+y', 0, 0.64, 0))
        if out:
            for i in range(4):
                for j in range(4):
                    s.add(face(relief(rect(2.3, 3.4, 0, 1, x - 3.6 + 2.4 * i, 48 + 3.6 * j), [(0, 0), (0.1, 0.2)], 'teal_d' if (i + j) % 2 else 'white', fade=Fade(0.5, 0.6)), '+y', 0, 0.64, 0))
        else:
            for z in (12, 24, 36, 48):
                s.add(face(relief(arrow(7.6, 3.4, 2.4), [(0, 0), (0.2, 0.35)], 'white', fade=Fade(0.6, 0.9)), '+y', x, 0.64, z))
    for x in (-10, 10):
        s.add(box(x - 1.3, x + 1.3, -0.6, 1.0, 0.3, long - 0.3, 'white' if out else 'yellow', 0.4, '-y'))
    roof_c = 'r_teal' if not out else 'r_coral'
    for d in (-1, 1):
        p = box(31, 52, -1, 5, 0.5, long - 0.5, 'wood', 0.7, '-y')
        for k in range(6):
            p.add(face(relief(rect(20.6, 11.4, 0, 1, 41.5, 6.4 + 11.85 * k), [(0, 0), (0.3, 0.35)], ('plank', 'wood_l')[k % 2], fade=Fade(0.5, 0.7)), '+y', 0, 4.95, 0))
        p.add(box(30.6, 33.2, 4.4, 5.9, 0.2, long - 0.2, 'white' if out else 'yellow', 0.5))
        for z in (13, 59):
            p.add(box(39.1, 40.9, 5, 28, z - 0.9, z + 0.9, 'wood_d', 0.35, '-y +y'), log(40, 20, z, 34.5, 27.2, z, 0.7, 'wood_l', n=6), log(40, 20, z, 46, 28.5, z, 0.7, 'wood_l', n=6))
            p.add(tube([(34.4, 27, z), (34.4, 24.4, z)], 0.25, 'iron', 4, ends=False), lantern(34.4, 18.6, z, 1.9, 'iron'))
        line = rows((32, 26.6), (42, 33), 2, 0.7) + rows((51, 28), (42, 33), 2, 0.7)[::-1][1:] + [(51, 26.6), (42, 31), (32, 25.4)]
        p.add(face(slab([(x, y) for x, y in line], -(long - 4), -4, roof_c, 0.35, Fade(0.1, 1)), '-z'))
        # round sign over the edge, the same from both ends
        p.add(box(36.4, 37.6, 33, 46.5, 35.4, 36.6, 'wood_d', 0.3, '-y'))
        for side, k in (('-z', -1), ('+z', 1)):
            p.add(face(relief(disc(6.4, 16), [(0, -0.6), (0.1, 0.5), (0.9, 0.6), (1.0, 0.3)], ['white'] * 3 + ['teal_d' if not out else 'coral_d'], fade=Fade(0.3, 1)), side, 37, 45, 36 + k * 0.6))
            icon = [[(-3.4, 1.6), (3.4, 1.6), (2.5, -1.6), (-2.5, -1.6)], disc(1.05, 8, -1.7, -2.4), disc(1.05, 8, 1.7, -2.4)]
            p.add(face(emblem(icon, ['yellow', 'white', 'white'], 0.4, 0.35, 0.1), side, 37, 45, 36 + k * 0.6))
        if d < 0:
            p.turn('y', 180).move(0, 0, long)
        s.add(p)
    return s


def coil(r, y0, y1, c='steel', turns=3.0, thick=0.62, x=0, z=0):
    n = round(turns * 8)
    return tube([(x + r * cos(2 * pi * k / 8), y0 + (y1 - y0) * k / n, z + r * sin(2 * pi * k / 8)) for k in range(n + 1)], thick, c, 5, ends=False)


def pad():
    """Jump pad for runners. Parts: press `plate` down and squeeze `spring`, then let go."""
    base = lathe([(7.6, 0), (8.0, 0.5), (7.7, 1.5), (6.8, 1.9), (0, 1.9)], ['ink_l', 'ink_l', 'yellow', 'wood_d'], 16, caps=False)
    spring = coil(4.3, 1.9, 5.0, 'steel', 2.5)
    plate = lathe([(5.6, 4.6), (7.4, 4.9), (7.8, 5.7), (7.5, 6.6), (6.7, 6.9), (6.4, 6.7), (0, 6.8)], ['yellow_d', 'yellow', 'yellow', 'yellow', 'leaf', 'leaf'], 16, 60, caps=False)
    for z in (-2.7, 1.9):
        plate.add(face(relief(arrow(6.8, 2.8, 1.7), [(0, 0), (0.15, 0.4)], 'white', fade=Fade(0.6, 0.9)), '+y', 0, 6.75, z))
    move = lambda s: s.move(0, 0, 8)
    return [Part('base', move(base), (0, 0, 8)), Part('spring', move(spring), (0, 1.9, 8)), Part('plate', move(plate), (0, 5, 8))]


def cart_pad():
    """Jump pad for carts: rails run up a sprung ramp, 28 long. Parts as with the pad for runners; `plate` hinges at its foot."""
    base = box(-8.0, 8.0, 0, 1.6, 0.6, 27.4, 'wood_d', 0.6, '-y')
    for x in (-1, 1):
        base.add(box(x * 8.0 - 0.8, x * 8.0 + 0.8, 0, 2.6, 0.2, 27.8, 'yellow', 0.5, '-y'))
    spring = group(coil(2.2, 1.6, 8.2, 'steel', 3, 0.6, -4.4, 22.4), coil(2.2, 1.6, 8.2, 'steel', 3, 0.6, 4.4, 22.4))
    a = atan2(8.0, 27)
    plate = box(-7.4, 7.4, -1.2, 0.4, 0, 28, 'yellow', 0.5)
    for k in range(4):
        plate.add(face(relief(rect(13.4, 6.2, 0, 1, 0, 3.6 + 6.9 * k), [(0, 0), (0.25, 0.3)], ('leaf', 'leaf_l')[k % 2], fade=Fade(0.5, 0.7)), '+y', 0, 0.35, 0))
    for x in (-5.7, 5.7):
        plate.add(box(x - 0.6, x + 0.6, 0.3, 1.4, 0.2, 27.8, 'steel', 0.25, '-y'))
    for z in (5.5, 13.5, 21.5):
        plate.add(face(relief(arrow(7.4, 3.2, 2.2), [(0, 0), (0.2, 0.45)], 'white', fade=Fade(0.6, 0.9)), '+y', 0, 0.7, z))
    plate.turn('x', -degrees(a)).move(0, 1.4, 0.4)
    return [Part('base', base), Part('spring', spring, (0, 1.6, 22.4)), Part('plate', plate, (0, 1.4, 0.4))]


def swing():
    """Post between two lanes, its arm over the lane's middle. `rope` hangs straight down from its pivot and turns around x."""
    s = group(log(-10, 0, 0, -10, 66, 0, 1.7, 'wood'), log(-14.5, 61.5, 0, 5.5, 61.5, 0, 1.4, 'wood_l'), log(-10, 44, 0, -1.6, 60.4, 0, 1.0, 'wood_d'))
    s.add(box(-12.4, -7.6, 0, 2.6, -2.6, 2.6, 'ink_l', 0.7, '-y'), lathe([(1.9, 65.6), (2.1, 66.6), (1.0, 69), (0, 69.4)], 'yellow', 8, caps=False).move(-10))
    for x, y, along in ((-10, 60.4, False), (0, 0, True)):
        ring = lathe([(2.0 if not along else 1.6, 0), (2.2 if not along else 1.85, 0.55), (2.0 if not along else 1.6, 1.1), (2.2 if not along else 1.85, 1.65), (2.0 if not along else 1.6, 2.2)], 'rope', 8, 20, caps=False)
        s.add(ring.turn('z', 90).move(1.1, 61.5, 0) if along else ring.move(x, y, 0))
    s.add(lantern(-13.6, 52.6, 0, 1.9, 'iron'), tube([(-13.6, 58.4, 0), (-13.6, 60.4, 0)], 0.3, 'iron', 4, ends=False))
    rope = tube([(0, 60.5, 0), (0, 45, 0), (0, 30, 0), (0, 17.5, 0)], 0.62, 'rope', 6, ends=False)
    for y in (44, 28):
        rope.add(ball(0, y, 0, 1.15, 1.0, 1.15, 'rope', 2))
    ring = [(3.6 * cos(2 * pi * k / 14), 14 + 3.6 * sin(2 * pi * k / 14), 0) for k in range(14)]
    rope.add(tube(ring, 0.85, 'yellow', 7, closed=True), ball(0, 17.8, 0, 1.5, 1.3, 1.5, 'leaf', 3))
    for a in (0.35, 2.8, -0.75, 3.9):
        rope.add(ball(3.6 * cos(a), 14 + 3.6 * sin(a), 0, 1.15, c='leaf', n=2))
    return [Part('post', s), Part('rope', rope, (0, 61.5, 0))]


# ---------------------------------------------------------------- boulder
def boulder(r=9.0, colours=('grey_l', 'grey', 'grey_l', 'w_stone')):
    """Ball of big stone plates; rolls around its middle."""
    rnd, n = Random(11), 2
    s, bump = ball(0, 0, 0, r * 0.9, c='grey_d', n=3), {}
    for a in range(3):
        for side in (-1, 1):
            def at(i, j):
                d = [0.0] * 3
                d[a], d[(a + 1) % 3], d[(a + 2) % 3] = side, sin(pi / 4 * (2 * i / n - 1)) / sin(pi / 4), sin(pi / 4 * (2 * j / n - 1)) / sin(pi / 4)
                v = V(d).normalized()
                k = tuple(round(x, 3) for x in v)
                if k not in bump:
                    bump[k] = V([rnd.uniform(-0.2, 0.2) for _ in range(3)])
                return (v + bump[k]).normalized()
            for i in range(n):
                for j in range(n):
                    q = [at(i, j), at(i + 1, j), at(i + 1, j + 1), at(i, j + 1)]
                    edge = [(p + o) / 2 for p, o in zip(q, q[1:] + q[:1])]
                    mid = sum(q, V((0, 0, 0))).normalized()
                    ring = [p for c, e in zip(q, edge) for p in (mid.lerp(c, 0.90), e)]
                    grown = r * rnd.uniform(0.97, 1.04)
                    rings = [[mid.lerp(p, k).normalized() * grown * h for p in ring] for k, h in ((0.97, 0.88), (0.92, 0.955), (0.66, 0.99), (0.3, 1.0))]
                    polys = [[lo[k], lo[(k + 1) % 8], hi[(k + 1) % 8], hi[k]] for lo, hi in zip(rings, rings[1:]) for k in range(8)] + [rings[-1]]
                    part = skin(polys, rnd.choice(colours), 80, Fade(0.2, 1))
                    if sum((f.n[0].dot(mid) for f in part.faces[-1:]), 0) < 0:
                        for f in part.faces:
                            f.n = [-m for m in f.n]
                    s.add(part)
    return [Part('boulder', s.move(0, r, 0), (0, r, 0))]


# ---------------------------------------------------------------- bull
AHEAD = 1.3
BONES = {'body': (None, (0, 9.6, 13.5)), 'chest': ('body', (0, 10.0, 9.0)), 'head': ('chest', (0, 11.6, 6.0)), 'tail': ('body', (0, 12.0, 20.4)),
         **{k: v for n, x, z, p in (('front_left', -3.5, 8.2, 'chest'), ('front_right', 3.5, 8.2, 'chest'), ('back_left', -3.3, 17.6, 'body'), ('back_right', 3.3, 17.6, 'body'))
            for k, v in ((n, (p, (x, 8.2, z))), (n + '_shin', (n, (x, 4.0, z))))}}


def bull():
    """Runs against the runner: looks to -z, nose at z = 0. 12 bones."""
    skin_c, dark, pale = 'r_plum', 'violet_d', 'cream'
    body, legs, head, tail = Shape(), {}, Shape(), Shape()
    rings = []
    for z, y, rx, ry in ((4.6, 10.8, 2.6, 2.8), (5.6, 10.6, 4.9, 4.9), (8.2, 10.5, 6.3, 6.1), (11.4, 9.9, 5.9, 5.6), (14.8, 9.5, 5.2, 4.9), (18.0, 9.7, 5.5, 5.0), (20.2, 9.8, 4.4, 4.2), (21.2, 9.9, 2.0, 2.2)):
        rings.append([V((rx * cos(2 * pi * k / 12), y + ry * sin(2 * pi * k / 12), z)) for k in range(12)])
    body.add(loft(rings, skin_c, 80, fade=Fade(0, 1, 0.4)))
    mane = clump([(0, 14.6, 7.0, 3.4), (-3.4, 13.4, 7.2, 2.7), (3.4, 13.4, 7.2, 2.7), (0, 14.9, 10.6, 2.7)], dark, 3)
    body.add(mane)
    # blanket
    cloth = [(-6.2, 6.4), (-6.35, 10.0), (-4.9, 13.6), (-2.4, 15.1), (0, 15.5), (2.4, 15.1), (4.9, 13.6), (6.35, 10.0), (6.2, 6.4)]
    hem = lambda k, z, d=0: [V((x * k, 9.6 + (y - 9.6) * k - d, z)) for x, y in cloth]
    body.add(loft([hem(0.90, 12.0), hem(0.97, 12.2), hem(0.97, 13.0), hem(0.95, 13.1), hem(0.93, 16.4), hem(0.95, 16.5), hem(0.95, 17.3), hem(0.88, 17.5)], ['yellow', 'yellow', 'yellow', 'teal', 'yellow', 'yellow', 'yellow'], 50, caps=False))
    for name, (parent, (x, y, z)) in BONES.items():
        if name.endswith(('left', 'right')):
            front = name.startswith('front')
            legs[name] = lathe([(1.5, 9.2), (2.5, 8.2), (2.45, 6.4), (1.75, 4.6), (1.5, 4.0), (1.45, 3.2), (1.65, 2.2), (1.9, 2.1), (2.15, 0.5), (1.9, 0), (0, 0)][::-1], ['ink_l'] * 4 + [pale] * 1 + [skin_c] * 5, 8, 60, caps=False).move(x, 0, z)
    tail.add(tube([(0, 12.0, 20.2), (0, 13.6, 22.4), (0, 12.8, 24.6), (0, 10.6, 25.6)], [0.8, 0.65, 0.6, 0.55], skin_c, 6), ball(0, 9.4, 25.9, 1.2, 1.8, 1.2, dark, 3))
    head.add(ball(0, 11.0, 3.8, 4.3, 4.0, 3.7, skin_c, 5, 0.9), ball(0, 8.9, 1.4, 3.3, 2.5, 2.2, pale, 4, 0.85))
    head.add(clump([(0, 14.4, 2.6, 1.9), (-1.8, 14.2, 3.4, 1.6), (1.8, 14.2, 3.4, 1.6), (0.3, 13.0, 0.9, 1.2)], dark, 2))
    for d in (-1, 1):
        head.add(ball(d * 1.25, 9.4, -0.55, 0.55, 0.7, 0.35, 'ink', 2))
        head.add(ball(d * 2.05, 12.0, 0.85, 1.35, 1.55, 0.8, 'white', 4), ball(d * 1.75, 11.8, 0.2, 0.75, 0.95, 0.4, 'ink', 3), ball(d * 1.5, 12.25, -0.12, 0.26, 0.28, 0.2, 'white', 2))
        head.add(tube([(d * 0.9, 13.0, 0.1), (d * 2.2, 13.7, 0.35), (d * 3.3, 14.0, 1.2)], [0.5, 0.6, 0.4], dark, 5))
        head.add(tube([(d * 3.2, 13.2, 4.2), (d * 5.8, 13.6, 3.9), (d * 7.3, 15.3, 3.2), (d * 7.2, 17.8, 2.4)], [1.35, 1.25, 0.9, 0.25], pale, 8))
        head.add(ball(d * 5.4, 11.4, 4.8, 2.0, 0.95, 1.1, skin_c, 3), ball(d * 5.5, 11.4, 4.25, 1.4, 0.55, 0.8, 'bloom_p', 2))
    head.add(tube([(1.25 * cos(a), 7.6 + 1.25 * sin(a), -0.9) for a in [2 * pi * k / 10 for k in range(10)]], 0.33, 'gold', 5, closed=True))
    parts = {'body': body, 'head': head, 'tail': tail, **legs}
    step = lambda a, b, x: max(0.0, min(1.0, (x - a) / (b - a)))

    def weights(p, part):
        if part == 'head':
            k = step(7.4, 5.4, p.z)
            return {'head': 0.15 + 0.85 * k, 'chest': 0.85 * (1 - k)}
        if part == 'tail':
            k = step(20.2, 22.0, p.z)
            return {'tail': k, 'body': 1 - k}
        if part == 'body':
            k = step(15.0, 9.5, p.z)
            return {'chest': k, 'body': 1 - k}
        top, knee = step(7.4, 9.4, p.y), step(4.9, 3.3, p.y)
        return {BONES[part][0]: top * 0.8, part: (1 - top * 0.8) * (1 - knee), part + '_shin': (1 - top * 0.8) * knee}

    def run(t):
        """Gallop: hind legs push, body stretches and gathers."""
        w = 2 * pi * t / 0.5
        pose = {'body': ((5.5 * sin(w), 0, 0), (0, 1.1 + 1.3 * sin(w + 1.1), 0)), 'chest': ((-9 * sin(w + 0.5), 0, 0), (0, 0, 0)), 'head': ((10 * sin(w + 2.4) - 4, 0, 2.5 * sin(w)), (0, 0, 0)),
                'tail': ((26 * sin(w + 2.0) + 12, 14 * sin(w), 0), (0, 0, 0))}
        for name, phase, reach in (('front_left', 0.0, 46), ('front_right', 0.55, 46), ('back_left', 2.7, 44), ('back_right', 3.2, 44)):
            a = w + phase
            pose[name] = ((reach * sin(a) + (6 if name[0] == 'f' else -4), 0, 0), (0, 0, 0))
            pose[name + '_shin'] = ((-(14 + 40 * max(0.0, cos(a))) if name[0] == 'f' else -(8 + 42 * max(0.0, cos(a))), 0, 0), (0, 0, 0))
        return pose
    m = Model({k: (up, (x, y, z + AHEAD)) for k, (up, (x, y, z)) in BONES.items()}, {'run': (0.5, run)})
    for name, s in parts.items():                         # so far the nose ring stands out over z = 0
        m.add(s.move(0, 0, AHEAD), bone=lambda p, name=name: weights(p - V((0, 0, AHEAD)), name))
    return m


def pogo():
    """Pogo stick, 14 high; turns around its own middle like all pickups."""
    s = lathe([(0, 0), (1.3, 0.1), (1.5, 0.8), (1.2, 1.6), (0.7, 1.8), (0.7, 5.4)], ['ink_l', 'ink_l', 'ink_l', 'steel', 'steel'], 10, caps=False)
    s.add(coil(1.45, 1.9, 5.2, 'coral', 4, 0.36))
    s.add(lathe([(1.9, 5.0), (2.1, 5.4), (1.9, 6.0), (1.25, 6.2), (1.2, 11.2), (1.5, 11.4), (1.5, 12.4), (0.8, 12.9), (0, 13.0)], ['yellow', 'yellow', 'yellow', 'teal', 'yellow', 'yellow', 'yellow'], 12, 50, caps=False))
    for d in (-1, 1):
        s.add(box(min(d * 1.0, d * 4.6), max(d * 1.0, d * 4.6), 5.0, 6.0, -0.9, 0.9, 'yellow', 0.4), box(min(d * 2.2, d * 4.4), max(d * 2.2, d * 4.4), 5.8, 6.3, -0.8, 0.8, 'ink_l', 0.2))
        s.add(tube([(0, 12.0, 0), (d * 2.0, 12.2, 0), (d * 3.0, 12.2, 0)], 0.5, 'steel', 6, ends=False), tube([(d * 2.6, 12.2, 0), (d * 4.8, 12.2, 0)], 0.85, 'coral', 8))
    for side in ('-z', '+z'):
        s.add(face(relief(disc(1.8, 12), [(0, -0.8), (0, 0.5), (0.3, 0.8), (0.5, 0.55)], ['white', 'white', 'white', 'violet']), side, 0, 8.9, -0.8 if side == '-z' else 0.8), face(emblem([star(1.1, 0.52, 5, soft=0.1)], 'yellow', 0.3, 0.55, 0.05), side, 0, 8.9, -0.8 if side == '-z' else 0.8))
    return s


# ---------------------------------------------------------------- into the mine and out again
def mouth(layers, frame_c, rim, seed, high, sides=110, glow=None):
    """Rock face across the whole view with a timbered opening, 64 wide and free up to y = 74."""
    rnd = Random(seed)
    s = Shape()
    wall = lambda x0, x1, deep, h, y0=0.0, **k: mesa(bulges(deep, 44, -x1, -x0, rnd, 7, 24), h, y0, layers=layers, **k).turn('y', -90)
    s.add(wall(-sides, -34, 4, high * 0.86), wall(34, sides, 4, high), wall(-52, 52, 10, high * 1.12, 84, under=True, foot=0))
    s.add(wall(-62, -38, -8, 30), wall(40, 74, -9, 42), wall(-sides, -66, -12, 52))
    s.faces = [f for f in s.faces if sum(n.z for n in f.n) / len(f.n) < 0.93]
    for d in (-1, 1):
        s.add(box(d * 34 - 2.6, d * 34 + 2.6, 0, 82, -4, 2, frame_c, 0.9, '-y'), box(d * 34 - 3.5, d * 34 + 3.5, 0, 6, -5, 3, 'iron_l', 0.8, '-y'))
        s.add(face(slab([(d * 31.6, 65), (d * 31.6, 70.5), (d * 21, 79), (d * 16, 79)], -1.4, 1.4, 'wood_d', 0.5), '-z', 0, 0, -1))
        s.add(tube([(d * 34, 50, -4), (d * 35, 50.4, -9), (d * 35, 48.6, -9)], 0.6, 'iron', 5), lantern(d * 35, 38.6, -9, 3.0, 'iron'))
    s.add(box(-42, 42, 78, 84.4, -5, 3, 'wood_l', 1.2))
    for x in (-34, 34):
        s.add(box(x - 3.8, x + 3.8, 77, 85.4, -5.8, 3.6, 'iron_l', 0.7))
    return s


def mine_in():
    s = mouth(LAYERS, 'wood', 'gold', 3, 128)
    s.add(face(slab([(-17, -5), (17, -5), (19, 0), (17, 6), (0, 9.5), (-17, 6), (-19, 0)], 0, 3, 'cream', 0.8), '-z', 0, 92, -3))
    s.add(face(relief([(-15.6, -3.8), (15.6, -3.8), (17.3, 0), (15.8, 4.9), (0, 8.0), (-15.8, 4.9), (-17.3, 0)], [(0, 0), (0.15, 0.3)], 'violet_d', fade=Fade(0.3, 1)), '-z', 0, 92, -6))
    s.add(face(emblem(EMBLEMS['picks'][0](3.0), ['wood_l', 'steel', 'wood_l', 'steel'], 0.8, 0.3, 0.15), '-z', 0, 92.6, -6))
    s.add(crystals(-50, 28, -6, 11, 'gem_t', 2, 6), crystals(57, 40, -8, 13, 'gem_p', 4, 6), clump([(48, 43.4, -9, 4.0), (-44, 31.4, -9, 3.4)], 'cactus', 3))
    return s


def mine_out():
    """Seen from inside: violet rock, warm light of the canyon on the timber."""
    s = mouth(CAVE, 'wood_l', 'gold', 8, 126)
    s.add(face(relief(disc(9, 18), [(0, -2), (0.2, 1.6), (1.0, 2.0), (2.0, 1.4)], ['gold', 'gold', 'gold_d'], cap_colour='lantern'), '-z', 0, 90, -5))
    rays = [stroke([(10.6 * cos(a), 10.6 * sin(a)), (14.2 * cos(a), 14.2 * sin(a))], 2.2, 1) for a in [pi * k / 8 for k in range(0, 9)]]
    s.add(face(emblem(rays, 'gold', 1.4, 0, 0.2), '-z', 0, 90, -5))
    s.add(crystals(-50, 28, -6, 12, 'gem_p', 2, 6), crystals(57, 40, -8, 13, 'gem_t', 4, 6))
    return s


ALL = {'cart_ride': cart, 'cart_empty': lambda: cart(False), 'platform_in': station, 'platform_out': lambda: station(True), 'pad_runner': pad, 'pad_cart': cart_pad, 'swing': swing,
       'boulder': boulder, 'bull': bull, 'pogo': pogo, 'mine_entrance': mine_in, 'mine_exit': mine_out}
BAKE = {'*': dict(reach=6.0, strength=0.75), 'boulder': dict(ground=False, reach=4, strength=0.8), 'mine_entrance': dict(reach=9.0, strength=0.8), 'mine_exit': dict(reach=9.0, strength=0.8), 'pogo': dict(ground=False, reach=2.5, strength=0.7)}
