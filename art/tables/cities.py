"""The cities of the map and the packs of the shop."""
import re

from words import LANGUAGES, card, filled, texts, write, write_texts

ROOMS, STEPS = 5, 4

# level that opens it; coins of its first and last step, which the first city lists below; who joins when it is complete, in the last two only by way
# of the cards
CITIES = dict(
    MainCity_Enter=(0, None, 'Bexel 0 bexel', 'B_Bofu 20'),
    WestCity_Enter=(8, (1800, 8000), 'Tamsy 0 tamsy', 'T_Zarl 20'),
    WaterCity_Enter=(19, (5000, 22000), 'Quillo 2 quillo_pirate', 'Q_haidao 25'),
    FallingCity_Enter=(34, (7000, 26000), 'Bexel 2 bexel_office', 'B_shangban 30'),
    WallCity_Enter=(50, (9000, 33000), 'Tamsy 3 tamsy_gown', 'T_nvzhuang 30'),
    ForestCity_Enter=(0, (12000, 42000), 'Quillo 6 quillo_astronaut', 'Q_yuhang 40'),
    BangkOk_Enter=(0, (16000, 58000), 'Quillo 9 quillo_vampire', 'Q_vampire 40'),
)
# Each step is a level, and somebody new wants one after every second run: the steps of the first city's rooms, in coins or in pieces (p) of building
# material.
FIRST_HOUR = ['50 800 p6 1200', '650 850 1000 1300', '700 p5 1000 p8', '700 850 1050 1500', '750 900 p6 1800']
OPENED_BY = dict(UnlockWestInfo=('WestCity_Enter', 'City_west'), UnlockVeniceInfo=('WaterCity_Enter', 'City_canal'), UnlockRelicInfo=('FallingCity_Enter', 'City_relic'),
                 UnlockGreatWallInfo=('WallCity_Enter', 'City_wall'))

OFFERS = dict(
    BuyGifts1_Level3_8Data='Coin 8000 + Gem 60 + BuildIngredient 20', BuyGifts1_Level9_Data='CardBag4 3 + Coin 20000 + Gem 120 + BuildIngredient 40',
    BuyGifts2_Level5_9Data='Gem 220 + CardBag3 10 + HeadSprint 10', BuyGifts2_Level10_15Data='Gem 300 + CardBag4 8 + HeadMultiple 10',
    BuyGifts2_Level16_Data='Gem 400 + CardBag8 8 + HeadCointoBag 10', BuyGiftsNovice_Data='CardBag1 5 + Coin 6000 + Gem 60',
    BuyGiftsLeading_Data='CardBag1 10 + CardBag2 5 + Coin 15000 + Gem 200')


def price(kind, amount):
    return dict(priceType=kind, priceNum=amount)


def first_prices():
    for room in FIRST_HOUR:
        yield dict(prices=[price('buildIngredient' if step[0] == 'p' else 'coins', int(step.strip('p'))) for step in room.split()])


def prices(first, last):
    """All rooms rise together; the third step of each is paid with building material."""
    total = ROOMS * STEPS - 1
    for room in range(ROOMS):
        steps = []
        for step in range(STEPS):
            rank = step * ROOMS + room
            coins = first * (last / first) ** (rank / total)
            steps.append(price('buildIngredient', max(3, round(coins ** .5 / 2.5))) if step == 2
                         else price('coins', int(round(coins, -1 if coins < 1000 else -2))))
        yield dict(prices=steps)


def city(name, words, out):
    level, cost, prize, shards = CITIES[name]
    who, skin, icon = prize.split()
    shard, number = shards.split()
    locked = 'CityLocked_' + name
    out[locked] = filled(words['CityLocked'], level, '{0}')
    cards = 'CityCards_' + name                     # whoever has the look already gets the cards alone
    out[cards] = filled(words['CityCards'], number, '{0}')
    return dict(cityType=name, roomPrices=list(prices(*cost) if cost else first_prices()), rewardHours=8, cityUnlockTipKey=locked,
                completReward=dict(unlockCharacterType=who, unlockCharThemIndex=int(skin), unlockCharLanguageKey=f'Name_{who}{skin}',
                                   cardsLanguageKey=cards, icon='Head_' + icon, cityNameKey='City_' + name, rewardSymbolType=shard,
                                   rewardSymbolNum=int(number)))


def build():
    words = texts('cities')
    out = {key: cells for key, cells in words.items() if key.startswith(('City_', 'MapSay_'))}
    rows = [city(name, words, out) for name in CITIES]
    rows.append(dict(cityType='None_Enter', cityUnlockTipKey='City_None_Enter', completReward=dict(cityNameKey='City_None_Enter')))
    write('Tables/cities', {name: dict(unlockcharlevel=CITIES[place][0], icon=icon) for name, (place, icon) in OPENED_BY.items()}
          | dict(cityRoomPriceInfos=rows, GenerateBonusTrack=[45, 60, 75, 90], FoodBasketShowTime=45, randomRoadIDX=[0, 1, 2, 0, 2, 1]))
    write('Tables/offers', {name: [card(part) for part in text.split(' + ')] for name, text in OFFERS.items()}
          | dict(sendtofriendmsg=[dict(languageCode=re.sub('_(.*)', r'(\1)', language), title=title, content=content)
                                  for language, title, content in zip(LANGUAGES, *texts('friends').values())]))
    write_texts('cities', out)
