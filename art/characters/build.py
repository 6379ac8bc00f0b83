"""Builds the characters: blender -b --factory-startup -P build.py -- [character[:costume] ...]   See README.md."""
import importlib
import json
import os
import sys
import time

HERE = os.path.dirname(os.path.abspath(__file__))
sys.dont_write_bytecode = True
sys.path[:0] = [HERE, os.path.join(HERE, '..', 'tools')]
import bpy
import numpy as np

import blend
import body
import cast
import clips
import export
import face
import glb
import motion
import palette
import parts
import styles
from sdf import v


def meshes(B, outfit):
    """-> {mesh name: arrays}: body, outfit, eyes_open, eyes_closed and whatever a costume names itself."""
    h, z = v(*B.s['head']), B.s['head_s']
    tip = B.s.get('ear_tip', lambda P: P[:, 1] > h[1] + 2.4 * z)      # thin: needs small triangles
    dense = lambda P: (1 - .45 * np.exp(-(B.crisp(P) / .2) ** 2) * (P[:, 2] > 1)
                       - .3 * np.exp(-np.clip(B.mouth_hole(P), 0, 9) ** 2 * 20) - .45 * tip(P))
    shade = lambda P: np.clip((h[1] + 1.9 * z - P[:, 1]) / (3.6 * z), 0, 1)
    head = parts.make(B.head_f, h - 5, h + 5, B.s['fur'], B.head_paint, lambda P: B.weights(P, 'head ear core'), shade, dense=dense, lmax=.66, eps=B.s.get('coarse', .021))
    parts.open_hole(head, B.mouth_hole, .16)
    for e in B.extras:
        if getattr(e, 'covers', False):
            parts.drop_hidden(head, e.field, .06)
    clothes = []
    for c in outfit(B):
        clothes += c if isinstance(c, list) else [c]
    limbs = parts.make(B.limbs, (-6, -.3, -7), (6, max(B.J['head'][1] + .4, max(p[1] + p[3] for p in B.s['tail']) + .3), 5), B.s['fur'], B.limb_paint, lambda P: B.weights(P, 'core arm leg tail'), h=.12, eps=.026,
                       grad=lambda P: np.clip((B.s['shoulder'] + .5 - P[:, 1]) / 6, 0, 1))
    for c in clothes:
        if getattr(c, 'over_head', False):
            parts.drop_hidden(head, c.field, .08)
        if getattr(c, 'covers', False):
            f = c.field
            parts.drop_hidden(limbs, f, .02 if getattr(c, 'tight', False) else .07)
    parts.drop_hidden(limbs, B.skull, .12)
    cover = [c for c in clothes if getattr(c, 'covers', False)]
    for a in cover:
        for b in cover:
            if a is not b:
                parts.drop_hidden(a, b.field, .08)
    op, cl = face.eyes(B)
    for p in op + cl:
        if B.s['fur'] in p.C:
            p.grad = shade
    skin = [head, limbs] + B.extras + face.brows(B) + face.mouth(B)
    fs = [B.all] + [c.field for c in clothes if getattr(c, 'covers', False)]

    def world(P, side=None):
        d = fs[0](P)
        for f in fs[1:]:
            d = np.minimum(d, f(P))
        # a leg is not darkened by its twin, or its inside would look dirty in every step
        if side is not None:
            d = np.where((P[:, 0] * side < .04) & (P[:, 1] < B.s['hip'] - .5), 9, d)
        return d
    B.log = {'head': len(head.F), 'limbs': len(limbs.F), 'extras': [len(e.F) for e in B.extras], 'clothes': [len(c.F) for c in clothes]}
    sets = {'body': skin, 'outfit': clothes, 'eyes_open': op, 'eyes_closed': cl}
    for c in [c for c in clothes if getattr(c, 'mesh', None)]:      # a part that is to be a mesh of its own
        clothes.remove(c)
        sets.setdefault(c.mesh, []).append(c)
    return {n: parts.join(p, world, body.BONES) for n, p in sets.items() if p}


OUT = os.path.normpath(os.path.join(HERE, '..', '..', 'out', 'characters'))         # what look.py and check.py read
STOCK = os.path.join(glb.MODELS, 'Characters')
WHO = ('quillo', 'bexel', 'tamsy')


def costume(who, name):
    """outfits/<who>_<name>.py, or outfits/any_<name>.py that fits everybody."""
    for n in (who, 'any'):
        if os.path.exists(os.path.join(HERE, 'outfits', '%s_%s.py' % (n, name))):
            return importlib.import_module('outfits.%s_%s' % (n, name))
    raise SystemExit('no costume %s for %s' % (name, who))


def build(who, name='base'):
    t0 = time.time()
    bpy.ops.wm.read_factory_settings(use_empty=True)
    bpy.context.scene.render.fps = motion.FPS
    png = os.path.join(glb.MODELS, 'palette.png')
    palette.write(png)
    B = getattr(cast, who)()
    look = costume(who, name)
    if hasattr(look, 'prepare'):             # fur, hair, ears, tail: before the body is made
        look.prepare(B)
    names = getattr(look, 'NAMES', {})       # other names for meshes: {'body': 'Body_chicken'}
    sets = {names.get(n, n): a for n, a in meshes(B, look.wear).items()}
    rig = export.armature(B, who)
    obs = [rig]
    for n, a in sets.items():
        o = blend.mesh_object(n, a, body.BONES, png)
        o.parent = rig
        o.modifiers.new('rig', 'ARMATURE').object = rig
        obs.append(o)
    info = {}
    if name == 'base':                       # costumes share the base file's clips
        st = styles.STYLE[who]
        R = motion.Rig(B, st)
        for n, c in clips.CLIPS.items():
            sec = c['seconds'] or round(st['run'] * c.get('strides', 1)) / motion.FPS
            fr = motion.bake(R, c['make'](st), sec, c['loop'], c.get('ghost'))
            export.action(rig, B, n, fr, c.get('only'))
            info[n] = dict(seconds=round(sec, 4), loop=c['loop'], **{k: c[k] for k in ('steps', 'only', 'hold') if k in c})
            if 'size' in c:
                info[n]['size'] = round(c['size'](st), 3)
    path = os.path.join(OUT, who + ('' if name == 'base' else '_' + name) + '.glb')
    export.save(path, obs)
    ms = export.finish(path, info)
    tri = sum(m['triangles'] for m in ms if m['name'] != 'eyes_closed')
    J = B.J
    data = dict(character=who, costume=name, triangles=tri, bones=len(body.BONES), height=round(float(max(a['V'][:, 1].max() for a in sets.values())), 2), meshes=ms,
                sockets={k: dict(bone=b, at=[round(float(x), 3) for x in p]) for k, b, p in (
                    ('hand', 'hand_R', J['hand_R'] + (B.E['hand_R'] - J['hand_R']) * .6), ('hand_L', 'hand_L', J['hand_L'] + (B.E['hand_L'] - J['hand_L']) * .6), ('face', 'head', v(*B.s['head'])), ('back', 'chest', v(0, J['chest'][1], -B.s['chest'][2] - .25)),
                    ('head', 'head', v(*B.s['head']) + v(0, 1.9 * B.s['head_s'], 0)), ('foot_L', 'foot_L', v(J['foot_L'][0], 0, B.foot_c[2])),
                    ('foot_R', 'foot_R', v(J['foot_R'][0], 0, B.foot_c[2])))}, clips=info)
    stem = os.path.basename(path)[:-4]
    for folder in (OUT, STOCK):
        with open(f'{folder}/{stem}.json', 'w') as f:
            json.dump(data, f, indent=1)
    glb.pack(path, f'{STOCK}/{stem}.glb')
    glb.enlist('Characters', {stem: dict(kind=name, triangles=tri, height=data['height'], parts=[m['name'] for m in ms])})
    print('%s: %d triangles shown, %d bones, %d clips, %.0f KB, %.0f s' % (os.path.basename(path), tri, len(body.BONES), len(info), os.path.getsize(path) / 1024, time.time() - t0))


if __name__ == '__main__':
    palette.use('characters')
    os.makedirs(OUT, exist_ok=True)
    for a in (sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []) or WHO:
        build(*a.split(':'))
