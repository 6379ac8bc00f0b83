namespace LarderLane;

/// <summary>What new players get one after the other: <c>if (Opens.Shop)</c>. The step that brings it stands in <see cref="GuidedPath"/>.</summary>
public sealed class Opens
{
    /// <summary>The bar below the menu, and all that knowing how to run brings.</summary>
    public static readonly Opens Menu = new();

    /// <summary>The way out of a run.</summary>
    public static readonly Opens Exit = new();

    /// <summary>Building for one's own money, with a word when it is not enough.</summary>
    public static readonly Opens Building = new();

    /// <summary>Boxes that take hours to open.</summary>
    public static readonly Opens BoxClocks = new();

    /// <summary>The list of features beside the menu.</summary>
    public static readonly Opens Features = new();

    /// <summary>Everything for which more coins and gems are offered.</summary>
    public static readonly Opens Buying = new();

    public static readonly Opens Map = new(), Dishes = new(), FullPrices = new(), Baskets = new(), LevelRoad = new(), Boxes = new(), Shop = new(),
        Characters = new(), Kitchen = new(), Cities = new(), Ranking = new(), Events = new(), Wheels = new(), DailyGift = new(),
        Everything = new(), Campaigns = new(), Bubbles = new();

    TutorialStep? _since;

    public static implicit operator bool(Opens what) => TutorialStep.Now >= (what._since ??= GuidedPath.Brings(what));
}
