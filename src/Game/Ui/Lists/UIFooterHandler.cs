/*
 * Clears all four tabs and then fills the chosen one, so at most one stays lit.
 */
namespace LarderLane;

/// <summary>Lights one of a footer's four tabs.</summary>
public sealed class UIFooterHandler : Component
{
    public FootItem helm = new(), character = new(), upgrade = new(), store = new();

    public void InitButtonType()
    {
        foreach (var tab in (FootItem[])[helm, character, upgrade, store]) tab.SetFill(false);
    }

    /// <summary>
    /// Tabs count from 1, and not in field order: 1 lights character, 2 helm. Another number, such
    /// as 0, leaves all four unlit and is logged.
    /// </summary>
    public void OnButtonClick(int selected)
    {
        InitButtonType();
        switch (selected)
        {
            case 1: character.SetFill(true); break;
            case 2: helm.SetFill(true); break;
            case 3: upgrade.SetFill(true); break;
            case 4: store.SetFill(true); break;
            default: GlobalInit.Log("No button was selected in the footer?"); break;
        }
    }
}
