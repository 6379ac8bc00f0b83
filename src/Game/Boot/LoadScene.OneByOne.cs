namespace LarderLane;

// Another way to load, for machines with little memory: city after city, behind the scene load in "ao" that runs already.
public sealed partial class LoadScene
{
    public SceneLoad? ao;
    float progress;

    /// <summary>The running scene's progress as the bar shows it: at half speed first, then it catches up.</summary>
    public float Progress => 0.5f * progress + (progress > 0.6f ? 1.25f * progress - 0.75f : 0);

    public IEnumerator inProgressing()
    {
        var start = GlobalInit.Instance;
        float first = start.debug ? 0.7f : 0.5f;
        while (IsLoading()) yield return Show(first * Progress);
        if (start.debug)
        {
            ao = World.Current.Scenes.Load(start.cityScenename);
            while (IsLoading()) yield return Show(first + (1 - first) * progress);
        }
        else
            for (int city = 0; city < start.citiesScenename.Count; city++)
            {
                ao = World.Current.Scenes.Load(start.citiesScenename[city]);
                while (IsLoading()) yield return Show(1 - first + first * (progress + city) / start.citiesScenename.Count);
            }
        XGlobal.instance.UpdateRemoteConfig();
        yield return Wait.RealSeconds(0.2f);
        while (!XGlobal.CharModelLoaded || !XGlobal.CoinEffectLoaded || !XGlobal.EFXLoaded) yield return null;
        Finish();
        GlobalInit.Log($"Start Time:::{Time.RealNow}");

        bool IsLoading()
        {
            progress = ao!.Progress;
            return !ao.IsDone && !ao.Failed;
        }

        object? Show(float share)
        {
            slider.Value = baseSliderValue + share;
            return null;
        }
    }
}
