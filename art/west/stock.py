"""What the west group is made of, and the measures the rules of the game rest on."""
from importlib import import_module

COLOURS = 'west'
KINDS = {name: import_module(name) for name in (
    'west_ground', 'west_obstacles', 'west_houses', 'west_scenery', 'mine_ground',
    'mine_obstacles', 'mine_walls', 'mine_scenery', 'set_pieces')}


def check(facts, things):
    """The measures the game's rules rest on."""
    size = lambda n: [round(b - a, 1) for a, b in zip(facts[n]['min'], facts[n]['max'])]
    low = lambda thing, x: min(p.y for part in (thing if isinstance(thing, list) else [thing]) for f in getattr(part, 'shape', part).faces for p in f.p if abs(p.x) < x)
    for n in [n for n in facts if facts[n]['kind'].endswith('obstacles')] + ['bull', 'pad_runner', 'pad_cart']:
        assert size(n)[0] <= (20 if n.endswith('roll') else 18) and facts[n]['min'][2] > -0.75, (n, size(n))
    for town in ('west', 'mine'):
        assert facts[town + '_jump']['max'][1] <= 10.1 >= facts[town + '_bush']['max'][1] and 4 <= facts[town + '_block']['max'][1] <= 8
    for n in ('west_tram', 'west_coach', 'mine_drill', 'mine_hopper'):
        for m in (n, n + '_middle'):
            assert abs(size(m)[2] - 60) < 0.7 and abs(facts[m]['max'][1] - 26) < 0.1, (m, size(m))
    assert abs(size('cart_ride')[0] - 12) < 0.5
    import mine_obstacles, mine_walls, set_pieces, west_obstacles, west_scenery
    assert min(low(west_obstacles.roll(), 6.5), low(mine_obstacles.roll(), 6.5)) >= 8
    assert min(low(west_scenery.gate(), 30), low(mine_walls.frame(), 30), low(set_pieces.mine_in(), 30), low(set_pieces.mine_out(), 30)) >= 70
