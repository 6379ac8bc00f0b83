using LarderLane.Bench;

namespace LarderLane.Gallery;

/// <summary>What can be photographed.</summary>
static class Sets
{
    public static readonly (string Name, Action Build)[] All = [("street", HarbourStreet), ("crowd", Crowd)];

    public static SceneObject Camera(Vector3 eye, Vector3 target, float fieldOfView)
    {
        var camera = new SceneObject("Camera") { Tag = "MainCamera", LocalPosition = eye, Components = [new Camera { FieldOfView = fieldOfView, Near = 2, Far = 900 }] };
        camera.Transform.LookAt(target);
        return World.Current.Add(camera);
    }

    static void HarbourStreet()
    {
        var street = World.Current.Add(Street.Make(runners: 1));
        var runners = street.Find("Runners")!;
        Camera(new(0, 30, -38), new(0, 10, 25), 58).SetParent(runners, false);
    }

    static void Crowd()
    {
        var street = World.Current.Add(Street.Make());
        Drawing.Look = Drawing.Look with { Sun = new(-0.5f, 0.9f, 0.6f) };
        Camera(new(6, 27, 100), new(0, 9, 25), 44).SetParent(street.Find("Runners")!, false);
    }
}
