"""What all creatures share: bones with a place each, weights along the body, and soft curves for their clips."""
from math import pi, sin

from model import Model, curve


def wave(t, period, size, shift=0.0):
    return size * sin(2 * pi * (t / period + shift))


class Rig(Model):
    turns = 'XYZ'                                    # x: nose down, y: to the right, z: right side up

    def __init__(self, bones):
        """bones: (name, parent, place); parents first."""
        super().__init__({name: (parent, place) for name, parent, place in bones})

    def add(self, bone, *shapes, clean=False):
        """bone: a name, or a function place -> {name: weight}. clean: no baked shade, for eyes."""
        return super().add(*shapes, bone=bone, shade=0 if clean else 1)

    def chain(self, *stops):
        """Weights along z: stops = (bone, z), from front to back; between two stops both take part."""
        def at(p):
            if p.z >= stops[0][1]:
                return {stops[0][0]: 1}
            for (a, za), (b, zb) in zip(stops, stops[1:]):
                if p.z >= zb:
                    k = (za - p.z) / (za - zb)
                    k = k * k * (3 - 2 * k)
                    return {a: 1 - k, b: k}
            return {stops[-1][0]: 1}
        return at
