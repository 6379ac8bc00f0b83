"""The trading card: thick, bends a little, its picture is a field of its own."""
from math import atan2, cos, pi, radians, sin
from bits import *
from model import Model
from motion import curve, smooth, spring, squash
from solid import slices

W, H, D = 7.0, 10.0, 0.42
FIELD = (-2.75, 2.55, 2.75, 9.25)              # the picture: 5.5 x 6.7
BONES = {'root': (None, (0, 0, 0)), 'card': ('root', (0, 5, 0)), 'top': ('card', (0, 5, 0)), 'low': ('card', (0, 5, 0))}


def bent(p):
    k = smooth(0.2, 5.0, abs(p.y - 5))
    return {'card': 1 - k, 'top' if p.y > 5 else 'low': k}


def arc(a, r=15.0):
    """Turned by a degrees around a point r below the foot, as held in a hand."""
    x, y = -r * sin(radians(a)) * -1, r * cos(radians(a)) - r
    return (0, 0, -a), (x, y, 0)


def flip(t):
    """Back to front, with a small jump."""
    k = smooth(0.10, 0.62, t) + spring(t, 0.62, 0.05, 0.3, 6)
    y = 2.4 * sin(pi * smooth(0.08, 0.70, t))
    bend = 13 * sin(2 * pi * smooth(0.05, 0.66, t)) + spring(t, 0.64, 7, 0.26, 6)
    s = curve(t, (0, 1), (0.10, 0.93), (0.34, 1.06), (0.70, 0.95), (0.82, 1.02), (0.95, 1))
    return {'root': (None, (0, y, 0), squash(s)), 'card': ((0, 180 - 180 * k, 5 * sin(pi * k)),), 'top': ((bend, 0, 0),), 'low': ((bend * -1, 0, 0),)}


def place(t):
    """No movement in time but a scale of places: 0 = far left in the fan, 0.5 = middle, 1 = far right."""
    turn, move = arc(-34 + 68 * t)
    return {'root': (turn, (move[0], move[1], 0.9 * t),)}


def hover(t):
    a = 2 * pi * t / 2.4
    return {'root': ((0, 5 * sin(a), 1.2 * cos(a)), (0, 0.25 * sin(2 * a), 0)), 'top': ((1.8 * sin(a), 0, 0),), 'low': ((-1.8 * sin(a), 0, 0),)}


def drawing(frame, deep, back='sky', back_d='sky_d', star='yellow', stars=5, plain=False):
    """Parts of one card: (name, shape, picture)."""
    body = slab(rect(W, H, 1.0, 5, 0, 5), -D / 2, D / 2, 'white', 0.14, Fade(0.55, 1), round=2)
    body.add(relief(rect(W - 0.7, H - 0.7, 0.75, 5, 0, 5), [(0, D / 2 - 0.03), (0.05, D / 2 + 0.05)], frame, fade=Fade(0.15, 1)))
    # rim around the picture, ribbon with stars
    x0, y0, x1, y1 = FIELD
    hole = rect(x1 - x0, y1 - y0, 0.6, 5, 0, (y0 + y1) / 2)
    rim = relief(rect(x1 - x0 + 0.5, y1 - y0 + 0.5, 0.82, 5, 0, (y0 + y1) / 2), [(0, D / 2), (0.04, D / 2 + 0.16), (0.2, D / 2 + 0.16), (0.27, D / 2 + 0.08)], 'white', cap=False, fade=Fade(0.6, 1))
    body.add(rim)
    body.add(relief(rect(5.7, 1.55, 0.75, 5, 0, 1.45), [(0, D / 2), (0.05, D / 2 + 0.14), (0.14, D / 2 + 0.14)], deep, fade=Fade(0.3, 1)))
    marks = [('star_%d' % (i + 1), relief(star5(0.50, n=2 if not plain else 1, x=(i - (stars - 1) / 2) * 1.05, y=1.42), [(0, D / 2 + 0.1), (0.05, D / 2 + 0.28)], 'yellow', fade=Fade(0.6, 1))) for i in range(stars)]
    # back: rays and a big star in a ring
    b = relief(rect(W - 0.7, H - 0.7, 0.75, 5, 0, 0), [(0, D / 2 - 0.03), (0.05, D / 2 + 0.05)], back, fade=Fade(0.25, 0.95))
    rays = [2 * pi * (k + 0.5) / 16 for k in range(8)]
    b = slices(b, *[lambda p, a=a: p[:, 0] * sin(a) - p[:, 1] * cos(a) for a in rays])
    for f in b.faces:
        m = sum(f.p, V((0, 0, 0))) / len(f.p)
        if int((atan2(m.y, m.x) / (2 * pi) * 16 + 16.5) // 1) % 2:
            f.c = back_d
    b.add(relief(disc(2.25, 32), [(0, D / 2), (0.05, D / 2 + 0.16), (0.22, D / 2 + 0.16), (0.3, D / 2 + 0.08)], 'white', cap_colour=back, fade=Fade(0.4, 1)))
    b.add(relief(star5(1.55), [(0, D / 2), (0.06, D / 2 + 0.24)], star, fade=Fade(0.35, 1)))
    for y in (3.45, -3.45):
        b.add(relief(star5(0.55, n=2, y=y), [(0, D / 2), (0.05, D / 2 + 0.16)], 'white', fade=Fade(0.7, 1)))
    if plain:
        b = relief(rect(W - 0.7, H - 0.7, 0.75, 5, 0, 0), [(0, D / 2 - 0.03), (0.05, D / 2 + 0.05)], back, fade=Fade(0.25, 0.95))
    body.add(b.turn('y', 180).move(0, 5, 0))
    picture = relief(hole, [(0, D / 2 + 0.04), (0.01, D / 2 + 0.08)], 'white')
    return [('paper', body, None), *[(n, s, None) for n, s in marks], ('picture', picture, FIELD)]


def sliced(s):
    return slices(s, *[lambda p, y=y: p[:, 1] - y for y in (1.0, 2.2, 3.6, 5, 6.4, 7.8, 9.0)])


def card(frame='sky', deep='sky_d', **more):
    m = Model(BONES, {'flip': (1.0, flip), 'fan': (1.0, place), 'hover': (2.4, hover)})
    for name, s, picture in drawing(frame, deep, **more):
        m.add(sliced(s), name=name, bone=bent, shade=0.5, picture=picture)
    return m


# ---------------------------------------------------------------- five at once
COUNT = 5


def hand_pose(open_, lift):
    """open_: 0 a stack, 1 the whole fan, for each card."""
    out = {}
    for i in range(COUNT):
        k = i - 2
        turn, move = arc(k * 15 * open_(i), 13.0)
        out['card_%d' % (i + 1)] = (turn, (move[0], move[1] + lift(i), 0), 1)
    return out


def fan_out(t):
    k = lambda i: smooth(0.15 + 0.02 * i, 0.55 + 0.02 * i, t) + spring(t, 0.55, 0.10, 0.36, 5)
    s = curve(t, (0, 1), (0.14, 0.90), (0.34, 1.07), (0.6, 0.98), (0.8, 1))
    return {'root': (None, None, squash(s)), **hand_pose(k, lambda i: 0)}


def fan_wave(t):
    a = 2 * pi * t / 2.4
    return hand_pose(lambda i: 1 + 0.02 * sin(a), lambda i: 0.35 * max(0, sin(a - i * 0.6)) ** 2)


def gather(t):
    k = lambda i: 1 - smooth(0.05, 0.40, t) + 0
    return {'root': (None, None, squash(curve(t, (0, 1), (0.3, 1.06), (0.45, 0.94), (0.6, 1)))), **hand_pose(k, lambda i: 0)}


def cards_fan():
    """Stored as a stack; every picture can be changed by itself."""
    m = Model({'root': (None, (0, 0, 0)), **{'card_%d' % (i + 1): ('root', (0, 0, 0)) for i in range(COUNT)}}, {'fan': (1.0, fan_out), 'wave': (2.4, fan_wave), 'gather': (0.6, gather)})
    for i, (f, d) in enumerate((('leaf', 'leaf_d'), ('sky', 'sky_d'), ('yellow', 'orange_d'), ('coral', 'coral_d'), ('violet', 'violet_d'))):
        for name, s, picture in drawing(f, d, back='violet', stars=3, plain=True):
            m.add(s.move(0, 0, 0.62 * (i - 2)), name='%s_%d' % (name, i + 1), bone='card_%d' % (i + 1), bake=str(i), shade=0.5, picture=picture)
    return m


ALL = {'card_blue': card, 'card_violet': lambda: card('violet', 'violet_d', back='violet', back_d='violet_d'), 'card_gold': lambda: card('rich', 'gold_dd', back='rich', back_d='orange', star='coral'), 'cards_fan': cards_fan}
BAKE = {'*': dict(ground=False, reach=1.0, strength=0.6)}
