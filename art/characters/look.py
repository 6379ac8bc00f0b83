"""Pictures of the finished GLB files, read back in: blender -b --factory-startup -P look.py -- [turn faces run sheet sheets camera costume:name]"""
import json
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.dont_write_bytecode = True
sys.path[:0] = [HERE, os.path.join(HERE, '..', 'tools')]
import bpy
import numpy as np
from mathutils import Matrix

if not hasattr(np, 'bool'):          # Blender 3.4's importer still asks newer numpy for it
    np.bool = bool

import blend
import clips
import export
import glb
import motion

OUT = os.path.normpath(os.path.join(HERE, '..', '..', 'out', 'characters'))
WHO = ('quillo', 'bexel', 'tamsy')


class Actor:
    """An imported character that can be copied into the scene in any pose. Skinned here as the game does it."""

    def __init__(self, who, dressed=''):
        path = os.path.join(OUT, who + '.glb')
        before, acts = set(bpy.data.objects), set(bpy.data.actions)
        bpy.ops.import_scene.gltf(filepath=path)
        new = set(bpy.data.objects) - before
        self.rig = next(o for o in new if o.type == 'ARMATURE')
        for o in new:
            o.hide_render = True
        self.acts = {}
        for a in set(bpy.data.actions) - acts:
            self.acts[next(n for n in sorted(clips.CLIPS, key=len, reverse=True) if a.name.startswith(n))] = a
        self.rig.animation_data_create()
        for t in list(self.rig.animation_data.nla_tracks):
            self.rig.animation_data.nla_tracks.remove(t)
        self.info = json.load(open(path[:-4] + '.json'))
        if dressed:                          # a costume file has meshes but no clips
            path = os.path.join(OUT, who + '_' + dressed + '.glb')
        js, b = export.read(path)
        get = lambda i: export.accessor(js, b, i)
        self.joints = [js['nodes'][j]['name'] for j in js['skins'][0]['joints']]
        self.parts = {}
        for n in js['nodes']:
            if 'mesh' in n:
                p = js['meshes'][n['mesh']]['primitives'][0]
                q = {k: get(i) for k, i in p['attributes'].items()}
                F = get(p['indices']).reshape(-1, 3).astype(int)
                uv = q['TEXCOORD_0'].astype(float) * [1, -1] + [0, 1]
                self.parts[n['name']] = dict(V=q['POSITION'].astype(float), N=q['NORMAL'].astype(float), F=F, UV=uv[F], AO=q['COLOR_0'][:, 0].astype(float),
                                             J=q['JOINTS_0'].astype(int), G=q['WEIGHTS_0'].astype(float))

    def matrices(self, clip, u):
        """Joint matrices (moved from rest) of a moment, in game axes."""
        a = self.acts[clip]
        self.rig.animation_data.action = a
        f = a.frame_range[0] + u * (a.frame_range[1] - a.frame_range[0])
        for p in self.rig.pose.bones:
            p.matrix_basis = Matrix()
        self.rig.scale = 1, 1, 1
        bpy.context.scene.frame_set(int(f), subframe=f % 1)
        C4 = np.eye(4)
        C4[:3, :3] = export.C
        size = np.diag([*self.rig.scale, 1])
        return np.array([C4.T @ size @ np.array(self.rig.pose.bones[j].matrix @ self.rig.data.bones[j].matrix_local.inverted()) @ C4 for j in self.joints])

    def skinned(self, clip, u):
        """{mesh: (points, normals)}"""
        M = self.matrices(clip, u)
        out = {}
        for n, p in self.parts.items():
            S = np.einsum('vk,vkij->vij', p['G'], M[p['J']])
            N = np.einsum('vij,vj->vi', S[:, :3, :3], p['N'])
            out[n] = np.einsum('vij,vj->vi', S[:, :3, :3], p['V']) + S[:, :3, 3], N / np.linalg.norm(N, axis=1, keepdims=True)
        return out

    def stand(self, clip, u, at=(0, 0, 0), yaw=0, closed=False):
        """Freeze a moment of a clip as plain meshes; yaw in degrees."""
        R = motion.ry(yaw)
        for n, (V, N) in self.skinned(clip, u).items():
            if n != ('eyes_open' if closed else 'eyes_closed'):
                blend.mesh_object('copy', dict(self.parts[n], V=V @ R.T + at, N=N @ R.T, W=np.zeros((len(V), 0))), [], os.path.join(glb.MODELS, 'palette.png'))


def begin():
    bpy.ops.wm.read_factory_settings(use_empty=True)
    bpy.context.scene.render.fps = 30


def picture(name, w, h, eye, target, samples=40, ortho=None, fov=None):
    cam = blend.stage(w, h, samples, ground=False)
    blend.tint_by_openness()
    cam.data.sensor_fit = 'HORIZONTAL' if ortho else 'VERTICAL'
    blend.look(cam, eye, target, fov, ortho)
    sc = bpy.context.scene
    sc.render.image_settings.file_format = 'JPEG'
    sc.render.image_settings.quality = 86
    sc.render.filepath = os.path.join(OUT, 'preview', name + '.jpg')
    bpy.ops.render.render(write_still=True)


def floor(y, w, d=12, z=0, colour=(.42, .62, .72, 1)):
    bpy.ops.mesh.primitive_plane_add(size=1)
    g = bpy.context.object
    g.scale = (w, d, 1)
    g.location = (0, -z, y)
    m = bpy.data.materials.new('floor')
    m.use_nodes = True
    b = m.node_tree.nodes['Principled BSDF']
    b.inputs['Base Color'].default_value = colour
    b.inputs['Specular'].default_value = 0
    g.data.materials.append(m)


def grid(name, rows, dx, dy, elevation=4, width=1560, mid=6):
    """rows: lists of functions placing one figure at (x, y, 0)."""
    n = max(map(len, rows))
    for r, row in enumerate(rows):
        for i, put in enumerate(row):
            put(((i - (n - 1) / 2) * dx, -r * dy, 0))
        floor(-r * dy, n * dx)
    W, H = n * dx, len(rows) * dy
    e, c = np.radians(elevation), -(len(rows) - 1) * dy / 2 + mid
    picture(name, width, int(width * H / W), (0, c + 400 * np.sin(e), 400 * np.cos(e)), (0, c, 0), ortho=W)


def turn():
    begin()
    grid('turnaround', [[lambda p, a=a, y=y: a.stand('idle1', 0, p, y) for y in (0, 35, 90, 145, 180)] for a in map(Actor, WHO)], 9, 13.2, 6, 1400)


def faces():
    begin()
    rows = []
    for a in map(Actor, WHO):
        h = a.info['sockets']['head']['at'][1]
        rows.append([lambda p, a=a, y=y, c=c, h=h: a.stand('idle1', 0, (p[0], p[1] + 9.2 - h, 0), y, c) for y, c in ((0, False), (38, False), (0, True))])
    for r, row in enumerate(rows):
        for i, put in enumerate(row):
            put(((i - 1) * 6.6, 0, 0))
        picture('face_' + WHO[r], 1320, 500, (0, 20, 400), (0, 7.6, 0), ortho=19.8)
        for o in [o for o in bpy.data.objects if o.name.startswith(('copy', 'sun', 'cam'))]:
            bpy.data.objects.remove(o)


def run():
    for name, yaw, el in (('run_side', 90, 4), ('run_back', 205, 28)):
        begin()
        grid(name, [[lambda p, a=a, i=i: a.stand('Run1', i / 8, p, yaw) for i in range(8)] for a in map(Actor, WHO)], 8.8, 13.5 if el < 9 else 15, el)


def sheet(who=WHO[:1]):
    """Every clip in eight moments."""
    names = [n for n in clips.CLIPS if n not in ('hold_magnet', 'intoWater')] + ['intoWater']      # the diver needs room below
    for who in who:
        begin()
        a = Actor(who)
        half = (len(names) + 1) // 2
        for k, part in enumerate((names[:half], names[half:])):
            grid('clips_%s_%d' % (who, k + 1), [[lambda p, n=n, i=i: a.stand(n, i / 8 if a.info['clips'][n]['loop'] else i / 7, p, 60) for i in range(8)] for n in part], 9, 15, 6, 1200, 6.5)
            for o in [o for o in bpy.data.objects if o.name.startswith(('copy', 'sun', 'cam', 'Plane'))]:
                bpy.data.objects.remove(o)


def sheets():
    sheet(WHO)


def costume(name):
    """After ./build.sh quillo:name bexel:name tamsy:name"""
    begin()
    grid('costume_' + name, [[lambda p, a=a, y=y, u=u, c=c: a.stand(c, u, p, y) for a in [Actor(w, name) for w in WHO] for y, u, c in ((25, 0, 'idle1'), (150, .3, 'Run1'))]], 9, 13.2, 6, 1400)


def camera():
    """As the game sees them: lanes 20 apart, camera behind and above."""
    begin()
    for a, x, z, u in zip(map(Actor, WHO), (0, 20, -20), (0, 34, 52), (.40, .95, .15)):
        a.stand('Run1', u, (x, 0, z))
    floor(-.02, 60, 400, 120, (.55, .56, .60, 1))
    for x in (-10, 10):
        floor(.0, .7, 400, 120, (.9, .88, .8, 1))
        bpy.context.object.location.x = x
    # the importer keeps left on the +x side; the game's loader mirrors x, a picture from behind does not care
    picture('run_camera', 540, 960, (0, 30, -38), (0, 10, 25), fov=58)


if __name__ == '__main__':
    os.makedirs(os.path.join(OUT, 'preview'), exist_ok=True)
    todo = (sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []) or ['turn', 'faces', 'run', 'sheet', 'camera']
    for t in todo:
        f, _, arg = t.partition(':')
        globals()[f](*([arg] if arg else []))
        print('preview:', t)
