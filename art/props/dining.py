"""Dining: table, serving plates with covers, cutlery, and the kitchen behind them.

The kitchen's pieces are drawn where they stand: all go to the same place, the table in the middle at 0, 0, 0.
"""
from math import cos, pi, sin
import numpy as np
from bits import *
from bags import smooth_path, soft_line, spun
from dishes import leaf
from model import Model
from motion import curve, smooth, spring, squash
from shape import box, group, loft
from solid import *

TOP, WIDE = 7.2, 13.5


def table():
    """Round table with a cloth that hangs in soft folds."""
    wave = lambda a, r, y: (r + 0.55 * cos(a * 11) * smooth(TOP - 0.2, TOP - 3.6, y) if r > 5 else r, y)
    r = WIDE
    line_ = [(0.02, TOP), (r * 0.84, TOP), (r * 0.88, TOP + 0.01), (r * 0.975, TOP), (r, TOP - 0.12), (r * 1.018, TOP - 0.45), (r * 1.02, TOP - 1.5), (r * 1.03, TOP - 2.6), (r * 1.035, TOP - 3.0), (r * 1.04, TOP - 3.7)]
    s = spun(line_, ['w_blue', 'white', 'w_blue', 'w_blue', 'w_blue', 'w_blue', 'w_blue', 'white', 'coral'], 88, wave, 1, Tone(lambda p, n: 0.45 + 0.5 * smooth(TOP - 3.7, TOP, p.y)), 60)
    s.add(lathe([(0.9, 0.6), (1.1, TOP - 0.5)], 'wood_d', 16), lathe(soft_line([(4.6, 0), (4.6, 0.5), (2.4, 0.95), (1.2, 1.9)], 2), 'wood', 24), lathe([(r * 0.99, TOP - 0.5), (0.1, TOP - 0.6)], 'wood_d', 40, caps=False))
    return s


def polished(_, n):
    """Bright above, a dark line at the horizon, light from the table below."""
    if n.y > 0.10:
        return min(1, 0.30 + 0.75 * smooth(0.10, 0.75, n.y))
    return 0.02 + 0.55 * smooth(0.10, -0.55, n.y)


# ---------------------------------------------------------------- serving plates
def cover_off(t):
    """Lifts, tips back, leaves upwards."""
    s = curve(t, (0, 1), (0.16, 0.93), (0.30, 1.10), (0.5, 1))
    up = smooth(0.16, 0.8, t)
    return {'cover': ((-32 * smooth(0.16, 0.6, t), 0, 14 * smooth(0.3, 0.8, t)), (4 * smooth(0.4, 0.9, t), 30 * up * up + 2.0 * smooth(0.14, 0.34, t), -5 * up), squash(s)), 'tray': (None, None, squash(curve(t, (0, 1), (0.16, 0.94), (0.3, 1.05), (0.45, 0.99), (0.55, 1))))}


def cover_on(t):
    k = 1 - smooth(0.0, 0.42, t)
    s = curve(t, (0.3, 1.06), (0.42, 1.06), (0.50, 0.82), (0.64, 1.09), (0.78, 0.97), (0.9, 1))
    return {'cover': ((-18 * k + spring(t, 0.44, 5, 0.22, 7), 0, 10 * k + spring(t, 0.44, 4, 0.25, 7)), (0, 30 * k ** 1.4, 0), squash(s)), 'tray': (None, None, squash(curve(t, (0.42, 1), (0.5, 0.9), (0.64, 1.04), (0.8, 1))))}


def serve(t):
    """Slides in from the right, brakes, the cover rattles."""
    x = 34 * (1 - smooth(0, 0.5, t)) ** 1.5
    lean = 9 * sin(pi * smooth(0.0, 0.62, t)) - spring(t, 0.5, 8, 0.36, 5)
    return {'root': ((0, 0, lean * 0.5), (x - spring(t, 0.48, 0.8, 0.4, 5), 0.25 * max(0, spring(t, 0.5, 1, 0.3, 5)), 0), squash(1 + spring(t, 0.5, 0.06, 0.3, 5))), 'cover': ((0, 0, lean * 0.7 + spring(t, 0.55, 6, 0.18, 6)), (0, 0.5 * abs(spring(t, 0.52, 1, 0.3, 5)), 0))}


def wobble(t):
    """The dish cannot wait: the cover hops."""
    k = smooth(1.0, 1.1, t) * (1 - smooth(1.5, 1.7, t))
    a = 2 * pi * t / 0.17
    return {'cover': ((0, 0, 5 * k * sin(a)), (0, 0.5 * k * abs(sin(a)), 0)), 'tray': (None, None, squash(1 + 0.02 * k * sin(a)))}


# room under the cover: (radius, height) over the tray's foot; a dish stands at 0.8
ROOM = ((5.15, 0.95), (5.15, 2.0), (4.98, 3.6), (4.35, 5.4), (2.95, 6.95), (0.02, 7.7))


def serving(metal='silver', rim=None, knob='rich', noble=False):
    m = Model({'root': (None, (0, 0, 0)), 'tray': ('root', (0, 0, 0)), 'cover': ('root', (0, 0.9, 0))}, {'cover_off': (1.0, cover_off), 'cover_on': (1.0, cover_on), 'serve': (1.1, serve), 'wobble': (2.0, wobble)})
    light = Tone(polished)
    tray_ = spun([(0.02, 0.0), (3.4, 0.0), (3.5, 0.25), (5.35, 0.62), (6.0, 0.95), (6.05, 1.12), (5.85, 1.16), (5.4, 0.9), (4.9, 0.82), (4.5, 0.81), (4.2, 0.80), (0.02, 0.80)], [metal] * 8 + [rim or 'steel'] + [metal] * 2, 48, (lambda a, r, y: (r * (1 + 0.018 * cos(a * 16)), y) if r > 5.5 else (r, y)) if noble else None, 1, light, 50)
    m.add(tray_, name='mesh_tray', bone='tray', bake='tray')
    prof = soft_line([(5.36, 0.95), (5.36, 2.0), (5.2, 3.7), (4.5, 5.6), (3.05, 7.15), (1.2, 7.9), (0.02, 8.0)], 3)
    inner = list(ROOM)
    c = spun(prof[::-1] + inner, [metal] * (len(prof)) + ['steel'] * 6, 40, None, 1, light, 60)
    c.add(skin(ring(5.36, 0.28, 0, 1.1, 0), rim or metal, 480, 0.13, Fade(0.0, 1)))
    c.add(skin(drum(1.25, 0.5, 0.2, 0, 7.75, 0), rim or metal, 160, 0.12, Fade(0.1, 1)), skin(ball(0.85, 0, 8.85, 0), knob, 220, 0.12, Fade(0.0, 1)), skin(drum(0.45, 0.8, 0.1, 0, 8.0, 0), rim or metal, 70, 0.1))
    if noble:
        for k in range(5):
            a = pi / 2 + (k - 2) * 0.62
            r, y = 5.28, 2.7
            s = setting(0.78 if k % 2 else 0.98, 'silver', ('sapphire', 'emerald', 'ruby', 'emerald', 'sapphire')[k], 18, high=0.4).turn('x', -14)
            c.add(s.turn('y', 90 - a * 180 / pi).move((r - 0.12) * cos(a), y, (r - 0.12) * sin(a)))
    else:
        c.add(puff(star5(1.25), 0.35, 0.35, 'white').turn('x', -12).move(0, 3.4, 5.12))
    m.add(c, name='mesh_cover', bone='cover', bake='cover')
    return m


# ---------------------------------------------------------------- cutlery
def cutlery():
    """Three parts, each lies flat with its handle towards the viewer."""
    m = Model()
    grip = line([(0, 0.30, 5.0), (0, 0.32, 3.6), (0, 0.28, 1.2), (0, 0.30, -0.6)], [0.46, 0.42, 0.26, 0.28], 0.3)

    def dip(p):
        q = p.copy()
        q[:, 1] = p[:, 1] - 0.22 * np.sin(np.clip(-p[:, 2] / 4, 0, 1) * pi)
        return q
    head = board(rounded([(-1.0, 4.1), (-1.0, 1.6), (-0.3, 0.2), (0.3, 0.2), (1.0, 1.6), (1.0, 4.1)], 0.4, 4), -0.15, 0.15, 0.13).turn('x', -90).move(0, 0.3, 0)
    gaps = [brick(0.26, 2, 2.4, 0.12, x, 0.3, -3.3) for x in (-0.5, 0.0, 0.5)]
    fork = grip.join(head.cut(*gaps, k=0.06).warp(dip, (-1.1, -0.2, -4.3), (1.1, 0.9, 0.2)), k=0.3)
    handle = lambda s: split(s, lambda p: 1.3 - p[:, 2], 'coral', fade=Fade(0.0, 1))
    m.add(handle(skin(fork, 'silver', 620, 0.085, Fade(0.0, 0.8))).move(-3.0), name='fork')
    blade = board(rounded([(-0.45, -0.4), (-0.5, 3.4), (-0.1, 4.6), (0.62, 3.6), (0.7, 0.6), (0.4, -0.4)], 0.35, 4), -0.13, 0.13, 0.11).turn('x', -90).move(0, 0.3, 0)
    m.add(handle(skin(grip.join(blade, k=0.25), 'silver', 340, 0.085, Fade(0.0, 0.8))), name='knife')
    bowl = egg(1.15, 0.5, 1.6, 0, 0.5, -2.3).cut(egg(1.0, 0.5, 1.42, 0, 0.74, -2.3), k=0.06).meet(half('y', 0.66, -1), k=0.05)
    m.add(handle(skin(grip.join(bowl, k=0.3), 'silver', 480, 0.085, Fade(0.0, 0.8))).move(3.0), name='spoon')
    return m


# ---------------------------------------------------------------- the kitchen
BACK = -25.0                                      # z of the wall
SIDE = 44                                         # where the side walls stand


def slabs(x0, x1, y0, y1, w, h, c, c2, gap=0.16, z=0.0, b=0.16):
    """Wall tiles, every second row shifted."""
    s, row, y = Shape(), 0, y0
    while y < y1 - 0.1:
        x = x0 - (w / 2 if row % 2 else 0)
        k = 0
        while x < x1 - 0.1:
            a, e = max(x, x0) + gap / 2, min(x + w, x1) - gap / 2
            if e - a > 0.4:
                s.add(relief([(a, y + gap / 2), (e, y + gap / 2), (e, y + h - gap / 2), (a, y + h - gap / 2)], [(0, z), (b, z + 0.14)], c2 if (k * 3 + row * 2) % 7 == 0 else c, fade=Fade(0.4, 0.8)))
            x += w
            k += 1
        y += h
        row += 1
    return s


def room():
    """Wall, floor, window with a view."""
    s = relief([(-SIDE, 0), (SIDE, 0), (SIDE, 62), (-SIDE, 62)], [(0, -0.4), (0, 0)], 'wall_k', fade=Fade(0.0, 1))
    s.add(relief([(-28, 10), (28, 10), (28, 20), (-28, 20)], [(0, 0), (0, 0.05)], 'tile_b', fade=Fade(0.3, 0.5)), slabs(-28, 28, 10, 20, 3.5, 2.5, 'tile', 'tile_b', z=0.05))
    s.add(skin(brick(57, 0.9, 1.0, 0.35, 0, 20.4, 0.2), 'white', 90, 0.4, Fade(0.3, 1)))
    # window
    wx, wy, ww, wh = 0, 30.5, 15.0, 14.5
    s.add(relief(rect(ww, wh, 1.2, 4, wx, wy), [(0, 0.02), (0.01, 0.06)], 'view', fade=Fade(0.0, 1.0)))
    inside = lambda pts: [(min(wx + ww / 2 - 0.5, max(wx - ww / 2 + 0.5, x)), max(wy - wh / 2 + 0.5, y)) for x, y in pts]
    hill = lambda x0, x1, y, h: inside([(x1, wy - wh / 2)] + [(x1 + (x0 - x1) * k / 10, y + h * sin(pi * k / 10)) for k in range(11)] + [(x0, wy - wh / 2)])
    s.add(relief(hill(-9, 4, 25.3, 3.4), [(0, 0.08), (0.02, 0.12)], 'view_g', fade=Fade(0.5, 1)), relief(hill(-2, 10, 24.6, 2.8), [(0, 0.13), (0.02, 0.17)], 'view_g', fade=Fade(0.0, 0.6)))
    for x, y, r in ((-3.6, 34.2, 1.2), (-2.2, 34.5, 1.5), (-0.7, 34.1, 1.1), (3.3, 31.4, 0.9), (4.4, 31.6, 1.2)):
        s.add(relief(disc(r, 16, x, y), [(0, 0.07), (0.1, 0.2)], 'shine_w', fade=Fade(0.6, 1)))
    frame = board(rect(ww + 2.2, wh + 2.2, 1.9, 5, wx, wy), -0.2, 1.0, 0.35).cut(board(rect(ww, wh, 1.2, 5, wx, wy), -2, 3, 0.05), k=0.25)
    s.add(skin(frame, 'white', 700, 0.3, Fade(0.2, 1)))
    s.add(box(-0.4, 0.4, wy - wh / 2, wy + wh / 2, 0.1, 0.8, 'white', 0.2), box(-ww / 2, ww / 2, wy + 0.8, wy + 1.6, 0.1, 0.75, 'white', 0.2))
    s.add(skin(brick(ww + 4, 1.0, 2.6, 0.4, wx, wy - wh / 2 - 1.4, 1.0), 'white', 160, 0.3, Fade(0.1, 1)))
    # awning-like curtain above the window
    for k in range(7):
        x = wx - 7.8 + 2.6 * k
        s.add(skin(pill((x, wy + 8.0, 1.2), (x, wy + 5.6 - 0.0, 1.2), 1.36).size(1, 1, 0.55).move(0, 0, 0.5).meet(half('y', wy + 8.3, -1)), 'coral' if k % 2 else 'white', 110, 0.3, Fade(0.2, 1)))
    s.add(skin(pill((wx - 9.4, wy + 8.3, 1.4), (wx + 9.4, wy + 8.3, 1.4), 0.4), 'wood', 90, 0.2))
    s = s.move(0, 0, BACK)
    s.add(relief([(-SIDE, -42), (SIDE, -42), (SIDE, 26), (-SIDE, 26)], [(0, -0.5), (0, 0)], 'wood', fade=Fade(0.5, 0.5)).turn('x', -90))
    for k in range(9):
        s.add(relief([(-SIDE, -1.9), (SIDE, -1.9), (SIDE, 1.9), (-SIDE, 1.9)], [(0, 0), (0.14, 0.12)], 'wood' if k % 2 else 'leather_l', fade=Fade(0.75, 0.75)).turn('x', -90).move(0, 0, BACK + 4 + 4 * k))
    return s


def sides():
    """What only wide windows show: the side walls with a picture each, a fridge on the left, a dresser with the good china on the right."""
    s, z, deep = group(), BACK + 4.6, 9.0
    for d in (-1, 1):
        wall = relief([(-26, 0), (26, 0), (26, 62), (-26, 62)], [(0, -0.4), (0, 0)], 'wall_k', fade=Fade(0.0, 0.9))
        wall.add(relief([(-26, 0), (26, 0), (26, 9.4), (-26, 9.4)], [(0, 0), (0, 0.25)], 'tile', fade=Fade(0.2, 0.8)), skin(brick(52, 1.0, 1.0, 0.35, 0, 9.8, 0.3), 'white', 90, 0.6, Fade(0.3, 1)))
        for k in range(8):
            wall.add(relief(rect(4.6, 6.6, 0.6, 3, -22.4 + 6.4 * k, 4.8), [(0, 0.25), (0.2, 0.5), (0.5, 0.3)], 'tile', fade=Fade(0.2, 0.9)))
        for x, c in ((-9, 'coral'), (4, 'sky')):
            wall.add(skin(board(rect(9.6, 11.6, 1.2, 4, x, 21), 0, 0.9, 0.3), 'wood', 160, 0.35, Fade(0.1, 1)), relief(rect(7.6, 9.6, 0.6, 4, x, 21), [(0, 0.95), (0.01, 1.0)], 'cream', fade=Fade(0.5, 1)))
            wall.add(puff(heart(2.6) if c == 'coral' else star5(3.0), 0.6, 0.5, c, Fade(0.1, 1), 1.0).move(x, 21, 0))
        s.add(wall.turn('y', -90 * d).move(SIDE * d, 0, BACK + 26))
    # fridge
    x, wide, high = -36.5, 12.0, 26.0
    s.add(skin(brick(wide, high, deep, 1.6, x, high / 2 + 0.6, z), 'sky', 260, 0.4, Fade(0.0, 0.9)))
    for y, h in ((8.2, 13.6), (20.6, 9.2)):
        s.add(relief(rect(wide - 1.6, h, 1.4, 4, x, y + 0.2), [(0, 0), (0.2, 0.5), (0.6, 0.6)], 'sky_l', fade=Fade(0.1, 1)).move(0, 0, z + deep / 2 - 0.1))
        s.add(skin(pill((x + 4.1, y - h * 0.22, z + deep / 2 + 1.1), (x + 4.1, y + h * 0.22, z + deep / 2 + 1.1), 0.38), 'rich', 80, 0.15, Fade(0.1, 1)))
    for dx, y, c in ((-2.6, 21.4, 'coral'), (-0.6, 19.4, 'yellow'), (-3.0, 11.4, 'leaf')):
        s.add(puff(heart(1.0, 16), 0.4, 0.3, c, Fade(0.1, 1)).move(x + dx, y, z + deep / 2 + 0.5))
    s.add(jar(x - 2.5, high + 0.6, z, 'ruby', 1.5, 3.0), jar(x + 1.2, high + 0.6, z, 'topaz', 1.4, 3.8))
    # dresser
    x, wide = 36.5, 12.6
    s.add(cabinet(x - wide / 2, x + wide / 2, 'coral', 2, 'wood_l', 9.6, deep - 1))
    left, right, edge = x - wide / 2, x + wide / 2, Fade(0.0, 0.9)
    s.add(box(left + 0.3, right - 0.3, 10.5, 27.5, BACK + 0.4, BACK + 1.2, 'coral', 0.3, fade=Fade(0.0, 0.8)))
    s.add(box(left + 0.1, left + 1.1, 10.5, 27.5, BACK + 0.3, BACK + 4.5, 'coral', 0.3, fade=edge), box(right - 1.1, right - 0.1, 10.5, 27.5, BACK + 0.3, BACK + 4.5, 'coral', 0.3, fade=edge))
    s.add(box(left - 0.5, right + 0.5, 27.2, 28.6, BACK + 0.2, BACK + 5.4, 'wood_l', 0.4, fade=Fade(0.1, 1)))
    for y in (15.6, 21.8):
        s.add(box(left + 0.7, right - 0.7, y - 0.35, y + 0.35, BACK + 0.6, BACK + 4.6, 'wood_l', 0.2, fade=Fade(0.1, 1)))
    for k, c in enumerate(('sky', 'yellow', 'violet')):
        plate = relief(disc(1.8, 24), [(0, 0), (0.05, 0.25), (0.5, 0.12), (0.65, 0.1)], ['white', 'white', c, 'white'], back=True, fade=Fade(0.2, 1))
        s.add(plate.turn('x', -10).move(x - 3.7 + 3.7 * k, 24.1, BACK + 2.0), jar(x - 3.6 + 3.6 * k, 15.95, BACK + 2.8, ('leaf', 'ruby', 'topaz')[k], 1.15, 2.4))
    return s.add(spun([(0.02, 0), (1.6, 0), (2.5, 1.5), (2.6, 3.0), (2.2, 3.9), (2.35, 4.2), (0.02, 4.4)], 'white', 26, None, 1, Fade(0.0, 1), 50).move(x, 10.6, z))


def cabinet(x0, x1, c='teal', doors=2, top='wood_l', high=9.6, deep=8.0):
    """Cupboard below the worktop."""
    s = skin(brick(x1 - x0, high - 1.0, deep - 0.8, 0.3, (x0 + x1) / 2, (high + 1.0) / 2, BACK + deep / 2), c, 120, 0.35, Fade(0.0, 0.7))
    w = (x1 - x0) / doors
    for k in range(doors):
        x = x0 + w * (k + 0.5)
        s.add(relief(rect(w - 0.8, high - 2.6, 0.6, 3), [(0, 0), (0.12, 0.35), (0.5, 0.35), (0.75, 0.12)], c, fade=Fade(0.25, 0.95)).move(x, high / 2 + 0.4, BACK + deep - 0.42))
        s.add(skin(ball(0.42, x + (w / 2 - 1.2) * (1 if k % 2 == 0 else -1), high - 3.0, BACK + deep + 0.25), 'rich', 60, 0.15, Fade(0.2, 1)))
    s.add(skin(brick(x1 - x0 + 0.3, 1.1, deep + 0.8, 0.4, (x0 + x1) / 2, high + 0.35, BACK + deep / 2 + 0.2), top, 130, 0.3, Fade(0.2, 1)))
    return s


def stove():
    """Stove with oven, pots and hood, on the left."""
    x, z, w = -13.0, BACK + 4.4, 11.0
    s = skin(brick(w, 10.2, 8.6, 0.7, x, 5.1, z), 'coral', 200, 0.35, Fade(0.0, 0.8))
    s.add(relief(rect(8.2, 5.4, 1.0, 4), [(0, 0), (0.12, 0.4), (0.6, 0.4), (0.8, 0.2)], 'white', fade=Fade(0.1, 1), cap_colour='ink_l').move(x, 4.3, z + 4.3))
    s.add(relief(rect(5.8, 3.2, 0.7, 4), [(0, 0.18), (0.05, 0.3)], 'flame', fade=Fade(0.0, 0.9)).move(x, 4.2, z + 4.3))
    s.add(skin(pill((x - 3.6, 7.7, z + 4.9), (x + 3.6, 7.7, z + 4.9), 0.32), 'rich', 90, 0.15))
    for k in range(4):
        s.add(lathe([(0.62, 0), (0.62, 0.4), (0.45, 0.6), (0, 0.62)], 'white', 14, 60, caps=False).turn('x', 90).move(x - 3.3 + 2.2 * k, 9.0, z + 4.3))
    s.add(skin(brick(w + 0.4, 0.7, 8.9, 0.3, x, 10.4, z), 'silver', 140, 0.3, Fade(0.1, 1)))
    for dx in (-2.7, 2.7):
        s.add(lathe([(2.1, 0), (2.1, 0.3), (1.7, 0.42), (0, 0.42)], 'ink_l', 22, 50, caps=False).move(x + dx, 10.7, z + 0.6))
    # pot with lid and a pan
    s.add(spun([(0.02, 11.1), (2.0, 11.1), (2.25, 11.5), (2.25, 13.7), (2.45, 13.95), (2.2, 14.1), (0.02, 14.6)], ['sky'] * 4 + ['sky_l'] * 3, 28, None, 1, Fade(0.0, 1), 50).move(x - 2.7, 0, z + 0.6), skin(ball(0.45, x - 2.7, 14.95, z + 0.6), 'rich', 60, 0.15))
    for d in (-1, 1):
        s.add(tube(smooth_path([(x - 2.7 + 2.2 * d, 13.2, z + 0.6), (x - 2.7 + 3.0 * d, 13.1, z + 0.6), (x - 2.7 + 3.0 * d, 12.5, z + 0.6), (x - 2.7 + 2.2 * d, 12.4, z + 0.6)], 3), 0.22, 'sky_d', 6))
    s.add(spun([(0.02, 11.1), (1.9, 11.1), (2.35, 12.2), (2.15, 12.25), (1.7, 11.5), (0.02, 11.4)], 'pan', 28, None, 1, Fade(0.1, 1), 50).move(x + 2.7, 0, z + 0.6), skin(pill((x + 4.4, 12.1, z + 2.0), (x + 7.2, 12.8, z + 4.0), 0.32), 'wood', 70, 0.15))
    # hood
    hood = [(4.9, 19.4), (4.9, 20.6), (2.1, 24.6), (1.7, 25.4), (1.7, 52)]
    s.add(loft([[V((x + sx * r, y, BACK + 4.2 + sz * r * 0.8 - (0 if r > 2.2 else 1.2))) for sx, sz in ((-1, -1), (-0.0, -1), (1, -1), (1, 0), (1, 0.86), (0.9, 1), (0, 1), (-0.9, 1), (-1, 0.86), (-1, 0))] for r, y in hood], ['rich', 'w_white', 'w_white', 'w_white'], 40, True, Fade(0.1, 0.8)))
    s.add(skin(brick(10.4, 1.3, 8.4, 0.5, x, 19.8, BACK + 4.2), 'rich', 160, 0.3, Fade(0.0, 1)))
    return s


def jar(x, y, z, c, r=1.1, h=2.2, lid='wood'):
    s = lathe(soft_line([(r * 0.85, 0), (r, 0.25), (r, h * 0.75), (r * 0.75, h)], 2), c, 16, 60, caps=False)
    return s.add(lathe([(r * 0.82, h - 0.05), (r * 0.86, h + 0.1), (r * 0.86, h + 0.5), (r * 0.7, h + 0.65), (0, h + 0.65)], lid, 16, 50, caps=False)).move(x, y, z)


def shelves():
    """Shelves with jars, plates and cups, on the right; pans hang below."""
    s, x, z = Shape(), 14.2, BACK + 2.0
    for y in (24.5, 31.5):
        s.add(skin(brick(11.5, 0.9, 3.9, 0.35, x, y, z), 'wood', 130, 0.25, Fade(0.1, 1)))
        for d in (-4.2, 4.2):
            s.add(skin(line([(x + d, y - 0.3, z + 1.3), (x + d, y - 1.2, z + 0.6), (x + d, y - 2.4, z - 1.5)], 0.28, 0.2), 'rich', 70, 0.15))
    s.add(jar(x - 4.2, 24.95, z, 'ruby'), jar(x - 1.7, 24.95, z, 'topaz', 1.0, 2.8), jar(x + 0.7, 24.95, z, 'leaf', 1.05, 1.9))
    for i, (r, c) in enumerate(((1.55, 'sky'), (1.5, 'white'), (1.5, 'coral'), (1.45, 'white'))):      # bowls
        s.add(spun([(0.6 * r, 0), (r, 0.75), (0.9 * r, 0.8), (0.02, 0.5)], c, 20, None, 1, Fade(0.1, 1), 50).move(x + 3.7, 24.95 + 0.55 * i, z))
    for i, c in enumerate(('sky', 'yellow', 'coral')):                                                   # plates on edge
        p = relief(disc(2.1, 26), [(0, 0), (0.05, 0.25), (0.55, 0.12), (0.7, 0.1)], ['white', 'white', c, 'white'], back=True, fade=Fade(0.2, 1))
        s.add(p.turn('x', -10).move(x - 3.4 + 2.1 * i, 34.0, z - 0.6 + 0.35 * i))
    s.add(jar(x + 3.9, 31.95, z, 'violet', 1.15, 2.3, 'rich'))
    pot = spun([(0.02, 0), (0.95, 0), (1.3, 1.7), (1.45, 1.75), (1.4, 2.1), (1.1, 2.0), (0.02, 1.8)], 'coral', 20, None, 1, Fade(0.1, 1), 50).move(x + 1.4, 31.95, z)
    for k in range(9):
        pot.add(leaf(2.0, 0.62, 0.5).turn('z', 32 + 12 * (k % 3)).turn('y', 40 * k).move(x + 1.4, 33.7, z))
    s.add(pot)
    s.add(skin(pill((x - 5, 21.9, z), (x + 5, 21.9, z), 0.22), 'rich', 70, 0.15))
    return s


def counter():
    """Cupboards left and right with bread, fruit and a plant."""
    s = cabinet(5.5, 28, 'teal', 4).add(cabinet(-28, -19.0, 'teal', 2), cabinet(-7.0, 5.0, 'teal', 2))
    z = BACK + 4.6
    s.add(skin(brick(6.2, 0.55, 4.4, 0.25, 11.0, 10.85, z + 0.4), 'wood', 90, 0.2, Fade(0.2, 1)))
    loaf_ = egg(2.5, 1.35, 1.35, 10.6, 11.9, z + 0.4)
    s.add(skin(loaf_, 'bun', 260, 0.2, Fade(0.1, 1)))
    for k in range(3):
        s.add(skin(line([(9.2 + 1.3 * k, 12.95 - 0.12 * abs(k - 1), z - 0.2), (9.6 + 1.3 * k, 13.15 - 0.1 * abs(k - 1), z + 0.9)], 0.2), 'crumb', 40, 0.1))
    bowl = spun([(0.02, 0), (1.3, 0), (1.4, 0.3), (2.9, 1.7), (3.0, 1.95), (2.75, 1.9), (0.02, 1.0)], 'yellow', 28, None, 1, Fade(0.0, 1), 50).move(17.6, 10.6, z)
    for x, y, zz, r, c in ((-1.2, 2.2, 0.5, 1.2, 'ruby'), (1.1, 2.2, 0.6, 1.2, 'orange'), (0, 2.3, -0.9, 1.2, 'leaf'), (0, 3.5, 0.1, 1.1, 'coral')):
        bowl.add(skin(ball(r, 17.6 + x, 10.6 + y, z + zz), c, 130, 0.2, Fade(0.0, 1)))
    s.add(bowl)
    pot = spun([(0.02, 0), (1.5, 0), (1.9, 2.3), (2.1, 2.4), (2.05, 2.9), (1.7, 2.8), (0.02, 2.5)], 'white', 24, None, 1, Fade(0.0, 1), 50).move(-23.0, 10.6, z)
    for k in range(10):
        pot.add(leaf(3.2 + 0.3 * (k % 3), 0.9, 0.55).turn('z', 34 + 14 * (k % 3)).turn('y', 36 * k).move(-23.0, 13.2, z))
    return s.add(pot)


def lamp():
    """Hangs over the table; y = 0 is its lower edge."""
    s = spun(soft_line([(4.2, 0.0), (3.9, 1.3), (2.6, 2.9), (1.0, 3.7), (0.45, 4.4)], 3) , 'yellow', 36, None, 1, Fade(0.0, 1), 60)
    s.add(spun([(0.4, 4.2), (0.9, 3.5), (2.45, 2.7), (3.75, 1.2), (4.2, 0.0)], 'cream', 36, None, 1, Fade(0.6, 1), 60))
    return s.add(skin(ball(1.3, 0, 1.1, 0), 'shine_w', 160, 0.2), skin(ring(4.15, 0.22, 0, 0.05, 0), 'rich', 300, 0.12), tube([(0, 4.2, 0), (0, 34, 0)], 0.16, 'ink_l', 6))


ALL = {'table': table, 'serving_plate': serving, 'serving_plate_gold': lambda: serving('rich', 'silver', 'ruby', True), 'cutlery': cutlery,
       'kitchen_room': room, 'kitchen_sides': sides, 'kitchen_stove': stove, 'kitchen_shelves': shelves, 'kitchen_counter': counter, 'kitchen_lamp': lamp}
BAKE = {'*': dict(ground=False, reach=3.5, strength=0.8), **{n: dict(ground=False, reach=7, strength=0.8) for n in ('kitchen_room', 'kitchen_sides', 'kitchen_stove', 'kitchen_shelves', 'kitchen_counter')}}
