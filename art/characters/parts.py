"""A part: triangles with colour, normals, openness and bone weights, ready to become one Blender mesh."""
import numpy as np

import palette
import remesh
import sdf


class Part:
    """V points, F triangles, C colour name per triangle, N normals, W (bone names, weights)."""

    def __init__(self, V, F, C, field=None, N=None, weights=None, grad=None, ao=None):
        self.V, self.F, self.C = V, F, C
        self.field, self.N = field, N
        self.weights = weights            # function points -> {bone: weight array}, or a bone's name
        self.grad = grad                  # function points -> 0 (light end) .. 1 (dark end)
        self.ao = ao


def places(colour, t):
    """Texture places of a colour, v upwards; t 0 = top of the gradient, 1 = bottom."""
    col, line = palette.CELL[colour]
    return np.column_stack([np.full(len(t), (col + .5) / palette.COLUMNS), 1 - (line + .1 + .8 * np.clip(t, 0, 1)) / palette.LINES])



def make(field, lo, hi, colour, paint=(), weights='head', grad=None, half=True, eps=.02, lmin=.1, lmax=.6,
         h=.14, dense=None, rounds=12):
    """Field -> Part. paint: (field, colour[, edge length along the border]) in order, each with a clean border."""
    V, F = remesh.mesh(field, lo, hi, eps, lmin, lmax, h, half, dense, rounds)
    C = np.array([colour] * len(F), dtype=object)
    for g, c, *fine in paint:
        V, F, C = remesh.paint(V, F, C, g, c, field, fine=fine[0] if fine else None)
    return Part(V, F, C, field, sdf.normal(field, V), weights, grad)


def sheet(field, lo, hi, colour, cuts, t=.14, trim=None, trim_w=.2, paint=(), weights='head', grad=None, half=True, eps=.02,
          lmin=.16, lmax=.6, h=.14, round_=.5, fine=None, **kw):
    """Cloth: the field's surface where every cut field is negative, with a soft rolled hem of thickness t.
    trim: colour of a border trim_w wide along the cuts."""
    V, F = remesh.mesh(field, lo, hi, eps, lmin, lmax, h, half, **kw)
    C = np.array([colour] * len(F), dtype=object)
    for g in cuts:
        V, F, C = remesh.split_along(V, F, C, g, field, fine=fine)
        keep = g(V[F].mean(1)) < 0
        F, C = F[keep], C[keep]
        V, F = remesh.compact(V, F)
    trims = trim if isinstance(trim, (list, tuple)) else [trim] * len(cuts)
    for g, c in zip(cuts, trims):
        if c:
            V, F, C = remesh.paint(V, F, C, (lambda P, g=g: -(g(P) + trim_w)), c, field)
    for g, c, *fine in paint:
        V, F, C = remesh.paint(V, F, C, g, c, field, fine=fine[0] if fine else None)
    N = sdf.normal(field, V)
    flat = V, F, C
    V, F, C, N = hem(V, F, C, N, t, round_)
    p = Part(V, F, C, lambda P: np.max([field(P)] + [g(P) for g in cuts], axis=0), N, weights, grad)
    p.flat, p.raw = flat, field
    return p


def overlay(under, colour, cuts, lift=.1, t=None, paint=(), weights=None, fine=.45):
    """A second layer cut from a finished sheet (strap, bib, pocket): it follows the cloth below exactly."""
    V, F, C = under.flat
    C = np.array([colour] * len(F), dtype=object)
    f = under.raw
    for g in cuts:
        V, F, C = remesh.split_along(V, F, C, g, f, fine=fine)
        keep = g(V[F].mean(1)) < 0
        F, C = F[keep], C[keep]
        V, F = remesh.compact(V, F)
    for g, c, *fi in paint:
        V, F, C = remesh.paint(V, F, C, g, c, f, fine=fi[0] if fi else None)
    N = sdf.normal(f, V)
    V = V + N * lift
    V, F, C, N = hem(V, F, C, N, t or lift, .5)
    return Part(V, F, C, None, N, weights or under.weights, under.grad)


def raised(cloth, lift):
    """The surface of an overlay, for putting buttons on it."""
    q = Part(cloth.V, cloth.F, cloth.C)
    q.raw = lambda P: cloth.raw(P) - lift
    return q


def hem(V, F, C, N, t, r=.5):
    """Roll the open borders inwards."""
    U, EF, EO = remesh.edges(F)
    b = np.flatnonzero(EF[:, 1] < 0)
    if not len(b):
        return V, F, C, N
    out = np.zeros_like(V)
    E = []
    for e in b:
        tri = F[EF[e, 0]]
        i = list(tri).index(EO[e, 0])
        p, q = tri[(i + 1) % 3], tri[(i + 2) % 3]
        d = np.cross(V[q] - V[p], N[p] + N[q])
        out[p] += d
        out[q] += d
        E.append((p, q, C[EF[e, 0]]))
    k = np.unique(U[b])
    o = out[k] / (np.linalg.norm(out[k], axis=1, keepdims=True) + 1e-9)
    n = N[k]
    m = len(V)
    idx = -np.ones(m, int)
    idx[k] = np.arange(len(k))
    A = V[k] + o * t * r * .8 - n * t * .45
    B = V[k] - n * (t + .05) + o * t * .1
    V = np.vstack([V, A, B])
    NA = o + n * .15
    N = np.vstack([N, NA / np.linalg.norm(NA, axis=1, keepdims=True), (o * .5 - n) / np.linalg.norm(o * .5 - n, axis=1, keepdims=True)])
    G, D = [], []
    for p, q, c in E:
        a, b2 = m + idx[p], m + idx[q]
        c0, d0 = a + len(k), b2 + len(k)
        G += [(q, p, a), (q, a, b2), (b2, a, c0), (b2, c0, d0)]
        D += [c] * 4
    return V, np.vstack([F, np.array(G)]), np.r_[C, np.array(D, dtype=object)], N


def slab(outline, y0, y1, bevel, colour, weights, top=True, taper=0.0):
    """A flat piece with soft edges from an outline in x, z."""
    q = np.asarray(outline, float)
    n = len(q)
    c = q.mean(0)
    T = np.roll(q, -1, 0) - np.roll(q, 1, 0)
    o = np.column_stack([T[:, 1], -T[:, 0]])
    o /= np.linalg.norm(o, axis=1, keepdims=True)
    o *= np.sign((o * (q - c)).sum())
    rows, nor = [], []
    for dy, inn, ny in ((0, bevel, -1.2), (bevel * .8, 0, -.25), (y1 - y0 - bevel * .8, taper, .25), (y1 - y0, bevel + taper, 1.2)):
        xy = q - o * inn
        rows.append(np.column_stack([xy[:, 0], np.full(n, y0 + dy), xy[:, 1]]))
        nor.append(np.column_stack([o[:, 0], np.full(n, ny), o[:, 1]]))
    V, N = np.vstack(rows), np.vstack(nor)
    F = []
    for r in range(3):
        for j in range(n):
            a, b = r * n + j, r * n + (j + 1) % n
            F += [(a, b, b + n), (a, b + n, a + n)]
    for r, y, d in ((0, y0, -1), (3, y1, 1)):
        if d > 0 and not top:
            continue
        m = len(V)
        V = np.vstack([V, (c[0], y, c[1])])
        N = np.vstack([N, (0, d, 0)])
        F += [(m, r * n + j, r * n + (j + 1) % n) for j in range(n)]
    F = np.array(F)
    w = np.einsum('ij,ij->i', np.cross(V[F[:, 1]] - V[F[:, 0]], V[F[:, 2]] - V[F[:, 0]]), N[F].sum(1)) < 0
    F[w] = F[w][:, ::-1]
    return Part(V, F, np.array([colour] * len(F), dtype=object), None, N / np.linalg.norm(N, axis=1, keepdims=True), weights)


def moved(p, at=(0, 0, 0), rot=(0, 0, 0), scale=1.0):
    """Turn (degrees), scale and move a finished part."""
    R = sdf.euler(*rot)
    p.V = p.V * scale @ R.T + at
    p.N = p.N @ R.T
    p.field = None
    return p


def mirrored(p):
    """The same part on the other side."""
    q = Part(p.V * [-1, 1, 1], p.F[:, ::-1].copy(), p.C.copy(), (lambda P: p.field(P * [-1, 1, 1])) if p.field else None,
             p.N * [-1, 1, 1], p.weights, p.grad)
    q.ao = p.ao
    if isinstance(p.weights, str) and p.weights[-2:] in ('_L', '_R'):
        q.weights = p.weights[:-1] + ('R' if p.weights[-1] == 'L' else 'L')
    return q


def drop_hidden(part, cover, depth):
    """Remove triangles that lie deeper than depth inside another field: nobody sees them."""
    d = cover(part.V)
    keep = ~(d[part.F] < -depth).all(1)
    part.F, part.C = part.F[keep], part.C[keep]
    part.V, part.F, part.N = remesh.compact(part.V, part.F, part.N)
    return part


def open_hole(part, g, fine=None):
    """Cut a clean hole where field g is negative."""
    part.V, part.F, part.C = remesh.split_along(part.V, part.F, part.C, g, part.field, fine=fine)
    keep = g(part.V[part.F].mean(1)) >= 0
    part.F, part.C = part.F[keep], part.C[keep]
    part.V, part.F = remesh.compact(part.V, part.F)
    part.N = sdf.normal(part.field, part.V)
    return part


def tidy(F, C):
    """Drop triangles that lie on top of each other; one such pair upsets Blender's normals far around it."""
    key = np.sort(F, 1)
    _, inv, cnt = np.unique(key, axis=0, return_inverse=True, return_counts=True)
    keep = cnt[inv.ravel()] == 1
    return F[keep], C[keep]


def join(parts, world=None, bones=None):
    """One set of arrays for several parts. world: field of everything, for the baked openness."""
    out = dict(V=[], F=[], N=[], UV=[], AO=[], W=[])
    n = 0
    for p in parts:
        p.F, p.C = tidy(p.F, p.C)
        N = p.N if p.N is not None else sdf.normal(p.field, p.V)
        t = p.grad(p.V) if p.grad else (lambda y: (y.max() - y) / (np.ptp(y) + 1e-6))(p.V[:, 1])
        uv = np.zeros((len(p.F), 3, 2))
        for c in set(p.C):
            k = p.C == c
            uv[k] = places(c, t[p.F[k]].ravel()).reshape(-1, 3, 2)
        ao = p.ao if p.ao is not None else (sdf.occlusion(world, p.V, N) if world else np.ones(len(p.V)))
        w = p.weights(p.V) if callable(p.weights) else {p.weights: np.ones(len(p.V))}
        W = np.zeros((len(p.V), len(bones)))
        for b, a in w.items():
            W[:, bones.index(b)] = a
        out['V'].append(p.V)
        out['F'].append(p.F + n)
        out['N'].append(N)
        out['UV'].append(uv)
        out['AO'].append(ao)
        out['W'].append(W)
        n += len(p.V)
    o = {k: np.concatenate(a) for k, a in out.items()}
    # at most four bones per point
    W = o['W']
    k = np.argsort(-W, 1)[:, :4]
    top = np.zeros_like(W)
    np.put_along_axis(top, k, np.take_along_axis(W, k, 1), 1)
    W = np.where(top > .01, top, 0)
    o['W'] = W / W.sum(1, keepdims=True)
    return o
