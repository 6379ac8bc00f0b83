"""Set pieces and things that move: walls to run along, vases that break, things to kick, the falling door,
the guardian with a jaw, the rolling ball. Pieces with named parts are dicts: name -> (shape, pivot)."""
import dawn, hall
from run_wall import forward, run_sign, surface, swing_up
from temple import *


# ---------------------------------------------------------------- walls to run along: violet and white, glowing arrows forward
def run_wall(look, kind='middle', long=60.0):
    """Band from y = 8 to 33 on a wall whose surface is x = 30; the foot is rounded so that one can run up."""
    stone_c, top, trim = look
    s = box(30.6, 40, -0.4, 37, 0, long, stone_c, 0.8, '-y -z +z', Fade(0.1, 1)).add(box(29.4, 41, 36, 40, 0, long, top, 1.0, '-z +z'))
    s.add(surface(long, trim, 'run', 'violet_d'))
    for k, c in enumerate(('run', 'violet', 'run')):   # big tiles, one row shifted against the next; none sticks out of the wall
        y, z = 9.3 + 7.95 * k, 0
        while z < long:
            l = min(6 if k == 1 and z == 0 else 12, long - z)
            s.add(face(relief(rect(l - 0.5, 7.4, 0, 1, 0, 3.7), [(0, 0), (0.5, 0.3)], c, fade=Fade(0.45, 0.9)), '-x', 30, y, z + l / 2))
            if l == 12:
                s.add(forward(y + 3.7, z + 6) if k == 1 else face(relief(disc(1.9, 4), [(0, 0.3), (0.4, 0.7)], 'violet_l', fade=Fade(0.5, 0.8)), '-x', 30, y + 3.7, z + 6))
            z += l
    for y in (7.4, 33.0):
        s.add(box(29.3, 31, y, y + 1.7, 0, long, 'mist', 0.5, '-z +z +x'))
    for z in range(6, int(long), 12):
        s.add(face(relief(disc(1.5, 4), [(0, 0), (1.5, 0.7)], 'globe', fade=Fade(0, 0.4)), '-x', 29.4, 38, z))
    if kind == 'middle':
        s.add(box(29.3, 31, 8, 34, 0, 2.6, top, 0.5, '-y +y +x'))
    else:
        e = 1.5 if kind == 'start' else long - 1.5
        s.add(box(28.8, 42, 0, 44, e - 1.9, e + 1.9, top, 0.9, '-y'))
        if kind == 'start':
            s.add(tube([(38, 42, 2.4), (38, 47, 2.4)], 1.4, trim, 7), run_sign('run', 38, 55, 0.6), swing_up())
        else:
            s.add(lathe([(2.2, 43.6), (2.6, 45.4), (1.2, 48), (0, 50)], 'run', 8, caps=False).move(35.4, 0, e))
    return s


RUNS = {'temple': ('ruin', 'mist', 'gold'), 'hall': ('grotto', 'violet_l', 'cap_y'), 'dawn': ('ward', 'mist', 'gold')}


# ---------------------------------------------------------------- vases that break, things to kick
def breakable(line, cols, n=9, inner='ink_l'):
    """Turned vase made of six shards that fit together: shard_1 … shard_6, each with its own middle as pivot."""
    cut, thick = len(line) // 2, 0.45
    ring = lambda r, y: [V((r * cos(2 * pi * k / n), y, r * sin(2 * pi * k / n))) for k in range(n)]
    out = [ring(r, y) for r, y in line]
    into = [ring(max(0.1, r - thick), y + (0.3 if i == 0 else 0)) for i, (r, y) in enumerate(line)]
    whole = loft(out, cols, 50, False)
    normals = {}
    for f in whole.faces:
        for p, q in zip(f.p, f.n):
            normals[tuple(round(c, 3) for c in p)] = q
    at = lambda p: normals[tuple(round(c, 3) for c in p)]
    fade, parts = whole.faces[0].fade, {}
    for half in (0, 1):
        for w in range(3):
            s = Shape()
            rows = range(0, cut) if half == 0 else range(cut, len(line) - 1)
            for i in rows:
                first = w * n // 3 + (i % 2 if 0 < i < len(line) - 2 else 0) + half     # zigzag edges
                last = (w + 1) * n // 3 + (i % 2 if 0 < i < len(line) - 2 else 0) + half
                for k in range(first, last):
                    a, b = k % n, (k + 1) % n
                    p = [out[i][a], out[i][b], out[i + 1][b], out[i + 1][a]]
                    s.faces.append(Face(p, [at(x) for x in p], cols[min(i, len(cols) - 1)], fade))
                    q = [into[i][a], into[i][b], into[i + 1][b], into[i + 1][a]]
                    s.faces.append(Face(q, [-at(x) for x in p], inner, fade))
                    for j, (u, v) in enumerate(((0, 1), (2, 3))):       # broken rims above and below
                        if (j == 0 and i == rows[0]) or (j == 1 and i == rows[-1]):
                            m = V((0, -1 if j == 0 else 1, 0))
                            s.faces.append(Face([p[u], p[v], q[v], q[u]], [m] * 4, 'cream_d', fade))
                for k, d in ((first, -1), (last, 1)):
                    k %= n
                    m = V((-sin(2 * pi * k / n), 0, cos(2 * pi * k / n))) * d
                    s.faces.append(Face([out[i][k], out[i + 1][k], into[i + 1][k], into[i][k]], [m] * 4, 'cream_d', fade))
            mid = sum((p for f in s.faces for p in f.p), V((0, 0, 0))) / sum(len(f.p) for f in s.faces)
            parts['shard_%d' % (3 * half + w + 1)] = (s, tuple(round(c, 2) for c in mid))
    return parts


VASES = {
    'vase_round': ([(2.0, 0), (3.6, 1.6), (4.3, 4.2), (3.9, 6.8), (2.2, 8.6), (1.9, 9.6), (2.8, 10.6)], ['teal', 'teal', 'gold', 'teal', 'teal', 'gold']),
    'vase_tall': ([(1.7, 0), (2.4, 1.4), (3.2, 5.4), (3.3, 8.2), (2.0, 11.4), (1.5, 13.2), (2.4, 14.4)], ['berry', 'cream', 'berry', 'berry', 'gold', 'berry']),
    'vase_wide': ([(2.6, 0), (4.2, 1.2), (5.0, 3.4), (4.7, 5.4), (3.6, 6.6), (3.4, 7.4), (4.2, 8.2)], ['orange', 'orange', 'cream', 'orange', 'orange', 'cream']),
    'vase_dawn': ([(1.9, 0), (2.6, 1.0), (3.7, 4.6), (4.0, 7.0), (3.0, 9.4), (1.7, 10.6), (2.3, 12.0)], ['sky_d', 'white', 'white', 'sky_d', 'white', 'sky_d']),
}


def kicks():
    """Small things that fly away when the runner touches them; origin on the ground, 3 to 6 high."""
    coconut = ball(0, 1.8, 0, 1.8, c='wood_d', n=3).add(*(bud(x, 2.5 + y, -1.35, 0.3, 'ink') for x, y in ((-0.5, 0.3), (0.5, 0.3), (0, -0.4))))
    bucket = lathe([(1.7, 0), (2.3, 3.6), (2.5, 3.8), (2.5, 4.3), (2.0, 4.3), (1.7, 1.0), (0, 1.0)], ['wood', 'gold', 'gold', 'wood_l', 'wood_d', 'wood_d'], 9, caps=False).add(tube([(2.3 * cos(a), 4.2 + 1.9 * sin(a), 0) for a in (0.1, 0.8, pi / 2, pi - 0.8, pi - 0.1)], 0.25, 'iron', 4))
    basket = lathe([(1.9, 0), (2.7, 1.2), (2.6, 3.0), (3.0, 3.2), (3.0, 3.8), (0, 3.6)], ['rope', 'wood_l', 'rope', 'wood_l', 'wood_l'], 9, caps=False).add(*(ball(x, 4.0, z, 1.25, c=c, n=2) for x, z, c in ((-1.1, -0.7, 'orange'), (1.2, -0.5, 'yellow'), (0.1, 1.2, 'leaf'))))
    small_drum = lathe([(0, 0), (1.9, 0), (2.2, 0.6), (2.5, 1.9), (2.2, 3.2), (1.9, 3.8), (0, 3.8)], ['cream', 'gold', 'berry', 'berry', 'gold', 'cream'], 10, 50, caps=False)
    lamp = dawn.lantern(0, 5.6, 0, 2.0, drop=0.2)
    figure = ball(0, 1.6, 0.2, 1.6, 1.6, 1.5, 'w_mint', 2, 0.85).add(head(2.0, 'frog', 'w_mint', 'ruin_a').move(0, 2.4, 0))
    toad = hall.mushroom(0, 0, 2.6, 2.6, 'cap', spots=5, n=10)
    woven = ball(0, 2.2, 0, 2.2, c='yellow', n=4).add(*(lathe([(2.12, -0.45), (2.36, -0.3), (2.36, 0.3), (2.12, 0.45)], c, 12, caps=False).turn(*t).move(0, 2.2, 0) for c, t in (('violet', ('x', 0)), ('berry', ('x', 90)), ('teal', ('z', 90)))))
    return dict(kick_coconut=coconut, kick_bucket=bucket, kick_basket=basket, kick_drum=small_drum, kick_lantern=lamp, kick_figure=figure, kick_mushroom=toad, kick_ball=woven)


# ---------------------------------------------------------------- the big moments
def stone_door():
    """Door over all three lanes. At rest it is shut; the game lifts `door` by up to 72 and lets it fall. Its foot says: roll."""
    rnd = Random(4)
    f = Shape()
    for d in (-1, 1):
        x0, x1 = sorted((d * 33, d * 54))
        f.add(box(x0, x1, 0, 84, 0, 22, 'ruin', 1.4, '-y', Fade(0.15, 1)), box(x0 - 1.3, x1 + 1.3, 0, 9, -1.3, 23, 'ruin_b', 1.0, '-y'), box(x0 - 1.3, x1 + 1.3, 40, 44, -1.3, 23, 'teal_l', 0.9), box(x0 - 1.3, x1 + 1.3, 81, 86, -1.3, 23, 'ruin_a', 1.0))
        x = (x0 + x1) / 2
        f.add(face(features(8, 'cat'), '-z', x, 24, 0), face(features(8, 'bear'), '-z', x, 62, 0), moss(x0 - 1, x0 + 12, -1.3, 10, 86, rnd, sides='-z', deep=8, wide=5))
        f.add(box(d * 40 - 4, d * 40 + 4, 84, 150, 7, 17, 'ruin_b', 1.2, '-y'), lathe([(2.2, 0), (5, 0.6), (5, 5.4), (2.2, 6)], ['gold', 'ruin_a', 'gold'], 12).turn('x', 90).move(d * 40, 146, 9))
    f.add(box(-46, 46, 150, 158, 5, 19, 'ruin_a', 1.4), box(-30, 30, 157, 163, 7, 17, 'teal_l', 1.0))
    w = 32.4
    door = box(-w, w, 0.4, 72, 7, 15.5, 'w_peach', 1.6, '', Fade(0.1, 1)).add(box(-w + 0.4, w - 0.4, 64, 70, 6, 16, 'ruin_a', 0.9))
    for i in range(12):                              # striped foot
        a, b = -w + 2 * w * i / 12, -w + 2 * w * (i + 1) / 12
        door.add(box(a, b, 0, 5.4, 5.6, 16.4, 'yellow' if i % 2 else 'ink', 0.6))
    for x in (-20, 0, 20):
        board = face(relief(rect(13, 14, 2.4, 2), [(0, -0.4), (0.2, 0.9), (1.0, 0.9), (1.1, 0.5)], 'yellow', cap_colour='ink'), '-z', x, 15, 7)
        for y in (17.2, 12.6):
            board.add(face(relief(stroke([(-3.0, 1.5), (0, -1.5), (3.0, 1.5)], 1.9), [(0, 0.5), (0.12, 0.9)], 'yellow'), '-z', x, y, 7))
        door.add(board)
    door.add(face(relief(disc(17.5, 24), [(0, -0.2), (0.4, 1.4), (2.4, 1.4), (2.8, 0.3)], ['ruin_a', 'ruin_a', 'ruin_b'], cap_colour='ruin'), '-z', 0, 43, 7), face(features(14, 'bear'), '-z', 0, 42, 6.6))
    for x in (-25.5, 25.5):
        door.add(face(relief(stroke([(x, 28), (x - 2.4, 34), (x + 2.4, 40), (x - 2.4, 46), (x, 52)], 1.8, 1), [(0, -0.1), (0.3, 0.7)], 'gold'), '-z', 0, 0, 7))
    door.add(moss(-w, -w + 18, 6, 15, 72, rnd, sides='-z', deep=7, wide=5))
    parts = {'frame': (f, (0, 0, 0)), 'door': (door, (0, 0, 11))}
    for name, d in (('chain_left', -1), ('chain_right', 1)):
        c = Shape()
        for k in range(10):
            c.add(tube([(d * 24 + (1.5 * cos(a) if k % 2 else 0), 74 + 7 * k + 4.4 * sin(a), 11 + (0 if k % 2 else 1.5 * cos(a))) for a in [2 * pi * i / 6 for i in range(6)]], 0.7, 'iron_l', 4, closed=True))
        parts[name] = (c, (d * 24, 72, 11))
    return parts


def jaw_statue():
    """Guardian that wakes up: `jaw` turns by -22 degrees round x, the lids slide up or vanish, and the gem lies free."""
    rnd = Random(6)
    s = box(-26, 26, 0, 9, 0, 44, 'ruin_b', 1.4, '-y', Fade(0.1, 1)).add(box(-24, 24, 8, 14, 2, 42, 'ruin_a', 1.2))
    s.add(box(-21, 21, 36, 74, 5, 38, 'w_mint', 3.2, '', Fade(0.15, 1)))                       # skull
    for g in (-1, 1):
        s.add(box(g * 18 - 4.2, g * 18 + 4.2, 13, 42, 8, 36, 'w_mint', 2.0, '-y'))
        ear = slab([(-6.5, -3), (6.5, -3), (5.4, 5), (1.4, 13), (-1.4, 13), (-5.4, 5)], -3.4, 3.4, 'w_mint', 1.6).add(relief([(-3.4, 0), (3.4, 0), (2.6, 4.4), (0, 9), (-2.6, 4.4)], [(0, 3), (0.5, 4.2)], 'ruin_d'))
        s.add(face(ear, '-z').turn('z', -g * 12).move(g * 16.4, 75, 19))
        s.add(face(relief(disc(6.6, 16), [(0, -0.6), (0.1, 1.8), (1.4, 2.2), (1.8, 1.2)], 'gold', cap_colour='rune', fade=Fade(0.3, 0.9)), '-z', g * 10.4, 56, 5), face(relief(disc(3.3, 12), [(0, 1.0), (0.3, 1.7)], 'ink'), '-z', g * 9.7, 55.8, 5), face(relief(disc(1.1, 8), [(0, 1.6), (0.2, 2.1)], 'white'), '-z', g * 9.7 - 1.3, 57.4, 5))
        s.add(ball(g * 6.4, 42.6, 4.4, 7.6, 5.4, 4.6, 'ruin_a', 4, 0.85, Fade(0.2, 1)))                # muzzle
        for k in (0, 1):
            s.add(face(relief(stroke([(g * 15, 45 - 3.6 * k), (g * 20.4, 46 - 4.8 * k)], 1.5, 2), [(0, -0.3), (0.3, 0.9)], 'ruin_d'), '-z', 0, 0, 5))
        s.add(lathe([(0, -6.2), (1.2, -4.6), (2.1, -1), (2.3, 1.4), (0, 1.8)], 'cream', 8, caps=False).move(g * 9.4, 36.4, 5.4))             # fangs
    s.add(face(relief([(-4.2, 50.4), (4.2, 50.4), (3.0, 46.8), (0, 44.8), (-3.0, 46.8)], [(0, 0), (0.5, 3.6), (1.4, 4.8)], 'ruin_d'), '-z', 0, 0, 3))
    s.add(box(-13.8, 13.8, 13.6, 20.5, 8, 34, 'w_mint', 1.6, '-y', Fade(0, 0.6)), box(-14.5, 14.5, 14, 40, 30, 37, 'coral_d', 0.6), box(-15, 15, 36.6, 41, 3.6, 12, 'ruin_a', 1.6))         # throat, upper lip
    for k in range(7):                               # feathers
        a = (k - 3) * 0.3
        s.add(face(slab([(-3, 0), (3, 0), (4, 13), (0, 19 - abs(k - 3)), (-4, 13)], -1.2, 1.2, ('yellow', 'teal', 'berry', 'violet', 'berry', 'teal', 'yellow')[k], 0.8), '-z').turn('z', -degrees(a)).move(17 * sin(a) * 1.1, 71 - 5 * a * a, 17))
    s.add(box(-22.4, 22.4, 69, 74.6, 3.6, 39.4, 'gold', 1.3), face(relief(disc(4, 12, 0, 71.8), [(0, 0), (0.3, 1.4), (1, 1.4), (1.2, 0.6)], 'teal', cap_colour='rune'), '-z', 0, 0, 3.6))
    s.add(moss(-26, -8, 0, 12, 9, rnd, sides='-z', deep=6, wide=4.5), fern(-21, 9, 3, 9, 6), fern(21, 9, 4, 8, 6), vine(-21, 60, 4.6, 20, rnd, flower='bloom_p'), vine(20, 56, 4.6, 14, rnd))
    j = box(-13.4, 13.4, 19, 25.4, 3.4, 33, 'w_mint', 2.0, '', Fade(0.1, 0.9)).add(box(-13.9, 13.9, 23.4, 27, 2.2, 32, 'ruin_a', 1.2), box(-10.6, 10.6, 26, 28, 8, 30, 'coral', 0.9))
    for x in (-5.6, 5.6):
        j.add(lathe([(2.0, 0), (1.8, 2), (1.0, 4.4), (0, 5.6)], 'cream', 8, caps=False).move(x, 26.4, 5.2))
    j.add(face(relief(disc(2.3, 10, 0, 21.6), [(0, -0.2), (0.4, 1.2), (1, 1.2), (1.2, 0.5)], 'gold', cap_colour='teal'), '-z', 0, 0, 3.4))
    j.move(0, -24, -32).turn('x', 13).move(0, 24, 32)
    parts = {'statue': (s, (0, 0, 0)), 'jaw': (j, (0, 24, 32)), 'gem': (lathe([(0, -4), (3.4, 0), (2.3, 2.2), (0, 2.4)], 'rune', 8, 10, caps=False).move(0, 32.2, 16), (0, 32, 16))}
    for name, g in (('lid_left', -1), ('lid_right', 1)):
        lid = relief([(6.9 * cos(a), 6.9 * sin(a)) for a in [2 * pi * k / 16 for k in range(16)]], [(0, 0.4), (0.4, 2.4), (2.4, 3.2)], 'w_mint', fade=Fade(0.4, 1))
        lid.add(relief(stroke([(4.6 * cos(t), 1 - 3.4 * sin(t)) for t in (0.1, 0.9, pi / 2, pi - 0.9, pi - 0.1)], 1.7, 2), [(0, 3.0), (0.2, 3.8)], 'ruin_d'))
        parts[name] = (face(lid, '-z', g * 10.4, 56, 5), (g * 10.4, 62, 3))
    return parts


def rolling_ball(r=27.0):
    """Carved stone ball that takes up the whole road; the origin is its middle."""
    rnd = Random(3)
    s = ball(0, 0, 0, r, c='ruin', n=7, fade=Fade(0.0, 1))
    for t in (('x', 90), ('z', 90)):                  # two belts
        s.add(lathe([(r * 0.975, -4.6), (r * 1.025, -3.8), (r * 1.03, -2.6), (r * 1.0, -2.2), (r * 1.0, 2.2), (r * 1.03, 2.6), (r * 1.025, 3.8), (r * 0.975, 4.6)], ['ruin_a', 'ruin_a', 'ruin_b', 'teal_l', 'ruin_b', 'ruin_a', 'ruin_a'], 28, caps=False).turn(*t))
    for g, kind in ((1, 'bear'), (-1, 'cat')):
        f = relief(disc(15, 20), [(0, -0.6), (0.4, 1.8), (2.0, 1.8), (2.3, 0.8)], ['ruin_a', 'ruin_a', 'ruin_d'], cap_colour='ruin_b').add(features(11.5, kind).move(0, 0, 0.9))
        s.add(f.bend(lambda p: V((p.x * (r + p.z) / r, p.y * (r + p.z) / r, -(r + p.z) * max(0.05, 1 - (p.x ** 2 + p.y ** 2) / r ** 2) ** 0.5))).turn('y', 45 if g > 0 else 225))
    for k in range(10):
        a, b, q = 2 * pi * rnd.random(), (rnd.random() - 0.5) * 2.2, 3 + 3 * rnd.random()
        spot = face(relief([(q * (0.7 + 0.5 * rnd.random()) * cos(t), q * (0.7 + 0.5 * rnd.random()) * sin(t)) for t in [2 * pi * i / 8 for i in range(8)]], [(0, -0.6), (0.8, 0.9)], 'creeper', fade=Fade(0.3, 0.9)), '+y', 0, r, 0)
        s.add(spot.turn('z', degrees(b)).turn('y', degrees(a)))
    return s


ALL = {**{'run_%s_%s' % (k, part): (lambda v=v, part=part: run_wall(v, part, 60.0 if part == 'middle' else 24.0)) for k, v in RUNS.items() for part in ('start', 'middle', 'end')},
       **{k: (lambda v=v: breakable(*v)) for k, v in VASES.items()}, **{k: (lambda k=k: kicks()[k]) for k in ('kick_coconut', 'kick_bucket', 'kick_basket', 'kick_drum', 'kick_lantern', 'kick_figure', 'kick_mushroom', 'kick_ball')},
       'stone_door': stone_door, 'jaw_statue': jaw_statue, 'rolling_ball': rolling_ball}
BAKE = {'*': dict(reach=7.0, strength=0.75), '*run_*': dict(reach=5, strength=0.5), '*vase*': dict(ground=False, reach=2, strength=0.4), '*kick*': dict(reach=3, strength=0.6), '*rolling*': dict(ground=False, reach=3, strength=0.35)}
