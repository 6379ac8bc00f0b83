"""Sweeps the runway's cross-section along given points.

The cross-section is HALF below. `write_section` also gives it to the game, which can build a road while it runs.
"""
import json
import os
from model import whole
from palette import uv
from shape import *
from spline import way

# From left to right over the top, then back underneath: (x, y, colour of the strip to the next point, how light).
HALF = [(0.0, 0.0, 'plate'), (8.6, 0.0, 'cream'), (9.0, 0.35, 'cream'), (11.0, 0.35, 'cream'), (11.4, 0.0, 'plate'), (28.6, 0.0, 'kerb_stripe'),
        (29.4, 1.6, 'kerb_stripe'), (30.8, 2.4, 'kerb_stripe'), (32.4, 2.0, 'kerb_stripe'), (33.2, 0.4, 'w_lilac'), (32.0, -3.4, 'w_lilac'), (24.0, -6.4, 'w_lilac'), (9.0, -7.4, 'w_lilac')]


STRIPES = ('yellow', 'white')
PLATES = ('plate', 'plate_a', 'plate', 'plate_b')
# The arches that carry it, from the middle outwards: (x, where the road ends above them, how deep they hang).
ARCH = [(0.0, -7.0, -10.4), (9.0, -7.0, -10.2), (23.0, -6.0, -8.6), (30.0, -3.6, -4.3)]


def section():
    """[(x, y, colour)], closed ring; every colour belongs to the strip towards the next point."""
    ring = [(-x, y) for x, y, _ in HALF[:0:-1]] + [(x, y) for x, y, _ in HALF]
    cols = [c for _, _, c in HALF]
    left = [cols[i] for i in range(len(HALF) - 2, -1, -1)]
    return [(x, y, c) for (x, y), c in zip(ring, left + cols)]


def threshold(frames, lowest=1.0):
    """Leaves out what lies so low at both ends that the rails of a street would stick out of it."""
    seen = [i for i, f in enumerate(frames) if f['p'][1] >= lowest]
    return frames[seen[0]:seen[-1] + 1]


def arches(frames, at, every=48.0, wide=3.2):
    """Who comes along the street runs below the road before he runs on it."""
    s, half = Shape(), [(-x, a, b) for x, a, b in ARCH[:0:-1]] + ARCH
    for f in frames[3:-3:max(1, round(every / (frames[1]['s'] - frames[0]['s'])))]:
        d, polys = V(f['d']) * wide, []
        for (x, a, b), (u, v, w) in zip(half, half[1:]):
            near, far = ([at(f, *p) + k * d for p in ((x, a), (u, v), (u, w), (x, b))] for k in (-1, 1))
            polys += [near, far[::-1]] + [[near[i], far[i], far[j], near[j]] for i, j in ((1, 0), (3, 2))]
        s.add(skin(polys, 'cream', 30, whole()))
        for x in (-16, 16):
            s.add(bud(0, 0, 0, 2.4, 'bulb', 6).turn('x', 180).move(*at(f, x, -9.7)))
    return s


def sweep(frames, ring=None, stripe=3, arrows=60.0, ground=None, pillars=72.0):
    ring, s = ring or section(), Shape()
    at = lambda f, x, y: V(f['p']) + V(f['right']) * x + V(f['up']) * y
    polys, cols = [], []
    for i, (f, g) in enumerate(zip(frames, frames[1:])):
        for (x, y, c), (u, v, _) in zip(ring, ring[1:] + ring[:1]):
            polys.append([at(f, x, y), at(f, u, v), at(g, u, v), at(g, x, y)])
            cols.append(STRIPES[i // stripe % 2] if c == 'kerb_stripe' else PLATES[i // stripe % 4] if c == 'plate' else c)
    s.add(skin(polys, cols, 40, whole()), arches(frames, at))
    for f, side, d in ((frames[0], '-z', -1), (frames[-1], '+z', 1)):      # the road's ends, and a doorstep in front of each
        x, y, z = f['p']
        s.add(face(relief([(x, y) for x, y, _ in ring], [(0, 0)], 'w_lilac', fade=whole()), side, x, y, z))
        s.add(box(x - 29, x + 29, -0.4, y + 0.3, *sorted((z + 0.6 * -d, z + 2.4 * d)), 'yellow', 0.3, '-y', Fade(0.5, 0.9)))
    step = frames[1]['s'] - frames[0]['s']
    up = lambda f: V(f['up'])
    for i in range(6, len(frames) - 4, max(1, round(arrows / step))):
        for x in (-20, 0, 20):                            # painted chevrons that bend with the road
            for a, b in ((-3.6, 0.0), (0.0, 3.6)):
                rise = lambda q: 2.6 - abs(q) * 0.75
                pts = []
                for q, w in ((a, 0), (b, 0), (b, 2.4), (a, 2.4)):
                    t = (rise(q) + w) / step
                    f, g = frames[i + int(t)], frames[i + int(t) + 1]
                    pts.append(at(f, x + q, 0.12).lerp(at(g, x + q, 0.12), t - int(t)))
                s.faces.append(Face(pts, [up(frames[i])] * 4, 'yellow_l', Fade(0.6, 0.7)))
    if ground is not None:
        for i in range(4, len(frames) - 3, max(1, round(pillars / step))):
            p = frames[i]['p']
            h = p[1] - 7.2 - ground
            below = any(abs(i - j) > 24 and q['p'][1] < p[1] and (q['p'][0] - p[0]) ** 2 + (q['p'][2] - p[2]) ** 2 < 42 ** 2 for j, q in enumerate(frames))
            if h > 8 and not below:                       # no pillar on a lower turn of the road
                s.add(lathe([(8.0, 0), (7.0, 3), (5.0, 5), (4.4, min(12, h * 0.5)), (4.4, h - min(7, h * 0.4)), (9.5, h), (9.5, h + 1.4)], ['w_stone', 'w_stone', 'cream', 'cream', 'cream', 'cream'], 12, 60, caps=False).move(p[0], ground, p[2]))
    return s


def write_section(folder):
    rows = [{'x': x, 'y': y, 'colour': c, 'uv': [round(v, 4) for v in uv(STRIPES[0] if c == 'kerb_stripe' else c)]} for x, y, c in section()]
    with open(folder + '/runway_section.json', 'w') as f:
        f.write('{"stripe": %s, "ring": [\n' % json.dumps([[round(v, 4) for v in uv(c)] for c in STRIPES]) + ',\n'.join('  ' + json.dumps(r) for r in rows) + '\n]}\n')


def write_way(folder, name='loop'):
    """The middle of a road for whoever runs along it, with the direction to its right."""
    job = json.load(open(os.path.join(os.path.dirname(__file__), name + '.json')))
    rows = [[round(v, 2) for v in (*f['p'], f['right'][0], f['right'][2])] for f in way(job['points'], 12, job['bank'])]
    with open(f'{folder}/runway_{name}_way.json', 'w') as f:
        f.write('[\n' + ',\n'.join('  ' + json.dumps(r) for r in rows) + '\n]\n')


def write(folder):
    write_section(folder)
    write_way(folder)
