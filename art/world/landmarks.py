"""What a stretch of street is remembered by. Squares stand on the pavement from x = 44 outwards (middle at x = 0 here), what
spans the street leaves y 0 to 70 free, and ships and wheels belong to the water on the left."""
from shape import *
from buildings import window


def fountain():
    """Three bowls with a leaping golden fish."""
    s = lathe([(13, 0), (13, 1.6), (12.2, 2.2), (12.2, 5.4), (13.2, 5.8), (13.2, 7.2), (11.2, 7.2), (11, 5.6), (0, 5.6)], ['w_stone', 'w_stone', 'w_cream', 'white', 'white', 'white', 'w_stone', 'sea_l'], 16, caps=False)
    s.add(lathe([(3.4, 5.4), (2.2, 7), (1.9, 13), (6.8, 15.6), (7.2, 17), (6, 17), (5.8, 16.4), (0, 16.4)], ['white', 'white', 'white', 'white', 'white', 'w_stone', 'sea_l'], 12, caps=False))
    s.add(lathe([(1.4, 16.2), (1.1, 20), (3.6, 21.8), (3.8, 22.8), (3, 22.8), (0, 22.5)], ['white', 'white', 'white', 'white', 'sea_l'], 10, caps=False))
    s.add(ball(0, 27.6, -0.4, 1.7, 3.4, 2.2, 'gold', 4), ball(0, 24.4, 0.9, 1.1, 1.8, 1.3, 'gold', 3))
    for d in (-1, 1):
        s.add(ball(d * 1.5, 23.0, 2.4, 1.5, 0.6, 1.2, 'gold', 3), ball(d * 1.6, 28.6, -1.2, 0.45, 0.5, 0.5, 'ink', 2))
    for k in range(10):                              # water falls in ropes
        a = 2 * pi * k / 10
        s.add(tube([(6.8 * cos(a), 16.8, 6.8 * sin(a)), (8.6 * cos(a), 14, 8.6 * sin(a)), (9.5 * cos(a), 5.8, 9.5 * sin(a))], [0.35, 0.55, 0.7], 'foam', 5, ends=False))
    return s


def bandstand():
    """A pavilion for music, eight posts under a striped hat."""
    s = lathe([(13.4, 0), (13.4, 2.4), (12.6, 3), (0, 3)], ['w_stone', 'white', 'w_cream'], 8, caps=False)
    for k in range(8):
        a = 2 * pi * (k + 0.5) / 8
        s.add(tube([(11.2 * cos(a), 3, 11.2 * sin(a)), (11.2 * cos(a), 19, 11.2 * sin(a))], 0.65, 'white', 6, ends=False))
        b = a + 2 * pi / 8
        if k != 3:
            s.add(tube([(11.2 * cos(a), 8, 11.2 * sin(a)), (11.2 * cos(b), 8, 11.2 * sin(b))], 0.4, 'teal_d', 5, ends=False))
    fade = Fade(0.15, 1)
    line = [(14.6, 17.4), (13.8, 19.4), (8.4, 25), (3.4, 28.4), (2.6, 31)]
    for k in range(16):
        a, b = 2 * pi * k / 16, 2 * pi * (k + 1) / 16
        mid = (a + b) / 2
        for (r, y), (q, z) in zip(line, line[1:]):
            n = V(((z - y) * cos(mid), r - q, (z - y) * sin(mid))).normalized()
            s.faces.append(Face([V((r * cos(a), y, r * sin(a))), V((r * cos(b), y, r * sin(b))), V((q * cos(b), z, q * sin(b))), V((q * cos(a), z, q * sin(a)))], [n] * 4, ('violet_l', 'white')[k % 2], fade))
    return s.add(lathe([(2.8, 30.6), (3, 31.4), (1, 34), (0, 37)], ['gold', 'violet', 'violet'], 8, caps=False), ball(0, 37.6, 0, 1.1, c='gold', n=2))


def walk_bridge():
    """A house over the street: one runs below the windows. Opening 76 wide, 72 high."""
    s = Shape()
    for d in (-1, 1):
        x0, x1 = sorted((d * 38, d * 46))
        s.add(box(x0, x1, 0, 76, 2, 22, 'w_peach', 0.8, '-y'), box(x0 - 0.7, x1 + 0.7, 0, 6, 1.2, 22.8, 'w_stone', 0.6, '-y'))
        s.add(face(relief(arch(4.4, 10, 4), [(0, 0), (0.2, 0.9), (0.8, 0.9), (0.9, 0.2)], 'white', cap_colour='glass'), '-z', d * 42, 44, 2))
    belly = [(-38.5, 72), (-38.5, 77), (38.5, 77), (38.5, 72)] + [(38 * cos(a), 72 + 3.4 * sin(a)) for a in [pi * k / 8 for k in range(1, 8)]]
    s.add(face(slab(belly, -21, -3, 'w_stone', 0.5), '-z'))
    s.add(box(-46, 46, 76, 95, 2.5, 21.5, 'w_butter', 0.7, '-y'), box(-47, 47, 94.4, 96.6, 1.6, 22.4, 'white', 0.6))
    for k in range(7):
        x = -36 + 12 * k
        s.add(window(x, 80, 6.4, 9.6, 2.5, 'white', 'glass_l' if k % 3 else 'glass_w', None, True, 'bloom_r' if k % 2 else 'bloom_v'))
    s.add(face(relief(rect(94, 20.8, 0, 1, 0, 12), [(-0.8, 0), (-0.8, 0.8), (2, 3.6), (1.8, 4.2), (5, 8), (4.8, 8.6), (9.8, 13)], 'r_teal', fade=Fade(0.1, 1)), '+y', 0, 96.4, 0))
    s.add(face(relief(disc(7.2, 16), [(0, 0), (0.2, 1.6), (0.9, 2), (1.6, 1.4), (1.8, 0.8)], ['gold', 'gold', 'gold', 'coral'], cap_colour='coral'), '-z', 0, 78, 1.6))
    return s.add(face(emblem(loaf(3.0), 'cream', 0.5, 0.9, 0.12), '-z', 0, 78, 1.2))


def lantern_string(w=92, y=82.0, sag=9.0):
    """Paper lanterns across the street."""
    at = lambda t: V((w * (t - 0.5), y - sag * (1 - (2 * t - 1) ** 2), 0))
    s = tube([at(k / 12) for k in range(13)], 0.28, 'white', 4, ends=False)
    for k in range(9):
        p = at((k + 0.5) / 9)
        c = ('coral_l', 'yellow_l', 'teal_l', 'white', 'violet_l')[k % 5]
        s.add(lathe([(0.9, 0), (2.3, -1.2), (2.7, -2.8), (2.3, -4.4), (0.9, -5.4)], c, 8, 80, caps=False).move(p.x, p.y - 0.3, 0))
    return s


def wheel():
    """A great wheel at the waterside, seen across the harbour."""
    s, r, h, n = Shape(), 40, 52, 12
    ring = lambda rad, z, w, c: tube([(rad * cos(2 * pi * k / 24), h + rad * sin(2 * pi * k / 24), z) for k in range(24)], w, c, 5, closed=True)
    for z in (-4, 4):
        s.add(ring(r, z, 0.9, 'white'), ring(r * 0.72, z, 0.55, 'coral_l'))
        for d in (-1, 1):
            s.add(tube([(0, h, z * 1.6), (d * 24, 0, z * 2.4)], [1.4, 2], 'white_s', 6, ends=False))
    for k in range(n):
        a = 2 * pi * k / n
        for z in (-4, 4):
            s.add(tube([(0, h, z), (r * cos(a), h + r * sin(a), z)], 0.4, 'white', 4, ends=False))
        x, y = (r + 0.5) * cos(a), h + (r + 0.5) * sin(a)
        c = ('coral', 'yellow', 'teal', 'violet')[k % 4]
        s.add(lathe([(2.4, -7.4), (4.2, -6), (4.4, -3.4), (4, -3.2), (4, -0.6), (5, -0.2), (0.6, 2.8)], [c, c, c, 'glass_l', c, c], 8, caps=False).move(x, y, 0))
    return s.add(lathe([(4, -6), (4, 6)], 'gold', 12).turn('x', 90).move(0, h, 0), box(-30, 30, -2, 2.5, -13, 13, 'w_stone', 0.8, '-y'))


def steamer():
    """A white ship with red funnels, lying along the quay."""
    def ring(z, w, keel, deck):
        return [V((w, deck, z)), V((w * 0.92, (keel + deck) / 2, z)), V((w * 0.4, keel, z)), V((-w * 0.4, keel, z)), V((-w * 0.92, (keel + deck) / 2, z)), V((-w, deck, z))]
    hull = [ring(-62, 8, 1, 19), ring(-54, 13, -3, 17.5), ring(-20, 15, -3, 16), ring(30, 14.4, -3, 16.6), ring(52, 7.5, -2, 19.5), ring(66, 0.3, 3, 23)]
    s = loft(hull, 'hull_b', 50)
    edge = [(8, 19.2, -62), (13, 17.7, -54), (15, 16.2, -20), (14.4, 16.8, 30), (7.5, 19.7, 52), (0, 23.2, 66)]
    s.add(tube(edge + [(-x, y, z) for x, y, z in edge[-2::-1]], 0.9, 'white', 5))
    s.add(box(-11.5, 11.5, 14, 25, -48, 34, 'white', 0.9, '-y'), box(-12.4, 12.4, 24.6, 26, -49, 35, 'wood_l', 0.5), box(-9, 9, 25.6, 35, -38, 22, 'white', 0.9, '-y'), box(-10, 10, 34.6, 36, -39, 24, 'wood_l', 0.5))
    s.add(box(-8, 8, 35.6, 43, 8, 21, 'white', 0.8, '-y'), box(-8.8, 8.8, 42.6, 44, 7, 22.4, 'sky_d', 0.5))
    for d, side in ((1, '+x'), (-1, '-x')):
        for k in range(9):
            s.add(face(relief(disc(1.7, 10), [(0, 0), (0.15, 0.5), (0.6, 0.5), (0.7, 0.1)], 'gold', cap_colour='glass_d'), side, d * 11.5, 19.6, -42 + 9 * k))
        for k in range(6):
            s.add(face(relief(rect(5, 4.6, 1, 2), [(0, 0), (0.15, 0.4), (0.6, 0.4), (0.7, 0.1)], 'white_s', cap_colour='glass'), side, d * 9, 30.6, -32 + 10 * k))
    for z in (-26, -8):
        s.add(lathe([(4.6, 35), (4.4, 48), (4.4, 48.2), (4.3, 52), (4.3, 52.2), (4.7, 56), (3.8, 56), (3.6, 54)], ['coral', 'coral', 'white', 'white', 'ink_l', 'ink_l', 'ink'], 12, caps=False).bend(lambda p: V((p.x, p.y, p.z - (p.y - 35) * 0.12))).move(0, 0, z))
    for z, h in ((48, 60), (-54, 52)):
        s.add(tube([(0, 17, z), (0, h, z)], [0.8, 0.4], 'wood_l', 6, ends=False))
    for k in range(9):
        t = (k + 0.5) / 9
        s.add(face(relief([(-2, 0), (0, -4.4), (2, 0)], [(0, -0.1), (0.05, 0.15)], ('coral', 'yellow', 'teal', 'white')[k % 4], back=True), '+x', 0, 59 - 15 * t - 22 * t * (1 - t), 48 - 82 * t))
    return s


def balloon(a='coral', b='cream', basket='wood'):
    """Drifts above the roofs."""
    fade, n = Fade(0.1, 1), 16
    line = [(2.2, 0), (6.5, 6), (12.2, 15), (14.6, 23), (13.6, 31), (9.6, 37.4), (4.4, 40.4), (0, 41)]
    s = Shape()
    for k in range(n):
        t, u = 2 * pi * k / n, 2 * pi * (k + 1) / n
        for i, ((r, y), (q, z)) in enumerate(zip(line, line[1:])):
            normal = lambda rad, h, w: V((rad * cos(w), (h - 22) * 0.85, rad * sin(w))).normalized()
            p = [V((r * cos(t), y, r * sin(t))), V((r * cos(u), y, r * sin(u))), V((q * cos(u), z, q * sin(u))), V((q * cos(t), z, q * sin(t)))]
            ns = [normal(r, y, t), normal(r, y, u), normal(q, z, u), normal(q, z, t)]
            if q == 0:
                p, ns = p[:3], ns[:3]
            s.faces.append(Face(p, ns, 'yellow' if i == 3 else (a, b)[k // 2 % 2], fade))
    s.add(box(-2.6, 2.6, -11, -6.6, -2.6, 2.6, basket, 0.5), box(-3, 3, -7, -6, -3, 3, 'wood_l', 0.4))
    for x in (-1, 1):
        for z in (-1, 1):
            s.add(tube([(x * 2.3, -6.4, z * 2.3), (x * 1.7, 0.4, z * 1.7)], 0.2, 'rope', 4, ends=False))
    return s


def harbour_crane():
    """Lifts crates from the ships; stands on the quay with its arm over the water (towards +x)."""
    s = Shape()
    for x in (-5, 5):
        for z in (-5, 5):
            s.add(tube([(x, 0, z), (x * 0.6, 30, z * 0.6)], 0.9, 'r_gold', 6, ends=False), box(x - 1.6, x + 1.6, 0, 2, z - 1.6, z + 1.6, 'iron', 0.4, '-y'))
    for y, w in ((11, 4.3), (21, 3.7)):
        for d in (-1, 1):
            s.add(tube([(-w, y, d * w), (w, y, d * w)], 0.5, 'r_gold', 5, ends=False), tube([(d * w, y, -w), (d * w, y, w)], 0.5, 'r_gold', 5, ends=False))
    s.add(lathe([(4.6, 29), (4.6, 31)], 'iron', 10), box(-5.5, 4.5, 31, 41, -4, 4, 'r_teal', 0.8), box(-6.2, 5.4, 40.6, 42.4, -4.8, 4.8, 'white', 0.5))
    s.add(face(relief(rect(6, 5, 0.6, 1), [(0, 0), (0.2, 0.5), (0.8, 0.5), (0.9, 0.1)], 'white', cap_colour='glass_l'), '-z', 0, 36.4, -4))
    for d in (-1, 1):
        s.add(tube([(4, 34, d * 2.4), (38, 60, d * 0.8)], [0.8, 0.5], 'r_gold', 6, ends=False))
    for k in range(1, 7):
        t = k / 7
        s.add(tube([(4 + 34 * t, 34 + 26 * t, -2.4 + 1.6 * t), (4 + 34 * (t + 0.06), 34 + 26 * (t + 0.06), 2.4 - 1.6 * t)], 0.35, 'r_gold', 4, ends=False))
    s.add(tube([(38, 60, 0), (38, 30, 0)], 0.2, 'ink_l', 4, ends=False), tube([(-4, 42, 0), (38, 60, 0)], 0.25, 'ink_l', 4, ends=False))
    return s.add(box(34.5, 41.5, 21, 28, -3.5, 3.5, 'wood', 0.4), box(34, 42, 23.6, 25.2, -4, 4, 'wood_l', 0.3), tube([(36, 28, 0), (38, 31, 0), (40, 28, 0)], 0.25, 'rope', 4))


def finish_ribbon():
    """A ribbon across all lanes: a bow that goes first, and two halves that the game lets fly aside."""
    reach, low, high = 33, 7.2, 9.8
    posts = Shape()
    halves = {}
    for d, name in ((-1, 'left'), (1, 'right')):
        posts.add(lathe([(2.6, 0), (2.6, 1.2), (1.2, 1.8), (1.05, 14), (1.6, 14.6), (1.9, 15.8), (1.2, 17.2), (0, 17.8)], ['gold_d', 'gold', 'white', 'white', 'gold', 'gold', 'gold_l'], 10, caps=False).move(d * reach, 0, 0))
        for y, c in ((4.5, 'coral'), (8.5, 'coral'), (12.4, 'coral')):
            posts.add(lathe([(1.2, -0.7), (1.35, -0.5), (1.35, 0.5), (1.2, 0.7)], c, 10, caps=False).move(d * reach, y, 0))
        half, steps = Shape(), 8
        for k in range(steps):
            x0, x1 = sorted((d * reach * k / steps, d * reach * (k + 1) / steps))
            half.add(box(x0, x1, low, high, -0.3, 0.3, 'coral' if k % 2 else 'cream_l', 0.1))
        halves[name] = (half.add(ball(d * reach, 8.5, -0.2, 1.9, 1.6, 1.2, 'coral_d', 2)), (d * reach, 8.5, 0))
    bow = ball(0, 8.5, -1.0, 1.5, 1.4, 1.2, 'coral_d', 3)
    for d in (-1, 1):
        bow.add(ball(d * 3.4, 9.6, -0.9, 2.9, 1.9, 0.9, 'coral', 3), face(relief([(d * 0.6, 7.8), (d * 2.6, 8.0), (d * 4.6, 2.4), (d * 2.9, 3.2), (d * 1.7, 2.0)][::d], [(0, 0), (0.1, 0.6)], 'coral_l'), '-z', 0, 0, -0.4))
    return {'posts': (posts, (0, 0, 0)), 'bow': (bow, (0, 8.5, 0)), **halves}


ALL = {'fountain': fountain, 'finish_ribbon': finish_ribbon, 'bandstand': bandstand, 'walk_bridge': walk_bridge, 'lantern_string': lantern_string, 'wheel': wheel, 'steamer': steamer,
       'balloon_red': balloon, 'balloon_blue': lambda: balloon('sky', 'white'), 'harbour_crane': harbour_crane}
BAKE = {n: dict(ground=False, reach=6, strength=0.5) for n in ('lantern_string', 'balloon_red', 'balloon_blue', 'steamer')}
