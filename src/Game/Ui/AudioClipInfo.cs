namespace LarderLane;

/// <summary>A sound with the ranges of its pitch and volume.</summary>
[CopiedWithOwner]
public sealed class AudioClipInfo
{
    public AudioClip? Clip;
    public float minPitch = 1, maxPitch = 1, minVolume = 1, maxVolume = 1;
}
