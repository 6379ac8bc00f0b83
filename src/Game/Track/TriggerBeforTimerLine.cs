namespace LarderLane;

/// <summary>A cut-scene is about to begin: gestures no longer reach the runner.</summary>
public sealed class TriggerBeforTimerLine : Component
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (Character.IsBody(other) && Game.Instance.IsInRunningMode) Game.Handoutctl = true;
    }
}
