using LarderLane.Bench;

namespace LarderLane.Gallery;

/// <summary>What can be photographed.</summary>
static class Sets
{
    public static readonly (string Name, Action Build)[] All = [("street", HarbourStreet), ("crowd", Crowd), ("welcome", Welcome)];

    public static SceneObject Camera(Vector3 eye, Vector3 target, float fieldOfView)
    {
        var camera = new SceneObject("Camera")
        {
            Tag = "MainCamera", LocalPosition = eye, Components = [new Camera { FieldOfView = fieldOfView, Near = 2, Far = 900 }]
        };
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

    /// <summary>The street behind the game's name while it loads. A runner is put into it there, before the same camera.</summary>
    static void Welcome()
    {
        const float size = 0.6f;
        string[] right = ["house_cafe", "house_flower", "house_ice", "house_harbour", "house_bakery", "house_home", "house_arcade", "house_fish", "house_tall"],
            left = ["house_bakery", "house_home", "house_arcade", "house_fish", "house_flower", "house_ice", "house_cafe", "house_harbour", "house_tall"];
        var street = new SceneObject("Street") { LocalPosition = new(0, -1.2f * size, 0), LocalScale = new(size) };
        for (int i = -1; i < 5; i++)
        {
            Put("ground_street", 0, 240 * i);
            Put("pavement", 0, 240 * i);
            Put("pavement", 0, 240 * i + 240, 180);
            Put("harbour_far", 0, 240 * i);
            Put("harbour_far", 0, 240 * i + 240, 180);
        }
        for (int i = 0; i < 24; i++)
        {
            Put(right[i % right.Length], 44, 40.6f * i - 20);
            Put(left[i % left.Length], -44, 40.6f * i + 20, 180);
        }
        for (int i = 0; i < 14; i++)
        {
            string thing = i % 3 == 0 ? "lamp" : i % 3 == 1 ? "lemon_tree" : "flower_box";
            Put(thing, 36.5f, 30 * i + 60);
            Put(thing, -36.5f, 30 * i + 60, 180);
        }
        World.Current.Add(street);
        Drawing.SetGlobal("_Distort", default(Vector4));
        Drawing.Look = Drawing.Look with { Sun = new(-0.5f, 1, -0.7f), HazeNear = 130, HazeFar = 460, Haze = "FFF0CF" };
        World.Current.Add(new SceneObject("Camera")
        {
            Tag = "MainCamera", LocalPosition = new(0, 15, -46), LocalAngles = new(8, 0, 0),
            Components = [new Camera { FieldOfView = 40, Near = 2, Far = 900 }]
        });

        void Put(string model, float x, float z, float turn = 0) =>
            new SceneObject(model)
            {
                LocalPosition = new(x, 0, z), LocalAngles = new(0, turn, 0),
                Components = [new MeshRenderer { Model = Resources.Load<Model>("Models/World/" + model) }]
            }.SetParent(street, false);
    }
}
