"""The city on the great mountain wall, at dawn. Every house grows out of the wall's outer side, the valley is full of clouds."""
from temple import *

WALL = dict(litter='petals', row=8, cuts=[(-6.7, -2.2, 6.7), (-6.7, 2.2, 6.7)], lane=('way', 'way_a', 'way_b'), joint='way_j', line='cream', slab=('ward', 'ward_a', 'ward_b'), kerb='cream', moss='blossom')
LOOK = dict(stone='lacquer', light='lacquer', dark='ward_b', band='gold', knob='gold', green='blossom')
DEEP = -40


def ground(seed=3, sun=None):
    return causeway(WALL, seed, sun)


def cloud_sign(s=1.0):
    """Curled cloud, the emblem of the city."""
    curl = lambda x, r, d: stroke([(x + d * r * (1 - t / 8) * cos(t), r * (1 - t / 8) * sin(t)) for t in (-1.2, -0.2, 0.8, 1.9, 3.0, 4.2)], 0.62 * s, 1)
    return [curl(-1.15 * s, 1.35 * s, -1), curl(1.15 * s, 1.35 * s, 1), stroke([(-2.6 * s, -1.5 * s), (2.6 * s, -1.5 * s)], 0.62 * s, 1)]


def battlement():
    """Parapet as kerb, the wall's outer side and the sea of clouds, 240 long, from x = 30 outwards."""
    rnd = Random(5)
    s = long_box(30, 36, -0.4, 3.6, 'ward_a', 0.6, fade=Fade(0.2, 0.9))
    for k in range(20):
        z = 12 * k
        s.add(box(30.4, 35.6, 3.0, 8.2, z + 1.9, z + 10.1, 'ward', 0.5, '-y +y', Fade(0.1, 1)), box(29.9, 36.1, 7.7, 9.1, z + 1.3, z + 10.7, 'cream', 0.5, '-y', Fade(0.2, 1)))
        if k % 4 == 1:
            s.add(face(emblem(cloud_sign(0.42), 'gold', 0.25, 0.05, 0.05), '-x', 30.4, 5.6, z + 6))
        else:                                        # joints between its stones
            joints = [rect(7.4, 0.3, 0, 1, 0, 5.7), rect(0.3, 2.3, 0, 1, -1.6 + k % 3, 4.4), rect(0.3, 1.9, 0, 1, 1.4 - k % 2, 6.8)]
            s.add(face(emblem(joints, 'ward_d', 0.06, 0.02, 0), '-x', 30.4, 0, z + 6))
        s.add(face(emblem([rect(4.4, 0.3, 0, 1, 0, 5.7), rect(0.3, 1.9, 0, 1, 0.6, 6.8)], 'ward_d', 0.06, 0.02, 0), '-z', 33, 0, z + 1.9))
    s.add(strip(36, 45, 1.1, 'ward_a'))               # ledge for lamps and flags
    for z in range(0, LONG, 60):                     # buttresses down to the clouds
        s.add(box(44, 50, DEEP, -1.5, z + 4, z + 16, 'ward_b', 1.2, '-y -x', Fade(0, 1)))
    s.faces += [Face([V((45, DEEP, z)), V((45, DEEP, z + 60)), V((45, 1.1, z + 60)), V((45, 1.1, z))], [V((1, 0, 0))] * 4, 'ward_b', Fade(0, 1)) for z in range(0, LONG, 60)]
    for k in range(10):
        r = 21 + 14 * rnd.random()
        x = 62 + (k % 3) * 26 + 12 * rnd.random()
        s.add(ball(x, -30 + 0.16 * x + 5 * rnd.random(), 240 * (k + 0.5) / 10, r * 1.15, r * 0.7, r, 'mist', 3, 0.95, CLOUDS))
    s.faces.append(Face([V((36, -26, 0)), V((420, -26, 0)), V((420, -26, LONG)), V((36, -26, LONG))], [V((0, 1, 0))] * 4, 'mist', Fade(0.3, 0.3)))
    return s


CLOUDS = Fade(0.1, 1, 0.5)


def eaves(w, d, y, c='eave', h=None, over=6.0, curl=4.2, x=0.0, z=0.0, ridge='gold', tiers=4, top=0.0):
    """Swung roof with raised corners over a house w (along x) by d (along z); top: half width of an open upper end."""
    h = h or min(w, d) * 0.46
    n, half_w, half_d = 3, w / 2 + over, d / 2 + over
    out = []
    for a, b in (((-1, -1), (1, -1)), ((1, -1), (1, 1)), ((1, 1), (-1, 1)), ((-1, 1), (-1, -1))):
        out += [((a[0] + (b[0] - a[0]) * k / n) * half_w, (a[1] + (b[1] - a[1]) * k / n) * half_d) for k in range(n)]
    reach = min(half_w, half_d) - max(0.6, top)
    steps = [(1.2, -1.4), (0, -0.6), (0.2, 0.9)]
    for k in range(1, tiers + 1):
        t = k / tiers
        yy = h * (0.42 * t + 0.58 * t * t)
        steps += [(reach * t, yy + 0.6)] if k == tiers else [(reach * t, yy), (reach * t - 0.3, yy + 0.9)]
    s = face(relief(out, steps, ['lacquer', ridge] + [c] * (2 * tiers + 1), crease=40, fade=Fade(0.0, 1)), '+y')
    for g in (-1, 1):                                # ridges run down to the corners
        for q in (-1, 1):
            line = [(t, h * (0.42 * t + 0.58 * t * t) + 1.4) for t in (0, 0.35, 0.7, 1)]
            s.add(tube([(g * (half_w - reach * t), yy, q * (half_d - reach * t)) for t, yy in line], [1.1, 0.9, 0.9, 1.0], ridge, 4, ends=False))

    def up(p):
        u, v = abs(p.x) / half_w, abs(p.z) / half_d
        return V((p.x, p.y + curl * (min(1.1, u) * min(1.1, v)) ** 4, p.z))
    s.bend(up)
    long_x = half_w - reach, half_d - reach
    if not top:
        s.add(box(-long_x[0] - 1.6, long_x[0] + 1.6, h + 0.2, h + 3.0, -long_x[1] - 1.6, long_x[1] + 1.6, ridge, 0.8, '-y'))
    return s.move(x, y, z)


def lantern(x, y, z, r=2.2, c='paper', drop=1.6, n=7):
    """Hangs from y."""
    s = lathe([(0.42 * r, 0), (0.52 * r, -0.3 * r), (1.04 * r, -0.85 * r), (1.04 * r, -1.5 * r), (0.52 * r, -2.05 * r), (0.42 * r, -2.35 * r)], ['gold', c, c, c, 'gold'], n, 70, caps=False).move(0, -drop, 0)
    s.add(lathe([(0.12 * r, 0), (0.12 * r, -drop)], 'gold', 3, caps=False), lathe([(0.3 * r, -2.3 * r), (0.16 * r, -3.3 * r), (0, -3.3 * r)], 'coral_l', 4, caps=False).move(0, -drop, 0))
    return s.move(x, y, z)


def paper_window(d, x, y, z, w=9.0, h=10.0, frame='lacquer', cols=2):
    s = face(relief(rect(w, h, 0, 1, 0, h / 2), [(0, -0.1), (0.2, 0.9), (0.9, 0.9), (1.0, 0.1)], frame, cap_colour='glass_w'), d, x, y, z)
    for k in range(1, cols):
        s.add(face(relief(rect(0.7, h - 1.4, 0, 1, -w / 2 + w * k / cols, h / 2), [(0, 0.1), (0.12, 0.6)], frame), d, x, y, z))
    return s.add(face(relief(rect(w - 1.4, 0.7, 0, 1, 0, h * 0.6), [(0, 0.1), (0.12, 0.55)], frame), d, x, y, z))


def moon_window(d, x, y, z, r=6.0):
    s = face(relief(disc(r, 14), [(0, -0.1), (0.2, 1.2), (1.1, 1.2), (1.2, 0.2)], 'lacquer', cap_colour='glass_w'), d, x, y, z)
    return s.add(face(emblem(cloud_sign(r * 0.27), 'lacquer', 0.5, 0.1), d, x, y - r * 0.1, z))


def banner(c='sky_d', c2='gold', w=6.0, l=26.0):
    """Hangs from the origin, looks to -z."""
    n = 4
    line = [(-w / 2, 0), (w / 2, 0)] + [(w / 2, -l * k / n) for k in range(1, n)] + [(w / 2, -l), (0, -l + w * 0.45), (-w / 2, -l)] + [(-w / 2, -l * k / n) for k in range(n - 1, 0, -1)]
    s = face(relief(line, [(0, -0.2), (0.1, 0.2)], c, back=True, fade=Fade(0.2, 1)), '-z').add(face(emblem(cloud_sign(w * 0.14), c2, 0.25, 0.2), '-z', 0, -l * 0.3), face(emblem([disc(w * 0.2, 8)], c2, 0.25, 0.2), '-z', 0, -l * 0.58))
    s.bend(lambda p: V((p.x, p.y, p.z + 0.9 * sin(p.y * 0.32) * min(1, -p.y / 8))))
    return s.add(box(-w / 2 - 1, w / 2 + 1, -0.5, 0.7, -0.6, 0.6, 'gold', 0.3))


def cherry(h=20.0, k=1.0, lean=-3.0, seed=1):
    """Cherry tree in blossom."""
    s = tube([(0, -0.5, 0), (1.4 * k, h * 0.35, 0.8), (lean * 0.4, h * 0.7, -0.6), (lean, h, 0)], [2.3 * k, 1.6 * k, 1.3 * k, 1.2 * k], 'bark', 7, ends=False)
    s.add(tube([(0.6 * k, h * 0.5, 0.3), (6 * k, h * 0.86, 5 * k)], [1.2 * k, 0.7 * k], 'bark', 5, ends=False), tube([(0, h * 0.62, 0), (-6 * k, h * 0.9, -5 * k)], [1.1 * k, 0.6 * k], 'bark', 5, ends=False))
    rnd = Random(seed)
    crown = [(lean - 6 * k, h + 0.5 * k, -6 * k, 5.4), (lean + 1 * k, h + 6.5 * k, -1 * k, 6.4), (lean + 7 * k, h + 1 * k, 6 * k, 5.6), (lean - 5 * k, h + 3 * k, 5 * k, 5.2), (lean + 5 * k, h + 2 * k, -6 * k, 5.0), (lean - 1 * k, h + 0.5 * k, -9 * k, 3.8), (lean + 1 * k, h + 0 * k, 10 * k, 4.0), (lean - 9 * k, h + 2.5 * k, 0, 3.6)]
    for x, y, z, r in crown if k > 0.7 else crown[:5]:
        r *= k
        s.add(ball(x, y, z, r, r * 0.84, r, 'blossom', 3 if r > 3.5 else 2, 0.92, BLOOM))
        for q in range(3 if k > 0.7 else 1):         # single blossoms, turned to the road
            a, b = pi * (0.8 + 0.85 * rnd.random()), 0.1 + 0.8 * rnd.random()
            s.add(lathe([(0.5, -0.2), (1.25 * k ** 0.7, 0.3), (0, 0.5)], 'bloom_w' if q else 'bloom_p', 5, 20, caps=False).turn('z', 90 - degrees(b)).turn('y', 180 - degrees(a)).move(x + r * 0.97 * cos(b) * cos(a), y + r * 0.82 * sin(b), z + r * 0.97 * cos(b) * sin(a)))
    return s


BLOOM = Fade(0.15, 1, 0.65)


def pine(h=22.0, k=1.0):
    s = tube([(0, -0.5, 0), (2 * k, h * 0.4, 0), (-1 * k, h * 0.75, 0), (1 * k, h, 0)], [1.8 * k, 1.3 * k, 1.0 * k, 0.7 * k], 'bark', 6, ends=False)
    for x, y, z, r in ((5, 0.5, 2, 6), (-5, 0.7, -2, 6.4), (1, 1.0, 0, 6.8)):
        s.add(canopy(x * k, h * y, z * k, r * k, 'pine', 'fir', 5, x, 0.8, 10))
    return s


def drum(r=7.0, w=9.0, c='lacquer'):
    """Big drum, its skin looks to -z, axis at the origin."""
    s = face(relief(disc(r, 14), [(0.2, -w), (0, -w + 1.6), (-0.9, -w * 0.5), (0, -1.6), (0.2, 0), (1.4, 0), (1.5, -0.2)], ['gold', c, c, 'gold', 'gold', 'cream'], cap_colour='cream', fade=Fade(0.1, 1)), '-z')
    return s.add(face(emblem(cloud_sign(r * 0.24), c, 0.15, -0.15), '-z'))


def base(long, x1=46.0, c='ward', deep=DEEP):
    """What a house stands on: a bastion that grows out of the wall."""
    s = box(-8, x1, deep, 0, 0.5, long - 0.5, c, 1.4, '-y -x', Fade(0, 1)).add(box(-8, x1 + 1, -4.5, 0.4, -0.6, long + 0.6, 'ward_a', 1.0, '-x'))
    return s.add(face(relief(arch(9, 14, 5), [(0, 0), (0.3, 1.2), (1.4, 1.2), (1.6, 0.1)], 'ward_a', cap_colour='ward_d'), '-z', 18, -22, 0.5))


# ---------------------------------------------------------------- street sides (they stand at y = 1.2, like houses)
def watch_tower(long=38):
    s = base(long)
    s.add(box(2, 36, 0, 44, 2, long - 2, 'ward', 1.4, '-y', Fade(0.1, 1)), box(0.6, 37.4, 40, 45, 0.6, long - 0.6, 'ward_a', 1.0))
    rnd = Random(3)
    s.add(stones('-z', 19, 2, 2, 30, 34, 5, rnd, ('ward_a', 'ward_b'), (7, 4)), joints('-x', 2, 1, long / 2, long - 7, 39), joints('-z', 19, 1, 2, 31, 39), joints('+z', 19, 1, long - 2, 31, 39))
    for z in (long / 2 - 6, long / 2 + 6):
        s.add(face(relief(arch(5, 11, 5), [(0, 0), (0.3, 1.3), (1.2, 1.3), (1.4, 0.2)], 'cream', cap_colour='glass_w'), '-x', 2, 9, z))
    for k in range(4):                               # merlons round the platform
        for x, z in ((4 + 10 * k, 3), (3, 4 + 10 * k), (4 + 10 * k, long - 3)):
            if x < 38 and z < long:
                s.add(box(x - 2.6, x + 2.6, 44, 51, z - 2.4, z + 2.4, 'ward', 0.8, '-y', colours={'+y': 'cream'}))
    s.add(box(9, 29, 44, 62, 9, long - 9, 'w_cream', 1.0, '-y', Fade(0.3, 1)))
    for x in (8, 30):
        for z in (8, long - 8):
            s.add(box(x - 1.2, x + 1.2, 44, 63, z - 1.2, z + 1.2, 'lacquer', 0.4, '-y +y'))
    s.add(paper_window('-z', 19, 48, 9, 11, 11, cols=3), paper_window('-x', 9, 48, long / 2, 11, 11, cols=3))
    s.add(eaves(21, long - 17, 63, over=8, x=19, z=long / 2, h=13), ball(19, 80, long / 2, 2.4, c='gold', n=2), arch_door('-z', 19, 0, 2), lantern(3.5, 60, 2.5, 2.8), lantern(3.5, 60, long - 2.5, 2.8))
    s.add(banner('berry').move(10, 39, 1.2), banner('yellow', 'lacquer').move(28, 39, 1.2))
    for z in (10, long - 10):
        s.add(banner('berry' if z > 12 else 'yellow', 'gold' if z > 12 else 'lacquer', 6, 22).turn('y', 90).move(1.2, 39, z))
    return side(s, long)


def arch_door(d, x, y, z, w=11, h=18):
    return face(relief(arch(w, h, 5), [(0, 0), (0.3, 1.4), (1.5, 1.4), (1.7, 0.2)], 'ward_a', cap_colour='glass_w'), d, x, y, z)


def tea_house(long=50, wall='w_cream', c='eave', c2='lacquer'):
    """Two floors with swung roofs; lanterns hang where the runner passes."""
    s = base(long)
    s.add(box(3, 42, 0, 22, 4, long - 4, wall, 0.9, '-y +x', Fade(0.3, 1)), box(2.2, 44, 0, 4, 3.2, long - 3.2, 'ward_b', 0.8, '-y +x'))
    s.add(box(8, 38, 22, 50, 10, long - 10, wall, 0.9, '-y +x', Fade(0.3, 1)))
    for z in (4, long / 2 - 8, long / 2 + 8, long - 4):
        s.add(box(1.6, 4.4, 2, 23, z - 1.4, z + 1.4, c2, 0.5, '-y +y'))
    for x in (4, 40):
        s.add(box(x - 1.4, x + 1.4, 2, 23, 2.6, 5.4, c2, 0.5, '-y +y'))
    s.add(eaves(40, long - 8, 23, c, h=15, over=7, x=23, z=long / 2, top=12), eaves(30, long - 20, 50, c, h=15, over=7.5, x=23, z=long / 2))
    s.add(moon_window('-z', 22, 39, 10, 6), moon_window('-x', 8, 39, long / 2, 6), paper_window('-z', 14, 7, 4, 11, 11, c2), paper_window('-z', 31, 7, 4, 11, 11, c2))
    s.add(paper_window('-x', 3, 6, 13, 10, 12, c2), paper_window('-x', 3, 6, long - 13, 10, 12, c2), face(relief(rect(11, 17, 0, 1, 0, 8.5), [(0, 0), (0.2, 1), (1.0, 1), (1.2, 0.2)], c2, cap_colour='paper'), '-x', 3, 2, long / 2))
    for k in range(4):
        s.add(lantern(-3.0, 21, 6 + (long - 12) * k / 3, 2.4, n=7))
    return side(s, long)


def drum_tower(long=44):
    s = base(long)
    s.add(box(2, 42, 0, 20, 2, long - 2, 'ward', 1.2, '-y +x', Fade(0.2, 1)), box(0.4, 44, 17, 21.6, 0.4, long - 0.4, 'ward_a', 0.9, '+x'))
    for x in (5, 39):
        for z in (5, long - 5):
            s.add(box(x - 1.7, x + 1.7, 21, 48, z - 1.7, z + 1.7, 'lacquer', 0.5, '-y +y'))
    s.add(box(3, 41, 44, 48, 3, long - 3, 'gold', 0.7), eaves(36, long - 8, 48, over=8, h=17, x=22, z=long / 2, curl=6))
    s.add(drum(11.5, 14).turn('y', 38).move(17, 33.5, 14), box(10, 27, 20, 23.5, 13, 28, 'lacquer', 0.7, '-y'))
    for z in (7, long / 2, long - 7):
        s.add(lantern(-1.2, 45, z, 2.8))
    s.add(arch_door('-x', 2, 0, long / 2, 13, 15), banner('sky_d').size(0.8).move(12, 17, 0.2), banner('berry').size(0.8).move(32, 17, 0.2))
    return side(s, long)


def pagoda(long=42):
    s = base(long)
    y, m = 0, long / 2
    for k, (w, h) in enumerate(((34, 24), (27, 19), (21, 17), (15, 15))):
        s.add(box(21 - w / 2, 21 + w / 2, y, y + h, m - w / 2, m + w / 2, 'w_cream' if k % 2 == 0 else 'w_peach', 0.8, '-y', Fade(0.3, 1)))
        for g in (-1, 1):
            s.add(box(21 + g * w / 2 - 1.2, 21 + g * w / 2 + 1.2, y, y + h, m - w / 2 - 1.2, m - w / 2 + 1.2, 'lacquer', 0.4, '-y +y'))
        s.add(box(21 - w / 2 - 1.2, 21 - w / 2 + 1.2, y, y + h, m + w / 2 - 1.2, m + w / 2 + 1.2, 'lacquer', 0.4, '-y +y'))
        s.add(paper_window('-z', 21, y + 4.5, m - w / 2, w * 0.42, h * 0.56, cols=2), paper_window('-x', 21 - w / 2, y + 4.5, m, w * 0.42, h * 0.56, cols=2))
        s.add(eaves(w, w, y + h, ('eave', 'eave')[k % 2], h=10 if k < 3 else 13, over=6.5, x=21, z=m, top=0 if k == 3 else w / 2 - 5, tiers=2 if k < 3 else 4, curl=4))
        s.add(lantern(21 - w / 2 - 5, y + h - 0.5, m - w / 2 - 5, 2.2, n=7))
        y += h + (7 if k < 3 else 0)
    return side(s.add(lathe([(1.6, 0), (2.6, 1.6), (1, 3.4), (2, 5), (0.8, 6.6), (1.3, 8), (0, 13)], 'gold', 7, caps=False).move(21, y + 14, m)), long)


def cherry_yard(long=48):
    """Terrace with a great cherry tree that leans towards the road."""
    rnd = Random(6)
    s = base(long)
    s.add(box(0, 40, 0, 6, 3, long - 3, 'ward_a', 1.0, '-y +x', colours={'+y': 'leaf_l'}))
    s.add(cherry(34, 1.75, -6, 3).move(17, 5, long / 2), rock(6, 5, 9, 4.6, 6, rnd, 'way_a', top='leaf_l'), rock(11, 5, 5, 3, 3.6, rnd, 'way_b'))
    for k in range(9):
        s.add(face(relief(disc(1.0, 5), [(0, 0), (0.2, 0.25)], 'blossom'), '+y', 2 + 12 * rnd.random(), 6, 6 + 36 * rnd.random()))
    s.add(box(2, 6, 8.4, 9.6, long - 17, long - 6, 'lacquer', 0.5), box(2.6, 5.4, 6, 8.6, long - 15.5, long - 13.5, 'lacquer', 0.3), box(2.6, 5.4, 6, 8.6, long - 9.5, long - 7.5, 'lacquer', 0.3))
    return side(s.add(stone_lantern().move(5, 6, 15)), long)


def kite(kind='bird', k=1.0):
    """Flying kite, about 16 wide, looks to -z."""
    s = Shape()
    if kind == 'bird':
        for g in (-1, 1):
            wing = [(0, 1.6), (g * 4, 3.6), (g * 9, 2.4), (g * 7.2, 0.6), (g * 5.2, 0.4), (g * 4, -1.4), (g * 1.8, -1.4), (0, -2)]
            s.add(relief(wing, [(0, -0.1), (0.12, 0.25)], 'yellow', back=True, fade=Fade(0.1, 1)), relief([(g * 3.4, 2.4), (g * 7.4, 2.0), (g * 5.4, 1.0), (g * 3.4, 0.6)], [(0, 0.2), (0.1, 0.5)], 'berry'))
        s.add(relief([(0, 3.8), (1.6, 2.4), (1.4, -2), (3, -6), (0, -4.6), (-3, -6), (-1.4, -2), (-1.6, 2.4)], [(0, 0), (0.2, 0.6)], 'orange', back=True), emblem([disc(0.5, 6, -0.6, 2.3), disc(0.5, 6, 0.6, 2.3)], 'ink', 0.2, 0.6))
    elif kind == 'fish':
        s.add(relief([(0, 8), (3.4, 6), (4.2, 2), (2.6, -3), (1.2, -6), (4, -10), (0, -8.6), (-4, -10), (-1.2, -6), (-2.6, -3), (-4.2, 2), (-3.4, 6)], [(0, -0.1), (0.2, 0.4)], 'sky', back=True, fade=Fade(0, 1)))
        s.add(emblem([disc(1.2, 8, -1.9, 5), disc(1.2, 8, 1.9, 5)], 'white', 0.3, 0.45), emblem([disc(0.6, 6, -1.8, 5), disc(0.6, 6, 1.8, 5)], 'ink', 0.3, 0.8), emblem([stroke([(-2.8, y), (0, y - 1.2), (2.8, y)], 0.9, 1) for y in (1.6, -1.2)], 'white', 0.2, 0.45))
    else:
        for a, c in ((0, 'violet'), (pi / 2, 'yellow'), (pi, 'violet'), (3 * pi / 2, 'yellow')):
            s.add(relief([(0, 0), (8 * cos(a), 8 * sin(a)), (8 * cos(a + pi / 2), 8 * sin(a + pi / 2))], [(0, -0.1), (0.1, 0.25)], c, back=True))
        s.add(emblem([disc(2, 8)], 'white', 0.4, 0.2))
    tail = [(0, -5 - 3 * k2, 1.2 * sin(k2 * 1.4)) for k2 in range(6)]
    t = tube(tail, 0.16, 'cream', 3, ends=False)
    for x, y, z in tail[1:]:
        t.add(face(relief([(-1.8, 0.7), (0, 0), (1.8, 0.7), (1.8, -0.9), (0, -0.2), (-1.8, -0.9)], [(0, -0.1), (0.1, 0.2)], 'bloom_p', back=True), '-z', x, y, z))
    return face(s, '-z').add(t).size(k)


def kite_shop(long=46):
    s = base(long)
    s.add(box(4, 40, 0, 26, 5, long - 5, 'w_aqua', 0.9, '-y +x', Fade(0.3, 1)), box(2.6, 42, 0, 4, 3.6, long - 3.6, 'ward_b', 0.8, '-y +x'), eaves(36, long - 10, 26, 'r_violet', h=18, over=8, x=22, z=long / 2, curl=5))
    s.add(paper_window('-z', 15, 7, 5, 13, 13, 'cream', 3), paper_window('-z', 32, 7, 5, 11, 13, 'cream', 2), face(relief(rect(20, 17, 0, 1, 0, 8.5), [(0, 0), (0.2, 1.2), (1.2, 1.2), (1.4, 0.2)], 'cream', cap_colour='glass_w'), '-x', 4, 3, long / 2))
    for k, (z, kind) in enumerate(((6, 'fish'), (long / 2, 'bird'), (long - 6, 'star'))):
        s.add(tube([(0, 0, z), (-1, 40 + 6 * (k % 2), z)], 0.5, 'wood_l', 5), kite(kind, 0.95).turn('y', 32).move(-1, 37 + 6 * (k % 2), z - 1))
    s.add(kite('bird', 1.3).turn('y', 30).move(16, 62, 8), kite('star', 1.1).turn('y', 30).move(30, 78, 30), tube([(16, 62, 8), (20, 44, 20)], 0.14, 'cream', 3, ends=False), tube([(30, 78, 30), (24, 44, 24)], 0.14, 'cream', 3, ends=False))
    return side(s, long)


def bell_house(long=40):
    s = base(long)
    s.add(box(2, 40, 0, 8, 2, long - 2, 'ward_a', 1.0, '-y +x', Fade(0.2, 1)))
    for x in (6, 34):
        for z in (6, long - 6):
            s.add(tube([(x, 6, z), (x, 44, z)], 1.9, 'lacquer', 7, ends=False), lathe([(2.8, 0), (3.0, 1.4), (2, 2.4)], 'gold', 7, caps=False).move(x, 8, z))
    s.add(box(4, 36, 41, 45, 4, long - 4, 'gold', 0.7), eaves(30, long - 10, 45, 'r_blue', h=17, over=8.5, x=20, z=long / 2, curl=6))
    bell = lathe([(0, 20), (3, 19.6), (5.6, 17), (6.4, 11), (6.6, 10.6), (7.2, 4), (8.8, 1), (8.8, 0), (7.6, 0), (6.6, 4)], ['gold', 'gold', 'gold', 'gold_d', 'gold', 'gold', 'gold_d', 'gold_dd', 'gold_dd'], 12, 50, caps=False)
    s.add(bell.add(lathe([(1.2, 20), (1.2, 24)], 'iron', 6, caps=False)).move(20, 16, long / 2), face(emblem([disc(2, 8)], 'gold_l', 0.6, 0), '-z', 20, 24, long / 2 - 6.8))
    s.add(tube([(7, 24, long / 2 - 9), (20, 24, long / 2 - 9)], 1.2, 'wood', 6))
    return side(s, long)


def palace(long=70):
    """Long hall with a double roof: the calm piece in the row."""
    s = base(long)
    s.add(box(0, 44, 0, 7, 1, long - 1, 'ward_a', 1.0, '-y +x', Fade(0.2, 1)), box(8, 42, 7, 32, 6, long - 6, 'w_rose', 0.9, '-y +x', Fade(0.3, 1)))
    n = 5
    for k in range(n):
        z = 6 + (long - 12) * k / (n - 1)
        s.add(tube([(3.5, 7, z), (3.5, 32, z)], 1.8, 'lacquer', 7, ends=False), lathe([(2.8, 0), (2.8, 1.6), (2, 2.4)], 'gold', 7, caps=False).move(3.5, 7, z))
        if k < n - 1:
            zz = z + (long - 12) / (n - 1) / 2
            s.add(paper_window('-x', 8, 10, zz, 10, 15, 'lacquer', 2), lantern(-0.5, 31, zz, 2.5, n=7))
    s.add(box(1.5, 44, 30.5, 33.5, 4, long - 4, 'gold', 0.6, '+x'), paper_window('-z', 18, 11, 6, 12, 13), paper_window('-z', 33, 11, 6, 12, 13))
    s.add(eaves(40, long - 10, 33, 'eave', h=14, over=8, x=23, z=long / 2, top=11, curl=5), box(12, 34, 46, 56, 18, long - 18, 'w_cream', 0.8, '-y'), eaves(22, long - 38, 56, 'eave', h=13, over=8, x=23, z=long / 2, curl=5))
    return side(s.add(moon_window('-z', 23, 50.5, 18, 4)), long)


def crag(long=46):
    """A peak of the mountain that stands higher than the wall, with pines and a small shrine."""
    rnd = Random(8)
    s = Shape()
    for x, z, r, top in ((22, 24, 19, 58), (8, 36, 10, 34), (36, 36, 15, 96), (7, 10, 9, 22), (36, 8, 13, 70)):
        s.add(rock(x, DEEP, z, r, top - DEEP, rnd, 'peak', 8, 'leaf_l', layer='violet_l'))
    s.add(pine(26, 1.35).move(16, 57, 20), pine(19, 1.1).move(6, 33, 35), pine(15, 0.9).move(5, 21, 9), stone_lantern().move(11, 21, 8))
    return side(s.add(box(30, 40, 95, 104, 30, 42, 'w_cream', 0.8, '-y'), eaves(10, 12, 104, over=5, h=8, x=35, z=36, curl=3)), long)


def market(long=52):
    """Stalls under cloth, full of lanterns."""
    s = base(long)
    s.add(box(12, 42, 0, 30, 4, long - 4, 'w_peach', 0.9, '-y +x', Fade(0.3, 1)), eaves(30, long - 8, 30, 'r_gold', h=16, over=7, x=27, z=long / 2, ridge='lacquer', curl=5))
    s.add(moon_window('-z', 26, 16, 4, 7))
    from buildings import awning
    cloth = awning(0, long - 6, 25, 0, 'teal_l', 'cream', 11, 6).turn('y', 90).move(12, 0, long - 3)
    s.add(cloth, box(1, 9, 0, 6, 5, long - 5, 'wood', 0.6, '-y'), box(0.4, 9.6, 5.4, 7, 4.4, long - 4.4, 'wood_l', 0.4))
    for k in range(6):
        z = 8 + (long - 16) * k / 5
        s.add((pot('teal', 'gold', 1).size(0.75) if k % 3 == 0 else lathe([(2.2, 0), (3.0, 1.6), (2.6, 3.2), (0, 4)], ('orange', 'yellow', 'leaf')[k % 3], 8, caps=False)).move(4.6, 7, z), lantern(0.6, 19.5, z + 2, 1.9, ('paper', 'cap_y')[k % 2], n=7))
    return side(s, long)


def peaks(seed=4):
    """Far mountains, 240 long."""
    rnd = Random(seed)
    s = Shape()
    for k in range(4):
        z, h, r = 60 * k + 30, 150 + 90 * rnd.random(), 34 + 12 * rnd.random()
        s.add(rock(40 + 30 * rnd.random(), DEEP - 20, z, r, h, rnd, 'peak', 8, 'blossom' if k == 2 else 'leaf_l'), rock(12 + 12 * rnd.random(), DEEP - 20, z + 26, r * 0.5, h * 0.55, rnd, 'peak', 7, 'leaf_l'))
    return side(s, 240)


def horizon():
    """End of the view: the wall climbs a mountain, more ranges fade behind it. Middle at x = 0, 700 wide."""
    s = Shape()
    peak = lambda x, w, h: [(x - w, DEEP), (x - w * 0.66, h * 0.3), (x - w * 0.44, h * 0.40), (x - w * 0.2, h * 0.86), (x - w * 0.05, h), (x + w * 0.12, h * 0.92), (x + w * 0.34, h * 0.50), (x + w * 0.6, h * 0.32), (x + w, DEEP)]
    for z, c, parts in ((190, 'violet_l', ((-300, 130, 150), (-120, 100, 178), (60, 110, 168), (250, 130, 190))), (90, 'peak', ((-230, 110, 130), (-78, 74, 118), (110, 80, 128), (270, 110, 140))), (0, 'hill', ((-190, 100, 62), (14, 92, 84), (200, 110, 66)))):
        for x, w, h in parts:
            s.add(face(relief(peak(x, w, h)[::-1], [(0, 0), (7, 9)], c, fade=Fade(0, 1)), '-z', 0, 0, z))
    path = [(0, 8), (10, 22), (-16, 34), (-24, 44), (6, 56), (22, 66), (9, 82)]                     # the wall winds up the middle mountain
    for (x, y), (u, v) in zip(path, path[1:]):
        s.add(face(slab([(x, y - 4), (u, v - 4), (u, v + 4), (x, y + 4)] if u > x else [(u, v - 4), (x, y - 4), (x, y + 4), (u, v + 4)], 0, 5, 'ward_a', 0.6), '-z', 0, 0, -8))
    for x, y in path[1:]:
        s.add(box(x - 4.6, x + 4.6, y - 7, y + 9, -18, -8, 'ward', 1.0, '-y'), eaves(9, 9, y + 9, over=3, h=6, x=x, z=-13, tiers=1, curl=2))
    for k in range(9):                               # clouds at its foot
        s.add(ball(-160 + 40 * k, -4 + 7 * (k % 2), -30, 34, 15, 16, 'mist', 3, 0.95, CLOUDS))
    return s


# ---------------------------------------------------------------- obstacles
SCROLL = [(-8.5, -2.6), (8.5, -2.6), (8.5, 1.4), (7.2, 2.9), (5.6, 1.9), (3.2, 1.7), (0, 2.9), (-3.2, 1.7), (-5.6, 1.9), (-7.2, 2.9), (-8.5, 1.4)]


def jump_scroll():
    """Board between two small drums."""
    s = Shape()
    for x in (-6.5, 6.5):
        s.add(lathe([(1.7, 0), (2.0, 0.6), (2.3, 2.0), (2.0, 3.4), (1.7, 4.0), (0, 4.0)], ['gold', 'lacquer', 'lacquer', 'gold', 'cream'], 9, 50, caps=False).move(x, 0, 3.4))
        s.add(box(x - 0.8, x + 0.8, 3.6, 8.2, 2.8, 4.2, 'lacquer', 0.4, '-y'), lathe([(1.2, 8), (1.4, 8.8), (0.7, 9.6), (0, 10)], 'gold', 8, caps=False).move(x, 0, 3.5))
    return s.add(hurdle(17, 5.4, 5.9, 1.2, SCROLL))


def low_chest():
    """Festival chest with a curved lid."""
    s = box(-8.2, 8.2, 0.8, 5.2, 0.5, 7.8, 'coral', 0.7, '-y')
    s.add(face(slab([(-8.6, 4.8), (8.6, 4.8), (8.8, 6.2), (6, 6.9), (0, 7.3), (-6, 6.9), (-8.8, 6.2)], -4.2, 4.2, 'white', 0.5), '-z', 0, 0, 4.2), arrows_up(16, 2.9, 0.45, 3, 1.0))
    for x in (-7, 7):
        s.add(box(x - 1.4, x + 1.4, 0, 1.6, 0.2, 8.1, 'lacquer', 0.5, '-y'))
    return s


def roll_gate():
    s = Shape()
    for x in (-8.2, 8.2):
        s.add(box(x - 1.5, x + 1.5, 0, 2.6, 1.2, 5.2, 'gold', 0.6, '-y'), tube([(x, 2, 3), (x, 35, 3)], 1.05, 'lacquer', 7, ends=False))
    s.add(duck_bar(), duck_board(23.6, h=16.4), eaves(15.0, 2.2, 34.6, h=2.4, over=1.45, curl=1.0, z=3.4, tiers=1))
    for x in (-6.0, 6.0):
        s.add(lantern(x, 34.0, 0.6, 1.05, drop=0.5, n=7))
    return s


def peonies():
    s = box(-8.3, 8.3, 0, 5.0, 0.8, 9.2, 'coral', 0.9, '-y').add(box(-8.6, 8.6, 4.2, 5.8, 0.4, 9.6, 'white', 0.6, '-y'), arrows_up(17, 2.2, 0.75, 3, 0.95))
    for x, r in ((-5.2, 2.9), (0, 3.2), (5.2, 2.9)):
        s.add(ball(x, 6.0, 5.2, r, 2.1, 3.0, 'tree_d', 2, 0.95, Fade(0.2, 1, 0.6)))
    for k, (x, y, z) in enumerate(((-6.4, 7.4, 3.0), (-3.4, 8.2, 4.6), (-1.0, 7.4, 2.4), (2.4, 8.3, 4.2), (4.0, 7.2, 2.4), (6.8, 7.6, 4.4))):
        b = lathe([(0.6, -0.8), (1.75, -0.1), (1.5, 0.7), (1.0, 0.2), (0.85, 1.1), (0, 1.2)], ['blossom', 'blossom', 'bloom_p', 'bloom_w', 'bloom_w'] if k % 2 else ['bloom_w', 'bloom_w', 'blossom', 'blossom', 'yellow'], 7, 40, caps=False)
        s.add(b.turn('x', -38).move(x, y, z))
    return s


WAGONS = {'carp': dict(body='teal_d', wall='teal', band='gold', roof='teal_d', walk='teal_l'), 'drum': dict(body='sky_d', wall='r_blue', band='yellow', roof='sky_d', walk='sky_l')}


@carriage()
def wagon(body, wall, band, roof, walk, kind='carp', front=True, long=60.0):
    """Festival wagon, 17 wide and 60 long; the roof is a deck to run on."""
    z0 = 7.5 if front else 0.3
    s = box(-7.2, 7.2, 3.6, 8.6, z0 + 0.4, long - 0.7, body, 1.0, '', Fade(0.1, 0.9)).add(box(-8.2, 8.2, 7.8, 10.2, z0, long - 0.3, band, 0.8), box(-7.0, 7.0, 9.6, 22.4, z0 + 1.4, long - 1.6, wall, 0.6, '-y +y', Fade(0.1, 1)))
    deck = [(-8.4, z0 + 0.8), (-7.6, z0), (7.6, z0), (8.4, z0 + 0.8), (8.4, long - 1.1), (7.6, long - 0.3), (-7.6, long - 0.3), (-8.4, long - 1.1)]
    s.add(face(relief(deck, [(1.6, 21.6), (0.1, 22.6), (0, 24.0), (0.5, 25.2), (1.0, 25.7)], [band, band, roof, roof, roof], back=True, fade=Fade(0.2, 1)), '+y'))
    for i in range(11):
        z = z0 + 2.6 + (i + 0.5) * (long - z0 - 4.6) / 11
        s.add(face(relief(rect(11.6, 4.1, 0, 1), [(0, 0), (0.35, 0.35)], 'cream_d' if i % 2 else walk, fade=Fade(0.55, 0.55)), '+y', 0, 25.65, z))
    for x in (-7.0, 7.0):
        s.add(box(x - 0.4, x + 0.4, 25.4, 26, z0 + 1.5, long - 1.6, band, 0.25, '-y'))
    for g, d in ((-1, '-x'), (1, '+x')):
        for i in range(3):
            z = z0 + 8.5 + i * (long - z0 - 17) / 2
            s.add(paper_window(d, g * 7.0, 11.6, z, 13, 8.6, band, 2))
            if i != 1:                          # big spoked wheels
                s.add(face(relief(disc(4.3, 10), [(0, -1.4), (0.3, 0.3), (1.3, -0.3), (3.0, 0.4)], ['ink_l', band, body], cap_colour='gold'), d, g * 7.4, 4.3, z))
            else:
                s.add(face(emblem(cloud_sign(0.9), band, 0.3, 0), d, g * 7.2, 6.0, z))
    if not front:
        return s
    if kind == 'carp':
        s.add(ball(0, 13.4, 8.4, 8.0, 9.4, 7.6, 'cream', 4, 0.8, Fade(0.1, 1)), ball(0, 18.6, 9.0, 7.4, 6.6, 7.2, wall, 3, 0.85, Fade(0.2, 1)))
        lips = [(3.9 * cos(a), 2.5 * sin(a)) for a in [2 * pi * k / 10 for k in range(10)]]
        s.add(face(relief(lips, [(0, -1), (0.2, 0.9), (1.2, 0.7), (1.5, -0.6)], ['orange', 'orange', 'lacquer'], cap_colour='lacquer'), '-z', 0, 9.6, 1.5))
        for g in (-1, 1):
            s.add(face(relief(disc(2.8, 11), [(0, -3.4), (0.2, 0.6), (0.65, 0.5)], [band, band, 'glass_w'], cap_colour='glass_w'), '-z', g * 4.7, 17.0, 2.2), face(relief(disc(1.2, 8), [(0, 0.4), (0.2, 0.8)], 'ink'), '-z', g * 4.3, 16.9, 2.2))
            s.add(tube([(g * 3.6, 9.8, 1.2), (g * 6.0, 9.4, 0.8), (g * 7.4, 7.4, 0.9), (g * 7.7, 5.6, 1.2)], [0.7, 0.7, 0.6, 0.3], 'gold', 4, ends=False), ball(g * 6.0, 12.0, 3.0, 1.5, 1.0, 0.8, 'coral_l', 1))
        s.add(face(slab([(-1.6, 0), (1.6, 0), (2.4, 3), (0, 5.4), (-2.4, 3)], -0.6, 0.6, 'orange', 0.4), '-z', 0, 20.2, 2.6))
    else:
        s.add(drum(8.0, 8, 'berry').move(0, 12.6, 1.0), box(-8.2, 8.2, 1.2, 4.4, 1.6, 8, 'gold', 0.8, '-y'))
        for g in (-1, 1):
            s.add(lantern(g * 6.2, 24.2, 2.9, 1.9, 'glass_w', 0.6), tube([(g * 3.6, 22.6, 3.6), (g * 7.4, 24.6, 3.0)], 0.6, 'gold', 5))
        s.add(face(slab([(-5.6, 0), (5.6, 0), (6.6, 2.6), (3.4, 2.4), (0, 4.4), (-3.4, 2.4), (-6.6, 2.6)], -0.8, 0.8, 'gold', 0.4), '-z', 0, 21.2, 3.4))
    return s.add(face(slab(rect(15.4, 2.4, 1.1, 2), 0, 1.6, band, 0.6, back=False), '-z', 0, 2.6, 3.0))


def cart():
    """Hand cart with lanterns and a load of melons."""
    s = box(-6.4, 6.4, 5.0, 7.2, 5, 22, 'berry', 0.6).add(box(-7.0, 7.0, 6.6, 10.4, 5.6, 7.4, 'berry', 0.6), box(-7.0, 7.0, 6.6, 10.4, 20, 22, 'berry', 0.6))
    for g in (-1, 1):
        s.add(box(g * 6.6 - 0.8, g * 6.6 + 0.8, 6.6, 9.6, 6, 22, 'berry', 0.5), tube([(g * 5.2, 5.8, 6), (g * 5.0, 5.0, 0.9)], 0.7, 'wood_l', 6))
        s.add(face(relief(disc(4.6, 12), [(0, -0.8), (0, 0.3), (0.9, 0.5), (1.1, 0.1), (3.0, 0.1), (3.2, 0.6)], ['ink_l', 'yellow', 'yellow', 'wood_d', 'yellow'], cap_colour='gold'), '-x' if g < 0 else '+x', g * 7.5, 4.6, 15))
        s.add(tube([(g * 6.4, 9, 6.6), (g * 6.6, 17.4, 6.2)], 0.5, 'wood_l', 5), lantern(g * 6.6, 17.2, 5.4, 1.75, 'glass_w', 0.4))
    s.add(tube([(-5.2, 5.0, 1.0), (5.2, 5.0, 1.0)], 0.7, 'wood_l', 6))
    for x, y, z, r in ((-3, 10, 10, 3.2), (3, 10.2, 10.4, 3.3), (0, 10, 16, 3.4), (-3.6, 9.6, 18, 2.6), (3.8, 9.6, 17.6, 2.6), (0, 13.6, 12, 2.9)):
        s.add(ball(x, y, z, r, r * 0.88, r, 'orange', 2, 0.95), lathe([(0.4, 0), (0.3, 1.2)], 'leaf_d', 4).move(x, y + r * 0.8, z))
    return s


# ---------------------------------------------------------------- small things
def stone_lantern():
    s = lathe([(3.2, 0), (3.2, 1.4), (1.6, 2.4), (1.3, 8), (3.0, 9.6), (3.2, 10.6), (2.0, 10.8), (2.0, 14.4), (4.2, 14.6), (3.4, 16), (1.2, 18), (0.9, 19), (0, 20.4)], ['way_a', 'way_a', 'way_b', 'way_a', 'way_a', 'way_a', 'paper', 'way_a', 'way_a', 'way_a', 'gold', 'gold'], 6, 30, caps=False)
    return s.turn('y', 30)


def lantern_post():
    s = lathe([(2.4, 0), (2.4, 1.2), (1.1, 2.2), (0.8, 4)], 'gold', 8, caps=False).add(tube([(0, 3, 0), (0, 30, 0)], 0.8, 'lacquer', 6, ends=False), tube([(0, 29, 0), (0, 31.6, -3), (0, 31, -7)], 0.7, 'lacquer', 6), tube([(0, 29, 0), (0, 31.6, 3), (0, 31, 7)], 0.7, 'lacquer', 6))
    return s.add(lantern(0, 30.6, -6.6, 2.9), lantern(0, 30.6, 6.6, 2.9))


def flag_pole(c='sky_d', c2='gold'):
    return lathe([(2.2, 0), (2.2, 1.2), (0.9, 2)], 'gold', 8, caps=False).add(tube([(0, 1, 0), (0, 42, 0)], 0.6, 'lacquer', 6, ends=False), ball(0, 43, 0, 1.3, c='gold', n=2), banner(c, c2, 7, 27).turn('y', 24).move(-4.0, 40, -1.2))


def festival_drum():
    s = drum(5.6, 8).move(0, 9.6, -3.6)
    for z in (-2.4, 2.4):
        s.add(tube([(-5, 0, z), (4, 5.4, z)], 0.9, 'gold', 5), tube([(5, 0, z), (-4, 5.4, z)], 0.9, 'gold', 5))
    return s.turn('y', 30)


def guardian():
    s = box(-4.4, 4.4, 0, 4, -5, 5, 'ward_b', 0.7, '-y').add(box(-4.9, 4.9, 3.4, 5, -5.5, 5.5, 'ward_a', 0.6))
    s.add(ball(0, 8.6, 1.6, 3.8, 4.4, 4.0, 'w_cream', 3, 0.85, Fade(0.1, 1)), head(4.6, 'bear', 'w_cream', 'cream', 'lacquer').move(0, 9.6, -1.6), ball(0, 6.2, -4.2, 1.8, c='gold', n=2))
    for k in range(7):                               # mane of curls
        a = pi * (k - 0.5) / 5 - 0.35
        s.add(ball(4.9 * cos(a), 13.4 + 4.6 * sin(a), 0.6, 1.5, c='yellow', n=2))
    return s.turn('y', 26)


def bonsai():
    s = box(-3.6, 3.6, 0.8, 4.4, -5, 5, 'sky_d', 0.8).add(box(-4.1, 4.1, 3.8, 5.2, -5.5, 5.5, 'sky', 0.5), box(-2.8, 2.8, 0, 1.2, -4, 4, 'sky_d', 0.3, '-y'))
    return s.add(cherry(8, 0.55, -1.4).move(0, 4.6, 0))


def tea_table():
    s = lathe([(3.0, 0), (1.0, 1.2), (0.9, 5), (4.4, 6), (4.8, 6.8), (4.4, 7.4), (0, 7.4)], ['lacquer'] * 4 + ['gold', 'lacquer'], 10, caps=False)
    s.add(lathe([(1.4, 0), (2.2, 1.2), (2.0, 2.6), (0.7, 3.4), (0.7, 4), (0, 4.4)], ['sky', 'sky', 'sky', 'white', 'gold'], 9, caps=False).move(0, 7.4, 0.6), tube([(0, 8.6, -1.2), (0, 10, -2.8)], 0.4, 'sky', 5))
    for x, z in ((-2.6, 2), (2.4, 2.6)):
        s.add(lathe([(0.6, 0), (1.0, 1.4), (0.8, 1.2), (0, 1)], ['white', 'white', 'leaf_d'], 7, caps=False).move(x, 7.4, z))
    for z in (-9, 9):
        s.add(lathe([(2.3, 0), (2.8, 1.8), (2.8, 3), (2.3, 4.6), (0, 4.8)], ['berry', 'gold', 'berry', 'cream'], 9, caps=False).move(0, 0, z))
    return s


def umbrella():
    s = tube([(0, 0, 0), (0, 26, 0)], 0.6, 'lacquer', 6, ends=False).add(lathe([(2.4, 0), (2.4, 1), (0.6, 2)], 'gold', 8, caps=False))
    n = 10
    for k in range(n):
        t = [2 * pi * (k + i) / n for i in (0, 1)]
        ps = [[V((r * cos(a), y, r * sin(a))) for a in t] for r, y in ((0.3, 27), (4.4, 24.8), (8.2, 21.4))]
        m = (t[0] + t[1]) / 2
        for p, q in zip(ps, ps[1:]):
            s.faces.append(Face([p[0], p[1], q[1], q[0]], [V((0.6 * cos(m), 1, 0.6 * sin(m))).normalized()] * 4, ('berry', 'bloom_p')[k % 2], PAPER))
    return s.add(bud(0, 27.2, 0, 0.9, 'gold', 8), lantern(5.6, 21.6, -3.6, 1.5, n=7))


PAPER = Fade(0.2, 1)


def rockets():
    s = lathe([(3.0, 0), (3.4, 1.6), (3.4, 6.4), (3.0, 8), (2.5, 8), (2.3, 7), (0, 7)], ['lacquer', 'gold', 'lacquer', 'gold', 'ink_l', 'ink_l'], 10, caps=False)
    for k, (x, z, h) in enumerate(((-1, -1, 15), (1.1, -0.4, 17.5), (0.1, 1.2, 13.5), (-0.4, 0.2, 19))):
        s.add(lathe([(0.75, 6), (0.75, h - 3), (1.15, h - 3), (0, h)], [('sky', 'yellow', 'violet', 'teal')[k]] * 2 + ['white'], 6, caps=False).move(x, 0, z))
    return s


def lantern_line(w=66, y=92.0, sag=9.0, n=7):
    """Lanterns across the road, between two masts on the parapets, in front of all eaves; their tassels stay above y = 70."""
    at = lambda t: V((w * (t - 0.5), y - sag * (1 - (2 * t - 1) ** 2), 0))
    s = tube([at(k / 12) for k in range(13)], 0.3, 'gold', 4, ends=False)
    for x in (-w / 2, w / 2):
        s.add(mast(y, 'lacquer', (1.0, 3)).move(x, 0, 0))
    for k in range(n):
        p = at((k + 0.5) / n)
        s.add(lantern(p.x, p.y, 0, 3.0 if k % 2 else 2.3, ('paper', 'cap_y', 'cap')[k % 3], 0.8, 7))
    return s


def gate():
    """Gate tower over the road: opening 68 wide, 74 high."""
    s = Shape()
    for d in (-1, 1):
        x0, x1 = sorted((d * 35, d * 56))
        s.add(box(x0, x1, DEEP, 74, 0, 30, 'ward', 1.6, '-y', Fade(0.2, 1)), box(x0 - 1.2, x1 + 1.2, 0, 7, -1.2, 31, 'ward_b', 1.0), box(x0 - 1.2, x1 + 1.2, 44, 48, -1.2, 31, 'ward_a', 0.9))
        x = (x0 + x1) / 2
        s.add(stones('-z', x, 8, 0, 19, 34, 5, Random(3), ('ward_a', 'ward_b'), (7, 4)), banner('berry' if d < 0 else 'yellow', 'gold' if d < 0 else 'lacquer', 9, 30).move(x, 42, -1.4), face(relief(arch(8, 14, 5), [(0, 0), (0.3, 1.4), (1.4, 1.4), (1.6, 0.2)], 'ward_a', cap_colour='glass_w'), '-z', x, 52, 0))
        inner = '-x' if d > 0 else '+x'              # what is seen when one runs through
        s.add(joints(inner, d * 35, 8, 15, 26, 36), *(moon_window(inner, d * 35, 28, z, 5) for z in (9, 21)))
        s.add(guardian().turn('y', -26).size(1.5).move(d * 41, 1, -8), lantern(d * 36.5, 74, -6, 4.2))
    span = [(-56, 74), (-56, 92), (56, 92), (56, 74), (35, 74)] + [(34 * cos(a), 74 + 8 * sin(a)) for a in [pi * k / 8 for k in range(1, 8)]] + [(-35, 74)]
    s.add(face(slab(span, -29, -1, 'ward', 1.2, Fade(0.1, 1)), '-z'), box(-58, 58, 90, 94, -1, 31, 'ward_a', 1.0))
    for k in range(9):
        s.add(box(-54 + 13 * k, -46 + 13 * k, 93, 99, -0.6, 4, 'ward', 0.9, '-y', colours={'+y': 'cream'}))
    s.add(box(-30, 30, 93, 112, 7, 25, 'w_cream', 1.0, '-y', Fade(0.3, 1)), eaves(62, 20, 112, over=9, h=15, z=16, curl=7))
    for k in range(6):
        s.add(box(-31.4 + 12 * k, -28.6 + 12 * k, 93, 113, 5.6, 8.4, 'lacquer', 0.5, '-y +y'))
        if k in (0, 1, 3, 4):
            s.add(paper_window('-z', -24 + 12 * k, 97, 7, 8, 11, cols=2))
    return s.add(face(relief(disc(7.4, 16, 0, 103), [(0, 0), (0.2, 1.6), (1.2, 1.6), (1.4, 0.9)], 'gold', cap_colour='lacquer'), '-z', 0, 0, 6), face(emblem(cloud_sign(2.0), 'gold', 0.6, 0.9), '-z', 0, 102.6, 6))


def swallow():
    s = ball(0, 0, 0, 0.9, 0.8, 2.0, 'sky_d', 2)
    for g in (-1, 1):
        s.add(face(relief([(0, 0.8), (g * 3.4, 0.6), (g * 6, -1.6), (g * 2.6, -0.6), (0, -0.9)], [(0, -0.1), (0.1, 0.15)], 'sky_d', back=True), '+y').turn('z', g * 16), face(relief([(0, -1.6), (g * 1.6, -4), (g * 0.3, -2.8)], [(0, -0.1), (0.05, 0.1)], 'sky_d', back=True), '+y'))
    return s


ALL = {'dawn_ground': ground, 'dawn_ground_cloud': lambda: ground(8, cloud_sign(3.4)), 'dawn_battlement': battlement, 'dawn_peaks': peaks, 'dawn_horizon': horizon, 'dawn_sun': lambda: ball(0, 0, 0, 190, c='shaft', n=5, fade=Fade(0.9, 0.9)),
       'dawn_tower': watch_tower, 'dawn_tea_house': tea_house, 'dawn_inn': lambda: tea_house(46, 'w_lilac', 'r_plum', 'violet_d'), 'dawn_drums': drum_tower, 'dawn_pagoda': pagoda, 'dawn_cherries': cherry_yard, 'dawn_kites': kite_shop, 'dawn_bell': bell_house, 'dawn_palace': palace, 'dawn_crag': crag, 'dawn_market': market,
       'dawn_jump': jump_scroll, 'dawn_low': low_chest, 'dawn_roll': roll_gate, 'dawn_soft': peonies, 'dawn_ramp': lambda: ramp(dict(LOOK, light='cream')), 'dawn_cart': cart,
       **{'dawn_wagon_%s%s' % (k, '' if f else '_middle'): (lambda k=k, v=v, f=f: wagon(**v, kind=k, front=f)) for k, v in WAGONS.items() for f in (True, False)},
       'dawn_lantern': lantern_post, 'dawn_stone_lantern': stone_lantern, 'dawn_flag': flag_pole, 'dawn_flag_yellow': lambda: flag_pole('yellow', 'lacquer'), 'dawn_drum': festival_drum, 'dawn_guardian': guardian, 'dawn_cherry': lambda: cherry(17, 0.92, -1.5), 'dawn_pine': lambda: pine(20, 0.9), 'dawn_bonsai': bonsai,
       'dawn_tea': tea_table, 'dawn_umbrella': umbrella, 'dawn_rockets': rockets, 'dawn_kite_bird': lambda: kite('bird', 1.6), 'dawn_kite_fish': lambda: kite('fish', 1.6), 'dawn_kite_star': lambda: kite('star', 1.6), 'dawn_swallow': swallow, 'dawn_lanterns': lantern_line, 'dawn_gate': gate}
BAKE = {'*': dict(reach=7.0, strength=0.75), '*sun*': dict(light=True), '*dawn_ground*': dict(ground=False, reach=3.0, strength=0.8), '*battlement*': dict(ground=False, reach=5, strength=0.6), '*peaks*': dict(ground=False, reach=20, strength=0.5), '*horizon*': dict(ground=False, reach=10, strength=0.3), '*kite_*': dict(ground=False, reach=3, strength=0.3), '*lanterns*': dict(ground=False, reach=3, strength=0.4),
        '*swallow*': dict(ground=False, reach=2, strength=0.3), **{'*%s*' % n: dict(ground=False, reach=8, strength=0.7) for n in ('dawn_tower', 'tea_house', 'inn', 'drums', 'pagoda', 'cherries', 'kites', 'bell', 'palace', 'crag', 'market', 'gate')}}
