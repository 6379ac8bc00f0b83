namespace LarderLane.Engine;

/// <summary>
/// A component of which the loaded scenes hold one. From its creation to its end, all others find it here:
/// <c>public static Game? Instance => ISole&lt;Game>.Instance;</c>
/// </summary>
public interface ISole<T> : ISole where T : Component, ISole<T>
{
    static readonly Scoped<T?> slot = new();

    static T? Instance => slot.Value is { IsDestroyed: false } sole ? sole : null;

    /// <summary>Also one that has yet to awake.</summary>
    static T? Find() => Instance ?? (World.Exists && !World.Current.IsQuitting ? slot.Value = World.Current.Find<T>(true) : null);

    void ISole.Enter() => slot.Value = (T)this;
}

public interface ISole
{
    /// <summary>The world calls this right before <c>Awake</c>.</summary>
    void Enter();
}
