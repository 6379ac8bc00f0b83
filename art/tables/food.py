"""Ingredients, dishes and what baskets hold. Stored plates know a dish by its place in the list: add new ones at the end of the list."""
from words import INGREDIENTS, texts, write, write_texts

# The player level from which each ingredient can be found.
FROM_LEVEL = dict(Cereal=1, Vegetable=1, Dairy=1, Meat=2, Egg=4, Seafood=13)

# level, minutes, experience, coins; then each dish with what it needs and how it is described
COURSES = [
    (0, 1, 3, 20, 'Bread C2 Baked', 'Pancake C1D1 Sweet', 'TomatSalad V2 Salad'),
    (2, 2, 4, 30, 'Sandwich C1M1V1 Street', 'Coleslaw V2D1 Salad', 'HotDog C1M2 Street'),
    (4, 4, 5, 40, 'Waffle C2E1 Sweet', 'Taco C1M1V2 Street', 'CasarSalad V2D1E1 Salad'),
    (8, 8, 6, 55, 'Hamburger C2M2V1 Street', 'BaconEgg M2E2 Roast', 'Doughnut C2D1E1 Sweet'),
    (13, 12, 8, 70, 'NPizza C2V2D2 Baked', 'FishBurger C2V1S2 Sea', 'Crepe C2D2E1 Sweet'),
    (19, 18, 11, 90, 'Burrito C2M2V2 Street', 'DeviledEgg V1D1E4 Salad', 'MSpaghetti C3M2V2 Pasta'),
    (26, 25, 15, 115, 'FishChip V3S3C1 Sea', 'EggTart C2D2E3 Sweet', 'FriedChick M4C2E1 Roast'),
    (34, 35, 20, 145, 'Ravioli C3M2D2E1 Pasta', 'Poutine V4D3M1 Street', 'SheepPie M3V3D2 Baked'),
    (42, 45, 26, 180, 'Tempura S4V3C2 Sea', 'Sushi S4C3V1 Sea', 'AngelWing C4D2E3 Sweet'),
    (50, 60, 33, 220, 'Cannelloni C4M3D3V1 Pasta', 'Paella S4M2V3C3 Sea', 'ChilliCrab S6V3C2 Sea'),
    (60, 80, 42, 270, 'DianeBeef M6V3D2 Roast', 'WellitBeef M5C4E2V2 Baked', 'PekingDuck M6C3V4 Roast'),
]

# Who always loves or hates what; everything else depends on the mood.
TASTES = dict(
    Quillo=dict(TasteVeryGood='Pancake Doughnut EggTart Cannelloni', TasteSour='TomatSalad Coleslaw', TasteHot='ChilliCrab DianeBeef'),
    Bexel=dict(TasteVeryGood='Hamburger BaconEgg SheepPie WellitBeef', TasteVeryBad='CasarSalad Sushi', TasteHot='ChilliCrab'),
    Tamsy=dict(TasteVeryGood='Taco Sushi Paella Crepe', TasteChewBad='Bread', TasteVeryBad='Poutine', TasteHot='Burrito'),
)


def dishes():
    for level, minutes, experience, coins, *names in COURSES:
        for text in names:
            name, needs, kind = text.split()
            yield dict(
                name=name, type=name, icon=name, finishSecoinds=minutes * 60, skipPriceNum=max(1, minutes // 5), addExp=experience,
                unlockType='playerLevel' if level else 'free', unlockNum=level, priceNum=coins, rewardGemNum=1 if level < 19 else 2,
                LanguageKey='FoodInfo_' + kind, LanguageKey_Name='Food_' + name,
                foodIngredientList=[dict(ingredientType=INGREDIENTS[needs[i]], needCount=int(needs[i + 1])) for i in range(0, len(needs), 2)],
                foodLikeListInCharacter=dict(FoodLikeChar=[
                    dict(characterType=who, eatStatusType=taste, orderStatusType='OrderGood' if taste == 'TasteVeryGood' else 'OrderBad')
                    for who, tastes in TASTES.items() for taste, liked in tastes.items() if name in liked.split()]))


def basket(level):
    open_now = [name for name in FROM_LEVEL if FROM_LEVEL[name] <= level]
    return dict(unlockLevel=level, ingredientsProbability=[dict(ingredientType=name, probability=round(1 / len(open_now), 3)) for name in open_now])


def build():
    write('Tables/food', dict(
        ingredientList=[dict(name=name, type=name, icon=name.lower(), unlockLevel=FROM_LEVEL[name], priceNum=1,
                             LanguageKey_Title='Ingredient_' + name, LanguageKey_Descripe='IngredientInfo') for name in INGREDIENTS.values()],
        foodList=list(dishes()),
        dinnerMissions=[dict(missionType='Tutorial', foodType='Bread'), dict(missionType='Normal', foodType='Pancake'),
                        dict(missionType='Hard', foodType='Sandwich')],
        foodsBasketProbability=[basket(level) for level in sorted(set(FROM_LEVEL.values()))],
        buyIngredientByNums=[dict(minLackNum=low, maxLackNum=high, curNumNeedPrice=gems)
                             for low, high, gems in [(1, 1, 2), (2, 3, 4), (4, 5, 6), (6, 8, 9), (9, 12, 13), (13, 99, 18)]]))
    write_texts('food', texts('food'))
