"""What the runner wears and rides. Only colours of the world kit, so every city's palette fits.

Helmets: origin in the middle of a round head 5.5 wide. Worn things look the way the wearer looks (+z);
their left and right are the wearer's.
"""
from math import cos, hypot, pi, radians, sin
import numpy as np
from bits import *
from bags import smooth_path, soft_line, spun, strap
from dishes import recolour
from model import Model
from motion import curve, smooth, spring, squash
from shape import group, loft, skin as wrap_up, stroke
from solid import *

HEAD = 2.95                                       # room inside
EAR = (0, 0.35, 0)                                # the visor turns here


def dome(r=3.42, high=1.04):
    """Shell of a helmet, a little longer behind."""
    def back(p):
        q = p.copy()
        q[:, 1] = p[:, 1] / high
        q[:, 2] = np.where(p[:, 2] < 0, p[:, 2] / 1.07, p[:, 2])
        return q
    s = ball(r).warp(back, (-r, -r, -r * 1.08), (r, r * high, r))
    return s


def window(w=4.9, h=3.0, y=-0.35, r=1.15, grow=0.0):
    return board(rect(w, h, r, 6, 0, y), 0.2, 9, 0.05, grow)


def helmet(c, hole, lining='ink_l', neck=-2.1, tris=1250, fade=None, foot=None):
    """Shell with a window for the face; answers with (solid, shape)."""
    s = dome()
    shell_ = s.cut(ball(HEAD + 0.06), k=0.08).cut(half('y', neck, -1), hole, k=0.14)
    out = skin(shell_, c, tris, 0.13, fade or Fade(0.05, 1), mirror='x')
    out = split(out, lambda p: ball(HEAD + 0.06)(p) - 0.12, lining, fade=Fade(0.2, 0.8))
    if foot:
        edge = [V((x, neck, z)) for x, z in ((2.80 * cos(a), 2.80 * sin(a) * (1 if sin(a) > 0 else 1.07)) for a in [2 * pi * k / 36 for k in range(36)])]
        out.add(tube(edge, 0.36, foot, 8, closed=True))
    return s, out


def reach(s, d):
    """Where a ray from the middle leaves the shell."""
    r = 7.0
    for _ in range(40):
        e = s.at(*(d * r))
        if e < 0.002:
            break
        r -= e * 0.9
    return d * r


def out_of(s, p):
    e = 0.02
    return V((s.at(p.x + e, p.y, p.z) - s.at(p.x - e, p.y, p.z), s.at(p.x, p.y + e, p.z) - s.at(p.x, p.y - e, p.z), s.at(p.x, p.y, p.z + e) - s.at(p.x, p.y, p.z - e))).normalized()


def loop(s, outline, r, c, lift=0.0, n=8, fade=None, flat=0.8):
    """Round moulding along an outline (x/y) that is pressed onto the front of the shell."""
    path = [V((x, y, front_of(s, x, y))) for x, y in outline]
    rings = []
    for i, p in enumerate(path):
        d = (path[(i + 1) % len(path)] - path[i - 1]).normalized()
        o = out_of(s, p)
        side = d.cross(o).normalized()
        o = side.cross(d).normalized()
        rings.append([p + o * (lift + r * flat * sin(2 * pi * k / n)) + side * (r * cos(2 * pi * k / n)) for k in range(n)])
    return loft(rings + [rings[0]], c, 70, False, fade or Fade(0.1, 1))


def belt(s, c, w, around=None, over=None, lift=0.15, n=44, fade=None):
    """Band on the shell. around: height angle of a band around the head, or (angle, tilt to the front);
    over: (from, to) angles of a band over the crown, 0 = front, 90 = top."""
    rings, across = [], ((-1.04, -0.12), (-1.0, lift * 0.55), (-0.88, lift), (-0.3, lift * 1.1), (0.3, lift * 1.1), (0.88, lift), (1.0, lift * 0.55), (1.04, -0.12))
    for i in range(n if around is not None else n + 1):
        ring_ = []
        for v, up in across:
            if around is not None:
                e0, tilt = around if isinstance(around, tuple) else (around, 0)
                a = 2 * pi * i / n
                e = radians(e0 + tilt * cos(a)) + v * w / 6.9
                d = V((cos(e) * sin(a), sin(e), cos(e) * cos(a)))
            else:
                a, e = radians(over[0] + (over[1] - over[0]) * i / n), v * w / 6.9
                d = V((sin(e), cos(e) * sin(a), cos(e) * cos(a)))
            p = reach(s, d)
            ring_.append(p + d * up)
        rings.append(ring_)
    if around is not None:
        rings.append(rings[0])
    polys = []
    for a, b in zip(rings, rings[1:]):
        polys += [[a[k], a[k + 1], b[k + 1], b[k]] for k in range(len(across) - 1)]
    out = wrap_up(polys, c, 62, fade or Fade(0.1, 1))
    for f in out.faces:                         # open below: settle which side is out
        m = sum(f.p, V((0, 0, 0))) / len(f.p)
        if sum(x.dot(m) for x in f.n) < 0:
            f.n = [-x for x in f.n]
    return out


def rim(s, c, w=4.9, h=3.0, y=-0.35, r=1.15, thick=0.30):
    """Frame around the window."""
    return loop(s, rect(w + 0.2, h + 0.2, r + 0.1, 7, 0, y), thick, c, 0.10)


def visor(s, c, w=4.9, h=3.0, y=-0.35, r=1.15, glint_='white'):
    g = s.grow(0.16).cut(s.grow(-0.02)).meet(window(w, h, y, r, 0.05), k=0.05).meet(half('z', 0.2))
    v = skin(g, c, 420, 0.11, Fade(0.0, 1), mirror='x')
    for x0, x1, t in ((-1.75, -1.3, 0.26), (-1.0, -0.72, 0.14)):            # reflection
        pts = [(x0 + (x1 - x0) * k / 6 + 0.12 * (1 - k / 6), y + h * 0.30 - k * h * 0.095) for k in range(7)]
        path = [(x, yy, front_of(s, x, yy) + 0.16) for x, yy in pts]
        v.add(strap(path, t, 0.045, glint_, (0, 0, 1), Fade(0.5, 1)))
    return v


def front_of(s, x, y):
    z = 6.0
    for _ in range(50):
        d = s.at(x, y, z)
        if d < 0.003:
            return z
        z -= d * 0.85
    return z


def sit(shape, s, x, y, lift=0.0):
    """Puts a flat design (x/y, growing along +z) on the shell where x, y point at it."""
    z = front_of(s, x, y)
    n = V([s.at(x + d[0], y + d[1], z + d[2]) - s.at(x - d[0], y - d[1], z - d[2]) for d in ((0.02, 0, 0), (0, 0.02, 0), (0, 0, 0.02))]).normalized()
    return shape.apply(V((0, 0, 1)).rotation_difference(n).to_matrix().to_4x4()).move(x + n.x * lift, y + n.y * lift, z + n.z * lift)


def wrap_on(shape, s, lift=0.0):
    """Bends a flat design around the shell: x and y become angles."""
    out = []
    for f in shape.faces:
        p2 = []
        for p in f.p:
            a, b = p.x / 3.4, p.y / 3.4
            d = V((sin(a) * cos(b), sin(b), cos(a) * cos(b)))
            r = 3.3
            for _ in range(12):
                r -= s.at(*(d * r)) * 0.9
            p2.append(d * (r + lift + p.z))
        n2 = []
        for q, n in zip(p2, f.n):
            d = q.normalized()
            n2.append((V((0, 0, 1)).rotation_difference(d) @ n).normalized())
        out.append(Face(p2, n2, f.c, f.fade))
    return Shape(out)


def helmet_normal():
    s, h = helmet('orange', window())
    h.add(belt(s, 'white', 2.0, over=(22, 222)))
    h.add(rim(s, 'white'))
    for d in (-1, 1):
        h.add(lathe([(0.95, 0), (0.95, 0.22), (0.75, 0.4), (0, 0.44)], 'white', 20, 50, caps=False).turn('z', -90 * d).move(3.32 * d, 0.35, 0))
    return Model().add(h, name='helmet').add(visor(s, 'ink_l'), name='visor', pivot=EAR)


def coil(x, y, z, r, h, turns=3.5, c='white', t=0.17, lean=0.0):
    n = int(turns * 8)
    return tube([(x + r * cos(2 * pi * turns * k / n) + lean * k / n, y + h * k / n, z + r * sin(2 * pi * turns * k / n)) for k in range(n + 1)], t, c, 5)


def helmet_bouncer():
    s, h = helmet('violet', window(4.6, 2.8, -0.35), foot='yellow')
    h.add(belt(s, 'yellow', 1.7, over=(22, 215)), rim(s, 'white', 4.6, 2.8))
    m = Model().add(h, name='helmet').add(visor(s, 'ink_l', 4.6, 2.8), name='visor', pivot=EAR)
    for d, name in ((-1, 'spring_right'), (1, 'spring_left')):
        p = coil(0, 0, 0, 0.52, 2.3, 4, 'steel', 0.16).add(lathe([(0.72, -0.12), (0.72, 0.12), (0.5, 0.22), (0, 0.22)], 'yellow', 14, 50, caps=False), skin(ball(0.92, 0, 3.0, 0), 'gold', 170, 0.15, Fade(0.0, 1)))
        m.add(p.turn('z', -24 * d).move(1.55 * d, 3.0, 0), name=name, pivot=(1.55 * d, 3.0, 0))
    return m


def even(outline, n):
    """The same outline with n points at equal distances."""
    pts = list(outline) + [outline[0]]
    way = [0]
    for a, b in zip(pts, pts[1:]):
        way.append(way[-1] + hypot(b[0] - a[0], b[1] - a[1]))
    out, k = [], 0
    for i in range(n):
        t = way[-1] * i / n
        while way[k + 1] < t:
            k += 1
        f = (t - way[k]) / max(1e-9, way[k + 1] - way[k])
        out.append((pts[k][0] + (pts[k + 1][0] - pts[k][0]) * f, pts[k][1] + (pts[k + 1][1] - pts[k][1]) * f))
    return out


def helmet_snow():
    """Knitted cap with bobble and ski goggles."""
    s = dome(3.5, 1.08)
    cap_ = s.cut(ball(HEAD + 0.06), k=0.08).meet(half('y', 0.9), k=0.12)
    knit = lambda p: 0.06 * np.cos(np.arctan2(p[:, 0], p[:, 2]) * 22) * np.clip(3.4 - p[:, 1], 0, 1)
    h = split(skin(cap_.ripple(knit, 0.1), 'white', 1000, 0.13, Fade(0.1, 0.95)), lambda p: ball(HEAD + 0.06)(p) - 0.12, 'sky_d')
    h.add(belt(s, 'coral', 1.45, around=24, lift=0.28, fade=Fade(0.0, 1)))
    h.add(belt(s, 'sky', 0.95, around=43, lift=0.24))
    h.add(skin(ball(1.15, 0, 4.35, 0), 'coral', 300, 0.13, Fade(0.0, 1)))
    g = Shape()
    y = 0.62
    out = rounded([(-2.45, y + 1.0), (2.45, y + 1.0), (2.45, y - 0.6), (1.2, y - 1.15), (0.45, y - 0.65), (-0.45, y - 0.65), (-1.2, y - 1.15), (-2.45, y - 0.6)], 0.55, 4)
    g.add(loop(s, even(out, 46), 0.33, 'white', 0.42))
    lens = s.grow(0.48).cut(s.grow(0.15)).meet(board(out, 0.2, 9, 0.05, 0.0), k=0.05)
    g.add(skin(lens, 'orange', 420, 0.12, Fade(0.0, 1), mirror='x'))
    for x0, t in ((-1.7, 0.2), (-1.15, 0.11)):
        g.add(strap([(x0 + 0.35 * (1 - k / 5), y + 0.72 - 0.23 * k, front_of(s.grow(0.48), x0 + 0.35 * (1 - k / 5), y + 0.72 - 0.23 * k) + 0.02) for k in range(6)], t, 0.045, 'yellow_l', (0, 0, 1), Fade(0.6, 1)))
    h.add(split(belt(s, 'ink_l', 0.75, around=12, lift=0.36), lambda p: 1.9 - p[:, 2], drop=True))
    return Model().add(h, name='helmet').add(g, name='visor', pivot=EAR)


def helmet_palm():
    s, h = helmet('bloom_p', window(4.7, 2.8, -0.4), fade=Fade(0.0, 1))
    # sunset on the shell: bands, sun, palm
    h = recolour(slices(h, lambda p: p[:, 1] - 0.55 - 0.0 * p[:, 0], lambda p: p[:, 1] + 0.75), 'bloom_p', 'berry', lambda m: m.y < -0.75)
    h = recolour(h, 'bloom_p', 'coral_l', lambda m: m.y < 0.55)
    h.add(rim(s, 'white', 4.7, 2.8, -0.4))
    palm = Shape()
    trunk = [(0.25 - 0.5 * sin(k / 7 * 1.7) * 0.7, -2.2 + 2.9 * k / 7) for k in range(8)]
    palm.add(relief(stroke(trunk, 0.34), [(0, -0.05), (0.05, 0.16)], 'violet_d', fade=Fade(0.3, 1)))
    tx, ty = trunk[-1]
    for a, l in ((8, 1.55), (50, 1.35), (130, 1.35), (172, 1.55), (-32, 1.3), (212, 1.3)):
        c, s_ = cos(radians(a)), sin(radians(a))
        mid = (tx + c * l * 0.55, ty + s_ * l * 0.55 + 0.32)
        palm.add(relief(rounded([(tx, ty - 0.08), (mid[0], mid[1] - 0.22), (tx + c * l, ty + s_ * l - 0.28), (mid[0], mid[1] + 0.18)], 0.12, 2), [(0, -0.05), (0.05, 0.2)], 'violet_d', fade=Fade(0.3, 1)))
    for d in (-1, 1):
        h.add(wrap_on(relief(disc(1.2, 24, 0, 0.35), [(0, -0.08), (0.04, 0.07), (0.12, 0.1)], 'yellow', fade=Fade(0.3, 1)), s).turn('y', 78 * d), wrap_on(palm.copy().size(0.78, 0.78, 0.5).move(0, -0.1, 0), s, 0.06).turn('y', 78 * d))
    # flower
    f = Shape()
    for k in range(5):
        a = pi / 2 + 2 * pi * k / 5
        petal = egg(0.62, 0.78, 0.22, 0, 0.82, 0.1).turn('x', 14).turn('z', 72 * k)
        f.add(skin(petal, 'coral', 130, 0.11, Fade(0.1, 1)))
    f.add(skin(ball(0.36, 0, 0, 0.22), 'yellow', 80, 0.1, Fade(0.3, 1)))
    h.add(sit(f.size(1.05), s, 1.75, 2.55, 0.08))
    return Model().add(h, name='helmet').add(visor(s, 'teal', 4.7, 2.8, -0.4), name='visor', pivot=EAR)


def helmet_monster():
    """The wearer looks out of the monster's mouth."""
    jaw = window(4.7, 3.1, -0.75, 1.1)
    s, h = helmet('teal', jaw, 'berry_d', neck=-2.5, fade=Fade(0.0, 1))
    lips = rim(s, 'teal_d', 4.7, 3.1, -0.75, 1.1, 0.3)
    h.add(lips)
    for x, l, w in ((-1.75, 1.05, 0.42), (-0.62, 0.62, 0.36), (0.62, 0.62, 0.36), (1.75, 1.05, 0.42)):        # teeth above
        z = front_of(s, x, 0.75)
        h.add(skin(pill((x, 0.95, z - 0.05), (x, 0.95 - l, z + 0.12), w, 0.1), 'white', 70, 0.12, Fade(0.2, 1)))
    for x, l, w in ((-1.5, 1.1, 0.42), (1.5, 1.1, 0.42), (-0.5, 0.55, 0.34), (0.5, 0.55, 0.34)):               # teeth below
        z = front_of(s, x, -2.1)
        h.add(skin(pill((x, -2.35, z), (x, -2.35 + l, z + 0.28), w, 0.1), 'white', 70, 0.12, Fade(0.2, 1)))
    for d in (-1, 1):
        e = group(skin(ball(0.98), 'white', 230, 0.15, Fade(0.2, 1)), skin(ball(0.52, -0.16 * d, -0.08, 0.62), 'ink', 120, 0.1, Fade(0.3, 0.6)), skin(ball(0.17, -0.32 * d, 0.14, 1.08), 'white', 40, 0.06, Fade(0.9, 1)))
        z = front_of(s, 1.25, 2.0)
        e.add(skin(line([(-1.05 * d, -0.02 + 0.22, 0.55), (0, 0.62, 0.86), (1.05 * d, 1.0, 0.5)], [0.28, 0.34, 0.24], 0.15), 'teal_d', 150, 0.1, Fade(0.3, 1)))
        h.add(e.move(1.25 * d, 2.15, z - 0.25))
        for y, x, r in ((0.5, 3.1, 0.5), (-0.8, 3.05, 0.38), (1.5, 2.7, 0.34)):                                  # spots
            p = V((x * d, y, -1.0)).normalized()
            h.add(skin(egg(r, r, 0.16), 'teal_d', 50, 0.1).apply(V((0, 0, 1)).rotation_difference(p).to_matrix().to_4x4()).move(*(p * 3.42)))
        fin = rounded([(0, -1.0), (2.0, 0.9), (1.6, -0.25), (2.0, -1.1), (1.2, -1.3), (0, -1.6)], 0.15, 2)
        h.add(skin(board(fin, -0.25, 0.25, 0.2), 'orange', 200, 0.11, Fade(0.0, 1)).size(d, 1, 1).move(3.2 * d, 0.9, -0.3))
    for k, l in enumerate((1.2, 1.75, 1.9, 1.7, 1.3)):                                                          # crest
        a = radians(66 + 30 * k)
        dy, dz = sin(a), cos(a)
        h.add(skin(pill((0, 3.2 * dy, 3.3 * dz), (0, (3.5 + l) * dy, (3.6 + l) * dz - 0.55), 1.0, 0.16).size(0.62, 1, 1), 'orange', 120, 0.13, Fade(0.0, 1)))
    return split(h, ball(HEAD - 0.1), drop=True)               # nothing pokes into the head


def helmet_legionary():
    s = dome(3.42, 1.03)
    shell_ = s.cut(ball(HEAD + 0.06), k=0.08)
    face_ = board(rounded([(-2.15, 0.95), (2.15, 0.95), (1.9, -0.8), (1.45, -4), (-1.45, -4), (-1.9, -0.8)], 0.6, 4), 0.3, 9, 0.05)
    cheeks = board(rounded([(-9, 9), (9, 9), (9, -1.2), (3.4, -1.3), (3.0, -2.5), (2.0, -3.0), (1.5, -2.6), (1.5, 0.5), (-1.5, 0.5), (-1.5, -2.6), (-2.0, -3.0), (-3.0, -2.5), (-3.4, -1.3), (-9, -1.2)], 0.3, 3), -0.9, 9, 0.1)
    behind = half('z', -0.6, -1).meet(half('y', -1.9))
    h = skin(shell_.cut(face_, k=0.15).meet(cheeks.join(behind), k=0.12), 'gold', 1350, 0.13, Fade(0.0, 1), mirror='x')
    h = split(h, lambda p: ball(HEAD + 0.06)(p) - 0.12, 'hull_r', fade=Fade(0.2, 0.8))
    h.add(belt(s, 'gold_l', 0.85, around=(18, 5), lift=0.34))
    def flare(p):
        q = p.copy()
        q[:, 2] = p[:, 2] + 0.75 * np.clip(-1.2 - p[:, 1], 0, 2)
        return q
    guard = s.grow(0.2).cut(ball(HEAD + 0.1)).meet(half('z', -0.7, -1)).meet(brick(20, 1.4, 20, 0.2, 0, -1.75, 0), k=0.15).warp(flare, (-3.7, -2.6, -5.2), (3.7, -0.9, 0))
    h.add(skin(guard, 'gold', 420, 0.13, Fade(0.0, 1), mirror='x'))
    for d in (-1, 1):
        h.add(sit(puff(star5(0.62), 0.2, 0.2, 'coral'), s, 2.3 * d, -1.75, 0.02))
    # crest: one fan with grooves on a golden foot
    def arc(r0, r1, a0, a1, n=22):
        return [(r0 * cos(radians(a0 + (a1 - a0) * k / n)), r0 * sin(radians(a0 + (a1 - a0) * k / n))) for k in range(n + 1)] + [(r1 * cos(radians(a1 + (a0 - a1) * k / n)), r1 * sin(radians(a1 + (a0 - a1) * k / n))) for k in range(n + 1)]
    plume = board(rounded(arc(3.3, 6.05, 32, 192), 0.5, 2), -0.62, 0.62, 0.45)
    plume = plume.ripple(lambda p: 0.13 * np.cos(np.arctan2(p[:, 1], p[:, 0]) * 30) * np.clip(np.hypot(p[:, 0], p[:, 1]) - 3.4, 0, 1), 0.15).turn('y', -90)
    h.add(skin(plume, 'coral', 1100, 0.13, Tone(lambda p, n: max(0, min(1, ((p.y ** 2 + p.z ** 2) ** 0.5 - 3.4) / 2.4)))))
    h.add(tube([(0, 3.62 * sin(a), 3.72 * cos(a)) for a in [radians(26 + 168 * k / 20) for k in range(21)]], 0.46, 'gold_l', 8))
    return h


# ---------------------------------------------------------------- power-ups
def jetpack():
    """Worn on the back: origin between the shoulders, the pack lies behind it (-z)."""
    m, s = Model(), Shape()
    for x in (-2.05, 2.05):
        tank = soft_line([(1.25, -3.6), (1.78, -3.1), (1.92, -1.6), (1.92, 0.4), (1.9, 1.5)], 2)
        nose = soft_line([(1.9, 1.5), (1.98, 1.62), (1.98, 1.85), (1.78, 2.9), (1.15, 3.95), (0.02, 4.45)], 2)
        t = spun(tank, 'sky', 22, None, 1, Fade(0.0, 1), 60).add(spun(nose, 'coral', 22, None, 1, Fade(0.0, 1), 60))
        t = recolour(slices(t, lambda p: p[:, 1] + 0.75, lambda p: p[:, 1] - 0.15), 'sky', 'white', lambda q: -0.75 < q.y < 0.15)
        t.add(spun([(0.75, -3.4), (0.95, -3.9), (1.42, -4.7), (1.36, -4.85), (1.1, -4.75), (0.6, -3.9)], ['steel'] * 3 + ['ink_l'] * 3, 20, None, 1, Fade(0.0, 1), 50))
        d = 1 if x > 0 else -1
        fin = rounded([(0, 0), (1.7, -2.5), (1.5, -3.6), (0, -2.7)], 0.3, 3)
        t.add(skin(board(fin, -0.2, 0.2, 0.18), 'yellow', 100, 0.1, Fade(0.0, 1)).size(d, 1, 1).move(1.7 * d, -0.6, 0))
        s.add(t.move(x))
    s.add(skin(brick(2.6, 4.6, 2.0, 0.5, 0, -0.6, 0), 'ink_l', 140, 0.2, Fade(0.1, 1)))
    s.add(relief(disc(1.45, 28), [(0, 0), (0, 0.3), (0.12, 0.5), (0.36, 0.5), (0.46, 0.36)], 'gold', fade=Fade(0.1, 1), cap_colour='sky_d').add(puff(star5(0.86), 0.3, 0.3, 'white', z=0.35)).move(0, -0.3, 1.35))
    s.add(skin(line([(-2.0, 2.0, 0.2), (2.0, 2.0, 0.2)], 0.45), 'gold', 90, 0.14, Fade(0.1, 1)))
    for x in (-1.5, 1.5):                          # straps around the shoulders
        s.add(ribbon_x(smooth_path([(x, 2.4, -1.2), (x * 1.15, 3.1, -2.4), (x * 1.25, 2.4, -4.3), (x * 1.25, 0.4, -5.0), (x * 1.15, -1.5, -4.2), (x, -2.2, -1.4)], 3), 0.45, 'ink_l'))
    f = 0.72
    place = lambda q: q.turn('y', 180).size(f).move(0, 0, -1.55)
    m.add(place(s), name='pack')
    for x, n in ((2.05, 'flame_right'), (-2.05, 'flame_left')):
        p = (-x * f, -4.6 * f, -1.55)
        fl = spun(soft_line([(0.02, -5.2), (0.5, -3.7), (1.25, -1.7), (1.25, -0.6), (0.8, 0.1), (0.02, 0.15)], 2), 'orange', 16, None, 1, Tone(lambda q, n_: 0.6), 80)
        core = skin(pill((0, -0.7, 0), (0, -3.0, 0), 0.8, 0.16).size(1, 1, 0.5).move(0, 0, 0.9), 'yellow_l', 70, 0.13, Fade(0.4, 1))
        fl.add(core, core.copy().turn('y', 180))
        m.add(fl.size(f).move(*p), name=n, pivot=p, shade=0.0)
    return m


def ribbon_x(path, w, c):
    """Band whose width runs along x."""
    path, rings = [V(p) for p in path], []
    for i, p in enumerate(path):
        d = (path[min(i + 1, len(path) - 1)] - path[max(i - 1, 0)]).normalized()
        u = V((1, 0, 0))
        o = d.cross(u).normalized()
        rings.append([p + u * (w * a) + o * (0.15 * b) for a, b in ((-1, -0.4), (-0.86, -1), (0.86, -1), (1, -0.4), (1, 0.4), (0.86, 1), (-0.86, 1), (-1, 0.4))])
    return loft(rings, c, 62, True, Fade(0.1, 1))


def magnet():
    m = Model()
    r0, r1 = 3.7, 1.5
    mid, th = (r0 + r1) / 2, (r0 - r1) / 2
    path = [(-mid, 3.1), (-mid, 1.4)] + [(mid * cos(pi + pi * k / 14), mid * sin(pi + pi * k / 14)) for k in range(15)] + [(mid, 1.4), (mid, 3.1)]
    bar = lambda p, c, t=1.0, tris=300: skin(bent_bar(p, th * t, 1.15 * t), c, tris, 0.16, Fade(0.0, 1))
    s = bar(path, 'coral', 1, 1100)
    for x in (-mid, mid):
        s.add(skin(brick(2 * th * 1.14, 2.2, 2.62, 0.36, x, 3.9, 0), 'white_s', 150, 0.14, Fade(0.0, 1)))
    m.add(s.move(0, 3.8, 0).turn('z', -0), name='magnet')
    m.add(coin(1.5, 24, c='gold').move(0, 9.2, 0), name='coin', pivot=(0, 9.2, 0))
    for d in (-1, 1):
        bolt = rounded([(0.0, 1.3), (0.75, 1.3), (0.35, 0.4), (0.85, 0.4), (-0.25, -1.3), (0.05, -0.1), (-0.45, -0.1)], 0.08, 1)
        m.add(skin(board(bolt, -0.18, 0.18, 0.12), 'yellow', 110, 0.08, Fade(0.3, 1)).size(d, 1, 1).turn('z', -22 * d).move(4.6 * d, 9.2, 0), name='spark_%s' % ('left' if d < 0 else 'right'), pivot=(4.6 * d, 9.2, 0))
    return m


def mirror():
    """A hand mirror; its grip is at the origin."""
    disc = lambda r: [(r * cos(2 * pi * k / 24), 4.1 + r * sin(2 * pi * k / 24)) for k in range(24)]
    s = skin(board(disc(2.3), -0.25, 0.25, 0.2).join(brick(0.8, 3.4, 0.6, 0.28, 0, 0.4, 0), k=0.3), 'berry', 420, 0.12, Fade(0.1, 1))
    s.add(skin(board(disc(1.85), 0.12, 0.36, 0.08), 'sky', 160, 0.1, Fade(0.2, 1)))
    return s


def bent_bar(path, w, d):
    """Bar with a soft square section along a path in x/y."""
    q = np.array(path, float)

    def fn(p):
        best = np.full(len(p), 1e9)
        for a, b in zip(q, q[1:]):
            e, v = b - a, p[:, :2] - a
            t = np.clip(v @ e / (e @ e), 0, 1)
            best = np.minimum(best, np.hypot(v[:, 0] - t * e[0], v[:, 1] - t * e[1]))
        r = 0.5
        u, v = best - (w - r), np.abs(p[:, 2]) - (d - r)
        return np.hypot(np.maximum(u, 0), np.maximum(v, 0)) + np.minimum(np.maximum(u, v), 0) - r
    return Solid(fn, (*(q.min(0) - w), -d), (*(q.max(0) + w), d)).meet(half('y', q[:, 1].max() + 0.2, -1), k=0.2)


def feathers():
    """Small wing, grows to the right and up."""
    s = Shape()
    for x, y, r0, r1, z in ((1.75, 1.25, 0.42, 0.32, 0.0), (1.6, 0.5, 0.40, 0.30, 0.1), (1.2, -0.1, 0.36, 0.26, 0.2)):
        s.add(skin(pill((0, 0, 0), (x, y, 0), r0, r1).size(1, 1, 0.5).move(0, 0, z), 'white', 44, 0.08, Fade(0.2, 1)))
    return s


def shoe():
    """High shoe, toe towards +z, foot at y = 0."""
    sole = board(rounded([(-1.1, -1.95), (1.1, -1.95), (1.22, 0.6), (1.16, 2.2), (0, 2.85), (-1.16, 2.2), (-1.22, 0.6)], 0.8, 5), 0, 0.8, 0.3).turn('x', -90).size(1, 1, -1)
    s = skin(sole, 'yellow', 180, 0.13, Fade(0.0, 1), mirror='x')
    body = egg(1.2, 1.25, 2.1, 0, 1.05, 0.65).join(pill((0, 1.3, -0.85), (0, 2.85, -0.95), 1.12, 1.12), k=0.9).meet(half('y', 0.68), k=0.1).meet(half('y', 3.35, -1), k=0.25)
    hole = pill((0, 2.4, -0.95), (0, 5, -0.95), 0.82)
    up = split(skin(body.cut(hole, k=0.06), 'teal', 420, 0.12, Fade(0.0, 1), mirror='x'), lambda p: hole(p) - 0.14, 'ink_l')
    s.add(up, skin(body.grow(0.12).meet(half('z', 1.6), k=0.15).meet(half('y', 1.45, -1), k=0.2), 'white', 200, 0.12, Fade(0.0, 1), hide=[body], mirror='x'))
    s.add(tube([(0.98 * cos(a), 3.2, -0.95 + 0.98 * sin(a)) for a in [2 * pi * k / 20 for k in range(20)]], 0.30, 'white', 7, closed=True))
    for k in range(3):                                          # laces
        y, z = 2.75 - 0.42 * k, 0.10 + 0.42 * k
        zz = z
        while body.at(0, y, zz) < 0 and zz < 4:
            zz += 0.02
        s.add(skin(line([(-0.62, y - 0.04, zz - 0.10), (0, y + 0.04, zz + 0.06), (0.62, y - 0.04, zz - 0.10)], 0.17, 0.1), 'white', 60, 0.09, Fade(0.5, 1)))
    for d in (-1, 1):
        x = 0.5
        while body.at(x * d, 1.75, -0.75) < 0:
            x += 0.02
        s.add(feathers().turn('y', 52).size(d, 1, 1).move((x - 0.05) * d, 2.25, -1.0))
        s.add(puff(star5(0.55), 0.16, 0.2, 'yellow').turn('y', 90 * d).move((x - 0.02) * d, 1.55, -0.35))
    return s


def shoes():
    """A pair: each shoe's pivot is under its ankle."""
    return Model().add(shoe().move(-1.75, 0, 0), name='shoe_right', pivot=(-1.75, 0, -0.9)).add(shoe().move(1.75, 0, 0), name='shoe_left', pivot=(1.75, 0, -0.9))


# ---------------------------------------------------------------- to ride on
def raft():
    """Deck at y = 3.2, origin on the water. `sail` stands at the bow and can be left out."""
    m, s = Model(), Shape()
    for i in range(6):
        x, l = -5.5 + 2.2 * i, 16.5 + (0.9 if i % 2 else 0)
        log = drum(1.22, l, 0.35).move(0, -l / 2, 0).turn('x', 90).move(x, 1.9, 0.2 * (i % 3 - 1))
        s.add(skin(log, 'wood' if i % 2 else 'wood_l', 130, 0.26, Fade(0.0, 0.9)))
        for z in (-1, 1):
            e = relief(disc(0.95, 16), [(0, 0), (0.04, 0.08), (0.3, 0.08), (0.36, 0.04), (0.6, 0.04)], ['wood_l', 'wood_l', 'wood_d', 'wood_l', 'wood_d'], fade=Fade(0.4, 1))
            s.add((e if z > 0 else e.turn('y', 180)).move(x, 1.9, 0.2 * (i % 3 - 1) + z * (l / 2 - 0.04)))
    for z in (-5.2, 5.2):
        s.add(skin(brick(13.6, 0.95, 1.5, 0.35, 0, 3.25, z), 'wood_d', 120, 0.2, Fade(0.1, 1)))
        for x in (-4.4, 0, 4.4):
            for dz in (-0.38, 0.38):
                s.add(tube([(x - 0.85, 2.95, z + dz - 1.0), (x - 0.5, 3.75, z + dz - 0.45), (x + 0.5, 3.8, z + dz + 0.45), (x + 0.85, 2.95, z + dz + 1.0)], 0.24, 'rope', 5))
    m.add(s, name='deck')
    t = skin(pill((0, 3, 6.2), (0, 16.5, 6.2), 0.5, 0.38), 'wood_d', 110, 0.2, Fade(0.0, 1))
    sail = loft([[V((w * k, y, 6.7 + b * (1 - k * k))) for k in (-1, -0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75, 1)] + [V((w * k, y, 6.45 + b * (1 - k * k))) for k in (1, 0.75, 0.5, 0.25, 0, -0.25, -0.5, -0.75, -1)] for y, w, b in ((6.2, 4.9, 0.3), (7.4, 4.8, 1.5), (9.5, 4.5, 2.1), (11.6, 4.1, 1.7), (13.2, 3.8, 0.4))], 'sail', 60, True, Fade(0.2, 1))
    sail = recolour(slices(sail, lambda p: p[:, 1] - 6.9, lambda p: p[:, 1] - 12.5), 'sail', 'coral', lambda q: q.y < 6.9 or q.y > 12.5)
    t.add(sail, skin(pill((-5.3, 6.1, 6.6), (5.3, 6.1, 6.6), 0.34), 'wood', 70, 0.18), skin(pill((-4.3, 13.4, 6.6), (4.3, 13.4, 6.6), 0.34), 'wood', 70, 0.18))
    st = puff(star5(2.0), 0.35, 0.4, 'coral')
    t.add(st.copy().move(0, 9.6, 8.65), st.turn('y', 180).move(0, 9.6, 8.5))
    flag = rounded([(0, 0), (3.4, 0.95), (0, 1.9)], 0.15, 2)
    t.add(skin(board(flag, -0.14, 0.14, 0.12), 'coral', 80, 0.12, Fade(0.2, 1)).move(0.2, 14.3, 6.2), skin(ball(0.55, 0, 16.8, 6.2), 'gold', 80, 0.14))
    return m.add(t, name='sail', pivot=(0, 3.2, 6.2))


def pogo():
    """Foot at y = 0. Scale `spring` along y and lower `body` by the same way."""
    m = Model()
    b = skin(brick(1.05, 8.2, 1.05, 0.35, 0, 8.2, 0), 'leaf', 160, 0.16, Fade(0.0, 1))
    b.add(puff(star5(0.72), 0.22, 0.24, 'yellow').move(0, 9.7, 0.5), skin(drum(0.95, 1.0, 0.3, 0, 11.0, 0), 'yellow', 130, 0.14, Fade(0.0, 1)))
    bar = smooth_path([(-3.4, 12.6, -0.3), (-1.8, 12.35, 0), (0, 12.25, 0.1), (1.8, 12.35, 0), (3.4, 12.6, -0.3)], 3)
    b.add(tube(bar, 0.42, 'ink_l', 9))
    for d in (-1, 1):
        b.add(skin(line([(2.1 * d, 12.38, -0.05), (3.9 * d, 12.7, -0.4)], 0.68), 'coral', 170, 0.14, Fade(0.0, 1)), skin(brick(2.35, 0.72, 1.75, 0.32, 1.55 * d, 4.15, 0), 'yellow', 140, 0.14, Fade(0.0, 1)))
        b.add(skin(brick(1.7, 0.24, 1.25, 0.1, 1.6 * d, 4.55, 0), 'ink_l', 60, 0.1))
    b.add(skin(drum(1.05, 1.0, 0.3, 0, 3.65, 0), 'coral', 140, 0.14, Fade(0.0, 1)))
    m.add(b, name='body', pivot=(0, 3.7, 0))
    m.add(coil(0, 0.95, 0, 0.82, 2.8, 4, 'white_s', 0.24), skin(drum(0.38, 3.0, 0.1, 0, 0.9, 0), 'steel_d', 60, 0.12), name='spring', pivot=(0, 0.9, 0))
    return m.add(skin(egg(0.95, 0.7, 0.95, 0, 0.62, 0).meet(half('y', 0.0), k=0.1), 'coral', 160, 0.12, Fade(0.0, 1)), name='foot')


# ---------------------------------------------------------------- cape
def glide(t):
    a = 2 * pi * t / 1.0
    return {'right': ((0, 7 * sin(a), 0),), 'left': ((0, -7 * sin(a), 0),), 'right_tip': ((0, 12 * sin(a - 0.9), 0),), 'left_tip': ((0, -12 * sin(a - 0.9), 0),), 'tail': ((7 * sin(a - 0.6), 0, 0),), 'hem': ((13 * sin(a - 1.5), 0, 0),)}


def flap_(t):
    """One strong stroke, for gaining height."""
    k = curve(t, (0, 0), (0.16, -30), (0.36, 34), (0.6, 0))
    j = curve(t, (0, 0), (0.2, -36), (0.42, 42), (0.6, 0))
    return {'right': ((0, k, 0),), 'left': ((0, -k, 0),), 'right_tip': ((0, j * 0.7, 0),), 'left_tip': ((0, -j * 0.7, 0),), 'tail': ((k * 0.35, 0, 0),), 'hem': ((j * 0.5, 0, 0),)}


def folded(t):
    """Hangs down the back while running."""
    a = 2 * pi * t / 0.7
    return {'right': ((0, 46 + 3 * sin(a), 8), (1.2, 0, 0), (0.55, 1, 1)), 'left': ((0, -46 - 3 * sin(a), -8), (-1.2, 0, 0), (0.55, 1, 1)), 'right_tip': ((0, 20, 0),), 'left_tip': ((0, -20, 0),), 'tail': ((20 + 5 * sin(a), 0, 0),), 'hem': ((14 + 9 * sin(a - 0.9), 0, 0),)}


def cape():
    """Spread like a glider; origin at the nape, the cape lies behind (-z) and below it."""
    bones = {'root': (None, (0, 0, 0)), 'right': ('root', (-1.6, -0.4, -0.9)), 'right_tip': ('right', (-5.0, -1.0, -0.9)), 'left': ('root', (1.6, -0.4, -0.9)), 'left_tip': ('left', (5.0, -1.0, -0.9)),
             'tail': ('root', (0, -3.2, -1.0)), 'hem': ('tail', (0, -6.2, -1.0))}
    m = Model(bones, {'glide': (1.0, glide), 'flap': (0.6, flap_), 'fold': (0.7, folded)})

    def weights(p):
        x, side = abs(p.x), 'right' if p.x < 0 else 'left'
        a, b = smooth(1.0, 3.4, x), smooth(4.0, 6.6, x)
        c, d = smooth(-1.8, -4.6, p.y) * (1 - 0.75 * a), smooth(-5.0, -8.2, p.y)
        rest = 1 - c
        return {'root': rest * (1 - a), side: rest * a * (1 - b), side + '_tip': rest * a * b, 'tail': c * (1 - d), 'hem': c * d}
    # rows from the upper edge to the scalloped hem; columns follow the ribs
    cols, rows = 36, 9
    ribs = 6

    def edge(u):
        """Upper and lower end of the cloth at u = -1..1."""
        x = 8.4 * u
        top = 0.35 - 1.9 * abs(u) ** 2.2 + 0.9 * abs(u) ** 6
        scallop = abs(sin(pi * (u * ribs / 2 + 0.5 * 0)))
        low = -8.0 + 5.6 * abs(u) ** 1.8 - 1.05 * scallop ** 0.6
        return x, top, low

    def point(i, j, off):
        u, v = -1 + 2 * i / cols, j / rows
        x, top, low = edge(u)
        y = top + (low - top) * v
        puffy = 0.55 * abs(sin(pi * u * ribs / 2)) * sin(pi * min(1, v * 0.9 + 0.1))
        z = -0.95 - 1.5 * (1 - u * u) * sin(pi * v * 0.7) - puffy + 0.6 * u * u
        return V((x * (1 - 0.10 * v), y, z + off))

    def sheet_(off, c, trim):
        polys, names = [], []
        for i in range(cols):
            for j in range(rows):
                polys.append([point(i, j, off), point(i + 1, j, off), point(i + 1, j + 1, off), point(i, j + 1, off)])
                names.append(trim if j == rows - 1 else c[(i * ribs // cols) % len(c)])
        s = wrap_up(polys, names, 50, Fade(0.1, 1))
        want = 1 if off > -0.05 else -1
        for f in s.faces:
            if sum(n.z for n in f.n) * want < 0:
                f.n = [-n for n in f.n]
        return s
    m.add(sheet_(0.0, ['violet'], 'violet_d'), sheet_(-0.22, ['coral', 'yellow'], 'white'), bone=weights, name='cape', shade=0.6)
    for i in range(0, cols + 1, 6):                                       # ribs on the outside
        path = [point(i, j, -0.25) for j in range(rows + 1)]
        m.add(tube(path, [0.24 - 0.012 * j for j in range(rows + 1)], 'white', 6), bone=weights, name='cape', shade=0.6)
    hem_top = [point(i, 0, -0.1) for i in range(cols + 1)]
    m.add(tube(hem_top[::2], 0.3, 'white', 7), bone=weights, name='cape', shade=0.6)
    big = puff(star5(1.9), 0.4, 0.45, 'yellow').turn('y', 180).move(0, -3.9, -3.15)
    m.add(big, bone='tail', name='cape', shade=0.6)
    m.add(skin(line([(-1.9, 0.15, -0.9), (-1.3, 0.5, 0.9), (0, 0.2, 1.9), (1.3, 0.5, 0.9), (1.9, 0.15, -0.9)], 0.32, 0.2), 'yellow', 260, 0.12, Fade(0.2, 1)), setting(0.85, 'gold', 'teal', 20, high=0.4).move(0, 0.1, 2.0), bone='root', name='cape')
    return m


def bust():
    """Wooden head on a stand for the shop; its middle is at y = 6.2, where a helmet's origin goes."""
    s = skin(ball(2.75, 0, 6.2, 0), 'wood_l', 420, 0.2, Fade(0.0, 1), mirror='x')
    s.add(skin(egg(1.15, 0.85, 0.75, 0, 5.35, 2.45), 'cream', 160, 0.14, Fade(0.2, 1)), skin(egg(0.42, 0.32, 0.3, 0, 5.75, 3.1), 'ink_l', 70, 0.1, Fade(0.2, 0.9)))
    for d in (-1, 1):
        s.add(skin(egg(0.34, 0.46, 0.2, 1.05 * d, 6.45, 2.47), 'ink', 70, 0.1, Fade(0.3, 0.7)), skin(ball(0.12, 0.95 * d, 6.62, 2.66), 'white', 24, 0.06))
    s.add(skin(drum(0.75, 2.4, 0.1, 0, 1.6, 0), 'wood', 60, 0.2, Fade(0.0, 0.8)))
    return s.add(spun(soft_line([(0.02, 0), (2.9, 0), (3.05, 0.35), (2.7, 0.8), (1.2, 1.25), (0.75, 2.2)], 2), 'violet', 28, None, 1, Fade(0.0, 1), 50))


def pointing_hand():
    """A glove that points away from its cuff, along +y; its back is turned to the viewer."""
    palm = brick(3.1, 3.0, 1.7, 0.8, 0, 0, 0).join(pill((-1.0, 1.0, 0), (-1.0, 4.6, 0.05), 0.78, 0.7), k=0.35)
    for i in range(3):                                 # the other fingers are bent towards the palm
        palm = palm.join(pill((0.05 + i * 0.92, 1.2 - i * 0.22, -0.1), (0.05 + i * 0.92, 0.5 - i * 0.2, -1.0), 0.68), k=0.16)
    palm = palm.join(pill((-1.2, -0.7, -0.2), (-2.1, 1.0, -0.5), 0.68, 0.6), k=0.3)
    glove = skin(palm, 'white', 900, 0.14, Fade(0.1, 1))
    cuff = tube([V((1.55 * cos(a), -1.9, 1.05 * sin(a))) for a in [2 * pi * k / 24 for k in range(24)]], 0.55, 'coral', 9, closed=True)
    return glove.add(cuff, skin(brick(2.5, 1.0, 1.6, 0.5, 0, -1.5, 0), 'white', 80, 0.2))


ALL = dict(hand_mirror=mirror, pointing_hand=pointing_hand, helmet_normal=helmet_normal, helmet_bouncer=helmet_bouncer, helmet_snow=helmet_snow, helmet_palm_beach=helmet_palm, helmet_monster=helmet_monster, helmet_legionary=helmet_legionary,
           jetpack_worn=jetpack, magnet=magnet, super_shoes_pair=shoes, bust=bust, raft=raft, pogo_stick=pogo, glider_cape=cape)
BAKE = {'*': dict(ground=False, reach=2.5, strength=0.75)}
