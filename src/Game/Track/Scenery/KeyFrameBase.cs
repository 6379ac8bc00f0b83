namespace LarderLane;

/// <summary>Something that happens at a frame of a clip.</summary>
public class KeyFrameBase
{
    public string clip = "";
    public int KeyFrame;
    public bool state;

    /// <summary>The second of the clip at which it happens, none when the player lacks the clip.</summary>
    public float? TimeIn(ClipPlayer? player) => player?.GetClip(clip) is { } found ? KeyFrame / found.FrameRate : null;
}
