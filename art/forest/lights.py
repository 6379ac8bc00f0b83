"""Light one can see. Drawn last and added to the picture, see preview/beam.fs. Colours run from black (no light) to bright."""
from shape import *


def shaft(c='ray', w=9.0, h=150.0):
    """Morning sun between the trees: a beam, leaning; fades towards the ground."""
    rings = [[V((q * cos(2 * pi * k / 10), y, q * sin(2 * pi * k / 10))) for k in range(10)] for q, y in ((w * 1.25, 0), (w, h))]
    return loft(rings, c, 80, False, Fade(0.0, 1.0)).bend(lambda p: V((p.x - p.y * 0.55, p.y, p.z - p.y * 0.1)))


def pool(r=16.0, long=1.3):
    """Pool of light under a lamp, lies just above the ground. Small and tilted up (pitch -90) it is the glow round a head lamp."""
    return lathe([(r, 0), (r * 0.72, 0.07), (r * 0.4, 0.22), (0, 0.35)], 'pool', 16, 85, caps=False).size(1, 1, long).move(0, 0.15, 0)


def cone(r0=1.6, r1=10.0, h=26.0):
    """Under a lamp: hangs down from y = 0."""
    return lathe([(r1, -h), (r0, 0)], 'beam_w', 14, 85, caps=False)


def search(r0=2.4, r1=22.0, h=190.0):
    """Beam of a search light: points up from its lamp; the game turns it."""
    s = lathe([(r0, 0), (r1, h)], 'beam', 16, 85, caps=False)
    for f in s.faces:
        f.fade = FLIP
    return s


FLIP = Fade(1, 0)
ALL = {'light_shaft': shaft, 'light_pool': pool, 'light_cone': cone, 'light_search': search}
BAKE = {'*': dict(light=True)}
