namespace LarderLane;

/// <summary>Sky and far background follow the city.</summary>
partial class Game
{
    const float FarBackgroundDistance = 900;

    /// <summary>The runner is in the street below the city.</summary>
    bool _isBelow;

    void FollowCitySky()
    {
        if (FarBgModel == null || character == null || trackController?.currentTrack is not { } track) return;
        int order = track.City.order;
        bool isBelow = track.Profile is { StreetBelow: true } && !fallingRun.isActive && trackController.StreetAt(character.z) == 1;
        if (isBelow != _isBelow && order == curOrder && !forceChangeScreenBg)
        {
            InitAssets.Instance.ChangeTo(track.Profile!, isBelow);
            ShowHorizon(track.Profile!, isBelow);
        }
        _isBelow = isBelow;
        if (order != curOrder || forceChangeScreenBg)
        {
            curOrder = order;
            ShowCitySky(order);
            forceChangeScreenBg = false;
        }
        FarBgModel.Position = new(0, 0, character.Transform.Position.Z + FarBackgroundDistance);
    }

    /// <summary>Through a gate home the runner runs on in full view. All other ways into a city are hidden by a flash.</summary>
    bool IsWalkingHome => IsInGame.Value && curTransType == CityTransitionType.MainCity_Enter
        && preTransType is not (CityTransitionType.MainCity_Enter or CityTransitionType.FallingCity_Enter);

    void ShowCitySky(int order)
    {
        var city = Atlas.Of((CityTransitionType)order);
        bool isBelow = city?.SkyBelow != null && (MineCar.Instance.InMinCar || fallingRun.isActive || _isBelow);
        if (isBelow && city == Atlas.West) InitAssets.Instance.SetWestMineSkyShader(1, forceChangeScreenBg);
        else if (IsWalkingHome) InitAssets.Instance.ChangeTo(Atlas.Home, false);
        else if (IsInGame.Value) InitAssets.Instance.ShowCity(city ?? Atlas.Home, isBelow);
        else InitAssets.Instance.SetStartSceneCityShader(1, false);         // the menu may show another city than that of the track
        if (city != null) ShowHorizon(city, isBelow);
    }

    void ShowHorizon(CityProfile city, bool isBelow)
    {
        if (city.Horizon is { } horizon) CheckScreenBgModelActive(horizon, city.SkyBelow == null ? -1 : isBelow ? 0 : 1);
    }

    /// <summary>Shows one far background and, unless the second index is -1, one variant of it.</summary>
    public void CheckScreenBgModelActive(int secenOrder, int childIndex)
    {
        if (FarBgModel == null) return;
        ShowOnly(FarBgModel, secenOrder);
        if (childIndex != -1 && secenOrder < FarBgModel.Children.Count) ShowOnly(FarBgModel.Children[secenOrder], childIndex);

        static void ShowOnly(SceneObject parent, int index)
        {
            for (int i = 0; i < parent.Children.Count; i++) parent.Children[i].SetActive(i == index);
        }
    }

    public void SetTransitionCityOrder(CityTransitionType cur)
    {
        cityOnceShowName.Clear();
        preTransType = curTransType;
        curTransType = cur;
        GamePlayCityTrackEvent(preTransType, "Finish");
        GamePlayCityTrackEvent(curTransType, "Start");
    }

    static void GamePlayCityTrackEvent(CityTransitionType city, string moment)
    {
        if (Atlas.Of(city)?.Event is { } name) LumoSdk.Instance.TrackEvent($"GamePlay_{name}_{moment}", null);
    }
}
