namespace LarderLane;

/// <summary>Lets all clips below it play only while the piece is laid.</summary>
public sealed class AnimationsActivator : BaseO
{
    List<ClipPlayer> animations = [];

    protected override void Awake()
    {
        animations = Object.GetAllInChildren<ClipPlayer>();
        OnDeactivate();
    }

    public override void OnActivate()
    {
        foreach (var player in animations) Switch(player, true, true);
    }

    public override void OnDeactivate()
    {
        foreach (var player in animations) Switch(player, false, false);
    }

    public static void Switch(ClipPlayer? player, bool on, bool plays)
    {
        if (player == null) return;
        if (!on) player.Stop();
        player.Enabled = on;
        if (plays && player.DefaultClip is { } clip) player.Play(clip.Name);
    }
}
