namespace LarderLane.Engine;

/// <summary>The interface on the graphics card. It is put together anew only after something has changed.</summary>
sealed class InterfacePicture
{
    const int PaintingMilliseconds = 6;

    /// <summary>By then a window has come to rest and everything was painted for its new size.</summary>
    const int FramesToSettle = Settler.Rest + 4;

    readonly InterfaceSystem _system;
    readonly Gpu _gpu = Gpu.Current;
    readonly Painter _painter;
    readonly InterfaceRenderer _renderer;
    int _hierarchyVersion, _width, _height, _frame, _unsettledFrames;

    public InterfacePicture(InterfaceSystem system)
    {
        _system = system;
        var atlas = new Atlas(_gpu);
        _painter = new(atlas, system.Typesetter.Fonts);
        _renderer = new(_gpu, atlas);
    }

    /// <summary>False when the window that it was made for is gone.</summary>
    public bool IsUsable => Gpu.Current == _gpu;

    public void Draw(Canvas canvas, in PictureArea area)
    {
        int version = World.Current.HierarchyVersion, frame = Drawing.FramesDrawn;
        if (_frame != frame)                    // once for all canvases
        {
            _frame = frame;
            bool isResized = (_width, _height) != (area.Width, area.Height);
            _unsettledFrames = isResized ? FramesToSettle : Math.Max(0, _unsettledFrames - 1);
            if (_system.IsChanged || _hierarchyVersion != version || isResized)
            {
                (_hierarchyVersion, _width, _height) = (version, area.Width, area.Height);
                _painter.Atlas.Reserve(_height);
                Build();
            }
            // after a change of size all of it is new at once, and would be missing for a moment
            _painter.Atlas.PaintNew(_system.PaintsAtOnce || _unsettledFrames > 0 ? Timeout.Infinite : PaintingMilliseconds);
        }
        _renderer.Draw(_painter.Quads.Commands[canvas.FirstCommand..canvas.LastCommand], area);
    }

    void Build()
    {
        if (_painter.Atlas.IsFull) _painter.Atlas.Clear();
        Paint();
        if (_painter.Atlas.IsFull)
        {
            _painter.Atlas.Clear();
            Paint();
        }
        _renderer.Upload(_painter.Quads);
        _system.IsChanged = _painter.IsUnsettled;
    }

    void Paint()
    {
        _painter.Begin(_width, _height);
        foreach (var canvas in _system.Layers)
        {
            canvas.FirstCommand = _painter.Quads.CommandCount;
            _painter.Paint(canvas);
            canvas.LastCommand = _painter.Quads.CommandCount;
        }
    }
}
