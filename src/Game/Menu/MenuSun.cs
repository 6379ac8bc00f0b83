namespace LarderLane;

/// <summary>
/// The run looks along the street with the sun behind the camera. The menu looks the other way, so its sun stands over there, or the
/// character's face would lie in shade. It wanders while he sets out.
/// </summary>
public sealed class MenuSun : Component
{
    const float SecondsToWander = 1.6f;

    static readonly Vector3 place = new(0.75f, 1, 0.6f);

    float _share = 1;

    protected override void LateUpdate()
    {
        bool isMenu = Game.Instance is not { IsInGame.Value: true };
        _share = isMenu ? 1 : MathF.Max(0, _share - Time.Delta / SecondsToWander);
        Get<Camera>()!.Sun = _share == 0 ? null : Vector3.Lerp(Drawing.Look.Sun, place, Maths.SmoothStep(0, 1, _share));
    }
}
