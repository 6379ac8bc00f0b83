namespace LarderLane;

/// <summary>A sound at a frame of a clip.</summary>
public sealed class KeyFrameAudio : KeyFrameBase
{
    public AudioKeyFrameType audioKeyFrameType;
    public string audio = "";
    public Transform? point;

    /// <summary>Called in place of the sound.</summary>
    public Action<KeyFrameAudio>? Callback;
}
