#!/usr/bin/python3
"""Draws the flags of the leaderboards into assets/Flags, small and simple, each named like its country's code. Needs no display."""
import math
import os

from PIL import Image, ImageDraw

OUT = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'assets', 'Flags')
WIDE, HIGH, FINE, EDGE = 96, 64, 4, 5
INK = '#2B2440'
COLOURS = dict(w='#FFFFFF', k='#26262E', r='#D8283C', d='#A51931', b='#1F4FA8', n='#1B2A63', l='#5FB4E8', g='#1E9150', e='#0A6B4B', y='#FFCE2E', o='#F58220', m='#8D1B3D')

# Stripes from the top (-) or from the left (|), a letter a part, then what lies on them; places and sizes in percent of the height.
#   disc x y size colour   ring   star x y size colour   moon x y size colour   cross colour width   plus x y size colour
#   wedge colour depth   box x y width height stripes   jack x y width height
FLAGS = '''
AE -gwk; box 0 0 38 100 -r            AR -lwl; disc 75 50 15 y             AT -rwr                              AU -n; jack 0 0 75 50; star 38 75 13 w; star 112 20 7 w; star 112 82 7 w; star 95 48 7 w; star 130 42 7 w
AZ -lrg; moon 73 50 14 w              BD -e; disc 68 50 30 r               BE |kyr                              BG -wgr
BR -g; diamond y; disc 75 50 21 n     CA |rwwr; leaf r                     CH -r; plus 75 50 31 w               CI |owg
CL -wr; box 0 0 50 50 -b; star 25 25 14 w   CN -r; star 25 28 17 y; star 50 10 6 y; star 58 24 6 y; star 58 42 6 y; star 50 56 6 y   CO -yybr   CZ -wr; wedge b 75
DE -kry                               DK -r; cross w 14                    DZ |gw; moon 75 50 20 r              EC -yybr; disc 75 42 13 l
EE -bkw                               EG -rwk; disc 75 50 10 y             ES -ryyr; disc 45 50 11 r            FI -w; cross b 18
FR |bwr                               GB -n; jack 0 0 150 100              GE -w; plus 75 50 100 r; plus 30 20 10 r; plus 120 20 10 r; plus 30 80 10 r; plus 120 80 10 r   GH -ryg; star 75 50 16 k
GR -bwbwbwbwb; box 0 0 55 55 -b; plus 27 27 28 w   HK -r; flower w         HR -rwb; box 63 27 24 12 |rwrw; box 63 39 24 12 |wrwr; box 63 51 24 12 |rwrw       HU -rwg
ID -rw                                IE |gwo                              IL -wbwwwwbw; star 75 50 18 b        IN -owg; ring 75 50 13 b
IQ -rwk; disc 75 50 9 g               IR -gwr; disc 75 50 11 r             IS -b; cross w 22; cross r 10        IT |gwr
JP -w; disc 75 50 28 r                KE -kkkwrrrwggg; disc 75 50 17 r             KR -w; disc 75 50 24 r; half 75 50 24 b; box 22 20 16 14 -kwk; box 112 20 16 14 -kwk; box 22 66 16 14 -kwk; box 112 66 16 14 -kwk   KZ -l; disc 75 50 22 y
LK -y; box 8 8 18 84 |g; box 26 8 18 84 |o; box 52 8 90 84 |m   LT -ygr    LU -rwl                              LV -ddwdd
MA -r; star 75 50 24 e                MM -ygr; star 75 50 30 w             MX |gwr; disc 75 50 11 o             MY -rwrwrwrwrwrwrw; box 0 0 75 57 -n; moon 30 29 18 y; star 54 29 13 y
NG |gwg                               NL -rwb                              NO -r; cross w 24; cross n 11        NZ -n; jack 0 0 75 50; star 112 20 8 r; star 112 80 9 r; star 97 46 8 r; star 128 42 8 r
PE |rwr                               PH -br; wedge w 80; disc 26 50 13 y   PK |weee; moon 95 50 23 w; star 108 36 8 w   PL -wr
PT |ggrrr; disc 60 50 17 y; disc 60 50 9 r   QA |wwmmmm                    RO |byr                              RS -rbw
RU -wbr                               SE -b; cross y 18          SG -rw; moon 28 25 15 w; star 50 25 9 w
SK -wbr; disc 50 50 18 r; plus 50 50 20 w   TH -rwbbwr                     TN -r; disc 75 50 26 w; moon 76 50 17 r   TR -r; moon 55 50 26 w; star 88 50 12 w
TW -r; box 0 0 75 50 -n; disc 37 25 15 w    UA -by                         US -rwrwrwrwrwrwr; box 0 0 62 54 -n; stars    UY -wbwbwbwbw; box 0 0 50 55 -w; disc 25 27 14 y
VE -ybr; star 55 50 7 w; star 75 44 7 w; star 95 50 7 w   VN -r; star 75 50 27 y   ZA -rrrrrwgggwbbbbb; wedge w 92; wedge g 80; wedge y 50; wedge k 40
'''


class Flag:
    def __init__(self, text):
        self.wide, self.high = WIDE * FINE, HIGH * FINE
        self.image = Image.new('RGB', (self.wide, self.high))
        self.draw = ImageDraw.Draw(self.image)
        ground, *things = [part.strip() for part in text.split(';')]
        self.stripes(0, 0, 150, 100, ground)
        for thing in things:
            name, *values = thing.split()
            getattr(self, name)(*[float(v) if v.lstrip('-').replace('.', '').isdigit() else v for v in values])

    def at(self, x, y):
        return x * self.high / 100, y * self.high / 100

    def stripes(self, x, y, wide, high, text):
        along, colours = text[0], text[1:]
        for i, colour in enumerate(colours):
            a, b = i / len(colours), (i + 1) / len(colours)
            box = (x, y + high * a, x + wide, y + high * b) if along == '-' else (x + wide * a, y, x + wide * b, y + high)
            self.draw.rectangle([*self.at(*box[:2]), *self.at(*box[2:])], COLOURS[colour])

    def box(self, x, y, wide, high, text):
        self.stripes(x, y, wide, high, text)

    def polygon(self, points, colour):
        self.draw.polygon([self.at(*point) for point in points], COLOURS[colour])

    def disc(self, x, y, r, colour):
        self.draw.ellipse([*self.at(x - r, y - r), *self.at(x + r, y + r)], COLOURS[colour])

    def half(self, x, y, r, colour):
        self.draw.pieslice([*self.at(x - r, y - r), *self.at(x + r, y + r)], 20, 200, COLOURS[colour])

    def ring(self, x, y, r, colour):
        self.draw.ellipse([*self.at(x - r, y - r), *self.at(x + r, y + r)], outline=COLOURS[colour], width=FINE * 2)
        self.disc(x, y, r / 4, colour)

    def star(self, x, y, r, colour):
        self.polygon([(x + math.sin(i * math.pi / 5) * r * (.42 if i % 2 else 1), y - math.cos(i * math.pi / 5) * r * (.42 if i % 2 else 1)) for i in range(10)], colour)

    def moon(self, x, y, r, colour):
        under = self.image.getpixel(tuple(int(v) for v in self.at(x + r * .4, y)))
        self.disc(x, y, r, colour)
        self.draw.ellipse([*self.at(x - r * .48, y - r * .8), *self.at(x + r * 1.12, y + r * .8)], under)

    def cross(self, colour, width):
        self.draw.rectangle([*self.at(54 - width / 2, 0), *self.at(54 + width / 2, 100)], COLOURS[colour])
        self.draw.rectangle([*self.at(0, 50 - width / 2), *self.at(150, 50 + width / 2)], COLOURS[colour])

    def plus(self, x, y, r, colour):
        arm = r * .32 if r < 90 else 9
        for wide, high in ((r, arm), (arm, r)):
            self.draw.rectangle([*self.at(x - wide, y - high), *self.at(x + wide, y + high)], COLOURS[colour])

    def wedge(self, colour, depth):
        self.polygon([(0, 0), (depth, 50), (0, 100)], colour)

    def diamond(self, colour):
        self.polygon([(75, 8), (141, 50), (75, 92), (9, 50)], colour)

    def leaf(self, colour):
        half = [(0, 12), (9, 30), (20, 25), (16, 44), (30, 32), (34, 41), (45, 40), (39, 54), (44, 59), (24, 72), (27, 79), (3, 76), (3, 90)]
        self.polygon([(75 + x * .8, y) for x, y in half] + [(75 - x * .8, y) for x, y in reversed(half)], colour)

    def flower(self, colour):
        for i in range(5):
            angle = i * math.tau / 5
            self.disc(75 + math.sin(angle) * 17, 50 - math.cos(angle) * 17, 10, colour)

    def stars(self):
        for row in range(4):
            for column in range(5):
                self.disc(8 + column * 11.5, 8 + row * 12.5, 2.8, 'w')

    def jack(self, x, y, wide, high):
        part = Image.new('RGB', (int(wide * self.high / 100), int(high * self.high / 100)), COLOURS['n'])
        w, h = part.size
        draw = ImageDraw.Draw(part)
        for colour, slant, straight in (('w', .2, .34), ('r', .07, .2)):
            for ends in (((0, 0), (w, h)), ((0, h), (w, 0))):
                draw.line(ends, COLOURS[colour], int(h * slant))
            if colour == 'w':
                continue
        for colour, size in (('w', .34), ('r', .2)):
            draw.rectangle([w / 2 - h * size / 2, 0, w / 2 + h * size / 2, h], COLOURS[colour])
            draw.rectangle([0, h / 2 - h * size / 2, w, h / 2 + h * size / 2], COLOURS[colour])
        self.image.paste(part, [int(v) for v in self.at(x, y)])


def finish(image):
    """Round corners and the ink line around every icon of the game."""
    size = (WIDE + 2 * EDGE) * FINE, (HIGH + 2 * EDGE) * FINE
    inner, outer = Image.new('L', size, 0), Image.new('L', size, 0)
    edge, round_off = EDGE * FINE, 9 * FINE
    ImageDraw.Draw(inner).rounded_rectangle([edge, edge, size[0] - edge, size[1] - edge], round_off, 255)
    ImageDraw.Draw(outer).rounded_rectangle([FINE, FINE, size[0] - FINE, size[1] - FINE], round_off + edge, 255)
    out = Image.new('RGBA', size, INK)
    out.paste(image, (edge, edge), inner.crop((edge, edge, edge + image.width, edge + image.height)))
    out.putalpha(outer)
    return out.resize((size[0] // FINE, size[1] // FINE), Image.LANCZOS)


os.makedirs(OUT, exist_ok=True)
for line in FLAGS.strip().splitlines():
    for text in [part for part in line.split('   ') if part.strip()]:
        code, design = text.strip().split(' ', 1)
        finish(Flag(design).image).save(os.path.join(OUT, code + '.png'), optimize=True)
