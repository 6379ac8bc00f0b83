namespace LarderLane;

/// <summary>Hands the view over when a cut-scene begins, and back when it ends.</summary>
public class PlayableUpRoofStartEvent
{
    public virtual void OnGraphStart() => TimeLineController.instance?.SetOtherCamera(true);
    public virtual void OnGraphStop() => TimeLineController.instance?.SetOtherCamera(false);
}
