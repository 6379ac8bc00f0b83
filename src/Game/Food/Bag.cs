/*
 * Fills a fixed set of cells from the ingredient or the symbol table. Both public methods pass
 * their rows in table order to Add, which gives the next free cell to what is owned, and finish
 * with Clear, which hides the cells left over.
 */
namespace LarderLane;

/// <summary>A page of the bag. What the player owns lies in its first cells, without gaps.</summary>
public sealed class Bag : Component
{
    /// <summary>One in each cell.</summary>
    public List<ItemInBag> gridList = [];

    /// <summary>A word for whoever has nothing yet.</summary>
    public SceneObject nothing = null!;

    public void ShowIngredientItem()
    {
        int used = 0;
        foreach (var row in GlobalData.Instance.ingredientList)
            Add(ref used, row.sprite, LocalDB.GetIngredientCount(row.type), Tones.Leaf, LanguageLocal.TextOf(row.LanguageKey_Title, row.Title),
                LanguageLocal.TextOf(row.LanguageKey_Descripe, row.Descripe));
        Clear(used);
    }

    public void ShowSymbolItem()
    {
        int used = 0;
        foreach (var row in GlobalData.Instance.symbolList)
            Add(ref used, row.headIcon, LocalDB.GetSymbolCount(row.type), ToneOf(row.Qualitytype),
                LanguageLocal.TextOf(row.LanguageKey_Title, row.Title), LanguageLocal.TextOf(row.LanguageKey_Descripe, row.Descripe));
        Clear(used);
    }

    void Add(ref int used, Sprite? icon, int count, Tone tone, string title, string text)
    {
        // A row with a count of 0 takes no cell, which keeps the page without gaps. Once the cells
        // run out, further rows are silently left out.
        if (count > 0 && used < gridList.Count) gridList[used++].Show(icon, count, tone, title, text);
    }

    void Clear(int from)
    {
        for (int i = from; i < gridList.Count; i++) gridList[i].Object.Active = false;
        // Here from is the number of cells filled, so 0 means that nothing was shown.
        nothing.Active = from == 0;
    }

    static Tone ToneOf(SymbolQuality quality) => quality switch
    {
        SymbolQuality.orange => Tones.Orange,
        SymbolQuality.purple => Tones.Violet,
        _ => Tones.Sky,
    };
}
