"""The needle's eye: where the mine narrows to a single track. Behind its mouth stand the tunnel's walls, closer together."""
from shape import *
from obstacles import arrow
from rocks import *
from west_obstacles import lantern, log

MOUTH, WIDE, NARROW = 46.0, 33.0, 13.0
POST = MOUTH - 5


def mouth():
    """Rock on both sides of the middle track. Fences lead there from the outer ones."""
    s = Shape()
    for d in (-1, 1):
        tiers = [(0, 17, 3.5, 'cave', 15), (16, 39, 5.5, 'cave_l', 19), (38, 62, 3.5, 'cave', 18), (61, 94, 1.5, 'cave_d', 22)]
        rock = boulders(43, tiers, Random(5 + d), over=0).turn('y', -90).move(62, 0, 24)        # looks at the runner
        rock.add(boulders(38, tiers, Random(8 + d)).move(NARROW + 6, 0, 22))                  # the timber stands before it
        rock.add(mesa(bulges(34, 62, 2, 26, Random(5 + d), 5, 11), 22 + 6 * d, 0, 3, 2, CAVE, top='cave_l'))
        rock.add(crystals(24, 0, 14, 11, 'gem_t' if d > 0 else 'gem_p', 4 + d, 6), crystals(42, 22 + 6 * d, 12, 12, 'gem_p' if d > 0 else 'gem_t', 7, 6))
        fence, way = Shape(), hypot(WIDE - NARROW, MOUTH)                # drawn along z, then laid across the track
        for z in (0.5, way * 0.34, way * 0.67, way - 0.5):
            fence.add(log(0, 0, z, 0, 12.4, z, 1.0, 'wood_d', n=6))
        fence.add(box(-1.5, -0.3, 2.2, 4.4, -1, way + 1, 'wood_l', 0.4), box(-1.5, -0.3, 8.8, 11, -1, way + 1, 'wood_l', 0.4))
        for k in range(3):
            z = way * (0.17 + 0.33 * k)
            fence.add(face(slab(rect(10, 7.4, 1, 2), 0, 1.0, 'yellow', 0.3, back=False), '-x', -1.5, 6.6, z))
            fence.add(face(relief([(-y, x) for x, y in arrow(4.6, 2.6, 1.5)], [(0, 0), (0.1, 0.3)], 'ink', fade=Fade(0.4, 0.9)), '-x', -2.5, 6.6, z))
        rock.add(fence.turn('y', -degrees(atan2(WIDE - NARROW, MOUTH))).move(WIDE, 0, 0))
        s.add(rock if d > 0 else flipped(rock))
        s.add(box(d * 14 - 1.9, d * 14 + 1.9, 0, 56, POST - 2, POST + 2.4, 'wood', 0.7, '-y'), lantern(d * 11.2, 33, POST - 5, 2.2, 'iron'), tube([(d * 14, 43.4, POST - 2), (d * 11.2, 44, POST - 5), (d * 11.2, 41, POST - 5)], 0.45, 'iron', 5))
    s.add(box(-19, 19, 53, 58, POST - 2.6, POST + 3, 'wood_l', 0.9))
    s.add(face(slab(rect(25, 13, 2.2, 3), 0, 1.6, 'wood_d', 0.5, back=False), '-z', 0, 59, POST - 2.6), face(slab(rect(22.6, 10.6, 1.6, 3), 1.6, 1.9, 'yellow', 0.2, back=False), '-z', 0, 59, POST - 2.6))
    gem = [[(-4.2, 1.4), (-2.4, 3.8), (2.4, 3.8), (4.2, 1.4), (0, -4)], [(-1.8, 1.2), (0, -2.8), (1.8, 1.2)]]
    return s.add(face(emblem(gem, ['teal', 'teal_l'], 0.4, 1.9, 0.1, apart=0.04), '-z', 0, 59, POST - 2.6))


def flipped(s):
    for f in s.faces:
        f.p = [V((-p.x, p.y, p.z)) for p in f.p][::-1]
        f.n = [V((-n.x, n.y, n.z)) for n in f.n][::-1]
    return s


def frame():
    """Timber over the single track, with a lantern in its middle."""
    s = box(-17, 17, 50, 54, 0, 3.6, 'wood_l', 0.8)
    for d in (-1, 1):
        s.add(box(d * 13.8 - 1.7, d * 13.8 + 1.7, 0, 51, 0.2, 3.4, 'wood', 0.6, '-y'), log(d * 12.6, 41, 1.8, d * 5, 50, 1.8, 0.9, 'wood_d', n=6))
        s.add(lantern(d * 11.4, 30, -1.6, 1.7, 'iron'), tube([(d * 13, 37.6, 0.4), (d * 11.4, 38, -1.6), (d * 11.4, 36, -1.6)], 0.35, 'iron', 5))
    return s


ALL = {'needle_mouth': mouth, 'needle_frame': frame}
BAKE = {'*': dict(ground=False, reach=8.0, strength=0.75)}
