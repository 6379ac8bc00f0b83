namespace LarderLane;

/// <summary>The dishes. The names are parts of stored keys.</summary>
public enum FoodType
{
    MSpaghetti, SheepPie, Poutine, Ravioli, Paella, ChilliCrab, FishChip, Cannelloni, HotDog, FriedChick, NPizza,
    FishBurger, Sandwich, Burrito, Hamburger, Taco, Coleslaw, TomatSalad, CasarSalad, Pancake, Crepe, Waffle, Doughnut,
    EggTart, WellitBeef, DianeBeef, BaconEgg, Tempura, DeviledEgg, AngelWing, PekingDuck, Sushi, Bread, None,
}
