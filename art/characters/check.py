"""Reads the GLB files back and measures them: blender -b --factory-startup -P check.py"""
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.dont_write_bytecode = True
sys.path[:0] = [HERE, os.path.join(HERE, '..', 'tools')]
import numpy as np

import body
import clips
import export
import look

bad = []


def want(ok, what):
    if not ok:
        bad.append(what)


for who in look.WHO:
    look.begin()
    a = look.Actor(who)
    js, b = export.read(os.path.join(look.OUT, who + '.glb'))
    want(len(js['skins']) == 1, who + ': one skin')
    want(sorted(a.joints) == sorted(body.BONES), who + ': bone names')
    par = {js['nodes'][c]['name']: n['name'] for n in js['nodes'] for c in n.get('children', [])}
    want(all(par[k] == p for k, p in body.PARENT.items() if p), who + ': bone parents')
    tri = sum(len(p['F']) for n, p in a.parts.items() if n != 'eyes_closed')
    want(6000 <= tri <= 9000, who + ': triangles')
    for n, p in a.parts.items():
        want(np.abs(p['G'].sum(1) - 1).max() < 1e-3, '%s %s: weights' % (who, n))
    want(set(a.acts) == set(clips.CLIPS) == {x['name'] for x in js['animations']}, who + ': clip names')
    length = {x['name']: max(js['accessors'][s['input']]['max'][0] for s in x['samplers']) for x in js['animations']}
    out = []
    for n, c in a.info['clips'].items():
        want(abs(length[n] - c['seconds']) < 2e-3, '%s %s: length' % (who, n))
        ys, first = [], None
        for u in np.linspace(0, 1, 21):
            V = np.vstack([v for v, _ in a.skinned(n, u).values()])
            ys.append((V[:, 1].min(), V[:, 1].max()))
            first = V if first is None else first
        ys = np.array(ys)
        if c['loop']:
            want(np.abs(V - first).max() < .02, '%s %s: loop closes' % (who, n))
        out.append('%s %.2f s, y %.1f to %.1f' % (n, length[n], ys[:, 0].min(), ys[:, 1].max()))
        if n == 'roll':
            want(ys[:, 1].max() < 6.5, '%s: roll stays below 6.5 (%.2f)' % (who, ys[:, 1].max()))
        if n in ('Run1', 'idle1'):
            want(ys[:, 0].min() > -.2, '%s %s: feet above ground (%.2f)' % (who, n, ys[:, 0].min()))
    print('%s: %d triangles, %d bones, at most %d bones a point\n  %s' % (who, tri, len(a.joints), max((p['G'] > 0).sum(1).max() for p in a.parts.values()), '\n  '.join(out)))
print('\n'.join('check: FAILED ' + b for b in bad) or 'check: all good')
sys.exit(bool(bad))
