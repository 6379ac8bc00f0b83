namespace LarderLane;

/// <summary>Something in the way that flies off when the runner kicks it.</summary>
public sealed class KickedInFly : BaseO, ITouchByCharacter
{
    const float Seconds = 1.6f, Way = 2000, Behind = 60;

    public string kickedClip = "";
    Vector3 originLPos;
    Quaternion originLQuat;
    Collider col = null!;

    protected override void Awake() => (originLPos, originLQuat, col) = (Object.LocalPosition, Transform.LocalRotation, Get<Collider>()!);

    public override void OnActivate()
    {
        Enabled = col.Enabled = true;
        (Object.LocalPosition, Transform.LocalRotation) = (originLPos, originLQuat);
    }

    public bool BeTouched()
    {
        col.Enabled = false;
        AudioPlayer.instance?.PlaySound(kickedClip, true);
        StartRoutine(FlyAway());
        return true;
    }

    /// <summary>Up and towards the horizon, along a line that begins a little behind the runner.</summary>
    IEnumerator FlyAway()
    {
        if (Get<MovingO>() is { } moving) moving.Enabled = false;
        var turned = Transform.Rotation;
        var goal = turned * Maths.Euler(-30, 0, 90);
        float origin = Character.Instance.Transform.Position.Z - Behind, x = Object.Position.X, from = MathF.Max(1, Object.Position.Z - origin);
        for (float r = 0; r < 1; r += Time.Delta / Seconds)
        {
            float z = Maths.Lerp(from, Way, r);
            Object.Position = new(z * Maths.Lerp(x / from, 0.05f, r), z * Maths.Lerp(0, 0.2f, r), z + origin);
            Transform.Rotation = Quaternion.Slerp(turned, goal, r);
            yield return null;
        }
    }
}
