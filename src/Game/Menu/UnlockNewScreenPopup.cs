namespace LarderLane;

/// <summary>Tells that a new city is open. The menu goes on when it has been closed.</summary>
public sealed partial class UnlockNewScreenPopup : UIBaseScreen
{
    public LanguageLocal? cityName;
    public Image? picture;

    public override void Show()
    {
        base.Show();
        AudioPlayer.Instance?.PlaySound("stinger_city_unlocked", true);
        if (StartScenesCtl.Instance.Shown is not { City: var city }) return;
        if (picture != null) picture.Sprite = city.Picture;
        cityName?.ReplaceTextLanguage("", city.NameKey, "", "");
    }

    /// <summary>Another city that has opened waits until he is back, or he would set out there.</summary>
    bool _setsOut;

    /// <summary>Straight into the new streets.</summary>
    public void OnClickGo()
    {
        _setsOut = true;
        OnBack();
        XGlobal.instance.RequestHighScoreRankList();
        Game.Instance.StartGame();
        MainButtomButtonCtrl.Unlock();
    }

    public override void Hide()
    {
        base.Hide();
        if (!_setsOut) MainScreen.instance?.freshChangeSceneBtn();
        _setsOut = false;
    }
}
