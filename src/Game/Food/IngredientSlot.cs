namespace LarderLane;

/// <summary>One ingredient of a dish on a card: how many pieces there are, and how many it takes.</summary>
public sealed class IngredientSlot : Component
{
    public Image Icon = null!, Field = null!;
    public Text Amount = null!;

    /// <summary>Between this ingredient and the one before; and what lies here when the dish takes no more.</summary>
    public SceneObject? Plus, Nothing;

    /// <summary>Pressed to get more of it, where that is possible; only while there is not enough.</summary>
    public Button? More;

    public void Show(FoodIngredient? part)
    {
        Icon.Object.Active = Amount.Object.Active = part != null;
        Plus?.SetActive(part != null);
        Nothing?.SetActive(part == null);
        if (More != null) More.Enabled = false;
        Field.Alpha = part == null ? 0.35f : 1;
        Field.Sprite = Skins.Wells[Tones.Yellow];
        if (part == null) return;
        bool isLacking = part.Missing > 0;
        Icon.Sprite = GlobalData.Instance.GetIngredientSprite(part.ingredientType);
        Field.Sprite = Skins.Wells[isLacking ? Tones.Coral : Tones.Leaf];
        if (More != null) More.Enabled = isLacking;
        Amount.SetNumber(LocalDB.GetIngredientCount(part.ingredientType), "", $"/{part.needCount}");
    }
}
