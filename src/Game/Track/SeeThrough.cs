namespace LarderLane;

/// <summary>
/// For what is tall and stands across a lane, such as a bar to roll under: once the runner has passed it, it would fill the picture
/// of the camera behind him, so it fades away.
/// </summary>
public sealed class SeeThrough : Component
{
    const float SecondsToFade = 0.1f;
    const float FirstPassed = 1, LastPassed = 60;

    static readonly Material glass = new(Shading.Glass, "see-through");

    MeshRenderer _renderer = null!;
    Material _solid = null!;
    float _alpha = 1;

    protected override void Start()
    {
        _renderer = Get<MeshRenderer>()!;
        _solid = _renderer.Material;
    }

    protected override void Update()
    {
        float passed = Character.Instance.z - Transform.Position.Z;
        bool between = passed is > FirstPassed and < LastPassed && Game.Instance.IsInGame;
        if (!between && _alpha == 1) return;
        _alpha = between ? Maths.MoveTowards(_alpha, 0, Time.Delta / SecondsToFade) : 1;
        _renderer.Material = _alpha < 1 ? glass : _solid;
        _renderer.Enabled = _alpha > 0;
        _renderer.Tint = _renderer.Tint.WithAlpha(_alpha);
    }
}
