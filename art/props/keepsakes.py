"""What the events let the runner collect. It lies in every city, so it has only the colours that all share."""
from math import cos, pi, sin
from bits import *
from shape import group
from solid import *

FEW = (1, 0.9, 0.5)                              # rings of a small cushion


def snow_globe():
    """Trees and snow all around, since it turns."""
    foot = skin(drum(2.05, 1.1, 0.3, 0, 0.55, 0, 2.45), 'coral', 150, 0.2, Fade(0.1, 1))
    glass = ball(2.45, 0, 3.25, 0)
    globe = split(skin(glass, 'sky_l', 520, 0.2, Fade(0.25, 1)), lambda p: p[:, 1] - 2.6 - 0.22 * np.sin(3 * np.arctan2(p[:, 2], p[:, 0])), 'white')
    for k in range(4):
        a = 90 * k + 45
        tree = group(*(puff(rounded([(-w, y), (0, y + 1.15 * w + 0.35), (w, y)], 0.14, 2), 0.34, 0.4, 'leaf', Fade(0.1, 1), rings=FEW)
                       for y, w in ((-0.95, 0.86), (-0.3, 0.66), (0.3, 0.46))), puff(star5(0.3, n=2), 0.34, 0.2, 'yellow', rings=FEW).move(0, 1.08, 0.1))
        globe.add(tree.turn('x', -3).move(0, 3.2, 2.28).turn('y', a))
        for x, y in ((-14, 4.5), (22, 3.9), (40, 4.7)):
            globe.add(skin(ball(0.19), 'white', 16, 0.1).move(0, 0, (2.45 ** 2 - (y - 3.25) ** 2) ** 0.5).turn('y', a + x).move(0, y, 0))
    return group(foot, globe)


def seashell():
    """A fan of ribs, the same from behind."""
    ribs = [-66, -44, -22, 0, 22, 44, 66]
    fan = None
    for a in ribs:
        t = a * pi / 180
        long = 4.3 - 0.55 * abs(t)
        rib = pill((0, 0.5, 0), (long * sin(t), 0.5 + long * cos(t), 0), 0.3, 0.78).size(1, 1, 0.95)
        fan = rib if fan is None else fan.join(rib, k=0.16)
    body = skin(fan, 'coral_l', 900, 0.16, Fade(0.05, 1))
    light = lambda p: np.min([np.abs(np.arctan2(p[:, 0], p[:, 1] - 0.2) - a * pi / 180) for a in ribs[1::2]], 0) - 0.16
    body = split(body, light, 'cream_l', fade=Fade(0.2, 1))
    hinge = skin(brick(3.0, 1.0, 1.2, 0.4, 0, 0.42, 0), 'coral', 130, 0.16, Fade(0.1, 1))
    pearl = skin(ball(0.5, 0, 0.55, 0.7), 'white', 70, 0.14, Fade(0.4, 1))
    return group(body, hinge, pearl, pearl.copy().turn('y', 180))


def lantern():
    """Paper over rings, with a light inside."""
    waves = lambda p: 0.11 * np.cos(12 * np.arctan2(p[:, 2], p[:, 0]))
    paper = skin(egg(2.35, 1.95, 2.35, 0, 3.0, 0).ripple(waves, 0.2), 'coral', 820, 0.15, Fade(0.05, 1))
    caps = group(*(skin(drum(1.15, 0.55, 0.2, 0, y, 0), 'yellow', 110, 0.14, Fade(0.2, 1)) for y in (1.2, 4.85)))
    stars = group(*(puff(star5(0.78, n=2), 0.34, 0.3, 'yellow_l', rings=FEW).move(0, 3.0, 2.3).turn('y', 90 * k) for k in range(4)))
    tassel = skin(pill((0, 0.9, 0), (0, 0.1, 0), 0.2, 0.42), 'yellow', 60, 0.12, Fade(0.1, 1))
    loop = skin(ring(0.42, 0.14).turn('x', 90).move(0, 5.4, 0), 'yellow', 90, 0.1)
    return group(paper, caps, stars, tassel, loop)


ALL = {'snow_globe': snow_globe, 'seashell': seashell, 'lantern': lantern}
BAKE = {'*': dict(ground=False, reach=3, strength=0.7)}
