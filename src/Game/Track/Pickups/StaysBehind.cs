namespace LarderLane;

/// <summary>For pickups: shrinks away behind the runner. Right in front of the camera it would fill the picture.</summary>
public sealed class StaysBehind : Component
{
    /// <summary>How far behind the runner it begins to shrink, and is gone.</summary>
    const float FirstPassed = 4, LastPassed = 14;

    Vector3 _size;

    /// <summary>What is left of something at z, from 1 to 0.</summary>
    public static float Size(float z, float runnerZ) => 1 - Maths.Clamp01((runnerZ - z - FirstPassed) / (LastPassed - FirstPassed));

    protected override void Awake() => _size = Transform.LocalScale;
    protected override void Update() => Transform.LocalScale = _size * Size(Transform.Position.Z, Character.Instance.z);
}
