namespace LarderLane;

/// <summary>One ingredient of a dish on a card: how many pieces there are, and how many it takes.</summary>
public sealed class IngredientSlot : Component
{
    public Image Icon = null!, Field = null!;
    public Text Amount = null!;

    /// <summary>Pressed to get more of it, where that is possible; only while there is not enough.</summary>
    public Button? More;

    /// <summary>The slot closes ranks when its dish has fewer ingredients.</summary>
    public void Show(FoodIngredient? part)
    {
        Object.Active = part != null;
        if (part == null) return;
        bool isLacking = part.Missing > 0;
        Icon.Sprite = GlobalData.Instance.GetIngredientSprite(part.ingredientType);
        Field.Sprite = Skins.Wells[isLacking ? Tones.Coral : Tones.Leaf];
        if (More != null) More.Enabled = isLacking;
        Amount.SetNumber(LocalDB.GetIngredientCount(part.ingredientType), "", $"/{part.needCount}");
    }
}
