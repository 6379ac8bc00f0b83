"""The one colour texture of all models: 16 x 32 cells of 16 px, a cell = one colour with a soft vertical gradient.

Models ask for a colour by name; `uv` answers with a place well inside its cell. COMMON is open to everybody, every
other set only to the generators that ask for it with `use`, so two cities may both have a `deck` of their own.
A colour is written as one code, or as two: lower and upper end of its gradient. New colours go to the end of a row:
models that are built already keep their cells.
"""
import struct
import zlib

COLUMNS, LINES, CELL_SIZE = 16, 32, 16

COMMON = [
    dict(yellow='FFC83D', orange='FF8A3D', coral='FF5D5D', berry='D7468F', violet='7B5BE0', sky='4DB8FF', teal='21C4B4', leaf='6CCB4B', cream='FFF4DC', grey='8C7F7A', ink='2B2440', white='FFFFFF'),
    dict(yellow_l='FFE07F', orange_l='FFB27C', coral_l='FF958C', berry_l='EE86B8', violet_l='A992F2', sky_l='9ADBFF', teal_l='7FE3D6', leaf_l='A6E27A', cream_l='FFFAEE', grey_l='B9ADA6', ink_l='4B4268', white_s='E9ECF7'),
    dict(yellow_d='EFA21F', orange_d='DE6423', coral_d='D93C4C', berry_d='A92F74', violet_d='5538B4', sky_d='2787DA', teal_d='12928F', leaf_d='3E9C3F', cream_d='EBD6B0', grey_d='64595C', ink_d='1F1A33', white_d='CCD2E6'),
    # street, walls, roofs, things, plants, sea, winter
    dict(bed='7F8DC8', bed_a='8896CE', bed_b='7785C0', joint='666BA0', slab='DCCDB3', slab_a='E3D6BF', slab_b='D2C1A6', kerb='F5E6D6', rail='BCC7E0', rail_d='555A88',
         pave='E9C0A0', pave_a='EFCBAD', pave_b='DFB393', pave_j='B98E78', edge='FFD34F', paint='F7F3F4'),
    dict(w_cream='FCE8C4', w_peach='FFC9A0', w_rose='F7A9A0', w_butter='FBDD8E', w_mint='B5E3C8', w_aqua='9AD6DE', w_blue='9CC3F0', w_lilac='CDB8EC',
         w_white='FDF6EC', w_sand='EFCFA2', w_terra='E58F6C', w_pink='F8BFCB', w_sage='BCD79F', w_brick='D9775F', w_stone='D8CFCB', w_navy='566CA8'),
    dict(r_terra='E3714A', r_terra_d='C4543A', r_coral='E8685E', r_teal='3A9FA0', r_blue='5380C4', r_violet='8067BE', r_plum='8E5487', r_slate='7482A8', r_green='62A66E', r_gold='F1B13E', globe='FFC04A FFF4C8', aqua_w='1E8FD0 8FE6F2'),
    dict(glass='6FB4DC', glass_l='B8E6F7', glass_d='47739F', glass_w='FFDF8A', wood='C98A55', wood_l='E2AE78', wood_d='97603E', plank='DBA673',
         gold='FFD030', gold_l='FFF0A2', gold_d='FBAE1F', gold_dd='C9690F', steel='A9B7D1', steel_d='7684A8', iron='4A5680', iron_l='6A78A4'),
    dict(tree='2E9A62 B4E35A', tree_l='5FC25A D3EE6B', tree_d='257F63 74C95A', pine='1F7D74 56C08A', olive='4FA657 CBEA66', bark='A8714C', soil='7B5145',
         bloom_r='FF6F7D', bloom_y='FFD84F', bloom_p='F594CB', bloom_w='FFF6F0', bloom_v='A98AF0', lemon='FFE14D'),
    dict(sea='35A9D6', sea_l='6FD0E8', sea_d='1F86C0', foam='E2F8FA', sand='F6DDAC', hull_r='EC5E57', hull_b='3F74C7', hull_w='FBF5EA', sail='FFF3DC', rope='E4BE84',
         hill='8FC7B9', hill_far='A9CFE0', cloud='C9D4F4 FFFFFF', cloud_s='DCE6FA', deal='D6B890', deal_a='E0C59F'),
    dict(snow='DCE8FA FFFFFF', snow_a='E6EEFB', snow_b='D5E0F3', ice='6E86BE', ice_a='7890C6', ice_b='667DB4', ice_j='4C5F95',
         log='A85B45', log_r='C9504A', log_y='E2A84C', log_b='4E77A8', log_g='5E9A86', fir='1F6F72 63B59A', tide='6C92D2', tide_a='7A9ED9', tide_b='6286C8'),
]
WEST = [
    dict(dust='EFC596', dust_a='F7D6AC', dust_b='E5B086', joint_w='B5806F', trail='8273AE', sleeper='B4807C', sleeper_a='C08C84', rock='E57E4C', rock_l='F6A868', rock_d='C85C46', rock_c='FBD3A0',
         cactus='1F8F74 8FD95F', board='D9A27C', board_a='E3B08A', board_b='CB9270', straw='E0A23C FFDE7A'),
    dict(cave='6A559F 9C80CF', cave_l='8A70BE B79AE0', cave_d='4B3C80 7560AE', floor='6F62A4', floor_a='796CB0', floor_b='655999', lantern='FFB43A FFF3B0', gem_t='12A9C4 B4FFF0', gem_p='D93FA0 FFC4EA',
         gem_y='FF9A2E FFF09A', abyss='2F2A66 5A4FA8', cave_moss='2FA38A 9BE7A0', mesa='B5686F D98A6E', mesa_far='BF8596 E2A88C'),
]
CANAL = [
    dict(water='76DFDD 26A9C6', glint='FFC4BE', glint_g='FFE3A6', flag='9DA3D0', flag_a='A9AED8', flag_b='9297C6', flag_j='787CB0', istria='FBE6D2', istria_b='F1D3C0', inlay='F0AE9F',
         deck='B07F7F', deck_a='BE8D89', deck_b='A17273', deck_j='4E3E62', p_rose='F39A92', p_gold='F7C56E'),
    dict(shark='4160C4 8DB6FA', shark_l='DCE8FA', shark_d='3A4DAE', mouth='A8325C', puffer='7350D6 B69BFA', croc='2C8F66 8BD36B', croc_l='E9EDB0', ruin='E6D3C6 FFF3E2', ruin_d='C9AFB0', alga='5FA868 A9D77A',
         reed='B99B4A EAD682', splash='6FD6E4 C9F6F4', far='D391BC F0B3B4', far_l='A983CC DCA3BE', lapis='3556A8', p_lilac='C9A6DC'),
]
RELIC = [
    dict(ruin='E8C68C', ruin_a='F4DDAE', ruin_b='D8B077', ruin_d='A8835C', ruin_j='7F7A4E', lane='8488C0', lane_a='9296CA', lane_b='777BB4', lane_j='4C4E86', creeper='4FA63C C3E04E', creeper_d='2F8444 84C648',
         jungle='1E8E5E 9AD83F', jungle_l='3FA653 C6E94F', jungle_d='12706A 3E9F58', fall='63D3DC F4FFFB', fire='FF5A2A FFE56A'),
    dict(grotto='343A78 6C78BE', lily='2E9C86 8FE3B4', hall='6C4A98', hall_a='7A58A6', hall_b='60408C', hall_j='2E1C54', rune='2FE0D0 B6FFF2', cap='E0489C FF9AC8', cap_v='7A4BE0 C79BFF',
         cap_y='FF9A3A FFE48A', stem='C7B6F0 FFF3E6', aqua='1298B8 3FD6D0', aqua_l='6FF0E0', shaft='000000 FFE7A0', shaft_b='000000 62E8E0'),
    dict(ward='E9B99C', ward_a='F5CDB0', ward_b='DBA78E', ward_d='A87684', way='8387C4', way_a='9194CE', way_b='7679B8', way_j='5A5A98', eave='1F8F8C 5FD0B4', blossom='FF6CA6 FFCFE0', lacquer='B23A5E',
         paper='FF8A2E FFE07A', peak='6F78BE D9A9CE', run='6A45E8', mist='F6C3CF FFFBF0'),
]
FOREST = [
    dict(path='8F8CB4', path_a='9C98BE', path_b='8380A8', mossy='4E8F74', turf='3E9470 6CB868', turf_l='58A869 9AD477', birch='F6E8D6', birch_d='6F5A66', trunk='8A5A62 C68F6C', trunk_l='A8725F DDAE7E',
         crown='1B8A78 86DA70', crown_l='3DAA66 C4F078', crown_far='67B7A6 B4E2B8', cap='E9742C FFC257', cap_v='6F55C8 B79BF4', ray='000000 4E4526'),
    dict(tile='8A68A8', tile_a='9A78B4', tile_b='7C5C9C', tile_j='543C74', deck='D9935F', deck_a='E3A26C', deck_b='CB8355', teak='8E4F48 C9805A', lagoon='2F86A0', lagoon_l='F2A98F', wave='74DCCB 1A86AC',
         lampion='FF7A2E FFE08A', lampion_p='F0568C FFC2B0', lotus='EF6FA0 FFD9E2', pearl='DDB9B4 FFF3E4', spire_far='7A4E9C C2688E'),
    dict(ballast='41458A', plate='666CB0', plate_a='727ABD', plate_b='5C62A6', conc='B59CBE', conc_a='C4ACC8', conc_j='6B6AA8', brick='A6525C D98670', brick_d='86455E B56A68', gunmetal='4A5F9C 86A5DA',
         bulb='FFAF3E FFF3BE', stop='FF3150 FF9C8C', yard_far='5A55A6 8F74BE', pool='000000 6A4A1C', beam='000000 5A6C8C', beam_w='000000 6E5226'),
]
PROPS = [
    dict(bun='CF7420 FFC977', crumb='EFC078 FFF0C4', crust='9A4A1C D98A3C', pasta='EEA32C FFE38C', sauce='B81E2C F65440', meat='542520 A5603F', cheese='FFA81C FFE06A', lettuce='3F9A35 B4E657',
         rice='D9D8EA FFFFFF', nori='1E2440 4A5A80', salmon='F4552F FFA274', syrup='5E2413 B8602A', butter='FFC93A FFF3A8', icing='E8418F FFA3D0', waffle='B9621F F7BC62', choc='3E1C1E 7C4433'),
    dict(plate='C6CCE8 FFFFFF', steak='4E1F1C A8513A', rare='C93A4A F58A86', shrimp='F0592E FFC09A', mussel='262350 565C9E', basil='23853C 8BDB4E', tomato='D2252B FF6A4C', mushroom='CDA988 FFF0DC',
         saffron='F0991F FFD763', tortilla='E9A238 FFE08E', pan='2C2A4C 575C8C', tile='BFE6E4 E4F7F2', tile_b='A6D8DA CDEDE9', wall_k='F7C9A0 FFE9C9', view='7CCBF7 D3F0FF', view_g='5FBF7A C9EE8C'),
    dict(kraft='BE8349 F6CF98', leather='7E3D22 CF8248', leather_l='A65A30 E6A366', velvet='96205E EC5C9F', navy='26307E 6A80EC', silver='6F7DB4 EEF1FC', rich='CC6F0A FFE067', ruby='C2183F FF8093',
         emerald='0B8F7C 7DF0D2', topaz='F08A12 FFE480', amethyst='5A2FC4 C3A2FF', sapphire='1E68D8 9BDCFF', lining='5A2440 8C3D55', lining_b='2A2558 4A4488', shine_w='FFF7D8 FFFFFF', flame='FF6A1F FFE45C'),
]
CHARACTERS = [
    dict(yellow='FFC83D', orange='FF8A3D', coral='FF5D5D', berry='D7468F', violet='7B5BE0', sky='4DB8FF', teal='21C4B4', leaf='6CCB4B',
         cream='FFF4DC', grey='8C7F7A', ink='2B2440', white='FFFFFF', navy='3D4A8C', rose='FF9DA6', wood='C98A4B', rust='D9542B'),
    dict(fur_quillo='1F86A3', fur_quillo_dark='17496E', fur_quillo_light='FFEFCF', inner_ear='FF9A8C', fur_bexel='9A5A34', fur_bexel_dark='6E3B25', fur_bexel_light='FFE9C6', nose_dark='3A2A3C',
         fur_tamsy='B3A3D6', fur_tamsy_dark='8673B8', fur_tamsy_light='F3ECFF', inner_ear_pink='FFA9C4', mouth='8E2745', tongue='FF7D86', nose_pink='F0607A', eye_white='FFFDF6'),
    dict(iris_gold='F2A022', iris_amber='C9782A', iris_blue='3D8BE8', iris_berry='C2489A', lid_quillo='1A7590', lid_bexel='8A4E2E', lid_tamsy='9F8CC8', lash='33284A', toast='8F4322'),
]
SETS = dict(common=COMMON, west=WEST, canal=CANAL, relic=RELIC, forest=FOREST, props=PROPS, characters=CHARACTERS)
ROWS = [(owner, row) for owner, rows in SETS.items() for row in rows]

# How much a colour shines by itself (it goes into the alpha of the vertex colours). For beams: no visible edge.
SHINE = dict(
    common=dict(globe=0.9, aqua_w=0.45),
    west=dict(lantern=0.9, gem_t=0.55, gem_p=0.5, gem_y=0.6, glass_w=0.5),
    relic=dict(fire=1.0, rune=1.0, mist=0.4, cap=0.35, cap_v=0.35, cap_y=0.5, aqua=0.3, aqua_l=0.6, paper=0.8, glass_w=0.35, fall=0.25),
    forest=dict(glass_w=0.5, lampion=0.75, lampion_p=0.7, lagoon_l=0.4, bulb=0.9, stop=0.9, beam=1.0, beam_w=1.0, ray=1.0),
    props=dict(shine_w=0.8, flame=0.85, view=0.75, view_g=0.6))


def cells(*owners):
    return {name: (col, line) for line, (owner, row) in enumerate(ROWS) if owner in owners for col, name in enumerate(row)}


CELL = cells('common')
GLOW = dict(SHINE['common'])


def use(owner):
    """Opens one more set of colours to this generator."""
    CELL.update(cells(owner))
    GLOW.update(SHINE.get(owner, {}))


def uv(name, t=0.5):
    """Texture place of a colour; t runs from 0 (lower, deeper end of the gradient) to 1 (upper, lighter end)."""
    col, line = CELL[name]
    return (col + 0.5) / COLUMNS, (line + (13.0 - 10.0 * min(1, max(0, t))) / 16) / LINES


def _rgb(code):
    return [int(code[i:i + 2], 16) for i in (0, 2, 4)]


def _mix(a, b, k):
    return [x + (y - x) * k for x, y in zip(a, b)]


def _surface(code, y):
    """Colour of a thing at pixel row y of its cell: violet shadow below, warm light above."""
    ends = [_rgb(c) for c in code.split()]
    if len(ends) == 2:
        low, high = ends
        base = _mix(low, high, 0.5)
    else:
        base = ends[0]
        low = _mix([base[0] * 0.83, base[1] * 0.79, base[2] * 0.88], [110, 70, 160], 0.05)
        high = _mix(base, [255, 250, 225], 0.16)
    t = min(1, max(0, (13 - y) / 10))
    return _mix(low, base, t * 2) if t < 0.5 else _mix(base, high, t * 2 - 1)


SOFT = dict(white=.04, eye_white=.05, cream=.06, ink=.10, lash=.05)


def _body(name, code, y):
    """Colour of fur and cloth: the dark end turns warmer and richer instead of greyer. An iris is light below."""
    base, k = _rgb(code), SOFT.get(name, .16)
    top = _mix(base, [255] * 3, k * .9)
    low = [b * (1 - k * f) for b, f in zip(base, (.75, 1.15, .95))]
    if name.startswith('iris'):
        top, low = [b * .55 for b in base], _mix(base, [200, 255, 230], .42)
    t = min(1, max(0, (y / 15 - .1) / .8))
    t = t * t * (3 - 2 * t)
    return _mix(top, base, t * 2) if t < .5 else _mix(base, low, t * 2 - 1)


def pixel(line, col, y):
    owner, row = ROWS[line]
    name, code = list(row.items())[col]
    c = _body(name, code, y) if owner == 'characters' else _surface(code, y)
    return tuple(int(round(min(255, max(0, v)))) for v in c)


def at(u, v):
    """The colour at a texture place."""
    line = int(v * LINES)
    return pixel(line, int(u * COLUMNS), int((v * LINES - line) * CELL_SIZE))


def write(path):
    size = CELL_SIZE
    lines = [[(255, 0, 255)] * (COLUMNS * size) for _ in range(LINES * size)]
    for line, (_, row) in enumerate(ROWS):
        for col in range(len(row)):
            for y in range(size):
                lines[line * size + y][col * size:(col + 1) * size] = [pixel(line, col, y)] * size
    raw = b''.join(b'\0' + bytes(v for px in line for v in px) for line in lines)
    chunk = lambda tag, data: struct.pack('>I', len(data)) + tag + data + struct.pack('>I', zlib.crc32(tag + data))
    with open(path, 'wb') as f:
        f.write(b'\x89PNG\r\n\x1a\n' + chunk(b'IHDR', struct.pack('>IIBBBBB', COLUMNS * size, LINES * size, 8, 2, 0, 0, 0))
                + chunk(b'IDAT', zlib.compress(raw, 9)) + chunk(b'IEND', b''))


assert len(ROWS) <= LINES and all(len(row) <= COLUMNS for _, row in ROWS)
if __name__ == '__main__':
    import sys
    write(sys.argv[1])
