"""What the canal group is made of, and the measures the rules of the game rest on."""
import animals
import canal
import lagoon
import palazzi
import quays
import water

COLOURS = 'canal'
KINDS = dict(water=water, quays=quays, palazzi=palazzi, canal=canal, lagoon=lagoon, animals=animals)


def check(facts, things):
    """The measures the game's rules rest on."""
    points = lambda shape: [p for f in shape.faces if f.c != 'foam' for p in f.p]
    lowest = lambda shape, half: min(p.y for p in points(shape) if abs(p.x) < half)
    for part, place, small, tall in ((canal, 'canal', 'gondola_car', 'water_bus'), (lagoon, 'lagoon', 'lagoon_taxi', 'ferry')):
        for n in [place + r for r in ('_jump', '_block', '_bush', '_roll', '_ramp')] + [small] + [n for n in part.ALL if n.startswith(tall)]:
            p = points(part.ALL[n]())
            wide, high, far = 2 * max(abs(q.x) for q in p), max(q.y for q in p), max(q.z for q in p)
            assert wide <= (19.8 if '_roll' in n else 17.8), (n, wide)
            assert not n.endswith(('_jump', '_bush')) or high <= 10.05, (n, high)
            assert not n.endswith('_block') or 4 <= high <= 8, (n, high)
            assert not n.endswith('_ramp') or high / far < 1, n
            assert not n.startswith(tall) or abs(high - 26) < 0.1 and abs(far - 60) < 0.7, (n, high, far)
    assert min(lowest(canal.roll_barrier(), 6), lowest(lagoon.roll(), 6)) >= 8
    assert min(lowest(make(), 30) for make in (canal.gate, canal.sky_bridge, canal.lanterns, canal.washing, lagoon.gate)) >= 70
    clips = facts['shark']['clips']
    assert 8 <= len(facts['shark']['bones']) <= 14 and min(clips[c] for c in ('leap', 'pose', 'dive')) >= 2.6
