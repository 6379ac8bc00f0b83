namespace LarderLane;

/// <summary>Lets a finger turn a model. It lies on the field where he drags; the model spins on at his speed, and never stands still.</summary>
public sealed class DragRotate : Component, IDragBegin, IDrag, IDragEnd
{
    public enum Axis { X, Y, Z }

    const int Samples = 5;
    const float ShortestSample = 0.001f, SecondsToTurn = 0.5f;

    public Axis axis = Axis.Y;

    /// <summary>Radians a second.</summary>
    public float minAngularSpeed = 10;

    /// <summary>Degrees a pixel.</summary>
    public float dragSensitivity = 0.3f;

    /// <summary>Somebody turns it, so it does not spin.</summary>
    public bool manualRot;

    /// <summary>The model.</summary>
    public FreeSpin rigid = null!;

    readonly Queue<float> _speeds = new(Samples);
    double _lastDragTime;

    Vector3 Way => axis switch { Axis.X => Vector3.UnitX, Axis.Y => Vector3.UnitY, _ => Vector3.UnitZ };

    public float AngularSpeed
    {
        get => Vector3.Dot(rigid.AngularVelocity, Way);
        set
        {
            manualRot = false;
            if (float.IsFinite(value)) rigid.AngularVelocity = Way * value;
        }
    }

    public void setDragRegionState(bool shown) => Object.Active = shown;

    /// <summary>Turns the model to an angle.</summary>
    public void RotateToEulerAngle(float angle)
    {
        Hold();
        var model = rigid.Object;
        float from = Vector3.Dot(model.LocalAngles, Way);
        Tween.Value(from, angle, SecondsToTurn, turned => model.LocalAngles = Way * turned, target: model);
    }

    void Hold()
    {
        manualRot = true;
        rigid.AngularVelocity = default;
    }

    public void OnDragBegin(PointerEvent e)
    {
        if (IsOther(e)) return;
        Hold();
        _lastDragTime = Time.RealNow;
    }

    public void OnDrag(PointerEvent e)
    {
        if (IsOther(e)) return;
        float turned = -(axis == Axis.X ? e.Delta.Y : e.Delta.X) * dragSensitivity;
        rigid.Object.LocalAngles = Way * (Vector3.Dot(rigid.Object.LocalAngles, Way) + turned);
        float seconds = (float)(Time.RealNow - _lastDragTime);
        if (seconds < ShortestSample) return;
        _lastDragTime = Time.RealNow;
        if (_speeds.Count == Samples) _speeds.Dequeue();
        _speeds.Enqueue(turned / seconds);
    }

    /// <summary>A second finger ends what the first has begun.</summary>
    bool IsOther(PointerEvent e)
    {
        if (e.Id == 0) return false;
        OnDragEnd(e);
        return true;
    }

    public void OnDragEnd(PointerEvent e) => AngularSpeed = _speeds.DefaultIfEmpty().Average() * Maths.Radians;

    protected override void FixedUpdate()
    {
        if (manualRot) return;
        rigid.Object.LocalAngles = new(0, rigid.Object.LocalAngles.Y, 0);
        if (MathF.Abs(AngularSpeed) < minAngularSpeed) AngularSpeed = AngularSpeed < 0 ? -minAngularSpeed : minAngularSpeed;
    }
}
