using System.Numerics;

namespace LarderLane.Engine;

/// <summary>
/// The form of an object for contacts and rays. Two colliders of which at least one is a trigger tell all components of both objects
/// when they meet and part, if one of them is a mover: on or below a <see cref="MotionController"/>.
/// </summary>
public abstract class Collider : Component
{
    internal Shape Shape;
    internal Vector3 Before, Way;           // where it was in the last physics step, and how it came from there
    internal int Index, Id;                 // its place among the colliders that are on, and its age
    [NotCopied] internal bool IsOn, IsChanged, HasMoved;
    internal bool IsFresh, Finds, IsNothing;
    internal SceneObject? Body;             // whose own colliders never meet each other

    public bool IsTrigger { get; set; }

    public string Tag => Object.Tag;

    /// <summary>The upright box around the collider in the world; answers for disabled ones too.</summary>
    public Bounds Bounds
    {
        get
        {
            if (!IsOn || IsChanged) Shape = Measure();
            return Shape.Bounds;
        }
    }

    /// <summary>The form at its place in the world.</summary>
    private protected abstract Shape Measure();

    internal void Remeasure()
    {
        Shape = Measure();
        IsNothing = Transform.Matrix.GetDeterminant() == 0;         // scaled to nothing
    }

    /// <summary>To be called when a size has changed.</summary>
    private protected void Resized()
    {
        if (IsOn) World.Current.Contacts.MarkChanged(this);
    }

    protected internal override void OnEnable() => World.Current.Contacts.Add(this);
    protected internal override void OnDisable() => World.Current.Contacts.Remove(this);

    /// <summary>An upright or turned capsule from its size in the object's own space.</summary>
    private protected static Shape Capsule(Vector3 center, Vector3 axis, float axisScale, float acrossScale, float radius, float height)
    {
        radius *= acrossScale;
        return new Shape { Center = center, Y = axis * MathF.Max(0, height * axisScale / 2 - radius), Radius = radius };
    }
}
