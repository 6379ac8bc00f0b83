namespace LarderLane;

/// <summary>How a key frame treats its sound.</summary>
public enum AudioKeyFrameType
{
    oneShot, Recycles, loopStop,
}
