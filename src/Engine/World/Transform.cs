using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Place, turn and size of a scene object below its parent. Left-handed: x right, y up, z forward.</summary>
public class Transform
{
    Vector3 _position;
    Vector3 _scale = Vector3.One;
    Quaternion _rotation = Quaternion.Identity;
    Matrix4x4 _matrix = Matrix4x4.Identity;
    bool _dirty = true;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Whether the contacts want to know of every change.</summary>
    internal bool CarriesColliders;

    internal Pose Pose
    {
        get => new(LocalPosition, _rotation, _scale);
        set
        {
            (_rotation, _scale) = (value.Rotation, value.Scale);
            LocalPosition = value.Position;
        }
    }

    /// <summary>Grows with every change of the world place, so that others can tell whether to look again.</summary>
    public int Version { get; private set; }

    public virtual Vector3 LocalPosition { get => _position; set { _position = value; Touch(); } }
    public Quaternion LocalRotation { get => _rotation; set { _rotation = value; Touch(); } }
    public Vector3 LocalScale { get => _scale; set { _scale = value; Touch(); } }

    /// <summary>Turn in degrees about x, y and z: first z, then x, then y.</summary>
    public Vector3 LocalAngles { get => Maths.Angles(_rotation); set => LocalRotation = Maths.Euler(value); }

    public Transform? Parent => Object?.Parent?.Transform;

    /// <summary>From this object's space into the world's (row vectors).</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            if (!_dirty) return _matrix;
            var local = Matrix4x4.CreateFromQuaternion(_rotation);
            if (_scale != Vector3.One)
            {
                (local.M11, local.M12, local.M13) = (local.M11 * _scale.X, local.M12 * _scale.X, local.M13 * _scale.X);
                (local.M21, local.M22, local.M23) = (local.M21 * _scale.Y, local.M22 * _scale.Y, local.M23 * _scale.Y);
                (local.M31, local.M32, local.M33) = (local.M31 * _scale.Z, local.M32 * _scale.Z, local.M33 * _scale.Z);
            }
            local.Translation = LocalPosition;
            _matrix = Parent is { } parent ? local * parent.Matrix : local;
            _dirty = false;
            return _matrix;
        }
    }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Parent is { } parent ? parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? parent.Rotation * _rotation : _rotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * value : value;
    }

    public Vector3 Angles { get => Maths.Angles(Rotation); set => Rotation = Maths.Euler(value); }

    /// <summary>Size along the own axes in the world; exact unless a turned object lies below an unevenly scaled one.</summary>
    public Vector3 Scale
    {
        get
        {
            var m = Matrix;
            return new(new Vector3(m.M11, m.M12, m.M13).Length(), new Vector3(m.M21, m.M22, m.M23).Length(),
                new Vector3(m.M31, m.M32, m.M33).Length());
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    /// <summary>A world point in this object's space; inside a parent scaled to nothing every point is its middle.</summary>
    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(Matrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void Rotate(Vector3 angles) => LocalRotation *= Maths.Euler(angles);

    public void LookAt(Vector3 target) => Rotation = Maths.LookRotation(target - Position, Vector3.UnitY);

    /// <summary>Marks the world place of this object and all below as changed.</summary>
    protected internal void Touch()
    {
        if (_dirty) return;             // everything below was marked with it
        MarkBelow();
    }

    internal void MarkBelow()
    {
        _dirty = true;
        Version++;
        if (Object is not { } self) return;
        OnTouched();
        if (CarriesColliders && World.Exists) World.Current.Contacts.MarkChanged(self);
        foreach (var child in self.ChildList) child.Transform.MarkBelow();
    }

    /// <summary>For kinds of transforms that keep more than a matrix.</summary>
    protected virtual void OnTouched() { }
}
