namespace LarderLane;

/// <summary>What the player owns: ingredients on one page, cards of his friends on the other.</summary>
public sealed class BagDinnerPopup : UIBaseScreen
{
    /// <summary>How far from the middle the note may stand without leaving the picture.</summary>
    const float NoteReach = 170;

    public Bag ingredientBag = null!, symbolBag = null!;

    /// <summary>The note beside what is held.</summary>
    public SceneObject BagitemInfo = null!;
    public bool IsIngredient = true;

    public override void Show()
    {
        base.Show();
        BagitemInfo.Active = false;
        InitShowBag();
    }

    /// <summary>Something may have come in meanwhile.</summary>
    public override void GainFocus()
    {
        base.GainFocus();
        InitShowBag();
    }

    public void OnToggleTap_ingredientBag(int tab)
    {
        IsIngredient = tab == 0;
        InitShowBag();
    }

    void InitShowBag()
    {
        if (IsIngredient) ingredientBag.ShowIngredientItem();
        else symbolBag.ShowSymbolItem();
        ingredientBag.Object.Active = IsIngredient;
        symbolBag.Object.Active = !IsIngredient;
    }

    public void Tell(string title, string text, Vector3 place)
    {
        BagitemInfo.Find("bg/Title")!.Get<Text>()!.Value = title;
        BagitemInfo.Find("bg/Text")!.Get<Text>()!.Value = text;
        BagitemInfo.Position = place;
        var tip = BagitemInfo.LocalPosition;
        BagitemInfo.Find("bg")!.LocalPosition = new(Math.Clamp(tip.X, -NoteReach, NoteReach) - tip.X, 74, 0);
        BagitemInfo.Active = true;
    }
}
