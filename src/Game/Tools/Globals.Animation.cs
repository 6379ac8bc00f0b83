namespace LarderLane;

public static partial class Globals
{
    /// <summary>An event that a clip has got already.</summary>
    readonly record struct AddedAnimationEventInfo(ClipPlayer animation, string clipName, float time, string functionName);

    static HashSet<AddedAnimationEventInfo> addedAnimEvents => field ??= [];

    /// <summary>Adds an event to a clip unless it is there: objects of the track are used again and again.</summary>
    public static bool TryAddAnimationEvent(ClipPlayer animation, string clipName, float time, string functionName, object? argument = null)
    {
        if (!addedAnimEvents.Add(new(animation, clipName, time, functionName))) return false;
        animation[clipName]?.Clip.AddEvent(time, functionName, argument);
        return true;
    }
}
