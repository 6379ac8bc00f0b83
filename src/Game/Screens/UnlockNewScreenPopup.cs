namespace LarderLane;

/// <summary>Tells that a new city is open. The menu goes on when it has been closed.</summary>
public sealed partial class UnlockNewScreenPopup : UIBaseScreen
{
    public LanguageLocal? cityName;
    public Image? picture;

    public override void Show()
    {
        base.Show();
        if (picture != null) picture.Sprite = StartScenesCtl.Instance.Shown?.Info?.unlockshowSprite;
        cityName?.ReplaceTextLanguage("", "City_" + (CityTransitionType)StartScenesCtl.Instance.StartScene, "", "");
    }

    public override void Hide()
    {
        base.Hide();
        MainScreen.instance?.freshChangeSceneBtn();
    }
}
