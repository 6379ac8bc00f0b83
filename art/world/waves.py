"""Water that moves: a net of light lines around soft, deeper cells.

The palette cell runs from light (low) to deep (high), so a cell only has to rise a little towards its middle. The net
looks the same after half a turn, therefore one piece serves both sides.
"""
from shape import *

LONG = 240


def cell(site, others, reach):
    """Voronoi cell: a square cut by the middle lines to all neighbours."""
    x, z = site
    poly = [(x - reach, z - reach), (x + reach, z - reach), (x + reach, z + reach), (x - reach, z + reach)]
    for a, b in others:
        dx, dz = a - x, b - z
        if dx * dx + dz * dz > 4 * reach * reach or dx * dx + dz * dz < 1e-6:
            continue
        mid = (dx * (x + a) + dz * (z + b)) / 2
        side = [p[0] * dx + p[1] * dz - mid for p in poly]
        out = []
        for i, p in enumerate(poly):
            q, s, t = poly[i - 1], side[i - 1], side[i]
            if (s <= 0) != (t <= 0):
                k = s / (s - t)
                out.append((q[0] + (p[0] - q[0]) * k, q[1] + (p[1] - q[1]) * k))
            if t <= 0:
                out.append(p)
        poly = out
        if len(poly) < 3:
            break
    return poly


def shrink(poly, gap, cut=0.27):
    """Moves a cell off its neighbours and rounds its corners."""
    cx, cz = sum(p[0] for p in poly) / len(poly), sum(p[1] for p in poly) / len(poly)
    far = sum(hypot(p[0] - cx, p[1] - cz) for p in poly) / len(poly)
    k = max(0.3, 1 - gap / far)
    poly = [(cx + (p[0] - cx) * k, cz + (p[1] - cz) * k) for p in poly]
    out = []
    for i, p in enumerate(poly):
        q, r = poly[i - 1], poly[(i + 1) % len(poly)]
        if hypot(p[0] - q[0], p[1] - q[1]) < far * 0.22:
            continue
        out += [(p[0] + (q[0] - p[0]) * cut, p[1] + (q[1] - p[1]) * cut), (p[0] + (r[0] - p[0]) * cut, p[1] + (r[1] - p[1]) * cut)]
    return out, (cx, cz)


def cut(pts, axis, edge, keep):
    """Cuts a polygon at a plane across an axis; keep = 1: the greater side stays."""
    out = []
    for i, p in enumerate(pts):
        q = pts[i - 1]
        s, t = (q[axis] - edge) * keep, (p[axis] - edge) * keep
        if (s < 0) != (t < 0):
            out.append(q.lerp(p, s / (s - t)))
        if t >= 0:
            out.append(p)
    return out


def sites_of(wide, size, seed):
    """Middles of the cells, repeating after `wide` and LONG; half of them decide, the others are the same turned round."""
    rnd = Random(seed)
    rows, cols = 2 * round(LONG / size / 2), max(2, round(wide / (size * 1.25)))
    half = [((k + 0.5 * (r % 2) + 0.25 + 0.5 * (rnd.random() - 0.5)) * wide / cols - wide / 2, (r + 0.5 + 0.55 * (rnd.random() - 0.5)) * LONG / rows)
            for r in range(rows // 2) for k in range(cols)]
    return half + [(-x, LONG - z) for x, z in half]


def net(x0, x1, size, gap, seed, wide, c='water', rise=0.5, z0=0, z1=LONG):
    """Cells of about `size` between x0 and x1 over a light ground; the pattern repeats after `wide`."""
    s, up, fade = Shape(), V((0, 1, 0)), Fade(0, 1)
    sites = [(x + i * wide, z + j * LONG) for x, z in sites_of(wide, size, seed) for j in (-1, 0, 1) for i in range(-1, int(x1 / wide) + 3)]
    sites = [p for p in sites if x0 - 2 * size < p[0] < x1 + 2 * size and -2 * size < p[1] < LONG + 2 * size]
    for z in range(z0, z1, 24):
        s.faces.append(Face([V((x0, 0, z)), V((x1, 0, z)), V((x1, 0, z + 24)), V((x0, 0, z + 24))], [up] * 4, c, fade))
    for site in sites:
        poly = cell(site, sites, size * 1.6)
        if len(poly) < 3:
            continue
        ring, (cx, cz) = shrink(poly, gap)
        for a, b in zip(ring, ring[1:] + ring[:1]):
            pts = [V((cx, rise, cz)), V((a[0], rise * 0.2, a[1])), V((b[0], rise * 0.2, b[1]))]
            for axis, edge, keep in ((0, x0, 1), (0, x1, -1), (2, z0, 1), (2, z1, -1)):
                pts = cut(pts, axis, edge, keep) if pts else pts
            if len(pts) > 2:
                s.faces.append(Face(pts, [V(((p.x - cx) * 0.012, 1, (p.z - cz) * 0.012)).normalized() for p in pts], c, fade))
    return s


def glints(x0, x1, n, seed, grow=0.0, cs=('glint', 'glint_g', 'foam')):
    """Flakes of the sky's colours on the waves."""
    s, rnd, fade = Shape(), Random(seed), Fade(0.6, 0.6)
    for k in range(n):
        x, z = x0 + (x1 - x0) * rnd.random(), 4 + (LONG - 8) * (k + rnd.random()) / n
        l = (1.6 + 1.9 * rnd.random()) * (1 + grow * (x - x0))
        l = min(l, x - x0 + 0.1, x1 - x + 0.1)
        s.faces.append(Face([V((x + a * l, 0.58, z + b * l * 0.22)) for a, b in ((-1, 0), (-0.35, 1), (0.4, 0.9), (1, 0.1), (0.3, -0.7), (-0.4, -0.75))], [V((0, 1, 0))] * 6, cs[k % 3], fade))
    return s
