"""Wheel of fortune, trophy, podium, mail box, gift."""
from math import cos, exp, pi, sin
from bits import *
from bags import smooth_path, soft_line, spun
import boxes
from model import Model
from motion import curve, smooth, spring, squash
from shape import box, emblem, group, loft, stroke
from solid import *

# ---------------------------------------------------------------- wheel of fortune
HUB, R = (0, 11.5, 0), 8.2
COLOURS = ('coral', 'yellow', 'teal', 'violet', 'orange', 'sky', 'berry', 'leaf')


def wheel_turn(t):
    """One second for each segment. A peg lifts the pointer, then it snaps back and trembles."""
    past = 45 * t % 45 - 22.5                       # how far the last peg is past the top
    since = past - 8 if past > 8 else past + 37
    a = 28 * smooth(-4, 8, past) if -4 < past <= 8 else 28 * exp(-since / 3.5) * cos(since * 0.55)
    return {'wheel': ((0, 0, -45 * t),), 'pointer': ((0, 0, a),)}


def wheel_idle(t):
    a = 2 * pi * t / 2.4
    return {'wheel': ((0, 0, 5 * sin(a)),), 'pointer': ((0, 0, 2 * sin(2 * a)),), 'root': (None, None, squash(1 + 0.01 * sin(2 * a)))}


def wheel_win(t):
    s = curve(t, (0, 1), (0.12, 0.88), (0.28, 1.12), (0.44, 0.95), (0.6, 1.03), (0.8, 1))
    return {'root': (None, (0, 1.2 * max(0, sin(pi * smooth(0.14, 0.44, t))), 0), squash(s)), 'pointer': ((0, 0, 18 * sin(t * 40) * (1 - smooth(0.1, 1.1, t))),)}


def fortune():
    m = Model({'root': (None, (0, 0, 0)), 'wheel': ('root', HUB), 'pointer': ('root', (0, HUB[1] + R + 2.0, 0.9))}, {'turn': (8.0, wheel_turn), 'idle': (2.4, wheel_idle), 'win': (1.2, wheel_win)})
    # the stand
    foot = skin(brick(11.5, 1.5, 5.6, 0.7, 0, 0.75, -0.2), 'violet_d', 150, 0.22, Fade(0.1, 0.9))
    foot.add(skin(brick(9.4, 1.2, 4.4, 0.5, 0, 1.9, -0.2), 'rich', 130, 0.2, Fade(0.1, 1)))
    leg = rounded([(-3.4, 1.6), (-1.35, 11.5), (1.35, 11.5), (3.4, 1.6)], 0.5, 3)
    foot.add(skin(board(leg, -2.0, -0.9, 0.35), 'violet', 110, 0.2, Fade(0.1, 1)))
    m.add(foot, name='stand', bone='root', bake='s')
    # the wheel
    w = relief(disc(R + 1.0, 56), [(0, -0.8), (0, 0.5), (0.22, 0.85), (0.85, 0.85), (1.05, 0.45)], ['rich'], back=True, cap=False, fade=Fade(0.05, 1))
    n = 8
    for i, c in enumerate(COLOURS):
        a0, a1 = pi / 2 - 2 * pi * (i - 0.5) / n, pi / 2 - 2 * pi * (i + 0.5) / n
        rim = [((R - 0.03) * cos(a0 + (a1 - a0) * k / 8), (R - 0.03) * sin(a0 + (a1 - a0) * k / 8)) for k in range(9)]
        w.add(relief([(0, 0)] + rim, [(0, 0.2), (0.06, 0.42), (0.14, 0.48)], c, fade=Tone(lambda p, n: min(1, 0.55 + 0.06 * (p.x ** 2 + p.y ** 2) ** 0.5))))
    for k in range(n):
        a = pi / 2 + 2 * pi * (k + 0.5) / n
        w.add(box(1.6, R - 0.1, -0.17, 0.17, 0.3, 0.72, 'white', 0.12, fade=Fade(0.7, 0.9)).turn('z', a * 180 / pi))
    for k in range(16):
        a = 2 * pi * (k + 0.5) / 16
        c = 'shine_w' if k % 2 else 'coral'
        w.add(skin(ball(0.36, (R + 0.42) * cos(a), (R + 0.42) * sin(a), 0.85), c, 26, 0.12, Fade(0.3, 1)))
    for k in range(8):
        a = pi / 2 + 2 * pi * (k + 0.5) / 8
        w.add(lathe([(0.26, 0), (0.26, 0.95), (0, 1.15)], 'silver', 7, 60, caps=False).turn('x', 90).move((R - 0.25) * cos(a), (R - 0.25) * sin(a), 0.4))
    hub = relief(disc(2.15, 32), [(0, 0), (0, 0.9), (0.18, 1.2), (0.5, 1.2), (0.62, 1.0)], 'rich', fade=Fade(0.1, 1), cap_colour='coral')
    hub.add(puff(star5(1.15), 0.45, 0.4, 'white', z=1.0))
    m.add(w.move(*HUB), hub.move(*HUB), name='mesh_wheel', bone='wheel', bake='w', shade=0.8)
    things = [coin(1.55, 18, False), jewel(1.5, 'emerald', 8, 0.5), small_card('sky').size(0.56), puff(heart(1.45, 20), 0.6, 0.5, 'ruby'), coin(1.55, 18, False), jewel(1.5, 'amethyst', 8, 0.5), small_card('berry').size(0.56), puff(star5(1.6), 0.6, 0.5, 'rich')]
    for i, s in enumerate(things):
        a = pi / 2 - 2 * pi * i / n
        s.move(0, 0, 0.6 if i in (1, 5) else 0.75).turn('z', -360 * i / n).move(HUB[0] + 5.4 * cos(a), HUB[1] + 5.4 * sin(a), HUB[2])
        m.add(s, name='prize_%d' % (i + 1), bone='wheel', bake='p%d' % i)
    # the pointer
    drop = rounded([(-1.35, 1.0), (0, -2.6), (1.35, 1.0), (0.7, 1.9), (-0.7, 1.9)], 0.75, 5)
    p = skin(board(drop, -0.45, 0.55, 0.42), 'ruby', 220, 0.12, Fade(0.1, 1)).add(skin(ball(0.62, 0, 0.75, 0.5), 'rich', 110, 0.1, Fade(0.2, 1)))
    m.add(p.move(*m.bones['pointer'][1]), name='mesh_pointer', bone='pointer', bake='q')
    neck = skin(board(rounded([(-1.5, HUB[1] + R - 1), (1.5, HUB[1] + R - 1), (1.0, HUB[1] + R + 3.0), (-1.0, HUB[1] + R + 3.0)], 0.6, 4), -1.9, -0.9, 0.3), 'violet', 130, 0.15, Fade(0.3, 1))
    m.add(neck.add(skin(pill((0, HUB[1] + R + 2.0, -1.2), (0, HUB[1] + R + 2.0, 0.6), 0.4), 'silver', 90, 0.12)), name='stand', bone='root', bake='s')
    return m


# ---------------------------------------------------------------- trophy
def trophy():
    base = skin(brick(6.2, 1.9, 6.2, 0.55, 0, 0.95, 0), 'violet_d', 260, 0.18, Fade(0.1, 1))
    base.add(relief(rect(3.6, 0.95, 0.35, 4), [(0, 0), (0.05, 0.16), (0.14, 0.16)], 'rich', fade=Fade(0.5, 1)).move(0, 0.95, 3.06))
    line_ = soft_line([(2.3, 1.85), (2.2, 2.25), (1.1, 2.7), (0.62, 3.5), (0.62, 4.2), (1.2, 4.9), (2.7, 5.9), (3.7, 7.8), (3.95, 10.4)], 3)
    cup_ = spun(line_ + [(4.15, 10.6), (4.15, 11.1), (3.85, 11.25), (3.55, 11.0), (3.3, 8.2), (1.8, 6.2), (0.02, 5.9)], 'rich', 40, None, 1.0, Fade(0.02, 1), 60)
    cup_.add(skin(ring(0.95, 0.38, 0, 3.85, 0), 'rich', 260, 0.1, Fade(0.2, 1)))
    for d in (-1, 1):
        path = smooth_path([(3.5 * d, 9.9, 0), (5.2 * d, 10.3, 0), (6.1 * d, 9.0, 0), (5.5 * d, 7.2, 0), (3.9 * d, 6.3, 0), (2.6 * d, 6.2, 0)], 4)
        cup_.add(tube(path, [0.42] * 8 + [0.36] * (len(path) - 8), 'rich', 9))
    cup_.add(puff(star5(2.1), 0.8, 0.6, 'white', Fade(0.3, 1)).turn('x', 13).move(0, 8.2, 3.45))
    return group(base, cup_)


# ---------------------------------------------------------------- podium
def podium():
    """A round stage for one; the runner stands 3.2 above the ground."""
    n = 48
    foot = spun([(9.6, 0), (9.9, 0.25), (9.9, 0.9), (9.6, 1.15), (8.6, 1.2)], 'violet_d', n, None, 1.0, Fade(0.15, 0.9))
    drum = spun([(8.5, 1.1), (8.5, 2.5)], 'coral', n, None, 1.0, Fade(0.2, 0.9))
    edge = spun([(8.5, 2.35), (8.95, 2.45), (9.1, 2.75), (8.95, 3.05), (8.6, 3.16), (7.6, 3.2)], 'rich', n, None, 1.0, Fade(0.1, 1))
    top = relief(disc(7.7, n), [(0, 0), (0.1, 0.1)], 'cream', fade=Fade(0.7, 1)).turn('x', -90).move(0, 3.15, 0)
    stars = group(*(puff(star5(0.72, n=2), 0.26, 0.3, 'white', Fade(0.4, 1), rings=(1, 0.9, 0.5)).move(0, 1.8, 8.45).turn('y', a * 22.5) for a in range(16)))
    return group(foot, drum, edge, top, stars)


def mosaic():
    """The pavement around the podium: rings of coloured stones, flat on the ground."""
    s = relief(disc(41.0, 64), [(0, 0), (0.4, 0.1)], 'cream_d', fade=Fade(0.2, 0.5)).turn('x', -90)
    rings = [(11, 16.5, 24, ('w_terra', 'w_butter')), (17, 20, 36, ('cream', 'cream')), (20.5, 29, 16, ('w_aqua', 'w_blue')), (29.5, 32.5, 60, ('cream', 'cream')),
             (33, 37.5, 48, ('w_peach', 'w_cream')), (38, 40.6, 72, ('cream', 'cream'))]
    for r0, r1, n, tones in rings:
        for k in range(n):
            a, b = 2 * pi * (k + 0.5 * 0.5 / r0) / n, 2 * pi * (k + 1 - 0.5 * 0.5 / r0) / n
            mid = [(r1 * cos(a + (b - a) * i / 2), r1 * sin(a + (b - a) * i / 2)) for i in range(3)]
            low = [(r0 * cos(b + (a - b) * i / 2), r0 * sin(b + (a - b) * i / 2)) for i in range(3)]
            s.add(relief(mid + low, [(0.06, 0.2)], tones[k % 2], fade=Fade(0.3, 0.7)).turn('x', -90))
    return s


# ---------------------------------------------------------------- mail box
def mail_idle(t):
    a = 2 * pi * t / 2.4
    return {'box': ((0, 0, 1.5 * sin(a)),), 'root': (None, None, squash(1 + 0.012 * sin(2 * a)))}


def mail_arrive(t):
    """The flag goes up, the box hops."""
    k = smooth(0.1, 0.26, t) + spring(t, 0.26, 0.22, 0.3, 5)
    s = curve(t, (0, 1), (0.12, 0.86), (0.28, 1.13), (0.44, 0.94), (0.58, 1.02), (0.7, 1))
    return {'root': (None, None, squash(s)), 'flag': ((-90 * (1 - k), 0, 0),), 'box': ((0, 0, spring(t, 0.3, 7, 0.3, 4)),)}


def mail_open(t):
    k = smooth(0.08, 0.28, t) + spring(t, 0.28, 0.12, 0.3, 5)
    out = smooth(0.2, 0.46, t) + spring(t, 0.46, 0.12, 0.3, 5)
    s = curve(t, (0, 1), (0.10, 0.90), (0.28, 1.08), (0.42, 0.97), (0.55, 1))
    return {'root': (None, None, squash(s)), 'door': ((112 * k, 0, 0),), 'letters': ((0, 0, 4 * out), (0, 0.2 * out, 2.7 * out))}


def mail():
    m = Model({'root': (None, (0, 0, 0)), 'box': ('root', (0, 5.2, 0)), 'door': ('box', (0, 5.6, 4.1)), 'flag': ('box', (3.75, 8.0, -0.6)), 'letters': ('box', (0, 7.4, 2.0))},
              {'idle': (2.4, mail_idle), 'arrive': (1.1, mail_arrive), 'open': (1.0, mail_open)})
    post = skin(brick(1.7, 6, 1.7, 0.4, 0, 2.9, -0.4), 'wood', 120, 0.2, Fade(0.1, 1))
    post.add(skin(egg(3.3, 0.9, 2.6, 0, 0.1, -0.3).meet(half('y', 0)), 'leaf', 200, 0.2, Fade(0.1, 0.9)))
    for x, z, c in ((-1.9, 1.3, 'coral'), (1.7, 1.5, 'yellow'), (2.2, -0.4, 'white')):
        post.add(*(skin(ball(0.26, x + 0.30 * cos(a), 1.0, z + 0.30 * sin(a)), c, 20, 0.1) for a in (0.3, 1.87, 3.44, 5.0)), skin(ball(0.2, x, 1.12, z), 'yellow_d' if c != 'yellow' else 'orange', 16, 0.08), tube([(x, 0.3, z), (x, 1.0, z)], 0.09, 'leaf_d', 5))
    m.add(post, bone='root', name='mesh_post', bake='post')
    n = 24
    shape_ = [(-3.5, 5.2), (3.5, 5.2)] + [(3.5 * cos(pi * k / n), 8.2 + 3.3 * sin(pi * k / n)) for k in range(n + 1)]
    shell_ = board(shape_, -4.6, 3.9, 0.45, 0.0)
    room = board([(x * 0.86, 8 + (y - 8) * 0.86) for x, y in shape_], -3.9, 6, 0.2)
    b = split(skin(shell_.cut(room, k=0.14), 'coral', 900, 0.18, Fade(0.05, 1)), lambda p: room(p) - 0.14, 'lining', fade=Fade(0.1, 0.9))
    edge = board(shape_, 3.1, 4.05, 0.25, 0.24).cut(room)
    b.add(skin(edge, 'white', 420, 0.14, Fade(0.2, 1), hide=[shell_.grow(-0.1).cut(room)]))
    b.add(skin(brick(5.2, 0.8, 5.2, 0.3, 0, 5.1, -0.4), 'wood_l', 120, 0.2))
    m.add(b, bone='box', name='mesh_box', bake='box')
    door = board([(x * 0.97, 5.3 + (y - 5.2) * 0.97) for x, y in shape_], 4.0, 4.5, 0.2)
    d = skin(door, 'coral', 330, 0.16, Fade(0.05, 1))
    env = relief(rect(3.9, 2.7, 0.4, 4), [(0, 0), (0.06, 0.22), (0.16, 0.22)], 'white', fade=Fade(0.5, 1))
    env.add(emblem([stroke([(-1.55, 0.95), (0, -0.25), (1.55, 0.95)], 0.26)], 'coral', 0.09, 0.2, 0.03), puff(heart(0.42, 16), 0.14, 0.16, 'ruby', z=0.26).move(0, -0.3, 0))
    d.add(env.move(0, 8.2, 4.48), skin(pill((-0.55, 10.35, 4.7), (0.55, 10.35, 4.7), 0.26), 'rich', 80, 0.1))
    m.add(d, bone='door', name='mesh_door', bake='door')
    flag_ = skin(pill((3.95, 8.0, -0.6), (3.95, 11.6, -0.6), 0.2), 'silver', 60, 0.1).add(skin(ball(0.42, 3.9, 8.0, -0.6), 'rich', 70, 0.1))
    cloth = skin(board(rounded([(0, 0), (2.6, 0.0), (2.6, 1.9), (0, 1.9)], 0.35, 3), -0.2, 0.2, 0.18).turn('y', 90), 'yellow', 130, 0.1, Fade(0.2, 1)).move(3.95, 9.9, -0.6)
    m.add(flag_.add(cloth), bone='flag', name='mesh_flag', bake='flag')
    l = Shape()
    for x, a, z, c in ((-0.7, 7, 0.2, 'white'), (0.75, -8, -0.3, 'cream'), (0, 1, 0.75, 'sky_l')):
        e = slab(rect(4.0, 2.6, 0.3, 3), -0.14, 0.14, c, 0.08, Fade(0.5, 1))
        e.add(emblem([stroke([(-1.7, 1.0), (0, -0.2), (1.7, 1.0)], 0.2)], 'coral_l', 0.06, 0.13, 0.02))
        l.add(e.turn('z', a).move(x, 7.5, 2.0 + z))
    m.add(l, bone='letters', name='mesh_letters', bake='letters')
    return m


# ---------------------------------------------------------------- gift
def gift_open(t):
    """The lid flies up and away, the surprise pops up."""
    p = boxes.open_(t)
    up = smooth(0.40, 0.66, t)
    p['lid'] = ((-70 * up, 0, 30 * up), (5 * up, 17 * up, -6 * up), 1 if up < 0.98 else 0.001)
    return p


def gift_loop(t):
    p = boxes.loop_open(t)
    p['lid'] = ((-70, 0, 30), (5, 17, -6), 0.001)
    return p


def gift_end(t):
    p = boxes.end(t)
    p['lid'] = ((-70, 0, 30), (5, 17, -6), 0.001)
    return p


def gift():
    m = Model(boxes.BONES, {**boxes.CLIPS, 'open': (1.3, gift_open), 'loop_open': (2.0, gift_loop), 'end': (1.0, gift_end)})
    low = boxes.swell(brick(8.6, 7.4, 8.6, 0.8, 0, 3.7, 0), 0.05).meet(half('y', 6.0, -1), k=0.1)
    room = brick(7.4, 12, 7.4, 0.5, 0, 6.7, 0)
    a = split(skin(low.cut(room, k=0.12), 'sky', 420, 0.18, Fade(0.05, 0.9)), lambda p: room(p) - 0.14, 'lining_b', fade=Fade(0.1, 0.9))
    for b in (brick(2.0, 30, 30, 0.1), brick(30, 30, 2.0, 0.1)):
        a.add(skin(low.grow(0.2).cut(room).meet(b, k=0.14).meet(half('y', 5.9, -1)).meet(half('y', -0.02)), 'coral', 200, 0.14, Fade(0.1, 0.95), hide=[low.grow(-0.05)]))
    m.add(a, name='mesh_low', bone='low', bake='low')
    top = brick(9.7, 2.0, 9.7, 0.65, 0, 6.6, 0)
    inside = brick(8.7, 1.4, 8.7, 0.3, 0, 5.9, 0)
    l = split(skin(top.cut(inside, k=0.1), 'sky', 420, 0.18, Fade(0.2, 1)), lambda p: inside(p) - 0.12, 'sky_d')
    for b in (brick(2.1, 30, 30, 0.1), brick(30, 30, 2.1, 0.1)):
        l.add(skin(top.grow(0.2).cut(inside).meet(b, k=0.14), 'coral', 200, 0.14, Fade(0.1, 1), hide=[top.grow(-0.05)]))
    for d in (-1, 1):
        path = [V(p) for p in smooth_path([(0.15 * d, 7.8, 0), (1.6 * d, 9.4, 0), (3.5 * d, 10.3, 0), (4.1 * d, 9.2, 0), (2.8 * d, 8.1, 0), (0.15 * d, 7.9, 0)], 5)]
        l.add(ribbon(path, 0.95, 'coral'))
        l.add(ribbon([V(p) for p in smooth_path([(0.2 * d, 7.9, 0.3), (1.5 * d, 8.1, 1.6), (2.7 * d, 7.85, 3.2), (3.3 * d, 7.95, 4.2)], 4)], 0.72, 'coral', (0, 1, 0)))
    l.add(skin(egg(0.95, 0.85, 1.05, 0, 8.25, 0), 'coral', 130, 0.14, Fade(0.1, 1)))
    m.add(l, name='mesh_lid', bone='lid', bake='lid')
    s = puff(star5(2.6), 1.0, 0.9, 'rich', Fade(0.2, 1))
    m.add(boxes.stow(group(s, s.copy().turn('y', 180)).move(0, 8.0, 0).add(*(skin(ball(0.95, x, 5.4, z), c, 90, 0.15, Fade(0.2, 1)) for x, z, c in ((-2.3, 1.6, 'coral'), (0, 2.2, 'leaf'), (2.3, 1.6, 'violet'), (-1.6, -1, 'yellow'), (1.6, -1, 'sky'))))), name='mesh_treasure', bone='treasure', bake='treasure')
    return m


def ribbon(path, w, c, side=(0, 0, 1)):
    """Flat band whose width runs along `side`."""
    side = V(side)
    rings = []
    for i, p in enumerate(path):
        d = (path[min(i + 1, len(path) - 1)] - path[max(i - 1, 0)]).normalized()
        u = (side - d * side.dot(d)).normalized() if side.y == 0 else d.cross(side).normalized()
        o = d.cross(u).normalized()
        rings.append([p + u * (w * a) + o * (0.16 * b) for a, b in ((-1, -0.4), (-0.86, -1), (0.86, -1), (1, -0.4), (1, 0.4), (0.86, 1), (-0.86, 1), (-1, 0.4))])
    return loft(rings, c, 62, True, Fade(0.1, 1))


# ---------------------------------------------------------------- for showers of prizes
LOOSE = {'dizzy_star': lambda: group(puff(star5(1.5), 0.8, 0.5, 'yellow'), puff(star5(1.5), 0.8, 0.5, 'yellow').turn('y', 180)),
         'coin_star': lambda: coin(1.5, 30, fine=True).move(0, 1.5, 0), **{'gem_' + c: (lambda c=c: gem(1.5, c)) for c in ('ruby', 'emerald', 'sapphire', 'amethyst', 'topaz')}}
ALL = {'wheel': fortune, 'trophy': trophy, 'podium': podium, 'mosaic': mosaic, 'mail_box': mail, 'gift': gift, **LOOSE}
BAKE = {'*': dict(ground=False, reach=3.5, strength=0.8)}
