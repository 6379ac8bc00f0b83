"""The cellar in which bags and boxes are opened: arches full of stores, lanterns between them, a carpet in the middle."""
from math import cos, pi, sin

from bags import spun
from shape import Fade, V, arch, ball, box, disc, group, lathe, relief, skin, tube

BACK, BAY, HIGH, BAYS = -30.0, 24.0, 46.0, 3         # the wall behind, how far its arches stand from each other, and how many on each side
ARCH, TOP, DEEP = 8.6, 25.0, 9.0                     # half an arch's width, its height, its depth


def floor():
    """Flagstones, and a round carpet for what lands there."""
    s, step, wide = group(), 8.0, (BAYS + 0.5) * BAY
    s.add(relief([(-wide, -40), (wide, -40), (wide, 42), (-wide, 42)], [(0, -0.6), (0, -0.3)], 'lining_b', fade=Fade(0.1, 0.4)).turn('x', -90))
    row, z = 0, BACK - DEEP
    while z < 32:
        x = -wide + (step / 2 if row % 2 else 0)
        while x < wide:
            tone = 'r_violet' if (row * 5 + int(x // step) * 3) % 7 < 2 else 'r_plum'
            s.add(relief([(x + 0.15, -z - step + 0.15), (x + step - 0.15, -z - step + 0.15), (x + step - 0.15, -z - 0.15), (x + 0.15, -z - 0.15)],
                         [(0, -0.3), (0.25, 0)], tone, fade=Fade(0.0, 0.25)).turn('x', -90))
            x += step
        z += step
        row += 1
    for r, y, c in ((13.0, 0.12, 'rich'), (12.3, 0.2, 'velvet'), (9.4, 0.26, 'rich'), (9.0, 0.32, 'ruby')):
        s.add(relief(disc(r, 48), [(0, 0), (0.1, y)], c, fade=Fade(0.2, 0.7)).turn('x', -90))
    return s


def bay(x, tone):
    """A piece of wall with an arch in it, whose stones stand out."""
    head = [(ARCH * cos(pi * k / 16), TOP - ARCH + ARCH * sin(pi * k / 16)) for k in range(17)]
    bow = [(ARCH, 0)] + head + [(-ARCH, 0)]
    s = group(relief([(BAY / 2, 0), (BAY / 2, HIGH), (-BAY / 2, HIGH), (-BAY / 2, 0)] + bow[::-1], [(0, -0.3), (0, 0)], 'joint', fade=Fade(0.5, 0.0)))
    inside = skin([[V((*a, 0)), V((*b, 0)), V((*b, -DEEP)), V((*a, -DEEP))] for a, b in zip(bow, bow[1:])], 'r_plum', 60, Fade(0.0, 0.6))
    for f in inside.faces:                  # one looks into it, not at it from above
        f.n = [n if n.dot(V((0, TOP / 2, -DEEP / 2)) - p) > 0 else -n for n, p in zip(f.n, f.p)]
    s.add(inside, relief(arch(2 * ARCH + 0.4, TOP + 0.2, 16), [(0, 0), (0, 0.01)], tone, fade=Fade(0.9, 0.1)).move(0, 0, -DEEP))
    n = 11
    for k in range(n):
        a, b = pi * (k + 0.06) / n, pi * (k + 0.94) / n
        out = ARCH + (3.2 if k == n // 2 else 2.2)
        stone = [(r * cos(t), TOP - ARCH + r * sin(t)) for r, t in ((ARCH, a), (out, a), (out, b), (ARCH, b))]
        s.add(relief(stone, [(0, 0), (0.2, 0.9)], 'rich' if k == n // 2 else 'w_lilac' if k % 2 else 'r_violet', fade=Fade(0.0, 0.5)))
    for d in (-1, 1):
        for k in range(4):
            y, wide = (TOP - ARCH) * k / 4, 2.2 if k % 2 else 2.9
            s.add(box(*sorted((d * ARCH, d * (ARCH + wide))), y + 0.12, y + (TOP - ARCH) / 4 - 0.12, -0.2, 0.9, 'r_violet' if k % 2 else 'w_lilac', 0.25, '-z', fade=Fade(0.0, 0.5)))
    return s.move(x, 0, BACK)


def lantern(x):
    """It hangs from a bracket between two arches; the game adds its glow."""
    y, z = 18.5, BACK + 3.2
    s = group(tube([(x, y + 6.4, BACK), (x, y + 6.8, z), (x, y + 4.0, z)], 0.3, 'rich', 5), ball(x, y, z, 1.55, 1.9, c='globe', n=3))
    s.add(spun([(2.3, 1.2), (1.3, 2.6), (0.3, 3.4), (0.02, 4.2)], 'rich', 12).move(x, y, z), spun([(0.02, -2.6), (1.2, -2.2), (1.5, -1.5)], 'rich', 12).move(x, y, z))
    return s


def cask(x, y, z):
    """It lies on its side and shows its head."""
    out = [(0.02, -4.0), (3.2, -4.0), (3.9, -1.2), (4.0, -0.4), (4.0, 0.6), (3.7, 2.6), (3.55, 3.6), (3.1, 3.6), (3.0, 3.0), (0.02, 3.0)]
    hoops = ['wood_d', 'leather', 'rich', 'leather', 'leather', 'rich', 'wood_l', 'wood_d', 'wood_l']
    return spun(out, hoops, 14).turn('x', 90).move(x, y, z).add(ball(x, y - 1.5, z + 3.5, 0.6, c='rich', n=2))


def jar(x, y, z, c, high):
    return lathe([(1.6, 0), (1.6, high * 0.75), (1.2, high), (1.4, high), (1.4, high + 0.6), (0, high + 0.7)],
                 [c, c, 'wood_l', 'wood_l', 'wood_l'], 10, 60, caps=False).move(x, y, z)


def stores(x, casks):
    z, s = BACK - DEEP / 2, group()
    if casks:
        return s.add(*(cask(x + dx, y, z + 1) for dx, y in ((-4.1, 4.1), (4.1, 4.1), (0, 11.2))))
    for k, y in enumerate((0.4, 7.0, 13.4)):
        s.add(box(x - ARCH, x + ARCH, y - 0.5, y + 0.4, z - 3, z + 3, 'wood', 0.2, skip='-x +x -z', fade=Fade(0.1, 0.9)))
        for i in range(4):
            at = x - 6.2 + 4.15 * i
            if (i + k + (x > 0)) % 4 == 2:
                s.add(spun([(2.1, 0), (2.1, 2.2), (1.8, 2.6), (0.02, 2.6)], 'cheese', 14).move(at, y + 0.4, z + 0.6))
            else:
                s.add(jar(at, y + 0.4, z + 0.6, ('ruby', 'topaz', 'emerald', 'sapphire', 'amethyst')[(i * 2 + k * 3 + int(x) // 9) % 5], 2.7 + (i * (1 + (x > 0)) + k) % 3 * 0.6))
    return s


def room():
    s = floor()
    for k in range(-BAYS, BAYS + 1):
        s.add(bay(k * BAY, 'amethyst' if k == 0 else 'r_plum'))
        if k:
            s.add(stores(k * BAY, abs(k) > 1))
        if k < BAYS:
            s.add(lantern((k + 0.5) * BAY))
    return s


ALL = {'cellar': room}
BAKE = {'*': dict(ground=False, reach=8, strength=0.85)}
