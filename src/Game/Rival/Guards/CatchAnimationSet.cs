namespace LarderLane;

/// <summary>One way to be caught: the runner's clip and the guards'.</summary>
[CopiedWithOwner]
public sealed class CatchAnimationSet
{
    public string death = "";
    public Clip? avatar, guard;
    public float catchAvatarAnimationPlayOffset, waitTimeBeforeScreen;
}
