"""Ten card bags, from paper pouch to jewelled satchel. All share one skeleton and the same clips."""
from math import atan2, cos, exp, hypot, pi, sin
import numpy as np
from bits import *
from model import Model
from motion import curve, fall, smooth, spring, squash
from shape import group, loft, skin as wrap_up
from solid import *

BONES = {'root': (None, (0, 0, 0)), 'belly': ('root', (0, 3.2, 0)), 'mouth': ('belly', (0, 8, 0)), 'neck': ('mouth', (0, 8, 0)), 'flap': ('mouth', (0, 7.9, -1.8)),
         'left': ('mouth', (-3.6, 8, 0)), 'right': ('mouth', (3.6, 8, 0)), 'cards': ('belly', (0, 6, -0.4))}


# ---------------------------------------------------------------- clips
def drop_in(t):
    y, s = fall(t)
    late = spring(t, 0.30, 1, 0.30, 5)
    return {'root': ((0, 0, spring(t, 0.36, 5, 0.4, 5)), (0, y, 0), squash(s)), 'belly': (None, None, 1 + 0.10 * spring(t, 0.30, 1, 0.3, 6)),
            'flap': ((-26 * max(0, late) - (14 if t < 0.3 else 14 * max(0, 1 - (t - 0.3) * 12)), 0, 0),), 'left': ((0, 0, -22 * late),), 'right': ((0, 0, 22 * late),),
            'cards': (None, (0, 1.2 * spring(t, 0.32, 1, 0.36, 4), 0))}


def idle_wobble(t):
    a = 2 * pi * t / 2.4
    s = 1 + 0.028 * sin(2 * a)
    return {'root': (None, None, squash(s)), 'belly': ((0, 0, 2.2 * sin(a)),), 'mouth': ((0, 0, 1.8 * sin(a - 0.5)),), 'flap': ((-2.5 - 2.5 * sin(2 * a - 0.8), 0, 0),),
            'left': ((0, 0, 5 * sin(a - 1.0)),), 'right': ((0, 0, 5 * sin(a - 1.0)),), 'cards': ((0, 0, -2.0 * sin(a - 0.4)), (0, 0.22 * sin(2 * a - 1.0), 0))}


def shake(t):
    k = smooth(0, 0.12, t) * (1 - smooth(0.62, 0.86, t))
    a = 2 * pi * t / 0.21
    hop = abs(sin(a / 2)) * k
    return {'root': ((0, 0, 6 * k * sin(a)), (0, 0.7 * hop, 0), squash(1 + 0.07 * k * sin(2 * a))), 'belly': ((0, 0, 5 * k * sin(a - 0.7)),), 'mouth': ((0, 0, 5 * k * sin(a - 1.3)),),
            'flap': ((-13 * k * (0.5 + 0.5 * sin(2 * a)), 0, 0),), 'neck': (None, None, (1 + 0.08 * k * sin(2 * a), 1, 1 + 0.08 * k * sin(2 * a))),
            'left': ((0, 0, 20 * k * sin(a - 1.8)),), 'right': ((0, 0, 20 * k * sin(a - 1.8)),), 'cards': ((0, 0, -5 * k * sin(a)), (0, 0.7 * k * (0.5 + 0.5 * sin(2 * a)), 0))}


WIDE, BACK = 1.5, -152                      # how far the neck widens and the flap turns


def open_pose(t):
    """Breathing of the opened bag; t = 0 is the end of `open`."""
    a = 2 * pi * t / 1.2
    return {'root': (None, None, squash(1 + 0.03 * sin(a))), 'mouth': (None, None, (1.10, 1, 1.12)), 'neck': (None, None, (WIDE + 0.03 * sin(a), 0.82, WIDE + 0.03 * sin(a))),
            'flap': ((BACK + 4 * sin(a), 0, 0),), 'left': ((0, 0, -20 - 3 * sin(a)),), 'right': ((0, 0, 20 + 3 * sin(a)),), 'cards': (None, (0, -3.5, 0), 0.001)}


def open_(t):
    s = curve(t, (0, 1), (0.22, 0.74), (0.36, 0.70), (0.48, 1.34), (0.62, 0.86), (0.76, 1.09), (0.90, 0.97), (1.05, 1))
    k = smooth(0.38, 0.50, t) + spring(t, 0.50, 0.16, 0.26, 6)
    shiver = smooth(0.1, 0.2, t) * (1 - smooth(0.34, 0.4, t)) * sin(t * 90)
    y = 2.6 * max(0, 1 - ((t - 0.50) / 0.10) ** 2) if 0.40 < t < 0.60 else 0
    fly = smooth(0.42, 0.66, t)
    return {'root': ((0, 0, 2.2 * shiver), (0, y, 0), squash(s)), 'belly': (None, None, 1 + 0.10 * smooth(0.05, 0.3, t) * (1 - smooth(0.38, 0.5, t))),
            'mouth': (None, None, (1 + 0.10 * k, 1, 1 + 0.12 * k)), 'neck': (None, None, (1 + (WIDE - 1) * k, 1 - 0.18 * k, 1 + (WIDE - 1) * k)),
            'flap': ((BACK * k, 0, 0),), 'left': ((0, 0, -20 * k - spring(t, 0.5, 20, 0.3, 4)),), 'right': ((0, 0, 20 * k + spring(t, 0.5, 20, 0.3, 4)),),
            'cards': ((0, 0, 12 * fly), (0, (-0.8 * smooth(0, 0.3, t)) * (1 - fly) + 26 * fly if t < 0.66 else -3.5, 0), 1 if t < 0.64 else 0.001)}


def closing(t):
    k = 1 - smooth(0.06, 0.26, t) + spring(t, 0.26, -0.05, 0.2, 9)
    s = curve(t, (0, 1), (0.12, 1.12), (0.28, 0.80), (0.42, 1.08), (0.56, 0.97), (0.7, 1))
    up = smooth(0.40, 0.62, t)
    return {'root': (None, None, squash(s)), 'mouth': (None, None, (1 + 0.10 * k, 1, 1 + 0.12 * k)), 'neck': (None, None, (1 + (WIDE - 1) * k, 1 - 0.18 * k, 1 + (WIDE - 1) * k)),
            'flap': ((BACK * k, 0, 0),), 'left': ((0, 0, -20 * k + spring(t, 0.2, 14, 0.3, 5)),), 'right': ((0, 0, 20 * k - spring(t, 0.2, 14, 0.3, 5)),),
            'cards': (None, (0, -3.5 * (1 - up) + spring(t, 0.6, 0.5, 0.2, 7), 0), 0.001 + 0.999 * smooth(0.34, 0.46, t))}


CLIPS = {'drop_in': (1.2, drop_in), 'idle_wobble': (2.4, idle_wobble), 'shake': (0.9, shake), 'open': (1.2, open_), 'loop_open': (1.2, open_pose), 'closing': (0.9, closing)}


# ---------------------------------------------------------------- parts
def soft_body(p):
    """Weights by height: foot, belly, mouth."""
    a, b = smooth(0.3, 3.4, p.y), smooth(4.2, 7.8, p.y)
    return {'root': 1 - a, 'belly': a * (1 - b), 'mouth': b * a}


def pouch(low, top, h, deep=4.4, deep_top=3.4, r=0.9, bulge=0.0):
    """Standing bag that changes its width upwards, front a little round. Wide and deep are full measures."""
    def back(p):
        t = np.clip(p[:, 1] / h, 0, 1)
        q = p.copy()
        q[:, 0] = p[:, 0] / (low + (top - low) * t) * low
        belly = 1 + bulge * np.sin(pi * np.clip(t, 0, 1) ** 0.8) * np.clip(1 - (p[:, 0] / low * 2) ** 2, 0, 1)
        q[:, 2] = p[:, 2] / ((deep + (deep_top - deep) * t) * belly) * deep
        return q
    m = max(low, top) / 2 + 0.1
    d = max(deep, deep_top) / 2 * (1 + max(0, bulge)) + 0.1
    return brick(low, h, deep, r, 0, h / 2, 0).warp(back, (-m, 0, -d), (m, h, d))


def vessel(outer, wall, mouth, c, lining, tris=1500, fade=None):
    """Hollow bag, open above `mouth`."""
    inner = outer.grow(-wall).join(outer.grow(-wall).meet(half('y', mouth - 1.5)).move(0, 1.5, 0), outer.grow(-wall).meet(half('y', mouth - 1.5)).move(0, 3, 0))
    body = outer.meet(half('y', mouth, -1), k=0.1).cut(inner, k=0.18)
    s = skin(body, c, tris, 0.16, fade or Fade(0.15, 0.95))
    return split(s, lambda p: inner(p) - wall * 0.45, lining, fade=Fade(0.1, 1))


def bag(parts, cards, card_z=-0.3, inside=(3.9, 1.3, 7.45, 'mouth')):
    """parts: (shape, bone[, own shade]); inside: half width, half depth and height of the light in it, and its bone."""
    m = Model(BONES, CLIPS)
    for shape, bone, *more in parts:
        m.add(shape, bone=bone, bake=more[0] if more else '')
    w, d, y, bone = inside
    m.add(relief(rounded([(-w, -d), (w, -d), (w, d), (-w, d)], d * 0.9, 5), [(0, 0), (0.02, 0.05)], 'flame', fade=Fade(0.95, 0.95)).turn('x', -90).move(0, y, 0), name='glow', shade=0, bone=bone, bake='glow')
    m.add(cards if isinstance(cards, Shape) else fan(cards, 8.3, card_z), bone='cards', bake='cards')
    return m


def over(solid, region, c, t=0.16, tris=300, fade=None, k=0.1, step=0.12):
    """Something laid on a solid: straps, bands, patches follow its form."""
    return skin(solid.grow(t).meet(region, k=k), c, tris, step, fade or Fade(0.2, 1), hide=[solid])


def front_flap(body, outline, c, lining, t=0.42, trim=None, rim=0.5, low=7.2, tris=760, fade=None):
    """Lid over the bag's top and front; outline: its front in x/y. trim: colour of a raised rim."""
    behind = brick(40, 20, 10, 0.1, 0, low - 10, -5.0)
    room = board(outline, -8, 8, 0.1)
    lid = body.grow(t).cut(body.grow(0.03)).meet(room, k=0.14).cut(behind, k=0.1)
    s = skin(lid, c, tris, 0.14, fade or Fade(0.3, 1.0))
    s = split(s, lambda p: body(p) - t * 0.42, lining, fade=Fade(0.2, 0.9))
    if trim:
        hole = board(outline, -9, 9, 0.01, -rim)
        edge = body.grow(t + 0.16).cut(body.grow(0.06)).meet(board(outline, -8, 8, 0.1, 0.1), k=0.2).cut(hole.join(brick(40, 20, 10, 0.1, 0, low - 10, -4.6)), k=0.1)
        s.add(skin(edge, trim, 560, 0.13, Fade(0.2, 1), hide=[lid]))
    return s


def stitches(body, path, t, c='cream', long=0.42, r=0.075):
    """Row of stitches on the front of a solid; path in x/y."""
    s, pts = Shape(), []
    rest = 0.2
    for (x0, y0), (x1, y1) in zip(path, path[1:]):
        l = hypot(x1 - x0, y1 - y0)
        while rest < l:
            k = rest / l
            pts.append((x0 + (x1 - x0) * k, y0 + (y1 - y0) * k, (x1 - x0) / l, (y1 - y0) / l))
            rest += long * 1.9
        rest -= l
    for x, y, dx, dy in pts:
        a, b = front(body, x - dx * long / 2, y - dy * long / 2) + t, front(body, x + dx * long / 2, y + dy * long / 2) + t
        s.add(tube([(x - dx * long / 2, y - dy * long / 2, a), (x + dx * long / 2, y + dy * long / 2, b)], r * 1.6, c, 4))
    return s


def front(solid, x, y, start=9.0):
    """z of the front surface at x, y."""
    z = start
    for _ in range(40):
        d = solid.at(x, y, z)
        if d < 0.003:
            break
        z -= d * 0.8
    return z


def spun(profile, colours, n=36, wave=None, oval=1.0, fade=None, crease=75):
    """Turned piece whose rings may wave: wave(angle, radius, height) -> (radius, height). Goes up outside and down inside."""
    wave = wave or (lambda a, r, y: (r, y))
    rings = []
    for r, y in profile:
        ring = []
        for k in range(n):
            a = 2 * pi * k / n
            rr, yy = wave(a, r, y)
            ring.append(V((rr * cos(a), yy, rr * oval * sin(a))))
        rings.append(ring)
    return loft(rings, colours, crease, False, fade or Fade(0.1, 1.0))


def sack(c, lining='lining', r=5.0, neck=1.75, folds=9, oval=0.86, n=38):
    """Tied sack: round belly, neck, ruffled top. Answers with a solid to lay things on, and the shape."""
    outer = soft_line([(0.02, 0), (r * 0.74, 0.05), (r * 0.98, 1.25), (r, 2.7), (r * 0.90, 4.6), (r * 0.66, 6.3), (neck * 1.12, 7.5), (neck, 8.0), (neck * 1.2, 8.55), (neck * 1.7, 9.5), (neck * 1.95, 10.1)], 2)
    inner = [(neck * 1.86, 10.15), (neck * 1.55, 9.5), (neck * 1.02, 8.6), (neck * 0.82, 8.0), (neck * 0.9, 7.4), (r * 0.55, 6.2), (r * 0.8, 4.2), (r * 0.7, 1.4), (0.02, 0.8)]

    def wave(a, rr, y):
        near = exp(-((y - 7.5) / 1.7) ** 2) * (1 if y > 7.5 else 1.0)
        top = smooth(8.3, 10.1, y)
        return rr + 0.15 * cos(a * folds) * near * min(1, rr) + 0.40 * cos(a * 6 + 0.5) * top, y + 0.30 * cos(a * 6 + 0.5 + pi) * top
    s = spun(outer + inner, [c] * len(outer) + [lining] * len(inner), n, wave, oval, Fade(0.08, 1.0))
    return turned(outer + [(0.02, 10.1)], 0.0, oval), s


def soft_line(pts, n=4):
    """Smooth curve through points (x, y)."""
    out = []
    for i in range(len(pts) - 1):
        a, b, c, d = pts[max(0, i - 1)], pts[i], pts[i + 1], pts[min(len(pts) - 1, i + 2)]
        for k in range(n):
            t = k / n
            out.append(tuple(0.5 * (2 * b[j] + (c[j] - a[j]) * t + (2 * a[j] - 5 * b[j] + 4 * c[j] - d[j]) * t * t + (3 * b[j] - a[j] - 3 * c[j] + d[j]) * t ** 3) for j in (0, 1)))
    return out + [pts[-1]]


def sack_body(p):
    a, b, c = smooth(0.3, 3.4, p.y), smooth(3.8, 6.6, p.y), smooth(6.4, 7.7, p.y)
    return {'root': 1 - a, 'belly': a * (1 - b), 'mouth': a * b * (1 - c), 'neck': a * b * c}


def rim_body(p):
    """Open bags: the rim flares when the neck widens."""
    w = soft_body(p)
    k = smooth(5.0, 8.6, p.y) * 0.42
    return {**{b: v * (1 - k) for b, v in w.items()}, 'neck': k}


# ---------------------------------------------------------------- the ten
def paper():
    body = pouch(9.4, 8.3, 8.4, 4.0, 3.3, 0.55)
    fold = lambda p: -0.55 * np.clip((np.abs(p[:, 0]) - 3.6) / 0.9, 0, 1) * np.clip(1 - np.abs(p[:, 2]) / 1.1, 0, 1) * np.clip(p[:, 1] / 3, 0, 1)
    s = vessel(body.ripple(fold), 0.28, 8.2, 'kraft', 'leather', 1300)
    tip = rounded([(-4.5, 10), (-4.4, 5.9), (0, 3.7), (4.4, 5.9), (4.5, 10)], 0.7, 4)
    lid = front_flap(body, tip, 'kraft', 'leather_l', 0.34, fade=Fade(0.45, 1.0))
    seal = group(relief(disc(1.65, 28), [(0, -0.2), (0, 0.25), (0.12, 0.42), (0.34, 0.42), (0.44, 0.3)], 'ruby', fade=Fade(0.3, 1)), puff(heart(0.95, 24), 0.5, 0.35, 'white', z=0.28)).turn('x', -3).move(0, 5.1, 2.2)
    return bag([(s, soft_body), (group(lid, seal), 'flap', 'lid')], [('leaf', 0.4, 0.6, -6)])


def section(w, d, y, n, pinch=0.0, r=0.45):
    """Ring of a paper bag: box with folded sides, n points for each long side, 4 for a short one, corner points between."""
    x, z = w / 2, d / 2
    pts = [(-x + r + (w - 2 * r) * k / (n - 1), z) for k in range(n)] + [(x - r * 0.3, z - r * 0.3)]
    pts += [(x - pinch * (1 - abs(2 * k / 3 - 1)), (z - r) * (1 - 2 * k / 3)) for k in range(4)] + [(x - r * 0.3, -z + r * 0.3)]
    pts += [(-px, -pz) for px, pz in pts]
    return [V((px, y, pz)) for px, pz in pts]


def hollow(rings, colours, fade):
    """Lip and inner wall of a bag from its rim down to the floor: looks inwards and up."""
    s = loft(rings, colours, 55, False, fade)
    for f in s.faces:
        m = sum(f.p, V((0, 0, 0))) / len(f.p)
        if sum(n.x * m.x + n.z * m.z * 2 - n.y * 0.6 for n in f.n) > 0:
            f.n = [-n for n in f.n]
    floor = Face(list(rings[-1]), [V((0, 1, 0))] * len(rings[-1]), _last(colours), fade)
    return s.add(Shape([floor]))


def _last(c):
    return c if isinstance(c, str) else c[-1]


def striped():
    n, high, step = 15, 8.7, 0.95
    rings = [(0, 8.0, 3.4, 0.2), (0.25, 8.55, 3.9, 0.3), (2.5, 8.8, 4.15, 0.6), (5.0, 9.15, 4.2, 0.6), (7.0, 9.45, 4.0, 0.5), (high, 9.75, 3.9, 0.45)]

    def ring(y, w, d, p, top=False, inside=0.0):
        r = section(w - inside, d - inside, y, n, p)
        if top:
            half_ = len(r) // 2
            for i, q in enumerate(r):
                k = i % half_
                q.y += step * (0.45 if k >= n else k % 2)
        return r
    outer = [ring(*r) for r in rings[:-1]] + [ring(*rings[-1], True)]
    inner = [ring(high, 9.75, 3.9, 0.45, True, 0.34), ring(6.0, 9.3, 4.1, 0.5, False, 0.5), ring(0.5, 8.4, 3.6, 0.3, False, 0.5)]
    polys, cols, half_ = [], [], len(outer[0]) // 2
    m = 2 * half_
    for a, b in zip(outer, outer[1:]):
        for k in range(m):
            polys.append([a[k], a[(k + 1) % m], b[(k + 1) % m], b[k]])
            q = k % half_
            cols.append(('teal' if (q // 2) % 2 == 0 else 'white') if q < n - 1 else 'white' if q in (n - 1, half_ - 1) else 'teal' if q - n in (0, 2) else 'white')
    s = wrap_up(polys + [outer[0]], cols + ['teal_d'], 55, Fade(0.12, 0.95))
    s.add(hollow([outer[-1]] + inner, ['white', 'teal_l', 'teal_l'], Fade(0.0, 0.9)))
    label = relief(rect(5.9, 3.9, 0.9, 4), [(0, -0.3), (0, 0.14), (0.08, 0.26), (0.3, 0.26), (0.4, 0.18)], 'orange_d', fade=Fade(0.5, 1), cap_colour='cream')
    label.add(puff(star5(1.55), 0.8, 0.5, 'orange', z=0.12)).turn('x', 0.5).move(0, 4.25, 2.1)
    return bag([(group(s, label), rim_body)], [('sky', -1.7, 1.1, 10, -0.1), ('yellow', 1.7, 1.1, -10, -0.5)], inside=(3.9, 1.4, 6.0, 'mouth'))


def foil():
    """Pillow pack; its crimped top is the lid."""
    n = 13

    def ring(y, w, d, power=0.5, inside=0.0):
        """Lens-shaped section."""
        pts = []
        for side in (1, -1):
            for k in range(n):
                x = -1 + 2 * k / (n - 1)
                x = x if side > 0 else -x
                x = (1 if x > 0 else -1) * abs(x) ** 0.8 if x else 0
                pts.append(V((x * (w - inside) / 2, y, side * (max(0.02, (1 - x * x)) ** power * d / 2 + 0.10 - inside * 0.4))))
        return pts
    rows = [(1.15, 9.1, 0.35), (1.6, 9.0, 1.3), (2.4, 8.85, 2.9), (3.6, 8.7, 4.0), (5.0, 8.65, 4.4), (6.6, 8.7, 4.2), (7.7, 8.8, 3.7), (8.45, 8.9, 3.2)]
    outer = [ring(*r) for r in rows]
    s = loft(outer, 'sky', 70, False, Fade(0.12, 1))
    s.add(hollow([outer[-1], ring(8.35, 8.9, 3.2, 0.5, 0.3), ring(6, 8.6, 4.0, 0.5, 0.4), ring(2.2, 8.4, 2.2, 0.5, 0.3)], ['sky_d', 'lining_b', 'lining_b'], Fade(0.1, 1)))
    rays = [2 * pi * (k + 0.5) / 18 for k in range(9)]
    s = slices(s, *[lambda p, a=a: (p[:, 0] * sin(a) - (p[:, 1] - 5) * cos(a)) for a in rays])
    for f in s.faces:
        mid = sum(f.p, V((0, 0, 0))) / len(f.p)
        if f.c == 'sky' and mid.z > 0 and int((atan2(mid.y - 5, mid.x) / (2 * pi) * 18 + 18.5) // 1) % 2:
            f.c = 'sky_l'

    def crimp(y0, y1, d0):
        """Pressed end with upright ribs."""
        w, cols, rings = 9.3, 'silver', []
        m = 29
        for y, d, rib, ww in ((y0, d0, 0, 8.95), (y0 + (y1 - y0) * 0.30, 0.42, 0.0, 9.15), (y0 + (y1 - y0) * 0.34, 0.46, 0.13, w), (y1 - 0.12, 0.46, 0.13, w), (y1, 0.30, 0.06, w - 0.2)):
            pts = []
            for side in (1, -1):
                for k in range(m):
                    x = (-1 + 2 * k / (m - 1)) * side
                    lens = max(0.0, 1 - x * x) ** 0.5
                    pts.append(V((x * ww / 2, y, side * ((lens * d / 2 if d > 0.5 else d / 2) + 0.10 + rib * (k % 2)))))
            rings.append(pts)
        return loft(rings, cols, 40, True, Fade(0.25, 1))
    foot = crimp(1.2, 0.0, 0.5)
    top = crimp(7.95, 10.5, 3.75)
    badge = group(relief(disc(2.75, 36), [(0, -0.6), (0, 0.2), (0.14, 0.4), (0.44, 0.4), (0.56, 0.25)], 'ruby', fade=Fade(0.35, 1)), puff(star5(2.05), 1.0, 0.62, 'rich', z=0.2, fade=Fade(0.35, 1))).move(0, 4.9, 2.3)
    return bag([(group(s, foot), soft_body), (badge, 'belly'), (top, 'flap', 'lid')], [('coral', -0.9, -3.4, 5, -0.0), ('leaf', 0.9, -3.4, -5, -0.35)])


def cotton():
    form, s = sack('leaf', 'leaf_d')
    cord = skin(ring(2.04, 0.36, 0, 8.0, 0).size(1, 1, 0.88), 'cream', 360, 0.12, Fade(0.2, 1))
    bow = Shape()
    for d in (-1, 1):
        loop = [(0.2 * d, 8.0, 1.9), (1.3 * d, 8.75, 2.3), (2.5 * d, 8.6, 2.35), (2.55 * d, 7.8, 2.4), (1.4 * d, 7.6, 2.35), (0.2 * d, 7.95, 2.0)]
        bow.add(tube(smooth_path(loop, 3), 0.25, 'cream', 6), tube(smooth_path([(0.1 * d, 7.9, 2.0), (0.75 * d, 7.0, 2.7), (1.0 * d, 5.8, 3.75 - 0.1 * d)], 3), 0.24, 'cream', 6))
    bow.add(skin(egg(0.62, 0.55, 0.5, 0, 7.98, 2.1), 'cream', 120))
    patch = over(form, board(rounded([(-2.5, 1.4), (2.0, 1.2), (2.15, 4.8), (-2.4, 5.0)], 0.6, 4), 1, 9, 0.05), 'yellow', 0.17, 220, Fade(0.25, 0.95), 0.08)
    seam = stitches(form, [(-2.1, 1.65), (1.75, 1.45), (1.95, 4.45), (-1.95, 4.65), (-2.1, 1.65)], 0.18, 'orange_d')
    h = puff(heart(1.15, 24), 0.6, 0.42, 'coral').turn('x', -6).move(-0.1, 3.1, front(form, 0, 3.1) + 0.1)
    return bag([(s, sack_body), (cord, 'neck'), (bow, 'mouth'), (group(patch, seam, h), 'belly')], spread(('sky', 'yellow', 'coral'), 0, 7.0, 0.1, 0.72, 8, 0.4), inside=(1.15, 1.0, 7.2, 'neck'))


def smooth_path(pts, n=4):
    """Smooth curve through points (x, y, z)."""
    a = soft_line([(p[0], p[1]) for p in pts], n)
    b = soft_line([(p[2], 0) for p in pts], n)
    return [(x, y, z) for (x, y), (z, _) in zip(a, b)]


def tote():
    body = pouch(10.4, 9.4, 8.6, 4.4, 3.8, 1.0, 0.12)
    s = vessel(body, 0.3, 8.3, 'teal', 'teal_d', 1300)
    rim_ = over(body.cut(body.grow(-0.3)), half('y', 7.2).meet(half('y', 8.6, -1)), 'cream', 0.2, 900, Fade(0.3, 1), 0.16)
    s.add(rim_)
    straps, up = Shape(), Shape()
    for z in (1, -1):
        for x in (-2.75, 2.75):
            band = body.grow(0.24).meet(brick(1.15, 9, 3, 0.1, x, 3.9, 2.2 * z), k=0.12)
            if z > 0:
                straps.add(skin(band, 'orange', 200, 0.13, Fade(0.15, 0.9), hide=[body]))
        zz = 2.1 * z
        path = [(-2.75, 6.8, zz + 0.2 * z), (-2.75, 8.6, zz), (-2.6, 11.0, zz * 0.9), (-1.5, 12.9, zz * 0.8), (0, 13.5, zz * 0.75), (1.5, 12.9, zz * 0.8), (2.6, 11.0, zz * 0.9), (2.75, 8.6, zz), (2.75, 6.8, zz + 0.2 * z)]
        path = smooth_path(path, 3)
        up.add(strap(path, 0.56, 0.24, 'orange', (0, 0, 1)))
    star_ = puff(star5(1.75), 0.9, 0.6, 'yellow').move(0, 3.9, front(body, 0, 3.9) - 0.05)
    return bag([(group(s, straps), rim_body), (up, rim_body), (star_, 'belly')], [('yellow', 0, 1.1, 0, 0.25), ('coral', -2.6, 0.7, 13, -0.1), ('violet', 2.6, 0.7, -13, -0.45)], inside=(4.0, 1.4, 6.2, 'mouth'))


def strap(path, w, t, c, out, fade=None):
    """Flat soft band along a path; out: where its face looks."""
    out, path = V(out), [V(p) for p in path]
    rings = []
    for i, p in enumerate(path):
        d = (path[min(i + 1, len(path) - 1)] - path[max(i - 1, 0)]).normalized()
        side = d.cross(out).normalized()
        o = side.cross(d).normalized()
        rings.append([p + side * (w * cx) + o * (t * cz) for cx, cz in ((-1, -0.35), (-0.8, -1), (0.8, -1), (1, -0.35), (1, 0.35), (0.8, 1), (-0.8, 1), (-1, 0.35))])
    return loft(rings, c, 62, True, fade or Fade(0.2, 1))


def satchel(c, flap_c, lining, trim=None, wide=11.2, low=3.2):
    body = pouch(wide, wide - 0.5, 8.5, 4.6, 3.5, 1.25, 0.10)
    s = vessel(body, 0.32, 8.1, c, lining, 760)
    w = wide / 2
    out = rounded([(-w - 0.1, 10.5), (-w - 0.1, low + 1.2), (-w + 1.6, low), (w - 1.6, low), (w + 0.1, low + 1.2), (w + 0.1, 10.5)], 2.0, 5)
    lid = front_flap(body, out, flap_c, lining, 0.42, trim, 0.55, tris=680)
    s.add(puff(star5(1.9), 0.32, 0.4, 'kraft' if c == 'leather' else 'rich', Fade(0.3, 1), rings=(1, 0.9, 0.7, 0.4)).move(0, 5.4, front(body, 0, 5.4) + (0.06 if c == 'rich' else -0.03)))
    if c == 'leather':
        s.add(stitches(body, [(-w + 1.1, 7.0), (-w + 1.2, 2.3), (w - 1.2, 2.3), (w - 1.1, 7.0)], 0.0, 'kraft', 0.6))
    return body, s, lid


def leather():
    body, s, lid = satchel('leather', 'leather_l', 'lining', None)
    base = over(body, half('y', 0.95, -1), 'leather', 0.14, 300, Fade(0.0, 0.35))
    lid.add(stitches(body.grow(0.42), [(-4.95, 7.7), (-4.95, 5.0), (-4.6, 4.3), (-3.6, 3.85), (3.6, 3.85), (4.6, 4.3), (4.95, 5.0), (4.95, 7.7)], 0.02, 'kraft', 0.42))
    tongue = body.grow(0.72).cut(body.grow(0.3)).meet(board(rounded([(-1.05, 9.6), (-1.05, 2.3), (0, 1.6), (1.05, 2.3), (1.05, 9.6)], 0.6, 3), 0.5, 8, 0.1), k=0.15)
    lid.add(skin(tongue, 'leather', 360, 0.12, Fade(0.3, 0.95)))
    lid.add(buckle(3.0, 2.3, 'rich', 0.42).move(0, 3.9, front(body, 0, 3.9) + 0.85))
    grip = strap(smooth_path([(-1.9, 8.3, -0.5), (-1.8, 9.8, -0.5), (-0.9, 10.9, -0.5), (0.9, 10.9, -0.5), (1.8, 9.8, -0.5), (1.9, 8.3, -0.5)], 4), 0.55, 0.4, 'leather', (0, 0, 1))
    return bag([(group(s, base), soft_body), (group(lid, grip), 'flap', 'lid')], [('leaf', -3.3, 0.6, 10, -1.25), ('sky', 3.3, 0.6, -10, -1.25)], 0)


def velvet():
    form, s = sack('velvet', 'lining', r=4.9, neck=2.0)
    cord = skin(ring(2.32, 0.38, 0, 8.0, 0).size(1, 1, 0.88), 'rich', 420, 0.12, Fade(0.1, 1))
    m = [(s, sack_body), (cord, 'neck')]
    for d, b in ((-1, 'left'), (1, 'right')):
        rope = tube(smooth_path([(0.5 * d, 7.95, 2.2), (1.7 * d, 7.5, 2.7), (2.9 * d, 6.5, 3.2), (3.35 * d, 5.3, 3.55)], 4), 0.22, 'rich', 7)
        tassel = lathe([(0.05, 0.4), (0.42, 0.25), (0.52, -0.05), (0.4, -0.3), (0.62, -0.7), (0.85, -1.75), (0.7, -1.95), (0, -1.95)], 'rich', 12, 60, caps=False).turn('z', 6 * d).move(3.4 * d, 4.9, 3.7)
        m.append((group(rope, tassel), b))
    medal = setting(1.95, 'rich', 'emerald', 28).turn('x', -4).move(0, 3.5, front(form, 0, 3.5) - 0.1)
    m.append((medal, 'belly'))
    return bag(m, spread(('sky', 'yellow', 'leaf'), 0, 8.3, 0.4, 0.8, 20, 2.1), inside=(1.35, 1.15, 7.2, 'neck'))


def handbag():
    outer = soft_line([(0.02, 0), (3.9, 0.05), (5.3, 1.2), (5.6, 3.2), (5.0, 5.8), (4.5, 7.4), (4.55, 8.2)], 3)
    form = turned(outer + [(0.02, 8.2)], 0.0, 0.56)
    pleat = lambda a, r, y: (r + 0.17 * cos(a * 14) * exp(-((y - 7.2) / 2.0) ** 2) * min(1, r), y)
    s = spun(outer + [(4.3, 8.2), (4.2, 7), (4.9, 3.5), (3.5, 0.8), (0.02, 0.8)], ['amethyst'] * len(outer) + ['lining_b'] * 5, 42, pleat, 0.56, Fade(0.05, 0.85))
    bar = skin(brick(9.9, 1.35, 4.9, 0.66, 0, 8.25, 0).cut(brick(8.6, 2, 3.6, 0.5, 0, 7.2, 0).join(brick(9.4, 1.2, 3, 0.2, 0, 7.5, -2.6)), k=0.1), 'rich', 700, 0.14, Fade(0.1, 1))
    balls = group(*(skin(ball(0.78, 0.72 * d, 9.35, 0.45 * d), 'rich', 200, 0.12, Fade(0.15, 1)) for d in (-1, 1)))
    grip = tube(smooth_path([(-3.7, 8.6, -0.9), (-3.6, 10.8, -0.9), (-2.2, 13.0, -0.9), (0, 13.7, -0.9), (2.2, 13.0, -0.9), (3.6, 10.8, -0.9), (3.7, 8.6, -0.9)], 4), 0.42, 'rich', 9)
    medal = group(puff(star5(2.25, 0.56), 1.0, 0.55, 'rich', Fade(0.15, 1)), jewel(1.0, 'ruby', 8, 0.45, z=0.85)).turn('x', -3).move(0, 3.8, front(form, 0, 3.8) - 0.1)
    return bag([(s, soft_body), (medal, 'belly'), (group(bar, balls, grip), 'flap', 'lid')], [('yellow', 0, 1.5, 0, -0.05), ('coral', -2.5, 1.1, 12, -0.4), ('teal', 2.5, 1.1, -12, -0.75)], 0)


def navy():
    body, s, lid = satchel('navy', 'navy', 'lining_b', 'rich', low=3.6)
    for x in (-3.7, 3.7):
        belt = body.grow(0.66).cut(body.grow(0.3)).meet(board(rounded([(x - 0.7, 7.0), (x - 0.7, 1.6), (x + 0.7, 1.6), (x + 0.7, 7.0)], 0.4, 3), 0.5, 8, 0.1), k=0.12)
        lid.add(skin(belt, 'rich', 220, 0.12, Fade(0.1, 0.9)), buckle(2.0, 1.7, 'silver', 0.34).move(x, 2.6, front(body, x, 2.6) + 0.72))
    stone = rounded([(0, 2.7), (2.5, 0.3), (0, -2.8), (-2.5, 0.3)], 0.5, 3)
    lid.add(relief(stone, [(0, -0.3), (0, 0.3), (0.1, 0.5), (0.34, 0.55), (0.5, 0.3)], 'rich', fade=Fade(0.1, 1)).add(jewel(1.35, 'ruby', 6, 0.5, 1.5, z=0.3)).move(0, 5.0, front(body, 0, 5.0) + 0.4))
    base = over(body, half('y', 0.95, -1), 'rich', 0.14, 300, Fade(0.1, 0.8))
    return bag([(group(s, base), soft_body), (lid, 'flap', 'lid')], [('sky', -1.5, 1.1, 5, -0.9), ('berry', 1.5, 1.1, -5, -1.15), ('leaf', -4.1, 0.5, 16, -1.3), ('coral', 4.1, 0.5, -16, -1.3)], 0)


def jewelled():
    body, s, lid = satchel('rich', 'amethyst', 'lining_b', 'rich', low=3.7)
    s.add(over(body, board(rect(7.8, 3.9, 1.2, 5, 0, 5.85), 0.5, 9, 0.05), 'amethyst', 0.10, 170, Fade(0.1, 0.9)))
    lid.add(setting(2.75, 'silver', 'emerald', 40, 0.055, z=0).move(0, 4.6, front(body, 0, 4.6) + 0.45))
    for d in (-1, 1):
        lid.add(skin(ball(0.55, 3.85 * d, 6.2, front(body, 3.85, 6.2) + 0.5), 'white', 80, 0.1, Fade(0.2, 1), hide=[body.grow(0.2)]))
        s.add(setting(1.15, 'rich', 'ruby', 20, high=0.4).move(4.1 * d, 1.85, front(body, 4.1, 1.85) - 0.05))
    crown = rounded([(-3.7, 0), (-4.5, 4.3), (-2.2, 2.8), (0, 5.6), (2.2, 2.8), (4.5, 4.3), (3.7, 0)], 0.3, 2)
    def back(p):
        q = p.copy()
        q[:, 2] = p[:, 2] + 0.055 * p[:, 0] ** 2
        return q
    crown_ = skin(board(crown, -0.36, 0.36, 0.3).warp(back, (-4.6, 0, -1.8), (4.6, 5.7, 0.5)), 'rich', 400, 0.13, Fade(0.0, 1))
    crown_.add(*(skin(ball(r, x, y, -0.055 * x * x), 'ruby', 110, 0.12, Fade(0.2, 1)) for x, y, r in ((-4.55, 4.6, 0.72), (0, 6.1, 0.85), (4.55, 4.6, 0.72))))
    crown_.add(jewel(0.85, 'sapphire', 8, 0.5, z=0.3).move(0, 2.4, 0))
    return bag([(s, soft_body), (group(lid, crown_.move(0, 8.6, 0.3)), 'flap', 'lid')], [('teal', -4.7, 0.6, 20, -1.2), ('coral', 4.7, 0.6, -20, -1.2)], 0)


ALL = {'bag_%02d' % (i + 1): f for i, f in enumerate((velvet, striped, foil, cotton, tote, leather, paper, handbag, navy, jewelled))}
BAKE = {'*': dict(ground=False, reach=3.2, strength=0.8)}
