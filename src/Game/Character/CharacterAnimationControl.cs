namespace LarderLane;

/// <summary>Lets the events of a clip play other clips.</summary>
public sealed class CharacterAnimationControl : Component
{
    public ClipPlayer? animationComponent;

    protected override void Awake() => animationComponent = Get<ClipPlayer>();

    public void Play(string name) => animationComponent?.Play(name);

    public void Speed(string name, float speed)
    {
        if (animationComponent?[name] is { } state) state.Speed = speed;
    }
}
