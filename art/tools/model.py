"""From shapes to a model: triangles, baked shade in the vertex colours, palette places, named parts, bones and clips.

Vertex colours: red, green and blue are the baked shade. Alpha 255 is an ordinary surface, less means that it shines by
itself. glTF is right-handed, so x changes its sign here; the game's loader turns it back. Props are drawn as the viewer
sees them, with x as glTF wants it already: for them `mirror` is off.
"""
from math import cos, pi, radians, sin, sqrt

import numpy as np
from mathutils import Euler, Vector
from mathutils.bvhtree import BVHTree

import glb
import palette
from shape import Face, Fade, Shape

FPS = 30
RAYS = [(sqrt((i + 0.5) / 48), 2 * pi * i * 0.618034, sqrt(1 - (i + 0.5) / 48)) for i in range(48)]


def curve(t, *keys):
    """Soft line through (time, value) keys, flat at both ends, never past a key."""
    if t <= keys[0][0]:
        return keys[0][1]
    for i in range(len(keys) - 1):
        (a, p), (b, q) = keys[i], keys[i + 1]
        if t <= b:
            def slope(j):
                if j == 0 or j == len(keys) - 1:
                    return 0
                (u, f), (_, g), (v, h) = keys[j - 1], keys[j], keys[j + 1]
                return 0 if (g - f) * (h - g) <= 0 else (h - f) / (v - u)
            k, l = (t - a) / (b - a), b - a
            return (2 * k ** 3 - 3 * k * k + 1) * p + (k ** 3 - 2 * k * k + k) * l * slope(i) + (3 * k * k - 2 * k ** 3) * q + (k ** 3 - k * k) * l * slope(i + 1)
    return keys[-1][1]


def whole(lo=0.5, hi=0.5):
    """Fade for flat floors: their faces are left in one piece."""
    fade = Fade(lo, hi)
    fade.whole = True
    return fade


class Tone:
    """Colour gradient by any rule: fn(place, normal) -> 0 (deep) to 1 (light)."""
    sky = lo = hi = 0

    def __init__(self, fn):
        self.fn = fn


class Part:
    def __init__(self, name, shape, pivot=(0, 0, 0), bone=None, shade=1.0, bake='', picture=None):
        self.name, self.shape, self.pivot, self.bone = name, shape, Vector(pivot), bone
        self.shade, self.bake, self.picture = shade, bake, picture


class Model:
    """A piece made of named parts that the game may turn around their pivots, or a rig.

    bones: {name: (parent, place)}, parents first. clips: {name: (seconds, pose)}, pose(time) -> {bone: (turn, move, size)};
    turn is in degrees round x, y, z, applied in the order of `turns`, size a number or three.
    """
    turns = 'ZXY'

    def __init__(self, bones=None, clips=None, parts=()):
        self.bones, self.clips, self.parts = bones, clips or {}, list(parts)

    def add(self, *shapes, name=None, bone=None, pivot=(0, 0, 0), shade=1.0, bake='', picture=None):
        """bone: a name, or place -> {bone: weight}. shade: how dark baked shade may get (0 none).
        bake: parts with different words here throw no baked shade on each other (things that open).
        picture: (x0, y0, x1, y1), the part then has its own material and texture, 0..1 over that field."""
        for s in shapes:
            self.parts.append(Part(name, s, pivot, bone or (next(iter(self.bones)) if self.bones else None), shade, bake, picture))
        return self


def spot(p):
    return round(p.x, 3), round(p.y, 3), round(p.z, 3)


def framed(f, clear):
    """Cuts a frame into a big flat face and notes its inner corners as unshaded.
    Without it the shade baked at the outer corners would darken the whole wall."""
    p = f.p
    if len(p) != 4 or getattr(f.fade, 'whole', False) or (f.n[0] - f.n[1]).length + (f.n[0] - f.n[2]).length > 0.01:
        return [f]
    short = min((p[i] - p[i - 1]).length for i in range(4))
    if short < 6:
        return [f]
    w = min(3.5, short * 0.3)
    q = []
    for i in range(4):
        a, b = (p[i - 1] - p[i]).normalized(), (p[(i + 1) % 4] - p[i]).normalized()
        q.append(p[i] + (a + b) * w)
        clear.add(spot(q[-1]))
    out = [Face(q, f.n, f.c, f.fade)]
    for i in range(4):
        j = (i + 1) % 4
        out.append(Face([p[i], p[j], q[j], q[i]], f.n, f.c, f.fade))
    return out


def triangles(shape, clear):
    """[(corner, corner, corner)], a corner is (place, normal, colour, place in the colour's gradient)."""
    spans = {}
    for f in shape.faces:
        lo, hi = spans.get(id(f.fade), (1e9, -1e9))
        spans[id(f.fade)] = min(lo, *(p.y for p in f.p)), max(hi, *(p.y for p in f.p))
    out = []
    for f in (g for s in shape.faces for g in framed(s, clear)):
        lo, hi = spans[id(f.fade)]
        rule = getattr(f.fade, 'fn', None)
        corners = []
        for p, n in zip(f.p, f.n):
            if rule:
                t = rule(p, n)
            else:
                t = (p.y - lo) / (hi - lo) if hi - lo > 0.25 else 0.5
                t += (n.y * 0.5 + 0.5 - t) * f.fade.sky
                t = f.fade.lo + (f.fade.hi - f.fade.lo) * t
            corners.append((p, n, f.c, t))
        for i in range(1, len(corners) - 1):
            a, b, c = corners[0], corners[i], corners[i + 1]
            g = (b[0] - a[0]).cross(c[0] - a[0])
            if g.length > 1e-7:
                out.append((a, b, c) if g.dot(a[1] + b[1] + c[1]) > 0 else (a, c, b))
    return out


def occlusion(tris, clear, reach, ground, strength, least):
    """Grey value for each (place, normal); `ground`: the piece stands on a floor at y = 0."""
    verts = [c[0] for t in tris for c in t]
    tree = BVHTree.FromPolygons(verts, [(i, i + 1, i + 2) for i in range(0, len(verts), 3)])
    middle = {}
    key = lambda p, n: (*spot(p), round(n.x, 2), round(n.y, 2), round(n.z, 2))
    for t in tris:
        m = (t[0][0] + t[1][0] + t[2][0]) / 3
        for p, n, *_ in t:
            s = middle.setdefault(key(p, n), [Vector((0, 0, 0)), 0, p, n])
            s[0] += m
            s[1] += 1
    grey = {}
    for k, (total, count, p, n) in middle.items():
        if k[:3] in clear:
            grey[k] = 0.97
            continue
        pull = (total / count - p)
        start = p + n * 0.06 + pull * min(0.25, 0.5 / max(0.01, pull.length))
        side = n.cross(Vector((0, 1, 0)) if abs(n.y) < 0.9 else Vector((1, 0, 0))).normalized()
        up = side.cross(n)
        hit = 0.0
        for r, a, h in RAYS:
            d = side * (r * cos(a)) + up * (r * sin(a)) + n * h
            far = tree.ray_cast(start, d, reach)[3]
            block = 1 - far / reach if far is not None else 0
            if ground and d.y < -0.01:
                g = start.y / -d.y
                if 0 <= g < reach:
                    block = max(block, (1 - g / reach) * 0.75)
            hit += block
        grey[k] = max(least, 1 - strength * (hit / len(RAYS)) ** 0.85)
    return lambda p, n: grey[key(p, n)]


SURFACES = dict(water=('water', 'water_side', 'water_canal', 'sea'), metal=('coin', 'coin_star', 'gem', 'gem_', 'mine_gems_'), light=('light_cone', 'light_pool', 'light_search', 'light_shaft'))


def surface(name, light):
    """What the engine's shader makes of the piece; a name that ends with _ stands for all that begin so."""
    for kind, names in SURFACES.items():
        if name in names or any(n[-1] == '_' and name.startswith(n) for n in names):
            return kind
    return 'light' if light else 'palette'


def write(path, thing, reach=10.0, ground=True, strength=0.95, least=0.38, light=False, mirror=True):
    """thing: a Shape, a list of Parts, {name: (Shape, pivot)} or a Model. light: drawn additively, without shade. Answers with its measures."""
    name = path.split('/')[-1][:-4]
    if isinstance(thing, dict):                            # parts that come apart: none throws baked shade on another
        thing = [Part(n, s, pivot, bake=n) for n, (s, pivot) in thing.items()]
    model = thing if isinstance(thing, Model) else Model(parts=[Part(name, thing)] if isinstance(thing, Shape) else thing)
    flip = np.array([-1 if mirror else 1, 1, 1])
    clear = set()
    cut = [(p, triangles(p.shape, clear)) for p in model.parts]
    grey = {}
    for b in {p.bake for p in model.parts}:
        grey[b] = (lambda p, n: 1) if light else occlusion([t for p, ts in cut if p.bake == b for t in ts], clear, reach, ground, strength, least)
    at = {b: i for i, b in enumerate(model.bones or ())}
    blob, meshes, nodes, pivots, count, verts, ends = glb.Blob(), [], [], {}, 0, 0, []
    for node in dict.fromkeys(p.name or name for p in model.parts):
        mine = [(p, ts) for p, ts in cut if (p.name or name) == node]
        pivot, picture = mine[0][0].pivot, mine[0][0].picture
        has = dict(POSITION=[], NORMAL=[], TEXCOORD_0=[], COLOR_0=[])
        if at:
            has.update(JOINTS_0=[], WEIGHTS_0=[])
        for part, ts in mine:
            for a, b, c in ts:
                for p, n, colour, t in (a, c, b) if mirror else (a, b, c):        # a mirrored x turns the winding round
                    has['POSITION'].append(p)
                    has['NORMAL'].append(n.normalized())
                    has['TEXCOORD_0'].append(palette.uv(colour, t) if not picture else ((p.x - picture[0]) / (picture[2] - picture[0]), 1 - (p.y - picture[1]) / (picture[3] - picture[1])))
                    has['COLOR_0'].append((*[1 - (1 - grey[part.bake](p, n)) * part.shade] * 3, 1 - palette.GLOW.get(colour, 0)))
                    if at:
                        w = {part.bone: 1} if isinstance(part.bone, str) else part.bone if isinstance(part.bone, dict) else part.bone(p)
                        w = sorted(((k, at[b]) for b, k in w.items() if k > 0.004), reverse=True)[:4]
                        w += [(0, 0)] * (4 - len(w))
                        has['JOINTS_0'].append([b for _, b in w])
                        has['WEIGHTS_0'].append([k for k, _ in w])
            count += len(ts)
        has = {k: np.array([tuple(row) for row in v], float) for k, v in has.items()}
        ends += [has['POSITION'].min(0), has['POSITION'].max(0)]
        has['POSITION'] = (has['POSITION'] - (0 if at else np.array(pivot))) * flip
        has['NORMAL'] = has['NORMAL'] * flip
        primitive, n = blob.primitive(has, 1 if picture else 0)
        verts += n
        meshes.append(dict(name=node, primitives=[primitive]))
        place = {'skin': 0} if at else {'translation': [round(float(v), 4) + 0.0 for v in np.array(pivot) * flip]} if pivot.length else {}
        nodes.append(dict(name=node, mesh=len(meshes) - 1, **place))
        pivots[node] = [round(v, 2) + 0.0 for v in pivot]
    doc = dict(scenes=[dict(nodes=list(range(len(nodes))))], nodes=nodes, meshes=meshes,
               materials=[dict(name=surface(name, light))] + [dict(name='picture')] * any(p.picture for p in model.parts))
    if at:
        skeleton(doc, blob, model, flip)
    glb.save(path, doc, blob)
    side = 1 if mirror else -1                             # measures are in the game's axes
    lo, hi = np.min(ends, 0), np.max(ends, 0)
    if side < 0:
        lo[0], hi[0] = -hi[0], -lo[0]
    facts = dict(triangles=count, vertices=verts, min=[round(float(v), 2) + 0.0 for v in lo], max=[round(float(v), 2) + 0.0 for v in hi])
    if hasattr(thing, 'long'):
        facts['long'] = thing.long                         # room it takes in a row
    if light:
        facts['light'] = True
    if at:
        facts.update(**(dict(parts=list(pivots)) if len(pivots) > 1 else {}), bones=list(model.bones), clips={k: round(v[0], 2) for k, v in model.clips.items()})
    elif len(pivots) > 1:
        facts['parts'] = {k: [side * x + 0.0, y, z] for k, (x, y, z) in pivots.items()}
    return facts


def skeleton(doc, blob, model, flip):
    first, at, rest = len(doc['nodes']), {}, {}
    for i, (bone, (parent, place)) in enumerate(model.bones.items()):
        at[bone] = first + i
        rest[bone] = np.array(place, float) - (np.array(model.bones[parent][1], float) if parent else 0)
        doc['nodes'].append(dict(name=bone, translation=[round(float(v), 4) + 0.0 for v in rest[bone] * flip]))
        if parent:
            doc['nodes'][at[parent]].setdefault('children', []).append(at[bone])
        else:
            doc['scenes'][0]['nodes'].append(at[bone])
    inverse = np.tile(np.eye(4), (len(at), 1, 1))
    inverse[:, 3, :3] = [-np.array(place, float) * flip for _, place in model.bones.values()]
    doc['skins'] = [dict(joints=list(at.values()), inverseBindMatrices=blob.put(inverse.reshape(-1, 16), 'MAT4'), skeleton=first)]
    doc['animations'], clocks = [], {}
    swing = np.array([1, flip[0], flip[0], 1])             # a mirrored x turns rotations round y and z the other way
    for clip, (seconds, pose) in model.clips.items():
        n = max(1, round(seconds * FPS))
        if n not in clocks:
            clocks[n] = blob.put(np.arange(n + 1)[:, None] / FPS, 'SCALAR', min=[0], max=[n / FPS])
        frames = [pose(k / FPS) for k in range(n + 1)]
        anim = dict(name=clip, samplers=[], channels=[])
        for bone in model.bones:
            keys = dict(rotation=[], translation=[], scale=[])
            for f in frames:
                turn, move, size = (tuple(f.get(bone, ())) + (None,) * 3)[:3]
                q = Euler([radians(a) for a in turn or (0, 0, 0)], model.turns).to_quaternion()
                q = np.array((q.x, q.y, q.z, q.w)) * swing
                keys['rotation'].append(-q if keys['rotation'] and keys['rotation'][-1] @ q < 0 else q)
                keys['translation'].append((rest[bone] + (move or (0, 0, 0))) * flip)
                keys['scale'].append((size,) * 3 if isinstance(size, (int, float)) else size or (1, 1, 1))
            for what, still in dict(rotation=(0, 0, 0, 1), translation=rest[bone] * flip, scale=(1, 1, 1)).items():
                values = np.array(keys[what], float)
                if np.abs(values - still).max() > 1e-4:
                    anim['samplers'].append(dict(input=clocks[n], output=blob.put(values, 'VEC%d' % values.shape[1]), interpolation='LINEAR'))
                    anim['channels'].append(dict(sampler=len(anim['samplers']) - 1, target=dict(node=at[bone], path=what)))
        doc['animations'].append(anim)
