"""What all creatures share: bones with a place each, weights along the body, and soft curves for their clips."""
from math import pi, sin

from model import Model


def curve(t, *keys):
    """Value at time t of a soft line through (time, value) keys; flat at both ends."""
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
