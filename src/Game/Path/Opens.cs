namespace LarderLane;

/// <summary>What new players get one after the other: <c>if (Opens.Shop)</c>. The step that brings it stands in <see cref="GuidedPath"/>.</summary>
public sealed class Opens
{
    public static readonly Opens Menu = new(), Map = new(), Exit = new(), Dishes = new(), FullPrices = new(), Baskets = new(), LevelRoad = new(),
        Boxes = new(), BoxClocks = new(), Shop = new(), Characters = new(), Features = new(), Building = new(), Kitchen = new(), Cities = new(),
        Ranking = new(), Events = new(), Wheels = new(), Buying = new(), DailyGift = new(), Everything = new(), Campaigns = new(), Bubbles = new();

    TutorialStep? _since;

    public static implicit operator bool(Opens what) => TutorialStep.Now >= (what._since ??= GuidedPath.Brings(what));
}
