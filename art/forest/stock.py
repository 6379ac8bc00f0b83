"""What the forest group is made of, and the measures the rules of the game rest on."""
from importlib import import_module

import runway

COLOURS = 'forest'
KINDS = {name: import_module(name) for name in (
    'forest_ground', 'forest_obstacles', 'forest_sides', 'forest_scenery',
    'market_ground', 'market_obstacles', 'market_sides', 'market_scenery',
    'yard_ground', 'yard_obstacles', 'yard_sides', 'yard_scenery', 'set_pieces', 'lights')}
extras = runway.write_section


def check(facts, things):
    """The measures the game's rules rest on."""
    size = lambda n: [round(b - a, 1) for a, b in zip(facts[n]['min'], facts[n]['max'])]
    obstacles = [n for n in facts if facts[n]['kind'].endswith('_obstacles')]
    for n in obstacles:
        assert size(n)[0] <= (19.9 if n.endswith('_roll') else 17.9) and facts[n]['min'][2] > -0.75, (n, size(n), facts[n]['min'])
        if n.endswith(('_jump', '_bush')):
            assert facts[n]['max'][1] <= 10.05, (n, size(n))
        if n.endswith('_block'):
            assert 4 <= facts[n]['max'][1] <= 8, (n, size(n))
        if any(k in n + '_' for k in ('_train_', '_timber_', '_bus_', '_loco_', '_stack_')):
            assert abs(facts[n]['max'][1] - 26) < 0.15 and abs(size(n)[2] - (30 if n == 'yard_stack' else 60)) < 0.8, (n, size(n))
    for n in obstacles:
        if n.endswith('_roll'):
            assert min(p.y for f in things[n].faces for p in f.p if abs(p.x) < 6.5) >= 8, n
    for n, s in things.items():                            # nothing over the lanes hangs lower than y = 70
        if n.endswith(('_gate', '_gantry', '_hoist', '_lights', '_garland', '_canopy', '_bridge', '_crane')):
            side = 44 if n.endswith('_crane') else 0       # street-side pieces stand at x = 44
            assert min([p.y for f in s.faces for p in f.p if abs(p.x + side) < 30 and p.y > 0] or [99]) >= 69.9, n
