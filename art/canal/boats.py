"""Open boats, in the water and on show."""
from shape import *


def hull(rings, c, rim='gold', n=5, inner=None, fade=None):
    """Open boat: rings = [(z, half width, keel, deck)]."""
    rows = [[V((w * cos(a), keel + (deck - keel) * (1 - sin(a) ** 0.8), z)) for a in [pi * k / (n - 1) for k in range(n)]] for z, w, keel, deck in rings]
    polys = [[a[k], a[k + 1], b[k + 1], b[k]] for a, b in zip(rows, rows[1:]) for k in range(n - 1)]
    s = skin(polys, c, 70, fade or Fade(0, 0.8))
    polys = [[a[0], a[-1], b[-1], b[0]] for a, b in zip(rows, rows[1:])]
    s.add(skin(polys, inner or 'wood', 30, Fade(0.4, 0.4)).move(0, -0.7, 0))
    for i in (0, -1):
        s.add(tube([r[i] for r in rows], 0.42, rim, 5))
    return s


def gondola(c='ink', cloth='berry', rim='gold'):
    s = hull([(-23, 0.15, 8.4, 11.0), (-19, 1.3, 3.0, 5.6), (-12, 2.9, 0.4, 3.9), (0, 3.6, -0.6, 3.5), (11, 2.9, 0.3, 3.9), (18, 1.4, 2.4, 5.2), (23, 0.15, 6.6, 9.2)], c, rim)
    comb = [(0, 0), (1.2, 0.2), (1.4, 5.6), (2.6, 7.2), (1.6, 8.8), (-0.6, 8.6), (-1.4, 6.6)] # the iron at the bow
    s.add(face(slab([(a * 1.0, b) for a, b in comb], -0.35, 0.35, 'steel', 0.12), '+x', 0, 7.4, -22.2))
    for k in range(3):
        s.add(box(-0.3, 0.3, 8.4 + 1.5 * k, 9.2 + 1.5 * k, -25.2, -22.6, 'steel', 0.1))
    s.add(box(-2.3, 2.3, 2.6, 4.6, 1, 6, cloth, 0.6, '-y'), box(-2.5, 2.5, 3, 8.2, 5.2, 6.8, cloth, 0.7, '-y'), box(-2.1, 2.1, 2.6, 4.0, -7, -4.4, cloth, 0.5, '-y'))
    s.add(tube([(3.0, 4, 13), (3.2, 7, 13.4)], 0.5, 'wood_d', 5), tube([(1.4, 5.8, 20), (4.6, 6.9, 11), (8.0, 1.0, -4)], 0.28, 'wood_l', 5))
    return s
