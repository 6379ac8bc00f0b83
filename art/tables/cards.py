"""Power-ups, card bags, boxes, chests and wheels: everything that is drawn by weight."""
from roster import looks
from words import card, compact, write

POWER_UPS = dict(   # icon; seconds at the first level, and what each level adds; for what lies on the track its weight, and metres before the next.
    # A trait adds its per cent to a weight, so these lie around 100: then "60% more often" is true.
    helmet='helmet 20 1', headstart500='HeadStart 6 0', headstart2000='HeadStart 16 0', chest='BoxGold 0 0 30 1500', flypack='jetpack 8 .7 90 900',
    supershoes='shoes 15 0 120 600', coinmagnet='magnet 10 1.5 150 500', letters='PuzzlePiece', doubleMultiplier='multiplier 10 1.5 120 600',
    doubleCoins='doublecoins 10 1.5 90 700', scorebooster='ScoreBooster 30 2', gem='gem 0 0 60 1000', springJump='PogoStick',
    headstartLong='HeadStart 20 0', headstart='HeadStart 10 0', coin='coin', cardbag='CardBag1 0 0 0 700', addExp='Experience', addCoins='coins',
    addScore='star', countType='star', headcointobag='CoinsToBag')
HEADSTART_SPEED = dict(headstart500=(440, 0), headstart2000=(440, .1), headstart=(440, .1), headstartLong=(440, .2))
PRICES = [100, 250, 500, 900, 1500, 2300, 3400, 5000, 7500, 11000, 15000]
CONSUMABLES = dict(helmet=300, headstart500=400, headstart2000=1500, scorebooster=600, chest=500)


def upgrades():
    rows = {}
    for name, row in POWER_UPS.items():
        first, step, weight, metres = [float(n) if '.' in n else int(n) for n in (row.split()[1:] + ['0'] * 4)[:4]]
        speed, land = HEADSTART_SPEED.get(name, (0, 0))
        ladder = [CONSUMABLES[name]] if name in CONSUMABLES else PRICES
        rows[name] = compact(dict(
            name=name, description='', chestDescription='', numberOfTiers=0 if name in CONSUMABLES else 10,
            durations=[round(first + step * level, 1) for level in range(11)], speed=speed, landSpeed=land, spawnProbability=weight, minMeters=metres,
            pricesLadder=[compact(dict(priceNum=price, priceType=2)) for price in ladder]))
    return rows


# ---- card bags: price of one in coins (c) or gems (g), then what is inside with its weight; + marks the good cards of which ten bags hold one

def of(quality, level=99):
    return [look['card'] for look in looks() if look['quality'] == quality and look['level'] <= level]


def several(names, number, weight, good=False):
    return [card(f'{name} {number}', weight, **(dict(canTenHit=True) if good else {})) for name in names]


FOOD = ['Cereal', 'Vegetable', 'Dairy', 'Meat', 'Egg', 'Seafood']
BLUE, PURPLE, ORANGE = of('blue'), of('purple'), of('orange')


def bags():
    yield bag('VideoBag', 'CardBag1', 'free 0', several(FOOD, 2, 12) + [card('Coin 80', 30), card('Gem 1', 8)])
    yield bag('CardBag1', 'CardBag1', 'coins 300', several(FOOD, 3, 20) + several(FOOD, 6, 4, True) + [card('Coin 150', 20)])
    yield bag('CardBag2', 'CardBag2', 'coins 900', several(BLUE, 2, 10) + several(BLUE, 5, 2, True) + [card('Coin 300', 20)])
    yield bag('CardBag3', 'CardBag3', 'coins 1500', several(FOOD, 5, 8) + several(BLUE, 3, 8) + several(PURPLE, 2, 2, True))
    yield bag('CardBag4', 'CardBag4', 'gems 10', several(BLUE, 4, 8) + several(PURPLE, 3, 4) + several(PURPLE, 6, 1, True))
    yield bag('CardBag5', 'CardBag5', 'gems 15', several([n for n in BLUE + PURPLE if n.startswith('Q')], 5, 10, True) + [card('Coin 600', 10)])
    yield bag('CardBag6', 'CardBag6', 'gems 15', several([n for n in BLUE + PURPLE if n.startswith('B')], 5, 10, True) + [card('Coin 600', 10)])
    yield bag('CardBag7', 'CardBag7', 'gems 15', several([n for n in BLUE + PURPLE if n.startswith('T')], 5, 10, True) + [card('Coin 600', 10)])
    yield bag('CardBag8', 'CardBag8', 'gems 25', several(PURPLE, 5, 10) + several(ORANGE, 3, 4, True))
    yield bag('CardBag9', 'CardBag9', 'gems 40', several(PURPLE, 8, 8) + several(ORANGE, 5, 6, True))
    yield bag('CardBag10', 'CardBag10', 'gems 60', several(ORANGE, 8, 10, True) + [card('Coin 3000', 10), card('Gem 30', 5)])
    yield bag('CardBagAllIngredient', 'bag', 'gems 5', several(FOOD, 8, 10, True))
    yield bag('CardBagAllChar', 'cards', 'gems 30', several(BLUE, 6, 10) + several(PURPLE, 4, 6) + several(ORANGE, 2, 2, True))
    yield bag('CardBagGift2', 'GiftMedium', 'free 0', several(BLUE, 5, 10) + several(PURPLE, 3, 5, True))
    yield bag('CardBagGift3', 'GiftLarge', 'free 0', several(PURPLE, 5, 10) + several(ORANGE, 3, 5, True))
    yield bag('CardBagDailyFree', 'GiftSmall', 'free 0', several(FOOD, 2, 10) + several(BLUE, 1, 5) + [card('Coin 100', 40), card('Gem 1', 10)])


def bag(kind, icon, price, cards):
    currency, number = price.split()
    return dict(name=kind, type=kind, icon=icon, buyOnePriceType=currency, buyOnePriceNum=int(number), buyTenPriceType=currency,
                buyTenPriceNum=int(number) * 9, cardList=cards)


# ---- boxes: three steps, each with entries 'what least most weight [from level]'; numbers stand for enumeration values

CARD_TYPES = ['Gem', 'Coin', 'Ingredient', 'CharSymbol', 'CardBag', 'BuildIngredient', 'HeadSprint', 'HeadMultiple', 'HeadCoinToBag']
SHARDS = ('None Q_Tovin Q_tanxian Q_haidao Q_niuzai Q_gongji Q_jianke Q_yuhang Q_shizi B_Bofu B_dianwan B_shangban B_jiqi B_xiaochou B_xioafang '
          'B_feixing T_Zarl T_tanxian T_guizu T_nvzhuang T_niuzai T_haijun T_shengdan Q_shengdan Q_vampire Q_frogman B_Elk').split()
QUALITY_WEIGHT = dict(blue=6, purple=3, orange=1)


def box_entry(kind, least, most, weight, level=0, shard='None'):
    return compact(dict(cardType=CARD_TYPES.index(kind), ingredientType=6, characterSymbolType=SHARDS.index(shard), cardbagtype=0,
                        percentNum=weight, getLevel=level, getMin=least, getMax=most))


def shards(low, high, **weights):
    """All looks of some qualities; most of one quality, few of the others."""
    return [box_entry('CharSymbol', max(1, round(low * QUALITY_WEIGHT[look['quality']] / 6)), max(2, round(high * QUALITY_WEIGHT[look['quality']] / 6)),
                      weights[look['quality']], look['level'], look['card']) for look in looks() if look['quality'] in weights]


def box(name, icon_ranges, price, *steps):
    coin, every, blue, purple, gold = icon_ranges
    kind, number = price
    return compact(dict(coinRange=coin, allSymbolRange=every, buleSymbolRange=blue, purpleSymbolRange=purple, goldSymbolRange=gold,
                        buyOnePriceType=kind, buyOnePriceNum=number, name=name,
                        boxCountData=[compact(dict(boxBagData=step)) for step in steps]))


def boxes():
    build = box_entry('BuildIngredient', 2, 5, 50)
    helpers = [box_entry('HeadSprint', 1, 2, 10), box_entry('HeadMultiple', 1, 2, 10), box_entry('HeadCoinToBag', 1, 2, 10)]
    return dict(
        CardBagBuleSymbol=box('Blue', ('60-150', '4-10', '4-10', '0-5', '0-0'), (0, 0),
                              [box_entry('Coin', 60, 150, 40), box_entry('Gem', 1, 3, 10)], shards(4, 10, blue=10, purple=2), [build] + helpers),
        CardBagPurpleSymbol=box('Purple', ('400-900', '10-30', '12-24', '8-16', '0-5'), (2, 5000),
                                [box_entry('Coin', 400, 900, 40), box_entry('Gem', 4, 9, 10)], shards(14, 26, blue=6, purple=10, orange=1),
                                shards(14, 26, blue=8, purple=8, orange=1) + [box_entry('BuildIngredient', 8, 14, 60)]),
        CardBagOrangeSymbol=box('Gold', ('1500-3000', '20-60', '30-50', '20-35', '8-16'), (3, 100),
                                [box_entry('Coin', 1500, 3000, 40), box_entry('Gem', 12, 25, 10)], shards(50, 80, blue=1, purple=8, orange=12),
                                shards(50, 80, blue=4, purple=10, orange=10) + [box_entry('BuildIngredient', 20, 35, 60)]),
        BoxBagNormal=box('Wood', ('100-220', '5-12', '5-12', '0-6', '0-3'), (2, 1000),
                         [box_entry('Coin', 100, 220, 40), box_entry('Gem', 1, 4, 12)], shards(5, 12, blue=10, purple=3, orange=1), [build] + helpers),
        BoxBagRare=box('Rare', ('250-500', '8-20', '8-20', '4-10', '0-4'), (2, 2000),
                       [box_entry('Coin', 250, 500, 40), box_entry('Gem', 3, 7, 12)], shards(10, 22, blue=10, purple=6, orange=2),
                       [box_entry('BuildIngredient', 5, 9, 60)] + helpers))


# ---- chests of the track: 'coins 200 600 40' is the prize, its bounds and its weight

CHESTS = [
    ['coins 200 601 40', 'coins 600 1201 15', 'coins 5000 5001 0.5', 'keys 1 4 12', 'symbol 1 4 15', 'powerup 1 4 13 scorebooster', 'powerup 1 2 5 headstart500'],
    ['coins 800 2001 35', 'coins 10000 10001 0.5', 'keys 3 9 18', 'symbol 4 9 20', 'powerup 2 5 8 scorebooster', 'powerup 1 3 6 headstart2000'],
    ['coins 50 201 50', 'keys 1 2 8', 'symbol 1 2 10', 'powerup 1 2 10 scorebooster'],
]


# ---- helmets: model, how it is unlocked, its price, and its words for whoever writes a shop

HELMETS = dict(
    normal='helmet_normal alwaysUnlocked 0 | Scooter Helmet | Borrowed from the pizza courier.',
    bouncer='helmet_bouncer coins 3000 | Bumper Helmet | What hits it, bounces.',
    snowhelm='helmet_snow free 0 | Ski Helmet | With goggles against flour and snow.',
    miami='helmet_palm_beach coins 8000 | Palm Beach Helmet | Always on holiday.',
    monster='helmet_monster keys 60 | Monster Helmet | Has already eaten.',
    rome='helmet_legionary keys 120 | Legionary Helmet | Came, saw, ran on.')


def helmet(text):
    look, name, description = text.split(' | ')
    model, unlock, price = look.split()
    return compact(dict(name=name, helmModelName=model, price=int(price), unlockType=unlock, description=description))


def prize(text):
    kind, least, most, weight, *power = text.split()
    return compact(dict(itemType=kind, weight=weight, min=int(least), max=int(most), powerupType=power[0] if power else 'none'))


def build():
    write('Text/Upgrades', upgrades())
    write('Text/BoxBags', boxes())
    write('Text/Helm', {kind: helmet(text) for kind, text in HELMETS.items()})
    write('Text/Chest', [compact([prize(text) for text in chest]) for chest in CHESTS])
    write('Text/CharacterSymbolWeight', dict(Quillo=5, Bexel=3, Tamsy=2))
    write('Tables/cards', dict(
        propList=[dict(name=name, type=name, icon=row.split()[0]) for name, row in POWER_UPS.items()],
        cardBagList=list(bags()),
        lotteryData=[card('Gem 10', 2), card('Coin 200', 25), card('Meat 3', 15), card('Q_Tovin 2', 12), card('Coin 500', 15), card('Vegetable 4', 15),
                     card('Gem 2', 12), card('B_Bofu 2', 12)],
        scoreLotteryData=[dict(type='Coin', percentNum=weight) for weight in (30, 3, 22, 6, 16, 2, 12, 9)],
        mainBubbleRewardData=[card('Coin 150', 40), card('Gem 4', 35), card('Q_Tovin 2', 9), card('B_Bofu 2', 8), card('T_Zarl 2', 8)]))
