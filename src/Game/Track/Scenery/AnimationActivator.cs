namespace LarderLane;

/// <summary>Lets its clip play only while the piece is laid.</summary>
public sealed class AnimationActivator : BaseO
{
    /// <summary>Switches the player on without playing.</summary>
    public bool deactive;
    ClipPlayer? anim;

    protected override void Awake()
    {
        anim = Get<ClipPlayer>();
        OnDeactivate();
    }

    public override void OnActivate() => AnimationsActivator.Switch(anim, true, !deactive);
    public override void OnDeactivate() => AnimationsActivator.Switch(anim, false, false);
}
