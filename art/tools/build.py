"""Builds the models of a group: blender -b --factory-startup -P build.py -- <group> [part of a name, or a kind …]"""
import os
import sys
from fnmatch import fnmatch

sys.dont_write_bytecode = True
HERE = os.path.dirname(os.path.abspath(__file__))
group, *only = sys.argv[sys.argv.index('--') + 1:]
sys.path[:0] = [HERE, os.path.join(HERE, '..', group), os.path.join(HERE, '..', 'world')]
import glb
import model
import palette
import stock


def baking(table, name):
    """BAKE of a module: '*' for all its pieces, then the first entry that fits the name."""
    return {**table.get('*', {}), **next((how for key, how in table.items() if key != '*' and fnmatch(name, key)), {})}


palette.use(stock.COLOURS)
palette.write(glb.MODELS + '/palette.png')
facts, things = {}, {}
for kind, module in stock.KINDS.items():
    for name, make in module.ALL.items():
        if only and not any(o in name or o == kind for o in only):
            continue
        things[name] = make()
        told = model.write(f'{glb.MODELS}/{group.title()}/{name}.glb', things[name], mirror=getattr(stock, 'MIRROR', True), **baking(module.BAKE, name))
        facts[name] = dict(kind=kind, **told)
        print(f"{name:24} {told['triangles']:5} triangles", flush=True)
        if getattr(stock, 'twin', lambda *_: False)(name, told):             # the same piece for the left side of the street
            told = model.write(f'{glb.MODELS}/{group.title()}/{name}_left.glb', things[name], mirror=False, **baking(module.BAKE, name))
            facts[name + '_left'] = dict(kind=kind, **told)
glb.enlist(group.title(), facts, whole=not only)
if hasattr(stock, 'extras'):
    stock.extras(f'{glb.MODELS}/{group.title()}')
if not only:
    stock.check(facts, things)
