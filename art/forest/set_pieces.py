"""Set pieces that fit every city: runway, speed-up strip, stairs with underpass, and a line of roofs to run on."""
import json
import os
from shape import *
from model import Part, whole
from ground import stone
from buildings import door, wall_plate
from nature import mushroom, puff
from obstacles import arrow
from runway import sweep, threshold
from spline import way


# ---------------------------------------------------------------- speed-up strip
def boost(long=60.0):
    """Strip for one lane: run over it and be faster. `arrows` is made to slide forward by up to 12 and start again."""
    base = face(relief(rect(17.4, long, 2.6, 3, 0, long / 2), [(0, 0), (0.5, 1.1), (1.5, 1.1), (1.7, 0.85)], ['white', 'white', 'white'], cap_colour='violet', fade=Fade(0.4, 0.8)), '+y')
    for x in (-8.0, 8.0):
        for k in range(6):
            base.add(bud(x, 1.25, 5 + 10 * k, 0.75, 'bulb', 6))
    for k in range(5):
        base.add(face(relief(rect(13.4, 5.8, 1.0, 1, 0, 6.1 + 12 * k), [(0, 0), (0.2, 0.08)], 'violet_l', fade=Fade(0.1, 0.4)), '+y', 0, 0.85, 0))
    marks = Shape()
    for k in range(4):
        marks.add(face(relief(arrow(10.4, 4.8, 3.4), [(0, 0), (0.3, 0.5)], ('bulb', 'bulb')[k % 2], fade=Fade(0.2 + 0.2 * k, 0.4 + 0.2 * k)), '+y', 0, 0.95, 6.6 + 12 * k))
    return [Part('strip', base), Part('arrows', marks)]


# ---------------------------------------------------------------- stairs and underpass
DEEP, RUN = 54.0, 96.0                                   # slope 0.5625
WALL, BAND = 'cream', 'teal'


def lanes(long, y=0.0, z0=0.0, row=8.0, cs=('plate', 'plate_a', 'plate_b'), seed=1):
    """Floor with three lanes between pale lines."""
    rnd, s = Random(seed), Shape()
    n = round(long / row)
    s.add(Shape([Face([V((-31, y - 0.4, z0 + 24 * k)), V((31, y - 0.4, z0 + 24 * k)), V((31, y - 0.4, min(z0 + long, z0 + 24 * k + 24))), V((-31, y - 0.4, min(z0 + long, z0 + 24 * k + 24)))], [V((0, 1, 0))] * 4, 'conc_j', Fade(0.4, 0.4)) for k in range(int(long / 24 + 0.99))]))
    for x in (-20, 0, 20):
        for k in range(n):
            s.add(stone(x - 6, x + 6, z0 + k * row, z0 + (k + 1) * row, rnd.choices(cs, (5, 2, 2))[0], y, 0.4, 0.5))
        for d in (-1, 1):
            s.add(long_strip(x + d * 6.8, 1.2, y, z0, long, 'cream'))
    for x0, x1 in ((-12.2, -7.8), (7.8, 12.2), (-30.6, -27.8), (27.8, 30.6)):
        for k in range(int(n / 2)):
            s.add(stone(x0, x1, z0 + 2 * k * row, z0 + 2 * (k + 1) * row, rnd.choice(('w_sand', 'w_sand', 'w_cream')), y, 0.4, 0.5))
    return s


def long_strip(x, w, y, z0, long, c, high=0.3):
    return face(relief(rect(w, long, 0, 1, x, z0 + long / 2), [(0, -0.3), (0.35, high)], c, fade=Fade(0.4, 0.9)), '+y', 0, y, 0)


def side_wall(d, profile, c=WALL):
    """Wall at x = 31 (d = 1) or -31; profile: outline in z and y."""
    s = face(relief([(-z * d, y) for z, y in profile], [(0, 0), (0.05, 0.1)], c, fade=Fade(0.1, 0.9)), '-x' if d > 0 else '+x', d * 31.2, 0, 0)
    return s


def stairs(down=True):
    """Street to underpass, 120 long. The game lets the runner glide along the straight line from (0, 0) to (96, -54).
    On the way up the roof ends earlier, because the camera follows behind and above the runner."""
    s, n, edge = Shape(), 16, RUN if down else 113.0
    dz, dy = RUN / n, DEEP / n
    for k in range(n):
        z, y = k * dz, -k * dy
        for x0, x1, c in ((-31, -27.6, 'w_sand'), (-27.6, -12.4, 'plate'), (-12.4, -7.6, 'w_sand'), (-7.6, 7.6, 'plate'), (7.6, 12.4, 'w_sand'), (12.4, 27.6, 'plate'), (27.6, 31, 'w_sand')):
            wide = c == 'plate'
            s.faces.append(Face([V((x0, y, z)), V((x1, y, z)), V((x1, y, z + dz - 1.1)), V((x0, y, z + dz - 1.1))], [V((0, 1, 0))] * 4, ('plate', 'plate_a')[k % 2] if wide else c, Fade(0.5, 0.6)))
            s.faces.append(Face([V((x0, y + 0.01, z + dz - 1.1)), V((x1, y + 0.01, z + dz - 1.1)), V((x1, y - 0.2, z + dz + 0.1)), V((x0, y - 0.2, z + dz + 0.1))], [V((0, 1, 0)), V((0, 1, 0)), V((0, 0.5, 1)).normalized(), V((0, 0.5, 1)).normalized()], 'yellow' if wide else 'cream', Fade(0.5, 0.8)))
            s.faces.append(Face([V((x0, y - 0.2, z + dz + 0.1)), V((x1, y - 0.2, z + dz + 0.1)), V((x1, y - dy, z + dz)), V((x0, y - dy, z + dz))], [V((0, 0, 1))] * 4, ('sky', 'sky_l')[k % 2] if wide else 'w_sand', Fade(0.2, 0.7)))
    s.add(lanes(24, -DEEP, RUN, 8))
    for d in (-1, 1):
        s.add(side_wall(d, [(0, -3), (0, 1.2), (120, 1.2), (120, -DEEP - 1), (RUN, -DEEP - 1)]))
        band = [(25.6, 0.6), (RUN, 15 - DEEP), (120, 15 - DEEP), (120, 18 - DEEP), (RUN, 18 - DEEP), (30.9, 0.6)]
        s.add(face(relief([(-z * d, y) for z, y in band], [(0, 0), (0, 0.5)], BAND, fade=Fade(0.2, 0.8)), '-x' if d > 0 else '+x', d * 31.2, 0, 0))
        s.add(tube([(d * 29.6, 8.4, 0.5), (d * 29.6, 8.4 - 0.2, 2), (d * 29.6, -DEEP + 8.4, RUN), (d * 29.6, -DEEP + 8.4, 119)], 0.75, BAND, 7, ends=False))
        for k in range(6):
            z = 4 + 18 * k
            y = -z * DEEP / RUN if z < RUN else -DEEP
            s.add(tube([(d * 29.6, y, z), (d * 29.6, y + 8.2, z)], 0.55, 'white', 5, ends=False))
        s.add(box(min(d * 30.2, d * 33.4), max(d * 30.2, d * 33.4), 0, 6.4, 0, edge + 6, 'cream', 0.8, '-y'), box(min(d * 29.8, d * 33.8), max(d * 29.8, d * 33.8), 5.6, 7.4, -0.6, edge + 6, BAND + '_d', 0.6))
        for k in range(5):
            s.add(box(min(d * 29.6, d * 34), max(d * 29.6, d * 34), 0, 9.4, 24 * k - 2, 24 * k + 2, 'white', 0.7, '-y'), ball(d * 31.8, 10.8, 24 * k, 1.9, c='bulb', n=3))
    # head wall over the opening: clear height 48 above the floor
    s.add(face(slab([(-33, -6), (33, -6), (33, 1.0), (14, 1.0), (12, 7.6), (-12, 7.6), (-14, 1.0), (-33, 1.0)], -7, 0, 'cream', 0.7), '-z', 0, 0, edge), box(-33, 33, -8.2, -5.6, edge - 1.2, edge + 3, BAND, 0.7))
    s.add(face(relief(rect(20, 7.2, 2.4, 3), [(0, 0), (0.2, 0.7), (0.8, 0.7), (1.0, 0.3)], 'white', cap_colour=BAND + '_d'), '-z', 0, 2.6, edge - 0.2))
    steps = [(-4.6, -1.9), (-4.6, 1.9), (-2.2, 1.9), (-2.2, 0.7), (0.2, 0.7), (0.2, -0.6), (2.6, -0.6), (2.6, -1.9)]
    s.add(face(emblem([steps, stroke([(1.2, 1.9), (4.6, 1.9), (4.6, -0.8)], 0.9, 1), [(3.2, -0.4), (6.0, -0.4), (4.6, -2.2)]], ['white', 'yellow', 'yellow'], 0.4, 0.3), '-z', 0, 2.6, edge - 0.2))
    if down:
        s.add(tube_roof(24, RUN))
    if not down:                                          # the same piece, run through from the other end
        s.turn('y', 180).move(0, 0, 120)
    return s


def tube_roof(long, z0=0.0, y=-6.0):
    """Ceiling with two rows of light."""
    s = Shape([Face([V((-31.2, y, z0 + a)), V((31.2, y, z0 + a)), V((31.2, y, z0 + b)), V((-31.2, y, z0 + b))], [V((0, -1, 0))] * 4, 'w_cream', Fade(0.2, 0.3)) for a, b in ((k, min(long, k + 30)) for k in range(0, int(long), 30))])
    for x in (-10, 10):
        for k in range(int(long / 12)):
            s.add(box(x - 1.8, x + 1.8, y - 0.9, y + 0.2, z0 + 1.6 + 12 * k, z0 + 10.4 + 12 * k, 'bulb', 0.5, '+y'))
    return s


def underpass(long=120.0):
    """Tube under the street: floor at y = -54, clear height 48. Ribs, tiles, posters, lights."""
    s = lanes(long, -DEEP, 0, 10)
    y0, y1 = -DEEP, -6.0
    for d in (-1, 1):
        side = '-x' if d > 0 else '+x'
        wall = lambda a, b, c, out, z0=0.0, z1=long: s.add(face(relief([(-d * z0, a), (-d * z1, a), (-d * z1, b), (-d * z0, b)], [(0, 0), (0, out)], c, fade=Fade(0.2, 0.8)), side, d * 31.2, 0, 0))
        s.faces += [Face([V((d * 31.2, y0, z)), V((d * 31.2, y0, z + 30)), V((d * 31.2, y1, z + 30)), V((d * 31.2, y1, z))], [V((-d, 0, 0))] * 4, WALL, Fade(0.1, 0.9)) for z in range(0, int(long), 30)]
        wall(y0, y0 + 5, 'w_stone', 0.9), wall(y0 + 15, y0 + 18, BAND, 0.5), wall(y0 + 19, y0 + 20.2, 'yellow', 0.4)
        for k in range(4):                                 # ribs that close into an arch
            z = 15 + 30 * k
            s.add(box(min(d * 28.4, d * 31.4), max(d * 28.4, d * 31.4), y0, y1 - 7, z - 1.8, z + 1.8, 'white', 0.7, '-y +y'), face(slab([(d * 28.4, y1 - 8), (d * 31.4, y1 - 8), (d * 31.4, y1), (d * 18, y1), (d * 18, y1 - 1.6), (d * 24.5, y1 - 3.2)][::d], -1.8, 1.8, 'white', 0.5), '-z', 0, 0, z))
            s.add(ball(d * 27.8, y0 + 25, z, 1.7, c='bulb', n=3))
        for k, c in enumerate(('violet', 'orange', 'sky_d', 'berry')):
            z = 30 * k + (0 if k else 120)
            z = 30 * k + 30 if k < 3 else 3
            if 8 < z < long - 8:
                s.add(face(relief(rect(15, 14, 1.2, 2, -d * z, y0 + 31), [(0, 0), (0.2, 0.6), (0.9, 0.6), (1.0, 0.3)], 'white', cap_colour=c), side, d * 31.2, 0, 0))
                s.add(face(emblem([(star(4.2, 0.5, 5, -d * z, y0 + 31, 0.1)), disc(4.0, 12, -d * z, y0 + 31), star(4.4, 0.62, 8, -d * z, y0 + 31)][k % 3:k % 3 + 1] , ('yellow', 'cream', 'white')[k % 3], 0.3, 0.3), side, d * 31.2, 0, 0))
    return s.add(tube_roof(long))


# ---------------------------------------------------------------- roofs to run on
def shingle_lane(x, z0, z1, y, cs, rnd, row=6.0):
    """Rows of round tiles, lying like the scales of a fish."""
    s, n = Shape(), round((z1 - z0) / row)
    for k in range(n):
        for j in range(3 if k % 2 == 0 else 4):
            w = 12.4 / 3
            a = x - 6.2 + w * (j - (0.5 if k % 2 else 0))
            a0, a1 = max(x - 6.2, a), min(x + 6.2, a + w)
            m, q = (a0 + a1) / 2, (a1 - a0) / 2 - 0.14
            z = z0 + row * k
            out = [(m - q, z + row + 0.4), (m - q, z + 1.6), (m - q * 0.55, z + 0.35), (m + q * 0.55, z + 0.35), (m + q, z + 1.6), (m + q, z + row + 0.4)]
            p = [V((u, y + 0.75 - 0.7 * (v - z) / row, v)) for u, v in out]
            c = rnd.choices(cs, (5, 3, 2))[0]
            s.faces.append(Face(p, [V((0, 1, -0.1)).normalized()] * 6, c, Fade(0.55, 0.55)))
            for a_, b_ in zip(p[1:5], p[2:5]):
                s.faces.append(Face([a_, b_, b_ - V((0, 0.75, 0)), a_ - V((0, 0.75, 0))], [V((0, 0.2, -1)).normalized()] * 4, c, Fade(0.1, 0.2)))
    return s


TILES = {'terra': ('r_terra', 'r_coral', 'r_terra_d'), 'teal': ('r_teal', 'teal', 'teal_d')}


def eaves(long, high, wall, trim):
    """Sides of the long hall below the roof."""
    s = Shape()
    for d in (-1, 1):
        side = '+x' if d > 0 else '-x'
        s.add(box(min(d * 28, d * 31), max(d * 28, d * 31), 0, high - 1, 0.01, long - 0.01, wall, 0.3, '-y +y -z +z', Fade(0.2, 1)))
        s.add(box(min(d * 28.6, d * 33.2), max(d * 28.6, d * 33.2), high - 2.4, high + 0.6, 0, long, trim, 0.6, '-z +z'), box(min(d * 31, d * 33), max(d * 31, d * 33), high + 0.2, high + 2.6, 0, long, 'orange', 0.6, '-z +z -y'))
        for k in range(int(long / 20)):
            s.add(face(relief(arch(8, 12, 5, d * (10 + 20 * k), high * 0.36), [(0, 0), (0.2, 0.8), (0.9, 0.8), (1.0, 0.1)], trim, cap_colour='bulb'), side, d * 31, 0, 0))
    return s


def roof_segment(kind=0, long=60.0, high=ROOF, look='terra', wall='w_cream', trim='white'):
    """60 long, as wide as the street, as high as the carriages. Between the lanes lie panes through which the hall shines."""
    rnd, s = Random(kind + 3), eaves(long, high, wall, trim)
    s.add(Shape([Face([V((-29, high - 1.1, z)), V((29, high - 1.1, z)), V((29, high - 1.1, z + 30)), V((-29, high - 1.1, z + 30))], [V((0, 1, 0))] * 4, trim, Fade(0.3, 0.3)) for z in (0, 30)]))
    for x in (-20, 0, 20):
        s.add(shingle_lane(x, 0, long, high - 0.35, TILES[look], rnd))
    for x in (-10, 10):
        for k in range(4):
            s.add(face(relief(rect(6.4, 13.6, 1.0, 2, x, 7.5 + 15 * k), [(0, -0.2), (0.2, 0.35), (0.9, 0.35), (1.0, 0.1)], trim, cap_colour='bulb' if (k + kind + (x > 0)) % 2 else 'glass'), '+y', 0, high, 0))
    for d, z, t in (((-1, 14, 0), (1, 44, 1)) if kind == 0 else ((1, 12, 0), (-1, 40, 2))):
        x = d * 31.5
        if t == 0:                                         # chimney
            s.add(box(x - 2.6, x + 2.6, high, high + 13, z - 3, z + 3, 'w_brick', 0.6, '-y'), box(x - 3.3, x + 3.3, high + 11.4, high + 14, z - 3.7, z + 3.7, 'w_stone', 0.6), lathe([(1.3, 0), (1.6, 3), (1.0, 3)], 'r_terra', 8, caps=False).move(x, high + 14, z))
        elif t == 1:                                       # water tank
            s.add(lathe([(3.8, 0), (4.0, 1), (4.0, 8), (4.4, 8.2), (0, 12)], ['wood', 'wood', 'wood', 'r_teal'], 11, 45, caps=False).move(x, high + 4, z), *(box(x + a - 0.5, x + a + 0.5, high, high + 5, z + b - 0.5, z + b + 0.5, 'iron', 0, '-y +y') for a in (-2.4, 2.4) for b in (-2.4, 2.4)))
        else:                                              # flower tub
            s.add(box(x - 2.2, x + 2.2, high, high + 4.4, z - 7, z + 7, 'wood', 0.6, '-y'), puff(x, high + 4, z - 3.5, 3.2, 'crown', 0.8, 8), puff(x, high + 4, z + 3.5, 3.2, 'crown_l', 0.8, 8), *(bud(x - 1.4 * d, high + 6.4, z - 5 + 3.4 * k, 1.0, ('bloom_p', 'bloom_y')[k % 2], 6) for k in range(4)))
    return s


def roof_ramp(up=True, long=48.0, high=ROOF, trim='white'):
    """All three lanes up to the roofs or down again, slope 0.6."""
    s = Shape()
    a = degrees(atan2(high, long))
    for x in (-20, 0, 20):
        n = 8
        for k in range(n):
            z0, z1 = long * k / n, long * (k + 1) / n
            q = lambda z: high * z / long
            s.add(face(slab([(-z0, q(z0) - 1.0), (-z0, q(z0)), (-z1 + 0.25, q(z1 - 0.25)), (-z1 + 0.25, q(z1 - 0.25) - 1.0)][::-1], x - 7.6, x + 7.6, 'leaf' if up else ('plank', 'wood_l')[k % 2], 0.25, Fade(0.5, 0.9)), '-x'))
        for k in range(4 if up else 0):
            z = 6.5 + 11.4 * k
            s.add(face(relief(arrow(8.4, 3.4, 2.4), [(0, 0), (0.2, 0.35)], 'white', fade=Fade(0.6, 0.9)), '+y').turn('x', -a).move(x, high * z / long, z))
    for x in (-30.4, -10, 10, 30.4):
        w = 2.0 if abs(x) < 20 else 2.6
        g = 1.2 if abs(x) < 20 else 3.4
        s.add(face(slab([(0, -0.2), (0, g * 0.7), (-1.2, g), (-long + 0.6, high + g), (-long, high + g), (-long, high - 2), (-long, 0)][::-1] if abs(x) > 20 else [(0, -0.2), (0, g * 0.7), (-1.2, g), (-long, high + g * 0.6), (-long, high - 2)][::-1], -w, w, trim, 0.5), '-x', x, 0, 0))
    for d in (-1, 1):
        for k in range(2):
            z, h = 26 + 13 * k, 9 + 6 * k
            s.add(face(relief(arch(7, h, 5, d * z, 1), [(0, 0), (0.2, 0.7), (0.9, 0.7), (1.0, 0.1)], 'cream_d', cap_colour='bulb'), '+x' if d > 0 else '-x', d * 33.0, 0, 0))
    if not up:
        s.turn('y', 180).move(0, 0, long)
    return s


def roof_front(high=ROOF, wall='w_cream', trim='white'):
    """The end of the hall below the roofs. Each lane has a climbing wall, so that nobody wonders where the way goes on."""
    rnd, s = Random(5), Shape()
    s.add(box(-31, 31, 0, high - 1, 0, 2, wall, 0.4, '+z +y', Fade(0.2, 1)), box(-33.2, 33.2, high - 2.4, high + 0.2, -1.0, 2, trim, 0.6, '+z'))
    for x in (-20, 0, 20):
        s.add(face(relief(rect(15.4, 25, 1.2, 2, 0, 13), [(0, 0), (0.3, 0.7), (1.1, 0.7), (1.3, 0.3)], trim, cap_colour='leaf'), '-z', x, 0, 0))
        s.add(face(relief(arrow(11, 5.6, 3.6), [(0, 0), (0.2, 0.35)], 'white', fade=Fade(0.6, 0.9)), '-z', x, 13, -0.3))
        for k in range(12):
            side = k % 2 * 2 - 1
            s.add(puff(x + side * rnd.uniform(3.4, 6), 2.5 + 1.9 * k, -0.6, rnd.uniform(0.65, 0.9), ('yellow', 'coral', 'sky_d', 'violet')[k % 4], 0.8, 6))
    return s


def hillside(points='hillside.json'):
    job = json.load(open(os.path.join(os.path.dirname(__file__), points)))
    return sweep(threshold(way(job['points'], 8.0, job['bank'])), ground=job['ground'])


def knoll():
    """The hill inside the loop: slope with ledges, burrows and toadstools. Stands at (180, 0, 220) beside the runway's first point."""
    rnd, s, n = Random(4), Shape(), 30
    line = [(170, -4), (150, 4), (137, 9), (121, 30), (117, 33), (99, 56), (95, 59), (77, 82), (74, 85), (59, 106), (54, 108), (38, 126), (18, 134), (0, 136)]
    wave = lambda a, y: 1 + 0.012 * sin(3 * a + y * 0.05) + 0.012 * sin(7 * a - y * 0.08)
    rings = [[V((r * wave(2 * pi * k / n, y) * cos(2 * pi * k / n), y, r * wave(2 * pi * k / n, y) * sin(2 * pi * k / n))) for k in range(n)] for r, y in line]
    s.add(loft(rings, ['turf', 'turf', 'turf_l', 'turf', 'turf_l', 'turf', 'turf_l', 'turf', 'turf_l', 'turf', 'turf_l', 'turf_l', 'turf_l'], 60, False, Fade(0.1, 0.9, 0.6)))
    edge = lambda y: 140 - 0.815 * (y - 8)                  # how far the slope reaches at a height
    for k in range(48):
        a, y = (137.5 * k) % 360, 12 + 112 * ((k * 0.618) % 1)
        road = 8 + 92 * ((180 - a) % 360) / 360
        if road - 16 < y < road + 3:
            continue                                       # keep the road free
        r, t = edge(y) - 5, radians(a)
        s.add(puff(r * cos(t), y - 1, r * sin(t), rnd.uniform(4.5, 7.5), ('crown', 'crown_l', 'crown')[k % 3], 0.9, 9))
        if k % 2 == 0:
            s.add(mushroom((r + 1) * cos(t + 0.12), y - 2, (r + 1) * sin(t + 0.12), rnd.uniform(3.5, 5.5), rnd.uniform(8, 12), ('cap', 'cap_v')[k // 2 % 2], seed=k, n=9))
    for k, c in enumerate(('teal_d', 'violet_d', 'orange_d', 'berry_d', 'sky_d', 'teal_d', 'violet_d')):
        a = 150 - 360 * k / 7                               # front doors above the road
        y = 8 + 92 * ((180 - a) % 360) / 360 + 5
        d = group(wall_plate(arch(17, 18, 6), 0, -1, 0, [(0, -14), (0, 1.6), (1.8, 1.6), (2.0, 0.6)], 'trunk_l', 'w_cream'), door(0, 0, 8.5, 13.5, -0.8, c, 'birch'), puff(0, 17, 9, 9, 'crown_l', 0.6, 9))
        s.add(d.move(0, 0, -edge(y) + 3).turn('y', -a - 90).move(0, y, 0))
    return s


def vale():
    """Meadows with woods and a pond around the hill, 1400 wide, and ranges behind."""
    rnd, s = Random(7), Shape()
    s.add(lathe([(700, -6), (420, -1), (0, 0)], ['turf', 'turf'], 24, 80, caps=False))
    blot = lambda x, z, r, c, y, q=0.7: s.add(face(relief([(r * (1 + 0.16 * sin(3 * t + x)) * cos(t), r * q * (1 + 0.12 * cos(2 * t + z)) * sin(t)) for t in [2 * pi * k / 14 for k in range(14)]], [(0, -2), (3, y)], c, fade=whole(0.45, 0.6)), '+y', x, 0, z))
    for x, z, r in ((-330, -60, 90), (-60, -330, 110), (240, -260, 80), (330, 60, 90), (-300, 230, 100), (60, 360, 90)):
        blot(x, z, r, 'turf_l', 0.5)
    blot(-20, -262, 62, 'sand', 0.9), blot(-20, -262, 52, 'sea_l', 1.2), blot(-26, -258, 34, 'sea', 1.5)
    for k in range(74):
        a, r = 2.4 * k, 205 + 430 * (k / 74) ** 1.15
        x, z = r * cos(a), r * sin(a)
        if abs(x + 180) < 62 and z < 0 or abs(x + 105) < 58 and z > 0 or (x + 20) ** 2 + (z + 262) ** 2 < 76 ** 2:
            continue                                       # the road comes and goes here; the pond
        h, c = rnd.uniform(12, 19), ('crown', 'crown', 'crown_l')[k % 3]
        if k % 4 == 3:
            s.add(lathe([(h * 0.7, h * 0.4), (h * 0.45, h * 1.4), (h * 0.55, h * 1.35), (0, h * 3.2)], 'pine', 8, 50, caps=False).move(x, 0, z))
        else:
            s.add(tube([(x, -2, z), (x, h * 1.2, z)], [h * 0.24, h * 0.16], 'trunk', 5, ends=False), puff(x, h * 1.55, z, h, c, 0.9, 8), puff(x + h * 0.5, h * 2.1, z - h * 0.3, h * 0.62, 'crown_l', 0.9, 8))
    for k in range(16):
        a = 2 * pi * k / 16
        s.add(puff(690 * cos(a), -10, 690 * sin(a), rnd.uniform(130, 190), 'crown_far', 0.62, 10))
    return s


ALL = {'runway_hillside': hillside, 'runway_loop': lambda: hillside('loop.json'), 'runway_knoll': knoll, 'runway_vale': vale, 'boost_strip': boost, 'stairs_down': stairs, 'stairs_up': lambda: stairs(False), 'underpass': underpass,
       'roof_up': roof_ramp, 'roof_run': roof_segment, 'roof_run_b': lambda: roof_segment(1), 'roof_down': lambda: roof_ramp(False), 'roof_front': roof_front}
BAKE = {'*': dict(reach=8.0, strength=0.75, ground=False), **{name: dict(reach=6, strength=0.5, ground=False) for name in ('runway_hillside', 'runway_loop')}, 'boost_strip': dict(reach=2, strength=0.5, ground=False)}
