namespace LarderLane;

/// <summary>The popup of a paused run.</summary>
public sealed partial class PauseScreen
{
    static readonly Scoped<bool> _pause2GameOver = new();

    /// <summary>The run was left through the menu: no offer to go on.</summary>
    public static bool pause2GameOver { get => _pause2GameOver.Value; set => _pause2GameOver.Value = value; }
}
