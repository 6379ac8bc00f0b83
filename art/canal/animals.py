"""The creatures of the lagoon. They look along +z; y = 0 is the water (or the ground)."""
from math import sqrt
from shape import *
from rig import Rig, curve, wave


def soft(stations, steps):
    """Evenly more rows through given ones (Catmull-Rom); each row is a tuple of numbers."""
    out, n = [], len(stations)
    for i in range(n - 1):
        a, b, c, d = stations[max(0, i - 1)], stations[i], stations[i + 1], stations[min(n - 1, i + 2)]
        for k in range(steps):
            t = k / steps
            out.append(tuple(0.5 * (2 * q + (r - p) * t + (2 * p - 5 * q + 4 * r - s) * t * t + (3 * q - p - 3 * r + s) * t ** 3) for p, q, r, s in zip(a, b, c, d)))
    return out + [stations[-1]]


def sweep(stations, colour, n=20, steps=3, shape=None, square=0.9, paint=None):
    """Smooth body along z. stations: (z, middle height, half width, up, down). colour(z, angle) with 0 = top, 180 = belly.
    shape(row, angle, point) may move a point, paint(face, colour) has the last word on the colour."""
    rows = soft(stations, steps)
    rings = []
    for row in rows:
        z, y, w, u, d = row
        ring = []
        for k in range(n):
            a = 2 * pi * (k + 0.5) / n
            c, s = cos(a), sin(a)
            px = w * abs(s) ** square * (1 if s >= 0 else -1)
            py = (u if c >= 0 else d) * abs(c) ** square * (1 if c >= 0 else -1)
            p = V((px, y + py, z))
            ring.append(shape(row, degrees(a), p) if shape else p)
        rings.append(ring)
    polys, cols = [], []
    for i in range(len(rings) - 1):
        for k in range(n):
            m = (k + 1) % n
            polys.append([rings[i][k], rings[i][m], rings[i + 1][m], rings[i + 1][k]])
            a = 360 * (k + 1) / n
            c = colour((rows[i][0] + rows[i + 1][0]) / 2, min(a, 360 - a))
            cols.append(paint(polys[-1], c) if paint else c)
    for r, i in ((rings[0][::-1], 0), (rings[-1], -1)):
        if (r[0] - r[n // 2]).length > 0.02:
            polys.append(r)
            cols.append(colour(rows[i][0], 90))
    return skin(polys, cols, 80, Fade(0.05, 0.95, 0.35))


def fin(points, thick, c, steps=2):
    """Soft fin: the outline is rounded and the edge is thin. Drawn in x/y."""
    n, out = len(points), []
    for i in range(n):
        a, b, p, q = points[i - 1], points[i], points[(i + 1) % n], points[(i + 2) % n]
        for k in range(steps):
            t = k / steps
            out.append(tuple(0.5 * (2 * b[j] + (p[j] - a[j]) * t + (2 * a[j] - 5 * b[j] + 4 * p[j] - q[j]) * t * t + (3 * b[j] - a[j] - 3 * p[j] + q[j]) * t ** 3) for j in (0, 1)))
    h = thick / 2
    return relief(out, [(h * 0.55, -h), (0, -h * 0.35), (0, h * 0.35), (h * 0.55, h)], c, True, True, crease=80, fade=Fade(0.1, 0.9))


def eye(x, y, z, r, out, iris, look=0.55):
    """Big eye: white, iris, pupil and a light. out: the way it looks."""
    d = V(out).normalized()
    s = ball(x, y, z, r, c='white', n=3)
    side = V((0, 1, 0)).cross(d).normalized()
    up = d.cross(side).normalized()

    def cap(size, sink, c, dx=0.0, dy=0.0, n=12):
        """Round patch that follows the ball."""
        polys, mid = [], V((x, y, z))
        place = lambda a, b: mid + (d * 1 + side * (a + dx) + up * (b + dy)).normalized() * (r + sink)
        ring = [place(size * cos(2 * pi * k / n), size * sin(2 * pi * k / n)) for k in range(n)]
        low = [mid + (p - mid) * (r * 0.96 / (r + sink)) for p in ring]
        fs = Shape()
        top = place(0, 0)
        for k in range(n):
            m = (k + 1) % n
            fs.faces.append(Face([top, ring[k], ring[m]], [(q - mid).normalized() for q in (top, ring[k], ring[m])], c, Fade(0.35, 0.8)))
            fs.faces.append(Face([ring[k], ring[m], low[m], low[k]], [(ring[k] - top).normalized(), (ring[m] - top).normalized()] * 2, c, Fade(0.35, 0.8)))
        return fs
    return s.add(cap(look * 1.25, 0.06 * r, iris), cap(look * 0.78, 0.11 * r, 'ink'), cap(look * 0.3, 0.16 * r, 'white', -0.28 * look * 1.4, 0.36 * look * 1.4, 7))


def socket(r, c, turn, cut=0.35):
    """Closes an eye ball at the back."""
    return ball(0, 0, 0, r, r, r, c, 4).bend(lambda p: V((p.x, p.y, min(p.z, r * cut)))).turn('y', turn)


# ---------------------------------------------------------------- the shark that tows the runner
def shark():
    r = Rig([('root', None, (0, 0, 0)), ('chest', 'root', (0, 1.5, 3)), ('head', 'chest', (0, 1.8, 7)), ('jaw', 'head', (0, -0.4, 7.4)), ('fin_left', 'chest', (-6.2, 1.4, 3.4)), ('fin_right', 'chest', (6.2, 1.4, 3.4)),
             ('dorsal', 'chest', (0, 6.0, -4.6)), ('back', 'root', (0, 1.5, -4)), ('tail', 'back', (0, 1.6, -11)), ('fluke', 'tail', (0, 1.8, -17)), ('tow', 'chest', (0, 9.2, 0))])

    def skin_colour(z, a):
        return 'shark_l' if a > 118 else 'shark_d' if a < (34 if z < 3.4 else 19 if z < 6 else 0) else 'shark'

    def lip(p):                                      # where the mouth cuts the head, with the corners drawn up to a grin
        return 0.036 * (p.z - 14) ** 2 - 0.1

    def palate(row, a, p):
        k = min(1, max(0, (p.z - 6.6) / 1.6))
        return V((p.x, p.y + max(0, lip(p) - p.y) * k, p.z))

    def inside(poly, c):
        return 'mouth' if all(p.z > 7.4 and p.y < lip(p) + 0.01 for p in poly) else 'shark' if c == 'shark_l' and min(p.z for p in poly) > 6 else c
    body = [(-19.5, 1.8, 0.9, 1.3, 1.3), (-16, 1.8, 1.5, 2.1, 2.0), (-11, 1.6, 3.2, 3.8, 3.4), (-4, 1.5, 5.9, 5.6, 5.4), (3, 1.5, 7.2, 6.3, 6.1), (9, 1.8, 7.5, 6.0, 5.6), (13.6, 2.2, 6.8, 5.0, 3.8), (17.0, 2.5, 4.9, 3.7, 2.4), (19.0, 2.6, 2.6, 2.2, 1.4), (19.8, 2.6, 0.3, 0.3, 0.3)]
    along = r.chain(('head', 9), ('chest', 3), ('back', -6), ('tail', -13), ('fluke', -18))
    r.add(along, sweep(body, skin_colour, 24, 3, palate, paint=inside))

    def flat_top(row, a, p):                         # lower jaw: a tray
        return V((p.x, min(p.y, -1.3 + 0.028 * (row[0] - 13) ** 2), p.z))
    jaw = [(5.6, -1.4, 5.2, 2.0, 2.4), (8.0, -1.6, 6.4, 1.4, 2.6), (12.5, -1.4, 5.8, 1.0, 2.1), (15.6, -1.2, 3.9, 0.9, 1.6), (17.2, -1.1, 1.9, 0.7, 1.0), (17.6, -1.1, 0.3, 0.2, 0.3)]
    r.add('jaw', sweep(jaw, lambda z, a: 'mouth' if a < 78 else 'shark_l', 18, 2, flat_top), ball(0, -1.0, 11.6, 2.7, 0.8, 3.6, 'coral_l', 3))

    def teeth(rows, up, y, w, z0, z1, size):
        s = Shape()
        for k in range(rows):
            t = (k + 0.5) / rows
            a = pi * t
            x, z = w * cos(a), z0 + (z1 - z0) * sin(a) ** 0.8
            h = size * (0.8 + 0.35 * sin(a))
            tooth = lathe([(1.3, 0), (1.05, h * 0.5 * up), (0.3, h * 0.95 * up), (0, h * up)], 'white', 6, 80, 0.6, False)
            s.add(tooth.turn('y', -degrees(atan2(sin(a), cos(a) * 1.3)) + 90).move(x, y + (lip(V((x, 0, z))) if up < 0 else 0), z))
        return s
    r.add('head', teeth(9, -1, 0.3, 6.2, 8.8, 17.9, 2.0))
    r.add('jaw', teeth(6, 1, -1.4, 5.0, 9.0, 16.0, 1.6))
    for d in (-1, 1):
        r.add('head', eye(d * 4.3, 5.7, 11.4, 3.0, (d * 0.34, 0.2, 1), 'teal', 0.62), clean=True)
        lid = ball(0, 0, 0, 3.55, 3.5, 3.55, 'shark_d', 4).bend(lambda p: V((p.x, max(p.y, 1.75), p.z)))
        r.add('head', lid.turn('x', 10).turn('z', d * 13).move(d * 4.3, 5.7, 11.3), socket(3.3, 'shark', d * 26).move(d * 4.3, 5.7, 11.3))
        for k in range(3):                           # gills
            z = 5.4 - 1.7 * k
            r.add('chest', tube([(d * 7.0, 4.0 - 0.2 * k, z + 0.6), (d * 7.5, 2.0, z), (d * 7.35, 0.2 + 0.2 * k, z + 0.4)], [0.2, 0.36, 0.2], 'shark_d', 5))
        r.add('head', ball(d * 1.3, 4.1, 18.3, 0.42, 0.3, 0.3, 'shark_d', 1))
        side = fin([(0, 2.6), (0.2, -2.6), (4.6, -5.4), (9.6, -7.2), (11.0, -5.8), (8.4, -1.2), (4.2, 2.2)], 2.4, 'shark')
        r.add('fin_left' if d < 0 else 'fin_right', side.turn('x', 90).apply(Matrix.Diagonal((d, 1, 1, 1))).turn('z', -d * 4).move(d * 6.2, 1.4, 3.4))
    r.add('dorsal', face(fin([(4.4, -1.4), (1.4, 4.4), (-1.6, 8.6), (-3.6, 9.6), (-4.8, 8.4), (-4.0, 5.0), (-4.0, 2.0), (-4.8, -1.4)], 2.6, 'shark'), '-x', 0, 6.4, -4.6))
    tail = fin([(2.8, 0.4), (0.6, 3.6), (-2.6, 7.8), (-4.6, 8.8), (-5.8, 7.6), (-4.0, 3.4), (-3.0, 0.2), (-3.8, -2.6), (-5.2, -5.4), (-4.2, -6.6), (-2.4, -6.0), (0.4, -3.2), (2.8, -0.8)], 2.2, 'shark')
    r.add('fluke', face(tail, '-x', 0, 1.8, -18.6))
    # harness: a belt with a ring for the rope
    belt = sweep([(-1.6, 1.5, 6.7, 6.0, 5.8), (-1.3, 1.5, 7.0, 6.35, 6.1), (1.3, 1.5, 7.35, 6.6, 6.4), (1.6, 1.5, 7.1, 6.3, 6.1)], lambda z, a: 'berry', 24, 1)
    r.add('chest', belt, tube([(1.7 * cos(a), 9.2 + 1.5 * sin(a), 0) for a in [2 * pi * k / 10 for k in range(10)]], 0.5, 'gold', 6, closed=True), box(-1.5, 1.5, 7.4, 8.5, -1.2, 1.2, 'gold', 0.4))

    def swim(t, strong=1.0):
        p = 1.2
        w = lambda size, shift: wave(t, p, size * strong, shift)
        return {'root': ((0, w(3, 0), w(4, 0.1)), (w(0.5, 0.25), wave(t, p / 2, 0.35), 0)), 'chest': ((w(0, 0), w(-3, 0.05), 0),), 'head': ((0, w(-5, 0.0), 0),), 'jaw': ((7 + wave(t, p, 3, 0.2), 0, 0),),
                'back': ((0, w(8, 0.15), 0),), 'tail': ((0, w(17, 0.02), 0),), 'fluke': ((0, w(22, -0.12), 0),), 'dorsal': ((0, 0, w(4, 0.4)),),
                'fin_left': ((0, 0, -16 + wave(t, p, 8, 0.1)),), 'fin_right': ((0, 0, 16 - wave(t, p, 8, 0.1)),)}

    def mix(pose, more):
        out = dict(pose)
        for b, new in more.items():
            old = out.get(b, ((0, 0, 0),))
            new, old = tuple(new) + ((0, 0, 0),) * (2 - len(new)), tuple(old) + ((0, 0, 0),) * (2 - len(old))
            out[b] = tuple(tuple(a + b for a, b in zip(x, y)) for x, y in zip(old, new))
        return out

    def leap(t):
        y = curve(t, (0, 0), (0.45, -5.5), (0.95, 8), (1.4, 23), (1.85, 8), (2.2, -6.5), (2.55, 1.2), (2.8, 0))
        nose = curve(t, (0, 0), (0.4, 16), (0.85, -52), (1.15, -38), (1.65, 40), (2.05, 44), (2.45, -10), (2.8, 0))
        bend = curve(t, (0, 0), (0.45, 10), (0.8, -14), (1.4, 20), (1.95, -14), (2.8, 0))
        roll, look = curve(t, (0.9, 0), (1.4, 20), (1.9, 0)), curve(t, (0.8, 0), (1.3, 38), (1.95, 0))   # shows its face on the way
        bite = curve(t, (0.7, 0), (1.2, 22), (1.75, 22), (2.0, 0))
        wing = curve(t, (0.7, 0), (1.2, 46), (1.8, 30), (2.2, 0))
        calm = curve(t, (0, 1), (0.5, 0.7), (0.9, 0.35), (1.9, 0.35), (2.8, 1))
        # whole strokes of the tail, so that the clip meets the swim loop at both ends
        return mix(swim(t * 2.4 / 2.8, calm), {'root': ((nose, look, roll), (0, y, 0)), 'back': ((bend * 0.6, 0, 0),), 'tail': ((bend, 0, 0),), 'fluke': ((bend * 0.8, 0, 0),), 'head': ((-bend * 0.5, 0, 0),), 'jaw': ((bite, 0, 0),),
                                               'fin_left': ((0, 0, -wing),), 'fin_right': ((0, 0, wing),)})

    def dive(t):
        y = curve(t, (0, 0), (0.4, 3.5), (0.9, -1), (1.5, -14), (2.2, -30), (2.8, -40))
        nose = curve(t, (0, 0), (0.4, -14), (0.95, 42), (1.5, 68), (2.8, 60))
        bend = curve(t, (0, 0), (0.45, 12), (1.1, -24), (1.7, 6), (2.2, 0))
        flick = wave(t, 0.5, curve(t, (0.8, 0), (1.2, 20), (1.8, 0)))
        return mix(swim(t * 2.4 / 2.8, curve(t, (0, 1), (0.8, 0.3), (2.0, 1))), {'root': ((nose, 0, 0), (0, y, curve(t, (0, 0), (2.8, 10)))), 'back': ((bend * 0.6, 0, 0),), 'tail': ((bend, 0, 0),), 'fluke': ((bend * 0.7 + flick, 0, 0),), 'head': ((-bend * 0.4, 0, 0),),
                                                                           'fin_left': ((0, 0, -curve(t, (0.3, 0), (1.0, 34), (2.0, 10))),), 'fin_right': ((0, 0, curve(t, (0.3, 0), (1.0, 34), (2.0, 10))),)})

    def pose(t):
        up = curve(t, (0, 0), (0.35, -0.16), (0.9, 1.06), (1.1, 1), (2.45, 1), (3.0, 0))
        grin = curve(t, (0.6, 0), (0.95, 20), (1.2, 3), (1.4, 20), (1.65, 4), (2.4, 8), (2.8, 0))
        flex = curve(t, (0.5, 0), (1.0, 1), (1.3, 0.65), (1.6, 1), (2.4, 0.9), (2.9, 0))
        nod = curve(t, (0.9, 0), (1.3, 10), (1.7, -6), (2.2, 8), (2.6, 0))
        return mix(swim(t * 2.4 / 3.0, 1 - 0.55 * max(0, up)), {'root': ((-56 * up, 0, 0), (0, 10 * up, 0)), 'back': ((-18 * up, 0, 0),), 'tail': ((-24 * up, 0, 0),), 'fluke': ((-18 * up, 0, 0),), 'head': ((46 * up, 0, nod),), 'jaw': ((grin, 0, 0),),
                                                            'fin_left': ((0, 34 * flex, -46 * flex),), 'fin_right': ((0, -34 * flex, 46 * flex),)})
    r.clips = {'swim': (1.2, swim), 'leap': (2.8, leap), 'pose': (3.0, pose), 'dive': (2.8, dive)}
    return r


# ---------------------------------------------------------------- puffer fish
def puffer():
    """Sits half in the water; calm it is 9 wide, puffed up 16."""
    r = Rig([('root', None, (0, 3.4, 0)), ('body', 'root', (0, 3.4, 0)), ('spikes', 'root', (0, 3.4, 0)), ('face', 'root', (0, 3.6, 4.2)), ('fin_left', 'root', (-4.6, 3.4, 0.4)), ('fin_right', 'root', (4.6, 3.4, 0.4)), ('tail', 'root', (0, 3.8, -4.4))])
    rows = [(4.9 * sin(a), 3.4, 4.9 * cos(a), 4.5 * cos(a), 4.5 * cos(a)) for a in [-pi / 2 + pi * k / 10 for k in range(11)]]
    rows = [(z, y, max(w, 0.05), max(u, 0.05), max(d, 0.05)) for z, y, w, u, d in rows]
    r.add('body', sweep(rows, lambda z, a: 'cream' if a > 105 else 'violet_d' if a < 40 and z < 3.4 else 'puffer', 18, 1, square=1.0))
    golden = pi * (3 - sqrt(5))
    for k in range(34):
        y = 1 - 2 * (k + 0.5) / 34
        d = V((sqrt(1 - y * y) * cos(golden * k), y, sqrt(1 - y * y) * sin(golden * k)))
        if d.z > 0.62 and abs(d.y) < 0.6:
            continue
        thorn = lathe([(0.62, -1.0), (0.42, 0.6), (0, 1.7)], 'white' if d.y > -0.2 else 'cream_d', 5, 80, caps=False)
        thorn.apply(V((0, 1, 0)).rotation_difference(d).to_matrix().to_4x4()).move(d.x * 4.6, 3.4 + d.y * 4.2, d.z * 4.6)
        r.add('spikes', thorn)
    for d in (-1, 1):
        r.add('face', eye(d * 2.35, 5.1, 3.3, 1.55, (d * 0.35, 0.08, 1), 'teal', 0.62), clean=True)
        wing = fin([(-0.4, 1.3), (2.2, 2.3), (3.5, 1.2), (3.2, 0.0), (3.5, -1.2), (2.2, -1.9), (-0.4, -1.2)], 0.9, 'p_gold')
        r.add('fin_left' if d < 0 else 'fin_right', wing.apply(Matrix.Diagonal((d, 1, 1, 1))).turn('y', d * 24).move(d * 4.4, 3.4, 0.4))
        r.add('face', ball(d * 3.3, 3.2, 3.4, 0.75, 0.55, 0.5, 'bloom_p', 2))
    r.add('face', lathe([(0.55, 0.45), (1.05, 0.2), (1.15, -0.15), (0.9, -0.5)], 'berry', 10, 80, 0.8, False).turn('x', 90).move(0, 2.9, 4.75), lathe([(0.56, 0), (0, 0)], 'mouth', 10, squash=0.8, caps=False).turn('x', 90).move(0, 2.9, 4.95))
    r.add('tail', face(fin([(1.2, -0.9), (1.2, 0.9), (-1.6, 2.5), (-3.2, 2.2), (-2.5, 0), (-3.2, -2.2), (-1.6, -2.5)], 0.9, 'p_gold'), '-x', 0, 3.8, -4.9))
    r.add('body', face(fin([(1.6, -0.6), (0.6, 1.5), (-1.0, 2.5), (-2.0, 1.8), (-1.8, -0.6)], 0.8, 'p_gold'), '-x', 0, 7.6, -0.8))

    def state(t, big, flap=1.0):
        """big = 0 calm, 1 puffed up."""
        k = 0.62 * big
        w = wave(t, 0.5, 16 * flap)
        return {'body': (None, None, 1 + k), 'spikes': (None, None, 0.80 + 0.92 * big), 'face': (None, (0, 0.3 * big, 4.3 * k), 1 + 0.25 * big), 'tail': ((0, w, 0), (0, 0, -4.2 * k)),
                'fin_left': ((0, -w, -w * 0.6), (-4.4 * k, 0, 0), 1 + 0.2 * big), 'fin_right': ((0, w, w * 0.6), (4.4 * k, 0, 0), 1 + 0.2 * big)}

    def float_(t):
        return {'root': ((wave(t, 2, 4, 0.2), wave(t, 2, 5), wave(t, 2, 6, 0.1)), (0, wave(t, 2, 0.7), 0)), **state(t, 0.04 * sin(pi * t) ** 2)}

    def puff(t):
        big = curve(t, (0, 0), (0.25, -0.12), (0.6, 1.16), (0.8, 0.92), (1.0, 1.03), (1.2, 1.0))
        shake = wave(t, 0.16, curve(t, (0.1, 0), (0.3, 4), (0.7, 0)))
        return {'root': ((0, 0, shake), (0, curve(t, (0, 0), (0.25, -0.6), (0.6, 3.4), (0.9, 2.2), (1.5, 2.4)), 0)), **state(t, big, curve(t, (0, 1), (0.4, 0.3), (1.5, 1)))}

    def drift(t):
        return {'root': ((wave(t, 2, 3, 0.2), wave(t, 2, 8), wave(t, 2, 7, 0.1)), (0, 2.4 + wave(t, 2, 0.6), 0)), **state(t, 1)}
    r.clips = {'float': (2.0, float_), 'puff': (1.5, puff), 'float_big': (2.0, drift)}
    return r


# ---------------------------------------------------------------- crocodile with a gondolier's hat
def crocodile():
    r = Rig([('root', None, (0, 0, 0)), ('body', 'root', (0, 5.0, 0)), ('neck', 'body', (0, 5.4, 5.5)), ('head', 'neck', (0, 6.4, 8.5)), ('jaw', 'head', (0, 5.3, 9.0)), ('tail1', 'body', (0, 5.0, -6.0)), ('tail2', 'tail1', (0, 4.4, -11.5)), ('tail3', 'tail2', (0, 4.0, -16.5)),
             ('leg_fl', 'body', (-4.8, 4.0, 3.6)), ('leg_fr', 'body', (4.8, 4.0, 3.6)), ('leg_bl', 'body', (-4.6, 4.0, -4.2)), ('leg_br', 'body', (4.6, 4.0, -4.2))])
    hide = lambda z, a: 'croc_l' if a > 118 else 'croc'
    trunk = [(-22, 3.6, 0.5, 0.5, 0.5), (-17, 3.9, 1.5, 1.7, 1.4), (-11.5, 4.3, 2.9, 2.9, 2.4), (-6, 4.8, 4.7, 3.9, 3.5), (0, 5.0, 5.7, 4.4, 4.0), (4.5, 5.4, 5.0, 4.0, 3.7), (7.5, 6.2, 4.1, 3.5, 3.2), (9.5, 6.6, 3.4, 3.0, 2.6)]
    r.add(r.chain(('neck', 7.6), ('body', 4.2), ('body', -4.0), ('tail1', -8.5), ('tail2', -13.5), ('tail3', -18)), sweep(trunk, hide, 16, 3))
    skull = [(6.6, 7.2, 3.2, 2.6, 1.4), (9.0, 7.4, 4.6, 3.3, 1.7), (12.0, 7.0, 4.4, 2.7, 1.5), (15.5, 6.5, 3.6, 1.7, 1.2), (19.5, 6.5, 3.4, 1.6, 1.1), (22.0, 6.6, 3.1, 1.8, 1.0), (23.4, 6.6, 1.9, 1.3, 0.7), (23.8, 6.6, 0.3, 0.3, 0.2)]
    lip = lambda z: 5.7 + 0.45 * sin((z - 9) * 0.62)

    def cut(row, a, p):
        return V((p.x, max(p.y, lip(p.z)) if p.z > 8 else p.y, p.z))
    r.add('head', sweep(skull, hide, 16, 2, cut, paint=lambda poly, c: 'mouth' if all(p.z > 8 and p.y < lip(p.z) + 0.01 for p in poly) else 'croc'))
    under = [(7.0, 5.0, 3.2, 1.2, 1.3), (9.4, 5.0, 4.3, 1.2, 1.6), (13, 5.0, 4.0, 1.2, 1.5), (19, 5.0, 3.2, 1.2, 1.3), (21.8, 5.2, 2.7, 1.0, 1.2), (22.8, 5.2, 0.4, 0.4, 0.4)]
    r.add('jaw', sweep(under, lambda z, a: 'mouth' if a < 76 else 'croc_l', 14, 2, lambda row, a, p: V((p.x, min(p.y, lip(p.z) - 0.35), p.z))), ball(0, 5.2, 14.5, 2.0, 0.7, 5.0, 'coral_l', 2))
    for d in (-1, 1):
        for k, z in enumerate((11.2, 13.6, 16.0, 18.4, 20.8)):
            x = 3.95 - 0.09 * (z - 11)
            r.add('head', lathe([(0.75, 0.4), (0.5, -0.7), (0, -1.5 - 0.4 * (k % 2))], 'white', 5, 80, caps=False).move(d * x, lip(z), z))
            if k < 4:
                r.add('jaw', lathe([(0.7, -0.4), (0.45, 0.6), (0, 1.3)], 'white', 5, 80, caps=False).move(d * (x - 0.5), lip(z + 1.2) - 0.35, z + 1.2))
        r.add('head', eye(d * 2.6, 10.0, 10.0, 1.95, (d * 0.3, 0.1, 1), 'yellow', 0.62), clean=True)
        lid = ball(0, 0, 0, 2.35, 2.3, 2.35, 'croc', 3).bend(lambda p: V((p.x, max(p.y, 0.85), p.z)))
        r.add('head', lid.turn('x', 8).turn('z', d * 9).move(d * 2.6, 10.0, 9.9), socket(2.15, 'croc', d * 18).move(d * 2.6, 10.0, 9.9), ball(d * 1.3, 8.2, 21.9, 0.95, 0.75, 1.0, 'croc', 2), ball(d * 1.3, 8.75, 22.4, 0.4, 0.3, 0.35, 'teal_d', 1))
        for leg, z in (('leg_f', 3.6), ('leg_b', -4.2)):
            r.add(leg + ('l' if d < 0 else 'r'), tube([(d * 4.2, 4.6, z), (d * 6.3, 3.6, z - 0.3), (d * 6.8, 1.5, z + 0.2)], [1.8, 1.7, 1.3], 'croc', 8), ball(d * 6.9, 1.0, z + 1.0, 1.9, 1.05, 2.4, 'croc', 3),
                  *(ball(d * 6.9 + 1.1 * j, 0.6, z + 3.1 - 0.25 * abs(j), 0.5, 0.45, 0.6, 'cream', 1) for j in (-1, 0, 1)))
    plates = [(3.2, 9.3, 1.5, 'body'), (0.2, 9.5, 1.7, 'body'), (-2.9, 9.1, 1.6, 'body'), (-6.0, 8.4, 1.5, 'tail1'), (-9.0, 7.4, 1.35, 'tail1'), (-12.0, 6.6, 1.2, 'tail2'), (-14.8, 5.9, 1.0, 'tail2'), (-17.4, 5.2, 0.85, 'tail3')]
    for z, y, h, bone in plates:
        for d in ((-1, 1) if z > -8 else (0,)):
            r.add(bone, face(slab([(-1.5, -1.0), (1.3, -1.0), (0.9, h * 0.6), (-0.2, h * 1.25), (-1.1, h * 0.5)], -0.6, 0.6, 'teal_d', 0.3), '-x', d * 1.9, y - 0.25 * abs(d), z))
    hat = lathe([(0, 0.2), (5.0, -0.1), (5.4, 0.3), (5.0, 0.7), (2.9, 0.8), (2.9, 1.0), (2.95, 2.0), (2.8, 2.1), (2.6, 3.3), (0, 3.5)], ['reed'] * 5 + ['berry', 'berry', 'reed', 'reed'], 14, caps=False)
    r.add('head', hat.size(0.86).turn('x', -12).move(0, 11.5, 7.4))

    def run(t):
        p = 0.64
        w = lambda size, shift=0.0: wave(t, p, size, shift)
        step = lambda s: ((w(38, s), 0, 0), (0, max(0, w(1.4, s + 0.25)), 0))
        return {'root': ((0, 0, w(3)), (0, 0.5 + wave(t, p / 2, 0.5), 0)), 'body': ((0, w(6), 0),), 'neck': ((-4, w(-7), 0),), 'head': ((2, w(-4, 0.05), 0),), 'jaw': ((10 + wave(t, p / 2, 5), 0, 0),), 'tail1': ((0, w(12, 0.1), 0),), 'tail2': ((0, w(18, -0.05), 0),), 'tail3': ((0, w(22, -0.2), 0),),
                'leg_fl': step(0), 'leg_br': step(0.06), 'leg_fr': step(0.5), 'leg_bl': step(0.56)}

    def swim(t):
        w = lambda size, shift=0.0: wave(t, 1.4, size, shift)
        fold = lambda d, s: ((46 + w(9, s), 0, d * 18),)
        return {'root': ((0, w(4), w(4, 0.2)), (0, -4.6 + wave(t, 0.7, 0.35), 0)), 'neck': ((-9, w(-6), 0),), 'head': ((5, 0, 0),), 'jaw': ((3, 0, 0),), 'tail1': ((0, w(14, 0.1), 0),), 'tail2': ((0, w(20, -0.05), 0),), 'tail3': ((0, w(24, -0.2), 0),),
                'leg_fl': fold(-1, 0), 'leg_fr': fold(1, 0.5), 'leg_bl': fold(-1, 0.5), 'leg_br': fold(1, 0)}

    def attack(t):
        back = curve(t, (0, 0), (0.45, 1), (0.62, -0.5), (0.8, -0.35), (1.5, 0))
        jaw = curve(t, (0, 6), (0.4, 42), (0.58, 46), (0.68, 0), (0.82, 9), (0.92, 0), (1.5, 6))
        lunge = curve(t, (0, 0), (0.45, -4.5), (0.66, 9), (0.95, 7), (1.5, 0))
        crouch = curve(t, (0, 0), (0.45, -0.8), (0.6, 2.2), (0.75, 0), (1.5, 0))
        legs = ((curve(t, (0, 0), (0.45, -18), (0.64, 38), (0.9, 20), (1.5, 0)), 0, 0),)
        return {'root': ((-6 * back, 0, 0), (0, crouch, lunge)), 'neck': ((-30 * back, wave(t, 0.2, curve(t, (0.7, 0), (0.85, 7), (1.15, 0))), 0),), 'head': ((-14 * back, 0, 0),), 'jaw': ((jaw, 0, 0),), 'tail1': ((-14 * back, wave(t, 0.75, 16), 0),), 'tail2': ((-10 * back, wave(t, 0.75, 20, -0.15), 0),), 'tail3': ((0, wave(t, 0.75, 22, -0.3), 0),),
                'leg_fl': legs, 'leg_fr': legs, 'leg_bl': legs, 'leg_br': legs}
    r.clips = {'run': (0.64, run), 'swim': (1.4, swim), 'attack': (1.5, attack)}
    return r


# ---------------------------------------------------------------- small fish that jumps across a lane
def fish_jump():
    """The jump is in the clip: 22 along x and 15 high, out of the water and back."""
    r = Rig([('root', None, (0, 0, 0)), ('body', 'root', (0, 0, 0)), ('tail', 'body', (0, 0, -2.4))])
    rows = [(-4.2, 0, 0.5, 0.8, 0.8), (-2.4, 0, 1.2, 1.7, 1.6), (0.6, 0, 2.0, 2.7, 2.5), (3.2, 0, 1.7, 2.1, 2.0), (4.6, 0, 0.8, 1.0, 1.0), (4.9, 0, 0.1, 0.1, 0.1)]
    r.add(r.chain(('body', -0.8), ('tail', -3.6)), sweep(rows, lambda z, a: 'cream' if a > 115 else 'berry' if a < 50 else 'bloom_p', 14, 2))
    r.add('tail', face(fin([(1.0, -0.5), (1.0, 0.5), (-1.6, 2.9), (-3.2, 2.7), (-2.2, 0), (-3.2, -2.7), (-1.6, -2.9)], 0.8, 'p_gold'), '-x', 0, 0, -4.8))
    r.add('body', face(fin([(1.8, -0.5), (0.6, 1.6), (-1.4, 2.2), (-2.2, 1.4), (-1.8, -0.5)], 0.8, 'p_gold'), '-x', 0, 2.5, 0.2))
    for d in (-1, 1):
        r.add('body', eye(d * 1.25, 0.6, 3.0, 0.95, (d * 1, 0.1, 0.55), 'lapis', 0.68), clean=True)
        r.add('body', fin([(-0.3, 0.7), (1.8, 1.0), (2.5, 0), (1.6, -1.1), (-0.3, -0.7)], 0.6, 'p_gold').apply(Matrix.Diagonal((d, 1, 1, 1))).turn('y', d * 40).turn('z', -d * 25).move(d * 1.8, -0.6, 0.8))

    def jump(t):
        k = t / 1.2
        y, x = -4 + 76 * k * (1 - k), -11 + 22 * k
        return {'root': ((0, 90, 0), (x, y, 0)), 'body': ((curve(t, (0, -62), (0.6, 0), (1.2, 62)), 0, 0),), 'tail': ((0, wave(t, 0.3, 30), 0),)}
    r.clips = {'jump': (1.2, jump), 'swim': (0.6, lambda t: {'root': ((0, wave(t, 0.6, 6), 0),), 'tail': ((0, wave(t, 0.6, 28, -0.15), 0),)})}
    return r


BAKE = {'*': dict(reach=6.0, strength=0.7, ground=False, least=0.66)}
ALL = {'shark': shark, 'puffer': puffer, 'crocodile': crocodile, 'fish': fish_jump}
