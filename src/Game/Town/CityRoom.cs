using static LarderLane.Widgets;

namespace LarderLane;

/// <summary>One room on a city's map: a ruin, then a building site, walls, a small house and a splendid one.</summary>
public sealed class CityRoom(string folder, MapRoomPlace place) : Component
{
    const float PatchDepth = 390, SecondsToPutUp = 0.3f, SecondsToRise = 0.55f;

    /// <summary>Where the builder stands on the scaffold and before it, and which way he turns.</summary>
    static readonly Vector3[] spots = [new(-8, 8, 0), new(6, 0, -6), new(7, 16, 0)];
    static readonly Vector3 hitting = Vector3.Normalize(new(-1, 0, 0.3f));

    public Color ruinsColor = "E6E0E8", buildColor = Color.White;

    MapPicture _patch = null!;

    /// <summary>The ruin first, then one look for each build level.</summary>
    MapPicture[] _looks = [];
    ParticleSystem _dust = null!, _burst = null!, _stars = null!;
    SceneObject _site = null!;
    int _level;

    /// <summary>What stands before the house while it is built.</summary>
    public SceneObject Site => _site;

    static MapCharacter? Builder => FoodMapController.Instance?.mapCharacter;

    public bool IsComplete => _level == Steps;
    int Steps => _looks.Length - 1;

    public SceneObject Make()
    {
        float depth = MapView.DepthAt(place.depth);
        _patch = Picture("patch", PatchDepth);
        _looks = [.. ((string[])["ruin", "1", "2", "3", "4"]).Select(look => Picture(look, depth))];
        (_dust, _burst, _stars) = (MapEffects.Dust(), MapEffects.Burst(), MapEffects.Stars());
        var scaffold = new MeshRenderer { Model = Resources.Load<Model>("Models/Props/scaffold"), CastsShadow = false };
        bool looksLeft = place.facing == "left";
        _site = new("Site")
        {
            LocalPosition = MapView.OnGround(place.button[0], place.button[1]) + (looksLeft ? new Vector3(3, 0, 12) : new Vector3(12, 0, 3)),
            LocalAngles = new(0, looksLeft ? 90 : 0, 0),
            Children =
            [
                Hidden(new("Scaffold") { Components = [scaffold] }),
                .. ((ParticleSystem[])[_dust, _burst, _stars]).Select(static effect => new SceneObject("Effect")
                {
                    LocalPosition = new(0, 10, 0), Components = [effect]
                }),
            ],
        };
        return new SceneObject("Room") { Components = [this], Children = [_patch.Object, .. _looks.Select(static look => look.Object)] };
    }

    MapPicture Picture(string look, float depth)
    {
        var sprite = place.sprites[look];
        return MapPicture.Make(folder + Path.GetFileNameWithoutExtension(sprite.file), sprite.rect, depth);
    }

    /// <summary>Draws the room as it stands. After a build step its look stays, until the effect brings the new one.</summary>
    public void SetRommInfo(CityTransitionType city, int room, bool isUpdate)
    {
        if (isUpdate) return;
        _level = Math.Clamp(LocalDB.GetCityMapRoomInfo(city, room), 0, Steps);
        for (int i = 0; i < _looks.Length; i++) _looks[i].Object.Active = i == _level;
        _patch.Tint = _looks[_level].Tint = _level == 0 ? ruinsColor : buildColor;
    }

    /// <summary>Hammer and dust, and then the house of the new level swings up.</summary>
    public void ShowEffect(CityTransitionType city, int room)
    {
        int level = Math.Clamp(LocalDB.GetCityMapRoomInfo(city, room), 0, Steps);
        var (old, risen) = (_looks[_level], _looks[level]);
        _level = level;
        float seconds = MapPopUI.instance?.effectTime ?? 0;
        if (risen != old) risen.Tint = Color.Clear;
        risen.Object.Active = true;                 // its picture is read meanwhile
        AudioPlayer.Instance?.PlaySound("sfx_ui_buildingup", true);
        var building = StartRoutine(BuildPosition(seconds));
        DelayInvoke.delayDo(() =>
        {
            AudioPlayer.Instance?.StopSound("sfx_ui_buildingup");
            building.Stop();
            _dust.Stop();
            _site.Children[0].Active = false;
            if (Object.IsActiveInHierarchy) StartRoutine(StepAlphChange(old, risen));
            FoodMapController.Instance?.StartCharacterMove();
        }, seconds, true);
    }

    /// <summary>A scaffold springs up, and the builder hits one spot after the other.</summary>
    IEnumerator BuildPosition(float seconds)
    {
        var scaffold = _site.Children[0];
        scaffold.Active = true;
        _dust.Play();
        for (float time = 0; ; time += Time.UnscaledDelta)
        {
            scaffold.LocalScale = new(1, Easing.OutBack(MathF.Min(1, time / SecondsToPutUp)), 1);
            var spot = spots[Math.Min((int)(time / seconds * spots.Length), spots.Length - 1)];
            var turned = _site.Transform.LocalRotation;
            Builder?.MapCharacterPlayBuild(_site.LocalPosition + Vector3.Transform(spot, turned), Vector3.Transform(hitting, turned));
            _dust.Object.LocalPosition = spot + hitting * 5 + new Vector3(0, 6, 0);
            yield return null;
        }
    }

    /// <summary>The old look goes in a cloud of dust, from which the new one rises and settles.</summary>
    IEnumerator StepAlphChange(MapPicture old, MapPicture risen)
    {
        _burst.Play();
        XAudioPlayer.Instance.playSound("sfx_ui_stamp");
        FoodMapController.Instance?.Shake();
        if (_level == Steps) _stars.Play();
        _patch.Tint = buildColor;
        var size = risen.Object.LocalScale;
        for (float time = 0; time < SecondsToRise; time += Time.Delta)
        {
            float share = time / SecondsToRise, height = Maths.LerpUnclamped(0.45f, 1, Easing.OutBack(share));
            risen.Tint = new Color(1, 1, 1, Maths.Clamp01(share * 5));
            risen.Object.LocalScale = size * new Vector3(1 + (1 - height) * 0.4f, height, 1);              // flat and wide, then slim and tall
            if (share > 0.2f) old.Object.Active = old == risen;
            yield return null;
        }
        old.Object.Active = old == risen;
        (risen.Tint, risen.Object.LocalScale) = (Color.White, size);
    }
}
