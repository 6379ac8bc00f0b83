namespace LarderLane;

/// <summary>Here the runner climbs onto the roofs, or leaps down from them. The way of the scene begins at this object.</summary>
public sealed class TimeLineTrigger : Component
{
    public TimeLineType lineType;
    public SprintAudioType curSoundType = SprintAudioType.LoopBack;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other is not { Tag: Tags.Player, Name: "ColliderPlayerCharacter" }) return;
        TrackController.Instance.showRoof = true;
        TimeLineController.instance?.OnDirectorPlay(lineType, curSoundType, Transform.Position.Z);
    }
}
