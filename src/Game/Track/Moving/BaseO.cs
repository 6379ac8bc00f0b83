namespace LarderLane;

/// <summary>What happens on a piece of track: it begins when the piece is laid and is put back when the piece is cleared. Its <see cref="TrackObject"/> tells it.</summary>
public abstract class BaseO : Component
{
    [NotCopied] bool _isLaid;

    /// <summary>Most have nothing to do each frame. Something laid before its first frame has decided for itself.</summary>
    protected override void Start()
    {
        if (!_isLaid) Enabled = false;
    }

    internal void Lay()
    {
        _isLaid = true;
        OnActivate();
    }

    internal void Clear()
    {
        _isLaid = false;
        OnDeactivate();
    }

    public virtual void OnActivate() { }
    public virtual void OnDeactivate() { }
}
