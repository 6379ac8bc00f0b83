"""What the props group is made of, and what must hold so that its pieces fit each other."""
from importlib import import_module

import palette
from dining import ROOM

COLOURS = 'props'
KINDS = {name: import_module(name) for name in ('bags', 'boxes', 'cards', 'cellar', 'dishes', 'courses', 'dining', 'gear', 'keepsakes', 'prizes', 'wardrobe')}
MIRROR = False


def faces(thing):
    return [f for s in getattr(thing, 'parts', [thing]) for f in getattr(s, 'shape', s).faces]


def check(facts, things):
    common = set(palette.cells('common'))
    for name, thing in things.items():
        if name.startswith('dish_'):                        # fits under the cover of the serving plate
            for p in (p for f in faces(thing) for p in f.p):
                r, y = (p.x ** 2 + p.z ** 2) ** 0.5, p.y + 0.8
                assert y <= ROOM[-1][1], (name, y)
                for (r0, y0), (r1, y1) in zip(ROOM, ROOM[1:]):
                    assert not y0 <= y <= y1 or r <= r0 + (r1 - r0) * (y - y0) / (y1 - y0), (name, r, y)
        if facts[name]['kind'] in ('gear', 'keepsakes'):   # seen in every city: only the colours they share
            assert not {f.c for f in faces(thing)} - common, name
        if name.startswith('helmet'):                    # a head has room in it
            assert min(p.length for f in faces(thing) for p in f.p) > 2.75, name
