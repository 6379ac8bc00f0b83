"""Reads and writes the game's GLBs. All meshes have the one small layout that the engine draws (see LAYOUT); equal
vertices become one; there are no textures in the files, because the engine has loaded the palette already."""
import fcntl
import json
import os
import struct

import numpy as np

ASSETS = os.path.normpath(os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'assets'))
MODELS = os.path.join(ASSETS, 'Models')
KIND = {5120: np.int8, 5121: np.uint8, 5122: np.int16, 5123: np.uint16, 5125: np.uint32, 5126: np.float32}
WIDE = dict(SCALAR=1, VEC2=2, VEC3=3, VEC4=4, MAT4=16)
# attribute: component type, columns, normalised. A row is filled up to whole groups of four bytes.
LAYOUT = dict(POSITION=(5126, 3, False), NORMAL=(5120, 3, True), TEXCOORD_0=(5123, 2, True), COLOR_0=(5121, 4, True),
              JOINTS_0=(5121, 4, False), WEIGHTS_0=(5121, 4, True))


def read(path):
    with open(path, 'rb') as f:
        raw = f.read()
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
    code, wide, normal = LAYOUT[name]
    values = np.asarray(values, float)[:, :wide]
    assert np.isfinite(values).all(), f'{name} has holes'
    if name == 'POSITION':
        values = values.round(4)
    if name == 'WEIGHTS_0':                            # bytes that add up to 255, or the mesh would shrink a little
        part = np.floor(values / values.sum(1, keepdims=True) * 255)
        part[np.arange(len(part)), part.argmax(1)] += 255 - part.sum(1)
        return part.astype(np.uint8)
    if normal:
        values = np.round(np.clip(values, -1, 1) * np.iinfo(KIND[code]).max)
    values = values.astype(KIND[code]) + KIND[code](0)
    return np.pad(values, ((0, 0), (0, -values.nbytes // len(values) % 4 // values.itemsize)))


class Blob:
    def __init__(self):
        self.data, self.views, self.accessors = bytearray(), [], []

    def put(self, array, kind, code=5126, target=None, **more):
        array = np.ascontiguousarray(array, KIND[code])
        view = dict(buffer=0, byteOffset=len(self.data), byteLength=array.nbytes)
        if target:
            view['target'] = target
        if target == 34962:
            view['byteStride'] = array.strides[0]
        self.views.append(view)
        self.data += array.tobytes() + b'\0' * (-array.nbytes % 4)
        self.accessors.append(dict(bufferView=len(self.views) - 1, componentType=code, count=len(array), type=kind, **more))
        return len(self.accessors) - 1

    def primitive(self, attributes, material=0, index=None):
        """Triangles from {attribute: values}, three rows each, or as `index` names them. Returns (primitive, vertices)."""
        has = {name: stored(name, attributes[name]) for name in LAYOUT if name in attributes}
        whole = np.hstack([np.ascontiguousarray(v).view(np.uint8).reshape(len(v), -1) for v in has.values()])
        _, first, same = np.unique(whole.view([('', whole.dtype, whole.shape[1])]).ravel(), return_index=True, return_inverse=True)
        order = np.argsort(first)                      # vertices stay in the order in which they are first used
        rank = np.empty(len(order), int)
        rank[order] = np.arange(len(order))
        index = rank[same.ravel()] if index is None else rank[same.ravel()][index]
        assert len(first) < 65536, f'{len(first)} vertices'
        part = dict(attributes={}, material=material)
        for name, values in has.items():
            code, wide, normal = LAYOUT[name]
            values = values[first[order]]
            more = dict(min=values.min(0).tolist(), max=values.max(0).tolist()) if name == 'POSITION' else dict(normalized=True) if normal else {}
            part['attributes'][name] = self.put(values, 'VEC%d' % wide, code, 34962, **more)
        part['indices'] = self.put(index, 'SCALAR', 5123, 34963)
        return part, len(first)


def save(path, doc, blob):
    doc.update(asset=dict(version='2.0'), scene=0, extensionsUsed=['KHR_mesh_quantization'], extensionsRequired=['KHR_mesh_quantization'],
               accessors=blob.accessors, bufferViews=blob.views, buffers=[dict(byteLength=len(blob.data))])
    text = json.dumps(doc, separators=(',', ':')).encode()
    text += b' ' * (-len(text) % 4)
    os.makedirs(os.path.dirname(path), exist_ok=True)
    with open(path, 'wb') as f:
        f.write(struct.pack('<4sII', b'glTF', 2, 28 + len(text) + len(blob.data)) + struct.pack('<I4s', len(text), b'JSON') + text
                + struct.pack('<I4s', len(blob.data), b'BIN\0') + blob.data)


def pack(source, target):
    """Brings a GLB from another writer into our layout."""
    doc, old = read(source)
    blob, moved = Blob(), {}

    def keep(index):
        if index not in moved:
            a = doc['accessors'][index]
            moved[index] = blob.put(rows(doc, old, index), a['type'], **{k: a[k] for k in ('min', 'max') if k in a})
        return moved[index]
    for mesh in doc['meshes']:
        mesh['primitives'] = [blob.primitive({name: rows(doc, old, i) for name, i in part['attributes'].items()}, part['material'],
                                             rows(doc, old, part['indices'])[:, 0])[0] for part in mesh['primitives']]
    for skin in doc.get('skins', ()):
        skin['inverseBindMatrices'] = keep(skin['inverseBindMatrices'])
    for clip in doc.get('animations', ()):
        for sampler in clip['samplers']:
            sampler['input'], sampler['output'] = keep(sampler['input']), keep(sampler['output'])
    for gone in ('images', 'textures', 'samplers'):
        doc.pop(gone, None)
    doc['materials'] = [dict(name=m['name']) for m in doc['materials']]
    save(target, doc, blob)


def enlist(group, facts, whole=False):
    """Puts {name: what its generator tells} into models.json. whole: the group has nothing else."""
    new = [dict(name=name, group=group, **told) for name, told in facts.items()]
    with open(os.path.join(MODELS, 'models.json'), 'a+') as f:
        fcntl.flock(f, fcntl.LOCK_EX)                  # several groups may be built at once
        f.seek(0)
        old = [m for m in json.loads(f.read() or '[]') if m['group'] != group or not whole and m['name'] not in facts]
        lines = [json.dumps(m) for m in sorted(old + new, key=lambda m: (m['group'], m['name']))]
        f.truncate(0)
        f.write('[\n  ' + ',\n  '.join(lines) + '\n]\n')
