#!/usr/bin/env python3
"""Opens every model and checks that the engine can draw it: one layout of vertices, fewer than 65536 of them in a mesh,
and colours that exist in the palette. Needs nothing but Python."""
import glob
import json
import os
import struct
import sys

sys.dont_write_bytecode = True
sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), 'tools'))
import palette

MODELS = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', 'assets', 'Models')
RIGID = dict(POSITION=(5126, 'VEC3'), NORMAL=(5120, 'VEC3'), TEXCOORD_0=(5123, 'VEC2'), COLOR_0=(5121, 'VEC4'))
SKINNED = dict(RIGID, JOINTS_0=(5121, 'VEC4'), WEIGHTS_0=(5121, 'VEC4'))
KNOWN = {(col, line) for line, (_, row) in enumerate(palette.ROWS) for col in range(len(row))}


def faults(path):
    with open(path, 'rb') as f:
        raw = f.read()
    size = struct.unpack_from('<I', raw, 12)[0]
    doc, blob = json.loads(raw[20:20 + size]), memoryview(raw)[28 + size:]
    for mesh in doc.get('meshes', []):               # a file of clips has none
        if len(mesh['primitives']) != 1:
            yield f"{mesh['name']}: {len(mesh['primitives'])} primitives"
        for part in mesh['primitives']:
            has = {name: doc['accessors'][i] for name, i in part['attributes'].items()}
            if 'reach' not in mesh.get('extras', {}):
                yield f"{mesh['name']}: not finished (art/build.sh finish)"
                continue
            if {name: (a['componentType'], a['type']) for name, a in has.items()} != (SKINNED if 'JOINTS_0' in has else RIGID):
                yield f"{mesh['name']}: another layout of vertices"
                continue
            count, indices = has['POSITION']['count'], doc['accessors'][part['indices']]
            if count >= 65536 or indices['componentType'] != 5123:
                yield f"{mesh['name']}: {count} vertices"
            places = doc['bufferViews'][indices['bufferView']]
            if max(blob[places['byteOffset']:places['byteOffset'] + places['byteLength']].cast('H')) >= count:
                yield f"{mesh['name']}: a triangle without a corner"
            if doc['materials'][part['material']]['name'] != 'picture':
                view = doc['bufferViews'][has['TEXCOORD_0']['bufferView']]
                uv, step = blob[view['byteOffset'] + has['TEXCOORD_0']['byteOffset']:view['byteOffset'] + view['byteLength']], view['byteStride']
                used = {(u >> 4, v >> 3) for u, v in set(zip(uv[1::step], uv[3::step]))}          # high bytes: 16 columns, 32 lines
                if used - KNOWN:
                    yield f"{mesh['name']}: places outside the palette {sorted(used - KNOWN)}"


if __name__ == '__main__':
    files = sorted(glob.glob(MODELS + '/*/*.glb'))
    bad = [f'{os.path.relpath(f, MODELS)}: {text}' for f in files for text in faults(f)]
    listed = {f"{m['group']}/{m['name']}" for m in json.load(open(MODELS + '/models.json'))}
    there = {os.path.relpath(f, MODELS)[:-4] for f in files}
    bad += [f'{name}: only in {"models.json" if name in listed else "the folder"}' for name in sorted(listed ^ there)]
    print('\n'.join(bad + [f'{len(files)} models, {len(bad)} faults']))
    sys.exit(bool(bad) or not files)
