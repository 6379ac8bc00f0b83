"""The rest of the menu: dishes that are served whole. The words for them are those of `dishes.py`."""
from math import cos, pi, radians, sin
from random import Random
import numpy as np
from bits import *
from bags import smooth_path, soft_line, spun
from dishes import Dish, berry, leaf, lemon, plate, recolour, sauce_cap, slice_round, sprig
from motion import smooth
from shape import group
from solid import *

ROUND = Fade(0.05, 1)


def table_board(w=9.2, d=5.6):
    """Wooden board to serve on; its top is at 0.6."""
    return skin(brick(w, 0.6, d, 0.28, 0, 0.3, 0), 'wood', 200, 0.2, Fade(0.1, 1))


def bowl(c='leaf', inner='plate'):
    return spun([(0.02, 0.0), (2.2, 0.0), (2.4, 0.2), (3.8, 1.3), (4.5, 2.4), (4.58, 2.65), (4.4, 2.7), (4.1, 2.3), (0.02, 1.6)],
                [inner] * 4 + [c] * 2 + [inner] * 3, 42, None, 1, Fade(0.1, 1), 45)


def coloured_plate(c, r=4.8):
    """For what would be lost on white."""
    return recolour(plate('white', r), 'plate', c, lambda m: True)


def chips(count, r, y, long=3.0, seed=2, lean=16):
    """Fried potatoes that stand in something."""
    rnd, s = Random(seed), Shape()
    for i in range(count):
        a, out = i * 2.4, r * ((i + 0.5) / count) ** 0.5
        stick = skin(brick(0.62, long * rnd.uniform(0.85, 1.1), 0.62, 0.12), 'butter', 34, 0.14, Fade(0.1, 1))
        s.add(stick.turn('y', rnd.uniform(0, 90)).turn('z', -lean * out / r * cos(a)).turn('x', lean * out / r * sin(a)).move(out * cos(a), y, out * sin(a)))
    return s


def bread():
    d = Dish().keep(table_board())
    loaf = pill((-2.7, 2.1, 0), (1.0, 2.1, 0), 1.75).size(1, 1, 0.9).join(pill((-2.7, 3.0, 0), (1.0, 3.0, 0), 1.85), k=0.5)
    profile = lambda x, t, r=0.0: loaf.move(x).grow(r).meet(half('x', -t), half('x', t, -1))
    d.food(loaf.meet(half('x', 0.9, -1), half('y', 0.62), k=0.25), 'crust', 620, None, 0.2, ROUND)
    d.food(loaf.grow(-0.3).meet(half('x', 0.98, -1), half('x', 0.2), half('y', 0.85)), 'crumb', 140, None, 0.16, Fade(0.6, 1))
    for x, lean in ((1.9, -9), (3.1, -20)):
        s = skin(profile(-0.2, 0.32).meet(half('y', 0.62), k=0.1), 'crust', 240, 0.16, ROUND)
        s.add(skin(profile(-0.2, 0.38, -0.3).meet(half('y', 0.9)), 'crumb', 150, 0.15, Fade(0.6, 1)))
        d.keep(s.move(0, -0.6, 0).turn('z', lean).move(x, 0.62, 0))
    for x in (-3.0, -1.7, -0.4):
        d.keep(skin(line([(x - 0.3, 4.72, -0.75), (x, 4.88, 0), (x + 0.35, 4.7, 0.8)], 0.2), 'crumb', 60, 0.1, Fade(0.5, 1)))
    return d.shape.size(0.92)


def sandwich():
    d = Dish().keep(plate('leaf'))
    three = lambda r: rounded([(-r, -r * 0.62), (r, -r * 0.62), (0, r * 0.95)], 0.5, 3)
    layers = [('crumb', 0.62, 3.1), ('lettuce', 0.3, 3.45), ('salmon', 0.34, 3.2), ('cheese', 0.26, 3.35), ('tomato', 0.36, 3.0), ('crumb', 0.62, 3.1)]
    for x, turn in ((-1.75, 24), (1.75, -24)):
        y, s = 0.5, Shape()
        for c, h, r in layers:
            sheet = board(three(r), 0, h, h * 0.45).turn('x', -90).move(0, y, 0)
            if c == 'lettuce':
                sheet = sheet.ripple(lambda p: 0.12 * np.sin(p[:, 0] * 4) * np.sin(p[:, 2] * 4), 0.15)
            s.add(skin(sheet, c, 190, 0.16, Fade(0.1, 1)))
            if c == 'crumb':
                s.add(skin(board(three(r + 0.1), 0.1, h - 0.1, 0.2).turn('x', -90).move(0, y, 0), 'bun', 120, 0.18, Fade(0.0, 1)))
            y += h
        s.add(lathe([(0.07, y), (0.07, y + 1.5)], 'wood_l', 6), skin(ball(0.42, 0, y + 0.42, 0), 'olive', 70, 0.12, ROUND))
        d.keep(s.size(0.9).turn('y', turn + 180).move(x * 1.12, 0.1, 0.2))
    return d.shape.size(0.98)


def coleslaw():
    d = Dish().keep(bowl('coral'))
    heap = egg(3.7, 1.9, 3.7, 0, 2.2, 0).meet(half('y', 1.8)).ripple(lambda p: 0.1 * np.sin(p[:, 0] * 3) * np.sin(p[:, 2] * 3.4), 0.15)
    d.food(heap, 'cream_l', 420, None, 0.2, Fade(0.0, 0.9))
    rnd = Random(5)
    for i in range(34):
        a, r = i * 2.4, 3.3 * ((i + 0.5) / 34) ** 0.5
        x, z = r * cos(a), r * sin(a)
        y = 2.3 + 1.85 * (1 - (r / 3.9) ** 2) ** 0.5
        w = rnd.uniform(0, 2 * pi)
        way = [(x + t * cos(w), y - 0.1 * t * t * 2 + rnd.uniform(0, 0.12), z + t * sin(w)) for t in (-0.8, -0.3, 0.3, 0.8)]
        d.keep(tube(smooth_path(way, 2), 0.15, ('leaf_l', 'orange', 'white', 'leaf_l', 'violet_l')[i % 5], 5))
    return d.keep(sprig(0, 4.2, 0, 1.0)).shape


def tomato_salad():
    d = Dish().keep(bowl('sky'))
    d.food(egg(3.7, 1.0, 3.7, 0, 2.2, 0).meet(half('y', 1.8)), 'lettuce', 260, None, 0.2, Fade(0.0, 0.7))
    tom = lambda r: slice_round(r, 'tomato', 'coral', 'yellow_l', 'tomato')
    for ring_, r, y, size, lean in ((8, 2.75, 3.05, 1.35, 34), (5, 1.35, 3.55, 1.3, 26)):
        for i in range(ring_):
            a = 360 * i / ring_
            d.keep(tom(size).turn('x', lean).turn('y', 90 - a).move(r * cos(radians(a)), y, r * sin(radians(a))))
    d.keep(tom(1.25).move(0, 4.0, 0))
    for i in range(7):
        a = i * 2.4
        d.keep(skin(ball(0.5, 2.0 * cos(a), 3.95 - 0.1 * (i % 3), 2.0 * sin(a)), 'white', 60, 0.14, Fade(0.2, 1)))
    return d.keep(sprig(0, 4.3, 0, 1.25)).shape


def hot_dog():
    d = Dish().keep(plate('yellow'))
    bun = pill((-3.1, 1.55, 0), (3.1, 1.55, 0), 1.55).size(1, 0.92, 1.12).meet(half('y', 0.45), k=0.3)
    d.food(bun.cut(pill((-4.4, 2.9, 0), (4.4, 2.9, 0), 1.12), k=0.35), 'bun', 720, None, 0.17, ROUND)
    bend = lambda x: 2.55 + 0.045 * x * x
    d.food(line([(x, bend(x), 0) for x in (-4.2, -2, 0, 2, 4.2)], 0.98), 'tomato', 460, None, 0.17, ROUND)
    for side in (-1, 1):
        d.keep(tube([(x, bend(x) + 0.2 + 0.12 * sin(x * 5), side * 1.15) for x in np.linspace(-3.4, 3.4, 23)], 0.28, 'lettuce', 6))
    zig = [(x, bend(x) + 0.98, 0.52 * (1 if i % 2 else -1)) for i, x in enumerate(np.linspace(-3.7, 3.7, 13))]
    return d.keep(tube(smooth_path(zig, 3), 0.2, 'yellow', 7)).shape.size(0.9)


def egg_fried(x, z, turn=0):
    white = egg(2.1, 0.34, 1.9, 0, 0.75, 0).ripple(lambda p: 0.2 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 3 + turn), 0.3)
    s = skin(white, 'white', 260, 0.16, Fade(0.25, 1))
    return s.add(skin(egg(0.92, 0.72, 0.92, 0.1, 1.0, 0), 'yellow', 190, 0.13, Fade(0.1, 1))).turn('y', turn * 40).move(x, 0, z)


def bacon_eggs():
    pan = spun([(0.02, 0.0), (3.8, 0.0), (4.1, 0.3), (4.45, 1.1), (4.3, 1.2), (4.0, 0.75), (3.7, 0.5), (0.02, 0.45)], 'pan', 42, None, 1, Fade(0.0, 1), 50)
    d = Dish().keep(pan, skin(pill((4.2, 0.95, 0), (4.95, 1.15, 0), 0.42), 'wood', 60, 0.15, ROUND), egg_fried(-1.6, 0.9), egg_fried(1.6, 1.1, 2))
    for k, (z, c) in enumerate(((-1.5, 'meat'), (-2.55, 'meat'))):
        wave = lambda x: 1.15 + 0.3 * sin(x * 2.1 + k)
        strip = lambda c, w, up, dz=0.0: group(*(tube([(x, wave(x) + up, z + dz + e * 0.22) for x in np.linspace(-3.1 + k * 0.5, 3.1 - k * 0.5, 19)], 0.17, c, 5) for e in range(-w, w + 1)))
        d.keep(strip('tomato', 2, 0.0), strip('cream', 0, 0.07), strip('cream', 0, 0.03, 0.42))
    return d.keep(sprig(0.1, 0.9, 3.0, 0.9)).shape.size(0.95)


def fish_burger():
    d = Dish().keep(table_board(8.6, 7.6))
    d.food(drum(3.2, 1.1, 0.5, 0, 0.6, 0), 'bun', 280, None, 0.17, Fade(0.1, 0.9))
    wave = lambda a, r, y: (r * (1 + 0.035 * cos(a * 13)) if r > 2 else r, y + (0.24 * sin(a * 13) * smooth(2.2, 3.5, r)))
    d.keep(spun([(0.02, 1.75), (2.4, 1.75), (3.45, 1.65), (3.8, 1.7), (3.5, 1.86), (2.4, 2.0), (0.02, 2.0)], 'lettuce', 52, wave, 1, ROUND))
    crisp = lambda p: 0.09 * np.sin(p[:, 0] * 4.7) * np.sin(p[:, 1] * 4.9) * np.sin(p[:, 2] * 4.3)
    d.food(brick(6.7, 1.2, 5.4, 0.5, 0, 2.6, 0).turn('y', 18).ripple(crisp, 0.1), 'crust', 520, None, 0.17, ROUND)
    cap = egg(2.9, 0.4, 2.7, 0.1, 3.35, 0.2).ripple(lambda p: 0.28 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 6), 0.35)
    d.food(cap, 'cream_l', 260, None, 0.15, ROUND)
    d.food(egg(3.45, 2.2, 3.45, 0, 3.6, 0).meet(half('y', 3.6), k=0.7), 'bun', 620, None, 0.18, Fade(0.0, 1))
    for i in range(15):
        a, t = i * 2.4, 0.25 + 0.6 * ((i + 0.5) / 15) ** 0.6
        d.keep(skin(egg(0.2, 0.1, 0.13), 'crumb', 22, 0.07, Fade(0.7, 1)).turn('y', i * 50).move(3.4 * sin(t) * cos(a), 3.6 + 2.17 * cos(t), 3.4 * sin(t) * sin(a)))
    return d.shape.size(0.9)


def crepe():
    d = Dish().keep(plate('berry'))
    quarter = [(0, 0)] + [(4.3 * cos(t), 4.3 * sin(t)) for t in np.linspace(0.08, pi / 2 - 0.08, 12)]
    for turn, x, z, y in ((-80, -0.4, -2.2, 0.45), (-12, 0.4, -2.2, 0.8), (-46, 0, -2.1, 1.2)):
        fold = group(*(skin(board(quarter, 0, 0.3, 0.14).turn('x', 90).move(0, 0.3 + 0.24 * k, 0).ripple(lambda p: 0.04 * np.sin(p[:, 0] * 3) * np.sin(p[:, 2] * 3), 0.06), ('tortilla', 'butter', 'tortilla')[k], 170, 0.16, ROUND) for k in range(3)))
        d.keep(fold.turn('y', turn).move(x, y, z))
    d.food(egg(1.15, 0.85, 1.15, -0.2, 2.75, -0.9).ripple(lambda p: 0.1 * np.sin(np.arctan2(p[:, 2] + 0.9, p[:, 0] + 0.2) * 5 + p[:, 1] * 4), 0.15), 'white', 240, None, 0.14, ROUND)
    for x, y, z, turn in ((-1.3, 2.5, 0.2, 20), (0.95, 2.5, 0.1, -30)):
        d.keep(berry(0.72).turn('z', turn).move(x, y, z))
    for i, (x, z) in enumerate(((-3.6, 0.9), (-3.9, -0.3), (3.6, -0.6), (3.5, 0.8))):
        d.keep(skin(ball(0.45, x, 0.95, z), 'navy' if i % 2 else 'berry', 70, 0.12, ROUND))
    ribbon = [(x, 2.2, 1.35 + 0.4 * sin(x * 3.6)) for x in np.linspace(-2.0, 2.0, 15)]
    return d.keep(tube(smooth_path(ribbon, 2), 0.16, 'choc', 6)).shape


def burrito():
    d = Dish().keep(plate('orange'))
    for x, y, z, turn, lean in ((-1.7, 1.55, 0.2, -62, 0), (1.7, 1.75, 0.2, -118, 0)):
        wrap_ = pill((-2.6, 0, 0), (2.2, 0, 0), 1.5).ripple(lambda p: 0.05 * np.sin(p[:, 0] * 2.3 + p[:, 1] * 2), 0.08)
        s = skin(wrap_.meet(half('x', 1.3, -1)), 'tortilla', 420, 0.18, ROUND)
        s.add(skin(drum(1.28, 0.3, 0.1).turn('z', -90).move(1.12, 0, 0), 'lettuce', 110, 0.15, Fade(0.3, 1)))
        for k in range(10):
            a, r = k * 2.4, 1.0 * ((k + 0.4) / 10) ** 0.5
            s.add(skin(ball(0.36, 1.45, r * cos(a), r * sin(a)), ('meat', 'tomato', 'cheese', 'meat', 'yellow')[k % 5], 42, 0.13, ROUND))
        s.add(skin(pill((-2.6, 0, 0), (0.2, 0, 0), 1.58).meet(half('x', -0.1, -1)), 'white', 240, 0.2, Fade(0.1, 1)))
        s.add(*(tube([(x0, 1.62 * cos(t), 1.62 * sin(t)) for t in np.linspace(0, 2 * pi, 21)], 0.1, 'coral', 5) for x0 in (-0.5, -1.1)))
        d.keep(s.turn('z', lean).turn('y', turn).move(x, y, z))
    return d.keep(lemon(0.75).turn('x', 20).move(0, 1.0, 3.5)).shape.size(0.95)


def deviled_eggs():
    d = Dish().keep(coloured_plate('teal'))
    for i in range(6):
        a = 2 * pi * i / 5
        x, z = (2.75 * cos(a + 0.3), 2.75 * sin(a + 0.3)) if i < 5 else (0, 0)
        s = skin(egg(1.55, 1.15, 1.18).meet(half('y', 0.05, -1), k=0.12), 'white', 230, 0.15, Fade(0.2, 1))
        swirl = egg(0.86, 0.62, 0.8, 0, 0.3, 0).ripple(lambda p: 0.13 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 6 + p[:, 1] * 5), 0.16)
        s.add(skin(swirl, 'yellow', 240, 0.11, ROUND), skin(ball(0.2, 0, 0.98, 0), 'coral', 30, 0.08), leaf(0.6, 0.24).move(0.1, 0.9, 0))
        d.keep(s.turn('y', -a * 180 / pi).move(x, 1.45 if i < 5 else 1.6, z))
    return d.shape


def fish_chips():
    d = Dish()
    tray = spun([(0.02, 0.1), (3.0, 0.1), (3.2, 0.3), (4.3, 2.3), (4.45, 2.5), (4.2, 2.5), (3.2, 0.8), (0.02, 0.7)], ['white', 'white', 'sky', 'white', 'white', 'white', 'white'], 40, None, 0.82, Fade(0.1, 1), 45)
    d.keep(tray, chips(26, 2.9, 2.5, 3.3, 3, 22).size(1, 1, 0.8).move(0, 0, -0.9))
    crisp = lambda p: 0.12 * np.sin(p[:, 0] * 3.7) * np.sin(p[:, 1] * 4.1) * np.sin(p[:, 2] * 3.9)
    for z, y, t in ((0.6, 2.75, 9), (1.6, 2.45, -7)):
        fish_ = line([(-3.4, 0, 0), (-1.2, 0.25, 0), (1.2, 0.2, 0), (3.1, -0.1, 0)], [0.55, 1.0, 0.95, 0.5], 0.4).size(1, 0.85, 0.85)
        d.keep(skin(fish_.ripple(crisp, 0.13), 'crust', 460, 0.16, ROUND).turn('z', t).move(0, y, z))
    return d.keep(lemon(0.95).turn('x', 55).move(2.6, 2.7, 2.6), sprig(-2.7, 3.0, 2.3, 0.9)).shape


def egg_tarts():
    d = Dish().keep(table_board(9.4, 7.4))
    rim = lambda a, r, y: (r * (1 + 0.05 * cos(a * 16)) if r > 1.2 else r, y)
    for x, z, t in ((-2.3, -1.1, 0), (2.2, -1.3, 1), (0.05, 1.5, 2)):
        s = spun([(0.02, 0), (1.45, 0), (1.55, 0.15), (2.1, 1.5), (2.2, 1.7), (1.95, 1.75), (1.75, 1.4), (0.02, 1.3)], 'crust', 48, rim, 1, ROUND, 40)
        s.add(skin(egg(1.85, 0.42, 1.85, 0, 1.42, 0), 'yellow', 220, 0.16, Fade(0.2, 1)))
        s.add(*(relief(disc(0.34 - 0.05 * (k % 3), 10, 0.95 * cos(k * 2.4 + t) * (k / 6) ** 0.5, 0.95 * sin(k * 2.4 + t) * (k / 6) ** 0.5, 0.26), [(0, 0), (0.1, 0.05)], 'syrup', fade=Fade(0.3, 0.8)).turn('x', -90).move(0, 1.8 - 0.05 * k, 0) for k in range(5)))
        d.keep(s.move(x, 0.6, z))
    return d.shape.size(0.87)


def drumstick(seed=0):
    """Stands on its meat, the bone up."""
    skin_ = egg(1.15, 1.5, 1.1).join(pill((0, 1.0, 0), (0, 2.3, 0), 0.75, 0.36), k=0.7)
    s = skin(skin_.ripple(lambda p: 0.1 * np.sin(p[:, 0] * 4 + seed) * np.sin(p[:, 1] * 4.2) * np.sin(p[:, 2] * 4.4), 0.12), 'crust', 330, 0.16, ROUND)
    return s.add(skin(pill((0, 2.1, 0), (0, 3.1, 0), 0.25).join(ball(0.33, -0.24, 3.2, 0), ball(0.33, 0.24, 3.2, 0), k=0.15), 'cream_l', 130, 0.11, Fade(0.2, 1)))


def fried_chicken():
    d = Dish()
    bucket = spun([(0.02, 0), (2.5, 0), (2.6, 0.15), (3.35, 3.2), (3.5, 3.4), (3.25, 3.45), (2.9, 2.6), (0.02, 2.5)], 'white', 36, None, 1, Fade(0.1, 1), 45)
    for f in bucket.faces:
        m = sum(f.p, V((0, 0, 0))) / len(f.p)
        if 0.15 < m.y < 3.2 and m.xz.length > 2.4 and int((np.arctan2(m.z, m.x) + pi) / (2 * pi) * 12) % 2:
            f.c = 'coral'
    d.keep(bucket, skin(ring(3.42, 0.2, 0, 3.4, 0), 'coral', 260, 0.15, ROUND))
    for i, (x, z, lean, turn) in enumerate(((-1.7, 0.5, 24, 0), (1.7, 0.6, -24, 0), (0, 1.5, 0, 0), (0.1, -1.3, 4, 0))):
        d.keep(drumstick(i).size(0.9).turn('z', lean).turn('x', 14 if z > 1 else -8).move(x, 3.6, z))
    return d.shape.size(0.93)


def ravioli():
    d = Dish().keep(plate('violet'))
    d.food(egg(3.7, 0.45, 3.5, 0, 0.55, 0).ripple(lambda p: 0.2 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 7), 0.25), 'sauce', 300, None, 0.16, ROUND)
    for x, y, z, turn in ((-1.85, 1.1, -0.9, 14), (1.8, 1.1, -1.1, -10), (-1.5, 1.15, 1.9, -16), (1.9, 1.1, 1.6, 20), (0.1, 2.0, 0.4, 4)):
        pinked = [(w * (1.62 + (0.0 if k % 2 else 0.16)), t) if side % 2 == 0 else (-t, w * (1.62 + (0.0 if k % 2 else 0.16)))
                  for side, w in enumerate((1, 1, -1, -1)) for k, t in enumerate(np.linspace(-1.5, 1.5, 9) * w)]
        s = skin(brick(3.3, 0.34, 3.3, 0.15), 'pasta', 150, 0.18, Fade(0.2, 1))
        s.add(*(skin(pill((a * 1.62, 0, t), (a * 1.78, 0, t), 0.16), 'pasta', 16, 0.12).turn('y', 90 * q) for a in (1,) for t in np.linspace(-1.35, 1.35, 6) for q in range(4)))
        s.add(skin(egg(1.25, 0.85, 1.25).join(brick(2.2, 0.9, 2.2, 0.4), k=0.4), 'pasta', 260, 0.17, ROUND))
        d.keep(s.turn('y', turn).move(x, y, z))
    d.food(egg(1.2, 0.32, 1.1, 0.1, 2.85, 0.4).ripple(lambda p: 0.2 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 4), 0.25), 'sauce', 170, None, 0.13, ROUND)
    return d.keep(sprig(0.1, 3.15, 0.4, 1.05)).shape


def poutine():
    d = Dish().keep(bowl('sky'), chips(30, 3.3, 3.1, 2.9, 9, 44))
    heap = egg(3.2, 1.6, 3.1, 0, 2.9, 0)
    gravy = heap.grow(0.32).meet(sauce_cap(5, 6, 3.0, 0.7, 6), k=0.3)
    d.food(gravy, 'syrup', 620, None, 0.17, ROUND)
    for i in range(11):
        a, r = i * 2.4, 2.4 * ((i + 0.3) / 11) ** 0.5
        d.keep(skin(egg(0.66, 0.48, 0.55).ripple(lambda p: 0.06 * np.sin(p[:, 0] * 6) * np.sin(p[:, 2] * 6), 0.08), 'cream_l', 80, 0.14, ROUND).turn('y', i * 40).move(r * cos(a), 4.75 - 0.13 * r * r, r * sin(a)))
    return d.shape


def shepherds_pie():
    d = Dish()
    dish_ = brick(9.0, 2.6, 6.6, 0.9, 0, 1.3, 0).cut(brick(7.9, 4, 5.5, 0.7, 0, 2.7, 0), k=0.2).join(pill((-4.6, 2.0, 0), (4.6, 2.0, 0), 0.5), k=0.4)
    d.keep(skin(dish_, 'teal', 620, 0.24, Fade(0.1, 1)))
    d.food(brick(7.9, 1.3, 5.5, 0.4, 0, 1.6, 0), 'meat', 220, None, 0.2, ROUND)
    crest = lambda p: 0.24 * np.sin(p[:, 0] * 3.3) * np.abs(np.sin(p[:, 2] * 2.1)) * np.clip(p[:, 1] - 2, 0, 1)
    d.food(brick(7.7, 1.5, 5.3, 0.65, 0, 2.75, 0).ripple(crest, 0.3), 'butter', 1100, None, 0.17, Tone(lambda p, n: 0.2 + 0.8 * smooth(3.1, 3.75, p.y)))
    for i in range(12):
        x, z = -3.1 + 2.05 * (i % 4), -1.6 + 1.6 * (i // 4)
        s = spun(soft_line([(0.02, 1.05), (0.28, 0.75), (0.72, 0.35), (0.85, 0.0)], 2), ['crust'] * 3 + ['butter'] * 8, 14, lambda a, r, y: (r * (1 + 0.12 * cos(a * 6 + y * 5)), y), 1, ROUND)
        d.keep(s.move(x, 3.45, z))
    return d.keep(sprig(3.0, 3.9, 2.2, 0.9)).shape.size(0.92)


def tempura():
    d = Dish().keep(table_board(9.4, 6.6))
    crisp = lambda p: 0.16 * np.sin(p[:, 0] * 4.3) * np.sin(p[:, 1] * 4.7) * np.sin(p[:, 2] * 4.1)
    for i, (x, lean) in enumerate(((-2.9, 6), (-1.1, 0), (0.7, -6))):
        body = line([(0, 0, 2.1), (0, 0.25, 0.4), (0, 0.15, -1.6)], [0.55, 0.85, 0.72], 0.3).ripple(crisp, 0.17)
        s = skin(body, 'tortilla', 420, 0.15, Fade(0.05, 1))
        for side in (-1, 1):
            s.add(skin(egg(0.3, 0.16, 0.75).turn('y', 24 * side), 'coral', 60, 0.1, ROUND).move(side * 0.3, 0.3, -2.7))
        d.keep(s.turn('x', 14).turn('y', 180 + lean).move(x, 1.55, -0.2))
    d.keep(skin(ring(1.0, 0.42, 0, 0, 0, 0.8).ripple(crisp, 0.17), 'crust', 330, 0.14, ROUND).turn('x', -60).move(2.9, 2.0, -1.5))
    d.keep(spun([(0.02, 0), (0.9, 0), (1.4, 0.95), (1.45, 1.1), (1.25, 1.1), (1.1, 0.7), (0.02, 0.7)], ['sky'] * 4 + ['white'] * 2 + ['choc'], 26, None, 1, Fade(0.1, 1), 45).move(2.9, 0.6, 1.4))
    return d.keep(lemon(0.7).turn('x', 30).move(-3.9, 1.1, 2.2)).shape.size(0.9)


def angel_wings():
    d = Dish().keep(coloured_plate('violet'))
    for i, (x, y, z, turn) in enumerate(((-2.0, 0.95, -1.4, 15), (1.9, 0.95, -1.5, -25), (-1.9, 1.0, 1.7, -20), (2.0, 1.0, 1.5, 30), (-0.6, 1.9, 0.1, 70), (1.0, 2.2, -0.2, 100), (0.1, 3.0, 0.2, -12))):
        # a ribbon pulled through its own middle
        s = Shape()
        for side in (-1, 1):
            way = [(side * t, 0.35 * sin(t * 1.7), 0.55 * cos(t * 1.9) * side) for t in np.linspace(0, 2.1, 9)]
            s.add(skin(line(way, [0.4, 0.42, 0.5, 0.55, 0.55, 0.5, 0.45, 0.35, 0.22], 0.15).size(1, 0.62, 1.25), 'tortilla', 260, 0.14, Fade(0.0, 1)))
        s.add(skin(ball(0.55).size(1, 0.8, 1), 'crust', 80, 0.14, ROUND))
        for k in range(9):
            a = k * 2.4
            s.add(skin(egg(0.2, 0.08, 0.2), 'white', 18, 0.08, Fade(0.7, 1)).move(1.5 * cos(a) * (k / 9) ** 0.5 * 1.2, 0.42, 0.35 * sin(a)))
        d.keep(s.size(1.12).turn('y', turn).move(x, y, z))
    return d.shape


def chilli_crab():
    d = Dish().keep(plate('teal', 4.8))
    d.food(egg(4.0, 0.5, 3.7, 0, 0.6, 0).ripple(lambda p: 0.2 * np.sin(np.arctan2(p[:, 2], p[:, 0]) * 8), 0.25), 'orange', 320, None, 0.17, ROUND)
    shell = egg(2.7, 1.35, 2.0, 0, 1.75, -0.2).ripple(lambda p: 0.08 * np.sin(p[:, 0] * 2.6) * np.clip(p[:, 1] - 1.6, 0, 1), 0.1)
    d.food(shell, 'tomato', 620, None, 0.17, ROUND)
    for side in (-1, 1):
        for k in range(3):
            z = -1.3 + 0.95 * k
            d.keep(tube(smooth_path([(2.2 * side, 1.4, z), (3.5 * side, 2.05, z - 0.2 + 0.1 * k), (4.3 * side, 0.9, z + 0.3 * k)], 3), [0.34] * 4 + [0.27] * 2 + [0.16], 'tomato', 6))
        arm = line([(1.9 * side, 1.6, 1.0), (3.0 * side, 1.9, 1.9), (2.5 * side, 2.0, 2.9)], [0.4, 0.42, 0.5], 0.2)
        claw = egg(0.95, 0.62, 1.0, 1.9 * side, 2.1, 3.1).cut(pill((1.3 * side, 2.1, 3.5), (0.6 * side, 2.1, 4.6), 0.2, 0.6), k=0.1)
        d.food(arm.join(claw, k=0.3), 'tomato', 360, None, 0.14, ROUND)
        d.keep(skin(pill((0.75 * side, 2.5, 1.2), (0.85 * side, 3.2, 1.5), 0.2), 'tomato', 50, 0.12, ROUND), skin(ball(0.42, 0.87 * side, 3.45, 1.55), 'white', 90, 0.12, Fade(0.3, 1)),
               skin(ball(0.22, 0.87 * side, 3.5, 1.84), 'ink_d', 40, 0.09))
    for i, (x, z) in enumerate(((-3.3, 2.0), (3.4, 1.8), (0.2, 3.9), (-2.0, -3.2), (2.1, -3.1))):
        d.keep(skin(ring(0.34, 0.13).turn('x', 20 * i), 'coral' if i % 2 else 'leaf', 60, 0.09, ROUND).move(x, 1.2, z))
    return d.keep(sprig(0, 3.05, -0.5, 0.95)).shape.size(0.95)


def beef_wellington():
    d = Dish().keep(table_board(9.6, 5.8))
    loaf = brick(6.6, 3.3, 3.6, 1.35, -1.1, 2.2, 0)
    d.food(loaf.meet(half('x', 1.5, -1)).meet(half('y', 0.62), k=0.3), 'crust', 520, None, 0.2, ROUND)
    for k in range(5):                                    # lattice of dough
        for lean in (-1, 1):
            x = -3.6 + 1.15 * k
            d.keep(tube([(x - 0.7 * lean, 2.2, 1.85), (x - 0.3 * lean, 3.45, 1.45), (x, 3.9, 0), (x + 0.3 * lean, 3.45, -1.45)], 0.2, 'butter', 6))
    side = lambda r, x, c, n: skin(egg(0.22, 1.42 * r, 1.52 * r, x, 2.2, 0), c, n, 0.15, Fade(0.5, 1))
    d.keep(side(0.98, 1.52, 'mushroom', 150), side(0.84, 1.6, 'steak', 150), side(0.66, 1.7, 'rare', 130))
    cut = skin(loaf.meet(half('x', 0.2), half('x', 0.9, -1)).move(-0.55, 0, 0), 'crust', 240, 0.2, ROUND)
    cut.add(*(skin(egg(0.42 + 0.05 * k, 1.42 * r, 1.52 * r, 0, 2.2, 0), c, 130, 0.15, Fade(0.5, 1)) for k, (r, c) in enumerate(((0.96, 'mushroom'), (0.82, 'steak'), (0.64, 'rare')))))
    d.keep(cut.move(0, -2.2, 0).turn('z', -62).move(3.35, 1.75, 0.1))
    return d.keep(sprig(-1.2, 3.95, 0, 1.0)).shape.size(0.93)


def peking_duck():
    d = Dish().keep(plate('coral', 4.85))
    for i in range(9):
        a = 2 * pi * i / 9
        d.keep(slice_round(0.8, 'basil', 'leaf_l', 'cream').turn('x', 14).turn('y', 90 - a * 180 / pi).move(3.6 * cos(a), 0.95, 3.6 * sin(a)))
    body = egg(2.7, 1.75, 2.0, 0, 2.35, 0).join(egg(1.5, 1.1, 1.4, 1.7, 2.9, 0), k=0.8)
    body = body.join(pill((-2.2, 2.6, 0), (-3.3, 3.2, 0), 0.75, 0.35), k=0.6)
    for side in (-1, 1):
        body = body.join(egg(1.35, 0.85, 0.6, -0.1, 2.5, 1.75 * side), k=0.35)
        leg = pill((1.2, 1.7, 1.5 * side), (2.9, 2.0, 1.75 * side), 0.75, 0.3)
        body = body.join(leg, k=0.4)
        d.keep(skin(pill((2.9, 2.0, 1.75 * side), (3.6, 2.1, 1.8 * side), 0.2).join(ball(0.28, 3.7, 2.3, 1.8 * side), ball(0.28, 3.75, 1.95, 1.8 * side), k=0.1), 'cream_l', 110, 0.11, Fade(0.2, 1)))
    d.food(body, 'syrup', 1250, None, 0.18, Tone(lambda p, n: 0.15 + 0.85 * max(0, n.y) ** 0.7))
    return d.keep(sprig(0.2, 4.0, 0.2, 1.1)).shape.size(0.95)


ALL = {'dish_' + name: make for name, make in dict(
    bread=bread, sandwich=sandwich, coleslaw=coleslaw, tomatsalad=tomato_salad, hotdog=hot_dog, baconegg=bacon_eggs, fishburger=fish_burger, crepe=crepe,
    burrito=burrito, deviledegg=deviled_eggs, fishchip=fish_chips, eggtart=egg_tarts, friedchick=fried_chicken, ravioli=ravioli, poutine=poutine,
    sheeppie=shepherds_pie, tempura=tempura, angelwing=angel_wings, chillicrab=chilli_crab, wellitbeef=beef_wellington, pekingduck=peking_duck).items()}
