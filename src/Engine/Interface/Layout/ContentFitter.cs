namespace LarderLane.Engine;

/// <summary>Makes its object as large as its text, picture or laid-out children need it.</summary>
public sealed class ContentFitter : Component, ILayout
{
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Fits now, for code that needs the size in the same call.</summary>
    public void Arrange()
    {
        var rect = (RectTransform)Transform;
        if (Horizontal) rect.Width = LayoutSystem.Preferred(rect, Axis.Horizontal);
        if (Vertical) rect.Height = LayoutSystem.Preferred(rect, Axis.Vertical);
    }

    protected internal override void OnEnable() => World.Current.Interface.Layouts.Add(this);
    protected internal override void OnDisable() => World.Current.Interface.Layouts.Remove(this);
}
