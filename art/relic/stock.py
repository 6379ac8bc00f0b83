"""What the relic group is made of, and the measures the rules of the game rest on."""
import dawn
import hall
import pieces
import temple

COLOURS = 'relic'
KINDS = dict(temple=temple, hall=hall, dawn=dawn, pieces=pieces)


def twin(name, told):
    """Carved faces look at the runner on both sides of the street: what stands beside it exists mirrored, too."""
    return told['min'][0] > -24 and told['max'][0] > 24 or name.startswith('run_')


def check(facts, things):
    """The measures the game's rules rest on."""
    size = lambda n: [round(b - a, 1) for a, b in zip(facts[n]['min'], facts[n]['max'])]
    for city in ('temple', 'hall', 'dawn'):
        for n in ('jump', 'soft', 'low', 'roll', 'ramp'):
            n = '%s_%s' % (city, n)
            assert size(n)[0] <= 19.8 and facts[n]['min'][2] > -0.7, (n, size(n))
            assert n[-4:] not in ('jump', 'soft') or 8 < facts[n]['max'][1] <= 10.05, (n, size(n))
            assert n[-3:] != 'low' or 4 <= facts[n]['max'][1] <= 8, (n, size(n))
            assert n[-4:] != 'roll' or facts[n]['max'][1] >= 36, (n, size(n))
    for n in [n for n in things if n.split('_')[1] in ('ram', 'idol', 'wagon')]:
        w, h, l = size(n)
        assert w <= 17.8 and abs(h - 26) < 0.2 and 58 <= l <= 60.7 and facts[n]['min'][2] > -0.7, (n, size(n))
    low = lambda piece, half: min(p.y for f in piece.faces for p in f.p if abs(p.x) < half)
    for make in (temple.duck_gate, dawn.roll_gate):
        assert low(make(), 6.5) >= 8
    for make in (temple.gate, hall.gate, dawn.gate, temple.vines_across, dawn.lantern_line):
        assert low(make(), 30) >= 70, (make, low(make(), 30))
    for module in (temple, hall, dawn):              # side pieces stand at x = 44: nothing may reach over the lanes
        for n in module.ALL:
            if facts[n].get('long', 240) < 240:
                assert min(p.x for f in module.ALL[n]().faces for p in f.p if p.y < 70) > -13, n
