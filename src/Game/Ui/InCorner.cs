namespace LarderLane;

/// <summary>Rises into the corner of a wide window, since there the money no longer stands above it.</summary>
public sealed class InCorner : Component
{
    const float Way = 98, Clear = 110;

    protected override void OnEnable() => LateUpdate();

    protected override void LateUpdate() =>
        Object.LocalPosition = Object.LocalPosition with { Y = Math.Clamp((Canvas.Room.X - Canvas.Width) / 2 - Clear, 0, Way) };
}
