using System.Numerics;

namespace LarderLane.Engine;

/// <summary>Questions about what is where.</summary>
public static class Physics
{
    /// <summary>The nearest collider that a ray hits. One in which the ray begins is not hit.</summary>
    public static bool Raycast(Vector3 origin, Vector3 direction, float distance, out RayHit hit, int layerMask = ~0, bool triggersToo = false) =>
        World.Current.Contacts.Raycast(origin, direction, distance, out hit, layerMask, triggersToo);

    /// <summary>Everything that a ray hits, nearest first, put into a list that can be used again.</summary>
    public static void RaycastAll(Vector3 origin, Vector3 direction, float distance, List<RayHit> into, int layerMask = ~0,
        bool triggersToo = false) =>
        World.Current.Contacts.RaycastAll(origin, direction, distance, into, layerMask, triggersToo);

    /// <summary>Says that an object has not travelled to its new place: nothing between is touched.</summary>
    public static void Teleported(SceneObject moved) => World.Current.Contacts.Teleported(moved);
}
