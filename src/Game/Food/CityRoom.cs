namespace LarderLane;

/// <summary>One room on a city's map: a ruin, then a building site, walls, a small house and a splendid one.</summary>
public sealed class CityRoom(string folder, MapRoomPlace place) : Component
{
    const float PatchDepth = 390, SecondsToRise = 0.55f;

    public Color ruinsColor = "E6E0E8", buildColor = Color.White;

    MapPicture _patch = null!;

    /// <summary>The ruin first, then one look for each build level.</summary>
    MapPicture[] _looks = [];
    ParticleSystem _dust = null!, _burst = null!, _stars = null!;
    int _level;

    public MapRoomPlace Place => place;
    public int Steps => _looks.Length - 1;

    public SceneObject Make()
    {
        float depth = MapView.DepthAt(place.depth);
        _patch = Picture("patch", PatchDepth);
        _looks = [.. ((string[])["ruin", "1", "2", "3", "4"]).Select(look => Picture(look, depth))];
        float[] house = place.sprites["3"].rect;
        (_dust, _burst, _stars) = (MapEffects.Dust(), MapEffects.Burst(), MapEffects.Stars());
        var middle = MapView.OnSheet(house[0] + house[2] / 2, house[1] + house[3] * 0.6f, depth - 60);
        var effects = new SceneObject("Effects") { LocalPosition = middle };
        foreach (var effect in (ReadOnlySpan<ParticleSystem>)[_dust, _burst, _stars])
            effects.Holding(new SceneObject("Effect") { Components = [effect] });
        return new SceneObject("Room") { Components = [this], Children = [_patch.Object, .. _looks.Select(static look => look.Object), effects] };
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
        _patch.Tint = _looks[0].Tint = _level == 0 ? ruinsColor : buildColor;
    }

    /// <summary>Hammer and dust, and then the house of the new level swings up.</summary>
    public void ShowEffect(CityTransitionType city, int room)
    {
        int level = Math.Clamp(LocalDB.GetCityMapRoomInfo(city, room), 0, Steps);
        if (level == _level) return;
        var (old, risen) = (_looks[_level], _looks[level]);
        _level = level;
        float seconds = MapPopUI.instance?.effectTime ?? 0;
        risen.Tint = Color.Clear;
        risen.Object.Active = true;                 // its picture is read meanwhile
        _dust.Play();
        AudioPlayer.Instance?.PlaySound("sfx_ui_buildingup", true);
        StartRoutine(BuildPosition(place.hammers[level.ToString()], seconds));
        DelayInvoke.delayDo(() =>
        {
            AudioPlayer.Instance?.StopSound("sfx_ui_buildingup");
            _dust.Stop();
            if (Object.IsActiveInHierarchy) StartRoutine(StepAlphChange(old, risen));
            FoodMapController.Instance?.StartCharacterMove();
        }, seconds, true);
    }

    /// <summary>The builder hits one spot after the other.</summary>
    IEnumerator BuildPosition(float[][] spots, float seconds)
    {
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            var spot = spots[Math.Min((int)(time / seconds * spots.Length), spots.Length - 1)];
            _dust.Object.Position = _patch.Object.Parent!.Transform.ToWorld(MapView.OnSheet(spot[0], spot[1], MapView.DepthAt(place.depth) - 60));
            yield return null;
        }
    }

    /// <summary>The old look goes in a cloud of dust, from which the new one rises and settles.</summary>
    IEnumerator StepAlphChange(MapPicture old, MapPicture risen)
    {
        _burst.Play();
        if (_level == Steps) _stars.Play();
        _patch.Tint = buildColor;
        var size = risen.Object.LocalScale;
        for (float time = 0; time < SecondsToRise; time += Time.Delta)
        {
            float share = time / SecondsToRise, height = Maths.LerpUnclamped(0.45f, 1, Easing.OutBack(share));
            risen.Tint = new Color(1, 1, 1, Maths.Clamp01(share * 5));
            risen.Object.LocalScale = size * new Vector3(2 - MathF.Min(height, 1.2f) * 1 , height, 1);
            if (share > 0.2f) old.Object.Active = false;
            yield return null;
        }
        old.Object.Active = false;
        (risen.Tint, risen.Object.LocalScale) = (Color.White, size);
    }
}
