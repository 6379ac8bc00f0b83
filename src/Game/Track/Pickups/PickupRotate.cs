namespace LarderLane;

/// <summary>Lets a pickup spin. All are turned by the <see cref="CoinPool"/>, those further on a little more: a wave runs along a line.</summary>
public sealed class PickupRotate : BaseO
{
    public Transform? target;

    /// <summary>Degrees a second, and degrees for each unit of the way.</summary>
    public float speed = 180, rotatePhase = 0.9f;
    public bool rotateEnabled, IsCoinbag, IsPrefab, IsNoCallback;

    /// <summary>It flies with the runner: however fast he is, he never leaves it behind.</summary>
    public bool FliesAlong;
    float z;

    public float Z => z;

    protected override void Awake()
    {
        Enabled = rotateEnabled = false;
        IsPrefab = Name.Contains("Prefabs", StringComparison.Ordinal);
    }

    public override void OnActivate()
    {
        z = Transform.Position.Z;
        Transform.LocalRotation = Quaternion.Identity;
        if (!IsNoCallback) CoinPool.Instance.AddActiveRotatePickups(this);
        (rotateEnabled, FliesAlong) = (true, false);
    }

    public override void OnDeactivate()
    {
        if (!IsNoCallback) CoinPool.Instance.RemoveActiveRotatePickups(this);
        rotateEnabled = false;
    }

    public void PhasedRotate(float runnerZ)
    {
        if (target == null) return;
        target.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, (Time.Now * speed + z * rotatePhase) % 360 * Maths.Radians);
        target.LocalScale = new(StaysBehind.Size(Transform.Position.Z, runnerZ));
    }
}
