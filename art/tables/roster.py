"""Characters, their looks and everything that is levelled on them."""
from words import LANGUAGES, compact, texts, write, write_texts

LEVELS = 10

# How dear a look is, by the quality of its cards: cards and coins of the first level, and the growth to each next one.
QUALITY = dict(blue=(20, 400, 1.32), purple=(30, 900, 1.34), orange=(40, 1800, 1.36))

# skin: icon, cards, quality, level from which they are found, unlocked by, trait, its value at the first and last level, its power-up
LOOKS = dict(
    Quillo=[
        'quillo Q_Tovin blue 1 - MagnetCoinAdd 5 30 CoinMagnet',
        'quillo_explorer Q_tanxian blue 4 PlayerLevel:26 FlyProbilityAdd 10 60 FlyPack',
        'quillo_pirate Q_haidao purple 42 CreateWaterCity FlyCoinAdd 10 60 FlyPack',
        'quillo_cowboy Q_niuzai blue 2 Coin:9000 MagnetCoinAdd 10 50 CoinMagnet',
        'quillo_rooster Q_gongji blue 2 vip FeedExpAdd 5 40 DoubleMulti',
        'quillo_duelist Q_jianke purple 4 puzzle:60 DoubleScoreProbilityAdd 10 50 DoubleMulti',
        'quillo_astronaut Q_yuhang orange 26 Diamond:380 FlyProbilityAdd 15 80 FlyPack',
        'quillo_lion Q_shizi orange 34 Money:14 DoubleScoreProbilityAdd 15 80 DoubleMulti',
        'quillo_winter Q_shengdan purple 19 Diamond:220 SuperShoeScoreAdd 10 60 SuperShoe',
        'quillo_vampire Q_vampire orange 42 Activity_vampire:300,Diamond:450 DoubleCoinProbilityAdd 15 80 DoubleCoins',
        'quillo_diver Q_frogman purple 34 Activity_diver:300,Diamond:300 FlyScoreAdd 10 60 FlyPack'],
    Bexel=[
        'bexel B_Bofu blue 1 CreateCity SuperShoeCoinAdd 5 30 SuperShoe',
        'bexel_gamer B_dianwan purple 8 puzzle:60 DoubleScoreProbilityAdd 10 60 DoubleMulti',
        'bexel_office B_shangban purple 60 CreateRuins DoubleCoinProbilityAdd 10 60 DoubleCoins',
        'bexel_robot B_jiqi orange 26 Diamond:400 MagnetProbilityAdd 15 80 CoinMagnet',
        'bexel_clown B_xiaochou blue 4 Coin:16000 SuperShoeProbilityAdd 10 50 SuperShoe',
        'bexel_fire B_xioafang purple 13 PlayerLevel:50 MagnetCoinAdd 10 60 CoinMagnet',
        'bexel_pilot B_feixing purple 26 Coin:45000 FlyCoinAdd 10 60 FlyPack',
        'bexel_elk B_Elk orange 42 Activity_deer:300,Diamond:450 FeedExpAdd 15 80 DoubleCoins'],
    Tamsy=[
        'tamsy T_Zarl blue 8 CreateWestWorld DoubleScoreProbilityAdd 5 30 DoubleMulti',
        'tamsy_explorer T_tanxian blue 13 Coin:25000 MagnetProbilityAdd 10 60 CoinMagnet',
        'tamsy_noble T_guizu purple 19 Diamond:260 DoubleCoinProbilityAdd 10 60 DoubleCoins',
        'tamsy_gown T_nvzhuang orange 34 CreateTheGreatWall MagnetCoinAdd 15 80 CoinMagnet',
        'tamsy_cowgirl T_niuzai blue 8 PlayerLevel:34 SuperShoeScoreAdd 10 50 SuperShoe',
        'tamsy_navy T_haijun purple 26 Coin:70000 FlyScoreAdd 10 60 FlyPack',
        'tamsy_winter T_shengdan orange 42 Money:20 FlyProbilityAdd 15 80 FlyPack'],
)

# Free revives in every run.
REVIVES = dict(quillo_lion=1, bexel_robot=1, tamsy_gown=1, quillo_vampire=1)

# Seconds of each power-up at skill levels 0 to 10, and what the next level costs; every third step is paid in gems.
SKILLS = dict(FlyPack=(8, 0.7), CoinMagnet=(10, 1.5), DoubleMulti=(10, 1.5), DoubleCoins=(10, 1.5))
SKILL_COINS = [200, 450, 0, 900, 1500, 0, 2600, 4000, 0, 7000]
SKILL_GEMS = [0, 0, 12, 0, 0, 25, 0, 0, 45, 0]

ATTRIBUTES = ['FlyPack', 'CoinMagnet', 'SuperShoe', 'DoubleMulti', 'DoubleCoins', 'AddExp', 'AddCoins', 'AddScore']
PRICES = [100, 250, 500, 900, 1500, 2300, 3400, 5000, 7500, 11000]          # of a power-up's next level
BASE_VALUES = dict(AddExp=(2, 2), AddCoins=(0.02, 0.03), AddScore=(0.02, 0.03))


def looks():
    for who, rows in LOOKS.items():
        for skin, row in enumerate(rows):
            icon, card, quality, level, ways, trait, low, high, power = row.split()
            yield dict(who=who, skin=skin, icon=icon, card=card, quality=quality, level=int(level), ways=ways, trait=trait,
                       low=int(low), high=int(high), power=power)


def conditions(look):
    for way in [] if look['ways'] == '-' else look['ways'].split(','):
        name, _, number = way.partition(':')
        row = dict(way=name, num=int(number or 0))
        if name.startswith('Create') or name in ('PlayerLevel', 'puzzle', 'vip'):
            row['description'] = 'Unlock_' + name
        yield row


def traits(look):
    cards, coins, growth = QUALITY[look['quality']]
    for level in range(LEVELS):
        share = level / (LEVELS - 1)
        seconds = 0 if look['power'] == 'SuperShoe' else round(1 + 4 * share, 1)     # super shoes always last as long
        yield dict(
            upgradeNeedSymbol=dict(symbolType=look['card'], needCount=round(cards * growth ** level)),
            upgradeCoin=int(round(coins * growth ** (level * 1.35), -2)),
            characterTraitSkill=dict(attributeType=look['power'], attributeValue=seconds, traitType=look['trait'],
                                     traitValue=round((look['low'] + (look['high'] - look['low']) * share) / 100, 3)))


def entry(look, names):
    revives = REVIVES.get(look['icon'])
    start = dict(blue=0, purple=1, orange=2)[look['quality']] if look['skin'] else 0
    return dict(
        icon='Head_' + look['icon'],
        TheUnlockCondition=list(conditions(look)),
        unlockType='free' if look['ways'] == '-' else 'symbols', priceNum=QUALITY[look['quality']][0],
        nickName=[dict(mlanguage=language, nickName=name) for language, name in zip(LANGUAGES, names[f"Name_{look['who']}{look['skin']}"])],
        neededCharacterSymbolList=[dict(symbolType=look['card'], needCount=QUALITY[look['quality']][0])],
        CharacterAbilities=[dict(ability='AutoRevive', value=revives, description='Ability_AutoRevive')] if revives else [],
        AllSkillLevelList=[dict(attributeType=skill, StartLevel=start, skillLevels=[
            dict(way='Gem' if gems else 'Coin', ThisLevelCost=gems or coins) for coins, gems in zip(SKILL_COINS, SKILL_GEMS)]) for skill in SKILLS],
        characterTraitSkillUpgradeInfos=list(traits(look)))


def ranges():
    return [dict(type=ATTRIBUTES.index(name), min=0, max=10, description='') for name in ATTRIBUTES]


def run_side():
    """The tables that a run reads hold texts within texts, and enumerations as numbers."""
    characters, themes = {}, {}
    for look in looks():
        revives = REVIVES.get(look['icon'], 0)
        common = dict(attributes=ranges(), ability=0 if revives else 1, reviveCount=revives, abilityDescription='Ability_AutoRevive' if revives else '')
        if look['skin'] == 0:
            characters[look['who']] = compact(dict(name=look['who'], modelName=look['who'], symbolName=look['card'], taskTargetKey=0, expRate=1) | common)
            themes[look['who']] = []
        else:
            themes[look['who']].append(compact(dict(title=f"Name_{look['who']}{look['skin']}", description='ShardInfo') | common))
    write('Characters/character', characters)
    write('Characters/theme', {who: compact(rows) for who, rows in themes.items()})


def build():
    names = texts('roster')
    all_looks = list(looks())
    write('Tables/characters', dict(
        characterDataList=[dict(type=look['who']) | entry(look, names) for look in all_looks if look['skin'] == 0],
        characterThemeDataList=[dict(characterType=who, themeDataList=[entry(look, names) for look in all_looks if look['who'] == who and look['skin']])
                                for who in LOOKS],
        symbolList=[dict(name=look['card'], type=look['card'], icon='Head_' + look['icon'], Qualitytype=look['quality'], GetLevel=look['level'],
                         LanguageKey_Title=f"Name_{look['who']}{look['skin']}", LanguageKey_Descripe='ShardInfo') for look in all_looks],
        oneSkillLevelValues=[dict(attribute=name, value=[round(first + step * level, 1) for level in range(11)]) for name, (first, step) in SKILLS.items()],
        attributeUpgradeInfos=[attribute(name) for name in ATTRIBUTES],
        newUpgradeCharPrices=[dict(priceinfos=[dict(priceType='coins', priceNum=price)]) for price in PRICES]))
    write_texts('roster', names)
    run_side()


def attribute(name):
    first, step = SKILLS.get(name) or BASE_VALUES.get(name, (15, 0))

    def value(level, bonus):
        return round(first + step * level * bonus, 3)

    return dict(attributeType=name, additionBaseValue=first, attributePriceInfos=[
        dict(unlockLevel=level + 1, quilloAddition=value(level + 1, 1), bexelAddition=value(level + 1, 1.1), tamsyAddition=value(level + 1, 1.2),
             priceinfos=[dict(priceType='coins', priceNum=price)]) for level, price in enumerate(PRICES)])
