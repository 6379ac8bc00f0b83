/*
 * Copies the master's place in LateUpdate, so that it follows moves made in the same frame's
 * Update.
 */
namespace LarderLane;

/// <summary>Stays on the ground below another object.</summary>
public sealed class PointConstraint : Component
{
    public Transform? master;

    protected override void LateUpdate()
    {
        if (master == null) return;
        Transform.Position = master.Position with { Y = 0 };
        // The local height has the last word, so below a raised parent the object rests at the
        // parent's level.
        Transform.LocalPosition = Transform.LocalPosition with { Y = 0 };
    }
}
