"""What the world group is made of, and the measures the rules of the game rest on."""
from types import SimpleNamespace

import cities
import ground
import landmarks
import obstacles
import pickups
import scenery

COLOURS = 'common'
KINDS = dict(ground=ground, obstacles=obstacles, pickups=pickups, scenery=scenery, landmarks=landmarks,
             **{name: SimpleNamespace(ALL=pieces, BAKE=cities.BAKE) for name, pieces in cities.CITIES.items()})


def check(facts, things):
    """The measures the game's rules rest on."""
    size = lambda n: [round(b - a, 1) for a, b in zip(facts[n]['min'], facts[n]['max'])]
    for n in [n for n in facts if facts[n]['kind'] == 'obstacles']:
        assert size(n)[0] <= (19.8 if n == 'barrier_roll' else 17.8) and facts[n]['min'][2] > -0.7, (n, size(n))
    for n in ('barrier_jump', 'bush_jump'):
        assert facts[n]['max'][1] <= 10.05, n
    assert 4 <= facts['block_low']['max'][1] <= 8
    for n in [n for n in facts if n.startswith('tram')]:
        assert abs(size(n)[2] - 60) < 0.7 and abs(facts[n]['max'][1] - 26) < 0.1, (n, size(n))
    assert facts['ramp']['max'][1] / facts['ramp']['max'][2] < 1
    bar = obstacles.roll_barrier()
    assert min(p.y for f in bar.faces for p in f.p if abs(p.x) < 6.5) >= 8
    assert min(p.y for f in scenery.portal().faces for p in f.p if abs(p.x) < 30) >= 70 <= min(p.y for f in scenery.garland().faces for p in f.p)
