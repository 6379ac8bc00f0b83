namespace LarderLane;

/// <summary>The clips of a raft and of the runner on it.</summary>
public sealed class RaftRendering : Component
{
    public void Initialize(ClipPlayer? avatarAnimation, ClipPlayer? raftAnimation, ICollection<Clip> addedClipsList) { }     // [Later]
}
