/*
 * Builds the gallery's pictures of characters: skins in a grid, seen from two sides, and animation
 * clips as rows of frozen moments. All pairs a name with an action that fills World.Current when
 * it is called. A pose is held by playing a clip, then setting its speed to 0 and its time to the
 * wanted share.
 */
namespace LarderLane.Gallery;

/// <summary>The three characters: everything they can wear, and everything they can do.</summary>
static class CharacterSets
{
    /// <summary>
    /// Clips runs while this list is being made and loads each model to count its clips, so
    /// resources must be loadable by then.
    /// </summary>
    public static readonly (string Name, Action Build)[] All = [("skins", Skins), .. Clips("quillo"), .. Clips("bexel"), .. Clips("tamsy")];

    /// <summary>All skins from the front and the back, as the game dresses its figures.</summary>
    static void Skins()
    {
        const int columns = 4, rows = 7;
        // The picture is 7 * 14.5 = 101.5 high; at 9:16 it is about 57 wide, which leaves 14.3 for
        // each of 4 columns.
        const float high = 14.5f, wide = rows * high * 9 / 16 / columns;
        Portrait(rows * high);
        var figure = Resources.Load<SceneObject>("Characters/Runner")!;
        int place = 0;
        foreach (var custom in figure.Get<CharacterCustomization>()!.Customs)
            for (int skin = 0; skin < custom.customSets.Skins.Count; skin++, place++)
                for (int side = -1; side <= 1; side += 2)
                {
                    var model = World.Current.Instantiate(figure);
                    // Place 0 goes to the top left at y = 3 * 14.5 - 6 = 37.5, its two figures a
                    // quarter column either side of the middle.
                    model.LocalPosition = new((place % columns - (columns - 1) / 2f) * wide + side * wide / 4, (rows / 2 - place / columns) * high - 6, 0);
                    model.LocalAngles = new(0, side < 0 ? 165 : -15, 0);
                    model.Get<CharacterModel>()!.ChangeCharacterModel(custom.name, skin);
                    // Looked up in the clone by name, because custom belongs to the loaded figure
                    // and not to this model.
                    var player = model.Get<CharacterCustomization>()!.Customs.Find(c => c.name == custom.name)!.curAnimation!;
                    player.Play("Run1");
                    (player["Run1"]!.Speed, player["Run1"]!.NormalizedTime) = (0, 0.82f);
                }
    }

    /// <summary>One picture for every eight clips of a character: a row for each, some moments from its beginning to its end.</summary>
    static IEnumerable<(string, Action)> Clips(string character)
    {
        const int Rows = 8, Moments = 6;
        int pictures = (Model(character).Clips.Length + Rows - 1) / Rows;
        return Enumerable.Range(0, pictures).Select<int, (string, Action)>(picture => ($"clips-{character}-{picture + 1}", () =>
        {
            Portrait(108);
            var clips = Model(character).Clips.Skip(picture * Rows).Take(Rows).ToArray();
            for (int row = 0; row < clips.Length; row++)
                for (int moment = 0; moment < Moments; moment++)
                {
                    var player = new ClipPlayer { Clips = [clips[row]] };
                    World.Current.Add(new SceneObject(clips[row].Name)
                    {
                        LocalPosition = new(10 * (moment - 2.5f), 40 - 13 * row, 0), LocalAngles = new(0, 130, 0),
                        Components = [new SkinnedRenderer { Model = Model(character), Hidden = ["eyes_closed"] }, player],
                    });
                    // The last moment is 5 / 5.001, just short of 1, where a looping clip could
                    // already show its beginning again.
                    player.Play(clips[row].Name);
                    (player[clips[row].Name]!.Speed, player[clips[row].Name]!.NormalizedTime) = (0, moment / (Moments - 0.999f));
                }
        }
        ));

        static Model Model(string name) => Resources.Load<Model>("Models/Characters/" + name)!;
    }

    static Camera Portrait(float high)
    {
        var camera = Sets.Camera(new(0, 0, -40), default, 20).Get<Camera>()!;
        (camera.Orthographic, camera.OrthographicSize, camera.ClearMode, camera.BackgroundColor) = (true, high / 2, ClearMode.Color, "BFE3F2");
        Drawing.Look = Drawing.Look with { Sun = new(-0.5f, 0.9f, -0.6f) };
        return camera;
    }
}
