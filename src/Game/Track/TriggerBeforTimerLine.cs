namespace LarderLane;

/// <summary>From here on gestures go to the tutorial.</summary>
public sealed class TriggerBeforTimerLine : Component   // [Later] the cut-scenes on the roofs
{
    protected override void OnTriggerEnter(Collider other)
    {
        if (other is { Tag: Tags.Player, Name: "ColliderPlayerCharacter" }) Game.Handoutctl = true;
    }
}
