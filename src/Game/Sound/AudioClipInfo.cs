namespace LarderLane;

/// <summary>A sound that a thing on the track or in the menu makes; played by the name of its clip.</summary>
[CopiedWithOwner]
public sealed class AudioClipInfo
{
    public AudioClip? Clip;
    public float minPitch = 0.8f, maxPitch = 1.1f, minVolume = 0.5f, maxVolume = 0.7f;
    public RollOff Rollof = RollOff.Linear;
}
