namespace LarderLane.Engine;

/// <summary>
/// The size for which something is painted. While its wanted size changes from picture to picture, the old painting is stretched;
/// once it rests, a new one is made, so that things are sharp in the end and cheap on the way.
/// </summary>
struct Settler
{
    public const int Rest = 6;

    float _painted, _wanted;
    int _still;

    /// <param name="first">For which size to paint when it is seen for the first time.</param>
    public float Next(float wanted, float first, Painter painter)
    {
        if (_painted == 0) _painted = first;
        if (MathF.Abs(wanted - _painted) < _painted * 0.001f) return _painted;
        if (MathF.Abs(wanted - _wanted) > _painted * 0.001f) (_wanted, _still) = (wanted, 0);
        else if (++_still > Rest) return _painted = wanted;
        painter.IsUnsettled = true;
        return _painted;
    }
}
