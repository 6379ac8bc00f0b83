namespace LarderLane;

/// <summary>Sky and far background follow the city.</summary>
partial class Game
{
    const float FarBackgroundDistance = 900;

    void FollowCitySky()
    {
        if (FarBgModel == null || character == null || trackController?.currentTrack is not { } track) return;
        int order = track.City.order;
        if (order != curOrder || forceChangeScreenBg)
        {
            curOrder = order;
            ShowCitySky(order);
            forceChangeScreenBg = false;
        }
        FarBgModel.Position = new(0, 0, character.Transform.Position.Z + FarBackgroundDistance);
    }

    void ShowCitySky(int order)
    {
        var sky = InitAssets.Instance;
        switch (order)
        {
            case 0 or 5:
                sky.SetStartSceneCityShader(1, true);
                CheckScreenBgModelActive(0, -1);
                break;
            case 1:
                sky.SetStartSceneCityShader(1, true);
                CheckScreenBgModelActive(1, -1);
                break;
            case 2:
                if (MineCar.Instance.InMinCar) sky.SetWestMineSkyShader(1, forceChangeScreenBg);
                else sky.SetWestWorldCityShader(1, false);
                CheckScreenBgModelActive(2, -1);
                break;
            case 3:
                sky.SetVeniceCityShader(1);
                CheckScreenBgModelActive(3, -1);
                break;
            case 4 when fallingRun.isActive:
                sky.SetRelicDownSkyShader(1);
                CheckScreenBgModelActive(4, 0);
                break;
            case 4:
                sky.SetRelicUpSkyShader(1);
                CheckScreenBgModelActive(4, 1);
                break;
            case 6:
                CheckScreenBgModelActive(5, -1);
                break;
            case 7:
                sky.SetBangOkCityShader(1);
                break;
            default:
                sky.SetStartSceneCityShader(1, true);
                break;
        }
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
        string? name = (int)city switch { 1 => "Boos", 2 => "Westworld", 3 => "Venice", 4 => "Remains", _ => null };
        if (name != null) LumoSdk.Instance.TrackEvent($"GamePlay_{name}_{moment}", null);
    }
}
