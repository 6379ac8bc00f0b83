namespace LarderLane;

/// <summary>Somebody on the map: he strolls, he builds, and he rows where there is water.</summary>
public sealed partial class MapCharacter : Component
{
    /// <summary>Beside the houses nobody would make him out.</summary>
    const float LargerThanLife = 1.7f, DoorSize = 1.1f;

    const float DegreesASecond = 420, SecondsToChange = 0.15f;

    readonly Dictionary<CharacterType, MapFigure> _figures = [];
    MapFigure? _figure;

    static bool IsAfloat => FoodMapController.Instance?.curCityType == CityTransitionType.WaterCity_Enter;

    /// <summary>Shows only the chosen character, in the skin that he wears.</summary>
    public void InitMapCharacterSkin()
    {
        var player = PlayerInfo.Instance;
        Dress(Hero.Of((CharacterType)player.currentCharacter), player.currentThemeIndex);
    }

    public void Dress(Hero hero, int skin)
    {
        if (!_figures.TryGetValue(hero.Type, out var figure))
        {
            _figures[hero.Type] = figure = MapFigures.Make(hero);
            figure.Object.LocalScale = new(LargerThanLife);
            Object.Holding(figure.Object);
        }
        foreach (var other in _figures.Values) other.Object.Active = other == figure;
        _figure = figure;
        figure.Skins.ChangeSkin(skin);
    }

    public void MapCharacterPlayIldeClip() => Act(IsAfloat ? "rowing" : "idle", hasBoat: IsAfloat);
    public void MapCharacterPlayWalkClip() => Act(IsAfloat ? "rowing" : "walk", hasBoat: IsAfloat);

    /// <summary>Stands at a spot of a room and hits it.</summary>
    public void MapCharacterPlayBuild(Vector3 place, Vector3 towards)
    {
        StopWalk();
        Object.Active = true;
        Object.LocalPosition = place;
        Transform.LocalRotation = Maths.LookRotation(towards, Vector3.UnitY);
        Act("build", hasHammer: true);
    }

    void Act(string clip, bool hasBoat = false, bool hasHammer = false)
    {
        if (_figure == null) return;
        _figure.Hammer.Active = hasHammer;
        _figure.Boat.Active = _figure.Oar.Active = hasBoat;
        if (!_figure.Clips.IsPlayingClip(clip)) _figure.Clips.CrossFade(clip, SecondsToChange);
    }

    /// <summary>Goes on to a place, and turns there without haste. Through doors he has to make himself small.</summary>
    public void Step(Vector3 place, Quaternion turned, bool isAtDoor)
    {
        if (_figure is { } figure)
        {
            float size = figure.Object.LocalScale.X, wanted = isAtDoor ? DoorSize : LargerThanLife;
            figure.Object.LocalScale = new(size + Math.Clamp(wanted - size, -Time.Delta, Time.Delta));
        }
        Object.LocalPosition = place;
        float angle = 2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(Transform.LocalRotation, turned)))) * Maths.Degrees;
        float share = angle < 1 ? 1 : MathF.Min(1, DegreesASecond * Time.Delta / angle);
        Transform.LocalRotation = Quaternion.Slerp(Transform.LocalRotation, turned, share);
    }
}
