namespace LarderLane;

/// <summary>Passes the time of a character who waits in the menu.</summary>
public sealed partial class IdelLoopRandomAnimation : Component
{
    public void ResetAnimation(List<Clip> clips, Clip? breath) { }                          // [Later]
    public void setCurAvatarAni(AvatarAnimations? avatar) { }                               // [Later]
}
