namespace LarderLane.Engine;

/// <summary>Runs layouts after something has changed, from the outermost to the innermost.</summary>
sealed class LayoutSystem
{
    const int Rounds = 4;               // inner sizes may change outer ones

    readonly List<(int Depth, ILayout Layout)> _layouts = [];
    int _hierarchyVersion = -1;

    public bool IsDue { get; set; }

    public void Add(ILayout layout)
    {
        _layouts.Add((0, layout));
        IsDue = true;
    }

    public void Remove(ILayout layout) => _layouts.RemoveAll(entry => entry.Layout == layout);

    public void Step()
    {
        int version = World.Current.HierarchyVersion;
        if (!IsDue && version == _hierarchyVersion) return;
        if (version != _hierarchyVersion) Sort();
        _hierarchyVersion = version;
        IsDue = true;
        for (int round = 0; round < Rounds && IsDue; round++)
        {
            IsDue = false;
            for (int i = 0; i < _layouts.Count; i++) _layouts[i].Layout.Arrange();
        }
    }

    void Sort()
    {
        for (int i = 0; i < _layouts.Count; i++)
        {
            int depth = _layouts[i].Layout is ContentFitter ? 0 : 1;
            for (var at = ((Component)_layouts[i].Layout).Object; at != null; at = at.Parent) depth += 2;
            var entry = (depth, _layouts[i].Layout);
            int place = i;
            for (; place > 0 && _layouts[place - 1].Depth > depth; place--) _layouts[place] = _layouts[place - 1];
            _layouts[place] = entry;
        }
    }

    /// <summary>The size that an object is going to have along an axis.</summary>
    public static float Size(RectTransform rect, Axis axis)
    {
        if (rect.Object.Get<ContentFitter>() is { Enabled: true } fitter && (axis == Axis.Horizontal ? fitter.Horizontal : fitter.Vertical))
            return Preferred(rect, axis);
        return axis == Axis.Horizontal ? rect.Width : rect.Height;
    }

    /// <summary>The size that an object needs for its text, picture or children.</summary>
    public static float Preferred(RectTransform rect, Axis axis)
    {
        bool horizontal = axis == Axis.Horizontal;
        var target = rect.Object;
        if (target.Get<LayoutElement>() is { Enabled: true } element && (horizontal ? element.Width : element.Height) is >= 0 and var wanted)
            return wanted;
        if (target.Get<LayoutGroup>() is { Enabled: true } group) return horizontal ? group.PreferredSize.X : group.PreferredSize.Y;
        if (target.Get<Text>() is { } text) return MathF.Ceiling(horizontal ? text.Measure().X : text.Measure(Size(rect, Axis.Horizontal)).Y);
        if (target.Get<Image>() is { Sprite: { Stretches: false } sprite }) return horizontal ? sprite.Size.X : sprite.Size.Y;
        return horizontal ? rect.Width : rect.Height;
    }
}
