"""Measures a recording of the game (tests/Tour, --sound) and draws it: who sounds when, loudness over time, spectrum.

python3 scene.py FILE.wav [out.png [FROM TO]]        the picture needs ImageMagick
"""
import subprocess
import sys

import numpy as np

import dsp
import picture

GROUPS = {'music': ((255, 200, 61), ('run_', 'menu_', 'Start_')), 'voice': ((215, 70, 143), ('sfx_Char', 'sfx_Intro')),
          'coin': ((255, 138, 61), ('Zintra_Hr_coin',)), 'step': ((110, 110, 150), ('step_', 'landing')), 'effect': ((77, 184, 255), ('',))}


def read(path):
    raw = open(path, 'rb').read()
    return np.frombuffer(raw[44:], '<f4').reshape(-1, 2).astype(float)


def group(name):
    return next(g for g, (_, starts) in GROUPS.items() if name.startswith(starts))


def loudness(x, hop=.1):
    """Momentary loudness (400 ms), one value each tenth of a second."""
    power = (dsp.k_weight(x) ** 2).sum(1)
    total = np.concatenate([[0], np.cumsum(power)])
    at = np.arange(0, max(1, len(x) - int(.4 * dsp.SR)), int(hop * dsp.SR))
    return -.691 + 10 * np.log10((total[np.minimum(at + int(.4 * dsp.SR), len(x))] - total[at]) / (.4 * dsp.SR) + 1e-9)


def harsh(x):
    k = np.abs(np.fft.rfft(dsp.k_weight(x).mean(1))) ** 2
    f = np.fft.rfftfreq(len(x), 1 / dsp.SR)
    return k[(f > 2000) & (f < 5000)].sum() / (k.sum() + 1e-12)


def draw(out, x, loud, starts, begin):
    width = min(2400, max(600, int(len(x) / dsp.SR * 40)))
    scale = width / (len(x) / dsp.SR)
    img = np.full((150, width, 3), 24, np.uint8)
    for db in range(-50, 1, 10):
        img[int(-db * 2.5) + 5, :] = 60
    for i, level in enumerate(loud):
        a, b = int(i * .1 * scale), int((i + 1) * .1 * scale) + 1
        img[int(np.clip(-level * 2.5, 0, 140)) + 5:, a:b] = (70, 150, 90)
    rows = np.full((70, width, 3), 12, np.uint8)
    for when, name, *_ in starts:
        g = group(name)
        y = list(GROUPS).index(g) * 14
        c = int((when - begin) * scale)
        rows[y:y + 12, c:c + 3] = GROUPS[g][0]
    spectrum = picture.panel(x, width // (1 if len(x) < 20 * dsp.SR else 3))
    whole = np.concatenate([rows, img, np.pad(spectrum, ((0, 0), (0, width - spectrum.shape[1]), (0, 0)))])
    subprocess.run(['convert', 'ppm:-', out], input=b'P6 %d %d 255\n' % (width, len(whole)) + whole.tobytes(), check=True)


def main(path, out=None, begin=0, end=1e9):
    begin, end = float(begin), float(end)
    x = read(path)[int(begin * dsp.SR):int(min(end, 1e5) * dsp.SR)]
    starts = [(float(t), name, float(volume), float(pitch)) for t, name, volume, pitch in (line.split('\t') for line in open(path + '.txt'))]
    starts = [s for s in starts if begin <= s[0] < end]
    loud = loudness(x)
    print(f'{len(x) / dsp.SR:.1f} s  integrated {dsp.integrated(x):.1f} LUFS  loudest {loud.max():.1f}  peak {20 * np.log10(np.abs(x).max() + 1e-9):.1f} dB  '
          f'samples over 1: {(np.abs(x) > 1).sum()}  2-5 kHz {harsh(x):.0%}  silent {np.mean(loud < -60):.0%}')
    names = [s[1] for s in starts]
    for name in sorted(set(names), key=lambda n: (group(n), -names.count(n))):
        print(f'  {group(name):6s} {name:34s} {names.count(name):4d} x')
    if out:
        draw(out, x, loud, starts, begin)


if __name__ == '__main__':
    main(*sys.argv[1:])
