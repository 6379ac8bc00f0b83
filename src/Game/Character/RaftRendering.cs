namespace LarderLane;

/// <summary>The clips of a raft and of the runner on it. They take the place of his usual ones during the ride.</summary>
public sealed class RaftRendering : Component
{
    public HelmetRendering.AnimationList own = new();

    public void Initialize(ClipPlayer? avatarAnimation, ClipPlayer? raftAnimation, ICollection<Clip> addedClipsList)
    {
        if (own.jumpAnimations.Count != own.hangtimeAnimations.Count)
            GlobalInit.LogError("Lists of raft jump and hangtime animations does not have the same length");
        own.PutOn(null, avatarAnimation, raftAnimation, addedClipsList);
    }
}
