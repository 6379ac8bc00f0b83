namespace LarderLane;

/// <summary>Here the runner climbs onto the roofs, or leaps down from them. The way of the scene begins at this object.</summary>
public sealed class TimeLineTrigger : Component
{
    public TimeLineType lineType;
    public SprintAudioType curSoundType = SprintAudioType.LoopBack;

    /// <summary>Where the runner can still begin, after the trigger's own place.</summary>
    const float LastChance = 20;

    /// <summary>Who came here dying begins when he goes on: without the scene there is only a wall ahead.</summary>
    protected override void OnTriggerExit(Collider other)
    {
        if (Character.Instance.z - Transform.Position.Z is > 0 and < LastChance) OnTriggerEnter(other);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Character.IsBody(other)) return;
        TrackController.Instance.showRoof = true;
        TimeLineController.instance?.OnDirectorPlay(lineType, curSoundType, Transform.Position.Z);
    }
}
