"""What storms against the runner on four legs: one skeleton and one gallop for bodies of any size."""
from math import cos, pi, sin

from model import Model

LEGS = 'front_left', 'front_right', 'back_left', 'back_right'


def charger(body, head, tail, leg, joints, bends, gait, ahead=0.0):
    """All look to -z. leg() makes one leg, which stands at x = z = 0.

    joints: (height, z) of body, chest, head and tail; (x, z) of the front and back legs; the heights of hip and knee.
    bends: from where to where the skin goes over from one bone to the next, along z or, for hip and knee, y; least: how much the neck follows.
    gait: seconds of a leap; degrees of body and chest; lift (rest, more); head (swing, rest, sideways); tail (swing, rest, sideways);
    front and back (reach, how much later the right leg comes, shin at rest, shin more).
    ahead: how far all of it is moved back so that nothing stands out over z = 0."""
    place = lambda name: (0, joints[name][0], joints[name][1] + ahead)
    bones = {'body': (None, place('body')), 'chest': ('body', place('chest')), 'head': ('chest', place('head')), 'tail': ('body', place('tail'))}
    parts = {'body': body, 'head': head, 'tail': tail}
    for name in LEGS:
        end, side = name.split('_')
        x, z = joints[end]
        x = -x if side == 'left' else x
        bones[name] = 'chest' if end == 'front' else 'body', (x, joints['hip'], z + ahead)
        bones[name + '_shin'] = name, (x, joints['knee'], z + ahead)
        parts[name] = leg().move(x, 0, z)

    def step(joint, x):
        a, b = bends[joint]
        return max(0.0, min(1.0, (x - a) / (b - a)))

    def weights(p, part):
        z = p.z - ahead
        if part == 'head':
            k, least = step('neck', z), bends['least']
            return {'head': least + (1 - least) * k, 'chest': (1 - least) * (1 - k)}
        if part == 'tail':
            k = step('tail', z)
            return {'tail': k, 'body': 1 - k}
        if part == 'body':
            k = step('chest', z)
            return {'chest': k, 'body': 1 - k}
        top, knee = step('hip', p.y), step('knee', p.y)
        return {bones[part][0]: top * 0.8, part: (1 - top * 0.8) * (1 - knee), part + '_shin': (1 - top * 0.8) * knee}

    def run(t):
        """Hind legs push, the body stretches and gathers."""
        w = 2 * pi * t / gait['seconds']
        (rest, more), head, tail = gait['lift'], gait['head'], gait['tail']
        pose = {'body': ((gait['body'] * sin(w), 0, 0), (0, rest + more * sin(w + 1.1), 0)), 'chest': ((-gait['chest'] * sin(w + 0.5), 0, 0),),
                'head': ((head[0] * sin(w + 2.4) + head[1], 0, head[2] * sin(w)),), 'tail': ((tail[0] * sin(w + 2.0) + tail[1], tail[2] * sin(w), 0),)}
        for name in LEGS:
            end, side = name.split('_')
            reach, later, shin, bent = gait[end]
            a = w + (2.7 if end == 'back' else 0) + (later if side == 'right' else 0)
            pose[name] = (reach * sin(a) + (6 if end == 'front' else -4), 0, 0),
            pose[name + '_shin'] = (-(shin + bent * max(0.0, cos(a))), 0, 0),
        return pose

    m = Model(bones, {'run': (gait['seconds'], run)})
    m.loops = 'run',
    for name, shape in parts.items():
        m.add(shape.move(0, 0, ahead), bone=lambda p, name=name: weights(p, name))
    return m
