namespace LarderLane;

/// <summary>Something that lies above everything else while it is shown. Its template says by which mode everybody asks for it.</summary>
public abstract class Tip : Component
{
    public TipMode mode;

    public bool IsShown => Object.Active;

    /// <summary>It stays until it is closed, and behind it the mask keeps taps from everything else.</summary>
    public virtual bool IsModal => true;

    /// <summary>While somebody runs it doesn't appear.</summary>
    public virtual bool WaitsForRun => IsModal;

    /// <summary>The screen below stands still meanwhile.</summary>
    public virtual bool TakesFocus => false;

    /// <summary>A tap beside it closes it.</summary>
    public virtual bool GoesWithTap => true;

    public virtual void Appear(TipContent content) => Object.Active = true;

    /// <summary>The button that closed it, if it was one of its own, and what the caller wants to happen then.</summary>
    public virtual void Vanish(SceneObject? button, Action? action) => Object.Show(false);

    /// <summary>Escape, or a tap beside it.</summary>
    public virtual void OnBack() => TipManager.CloseTip(mode);
}
