#!/usr/bin/python3
"""Makes all sounds and tunes of the game and measures them: build.py [name …], build.py check only measures."""
import os
import sys
from concurrent.futures import ProcessPoolExecutor

os.environ.setdefault('OMP_NUM_THREADS', '1')
sys.dont_write_bytecode = True
HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, HERE)

import calls
import check
import dsp
import effects
import music
import noises
import stingers
import tunes
import voices

ASSETS = os.path.normpath(os.path.join(HERE, '..', '..', 'assets'))
FX = {**effects.FX, **noises.FX}
LOOPS = [name for name, (_, how) in FX.items() if how.get('loop')]
VOICE = {**dict.fromkeys(voices.VOICE, voices.make), **dict.fromkeys(calls.VOICE, calls.make)}
TUNES = {**dict.fromkeys(music.TUNES, music.compose), **dict.fromkeys(tunes.TUNES, tunes.compose)}
ALL = [*TUNES, *VOICE, *stingers.STINGER, *FX]


def one(name):
    folder, quality = 'Sounds', 5
    if name in TUNES:
        folder, quality, x = 'Music', 3, TUNES[name](name)
    elif name in VOICE:
        x = dsp.finish(VOICE[name](name), tail_db=-46)
    elif name in stingers.STINGER:
        x = dsp.finish(stingers.STINGER[name]())
    else:
        make, how = FX[name]
        x = dsp.finish(make(), **how)
    path = f'{ASSETS}/{folder}/{name}.ogg'
    dsp.save(path, x, quality)
    return f'{folder}/{name}.ogg  {len(x) / dsp.SR:.2f} s  {os.path.getsize(path) // 1024} KiB'


if __name__ == '__main__':
    only = sys.argv[1:]
    if only != ['check']:
        with ProcessPoolExecutor(min(5, os.cpu_count() or 1)) as pool:       # a tune needs up to 2 GB
            for line in pool.map(one, [n for n in ALL if not only or n in only]):
                print(line, flush=True)
    if not only or only == ['check']:
        sys.exit(not check.check([ASSETS + '/Sounds', ASSETS + '/Music'], ALL, LOOPS))
