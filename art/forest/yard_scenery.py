"""Small things beside the tracks, gantries over them, and the gate of the yard."""
from shape import *
from model import Part
from yard_parts import *


def lamp():
    """Yard lamp: its light falls towards the tracks."""
    s = lathe([(2.2, 0), (2.2, 1.0), (1.2, 1.8), (0.8, 4.0), (0.62, 30)], ['conc', 'conc', 'teal_d', 'teal_d'], 8, caps=False)
    return s.add(tube([(0, 29.5, 0), (-0.8, 33, 0), (-3.4, 34, 0), (-5.4, 32.8, 0)], 0.55, 'teal_d', 6, ends=False), lamp_head(-5.4, 32.6, 0, 2.7, 'teal_d'))


def search():
    """Search light on a mast. `lamp` turns around its pivot; put light_search there."""
    s = group(box(-4.4, 4.4, 0, 3, -4.4, 4.4, 'conc', 0.8, '-y'), lattice(0, 0, 2.6, 42, 7.4, 'gunmetal', 0.7, 5, 4.4), box(-4.2, 4.2, 41.4, 43, -4.2, 4.2, 'iron', 0.5))
    for d in (-1, 1):
        s.add(box(d * 3.4 - 0.5, d * 3.4 + 0.5, 42.6, 48.6, -1.0, 1.0, 'iron', 0.3))
    h = lathe([(0, -3.0), (1.9, -2.7), (2.7, -1.2), (2.9, 2.2), (3.3, 2.4), (3.3, 3.4), (2.7, 3.3), (2.5, 2.9), (0, 3.1)], ['orange', 'orange', 'orange', 'orange', 'cream', 'cream', 'cream', 'bulb'], 12, 45, caps=False)
    return [Part('mast', s), Part('lamp', h.turn('x', -62).move(0, 47.4, 0), (0, 47.4, 0))]


def dwarf():
    """Low signal."""
    s = box(-2.6, 2.6, 0, 1.6, -2.6, 2.6, 'conc', 0.5, '-y')
    s.add(box(-0.7, 0.7, 1.2, 9, -0.7, 0.7, 'gunmetal', 0.3), face(slab(rect(5.6, 9.6, 2.6, 4), 0, 2.6, 'iron', 0.6), '-z', 0, 13.4, 1.4))
    for y, c in ((15.6, 'stop'), (11.4, 'leaf')):
        s.add(face(relief(disc(1.7, 11), [(0, 0), (0.2, 0.7), (0.5, 0.7), (0.6, 0.3)], 'ink_l', cap_colour=c), '-z', 0, y, -1.2))
    return s


def drums():
    s = Shape()
    for x, z, c in ((0.8, -4.2, 'sky_d'), (0.6, 3.6, 'orange'), (-3.4, 0, 'teal')):
        s.add(lathe([(2.9, 0), (3.1, 0.4), (2.9, 0.8), (2.9, 4.0), (3.1, 4.4), (2.9, 4.8), (2.9, 8.4), (3.1, 8.8), (2.7, 9.0), (2.6, 8.7), (0, 8.7)], c, 11, 40, caps=False).move(x, 0, z))
    return s


def reel():
    """Cable reel, and another one lying down."""
    s = Shape()
    flange = lambda r: lathe([(r, 0), (r, 1.0), (0, 1.0)], ['wood_l', 'wood_l'], 14, 40).add(lathe([(r * 0.3, 0.9), (r * 0.26, 1.3), (0, 1.3)], 'iron', 8, caps=False))
    a = group(flange(5.2).move(0, 2.8, 0), flange(5.2).turn('x', 180).move(0, -2.8, 0), *(lathe([(3.5, -2.8 + 1.12 * k), (3.8, -2.24 + 1.12 * k), (3.5, -1.68 + 1.12 * k)], 'orange', 12, 40, caps=False) for k in range(5)))
    s.add(a.turn('z', 90).turn('y', 14).move(0.2, 5.2, -3.0))
    b = group(flange(3.6).move(0, 3.4, 0), flange(3.6).turn('x', 180).move(0, 1.0, 0), lathe([(2.6, 1), (2.6, 3.4)], 'violet', 10, caps=False))
    return s.add(b.move(-0.4, 0, 6.2))


def pallets():
    s = Shape()
    for k in range(3):
        for x in (-3.0, 0, 3.0):
            s.add(box(x - 1.1, x + 1.1, 2.0 * k + 1.2, 2.0 * k + 1.9, -5.4, 5.4, ('wood_l', 'plank')[k % 2], 0.2))
        for z in (-4.4, 0, 4.4):
            s.add(box(-4.0, 4.0, 2.0 * k, 2.0 * k + 1.2, z - 0.8, z + 0.8, 'wood', 0.2))
    s.add(box(-3.4, 2.6, 5.8, 10.6, -4.6, 0.6, 'teal_d', 0.6), box(-2.8, 2.0, 5.8, 9.2, 1.4, 5.0, 'w_sand', 0.5), face(relief(rect(3.2, 2.4, 0.5, 2), [(0, 0), (0.2, 0.3)], 'cream'), '-z', -0.4, 8.2, -4.6))
    return s


def lever():
    """Switch lever with its weight."""
    s = box(-2.4, 2.4, 0, 1.2, -5, 5, 'wood', 0.4, '-y')
    return s.add(box(-1.4, 1.4, 1.0, 4.4, -1.6, 1.6, 'iron', 0.5), tube([(0, 3.4, 0), (0, 11.6, 4.6)], 0.5, 'cream', 6), ball(0, 12.4, 5.0, 1.1, c='orange', n=2), tube([(0, 3.4, 0), (0, 4.8, -5)], 0.45, 'iron', 5), lathe([(1.8, -0.7), (2.1, 0), (1.8, 0.7)], 'orange', 9).turn('z', 90).move(0, 4.9, -5.4))


def cones():
    s = Shape()
    for x, z in ((0.6, -4.6), (-1.4, 0), (0.8, 4.6)):
        s.add(box(x - 1.9, x + 1.9, 0, 0.7, z - 1.9, z + 1.9, 'ink_l', 0.3, '-y'), lathe([(1.5, 0.6), (1.15, 2.4), (0.85, 3.9), (0.45, 5.8), (0, 6.0)], ['orange', 'cream', 'orange', 'orange'], 9, 40, caps=False).move(x, 0, z))
    return s


def column():
    """Water column for the engines; its arm points along the track."""
    s = lathe([(2.6, 0), (2.6, 1.4), (1.5, 2.2), (1.2, 5), (1.4, 5.4), (1.1, 6), (1.1, 23), (1.6, 23.4), (1.6, 25), (0, 26.4)], ['conc', 'conc', 'teal_d', 'teal_d', 'gold', 'teal_d', 'gold', 'gold', 'teal_d'], 9, caps=False)
    return s.add(tube([(0, 22, 0), (-1.0, 23, -4), (-1.6, 22.6, -9), (-1.6, 20, -10.4), (-1.6, 16.6, -10.4)], [1.0, 0.95, 0.95, 1.0, 1.3], 'teal_d', 7, ends=False), face(relief(disc(2.6, 8), [(0, 0), (0.3, 0.6), (0.6, 0.6), (0.8, 0.2)], 'orange', back=True), '-x', -1.3, 10, 0))


def fence():
    s = Shape()
    for z in (1, 14, 27, 39):
        s.add(box(-0.6, 0.6, 0, 13, z - 0.6, z + 0.6, 'gunmetal', 0.3, '-y'), ball(0, 13.4, z, 0.9, c='orange', n=2))
    for y in (3, 11):
        s.add(box(-0.35, 0.35, y, y + 0.8, 1, 39, 'gunmetal', 0.2))
    for k in range(15):
        s.add(beam((0, 1.4, 2.2 + 2.5 * k), (0, 12.6, 2.2 + 2.5 * k), 0.24))
    return s


def tyres():
    s = Shape()
    for k, (x, z) in enumerate(((0, 0), (0.3, 0.2), (-0.2, -0.2))):
        s.add(lathe([(2.0, 0), (3.6, 0.1), (4.0, 1.2), (3.6, 2.3), (2.0, 2.4), (2.0, 0)], 'ink_l', 12, 60, caps=False).move(x, 2.4 * k, z))
    return s.add(lathe([(2.0, 0), (3.4, 0.1), (3.8, 1.1), (3.4, 2.1), (2.0, 2.2), (2.0, 0)], 'ink_l', 12, 60, caps=False).turn('x', 72).move(-1.0, 3.7, 5.8), lathe([(1.9, 7.0), (1.5, 7.6), (0, 7.7)], 'orange', 10, caps=False))


# ---------------------------------------------------------------- over the tracks: nothing hangs lower than y = 70
def gantry():
    """Signal bridge with three heads, one for each lane. Parts: the lit lamps are separate, so the game can switch them."""
    s = Shape()
    for d in (-1, 1):
        s.add(lattice(d * 37, 0, 0, 74, 5.6, 'gunmetal', 0.75, 7), box(d * 37 - 4.4, d * 37 + 4.4, 0, 2.6, -4.4, 4.4, 'conc', 0.7, '-y'))
    s.add(truss((-40, 74, 0), (40, 74, 0), 6.4, 5.6, 12, 'gunmetal', 0.75), box(-37, 37, 73.4, 74.6, -2.4, 2.4, 'iron', 0.3))
    for k, x in enumerate((-20, 0, 20)):
        s.add(face(slab(rect(7.4, 13.5, 3.4, 4), 0, 2.8, 'ink_l', 0.7), '-z', x, 80, -2.0))
        for y, c in ((83.2, 'stop'), (77.0, 'leaf')):
            on = (c == 'stop') == (k == 1)
            s.add(face(relief(disc(2.5, 12), [(0, 0), (0.2, 0.9), (0.7, 0.9), (0.8, 0.4)], 'iron', cap_colour=c if on else 'iron'), '-z', x, y, -4.6), face(tube([(2.7 * cos(a), 2.7 * sin(a), 1.2) for a in (0.1, 0.8, 1.57, 2.35, 3.04)], 0.55, 'iron', 4), '-z', x, y, -4.6))
    return s


def hoist():
    """Travelling crane: steel bridge on four legs, a container on its hook above the middle lane."""
    s = Shape()
    for d in (-1, 1):
        for z in (0, 26):
            s.add(box(d * 38 - 2.4, d * 38 + 2.4, 3, 84, z - 2.4, z + 2.4, 'orange', 0.7, '-y'), box(d * 38 - 3.2, d * 38 + 3.2, 0, 5, z - 4, z + 4, 'iron', 0.8, '-y'))
        s.add(box(d * 38 - 1.6, d * 38 + 1.6, 40, 43, 0, 26, 'orange', 0.5), beam((d * 38, 44, 2), (d * 38, 80, 24), 1.0, 'orange'))
    for z in (0, 26):
        s.add(box(-46, 46, 83, 91, z - 2.2, z + 2.2, 'orange', 0.8), *(face(relief(rect(7, 4.4, 1.2, 1), [(0, 0), (0.3, 0.3)], 'orange_d'), '-z', x, 87, z - 2.2) for x in (-33, -22, -11, 0, 11, 22, 33)))
    s.add(box(-9, 9, 90, 98, 1, 25, 'cream', 0.9), face(relief(rect(12, 4.6, 1, 1), [(0, 0), (0.2, 0.5), (0.6, 0.5), (0.7, 0.1)], 'cream', cap_colour='bulb'), '-z', 0, 94.4, 1))
    for x in (-6, 6):
        for z in (6, 20):
            s.add(beam((x, 83, z), (x, 90, z), 0.35, 'ink_l'))
    s.add(container(-8.4, 8.4, 71, 83, 0.5, 25.5, 'teal_d'), face(emblem(figure(2, 3.0), 'cream', 0.3, 0.7), '-z', 0, 77, 0.2))
    for x in (-38, 38):
        s.add(lathe([(1.1, 0), (1.1, 1.8), (0, 3)], 'stop', 7, caps=False).move(x, 91, 0))
    return s


def gate():
    """Brick gateway with a clock and the winged wheel; 68 wide, free up to y = 72."""
    s = Shape()
    for d in (-1, 1):
        x0, x1 = sorted((d * 34, d * 54))
        x = (x0 + x1) / 2
        s.add(box(x0, x1, 0, 92, 0, 18, 'brick', 1.0, '-y'), box(x0 - 1, x1 + 1, 0, 9, -1, 19, 'conc', 0.9, '-y'))
        for y in (36, 66, 90):
            s.add(box(x0 - 1, x1 + 1, y, y + 3, -1, 19, 'conc_a', 0.7))
        for y, h in ((14, 16), (44, 16), (72, 13)):
            s.add(face(relief(arch(8.4, h, 5), [(0, 0), (0.25, 1), (1.1, 1), (1.2, 0.2)], 'conc_a', cap_colour='bulb'), '-z', x, y, 0))
        s.add(face(relief(rect(20, 18, 0, 1, x, 9), [(-1.4, -1), (-2.4, 0.2), (-2.4, 2), (-1, 2.6), (2, 9), (1.7, 10), (5, 17), (4.7, 18), (8.6, 27)], ['conc_a'] * 3 + ['r_teal'], fade=Fade(0.1, 1)), '+y', 0, 92, 0), lathe([(0.9, 0), (1.2, 1.4), (0, 4)], 'gold', 7, caps=False).move(x, 119, 9))
        s.add(tube([(d * 37, 58, -1), (d * 37, 61, -3.4), (d * 37, 59.6, -6)], 0.7, 'iron', 5, ends=False), lamp_head(d * 37, 59.4, -6, 3.0, 'teal_d'))
    span = [(-34.5, 73), (-34.5, 92), (34.5, 92), (34.5, 73)] + [(34 * cos(a), 73 + 8 * sin(a)) for a in [pi * k / 10 for k in range(1, 10)]]
    s.add(face(slab(span, -14, -4, 'brick_d', 0.7), '-z'), box(-35, 35, 90.6, 93.6, 2.5, 15.5, 'conc_a', 0.7))
    s.add(face(slab([(-14, 93), (14, 93), (14, 100), (10, 106), (0, 110), (-10, 106), (-14, 100)], -13, -5, 'brick', 0.7), '-z'))
    dial = relief(disc(8.0, 18), [(0, 0), (0.2, 1.4), (0.8, 1.8), (1.5, 1.4), (1.7, 0.8)], ['gold', 'gold', 'gold', 'gold_d'], cap_colour='bulb', fade=Fade(0.4, 1))
    dial.add(emblem([stroke([(0, -0.6), (0, 5.2)], 1.1), stroke([(0, 0), (-3.4, 1.2)], 1.2), disc(1.1, 8)] + [stroke([(5.4 * sin(a), 5.4 * cos(a)), (6.2 * sin(a), 6.2 * cos(a))], 0.9, 1) for a in [k * pi / 2 for k in range(4)]], 'ink', 0.4, 0.85))
    s.add(face(dial, '-z', 0, 99.6, 5), face(wing_sign(4.2, 'cream', 'yellow', 'violet_d', 0.9), '-z', 0, 85.4, 4))
    return s


ALL = {'yard_lamp': lamp, 'yard_search': search, 'yard_signal': dwarf, 'yard_drums': drums, 'yard_reel': reel, 'yard_pallets': pallets, 'yard_lever': lever, 'yard_cones': cones, 'yard_column': column, 'yard_fence': fence, 'yard_tyres': tyres,
       'yard_gantry': gantry, 'yard_hoist': hoist, 'yard_gate': gate}
BAKE = {'*': dict(reach=6.0, strength=0.75), 'yard_hoist': dict(reach=8, strength=0.7), 'yard_gate': dict(reach=9.0, strength=0.8)}
