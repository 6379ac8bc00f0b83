"""Small things that appear on many props: cards, jewels, coins, stars, hearts."""
from math import cos, pi, sin, tan
from mathutils import Matrix, Vector as V
import numpy as np
from model import Tone
from shape import Face, Fade, Shape, disc, emblem, group, lathe, rect, relief, skin as wrap_up, slab, star, tube
from solid import flat_distance

FLAT = Fade(0.5, 0.95)


def rounded(poly, r, n=3):
    """Rounds the corners of an outline."""
    out, m = [], len(poly)
    for i in range(m):
        p = V((*poly[i], 0))
        a, b = V((*poly[i - 1], 0)) - p, V((*poly[(i + 1) % m], 0)) - p
        la, lb = a.length, b.length
        a, b = a / la, b / lb
        half = a.angle(b) / 2
        if half > 1.5:
            out.append((p.x, p.y))
            continue
        d = min(r / tan(half), la * 0.45, lb * 0.45)
        p0, p1 = p + a * d, p + b * d
        for k in range(n + 1):
            t = k / n
            q = p0 * (1 - t) ** 2 + p * 2 * t * (1 - t) + p1 * t * t
            out.append((q.x, q.y))
    return out


def star5(r, q=0.54, soft=0.18, n=3, x=0, y=0):
    return [(px + x, py + y) for px, py in rounded(star(r, q), r * soft, n)]


def heart(r, n=20, x=0, y=0):
    pts = []
    for k in range(n):
        t = 2 * pi * k / n
        pts.append((x + r * sin(t) ** 3 * 1.02, y + r * (0.84 * cos(t) - 0.32 * cos(2 * t) - 0.13 * cos(3 * t) - 0.05 * cos(4 * t)) + 0.08 * r))
    return pts


def puff(poly, high, r, c, fade=None, z=0.0, rings=(1, 0.97, 0.9, 0.78, 0.55, 0.28), mid=(0, 0)):
    """Inflated outline: a cushion that grows along +z. The outline must be seen whole from its middle."""
    mx, my = mid
    pts = []
    for k in rings:
        ring = [(mx + (x - mx) * k, my + (y - my) * k) for x, y in poly]
        d = flat_distance(poly, np.array([q[0] for q in ring]), np.array([q[1] for q in ring]))
        t = np.clip(-d / r, 0, 1)
        h = high * np.sqrt(np.maximum(1 - (1 - t) ** 2, 0)) * (0.86 + 0.14 * (1 - k))
        pts.append([V((x, y, z + (hh if k < 1 else 0))) for (x, y), hh in zip(ring, h)])
    polys = []
    n = len(poly)
    for a, b in zip(pts, pts[1:]):
        polys += [[a[i], a[(i + 1) % n], b[(i + 1) % n], b[i]] for i in range(n)]
    top = V((mx, my, z + high))
    polys += [[pts[-1][i], pts[-1][(i + 1) % n], top] for i in range(n)]
    s = wrap_up(polys, c, 70, fade or Fade(0.2, 1))
    for f in s.faces:                          # the skin is open at the back: settle which side is out
        if sum(n.z for n in f.n) < -0.05:
            f.n = [-n for n in f.n]
    return s


def glint(x=-0.45, y=0.75, z=0.5, lo=0.05, hi=1.0):
    """Tone by the way a facet looks: as if light came from the upper left."""
    d = V((x, y, z)).normalized()
    return Tone(lambda p, n: lo + (hi - lo) * min(1, max(0, 0.5 + 0.62 * n.dot(d))))


def facets(rings, c, tone=None):
    """Cut stone from rings of points: every facet flat."""
    out = []
    for a, b in zip(rings, rings[1:]):
        n = len(a)
        for k in range(n):
            m = (k + 1) % n
            out += [[a[k], a[m], b[k]], [a[m], b[m], b[k]]]
    out.append(rings[-1])
    mid = sum((p for r in rings for p in r), V((0, 0, 0))) / sum(len(r) for r in rings)
    s, tone = Shape(), tone or glint()
    for p in out:
        g = V((0, 0, 0))
        for i in range(1, len(p) - 1):
            g += (p[i] - p[0]).cross(p[i + 1] - p[0])
        if g.length < 1e-8:
            continue
        g.normalize()
        if g.dot(sum(p, V((0, 0, 0))) / len(p) - mid) < 0:
            g = -g
        s.faces.append(Face(list(p), [g] * len(p), c, tone))
    return s


def jewel(r, c, n=8, high=0.5, ry=None, z=0.0):
    """Set stone that looks along +z."""
    ry = ry or r
    ring = lambda k, h, o: [V((k * r * cos(2 * pi * (i + o) / n + pi / n), k * ry * sin(2 * pi * (i + o) / n + pi / n), z + h * r)) for i in range(n)]
    return facets([ring(1, 0, 0), ring(0.98, high * 0.25, 0), ring(0.62, high, 0.5)], c)


def gem(r, c, n=8):
    """Loose stone, point down, foot at y = 0."""
    ring = lambda k, h, o: [V((k * r * cos(2 * pi * (i + o) / n), h * r, k * r * sin(2 * pi * (i + o) / n))) for i in range(n)]
    return facets([ring(0.02, 0, 0), ring(1, 1.12, 0), ring(0.98, 1.22, 0), ring(0.62, 1.62, 0.5)], c)


def setting(r, c, stone, n=20, wave=0.0, high=0.5, z=0.0, waves=8):
    """Jewel in a metal rim; wave makes the rim scalloped."""
    out = [(r * (1 + wave * cos(waves * t)) * cos(t), r * (1 + wave * cos(waves * t)) * sin(t)) for t in [2 * pi * k / n for k in range(n)]]
    s = relief(out, [(0, z - 0.2), (0, z + high * 0.4), (r * 0.07, z + high * 0.75), (r * 0.2, z + high * 0.8), (r * 0.28, z + high * 0.5)], c, back=True, fade=Fade(0.15, 1))
    return s.add(jewel(r * 0.68, stone, z=z + high * 0.45))


def coin(r=1.5, n=24, both=True, c='rich', fine=False):
    """Lies in x/y. both = False: only the side that is seen. fine: for coins seen large."""
    half = relief(disc(r, n), [(0, 0 if both else -r * 0.15), (0, r * 0.10), (r * 0.06, r * 0.17), (r * 0.20, r * 0.17), (r * 0.25, r * 0.10)], c, fade=Fade(0.25, 1), cap_colour='gold_d')
    half.add(puff(star5(r * 0.56, n=2), r * 0.13, r * 0.16, c, Fade(0.5, 1), r * 0.09, (1, 0.82, 0.45)) if fine else emblem([star(r * 0.55, 0.52)], c, r * 0.1, r * 0.09, r * 0.05, Fade(0.6, 1)))
    return group(half, half.copy().turn('y', 180)) if both else half


def small_card(c, w=3.9, h=5.7, mark='star', d=0.32):
    """Card as it looks out of a bag: white rim, coloured field, white mark."""
    s = slab(rect(w, h, 0.62, 3), -d / 2, d / 2, 'white', 0.12, Fade(0.6, 1))
    s.add(relief(rect(w - 0.8, h - 0.8, 0.42, 3), [(0, d / 2 - 0.02), (0.05, d / 2 + 0.05)], c, fade=Fade(0.35, 0.95)))
    m = star(w * 0.29, 0.52) if mark == 'star' else heart(w * 0.26, 16)
    s.add(relief([(x, y + h * 0.1) for x, y in m], [(0, d / 2 + 0.03), (0.06, d / 2 + 0.14)], 'white', fade=Fade(0.8, 1)))
    return s


def fan(cards, y=0.0, z=0.0):
    """cards: (colour, x, y, degrees[, z])."""
    s = Shape()
    for i, (c, x, yy, a, *zz) in enumerate(cards):
        s.add(small_card(c).turn('z', a).move(x, y + yy, z + (zz[0] if zz else -0.4 * i)))
    return s


def spread(colours, x, y, z, size=0.8, wide=17, lift=2.0):
    """Cards that fan out of a narrow neck at x, y, z."""
    s, m = Shape(), len(colours)
    for i, c in enumerate(colours):
        k = i - (m - 1) / 2
        s.add(small_card(c).size(size, size, 1).move(0, lift * 1.0, 0).turn('z', -wide * k).move(x, y, z - 0.36 * abs(k) - 0.12 * (k > 0)))
    return s


def buckle(w, h, c='rich', t=0.35):
    """Frame of a buckle with its pin, grows along +z."""
    outer, inner = rect(w, h, w * 0.22, 3), rect(w - 2 * t * 1.1, h - 2 * t * 1.1, w * 0.12, 3)
    s = tube([(x * 0.5 + u * 0.5, y * 0.5 + v * 0.5, 0) for (x, y), (u, v) in zip(outer, inner)], t * 0.62, c, 8, closed=True)
    return s.add(tube([(0, h * 0.42, t * 0.3), (0, -h * 0.42, t * 0.3)], t * 0.42, c, 6))
