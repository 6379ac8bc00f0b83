namespace LarderLane;

/// <summary>A screen or popup that has been created and is kept for the next time.</summary>
public sealed class UIData
{
    public UITypeName uiName = UITypeName.FrontUI;
    public UIBaseScreen? uiObj;
    public bool isPopup;

    /// <summary>The name by which it is found.</summary>
    public string uiNameStr = "";
}
