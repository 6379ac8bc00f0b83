"""Missions, daily presents and the rewards of levels."""
from words import compact, filled, goods, texts, write, write_texts

ICONS = dict(RunMeter='shoes', Jump='SwipeUp', Roll='SwipeDown', RollUnderBarriers='SwipeDown', DodgeBarriers='SwipeLeft', LandOnTrain='SwipeUp', CookFood='DianeBeef',
             Magnets='magnet', CoinsWithMagnet='magnet', Jetpack='jetpack', CoinsWithJetpack='jetpack', SuperSneakers='shoes', SneakerRunMeter='shoes',
             DoubleMultiplier='multiplier', Powerups='bolt', OpenBox='BoxGold', BuildingRoom='hammer', BuildingRoomTask='hammer', SpendKeys='gem',
             ThemeUnlocked='character', PlayerLevel='LevelBadge', DailyQuests='calendar', ReachTaskSet='tasks', BeatOwnHighscore='trophy',
             RunMeterOnVenice='map', RunMeterOnWestworld='map', EarnCoinWithoutTouchingGround='jetpack', UpgradePropCoin='arrow', QuilloRunMeter='Head_quillo', BexelRunMeter='Head_bexel', TamsyRunMeter='Head_tamsy')

# Five of them are chosen a day, in this order. No kind may be an achievement too: it would count there only.
DAILY = ['RunMeter 3000 Coin 250', 'EarnCoinTask 300 Gem 2', 'Jump 60 Coin 200', 'CookFood 2 Meat 4', 'Powerups 4 BuildIngredient 2',
         'ScoreTask 30000 Coin 250', 'Roll 60 Coin 200', 'Magnets 2 Vegetable 5', 'BuildingRoomTask 1 Gem 3', 'CoinsWithMagnet 80 BuildIngredient 2',
         'DodgeBarriers 50 Coin 250', 'SuperSneakers 2 Dairy 5', 'OpenBox 2 Gem 3', 'CollectCoinsCenterLane 120 Coin 200', 'DailySpendCoin 800 BuildIngredient 3',
         'LandOnTrain 8 Coin 250', 'Jetpack 2 Cereal 5', 'RollUnderBarriers 25 Coin 200', 'DoubleMultiplier 2 Gem 2', 'SneakerRunMeter 400 BuildIngredient 2']

# ! must be done in one run, ? is a secret. The last one counts the day's tasks and starts anew every day.
ACHIEVEMENTS = ['QuilloRunMeter 50000 Q_Tovin 30', 'BexelRunMeter 50000 B_Bofu 30', 'TamsyRunMeter 50000 T_Zarl 30', 'EarnCoin 20000 Gem 30',
                'Score 1000000 Gem 20', 'PlayerLevel 20 Coin 3000', 'PlayerLevel 50 Gem 100', 'ThemeUnlocked 5 Gem 50', 'BuildingRoom 20 BuildIngredient 15',
                'BuildingRoom 100 Gem 100', 'UpgradePropCoin 20000 Gem 30', 'SpendKeys 300 Coin 5000', 'CoinsWithJetpack 3000 Coin 2000',
                'BeatOwnHighscore 15 Gem 25', 'NoCoinsWithoutScore 3000 Gem 15 !?', 'DailyQuests 30 LegendBoxKey 1', 'RunMeterOnVenice 20000 Coin 3000',
                'RunMeterOnWestworld 20000 Coin 2000', 'EarnCoinWithoutTouchingGround 100 Gem 15 !',
                'ReachTaskSet 5 Gem 5']

# The 15 days of the sign-in; + joins several presents.
SIGN_IN = ['Coins 200', 'Ingredient:Cereal 5 + Ingredient:Dairy 5', 'Keys 5', 'CharacterSymbol:Q_niuzai 5', 'Coins 500 + BuildIngredient 5',
           'Ingredient:Meat 8', 'EpicBoxKey 1', 'Coins 600', 'Ingredient:Egg 8 + Ingredient:Vegetable 8', 'Keys 10', 'CharacterSymbol:B_Bofu 10',
           'BuildIngredient 10', 'Coins 1000', 'Keys 15 + CharacterSymbol:Q_jianke 5', 'LegendBoxKey 1']

OLDER_SIGN_IN = ['Coins 200', 'Coins 300', 'Keys 3', 'Coins 500', 'Chest 1 Normal', 'Keys 5', 'Chest 1 Super']

# The levels that the road shows.
LEVELS = {2: 'Coin 300 + Cereal 5', 4: 'Gem 10 + CardBag1 2', 8: 'Coin 1000 + BuildIngredient 8', 13: 'Gem 20 + EpicBoxKey 1', 19: 'Coin 2500 + CardBag4 2',
          26: 'Gem 40 + BuildIngredient 20', 34: 'LegendBoxKey 1 + Coin 5000', 42: 'Gem 80 + CardBag8 2', 50: 'LegendBoxKey 1 + BuildIngredient 40',
          60: 'Gem 200 + LegendBoxKey 2 + Coin 20000'}


def mission(text, name, words, out):
    kind, count, thing, number, *marks = text.split()
    reward, item, amount = goods(f'{thing} {number}')
    grouped = f'{int(count):,}'.replace(',', '\u00a0') if len(count) > 4 else count
    out[name] = filled(words[kind], grouped)
    return dict(type=kind, completeCount=int(count), missionName=name, rewardType=reward, rewardId=item, rewardCount=amount,
                singleRun='!' in ''.join(marks), hidden='?' in ''.join(marks), LanguageKey=name,
                icon=ICONS.get(kind, 'coin' if 'oin' in kind else 'star'))


def award(text):
    kind, number = text.split()
    kind, _, item = kind.partition(':')
    row = dict(type=kind, Amount=int(number))
    if item:
        row['ingredientType' if kind == 'Ingredient' else 'symbolType'] = item
    return row


def older_award(text):
    kind, number, *chest = text.split()
    return compact(dict(type=kind, Amount=int(number), chestType=chest[0] if chest else 'Normal'))


def build():
    words, out = texts('missions'), {}
    write('Tables/missions', dict(
        dailyTaskDataList=[mission(text, f'Task_{i}', words, out) for i, text in enumerate(DAILY)],
        achievementDataList=[mission(text, f'Achieve_{i}', words, out) for i, text in enumerate(ACHIEVEMENTS)],
        dailySignRewards=[dict(dailyLandingAwards=[award(part) for part in day.split(' + ')]) for day in SIGN_IN],
        levelRewardDataList=[dict(levelIdx=level, rewardList=[dict(zip(('rewardType', 'rewardId', 'rewardNum'), goods(part))) for part in text.split(' + ')])
                             for level, text in LEVELS.items()],
        battlePassMeter=[1000 * i * (i + 1) // 2 for i in range(1, 31)]))
    write('Text/dailyLanding', [older_award(day) for day in OLDER_SIGN_IN])
    write_texts('missions', out)
