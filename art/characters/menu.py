"""The clips of the menus: waiting, showing off, winning, losing. They come in files of their own, <who>_menu.glb, which hold only the skeleton.

    art/build.sh waiting [quillo bexel tamsy]

Everything begins and ends close to the breath, so that any clip can follow any other. POSES below are shared words; a clip is a list of
(time 0..1, pose), as in clips.py.
"""
import json
import os
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
sys.dont_write_bytecode = True
sys.path[:0] = [HERE, os.path.join(HERE, '..', 'tools')]
import numpy as np

import clips
import motion
from clips import SHOW
from motion import STAND, Keys, swap

REST = dict(hip_y=-.1, hip_x=0, hip_z=0, hip_pitch=0, hip_yaw=0, hip_roll=0, spine_pitch=0, chest_pitch=0, chest_yaw=0, chest_roll=0, head_pitch=0, head_yaw=0, head_roll=0,
            feet_y=0, feet_z=0, feet_pitch=0, feet_out=.12, lift=0, stretch=1, tail_yaw=0, tail_pitch=0, ears_pitch=0, arms_swing=STAND['armL_swing'], arms_out=18, arms_elbow=28,
            arms_twist=STAND['armL_twist'], arms_hand=0)

def fresh(keys):
    """For lists in which every pose starts from standing."""
    return [(t, {**REST, **p}) for t, p in keys]


# ------------------------------------------------------------------ shared poses
DIP = dict(hip_y=-.9, arms_swing=-36, arms_out=28, arms_elbow=34, hip_pitch=15, head_pitch=-4, stretch=.88)
UP = dict(hip_y=.3, lift=2.4, arms_swing=20, arms_out=142, arms_elbow=14, feet_y=.8, feet_pitch=40, feet_out=.6, head_pitch=-16, stretch=1.1)
DOWN = dict(hip_y=-.8, lift=0, arms_out=66, arms_elbow=42, feet_y=0, feet_pitch=0, feet_out=.2, head_pitch=8, stretch=.87, hip_pitch=9)
FISTS = dict(arms_out=94, arms_elbow=88, arms_swing=14, arms_twist=-80, chest_pitch=-10, head_pitch=-8, stretch=1.05, feet_out=.5)
HIPS = dict(arms_out=48, arms_elbow=96, arms_swing=-16, arms_twist=52, chest_pitch=-5)
MOUTH = dict(armR_swing=62, armR_elbow=128, armR_out=16, armR_twist=42)                  # the right hand at the mouth
OVER_EYES = dict(armR_swing=98, armR_elbow=118, armR_out=40, armR_twist=24, head_pitch=-4, chest_pitch=3)
LOOK_L, LOOK_R = dict(head_yaw=46, chest_yaw=16, head_roll=-5), dict(head_yaw=-46, chest_yaw=-16, head_roll=5)
WAVE = dict(armR_out=128, armR_swing=10, armR_twist=0)


def wave(t0, t1, n=5):
    """The forearm swings n times between two moments."""
    return [(t0 + (t1 - t0) * i / (n - 1), {**WAVE, 'armR_elbow': 20 if i % 2 else 66, 'head_roll': 7 if i % 2 else 3}) for i in range(n)]


YAWN = [(.12, dict(hip_y=-.3, arms_out=30, arms_elbow=70, head_pitch=6)), (.34, dict(hip_y=.15, arms_out=150, arms_elbow=40, arms_swing=14, chest_pitch=-12, head_pitch=-26, stretch=1.08, feet_pitch=14)),
        (.52, dict(hip_y=.18, arms_out=158, arms_elbow=18, arms_swing=10, chest_pitch=-14, head_pitch=-30, stretch=1.1, feet_pitch=18, chest_roll=7)),
        (.62, dict(hip_y=-.25, arms_out=46, arms_elbow=30, feet_pitch=0, head_pitch=12, stretch=.94, chest_roll=0)), (.72, dict(head_roll=13, head_pitch=4)), (.78, dict(head_roll=-13)), (.84, dict(head_roll=9))]
LOOK_OUT = [(.07, {**LOOK_L}), (.17, {**LOOK_L, 'hip_x': .2}), (.25, {**OVER_EYES, **LOOK_R, 'hip_y': -.25}), (.40, {**OVER_EYES, 'head_yaw': -40, 'hip_y': -.1, 'head_pitch': -8}),
            (.50, {**OVER_EYES, 'head_yaw': 10, 'chest_yaw': 0}), (.58, dict(hip_y=-.2, head_yaw=0, head_pitch=-6))] + wave(.64, .88)

# ------------------------------------------------------------------ who does what: name: (seconds, keys)
WAITING = dict(
    quillo={
        'Show_Idle1': (4.0, fresh(SHOW['quillo'])),
        'Show_Idle2_giggle': (4.2, LOOK_OUT),
        'Show_Idle3_yawn': (3.6, YAWN),
        # a snack out of the apron
        'Show_Idle4': (3.6, [(.06, dict(armR_swing=20, armR_elbow=90, armR_out=14, head_pitch=14)), (.18, dict(armR_swing=48, armR_elbow=70, armR_out=22, head_pitch=6, head_roll=-8)),
                             (.30, {**MOUTH, 'head_pitch': -4}), (.34, {**MOUTH, 'head_pitch': 10}), (.40, dict(armR_swing=44, armR_elbow=92, armR_out=20, head_pitch=0)), (.45, dict(head_pitch=7)), (.50, dict(head_pitch=0)),
                             (.55, {**MOUTH, 'head_pitch': -6}), (.59, {**MOUTH, 'head_pitch': 10}), (.65, dict(armR_swing=24, armR_elbow=104, armR_out=24, armR_twist=60, head_pitch=2, chest_pitch=-8)),
                             (.71, dict(armR_swing=18, armR_elbow=112, armR_twist=66)), (.77, dict(armR_swing=24, armR_elbow=104)), (.83, dict(armR_swing=18, armR_elbow=112, head_roll=8))]),
        # the last bite, and off
        'intro_eat': (1.0, [(.14, dict(arms_swing=58, arms_elbow=66, arms_out=10, head_pitch=8, hip_y=-.3)), (.34, dict(arms_swing=92, arms_elbow=98, arms_out=14, arms_twist=30, head_pitch=-34, chest_pitch=-12, hip_y=.1, stretch=1.04)),
                            (.52, dict(arms_swing=98, arms_elbow=92, head_pitch=-36, chest_pitch=-13)), (.68, {**DIP, 'arms_swing': -30, 'arms_twist': 8, 'chest_pitch': 0, 'head_pitch': 6}), (.84, dict(hip_y=.2, lift=1.1, stretch=1.1, arms_swing=40, arms_out=70, arms_elbow=70, feet_pitch=30, head_pitch=-8))]),
        'Show_Idle1_spaceman': (4.0, [(.10, DIP), (.26, {**UP, 'lift': 1.3, 'arms_out': 96}), (.44, {**UP, 'lift': 1.5, 'arms_out': 84, 'head_roll': 12, 'footL_z': 1}), (.62, {**DOWN, 'lift': 0}), (.72, {**WAVE, 'armR_elbow': 50, 'hip_y': 0}), (.86, {**WAVE, 'armR_elbow': 20})]),
        'Show_Idle2_spaceman': (3.6, [(.12, dict(armL_swing=70, armL_elbow=92, armL_twist=60, head_pitch=18)), (.24, dict(armR_swing=74, armR_elbow=70, armR_twist=58, head_pitch=20)), (.32, dict(armR_elbow=84)), (.40, dict(armR_elbow=68)),
                                      (.48, dict(armR_elbow=84)), (.62, dict(arms_swing=20, head_pitch=-24, head_yaw=24, chest_pitch=-8)), (.80, dict(head_yaw=-20, head_pitch=-26))]),
        'Show_idle1_newyear': (3.6, [(t, dict(armR_swing=70 if i % 2 else 28, armL_swing=28 if i % 2 else 70, arms_elbow=60, hip_y=-.5 if i % 2 else 0, head_roll=9 if i % 2 else -9, chest_yaw=10 if i % 2 else -10)) for i, t in enumerate(np.linspace(.08, .88, 11))]),
        'Show_idle2_newyear': (3.2, [(.10, DIP), (.22, {**UP, 'lift': 1.8}), (.32, DOWN), (.42, dict(head_roll=24, hip_pitch=16, hip_y=-.5, arms_out=60)), (.49, dict(head_roll=-24)), (.56, dict(head_roll=24)), (.63, dict(head_roll=-24)), (.72, dict(head_roll=0)), (.80, {**FISTS})]),
        'idle1': (3.6, [(.08, dict(arms_swing=56, arms_elbow=74, arms_out=14, head_pitch=10)), (.24, dict(arms_swing=64, arms_elbow=60, head_pitch=-2, hip_y=.05)), (.30, dict(head_roll=14)), (.38, dict(head_roll=-14)), (.46, dict(head_roll=12)),
                        (.58, DIP), (.68, UP), (.77, DOWN)]),
    },
    bexel={
        # ready: a stamp, fists up, and a nod. The start of a run uses it too, faster
        'Show_Idle1': (2.2, [(.12, dict(hip_y=-.4, footR_y=1.7, footR_z=.5, arms_elbow=84, arms_out=30, head_pitch=10)), (.22, dict(hip_y=-.6, footR_y=0, footR_z=.1, stretch=.92, head_pitch=14)),
                             (.42, {**FISTS, 'hip_y': .05}), (.58, {**FISTS, 'arms_elbow': 104, 'head_yaw': 22}), (.72, {**FISTS, 'head_yaw': 0, 'head_pitch': 6}), (.84, {**DIP, 'arms_twist': 8, 'feet_out': .2})]),
        'Show_Idle2': (4.2, fresh(SHOW['bexel'])),
        'Show_Idle3_yawn': (3.8, YAWN),
        # what was that? his own tail
        'Show_Idle4': (3.4, [(.08, dict(head_yaw=58, chest_yaw=28, head_pitch=12)), (.20, dict(head_yaw=64, chest_yaw=34, head_pitch=18, tail_yaw=30)), (.28, {**DIP, 'head_yaw': 40, 'spin': 0}), (.46, dict(spin=360, hip_y=-.2, arms_out=70, lift=.5)),
                             (.62, dict(spin=720, hip_y=-.3, arms_out=76, lift=0, head_yaw=10)), (.70, dict(head_roll=16, chest_roll=8, hip_roll=6)), (.78, dict(head_roll=-16, chest_roll=-8, hip_roll=-6)), (.86, dict(head_roll=9)), (1, dict(spin=720))]),
        'Show_Idle1_clown': (3.6, [(t, dict(armR_swing=40 if i % 2 else 16, armL_swing=16 if i % 2 else 40, arms_elbow=86, arms_out=24, head_pitch=-18, head_yaw=12 if i % 2 else -12, hip_y=-.3 if i % 2 else -.05)) for i, t in enumerate(np.linspace(.08, .88, 12))]),
        'Show_Idle2_clown': (3.6, [(.10, DIP), (.20, dict(hip_y=.1, arms_out=96, arms_elbow=12, footR_y=1.8, footR_z=1.4, head_pitch=-10, hip_roll=6)), (.34, dict(hip_roll=-7, chest_roll=9, arms_out=104)), (.48, dict(hip_roll=7, chest_roll=-9)),
                                   (.60, dict(footR_y=0, footR_z=0, hip_roll=0, chest_roll=0)), (.72, dict(hip_pitch=46, spine_pitch=14, head_pitch=-10, armR_swing=60, armR_elbow=70, armL_swing=-60, armL_out=40, footL_z=-.5)), (.84, dict(hip_pitch=40))]),
        'Show_Idle1_armourbot': (3.6, [(.10, dict(armL_swing=74, armL_elbow=70, armL_out=6, head_pitch=8)), *[(t, dict(armR_swing=76, armR_elbow=52 if i % 2 else 66, armR_out=4 + 14 * (i % 3), head_yaw=6 * (i % 3 - 1))) for i, t in enumerate(np.linspace(.2, .74, 8))],
                                       (.84, {**FISTS})]),
        'Show_Idle2_armourbot': (3.4, [(.12, dict(hip_y=-.5, arms_swing=-20, arms_elbow=110, arms_out=20, feet_out=.6)), (.22, dict(armR_swing=92, armR_elbow=6, armR_out=8, chest_yaw=24, head_yaw=-18)), (.38, dict(armR_swing=94)),
                                       (.48, dict(armR_swing=-20, armR_elbow=110, armL_swing=92, armL_elbow=6, armL_out=8, chest_yaw=-24, head_yaw=18)), (.64, dict(armL_swing=94)), (.76, {**FISTS, 'chest_yaw': 0, 'head_yaw': 0})]),
    },
    tamsy={
        # a look into the pocket mirror, and a lock of hair put right
        'Show_Idle1': (3.8, [(.10, dict(armL_swing=50, armL_elbow=30, armL_out=78, head_yaw=22, head_pitch=10)), (.22, dict(armL_swing=52, armL_elbow=34, head_yaw=30, head_roll=-8)),
                             (.32, dict(armR_swing=104, armR_elbow=124, armR_out=36, head_roll=8)), (.40, dict(armR_swing=112, armR_elbow=112)), (.48, dict(armR_swing=104, armR_elbow=124, head_roll=-6)),
                             (.60, dict(armR_swing=10, armR_elbow=40, armR_out=20, head_roll=10, hip_roll=4, chest_roll=-5)), (.74, dict(head_roll=-8, head_pitch=-4, hip_roll=-3))]),
        'Show_Idle2': (4.0, fresh(SHOW['tamsy'])),
        # late again: a glance at the watch, a tapping foot
        'Show_Idle3': (3.6, [(.10, dict(armL_swing=58, armL_elbow=98, armL_twist=66, head_yaw=12, head_pitch=18)), (.26, dict(head_pitch=20, head_roll=-6)), (.36, {**HIPS, 'head_yaw': -20, 'head_pitch': -4}),
                             *[(t, dict(footR_pitch=-24 if i % 2 else 0, head_roll=4 if i % 2 else -4)) for i, t in enumerate(np.linspace(.42, .84, 9))]]),
        'Show_Idle4_giggle': (4.0, LOOK_OUT),
        # down on the fingertips like a sprinter
        'Tamsy_Intro_run': (1.0, [(.20, dict(hip_y=-.5, hip_pitch=20, arms_swing=40, arms_elbow=60, head_pitch=-10)), (.42, dict(hip_y=-1.5, hip_pitch=52, spine_pitch=12, head_pitch=-52, arms_swing=64, arms_elbow=8, arms_out=14, footR_z=-1.7, footR_pitch=52, footL_z=.5)),
                                  (.62, dict(hip_y=-1.2, hip_pitch=62, head_pitch=-56)), (.82, dict(hip_y=.1, hip_pitch=24, spine_pitch=4, head_pitch=-20, armR_swing=70, armL_swing=-46, arms_elbow=80, footL_z=0, footR_z=-1, lift=.7, stretch=1.08))]),
        'Show_idle1_christmas': (3.6, [(.10, dict(arms_swing=60, arms_elbow=72, arms_out=8, head_pitch=12)), (.24, dict(arms_swing=74, arms_elbow=60, head_pitch=2)), (.32, dict(hip_roll=5, head_roll=12)), (.42, dict(hip_roll=-5, head_roll=-12)), (.52, dict(hip_roll=5, head_roll=12)),
                                       (.64, dict(hip_roll=0, arms_swing=50, arms_elbow=90, head_roll=0)), (.80, dict(arms_swing=80, arms_elbow=30, head_pitch=-6))]),
        'Show_idle2_christmas': (3.4, [(.10, DIP), (.22, {**UP, 'spin': 0}), (.40, dict(spin=360, lift=.4, arms_out=80, feet_y=.1, feet_pitch=0)), (.50, {**DOWN, 'lift': 0}), (.62, dict(armR_out=10, armR_swing=84, armR_elbow=40, head_pitch=-6)), (.80, dict(armR_elbow=20, head_roll=10)), (1, dict(spin=360))]),
    })

EVERYBODY = {
    'choose': (1.5, [(.14, DIP), (.34, UP), (.52, DOWN), (.66, {**FISTS, 'armL_out': 40, 'armL_elbow': 92, 'armL_twist': 50, 'armR_out': 150, 'armR_elbow': 10, 'head_roll': 8, 'hip_y': .05}), (.84, dict(armR_out=146, head_roll=10))]),
    'upgrade': (1.7, [(.14, {**DIP, 'arms_elbow': 90, 'head_pitch': 18}), (.32, {**DIP, 'hip_y': -1.1, 'arms_elbow': 100, 'head_pitch': 22}), (.46, {**FISTS, 'hip_y': .2, 'lift': 1.0, 'arms_out': 104}), (.60, {**FISTS, 'lift': 0, 'hip_y': -.4}), (.72, {**FISTS, 'arms_elbow': 106}), (.84, {**FISTS})]),
    'unlock': (1.7, [(.10, DIP), (.24, UP), (.36, DOWN), (.48, {**UP, 'lift': 2.8, 'spin': 0}), (.66, dict(lift=0, spin=360, hip_y=-.7, arms_out=96, stretch=.9, feet_y=0, feet_pitch=0)), (.82, dict(arms_out=130, hip_y=.05, stretch=1.03, head_roll=8)), (1, dict(spin=360))]),
    # blown along by the city that rolls past
    'look_left': (1.3, [(.12, dict(hip_y=-.4, head_yaw=-24, stretch=.94)), (.34, {**LOOK_L, 'hip_x': .45, 'hip_roll': -9, 'chest_roll': -8, 'armR_out': 88, 'armL_out': 44, 'footR_y': .9, 'footR_out': .7}), (.56, {**LOOK_L, 'hip_x': .2, 'armR_out': 60}),
                        (.74, dict(footR_y=0, footR_out=.12, hip_x=-.1, head_yaw=0, head_pitch=-6))]),
    # lost: a moment on the seat of the trousers, then the shrugs
    'lost1_sad': (2.4, [(.08, dict(hip_y=-.3, head_pitch=18, arms_swing=10)), (.22, dict(hip_y=-.8, hip_pitch=14, spine_pitch=14, head_pitch=34, arms_swing=24, arms_out=6, arms_elbow=6)), (.46, dict(head_yaw=20, head_pitch=36)), (.60, dict(head_yaw=-20)), (.72, dict(head_yaw=0, head_pitch=30)),
                    (.86, dict(hip_y=-.3, hip_pitch=4, spine_pitch=4, head_pitch=8))]),
    'lost2': (2.6, [(.14, dict(arms_out=46, arms_elbow=88, arms_twist=-52, arms_shrug=22, head_roll=14, head_pitch=2)), (.34, dict(head_roll=10, arms_out=50)), (.46, dict(arms_out=16, arms_elbow=20, arms_twist=8, arms_shrug=0, head_roll=0, head_pitch=16)),
                    (.62, dict(footR_z=1.3, footR_y=.7, footR_pitch=-20, head_pitch=24)), (.72, dict(footR_z=0, footR_y=0, footR_pitch=0, head_pitch=20))]),
    'lost3': (2.6, [(.12, {**MOUTH, 'armL_swing': 30, 'armL_elbow': 96, 'armL_twist': 60, 'head_pitch': 14, 'head_roll': -8}), (.36, dict(head_roll=-11, head_pitch=10)), (.50, dict(head_pitch=-8, head_roll=6, armR_swing=96, armR_elbow=70, armR_out=30)), (.66, {**FISTS, 'hip_y': 0}), (.80, {**FISTS, 'head_pitch': 4})]),
}


def waiting(who):
    """-> {name: dict(make, seconds, loop)}"""
    out = {'breath': dict(make=clips.CLIPS['idle1']['make'], seconds=2.8, loop=True)}
    both = {**WAITING[who], **EVERYBODY}
    for name, (seconds, keys) in both.items():
        out[name] = dict(make=told(keys), seconds=seconds, loop=name == 'lost1_sad')
    out['look_right'] = dict(make=told([(t, swap(p)) for t, p in EVERYBODY['look_left'][1]]), seconds=1.3, loop=False)
    return out


def told(keys):
    """Out of the breath's first pose and back into it. A pose stays until something else is said."""
    def make(st):
        start = clips.CLIPS['idle1']['make'](st)(0)
        pose, out = {}, [(0, start)]
        for t, p in keys:
            pose = {**pose, **motion.spread(p)}
            if 0 < t < 1:
                out.append((t, pose))
        home = {k: start.get(k, 1.0 if k == 'stretch' else 0) for k in pose}
        if 'spin' in home:
            home['spin'] = pose['spin']
        return Keys(out + [(1, home)], None, st['lag'])
    return make


def build(who):
    import bpy

    import cast
    import export
    import glb
    import styles
    bpy.ops.wm.read_factory_settings(use_empty=True)
    bpy.context.scene.render.fps = motion.FPS
    body = getattr(cast, who)()
    rig = export.armature(body, who)
    solver = motion.Rig(body, styles.STYLE[who])
    notes = {}
    for name, c in waiting(who).items():
        frames = motion.bake(solver, c['make'](styles.STYLE[who]), c['seconds'], c['loop'])
        export.action(rig, body, name, frames, None)
        notes[name] = dict(seconds=c['seconds'], loop=c['loop'])
    stem = f'{glb.MODELS}/Characters/{who}_menu'
    export.save(stem + '.glb', [rig])
    glb.enlist('Characters', {f'{who}_menu': dict(kind='menu', triangles=0, clips=len(notes))})
    with open(stem + '.json', 'w') as f:
        json.dump(dict(character=who, clips=notes), f, indent=1)
    print('%s_menu: 0 triangles, %d clips, %.0f KB' % (who, len(notes), os.path.getsize(stem + '.glb') / 1024))


if __name__ == '__main__':
    for who in (sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []) or WAITING:
        build(who)
