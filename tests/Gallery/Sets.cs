using LarderLane.Bench;

namespace LarderLane.Gallery;

/// <summary>What can be photographed.</summary>
static class Sets
{
    public static readonly (string Name, Action Build)[] All = [("street", HarbourStreet), ("crowd", Crowd), .. Clips("quillo"), .. Clips("bexel"), .. Clips("tamsy")];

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

    /// <summary>One picture for every eight clips of a character: a row for each, four moments from its beginning to its end.</summary>
    static IEnumerable<(string, Action)> Clips(string character)
    {
        const int Rows = 8, Moments = 4;
        int pictures = (Model(character).Clips.Length + Rows - 1) / Rows;
        return Enumerable.Range(0, pictures).Select<int, (string, Action)>(picture => ($"clips-{character}-{picture + 1}", () =>
        {
            var camera = Camera(new(0, 0, -40), default, 20).Get<Camera>()!;
            (camera.Orthographic, camera.OrthographicSize) = (true, 54);
            Drawing.Look = Drawing.Look with { Sun = new(-0.5f, 0.9f, -0.6f) };
            var clips = Model(character).Clips.Skip(picture * Rows).Take(Rows).ToArray();
            for (int row = 0; row < clips.Length; row++)
                for (int moment = 0; moment < Moments; moment++)
                {
                    var player = new ClipPlayer { Clips = [clips[row]] };
                    World.Current.Add(new SceneObject(clips[row].Name)
                    {
                        LocalPosition = new(14 * (moment - 1.5f), 40 - 13 * row, 0), LocalAngles = new(0, 140, 0),
                        Components = [new SkinnedRenderer { Model = Model(character), Hidden = ["eyes_closed"] }, player],
                    });
                    player.Play(clips[row].Name);
                    (player[clips[row].Name]!.Speed, player[clips[row].Name]!.NormalizedTime) = (0, moment / (Moments - 0.999f));
                }
        }));

        static Model Model(string name) => Resources.Load<Model>("Models/Characters/" + name)!;
    }
}
