namespace LarderLane;

/// <summary>A button of the offer to go on after a crash.</summary>
public sealed partial class SaveMeButton
{
    static readonly Scoped<bool> _videoRevived = new();
    public static bool videoRevived { get => _videoRevived.Value; set => _videoRevived.Value = value; }
}
