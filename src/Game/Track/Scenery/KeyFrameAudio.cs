namespace LarderLane;

/// <summary>A sound at a frame of a clip.</summary>
public sealed class KeyFrameAudio : KeyFrameBase
{
    public AudioKeyFrameType audioKeyFrameType;
    public string audio = "";
    public Transform? point;
    public float pitch = 1;

    /// <summary>Called in place of the sound.</summary>
    public Action<KeyFrameAudio>? Callback;
}
