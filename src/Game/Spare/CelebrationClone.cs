/*
 * On Awake, sets copies of the target evenly on a circle around this object's position and makes
 * them its children. The target is destroyed afterwards unless _destroyOriginal is off; without a
 * target nothing happens.
 */
namespace LarderLane;

/// <summary>Puts copies of a thing around itself, such as confetti cannons.</summary>
public sealed class CelebrationClone : Component
{
    public SceneObject? _targetObject;
    public int _copyCount = 4;
    public bool _destroyOriginal = true, _alignToCloner = true;
    public float _radius = 1;
    public CalcCircularPoint.Axis _axis = CalcCircularPoint.Axis.Z;

    protected override void Awake()
    {
        if (_targetObject is not { } original) return;
        var circle = new CalcCircularPoint(_copyCount, _axis, _radius);
        var centre = Transform.Position;
        for (int i = 0; i < _copyCount; i++)
        {
            var copy = World.Current.Instantiate(original);
            copy.Position = centre + circle.CalcCenterOffset(i);
            // Needs the copy's position, set just before, for the direction to the centre.
            copy.Transform.Rotation = _alignToCloner ? Maths.LookRotation(Transform.Up, centre - copy.Position) : original.Transform.Rotation;
            copy.SetParent(Object);
            // Set after SetParent, because a local scale is relative to the parent.
            copy.LocalScale = original.LocalScale;
        }
        if (!_destroyOriginal) return;
        original.Destroy();
        _targetObject = null;
    }
}
