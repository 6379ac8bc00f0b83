namespace LarderLane;

/// <summary>
/// A street that is only looked at: the menu stands in one, and a run begins in it. Rows are laid from the end where the run's track
/// joins on, so that what comes first in a list stands next to it.
/// </summary>
sealed class Scenery(StreetKit kit, string name)
{
    public const float Length = 540;
    const float Tile = 240;

    /// <summary>Where the menu's camera stands along the street.</summary>
    static readonly float Camera = Length + RunCamera.MenuPlace.Z;

    readonly SceneObject _root = new(name);
    readonly HashSet<string> _models = [];
    readonly List<Action> _steps = [];

    /// <summary>Where all of its models lie. They can be read before it is built.</summary>
    public IEnumerable<string> Models =>
        _models.Concat(_models.Select(static model => model + "_left").Where(left => kit.HasTwins && kit.Has(left))).Select(kit.PathOf);

    /// <summary>Tiles without a gap; the last one is cut short.</summary>
    public Scenery Ground(string model, float x = 0, float y = 0, int side = 1) => With([model], () =>
    {
        for (float end = Length; end > 0; end -= Tile)
        {
            float way = MathF.Min(Tile, end);
            var tile = Show(model, side, x, y, end - way, way, false);
            tile.LocalScale = new(1, 1, way / Tile);
        }
    });

    /// <summary>The same ground on both sides of the lanes.</summary>
    public Scenery Beside(string model, float x = 0, float y = 0) => Ground(model, x, y).Ground(model, x, y, -1);

    /// <summary>Houses in a row, again and again from the first until the side is full.</summary>
    public Scenery Row(int side, float x, float y, float gap, params string[] models) => With(models, () =>
    {
        int next = 0;
        for (float z = Length; ; next++)
        {
            string model = models[next % models.Length];
            float width = WidthOf(model);
            if ((z -= width + gap) < 0) return;
            Show(model, side, x, y, z, width);
        }
    });

    /// <summary>Small things at even distances; an empty name leaves a gap.</summary>
    public Scenery Things(int side, float x, float y, float every, params string[] models) => With(models, () =>
    {
        int next = 0;
        for (float z = Length - every / 2; z > 0; z -= every, next++)
        {
            bool isNear = side < 0 && Camera - z is > -10 and < 28;
            if (!isNear && models[next % models.Length] is { Length: > 0 } model) Show(model, side, x, y, z, 0);
        }
    });

    /// <summary>
    /// Something near the menu's camera, where wide windows look. Its place is seen from the camera's foot: to the right, and ahead along the
    /// street. <see cref="Things"/> leave that room on the near side free.
    /// </summary>
    public Scenery Near(string model, float right, float ahead, float turn = 0, float size = 1, float y = 1.2f) =>
        Put(model, RunCamera.MenuPlace.X - right, y, Camera - ahead, turn, size, true);

    public Scenery Put(string model, float x, float y, float z, float turn = 0, float size = 1, bool casts = false) =>
        With([model], () => kit.Show(model, new(x, y, z), turn, casts, size).SetParent(_root, false));

    Scenery With(string[] models, Action build)
    {
        _models.UnionWith(models.Where(static model => model != ""));
        _steps.Add(build);
        return this;
    }

    public SceneObject Build()
    {
        foreach (var step in _steps) step();
        new SceneObject("Floor")
        {
            Tag = Tags.Ground, Components = [new BoxCollider { Center = new(0, -5, Length / 2), Size = new(240, 10, Length) }]
        }.SetParent(_root, false);
        return _root;
    }

    SceneObject Show(string model, int side, float x, float y, float z, float width, bool casts = true)
    {
        var thing = kit.ShowBeside(side, model, x, y, z, width, casts);
        thing.SetParent(_root, false);
        return thing;
    }

    /// <summary>The room a house takes in its row; the overhang of its roof may touch the next one.</summary>
    float WidthOf(string model) => kit.Model(model) is { Bounds: var bounds } ? bounds.Min.Z + bounds.Max.Z : Tile;
}
