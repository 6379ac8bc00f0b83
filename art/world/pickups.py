"""What the runner collects. Origin in the middle of the foot, so that a piece can be turned on the spot."""
from shape import *


def both(s):
    """The same design on the front and on the back."""
    return group(s.copy().turn('y', 180), s)


def coin(r=2.6, n=22, back=True):
    half = face(relief(disc(r, n), [(0, 0), (0, 0.45), (0.2, 0.75), (0.52, 0.75), (0.7, 0.4)], ['gold_d', 'gold', 'gold_l', 'gold_d', 'gold'], fade=Fade(0.1, 0.95)), '-z')
    half.add(face(emblem([star(1.5, 0.52)], 'gold_l', 0.4, 0.36, 0.16, Fade(0.3, 1)), '-z'))
    return (both(half) if back else half).move(0, r)


def gem():
    rings = [(0.0, 0.0, 0), (2.5, 3.9, 0.5), (3.5, 5.4, 0), (2.3, 7.4, 0.5), (1.5, 7.9, 0)]
    pts = [[V((r * cos(2 * pi * (k + o) / 8), y, r * sin(2 * pi * (k + o) / 8))) for k in range(8)] for r, y, o in rings]
    polys, cols = [], []
    for i in range(4):
        a, b = pts[i], pts[i + 1]
        shift = rings[i + 1][2] > rings[i][2]
        for k in range(8):
            m = (k + 1) % 8
            if shift:
                polys += [[a[k], a[m], b[k]], [a[m], b[m], b[k]]]
            else:
                polys += [[a[k], b[m], b[k]], [a[k], a[m], b[m]]]
            shade = (('violet_d', 'violet'), ('violet', 'violet_l'), ('violet_l', 'violet'), ('violet_l', 'white'))[i]
            cols += [shade[k % 2], shade[(k + 1) % 2]]
    polys.append(pts[-1])
    cols.append('white')
    return skin(polys, cols, 1, Fade(0.3, 1))


def bag():
    s = Shape()
    for x, tilt, c, e in ((-1.7, 16, 'sky', star(0.95, 0.5)), (1.8, -15, 'yellow', disc(0.8, 8)), (0.1, 0, 'coral', star(1.0, 0.5))):
        card = face(slab(rect(3.7, 5.4, 0.6, 2), 0, 0.4, 'white', 0.14), '-z')
        card.add(face(relief(rect(2.9, 4.6, 0.4, 2), [(0, 0.4), (0.05, 0.5)], c), '-z'), face(relief([(x, y + 0.75) for x, y in e], [(0, 0.48), (0.08, 0.62)], 'white'), '-z'))
        s.add(card.turn('z', tilt).move(x, 6.9, 0.7 - 0.45 * (x == 0.1)))
    prof = [(1.9, 0.0), (3.2, 0.5), (3.9, 2.0), (3.7, 3.6), (2.7, 5.1), (2.25, 5.6), (2.6, 6.3), (3.1, 6.9), (2.6, 6.75), (2.0, 5.9)]
    s.add(lathe(prof, 'berry', 14, 55, 0.72, caps=False), lathe([(0, 0), (1.9, 0)], 'berry_d', 14, squash=0.72, caps=False))
    s.add(tube([(2.5 * cos(a), 5.55, 1.8 * sin(a)) for a in [2 * pi * k / 12 for k in range(12)]], 0.42, 'yellow', 6, closed=True))
    s.add(face(emblem(paw(1.75), 'cream', 0.5, 0.0, 0.15), '-z', 0, 2.75, -2.55))
    for d in (-1, 1):
        s.add(tube([(0.3 * d, 5.5, -2.0), (0.9 * d, 4.8, -2.35), (1.1 * d, 4.2, -2.6)], 0.28, 'yellow', 5), ball(1.15 * d, 4.0, -2.65, 0.5, c='yellow', n=2))
    return s


def purse():
    """Full to bursting with coins; round where the coin, the token and the chest are flat."""
    prof = [(1.6, 0.0), (3.3, 0.4), (4.2, 1.6), (4.3, 3.0), (3.5, 4.5), (2.2, 5.5), (1.9, 5.9), (2.7, 6.8), (3.3, 7.3), (2.7, 7.1), (1.7, 6.1)]
    s = group(lathe(prof, 'orange', 14, 55, 0.85, caps=False), lathe([(0, 0), (1.6, 0)], 'orange_d', 14, squash=0.85, caps=False))
    s.add(tube([(2.1 * cos(a), 5.75, 1.8 * sin(a)) for a in [2 * pi * k / 12 for k in range(12)]], 0.42, 'gold_d', 6, closed=True))
    for x, z, tilt, turn in ((-1.5, 0.4, 22, 20), (1.5, 0.3, -20, -24), (0, -0.5, 0, 0)):
        s.add(coin(1.9, 14).turn('y', turn).turn('z', tilt).move(x, 6.1 + 0.5 * (x == 0), z))
    for turn, depth in ((0, 3.5), (90, 4.15)):
        s.add(both(face(emblem([star(2.2, 0.52)], 'gold_l', 0.5, 0.0, 0.2), '-z', 0, 2.75, -depth)).turn('y', turn))
    return s


def chest():
    s = box(-4.4, 4.4, 0, 4.2, -3, 3, 'wood', 0.6)
    lid = [(3.2 * cos(a), 2.6 * sin(a)) for a in [pi * k / 6 for k in range(7)]]
    top = face(slab(lid, -4.5, 4.5, 'wood', 0.5), '+x')
    trims = Shape()
    for x in (-3.5, 3.5):
        trims.add(box(x - 0.75, x + 0.75, -0.15, 4.3, -3.25, 3.25, 'gold', 0.35))
        top.add(face(slab([(3.5 * cos(a), 2.9 * sin(a)) for a in [pi * k / 6 for k in range(7)]], x - 0.75, x + 0.75, 'gold', 0.3), '+x'))
    top.add(box(-4.6, 4.6, -0.2, 0.6, -3.45, 3.3, 'gold_d', 0.3))
    top.move(0, 0, -3).turn('x', 24).move(0, 4.5, 3)
    gold = clump([(-2.2, 3.3, -0.6, 1.6), (0.3, 3.5, -0.8, 1.9), (2.4, 3.3, -0.5, 1.6)], 'gold', 2)
    s.add(top, trims, gold, face(slab(rect(2.6, 2.9, 0.8, 2), 0, 0.8, 'gold_l', 0.3), '-z', 0, 3.2, -2.9), face(emblem([disc(0.45, 8, 0, 0.25), rect(0.45, 1.0, 0.1, 1, 0, -0.3)], 'ink', 0.1), '-z', 0, 3.2, -3.7))
    for x, z, t in ((-1.2, -2.3, 62), (1.7, -2.2, 70)):
        s.add(face(relief(disc(1.25, 10), [(0, -0.2), (0, 0.2), (0.2, 0.35), (0.45, 0.2)], ['gold_d', 'gold_l', 'gold_l', 'gold_d'], back=True), '-z').turn('x', t).move(x, 5.3, z + 0.8))
    return s.size(0.95)


def basket():
    s = Shape()
    rows = [(2.6, 0), (3.2, 0.2), (3.5, 1.1), (3.45, 1.25), (3.8, 2.1), (3.75, 2.25), (4.1, 3.1), (4.5, 3.3), (4.5, 4.0), (4.0, 4.1), (3.6, 3.2)]
    s.add(lathe(rows, ['wood_d', 'wood', 'wood_d', 'wood_l', 'wood_d', 'wood', 'wood_d', 'wood_l', 'wood_l', 'wood_d'], 14, 40, 0.72, caps=False))
    s.add(lathe([(3.8, 3.3), (0, 3.3)], 'wood_d', 14, squash=0.72, caps=False))
    s.add(tube([(4.2 * cos(a), 3.7 + 5.2 * sin(a), 0) for a in [pi * k / 8 for k in range(9)]], 0.42, 'wood_l', 6, ends=False))
    for x, t, l in ((-1.4, 32, 1.0), (-0.4, 20, 1.05)):
        loaf_ = tube([(0, -3 * l, 0), (0, -2 * l, 0), (0, 0, 0), (0, 2 * l, 0), (0, 3 * l, 0)], [0.55, 0.95, 1.1, 0.95, 0.55], 'orange_l', 8)
        for y in (-0.6, 0.8, 2.2):
            loaf_.add(box(-0.75, 0.75, y - 0.16, y + 0.16, -1.2, -0.7, 'cream', 0.12))
        s.add(loaf_.turn('z', t).move(x, 5.2, 0.9 - x * 0.5))
    s.add(ball(1.3, 4.5, -1.3, 1.35, 1.25, c='coral', n=3), tube([(1.3, 5.5, -1.3), (1.5, 6.2, -1.3)], 0.16, 'wood_d', 5), ball(1.95, 6.0, -1.3, 0.5, 0.22, 0.3, 'leaf', 2))
    s.add(ball(2.6, 4.6, 0.4, 1.2, c='orange', n=3), ball(-1.0, 4.0, -1.7, 1.0, c='violet_l', n=2), ball(-2.2, 4.1, -1.2, 0.95, c='violet', n=2), ball(-1.6, 4.8, -1.2, 0.9, c='violet_l', n=2))
    cloth = [(-2.0, 0), (2.0, 0), (0, -2.5)]
    s.add(face(emblem([cloth], 'white', 0.3, 0, 0.15), '-z', 0.1, 3.9, -3.15), face(emblem(paw(0.62), 'coral', 0.15, 0.28, 0.05), '-z', 0.1, 3.15, -3.15))
    return s


def magnet():
    def band(a0, a1, legs, c):
        n = 8
        outer = [(3.7 * cos(a0 + (a1 - a0) * k / n), 3.7 * sin(a0 + (a1 - a0) * k / n)) for k in range(n + 1)]
        inner = [(1.35 * cos(a0 + (a1 - a0) * k / n), 1.35 * sin(a0 + (a1 - a0) * k / n)) for k in range(n + 1)]
        return slab(legs[0] + outer + legs[1] + inner[::-1], -1.2, 1.2, c, 0.45)
    s = band(pi, 2 * pi, ([(-1.35, 1.6), (-3.7, 1.6)], [(3.7, 1.6), (1.35, 1.6)]), 'coral')
    for x in (-2.525, 2.525):
        s.add(slab(rect(2.5, 1.9, 0.45, 2, x, 2.5), -1.25, 1.25, 'white', 0.35))
    s = face(s, '-z').move(0, 3.8)
    c = coin(1.55)
    return s.add(c.move(0, 5.3)).turn('z', -12).move(0, 0.5)


def jetpack():
    s = Shape()
    for x in (-2.1, 2.1):
        s.add(lathe([(0.9, 1.8), (1.7, 2.3), (1.9, 3.1), (1.9, 4.2), (1.9, 4.3), (1.9, 5.2), (1.9, 5.3), (1.75, 6.6), (1.2, 7.7), (0.5, 8.2), (0, 8.3)], ['coral_d', 'coral', 'coral', 'white', 'white', 'coral', 'coral', 'yellow', 'yellow', 'yellow'], 12, caps=False).move(x))
        s.add(lathe([(0.9, 2.2), (1.35, 1.2), (1.0, 1.2)], ['steel_d', 'ink'], 10).move(x))
        s.add(lathe([(0, -1.8), (0.55, -0.7), (0.95, 0.4), (0.8, 1.3)], ['orange', 'yellow', 'yellow_l'], 8, caps=False).move(x))
        fin = [(0, 0), (2.4, -1.6), (2.5, 0.2), (0.2, 3.0)]
        s.add(face(slab([(px * (1 if x > 0 else -1), py) for px, py in fin], -0.3, 0.3, 'yellow', 0.18), '-z', x * 1.8, 3.0, 0))
    s.add(box(-1.5, 1.5, 3.0, 6.6, -1.3, 1.3, 'ink_l', 0.5), face(emblem([star(1.2, 0.5, soft=0.12)], 'yellow', 0.4, 0, 0.12), '-z', 0, 4.9, -1.3))
    return s.move(0, 1.9).size(0.82)


def shoes():
    def shoe(c, low):
        upper = [(-3.3, 1.5), (3.0, 1.5), (3.9, 1.9), (3.9, 2.8), (2.9, 3.7), (1.2, 4.2), (0.2, 5.6), (-0.1, 6.9), (-3.2, 6.9), (-3.4, 4.4)]
        s = slab(upper, -1.55, 1.55, c, 0.75, round=2)
        s.add(slab(rect(7.9, 1.5, 0.6, 2, 0.2, 1.2), -1.85, 1.85, 'white', 0.5, round=1))
        s.add(slab([(2.2, 1.7), (4.1, 1.7), (4.15, 2.9), (3.2, 3.55), (2.4, 3.0)], -1.62, 1.62, 'white', 0.5))
        s.add(slab(rect(3.6, 0.8, 0.35, 1, -1.6, 6.9), -1.3, 1.3, 'white', 0.35))
        s = face(s, '-z')
        for x, y in ((0.55, 5.15), (1.05, 4.35), (1.9, 3.95)):
            s.add(box(x - 0.35, x + 0.55, y - 0.1, y + 0.35, -1.0, 1.0, 'white', 0.18))
        wing = [[(0, 0), (-2.0, 2.6), (-2.9, 3.9), (-3.2, 2.6), (-2.2, 0.4)], [(0.1, -0.3), (-2.9, 1.2), (-3.9, 2.2), (-3.7, 0.7), (-2.0, -0.6)], [(0, -0.7), (-2.4, -0.2), (-3.6, 0.3), (-3.1, -1.0), (-1.4, -1.4)]]
        s.add(face(emblem([[(x * 0.85, y * 0.85) for x, y in w] for w in wing], ['yellow_l', 'yellow', 'orange'], 0.45, 0, 0.15), '-z', 0.2, 3.4, -1.5))
        for x in (-2.0, 2.2):
            s.add(tube([(x + 0.75 * cos(a), -1.3 + a * 0.105, 0.75 * sin(a)) for a in [k * 1.15 for k in range(0, 17)]], 0.24, 'sky', 4, ends=False))
            s.add(lathe([(1.1, -1.75), (1.25, -1.5), (1.1, -1.2)], 'sky_d', 8).move(x))
        return s
    return group(shoe('violet', 'violet_d').move(-0.6, 0.4, -1.8), shoe('violet', 'violet_d').move(1.1, 1.7, 2.4)).move(0, 1.6).size(0.86)


def badge(outline, c, rim, high=1.0):
    return face(relief(outline, [(0, 0), (0, high * 0.5), (0.3, high), (0.75, high), (0.95, high * 0.65)], [rim, rim, rim, rim, c], fade=Fade(0.2, 0.95)), '-z')


def score_token():
    burst = star(4.4, 0.84, 9, soft=0.1)
    h = badge(burst, 'violet', 'yellow')
    h.add(face(emblem(times_two(3.5), 'white', 0.5, 0.6, 0.12, Fade(0.6, 1)), '-z'))
    return both(h).move(0, 4.2)


def coins_token():
    s = group(coin(2.5, 18).turn('y', 14).move(-1.9, 3.2, 0.9), coin(2.5, 18).turn('y', -14).move(1.9, 3.2, 0.9))
    h = badge(rect(7.8, 4.4, 2.1, 4), 'teal_d', 'white', 0.9)
    h.add(face(emblem(times_two(3.0), 'yellow_l', 0.45, 0.55, 0.1, Fade(0.6, 1)), '-z'))
    return s.add(both(h).move(0, 2.3, -0.4))


ALL = {'coin': coin, 'gem': gem, 'card_bag': bag, 'coin_purse': purse, 'treasure_box': chest, 'food_basket': basket, 'coin_magnet': magnet, 'jetpack': jetpack, 'super_shoes': shoes,
       'token_score': score_token, 'token_coins': coins_token}
BAKE = {'*': dict(ground=False, reach=2.5, strength=0.7)}
