"""Cowhand: big hat with rolled brim, cowhide waistcoat, bandana, spurs."""
import numpy as np

import garments as g
import parts
import pieces as p
from sdf import ell


def prepare(B):
    p.reshape(B, hair=False, ear=p.ears((1.66, .82, -.15), -68, (.62, 1.9)))


def wear(B):
    s, J = B.s, B.J
    w = lambda P: B.weights(P, 'core')
    shirt = g.shirt(B, 'coral', sleeve=1.75, hem=s['hip'] + .4, trim=[None, None, 'cream'])
    out = [shirt, g.shorts(B, 'white', leg=.86, t=.2, flare=.22, trim=[None, None], paint=[(q, 'ink', .5) for q in (
               ell((.62, 2.75, -.8), (.40, .50, .7)), ell((-1.15, 2.2, -.5), (.42, .42, .6)), ell((-.45, 3.75, -1.0), (.46, .36, .6)), ell((1.2, 3.3, .5), (.4, .5, .6)), ell((-.7, 2.9, .9), (.36, .44, .6)))]), g.shoes(B, 'toast', 'wood', high=.5, trim='yellow')]
    out.append(parts.overlay(shirt, 'toast', [lambda P: np.where(P[:, 2] > 0, .52 - np.abs(P[:, 0]), -1), lambda P: np.abs(P[:, 0]) - 1.16 - .1 * (P[:, 1] < 5)], .13, fine=.7))
    y = s['hip'] + .62
    out.append(p.belt(B, y, 'fur_bexel_dark', w, .2, .16))
    out.append(p.ball((0, y, 1.16), (.36, .28, .14), 'yellow', 'hips', 10, 3))

    def roll(P):
        x, z = P[:, 0], P[:, 2]
        k = np.clip(np.hypot(x, z) - 1.25, 0, 9)
        up = (np.abs(x) / np.maximum(np.hypot(x, z), 1e-6)) ** 2
        top = np.clip((P[:, 1] - .7) / .6, 0, 1)
        return np.column_stack([x * (1 - .10 * k * up) * (1 - .18 * top), P[:, 1] + k ** 1.6 * .62 * up - .10 * k * (1 - up) - .30 * top * np.exp(-(x / .35) ** 2), z])
    out.append(p.hat(B, [(0, 1.42, 'wood'), (.45, 1.44), (.85, 1.36), (1.08, 1.1), (1.16, .6), (1.22, .36, 'cream'), (1.29, .34), (1.33, .10), (1.27, .06, 'wood'),
                         (1.7, .0), (2.2, .0), (2.65, .03), (2.78, -.04), (2.65, -.13), (2.1, -.14), (1.3, -.12)], (0, 1.48, -.2), (-7, 0, 0), n=24, bend=roll))
    # bandana: knot in front, a big corner on the back
    yk = J['neck'][1] - .02
    out.append(p.hoop((0, yk, 0), (.82, .80), .26, 'yellow', w, 8))
    out.append(p.plume([(0, yk + .1, -.85, .72), (0, yk - .35, -1.15, .62), (0, yk - .85, -1.25, .32), (0, yk - 1.15, -1.24, .05)], 'yellow', 'chest', .2, (0, .2, 1), 6, 8))
    # spurs
    for k in (1, -1):
        f = 'foot_L' if k > 0 else 'foot_R'
        out.append(p.ball((J['foot_L'][0] * k, .95, -.98), (.10, .30, .30), 'yellow', f, 6, 3))
        out.append(g.strip([(J['foot_L'][0] * k, .95, -.5, .09), (J['foot_L'][0] * k, .95, -.95, .07)], 'yellow', f, 5, up=np.array([1., 0, 0])))
    return g.doffed(out)
