/*
 * Writes one stored number into a bone's local position, rotation or scale, chosen by the
 * animation property name, so a full pose takes several of these applied to the same bone.
 */
namespace LarderLane;

/// <summary>One number of one bone's place, turn or size.</summary>
public sealed class ClipData
{
    public float startValue;

    /// <summary>The way to the bone from the object with the player.</summary>
    public string path = "", propertyName = "";

    /// <summary>
    /// The caller finds the bone, as path is not read here. Only the named component changes: y = 5
    /// turns a place of (1, 2, 3) into (1, 5, 3). Unknown names change nothing.
    /// </summary>
    public void ApplyTo(Transform bone)
    {
        var (place, turn, size) = (bone.LocalPosition, bone.LocalRotation, bone.LocalScale);
        switch (propertyName)
        {
            case "m_LocalPosition.x": bone.LocalPosition = place with { X = startValue }; break;
            case "m_LocalPosition.y": bone.LocalPosition = place with { Y = startValue }; break;
            case "m_LocalPosition.z": bone.LocalPosition = place with { Z = startValue }; break;
            // The four rotation numbers describe a turn only together, so apply all of them before
            // relying on it.
            case "m_LocalRotation.x": bone.LocalRotation = turn with { X = startValue }; break;
            case "m_LocalRotation.y": bone.LocalRotation = turn with { Y = startValue }; break;
            case "m_LocalRotation.z": bone.LocalRotation = turn with { Z = startValue }; break;
            case "m_LocalRotation.w": bone.LocalRotation = turn with { W = startValue }; break;
            case "m_LocalScale.x": bone.LocalScale = size with { X = startValue }; break;
            case "m_LocalScale.y": bone.LocalScale = size with { Y = startValue }; break;
            case "m_LocalScale.z": bone.LocalScale = size with { Z = startValue }; break;
        }
    }
}
