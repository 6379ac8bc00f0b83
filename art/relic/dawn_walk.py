"""A covered way on the great wall: red columns, painted beams, lanterns. Sections are 60 long, free up to y = 47 between the lanes and to 55 over them."""
from dawn import *

EDGE, EAVES, CEILING, RIDGE = 33.0, 50.0, 56.0, 78.0


def roof(z0, z1):
    """Both slopes of the roof and the panels below it."""
    s, fade = Shape(), Fade(0.15, 0.95)
    line = [(0, RIDGE), (12, 68.5), (26, 59.5), (45, 53)]
    for d in (-1, 1):
        for (x0, y0), (x1, y1) in zip(line, line[1:]):
            n = V((d * (y0 - y1), x1 - x0, 0)).normalized()
            s.faces.append(Face([V((d * x0, y0, z0)), V((d * x1, y1, z0)), V((d * x1, y1, z1)), V((d * x0, y0, z1))], [n] * 4, 'eave', fade))
        x0, x1 = sorted((d * 43.6, d * 46))
        s.add(box(x0, x1, 51.4, 53.8, z0, z1, 'gold', 0.5))
    for k in range(int((z1 - z0) / 10)):
        for x0, x1 in ((-30, -10), (-10, 10), (10, 30)):
            z = z0 + 10 * k
            s.add(face(relief(rect(x1 - x0 - 1.0, 9.0, 0, 1, (x0 + x1) / 2, -(z + 5)), [(0, 0), (0.8, -0.8)], 'sky_d' if k % 2 else 'teal_d', cap_colour='w_cream', fade=Fade(0.3, 0.7)), '-y', 0, CEILING, 0))
    for d in (-1, 1):                                # what is seen of the eaves from below
        s.faces.append(Face([V((d * 30, CEILING, z0)), V((d * 45, 52, z0)), V((d * 45, 52, z1)), V((d * 30, CEILING, z1))], [V((0, -1, 0))] * 4, 'lacquer', Fade(0.4, 0.6)))
    return s


def column(x, z):
    return group(lathe([(2.9, 0), (3.1, 1.6), (2.2, 3.0)], 'gold', 8, caps=False).move(x, 3, z), tube([(x, 4, z), (x, EAVES, z)], 1.8, 'lacquer', 8, ends=False), box(x - 2.8, x + 2.8, EAVES - 5.4, EAVES - 2.6, z - 2.8, z + 2.8, 'gold', 0.6))


def section():
    s = roof(0, 60)
    for d in (-1, 1):
        s.add(box(d * EDGE - 1.7, d * EDGE + 1.7, EAVES - 2.8, EAVES + 4, 0, 60, 'sky_d', 0.6), box(d * EDGE - 2, d * EDGE + 2, EAVES - 0.4, EAVES + 1.0, 0, 60, 'gold', 0.3))
        for z in (0, 30):
            s.add(column(d * EDGE, z), face(slab([(d * 31, EAVES - 13), (d * 31, EAVES), (d * 18, EAVES)][::d], -0.7, 0.7, 'sky_d', 0.4), '-z', 0, 0, z))
            s.add(face(emblem(cloud_sign(1.0), 'gold', 0.3, 0.7), '-z', d * 27, EAVES - 3.4, z))
    for z in (0, 30):
        s.add(box(-EDGE, EDGE, EAVES, EAVES + 5, z - 1.7, z + 1.7, 'lacquer', 0.7), box(-EDGE, EDGE, EAVES + 1.7, EAVES + 3.1, z - 2.0, z + 2.0, 'gold', 0.3))
        for x in (-10, 10):
            s.add(lantern(x, EAVES + 5, z + 15, 2.6, 'paper' if z else 'cap_y', 0.6))
    return s


def front():
    """The gable over the entrance; its sign is seen from afar."""
    s = Shape()
    gable = [(-45, 53), (-26, 59), (-12, 68), (0, 77.5), (12, 68), (26, 59), (45, 53)]
    s.add(face(slab([(-36, 50), (36, 50)] + gable[::-1], 0, 2.4, 'w_cream', 0.4, back=False, fade=Fade(0.3, 0.9)), '-z', 0, 0, 0))
    s.add(tube([(x, y + 1.2, -2.6) for x, y in [(-49, 56)] + gable[1:-1] + [(49, 56)]], [1.5, 2.0, 2.2, 2.4, 2.2, 2.0, 1.5], 'gold', 6), ball(0, 82, -2, 2.6, c='gold', n=2))
    s.add(box(-38, 38, 46.6, 51.4, -3.6, 1, 'lacquer', 0.8), box(-38, 38, 48.2, 49.8, -4.0, 1, 'gold', 0.3))
    s.add(face(relief(disc(8.2, 18, 0, 62), [(0, 0), (0.2, 1.8), (1.3, 1.8), (1.5, 0.8)], 'gold', cap_colour='lacquer'), '-z', 0, 0, -2.2), face(emblem(cloud_sign(2.2), 'gold', 0.6, 0.9), '-z', 0, 61.6, -2.2))
    for d in (-1, 1):
        s.add(column(d * EDGE, -1.6), lantern(d * 26, 47, -4, 4.2), banner('berry' if d < 0 else 'sky_d', 'gold', 8, 24).move(d * 41.4, 46, -2.4))
        s.add(tube([(d * 30, 47.6, -2.4), (d * 45, 47.6, -2.4)], 0.8, 'lacquer', 6))
    return s


ALL = {'dawn_walk': section, 'dawn_walk_front': front}
BAKE = {'*': dict(ground=False, reach=7, strength=0.55)}
