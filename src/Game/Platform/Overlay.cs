namespace LarderLane;

/// <summary>A question, or a stand-in of the platform's own pages, above everything else. The game stands still meanwhile.</summary>
abstract class Overlay : Component
{
    Overlay? _below;

    /// <summary>The one on top.</summary>
    public static Overlay? Front { get; private set; }

    protected void Open(params ReadOnlySpan<SceneObject> parts) =>
        World.Current.Add(Ui.Box(GetType().Name, 0, 0, 0, 0).With(new Canvas { Order = 1000 }, this).Holding(parts));

    protected override void Awake()
    {
        (_below, Front) = (Front, this);
        Time.Halt(this);
    }

    protected override void OnDestroy()
    {
        if (Front == this) Front = _below;
        Time.Release(this);
    }

    /// <summary>Escape.</summary>
    public abstract void OnBack();
}
