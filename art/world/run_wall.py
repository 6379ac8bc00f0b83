"""Walls to run along: what they have in common in all cities, and the harbour's own.

The surface is x = 30, and its foot is rounded so that one can run up. One runs at a height of 8 to 20: nothing sticks out there.
"""
from shape import *

FOOT = [((26.4, 0.12), (-0.05, 1)), ((28.3, 0.7), (-0.4, 0.9)), ((29.5, 2.2), (-0.85, 0.5)), ((30.0, 4.6), (-1, 0.1)), ((30.0, 8.0), (-1, 0)), ((30.0, 33.0), (-1, 0))]
FLAT = Fade(0.5, 0.5)


def surface(long, edge, foot, wall):
    """What the feet touch, cut every few units so that a shader may bend the road."""
    s, fade = Shape(), Fade(0.35, 0.95)
    for z in range(0, int(long), 12):
        for k, ((a, na), (b, nb)) in enumerate(zip(FOOT, FOOT[1:])):
            na, nb = V((*na, 0)).normalized(), V((*nb, 0)).normalized()
            s.faces.append(Face([V((*a, z)), V((*b, z)), V((*b, z + 12)), V((*a, z + 12))], [na, nb, nb, na], (edge, foot, foot, foot, wall)[k], fade))
    return s


def forward(y, z, line=((2.6, -2.7), (-2.2, 0), (2.6, 2.7)), thick=2.0):
    """Arrow on the wall that points ahead. It shines, since the wall looks away from the sun; who runs along it sees it aslant, so it is small."""
    return face(relief(stroke(line, thick), [(0, 0), (0.2, 0.6)], 'globe', fade=Fade(0.5, 1)), '-x', 30, y, z)


def run_sign(c, x=38.0, y=54.0, z=0.0, r=9.0):
    """Round board that looks at the runner: a wall, and an arrow that swings up to it."""
    s = face(slab(disc(r, 18), 0, 2, 'white', 0.6), '-z', x, y, z + 2).add(face(relief(disc(r - 1.3, 18), [(0, 0), (0.15, 0.3)], c, fade=Fade(0.3, 0.9)), '-z', x, y, z))
    k = r / 9
    parts = [stroke([(4.4 * k, -4.6 * k), (4.4 * k, 4.6 * k)], 1.9 * k, 2), stroke([(-5.2 * k, -3.6 * k), (-2.4 * k, -3.2 * k), (-0.4 * k, -1.6 * k), (0.4 * k, 1.8 * k)], 1.7 * k, 2), stroke([(-2.2 * k, 1.2 * k), (0.6 * k, 4.0 * k), (2.0 * k, 0.4 * k)], 1.7 * k, 2)]
    return s.add(face(emblem(parts, 'white', 0.35, 0.25, 0.1), '-z', x, y, z))


def swing_up():
    """An arrow on the ground of the outer lane that swings to the wall."""
    s = Shape()
    line = [(18.4, -30), (18.5, -22), (19.1, -15), (20.4, -9), (22.0, -5)]
    for outline in (stroke(line, 2.6, 2), [(19.2, -3.6), (24.4, -7.0), (25.4, 0.6)]):
        s.add(face(relief(outline, [(0, 0.05), (0.2, 0.45)], 'white', fade=FLAT), '+y'))
    return s


# ---------------------------------------------------------------- the harbour's
BELTS = 30                                          # from one life belt to the next
AHEAD = [(-1.6, -3.3), (-4.6, -0.6), (4.8, 3.3)]    # leans back, so that it looks straight to who runs along it


def life_belt(z, y=27.0, r=3.5):
    return tube([(29.0, y + r * sin(pi * k / 8), z + r * cos(pi * k / 8)) for k in range(16)], 1.25, ['coral', 'coral', 'white', 'white'] * 4, 7, closed=True)


def boards(z0, z1, c):
    """A painted stretch of wall, three boards high, between white posts."""
    s = Shape()
    for k in range(3):
        y = 21.2 + 5 * k
        s.add(face(relief(rect(z1 - z0, 5, 0, 1, 0, 2.5), [(0, 0), (0.35, 0.45)], c, fade=Fade(0.3, 0.95)), '-x', 30, y, (z0 + z1) / 2))
    return s.add(box(29.2, 31, 20, 36.6, z0 - 0.9, z0 + 0.9, 'white', 0.4, '-y +y +x'))


def quay(part, long):
    """Boards in the colours of the street under the scallops of an awning, with life belts on a rope; below them the mat that one runs on."""
    belt = 9 if part == 'start' else 15
    s = surface(long, 'yellow', 'violet', 'violet_d')
    s.add(box(30.6, 40, -0.4, 37, 0, long, 'w_white', 0.8, '-y -z +z', Fade(0.1, 1)), box(28.6, 41, 36.4, 40, 0, long, 'white', 1.0, '-z +z'))
    for z in range(0, int(long), 12):                # the mat
        s.add(face(relief(rect(11.6, 11.4, 0, 1, 0, 5.7), [(0, 0), (0.5, 0.3)], 'violet', fade=Fade(0.45, 0.9)), '-x', 30, 8.4, z + 6), forward(14.1, z + 6, AHEAD, 2.3))
    for y in (7.0, 19.8):
        s.add(box(29.3, 31, y, y + 1.6, 0, long, 'white', 0.5, '-z +z +x'))
    for k in range(int(long) // 6):                  # scallops
        flap = [(3 * cos(t), -1.9 * sin(t)) for t in (0, 0.5, 1, pi / 2, pi - 1, pi - 0.5, pi)] + [(-3, 3.4), (3, 3.4)]
        s.add(face(relief(flap, [(0, 0), (0.3, 0.7)], ('teal', 'white')[k % 2], fade=Fade(0.2, 0.9)), '-x', 29.6, 33.4, 6 * k + 3))
    for k, z in enumerate(range(0, int(long), BELTS)):
        s.add(boards(z, min(long, z + BELTS), ('w_butter', 'w_aqua')[k % 2] if part == 'middle' else 'w_rose'), life_belt(belt + z))
    rope = range(belt + 1 if part == 'start' else 0, belt if part == 'end' else int(long) + 1, 2)
    s.add(tube([(29.1, 26.2 + 4.6 * (2 * abs((z - belt) / BELTS % 1 - 0.5)) ** 2, z) for z in rope], 0.55, ['cream_d', 'wood_l'] * 15, 5, ends=False))
    if part == 'middle':
        return s
    e = 1.5 if part == 'start' else long - 1.5
    s.add(box(28.2, 42, 0, 44, e - 1.9, e + 1.9, 'white', 0.9, '-y'), box(27.6, 42.6, 42.6, 45, e - 2.5, e + 2.5, 'teal', 0.7))
    if part == 'start':
        s.add(face(slab([(-4, 12), (4, 12), (4, -8), (0, -12), (-4, -8)], 0, 0.6, 'teal', 0.2), '-z', 35.1, 26, -0.4), face(emblem(anchor(1.9), 'white', 0.3, 0.6, 0.05), '-z', 35.1, 28, -0.4))
        s.add(tube([(38, 44, 2.4), (38, 47, 2.4)], 1.4, 'yellow', 7), run_sign('violet', 38, 55, 0.6), swing_up())
    else:
        s.add(lathe([(2.2, 44.6), (2.6, 46.4), (1.2, 49), (0, 51)], 'yellow', 8, caps=False).move(35.4, 0, e))
    return s


ALL = {'run_quay_' + part: (lambda part=part, long=long: quay(part, long)) for part, long in (('start', 24.0), ('middle', 60.0), ('end', 24.0))}
BAKE = {'*': dict(reach=5, strength=0.5)}
