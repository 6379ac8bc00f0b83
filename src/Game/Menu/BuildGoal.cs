namespace LarderLane;

/// <summary>Shows the room that can be built next and how much of its price the player has.</summary>
public sealed class BuildGoal : Component
{
    public Gauge Progress = null!;
    public Image Icon = null!;

    /// <summary>Hides itself when everything is built.</summary>
    public void Show()
    {
        var (price, held) = MainScreen.NextRoom();
        Object.Active = price != null;
        if (price == null) return;
        Icon.Sprite = Icons.Get(price.priceType == PriceType.coins ? "coin" : "BuildIngredient");
        Progress.Show(Math.Min(held, price.priceNum), price.priceNum);
    }
}
