"""An underpass below a harbour square: stairs, the gate over its mouth, and the hall, whose left wall has windows into the sea.

The floor lies 40 below the street. Steps rise along z from the floor to the street; turned by half a circle they lead down.
"""
from shape import *
from obstacles import arrow

DEEP, STEPS, HALF = 40.0, 80.0, 30.0
FLAT = Fade(0.45, 0.6)


def wall(side, z0, z1, y0, y1, c, out=0.0, fade=FLAT):
    """Part of a wall that looks at the lanes; out: how far it stands out of it."""
    x = side * (HALF - out)
    return Shape([Face([V((x, y0, z0)), V((x, y0, z1)), V((x, y1, z1)), V((x, y1, z0))], [V((-side, 0, 0))] * 4, c, fade)])


def lamp(x, y, z, r=2.0):
    return group(lathe([(0.5, -2.6), (1.4, -2.0), (0.9, -1.4)], 'iron', 6).move(x, y, z), ball(x, y, z, r, c='globe', n=3))


def stairs():
    s, n = Shape(), 16
    rise, way = DEEP / n, STEPS / n
    for k in range(n):
        y, z = rise * (k + 1) - DEEP, way * k
        s.add(box(-HALF, HALF, y - rise, y, z, z + way + 0.3, 'slab' if k % 2 else 'slab_a', 0.3, '-y +z -x +x'), box(-HALF, HALF, y - 0.55, y + 0.12, z - 0.3, z + 1.0, 'white', 0.25, '-y +z -x +x'))
        if k % 3 == 1:
            for x in (-20, 0, 20):
                s.add(face(relief(arrow(6.4, 1.5, 0.8), [(0, 0), (0.1, 0.25)], 'leaf', fade=Fade(0.5, 1)), '-z', x, y - rise / 2 - 0.2, z - 0.1))
    for d in (-1, 1):
        s.add(wall(d, 0, STEPS, -DEEP, 0, 'w_white'), wall(d, 0, STEPS, -7, -3.4, 'teal', 0.15))
        s.add(tube([(d * 28.6, 6.5 - DEEP, 1), (d * 28.6, 6.5, STEPS - 1)], 0.55, 'gold', 6))
        x0, x1 = sorted((d * HALF, d * 33.4))
        s.add(box(x0, x1, -1, 2.6, 0, STEPS, 'white', 0.5, '-y'), box(x0 + 0.9, x1 - 0.9, 6.0, 7.2, 0, STEPS, 'teal', 0.4))
        for k in range(9):
            s.add(box(d * 31.7 - 0.6, d * 31.7 + 0.6, 2.4, 6.2, 1 + 9.6 * k, 2.4 + 9.6 * k, 'white', 0.3, '-y +y'))
        s.add(box(x0 - 0.3, x1 + 0.3, 0, 9, STEPS - 3.6, STEPS, 'white', 0.6, '-y'), lamp(d * 31.7, 12.2, STEPS - 1.8, 2.3))
    return s


def gate():
    """A small station house over the mouth. Who jumps runs into it: its board shows the way down, one arrow for each lane."""
    s = box(-33.4, 33.4, -2, 21, 0, 26, 'w_butter', 0.8, '-y +z')
    s.add(box(-34.4, 34.4, -3.4, -0.4, -1.2, 2, 'white', 0.5, '+z'), box(-34.6, 34.6, 9.6, 11.2, -1.3, 2, 'white', 0.5, '+z'))
    s.add(face(slab(rect(60, 8.4, 1.6, 2), 0, 1.2, 'yellow', 0.5, back=False), '-z', 0, 4.6, 0))
    for x in (-20, 0, 20):
        s.add(face(relief(arrow(9, 3.6, 2.0, False), [(0, 0), (0.15, 0.35)], 'ink', fade=Fade(0.4, 0.9)), '-z', x, 4.6, -1.1))
    roof = [(-36.5, 20.4), (36.5, 20.4), (36.5, 22.6), (15, 24.4), (9, 31), (0, 34), (-9, 31), (-15, 24.4), (-36.5, 22.6)]
    s.add(face(slab(roof, -26, 2.2, 'r_teal', 0.7, back=False, fade=Fade(0.2, 0.9)), '-z'))
    s.add(face(relief(disc(8.4, 20), [(0, 0), (0.2, 1.4), (1.0, 1.9), (1.7, 1.3)], ['gold', 'gold', 'gold'], cap_colour='sky_d'), '-z', 0, 21.4, -2), face(emblem([[(-x, y) for x, y in p] for p in fish(2.9)], 'white', 0.5, 0.1, 0.12), '-z', 0, 21.4, -3.2))
    for x in (-24, 24):
        for dx in (-4.4, 4.4):
            s.add(face(relief(arch(5.4, 7.4, 5), [(0, 0), (0.15, 0.7), (0.7, 0.7), (0.8, 0.1)], 'white', cap_colour='globe'), '-z', x + dx, 12, 0))
    for d in (-1, 1):
        s.add(box(d * 33.4 - 1.7, d * 33.4 + 1.7, -2, 21, -2, 2, 'white', 0.6, '-y +z'), lamp(d * 33.4, 10.6, -4.6, 2.6), tube([(d * 33.4, 7.6, -1.6), (d * 33.4, 7.0, -3.6), (d * 33.4, 8.2, -4.6)], 0.4, 'iron', 5))
    return s


def porthole(z, y, r, rnd):
    """A window into the sea, with somebody behind it."""
    s = relief(disc(r, 18), [(0, 0), (0.2, 1.3), (1.0, 1.6), (1.6, 1.1), (1.8, 0.2)], ['gold', 'gold_l', 'gold', 'gold_d'], cap_colour='aqua_w')
    for k in range(8):
        a = pi * k / 4 + 0.2
        s.add(ball((r - 0.9) * cos(a), (r - 0.9) * sin(a), 1.6, 0.35, c='gold_d', n=1))
    for k in range(2):
        d, u, v, size = rnd.choice((-1, 1)), r * (0.36 * rnd.random() - 0.18), r * (0.42 - 0.78 * k), r * (0.16 + 0.07 * rnd.random())
        s.add(emblem([[(u + d * x, v + q) for x, q in p] for p in fish(size)], rnd.choice(('orange', 'coral_l', 'yellow', 'violet_l')), 0.2, 0.3, 0.05))
    for k in range(4):
        s.add(relief(disc(0.3 + 0.14 * k, 6, r * 0.42 + 0.3 * (k % 2), r * (0.2 * k - 0.3)), [(0, 0.3), (0.05, 0.45)], 'foam', fade=FLAT))
    return face(s, '+x', -HALF, y, z)


def hall(seed=1):
    """Sixty units of the hall, with the paving of the square on top."""
    rnd, s, up = Random(seed), Shape(), V((0, 1, 0))
    flat = lambda x0, x1, y, z0, z1, c, n: Shape([Face([V((x0, y, z0)), V((x1, y, z0)), V((x1, y, z1)), V((x0, y, z1))], [n] * 4, c, FLAT)])
    for x0, x1, c in ((-30, -11, 'w_butter'), (-11, 11, 'w_cream'), (11, 30, 'w_butter')):
        s.add(flat(x0, x1, -2, 0, 60, c, -up))
    s.add(flat(-33.4, 33.4, 0, 0, 60, 'pave', up))
    for x in (-10, 10):                              # light along the ceiling
        for z in (6, 36):
            s.add(box(x - 1.5, x + 1.5, -3.0, -2, z, z + 18, 'globe', 0.5, '+y'))
    for d in (-1, 1):
        s.add(wall(d, 0, 60, -DEEP, -2, 'w_white' if d > 0 else 'w_aqua'), wall(d, 0, 60, -DEEP, -35.6, 'teal_d', 0.5), wall(d, 0, 60, -11.4, -9.4, 'teal', 0.2), wall(d, 0, 60, -8.4, -7.6, 'gold', 0.2))
        for y in (-31.0, -26.4, -21.8, -17.2):       # joints between rows of tiles
            s.add(wall(d, 0, 60, y, y + 0.35, 'w_stone' if d > 0 else 'white', 0.1))
        x0, x1 = sorted((d * 28.4, d * 31))
        s.add(box(x0, x1, -DEEP, -2, -1.8, 1.8, 'w_aqua', 0.6, '-y +y'), box(x0 - 0.4, x1 + 0.4, -8.6, -6.4, -2.3, 2.3, 'white', 0.4))
        s.add(lamp(d * 27.4, -13.4, 0, 1.7))
    s.add(box(-30, 30, -3.4, -1.9, -1.8, 1.8, 'white', 0.4, '-x +x +y'))
    s.add(porthole(17, -22.6, 8.6, rnd), porthole(43, -22.6, 8.6, rnd))
    posters = [('coral_l', 'cone'), ('yellow', 'anchor'), ('violet_l', 'loaf'), ('leaf_l', 'cup'), ('sky', 'flower')]
    for z in (17, 43):
        c, name = posters[rnd.randrange(5)]
        draw, ink = EMBLEMS[name]
        s.add(face(slab(rect(14, 17, 1.2, 2), 0, 0.8, 'white', 0.3, back=False), '-x', HALF, -22.6, z), face(slab(rect(12, 15, 0.8, 2), 0.8, 0.95, c, 0.1, back=False), '-x', HALF, -22.6, z),
              face(emblem(draw(2.7), ink, 0.3, 0.95, 0.1), '-x', HALF, -22.0, z))
    return s


ALL = {'underpass_stairs': stairs, 'underpass_gate': gate, 'underpass_hall': hall, 'underpass_hall_b': lambda: hall(6)}
BAKE = {'*': dict(ground=False, reach=5.0, strength=0.6)}
