"""The stage on which the player chooses who runs: a lit arch between heavy curtains, and a step to stand on."""
from math import cos, pi, sin

from bags import spun
from bits import star5, puff
from shape import Fade, V, arch, ball, disc, group, relief, skin, tube

WIDE, HIGH, BACK = 84, 50, -15.0
ARCH, TOP = 9.4, 22.5           # half the arch's width, and its height


def floor():
    """Planks towards the viewer."""
    s = group()
    step = 3.1
    for k in range(int(WIDE / step) * 2 + 1):
        x = (k - int(WIDE / step)) * step
        outline = [(x - step / 2, -45), (x + step / 2, -45), (x + step / 2, 18), (x - step / 2, 18)]
        s.add(relief(outline, [(0, -0.3), (0.13, 0)], ('w_terra', 'w_brick')[k * k // 2 % 2], fade=Fade(0.45, 0.6)).turn('x', -90))
    return s


def curtain(x0, x1):
    """Velvet in folds, drawn a little aside at the height of a hand."""
    n, rows = int(abs(x1 - x0) * 1.5), (0, 3, 8, 14, 20, 27, 34, HIGH)
    side = 1 if x1 > x0 else -1

    def at(k, y):
        t = k / n
        pull = 2.6 * max(0.0, 1 - abs(y - 9) / 12) ** 1.5 * (1 - t) ** 3
        x = x0 + (x1 - x0) * t + side * pull
        return V((x, y, BACK - 1.2 + 1.05 * sin(k * 2 * pi / 5.0) * (0.75 + 0.25 * cos(y * 0.2 + k))))
    polys = [[at(k, a), at(k + 1, a), at(k + 1, b), at(k, b)][::side] for k in range(n) for a, b in zip(rows, rows[1:])]
    s = skin(polys, 'ruby', 80, Fade(0.0, 0.9))
    for f in s.faces:                       # an open cloth has no inside by which to tell
        f.n = [n if n.z > 0 else -n for n in f.n]
    return s


def valance():
    """Scallops with a golden hem along the top."""
    s, w = group(), 6.6
    for k in range(-11, 12):
        n = 10
        low = [(k * w - w / 2 + w * i / n, 29.5 - 3.0 * sin(pi * i / n)) for i in range(n + 1)]
        s.add(relief([(k * w + w / 2, HIGH), (k * w - w / 2, HIGH)] + low, [(0, 0), (0.5, 1.0)], 'velvet', fade=Fade(0.1, 0.8)).move(0, 0, BACK + 1.6))
        s.add(tube([(x, y, BACK + 2.5) for x, y in low], 0.34, 'rich', 6))
    return s


def portal():
    """The arch with its lamps; behind it the air is full of light."""
    back = relief(arch(ARCH * 2, TOP, 20), [(0, 0), (0.01, 0.02)], 'wall_k', fade=Fade(0.25, 1)).move(0, 0, BACK + 0.6)
    rays = group()
    for k in range(9):
        a = pi * (k + 0.5) / 9
        tip = [(0, 7), (26 * cos(a - 0.085), 7 + 26 * sin(a - 0.085)), (26 * cos(a + 0.085), 7 + 26 * sin(a + 0.085))]
        inside = [(max(-ARCH, min(ARCH, x)), y) for x, y in _clip(tip)]
        rays.add(relief(inside, [(0, 0), (0.01, 0.02)], 'cream_l', fade=Fade(0.5, 1)).move(0, 0, BACK + 0.75))
    path = [(-ARCH, 0, BACK + 1.6)] + [(-ARCH * cos(pi * k / 24), TOP - ARCH + ARCH * sin(pi * k / 24), BACK + 1.6) for k in range(25)] + [(ARCH, 0, BACK + 1.6)]
    frame = tube(path, 1.25, 'rich', 10)
    bulbs = group(*(ball(x, y, BACK + 2.9, 0.62, c='shine_w', n=2) for x, y in _along(17)))
    crown = puff(star5(2.5), 1.0, 0.7, 'topaz', Fade(0.1, 1)).move(0, TOP + 0.9, BACK + 2.4)
    above = relief([(-12, 10), (12, 10), (12, HIGH), (-12, HIGH)], [(0, 0), (0.01, 0.02)], 'velvet', fade=Fade(0.0, 0.4)).move(0, 0, BACK - 0.4)
    return group(above, back, rays, frame, bulbs, crown)


def _clip(tip):
    """A ray ends where the arch does."""
    out = [tip[0]]
    for x, y in tip[1:]:
        dx, dy = x / 26, (y - 7) / 26
        r = 26.0
        while r > 0 and not _within(dx * r, 7 + dy * r):
            r -= 0.1
        out.append((dx * r, 7 + dy * r))
    return out


def _within(x, y):
    return abs(x) < ARCH and (y < TOP - ARCH or x * x + (y - TOP + ARCH) ** 2 < ARCH * ARCH)


def _along(n):
    """Places in equal steps along the arch, from its left foot to its right one; none where the star is."""
    leg, bow = TOP - ARCH, pi * ARCH
    for k in range(n):
        d = 2.0 + (2 * leg + bow - 4.0) * k / (n - 1)
        if k == n // 2:
            continue
        if d < leg:
            yield -ARCH, d
        elif d < leg + bow:
            a = (d - leg) / ARCH
            yield -ARCH * cos(a), TOP - ARCH + ARCH * sin(a)
        else:
            yield ARCH, 2 * leg + bow - d


def step():
    """Whoever stands on it stands 1.3 above the floor."""
    n = 48
    return group(spun([(7.2, 0), (7.4, 0.15), (7.4, 0.5), (7.1, 0.7), (6.5, 0.75)], 'violet_d', n, None, 1.0, Fade(0.15, 0.9)),
                 spun([(6.5, 0.6), (6.75, 0.75), (6.75, 1.1), (6.5, 1.25), (5.9, 1.3)], 'rich', n, None, 1.0, Fade(0.1, 1)),
                 relief(disc(6.0, n), [(0, 0), (0.1, 0.08)], 'cream', fade=Fade(0.7, 1)).turn('x', -90).move(0, 1.24, 0))


def room():
    return group(floor(), curtain(ARCH + 0.2, WIDE), curtain(-ARCH - 0.2, -WIDE), valance(), portal())


ALL = {'wardrobe_room': room, 'wardrobe_step': step}
BAKE = {'*': dict(ground=False, reach=5, strength=0.7)}
