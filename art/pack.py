#!/usr/bin/python3
"""Brings freshly built models into the stock: pack.py <folder with GLBs> <group>

Every mesh gets the one small layout the engine draws (see LAYOUT), equal vertices become one, and textures are dropped:
the engine has loaded the palette already. The group's entries of models.json are renewed.
"""
import json
import os
import struct
import sys

import numpy as np

ASSETS = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', 'assets', 'Models')
KIND = {5120: np.int8, 5121: np.uint8, 5122: np.int16, 5123: np.uint16, 5125: np.uint32, 5126: np.float32}
WIDE = dict(SCALAR=1, VEC2=2, VEC3=3, VEC4=4, MAT4=16)
# attribute: component type, columns stored (a multiple of four bytes), columns meant, normalised
LAYOUT = dict(POSITION=(5126, 3, 3, False), NORMAL=(5120, 4, 3, True), TEXCOORD_0=(5123, 2, 2, True), COLOR_0=(5121, 4, 4, True),
              JOINTS_0=(5121, 4, 4, False), WEIGHTS_0=(5121, 4, 4, True))


def read(path):
    raw = open(path, 'rb').read()
    size = struct.unpack_from('<I', raw, 12)[0]
    return json.loads(raw[20:20 + size]), raw[28 + size:]


def rows(doc, blob, index):
    """An accessor as an array; normalised whole numbers become fractions."""
    a = doc['accessors'][index]
    view, kind, wide = doc['bufferViews'][a['bufferView']], np.dtype(KIND[a['componentType']]), WIDE[a['type']]
    start = view.get('byteOffset', 0) + a.get('byteOffset', 0)
    step = view.get('byteStride', wide * kind.itemsize)
    out = np.ndarray((a['count'], wide), kind, blob, start, (step, kind.itemsize))
    return out / np.float64(np.iinfo(kind).max) if a.get('normalized') else out.copy()


def stored(name, values):
    code, wide, _, normal = LAYOUT[name]
    if name == 'WEIGHTS_0':                            # bytes that add up to 255, or the mesh would shrink a little
        part = np.floor(values / values.sum(1, keepdims=True) * 255)
        part[np.arange(len(part)), part.argmax(1)] += 255 - part.sum(1)
        return part.astype(np.uint8)
    if normal:
        values = np.round(np.clip(values, -1, 1) * np.iinfo(KIND[code]).max)
    values = values.astype(KIND[code]) + KIND[code](0)
    return np.pad(values, ((0, 0), (0, wide - values.shape[1]))) if values.shape[1] < wide else values[:, :wide]


class Blob:
    def __init__(self):
        self.data, self.views, self.accessors = bytearray(), [], []

    def put(self, array, kind, code, target=None, **more):
        view = dict(buffer=0, byteOffset=len(self.data), byteLength=array.nbytes)
        if target:
            view['target'] = target
        if target == 34962:
            view['byteStride'] = array.strides[0]
        self.views.append(view)
        self.data += array.tobytes() + b'\0' * (-array.nbytes % 4)
        self.accessors.append(dict(bufferView=len(self.views) - 1, componentType=code, count=len(array), type=kind, **more))
        return len(self.accessors) - 1


def pack(source, target, place=None):
    """`place` may move the texture places of a mesh: place(uvs) -> uvs."""
    doc, old = read(source)
    blob, moved = Blob(), {}
    names = [m['name'] for m in doc['materials']]

    def keep(index):
        if index not in moved:
            a = doc['accessors'][index]
            more = {k: a[k] for k in ('min', 'max', 'normalized') if k in a}
            moved[index] = blob.put(np.ascontiguousarray(rows({**doc, 'accessors': [{**a, 'normalized': False}]}, old, 0)), a['type'], a['componentType'], **more)
        return moved[index]
    for mesh in doc['meshes']:
        for part in mesh['primitives']:
            has = {}
            for name in LAYOUT:
                if name in part['attributes']:
                    values = rows(doc, old, part['attributes'][name])
                    if name == 'TEXCOORD_0' and place and names[part['material']] != 'picture':
                        values = place(values)
                    has[name] = stored(name, values)
            whole = np.hstack([np.ascontiguousarray(v).view(np.uint8).reshape(len(v), -1) for v in has.values()])
            _, first, same = np.unique(whole.view([('', whole.dtype, whole.shape[1])]).ravel(), return_index=True, return_inverse=True)
            order = np.argsort(first)                  # vertices stay in the order in which they are first used
            rank = np.empty(len(order), int)
            rank[order] = np.arange(len(order))
            index = rank[same.ravel()][rows(doc, old, part['indices'])[:, 0]]
            assert len(first) < 65536, source
            for name, values in has.items():
                code, _, wide, normal = LAYOUT[name]
                values = np.ascontiguousarray(values[first[order]])
                more = dict(min=values.min(0).tolist(), max=values.max(0).tolist()) if name == 'POSITION' else dict(normalized=True) if normal else {}
                part['attributes'][name] = blob.put(values, 'VEC%d' % wide, code, 34962, **more)
            part['attributes'] = {name: part['attributes'][name] for name in has}
            part['indices'] = blob.put(index.astype(np.uint16), 'SCALAR', 5123, 34963)
    for skin in doc.get('skins', ()):
        skin['inverseBindMatrices'] = keep(skin['inverseBindMatrices'])
    for clip in doc.get('animations', ()):
        for sampler in clip['samplers']:
            sampler['input'], sampler['output'] = keep(sampler['input']), keep(sampler['output'])
    for gone in ('images', 'textures', 'samplers'):
        doc.pop(gone, None)
    doc['materials'] = [dict(name=n) for n in names]
    doc['extensionsUsed'] = doc['extensionsRequired'] = ['KHR_mesh_quantization']
    doc.update(accessors=blob.accessors, bufferViews=blob.views, buffers=[dict(byteLength=len(blob.data))])
    text = json.dumps(doc, separators=(',', ':')).encode()
    text += b' ' * (-len(text) % 4)
    with open(target, 'wb') as f:
        f.write(struct.pack('<4sII', b'glTF', 2, 28 + len(text) + len(blob.data)) + struct.pack('<I4s', len(text), b'JSON') + text
                + struct.pack('<I4s', len(blob.data), b'BIN\0') + blob.data)


def renew(group, facts):
    """Puts {name: what the generator tells} into the one list of models."""
    path = os.path.join(ASSETS, 'models.json')
    old = json.load(open(path)) if os.path.exists(path) else []
    old = [m for m in old if m['group'] != group or m['name'] not in facts]
    new = [dict(name=n, group=group, kind=f.pop('group'), **f) for n, f in facts.items()]
    lines = [json.dumps(m) for m in sorted(old + new, key=lambda m: (m['group'], m['name']))]
    with open(path, 'w') as f:
        f.write('[\n  ' + ',\n  '.join(lines) + '\n]\n')


if __name__ == '__main__':
    folder, group = sys.argv[1:]
    out = os.path.join(ASSETS, group)
    os.makedirs(out, exist_ok=True)
    facts = json.load(open(folder + '/models.json')) if os.path.exists(folder + '/models.json') else {}
    built = [f[:-4] for f in sorted(os.listdir(folder)) if f.endswith('.glb')]
    for name in built:
        pack(f'{folder}/{name}.glb', f'{out}/{name}.glb')
    renew(group, {n: facts[n] for n in built if n in facts})
    print(f'{group}: {len(built)} models')
